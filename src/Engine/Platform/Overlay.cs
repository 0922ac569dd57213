using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

/// <summary>The platform's own windows over the game's picture: alerts, banners, lists and web pages.</summary>
static class Overlay
{
    // A finger seldom leaves the screen exactly where it came down.
    const float DragDistance = 10;

    static readonly List<OverlayPage> pages = [];
    static readonly Paper paper = new();
    static readonly Action draw = Draw;

    // Has the pointer from press to release: the game must not see half of a click.
    static OverlayPage? held;
    static Vector2 pressedAt, lastAt;
    static bool isDragged;

    // The page clicked in this frame.
    static OverlayPage? clicked;
    static float moved;

    internal static void Connect()
    {
        Host.On(FramePhase.Input, TakePointer);
        Host.On(FramePhase.Input, () => Device.Notifications.ShowDue());
        Host.On(FramePhase.End, Step);
        Host.OnStop(() =>
        {
            pages.Clear();
            held = clicked = null;
            Paper.ForgetFonts();
        });
    }

    /// <summary>Shows a page in front of all others.</summary>
    public static void Show(OverlayPage page) => pages.Add(page);

    public static void Hide(OverlayPage page) => pages.Remove(page);

    public static void Hide<T>(Predicate<T> which) where T : OverlayPage => pages.RemoveAll(page => page is T found && which(found));

    /// <summary>Whether a press at this point of the screen would be a page's.</summary>
    internal static bool Covers(Vector2 screen) => PageAt(Paper.FromScreen(screen)) != null;

    static void TakePointer()
    {
        clicked = null;
        moved = 0;
        if (held == null && (pages.Count == 0 && !DebugPanel.IsWanted || !Input.PointerDown()))
            return;
        var at = Paper.FromScreen(Input.Pointer);
        if (held == null)
        {
            held = PageAt(at);
            if (held == null)
                return;
            pressedAt = lastAt = at;
            isDragged = false;
            Input.WithholdPointer();
            return;
        }
        isDragged |= Vector2.Distance(pressedAt, at) > DragDistance;
        if (isDragged)
            moved = at.Y - lastAt.Y;
        lastAt = at;
        if (Input.IsWithheldPointerDown)
            return;
        clicked = isDragged ? null : held;
        held = null;
    }

    // On its own, because a method with a closure makes garbage in every frame.
    static OverlayPage? PageAt(Vector2 place) =>
        pages.FindLast(page => page.Takes(place)) ?? (DebugPanel.Page.Takes(place) ? DebugPanel.Page : null);

    static void Step()
    {
        if (pages.Count == 0 && !DebugPanel.IsWanted)
            return;
        if (Host.Options.Window)
            Window.DrawOver(draw);
        else
            Draw();
    }

    static void Draw()
    {
        Draw(DebugPanel.Page);
        // A button may close its page or open another.
        foreach (var page in pages.ToArray())
            Draw(page);
    }

    static void Draw(OverlayPage page)
    {
        paper.Take(page == clicked ? lastAt : null, page == held ? moved : 0);
        try
        {
            page.Draw(paper);
        }
        catch (Exception e)
        {
            paper.Clip(null);
            Host.Report(e);
        }
    }
}

/// <summary>One window of the platform.</summary>
abstract class OverlayPage
{
    /// <summary>True when the page handles a press at this point; otherwise the next page below gets it, and at last the game.</summary>
    public virtual bool Takes(Vector2 at) => true;

    /// <summary>Draws the page once a frame. Also called without a window, so that its buttons work.</summary>
    public abstract void Draw(Paper paper);
}
