/*
 * Draws one slot or autosave of a playthrough as a window. The constructor is private, so windows
 * come from CreateAll, which looks up the files and passes on the save's data, or null for an
 * empty slot. The constructor then writes the texts and calls ShowScreenshot and ShowParty, which
 * hang their sprites under RootNode. Both menus read FileName and InvalidForLoad to decide what to
 * do with the selected place.
 */
namespace Quillmere;

/// <summary>A place for a save: who was where, how far the story had come, and a picture of it. Empty places have only a name.</summary>
public sealed class SaveFileWindow : SavedGameWindow
{
    private const int PICTURE_X = 224, PICTURE_Y = 16, PICTURE_WIDTH = 88, PICTURE_HEIGHT = 45;
    private const int PARTY_X = 86, PARTY_Y = 19, MEMBER_DISTANCE = 33, MEMBER_WIDTH = 24, MEMBER_HEIGHT = 32;
    private const int BLOCK_WIDTH = 72, BLOCKS_IN_A_ROW = 4, UPPER_ROW_Y = 160, LOWER_ROW_Y = 32;

    private const string PROLOGUE = "Prologue", EPILOGUE = PlayerData.EPILOGUE;

    // After all these years they look different. By actor, from 1.
    private static readonly (string Sheet, int X, int Y)[] EPILOGUE_FIGURES =
    [
        ("Epilogue_Duvo2", 0, UPPER_ROW_Y), ("Epilogue_2", 216, UPPER_ROW_Y), ("Epilogue_2", 216, LOWER_ROW_Y), ("Epilogue_2", 144, UPPER_ROW_Y),
    ];

    private Texture? _screenshot;

    private SaveFileWindow(int z, string fileName, string name, int? number, SaveMetaData? save, SystemColor nameColor)
        : base(z, 71, save, name, number, nameColor)
    {
        FileName = fileName;
        InvalidForLoad = save == null;
        if (save == null)
            return;
        string area = string.IsNullOrWhiteSpace(save.AreaName) ? SaveMenuText.UnknownAreaName : save.AreaName;
        Write(static width => 312 - width, 8, area);
        string chapter = string.IsNullOrWhiteSpace(save.Chapter) ? "-" : save.Chapter;
        // A blank chapter has become "-" and goes through the last arm, so the label stands there
        // with a dash for its number.
        Write(LEFT, 24, chapter switch
        {
            EPILOGUE => EPILOGUE,
            "0" => PROLOGUE,
            // Every chapter has a translation of its own.
            _ => SaveMenuText.StoryChapterLabel.Replace("{0}", chapter),
        });
        Write(LEFT, 36, SaveMenuText.ElaspedTimeLabel, FormatElapsedTime(save.ElapsedTime));
        ShowScreenshot(save.Screenshot);
        ShowParty(save);
    }

    /// <summary>Without extension.</summary>
    public string FileName { get; }

    /// <summary>There is nothing here that could be loaded.</summary>
    public bool InvalidForLoad { get; }

    public override int Height => 69;

    /// <summary>What the player calls a place.</summary>
    public static string GetSaveSlotDisplayName(int slot, bool isAutosave) => isAutosave
        ? Localization.Localize(SaveMenuText.AutosaveFileLabel)
        : Localization.Localize(SaveMenuText.SaveFileLabel + " {0}", slot.ToString(PlayerSettings.CultureInfo));

    /// <summary>All places of a playthrough. Its autosaves come first, the newest on top, and only where games are loaded.</summary>
    public static List<SaveFileWindow> CreateAll(string playthroughId, bool isSaveMode, int z)
    {
        List<SaveFileWindow> windows = [];
        string[] autosaves = isSaveMode ? [] : [SaveNames.ForAutosave(playthroughId), SaveNames.ForAutosaveOfTheReply(playthroughId)];
        // Find gives null for an autosave that does not exist and OfType drops it, while an empty
        // numbered slot below keeps its window.
        foreach (var found in autosaves.Select(SavedGames.Find).OfType<SaveFileInfo>().OrderByDescending(static save => save.SaveTitle.Order))
            windows.Add(new SaveFileWindow(z, found.FileName, SaveMenuText.AutosaveFileLabel, null, found.SaveTitle, SystemColor.ColorCritical));
        for (int slot = 1; slot <= PlatformSettings.SavesPerPlaythrough; slot++)
        {
            // Whatever id the save itself names: here it was found, and here it will be loaded from and replaced.
            string file = SaveNames.GetSaveSlotFileName(slot, playthroughId);
            var save = SavedGames.Find(file)?.SaveTitle;
            // When saving, all places look alike; when loading, the empty ones are greyed out, as
            // there is nothing to load from them.
            var color = isSaveMode ? SystemColor.ColorDefault : save == null ? SystemColor.ColorDisabled : SystemColor.ColorCritical;
            windows.Add(new SaveFileWindow(z, file, SaveMenuText.SaveFileLabel + " {0}", slot, save, color));
        }
        return windows;
    }

