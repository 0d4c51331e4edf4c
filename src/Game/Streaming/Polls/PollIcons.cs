/*
 * Loads poll pictures by name from the shared folder Icons/Twitch.
 */
namespace Quillmere;

internal static class PollIcons
{
    public static Texture? Load(string name) => ResourceUtility.LoadTexture("Icons/Twitch", name);
}
