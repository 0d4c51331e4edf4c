/*
 * Checks the animation records and the places that refer to them. CheckAnimations goes through the
 * whole table once, while CheckPoses and CheckAnimation look at what one hero or one user of an
 * animation needs. Problems are put into words that name the record, so that whoever edits the
 * data can find it.
 */
namespace Quillmere.Tests;

internal sealed partial class DataSetCheck
{
    private const int ANIMATION_CELL = 96, CELLS_IN_A_ROW = 5;

    /// <summary>Standing, casting, asleep, hurt, guarding, victory and item: the battle sets these itself.</summary>
    private static readonly int[] _posesOfEveryHero = [0, 3, 4, 5, 7, 10, 11];

    private void CheckAnimations()
    {
        var sounds = Resources.NamesIn("Sound", ".ogg").ToHashSet();
        foreach (var (place, animation) in Database.Animations.Index())
        {
            string what = $"Animation {animation.Id}";
            // Ids must run from 1 without gaps: the third record has to be number 3.
            Demand(animation.Id == place + 1, $"{what} stands where maps look for {place + 1}");
            foreach (var timing in animation.FrameTimings)
            {
                Demand(timing.SoundEffect.name == "" || sounds.Contains(timing.SoundEffect.name),
                    $"{what} plays \"{timing.SoundEffect.name}\", which nobody has made");
                // Timings count frames from 1, so with 8 frames 1 to 8 are valid. An animation
                // without frames can't have timings at all.
                Demand(timing.FrameIndex >= 1 && timing.FrameIndex <= animation.Frames.Length,
                    $"{what} has something to do at frame {timing.FrameIndex}, which never comes");
            }
            if (animation.Frames.Length == 0)
                continue;
            var sheet = Resources.Texture($"Sprites/Battle/{animation.TextureName}");
            int[] cells = [.. animation.Frames.SelectMany(frame => frame.Cells).Select(cell => cell.CellId)];
            Demand(sheet != null && cells.Length > 0, $"{what} has no picture");
            // Tests the upper left corner of each cell: cell 7 starts at (192, 96), so the sheet
            // must be wider and higher than that.
            Demand(sheet == null || cells.All(cell =>
                cell % CELLS_IN_A_ROW * ANIMATION_CELL < sheet.Width && cell / CELLS_IN_A_ROW * ANIMATION_CELL < sheet.Height),
                $"{what} shows cells that lie outside \"{animation.TextureName}\"");
        }
    }

    private void CheckPoses(string who, int table)
    {
        // An unknown table becomes an empty list, and then each required pose is reported as
        // missing.
        var poses = Database.BattlerAnimations.FirstOrDefault(poses => poses.ID == table)?.base_data ?? [];
        foreach (int pose in _posesOfEveryHero)
            Demand(poses.ElementAtOrDefault(pose)?.animation_id > 0, $"{who} has no pose {pose}");
        // Goes beyond the required poses: any animation the hero has needs at least one frame, and
        // no frame without a cell, or the hero would vanish for a moment.
        foreach (int id in poses.Select(pose => pose.animation_id).Where(id => id > 0))
            Demand(Database.Animations.Find(id) is { Frames: [_, ..] frames } && frames.All(frame => frame.Cells.Length > 0),
                $"{who} is not always seen in animation {id}");
    }

    /// <summary>
    /// Id 0 means no animation and passes. The payload frame counts from 0, unlike the timings:
    /// with 8 frames, 7 is the last that is accepted. One timing with a named sound is enough,
    /// unless the caller allows silence.
    /// </summary>
    private void CheckAnimation(string what, int id, int payloadFrame, bool acrossTheScreen = false, bool mayBeSilent = false)
    {
        if (id == 0)
            return;
        if (Database.Animations.Find(id) is not { Frames.Length: > 0 } animation)
        {
            _problems.Add($"{what} shows animation {id}, which does not exist");
            return;
        }
        Demand(!acrossTheScreen || animation.Scope == AnimationScope.Screen, $"{what} shows animation {id} across the screen, but it is made for one target");
        Demand(animation.Frames.Length > payloadFrame, $"{what} acts at frame {payloadFrame} of animation {id}, which is over by then");
        Demand(mayBeSilent || animation.FrameTimings.Any(timing => timing.SoundEffect.name != ""), $"{what} shows animation {id}, which makes no sound");
    }
}
