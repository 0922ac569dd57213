namespace Vantoria.Engine.Tests.Sound;

public class LimiterTests
{
    const int Rate = 44100, Block = 441;

    /// <summary>A quiet tone with a blow of four times the full scale in its middle.</summary>
    [Fact]
    public void A_blow_is_turned_down_whole_and_the_music_around_it_comes_back()
    {
        var sound = new float[2 * Rate];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (i / 2 is > Rate / 4 and < Rate / 4 + 900 ? 4 : .3f) * MathF.Sin(i / 2 * .11f);
        float[] heard = [.. sound];
        var limiter = new Limiter();
        for (var at = 0; at < heard.Length; at += 2 * Block)
            limiter.Pass(heard.AsSpan(at, Math.Min(2 * Block, heard.Length - at)));

        Assert.True(heard.Max(MathF.Abs) <= 1);
        var late = 2 * Limiter.Ahead;
        Assert.Equal(sound[..(Rate / 3)], heard[late..(Rate / 3 + late)]);
        // The blow keeps its shape: one factor for all of it, so that no wave has a flat top.
        var inside = Rate / 2 + 600;
        var factors = Enumerable.Range(0, 400).Where(i => MathF.Abs(sound[inside + i]) > 1)
            .Select(i => heard[inside + i + late] / sound[inside + i]).ToArray();
        Assert.Equal(factors.Min(), factors.Max(), .02f);
        Assert.Equal(sound[^(late + 400)], heard[^400], .01f);
    }
}
