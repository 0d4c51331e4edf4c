/*
 * Writes the body of the common event "Hints", which shows one short lesson at a time. Hints sets
 * up the window and then calls Hint once for each lesson; each call adds a branch that compares
 * variable 3 with the lesson's number. The variable must therefore hold that number before the
 * event runs, and if no branch matches, no text appears.
 */
namespace Quillmere.Workshop.Maps;

internal sealed partial class SharedScenes
{
    /// <summary>
    /// Compared with the numeric values of Tutorials, so whoever sets game variable 3 must use the
    /// same numbers.
    /// </summary>
    private static readonly Variable HINT = new(3);

    /// <summary>What Ma Tully would say, if one could carry her in one's pocket.</summary>
    private void Hints()
    {
        // Stands before the branches, because two of the hints move the window to the top: the
        // next hint then starts from the bottom again.
        WindowAtTheBottom();
        PutTheFaceAway();
        Hint(Tutorials.Combat, "Everyone acts in the order of the bar above.\nNobody is hurt for good: who loses, sleeps.",
            "上の帯の順に行動します。\n負けた者は、眠るだけです。");
        Hint(Tutorials.Injuries, "Somebody is short of sleep. That is an injury.\nA night at an inn heals it. The post sleeps free.",
            "誰かが寝不足です。これも「けが」のうち。\n宿屋で休めば治ります。配達人は無料です。");
        Hint(Tutorials.Gathering, "What sparkles can be gathered. Keep it:\nmedicine and better gear are made of it.",
            "きらめくものは、集められます。\n薬や、よりよい装備の材料になります。");
        Hint(Tutorials.Crafting, "Recipes turn materials into medicine. Once you own one, you can brew anywhere: open Crafting in the menu.",
            "レシピと材料があれば、薬が作れます。\nメニューの「製作」から、どこででも。");
        Hint(Tutorials.Jump, "Walk straight at a narrow gap or a low ledge,\nand you will jump it.", "せまい割れ目や低い段差は、\nそのまま歩けば跳びこえます。");
        // The doubled backslash leaves a single one in the text, so \b[Crawl] reaches it as
        // written, while \n is already a line break.
        Hint(Tutorials.Crawl, "\\b[Crawl] puts you on your hands and knees.\nLow things have more room than they admit.",
            "\\b[Crawl]で四つんばいになります。\n低い場所は、見かけより広いものです。", isAboutWhatLiesLow: true);
        Hint(Tutorials.UpgradeStones, "A seal makes one skill stronger:\nopen Skills in the menu, and choose which.",
            "印章は、スキルを一つ強くします。\nメニューの「スキル」で選んでください。");
        // Each language breaks its lines for itself: the English has no break here and the
        // Japanese has two.
        Hint(Tutorials.UpgradingGear, "Gear is not bought, but made better. In Crafting, turn right to its owner's page: each piece shows what it needs.",
            "装備は買わずに、鍛え直します。\n「製作」で右へめくり、持ち主のページへ。\n必要な材料は、そこに出ています。");
        Hint(Tutorials.VampireProphecy, "Three easels make one verse. At the slab, Mira\nhints at the paintings. Read their captions.",
            "イーゼル三つで一節になります。石板の前で\nミラの話を聞き、絵の説明と比べましょう。");
        // The bar it speaks of is at the bottom, where the window would otherwise lie over it.
        Hint(Tutorials.Ults, "The bar at the bottom fills as you fight.\nWhen it reaches somebody's sign, they can do\nsomething grand: the last line under Skills.",
            "下の「奥義ゲージ」は、戦ううちにたまります。\n誰かの印まで届けば、その人の奥義が出せます。\n「スキル」の、いちばん下の行です。", isAboutWhatLiesLow: true);
        Hint(Tutorials.QuestMenu, "\\b[Menu] opens the menu. Under Quests you find\nwhere to go next. Map and Save are there, too.",
            "\\b[Menu]でメニューが開きます。\n次の行き先は「依頼」に書いてあります。\n地図とセーブも、メニューから。");
        // Skill and owner are named in plain words, tied to no data here. If either is renamed,
        // both languages must be changed by hand.
        Hint(Tutorials.Taunt, "Under Skills, Aldric's Knock Knock draws\nattacks to his gate. It's what gates are for.",
            "アルドリックのスキル「ノックノック」は、\n攻撃を門に引きつけます。\n門とは、そういうものです。");
        Hint(Tutorials.MiraEquipmentHint, "Mira's umbrella is a staff. Better umbrellas,\nbetter weather. The forecast tower has a bench.",
            "ミラの傘は杖です。いい傘には、いい天気。\n予報塔に、ミラの作業台があります。");
        Hint(Tutorials.Teleporting, "Pillars that are awake know each other.\nTouch one to travel to the next.",
            "目覚めた柱どうしは、つながっています。\n触れれば、ほかの柱へ行けます。");
        Hint(Tutorials.AI, "Look before you shoot: from now on, aiming at\nthis kind shows its HP, its stats and its temper.",
            "撃つ前に見ること。よく見た相手は、狙うと\nHPと能力、戦い方が分かります。");
        Hint(Tutorials.Relics, "Relics lie among your Items, and help from there.\nCarrying them is enough.",
            "「持ち物」の「秘宝」にある品は、\n持っているだけで役に立ちます。");
        Hint(Tutorials.Enchantments, "A scroll teaches an enchantment. In Crafting, choose the line under somebody's accessory. Stamps pay for the ink.",
            "巻物で「付与」を覚えました。\n「製作」で、装飾品の下の行を選びます。\nインク代は切手で払います。");
        Hint(Tutorials.SpecializationClassSelection, "Here two roads part. Read both signs:\nthis choice is for good.",
            "ここで道が二つに分かれます。\nよく読んで。選び直しはできません。");
    }

    /// <summary>
    /// The comparison is made in the game, but the call itself runs while the script is written.
    /// The branches don't exclude one another: two hints for the same tutorial would both be shown,
    /// in the order they are written.
    /// </summary>
    private void Hint(Tutorials tutorial, string english, string japanese, bool isAboutWhatLiesLow = false) => If(HINT.Is((int)tutorial), () =>
    {
        // Settled while writing, so only the branches that ask for it contain this command. It has
        // to precede the text to have a say in where that appears.
        if (isAboutWhatLiesLow)
            WindowAtTheTop();
        Text(english, japanese);
    });
}
