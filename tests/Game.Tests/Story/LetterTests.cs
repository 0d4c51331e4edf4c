/*
 * Sends the player into each letter's map and out again, checking whose sprite is shown all the
 * while. Watch starts a scene and makes the check part of its waiting condition, so it covers the
 * changeover as well as the end. In between, the guide listens until the letter has been read.
 */
using Quillmere.Tests.Menus;
using static Quillmere.MapIds;

namespace Quillmere.Tests.Story;

public sealed class LetterTests
{
    private const int INTO_A_LETTER = 2, OUT_OF_A_LETTER = 3;
    private const string DUVO = "Duvo";

    [Fact]
    public void Inside_a_letter_one_is_whoever_wrote_it_from_the_first_moment_to_the_last()
    {
        using var guide = new Guide(Town.Enter());
        foreach (int letter in (ReadOnlySpan<int>)[LETTER_1, LETTER_2, LETTER_3, LETTER_4, LETTER_5, LETTER_6, LETTER_7, LETTER_8, THE_PASS_THEN])
        {
            Watch($"CallEvent 0 {INTO_A_LETTER} 0\nTransferPlayer {letter} 9 9", static () => GameMessage.Visible);
            guide.Listen();
            Watch($"CallEvent 0 {OUT_OF_A_LETTER} 0\nTransferPlayer {AMBREN} 14 12\nShowScreen", static () => !GameMap.Instance!.Interpreter.IsRunning);

            void Watch(string scene, Func<bool> isOver) => guide.Game.Run(scene).Until(() =>
            {
                // The sprite may be wrong only while the screen is dark. Otherwise it must be Duvo
                // outside the letter and somebody else inside.
                bool isDark = TransitionManager.ScreenInvisible || TransitionManager.ScreenErased, isInside = GameMap.Instance!.MapId == letter;
                Assert.True(isDark || MainData.GamePlayer.SpriteName == DUVO != isInside, $"On map {GameMap.Instance.MapId} one sees {MainData.GamePlayer.SpriteName}.");
                return isOver();
            });
        }
    }
}
