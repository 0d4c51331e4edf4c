namespace Quillmere;

/// <summary>What the title asks before it shows itself for the first time.</summary>
internal interface IFirstLaunchView : IDisposable
{
    bool IsDone { get; }

    void Update();
}
