using Quillmere.Workshop.Data;

namespace Quillmere.Workshop.Maps;

// What takes the story on: chapters, quests, bosses, and who comes along.
internal abstract partial class Play
{
    private const int CHAPTER_STAMP = 90, INVISIBLE = 100;
    private const string BATTLE_MUSIC = "Cross And Tired", BOSS_MUSIC = "Wide Awake", VICTORY_MUSIC = "Sleep Well";

    /// <summary>Its stamp and title, its hour and its main quest. Saves name it from now on.</summary>
    protected void OpenChapter(int chapter)
    {
        ShowChapter(chapter);
        Quest(ChapterPlan.ALL[chapter].Quest);
    }

    /// <summary>A chapter opens with its stamp, and its name is typed below.</summary>
    protected void ShowChapter(int chapter)
    {
        var plan = ChapterPlan.ALL[chapter];
        var (number, translation) = chapter == 0 ? ("Prologue", "序\u3000章") : ($"Chapter {chapter}", $"第{"一二三四五六七八九"[chapter - 1]}章");
        StepBack();
        Set(Story.CHAPTER, chapter);
        Set(Story.CLOCK, plan.Hour);
        ShowPicture(CHAPTER_STAMP, $"Chapter0{chapter}", 160, 120, INVISIBLE);
        MovePicture(CHAPTER_STAMP, 160, 120, 1.2);
        Show(NOBODY, Face.Calm);
        Now.Add(Options(isTransparent: true, avoidsPlayer: false));
        Lines([Speech.Centre(number, translation, before: @"\s[8]"), Speech.Centre(plan.Title, plan.Japanese, after: @"\|\|\^")]);
        Now.Add(Options());
        MovePicture(CHAPTER_STAMP, 160, 120, 1, transparency: INVISIBLE);
        ErasePicture(CHAPTER_STAMP);
        SaveSoon();
    }

    /// <summary>
    /// When the scene is over, the game saves itself. Fights and quests do so by themselves. The usual autosave waits for a quiet
    /// quarter of a minute, and people stop playing before that.
    /// </summary>
    protected void SaveSoon() => Do("/autosave soon");

    /// <summary>Now, in the middle of the scene, which goes on from here when it is loaded. Nobody should walk or speak just then.</summary>
    protected void SaveTheScene() => Do("/savescene");

    /// <summary>Another ring for the Postmark, another envelope for the bag.</summary>
    protected void IsFollowedBy(int delivered, int next)
    {
        Do("/artifact");
        Take(delivered);
        Give(next);
    }

    protected void Quest(int quest)
    {
        Mentions.Quests.Add(quest);
        Do($"/quest add {quest}");
    }

    /// <summary>A quest of one part is done.</summary>
    protected void QuestDone(int quest) =>
        QuestDone(quest, PartsOf(quest) == 1 ? 1 : throw new ArgumentException($"Quest {quest} has several parts. Say which one is done."));

    /// <summary>
    /// This part is done, counted from 1. One that was done already stays as it is, and any that were skipped are done before it.
    /// A main quest pays in experience.
    /// </summary>
    protected void QuestDone(int quest, int part)
    {
        if (part < 1 || part > PartsOf(quest))
            throw new ArgumentException($"Quest {quest} has no part {part}.");
        Mentions.Quests.Add(quest);
        foreach (var next in Enumerable.Range(1, part))
            If(Story.PartsDone(quest) < next, () =>
            {
                Do($"/quest complete {quest}");
                Set(Story.PartsDone(quest), next);
            });
        if (ChapterPlan.LevelAfter(quest, part) is { } level)
            GrowTo(level);
    }

    /// <summary>The game saves, the boss has music of its own, and afterwards there is a yawn. The victory is saved at once, and again when the scene is over.</summary>
    /// <param name="fallsAsleep">Not so whoever may win, or walks away.</param>
    /// <param name="endsInSilence">The scene goes on without the map's music, which would only flare up.</param>
    /// <param name="undone">See <see cref="SaveBeforeABoss"/>.</param>
    /// <param name="changes">What the fight has changed on the map, before the picture comes back.</param>
    protected void BossFight(int troop, string music = BOSS_MUSIC, bool fallsAsleep = true, bool endsInSilence = false, Switch[]? undone = null,
        Action? changes = null)
    {
        SaveBeforeABoss(undone ?? []);
        BattleMusic(music, VICTORY_MUSIC);
        Fight(troop, canEscape: false);
        changes?.Invoke();
        UsualBattleMusic();
        SaveTheScene();
        SaveSoon();
        if (endsInSilence)
            FadeMusic(1);
        if (!fallsAsleep)
            return;
        Sound("great yawn");
        Wait(1);
    }

    /// <summary>In the fight: it is won, but nobody cheers. The scene has to hand out the <see cref="Spoils"/> when it is over.</summary>
    protected void EndWithoutVictory()
    {
        Set(Story.SPOILS_ARE_DUE);
        Do("/endbattle");
    }

    /// <summary>As much as the victory over this enemy would have brought.</summary>
    protected void Spoils(int enemy) => If(Story.SPOILS_ARE_DUE, () =>
    {
        var beaten = Bosses.All.First(row => row.Id == enemy).ToRecord(new Phrasebook(), place: 0);
        Set(Story.SPOILS_ARE_DUE, on: false);
        Coins((beaten.GoldMin + beaten.GoldMax) / 2);
        Experience(beaten.Experience);
    });

