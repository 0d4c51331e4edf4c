using System.ComponentModel;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Quillmere.Engine;

/// <summary>Waits until what was written would survive a pulled plug. On Unix the framework keeps quiet when that fails, and can't do it for folders.</summary>
internal static class Disk
{
    private const int INTERRUPTED = 4, NOT_FOR_THIS_FILE_SYSTEM = 22;
    private const int READ_ONLY = 0;

    /// <exception cref="IOException">The file may not be on the disk.</exception>
    internal static void Sync(FileStream file)
    {
        // A Mac's drive empties its own cache only at the framework's call.
        file.Flush(flushToDisk: !OperatingSystem.IsLinux());
        if (!OperatingSystem.IsWindows())
            Sync(file.SafeFileHandle, file.Name);
    }

    /// <exception cref="IOException">The new names in it may not be on the disk.</exception>
    internal static void SyncFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
            return;
        int descriptor = Open(Encoding.UTF8.GetBytes(folder + '\0'), READ_ONLY);
        if (descriptor < 0)
            throw Failure(folder);
        using var handle = new SafeFileHandle(descriptor, ownsHandle: true);
        Sync(handle, folder);
    }

    private static void Sync(SafeFileHandle handle, string path)
    {
        while (FileSync((int)handle.DangerousGetHandle()) < 0 && Marshal.GetLastPInvokeError() != NOT_FOR_THIS_FILE_SYSTEM)
            if (Marshal.GetLastPInvokeError() != INTERRUPTED)
                throw Failure(path);
    }

    private static IOException Failure(string path) => new($"{path} did not reach the disk: {new Win32Exception(Marshal.GetLastPInvokeError()).Message}");

    [DllImport("libc", EntryPoint = "open", SetLastError = true)]
    private static extern int Open(byte[] path, int flags);

    [DllImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static extern int FileSync(int descriptor);
}
