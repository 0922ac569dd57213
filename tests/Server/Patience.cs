using System.Diagnostics;

namespace Vantoria.Server.Tests;

/// <summary>For what another thread or process does: on a busy machine with a slow disk it may take long.</summary>
internal static class Patience
{
    static readonly TimeSpan longest = TimeSpan.FromMinutes(2);

    public static Task Until(Func<bool> holds) => Until(() => Task.FromResult(holds()));

    public static async Task Until(Func<Task<bool>> holds)
    {
        for (var start = Stopwatch.GetTimestamp(); !await holds(); await Task.Delay(20))
            Assert.True(Stopwatch.GetElapsedTime(start) < longest, "It does not happen.");
    }
}
