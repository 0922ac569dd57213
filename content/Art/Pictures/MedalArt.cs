/*
 * Paints the medal house's pictures and packs them into one atlas. Step hands AddTo to the
 * packing, AddTo collects what Pieces yields, and Pieces calls a painter for each sprite. The
 * painters start from New, which gives a fresh canvas with a margin at a common density, and then
 * draw on it in place, so later calls cover earlier ones. PaintCards and PaintReels reuse the same
 * painters for pictures outside the atlas. The size constants tie the sprites together: symbols
 * must fit the windows that Case cuts.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Sprites and models of the medal house: the drums with their cabinet, the cards, and the signs over its doors.</summary>
internal static class MedalArt
{
    /// <summary>The name of its atlas.</summary>
    public const string Name = "MedalHouse";

    /// <summary>In design units: middle of the cabinet's windows, how far they are apart, and their size.</summary>
    public const float Middle = 14, Apart = 160, Width = 146, Height = 296;

    /// <summary>
    /// Narrower than a window: 146 - 132 leaves 7 units free on either side.
    /// </summary>
    public const float SymbolWidth = 132, SymbolHeight = 106;

    /// <summary>
    /// Has to hold three windows: 2 * Apart + Width = 466 of the 560 units across.
    /// </summary>
    public const float CaseWidth = 560, CaseHeight = 420;

    /// <summary>Height of the plate that takes the medals.</summary>
    public const float PlateY = -169;

    public const float CardWidth = 96, CardHeight = 136;

    /// <summary>
    /// Pixels per design unit, and the empty units that New adds on each side for shadows and soft
    /// edges.
    /// </summary>
    const float Density = 2, Margin = 10;

    const int Ink = 0x4A2F3A, Red = 0xE0485A;

    /// <summary>The object on each symbol's patch, and its colours.</summary>
    static readonly (int Patch, int Edge, Func<ModelMesh> Thing)[] symbols =
    [
        (0x3E3A86, 0x8C84E0, () => Parcels.Bell), (0xFFE9B0, 0xF0A83A, () => Parcels.Bell), (0xF8C8D4, 0xE0607E, () => Item(2570002)),
        (0xFFD9A8, 0xD07A3A, () => Item(2550002)), (0xC4E6FA, 0x4E9AD8, () => Item(1030001)), (0xD2EEC0, 0x5AA84E, () => Item(2550003)),
        (0xE4D8FA, 0x8E70D0, () => Item(2510002)), (0xFFF6E4, 0xC8A878, () => Item(1020001)),
    ];

    public static PackStep Step => PackStep.Shipped(Name, ["Pictures/MedalArt", "Pictures/Parcels", "Pictures/IconAtlas"], AddTo);

    /// <summary>
    /// The scale of 1 / Density undoes the canvas density, so a sprite keeps its size in design
    /// units: a symbol's 304 pixels across count as 152, margins included.
    /// </summary>
    public static void AddTo(BundleWriter bundle) => UiAssets.AddAtlas(bundle, Name, 1 / Density, [.. Pieces()]);

    /// <summary>
    /// Runs lazily, painting each piece as the caller asks for it. The names are the keys of the
    /// sprites in the atlas.
    /// </summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Pieces()
    {
        // Names count from 1 and indices from 0: symbols[0] becomes "symbol01".
        for (var i = 0; i < symbols.Length; i++)
            yield return ($"symbol{i + 1:00}", PaintSymbol(i), 0);
        // Overlays of a symbol: it blinks, and gold thread frames winning ones.
        var patch = Shape.Box(0, 0, SymbolWidth - 8, SymbolHeight - 8, 16);
        // The overlays use the same box as the cloth in PaintSymbol; if one changes, the other
        // must follow, or light and frame no longer sit on the symbol's edge.
        yield return ("symbol_light", New(SymbolWidth, SymbolHeight).Fill(patch, 0xFFFFFF), 0);
        // Painted from the widest outline to the narrowest, so that each leaves a rim of the one
        // before: a soft glow, then red, then gold.
        yield return ("symbol_frame", New(SymbolWidth, SymbolHeight).Fill(patch.Outline(9), 0xFFB030, .8f, 6).Fill(patch.Outline(5), 0xE8483F)
            .Fill(patch.Outline(3), 0xFFD84A), 0);
        yield return ("case", Case(), 0);
        yield return ("lever", Lever(), 0);
        // One fold of the curtain that falls for free spins; the next joins it.
        var fold = Shape.Box(0, 60, 200, 400) | Shape.Oval(0, -138, 100, 40);
        // The shade runs from 1.12 in the middle of the fold to .44 at x = -100 and at x = 100;
        // equal edges let neighbouring folds meet without a step in colour. The fold reaches above
        // the canvas, and the box cuts the gold trim down to the lower hem.
        yield return ("curtain",
            New(200, 280).Fill(fold, (p, _) => Canvas.Rgb(0x4A5AC8.Times(.78f + .34f * Cos(p.X / 100 * PI)), 1))
                .Fill(fold.Outline(5) & Shape.Box(0, -120, 230, 90), 0xFFD34E), 0);
        yield return ("button", Button(), 0);

        yield return ("door_reels", Door(0xC8455E, c =>
        {
            c.Wood(Shape.Box(0, 4, 116, 78, 12), 0xB8683E, 5, 4, ink: 2).Brass(Shape.Line(68, -4, 68, 34, 3, 3), 0xC8D0E0, ink: 1.4f)
                .Wool(Shape.Circle(68, 38, 9), 0xE8384A, 3, 2, 1.6f);
            for (var i = -1; i <= 1; i++)
                c.Fill(Shape.Box(i * 34, 4, 30, 54, 6), 0xFFF4DC).Fill(Shape.Box(i * 34, 4, 30, 54, 6).Outline(1.6f), 0xF2B840)
                    .Bell(i * 34, 4, 11);
        }), 0);
        yield return ("door_cards", Door(0x3E7ABF, c => Fan(c)), 0);
        yield return ("door_prizes", Door(0x8E70D0, c =>
        {
            c.Wood(Shape.Box(0, -34, 136, 12, 4), 0xB8743E, 4, 4, ink: 1.8f);
            c.Felt(Shape.Box(0, 0, 62, 52, 7), 0xFF9AB0, 0xE0607E, 6, 4, ink: 2).Fill(Shape.Box(0, 0, 12, 52), 0xFFE9B0)
                .Fill(Shape.Box(0, 8, 62, 10), 0xFFE9B0)
                .Wool(Shape.Oval(-12, 34, 13, 8, 24) | Shape.Oval(12, 34, 13, 8, -24), 0xFFD34E, 4, 2, 1.6f);
            c.Wool(Shape.Circle(-50, -14, 13), 0x5AA8D8, 4, 3, 1.6f).Felt(Shape.Star(50, -12, 17, 8, 5, 2), 0xFFE46A, 0xF0982E, 4, 3, ink: 1.6f);
        }), 0);
        yield return ("door_till", Door(0x5AA84E, c =>
        {
            // Each stack is painted from the bottom up. A coin is 18 units high but the next lies
            // only 11 above it, so the upper one covers part of the lower.
            foreach (var (x, count) in (ReadOnlySpan<(float, int)>)[(-40, 3), (0, 6), (40, 4)])
                for (var i = 0; i < count; i++)
                    c.Brass(Shape.Oval(x, -34 + i * 11, 20, 9), i % 2 == 0 ? 0xF6BE3E : 0xFFD968, 2, 1.6f);
        }), 0);

        var card = Shape.Box(0, 0, CardWidth, CardHeight, 12);
        // Gives a new canvas at each call, since drawing changes the canvas itself; a shared one
        // would carry the front's lines onto the back. The ink shows as a rim of 2.4 units round
        // the paper.
        Canvas Blank() => New(CardWidth, CardHeight).Shadow(card, 0, -4, 6, .4f).Fill(card, Ink).Fill(card.Grown(-2.4f), 0xFFF9EA);
        yield return ("card", Blank().Fill(card.Grown(-8).Outline(.7f), 0xE0C898), 0);
        yield return ("card_back", Blank().Felt(card.Grown(-7), 0xE0607E, 0xB83A58, 4, along: p => p.X + p.Y, inset: 7)
            .Wool(Shape.Circle(0, 0, 25), 0xFFD34E, 6, 3, 2)
            .Fill(Shape.Circle(-7, -7, 3.4f) | Shape.Circle(7, -7, 3.4f) | Shape.Circle(-7, 7, 3.4f) | Shape.Circle(7, 7, 3.4f), Ink), 0);
        // Here too the name is one ahead of the number: suit 0 is "suit1". Suits 1 and 2 are the
        // red ones, as in Fan.
        for (var suit = 0; suit < 4; suit++)
            yield return ("suit" + (suit + 1),
                New(64, 64).Felt(Suit(suit, 0, 0, 28), suit is 1 or 2 ? 0xF4687A : 0x6A5A7A, suit is 1 or 2 ? 0xD03A50 : 0x40304E, 6, 2, ink: 1.6f),
                0);
        // The fifth suit is a bell, which Suit doesn't know, so it is drawn here.
        yield return ("suit5", New(64, 64).Fill(Canvas.BellShape(0, 1, 27).Grown(2.4f), Ink).Bell(0, 1, 27), 0);
        yield return ("chip", New(92, 92).Shadow(Shape.Circle(0, 0, 42), 0, -4, 6, .4f).Fill(Shape.Circle(0, 0, 44), Ink)
            .Felt(Shape.Circle(0, 0, 41.6f), 0x5AA8E8, 0x2E6EB0, 6)
            .Fill(Shape.Circle(0, 0, 29), 0xFFF9EA), 0);
    }

    static Canvas Fan(Canvas c)
    {
        // Painted from left to right, so each card overlaps the one to its left. The cards are
        // turned, but their suit marks stay upright.
        foreach (var (x, turn, suit) in (ReadOnlySpan<(float, float, int)>)[(-30, 14, 1), (0, 0, 2), (30, -14, 3)])
            c.Shadow(Shape.Box(x, 4, 46, 66, 7, turn), 0, -3, 5, .4f).Fill(Shape.Box(x, 4, 46, 66, 7, turn), Ink)
                .Fill(Shape.Box(x, 4, 42, 62, 6, turn), 0xFFF9EA)
                .Fill(Suit(suit, x, 4, 13), suit is 1 or 2 ? Red : Ink);
        // Hands back the canvas it was given, so that PaintCards can return it directly; the door
        // sign ignores the result.
        return c;
    }

    /// <summary>By themselves, for a picture.</summary>
    public static Canvas PaintCards() => Fan(new(-70, -45, 70, 53, 4));

    /// <summary>The cabinet with three bells in its windows.</summary>
    public static Canvas PaintReels()
    {
        var reels = Case();
        // The symbol's canvas includes its margins, so it is laid at 152 by 126 units. Laid at 132
        // by 106 it would shrink to fit them.
        for (var i = -1; i <= 1; i++)
            reels.Lay(PaintSymbol(1), i * Apart, Middle, SymbolWidth + 2 * Margin, SymbolHeight + 2 * Margin);
        return reels;
    }

    /// <summary>
    /// Puts the origin in the middle of the picture, with y pointing up; the painters all place
    /// their shapes from there.
    /// </summary>
    static Canvas New(float w, float h) => new(-w / 2 - Margin, -h / 2 - Margin, w / 2 + Margin, h / 2 + Margin, Density) { Grain = .75f };

    /// <summary>A cloth sign over a door.</summary>
    static Canvas Door(int cloth, Action<Canvas> sign)
    {
        var shape = Shape.Box(0, 0, 176, 116, 18);
        var door = New(176, 116).Shadow(shape, 0, -4, 7, .4f)
            .Felt(shape, cloth.Times(1.1f), cloth.Times(.84f), 6, along: p => p.X + p.Y, inset: 7, ink: 2);
        // The glow comes before the sign, so it brightens the cloth behind the sign and not the
        // sign itself.
        door.Glow(0, 0, 84, 54, 0xFFF6D8, .34f);
        sign(door);
        return door;
    }

    /// <summary>Clubs, diamonds, hearts, spades.</summary>
    static Shape Suit(int suit, float x, float y, float r)
    {
        // The foot of clubs and spades: a triangle with its tip just below the centre, widening
        // down to .92 of r.
        var stem = Shape.Polygon(r * .06f, new(x, y - r * .1f), new(x + r * .34f, y - r * .92f), new(x - r * .34f, y - r * .92f));
        // Numbers other than 0, 1 and 2 give spades. A spade is a heart turned upside down, a
        // little smaller and higher to make room for the stem.
        return suit switch
        {
            0 => Shape.Circle(x, y + r * .42f, r * .42f) | Shape.Circle(x - r * .46f, y - r * .20f, r * .42f)
                | Shape.Circle(x + r * .46f, y - r * .20f, r * .42f) | stem,
            1 => Shape.Polygon(r * .08f, new(x, y + r), new(x + r * .76f, y), new(x, y - r), new(x - r * .76f, y)),
            2 => Heart(x, y, r, 1),
            _ => Heart(x, y + r * .08f, r * .92f, -1) | stem,
        };
    }

    /// <summary>
    /// The sign of up flips the heart: with r = 10 and up = 1 the lobes sit 3.4 above the centre
    /// and the point 8.8 below; with -1 it is the other way round. The polygon's middle corner
    /// fills the gap between the lobes.
    /// </summary>
    static Shape Heart(float x, float y, float r, float up) => Shape.Circle(x - r * .44f, y + up * r * .34f, r * .48f)
        | Shape.Circle(x + r * .44f, y + up * r * .34f, r * .48f)
        | Shape.Polygon(r * .06f, new(x - r * .86f, y + up * r * .12f), new(x, y + up * r * .60f), new(x + r * .86f, y + up * r * .12f),
            new(x, y - up * r * .88f));

    /// <summary>
    /// Takes an index into symbols, from 0. The thing's function is called only here, so Item
    /// models are built when a symbol is painted, and again at each painting.
    /// </summary>
    static Canvas PaintSymbol(int number)
    {
        const float w = SymbolWidth, h = SymbolHeight;
        var (patch, edge, thing) = symbols[number];
        var canvas = New(w, h);
        var shape = Shape.Box(0, 0, w - 8, h - 8, 16);
        canvas.Felt(shape, edge, edge, rim: 5).Felt(shape.Grown(-6), patch, patch, rim: 4, along: p => p.X + p.Y, inset: 5);
        // Symbols 0 and 1 show the same bell; the dark cloth and this glow set the first apart.
        if (number == 0)
            canvas.Glow(0, 0, 60, 52, 0xC8C0FF, .7f);
        var toy = new ToyPicture().Add(thing(), Matrix4x4.CreateFromQuaternion(Maths.Euler(0, 74, 0) * Maths.Euler(10, 0, 6)));
        // The view is centred on the thing and takes its scale from the larger of height and .82
        // of width. A thing 78 high and 60 wide gives half = 78 / 2 / .78 = 50, so it fills 78 of
        // the 100 units in view.
        var middle = (toy.Low + toy.High) / 2;
        // Scaled to the patch, so that all look equally large.
        var half = Max((toy.High - toy.Low).Y, (toy.High - toy.Low).X * .82f) / 2 / .78f;
        // The view has the proportions w / h of the patch, so the drawing isn't stretched when it
        // is laid over it, at two pixels per unit like the canvas.
        var drawn = toy.Draw(middle - new Vector2(half * w / h, half), middle + new Vector2(half * w / h, half), (int)(2 * w), (int)(2 * h), 3);
        return canvas.Lay(drawn, 0, 0, w, h);
    }

    /// <summary>
    /// Thing.Of gives a function that adds the item's parts to the model; Build then makes the mesh
    /// from them.
    /// </summary>
    static ModelMesh Item(int item)
    {
        var model = new Model(null, 2400);
        Thing.Of(item)(model);
        return model.Build();
    }

    static Canvas Case()
    {
        var box = New(CaseWidth, CaseHeight);
        // Windows 0, 1 and 2 are centred on x = -160, 0 and 160.
        Shape Hole(int i) => Shape.Box((i - 1) * Apart, Middle, Width, Height, 26);
        var holes = Hole(0) | Hole(1) | Hole(2);
        var body = Shape.Box(0, 0, CaseWidth, CaseHeight, 40);
        // The middle is cut out of the shadow's shape so that it doesn't darken the windows, which
        // are clear in their centre.
        box.Shadow(body - Shape.Box(0, Middle, 500, 340, 30), 0, -8, 10, .45f);
        // The drums are round: they lie in shadow where they turn away.
        for (var i = 0; i < 3; i++)
            box.Fill(Hole(i), (p, distance) =>
            {
                // Runs from 0 at the window's middle to 1 at its upper and lower edge. At y = 88
                // it is 74 / 148 = .5, which adds only about .08 of shade; at the edge the sum
                // passes 1 and is held at .95.
                var away = Abs(p.Y - Middle) / (Height / 2);
                return Canvas.Rgb(0x2B1830, Math.Clamp(Pow(away, 3.2f) * .78f + Exp(distance / 7) * .42f, 0, .95f));
            });
        box.Wood(body - holes, 0xB8683E, rim: 10, ink: 3);
        // Leaves a wooden frame 34 units wide at the sides and a broader strip below, where the
        // plate goes.
        box.Felt(Shape.Box(0, Middle, 3 * Apart + 12, Height + 34, 34) - holes, 0xC8455E, 0x9E2F4C, rim: 6, along: p => p.X + p.Y, inset: 8);
        // The windows lie 14 units apart, so brass rims of 7 just meet; wider ones would overlap.
        for (var i = 0; i < 3; i++)
            box.Brass(Hole(i).Grown(7) - Hole(i), ink: 2);
        // A garland of buttons over the top.
        int[] colors = [0xF2B840, 0x4EA0D8, 0xE8607E, 0x6AC08A, 0xFFF0D0];
        for (var i = -7; i <= 7; i++)
        {
            // The cosine lets the string of buttons sag and rise: y is 186 at the middle button
            // and about 195 two buttons further on.
            float x = i * 36, y = CaseHeight / 2 - 19 - 5 * Cos(i * PI / 2.4f);
            // The 10 keeps the index from going negative, as % keeps the sign in C#: -7 % 5 would
            // be -2.
            box.Felt(Shape.Circle(x, y, 11), colors[(i + 10) % 5], colors[(i + 10) % 5], rim: 3, shadow: 3, ink: 1.8f)
                .Fill(Shape.Circle(x - 3, y, 1.6f) | Shape.Circle(x + 3, y, 1.6f), Canvas.Ink, .8f);
        }
        // With its brass rim the plate reaches up to -143, just short of the window rims, which
        // end at -141. A higher PlateY would run into them.
        var plate = Shape.Box(0, PlateY, 360, 42, 18);
        return box.Felt(plate, 0x3A2440, 0x4E3052, rim: 0, ink: 3).Brass(plate.Grown(5) - plate, ink: 2);
    }

    /// <summary>
    /// The knob comes after the rod and hides its upper end.
    /// </summary>
    static Canvas Lever() => New(40, 150).Brass(Shape.Line(0, -66, 0, 44, 5, 4), 0xC8D0E0, 3, 2).Wool(Shape.Circle(0, 54, 17), 0xE8384A, 6, 3, 2.2f);

    /// <summary>A button that flies out of the cabinet, in neutral colours.</summary>
    static Canvas Button()
    {
        var button = New(36, 36).Felt(Shape.Circle(0, 0, 17), 0xFFFFFF, 0xE0D8E4, rim: 5, ink: 2)
            .Fill(Shape.Circle(0, 0, 11).Outline(1), 0x6A5060, .35f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-4, -4), (4, -4), (-4, 4), (4, 4)])
            button.Fill(Shape.Circle(x, y, 2.2f), Canvas.Ink, .85f);
        return button;
    }
}
