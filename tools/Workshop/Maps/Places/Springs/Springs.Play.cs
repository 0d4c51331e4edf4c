using static Quillmere.Direction;
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

internal sealed partial class Springs
{
    protected override void Play()
    {
        Exit(0, 23, 2, Left, 14, 25, 29);
        Exit(26, 0, 2, Up, 37, 30, 34, since: CLOCK >= 18);
        Exit(39, 21, 2, Right, 101, 1, 20, since: CLOCK >= 20);
        Door(10, 24, 23, 14, 15);
        Pillar(7, 4, 10);

        // The fall has two doors, and one of them is a secret. One comes out beside the ladder, or whoever still swims on would climb it.
        Step(35, 11, () => Behind(4, 7));
        Step(36, 11, () => Behind(29, 6));

        Person(Cast.Hobb, 12, 25, Down, () =>
        {
            Hobb("No diving. All right, dive there.", "飛びこみ禁止。わかった、そこならいい。");
            Hobb("They took the curtains. All of them.\nNobody's slept. Mind the mayor, he bites.", "カーテンを盗られた。一枚残らずだ。\n誰も寝てない。町長に気をつけろ、かむぞ。", Cross);
            If(!HEARD_OF_THE_CURTAINS, () =>
            {
                Duvo("Who steals curtains?", "カーテンを盗むって、誰が？", Doubtful);
                Hobb("Somebody who sells the dark, I'd say.\nIt smells of my soap, down behind the fall.", "暗やみを売る奴だろうさ。\n滝の裏から、うちの石けんの匂いがする。");
                Set(HEARD_OF_THE_CURTAINS);
            });
        }).When(CURTAINS_ARE_BACK, () =>
        {
            Hobb("Shh. That's the whole town, snoring.\nLovely, isn't it?", "しーっ。町じゅうのいびきだ。\nいい音だろう？", Glad);
            Hobb("There's one curtain over. Flowered, heavy.\nSomebody at the quarry needs it more.", "カーテンが一枚余った。厚い花柄だ。\n石切り場に、もっと要る人がいるだろう。");
        });

        Person(Cast.Jory, 29, 12, Right, () =>
        {
            Jory("It's FIVE! I felt it!", "五時だ！ おれ、感じたもん！", Glad);
            Jory("There's a door behind the waterfall.", "滝の裏に、とびらがあるんだ。");
            Jory("I can hold my breath till six.", "六時まで息を止められるよ。");
        }).When(CLOCK >= 18, () => Jory("SIX! …Phew.", "六時！ ……ぷはっ。", Surprised));

        Person(Cast.Mayor, 22, 21, Left, () =>
        {
            Speak(Cast.Mayor, "I haven't slept since Tuesday!\nIt's been Tuesday for a hundred years!", "火曜日から寝ておらん！\n火曜日がもう百年だぞ！", Cross);
            Speak(Cast.Mayor, "Grrr.", "がるる。", Cross);
        }).When(CURTAINS_ARE_BACK, () => Speak(Cast.Mayor, "Zzz… motion carried…", "ぐう……賛成多数……", Calm));

        Person(Cast.Of("Springs", 5), 16, 13, Up, () => Say("I came to get warm. I've been warm for nine years.\nI'd like to be a little less warm.", "温まりに来て、九年温まっています。\n少し、冷めたいです。"));
        Person(Cast.Of("Springs", 6), 23, 13, Down, () => Say("That hat's for the steam.\nThis hat's for the other hat.", "この帽子は湯気よけ。\nこっちの帽子は、その帽子よけ。"));
        Person(Cast.Of("Springs", 7), 33, 21, Left, () => Say("I floated here from the top terrace.\nI'm not sure that was allowed.", "いちばん上の段から流れてきました。\nいいのかどうか、知りませんが。"));
        foreach (var x in (ReadOnlySpan<int>)[26, 27])
            Person(Cast.Villager(x + 2), x, 1, Down, "Castle Ardel? There's a queue.\nThis is the end of it.", "アーデル城？ 行列だよ。\nここが最後尾。").Gone(CLOCK >= 18);
        foreach (var y in (ReadOnlySpan<int>)[21, 22])
            Person(Cast.Villager(y + 3), 39, y, Left, "The herd is crossing. It began on Tuesday.", "家畜の群れが横断中。火曜日から始まってね。").Gone(CLOCK >= 20);

        Sign(15, 25, "BATHS. Warm, warmer, Hobb's opinion.\nNo running, no diving, no curtains.", "湯かげん：温かい、熱い、ホッブの小言。\n走らない、飛びこまない、カーテンない。");
        Sign(20, 21, "Up: steam. Down: towels.", "上：湯気。下：タオル。");
        Sign(3, 22, "West: Post Road.", "西：街道。");
        Node(4, "3,14 37,24 16,26");
        Node(7, "26,26 34,13");
    }

    private void Behind(int x, int y)
    {
        Go(24, x, y, Down);
        Do("/checkwaterafterladder");
    }
}
