using Vantoria.Content.Sound;

namespace Vantoria.Content.Preview;

/// <summary>A film of a draw: large pictures of some moments, and a strip of many.</summary>
internal static class DrawPictures
{
    const int Columns = 6, Small = 384;

    /// <summary>Seconds after the player's tap.</summary>
    static readonly float[] moments =
    [
        0, .3f, .6f, .78f, 1.05f, 1.3f, 2, 3, 3.25f, 4.6f, 5.3f, 5.5f, 5.65f, 5.8f, 6.1f, 6.7f, 7.5f, 8.25f, 9.2f, 9.9f, 10.15f, 10.7f, 11.9f, 13.7f,
        15.7f, 16.3f, 19.25f, 20.3f, 21.3f, 22,
    ];

    /// <param name="tapAt">When the player has seen enough of the turning; 0 never.</param>
    /// <param name="wanted">Times of large pictures; none makes the strip and what is heard with it.</param>
    public static int Run(string contentFolder, string outFolder, bool isUpright, float tapAt, float[] wanted)
    {
        var (width, height) = isUpright ? (720, 1280) : (1280, 720);
        var options = TemplatePictures.Options;
        (options.IsFilmed, options.FrameTime) = (true, 1 / 40f);
        Host.Start(options);
        try
        {
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            var trial = DrawTrial.Begin(contentFolder, outFolder, width, height);
            var isStrip = wanted.Length == 0;
            var film = new Film(trial.Cameras, isStrip ? new(Small * width / 1280, Small * height / 1280) : new(width, height));
            var times = isStrip ? moments : wanted;
            var taken = new List<Picture>();
            foreach (var time in times)
            {
                if (tapAt > 0 && time > tapAt)
                {
                    film.Take(() => trial.Passed, tapAt);
                    trial.OpenAll();
                    tapAt = 0;
                }
                taken.Add(film.Take(() => trial.Passed, time));
                if (!isStrip)
                    File.WriteAllBytes(Path.Combine(outFolder, "look", $"draw {(isUpright ? "upright " : "")}{time:0.00}.jpg"), taken[^1].ToJpeg(88));
            }
            if (isStrip)
            {
                File.WriteAllBytes(Path.Combine(outFolder, "look", isUpright ? "draw upright.jpg" : "draw.jpg"), Film.Strip(taken, Columns).ToJpeg(86));
                var sounds = Repertoire.All().ToDictionary(sound => sound.Name);
                Listening.WriteWave(Path.Combine(outFolder, "look", "draw.wav"),
                    Mixing.Mix([.. trial.Heard.Select(one => sounds[one.Name].Render().Later(one.Time))]));
            }
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }
}
