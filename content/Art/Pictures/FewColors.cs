/*
 * Reduces a picture in place to at most 256 colours. Reduce gathers similar pixels into kinds,
 * Split cuts these into groups for a first palette, and six rounds of Eyes.Nearest and Means move
 * the palette towards the colours really used. Paint then replaces the pixels and spreads the
 * error. Distances are measured on colours passed through Seen, while averages are taken from the
 * unweighted ones; keep the two apart.
 */
using System.Runtime.Intrinsics;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Paints a picture with no more colours than a small file can name. Felt has grain of its own, so that nothing turns into bands.</summary>
internal static class FewColors
{
    const int Most = 256, Rounds = 6;

    /// <summary>Pixels that hardly differ: how many there are, and the sum of their colours.</summary>
    struct Kind
    {
        public int Count;
        public Vector4 Sum;

        public readonly Vector4 Color => Sum / Count;
    }

    /// <summary>
    /// Needs at least one pixel, since Mean throws on an empty sequence.
    /// </summary>
    public static void Reduce(Picture picture)
    {
        var kinds = new Dictionary<int, Kind>();
        var pixels = picture.Rgba;
        for (var i = 0; i < pixels.Length; i += 4)
        {
            // The reference points into the dictionary's storage and is valid until the next
            // insertion, so it is fetched anew for each pixel.
            ref var kind = ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(kinds, KeyAt(pixels, i), out _);
            kind.Count++;
            kind.Sum += new Vector4(pixels[i], pixels[i + 1], pixels[i + 2], pixels[i + 3]);
        }

        Kind[] all = [.. kinds.Values];
        // Weighted once, as the kinds stay the same while the palette moves.
        var seen = Array.ConvertAll(all, kind => Seen(kind.Color));
        var colors = Split(all, seen);
        var nearest = new int[all.Length];
        for (var round = 0; round < Rounds; round++)
        {
            // Eyes keeps its own weighted copy of the palette, so new colours need a new instance.
            var eyes = new Eyes(colors);
            for (var i = 0; i < all.Length; i++)
                nearest[i] = eyes.Nearest(seen[i]);
            colors = Means(all, nearest, colors);
        }

        Paint(picture, colors);
    }

