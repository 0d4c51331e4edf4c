using System.Numerics;
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Animations.Airs;
using static Quillmere.Workshop.Animations.Signs;
using static Quillmere.Workshop.Animations.Tones;
using static Quillmere.Workshop.Kit.Shape;

namespace Quillmere.Workshop.Animations;

/// <summary>What stays about a hero for as long as an effect lasts. It is there in all that is done meanwhile, and comes and goes with the hero.</summary>
internal static class LastingSigns
{
    public static readonly Canvas[] Ring = Circle(Life, 26), Frost = [Front(Tones.Frost, 34).Flipped()];

    public static readonly Vector2 AroundTheFeet = V(0, HeroSheet.FEET), BeforeTheGate = V(-26, 4);

    private static readonly int[] _leave = [Effects.DUVO_STEPS_OUT, Effects.ALDRIC_STEPS_OUT, Effects.BERSERKER_STEPS_OUT], _come = [159, 59, 538];

    /// <summary>The second editions of those films that have one.</summary>
    public static IEnumerable<Film> In(IReadOnlyCollection<Film> films) =>
    [
        .. films.Where(film => Effects.WITH_RING.Contains(film.Id)).Select(WithRing),
        .. films.Where(film => Effects.WITH_FROST.Contains(film.Id)).Select(WithFrost),
    ];

    private static Film WithRing(Film film) => film.Id == Effects.DuvosAttack.Id
        ? film.Over(Blank(film).Move(Ring, Visits.ARRIVED, DuvosFilms.HOPS_BACK, _ => DuvosFilms.Visit + AroundTheFeet, each: 4, fades: 4, appears: 3))
        : film.Over(Lay(Blank(film), Ring, film, AroundTheFeet));

    private static Film WithFrost(Film film) => Lay(film.Over(Blank(film)), Frost, film, BeforeTheGate);

    private static Film Blank(Film film) => new(new(Effects.SecondEdition(film.Id), film.Lands), film.Name, film.Aim) { Sheet = film.Sheet };

    private static Film Lay(Film edition, Canvas[] sign, Film film, Vector2 at) => edition.Move(sign, 0, film.Length, _ => at, each: 4,
        fades: _leave.Contains(film.Id) ? 4 : 0, appears: _come.Contains(film.Id) ? 4 : 0);
}
