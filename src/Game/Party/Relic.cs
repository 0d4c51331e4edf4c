namespace Quillmere;

/// <summary>A treasure that helps the party for as long as it is in the bag. The numbers are those of the items.</summary>
public enum Relic
{
    Talon = 1274,
    Arrowhead = 1275,
    Scale = 1276,
    Scroll = 1277,
    Quill = 1278,
    Tablet = 1279,
    Codex = 1280,
    Cake = 1281,
    Bread = 1282,
    Compass = 1283,
    Doll = 1284,
    Horn = 1285,
    Goblet = 1286,
    Charm = 1287,
    Necklace = 1288,
    Pendant = 1289,
    Locket = 1290,
    Medallion = 1291,
    Sword = 1292,
    Berries = 1294,
    EtherealApple = 1295,
}
