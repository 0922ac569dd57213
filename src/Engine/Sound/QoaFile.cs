/*
 * Reads and writes sounds in the "qoaf" layout: a file head with the sample count, then frames
 * that hold a head, the predictor's memory for each channel and slices of residuals. The
 * constructor checks the head of each frame, so that Read can later find one by arithmetic and
 * decode it alone. Pack goes the other way for one channel: for each slice, Best plays the reader
 * with the sixteen scales and carries on from the winner's memory. Both directions must call
 * Predict and Learn in the same order with the same numbers, or the decoded sound drifts away from
 * the samples that Pack gave back.
 */
using System.Buffers.Binary;

namespace Vantoria.Engine.Sound;

/// <summary>
/// A compressed sound with 3.2 bits per sample. Each sample is predicted from the four before it; only the residual is stored, twenty to a slice of
/// 64 bits with one scale. Every frame of 256 slices can be decoded without those before it.
/// </summary>
public sealed class QoaFile
{
    /// <summary>Samples of each channel in all frames but the last.</summary>
    internal const int FrameSamples = MostSlices * Slice;

    const int Slice = 20, MostSlices = 256, FileHead = 8, FrameHead = 8, MemoryBytes = 16, MostChannels = 2;

    /// <summary>
    /// This must stay above the steps, which are made from it: static fields are set in the order
    /// of the text. The values run from 1, 7 and 21 up to 2048.
    /// </summary>
    static readonly int[] scales = [.. Enumerable.Range(1, 16).Select(s => (int)Math.Round(Math.Pow(s, 2.75)))];
    /// <summary>
    /// Indexed by a slice's scale number, then by a code of three bits; even codes go up, odd ones
    /// down. Scale 7 gives 5, -5, 18, -18, 32, -32, 49, -49.
    /// </summary>
    static readonly int[][] steps = [.. scales.Select(s => new[] { .75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7 }
        .Select(f => (int)Math.Round(f * s, MidpointRounding.AwayFromZero)).ToArray())];
    /// <summary>
    /// Code for a residual counted in scales, from -8 to 8, plus 8 as the index. A share of 3 reads
    /// index 11 and gets code 2, a step of 2.5 scales.
    /// </summary>
    static readonly int[] nearest = [7, 7, 7, 5, 5, 3, 3, 1, 0, 0, 2, 2, 4, 4, 6, 6, 6];

    /// <summary>Throws a <see cref="FormatException"/> when the file is damaged or none of this kind.</summary>
    public QoaFile(byte[] data)
    {
        Data = data;
        if (data.Length < FileHead + FrameHead || !data.AsSpan(0, 4).SequenceEqual("qoaf"u8))
            throw new FormatException("This is no .qoa file");
        long samples = BinaryPrimitives.ReadUInt32BigEndian(data.AsSpan(4));
        // The place of frame 0 doesn't depend on Channels, which is still zero here.
        var head = FrameHeadAt(0);
        (Channels, Rate) = ((int)(head >> 56), (int)(head >> 32 & 0xFFFFFF));
        if (Channels is < 1 or > MostChannels || Rate == 0 || samples is 0 or > int.MaxValue / MostChannels)
            throw new FormatException($"A sound of {Channels} channels and {samples} samples at {Rate} Hz cannot be played");
        Samples = (int)samples;
        for (var frame = 0; frame < Frames; frame++)
        {
            // A full mono frame takes 8 + 16 + 8 * 256 = 2072 bytes. The length is compared first,
            // so that the head below lies within the data.
            int count = SamplesIn(frame), bytes = FrameHead + Channels * (MemoryBytes + 8 * SlicesOf(count));
            if (Offset(frame) + bytes > data.Length)
                throw new FormatException($"The sound ends after {frame} of {Frames} frames");
            // Channels and rate must repeat those of the first frame, and count and size must be
            // the computed ones, because Read relies on them without looking at the head again.
            if (FrameHeadAt(frame) != (head >> 32 << 32 | (uint)count << 16 | (uint)bytes))
                throw new FormatException($"Frame {frame} of the sound is damaged");
        }
    }

    public byte[] Data { get; }

    public int Channels { get; }

