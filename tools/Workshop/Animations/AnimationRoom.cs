using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>Everything that moves in a fight but the creatures themselves: the heroes' poses, and what is seen and heard of every skill.</summary>
public static class AnimationRoom
{
    internal static readonly Dictionary<string, Func<IEnumerable<Film>>> Owners = new()
    {
        ["stances"] = Stances.Films,
        ["duvo"] = DuvosFilms.All,
        ["aldric"] = AldricsFilms.All,
        ["mira"] = MirasFilms.All,
        ["corin"] = CorinsFilms.All,
        ["remedies"] = RemedyFilms.All,
        ["fortunes"] = FortuneFilms.All,
        ["creatures"] = CreatureFilms.All,
        ["people"] = PeopleFilms.All,
        ["beasts"] = BeastFilms.All,
        ["island"] = IslandFilms.All,
        ["sky"] = SkyFilms.All,
        ["abyss"] = AbyssFilms.All,
    };

    public static void Fill(AssetFolder assets)
    {
        var records = new Dictionary<int, Animation>();
        var all = Owners.Values.SelectMany(films => films()).ToList();
        all.AddRange(LastingSigns.In(all));
        foreach (var films in all.GroupBy(film => film.Sheet))
        {
            var sheet = new CellSheet();
            foreach (var film in films)
                records.Add(film.Id, film.ToRecord(sheet));
            assets.Picture($"Battle/{films.Key}", sheet.Picture);
        }
        ClipStrips.Fill(assets);
        // Maps find an animation by its place in the list, so unused numbers keep theirs.
        var numbered = Enumerable.Range(1, records.Keys.Max()).Select(id => records.GetValueOrDefault(id) ?? new() { Id = id });
        assets.Write(new AnimationsContainer { Data = [.. numbered] });
        assets.Write(new BattlerAnimationsContainer { Data = [.. Stances.Tables()] });
    }
}
