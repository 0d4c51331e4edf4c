using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using Cast = Quillmere.Workshop.Maps.Cast;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Faces;

/// <summary>Faces for messages and for the party's gauges: 48 x 48 each, sixteen on a sheet.</summary>
public static class FaceRoom
{
    private const int COLUMNS = 4;

    private static readonly (string Name, Func<Mood, Canvas> Draw)[] _heroes =
    [
        ("Duvo", mood => HeroFaces.Duvo(Portrait.New(), mood).Finish()), ("Aldric", mood => HeroFaces.Aldric(Portrait.New(), mood).Finish()),
        ("Mira", mood => HeroFaces.Mira(Portrait.New(), mood).Finish()), ("Corin", mood => HeroFaces.Corin(Portrait.New(), mood).Finish()),
    ];

    /// <summary>Four people a sheet, a row for each.</summary>
    private static readonly (string Name, Func<Mood, Canvas>[] People)[] _places =
    [
        ("Ambren", [VillagerFaces.MaTully, mood => BossFaces.Nash(mood, 0), VillagerFaces.Sella, VillagerFaces.Wenzel]),
        ("Orchards", [VillagerFaces.GranPell, VillagerFaces.OldQuince, VillagerFaces.Buttons, VillagerFaces.Bess]),
        ("Springs", [VillagerFaces.Hobb, VillagerFaces.Jory, VillagerFaces.CurtainThief, VillagerFaces.Mayor]),
        ("Quarry", [VillagerFaces.Dorrick, VillagerFaces.Nib, VillagerFaces.Wick, VillagerFaces.Oswin]),
        ("Castle", [CastleFaces.Arger, CastleFaces.Tilly, CastleFaces.Dot, CastleFaces.Gisla]),
        ("Forest", [ForestFaces.LadyHallow, ForestFaces.Crisp, ForestFaces.Ziam, ForestFaces.Brenna]),
        ("Norwick", [NorwickFaces.Tova, NorwickFaces.Brand, NorwickFaces.Anselm, NorwickFaces.Gull]),
        ("Pelluna", [BossFaces.Octavia, Troll(Wardrobe.Troll, Wardrobe.Pink), PellunaFaces.Aunt, PellunaFaces.Postmistress]),
        ("Brigade", [Troll(Brigade.Slate, Wardrobe.Red), Troll(Brigade.Lichen, Wardrobe.Gold), Troll(Brigade.Clay, Wardrobe.Blue, true), BossFaces.Cook]),
        ("Ostrey", [OstreyFaces.Ane]),
        ("Renzo", [.. Enumerable.Range(0, COLUMNS).Select(OstreyFaces.RowOfRenzo)]),
        ("Holy Land", [HolyLandFaces.Clerk]),
        ("Head Office", [HeadOfficeFaces.Pernel]),
        ("Last Round", [mood => BossFaces.Nash(mood, 1), mood => BossFaces.Nash(mood, 2), mood => BossFaces.Nash(mood, 4), BossFaces.Baramon]),
        ("Far Roads", [BossFaces.Watchman, BossFaces.Inspector, BossFaces.Maranda, BossFaces.Oriel]),
        ("Velharth", [VelharthFaces.Ilse]),
        ("Helpers", [BossFaces.Husband, BossFaces.Bomber]),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, draw) in _heroes)
        {
            assets.Picture($"FaceSet/{name}", Canvas.Sheet(COLUMNS, [.. Mood.All.Select(draw)]));
            assets.Picture($"Menus/PartyMenu_{name}Face", InParty(draw(Mood.Of(Face.Calm))));
            assets.Picture($"Menus/PartyMenu_{name}Face_Epilogue", InParty(draw(Mood.Of(Face.Smiling))));
        }
        HeroPictures.Fill(assets);
        foreach (var (name, people) in _places)
            assets.Picture($"FaceSet/{name}", FullSheet(people.SelectMany(person => Mood.All[..COLUMNS].Select(person))));
        var places = _places.ToDictionary();
        assets.Picture("FaceSet/Sleepers", FullSheet(Cast.SleepingFaces.Select(one => places[one.Faces][one.Row](Mood.Asleep))));
    }

    /// <summary>The game counts rows from the bottom, so a sheet is always full size.</summary>
    private static Canvas FullSheet(IEnumerable<Canvas> faces) =>
        new Canvas(COLUMNS * Portrait.SIZE, COLUMNS * Portrait.SIZE).Draw(Canvas.Sheet(COLUMNS, [.. faces]), 0, 0);

    private static Func<Mood, Canvas> Troll(Tone hide, Tone kerchief, bool wearsPot = false) => mood => BossFaces.Troll(mood, hide, kerchief, wearsPot);

    /// <summary>Rows of the pause menu are narrower than a face.</summary>
    private static Canvas InParty(Canvas face) => face.Cut(5, 0, 36, Portrait.SIZE);
}