    /// <summary>Samples a second.</summary>
    public int Rate { get; }

    /// <summary>Number of samples in each channel.</summary>
    public int Samples { get; }

    internal int Frames => (Samples + FrameSamples - 1) / FrameSamples;

    /// <summary>Compresses a mono sound with values from −1 to 1. Also returns the decoded result.</summary>
    public static byte[] Pack(ReadOnlySpan<float> sound, int rate, out float[] heard)
    {
        var samples = new int[sound.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (int)Math.Clamp(MathF.Round(sound[i] * 32767), -32768, 32767);
        heard = new float[sound.Length];
        using var file = new MemoryStream();
        Write(file, 0x716F6166UL << 32 | (uint)samples.Length);  // "qoaf"
        // In units of 1/8192 these weights are -1 and 2, so the first predictions go on in a
        // straight line: 100, 110 leads to 120.
        var memory = new Memory { W2 = -(1 << 13), W3 = 1 << 14 };
        var last = 0;
        for (var frame = 0; frame < samples.Length; frame += FrameSamples)
        {
            var count = Math.Min(FrameSamples, samples.Length - frame);
            Write(file, 1UL << 56 | (ulong)rate << 32 | (ulong)count << 16 | (uint)(FrameHead + MemoryBytes + 8 * SlicesOf(count)));
            // The memory as it is before the frame's first sample lets a reader start here.
            // Neither it nor the last scale is reset between frames.
            Write(file, Four(memory.H0, memory.H1, memory.H2, memory.H3));
            Write(file, Four(memory.W0, memory.W1, memory.W2, memory.W3));
            for (var at = frame; at < frame + count; at += Slice)
                Write(file, Best(samples.AsSpan(at, Math.Min(Slice, frame + count - at)), heard.AsSpan(at), ref memory, ref last));
        }
        return file.ToArray();
    }

    /// <summary>Unpacks a frame, its channels side by side, and gives its number of samples in each.</summary>
    internal int Read(int frame, Span<short> into)
    {
        int count = SamplesIn(frame), slices = SlicesOf(count), from = Offset(frame) + FrameHead;
        for (var channel = 0; channel < Channels; channel++)
        {
            var memory = Memory.Read(Data.AsSpan(from + channel * MemoryBytes));
            for (var s = 0; s < slices; s++)
            {
                // Slices of the channels take turns, while their memories lie together in front of
                // them.
                var slice = BinaryPrimitives.ReadUInt64BigEndian(Data.AsSpan(from + Channels * MemoryBytes + 8 * (s * Channels + channel)));
                var step = steps[slice >> 60];
                // The top four bits are the scale; the first code starts at bit 57 and the
                // twentieth at bit 0. A short last slice ends at the frame's count, and its
                // remaining bits are ignored.
                for (int i = s * Slice, shift = 57; i < Math.Min(count, (s + 1) * Slice); i++, shift -= 3)
                {
                    int residual = step[slice >> shift & 7], sample = Math.Clamp(memory.Predict() + residual, -32768, 32767);
                    memory.Learn(sample, residual);
                    into[i * Channels + channel] = (short)sample;
                }
            }
        }
        return count;
    }

    static int SlicesOf(int samples) => (samples + Slice - 1) / Slice;

    static void Write(Stream file, ulong value)
    {
        Span<byte> word = stackalloc byte[8];
        BinaryPrimitives.WriteUInt64BigEndian(word, value);
        file.Write(word);
    }

    static ulong Four(int a, int b, int c, int d) => (ulong)(ushort)a << 48 | (ulong)(ushort)b << 32 | (ulong)(ushort)c << 16 | (ushort)d;

    /// <summary>Tries the sixteen scales on twenty samples and keeps the one with the smallest error.</summary>
    static ulong Best(ReadOnlySpan<int> samples, Span<float> heard, ref Memory memory, ref int last)
    {
        var least = long.MaxValue;
        ulong best = 0;
        var kept = memory;
        var bestScale = 0;
        Span<int> trial = stackalloc int[Slice], result = stackalloc int[Slice];
        for (var t = 0; t < 16; t++)
        {
            // Begins with the scale of the slice before: if it fits again, the low error soon
            // stops the other trials. The factor is 65536 / scale rounded up, which spares a
            // division for each sample.
            int scale = (t + last) % 16, half = (int)((65536L + scales[scale] - 1) / scales[scale]);
            var step = steps[scale];
            // A copy of the struct, so that a trial leaves no trace in the memory from which the
            // next one starts.
            var m = memory;
            var slice = (ulong)scale;
            long error = 0;
            for (var i = 0; i < samples.Length && error < least; i++)
            {
                int predicted = m.Predict(), residual = samples[i] - predicted;
                // With scale 7 the factor is 9363: a residual of 20 gives share 3, code 2 and step
                // 18, a miss of 2.
                var share = (int)(((long)residual * half + (1 << 15)) >> 16);
                // A residual that was rounded to a share of zero gets its sign back: 3 at scale 7
                // becomes share 1 and steps up by 5, while -3 steps down by 5.
                share += Math.Sign(residual) - Math.Sign(share);  // away from nothing
                var code = nearest[Math.Clamp(share, -8, 8) + 8];
                var sample = Math.Clamp(predicted + step[code], -32768, 32767);
                long miss = samples[i] - sample;
                error += miss * miss + m.Excess();
                m.Learn(sample, step[code]);
                trial[i] = sample;
                // The scale moves up to the top four bits as codes follow. With fewer than twenty
                // samples, the shift on keeping the slice makes up for the missing codes.
                slice = slice << 3 | (uint)code;
            }
            if (error >= least)
                continue;
            (least, best, kept, bestScale) = (error, slice << 3 * (Slice - samples.Length), m, scale);
            trial.CopyTo(result);
        }
        for (var i = 0; i < samples.Length; i++)
            heard[i] = result[i] / 32768f;
        (memory, last) = (kept, bestScale);
        return best;
    }

    int SamplesIn(int frame) => Math.Min(FrameSamples, Samples - frame * FrameSamples);

    /// <summary>
    /// Works because all frames before the last are full: in mono, frame 2 begins at 8 + 2 * 2072 =
    /// 4152.
    /// </summary>
    int Offset(int frame) => FileHead + frame * (FrameHead + Channels * (MemoryBytes + 8 * MostSlices));

    ulong FrameHeadAt(int frame) => BinaryPrimitives.ReadUInt64BigEndian(Data.AsSpan(Offset(frame)));

    /// <summary>The four last samples and how much each of them counts.</summary>
    struct Memory
    {
        public int H0, H1, H2, H3, W0, W1, W2, W3;

        public static Memory Read(ReadOnlySpan<byte> from) => new()
        {
            H0 = Number(from, 0), H1 = Number(from, 1), H2 = Number(from, 2), H3 = Number(from, 3),
            W0 = Number(from, 4), W1 = Number(from, 5), W2 = Number(from, 6), W3 = Number(from, 7),
        };

        public readonly int Predict() => (H0 * W0 + H1 * W1 + H2 * W2 + H3 * W3) >> 13;

        public void Learn(int sample, int residual)
        {
            // Weights grow where the old sample has the residual's sign and shrink where it
            // hasn't, so this must come before the samples move up.
            var delta = residual >> 4;
            W0 += H0 < 0 ? -delta : delta;
            W1 += H1 < 0 ? -delta : delta;
            W2 += H2 < 0 ? -delta : delta;
            W3 += H3 < 0 ? -delta : delta;
            (H0, H1, H2, H3) = (H1, H2, H3, sample);
        }

        /// <summary>Large weights would run wild in the reader, so they count as errors.</summary>
        public readonly long Excess()
        {
            // Counts from a sum of squares of 24576² on: a lone weight of 24576 adds 1, one of
            // 32768 already 1793². Four stores just 16 bits of a weight.
            var excess = (((long)W0 * W0 + (long)W1 * W1 + (long)W2 * W2 + (long)W3 * W3) >> 18) - 0x8ff;
            return excess < 0 ? 0 : excess * excess;
        }

        static int Number(ReadOnlySpan<byte> from, int i) => BinaryPrimitives.ReadInt16BigEndian(from[(2 * i)..]);
    }
}
