using System.Diagnostics;
using Vantoria.Content.Art;
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Companions on shelves straight from their recipes, in colour and as black shapes.</summary>
internal static class CastPictures
{
    const int PerRow = 9, ShapeSide = 130;

    public static IEnumerable<string> Names => Units.All.Where(unit => unit.Look != null).Select(unit => unit.Name.En);

    public static int Run(string folder, string[] names)
    {
        const float halfWidth = 1.6f, height = halfWidth * 2 * 290 / 250;
        var watch = Stopwatch.StartNew();
        string[] all = [.. Names.Where(name => names.Length == 0 || names.Contains(name))];
        // A few are shown larger.
        var zoom = all.Length > 12 ? 1 : 2;
        int wide = 250 * zoom, high = 290 * zoom, label = 30 * zoom;
        var figures = new Canvas[all.Length];
        var shapes = new Canvas[all.Length];
        Parallel.For(0, all.Length, i =>
        {
            var figure = Portrait.Figure(Trades.Of(all[i]));
            // Figures that reach far to one side are moved to the middle.
            var aside = Math.Clamp((figure.Low.X + figure.High.X) / 2, -.8f, .8f);
            figures[i] = figure.Draw(new(aside - halfWidth, -.22f), new(aside + halfWidth, height - .22f), wide, high, 2.2f * zoom, 2);
            shapes[i] = figure.Draw(new(aside - 1.75f, -.2f), new(aside + 1.75f, 3.3f), ShapeSide, ShapeSide, 0, 2);
        });

        Directory.CreateDirectory(folder);
        var letters = new Letters(File.ReadAllBytes(Path.Combine(ContentBuild.FindFolder(), "Fonts", "Rounded-Bold.ttf")));
        Save(Path.Combine(folder, "cast.png"), Sheet(figures, wide, high, label,
            (canvas, i, x, y) => Write(canvas, letters, all[i], x, y, 21 * zoom)));
        Save(Path.Combine(folder, "cast shapes.png"), Sheet(shapes, ShapeSide, ShapeSide, 0, null, isShape: true));
        // Folding figures, beside their box.
        var folding = Array.ConvertAll([.. Names.Where(name => Trades.Of(name).Folds)], name =>
        {
            var trade = Trades.Of(name);
            var picture = Portrait.Figure(trade, place: Portrait.Placed(-.75f)).Add(Folded.Box(trade), Portrait.Placed(1.02f));
            return picture.Draw(new(-halfWidth - .3f, -.22f), new(halfWidth + .3f, height + .3f), 500, 580, 4, 2);
        });
        Save(Path.Combine(folder, "cast boxes.png"), Sheet(folding, 500, 580, 30, null));
        Console.WriteLine($"{all.Length} figures in {watch.Elapsed.TotalSeconds:0.0} s");
        return 0;
    }

    internal static Canvas Sheet(Canvas[] pictures, int wide, int high, int below, Action<Canvas, int, float, float>? label,
        bool isShape = false, int perRow = 0)
    {
        if (perRow == 0)
            perRow = Math.Min(pictures.Length switch { > 12 => PerRow, > 7 => 6, _ => 7 }, pictures.Length);
        var rows = (pictures.Length + perRow - 1) / perRow;
        var sheet = new Canvas(0, 0, perRow * wide, rows * (high + below), 1);
        sheet.Fill(Shape.Box(sheet.Width / 2f, sheet.Height / 2f, sheet.Width, sheet.Height), 0xEED9B4);
        for (var i = 0; i < pictures.Length; i++)
        {
            int left = i % perRow * wide, top = i / perRow * (high + below);
            if (!isShape)
            {
                // Feet stand a little behind the edge of the shelf.
                var edge = sheet.Height - top - high + high * .036f;
                sheet.Fill(Shape.Box(left + wide / 2f, edge + high * .014f, wide, high * .072f), 0xDDAE74);
                sheet.Fill(Shape.Box(left + wide / 2f, edge - below / 2f - high * .018f, wide, below + high * .036f), 0xB97C4A);
                sheet.Fill(Shape.Oval(left + wide / 2f, edge + high * .026f, wide * .24f, high * .018f), 0x5A3040, .34f, high * .016f);
            }
            for (var y = 0; y < high; y++)
                for (var x = 0; x < wide; x++)
                {
                    var over = pictures[i][x, y];
                    ref var under = ref sheet[left + x, top + y];
                    under = isShape ? Vector4.Lerp(under, Canvas.Rgb(0x4A2F3A), over.W) : over + under * (1 - over.W);
                }
            label?.Invoke(sheet, i, left + wide / 2f, sheet.Height - top - high - below + 7);
        }
        return sheet;
    }

    internal static void Write(Canvas canvas, Letters letters, string text, float x, float y, float size)
    {
        x -= letters.Width(text) * size / 2;
        foreach (var letter in text)
        {
            if (letter != ' ')
                canvas.Fill(letters.Shape(letter, x, y - 3, size), 0xFFF6E4);
            x += letters.Width(letter.ToString()) * size;
        }
    }

    internal static void Save(string path, Canvas canvas)
    {
        File.WriteAllBytes(path, canvas.ToPicture().ToPng());
        Console.WriteLine(path);
    }
}
