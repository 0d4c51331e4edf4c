/*
 * Draws a dormitory behind a broken wall and runs a game of walking and standing still in it. Draw
 * lays the ground and the beds, and Play sets up the opening words, a repeating cycle and the
 * tiles that answer a step. Cycle and tiles meet in IsSilent, which the cycle switches and the
 * tiles read. The bed with the glove starts TheGlove, which stops the cycle through IsThere and
 * carries the story on in another map.
 */
using Quillmere.Workshop.Kit;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>
/// Inside the second letter: a pickaxe has gone through a wall, and behind it forty people are asleep. One can walk while
/// they snore, and had better not move while they don't.
/// </summary>
internal sealed class LetterTwo() : LetterPage(MapIds.LETTER_2, 2, "night1")
{
    /// <summary>
    /// One round lasts 1.5 + 0.4 + 1.7 = 3.6, and steps are free for the first 1.9 of it. A longer
    /// LISTENS or a shorter SNORES makes the crossing harder.
    /// </summary>
    private const double SNORES = 1.5, LISTENS = 1.7;

    private Switch IsSilent => Own(1);
    private Switch IsThere => Own(2);

    protected override void Draw(Landscape land)
    {
        land.Lay(new Nothing(), Region.Everywhere)
            .Lay(new Cavern(), Region.Area("0.6,7 3,6.2 5.4,7! 5.4,11! 3,12 0.8,11"))
            .Lay(new Room { Floor = Floors.Boards(Material.Earth, 5), Wall = WallPapers.Sprigs("bone5", "blood3"), High = 40 }, Region.Box(5, 5, 14, 8))
            .Lay(new Rug { Wool = Material.Bone, Trim = Material.Blood, Weave = Weave.Plain, Shade = 4 }, Region.Box(6, 7.6f, 9.6f, 2.6f))
            .Lay(new Track("stone3", Going.Gravel), Region.Oval(4.6f, 9, 1.3f, 1.9f));
        land.Put(KoboldThings.Cot(Material.Stone), "6,6 8,6 10,6 12,6 7,12 9,12 11,12 13,12 15,12")
            .Put(KoboldThings.CotWithAGlove(Material.Blood), "14,6")
            .Put("slippers", "7,6 11,6 15,6 8,12 12,12")
            .Put("wall shelf", "7,3.6 12,3.6")
            .Put("wardrobe", "17,5")
            .Put("great alarm clock", "16,9")
            .Put("drawers", "17,12")
            .Put("candle", "2,8")
            .Put("rubble", "4,8 4.6,10")
            .Put("pick", "2,11");
    }

    protected override void Play()
    {
        Begins(Own(0), () =>
        {
            Text("The pickaxe has gone through. It's Tuesday,\nand the wall is snoring.", "つるはしが突き抜けた。火曜日。\n壁が、いびきをかいている。");
            Text("A red glove has flown in, as far as the last bed. It has to be fetched.", "赤い手袋が、いちばん奥のベッドまで飛んだ。\n取りに行かなくては。");
            Text("Walk while they snore.\nWhen it grows dark and quiet, stand still.", "歩くのは、いびきのあいだ。\n暗く静かになったら、止まること。");
        });
        // The second state has no body, so the loop ends when IsThere brings it in.
        Add("Snoring", 0, 0).When(Own(0), () =>
        {
            Set(IsSilent, on: false);
            Tint(100, 100, 100, SATURATION, 0.3, wait: false);
            Sound("snore", 80);
            Wait(SNORES);
            Tint(62, 62, 74, 20, 0.3, wait: false);
            // The tint takes 0.3 and this waits 0.4, so the room is fully dark before a step
            // counts against the player.
            Wait(0.4);
            Set(IsSilent);
            Wait(LISTENS);
        }).IsNotSeen().GoesOn().When(IsThere).Starts(Trigger.None, EventLayer.BelowCharacters);
        // Eight columns by four rows make 32 tiles, and each looks at the switch only when stepped
        // on, so standing still costs nothing. A step in the silence throws the player two tiles
        // back. The closing "solid" must stay, because it ends the "ghost" that the push begins
        // with.
        foreach (var x in (ReadOnlySpan<int>)[6, 7, 8, 9, 10, 11, 12, 13])
            foreach (var y in (ReadOnlySpan<int>)[7, 8, 9, 10])
                Step(x, y, () => If(IsSilent, () =>
                {
                    Sound("squeak");
                    Text("\"…Mm?\"", "「……ん？」");
                    Walk(PLAYER, "ghost left*2 solid face-right");
                }));
        // Column 14 is that of the cot with the glove. It covers the same four rows as the
        // squeaking floor, and a step here counts even in the silence.
        foreach (var y in (ReadOnlySpan<int>)[7, 8, 9, 10])
            Step(14, y, TheGlove);
    }

    private void TheGlove()
    {
        // This comes before the tint, since a cycle still running would darken the room again
        // during the talk.
        Set(IsThere);
        Tint(100, 100, 100, SATURATION, 0.3, wait: false);
        Text("There's the glove. Somebody small has put it on,\nas a nightcap.", "手袋はあった。小さな誰かが、\nナイトキャップにして寝ている。");
        Wait(0.8);
        Text("He leaves it there.", "そのままにしておく。");
        Sound("pen writes");
        Text("\"To the Foreman. Stop at the red seam.\nSomeone sleeps there.\"", "「現場監督へ。赤い層で止めること。\nそこで、眠っている者がいる」");
        Wait(0.6);
        Set(SECOND_LETTER_READ);
        LeadsBackTo(MapIds.KOBOLD_DEEP, 16, 9);
        Duvo("Six. …Nobody woke up.", "六時。……誰も起きなかったね。");
        Aldric("That is nearly the evening.", "もう、ほとんど夕方ですね。", Surprised);
        Duvo("Next: \"To the officer who relieves the gate guard.\nCastle Ardel.\"", "次は……「門番を交代させる士官どの。\nアーデル城」");
        Emote(Out(Cast.Aldric), Mark.Surprise);
        Aldric("There is one?", "その方が、いらっしゃる？", Surprised);
        Duvo("North of the Springs. Let's go and ask.", "泉の北だね。行って、聞いてみよう。", Smiling);
        ShowChapter(2);
        QuestDone(4, 3);
        IsFollowedBy(SECOND_LETTER, THIRD_LETTER);
        Quest(5);
    }
}
