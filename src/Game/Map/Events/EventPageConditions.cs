/*
 * Tells whether an event page's conditions are met by the switches, variable, items and party in
 * MainData; a condition that isn't used counts as met, and an item counts whether it is carried or
 * equipped.
 */
namespace Quillmere;

internal static class EventPageConditions
{
    /// <summary>As things stand now.</summary>
    public static bool Hold(this EventPageCondition conditions) =>
        (!conditions.UsesSwitchOne || MainData.GetSwitch(conditions.SwitchOneId))
        && (!conditions.UsesSwitchTwo || MainData.GetSwitch(conditions.SwitchTwoId))
        && (!conditions.UsesVariable || conditions.ComparisonOperator.Holds(MainData.GetVariable(conditions.VariableId), conditions.VariableValue))
        && (!conditions.UsesItem || MainData.PlayerData.TotalOfItem(conditions.ItemId) > 0
            || MainData.PlayerData.TotalOfItemEquipped(conditions.ItemId) > 0)
        && (!conditions.UsesActor || MainData.PlayerData.IsActorInParty(conditions.ActorId));
}
