namespace Quillmere.Workshop.Sound;

/// <summary>The sounds of things. Those of the menus take their notes from the letter, so that they suit any music.</summary>
static class Effects
{
    static readonly float[] DOOR_WOOD = Body.Of(21, 0, [new(140, 0.05, 0.8), new(310, 0.06, 1.6), new(520, 0.04, 1.3), new(900, 0.02, 0.9)], 300, 2600, 40, 0.25);

    static readonly Blow
        QUILL = new(587, [new(1, 0.7, 0.11), new(2.76, 0.25, 0.04), new(5.4, 0.08, 0.015)], [new(2600, 0.9, 0.35, 0.0004, 0.014)]),
        LATCH = new(1240, [new(1, 0.3, 0.04), new(1.71, 0.3, 0.03), new(2.9, 0.2, 0.02), new(0.31, 0.4, 0.05)], [new(3200, 0.8, 0.7, 0.0004, 0.014)]),
        PLANK = new(96, [new(1, 1.1, 0.22), new(1.83, 0.6, 0.16), new(2.9, 0.35, 0.1), new(4.6, 0.15, 0.06)], [new(420, 0.7, 1.1, 0.001, 0.05)], 0.08),
        COUNTER = new(112, [new(1, 1, 0.17), new(2.1, 0.9, 0.12), new(3.4, 0.6, 0.09), new(5.8, 0.3, 0.05)], [new(900, 0.7, 1.6, 0.0005, 0.04), new(3600, 0.8, 0.5, 0.0004, 0.02)], 0.12),
        PILLOW = new(92, [new(1, 1.2, 0.15), new(1.6, 0.8, 0.11), new(2.7, 0.5, 0.07)], [new(520, 0.6, 2.2, 0.002, 0.09), new(1700, 0.6, 0.9, 0.001, 0.05)], 0.9);

    /// <summary>Name and recipe. The game plays "Cursor1" and "menu_no" half as fast again, so these are lower and longer here.</summary>
    public static readonly IReadOnlyDictionary<string, Func<Tape>> All = new Dictionary<string, Func<Tape>>
    {
        ["Cursor1"] = () => new Sketch(0.16, 1).Strike(0.002, QUILL, 0.6).Finish(-22, 0.05),
        ["menu_yes"] = () => new Sketch(0.8, 2).Play(0.002, "celesta", "a5 d6", 0.07, 0.3).Play(0.002, "harp", "a4 d5", 0.07, 0.4, gain: 0.8).Finish(-18, 0.12),
        ["menu_no"] = () => new Sketch(0.7, 3).Play(0.002, "pizzicato", "g4 d4", 0.1, 0.3).Play(0.002, "celesta", "g5 d5", 0.1, 0.2, 0.5, 0.35).Finish(-19, 0.1),
        ["Button_3"] = () => new Sketch(0.5, 4).Play(0.02, "bassoon", "eb3 d3", 0.16, 0.1, 0.8).Strike(0.01, PLANK, 0.3).Strike(0.17, PLANK, 0.3).Finish(-17, 0.08),
        ["Item1"] = () => new Sketch(2, 5).Play(0.005, "harp", "d4 a4 d5 f#5 a5", 0.06, 1.2).Play(0.12, "celesta", "a5 d6 f#6 a6", 0.075, 1).Finish(-16, 0.2),
        ["door"] = () => new Sketch(1.2, 6).Strike(0.01, LATCH, 0.7).Strike(0.07, LATCH, 0.5, 980)
            .Creak(0.14, 0.5, 46, 88, 14, DOOR_WOOD).Strike(0.72, PLANK, 0.75).Strike(0.75, LATCH, 0.35).Finish(-18, 0.2),
        ["footstep in water"] = () => new Sketch(0.6, 7).Sweep(0, 0.2, 2600, 700, 1.1, 0.12, 0.4).Sweep(0.05, 0.3, 900, 2400, 1, 0.3, 0.14, 0.4)
            .Drops(0.01, 0.28, 30, 380, 2100, 0.2).Strike(0.004, PILLOW, 0.35).Finish(-20, 0.08),
        ["page turn"] = () => new Sketch(0.55, 8).Sweep(0, 0.07, 2600, 5200, 0.8, 0.5, 0.7, 0.9, -0.4, -0.3).Sweep(0.06, 0.28, 900, 2300, 0.9, 0.65, 0.3, 0.35, -0.3, 0.3)
            .Sweep(0.29, 0.12, 4200, 1200, 0.8, 0.12, 1, 0.85, 0.3, 0.4).Strike(0.3, PILLOW, 0.16).Finish(-20, 0.06),
        ["stamp"] = () => new Sketch(0.6, 9).Strike(0.004, LATCH, 0.45).Strike(0.085, COUNTER, 0.85).Sweep(0.09, 0.07, 2400, 1100, 1, 0.1, 0.5, 0.5).Strike(0.2, LATCH, 0.25, 900).Finish(-15, 0.14),
        ["bow shot"] = () => new Sketch(0.7, 10).Play(0.004, "pizzicato", "d3 a2", 0.004, 0.1, 0.95).Strike(0.004, LATCH, 0.4, 620)
            .Sweep(0.02, 0.42, 900, 3400, 0.35, 0.2, 0.9, 0, -0.2, 0.8).Finish(-17, 0.12),
        ["hit"] = () => new Sketch(0.45, 11).Strike(0.003, PILLOW, 0.9).Strike(0.006, PLANK, 0.5, 170).Sweep(0.004, 0.09, 2600, 600, 0.9, 0.08, 0.9, 0.3).Finish(-14, 0.1),
        ["healing"] = () => new Sketch(2.6, 12).Play(0.1, "strings", "a4", 1, 1.1, 0.5, 0.5).Play(0.1, "strings", "d5", 1, 1.1, 0.5, 0.5).Play(0.1, "strings", "f#5", 1, 1.1, 0.5, 0.4)
            .Play(0.02, "harp", "d4 f#4 a4 e5 f#5 a5", 0.09, 1.4, 0.6).Play(0.3, "celesta", "e6 f#6 a6 d7", 0.11, 1, 0.55).Sweep(0, 1.3, 1500, 5200, 0.8, 0.6, 0.04).Finish(-17, 0.3),
    };
}
