/*
 * Records what a simulated battle sounds like and reports on it. Run hangs Hear on the audio
 * sources while a bout plays, then has Tell write the mix as a wave file and print the
 * measurements. Hear expects one call for each sounding source in each frame: it adds that frame's
 * samples to the mix and notes when sounds start. Both lists grow through the whole bout, so one
 * instance serves one battle.
 */
using Vantoria.Content.Sound;
using Vantoria.Engine.Sound;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Mixes the sounds of a simulated battle, saves them as a file, and measures the volume and the most frequent sounds.</summary>
internal sealed class BattleHearing
{
    /// <summary>Seconds. Two of the same sound within this time are heard as one that is too loud.</summary>
    const float AtOnce = 0.03f;

    /// <summary>Rows of the table.</summary>
    const int Most = 25;

    /// <summary>
    /// Keeps each clip decoded, since Hear needs its samples again in every frame.
    /// </summary>
    readonly Dictionary<AudioClip, float[]> unpacked = [];
    /// <summary>
    /// The clip and position at which each source was last heard, by which Hear recognises a new
    /// start.
    /// </summary>
    readonly Dictionary<AudioSource, (AudioClip Clip, float Time)> playing = [];
    readonly Dictionary<string, List<float>> starts = [];
    readonly List<float> mix = [];
    int voices;
    /// <summary>
    /// Lies before any game time, so the first sound already begins a new frame.
    /// </summary>
    float now = -1;

    /// <summary>The most sounds at a time.</summary>
    int MostVoices { get; set; }

    public static int Run(string outFolder, int stage)
    {
        var hearing = new BattleHearing();
        AudioSource.Heard = hearing.Hear;
        BoutResult bout;
        try
        {
            bout = new Bout(outFolder, stage, 0, Sparring.Good, 1).Play();
        }
        finally
        {
            // Runs even if the bout throws, so that later battles do not keep feeding this
            // instance.
            AudioSource.Heard = null;
        }
        var folder = Path.Combine(outFolder, "listen");
        Directory.CreateDirectory(folder);
        hearing.Tell(Path.Combine(folder, $"battle {stage}.wav"), bout);
        return 0;
    }

    void Hear(AudioSource source)
    {
        // The first sound of a new frame restarts the count of voices.
        if (Time.Now != now)
            (now, voices) = (Time.Now, 0);
        MostVoices = Math.Max(MostVoices, ++voices);

        var clip = source.Clip!;
        // A start is a source not heard before, one with another clip, or one whose position went
        // back, such as from 0.40 to 0.02 seconds.
        if (!playing.TryGetValue(source, out var last) || last.Clip != clip || source.Time < last.Time)
        {
            if (!starts.TryGetValue(clip.Name, out var times))
                starts[clip.Name] = times = [];
            times.Add(now);
        }
        playing[source] = (clip, source.Time);
        if (!unpacked.TryGetValue(clip, out var sound))
            unpacked[clip] = sound = Unpack(clip.File);

        var (from, length) = (Samples(now), Samples(Time.Frame));
        // Fills up with silence, so pauses between sounds keep their length and the mix stays in
        // step with game time.
        while (mix.Count < from + length)
            mix.Add(0);
        for (var i = 0; i < length; i++)
        {
            // Pitch is the stride through the clip: at 2 every other sample is taken. Fractions
            // are cut off, not interpolated.
            var at = (int)((source.Time * Rate) + (i * source.Pitch));
            if (at >= sound.Length)
                break;
            mix[from + i] += sound[at] * source.Volume;
        }
    }

    /// <summary>
    /// Keeps only the first channel. Samples are interleaved, so in a stereo frame the indices 0,
    /// 2, 4 are read.
    /// </summary>
    static float[] Unpack(QoaFile file)
    {
        var sound = new float[file.Samples];
        var frame = new short[QoaFile.FrameSamples * file.Channels];
        for (int i = 0, at = 0; i < file.Frames; i++)
        {
            var count = file.Read(i, frame);
            for (var j = 0; j < count; j++)
                sound[at++] = frame[j * file.Channels] / (float)short.MaxValue;
        }
        return sound;
    }

    void Tell(string path, BoutResult bout)
    {
        float[] heard = [.. mix];
        Listening.WriteWave(path, heard);
        // The mix is summed without limits, so samples beyond 1 on either side show how much would
        // be cut off.
        var tooLoud = heard.Count(sample => Math.Abs(sample) > 1) / (float)heard.Length;
        Console.WriteLine(
            $"{bout.Stage} {bout.Word} after {bout.Length:0} s: loudness {Levels.Loudness(heard):0.0}, loudest moment {Levels.Punch(heard):0.0}, "
                + $"peak {Levels.Peak(heard):0.0}, {tooLoud:0.000%} cut off, at most {MostVoices} sounds at once");
        Console.WriteLine("times  a minute  at once  sound");
        foreach (var (name, times) in starts.OrderByDescending(sound => sound.Value.Count).Take(Most))
        {
            // Compares each start with the next one: 1.00, 1.02 and 1.04 count as two. The times
            // are in order because they are added as the battle runs.
            var doubled = times.Zip(times.Skip(1)).Count(pair => pair.Second - pair.First < AtOnce);
            Console.WriteLine($"{times.Count,5} {60 * times.Count / bout.Length,9:0.0} {doubled,8}  {name}");
        }
    }
}
