/*
 * Runs the events of the sky islets, above all the inspector who decides whether one may fly. Play
 * registers the exits, foes, finds and signs, and gives the inspector three stages. Without
 * WURM_SLEEPS he refuses in NoStampNoSky; with it he holds the Inspection, which ends by setting
 * CAN_FLY; from then on he sleeps and repeats HowToFly. WURM_SLEEPS therefore has to be set before
 * this map can be finished.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Rainfall;

namespace Quillmere.Workshop.Maps;

internal sealed partial class SkySteps
{
    private const int VIOLET_SEAL = 1262, SUN_PETAL = 25, STAR_IRON = 28, STAR_STAMP = 1455;

    /// <summary>The sky has its night to itself. The islets are so high that some of the sunset is left on them.</summary>
    protected override void Enter()
    {
        Do("/panorama \"Islands01\" 3 below notint 46 44 84 255");
        Do("/panorama \"Cloud Veil\" 9 below");
        base.Enter();
    }

    protected override void LightTheSky() => Tint(64, 54, 80, 100, 0, wait: false);

    protected override void Play()
    {
        Exit(43, 16, 2, Right, MapIds.HOLY_LAND, 1, 16);
        Door(7, 11, MapIds.CLOUD_STORE, 13, 24);
        // The choice between the two talks is made whenever he is spoken to, so WURM_SLEEPS counts
        // at once. The stage under CAN_FLY replaces both, which keeps the Inspection from being
        // held twice.
        Person(Cast.Inspector, 36, 15, Right, () => If(WURM_SLEEPS, Inspection, NoStampNoSky))
            .When(CAN_FLY, () =>
            {
                Murmur(Cast.Inspector, "COUNTER CLOSED. SIX ITEMS OVERDUE AT BRENNA'S SHOP. ZZZ.", "窓口ハ終了。ブレナノ店ニ、未配達ガ六件。グウ。");
                HowToFly();
            }).Sleeps(Cast.Inspector);
        // This line and the next repeat the inspector's tile, 36,15. If he moves, they have to
        // move too, and so do the walks in Inspection.
        Beckons(36, 15, HEARD_OF_THE_STORE, IS_INSPECTED);
        Snores(36, 15, CAN_FLY);

        Foe(TroopIds.STEPS_SUN_SPRITE, 28, 8);
        Foe(TroopIds.STEPS_WATER_SPRITES, 25, 24);
        Node(SUN_PETAL, "41,11 6,25");
        Node(STAR_IRON, "13,10");
        // The numbers given to Own are this map's own switches, one to a find. Two finds with the
        // same number would count as opened together.
        Chest(9, 23, Own(0), VIOLET_SEAL);
        Chest(24, 5, Own(1), Goods.DAY_STAMP);
        // The first text comes with the find, the second once Own(2) says that it has been taken.
        Cache(25, 21, Own(2), STAR_STAMP,
            () => Text("\"Next collection: when somebody can reach it.\"\nA stamp has been left for their trouble.", "「次の収集：手が届きしだい」\nお駄賃の切手が、置いてある。"),
            () => Text("\"Next collection: done, thank you.\"", "「次の収集：済みました。ありがとう」"));
        Sign(41, 18, "SKY STEPS. The steps are not in service.\nThe sky is.", "空の階段。階段は運休中。\n空は、平常どおり。");
        Sign(35, 13, "The dial goes from \"Feather\" to \"Certainly Not\".", "目盛りは「羽根」から「論外」まで。");
        // The note hangs on two tiles side by side, so that it can be read from either.
        foreach (var x in (ReadOnlySpan<int>)[27, 28])
            Sign(x, 6, "A note on the door: \"We asked for a room\nwith a view. This is too much.\"", "戸に貼り紙。\n「眺めのいい部屋とは言ったが、やりすぎだ」");
        Sign(23, 21, "Airmail that got this far and lost its nerve.", "ここまで来て、おじけづいた航空便。");
    }

    private void NoStampNoSky()
    {
        Inspector("HALT. NO STAMP, NO SKY.", "止マレ。切手ナクシテ、空ナシ。");
        // The long talk and the look along the rope come once, guarded by HEARD_OF_THE_WAX. The
        // refusal before it and the directions after it stand outside, so a player who has
        // forgotten where the wax is can ask again.
        Once(HEARD_OF_THE_WAX, () =>
        {
            Duvo("I only need to get to the end of that rope.", "あの綱の先まで、行きたいだけなんですけど。");
            Look(Left, 22, 5);
            Look(Up, 4, 5);
            Wait(1.5);
            LookBack(6);
            Inspector("ITEM IS OPEN AT THE TOP. WORDS ARE COMING OUT.\nITEM MUST BE SEALED.", "コノ品ハ、上ガ開イテイル。言葉ガ漏レテイル。\n封ヲスルコト。", Cross);
        });
        Inspector("RED WAX, WARM. BOTTOM OF THE CAVE OF LIFE,\nEAST OF THE SQUARE. NEXT.", "赤イ封ロウ、温カイモノ。広場ノ東、\n命ノ洞ノ、イチバン奥。次ノカタ。");
    }

    private void Inspection()
    {
        // Set before the fight and therefore named in undone below: a lost fight takes it back,
        // and the scene can be played again from its start.
        Set(IS_INSPECTED);
        // A move within the same map, which puts the player on a known tile whichever side the
        // inspector was spoken to from. The walks below count from there, and 34,16 is also the
        // first of the CIRCLES, where the flight begins.
        Go(Id, 34, 16, Right);
        var aldric = Out(Cast.Aldric, 35, 17, Up);
        Out(Cast.Mira, 33, 15, Right);
        Out(Cast.Corin, 33, 17, Right);
        Walk(ME, "face-left");
        Duvo("One carrier, by air, to the end of the rope.\nHere's the wax. It's still warm.", "配達人ひとり、航空便で、綱の先まで。\n封ろうはこれ。まだ温かいです。");
        Inspector("WAX: IN ORDER. ANY ENCLOSURES?", "封ロウ、ヨシ。同封物ハ？");
        Corin("Three, my dear. All of sentimental value.", "三点。どれも、思い出の品だよ。", Smiling);
        Walk(aldric, "ghost up*3 face-down");
        Sound("lever");
        Shake(3, 0.5);
        Sound("glass breaks");
        Emote(ME, Mark.Surprise);
        Inspector("THAT IS A GATE.", "ソレハ、門デアル。", Surprised);
        Aldric("It is hand luggage.", "手荷物です。");
        Inspector("OVERWEIGHT. OVERSIZE. RETURN TO SENDER.", "重量超過。寸法超過。差出人ニ返送スル。", Cross);
        Duvo("Nobody knows who that is.\nAnd I'm not being sent back.", "差出人は、不明なの。\nそれに、もう返送はされない。", Angry);
        BossFight(TroopIds.INSPECTOR_OF_AIRMAIL, undone: [IS_INSPECTED]);
        Inspector("ITEM HAS… SURVIVED HANDLING.\nFIRST ONE EVER. APPROVED.", "品物ハ……取リ扱イニ、耐エタ。\n史上初。合格。", Glad);
        // ME is the inspector, whose event this is. From 36,15 he goes down and left to 35,16,
        // right in front of the player on 34,16.
        Walk(ME, "ghost down left");
        Sound("stamp");
        Flash(31, 12, 10, 0.3);
        Shake(2, 0.3);
        Duvo("Ow. That was my forehead.", "いたっ。そこ、おでこです。", Surprised);
        Inspector("CORNERS TO THE MIDDLE. THINK OF WHERE YOU ARE\nWANTED. ENCLOSURES, GET IN THE BAG.", "角ヲ、中央ヘ。待ッテイル人ヲ、思ウコト。\n同封物ハ、カバンノ中ヘ。");
        // The same two steps backwards, to 36,15, and solid again after the ghost that let him
        // pass.
        Walk(ME, "right up solid face-left");
        StepBack();
        Set(HEARD_OF_THE_STORE);
        // Set after the fight is won, so that a defeat leaves the inspector awake and ready to
        // begin again.
        Set(CAN_FLY);
        Sound("paper folds");
        Wait(0.6);
        Sound("paper wings");
        Do("/fly");
        Wait(1.5);
        Offstage(() =>
        {
            Duvo("Oh. OH! I've got corners!", "わ。わあ！ わたし、角がある！", Laughing);
            Mira("Follow the rope. West, and don't crease.", "綱をたどれ。西だ。折り目をつけるなよ。");
        });
        HowToFly();
        // Step 2 of the quest; step 1 is reported by Umbrath when the First Shout sleeps.
        QuestDone(QUEST, 2);
    }

    /// <summary>
    /// Used by the Inspection and by the sleeping inspector, so the advice can be had again. The
    /// backslash is doubled because these are ordinary strings, and the text itself needs one.
    /// </summary>
    private void HowToFly() => Text("On a circle, \\b[Action] folds you. Steer as you walk.\nWhen a circle below lights up, \\b[Action] lands.",
        "輪の上で、\\b[Action]を押すと飛び立ちます。\n下の輪が光ったら、\\b[Action]で着地。");

    private void Inspector(string english, string japanese, Face face = Calm) => Speak(Cast.Inspector, english, japanese, face);
}
