/*
 * Makes the sheets of faces and the small party pictures, and hands them to the AssetFolder under
 * fixed names. Fill is the only way in: it does the heroes first, then the places, then the sheet
 * of sleepers, which draws again from the same table of places. The tables hold functions and not
 * pictures, so nothing is drawn until a mood is applied to them.
 */
using Quillmere.Workshop.Fighters;
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Faces.Portrait;
using Cast = Quillmere.Workshop.Maps.Cast;
using Face = Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Faces;

/// <summary>Faces for messages and for the party's gauges: 48 x 48 each, sixteen on a sheet.</summary>
public static class FaceRoom
{
    /// <summary>
    /// Stands for the columns, the rows of a full sheet and the number of moods that each villager
    /// gets. Changing it changes all three.
    /// </summary>
    private const int COLUMNS = 4;

    /// <summary>
    /// The third entry draws the face for the narrow rows of the menu. Duvo and Aldric use their
    /// usual one, while Mira and Corin have a version made for it.
    /// </summary>
    private static readonly (string Name, Func<Mood, Canvas> Draw, Func<Mood, Canvas> InARow)[] _heroes =
    [
        ("Duvo", Of(HeroFaces.Duvo), Of(HeroFaces.Duvo)), ("Aldric", Of(HeroFaces.Aldric), Of(HeroFaces.Aldric)),
        ("Mira", Of(HeroFaces.Mira), Of(HeroFaces.MiraInARow)), ("Corin", Of(HeroFaces.Corin), Of(HeroFaces.CorinInARow)),
    ];

    /// <summary>Four people a sheet, a row for each.</summary>
    private static readonly (string Name, Func<Mood, Canvas>[] People)[] _places =
    [
        ("Ambren", [Of(VillagerFaces.MaTully), Of(BossFaces.Nash(0)), Of(VillagerFaces.Sella), VillagerFaces.Wenzel]),
        ("Orchards", [VillagerFaces.GranPell, VillagerFaces.OldQuince, VillagerFaces.Buttons, VillagerFaces.Bess]),
        ("Springs", [VillagerFaces.Hobb, VillagerFaces.Jory, VillagerFaces.CurtainThief, VillagerFaces.Mayor]),
        ("Quarry", [VillagerFaces.Dorrick, VillagerFaces.Nib, VillagerFaces.Wick, VillagerFaces.Oswin]),
        ("Castle", [CastleFaces.Arger, CastleFaces.Tilly, CastleFaces.Dot, CastleFaces.Gisla]),
        ("Forest", [Of(ForestFaces.LadyHallow), Of(ForestFaces.Crisp), ForestFaces.Ziam, ForestFaces.Brenna]),
        ("Norwick", [Of(NorwickFaces.Tova), Of(NorwickFaces.Brand), NorwickFaces.Anselm, NorwickFaces.Gull]),
        ("Pelluna", [BossFaces.Octavia, Troll(Wardrobe.Troll, Wardrobe.Pink), PellunaFaces.Aunt, PellunaFaces.Postmistress]),
        ("Brigade", [Troll(Brigade.Slate, Wardrobe.Red), Troll(Brigade.Lichen, Wardrobe.Gold), Troll(Brigade.Clay, Wardrobe.Blue, true), BossFaces.Cook]),
        ("Ostrey", [OstreyFaces.Ane]),
        ("Renzo", [.. Enumerable.Range(0, COLUMNS).Select(OstreyFaces.RowOfRenzo)]),
        ("Holy Land", [HolyLandFaces.Clerk]),
        ("Head Office", [HeadOfficeFaces.Pernel]),
        ("Last Round", [Of(BossFaces.Nash(1)), Of(BossFaces.Nash(2)), Of(BossFaces.Nash(4)), BossFaces.Baramon]),
        ("Far Roads", [Of(BossFaces.Watchman), BossFaces.Inspector, BossFaces.Maranda, BossFaces.Oriel]),
        ("Velharth", [Of(VelharthFaces.Ilse)]),
        ("Helpers", [BossFaces.Husband, BossFaces.Bomber]),
    ];

    public static void Fill(AssetFolder assets)
    {
        foreach (var (name, draw, inARow) in _heroes)
        {
            // A hero fills the sheet alone, with all the moods in the order of Mood.All.
            assets.Picture($"FaceSet/{name}", Canvas.Sheet(COLUMNS, [.. Cells(name, Mood.All.Select(draw))]));
            // Two pictures in a fixed order: calm for the ordinary menu, smiling for the epilogue.
            Canvas[] rows = [.. Cells(name, [inARow(Mood.Of(Face.Calm)), inARow(Mood.Of(Face.Smiling))])];
            assets.Picture($"Menus/PartyMenu_{name}Face", InParty(rows[0]));
            assets.Picture($"Menus/PartyMenu_{name}Face_Epilogue", InParty(rows[1]));
        }
        HeroPictures.Fill(assets);
        // One row for each person, with the first four moods as columns, so reordering Mood.All
        // moves the faces on every sheet. A place with fewer than four people leaves its lower
        // rows empty.
        foreach (var (name, people) in _places)
            assets.Picture($"FaceSet/{name}", FullSheet(people.SelectMany((person, row) =>
                Cells($"{name}, row {row + 1}", Mood.All[..COLUMNS].Select(person)))));
        // Cast names a sleeper by place and by row, counted from 0. Renaming a place makes this
        // lookup throw, and reordering its people puts the wrong face to bed. Two places with one
        // name would fail here too.
        var places = _places.ToDictionary();
        assets.Picture("FaceSet/Sleepers", FullSheet(Cast.SleepingFaces.SelectMany(one =>
            Cells($"{one.Faces}, asleep", [places[one.Faces][one.Row](Mood.Asleep)]))));
    }

    /// <summary>The game counts rows from the bottom, so a sheet is always full size.</summary>
    private static Canvas FullSheet(IEnumerable<Canvas> faces) =>
        new Canvas(COLUMNS * SIZE, COLUMNS * SIZE).Draw(Canvas.Sheet(COLUMNS, [.. faces]), 0, 0);

    /// <summary>
    /// Binds the colours and the pot, and leaves a function of the mood alone, as the table wants.
    /// </summary>
    private static Func<Mood, Canvas> Troll(Tone hide, Tone kerchief, bool wearsPot = false) => mood => BossFaces.Troll(mood, hide, kerchief, wearsPot);

    /// <summary>Rows of the pause menu are narrower than a face.</summary>
    private static Canvas InParty(Canvas face) => Fitted(face, 5, 0, 36);
}
