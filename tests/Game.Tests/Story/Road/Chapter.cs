namespace Quillmere.Tests.Story;

/// <summary>The main road through one chapter, from its title to that of the next. Whoever writes one has to enter it nowhere.</summary>
/// <param name="quest">Its main quest, which is done in the end.</param>
internal abstract class Chapter(int number, int quest)
{
    internal int Number => number;

    internal int Quest => quest;

    internal abstract void Play(Guide guide);
}
