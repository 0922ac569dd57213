/*
 * Builds one tile of random hairs when the class is first used and samples it as a smooth,
 * endlessly repeating pattern. Make draws, softens and scales the hairs; At blends the four
 * nearest pixels, which Pixel fetches with wrapping.
 */
using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>A tile with thousands of short curved hairs, which gives felt its structure. Stretched it looks like wood.</summary>
internal static class Fibres
{
    /// <summary>
    /// Side must stay a power of two, because Side - 1 serves as the bit mask for wrapping.
    /// </summary>
    const int Side = 256, Hairs = 5200;

    static readonly float[] tile = Make();

    /// <summary>−1 to 1.</summary>
    public static float At(float x, float y)
    {
        // Floor, unlike a plain cast, keeps u and v from 0 to 1 below zero too: x = −.25 gives
        // left −1 and u .75.
        int left = (int)Floor(x), low = (int)Floor(y);
        float u = x - left, v = y - low;
        return Maths.LerpFree(Maths.LerpFree(Pixel(left, low), Pixel(left + 1, low), u), Maths.LerpFree(Pixel(left, low + 1),
            Pixel(left + 1, low + 1), u), v);
    }

    /// <summary>
    /// The mask also wraps negatives: −1 becomes 255.
    /// </summary>
    static float Pixel(int x, int y) => tile[(y & Side - 1) * Side + (x & Side - 1)];

    static float[] Make()
    {
        var hairs = new float[Side * Side];
        var random = new RandState(7);
        for (var hair = 0; hair < Hairs; hair++)
        {
            float x = random.Range(0f, Side), y = random.Range(0f, Side), direction = random.Range(0, 2 * PI), bend = random.Range(-0.125f, 0.125f);
            var strength = random.Range(0, 2) == 0 ? -1 : 1;
            var length = random.Range(8, 26);
            for (var step = 0; step < length; step++)
            {
                // Strength swells and fades along the hair: with length 10 it is .16 at the ends
                // and .99 in the middle. Crossing hairs add up.
                hairs[((int)y & Side - 1) * Side + ((int)x & Side - 1)] += strength * Sin((step + 0.5f) / length * PI);
                x += Cos(direction);
                y += Sin(direction);
                direction += bend;
            }
        }

        // Weights of 4, 2 and 1 sixteenths sum to 1. A second array is needed, as neighbours must
        // be read unsoftened.
        var soft = new float[Side * Side];
        for (var y = 0; y < Side; y++)
            for (var x = 0; x < Side; x++)
                for (var j = -1; j <= 1; j++)
                    for (var i = -1; i <= 1; i++)
                        soft[y * Side + x] += hairs[(y + j & Side - 1) * Side + (x + i & Side - 1)] * (i == 0 ? 2 : 1) * (j == 0 ? 2 : 1) / 16f;
        var spread = Sqrt(soft.Average(v => v * v));
        // A value equal to the root mean square becomes .4; beyond 2.5 times that it is cut off.
        return [.. soft.Select(v => Math.Clamp(v / spread / 2.5f, -1, 1))];
    }
}