    public override void Dispose()
    {
        // The nodes go first, so no sprite is left holding the texture when it is released.
        base.Dispose();
        _screenshot?.Dispose();
    }

    private void ShowScreenshot(string screenshot)
    {
        // The black backdrop comes before any return, so a missing or unreadable picture leaves a
        // black field, and the window still goes on to show the party.
        TransitionManager.CreateAlphaWindow(PICTURE_X, PICTURE_Y, PICTURE_WIDTH, PICTURE_HEIGHT, Color.Black, Z).SetParent(RootNode);
        if (screenshot.Length == 0)
            return;
        try
        {
            _screenshot = Texture.FromPng("Save Screenshot", Convert.FromBase64String(screenshot));
        }
        catch (Exception problem) when (problem is FormatException or InvalidDataException)
        {
            Logging.LogError("Failed to load or render screenshot for save file.  Reason: " + problem);
            return;
        }
        // Takes the smaller factor so that the whole picture fits, then centres it. A picture of
        // 320 by 240 gets min(45 / 240, 88 / 320) = 0.1875 and becomes 60 by 45, with x = 224 + 14
        // = 238 and y = 16.
        float scale = Math.Min((float)PICTURE_HEIGHT / _screenshot.Height, (float)PICTURE_WIDTH / _screenshot.Width);
        int x = PICTURE_X + (int)((PICTURE_WIDTH - _screenshot.Width * scale) / 2), y = PICTURE_Y + (int)((PICTURE_HEIGHT - _screenshot.Height * scale) / 2);
        SpriteUtility.CreateSprite(x, y, Z + 1, _screenshot, RootNode, "Save Screenshot", scale);
    }

    private void ShowParty(SaveMetaData save)
    {
        int x = PARTY_X;
        for (int i = 0; i < save.ActorIds.Length; i++)
        {
            // An id without an actor leaves no gap, since x moves on only after a member was
            // drawn; i still counts on, because classes and levels are matched by their place in
            // the arrays.
            if (Database.Actors.Find(save.ActorIds[i]) is not { } actor)
                continue;
            var (sheet, cellX, cellY) = FigureOf(actor, save.Chapter, save.ActorClasses.ElementAtOrDefault(i));
            // The middle one of the three steps, seen from the front.
            SpriteUtility.CreateSprite(x, PARTY_Y, Z, ResourceUtility.LoadTexture("CharSet", sheet), RootNode, actor.Name,
                sourceRect: new Rect(cellX + MEMBER_WIDTH, cellY, MEMBER_WIDTH, MEMBER_HEIGHT));
            // The text's place is worked out from middle, not from x, which the loop goes on to
            // change. A missing level counts as 1.
            int middle = x + MEMBER_WIDTH / 2, level = i < save.ActorLevels.Length ? save.ActorLevels[i] : 1;
            Write(width => middle - width / 2, 53, SaveMenuText.LevelLabel, level.ToString(PlayerSettings.CultureInfo));
            x += MEMBER_DISTANCE;
        }
    }

    private static (string Sheet, int X, int Y) FigureOf(Actor actor, string chapter, CharacterSpecializationClass becameClass)
    {
        if (chapter == EPILOGUE && actor.Id <= EPILOGUE_FIGURES.Length)
            return EPILOGUE_FIGURES[actor.Id - 1];
        // Below himself stands Aldric without his gate.
        int block = becameClass == CharacterSpecializationClass.Berserker ? actor.SpriteIndex + BLOCKS_IN_A_ROW : actor.SpriteIndex;
        // A sheet holds two rows of four blocks, each block three steps of 24 wide. Block 5 gives
        // x = 5 % 4 * 72 = 72 in the lower row; y counts from the bottom, so that row has the
        // smaller value.
        return (actor.SpriteTextureName, block % BLOCKS_IN_A_ROW * BLOCK_WIDTH, block < BLOCKS_IN_A_ROW ? UPPER_ROW_Y : LOWER_ROW_Y);
    }
}
