namespace Quillmere.Workshop.Maps;

/// <summary>It is always midnight here, but on the pale mud the full moon makes it nearly bright enough to read.</summary>
internal abstract class MoonlitPage(int id, int columns, int rows) : MapPage(id, columns, rows)
{
    protected override void Enter()
    {
        Tint(66, 73, 104, 85, 0, wait: false);
        Wait(0.1);
        Do($"/lightlayer 100 \"{EveningLights}\"");
        Vanish();
    }
}
