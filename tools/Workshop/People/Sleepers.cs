using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.People;

/// <summary>People who have dropped off where they were. They look the same from every side; their three steps are one breath.</summary>
internal static class Sleepers
{
    private const int NECK = 19, HIPS = 26, SEATED = 4, NOSE = 17, EYES = 15, LEFT_EYE = 9, RIGHT_EYE = 14;

    private static readonly Canvas[] _bubbles =
    [
        Bubble(".k.\nkak\n.k."), Bubble(".kk.\nkwak\nkaak\n.kk."), Bubble("..kk..\n.kwak.\nkwaaak\nkaaaak\n.kaak.\n..kk.."),
    ];

    /// <param name="sits">Slumped on the floor. A butler wouldn't, and behind a table nobody would see it.</param>
    public static Canvas Block(Person person, bool sits)
    {
        var standing = WithLids(person);
        return person.Block((_, _, step) =>
        {
            int sunk = sits ? SEATED : 0, nod = step == 0 ? 2 : 1, neck = NECK + person.Short;
            var frame = new Canvas(Person.WIDTH, Person.HEIGHT)
                .Draw(standing.Cut(0, neck, Person.WIDTH, (sits ? HIPS : Person.HEIGHT) - neck), 0, neck + sunk)
                .Draw(standing.Cut(0, 0, Person.WIDTH, neck), sits ? -1 : 0, sunk + nod);
            if (sits)
                frame.Draw(Soles(), 5, HIPS + 1);
            return frame.Outline().Draw(_bubbles[step], 12, NOSE + person.Short + sunk + nod);
        });
    }

    /// <summary>A dash for each eye that no patch or brim covers.</summary>
    private static Canvas WithLids(Person person)
    {
        var (awake, asleep) = (person.Bare(Facing.Down, 1), (person with { EyesShut = true }).Bare(Facing.Down, 1));
        var y = EYES + person.Short;
        foreach (var (eye, lid) in new[] { (LEFT_EYE, LEFT_EYE - 1), (RIGHT_EYE, RIGHT_EYE) })
            if (awake[eye, y] != asleep[eye, y])
                asleep.Row(lid, y, 2, "bone0");
        return asleep;
    }

    private static Canvas Soles() => Stamp.Draw("a=earth4 b=earth3 k=earth0", "aak........kaa\nabbk......kabb\nkbbk......kbbk\n.bbk......kbb.");

    private static Canvas Bubble(string rows) => Stamp.Draw("k=sky4 a=sky6 w=bone6", rows);
}
