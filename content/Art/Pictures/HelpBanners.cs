using Vantoria.Content.Art.Figures;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The banners of the map's help: felt, with a picture on the right. On the left stands the title.</summary>
internal static class HelpBanners
{
    public const float Width = 560, Height = 196;

    /// <summary>The middle of the pictures.</summary>
    const float X = 150;

    static readonly string[] greeters = ["Wren", "Sorrel", "Brisa"];

    static readonly (string Name, int High, int Low, Action<Canvas> Picture)[] banners =
    [
        ("help_news", 0xFFD27A, 0xF29A4A, News),
        ("help_faq", 0x8FD8F4, 0x4FA4DC, Questions),
        ("help_terms", 0xC8B6EC, 0x9078C8, Terms),
        ("help_character", 0xB4E58A, 0x6DB850, Companions),
    ];

    public static PackStep Step => new("P_HelpListAtlas", inputs =>
    {
        inputs.AddFiles("Art/Pictures", "*.cs");
        inputs.AddFiles("Art/Figures", "*.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs => outputs.Bundle(IconAtlas.Make("P_HelpListAtlas",
        [.. banners.Select(banner => (banner.Name, Paint(banner.High, banner.Low, banner.Picture)))])));

    static Canvas Paint(int high, int low, Action<Canvas> picture)
    {
        var canvas = new Canvas(-Width / 2, -Height / 2, Width / 2, Height / 2, 1) { Grain = .8f };
        var sheet = Shape.Box(0, 0, Width - 8, Height - 8, 30);
        canvas.Fill(sheet.Grown(2), Canvas.Ink).Felt(sheet, high, low, along: p => p.X + p.Y, inset: 11)
            .Glow(X, 0, 150, 100, 0xFFFFFF, .55f, 1.4f);
        picture(canvas);
        return canvas;
    }

    static void News(Canvas canvas) => canvas
        .Felt(Shape.Box(X, 0, 170, 112, 10, -5), 0xFFF8E8, 0xF1D9A8, shadow: 8, along: p => p.X + p.Y, inset: 8)
        .Felt(Shape.Polygon(6, new(X - 76, 56), new(X + 80, 42), new(X + 2, -14)), 0xFFF8E8, 0xF6E8CB, shadow: 5)
        .Felt(Shape.Circle(X + 2, -8, 22), 0xF27A5E, 0xC9443A, rim: 7, shadow: 4).Bell(X + 2, -8, 10);

    static void Questions(Canvas canvas)
    {
        var hook = Shape.Path(11, 11, new(X - 26, 22), new(X - 20, 42), new(X, 52), new(X + 22, 42), new(X + 25, 20), new(X + 8, 2), new(X, -18));
        canvas.Felt(hook | Shape.Circle(X, -50, 12.5f), 0xFFF3A8, 0xFFB52E, rim: 5, shadow: 7);
    }

    static void Terms(Canvas canvas)
    {
        canvas.Felt(Shape.Box(X, 0, 112, 140, 8, 4), 0xFFF8E8, 0xF1D9A8, shadow: 8, along: p => p.X + p.Y, inset: 8);
        for (var line = 0; line < 5; line++)
            canvas.Fill(Shape.Box(X - (line == 4 ? 14 : 0) + line * 1.4f, 42 - line * 19, line == 4 ? 46 : 74, 6, 3, 4), 0xB79A86, .8f);
        canvas.Felt(Shape.Circle(X + 34, -50, 17), 0xF27A5E, 0xC9443A, rim: 6, shadow: 4);
    }

    static void Companions(Canvas canvas)
    {
        const int side = 176;
        var inside = Shape.Box(0, 0, Width - 14, Height - 14, 26);
        for (var i = 0; i < greeters.Length; i++)
        {
            // The first stands behind the other two.
            var (x, y) = i == 0 ? (X, 8f) : (X + (i == 1 ? -78 : 78), -6f);
            canvas.Lay(Portrait.Figure(Trades.Of(greeters[i])).Draw(new(-1.1f, -.1f), new(1.1f, 2.1f), side, side, line: 1.5f), x, y, side, side,
                inside & Shape.Box(x, y, side - 4, side - 4));
        }
    }
}
