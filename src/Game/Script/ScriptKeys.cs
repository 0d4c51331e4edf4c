/*
 * Lets a script pause until a key is pressed, or look at the keys once and store the result in a
 * variable. Both commands are run again on later updates as long as they return false, and
 * _buttonTimer carries the count from one run to the next. FindKey reads from the command which
 * keys count and turns the one it finds into a number. Clear, or a finished wait, puts the count
 * back to 0.
 */
namespace Quillmere;

/// <summary>Scripts that wait for the player's hand.</summary>
internal sealed class ScriptKeys(GameInterpreter script)
{
    private const int FORM_WITH_SINGLE_DIRECTIONS = 6, FORM_WITH_TIMER = 11;
    private const int UPDATES_IN_STORED_UNIT = 600;
    private const int NOWHERE = int.MaxValue;

    // Where the command says whether a key counts, in each of its three forms. The key's code is its place here, from 1.
    private static readonly (GameButton Button, int Short, int WithDirections, int WithTimer)[] KEYS =
    [
        (GameButton.Down, 2, 6, 10),
        (GameButton.Left, 2, 7, 11),
        (GameButton.Right, 2, 8, 12),
        (GameButton.Up, 2, 9, 13),
        (GameButton.Action, 3, 3, 3),
        (GameButton.Cancel, 4, 4, 4),
        (GameButton.Crawl, NOWHERE, 5, 9),
    ];

    // Updates that it has waited for a key.
    private int _buttonTimer;

    internal void Clear() => _buttonTimer = 0;

    internal bool CommandWait(EventCommand command)
    {
        // Without a second parameter, or with 0 there, this is a plain wait for a time. Only
        // another number makes it wait for the Action key.
        if (command.CommandParameters is not [_, not 0, ..])
        {
            script.SetupWait(command[0]);
            return true;
        }
        // The first run never takes a key, since the count is still 0. A press that led to this
        // command can't end it as well.
        if (GameMessage.Visible || _buttonTimer == 0 || !CheckKey(wait: true, GameButton.Action))
        {
            _buttonTimer++;
            return false;
        }
        _buttonTimer = 0;
        return true;
    }

    internal bool CommandKeyInputProcessing(EventCommand command)
    {
        int variable = command[0];
        bool wait = command[1] != 0;
        int key = FindKey(command, wait, out bool anyCounts);
        if (!wait)
        {
            StoreKey(variable, key);
            return true;
        }
        // Without this the script would wait for ever.
        if (!anyCounts)
            throw new ScriptException("it waits for a key, but no key counts");
        // A key is dropped on the first run and while a message shows, so the variable gets 0 and
        // the wait goes on.
        if (GameMessage.Visible || _buttonTimer == 0)
            key = 0;
        StoreKey(variable, key);
        if (!GameMessage.Visible)
            _buttonTimer++;
        if (key == 0)
            return false;
        // Whole units only: 1500 updates are stored as 2, and fewer than 600 as 0.
        if (command.CommandParameters.Length >= FORM_WITH_TIMER && command[8] != 0)
            MainData.SetVariable(command[7], _buttonTimer / UPDATES_IN_STORED_UNIT);
        _buttonTimer = 0;
        return true;
    }

    private static void StoreKey(int variable, int key)
    {
        if (variable > 0)
            MainData.SetVariable(variable, key);
    }

    /// <summary>Pressed just now, or held.</summary>
    private static bool CheckKey(bool wait, GameButton button) => wait ? GameInput.Instance.IsTriggered(button) : GameInput.Instance.IsPressed(button);

    // Of several keys the last one counts.
    private static int FindKey(EventCommand command, bool wait, out bool anyCounts)
    {
        int length = command.CommandParameters.Length, found = 0;
        anyCounts = false;
        for (int i = 0; i < KEYS.Length; i++)
        {
            var key = KEYS[i];
            // The number of parameters tells the form. With 5 of them Left reads parameter 2, with
            // 8 it reads 7, and with 14 it reads 11. A place beyond the end means that the key
            // doesn't count.
            int flag = length >= FORM_WITH_TIMER ? key.WithTimer : length >= FORM_WITH_SINGLE_DIRECTIONS ? key.WithDirections : key.Short;
            if (flag >= length || command[flag] == 0)
                continue;
            anyCounts = true;
            // Down and Action together give 5, because the later row overwrites the 1.
            if (CheckKey(wait, key.Button))
                found = i + 1;
        }
        return found;
    }
}
