using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Shows a web page over the game, on a dimmed screen and with a button that leads back.</summary>
public partial class WebViewer : Component
{
    /// <summary>Margins of the card around the page, and below the ribbon's middle.</summary>
    const float Rim = 16, UnderRibbon = 24;

    /// <summary>Lines of a screen on which a page has its own size, and how much larger its letters are on one that stands.</summary>
    const float UsualLines = 720, LargerUpright = 1.35f;

    const int NoConnectionText = 2000000003;

    public PositionTween? WebViewBackButtonTween;

    public Sprite? MaskImage;
    public BoxCollider? MaskCollider;
    public Anchor? AnchorC, AnchorTL;

    /// <summary>Lies under the page and keeps touches from the game.</summary>
    public SceneObject? AndroidViewCollider;

    /// <summary>The window around the page, and the title ribbon.</summary>
    public SceneObject? Card, Ribbon;
    public Label? Heading;

    public string Url = "";

    /// <summary>The page's place for a screen that lies and for one that stands: how far its corner is from the middle, and its size.</summary>
    public Rect[] rcRect = [new(460, 250, 920, 500), new(280, 436, 560, 912)];

    WebView? webViewObject;
    WebViewCallBack? cb;
    bool isOpen;

    protected override void CreationStep()
    {
        Object.Name = "QorWebViewObject";
        ShowMask(false);
        AndroidViewCollider.Alive()?.SetActive(false);
    }

    /// <summary>The page lies over everything, also over a question that comes while it is read.</summary>
    protected override void FrameStep()
    {
        if (isOpen)
            webViewObject.Alive()?.Visible = QorPopUpManager.Instance.DialogManager.Alive()?.isDialog != true;
    }

    /// <summary>A screen that leaves takes its viewer along; the page lies over everything and would stay.</summary>
    protected override void DestructionStep() => Destroy(webViewObject.Alive()?.Object);

    /// <param name="callback">Called when the viewer is gone.</param>
    public void StartWebView(WebViewCallBack? callback)
    {
        Transform.LocalScale = Vector3.One;
        Transform.LocalPosition = Vector3.Zero;
        cb = callback;
        foreach (var anchor in (ReadOnlySpan<Anchor?>)[AnchorC, AnchorTL])
            anchor.Alive()?.UiCamera = QorSceneManager.Instance.UICamera;
        ShowMask(true);
        WebViewBackButtonTween.Alive()?.Play();

        webViewObject = new SceneObject("WebViewObject").Add<WebView>();
        webViewObject.Open(text => Log.Write($"CallFromJS[{text}]"), text => Log.Write($"CallOnError[{text}]"), ShowHeading);
        webViewObject.Language = QorDataTableManager.Tongue.PageCode;
        webViewObject.FailureText = Tables.GetText(NoConnectionText);
        webViewObject.Visible = true;
        if (Url.StartsWith("http", StringComparison.Ordinal))
            webViewObject.Load(Url.Replace(" ", "%20"));
        else
            Log.Write("no support");
        UpdateinlineWebView();
    }

    public void Close()
    {
        if (isOpen)
            StartRoutine(CloseAndDestroy());
    }

    public void CloseDestroy() => Close();

    /// <summary>A tap beside the page does not close it.</summary>
    public void TapMaskScreen() { }

    /// <summary>Updates the layout after a screen rotation.</summary>
    public void UpdateinlineWebView()
    {
        var isUpright = QorSceneManager.IsUpright;
        int longSide = Math.Max(Screen.Width, Screen.Height), shortSide = Math.Min(Screen.Width, Screen.Height);
        var (width, height) = isUpright ? (shortSide, longSide) : (longSide, shortSide);
        var (designWidth, designHeight) = isUpright
            ? (ScreenMeasures.DesignHeight, ScreenMeasures.DesignWidth)
            : (ScreenMeasures.DesignWidth, ScreenMeasures.DesignHeight);
        var (scaleX, scaleY) = (width / designWidth, height / designHeight);
        var place = rcRect[isUpright ? 1 : 0];
        int left = (int)(width / 2 - scaleX * place.X), top = (int)(height / 2 - scaleY * place.Y);
        webViewObject.Alive()?.SetMargins(left, top, (int)(width - (scaleX * place.Width + left)), (int)(height - (scaleY * place.Height + top)));
        webViewObject.Alive()?.Zoom = shortSide / UsualLines * (isUpright ? LargerUpright : 1);
        if (Card != null)
            FitCard((left + scaleX * place.Width / 2 - width / 2f, height / 2f - top), new(scaleX * place.Width, scaleY * place.Height), height);
        if (AndroidViewCollider.Alive() is { } shield)
        {
            shield.SetActive(true);
            shield.Transform.LocalScale = new(scaleX * place.Width * 0.9f, scaleY * place.Height * 0.9f, 1);
        }
    }

    /// <summary>Fits the card around the page, with more room above for the ribbon.</summary>
    /// <param name="upper">The middle of the page's upper edge, seen from the middle of the screen; all in pixels.</param>
    void FitCard((float X, float Y) upper, Vector2 page, int screenHeight)
    {
        var unit = QorSceneManager.Instance.uiRoot.ManualHeight / (float)screenHeight;
        var size = page * unit + new Vector2(2 * Rim, 2 * Rim + UnderRibbon);
        var (x, y) = (upper.X * unit, upper.Y * unit + Rim + UnderRibbon);
        Card!.At(x, y - size.Y / 2, Card!.Transform.LocalPosition.Z).Scaled(size.X, size.Y);
        Ribbon.Alive()?.At(x, y, Ribbon!.Transform.LocalPosition.Z);
    }

    void ShowHeading(string address)
    {
        Log.Write($"CallOnLoaded[{address}]");
        Heading.Alive()?.Text = webViewObject.Alive()?.Heading ?? "";
    }

    void ShowMask(bool sw)
    {
        isOpen = sw;
        MaskImage.Alive()?.Enabled = sw;
        MaskCollider.Alive()?.Enabled = sw;
    }

    IEnumerator CloseAndDestroy()
    {
        ShowMask(false);
        WebViewBackButtonTween.Alive()?.Play(forward: false);
        if (webViewObject.Alive() is { } page)
        {
            // Sounds of a page that is only hidden would go on.
            page.Load("about:blank");
            yield return Wait.PhysicsStep;
            yield return Wait.PhysicsStep;
            page.Visible = false;
            Destroy(page.Object);
        }
        Destroy(Object);
        cb?.Invoke();
    }
}