    /// <summary>
    /// Whoever goes on from this save may turn back. Then the map is entered anew, on the tile from which the scene began, and all of
    /// it can happen again.
    /// </summary>
    /// <param name="undone">What the scene has switched on so far, if it must be off for that.</param>
    protected void SaveBeforeABoss(params Switch[] undone)
    {
        Call(Shared.BEFORE_A_BOSS);
        If(Story.TURNS_BACK, () =>
        {
            foreach (var flag in undone.Prepend(Story.TURNS_BACK))
                Set(flag, on: false);
            Do("/turnback");
            Now.Add(EventCode.EndEventProcessing);
        });
    }

    /// <summary>The switch is off again within the update, so that only a loaded game ever runs the scene that it starts.</summary>
    protected void SaveAtTheBoss()
    {
        Set(Story.SAVED_AT_A_BOSS);
        Do("/autosave");
        Set(Story.SAVED_AT_A_BOSS, on: false);
    }

    /// <summary>
    /// Asks and asks again, with the menu in between, until the player is ready or turns back. Whoever reads on in haste lands in the
    /// menu, not in the fight. What was forged or set there is saved: nobody has to do it again for the next try.
    /// </summary>
    protected void AsksBeforeABoss(Action hint)
    {
        const int QUESTION = 1, ANOTHER_TRY = 2;
        Now.Add(EventCode.Label, ANOTHER_TRY);
        Set(Story.TRIES_AGAIN, on: false);
        hint();
        Now.Add(EventCode.Label, QUESTION);
        Ask(null, "Ready?", "準備はいいですか？",
            ("Open the menu first", "先にメニューを開く", Prepare),
            ("I'm ready", "挑む", null),
            ("Turn back for now", "いったん引き返す", () => Set(Story.TURNS_BACK)));

        void Prepare()
        {
            Now.Add(EventCode.OpenMenuScreen);
            SaveAtTheBoss();
            If(Story.TRIES_AGAIN, () => Now.Add(EventCode.JumpToLabel, ANOTHER_TRY));
            Now.Add(EventCode.JumpToLabel, QUESTION);
        }
    }

    protected void UsualBattleMusic() => BattleMusic(BATTLE_MUSIC, VICTORY_MUSIC);

    /// <summary>Once, for good, and with a word on it.</summary>
    protected void ChoosesAClass(Figure hero) => Call(Crossroads.Of(hero).Chooses);

    /// <summary>Played only when this companion has joined.</summary>
    protected void With(Figure companion, Action scene) => If(Condition.IsWithUs(CompanionOf(companion).Member), scene);

    protected void ByTheHour(Action beforeEight, Action afterEight) => If(Story.IS_EVENING, afterEight, beforeEight);

    /// <summary>For the evening: at first it is only dark, then there are stars, and for an hour it rains.</summary>
    protected void ByTheSky(Action dark, Action stars, Action rain) =>
        If(Story.IS_RAINING, rain, () => If(Story.BAG_IS_GONE, stars, dark));

    protected void Once(Switch wasSeen, Action scene, Action? afterwards = null) => If(!wasSeen, () =>
    {
        Set(wasSeen);
        scene();
    }, afterwards);

    /// <summary>A companion steps out beside Duvo without a word: <c>Walk(Out(Cast.Aldric), "up*2")</c>.</summary>
    /// <returns>Who that is on the map.</returns>
    protected int Out(Figure companion)
    {
        var one = CompanionOf(companion);
        Now.HasCompany = true;
        CallInSilence(one.StepsOut);
        return one.Event;
    }

    /// <summary>A companion is there at once, where the scene wants them.</summary>
    protected int Out(Figure companion, int x, int y, Direction facing)
    {
        var who = CompanionOf(companion).Event;
        Now.HasCompany = true;
        Place(who, x, y, facing);
        return who;
    }

    /// <summary>Companions walk back to Duvo. They do so by themselves before she walks on or leaves, and when the script ends.</summary>
    protected void StepBack()
    {
        if (Now.HasCompany)
            CallInSilence(Companions.STEP_BACK);
    }

    /// <summary>Companions who speak in this part of a scene stay where they are, seen or not.</summary>
    protected void Offstage(Action scene)
    {
        var before = Now.IsOffstage;
        Now.IsOffstage = true;
        scene();
        Now.IsOffstage = before;
    }

    /// <summary>A mark over somebody's head, for a moment.</summary>
    protected void Emote(int who, Mark mark, double seconds = 0.9)
    {
        Becomes(Marks.EVENT, Marks.Of(mark));
        PlaceAt(Marks.EVENT, who, rowsAbove: 1);
        Wait(seconds);
        Place(Marks.EVENT, 0, Companions.WINGS, Direction.Down);
    }

    protected static Companion CompanionOf(Figure who) => Companions.Find(who) ?? throw new ArgumentException($"{who} is no companion.");

    private static int PartsOf(int quest) => MainQuests.All.Concat(SideQuests.All).FirstOrDefault(row => row.Id == quest)?.Steps.Length
        ?? throw new ArgumentException($"Quest {quest} has no row in Data/Quests. Write that first.");

    /// <summary>Everyone gets what Duvo lacks, and whoever came late catches up.</summary>
    private void GrowTo(int level)
    {
        Set(Jotted.NUMBER, GameActor.ExperienceAt(level));
        Subtract(Jotted.NUMBER, Reading.ExperienceOf(Hero.DUVO));
        If(Jotted.NUMBER > 0, () => Now.Add(EventCode.ChangeExp, 0, 0, 0, 1, Jotted.NUMBER.Id));
        foreach (var companion in Companions.ALL)
            Now.Add(EventCode.ChangeLevel, 1, companion.Member, 0, 0, level);
    }
}
