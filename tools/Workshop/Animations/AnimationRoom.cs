using Quillmere.Workshop.Kit;

namespace Quillmere.Workshop.Animations;

/// <summary>Everything that moves in a fight but the creatures themselves: the heroes' poses, and what is seen and heard of every skill.</summary>
public static class AnimationRoom
{
    private static IEnumerable<Film> Films => [.. Stances.Films(), .. PlainSparks.Films()];

    public static void Fill(AssetFolder assets)
    {
        var records = new Dictionary<int, Animation>();
        foreach (var films in Films.GroupBy(film => film.Sheet))
        {
            var sheet = new CellSheet();
            foreach (var film in films)
                records.Add(film.Id, film.ToRecord(sheet));
            assets.Picture($"Battle/{films.Key}", sheet.Picture);
        }
        // Maps find an animation by its place in the list, so unused numbers keep theirs.
        assets.Write(new AnimationsContainer { Data = [.. Enumerable.Range(1, records.Keys.Max()).Select(id => records.GetValueOrDefault(id) ?? new() { Id = id })] });
        assets.Write(new BattlerAnimationsContainer { Data = [.. Stances.Tables()] });
    }
}
