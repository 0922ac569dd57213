/*
 * Paints the pictures of a reel machine: the symbols on its drums, the room behind it, the cabinet
 * with three windows, and a loose button. The public methods are independent of one another and
 * return a new canvas; they share only the measures above them, which tie the windows to the size
 * of the symbols. `PaintSymbols` walks the table, has each thing modelled, and lets `PaintSymbol`
 * draw it onto a felt patch.
 */
using Vantoria.Content.Art.Things;
using Vantoria.Content.Art.Toys;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The drums of the medal house with their cabinet.</summary>
internal static class ReelArt
{
    public const string Symbols = "reel_symbols", Room = "reel_room", Case = "reel_case";

    /// <summary>In design units: middle of the cabinet's windows, how far they are apart, and their size.</summary>
    public const float Left = -150, Middle = 28, Apart = 168, Width = 148, Height = 318;

    public const float SymbolWidth = 132, SymbolHeight = 106;

    /// <summary>What stands on each patch, and its colours.</summary>
    static readonly (int Patch, int Edge, Func<ModelMesh> Thing, float Size)[] symbols =
    [
        (0x3E3A86, 0x8C84E0, () => Parcels.Bell, .50f), (0xFFE9B0, 0xF0A83A, () => Parcels.Bell, .50f), (0xF8C8D4, 0xE0607E, () => Item(2570002), .95f),
        (0xFFD9A8, 0xD07A3A, () => Item(2550002), 1.0f), (0xC4E6FA, 0x4E9AD8, () => Item(1030001), .82f), (0xD2EEC0, 0x5AA84E, () => Item(2550003), .82f),
        (0xE4D8FA, 0x8E70D0, () => Item(2510002), .98f), (0xFFF6E4, 0xC8A878, () => Item(1020001), .98f),
    ];

    /// <summary>
    /// Names count from 1 and follow the order of the table, `symbol01` to `symbol08`, so moving a
    /// row renames its picture.
    /// </summary>
    public static (string Name, Canvas Picture, float Border)[] PaintSymbols() =>
        [.. symbols.Select((symbol, i) => ($"symbol{i + 1:00}", PaintSymbol(i, symbol.Patch, symbol.Edge, symbol.Thing(), symbol.Size), 0f))];

    static Canvas PaintSymbol(int number, int patch, int edge, ModelMesh thing, float size)
    {
        const float w = SymbolWidth, h = SymbolHeight;
        var canvas = new Canvas(-w / 2, -h / 2, w / 2, h / 2, 2);
        var shape = Shape.Box(0, 0, w - 8, h - 8, 16);
        canvas.Felt(shape, edge, edge, rim: 5).Felt(shape.Grown(-6), patch, patch, rim: 4, along: p => p.X + p.Y, inset: 5);
        // Only the first symbol shines. It shares its bell with the second, and patch and glow
        // tell them apart.
        if (number == 0)
            canvas.Glow(0, 0, 60, 52, 0xC8C0FF, .7f);
        var toy = new ToyPicture().Add(thing, Matrix4x4.CreateFromQuaternion(Maths.Euler(0, 74, 0) * Maths.Euler(10, 0, 6)));
        var middle = (toy.Low + toy.High) / 2;
        // Of the patch, so that all look equally large.
        var half = Max((toy.High - toy.Low).Y, (toy.High - toy.Low).X * .82f) / 2 / .78f;
        // The section has the shape of the patch, so nothing is stretched. A thing 2 high and 1
        // wide gives half = 2 / 2 / .78, about 1.28, and fills 78% of the height; one 3 wide and 1
        // high is ruled by its width and fills about 76% of that.
        var drawn = toy.Draw(middle - new Vector2(half * w / h, half), middle + new Vector2(half * w / h, half), (int)(2 * w), (int)(2 * h), 3);
        return canvas.Lay(drawn, 0, 0, w, h);
    }

    static ModelMesh Item(int item)
    {
        var model = new Model(null, 2400);
        Thing.Of(item)(model);
        return model.Build();
    }

