using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quillmere.Desktop;

/// <summary>X ends a program whose request it can't fulfil, unless somebody listens. OpenGL without a driver makes such a request.</summary>
internal static unsafe class DisplayErrors
{
    internal static void Outlive()
    {
        if (NativeLibrary.TryLoad("libX11.so.6", out nint library) && NativeLibrary.TryGetExport(library, "XSetErrorHandler", out nint function))
            ((delegate* unmanaged<delegate* unmanaged[Cdecl]<nint, Event*, int>, nint>)function)(&Note);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Note(nint display, Event* problem)
    {
        Log.Warning($"The display refuses a request: error {problem->Error}, request {problem->Request}.{problem->MinorRequest}");
        return 0;
    }

    private readonly record struct Event(int Type, nint Display, nuint Resource, nuint Serial, byte Error, byte Request, byte MinorRequest);
}
