namespace Quillmere;

/// <summary>How the player says how many: up and down by one, left and right by ten.</summary>
public static class QuantityDial
{
    private static readonly (GameButton Button, int Step)[] STEPS = [(GameButton.Up, 1), (GameButton.Down, -1), (GameButton.Left, -10), (GameButton.Right, 10)];

    /// <summary>A held button stops at either end; only a fresh press goes on at the other.</summary>
    /// <returns>The new number, from 1.</returns>
    public static int Turn(int quantity, int most)
    {
        var input = GameInput.Instance;
        foreach (var (button, step) in STEPS)
        {
            if (!input.IsTriggeredOrRepeated(button))
                continue;
            int turned = Turned(quantity, step, most, mayWrap: input.IsTriggered(button));
            if (turned != quantity)
                SoundEffects.PlayCursor();
            return turned;
        }
        return quantity;
    }

    private static int Turned(int quantity, int step, int most, bool mayWrap)
    {
        if (most <= 1)
            return 1;
        if (mayWrap && quantity == (step > 0 ? most : 1))
            return step > 0 ? 1 : most;
        return Math.Clamp(quantity + step, 1, most);
    }
}
