/*
 * Turns the tail of a command's parameters into a list of moves. DecodeRoute repeats DecodeMove
 * until the parameters are used up, and DecodeMove reads a move's code and then whatever that kind
 * of move carries. All of them advance one shared position by reference, so reading too much or
 * too little for one move would garble the moves after it.
 */
namespace Quillmere;

/// <summary>
/// Reads the moves that a script packs into the parameters of a command. A number takes seven bits of each parameter, the
/// highest first, and 128 says that another follows; a text is its length and then its letters.
/// </summary>
internal static class MoveRouteDecoder
{
    private const int MORE_FOLLOWS = 0x80, BITS = 0x7f;

    internal static MoveCommand[] DecodeRoute(EventCommand command, int place)
    {
        List<MoveCommand> moves = [];
        // A route that starts at or past the end gives an empty array.
        while (place < command.CommandParameters.Length)
            moves.Add(DecodeMove(command, ref place));
        return [.. moves];
    }

    private static MoveCommand DecodeMove(EventCommand command, ref int place)
    {
        // The code of a move is one whole parameter, not packed in sevens as the numbers after it
        // are.
        var move = new MoveCommand { MoveRouteCommand = (MoveRouteCommand)command[place++] };
        switch (move.MoveRouteCommand)
        {
            case MoveRouteCommand.SwitchOn or MoveRouteCommand.SwitchOff:
                move.AdditionalParameter1 = DecodeInt(command, ref place);
                // Switches count from 1 because switch n is stored at n - 1; a 0 would point
                // before the array.
                if (move.AdditionalParameter1 is < 1 or > MainData.HIGHEST_ID)
                    throw new ScriptException($"there is no switch {move.AdditionalParameter1}");
                break;
            case MoveRouteCommand.ChangeGraphic:
                move.Parameters = DecodeString(command, ref place);
                move.AdditionalParameter1 = DecodeInt(command, ref place);
                break;
            case MoveRouteCommand.PlaySoundEffect:
                move.Parameters = DecodeString(command, ref place);
                move.AdditionalParameter1 = DecodeInt(command, ref place);
                move.AdditionalParameter2 = DecodeInt(command, ref place);
                move.AdditionalParameter3 = DecodeInt(command, ref place);
                break;
            // Codes inside this range that have no case above carry no parameters, so the next
            // parameter is already the next move.
            case < MoveRouteCommand.MoveUp or > MoveRouteCommand.IncreaseOpacity:
                throw new ScriptException($"nobody knows how to move like {(int)move.MoveRouteCommand}");
        }
        return move;
    }

    private static int DecodeInt(EventCommand command, ref int place)
    {
        int value = 0, part;
        do
        {
            part = command[place++];
            // Makes room for seven more bits and adds them. The parameters 130 and 44 give 2
            // first, with more to follow, and then 2 * 128 + 44 = 300.
            value = (value << 7) | (part & BITS);
        }
        while ((part & MORE_FOLLOWS) != 0);
        return value;
    }

    private static string DecodeString(EventCommand command, ref int place)
    {
        int length = DecodeInt(command, ref place);
        // Checked before the array is made, so a broken length can't ask for a huge one. A length
        // of 0, or a negative one from an overflowing number, gives an empty text.
        if (length > command.CommandParameters.Length - place)
            throw new ScriptException($"a text of {length} letters is cut off");
        Span<char> letters = length <= 0 ? [] : new char[length];
        foreach (ref char letter in letters)
            letter = (char)command[place++];
        return new string(letters);
    }
}
