/*
 * Copies the lines once, then draws them in a clipped area that scrolls by dragging, until the
 * button hides the page.
 */
namespace Vantoria.Engine;

/// <summary>Lines of text over the whole screen, with a button that closes them.</summary>
sealed class ListPage(IEnumerable<string> lines) : OverlayPage
{
    const float Edge = 32, LineHeight = 40;

    readonly string[] lines = [.. lines];
    float scrolled;

    public override void Draw(Paper paper)
    {
        var area = new Rect(Edge, Edge, Screen.Width - 2 * Edge, Screen.Height - 2 * Edge);
        // Dragging up is negative and scrolls on. Thirty lines in an area 1016 high stop at 30 *
        // 40 + 64 - 1016 = 248; a list that fits stays at 0.
        scrolled = Math.Clamp(scrolled - paper.Dragged, 0, Math.Max(0, lines.Length * LineHeight + 2 * Edge - area.Height));
        paper.Box(area, Paper.White);
        paper.Clip(area);
        for (var i = 0; i < lines.Length; i++)
            paper.Text(area.X + Edge, area.Y + Edge + i * LineHeight - scrolled, lines[i], Paper.TextSize, Paper.Ink);
        paper.Clip(null);
        if (paper.Button(new(area.XMax - 60, area.Y, 60, 60), "×"))
            Overlay.Hide(this);
    }
}
