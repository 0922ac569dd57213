/*
 * Draws creatures from their recipes into up to three sheets. Run gathers them by name and parts
 * them by height: the small ones get a cell each in hush.png and a black shape in hush shapes.png,
 * the large ones stand in one row in hush large.png. A sheet without creatures isn't written.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>
/// The Hush that learned tricks or only visits, and boats, or any that are named, straight from the recipes: in colour, as black shapes, and the
/// large ones beside a companion.
/// </summary>
internal static class HushPictures
{
    /// <summary>
    /// In pixels, save PerRow. Width is that of a full row of cells, and the row of large ones is
    /// fitted to it too.
    /// </summary>
    const int Cell = 250, High = 345, Label = 32, PerRow = 8, ShapeSide = 125, Width = Cell * PerRow;

    /// <summary>Taller than this they are shown at their true size only.</summary>
    const float Large = 4;

    /// <summary>
    /// Names are compared in their spaced form. An unknown one throws before anything is written.
    /// </summary>
    public static int Run(string folder, string[] names)
    {
        var letters = new Letters(File.ReadAllBytes(Path.Combine(ContentBuild.FindFolder(), "Fonts", "Rounded-Bold.ttf")));
        KeyValuePair<string, Kind>[] all = [.. Hush.Tricky.Concat(Hush.Visiting)
            .Concat(Boats.All.Concat(Giants.All).Concat(HouseGuests.All).Select(seen => KeyValuePair.Create(seen.Name, seen.Kind)))
            .Concat(Hush.OtherCostumes.Select((look, i) => KeyValuePair.Create($"{Hush.Troupe}{i + 2}", look)))];
        if (names.Length > 0)
        {
            // Others and pets are shown only when named. A pet's key is put together like that of
            // a bundle, "P_BlueCat", so that Spaced turns it into "Blue Cat" again.
            all = [.. all.Concat(Hush.Others).Concat(World.Pets.All.Select(pet => KeyValuePair.Create($"P_{pet.Name.En.Replace(" ", "")}", Friends.Of(pet.Name.En))))
                .Where(kind => names.Contains(Spaced(kind.Key)))];
            if (names.Except(all.Select(kind => Spaced(kind.Key))).FirstOrDefault() is { } unknown)
                throw new KeyNotFoundException($"No enemy is called {unknown}");
        }
        // What floats stays with the small ones, however tall it is.
        var small = Array.FindAll(all, kind => kind.Value.Height < Large || kind.Value.Air > 0);
        var large = all.Except(small).ToArray();
        // Up to eight fit into a single row, which leaves room to draw them at twice the size.
        var zoom = small.Length > PerRow ? 1 : 2;
        var figures = new Canvas[small.Length];
        var shapes = new Canvas[small.Length];
        Parallel.For(0, small.Length, i =>
        {
            // Half the width of a cell, in units. The height follows from the shape of the cell,
            // 2.64 * 345 / 250 = 3.64, so nothing is stretched.
            const float half = 1.32f, low = -.2f;
            var figure = Portrait.Creature(small[i].Value);
            // Centres the figure, but by half a unit at most: one from -1 to 2.4 is shifted by .5
            // and not by .7.
            var aside = Math.Clamp((figure.Low.X + figure.High.X) / 2, -.5f, .5f);
            figures[i] = figure.Draw(new(aside - half, low),
                new(aside + half, low + half * 2 * High / Cell), Cell * zoom, High * zoom, 2.2f * zoom, 2);
            shapes[i] = figure.Draw(new(aside - 1.7f, low), new(aside + 1.7f, low + 3.4f), ShapeSide, ShapeSide, 0, 2);
        });
        Directory.CreateDirectory(folder);
        if (small.Length > 0)
        {
            CastPictures.Save(Path.Combine(folder, "hush.png"), CastPictures.Sheet(figures, Cell * zoom, High * zoom, Label * zoom,
                (canvas, i, x, y) => CastPictures.Write(canvas, letters, Spaced(small[i].Key), x, y, 21 * zoom),
                perRow: Math.Min(PerRow, small.Length)));
            CastPictures.Save(Path.Combine(folder, "hush shapes.png"), CastPictures.Sheet(shapes, ShapeSide, ShapeSide, 0, null, isShape: true,
                perRow: Math.Min(PerRow * 2, small.Length)));
        }
        if (large.Length == 0)
            return 0;

        // All on one floor, as far apart as they need.
        var place = 1.3f;
        var row = Portrait.Figure(Art.Figures.Trades.Of("Tam"), place: Portrait.Placed(place));
        place += 1.1f;
        var marks = new List<(float At, string Name)> { (1.3f, "Tam") };
        foreach (var (name, kind) in large)
        {
            var alone = Portrait.Creature(kind);
            // Moves on by what the figure reaches to its left, so that its edge and not its middle
            // meets the last one. From 2.4, a figure from -1.5 to 2 stands at 3.9 and the next
            // begins at 6.25.
            place -= alone.Low.X;
            Portrait.Creature(kind, Portrait.Placed(place), row);
            marks.Add((place, Spaced(name)));
            place += alone.High.X + .35f;
        }
        // The last place is the full width in units. The view starts .2 below the floor, which
        // leaves .3 above the highest head.
        var scale = Width / place;
        var high = (int)((row.High.Y + .5f) * scale);
        var picture = row.Draw(new(0, -.2f), new(place, high / scale - .2f), Width, high, 2.4f, 2);
        CastPictures.Save(Path.Combine(folder, "hush large.png"), CastPictures.Sheet([picture], Width, high, Label, (canvas, _, _, y) =>
        {
            foreach (var (at, name) in marks)
                CastPictures.Write(canvas, letters, name, at * scale, y, 21);
        }, perRow: 1));
        return 0;
    }

    /// <summary>The name of a bundle in words.</summary>
    static string Spaced(string bundle) =>
        string.Concat(bundle[2..].Select((letter, i) => i > 0 && char.IsUpper(letter) ? " " + letter : $"{letter}"));
}
