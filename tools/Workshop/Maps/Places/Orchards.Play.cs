/*
 * Fills the orchards with their exits, foes, plants and signs, and with the two families who do
 * not speak to each other. The Pells and their signs keep to the west, the Quinces and theirs to
 * the east. TheDog moves the story on: with the satchel in hand the player fights Buttons for the
 * letterbox, which sets BUTTONS_SLEEPS and leads into the first letter. Families waits for
 * FIRST_LETTER_READ, which none of the methods here sets, and then lets the two elders change
 * their tune.
 */
using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Goods;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Orchards
{
    private const int APPLES = 2, REEDS = 3, SPRINGWORT = 4;

    protected override void Play()
    {
        // Leaving to the right along row 17 comes in at column 1 of the same row, so the two maps
        // have to agree on where the road runs.
        Exit(41, 17, 2, Right, 9, 1, 17);
        Exit(29, 0, 2, Up, 18, 28, 24);
        Door(30, 33, 16, 13, 14);
        Sign(5, 15, "Closed. The Pells are in the trees.", "留守。ペル家は木の上です。");
        Sign(35, 15, "Open. There is nobody in.", "開いている。誰もいない。");
        Pillar(9, 7, 6);
        TheDog();
        Families();

        // The look and the last number are given apart: the three geese share one look, but the
        // one at 33,22 has 1152 where the others have 1150.
        Foe(Cast.Goose, 14, 24, 1150);
        Foe(Cast.Goose, 26, 17, 1150);
        Foe(Cast.Goose, 33, 22, 1152);
        Foe(Cast.Creature("Tipsy Wasp"), 12, 30, 1151);
        Foe(Cast.Creature("Tipsy Wasp"), 39, 28, 1153);
        Node(APPLES, "17,18 20,16");
        Node(SPRINGWORT, "14,8 24,7 36,19 2,22");
        Node(REEDS, "22,28 16,20");

        Sign(11, 10, "This fence stands where it has always stood.\nUnderneath, in another hand: \"HA.\"", "この柵は昔からここにある。\n下に別の字で「はッ」");
        Sign(33, 19, "Quince land. Enter as you like, mind the bees,\nwe've lost the path.", "クインス農園。ご自由に。ハチに注意。\n道はなくしました。");
        Sign(27, 27, "Cider House. Left door: Pells. Right door: Quinces.\nThere is one door.", "りんご酒の家。左の戸はペル、右の戸はクインス。\n戸はひとつしかない。");
        Sign(8, 19, "PELL ONLY. It has never had a letter.", "ペル家専用。手紙が来たことはない。");
        Sign(36, 33, "Here sleeps the best year of all:\nit isn't over yet.", "最高の年のりんご酒、熟成中。\nその年はまだ終わっていない。");
    }

    /// <summary>Buttons, the size of a cart, on the letterbox that the first letter has to go into.</summary>
    private void TheDog() => Person(Cast.Buttons, 28, 24, Down, () =>
        {
            // The talk before the player has the satchel. It changes nothing, so it can be heard
            // again and again.
            Speak(Cast.Buttons, "Woof.", "わん。", Calm);
            Text("(He is sitting on the letterbox.)", "（郵便受けの上に座っている）");
        })
        .When(HAS_THE_SATCHEL, () =>
        {
            Duvo("Post for the Orchards. Could you… move?", "果樹園に郵便です。少し……どいてもらえる？");
            Speak(Cast.Buttons, "WOOF.", "わん!!", Cross);
            // There is no running away, because everything after this line takes it that the dog
            // has been beaten.
            Fight(920, canEscape: false);
            // Switches the dog to his sleeping text. It has to be set before Go leaves the map, or
            // he would be awake and ready to fight again on the next visit.
            Set(BUTTONS_SLEEPS);
            Sound("snore");
            Text("He rolls over. There is the letterbox,\nrather flat.", "ごろんと寝返り。郵便受けが現れた。\nかなり平たい。");
            Duvo("A hundred years late.\nThe ink is still wet.", "百年遅れ。\nインクはまだ乾いてない。");
            Sound("letterbox");
            Wait(0.8);
            // The way into the letter is shared with other places, and only the Go that follows is
            // particular to this one. Nothing should come after that.
            Call(Shared.INTO_A_LETTER);
            Go(218, 4, 11, Right);
        })
        .When(BUTTONS_SLEEPS, () => Text("He sleeps as if he had a hundred years\nto catch up on. He has.", "百年ぶんを取り返すように眠っている。\n実際、そうなのだ。"));

    private void Families()
    {
        // Gran and Old Quince open with the same claim and the same refusal, each naming the other
        // family. The joke needs both, so change them as a pair.
        Person(Cast.GranPell, 7, 18, Right, () =>
            {
                Gran("Those twelve trees are ours.", "あの十二本の木は、うちのものです。");
                Gran("We don't speak to Quinces.", "クインス家とは口をききません。");
                Gran("Tell him that we don't speak to him.", "あの人に、口をきかないとお伝えなさい。", Cross);
            })
            .When(FIRST_LETTER_READ, () =>
            {
                // She reads from the letter here, and her last line sends word to Old Quince. His
                // clean hat is the answer, which is why both wait for the same switch.
                Gran("\"I only complained so that you'd come over.\"", "「文句を言えば、来てくれると思ったのです」");
                Gran("It's signed by my great-grandmother.\nSo that's whose trees they are.", "ひいおばあさまの署名です。\n……それで、誰の木かと言えば。", Surprised);
                Gran("Both. Don't tell him I said so.\nNo. Do.", "両方の、です。あの人には言わないで。\nいえ。言ってちょうだい。", Glad);
            });
        Person(Cast.OldQuince, 33, 17, Left, () =>
            {
                Quince("Those twelve trees are ours.", "あの十二本の木は、うちのもんだ。");
                Quince("We don't speak to Pells.", "ペル家とは口をきかん。");
                Quince("What did she say? How did she say it?", "何と言っとった？ どんな言い方で？", Surprised);
            })
            .When(FIRST_LETTER_READ, () => Quince("I've put on a clean hat.\nIs it too much? It's five o'clock.", "帽子を替えたんじゃ。\nやりすぎかの？ もう五時だし。", Glad));

        // The children explain the apples between them, she why they throw and he what the number
        // means. Neither has a second text, so they go on throwing after the letter has been read.
        Person(Cast.PellsGirl, 14, 16, Right, () => Text("I'm not allowed to speak to him.\nSo we throw apples. That's not speaking.", "あの子と話しちゃだめなの。\nだから、りんごを投げてる。話してないもん。"));
        Person(Cast.QuincesBoy, 18, 19, Left, () => Text("One apple means hello. Two means\n\"your gran's looking\".", "りんご一個は「やあ」。二個は\n「ばあちゃんが見てる」。"));
        Person(Cast.Pell, 6, 28, Up, () => Text("They never stop ripening.\nI haven't been down since I was twelve.", "熟すのが止まらないんです。\n十二のときから下りてません。"));
        Person(Cast.Quince, 37, 28, Up, () => Text("We don't prune. It's a matter of principle.\nI've forgotten which.", "うちは剪定しない主義でね。\n何の主義かは忘れた。"));
    }
}
