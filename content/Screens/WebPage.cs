namespace Vantoria.Content.Screens;

/// <summary>The frame of a web page over the game.</summary>
internal static class WebPage
{
    /// <summary>Depth in front of every window of a screen.</summary>
    const float Z = -2000;

    public static Template Template { get; } = Author.Template(nameof(WebViewer), o =>
    {
        var page = o.With<WebViewer>();
        var mask = o.Pic("white", 0, 0, 3000, 3000, name: "Mask").Object.At(0, 0, Z);
        (page.MaskImage, page.MaskCollider) = (mask.Get<Sprite>()!, mask.With<BoxCollider>());
        page.MaskImage.Color = Kit.Rgb(0x2B1B2E) with { A = 0.6f };
        page.Card = o.Box("paper", 0, 0, 900, 500, -10, "Card").Object;
        page.Ribbon = o.Child("Heading");
        page.Heading = page.Ribbon.Ribbon(Kit.CardWidth, 0, "");
        foreach (var part in (ReadOnlySpan<SceneObject>)[page.Card, page.Ribbon])
            part.At(0, 0, Z - 5);
        page.AnchorTL = o.Child("Corner").With<Anchor>(corner => corner.Side = AnchorSide.TopLeft);
        var back = page.AnchorTL.Object.BackArrow(page, nameof(page.Close)).At(64, -34, Z - 10);
        page.WebViewBackButtonTween = back.SlideIn(0, 80);
        // Below the way back, also on a screen that lies.
        page.rcRect[0] = new(460, 230, 920, 480);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
