using static Quillmere.Workshop.Data.Places;

namespace Quillmere.Workshop.Data;

/// <summary>Eight letters, a hundred years late.</summary>
internal static class MainQuests
{
    private const string MA = "Ma Tully|タリー母さん", NASH = "Nash|ナッシュ", NOBODY = "Nobody|だれも";

    public static readonly QuestRow[] All =
    [
        new(1,
            new("Morning Round|朝の配達", MA, AMBREN, """
                Three letters for Ambren: the baker,|アンブレンに三通。パン屋、
                whoever lives under the inn,|宿屋の床下のだれか、
                and a boat on stilts.|それから高床の舟
                """),
            new("Wet Satchel|ぬれたかばん", MA, ORCHARDS, """
                Buttons, the Orchards' dog, came|果樹園の犬ボタンズが、足を
                home with ink on his paws.|インクだらけにして帰ってきた。
                He can't write. The prints lead|字は書けないはず。足あとは
                north, to the Low Shore.|北、低い岸へ続いている。
                """),
            new("The Dog|犬", "Gran Pell|ペルばあさん", ORCHARDS, """
                The first letter goes into the|一通目は果樹園の郵便受けへ
                Orchards' letterbox.|入れる。
                Buttons is sitting on it.|その上にボタンズがいる。
                """)),
        new(4,
            new("The Gate|門", "Aldric Rowan|アルドリック・ローワン", THE_ROAD, """
                There is a gate in the meadow,|牧場に門がある。壁はない。
                without a wall. Please knock.|ノックしてほしいそうだ。
                """),
            new("No Curtains|カーテンなし", "Hobb|ホッブ", SPRINGS, """
                Somebody has taken every curtain|泉のカーテンが、一枚残らず
                at the Springs. Nobody has slept.|盗まれた。だれも眠れない。
                The caves below smell of soap.|下の洞くつはせっけんの匂い。
                """),
            new("Stop Digging|掘るのをやめて", "Dorrick|ドリック", QUARRY, """
                The second letter is for the foreman,|二通目は現場監督あて。
                but he has dug into a bedroom.|監督は寝室まで掘ってしまった。
                Find him. Quietly.|見つけること。お静かに
                """)),
        new(5,
            new("The Officer|役人さがし", "Dorrick|ドリック", ARDEL, """
                The third letter is for the officer|三通目は、門番を交代させる
                who relieves the gate guard.|係の役人あて。
                The queue at Castle Ardel begins here.|城の行列は、ここから始まる。
                """),
            new("Cells|牢", "Mira Senn|ミラ・セン", ARDEL, """
                A clerk sits in the cells because|ある役人が「夕方が来ます」と
                she forecast an evening.|予報して、牢に入れられた。
                She is right. Get her out.|予報は正しい。出してあげよう。
                """),
            new("The Ledger|台帳", NOBODY, ARDEL, """
                Bailiff Arger abolished the post to|執行官アーガーは賃金を惜しんで
                save the wages. His ledger knows|郵便をやめた。その台帳には
                who is still owed some.|未払いの名がのっている。
                """)),
        new(6,
            new("Parasols|日がさ", "Mira Senn|ミラ・セン", FOREST, """
                The fourth letter is an invitation|四通目はハロウ家への招待状
                for House Hallow. The forest is dark,|森は暗く、従僕たちは
                and the footmen carry parasols.|日がさを差している。
                """),
            new("The Butler|執事", "Corin Elmere|コリン・エルミア", FOREST, """
                House Hallow is at home to nobody.|ハロウ家はだれにも会わない。
                The butler sees to that, kindly.|執事が、親切にそうしている。
                """),
            new("The Guests|招かれた客", "Lady Hallow|ハロウ夫人", FOREST, """
                They were invited after all.|やはり招かれていたのだ。
                They are only a hundred years late.|たった百年の遅刻である。
                """)),
        new(7,
            new("Lost Bag|消えたかばん", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                Pirates live in a ship on a meadow.|牧場の船に海賊が住んでいる。
                They have the bag, and everything else.|かばんも何もかも取られた。
                """),
            new("Below Decks|甲板の下", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                No bag, no bow, no boots.|かばんも弓も靴もない。
                But the boards are loose.|でも床板はゆるい。
                """),
            new("Tova|トーヴァ", "Tova|トーヴァ", NORWICK, """
                The captain's gran is 107 and would|船長のばあさんは百七歳
                like a word with him.|孫に話があるそうだ。
                """)),
        new(8,
            new("The Stairs|階段", "Brenna|ブレナ", BRENNAS, """
                The way to Pelluna goes up|ペルーナへの道は、
                Brenna's stairs and over the Gully.|ブレナの階段と谷の向こう。
                Mind the hens.|メンドリに注意
                """),
            new("Six Cooks|六人の料理人", "The Waiter|給仕", PELLUNA, """
                The fifth letter is a review.|五通目は、料理の批評
                The Table of Six has been waiting|「六人の食卓」は百年間
                for it, and lets no guest go.|それを待ち、客を帰さない。
                """),
            new("The Pier|桟橋", NASH, PELLUNA, """
                Nash is waiting at the end of the pier.|ナッシュが桟橋の先で待つ。
                He looks tired.|疲れて見える。
                """)),
        new(9,
            new("The Pass|峠", "Corin Elmere|コリン・エルミア", OSTREY, """
                The sixth letter is marked urgent.|六通目には「至急」とある。
                Corin walks slower and slower.|コリンの足がだんだん遅くなる。
                """),
            new("Lanterns|ちょうちん", "Ane|アーネ", OSTREY, """
                Ostrey has hung its lanterns for|オストレイは祭りの
                a feast. Nobody has lit them,|ちょうちんをつるした。火はなく、
                and nobody leaves footprints.|足あとを残す人もいない。
                """),
            new("One Evening|一夜", "Renzo|レンゾ", OSTREY, """
                The letter was meant to arrive.|届くはずの手紙だった。
                Give the town its evening.|町に、その夜を届けよう。
                """)),
        new(11,
            new("Umbrath|アンブラス", "Mira Senn|ミラ・セン", HOLY_LAND, """
                The seventh letter is for the weather.|七通目は、天気あて。
                The way leads over Umbrath, where it|道はアンブラスを越える。
                thunders and never rains.|雷は鳴るが、雨は降らない。
                """),
            new("Paper Bird|紙の鳥", "A Clerk|役人", HOLY_LAND, """
                The Weather Office is up there.|気象局はあの上にある。
                Airmail is folded, not carried.|航空便は運ばずに、折る。
                """),
            new("The Jars|天気のびん", "Maranda|マランダ", HOLY_LAND, """
                Maranda keeps a century of weather|マランダは百年分の天気を
                in jars, so that nobody freezes.|びんにしまっている。だれも
                Tova, 7, would like some rain.|こごえないように。
                """)),
        new(15,
            new("Starway|星の道", "Duvo Vessane|デューヴォ・ヴェサン", VELHARTH, """
                One letter is left. The North Starway|残るは一通。星の道は
                leads to Velharth, and somebody will|ヴェルハースへ続く。だが
                not give her new night back.|新しい夜を返さない人がいる。
                """),
            new("Three Seals|三つの印", "A Clerk|役人", VELHARTH, """
                The address is in the archive, under|住所は書庫の、水の下
                water, with three drakes on it.|その上に竜が三匹いる。
                """),
            new("Home|家", NASH, VELHARTH, """
                One lit window. "Five more minutes."|明かりの窓が一つ。「あと五分」
                """)),
        new(18,
            new("The Mere Bed|湖の底", "The Elves|エルフたち", THE_MERE, """
                The Day Stamp is dry. All the ink|日付印が乾いている。インクは
                went into what was never said.|すべて、言わなかった言葉の中だ。
                """),
            new("The Unsaid|言わずじまい", "The Elves|エルフたち", THE_MERE, """
                Everyone you helped is holding|助けた人たちがみんな
                the way down.|下への道を守っている。
                """),
            new("The Reply|返事", "Duvo Vessane|デューヴォ・ヴェサン", THE_MERE, """
                It cannot be beaten. It can be|倒すことはできない。
                answered.|答えることはできる。
                """)),
    ];
}
