/*
 * Draws gimmicks side by side onto one sheet, gimmicks.png. Run picks the rows, has Build pose
 * each scene to learn its width, and takes one scale from the widest row so that sizes can be
 * compared across the sheet. It then goes down the rows, where Draw lays each scene on its floor
 * and the words and titles go beneath. Places are in units until they are multiplied by the scale;
 * heights on the sheet count upwards from its lower edge, while single pixels are addressed from
 * the top.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Gimmicks straight from their recipes, at one scale, in each of their moments.</summary>
internal static class GimmickPictures
{
    /// <summary>The places of all figures at one moment.</summary>
    sealed record Scene(string Words, params (string Gimmick, string Moment, float At)[] Parts);

    /// <summary>
    /// In pixels. The height of the sheet isn't fixed, as it follows from the rows and the scale.
    /// </summary>
    const int Width = 2000;

    /// <summary>In units: beside each scene, below its floor, and for the words.</summary>
    const float Gap = .28f, Floor = .55f, Words = 1.15f;

    /// <summary>Of a row, in units.</summary>
    const float Highest = 7;

    /// <summary>
    /// Height is the room above the floor of a row, in units, and isn't measured, so a taller
    /// gimmick needs a larger number here. Titles are what the names given to Run are compared
    /// with.
    /// </summary>
    static readonly (float Height, (string Title, Scene[] Scenes)[] Row)[] rows =
    [
        (5.0f, [("Numbered Lanterns",
            [
                Lanterns("dark", "dark", "dark", "dark"), Lanterns("one, two …", "lit", "lit", "dark"), Lanterns("in order", "lit", "lit", "lit"),
                Lanterns("wrong one", "out", "out", "out"),
            ]), Alone("Night Watchman")]),
        (3.5f, [Alone("Ore Train")]),
        (6.0f, [Alone("Stamp Hammer"), Alone("Bell Beam"), Alone("Hanging Kettle")]),
        (7.0f, [Alone("Greasy Pole"), Alone("Lantern Fly 2"), Alone("Lock Gate"), Alone("Bell Jar")]),
        (5.0f, [("Comb Door and Lever",
            [
                new("shut", ("Comb Lever", "off", -2.5f), ("Comb Door", "shut", 0)), new("folds", ("Comb Lever", "moves", -2.5f),
                    ("Comb Door", "folds", 0)),
                new("open", ("Comb Lever", "on", -2.5f), ("Comb Door", "open", 0)),
            ]), Alone("Weather Vane"), Alone("Money Box")]),
        (6.0f, [Alone("Wax Lift"), Alone("Cell"), Alone("Far Cell"), Alone("Sliding Crate")]),
        (7.0f, [Alone("Crane Load"), Alone("Hushed Bell")]),
        (3.0f, [Alone("Crate"), Alone("Sleeping Crab"), Alone("Mushroom Ring"), Alone("Boat")]),
        (6.6f, [Alone("Old Stone"), Alone("Glass Jelly"), Alone("Coat Rack"), Alone("Lamp Beam")]),
    ];

    /// <summary>
    /// Without names the whole table is shown. A name that is no title in the table is taken for a
    /// gimmick and goes to Alone.
    /// </summary>
    public static int Run(string folder, string[] names)
    {
        var letters = new Letters(File.ReadAllBytes(Path.Combine(ContentBuild.FindFolder(), "Fonts", "Rounded-Bold.ttf")));
        Directory.CreateDirectory(folder);
        // Rows that lose all their parts drop out, so they take no height: "Crate" and "Cell"
        // leave two rows, of 6 and 3 units.
        var shown = rows.Select(row => (row.Height, Row: row.Row.Where(part => names.Length == 0 || names.Contains(part.Title)).ToArray()))
            .Where(row => row.Row.Length > 0).ToArray();
        // Those of the planets have no place on the sheet of all: they are shown when they are named.
        var others = names.Except(shown.SelectMany(row => row.Row.Select(part => part.Title))).Select(Alone).ToArray();
        // They share one further row at the bottom, whose height has to be measured since the
        // table has none for it.
        if (others.Length > 0)
            shown = [.. shown, (HeightOf(others), others)];
        // Rows are built in parallel but must keep their order, because drawn[r] is paired with
        // shown[r] below.
        var drawn = shown.AsParallel().AsOrdered().Select(row => row.Row.Select(part => part.Scenes.Select(Build).ToArray()).ToArray()).ToArray();
        // Each part counts one gap besides its scenes, and the scale adds one more for the edge.
        // Scenes of 19.44 units in a single part make 19.72, then 20, so a unit is 100 pixels.
        var widest = drawn.Max(row => row.Sum(part => part.Sum(scene => scene.Wide) + Gap));
        var scale = Width / (widest + Gap);
        var sheet = new Canvas(0, 0, Width, shown.Sum(row => row.Height + Floor + Words) * scale, 1);
        sheet.Fill(Shape.Box(sheet.Width / 2f, sheet.Height / 2f, sheet.Width, sheet.Height), 0xEED9B4);
        // Upper edge of the current row; it sinks by the full height of a row at the end of each
        // round.
        float top = sheet.Height;
        for (var r = 0; r < shown.Length; r++)
        {
            var floor = top - shown[r].Height * scale;
            // The ground reaches from .08 units above the floor line to .47 below it, so figures
            // stand on it and not at its edge. The band for the words starts at .44 below and is
            // painted second, which leaves no slit between them.
            sheet.Fill(Shape.Box(Width / 2f, floor - Floor * scale * .35f, Width, Floor * scale), 0xDDAE74);
            sheet.Fill(Shape.Box(Width / 2f, floor - (Floor + Words) * scale * .5f - Floor * scale * .3f, Width, Words * scale), 0xB97C4A);
            // What the scenes leave free is shared among the parts, with half a share at either
            // end. At 20 units with 14 of scenes in three parts, each share is 2 and the first
            // scene starts at 1.
            var free = (Width / scale - drawn[r].Sum(part => part.Sum(scene => scene.Wide))) / drawn[r].Length;
            var left = free / 2;
            for (var p = 0; p < drawn[r].Length; p++)
            {
                // Kept so that the title can be centred under all scenes of its part.
                var begin = left;
                for (var s = 0; s < drawn[r][p].Length; s++)
                {
                    var (picture, wide, aside, sheers) = drawn[r][p][s];
                    Draw(sheet, picture, sheers, left, floor, wide, aside, shown[r].Height, scale);
                    CastPictures.Write(sheet, letters, shown[r].Row[p].Scenes[s].Words, (left + wide / 2) * scale, floor - Floor * scale - 20, 17);
                    left += wide;
                }
                CastPictures.Write(sheet, letters, shown[r].Row[p].Title, (begin + left) / 2 * scale, floor - Floor * scale - 46, 25);
                left += free;
            }
            top -= (shown[r].Height + Floor + Words) * scale;
        }
        CastPictures.Save(Path.Combine(folder, "gimmicks.png"), sheet);
        return 0;
    }

    /// <summary>Ropes that end out of sight don't count.</summary>
    static float HeightOf((string Title, Scene[] Scenes)[] row) =>
        Math.Min(row.Max(part => part.Scenes.Max(scene => Build(scene).Picture.High.Y)) + Gap, Highest);

    /// <summary>
    /// One scene for each moment of the gimmick, with the moment's name as its words.
    /// </summary>
    static (string, Scene[]) Alone(string gimmick) =>
        (gimmick, [.. Gimmicks.Make(gimmick).Moments.Select(moment => new Scene(moment.Name, (gimmick, moment.Name, 0)))]);

    /// <summary>
    /// The moments belong to Lantern 1, 2, 3 in turn, which stand at 0, 1.45 and 2.9.
    /// </summary>
    static Scene Lanterns(string words, params string[] moments) =>
        new(words, [.. moments.Select((moment, i) => ($"Lantern {i + 1}", moment, i * 1.45f))]);

    /// <summary>
    /// Poses all parts of a scene in one picture. Wide includes a gap on both sides, and Aside is
    /// where the left edge lies in the scene's own units: a scene from -1 to 1.5 gives 3.06 and
    /// -1.28.
    /// </summary>
    static (ToyPicture Picture, float Wide, float Aside, (Sheer Sheer, Vector2 At)[] Sheers) Build(Scene scene)
    {
        var picture = new ToyPicture();
        var sheers = new List<(Sheer, Vector2)>();
        foreach (var (name, words, at) in scene.Parts)
        {
            var gimmick = Gimmicks.Make(name);
            // The words must match the name of a moment exactly, since nothing catches a miss
            // here.
            var moment = gimmick.Moments.Find(other => other.Name == words)!;
            var pose = gimmick.Pose(moment);
            // The turn comes before the shift, so At moves a gimmick along z whatever its swing.
            // Seen from the side, z is what runs across the picture, hence node.Z as the x of a
            // sheer.
            var place = Matrix4x4.CreateFromQuaternion(Maths.Euler(0, 90 - gimmick.Swing, 0)) * Matrix4x4.CreateTranslation(0, 0, at);
            picture.Add(gimmick.M.Build(), pose, place, moment.Face);
            // M22 tells how much of a node's height is still upright in this pose. A sheer whose
            // node is shrunk below half, or tipped by more than 60 degrees, is left out.
            foreach (var sheer in gimmick.Sheers)
                if (pose[sheer.Node].M22 > .5f)
                {
                    var node = (pose[sheer.Node] * place).Translation;
                    sheers.Add((sheer, new(node.Z, node.Y)));
                }
        }
        // Sheers with a softness of 20 or more may spill over the edge; counting them would push
        // the scenes apart.
        float low = picture.Low.X, high = picture.High.X;
        foreach (var (sheer, at) in sheers.Where(sheer => sheer.Item1.Softness < 20))
            (low, high) = (Math.Min(low, at.X + sheer.Low.X), Math.Max(high, at.X + sheer.High.X));
        return (picture, high - low + Gap * 2, low - Gap, [.. sheers]);
    }

    /// <summary>
    /// Paints from back to front: the shadow straight onto the sheet, then the sheers behind, the
    /// toys and the sheers in front.
    /// </summary>
    static void Draw(Canvas sheet, ToyPicture picture, (Sheer Sheer, Vector2 At)[] sheers, float left, float floor, float wide, float aside,
        float height, float scale)
    {
        int wpx = (int)(wide * scale), hpx = (int)((height + Floor) * scale);
        // In hundredths, as are light and glass.
        var cell = new Canvas(aside * 100, -Floor * 100, (aside + wide) * 100, height * 100, scale / 100);
        sheet.Fill(Shape.Oval((left + wide / 2) * scale, floor - 3, wide * scale * .36f, 7), 0x5A3040, .3f, 9);
        foreach (var (sheer, at) in sheers.Where(sheer => !sheer.Sheer.InFront))
            sheer.Paint(cell, at.X * 100, at.Y * 100);
        var toys = picture.Draw(new(aside, -Floor), new(aside + wide, height), wpx, hpx, 2, 2);
        var front = new Canvas(aside * 100, -Floor * 100, (aside + wide) * 100, height * 100, scale / 100);
        foreach (var (sheer, at) in sheers.Where(sheer => sheer.Sheer.InFront))
            sheer.Paint(front, at.X * 100, at.Y * 100);
        // The upper left pixel of the scene, counted from the top of the sheet. With a sheet of
        // 670, a floor at 170 and 5 units of 100 pixels, y0 is 0.
        int x0 = (int)(left * scale), y0 = (int)(sheet.Height - floor - height * scale);
        for (var y = 0; y < hpx; y++)
            for (var x = 0; x < wpx; x++)
                foreach (var layer in (ReadOnlySpan<Canvas>)[cell, toys, front])
                {
                    // Sizes are rounded separately, so a layer can be smaller than the loop, and a
                    // scene can reach past the sheet.
                    if (x >= layer.Width || y >= layer.Height || x0 + x < 0 || x0 + x >= sheet.Width || y0 + y < 0 || y0 + y >= sheet.Height)
                        continue;
                    var over = layer[x, y];
                    ref var under = ref sheet[x0 + x, y0 + y];
                    // Colours in the layers are taken as already multiplied by their opacity W: at
                    // .25 the pixel is added as it is and three quarters of what lies under it
                    // remain.
                    under = over + under * (1 - over.W);
                }
    }
}
