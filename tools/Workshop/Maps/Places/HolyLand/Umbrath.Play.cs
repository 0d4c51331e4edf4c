/*
 * Runs the events of the mountain pass, where the First Shout sits and thunders. Play registers
 * the exits, finds, foes and signs, and leaves the two larger parts to TheGoatherd and TheShout.
 * SHOUT_SLEEPS ties them together: Shouted sets it through the boss fight, and it then stops the
 * thunder, exchanges the waking figure for the sleeping one and gives the goatherd other words.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Rainfall;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Umbrath
{
    /// <summary>
    /// STAR_IRON has the same number in SkySteps; both have to change together.
    /// </summary>
    private const int BERRIES = 1294, RED_SEAL = 1260, STAR_IRON = 28;

    protected override void Play()
    {
        Exit(20, 39, 2, Down, MapIds.ARDEL, 38, 1);
        Exit(21, 0, 2, Up, MapIds.HOLY_LAND, 22, 34);
        Opening(Own(0), Arrival);
        // An unseen event that goes on beside the player's own doings. It waits for Own(0), the
        // switch of the opening, so that it does not thunder into the Arrival, and it waits 13
        // seconds before each clap, so none follows straight on the opening.
        Add("Thunder", 0, 0).When(Own(0), () =>
        {
            Wait(13);
            Thunder(35);
        }).IsNotSeen().GoesOn().Gone(SHOUT_SLEEPS);
        TheGoatherd();
        TheShout();

        Foe(TroopIds.MOUNTAIN_BADGERS, 30, 35);
        Foe(TroopIds.MOUNTAIN_LLAMA, 30, 23);
        Foe(TroopIds.MOUNTAIN_BOAR, 15, 23);
        Foe(TroopIds.MOUNTAIN_GOATS, 12, 13);
        Foe(TroopIds.MOUNTAIN_HERON, 6, 24);
        Node(STAR_IRON, "37,23 41,22 39,24 5,12");
        Chest(40, 34, Own(1), DAY_STAMP);
        Chest(40, 13, Own(2), RED_SEAL);
        // As with the other finds, the first text comes with the parcel and the second once Own(3)
        // is set. Own(0) is already taken by the opening, so the finds count from 1.
        Cache(4, 21, Own(3), BERRIES,
            () => Text("A parcel is wedged in the split trunk.\nThe lightning has been keeping it warm.", "裂けた幹に、小包がはさまっている。\n雷が、ずっと温めていたらしい。"),
            () => Text("Struck forty times, and never once watered.", "落雷は四十回。水やりは、一度もない。")).Called("Split tree");
        Cache(14, 33, Own(4), POSTCARD,
            () => Text("A postcard serves the churn as a lid.", "絵はがきが、ミルク缶のふたになっている。"),
            () => Text("Butter. The thunder does it.", "バター。雷が、勝手に作ってくれる。"));

        Sign(23, 37, "UMBRATH. Keep to the lanterns for the Holy Land.\nIf it thunders, there is no need to hurry.",
            "アンブラス。聖地へは、明かりにそって。\n雷が鳴っても、急ぐ必要はありません。");
        Sign(15, 35, "A rain gauge. A wren has raised nine families in it.", "雨量計。ミソサザイが九代、ここで育った。")
            .AfterTheRain(() => Text("A rain gauge. The wrens have moved to the rim\nand are writing to somebody about it.",
                "雨量計。ミソサザイ一家はふちに避難して、\n苦情の手紙を書いている。"));
        Sign(22, 26, "\"TARN FERRY. Passengers will please carry the boat.\"", "「池の渡し。お客さまは、舟をお持ちください」");
        // Two tiles share one text, here and for the star below, so that it can be read from
        // either.
        foreach (var x in (ReadOnlySpan<int>)[11, 12])
            Sign(x, 33, "The door is padded with quilts.\nA note: \"KNOCK LOUDER.\"", "戸に、ふとんが張ってある。\n貼り紙。「もっと強くノック」");
        foreach (var x in (ReadOnlySpan<int>)[38, 39])
            Sign(x, 22, "A star. It had waited so long to come out\nthat it overdid it.", "星。出番を待ちすぎて、\n勢いあまったらしい。");
        Sign(17, 12, "An ear is cut into the stone.\nAll of them have one. All face the crack.", "石に、耳が彫ってある。\nどの石の耳も、裂け目を向いている。");
        Sign(20, 15, "\"We could not make it out. We leave these\nto go on listening.\"", "「聞き取れなかった。\nあとは、この石たちに任せる」");
    }

    /// <summary>
    /// The flash comes half a second before the sound, as with thunder some way off. The volume
    /// tells how near it is: 35 in the background, 100 on arrival.
    /// </summary>
    private void Thunder(int volume)
    {
        Flash(22, 22, 31, 0.2);
        Wait(0.5);
        Sound("thunder", volume, 80);
    }

    private void Arrival()
    {
        Walk(PLAYER, "up*2");
        Thunder(100);
        Shake(2, 0.8);
        Corin("Oh, thank goodness. Something louder than my thoughts.", "ああ、助かった。考えごとより、うるさいものがある。", Tired);
        Mira("That's wrong. Thunder wants a cloud,\nand I can see every star.", "おかしい。雷には雲が要る。\nなのに、星が全部見えている。", Doubtful);
        Duvo("The Weather lives behind these hills.\nWe can ask while it signs.", "お天気は、この丘の向こうでしょ。\nサインのついでに、聞いてみよう。");
    }

    private void TheGoatherd()
    {
        // Shouts as long as the thunder lasts. With SHOUT_SLEEPS the second talk takes over, in
        // which ME is the goatherd, and after the rain the third.
        Person(Cast.Goatherd, 13, 35, Right, () =>
        {
            Say("EH? THE HOLY LAND? UP THE STEPS, TWICE, AND THROUGH THE STONES!", "あ？ 聖地？ 石段をふたつ上って、立ち石のあいだ！");
            Say("ONLY THERE'S A THING SAT IN THE PASS! CAME UP OUT OF THE CRACK! THAT'S YOUR THUNDER!",
                "けど、峠に何か座ってるよ！ 裂け目から出てきた！ 雷の正体は、あれ！");
            Say("IT'S ALWAYS THE SAME THREE BANGS! LIKE WORDS!", "いつも同じ調子で三つ鳴るんだ！ 言葉みたいに！");
        }).When(SHOUT_SLEEPS, () =>
        {
            Say("IT'S STOPPED! I SAID, IT'S…", "やんだよ！ だから、やんだって……");
            Emote(ME, Mark.Silence);
            Say("Oh. Is this my voice? It's rather nice.", "あら。これ、あたしの声？ なかなかいいね。");
        }).AfterTheRain(() => Say("The goats have shrunk. I'm told it's only the wool.", "ヤギが縮んだよ。毛だけだっていうけどね。"));
        Person(Cast.Creature("Mountain Goat"), 4, 35, Left, "Meh.", "メエ。").Strolls(2, 2).Called("Goat");
    }

    private void TheShout()
    {
        // The same switch removes this figure and brings in the sleeping one, so there is always
        // just one of them. The sleeper lies at 17,8, to the side of the exit at 21,0, and Snores
        // has to name the same tile.
        Large("First Shout", 20, 5, Shouted, gone: SHOUT_SLEEPS);
        Large("First Shout asleep", 17, 8, () => Say("…wait… for… zzz.", "……待って……ぐう。"), since: SHOUT_SLEEPS);
        Snores(17, 8, SHOUT_SLEEPS);
    }

    private void Shouted()
    {
        // A move within the map that sets the player on 22,7 from wherever the Shout was spoken
        // to. The companions are placed around that tile, so the four numbers belong together.
        Go(Id, 22, 7, Up);
        var aldric = Out(Cast.Aldric, 21, 8, Up);
        Out(Cast.Mira, 22, 9, Up);
        var corin = Out(Cast.Corin, 23, 7, Up);
        // The three bangs the goatherd speaks of, at three pitches for the three words that
        // follow. Flash and sound come together here, without the pause in Thunder, for the Shout
        // is right in front.
        foreach (var bang in (ReadOnlySpan<int>)[90, 110, 70])
        {
            Sound("thunder", 100, bang);
            Flash(22, 18, 31, 0.2);
            Shake(5, 0.6);
        }
        Say("WHRRM! FRRM! MRRRM!", "マ゛ッ！ デ゛ッ！ ヨ゛ーッ！");
        Mira("That is no weather. It came out of the Abyss,\nand the Abyss has only what nobody said.", "あれは天気ではない。深淵から来たんだ。\n言われなかった言葉の、たまり場から。", Surprised);
        Walk(corin, "ghost jump land");
        Corin("Or nobody heard. It's worn its consonants off,\npoor thing. It needs to come down an octave.", "聞かれなかった言葉も、ね。かわいそうに、\n子音がすり切れてる。少し落ち着かせよう。");
        // Goes from 21,8 to 21,6, past the player and nearer to the Shout. After the fight he is
        // put back on 21,8.
        Walk(aldric, "ghost up*2");
        Aldric("Behind the gate, please. It is drawing breath.", "門のうしろへ。息を吸っています。", Determined);
        // No switch is set before the fight, so there is nothing to undo if it is lost, and the
        // Shout can be spoken to again. The switch is set in changes, so the sleeper is already
        // there for the talk that follows, and both figures are turned left towards 17,8.
        BossFight(TroopIds.FIRST_SHOUT, endsInSilence: true, changes: () =>
        {
            Set(SHOUT_SLEEPS);
            Place(aldric, 21, 8, Left);
            Place(PLAYER, 22, 7, Left);
        });
        Wait(1.5);
        Say(@"…Wait.\| Wait for me.", @"……待って。\|待ってよ。");
        Emote(corin, Mark.Silence, 1.4);
        Corin("Ah. Yes. That would be the first one.", "ああ。そうだね。最初は、きっとそれだ。", Sad);
        Duvo("We heard you. Have your sleep.\nNobody's going anywhere fast.", "聞こえたよ。ゆっくりお休み。\n誰も、置いていかないから。", Smiling);
        Sound("snore");
        Mira("If that has climbed out, the ink is nearly gone.\nThere will be bigger ones. North, and briskly.", "あれが出てきたなら、インクは残りわずかだ。\n次はもっと大きい。北へ急ごう。");
        // The fight ended in silence, which holds through the talk; the music of the map has to be
        // started again here.
        Music("Umbrath", 2000);
        // Step 1 of the quest; step 2 follows in SkySteps after the Inspection.
        QuestDone(QUEST, 1);
    }
}
