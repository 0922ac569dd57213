using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Sprites of the title: the whole band before the great bell, and the name of the isles.</summary>
internal static class TitleArt
{
    /// <summary>The names of the atlases, each with one sprite of the same name.</summary>
    public const string Scene = "title_scene", UprightScene = "title_scene_upright", Word = "title_word", Banner = "title_banner",
        UprightBanner = "title_banner_upright";

    /// <summary>In points; as wide as the widest phones.</summary>
    public static readonly Vector2 Size = new(1500, 720);

    /// <inheritdoc cref="Size"/>
    /// <remarks>As high as the longest phones.</remarks>
    public static readonly Vector2 UprightSize = new(614, 1400);

    const float Bottom = -122, UprightBottom = -436;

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

    /// <summary>On an upright screen they stand in three rows, the last on a hill of their own.</summary>
    static readonly (string Name, float Z, int Mood)[] uprightCrest =
    [
        ("Marl", -3.5f, 0), ("Odo", -1.75f, 0), ("Rill", 1.8f, 4), ("Bracken", 3.4f, 0),
    ],
        uprightFront = [("Tam", -3.4f, 0), ("Flint", -1.8f, 4), ("Thistle", 1.8f, 0), ("Moss", 3.4f, 0)],
        uprightNear = [("Barley", -2.7f, 0), ("Sorrel", -.95f, 0), ("Dunnock", .95f, 0), ("Hazel", 2.7f, 0)];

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

    /// <summary>All at once, because nothing else takes so long before the window opens.</summary>
    static void AddTo(BundleWriter bundle, Letters letters)
    {
        (string Name, Func<Canvas> Paint, bool IsOpaque)[] pictures =
        [
            (Scene, () => PaintScene(Size, Bottom, (crest, CrestAt), (front, FrontAt)), true),
            (UprightScene,
                () => PaintScene(UprightSize, UprightBottom, (uprightCrest, CrestAt), (uprightFront, FrontAt), (uprightNear, NearAt)), true),
            (Word, () => PaintWord(letters), false),
            (Banner, () => PaintBanner(StoryArt.Flight(), 300, 92, .36f, -58, -6), false),
            // Five times as wide as high: it becomes as wide as the screen.
            (UprightBanner, () => PaintBanner(StoryArt.Flight(), 588, 104, .45f, 0, -6), false),
        ];
        foreach (var (name, canvas, isOpaque) in pictures.AsParallel().AsOrdered().Select(picture => (picture.Name, picture.Paint(), picture.IsOpaque)))
            PaintedAtlas.Add(bundle, name, canvas, isOpaque);
    }

    /// <param name="rows">From the farthest: who stands there, and how high the ground is.</param>
    static Canvas PaintScene(Vector2 size, float bottom, params ((string Name, float Z, int Mood)[] Members, Func<float, float> Ground)[] rows)
    {
        var canvas = new Canvas(-size.X / 2, bottom, size.X / 2, bottom + size.Y, Density);
        var place = new Dawn();
        place.LayOn(canvas, depth => depth != Depth.Leaves);
        if (rows.Length > 2)
            canvas.Felt(Shape.Hill(x => NearAt(x / Landscape.Points), -800, 800, bottom - 20, 0), 0xA4DA5C, 0x4E9A4E, 12, 18,
                along: p => p.X, inset: 10);
        foreach (var (members, ground) in rows)
            foreach (var (_, z, _) in members)
                canvas.Fill(Shape.Oval(z * Landscape.Points, ground(z) - 14, 42, 8), Canvas.Shade, .3f, 7);
        canvas.Fill(Shape.Oval(0, FrontAt(0) - 12, 44, 8), Canvas.Shade, .32f, 7);
        canvas.Lay(PaintBand(size, bottom, rows), 0, bottom + size.Y / 2, size.X, size.Y);
        var random = new RandState(3);
        for (var i = 0; i < 40; i++)
        {
            float x = random.Range(-size.X / 2, size.X / 2), y = random.Range(0f, 560f), glow = random.Range(5f, 13f);
            canvas.Glow(x, y, glow, glow, 0xFFF6C8, .85f).Fill(Shape.Circle(x, y, 1.4f), 0xFFFFFF, .8f);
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

    /// <summary>A strip of the picture, with the ground at its lower edge.</summary>
    public static Canvas LyingBanner(Canvas story) => PaintBanner(story, 300, 92, .4f, 0, 34);

    /// <inheritdoc cref="LyingBanner"/>
    public static Canvas StandingBanner(Canvas story) => PaintBanner(story, 588, 104, .46f, 0, 39);

    /// <summary>The game's own banner, for as long as the server has none: a knock.</summary>
    /// <param name="page">Size of the story's picture in it.</param>
    static Canvas PaintBanner(Canvas story, float width, float height, float page, float x, float y)
    {
        var card = Shape.Box(0, 0, width, height, 20);
        return new Canvas(-width / 2 - 6, -height / 2 - 10, width / 2 + 6, height / 2 + 6, 2).Shadow(card, 1, -4, 5, .4f)
            .Fill(card.Grown(3.5f), Canvas.Ink)
            .Fill(card.Grown(1), 0xFFF8E8).Lay(story, x, y, StoryArt.Width * page, StoryArt.Height * page,
                Shape.Box(0, 0, width - 8, height - 8, 16));
    }

    /// <summary>Height of the far hill, in points.</summary>
    static float CrestAt(float z) => 176 - z * z * Landscape.Points * Landscape.Points / 5200;

    static float FrontAt(float z) => 44 - z * z * Landscape.Points * Landscape.Points / 9000;

    static float NearAt(float z) => -88 - z * z * Landscape.Points * Landscape.Points / 7000;

    static Canvas PaintBand(Vector2 size, float bottom, ((string Name, float Z, int Mood)[] Members, Func<float, float> Ground)[] rows)
    {
        const float point = 1 / Landscape.Points;
        List<Func<ToyPicture>> members = [];
        for (var row = 0; row < rows.Length; row++)
            foreach (var (name, z, mood) in rows[row].Members)
                Add(name, z, rows[row].Ground(z) * point - (row == 0 ? .42f : .25f), row == 0 ? .9f : 1, mood, 2 * row - 2);
        Add("Kestrel", -7.3f, 4.2f, .95f, 4, 2);
        Add("Wren", 7.0f, 4.3f, .95f, 4, 2);
        members.Add(() => Portrait.Figure(Warden.In(980001), place: Portrait.Placed(0, FrontAt(0) * point - .17f, 1.22f, depth: -1)));

        var band = new ToyPicture();
        foreach (var member in members.AsParallel().AsOrdered().Select(make => make()))
            band.Add(member);
        Vector2 half = size * point / 2, middle = new(0, bottom * point + half.Y);
        return band.Draw(middle - half, middle + half, (int)(size.X * Density), (int)(size.Y * Density), line: 2, fineness: 2);

        void Add(string name, float z, float y, float scale, int mood, float nearer)
        {
            var trade = Trades.Of(name);
            members.Add(() => Portrait.Figure(trade, trade.Face.Moods()[mood], Portrait.Placed(z, y, scale, left: z > 0, depth: -nearer)));
        }
    }
}
