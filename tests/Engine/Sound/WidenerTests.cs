namespace Vantoria.Engine.Tests.Sound;

public class WidenerTests
{
    const int Rate = 32000;

    /// <summary>In blocks, as the device asks for it.</summary>
    [Theory]
    [InlineData(60, .9, 1)]
    [InlineData(700, .5, .9)]
    public void Both_ears_hear_their_own_and_together_the_sound_as_it_was(float hertz, double least, double most)
    {
        // Plucked again and again at changing heights, so that no delay fits all of it.
        short[] sound = [.. Enumerable.Range(0, Rate)
            .Select(i => (short)(9000 * MathF.Sin(2 * MathF.PI * hertz * (1 + i / 4000 * .13f) * i / Rate)))];
        var widener = new Widener(Rate);
        short[] heard = [.. sound.Chunk(1000).SelectMany(block => widener.Pass(block).ToArray())];

        double both = 0, left = 0, right = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            double l = heard[i * 2], r = heard[i * 2 + 1];
            Assert.Equal(sound[i], (l + r) / 2, 1.0);
            (both, left, right) = (both + l * r, left + l * l, right + r * r);
        }
        Assert.InRange(both / Math.Sqrt(left * right), least, most);
        // Neither ear hears more than the other.
        Assert.InRange(left / right, .7, 1.4);
    }
}
