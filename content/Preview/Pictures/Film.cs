namespace Vantoria.Content.Preview.Pictures;

/// <summary>
/// All pictures of a transition at a quarter of their size, but for those that are like the last one; and which of them only flashed up.
/// </summary>
internal sealed class Film(Eye eye, string path)
{
    const int Columns = 6, Smaller = 4, MostPictures = 60;

    /// <summary>Pixels of a block whose mean colour is compared.</summary>
    const int Block = 30;

    /// <summary>Frames after which nobody calls it a flash any more.</summary>
    const int Brief = 5;

    readonly List<(float Time, Picture Picture)> kept = [];
    readonly List<(float Time, float[] Blocks)> all = [];
    readonly float start = Time.RealNow;

    /// <summary>Of the last one that was kept.</summary>
    float[]? last;

    public void Add()
    {
        if (eye.Seen is not { } seen)
            return;
        var blocks = Blocks(seen);
        var time = Time.RealNow - start;
        const float still = 6, share = .03f;
        if (kept.Count < MostPictures && (last == null || Changed(last, blocks, still) > share))
        {
            kept.Add((time, Small(seen)));
            last = blocks;
        }
        all.Add((time, blocks));
    }

    public void Save()
    {
        if (kept.Count == 0)
            return;
        // After a turn of the device only the new shape counts.
        var (width, height) = (kept[^1].Picture.Width, kept[^1].Picture.Height);
        kept.RemoveAll(taken => taken.Picture.Width != width);
        var strip = new Strip(Columns, (kept.Count + Columns - 1) / Columns, width, height);
        foreach (var (time, picture) in kept)
            strip.Add(picture, new(picture.Width / 2f, picture.Height / 2f), time);
        strip.Save(path);
        TellFlashes();
    }

    /// <summary>Large parts of the screen that change and are soon as they were.</summary>
    void TellFlashes()
    {
        const float much = 30, similar = 3, share = .08f;
        for (var from = 0; from + 2 < all.Count; from++)
        {
            var most = 0f;
            for (var to = from + 2; to < Math.Min(all.Count, from + Brief); to++)
            {
                var (before, after) = (all[from].Blocks, all[to].Blocks);
                if (after.Length != before.Length)
                    break;
                for (var between = from + 1; between < to; between++)
                {
                    var other = all[between].Blocks;
                    if (other.Length != before.Length)
                        break;
                    var flashed = 0;
                    for (var i = 0; i < before.Length; i += 3)
                        if (Distance(before, other, i) is > much and var there && Distance(before, after, i) * similar < there)
                            flashed++;
                    most = Math.Max(most, 3f * flashed / before.Length);
                }
            }
            if (most > share)
                Console.WriteLine($"  {most:P0} of the screen flash after {all[from].Time:0.00} s");
        }
    }

    static float Distance(float[] a, float[] b, int i) =>
        Math.Max(Math.Abs(a[i] - b[i]), Math.Max(Math.Abs(a[i + 1] - b[i + 1]), Math.Abs(a[i + 2] - b[i + 2])));

    static float Changed(float[] before, float[] after, float limit)
    {
        if (before.Length != after.Length)
            return 1;
        var changed = 0;
        for (var i = 0; i < before.Length; i += 3)
            if (Distance(before, after, i) > limit)
                changed++;
        return 3f * changed / before.Length;
    }

    static float[] Blocks(Picture picture)
    {
        var (across, down) = (picture.Width / Block, picture.Height / Block);
        // Each shape has a length of its own.
        var blocks = new float[across * down * 3 + (across > down ? 0 : 3)];
        for (var y = 0; y < down * Block; y += 2)
            for (var x = 0; x < across * Block; x += 2)
                for (var colour = 0; colour < 3; colour++)
                    blocks[(y / Block * across + x / Block) * 3 + colour] += picture.Rgba[(y * picture.Width + x) * 4 + colour] * 4f / (Block * Block);
        return blocks;
    }

    static Picture Small(Picture picture)
    {
        var small = new Picture(picture.Width / Smaller, picture.Height / Smaller);
        for (var y = 0; y < small.Height; y++)
            for (var x = 0; x < small.Width; x++)
                for (var colour = 0; colour < 4; colour++)
                {
                    var sum = 0;
                    for (var i = 0; i < Smaller * Smaller; i++)
                        sum += picture.Rgba[((y * Smaller + i / Smaller) * picture.Width + x * Smaller + i % Smaller) * 4 + colour];
                    small.Rgba[(y * small.Width + x) * 4 + colour] = (byte)(sum / (Smaller * Smaller));
                }
        return small;
    }
}