    /// <summary>Distributes the error of each pixel to its neighbours (dithering), because soft light would have visible steps otherwise.</summary>
    static void Paint(Picture picture, Vector4[] colors)
    {
        const float handedOn = .8f;
        var eyes = new Eyes(colors);
        // Pixel x has its error at x + 1. The spare cell at either end takes what falls outside
        // the row, so the edges need no test.
        Vector4[] missed = new Vector4[picture.Width + 2], below = new Vector4[picture.Width + 2];
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                var pixel = picture.Rgba.AsSpan((y * picture.Width + x) * 4, 4);
                var wanted = new Vector4(pixel[0], pixel[1], pixel[2], pixel[3]);
                // Only opaque pixels take part, so that edges stay sharp.
                var isSolid = pixel[3] == 255;
                // The alpha error is dropped, so an opaque pixel still looks for a colour with
                // alpha 255.
                if (isSolid)
                    wanted += missed[x + 1] with { W = 0 };
                var color = colors[eyes.Nearest(Seen(wanted))];
                for (var part = 0; part < 4; part++)
                    pixel[part] = (byte)(color[part] + .5f);
                if (!isSolid)
                    continue;
                // Four fifths of the error go on, in shares of 7, 3, 5 and 1 sixteenths. An error
                // of 10 gives .5 here: 3.5 to the right, then 1.5, 2.5 and .5 in the row below.
                var rest = (wanted - color) * (handedOn / 16);
                missed[x + 2] += rest * 7;
                below[x] += rest * 3;
                below[x + 1] += rest * 5;
                below[x + 2] += rest;
            }
            (missed, below) = (below, missed);
            // After the swap this is the row just used up; it must be empty before the next one
            // adds to it.
            Array.Clear(below);
        }
    }

    /// <summary>
    /// Five bits per channel, so values within the same step of 8 fall together. 200, 100, 50, 255
    /// becomes 25, 12, 6, 31.
    /// </summary>
    static int KeyAt(byte[] pixels, int at) => pixels[at] >> 3 << 15 | pixels[at + 1] >> 3 << 10 | pixels[at + 2] >> 3 << 5 | pixels[at + 3] >> 3;

    /// <summary>The less a pixel covers, the less its colour counts; it does a little, since neighbours are mixed with it.</summary>
    static Vector4 Seen(Vector4 color) => color * new Vector4(new(.2f + .8f * color.W / 255), 1);

    /// <summary>Halves the group with the largest differences, until there are enough.</summary>
    static Vector4[] Split(Kind[] kinds, Vector4[] seen)
    {
        var groups = new PriorityQueue<int[], float>();
        Add([.. Enumerable.Range(0, kinds.Length)]);
        // The queue yields the lowest priority first, and spreads are stored negated, so the
        // widest group comes out. Once that one is not below 0, nothing is left to split and the
        // palette stays smaller.
        while (groups.Count < Most && groups.TryPeek(out _, out var spread) && spread < 0)
        {
            var group = groups.Dequeue();
            var (middle, across) = Spread(group);
            // Cuts at the mean of the channel that varies most.
            var axis = Enumerable.Range(0, 4).MaxBy(part => across[part]);
            Add(Array.FindAll(group, i => seen[i][axis] <= middle[axis]));
            Add(Array.FindAll(group, i => seen[i][axis] > middle[axis]));
        }
        return [.. groups.UnorderedItems.Select(item => Mean(item.Element.Select(i => kinds[i])))];

        void Add(int[] group)
        {
            var across = Spread(group).Across;
            // A single kind cannot be split. It gets exactly 0, because rounding in Spread might
            // leave a trace below 0 and the loop would pick it.
            groups.Enqueue(group, group.Length == 1 ? 0 : -Vector4.Dot(across, Vector4.One));
        }

        (Vector4 Middle, Vector4 Across) Spread(int[] group)
        {
            Vector4 sum = default, squares = default;
            float count = 0;
            foreach (var i in group)
            {
                count += kinds[i].Count;
                sum += seen[i] * kinds[i].Count;
                squares += seen[i] * seen[i] * kinds[i].Count;
            }
            // Across is the sum of squared distances from the mean, not divided by the count, so
            // large areas weigh more. Values 10 (three pixels) and 30 (one) give mean 15 and 1200
            // - 3600 / 4 = 300.
            return (sum / count, squares - sum * sum / count);
        }
    }

    static Vector4[] Means(Kind[] kinds, int[] nearest, Vector4[] before)
    {
        var groups = new Kind[before.Length];
        for (var i = 0; i < kinds.Length; i++)
        {
            groups[nearest[i]].Count += kinds[i].Count;
            groups[nearest[i]].Sum += kinds[i].Sum;
        }
        // A colour that no kind chose stays as it was; its average would divide by zero.
        return [.. groups.Select((group, i) => group.Count == 0 ? before[i] : group.Color)];
    }

    static Vector4 Mean(IEnumerable<Kind> kinds)
    {
        var all = kinds.Aggregate((a, b) => new() { Count = a.Count + b.Count, Sum = a.Sum + b.Sum });
        return all.Color;
    }

    /// <summary>The colours as they are seen, eight side by side: each pixel is compared with all of them.</summary>
    sealed class Eyes
    {
        const float Nowhere = 1e9f;

        readonly Vector256<float>[] parts;

        public Eyes(Vector4[] colors)
        {
            var eight = Vector256<float>.Count;
            // Every block of eight colours takes four vectors, one per channel, rounded up: 10
            // colours need 2 blocks, 8 vectors. Unused places keep Nowhere, too far off to win
            // against a real colour.
            parts = new Vector256<float>[(colors.Length + eight - 1) / eight * 4];
            Array.Fill(parts, Vector256.Create(Nowhere));
            for (var i = 0; i < colors.Length; i++)
                for (var part = 0; part < 4; part++)
                    parts[i / eight * 4 + part] = parts[i / eight * 4 + part].WithElement(i % eight, Seen(colors[i])[part]);
        }

        /// <summary>The nearest colour; the first one among equals.</summary>
        public int Nearest(Vector4 color)
        {
            Vector256<float> r = Vector256.Create(color.X), g = Vector256.Create(color.Y), b = Vector256.Create(color.Z),
                a = Vector256.Create(color.W);
            var least = Vector256.Create(float.MaxValue);
            var at = Vector256<int>.Zero;
            for (var i = 0; i < parts.Length; i += 4)
            {
                Vector256<float> x = parts[i] - r, y = parts[i + 1] - g, z = parts[i + 2] - b, w = parts[i + 3] - a;
                var distance = x * x + y * y + (z * z + w * w);
                // Strictly less, so within a lane the earlier block wins a tie.
                var isNearer = Vector256.LessThan(distance, least);
                least = Vector256.ConditionalSelect(isNearer, distance, least);
                at = Vector256.ConditionalSelect(isNearer.AsInt32(), Vector256.Create(i), at);
            }
            // Picks among the eight lane winners; on a tie the earlier block, then the lower lane.
            // With at = 4 and lane 1 the result is 4 / 4 * 8 + 1 = 9.
            var best = 0;
            for (var i = 1; i < Vector256<float>.Count; i++)
                if (least[i] < least[best] || least[i] == least[best] && at[i] < at[best])
                    best = i;
            return at[best] / 4 * Vector256<float>.Count + best;
        }
    }
}
