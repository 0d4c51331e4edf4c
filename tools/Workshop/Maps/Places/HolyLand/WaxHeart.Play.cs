/*
 * Sets up the events of the wax cave and plays its one long scene. Play runs first and only
 * registers things on tiles; the lambdas run later, when the player sets them off. The switch
 * WURM_SLEEPS divides the page in two: Company sets it after the fight, and from then on the
 * sleeping wurm stands where the waking one was.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

internal sealed partial class WaxHeart
{
    private const int SCROLL = 1191, SEALING_WAX = 1221;

    protected override void Play()
    {
        foreach (var x in (ReadOnlySpan<int>)[12, 13, 14])
            Step(x, 21, () => Go(MapIds.CAVE_OF_LIFE, 15, 8, Down));
        // Sways the screen between two tints for as long as the page is open. It has no picture
        // and sits at 0,0, outside the cave floor.
        Add("Breath", 0, 0).When(null, () =>
        {
            Tint(112, 100, 92, 110, 2.4);
            Tint(88, 82, 88, 100, 3);
        }).IsNotSeen().GoesOn();
        // Made here, but only placed on the floor by Company, which also dismisses them.
        Someone wax = Extra().Shows("lump of wax"), guest = Extra().Looks(Cast.Creature("Wax Goblin"), Down);
        // Shares its tile with the sleeper below. One is gone and the other there since the same
        // switch, so they never stand there together.
        Large("Wax Wurm", 12, 11, () => Company(wax, guest), gone: WURM_SLEEPS);
        Large("Wax Wurm asleep", 12, 11, () => Text("He is curled round the warm spot,\nand has left room for one more.", "いちばん温かい所を抱いて、眠っている。\nとなりを、ひとりぶんあけて。"),
            since: WURM_SLEEPS);
        Snores(12, 11, WURM_SLEEPS);
        Chest(4, 14, Own(0), SCROLL);
        // Two signs, because the tea table is two tiles wide.
        foreach (var x in (ReadOnlySpan<int>)[17, 18])
            Sign(x, 17, "Tea for two. The visitors' book says \"Lovely time\", and then, fainter, \"Let me out\".",
                "ふたりぶんのお茶。芳名帳に「楽しかったです」。その下に、かすれた字で「出して」。");
    }

    private void Company(Someone wax, Someone guest)
    {
        // Goes to this same page, to bring the player to a fixed tile. The places that follow are
        // reckoned from there.
        Go(Id, 13, 13, Up);
        Out(Cast.Aldric, 12, 15, Up);
        Out(Cast.Mira, 12, 13, Up);
        Out(Cast.Corin, 13, 15, Up);
        Sound("lava");
        Shake(2, 0.8);
        Say("Visitors! Oh, sit, sit. I keep the last good wax warm, you know. One can't get out much.", "お客さんだ！ さあ、座って。最後の上物を温めているものでね。外に出られなくて。");
        Duvo("We only need a spoonful, for airmail.\nWe can't stay.", "航空便用に、ひとさじだけください。\nすぐ、おいとまします。");
        Say(@"They all say that.\| I've found a way to make them stay.", @"みんな、そう言う。\|だから、帰さない方法を考えたんだ。");
        Sound("knock", 50, 70);
        Shake(1, 0.4);
        Text("Knock. Knock-knock.", "コン。コンコン。");
        Emote(Out(Cast.Aldric), Mark.Surprise);
        Aldric("That knock came from inside him.", "今のノックは、この方の中からです。", Frightened);
        Corin("Darling, that isn't company. That's lunch.", "ねえ。それは「同席」じゃなくて、「昼食」だよ。", Doubtful);
        // The switch is set with the fight's own changes, so the lines after it already play
        // beside a sleeping wurm.
        BossFight(TroopIds.WAX_WURM, changes: () => Set(WURM_SLEEPS));
        Sound("thrown");
        Place(guest, 14, 12, Down);
        Walk(guest, "ghost jump down land");
        Say("Thank you for having me.", "おじゃましました。");
        // Eight steps from about row 12 bring the guest to the way out at row 21 before he is
        // dismissed.
        Walk(guest, "faster*2 down*8");
        Dismiss(guest);
        Duvo("People can go home and still come back, you know.\nI'm the post. I come back every day.", "帰った人も、また来られるんだよ。\n郵便屋なんて、毎日来るんだから。", Smiling);
        Sound("snore");
        Place(wax, 13, 12, Down);
        Wait(1);
        Mira("One spoonful, airmail grade. To the Sky Steps,\nwest of the square, before it sets.", "航空便用、ひとさじ。固まる前に、\n広場の西の、空の階段へ。");
        // The lump goes just before the item is given, so that it seems to be picked up.
        Dismiss(wax);
        Give(SEALING_WAX);
    }
}
