namespace Vantoria.Content.Preview.Pictures;

/// <summary>Takes pictures of several cameras at given times; nothing is drawn between them.</summary>
internal sealed class Film
{
    readonly Camera[] cameras;
    readonly RenderTexture target;

    public Film(Camera[] cameras, Vector2 size)
    {
        (this.cameras, target) = (cameras, new((int)size.X, (int)size.Y));
        foreach (var camera in cameras)
            camera.Target = target;
    }

    public Picture Take(Func<float> clock, float time)
    {
        // New letters are drawn into their sheets first, and figures look at a camera that runs.
        const float ahead = .08f;
        while (clock() < time)
        {
            foreach (var camera in cameras)
                camera.Enabled = clock() > time - ahead;
            Host.StepFrame();
        }
        foreach (var camera in cameras)
            camera.Enabled = true;
        Host.StepFrame();
        return Picture.FromTexture(target);
    }

    public static Picture Strip(List<Picture> pictures, int columns)
    {
        const int gap = 6;
        int width = pictures[0].Width + gap, height = pictures[0].Height + gap, rows = (pictures.Count + columns - 1) / columns;
        var all = new Picture(columns * width - gap, rows * height - gap);
        all.Rgba.AsSpan().Fill(255);
        for (var i = 0; i < pictures.Count; i++)
            for (var row = 0; row < pictures[i].Height; row++)
                pictures[i].Rgba.AsSpan(row * pictures[i].Width * 4, pictures[i].Width * 4)
                    .CopyTo(all.Rgba.AsSpan(((i / columns * height + row) * all.Width + i % columns * width) * 4));
        return all;
    }
}
