/*
 * Asks a question in a box centred over the shaded screen and passes the pressed button's label to
 * the callback. The layout is worked out anew at each draw, so it follows the screen's size.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Engine;

/// <summary>A question over the dimmed game.</summary>
sealed class AlertPage(string title, string text, string yes, string? no, Action<string> pressed) : OverlayPage
{
    const float Edge = 28, ButtonHeight = 60;

    public override void Draw(Paper paper)
    {
        var width = Math.Min(600, Screen.Width - 2 * Edge);
        var font = Font.BuiltIn;
        var lines = font.WrapPhrases(text, (width - 2 * Edge) / Paper.TextSize, int.MaxValue, colorCodes: false);
        var textHeight = font.PrintedSize(lines, colorCodes: false).Y * Paper.TextSize;
        // The four edges lie above the title, between title and text, between text and buttons,
        // and below the buttons.
        var height = 4 * Edge + Paper.TextSize + textHeight + ButtonHeight;
        var area = new Rect((Screen.Width - width) / 2, (Screen.Height - height) / 2, width, height);

        paper.Box(new(0, 0, Screen.Width, Screen.Height), Paper.Shade);
        paper.Box(area, Paper.White);
        paper.Text(area.X + Edge, area.Y + Edge, title, Paper.TextSize, Paper.Ink);
        paper.Text(area.X + Edge, area.Y + 2 * Edge + Paper.TextSize, lines, Paper.TextSize, Paper.Ink);
        string[] labels = no == null ? [yes] : [no, yes];
        // Two buttons in a width of 600 have three gaps, so each gets (600 - 3 * 28) / 2 = 258.
        var buttonWidth = (width - (labels.Length + 1) * Edge) / labels.Length;
        for (var i = 0; i < labels.Length; i++)
            if (paper.Button(new(area.X + Edge + i * (buttonWidth + Edge), area.YMax - Edge - ButtonHeight, buttonWidth, ButtonHeight), labels[i]))
            {
                // Hidden first, so the question is gone even if the callback throws.
                Overlay.Hide(this);
                pressed(labels[i]);
            }
    }
}
