/*
 * Takes a figure through one update of movement and animation. Update has Advance take a jump or
 * step further, or count the time stood, and raise AnimeCount where the figure is animated; when
 * that count reaches the stepping speed, ShowNextFrame turns or changes the picture and counts
 * afresh.
 */
namespace Quillmere;

/// <summary>Takes a figure a bit further on its way and moves its legs.</summary>
internal sealed class Gait(GameCharacter who)
{
    private bool _initialUpdate = true;

    internal void Update()
    {
        if (who.AnimationType == GameEventAnimationType.FixedGraphic)
            _initialUpdate = false;
        Advance();
        if (who.AnimeCount >= who.GetSteppingSpeed() || _initialUpdate)
            ShowNextFrame();
        _initialUpdate = false;
    }

    private void Advance()
    {
        if (who.IsJumping)
        {
            who.Jump.UpdateJump();
            if (who.IsSpinning)
                who.AnimeCount++;
        }
        else if (who.IsMoving)
        {
            // Doubles with each speed: 4 sub-units at speed 1, 128 at 6. Min ends the step at
            // exactly zero.
            who.RemainingStep -= Math.Min(1 << (who.MoveSpeed + 1), who.RemainingStep);
            who.UpdateMovingStatus();
            if (who.IsSpinning || who.IsAnimated)
                who.AnimeCount++;
        }
        else
        {
            who.StopCount++;
            if (who.IsAnimated && (who.IsContinuous || who.IsSpinning || who.SpritePattern != 1))
                who.AnimeCount++;
        }
    }

    // The legs go 1, 2, 1, 0.
    private void ShowNextFrame()
    {
        who.AnimeCount = 0;
        // The leg not shown last: after 2 and back to 1, PreviousSpritePattern is 2, so 0 follows.
        int side = who.PreviousSpritePattern == 0 ? 2 : 0;
        if (who.IsSpinning)
            who.SpriteDirection = (Direction)(((int)who.SpriteDirection + 1) % 4);
        else if ((!who.IsContinuous && who.IsStopping) || who.SpritePattern == side)
        {
            who.SpritePattern = 1;
            who.PreviousSpritePattern = side;
        }
        else
            who.SpritePattern = side;
    }
}
