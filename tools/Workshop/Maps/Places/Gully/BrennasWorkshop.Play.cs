/*
 * Runs the workshop, where Brenna trades and asks to see work of six crafts before she will mend
 * her roof. Talking to her first settles any airmail, then tells of the roof once, and on later
 * talks calls the unseen roof event, which checks what the carrier has made. A switch per craft
 * and the map's Count record what was shown; when the six are complete and the night is right,
 * SheGoesUp plays and sets KeptTheHole. That switch changes her talk and lights the stars.
 */
using Quillmere.Workshop.Data;
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class BrennasWorkshop
{
    /// <summary>
    /// PAINTING is both the number in the prop's picture name and what Give hands over. The SHELF
    /// pair is where the sample of a craft with value 0 would stand.
    /// </summary>
    private const int THE_ROOF = 19, PAINTING = 20, SHELF_X = 14, SHELF_Y = 4;

    /// <summary>What she says to the work of each craft, and what while it is missing.</summary>
    private static readonly (CraftingProcess Craft, string Praise, string Homeru, string Hint, string Hinto)[] CRAFTS =
    [
        (CraftingProcess.Alchemy, "That was stirred by somebody with patience.", "その薬、気の長い人が混ぜたね。",
            "something brewed. Oswin, on the Post Road, sells the recipes.", "煎じたものを。作り方は、街道のオズウィンが売ってる。"),
        (CraftingProcess.Smithing, "Forged! I can hear the hammer in it.", "鍛えてある！ 槌の音が聞こえるよ。",
            "something forged. A sword for the moustache, or a helmet.", "鍛えたものを。ひげの人の剣か、かぶと。"),
        (CraftingProcess.Carpentry, "Cut with the grain. The tree would be proud.", "木目どおりだ。木も本望だろう。",
            "something of wood. A bow, a lute, a gate.", "木のものを。弓、リュート、門。"),
        (CraftingProcess.Leatherworking, "Double stitched. That'll outlast the cow.", "二重縫いだ。牛より長生きするよ。",
            "something of leather. A quiver, or a binding for that weather log.", "革のものを。矢筒か、気象日誌の表紙。"),
        (CraftingProcess.Clothcraft, "Look at that hem. Somebody sat up for that hem.", "このすそ、ごらん。夜なべの仕事だ。",
            "something sewn. A tunic, a coat, a hat.", "縫ったものを。上着、夜会服、帽子。"),
        (CraftingProcess.Goldsmithing, "So small! How do they find it to hit it?", "ちっちゃい！ どうやって狙って叩くんだい。",
            "something fiddly. A ring, a medal, an amulet.", "細工ものを。指輪、勲章、お守り。"),
    ];

    /// <summary>
    /// Count goes up by one for each craft newly shown, so it reaches 6 when the table is complete.
    /// A craft added to CRAFTS raises the goal by itself. This is a Condition for If to test, not a
    /// bool.
    /// </summary>
    public static Condition AllAreShown => CountOfMap(MapIds.WORKSHOP) >= CRAFTS.Length;

    /// <summary>It is what she begins with, so she has met the carrier.</summary>
    public static Switch AskedAboutTheRoof => Story.Quest(THE_ROOF, 0);

    /// <summary>
    /// Set in the middle of SheGoesUp, and read by Brenna's second page, by the stars and by the
    /// check before Trade.
    /// </summary>
    private static Switch KeptTheHole => Story.Quest(THE_ROOF, 4);

    protected override void Play()
    {
        // Both exits lead to the tile below the forge's door at 18,7, and that door leads to
        // 10,12, one tile above this exit, so neither arrival sets off the way back.
        Exit(10, 13, 1, Down, MapIds.BRENNAS, 18, 8);
        Exit(11, 13, 1, Down, MapIds.BRENNAS, 18, 8);
        var brenna = Person(Cast.Brenna, 7, 8, Down);
        // Unseen and without a trigger, this event runs when it is called. It has to be made after
        // Brenna, whom it moves about, and before her pages, which call it.
        var roof = Add("The Roof", 0, 0).When(null, () => LookAtTheirThings(brenna)).IsNotSeen().Starts(Trigger.None, EventLayer.BelowCharacters);
        brenna.When(null, () =>
        {
            // Each step may end the talk: airmail leaves, and so does the first telling of the
            // roof. What follows is reached on a later talk.
            AirmailComesFirst();
            // Whoever has just listened to all that would buy something by mistake.
            If(!AskedAboutTheRoof, () =>
            {
                AskAboutTheRoof(brenna);
                Leave();
            });
            Call(roof);
            // Asked after the call, because SheGoesUp may just have set the switch; the shop then
            // does not open on top of that scene.
            If(!KeptTheHole, () => Trade(6));
        }).When(KeptTheHole, () =>
        {
            AirmailComesFirst();
            Brenna("Fourteen, at the last count. Stars. In MY roof.", "さっき数えたら十四個。星がさ。あたしの屋根に。", Glad);
            Trade(6);
        });
        // The 6 is the number both Trade calls use, so the three have to stay alike.
        Note(brenna, Cast.Brenna, 6, "A note: \"Gone to look after a bigger hole.\nPay the saucer. The anvil counts.\"", "「もっと大きい穴の面倒を見てくる。\nお代は小皿へ。金床が数えてるよ」");
        // The column comes from the enum's value, not from the order of CRAFTS: a craft with value
        // 1 stands at column 15.
        foreach (var (craft, _, _, _, _) in CRAFTS)
            Add("Sample", SHELF_X + (int)craft, SHELF_Y).When(WasShown(craft)).Shows($"sample {craft}");
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(10, 2), (11, 3), (12, 2)])
            Add("Star", x, y).When(KeptTheHole).Shows("glint");
        foreach (var x in (ReadOnlySpan<int>)[4, 5])
            Spot(x, 8, () => Do("/craft")).Called("Anvil");
        // Own(9) is set before the painting is given and removes the prop, so it can be taken
        // once. Crafts use their enum values with Own as well, so none of them may be 9.
        Prop($"painting {PAINTING}", 9, 5, () =>
        {
            Brenna("House Hallow sent that to have its frame mended. Eighty years ago. Take it, you're going everywhere.",
                "ハロウ家から、額の修理で預かったのさ。八十年前に。持ってきな、どうせ方々まわるんだろ。");
            Set(Own(9));
            Give(PAINTING);
        }).Called("Painting").Gone(Own(9));
        Sign(13, 5, "A ladder. It has been about to be climbed for eleven years.", "はしご。十一年前から、\n今にも登られるところだ。");
        // The words follow the airmail: roofs at first, the handover once CAN_FLY is set, cellars
        // when it is under way. Beckons below takes the same two switches for Brenna's own tile.
        Sign(18, 10, "Parcels for roofs. \"When somebody learns to fly.\"", "屋根あての荷物。「飛べる人が出たら配達」")
            .When(Rainfall.CAN_FLY, () => Call(Airmail.HANDED_OVER))
            .When(Airmail.IS_UNDER_WAY, () => Text("The rest are for cellars. \"When somebody learns to dig.\"", "残りは地下室あて。「もぐれる人が出たら配達」"));
        Beckons(7, 8, Rainfall.CAN_FLY, Airmail.IS_UNDER_WAY);
        Sign(8, 5, "It stands ready to catch the rain.\nThere is a spider in it, with grandchildren.", "雨受けに置いてある。\n中でクモが、孫と暮らしている。")
            .AfterTheRain(() => Text("It has caught some! The spiders have built a raft.", "雨が入った！ クモ一家は、いかだを組んだ。"));
    }

    /// <summary>
    /// Called at the head of both of Brenna's pages, so a delivery that is due comes before roof
    /// and shop; Leave then ends the talk.
    /// </summary>
    private void AirmailComesFirst() => If(Airmail.IS_DUE, () =>
    {
        Call(Airmail.HANDED_OVER);
        Leave();
    });

    private Switch WasShown(CraftingProcess craft) => Own((int)craft);

    /// <summary>
    /// Looks at nothing yet: the caller leaves right after it, so the crafts are judged from the
    /// second talk on. The greeting depends on whether she has already met the carrier on the
    /// cliff.
    /// </summary>
    private void AskAboutTheRoof(Someone brenna)
    {
        WindowAtTheBottom();
        If(BRENNA_HAS_WARNED,
            () => Brenna("Inside at last! Let me see your feet.", "やっと中まで来たね！ 足を見せな。", Glad),
            () => Brenna("Post! Proper post! Let me see your feet.", "郵便！ 本物の郵便だ！ 足を見せな。", Glad));
        Brenna("Good feet. I had thirty years of those. Then the letters stopped, and I kept the parcels.",
            "いい足だ。あたしも三十年、その足で稼いだよ。手紙が来なくなって、荷物だけ預かってる。");
        Walk(brenna, "face-up wait face-player");
        Brenna("See that hole? I swore I'd mend it the day somebody shows me honest work of all six crafts.",
            "あの穴、見えるかい？ 六つの手仕事全部、まっとうな品を見せてもらった日に直すと誓ったのさ。");
        Brenna("Brewed, forged, sawn, tanned, sewn and fiddly. YOUR work: bought or issued doesn't count. Use my anvil.",
            "薬、鍛冶、木工、革、裁縫、細工。自分で作った品だよ。買った物や支給品はだめ。金床は好きに使いな。");
        Set(AskedAboutTheRoof);
        Quest(THE_ROOF);
    }

    /// <summary>
    /// What came with somebody, was bought or was found is nobody's work shown. What she has seen once stays seen, though it be drunk or
    /// forged into something better.
    /// </summary>
    private void LookAtTheirThings(Someone brenna)
    {
        // Gear and remedies together, since the six crafts are spread over both.
        CraftingRecipe[] recipes = [.. Gear.Pieces.SelectMany(piece => piece.Recipes()), .. Remedies.Recipes()];
        // Two things are needed: HasMade for the craft, and in the bag an item that one of its
        // recipes yields. Crafts already shown are skipped, which keeps praise and Count to once
        // each.
        foreach (var (craft, praise, homeru, _, _) in CRAFTS)
            If(HasMade(craft) & !WasShown(craft), () =>
            {
                foreach (var recipe in recipes.Where(recipe => recipe.CraftingProcess == craft))
                    If(Condition.Has(recipe.ItemId), () => Set(WasShown(craft)));
                // Stands after the loop over recipes, not in it: somebody carrying two forged
                // things sets the switch twice but is praised once and counts 1.
                If(WasShown(craft), () =>
                {
                    Sound("stamp");
                    Brenna(praise, homeru, Glad);
                    Add(Count, 1);
                });
            });
        // She climbs when it is dark and the sky is in the middle case. By day, before full dark
        // or while it is coming in she puts it off, and the next talk asks again. With a craft
        // still missing she gives a hint instead.
        If(AllAreShown, () => ByTheHour(
            () => Brenna("All six! I'll go up when the sun's off the tiles. Come back after dark.", "六つそろった！ 瓦が冷めたら登るよ。暗くなったらおいで。", Glad),
            () => ByTheSky(
                () => Brenna("All six! I'll go up when it's properly dark.", "六つそろった！ すっかり暗くなったら登るよ。", Glad),
                () => SheGoesUp(brenna),
                () => Brenna("All six! I'll go up when it has stopped coming in. Hold this bucket.", "六つそろった！ 降りこむのがやんだら登るよ。このバケツ、持ってな。", Glad))),
            () => AskForTheNext(CRAFTS));
    }

    /// <summary>
    /// Goes down the table until it meets a craft not yet shown, so one talk gives one hint. With
    /// Alchemy and Smithing shown it passes both and asks for wood. An empty rest matches nothing
    /// and ends the chain in silence.
    /// </summary>
    private void AskForTheNext((CraftingProcess Craft, string, string, string Hint, string Hinto)[] crafts)
    {
        if (crafts is [var (craft, _, _, hint, hinto), .. var others])
            If(!WasShown(craft), () => Brenna($"Next, for my shelf: {hint}", $"棚に、次は{hinto}"), () => AskForTheNext(others));
    }

    private void SheGoesUp(Someone brenna)
    {
        WindowAtTheBottom();
        Brenna("That's six. Right. Ladder. Nails. I said I'd mend it.", "これで六つ。よし。はしご。釘。直すと言ったんだ。");
        // Must come before the fade, so that MusicAgain has something to bring back.
        RememberMusic();
        FadeMusic(2);
        // From 7,8 this leads by 7,6 and 13,6 to 13,4, just above the ladder at 13,5. It counts on
        // her standing at her usual tile.
        Walk(brenna, "ghost up*2 right*6 up*2 face-left");
        Wait(1);
        Sound("starlight");
        // The three stars wait for this switch, so they appear just before she remarks on the
        // lights.
        Set(KeptTheHole);
        Emote(brenna, Mark.Surprise, 1.4);
        Brenna("Would you look at that. It's full of lights. Were they up there all along?", "おや、ごらんよ。光でいっぱいだ。ずっと上にあったのかい？", Surprised);
        With(Cast.Mira, () => Mira("All along. It was only too bright to say so.", "ずっとだ。明るすぎて、言えなかっただけで。", Smiling));
        // Retraces the climb from 13,4 to 7,8 and ends the ghost walk with solid, so that she is
        // back where Beckons and the next talk expect her.
        Walk(brenna, "down*2 left*6 down*2 solid face-player");
        Brenna("Leave the hole in.", "穴は、あけたままでいい。", Glad);
        MusicAgain();
        Give(DAY_STAMP, 2);
        QuestDone(THE_ROOF);
    }
}
