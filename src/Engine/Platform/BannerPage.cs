using Vantoria.Engine.Ui;

namespace Vantoria.Engine;

/// <summary>A notification below the upper edge; goes by itself or with a tap.</summary>
sealed class BannerPage(Notification notification) : OverlayPage
{
    const float Seconds = 5, Width = 640, Edge = 16;

    /// <summary>Screens have their title and the way back above it.</summary>
    const float Top = 84;

    float end = Time.RealNow + Seconds;

    readonly string text = notification.Title + "\n"
        + Font.BuiltIn.WrapPhrases(notification.Text, (Width - 2 * Edge) / Paper.TextSize, int.MaxValue, colorCodes: false);

    public int Id => notification.Id;

    Rect Area => new((Screen.Width - Width) / 2, Top, Width, Font.BuiltIn.PrintedSize(text, colorCodes: false).Y * Paper.TextSize + 2 * Edge);

    public override bool Takes(Vector2 at) => !Device.Notifications.IsDelayed && Area is var area
        && at.X >= area.X && at.X < area.XMax && at.Y >= area.Y && at.Y < area.YMax;

    public override void Draw(Paper paper)
    {
        // It comes again once it covers nothing.
        if (Device.Notifications.IsDelayed)
        {
            end = Time.RealNow + Seconds;
            return;
        }
        var area = Area;
        paper.Card(area, Paper.Cream);
        paper.Text(area.X + Edge, area.Y + Edge, text, Paper.TextSize, Paper.Ink);
        if (Time.RealNow >= end || paper.IsClicked(area))
            Overlay.Hide(this);
    }
}
