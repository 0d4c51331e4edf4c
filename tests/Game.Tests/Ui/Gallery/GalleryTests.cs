/*
 * Runs each gallery page as a scene and checks what holds for them all: that it can be played,
 * follows a change of language, costs no allocations at rest and leaves no nodes behind. Open
 * makes a page by its index in PAGES, adds it as a scene and plays it; the tests then picture or
 * measure what Play has left. Two tests skip this and only make and dispose controls, comparing
 * node counts. The game is started anew for each test case, with item data that holds the key one
 * page needs.
 */
namespace Quillmere.Tests.Ui;

/// <summary>Plays every control of the interface. The pictures are in out/screenshots, to be looked at.</summary>
public sealed class GalleryTests : IDisposable
{
    private static readonly EquippableItem KEY = new() { Id = GameMap.DUNGEON_KEY_ITEM_ID, Name = "Key", SpriteColumn = 4, SpriteRow = 3 };

    /// <summary>
    /// These are functions and not pages, so that a page is made only once the game is up and at
    /// the right size. The index is the test's number, and the picture's name has that number plus
    /// one.
    /// </summary>
    private static readonly Func<GalleryPage>[] PAGES =
    [
        static () => new MemberPage(), static () => new ShopPage(), static () => new SettingsPage(),
        static () => new KeysPage(), static () => new QuestionPage(),
        static () => new FullShelfPage(), static () => new LevelUpPage(), static () => new BattlePage(), static () => new NewsPage(),
    ];

    private readonly GameRun _game = GameRun.FromTitle(("Data/items.json", Json.Write(new ItemsContainer { Data = [KEY] })));

    public static TheoryData<int> AllPages => [.. Enumerable.Range(0, PAGES.Length)];

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(AllPages))]
    public void Every_control_can_be_played_and_follows_the_language_at_once(int number)
    {
        var japanese = GameFont.FontsOf(Language.Japanese).Values.Select(static settings => settings.Font);
        // The page is opened afresh for each size, so its layout is made for that size. 1278 by
        // 720 is three times 426 by 240, and 960 by 720 is three times 320 by 240.
        foreach (var (width, height, ratio) in new[] { (1278, 720, "16x9"), (960, 720, "4x3") })
        {
            _game.Window.Resize(new Resolution(width, height), false);
            string name = $"gallery-{number + 1}-{ratio}";
            Open(number);
            _game.Screenshot(name);

            Speak(Language.Japanese);
            Assert.All(VisibleText.Find(), label => Assert.Contains(label.Font, japanese));
            _game.Screenshot(name + "-japanese");

            // English comes back before the page closes, so the second size starts in the same
            // language as the first.
            Speak(Language.English);
            GameScene.RemoveCurrentScene(0, 0);
            _game.UntilScene<TitleScreen>();
        }
    }

    [Theory]
    [MemberData(nameof(AllPages))]
    public void An_open_screen_allocates_nothing_while_nobody_touches_it(int number)
    {
        _game.Window.Resize(new Resolution(426, 240), false);
        Open(number);
        Assert.Equal(0, Traces.AllocatedWhileIdle());
    }

    [Fact]
    public void Closed_screens_leave_nothing_behind()
    {
        // The first pass sets the mark, including whatever is made once and kept. Five more passes
        // must not raise it, which a leak in any page would do.
        Assert.Equal(Rest(1), Rest(5));

        static (int, int) Rest(int times)
        {
            for (int i = 0; i < times; i++)
                foreach (var open in PAGES)
                    open().Dispose();
            return Traces.CountNodes();
        }
    }

    [Fact]
    public void A_full_list_can_come_and_go_a_hundred_times()
    {
        Assert.Equal(Rest(1), Rest(100));

        static (int, int) Rest(int times)
        {
            for (int i = 0; i < times; i++)
            {
                // The list is disposed at the end of each turn, before the next is made, so no two
                // of them exist together.
                using var list = new OptionListWindow<int>(1, 10, 50, 150, 100, 0);
                list.SetOptions(Enumerable.Range(0, 99)
                    .Select(static i => new UsableOption<int>(i, SystemColor.ColorDefault, "Rum", ItemIcons.Empty, new QuantityColumn("x1", 80))));
            }
            return Traces.CountNodes();
        }
    }

    private static void Speak(Language language)
    {
        CustomSettings.Language = language;
        Localization.SetLanguage(language);
    }

    private void Open(int number)
    {
        // The frames let a changed window size settle before the page is made, and let the new
        // scene come in before it gets its first press.
        _game.Frames(2);
        var page = PAGES[number]();
        GameScene.AddScene(page);
        _game.Frames(2);
        page.Play(_game);
    }
}
