using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Sprites of the title: the whole band before the great bell, and the name of the isles.</summary>
internal static class TitleArt
{
    /// <summary>The names of the atlases, each with one sprite of the same name.</summary>
    public const string Scene = "title_scene", Word = "title_word", Banner = "title_banner";

    /// <summary>Size of the scene in points; as wide as the widest phones.</summary>
    const float Width = 1500, Height = 720, Middle = 238;

    /// <summary>Pixels of a point, so many that a screen of 720 lines is filled.</summary>
    const float Density = 1;

    /// <summary>Shipped with the program, because the title is seen before anything is downloaded.</summary>
    const string Bundle = "Title";

    static readonly (int High, int Low)[] felts = [(0xFF7A5A, 0xD8383E), (0xFFB84A, 0xEE7A2A), (0x5FCFC0, 0x2A8E96), (0x8AB4F5, 0x4A6AC8)];

    /// <summary>The figures on the crest and in front of it: place and face.</summary>
    static readonly (string Name, float Z, int Mood)[] crest =
        [("Bramble", -6.1f, 4), ("Marl", -4.2f, 0), ("Odo", -2.6f, 0), ("Rill", 2.8f, 4), ("Bracken", 4.5f, 0), ("Larch", 6.4f, 0)];

    // The first and the last stand where only long screens reach: a common one would cut them.
    static readonly (string Name, float Z, int Mood)[] front =
    [
        ("Cobb", -10.4f, 4), ("Barley", -7.0f, 0), ("Sorrel", -5.2f, 0), ("Tam", -3.5f, 0), ("Flint", -1.85f, 4), ("Thistle", 1.9f, 0),
            ("Moss", 3.5f, 0), ("Dunnock", 5.4f, 0),
        ("Hazel", 7.3f, 0), ("Quill", 10.5f, 4),
    ];

