/*
 * Tells kinds of scene apart; None also stands for no scene.
 */
namespace Quillmere;

public enum GameSceneType
{
    None = 0,
    World = 1,
    Battle = 2,
    SpecClassSelection = 3,
    Shop = 4,
    Teleport = 5,
    ErrorNotification = 6,
    TitleScreen = 7,
}