    public static Canvas PaintRoom()
    {
        var room = new Canvas(-560, -310, 560, 310, 1.2f);
        room.Fade(Shape.Box(0, 0, 1130, 640), 0x2F6B52, 0x173C34);
        // Quilted wall with buttons.
        for (var row = -3; row <= 4; row++)
            for (var column = -8; column <= 8; column++)
            {
                // Odd rows are shifted by half a column, and `row & 1` is 1 for negative odd rows
                // too, where `%` would give -1. The two seams drawn from a button therefore end at
                // buttons of the next row, which then cover the seam ends.
                float x = column * 92 + (row & 1) * 46, y = row * 80 + 20;
                room.Fill(Shape.Line(x, y, x + 46, y + 80, 1.2f, 1.2f), 0x0F2E28, .5f, 2).Fill(Shape.Line(x, y, x - 46, y + 80, 1.2f, 1.2f), 0x0F2E28, .5f, 2);
                room.Brass(Shape.Circle(x, y, 5), 0xD8A848);
            }
        room.Glow(ReelArt.Left, 60, 620, 420, 0xFFE0A0, .28f).Glow(420, 210, 260, 260, 0xFFD890, .45f);
        var table = Shape.Box(0, -300, 1130, 130, 0);
        return room.Wood(Shape.Box(0, -228, 1130, 22, 4), 0x9A5E3C, shadow: 10).Felt(table, 0x3E9A6E, 0x2A7456, rim: 0);
    }

    public static Canvas PaintCase()
    {
        const float bottom = -236, top = 268;
        var box = new Canvas(-330, -280, 330, 310, 1.6f);
        // Windows 0, 1 and 2 have their middles at x = -168, 0 and 168.
        Shape Hole(int i) => Shape.Box((i - 1) * Apart, Middle, Width, Height, 26);
        var holes = Hole(0) | Hole(1) | Hole(2);
        var body = Shape.Box(0, (top + bottom) / 2, 600, top - bottom, 46);
        // The shadow is left out behind the windows, which reach 242 to each side and fit into the
        // box of 260, so it cannot darken the openings.
        box.Shadow(body - Shape.Box(0, Middle, 520, 400, 30), 0, -14, 22, .5f);
        // The drums are round: they lie in shadow where they turn away.
        for (var i = 0; i < 3; i++)
            box.Fill(Hole(i), (p, distance) =>
            {
                // 0 at the middle of the window, 1 at its upper and lower edge. The shade is
                // almost clear in the centre, about .42 at the sides, where only the second term
                // counts, and is capped at .95 at top and bottom.
                var away = Abs(p.Y - Middle) / (Height / 2);
                return Canvas.Rgb(0x2B1830, Math.Clamp(Pow(away, 3.2f) * .78f + Exp(distance / 7) * .42f, 0, .95f));
            });
        // The windows are cut out of wood and felt, so the drums stay visible through them.
        box.Wood(body - holes, 0xB8683E, rim: 12, ink: 4);
        box.Felt(Shape.Box(0, Middle, 3 * Apart + 18, Height + 46, 34) - holes, 0xC8455E, 0x9E2F4C, rim: 6, along: p => p.X + p.Y, inset: 8);
        // Windows are 20 apart, so two brass rims of 8 leave 4 of felt between them.
        for (var i = 0; i < 3; i++)
            box.Brass(Hole(i).Grown(8) - Hole(i), ink: 2);
        // A garland of buttons over the top.
        int[] colors = [0xF2B840, 0x4EA0D8, 0xE8607E, 0x6AC08A, 0xFFF0D0];
        for (var i = -7; i <= 7; i++)
        {
            // The cosine moves on by 75 degrees a button, so the garland waves between about 222
            // and 246. In the colour index, the + 10 keeps the remainder from being negative: i =
            // -7 gives 3.
            float x = i * 38, y = top - 34 - 12 * Cos(i * PI / 2.4f);
            box.Felt(Shape.Circle(x, y, 14), colors[(i + 10) % 5], colors[(i + 10) % 5], rim: 4, shadow: 4, ink: 2);
            foreach (var (u, v) in (ReadOnlySpan<(float, float)>)[(-4, -4), (4, -4), (-4, 4), (4, 4)])
                box.Fill(Shape.Circle(x + u, y + v, 2), Canvas.Ink, .8f);
        }
        // The plate that takes the medals.
        var plate = Shape.Box(0, bottom + 46, 430, 52, 22);
        return box.Felt(plate, 0x3A2440, 0x4E3052, rim: 0, ink: 3).Brass(plate.Grown(6) - plate, ink: 2);
    }

    /// <summary>A button as it flies out of the cabinet.</summary>
    public static Canvas PaintButton()
    {
        var button = new Canvas(-20, -20, 20, 20, 3).Felt(Shape.Circle(0, 0, 17), 0xFFFFFF, 0xE0D8E4, rim: 5, ink: 2)
            .Fill(Shape.Circle(0, 0, 11).Outline(1), 0x6A5060, .35f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-4, -4), (4, -4), (-4, 4), (4, 4)])
            button.Fill(Shape.Circle(x, y, 2.2f), Canvas.Ink, .85f);
        return button;
    }
}
