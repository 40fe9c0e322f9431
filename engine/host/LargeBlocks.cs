using System.Runtime.InteropServices;

namespace Engine;

// The C library's memory for pictures.
static class LargeBlocks
{
    const int MapFrom = -3,
        Bytes = 256 << 10;

    // By default glibc soon keeps blocks of up to 32 MB in its heaps, where what is freed leaves gaps that no longer fit anything.
    // With a fixed limit it gives them back to the system.
    public static void GiveBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out _))
            _ = mallopt(MapFrom, Bytes);
    }

    [DllImport("libc")]
    static extern int mallopt(int option, int value);
}
