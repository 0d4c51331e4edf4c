/*
 * Calls that PlayerClips hangs on single frames of the player's clips: most play one sound, and
 * the rest change the gathering node on the map or end the animation.
 */
namespace Quillmere;

/// <summary>What the frames of the player's clips call.</summary>
public static class PlayerAnimationEvents
{
    public static void PlayWaterEnterSoundEffect() => AudioInterface.PlaySound("water_dive", 80);

    public static void PlayWaterExitSoundEffect() => AudioInterface.PlaySound("water_exit", 80);

    public static void PlayWaterItemSoundEffect() => AudioInterface.PlaySound("water_item", 80);

    public static void PlayWaterSplashSoundEffect() => AudioInterface.PlaySound("water1", 80, 70);

    public static void PlayItemSoundEffect() => AudioInterface.PlaySound("item1", 80);

    public static void PlayFlyingTransformSoundEffect() => AudioInterface.PlaySound("Holy3", 100);

    public static void PlayFlyingTransformFinishedSoundEffect() => AudioInterface.PlaySound("Wind2", 80, 130);

    public static void PlayMiningSoundEffect() => AudioInterface.PlaySound("Mining", 100);

    public static void PlayHarvestingSoundEffect() => AudioInterface.PlaySound("Harvesting", 100);

    public static void HideFishyGatheringNode() => GameMap.Instance!.HideFishyGatheringNode();

    /// <summary>
    /// Mining comes here at update 40, harvesting at 36, a dive at 72 from the water or 66 from the
    /// shore. All lie before the clip's end, so the node is finished while the clip still stands in
    /// for her figure.
    /// </summary>
    public static void GatheringAnimationPayload()
    {
        GameMap.Instance!.FinishPickingGatheringNode();
        PlayItemSoundEffect();
    }

    public static void EndAnimation() => MainData.GamePlayer.EndAnimation();
}
