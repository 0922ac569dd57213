using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Vantoria.Content.Packing;

/// <summary>Which program gets the processors when several want them.</summary>
internal static partial class Precedence
{
    /// <summary>The nice value: ten leaves this program a tenth of what the others get.</summary>
    const int Low = 10;

    /// <summary>From now on all other programs come first.</summary>
    public static void Yield()
    {
        if (!OperatingSystem.IsLinux())
        {
            using var program = Process.GetCurrentProcess();
            program.PriorityClass = ProcessPriorityClass.BelowNormal;
            return;
        }
        // There each thread has a priority of its own, which those that it starts inherit.
        foreach (var thread in Directory.GetDirectories("/proc/self/task"))
            _ = setpriority(0, int.Parse(Path.GetFileName(thread), CultureInfo.InvariantCulture), Low);
    }

    [LibraryImport("libc")]
    private static partial int setpriority(int kind, int thread, int priority);
}
