/*
 * Turns the repertoire into printed reports, wave files and two pictures. Run writes the scores
 * first and prints their faults, then renders the soundings in parallel, and draws from both
 * results at the end. Faults are only printed: they neither stop the run nor change its result of
 * 0.
 */
using System.Text;

namespace Vantoria.Content.Sound;

/// <summary>Plays and draws sounds outside the game, and reports the mistakes of each.</summary>
internal static class Listening
{
    /// <summary>
    /// Bytes between the size field and the samples: 4 for WAVE, 24 for the format chunk, 8 for the
    /// head of the data chunk. With 100 samples the size field holds 236.
    /// </summary>
    const int HeadBytes = 36;

    public static int Run(string outFolder)
    {
        Directory.CreateDirectory(outFolder);
        Score[] scores = [.. Repertoire.Pieces.Select(piece => piece.Write())];
        foreach (var score in scores)
        {
            Console.WriteLine($"{score.Name,-18} {score.Seconds,5:0.0} s {Reading.Character(score)}");
            foreach (var fault in Reading.Faults(score))
                Console.WriteLine("    " + fault);
        }

        // AsOrdered keeps the order of Repertoire.All, so the report and the effect sheet do not
        // depend on which thread ends first.
        var heard = Repertoire.All().AsParallel().AsOrdered().Select(sounding =>
        {
            // The wave file, the measures and the effect sheet take what Pack gives out, not the
            // rendered sound.
            QoaFile.Pack(sounding.Render(), Mixing.Rate, out var sound);
            WriteWave(Path.Combine(outFolder, sounding.Name + ".wav"), sound);
            return (sounding, sound, Measures: Levels.Report(sound, sounding.Loops));
        }).ToArray();
        foreach (var (sounding, sound, measures) in heard)
            Console.WriteLine($"{sounding.Name,-30} {sound.Length / (float)Mixing.Rate,6:0.00} s  {measures}");

        PianoRolls.Draw(scores, Path.Combine(outFolder, "pianorolls.png"));
        EffectSheet.Draw([.. heard.Where(h => h.sounding.Source.StartsWith("Effects")).Select(h => (h.sounding.Name, h.sound))],
            Path.Combine(outFolder, "effects.png"));
        return 0;
    }

    public static void WriteWave(string path, float[] sound)
    {
        using var file = new BinaryWriter(File.Create(path), Encoding.ASCII);
        // Written as bytes, because BinaryWriter puts a length before a string.
        file.Write("RIFF"u8);
        file.Write(HeadBytes + sound.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);  // plain samples
        file.Write((short)1);  // one channel
        file.Write(Mixing.Rate);
        file.Write(Mixing.Rate * 2);
        file.Write((short)2);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(sound.Length * 2);
        // Clamped before the cast, since a short cannot hold more: a sample of 1.2 becomes 32767.
        foreach (var sample in sound)
            file.Write((short)Math.Clamp(sample * short.MaxValue, short.MinValue, short.MaxValue));
    }
}
