/*
 * Gives single fights their spoken lines. Each class hands Arena a number, a name and a place to
 * draw, then overrides Play to run the base version and register callbacks with Cue. A callback
 * waits under a number until that event is called, so the number is the only link between a boss
 * and its words. Lines are written in English and Japanese side by side, and several carry the
 * hint that the player needs for the second half.
 */
using static Quillmere.Workshop.Maps.Face;

namespace Quillmere.Workshop.Maps;

/// <summary>Fights in which somebody has a word to say when half of them is over: a boss calls the event that has its own number.</summary>
internal sealed class WatchmansFight() : Arena(168, "Snowy square", Arenas.SnowySquare)
{
    /// <summary>
    /// Chosen in this class and not taken from EnemyIds. It has to differ from NIGHT_WATCHMAN,
    /// since both are cues of the same fight, and it must match the number by which the event is
    /// called.
    /// </summary>
    private const int RAISES_THE_POLE = 1;

    protected override void Play()
    {
        // Without this call the override would replace Arena's own Play, and only the cues would
        // be left. The other fights here do the same.
        base.Play();
        Cue(RAISES_THE_POLE, () =>
        {
            // The threat comes first, then the advice, then another way out. IfAwake takes two
            // callbacks: Mira gives the advice, or Duvo does in her place. Both say that defending
            // is no help and that healing must follow at once, so a change to the hint belongs in
            // both.
            Speak(Cast.Watchman, "You want to know what I carry? Here. All of it.", "わしが何を背負っておるか、知りたいか。そら。全部だ。", Cross);
            IfAwake(Cast.Mira,
                () => Mira("No shield keeps that out. It will leave us one breath each. Heal the moment after, all of us!",
                    "あれは盾では防げない。全員、虫の息になる。直後に、みんなを回復だ！", Surprised),
                () => Duvo("Defending won't stop that! Heal everybody, right after!", "「防御」じゃ止まらない！ 直後に、みんなを回復して！", Surprised));
            // Stands outside IfAwake, so it follows whichever of the two spoke. The Japanese
            // brackets set off the name of a move, as they do in Duvo's line above.
            Aldric("It is addressed to us. I can be Not at Home.", "宛名は私どもです。「るすです」なら、受け取らずに済みます。", Determined);
        });
        Cue(EnemyIds.NIGHT_WATCHMAN, () => Speak(Cast.Watchman, "If it's five, I should have rung! If it's FOUR, there's still time!",
            "五時なら、鳴らすべきだった！ 四時なら、まだ間に合うんだ！", Surprised));
    }
}

/// <summary>Three words, and nobody made them out.</summary>
internal sealed class ShoutsFight() : Arena(171, "Bare hills", Arenas.BareHills)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.FIRST_SHOUT, () =>
        {
            // Corin's answer hangs on the T that ends "WHRRT" and on the テ in the Japanese shout.
            // Reword one and the other must follow, in both languages.
            Say("WHRRT! FRRR! MRRR!", "マ゛ッテ！ デ゛ッ！ ヨ゛ーッ！");
            Corin("That was a T! It's getting its letters back. Keep going, it has nearly said it!", "今、「テ」って言った！ 言葉が戻ってきてる。もう少しで、言えるよ！", Surprised);
        });
    }
}

/// <summary>Handle with care.</summary>
internal sealed class InspectorsFight() : Arena(175, "Over the clouds", Arenas.OverClouds)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.INSPECTOR_OF_AIRMAIL, () =>
        {
            Speak(Cast.Inspector, "ITEM STILL IN ONE PIECE. THIS HAS NOT COME UP BEFORE.", "品物、イマダ無傷。前例ナシ。", Surprised);
            // The hint has two halves: stamps make the wind stronger, and one can either remove
            // them or heal beforehand. No face is passed, so Mira's default applies.
            Mira("The more stamps on you, the harder the wind hits. Get them off before the big one, or get well first.",
                "スタンプの数だけ、風は強く当たる。大風の前に、消すか、回復しておけ。");
        });
    }
}

