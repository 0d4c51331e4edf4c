/*
 * Drives the status menu by button presses and reads the words on screen to check how injuries are
 * explained and how the party is paged through. The tests work on `_game`, which xUnit has built
 * anew for each of them and disposes afterwards. The static import gives the same injury name and
 * text that the assertions look for.
 */
using static Quillmere.StatusMenuText;

namespace Quillmere.Tests.Menus;

public sealed class StatusMenuTests : IDisposable
{
    private readonly GameRun _game = Town.Enter();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Injuries_show_and_are_explained_only_with_whom_they_belong_to()
    {
        for (int i = 0; i < 5; i++)
            MainData.PlayerData.Party[0].StatModifiers.Add(new StatModifier
            {
                Name = InjuryName,
                ActualPowerMultiplier = 0.95f,
                IconRect = new Rect(0, 0, 20, 20),
            });
        _game.OpenMenu("Status").UntilScene<StatusMenu>().Press(GameButton.MoreInfo).Screenshot("menu-status-injured");
        Assert.Contains(InjuryInformation, _game.Texts);
        // Moving on among the explanations must not lose the one about the injury.
        _game.Press(GameButton.Right, GameButton.Right, GameButton.Right);
        Assert.Contains(InjuryInformation, _game.Texts);

        // With the explanation closed, Right turns to the next person, who has no injury, so the
        // same button explains a plain value.
        _game.Press(GameButton.Cancel, GameButton.Right, GameButton.MoreInfo);
        Assert.Contains("Aldric Rowan", _game.Texts);
        Assert.Contains(Localization.Localize(CharacterStatText.PwrDescription), _game.Texts);
        _game.Press(GameButton.Cancel, GameButton.Cancel).UntilScene<PartyMenu>();
    }

    [Fact]
    public void The_party_is_gone_through_in_a_circle()
    {
        _game.OpenMenu("Status").UntilScene<StatusMenu>();
        // Right leads from the opening person to Aldric, so Left reaches him third and the fourth
        // press closes the circle.
        foreach (string name in (ReadOnlySpan<string>)["Corin Elmere", "Mira Senn", "Aldric Rowan", "Duvo Vessane"])
        {
            _game.Press(GameButton.Left);
            Assert.Contains(name, _game.Texts);
        }
    }
}
