using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Maps;

// The same place later in the day.
internal sealed partial class Stage
{
    /// <summary>None: in the colours that it is painted in. Otherwise its sky stays open until <see cref="AtItsHour"/>.</summary>
    public TimeOfDay? Hour { get; init; }

    /// <summary>Puts the land into the light of the hour, and the sky behind it. What is painted afterwards keeps its colours.</summary>
    /// <param name="lanterns">Places where one has been lit, once the sun is down.</param>
    public Stage AtItsHour(string lanterns = "")
    {
        if (Hour == null)
            return this;
        var land = Picture.Copy().Map(Hour.Land);
        var (x, y) = _sun ?? (MIDDLE, Floor);
        Picture.Fill("night1");
        if (Hour == TimeOfDay.Night)
            Sky(Hour.Stars, (0, "night3"), (18, "night2"), (42, "night1"), (76, "night0")).Moon((int)x);
        else
            Rings(x, Hour == TimeOfDay.Dusk ? Math.Max(y, Floor - 10) : y, Hour.Sky, 1.1).Stars(Hour.Stars, 56);
        Picture.Draw(land, 0, 0);
        if (Hour == TimeOfDay.Sunset || lanterns.Length == 0)
            return this;
        foreach (var (lanternX, lanternY) in Places.All(lanterns))
            Lamplight(lanternX, lanternY, 44);
        return Put(Sets.Lantern, lanterns, 6);
    }

    /// <summary>Warm rings on ground that the night has turned blue.</summary>
    private void Lamplight(double x, double y, double r)
    {
        var open = Picture.Cut(0, 0, WIDTH, Floor);
        Tinge(x, y, r, 0.36, new(ink => new(Material.Gold, ink.Shade + 2)), new(ink => new(Material.Earth, ink.Shade + 1)),
            new(ink => new(Material.Bone, Math.Max(1, ink.Shade))));
        Picture.Draw(open, 0, 0);
    }

    /// <summary>A thing of the maps, with the middle of its foot on each place: one knows the place again by it.</summary>
    public Stage Stand(Thing thing, string places, bool flip = false)
    {
        foreach (var (x, y) in Places.All(places))
            Picture.Draw(thing.Picture, (int)x - thing.Picture.Width / 2, (int)y - thing.Foot.Y, flip);
        return this;
    }

    public Stage Stand(string thing, string places, bool flip = false) => Stand(Stock.Find(thing), places, flip);

    /// <summary>Darker than on its map, so that it doesn't outshine those who fight before it.</summary>
    public Stage StandInShade(string name, string places, bool flip = false)
    {
        var thing = Stock.Find(name);
        return Stand(thing with { Picture = thing.Picture.Copy().Map(Light.Shadow) }, places, flip);
    }
}
