using Vantoria.Engine.Ui;

namespace Vantoria.Engine;

/// <summary>A page of headings, texts, lists, pictures and links. Any other is left to the system's browser.</summary>
sealed class WebPage : OverlayPage
{
    const float Edge = 20, Gap = 12, BarWidth = 8;
    const int LongestPage = 1 << 20;

    List<WebBlock> blocks = [];
    // Like the card on which pages lie, until the first one has come.
    WebColors colors = WebColors.Plain with { Ground = Paper.Cream };
    WebRequest? request;
    string address = "";
    float scrolled, height;

    public Action<string>? Failed { get; set; }

    public Action<string>? Loaded { get; set; }

    /// <summary>The first one, which stands above the page; "" for a page without.</summary>
    public string Heading { get; private set; } = "";

    public (int Left, int Top, int Right, int Bottom) Margins { get; set; }

    Rect Area => new(Margins.Left, Margins.Top, Screen.Width - Margins.Left - Margins.Right, Screen.Height - Margins.Top - Margins.Bottom);

    public override bool Takes(Vector2 at) => Area is var area && at.X >= area.X && at.X < area.XMax && at.Y >= area.Y && at.Y < area.YMax;

    /// <summary>Language of the reader, as "en".</summary>
    public string Language { get; set; } = "";

    /// <summary>What the reader sees in place of a page that did not come.</summary>
    public string FailureText { get; set; } = "";

    /// <summary>Enlarges letters and distances, which are written for a screen of usual height.</summary>
    public float Zoom { get; set; } = 1;

    public void Load(string address)
    {
        request?.Dispose();
        blocks.ForEach(block => block.Picture?.Dispose());
        (this.address, blocks, scrolled, request, Heading) = (address, [], 0, null, "");
        if (address != "about:blank")
            request = WebRequest.Get(address).Send();
    }

    public override void Draw(Paper paper)
    {
        if (request is { Done: true })
            TakeAnswer(request);
        var area = Area;
        paper.Box(area, colors.Ground);
        if (request != null)
        {
            DrawWaiting(paper, area);
            return;
        }
        paper.Clip(area);
        scrolled = Math.Clamp(scrolled - paper.Dragged - Input.Wheel * 60, 0, Math.Max(0, height - area.Height));
        var (edge, gap) = (Edge * Zoom, Gap * Zoom);
        var y = area.Y + edge - scrolled;
        string? followed = null;
        var isText = false;
        foreach (var block in blocks)
        {
            // The distance between a heading and its text is smaller than that to the text before.
            if (isText && block.IsHeading)
                y += gap;
            isText = !block.IsHeading;
            var size = block.Measure(area.Width - 2 * edge, Zoom);
            var place = new Rect(area.X + edge, y, size.X, size.Y);
            block.Draw(paper, place, colors, Zoom);
            if (block.Link != null && paper.IsClicked(place))
                followed = block.Link;
            y += size.Y + gap;
        }
        height = y + scrolled - area.Y + edge;
        if (height > area.Height)
            paper.Box(new(area.XMax - BarWidth, area.Y + area.Height * scrolled / height, BarWidth, area.Height * area.Height / height),
                colors.Heading with { A = 0.5f });
        paper.Clip(null);

        if (followed == address)
            App.OpenAddress(address);
        else if (followed != null)
            Load(followed);
    }

    /// <summary>Three dots that darken one after the other: the page is on its way.</summary>
    void DrawWaiting(Paper paper, Rect area)
    {
        const float radius = 7, apart = 30, pace = 5, faint = .15f, dark = .6f;
        for (var i = 0; i < 3; i++)
            paper.Dot(area.X + area.Width / 2 + (i - 1) * apart * Zoom, area.Y + area.Height / 2, radius * Zoom,
                colors.Text with { A = faint + (dark - faint) * MathF.Max(0, MathF.Sin(Time.SteadyNow * pace - i)) });
    }

    void TakeAnswer(WebRequest answer)
    {
        request = null;
        if (answer.Error != null)
        {
            Failed?.Invoke(answer.Error);
            blocks = [new(FailureText, Paper.TextSize)];
            return;
        }
        colors = WebColors.Read(answer.Text);
        // The link to the page itself opens the browser.
        blocks = (answer.Bytes.Length <= LongestPage ? WebText.Read(answer.Text, new Uri(address), Language) : null)
            ?? [new(address, Paper.TextSize, address)];
        if (blocks is [{ IsHeading: true } first, ..])
        {
            Heading = first.Text;
            blocks.RemoveAt(0);
        }
        Loaded?.Invoke(address);
    }
}

/// <summary>A paragraph, heading, list entry, link or picture.</summary>
sealed class WebBlock(string text, float size, string? link = null, WebRequest? picture = null)
{
    static readonly Color linkColor = new(0.1f, 0.3f, 0.7f);

    string lines = "";
    float wrappedFor = -1, wrappedZoom;

    public string Text => text;

    public string? Link => link;

    public bool IsHeading => size > WebText.PlainSize;

    public WebRequest? Picture => picture;

    public Vector2 Measure(float width, float zoom)
    {
        if (picture != null)
            return picture.Texture is { } shown ? new Vector2(shown.Width, shown.Height) * Math.Min(zoom, width / shown.Width) : Vector2.Zero;
        if (wrappedFor != width || wrappedZoom != zoom)
            (lines, wrappedFor, wrappedZoom) = (Font.BuiltIn.WrapPhrases(text, width / (size * zoom), int.MaxValue, colorCodes: false), width, zoom);
        return Font.BuiltIn.PrintedSize(lines, colorCodes: false) * size * zoom;
    }

    public void Draw(Paper paper, Rect place, WebColors colors, float zoom)
    {
        if (picture == null)
            paper.Text(place.X, place.Y, lines, size * zoom, link != null ? linkColor : IsHeading ? colors.Heading : colors.Text);
        else if (picture.Texture is { } shown)
            paper.Picture(shown, place);
    }
}
