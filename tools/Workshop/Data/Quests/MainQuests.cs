using static Quillmere.Workshop.Data.Places;

namespace Quillmere.Workshop.Data;

/// <summary>Eight letters, a hundred years late.</summary>
internal static class MainQuests
{
    private const string MA = "Ma Tully|タリー母さん", NASH = "Nash|ナッシュ", NOBODY = "Nobody|誰も", DUVO = "Duvo Vessane|デューヴォ・ヴェサン";

    public static readonly QuestRow[] All =
    [
        new(1,
            new("Morning Round|朝の配達", MA, AMBREN, """
                Three letters for Ambren: the baker,|アンブレンに三通。パン屋、
                whoever lives under the inn,|宿屋の床下の誰か、
                and a boat on stilts.|それから高床の舟。
                With an empty bag, go to Nash.|配り終えたら、広場の時計の下の
                He waits by the clock in the square.|ナッシュのところへ。
                """),
            new("Wet Satchel|濡れたかばん", MA, ORCHARDS, """
                Buttons, the Orchards' dog, came|果樹園の犬ボタンズが、足を
                home with ink on his paws.|インクだらけにして帰ってきた。
                He can't write. Take the west road;|字は書けないはず。西の道から
                from the Orchards his prints lead|果樹園へ。足あとはそこから
                north, to the Low Shore.|北、干潟へ続いている。
                """),
            new("The Dog|犬", DUVO, ORCHARDS, """
                The first letter goes into the|一通目は果樹園の郵便受けへ
                Orchards' letterbox.|入れる。
                Buttons is sitting on it.|その上にボタンズがいる。
                """)),
        new(4,
            new("The Gate|門", DUVO, THE_ROAD, """
                The second letter is for the foreman|二通目は、石切り場の監督あて。
                of the Quarry. The Post Road leads|アンブレンから街道を北へ。
                there, north out of Ambren. They say|途中に門があるという。
                there is a gate on it, and no wall.|壁はないらしい。
                """),
            new("No Curtains|カーテンなし", "A Sleepless Man|眠れない男", SPRINGS, """
                Every curtain of the Springs is gone.|泉のカーテンが、全部盗まれた。
                Turn east off the Post Road at the|街道の道しるべを東へ曲がり、
                signpost and ask Hobb, at the baths.|湯屋のホッブに聞こう。
                The thieves smell of soap, and so|泥棒はせっけんの匂いがする。
                does the great waterfall. Swim.|大きな滝もだ。泳いで裏へ。
                """),
            new("Stop Digging|掘るのをやめて", DUVO, QUARRY, """
                The Quarry is at the north end of the|石切り場は街道の北の果て。
                Post Road. Its foreman is right at the|監督はいちばん上の赤い層で、
                top, and has dug into a bedroom.|寝室まで掘ってしまった。
                Bring the spare curtain. Quietly.|余ったカーテンを持って、静かに。
                """)),
        new(5,
            new("The Officer|士官探し", DUVO, ARDEL, """
                The third letter is for the officer|三通目は、門番を交代させる
                who relieves the gate guard.|士官あて。
                Castle Ardel is north of the Springs.|アーデル城は泉の北。
                In its halls one window is open.|広間の窓口が、ひとつだけ開いている。
                """),
            new("Cells|牢", "Dot|ドット", ARDEL, """
                Only the forecaster can fill in the|書類を書けるのは予報官だけ。
                form, and she is in the cells: down|その人は牢の中。入口は
                the steps by the left tower.|左の塔のわきの階段。
                For the key, follow the violet wool.|鍵は、すみれ色の毛糸の先。
                """),
            new("The Ledger|台帳", "Mira Senn|ミラ・セン", ARDEL, """
                Dot at window seven stamps the form.|七番窓口のドットが書類に判を押す。
                The bailiff signs it, behind the|署名するのは執行官。広間の東、
                gold door at the halls' east end.|金の扉の向こうにいる。
                Dot knows who has its key.|鍵のありかは、ドットが知っている。
                Aldric will have a choice to make.|アルドリックの選択も待っている。
                """)),
        new(6,
            new("Parasols|日傘", "Mira Senn|ミラ・セン", FOREST, """
                The fourth letter is for House Hallow:|四通目は、ハロウ家あて。
                north of the Orchards, beyond the Low|果樹園の北、干潟を渡った先の
                Shore. Ask at the gate what callers|紅の森にある。訪問の作法は、
                are expected to bring.|門で聞こう。
                """),
            new("The Butler|執事", "Corin Elmere|コリン・エルミア", FOREST, """
                House Hallow is at home to nobody.|ハロウ家は誰にも会わない。
                The butler sees to that, kindly.|執事が、親切にそうしている。
                Craft better gear before you argue.|談判の前に、装備を強くしよう。
                """),
            new("The Guests|招かれた客", "Lady Hallow|ハロウ夫人", FOREST, """
                Lady Hallow waits in the dining room,|ハロウ夫人は奥の食堂にいる。
                behind the butler. Her invitation|招待状は、たった百年
                is only a hundred years late.|遅れただけだ。
                And Duvo will have a choice to make.|デューヴォの選択も待っている。
                """)),
        new(7,
            new("Lost Bag|消えたかばん", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                The next address is under a soup stain.|次の宛先はスープのしみの下。
                Ask in Norwick, east of the Springs.|泉の東、ノーウィックで聞こう。
                On foot: Orchards, Ambren, north up|歩くなら果樹園、アンブレン、
                the Post Road, then east at the fork.|街道を北へ、分かれ道を東へ。
                Keep an eye on the bag.|かばんから目を離さないこと。
                """),
            new("Below Decks|甲板の下", "Duvo Vessane|デューヴォ・ヴェサン", NORWICK, """
                No bag, no bow, no boots. Crawl under|かばんも弓も靴もない。鳴子の
                the spoons, and ask the old lady.|下をはって、おばあさんの所へ。
                """),
            new("Tova|トーヴァ", "Tova|トーヴァ", NORWICK, """
                Up the ladder, down the gangplank:|はしごを上り、渡り板を下りる。
                the captain is wearing the post bag.|郵便かばんは船長の肩にある。
                And Mira will have a choice to make.|ミラの選択も待っている。
                """)),
        new(8,
            new("The Stairs|階段", "Brenna|ブレナ", BRENNAS, """
                To Pelluna: north from the Blood Forest,|ペルーナへは、紅の森から北へ。
                up Brenna's stairs and over the Gully.|ブレナの階段を上り、谷を渡る。
                The forest lies beyond the Orchards.|森は、果樹園の先にある。
                """),
            new("Six Cooks|六人の料理人", "The Waiter|給仕", PELLUNA, """
                The fifth letter is a review.|五通目は、料理の批評。
                The Table of Six has been waiting|「六人の食卓」は百年間
                for it, and lets no guest go.|それを待ち、客を帰さない。
                And Corin will have a choice to make.|コリンの選択も待っている。
                """),
            new("The Pier|桟橋", NASH, PELLUNA, """
                Nash is waiting at the end of the pier.|ナッシュが桟橋の先で待つ。
                He looks tired.|疲れた顔をしている。
                """)),
        new(9,
            new("The Pass|峠", "Corin Elmere|コリン・エルミア", OSTREY, """
                The sixth letter is marked urgent.|六通目には「至急」とある。
                Ostrey is north of Pelluna, over|オストレイはペルーナの北、
                the pass. Corin walks slowly.|峠の先。コリンの足が重い。
                """),
            new("Lanterns|ちょうちん", "Ane|アーネ", OSTREY, """
                Nobody here leaves footprints.|この町には、足あとがない。
                Ask Ane in the red hall for the|赤い集会所のアーネに聞き、
                Watch, and look in the belfry.|鐘楼で夜回りを探そう。
                """),
            new("One Evening|一夜", "Renzo|レンゾ", OSTREY, """
                Light the tree in the square.|広場のちょうちんをともし、
                Fetch Renzo from the hall. Then|集会所のレンゾを呼ぼう。
                go east, to the churchyard.|そのあと、東の墓地へ。
                """)),
        new(11,
            new("Umbrath|アンブラス", "Mira Senn|ミラ・セン", HOLY_LAND, """
                The seventh letter is for the weather.|七通目は、天気あて。
                Take a post pillar to Castle Ardel.|郵便の柱でアーデル城へ。
                From its market the north road leads|市場から北の道を行き、
                over Umbrath to the Holy Land.|アンブラスを越えれば聖地だ。
                """),
            new("Paper Bird|紙の鳥", "A Clerk|役人", HOLY_LAND, """
                The Weather Office is up the steps.|気象局は石段の上。その二階へは
                Only airmail gets to its top floor:|航空便でしか行けない。
                fetch wax from the cave in the east|東の洞くつの奥で封ろうを取り、
                for the Inspector, in the west.|西の検査官に見せよう。
                """),
            new("The Jars|天気のびん", "Maranda|マランダ", HOLY_LAND, """
                Fly west along the rope. At its end|綱にそって西へ飛ぼう。
                Maranda keeps a century of weather|マランダは百年ぶんの天気を
                in jars, so that nobody freezes.|びんにしまっている。誰も
                Tova, 7, would like some rain.|凍えないように。
                """)),
        new(15,
            new("Starway|星の道", "Duvo Vessane|デューヴォ・ヴェサン", VELHARTH, """
                One letter is left, for Velharth.|残るは一通、ヴェルハースあて。
                The Starway begins on the top terrace|星の道は、聖地の上の段、
                of the Holy Land, right of the Office.|気象局の右手から。
                Ask the way at its observatory.|道の先のことは、天文台で聞こう。
                """),
            new("Three Seals|三つの封", "A Clerk|役人", VELHARTH, """
                The address is in the archive, under|住所は書庫の、水の下。
                water, with three drakes on it.|その上に竜が三匹いる。
                """),
            new("Home|家", NASH, VELHARTH, """
                1, Last Lane: one lit window.|しまい小路一番地。明かりの窓がひとつ。
                Take the ferry, east of the square.|広場の東から、渡し舟で。
                """)),
        new(18,
            new("The Mere Bed|湖の底", "The Elves|エルフたち", THE_MERE, """
                Get Head Office's Day Stamp: north|本局の日付印を。果樹園から北の
                from the Orchards, east, then north.|干潟へ。そこから東、そして北。
                """),
            new("The Unsaid|言わずじまい", "The Elves|エルフたち", THE_MERE, """
                The Stamp is dry. Follow the lanterns|日付印は乾いていた。明かりをたどり
                south and east, down to the ink.|南東の穴へ、インクのもとへ。
                """),
            new("The Reply|返事", "Duvo Vessane|デューヴォ・ヴェサン", THE_MERE, """
                Through the slot at the end of the Sill.|深みの縁の奥、差し入れ口の先。
                It can't be beaten. It can be answered.|倒せはしない。答えることはできる。
                """)),
    ];
}
