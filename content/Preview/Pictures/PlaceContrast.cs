/*
 * Rates how clearly figures can be told from the scenery, and reports it as text and as the sheet
 * places.png. Run goes through the packed places and has Look set up each wave with party, enemies
 * and gimmicks. Look takes one picture with everything, one without the figures and one of each
 * figure by itself; Contrast finds the outline in the last and compares colours from the first two
 * along it. The results gather in a list of Seen, from which Run prints the weakest figures and
 * picks the weakest wave of each place. Time stands still throughout, so that the pictures match
 * pixel by pixel.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Scenery;
using Vantoria.Game.Core.Enums;
using Layers = Vantoria.Engine.Layers;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>
/// Measures how well figures and gimmicks stand out from the background in all packed places: the weakest wave of each on one sheet, the weakest
/// place first.
/// </summary>
internal static class PlaceContrast
{
    const int Wide = 640, High = 360, Shown = 2, PerRow = 8, Label = 22;

    /// <summary>Layers for this picture only: of the measured object, and of all other units.</summary>
    const int Alone = 6, Others = 7;

    /// <summary>Number of pixels on both sides of an outline whose colours are compared, and width of the outline between them.</summary>
    const int Probe = 5, Line = 2;

    /// <summary>Colours nearer to each other than this are not told apart at a glance.</summary>
    const float Clear = 12;

    /// <summary>A unit of each colour.</summary>
    static readonly string[] party = ["Tam", "Ember", "Brisa", "Pell"];

    /// <summary>
    /// One measured figure in one wave. Picture shows the whole wave, so the figures of a wave
    /// share the same canvas.
    /// </summary>
    sealed record Seen(string Place, int Wave, string Who, float Contrast, Canvas Picture);

    public static int Run(string outFolder, string? only, BattleRankType rank)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var toys = new PackedToys(outFolder);
        var seen = new List<Seen>();
        Host.Start(new() { Window = true, Width = 640, Height = 360, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            // Each figure is drawn once more by itself, in the same pose.
            Time.Scale = 0;
            // Stages that share area and place are measured once, with the first of them standing
            // for the rest. Grouping by area lets each bundle be opened a single time.
            foreach (var area in Stages.Everywhere.DistinctBy(stage => (stage.Area, stage.Place)).GroupBy(stage => stage.Area))
            {
                var bundle = Bundle.OpenFile(Path.Combine(outFolder, PatchList.Folder, AreaSteps.BundleName(area.Key) + ".csv"))!;
                foreach (var stage in area.Where(stage => only == null || stage.Layout.StartsWith(only, StringComparison.Ordinal)))
                {
                    var place = Objects.Instantiate(bundle.Load<Template>("WaveStage" + stage.Layout))!;
                    place.Get<QorWaveStage>()!.SetBattleRank(rank);
                    place.Get<QorWaveStage>()!.bgManager!.ChangeBGMaterial(QorBGManager.BGMaterialType.TypeA, rank);
                    // Look runs lazily; AddRange pulls it to its end, including its own clearing
                    // up, before the place is destroyed below.
                    for (var wave = 1; wave <= stage.Waves.Length; wave++)
                        seen.AddRange(Look(place, stage, wave, toys));
                    Objects.DestroyNow(place);
                }
            }
        }
        finally
        {
            Host.Stop();
        }

        // Groups by the part of the layout name before the first hyphen, together with the figure.
        // Each line gives the lowest contrast of the group and up to four of its weakest waves.
        foreach (var who in seen.GroupBy(one => (one.Place.Split('-')[0], one.Who)).OrderBy(who => who.Min(one => one.Contrast)))
            Console.WriteLine(
                $"{who.Min(one => one.Contrast),5:0.0}  {who.Key.Who}, {string.Join(' ',
                    who.OrderBy(one => one.Contrast).Take(4).Select(one => $"{one.Place}/{one.Wave}"))}");
        // Average needs at least one entry, so "only" has to match the start of a layout that has
        // visible figures.
        Console.WriteLine(
            $"{seen.Count} looked at, {seen.Count(one => one.Contrast < Clear)} below {Clear}; on average {seen.Average(one => one.Contrast):0.0}");
        var letters = new Letters(File.ReadAllBytes(Path.Combine(ContentBuild.FindFolder(), "Fonts", "Rounded-Bold.ttf")));
        Seen[] worst = [.. seen.GroupBy(one => one.Place).Select(place => place.MinBy(one => one.Contrast)!).OrderBy(one => one.Contrast)];
        Directory.CreateDirectory(Path.Combine(outFolder, "look"));
        CastPictures.Save(Path.Combine(outFolder, "look", "places.png"), CastPictures.Sheet([.. worst.Select(one => one.Picture)],
            Wide / Shown, High / Shown, Label,
            (canvas, i, x, y) => CastPictures.Write(canvas, letters, $"{worst[i].Place}/{worst[i].Wave} {worst[i].Who} {worst[i].Contrast:0}", x, y,
                17), perRow: Math.Min(PerRow, worst.Length)));
        return 0;
    }

    static IEnumerable<Seen> Look(SceneObject place, StageDef stage, int wave, PackedToys toys)
    {
        var middle = place.Transform.Find("Wave" + wave)!;
        PlacePictures.GoTo(place, middle.Position.Z);
        var cast = new SceneObject("Cast").At(0, 0, middle.Position.Z);
        var figures = new List<(string Name, SceneObject Object)>();
        // The party stands in a row at z = -8.6, -7, -5.4 and -3.8 from the middle of the wave, at
        // the height that belongs to the kind of place.
        for (var i = 0; i < party.Length; i++)
            figures.Add((party[i], toys.Put(party[i], cast.Child("Spot").At(0, PlaceKind.Of(stage).Stand, -8.6f + i * 1.6f).Transform)));
        foreach (var (i, pop) in stage.Waves[wave - 1].Index())
        {
            // Takes the first choice of each position. An empty one is skipped but still counts,
            // so the enemy behind it keeps its own number: index 2 belongs to Enemy3.
            if (pop?.Choices[0].Enemy is not { } enemy)
                continue;
            var spot = cast.Child("Spot").At(0, 0, middle.Find($"Enemy{i + 1}")!.LocalPosition.Z).Turned(0, 180, 0);
            // Scale is in percent: 150 makes the figure one and a half times as large.
            spot.Transform.LocalScale = new(enemy.Scale / 100f);
            figures.Add((enemy.Name.En, toys.Put(enemy.Name.En, spot.Transform)));
        }
        figures.AddRange(middle.Object.GetAllBelow<QorGimmickBattleController2>().Select(gimmick => (gimmick.Object.Name, gimmick.Object)));

        RenderTexture all = new(Wide, High), behind = new(Wide, High), alone = new(Wide, High);
        // The first camera sees every layer, the second leaves out Alone and Others. The figures
        // must therefore be on Others before the frames are stepped, or they would count as
        // scenery.
        Camera[] once = [AddCamera(all, ~0), AddCamera(behind, ~Layers.Mask(Alone, Others))];
        foreach (var (_, figure) in figures)
            SetLayer(figure, Others);
        Host.StepFrame();
        Host.StepFrame();
        Picture whole = Picture.FromTexture(all), scenery = Picture.FromTexture(behind);
        var shown = Small(whole);
        // These two pictures are needed once per wave; without their cameras, the steps below no
        // longer draw them again for each figure.
        foreach (var camera in once)
            Objects.DestroyNow(camera);
        AddCamera(alone, Layers.Mask(Alone));
        foreach (var (name, figure) in figures)
        {
            // Exactly one figure is on Alone during the frame, and it goes back to Others before
            // the next one's turn. Otherwise the outlines of two figures would run together.
            SetLayer(figure, Alone);
            Host.StepFrame();
            if (Contrast(whole, scenery, Picture.FromTexture(alone)) is { } contrast)
                yield return new(stage.Layout, wave, name, contrast, shown);
            SetLayer(figure, Others);
        }
        Objects.DestroyNow(cast);
        foreach (var target in (ReadOnlySpan<RenderTexture>)[all, behind, alone])
            Objects.DestroyNow(target);

        Camera AddCamera(RenderTexture target, int mask)
        {
            var camera = PlacePictures.AddCamera(cast, target);
            camera.Mask = mask;
            return camera;
        }
    }

    static void SetLayer(SceneObject o, int layer)
    {
        foreach (var renderer in o.GetAllBelow<Renderer>(inactive: true))
            renderer.Object.Layer = layer;
    }

    /// <summary>
    /// Contrast along the outline without the feet: the value that a third of it doesn't reach. Null for a figure that isn't visible yet.
    /// </summary>
    static float? Contrast(Picture whole, Picture scenery, Picture alone)
    {
        var probes = new List<float>();
        for (var y = 0; y < High; y++)
        {
            // First and last painted pixel of the row. Both stay at -1 in an empty row, which then
            // fails the width test.
            int from = -1, to = -1;
            for (var x = 0; x < Wide; x++)
                if (IsPainted(x, y))
                    (from, to) = (from < 0 ? x : from, x);
            // More than 14 pixels, so that the samples from the left and right edges don't
            // overlap: they reach 6 pixels inwards from each side.
            if (to - from > 2 * (Probe + Line))
            {
                Compare(from, y, 1, 0);
                Compare(to, y, -1, 0);
            }
        }
        for (var x = 0; x < Wide; x++)
        {
            // Searches from the top down and never from below, which is how the feet stay out. The
            // pixel 7 further down must be painted as well, so that the samples lie within the
            // figure.
            var top = 0;
            while (top < High && !IsPainted(x, top))
                top++;
            if (top < High - Probe - Line && IsPainted(x, top + Probe + Line))
                Compare(x, top, 0, 1);
        }
        probes.Sort();
        // With 90 probes this is the value at index 30, so a few weak spots don't decide the
        // result. Fewer than 20 probes count as not visible.
        return probes.Count < 20 ? null : probes[probes.Count / 3];

        bool IsPainted(int x, int y) => alone.Rgba[(y * Wide + x) * 4 + 3] > 128;

        void Compare(int x, int y, int right, int down)
        {
            // Leaves out edges whose outer samples would fall off the picture. The inner ones need
            // no test, because the callers have already checked the depth.
            if (x - right * Probe is < 0 or >= Wide || y - down * Probe < 0)
                return;
            Vector3 inside = default, outside = default;
            for (var i = 0; i < Probe; i++)
            {
                // For a left edge at x = 100, the inside is read at 102 to 106 and the outside at
                // 95 to 99. The outside comes from the picture without figures, so a neighbour
                // standing there doesn't count.
                inside += Seen(whole, x + right * (Line + i), y + down * (Line + i));
                outside += Seen(scenery, x - right * (1 + i), y - down * (1 + i));
            }
            // Distance between the two mean colours, times 100: white against black gives about
            // 100, and Clear stands for a distance of .12.
            probes.Add((inside - outside).Length() / Probe * 100);
        }

        static Vector3 Seen(Picture picture, int x, int y)
        {
            var at = (y * Wide + x) * 4;
            return AsSeen(picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2]);
        }
    }

    /// <summary>Lightness and two opposites of hue; equal distances look equally large (Oklab).</summary>
    static Vector3 AsSeen(byte red, byte green, byte blue)
    {
        // The weights apply to linear light, so the bytes are first decoded with an exponent of
        // 2.2.
        float r = Lit(red), g = Lit(green), b = Lit(blue);
        float l = MathF.Cbrt(.4122f * r + .5363f * g + .0514f * b), m = MathF.Cbrt(.2119f * r + .6807f * g + .1074f * b),
            s = MathF.Cbrt(.0883f * r + .2817f * g + .6300f * b);
        return new(.2105f * l + .7936f * m - .0041f * s, 1.9780f * l - 2.4286f * m + .4506f * s, .0259f * l + .7828f * m - .8087f * s);

        static float Lit(byte value) => MathF.Pow(value / 255f, 2.2f);
    }

    static Canvas Small(Picture picture)
    {
        var canvas = new Canvas(0, 0, Wide / Shown, High / Shown, 1);
        for (var y = 0; y < High; y++)
            for (var x = 0; x < Wide; x++)
            {
                var at = (y * Wide + x) * 4;
                // Averages blocks of Shown by Shown pixels: with 2, each pixel adds a quarter of
                // its value, and the four alphas add up to 1. Wide and High must be divisible by
                // Shown, or the last pixels would land outside the canvas.
                canvas[x / Shown, y / Shown] += new Vector4(picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2],
                    255) / (255 * Shown * Shown);
            }
        return canvas;
    }
}