/// <summary>Tea, and no way out.</summary>
internal sealed class WurmsFight() : Arena(173, "Wax", Arenas.Wax)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.WAX_WURM, () =>
        {
            Say("You're still here! Nobody ever stays this long. I'll light some more candles!", "まだいてくれる！ こんなに長い人は初めてだ。ろうそくを、もっとともそう！");
            // Answers the line before it: the boss announces more candles, and Aldric says what
            // they are to him and that they should go.
            Aldric("He dines on those when he comes up. I suggest that we clear the table.", "上がってくると、あれを召し上がります。先に食卓を片づけましょう。");
        });
    }
}

/// <summary>A night of one's own.</summary>
internal sealed class OrielsFight() : Arena(187, "Dome", Arenas.Dome)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.ORIEL, () =>
        {
            Speak(Cast.Oriel, "He can go on all night! As long as I'm up to wind him!", "この人は、ひと晩じゅうだって動けるわ！ わたしが起きて、巻いてるかぎりね！", Cross);
            // Oriel has just said that he runs only while she is up to wind him; the lullaby is
            // the conclusion, so the two lines need this order.
            Corin("Then it's you who needs a lullaby, my dear.", "なら、子守歌が要るのは、きみのほうだね。", Smiling);
        });
    }
}

/// <summary>Nobody has ever called for it.</summary>
internal sealed class PropertysFight() : Arena(178, "Archive", Arenas.Archive)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.LOST_PROPERTY, () =>
        {
            Say("YOU HAVEN'T PASSED. YOU'VE STOPPED. NOBODY STOPS!", "通りすぎない。立ちどまってる。誰も、立ちどまらないのに！");
            Duvo("It's the things. It would rather lose a fight than a glove.", "荷物のためだよ。負けても、手袋一枚なくしたくないんだね。", Sad);
        });
    }
}

/// <summary>Three counters, one after the other. Each has something to add.</summary>
internal sealed class DrakesFight() : Arena(189, "Vault", Arenas.Vault)
{
    protected override void Play()
    {
        base.Play();
        // Three cues under three numbers. Each waits for its own boss, so the order in which they
        // are registered does not decide which is heard first.
        Cue(EnemyIds.THE_FILE, () =>
        {
            Say("This is where most applicants give up.", "多くの申請者さまは、このあたりで諦めます。");
            Duvo("I'm not an applicant. I'm the post.", "わたし、申請者じゃないよ。郵便屋だよ。", Determined);
        });
        Cue(EnemyIds.THE_STAMP, () =>
        {
            Say("WHY WON'T YOU LIE FLAT?", "なぜ平らにならん！");
            Aldric("I believe that is the gate.", "門のせいかと存じます。");
        });
        Cue(EnemyIds.THE_SEAL, () =>
        {
            Say("He came running, you know. It had to be shut before he could think better of it.", "あの人は、走ってきたのだよ。考え直さないうちに閉じてくれ、とね。");
            // Contradicts the Seal's "He came running" directly, so neither line makes sense
            // without the other.
            Duvo("Nash never runs.", "ナッシュは、絶対に走らないのに。", Sad);
        });
    }
}

/// <summary>The last yards are the longest.</summary>
internal sealed class GateFight() : Arena(179, "Kitchen door", Arenas.KitchenDoor)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.NASH_AT_THE_DOOR, () =>
        {
            Speak(Cast.NashGrey, "You've got quicker. …No. I've got slower.", "速くなったな。……いや、私が遅くなったのか。", Calm);
            Duvo("It's the last street. Everybody's feet hurt on the last street.", "最後の通りだもん。誰だって、足が痛いよ。", Sad);
        });
    }
}

/// <summary>Something that was never said, and still is not.</summary>
internal sealed class SilencesFight() : Arena(358, "Ledge", Arenas.Ledge)
{
    protected override void Play()
    {
        base.Play();
        Cue(EnemyIds.LOUDEST_SILENCE, () =>
        {
            // Text and not Say, because this is told about the silence and not spoken by it.
            Text("It holds its breath. You can hear it not saying something.", "息を止めた。何かを言わずにいるのが、聞こえる。");
            Corin("I carried one of those for six years. Break the swallowed words while they are small.", "ぼくも六年、あれを抱えてた。のみこんだ言葉は、小さいうちに割るんだ。", Determined);
        });
    }
}
