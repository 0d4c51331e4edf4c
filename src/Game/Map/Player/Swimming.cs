/*
 * Keeps whether she swims or wades, and turns a step across the water's edge into a dive or a
 * climb. ChangeInto judges the step; BeginSwimming and EndSwimming then move her at once and start
 * a clip. IsSwimming changes only when PlayerActing ends that clip and calls SetSwimmingProperties
 * or SetEndSwimmingProperties, or straight away when the animation is skipped.
 */
namespace Quillmere;

/// <summary>Wading, diving in, swimming and climbing out.</summary>
internal sealed class Swimming(GamePlayer player)
{
    private const int TILE = GameCharacter.TILE;

    // Nobody gets wet by accident: so many pushes against the water until she dives.
    private const int BEGIN_SWIMMING_RESISTANCE = 15;

    private int _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;

    internal bool IsSwimming { get; private set; }

    internal bool IsWading { get; private set; }

    internal bool IsWadingInBlood { get; private set; }

    internal void BeginSwimming(Direction direction, bool skipAnimation)
    {
        // The wading looks come before the swimming one in PlayerLooks, so a flag left set would
        // show her wading while she swims.
        if (IsWading || IsWadingInBlood)
            EndWading();
        player.Looks.IsCrawling = false;
        player.Direction = direction;
        if (skipAnimation)
        {
            // No clip runs here to call the sound, and she stays on her tile, because only Leap
            // moves her.
            AudioInterface.PlaySound("water_dive", 80);
            SetSwimmingProperties();
            return;
        }
        // Seen from behind, a dive leads only one tile farther up the screen.
        int tiles = direction == Direction.Up ? 1 : 2;
        Leap(tiles, PlayerAnimation.JumpIntoWater);
    }

    internal void EndSwimming(Direction direction, bool skipExitWaterAnimation)
    {
        player.Direction = direction;
        if (skipExitWaterAnimation)
            SetEndSwimmingProperties();
        else
            Leap(1, PlayerAnimation.ExitWater);
    }

    internal void ForgetPushes() => _beginSwimmingResistanceRemaining = BEGIN_SWIMMING_RESISTANCE;

    internal void Save(PlayerLocationSaveData data) => (data.IsSwimming, data.IsWading, data.IsWadingInBlood) = (IsSwimming, IsWading, IsWadingInBlood);

    /// <summary>
    /// Only the flags are restored; speed and animation type are not touched here.
    /// </summary>
    internal void Load(PlayerLocationSaveData data) => (IsSwimming, IsWading, IsWadingInBlood) = (data.IsSwimming, data.IsWading, data.IsWadingInBlood);

    /// <summary>The step leads into or out of water. She may have to push, or the dive takes the place of the step.</summary>
    internal bool ChangeInto(Footing footing, Direction direction)
    {
        if (footing.Swims && !IsSwimming)
        {
            // Counts down from 15: fourteen pushes leave 1, and the fifteenth brings 0 and the
            // dive. Any step judged here that doesn't lead from outside into swimming water starts
            // the count afresh.
            if (--_beginSwimmingResistanceRemaining <= 0)
                BeginSwimming(direction, skipAnimation: false);
            // False even when she dives: Leap has already moved her, and a step on top of it would
            // carry her too far.
            return false;
        }
        ForgetPushes();
        if (IsSwimming && !footing.Swims)
        {
            EndSwimming(direction, skipExitWaterAnimation: false);
            return false;
        }
        // A swimmer who gets this far stays in the water, and equal wading flags mean that nothing
        // changes.
        if (IsSwimming || (footing.Wades, footing.WadesInBlood) == (IsWading, IsWadingInBlood))
            return true;
        if (footing.Wades || footing.WadesInBlood)
            BeginWading(footing.WadesInBlood);
        else
            EndWading();
        return true;
    }

    internal void EndWading()
    {
        IsWading = IsWadingInBlood = false;
        player.BecomeWalker(GamePlayer.WALKING_SPEED);
    }

    internal void SetWadingProperties(bool isWadingInBlood)
    {
        IsWadingInBlood = isWadingInBlood;
        IsWading = !isWadingInBlood;
        player.BecomeWalker(GamePlayer.SLOW_SPEED);
    }

    internal void SetSwimmingProperties()
    {
        IsSwimming = true;
        // The animation type is set after this call, so that paddling has the last word.
        player.BecomeWalker(GamePlayer.SLOW_SPEED);
        // She paddles on the spot, too.
        player.AnimationType = GameEventAnimationType.WalkingAnimation;
    }

    internal void SetEndSwimmingProperties()
    {
        IsSwimming = false;
        player.BecomeWalker(GamePlayer.WALKING_SPEED);
    }

    private void BeginWading(bool isWadingInBlood)
    {
        player.Looks.IsCrawling = false;
        SetWadingProperties(isWadingInBlood);
    }

    private void Leap(int tiles, PlayerAnimation animation)
    {
        var (dx, dy) = player.Direction.Step();
        player.SetPosition(player.X + dx * tiles, player.Y + dy * tiles);
        player.BeginAnimation(animation);
        // Set last, because PlayerActing.BeginAnimation ends a clip that is still running, and
        // that puts the offset back to 0. PlayerActing.Update then lowers it by 16 for each
        // sixtieth of a second.
        player.Acting.AnimationOffset = tiles * TILE;
    }
}
