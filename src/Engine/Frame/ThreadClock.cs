using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Vantoria.Engine;

/// <summary>Processor time of this thread where the system tells it: other programs don't add to it. For measurements.</summary>
public static class ThreadClock
{
    const int ThreadProcessorTime = 3;

    public static double Milliseconds => OperatingSystem.IsLinux() && Read(ThreadProcessorTime, out var time) == 0
        ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
        : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int Read(int clock, out Span time);

    [StructLayout(LayoutKind.Sequential)]
    struct Span
    {
        public nint Seconds, Nanoseconds;
    }
}
