/*
 * Feeds PackingProgress made-up work and clock readings and checks that the seconds left never
 * rise and end at zero when the work stalls.
 */
namespace Vantoria.Game.Tests;

public class PackingProgressTests
{
    [Fact]
    public void What_is_told_counts_down_although_the_pace_changes()
    {
        var progress = new PackingProgress();
        progress.Look(10, 1000, 2, 0);
        Assert.Equal(0, progress.SecondsLeft);

        List<int> told = [];
        // 100 seconds in all, in clumps.
        for (var time = 10f; time < 95; time += 0.25f)
        {
            // Work jumps by 70 every 7 seconds: at time 20 it is 2 * 70 = 140 of 1000.
            progress.Look((int)(time / 7) * 70, 1000, (int)time, time);
            if (time > 60)
                Assert.InRange(progress.SecondsLeft, Math.Max(5, 75 - time), 125 - time);
            if (told.Count == 0 || told[^1] != progress.SecondsLeft)
                told.Add(progress.SecondsLeft);
        }
        Assert.Equal(told.OrderDescending(), told);

        // The last work doesn't come to its end.
        for (var time = 95f; time < 150; time += 0.25f)
            progress.Look(990, 1000, 95, time);
        Assert.Equal(0, progress.SecondsLeft);
    }
}
