/*
 * Sets out what happens on the climb over the pass: exits, finds, foes, and Corin's story told in
 * steps. Three tripwires start scenes in which he drops behind; these share FallsBehind, which
 * puts him on the map and returns him for the caller to direct. TheCairn carries the story on
 * through flags: VERSE_IS_MISSED opens the way into the SixYearsAgo map, that map sets
 * VERSE_IS_REMEMBERED and sends the player back, and the scene here answers with VERSE_IS_FOUND.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;

namespace Quillmere.Workshop.Maps;

internal sealed partial class SnowPass
{
    /// <summary>
    /// SixYearsAgo uses these too, to bring the player back to the tile below, so the cairn can
    /// move without stranding that return.
    /// </summary>
    public const int CAIRN_X = 11, CAIRN_Y = 7;

    protected override void Play()
    {
        Exit(12, 43, 2, Down, MapIds.PELLUNA, 10, 1);
        Exit(13, 0, 2, Up, MapIds.OSTREY, 14, 28);
        Footprints();
        // Numbers given to Own must stay distinct within the map: 0 is the opening, 1 to 3 the
        // tripwires, 4 the cache and 5 to 7 the chests.
        Opening(Own(0), FirstSnow);
        // Rows 33, 22 and 11 are met in this order by a player climbing from the lower exit on row
        // 43, and the scenes build on one another.
        Tripwire(20, 33, 2, 1, Own(1), AStoneInHisShoe);
        Tripwire(6, 22, 2, 1, Own(2), TheView);
        Tripwire(19, 11, 2, 1, Own(3), HeKnows);
        TheCairn();

        Sign(15, 41, "OSTREY, over the top. FEAST TONIGHT, all welcome.\nBring a coat.", "峠を越えて、オストレイ。今夜、祭り。どなたも歓迎。\n上着をお忘れなく。");
        Spot(12, 27, () =>
        {
            Text("A loaf on a milestone. There's no snow on it yet.", "里程標の上に、パン。まだ雪が積もっていない。");
            // The first speech plays while NASH_HAS_GONE is unset, the second once it is set.
            If(!NASH_HAS_GONE, () => Duvo("Another one. He's ahead of us.", "また、パンだ。先に来てる。", Doubtful),
                () => Duvo("I'll leave it for the birds. He'll buy another.", "鳥にあげよう。どうせ、また買うんだから。", Sad));
        }).Called("Milestone");
        Cache(23, 19, Own(4), POSTCARD,
            () => Text("The carriers' hut is snowed shut.\nA postcard is stuck in the door.", "配達人の小屋は、雪で開かない。\n戸に、絵はがきがはさまっている。"),
            () => Text("CARRIERS' HUT. Rest five minutes at most.\nThe \"five\" has been scratched out with a knife.", "配達人の小屋。休憩は五分まで。\n「五分」が、ナイフで削られている。"));
        Sign(14, 37, "A cairn. Everyone who crosses adds a stone.\nMost of these were put down by the same hand.", "石積み。越える人が、ひとつずつ足していく。\nほとんどは、同じ手で積まれている。");
        Sign(15, 19, "A sledge. POST OFFICE PROPERTY. NOT FOR FUN.\nThe runners are worn very smooth.", "そり。「郵便局備品。遊びに使うな」\nすべり木は、つるつるにすり減っている。");
        Chest(24, 29, Own(5), DAY_STAMP);
        Chest(4, 20, Own(6), 1217, 2);
        Chest(24, 9, Own(7), GREEN_SEAL);
        Node(FROSTWORT, "7,41 18,41 8,31 12,16");
        Node(BLUE_ICE, "14,25 22,25");
        Foes(TroopIds.PASS_SLIMES, "17,39 9,29");
        Foes(TroopIds.PASS_GHOST, "18,28 17,18");
        Foe(TroopIds.PASS_CHOIR, 12, 17);
    }

    private void FirstSnow()
    {
        Wait(0.8);
        Walk(PLAYER, "up*2");
        Duvo("Something's falling out of the sky. In small pieces.", "空から何か落ちてくる。細かくちぎれて。", Surprised);
        Mira("Snow. It never melted up here, and the wind keeps using the same lot. I've only ever seen the symbol.",
            "雪だ。ここでは解けずに、風が同じ雪を使い回している。記号でしか、見たことがなかった。", Dreaming);
        Aldric("It keeps a record of where we have been. How conscientious.", "歩いた跡を、記録してくれるのですね。律儀なものです。", Smiling);
        Corin("Do go on, my dears. I'll bring up the rear. It's my best side.", "お先にどうぞ。しんがりは任せて。うしろ姿には自信があるんだ。", Smiling);
    }

    /// <summary>Corin stays on the stairs, and she walks on before she notices.</summary>
    private int FallsBehind(int steps)
    {
        var corin = Out(Cast.Corin, 0, Companions.WINGS, Up);
        // He is fetched in the wings and then set on the player's own tile, so when she walks off
        // he is left standing where she was.
        PlaceAt(corin, PLAYER);
        // ghost has to come before the steps, because the two share a tile at this point; solid
        // ends it once she has turned round.
        Walk(PLAYER, $"ghost up*{steps} wait face-down solid");
        // The view moves back one tile less than she walked: after 3 steps it goes 2 down, towards
        // Corin.
        Look(Down, steps - 1, speed: 3);
        // Returned so that the caller can move him and give him gestures. The view is still turned
        // back at this point, and the callers end with LookBack.
        return corin;
    }

    private void AStoneInHisShoe()
    {
        // The same flag that Play gave to this tripwire; the other two scenes likewise set their
        // own before anything else.
        Set(Own(1));
        var corin = FallsBehind(2);
        Duvo("Corin?", "コリン？");
        Corin("A stone in my shoe. Evening shoes, you know. They attract them.", "靴に石がね。夜会靴って、石に好かれるんだ。", Smiling);
        Walk(corin, "ghost slower up faster");
        LookBack(3);
    }

    private void TheView()
    {
        Set(Own(2));
        var corin = FallsBehind(3);
        Walk(corin, "face-down");
        Corin("I'm admiring the view.", "景色を楽しんでるところさ。");
        Mira("Visibility is forty yards.", "視程は四十歩だ。");
        Corin("They're very fine yards.", "じつに見事な四十歩だよ。", EyesShut);
        Walk(corin, "ghost slower slower up*2 faster faster");
        LookBack(3);
    }

    private void HeKnows()
    {
        Set(Own(3));
        // Clears the music ahead of the close-up; the call to Music at the end of the scene brings
        // it back.
        FadeMusic(3);
        var corin = FallsBehind(3);
        Emote(corin, Mark.Silence, 1.6);
        Duvo("Another stone?", "また、石？");
        CloseUp("Pass", () =>
        {
            Corin("Six years ago I sat down there, with a stone in my shoe. A real one. Renzo said he'd go ahead and see to the lanterns.",
                "六年前、この下で座りこんだ。靴に石が入ってね。本物の石だよ。レンゾは、先に行ってちょうちんを見ておくって。", Sad);
            Corin(@"I said, ""Go on, then."" \|That's all. I had the whole language to choose from.", @"「じゃあ、行けば」って言った。\|それだけ。言葉なんて、いくらでもあったのに。", EyesShut);
            Aldric("We can wait here, sir. I am good at it.", "ここでお待ちしても構いません。待つのは得意です。", Sad);
            Duvo("It says urgent. But it's said so for a hundred years.", "「至急」だけど。百年前から、ずっと至急だし。", Sad);
            Wait(1);
            See("Hair");
            Corin("No. One of us ought to be on time. How's my hair?", "いや。どっちかひとりくらい、時間を守らないと。髪、どう？", Determined);
        });
        Walk(corin, "ghost up*2");
        LookBack(3);
        Music("Snow Before Dark", 2000);
    }

    /// <summary>Corin doesn't look at it, until Renzo has told him to.</summary>
    private void TheCairn()
    {
        // One spot with three answers. Before the verse matters it is a scarf and, until
        // CORIN_HAS_SUNG, a denial; under VERSE_IS_MISSED it leads into the letter; under
        // VERSE_IS_FOUND it is a scarf tied again. Nothing in this method clears VERSE_IS_MISSED,
        // so the last two conditions can hold together, and VERSE_IS_FOUND is listed after it.
        var cairn = Spot(CAIRN_X, CAIRN_Y, () =>
        {
            Text("A red scarf is knotted round the cairn.\nIt has been out here for about six years.", "石積みに、赤いマフラーが結んである。\n六年ほど、風にさらされている。");
            If(!CORIN_HAS_SUNG, () =>
            {
                Walk(Out(Cast.Corin), "look-away");
                Corin("It's a very common colour.", "よくある色だよ。", EyesShut);
            });
        }).When(VERSE_IS_MISSED, () =>
        {
            Corin("I knitted that. It was meant to be a glove.", "ぼくが編んだんだ。手袋になるはずだった。", Sad);
            Corin(@"""Stand where I stood."" \|All right, you bully. I'm standing.", @"「ぼくのいた所に立って」か。\|分かったよ、いばりんぼ。立ったよ。", EyesShut);
            Call(Shared.INTO_A_LETTER);
            Go(MapIds.THE_PASS_THEN, SixYearsAgo.START_X, SixYearsAgo.START_Y, Left);
        }).When(VERSE_IS_FOUND, () => Text("The scarf has been tied again, with a better knot.", "マフラーは、結び直してある。前より上手に。")).Called("Cairn");
        // Makes the tile above the cairn answer as the cairn does, so its replies are written
        // once.
        Add(SIDE, CAIRN_X, CAIRN_Y - 1).Copies(cairn);
        // The mark shows from VERSE_IS_MISSED until VERSE_IS_REMEMBERED, that is, until the letter
        // has been played to its end.
        Beckons(CAIRN_X, CAIRN_Y - 1, VERSE_IS_MISSED, VERSE_IS_REMEMBERED);

        // Made ahead of the scene because the steps inside refer to it. It waits in the wings
        // until Place sets it on the cairn, and Dismiss takes it off again.
        var book = Add("Songbook", 0, Companions.WINGS).When(null).Shows("songbook").On(EventLayer.AboveCharacters);
        Scene(VERSE_IS_REMEMBERED, () =>
        {
            // The player comes back on 11,8, so Corin is put to the right of the cairn, on 12,7
            // and facing it, clear of her tile.
            var corin = Out(Cast.Corin, CAIRN_X + 1, CAIRN_Y, Left);
            Light();
            Wait(1.2);
            Corin("Third stone from the top.", "上から、三つめ。");
            Sound("rocks fall", 30);
            Place(book, CAIRN_X, CAIRN_Y, Down);
            Wait(1.2);
            Corin("I never forgot it. I never had it. Six years I've been ashamed of my memory.", "忘れたんじゃない。もらってなかったんだ。六年も、自分の物覚えを恥じてたのに。", Crying);
            Dismiss(book);
            Walk(corin, "face-up");
            Corin("He's spelt \"hurry\" with one r. Come on. I want to tell him.", "字がひとつ、間違ってる。行こう。本人に言ってやらなきゃ。", Smiling);
            // Ends the scene for good: Gone goes by this flag, while VERSE_IS_REMEMBERED stays set
            // and would otherwise go on calling for it. The cairn changes to its last answer on
            // the same flag.
            Set(VERSE_IS_FOUND);
            Give(SONGBOOK);
        }).Gone(VERSE_IS_FOUND);
    }
}
