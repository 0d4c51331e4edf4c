namespace Quillmere;

/// <summary>What hangs on an easel lives in eight switches, one for each painting, which the map's pages read.</summary>
public readonly struct Easel(int number)
{
    // The paintings in the order of their switches.
    private static readonly int[] PAINTINGS = [22, 25, 26, 24, 23, 21, 20, 19];

    private int FirstSwitch => number switch { 1 => 501, 2 => 509, _ => 517 };

    /// <summary>Takes the painting from the bag, and puts into it the one that hung here.</summary>
    public void Hang(int itemId)
    {
        for (int i = 0; i < PAINTINGS.Length; i++)
            if (MainData.GetSwitch(FirstSwitch + i))
            {
                MainData.PlayerData.AddItem(PAINTINGS[i], 1);
                break;
            }
        for (int i = 0; i < PAINTINGS.Length; i++)
            MainData.SetSwitch(FirstSwitch + i, PAINTINGS[i] == itemId);
        MainData.PlayerData.RemoveItem(itemId, 1);
    }
}
