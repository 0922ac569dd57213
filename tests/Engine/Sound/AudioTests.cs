/*
 * Checks how long sounds play without a sound device and how samples survive packing. Wave makes
 * the samples, Tone packs them into a clip, and Heard steps a run until a source falls silent and
 * returns the game time that took. Frames last 0.05 seconds here, so lengths are compared within
 * 0.11, a little more than two frames.
 */
namespace Vantoria.Engine.Tests.Sound;

public class AudioTests
{
    const int Rate = 32000;

    static AudioClip Tone(float seconds) => AudioClip.FromBytes(QoaFile.Pack(Wave(seconds), Rate, out _))!;

    static float[] Wave(float seconds)
    {
        var wave = new float[(int)(seconds * Rate)];
        for (var i = 0; i < wave.Length; i++)
            wave[i] = 0.5f * MathF.Sin(i * 0.05f) + 0.2f * MathF.Sin(i * 0.31f);
        return wave;
    }

    /// <summary>Seconds until the sound no longer plays.</summary>
    static float Heard(HeadlessRun run, AudioSource source)
    {
        var begin = Time.Now;
        run.Until(() => !source.Playing, 20);
        return Time.Now - begin;
    }

    [Fact]
    public void Without_a_device_sounds_last_as_long_as_with_one()
    {
        using var run = new HeadlessRun(new() { FrameTime = 0.05f });
        var plain = run.Make<AudioSource>(s => (s.Clip, s.PlayAtStart) = (Tone(1), true));
        var high = run.Make<AudioSource>(s => (s.Clip, s.PlayAtStart, s.Pitch) = (Tone(1), true, 2));
        Assert.False(Audio.HasDevice);
        // At pitch 2 the one-second clip lasts 0.5 seconds. Both sources began together, so plain
        // has half a second left when its own wait begins; swapping these two lines would break
        // both numbers.
        Assert.Equal(0.5f, Heard(run, high), 0.11f);
        Assert.Equal(0.5f, Heard(run, plain), 0.11f);

        plain.Loop = true;
        plain.Play();
        run.Seconds(2.5f);
        // 2.5 seconds of a one-second loop are two rounds and a half. With Loop off, the rest of
        // the third round is still played.
        Assert.Equal(0.5f, plain.Time, 0.11f);
        plain.Loop = false;
        Assert.Equal(0.5f, Heard(run, plain), 0.11f);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_paused_sound_goes_on_and_a_hidden_one_is_over()
    {
        using var run = new HeadlessRun(new() { FrameTime = 0.05f });
        var source = run.Make<AudioSource>(s => s.Clip = Tone(1));
        source.Play();
        run.Seconds(0.5f);
        source.Pause();
        run.Seconds(2);
        Assert.False(source.Playing);
        source.Play();
        Assert.Equal(0.5f, Heard(run, source), 0.11f);

        source.Play();
        // Unlike a pause, hiding gives up the place: a Play while hidden does nothing, and showing
        // the object again starts nothing.
        source.Object.SetActive(false);
        Assert.False(source.Playing);
        source.Play();
        source.Object.SetActive(true);
        Assert.False(source.Playing);
    }

    [Fact]
    public void A_packed_sound_is_heard_as_its_packer_foretold()
    {
        var wave = Wave(0.5f);
        var file = new QoaFile(QoaFile.Pack(wave, Rate, out var heard));
        var samples = new List<short>();
        var frame = new short[QoaFile.FrameSamples];
        // Read returns how many samples it filled in, which may be fewer than the buffer holds, so
        // the rest of the buffer is left out.
        for (var i = 0; i < file.Frames; i++)
            samples.AddRange(frame.AsSpan(0, file.Read(i, frame)));

        Assert.Equal(heard, samples.Select(s => s / 32768f));
        Assert.True(wave.Zip(heard, (a, b) => MathF.Abs(a - b)).Max() < 0.02f);
    }

    [Fact]
    public void Damaged_sounds_are_refused()
    {
        var file = QoaFile.Pack(Wave(0.5f), Rate, out _);
        // Builds a new array with one byte exchanged, so file stays whole for the next case.
        byte[] With(int at, byte value) => [.. file[..at], value, .. file[(at + 1)..]];

        Assert.NotNull(AudioClip.FromBytes(file));
        foreach (var damaged in (byte[][])[[], file[..12], file[..^9], With(0, 0), With(4, 255), With(8, 9), With(13, 77), With(8 + 2072, 2)])
            Assert.Null(AudioClip.FromBytes(damaged));
    }
}
