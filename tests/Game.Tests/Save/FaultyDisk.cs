namespace Quillmere.Tests;

/// <summary>The player's files on a disk that breaks at a chosen moment: the full disk, the locked file, the pulled plug.</summary>
internal sealed class FaultyDisk(string folder) : IOHandler(folder)
{
    private int _steps;

    /// <summary>The change to a file that fails, counted from 1 after <see cref="Arm"/>.</summary>
    public int FailingStep { get; private set; } = int.MaxValue;

    /// <summary>Nothing works after the failure either, as if the program had ended there.</summary>
    public bool Dies { get; private set; }

    public bool Failed => _steps >= FailingStep;

    public void Arm(int failingStep, bool dies) => (_steps, FailingStep, Dies) = (0, failingStep, dies);

    public void Repair() => Arm(int.MaxValue, false);

    public override void WriteFileContents(string path, string contents)
    {
        if (Fails())
        {
            // What fits on the disk is there.
            File.WriteAllText(path, contents[..(contents.Length / 2)]);
            throw new IOException("There is not enough space on the disk.");
        }
        base.WriteFileContents(path, contents);
    }

    public override void CopyFile(string path, string copy)
    {
        ThrowIfBroken();
        base.CopyFile(path, copy);
    }

    public override void MoveFile(string path, string newPath)
    {
        ThrowIfBroken();
        base.MoveFile(path, newPath);
    }

    public override void DeleteFile(string path)
    {
        if (!Fails())
            base.DeleteFile(path);
    }

    private void ThrowIfBroken()
    {
        if (Fails())
            throw new IOException("The file is used by another program.");
    }

    private bool Fails()
    {
        _steps++;
        return _steps == FailingStep || _steps > FailingStep && Dies;
    }
}
