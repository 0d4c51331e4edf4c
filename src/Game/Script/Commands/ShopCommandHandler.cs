/*
 * Runs a vendor's conversation as a chain of steps, one of which is always stored in _next. Update
 * does nothing while a message is pending, and then runs the stored step, which either ends the
 * conversation with true or stores a following step and returns false. Say and Ask are the means
 * by which steps put out text or choices and name what comes after. The text, choices, face and
 * answer all travel through the shared GameMessage, so the order of writing to it matters.
 */
namespace Quillmere;

/// <summary>
/// A vendor's conversation, as one "/vendor" holds it: shopping, healing, stats to spend anew. Every step says something and
/// leaves behind what is to be done with the answer.
/// </summary>
internal sealed class ShopCommandHandler
{
    /// <summary>
    /// The BACK values are answers for Cancel and must lie past the last real choice.
    /// BACK_FROM_PARTY has to be at least the size of the party, or Cancel would pick a member.
    /// </summary>
    private const int YES = 0, BACK_FROM_QUESTION = 3, BACK_FROM_PARTY = 5;

    private readonly int _senderId;
    private readonly VendorInventory _vendor;
    /// <summary>
    /// Reckoned once at the start. The price rises only in ResetStats, which ends the conversation,
    /// so a later step never sees a new price.
    /// </summary>
    private readonly bool _cantAffordStatReset;
    /// <summary>
    /// Field initialisers run before the constructor's body, so these two catch the face that was
    /// set when the conversation began.
    /// </summary>
    private readonly string _statResetMemorizedFaceName = GameMessage.FaceName;
    private readonly int _statResetMemorizedFaceIndex = GameMessage.FaceIndex;

    // True when the conversation is over.
    private Func<bool> _next;

    internal ShopCommandHandler(SlashCommand command)
    {
        int id = command.Number(1, "Invalid vendor ID provided for vendor command.");
        _vendor = Database.VendorInventories.Find(id) ?? throw new ScriptException("Failed to load vendor shop with ID of " + id);
        _senderId = command.SenderId;
        _cantAffordStatReset = MainData.PlayerData.Gold < MainData.PlayerData.StatResetCost;
        // Only stored here; nothing is shown until the first Update that finds no message pending.
        _next = ShowShopMenuOptions;
    }

    /// <summary>Whenever the script comes by.</summary>
    /// <returns>True when the conversation is over.</returns>
    internal bool Update() => !GameMessage.MessagePending && _next();

    private bool ShowShopMenuOptions()
    {
        List<(string Text, Func<bool> Choose)> options = [];
        if (_vendor.OfferShopping)
            options.Add(("Shop", OpenShop));
        if (_vendor.OfferInn)
            options.Add(("Heal Injuries", HealInjuries));
        if (_vendor.OfferSkillReset)
            options.Add(("Reset Stats", ShowStatResetInstructions));
        // Leave is always there, so the list is never empty. With shopping and healing on offer,
        // the answers are 0, 1 and 2 for Leave, and Cancel gives 3, which ends the conversation
        // without looking into the list.
        options.Add(("Leave", static () => true));
        return Ask([.. options.Select(static option => option.Text)], options.Count, answer => answer >= options.Count || options[answer].Choose());
    }

    private bool OpenShop()
    {
        GameTemp.QueuedShopMenu = new QueuedShopMenu(_vendor.Id, _senderId, GameMap.Instance!.MapId, IsSellMode: false);
        // Replaces the step with a plain test: the conversation holds the script while the shop is
        // the current scene and ends when it isn't.
        _next = static () => GameScene.CurrentSceneType != GameSceneType.Shop;
        return false;
    }

    private static bool HealInjuries()
    {
        // Has to be read before the injuries are removed, or the notification would say that
        // nobody was hurt.
        bool isAnybodyHurt = Array.Exists(MainData.PlayerData.Party, static member => member.StatModifiers.Count > 0);
        GameMap.Instance!.ShowAnimation(Effects.Rested.Id, CharacterEventIds.Player);
        BelongingsSlashCommands.RemoveInjuries();
        GameScreen.Instance.AddCornerNotification(isAnybodyHurt ? "All injuries are healed" : "Nobody is hurt", longDuration: true);
        return true;
    }

    private bool ShowStatResetInstructions()
    {
        // After the refusal the player comes back to the options instead of being sent away.
        if (_cantAffordStatReset)
            return Say(ReturnToOptions, @"The current price to reset is \g", "coins.  You do not have enough.");
        (GameMessage.FaceName, GameMessage.FaceIndex) = ("", 0);
        return Say(ShowStatResetPlayerSelection,
            "Resetting a character's stats let you reassign",
            "all of their stat points again.  With each reset,",
            "the price for resetting increases.",
            @"The current price to reset is \g coins.");
    }

    private bool ShowStatResetPlayerSelection()
    {
        var party = MainData.PlayerData.Party;
        // Names are listed in the order of the party, so the answer is an index into the same
        // array. Cancel lies past its end and leads back to the options.
        return Ask([.. party.Select(static member => member.Name)], BACK_FROM_PARTY,
            answer => answer < party.Length ? ShowStatResetConfirmation(party[answer]) : ReturnToOptions());
    }

    // What is asked depends on whom it is about.
    private bool ShowStatResetConfirmation(GameActor actor)
    {
        // Added before Ask, which puts no lines of its own in front of the choices.
        GameMessage.TextLines.AddRange([actor.Hero + "ResetStatsLine1", actor.Hero + "ResetStatsLine2"]);
        // No gives 1 and Cancel gives 3; neither is YES, so both lead back without any cost.
        return Ask(["Yes", "No"], BACK_FROM_QUESTION, answer => answer == YES ? ResetStats(actor) : ReturnToOptions());
    }

    private static bool ResetStats(GameActor actor)
    {
        AudioInterface.PlaySound("Coins");
        // Paid before the price is raised, so the player is charged what the message quoted.
        MainData.PlayerData.Gold -= MainData.PlayerData.StatResetCost;
        actor.ResetStats();
        MainData.PlayerData.IncreaseStatResetCost();
        return true;
    }

    private bool ReturnToOptions()
    {
        (GameMessage.FaceName, GameMessage.FaceIndex) = (_statResetMemorizedFaceName, _statResetMemorizedFaceIndex);
        return ShowShopMenuOptions();
    }

    /// <summary>
    /// Queues the lines, marks the message as pending and stores what follows. The false it returns
    /// is passed up through the step to Update, which keeps the conversation alive; next runs once
    /// the message is no longer pending.
    /// </summary>
    private bool Say(Func<bool> next, params ReadOnlySpan<string> lines)
    {
        foreach (string line in lines)
            GameMessage.TextLines.Add(line);
        GameMessage.MessagePending = true;
        _next = next;
        return false;
    }

    /// <param name="cancelled">The answer that Cancel gives.</param>
    private bool Ask(IReadOnlyCollection<string> choices, int cancelled, Func<int, bool> next)
    {
        // The choices go in before Say marks the message as pending. The answer is read inside the
        // lambda, so it is taken when the step runs after the player has chosen, not now.
        GameMessage.AddChoices(choices, cancelled);
        return Say(() => next(GameMessage.SelectedChoiceIndex));
    }
}
