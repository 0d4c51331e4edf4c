namespace Quillmere;

/// <summary>How far the player has come with one quest.</summary>
public sealed class QuestStatus
{
    public int QuestId;

    /// <summary>Counted from 0.</summary>
    public int PartNumber;

    public bool Completed;

    /// <summary>Goes on to the next part, or ends the quest after its last.</summary>
    /// <returns>False when the quest was over already.</returns>
    public bool CompletePart(Quest quest)
    {
        if (Completed)
            return false;
        if (PartNumber + 1 < quest.QuestParts.Length)
            PartNumber++;
        else
            Completed = true;
        return true;
    }
}
