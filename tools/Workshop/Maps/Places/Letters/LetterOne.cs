/*
 * The writer walks toward the fence, and a step on the path in front of it starts the whole scene.
 * It plays without a choice: a touch at the fence, a retreat, the letter, and then the return to
 * ORCHARDS. What is said after LeadsBackTo belongs to the orchard and no longer to the page.
 */
using static Quillmere.Workshop.Maps.Face;
using static Quillmere.Workshop.Maps.Story;

namespace Quillmere.Workshop.Maps;

/// <summary>Inside the first letter: a hundred years ago somebody walked to a fence, and did not knock.</summary>
internal sealed class LetterOne() : LetterPage(MapIds.LETTER_1, 1, "bone6")
{
    protected override void Draw(Landscape land)
    {
        land.Lay(new Meadow { Wild = 0.6 }, Region.Everywhere).Lay(new Earth(), Region.Stroke(2.2f, "-1,11.5 6,11.6 12,11 21,11"));
        // The left house stands at column 1 with its door 3 further on, which is where the sign at
        // (4, 9) hangs. Move one and the other has to follow.
        land.Put(new House(6, 21, roof: new Thatch()) { Posts = [2, 4.2] }.Door(3).Window(0.8).Chimney(4).Stand(), 1, 9)
            .Put(new House(6, 22) { Posts = [3.8] }.Door(2).Window(4.2).Chimney(4.6).Stand(), 13, 9);
        land.Fence(Fences.Picket, "10,0 10,14").Put("apple tree", "8,6 12,6 7,15.4 12,15.4").Put("bush", "0,14 18,14").Put("tall grass", "6,13 15,13 11,9")
            .Put("flower bed", "2,13 15,12");
    }

    protected override void Play()
    {
        Begins(Own(0), () =>
        {
            Text("It is Tuesday. The ink smells new.", "火曜日。インクが匂う。");
            Emote(PLAYER, Mark.Sweat);
            Text("You are the one who wrote it. The neighbour\nlives beyond the fence. You only have to walk over.",
                "あなたは、これを書いた人。おとなりは柵の向こう。\n歩いていけば、それでいい。");
        });
        // She goes as far as the fence, and then her courage writes a letter instead.
        foreach (var y in (ReadOnlySpan<int>)[10, 11, 12])
            Step(8, y, () =>
            {
                Text("His light is on. He's whistling.", "明かりがついている。口笛も聞こえる。");
                // From column 8 to 9, right up to the fence at column 10. The way back is two
                // steps, so she writes from column 7, facing the fence.
                Walk(PLAYER, "right");
                Wait(0.6);
                Sound("knock", 20);
                Text("That wasn't a knock. That was a finger\non a fence, changing its mind.", "今のはノックじゃない。\n柵に触れて、思い直した指の音。");
                Walk(PLAYER, "left*2 face-right");
                // Only the pen is to be heard.
                FadeMusic(2);
                Wait(1);
                Text("\"Dear neighbour, your trees are on my side…\"", "「拝啓、おたくの木がうちの側に……」");
                Sound("pen writes");
                Text("\"…Keep the trees. I only complained\nso that you'd come over.\"", "「……木は差しあげます。文句を言えば、\n来てくれると思ったのです」");
                Wait(0.6);
                // Set before the page is left, so that it is already on when the orchard appears.
                Set(FIRST_LETTER_READ);
                LeadsBackTo(MapIds.ORCHARDS, 27, 25);
                // By now the orchard is lit and the clock has struck, so PLAYER is whoever stands
                // there and not the writer.
                Emote(PLAYER, Mark.Question);
                Duvo("Something moved. I didn't.", "何か動いた。わたしは動いてないのに。", Surprised);
                Say("FIVE! It's FIVE! I can see it from up here!", "五時だあ！ 五時だぞう！ 木の上から見えた！");
            });
        Sign(4, 9, "Your own door. It's open.", "自分の家。戸は開いている。");
    }
}