    public static PackStep Step(string contentFolder) => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art", "*.cs");
        inputs.AddFile("Fonts/Rounded-ExtraBold.ttf");
        inputs.AddStoredForms();
    }, outputs =>
    {
        var bundle = new BundleWriter(Bundle);
        AddTo(bundle, new(File.ReadAllBytes(Path.Combine(contentFolder, "Fonts", "Rounded-ExtraBold.ttf"))));
        outputs.Write($"program/{Bundle}.bundle", bundle.ToBytes());
    });

    static void AddTo(BundleWriter bundle, Letters letters)
    {
        PaintedAtlas.Add(bundle, Scene, PaintScene(), isOpaque: true);
        PaintedAtlas.Add(bundle, Word, PaintWord(letters), isOpaque: false);
        PaintedAtlas.Add(bundle, Banner, PaintBanner(), isOpaque: false);
    }

    static Canvas PaintScene()
    {
        var canvas = new Canvas(-Width / 2, Middle - Height / 2, Width / 2, Middle + Height / 2, Density);
        var place = new Dawn();
        place.LayOn(canvas, depth => depth != Depth.Leaves);
        foreach (var (_, z, _) in crest)
            canvas.Fill(Shape.Oval(z * Landscape.Points, CrestAt(z) - 24, 40, 8), Canvas.Shade, .28f, 7);
        foreach (var z in front.Select(member => member.Z).Append(0))
            canvas.Fill(Shape.Oval(z * Landscape.Points, FrontAt(z) - 12, 44, 8), Canvas.Shade, .32f, 7);
        canvas.Lay(PaintBand(), 0, Middle, Width, Height);
        var random = new RandState(3);
        for (var i = 0; i < 40; i++)
        {
            float x = random.Range(-Width / 2, Width / 2), y = random.Range(0f, 560f), size = random.Range(5f, 13f);
            canvas.Glow(x, y, size, size, 0xFFF6C8, .85f).Fill(Shape.Circle(x, y, 1.4f), 0xFFFFFF, .8f);
        }
        place.LayOn(canvas, depth => depth == Depth.Leaves);
        return canvas;
    }

    /// <summary>Letters cut from four felts on a cream edge; one is dotted with a bell.</summary>
    static Canvas PaintWord(Letters letters)
    {
        var canvas = new Canvas(-390, -150, 390, 140, 2) { Grain = 1.1f };
        var isles = Line("Isles", 92, -136, 2, 1.06f);
        var bellwind = Line("Bellwınd", 172, -44, 4, .97f);
        canvas.Wood(Shape.Box(0, -96, 330, 74, 20), 0xC98A4E, 6, 14, ink: 3).Brass(Shape.Circle(-146, -96, 7), ink: 2)
            .Brass(Shape.Circle(146, -96, 7), ink: 2);

        Vector2 dot = new(bellwind[5].Middle.X + 1, 98);
        Shape[] all = [.. bellwind, Canvas.BellShape(dot.X, dot.Y, 21)];
        foreach (var shape in all)
            canvas.Shadow(shape.Grown(13), 2, -9, 12, .45f);
        foreach (var shape in all)
            canvas.Fill(shape.Grown(14), Canvas.Ink);
        foreach (var shape in all)
            canvas.Felt(shape.Grown(10.5f), 0xFFFBEA, 0xFFE3B0, 4, relief: .6f);
        for (var i = 0; i < bellwind.Length; i++)
        {
            var (high, low) = felts[i % felts.Length];
            canvas.Fill(bellwind[i].Grown(1.6f), Canvas.Ink, .5f).Felt(bellwind[i], high, low, 8, along: p => p.X * .8f + p.Y, inset: 7);
        }
        foreach (var shape in isles)
            canvas.Fill(shape.Grown(4.5f), 0x6A3A1E);
        foreach (var shape in isles)
            canvas.Felt(shape, 0xFFFDF0, 0xFFE2A0, 4);
        return canvas.Bell(dot.X, dot.Y, 22);

        Shape[] Line(string text, float size, float y, float bounce, float squeeze)
        {
            var x = -letters.Width(text) * size * squeeze / 2;
            return [.. text.Select((letter, i) =>
            {
                float advance = letters.Width(letter.ToString()) * size * squeeze, middle = x + advance / 2, side = i % 2 == 0 ? 1 : -1;
                var shape = letters.Shape(letter, x, y + bounce * side - middle * middle / 9000, size)
                    .Turned(side * 2 - middle * .022f, middle, y + size * .4f);
                x += advance;
                return shape;
            })];
        }
    }

    /// <summary>The game's own banner, for as long as the server has none: a knock, five times as wide as high on a screen held upright.</summary>
    static Canvas PaintBanner()
    {
        const float width = 300, height = 92, page = .36f;
        var card = Shape.Box(0, 0, width, height, 20);
        return new Canvas(-width / 2 - 6, -height / 2 - 10, width / 2 + 6, height / 2 + 6, 2).Shadow(card, 1, -4, 5, .4f)
            .Fill(card.Grown(3.5f), Canvas.Ink)
            .Fill(card.Grown(1), 0xFFF8E8).Lay(StoryArt.Flight(), -58, -6, StoryArt.Width * page, StoryArt.Height * page,
                Shape.Box(0, 0, width - 8, height - 8, 16));
    }

    /// <summary>Height of the far hill, in points.</summary>
    static float CrestAt(float z) => 176 - z * z * Landscape.Points * Landscape.Points / 5200;

    static float FrontAt(float z) => 44 - z * z * Landscape.Points * Landscape.Points / 9000;

    static Canvas PaintBand()
    {
        const float point = 1 / Landscape.Points;
        var band = new ToyPicture();
        foreach (var (name, z, mood) in crest)
            Add(name, z, CrestAt(z) * point - .42f, .9f, mood, -2);
        foreach (var (name, z, mood) in front)
            Add(name, z, FrontAt(z) * point - .25f, 1, mood, 0);
        Add("Kestrel", -7.3f, 4.2f, .95f, 4, 2);
        Add("Wren", 7.0f, 4.3f, .95f, 4, 2);
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(0, FrontAt(0) * point - .17f, 1.22f, depth: -1), onto: band);

        Vector2 half = new Vector2(Width, Height) * point / 2, middle = new(0, Middle * point);
        return band.Draw(middle - half, middle + half, (int)(Width * Density), (int)(Height * Density), line: 2, fineness: 2);

        void Add(string name, float z, float y, float scale, int mood, float nearer)
        {
            var trade = Trades.Of(name);
            Portrait.Figure(trade, trade.Face.Moods()[mood], Portrait.Placed(z, y, scale, left: z > 0, depth: -nearer), band);
        }
    }
}
