/*
 * Draws sounds in a grid, eight to a row, each with its name, its waveform and its spectrum over
 * time. The public Draw places the cells; the private one goes through a sound column by column,
 * takes the peaks for the waveform and calls Spectrum for the bands, which Heat colours. Spectrum
 * cuts 1024 samples around the column's start and hands them to Transform, which works in place.
 */
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Every effect as a waveform over a spectrogram: 125 hertz at the bottom, 16,000 at the top, a hundred pixels to 0.8 seconds.</summary>
internal static class EffectSheet
{
    const int Columns = 8, Wide = 230, Wave = 26, Bands = 70, Tall = Wave + Bands + 22;
    const float PerPixel = 0.008f;

    public static void Draw(IReadOnlyList<(string Name, float[] Sound)> sounds, string path)
    {
        // Adding Columns - 1 rounds the rows up: 17 sounds take (17 + 7) / 8 = 3 rows.
        var sheet = new Sheet(Columns * Wide + 10, (sounds.Count + Columns - 1) / Columns * Tall + 10);
        for (var i = 0; i < sounds.Count; i++)
            Draw(sheet, sounds[i].Name, sounds[i].Sound, 10 + i % Columns * Wide, 8 + i / Columns * Tall);
        sheet.Save(path);
    }

    static void Draw(Sheet sheet, string name, float[] sound, int left, int top)
    {
        sheet.Text(left, top, name[2..], size: name.Length > 28 ? 1 : 2);
        // At most 222 columns, about 1.8 seconds; the rest of a longer sound is not drawn.
        int step = Samples(PerPixel), width = Math.Min(Wide - 8, sound.Length / step + 1);
        for (var x = 0; x < width; x++)
        {
            // If the length is a multiple of the step, the last column starts right at the end and
            // gets an empty span.
            var part = sound.AsSpan(x * step, Math.Min(step, Math.Max(0, sound.Length - x * step)));
            float high = 0, low = 0;
            // Both peaks start at 0, so the bar drawn from them touches the middle line even in
            // silence.
            foreach (var s in part)
                (high, low) = (Math.Max(high, s), Math.Min(low, s));
            int up = (int)(high * Wave / 2), down = (int)(-low * Wave / 2);
            sheet.Box(left + x, top + 12 + Wave / 2 - up, 1, up + down + 1, 0x2F86B8);
            var bands = Spectrum(sound, x * step);
            for (var y = 0; y < Bands; y++)
            {
                // -78 decibels and below give 0, -43 gives 0.5, -8 and above give 1.
                var heat = Math.Clamp((Decibels(bands[y]) + 78) / 70, 0, 1);
                sheet.Box(left + x, top + 12 + Wave + Bands - y, 1, 1, Heat(heat));
            }
        }
    }

    static uint Heat(float t)
    {
        // The part must lie between 0 and 1, or one channel would spill into the next; the clamp
        // in Draw sees to that.
        uint Mix(int from, int to, float part) => (uint)(from + (to - from) * part);
        return t < 0.5f
            ? Mix(0x2A, 0xC8, t * 2) << 16 | Mix(0x20, 0x48, t * 2) << 8 | Mix(0x3A, 0x50, t * 2)
            : Mix(0xC8, 0xFF, t * 2 - 1) << 16 | Mix(0x48, 0xF0, t * 2 - 1) << 8 | Mix(0x50, 0xB0, t * 2 - 1);
    }

    /// <summary>Strength in bands a tenth of an octave wide around one moment.</summary>
    static float[] Spectrum(float[] sound, int middle)
    {
        const int n = 1024;
        var window = new Complex[n];
        // The window sinks to 0 at its edges, which keeps a tone from smearing over far bands.
        // Places before or after the sound stay 0.
        for (var i = 0; i < n; i++)
            if (middle + i - n / 2 is var at && at >= 0 && at < sound.Length)
                window[i] = sound[at] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / n));
        Transform(window);
        var bands = new float[Bands];
        for (var y = 0; y < Bands; y++)
        {
            // Limits of the band as bin numbers. 1.072 is about 2 to the power of 0.1, so a band
            // ends where the next begins.
            double from = 125 * Math.Pow(2, y * 0.1) * n / Rate, to = from * 1.072;
            // A band narrower than a bin still reads one, thanks to <=. The window halves a sine
            // and the mirrored bins share it, so 4 / n brings a full one back to about 1.
            for (var k = (int)from; k <= Math.Min(n / 2, (int)to); k++)
                bands[y] = Math.Max(bands[y], (float)window[k].Magnitude * 4 / n);
        }
        return bands;
    }

    /// <summary>
    /// A Fourier transform that overwrites its input. The length must be a power of two, for the
    /// steps below halve and double it.
    /// </summary>
    static void Transform(Complex[] x)
    {
        // j is i with its bits reversed: of 8 entries, 1 swaps with 4 and 3 with 6. The test i < j
        // keeps a pair from being swapped back.
        for (int i = 1, j = 0; i < x.Length; i++)
        {
            var bit = x.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (x[i], x[j]) = (x[j], x[i]);
        }
        for (var size = 2; size <= x.Length; size *= 2)
            for (var k = 0; k < size / 2; k++)
            {
                var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI * k / size);
                for (var i = k; i < x.Length; i += size)
                {
                    var odd = x[i + size / 2] * turn;
                    (x[i], x[i + size / 2]) = (x[i] + odd, x[i] - odd);
                }
            }
    }
}
