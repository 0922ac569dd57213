namespace Vantoria.Content.Screens.Map;

/// <summary>The helps as a scrolled list of buttons, and a window about tickets over it.</summary>
internal static class HelpList
{
    const int Tickets = 750000002, Close = 2002049;

    const float Width = 596, PaperHeight = 484, Height = 384, Middle = 30, Step = 76, Column = 262;

    /// <summary>The list begins so far below the upper edge of its window.</summary>
    const float First = 44;

    /// <param name="more">In a room, an upright screen shows so much more of it.</param>
    public static void Fill(QorOtherHowToPlay page, SceneObject o, float more = 0)
    {
        // Upright, the card of a room is its paper. A battle has none.
        if (more == 0)
            o.Box("paper", 0, -4, Width, PaperHeight, -10);
        else
            o.Paper(Width, PaperHeight, -4);
        var list = page.List = o.Scrolled("Helps", 0, Middle, Width, Height, more);
        // No line is cut at the edge of the window: without a bar nobody would look for more of them.
        list.VerticalBar = o.ScrollBar(Width / 2 - 29, Middle, Height);
        if (more != 0)
            list.VerticalBar.Background!.HighUpright(more);
        page.listRootObjectH = list.Object.Child("Root").At(-Column / 2, Height / 2 - First);
        (page.intervalRowPosition, page.intervalColumnPosition, page.rowMaxNum_H) = (Column, Step, 2);
        page.howToPlayListObjectPrefab = Author.Template("Help", row =>
        {
            var help = row.With<QorOtherHowToPlayListObject>();
            var button = row.Button("Open", Look.Blue, "", 0, 0, 250, help, nameof(help.TapHowToPlay));
            button.With<DragContents>();
            help.textNameLabel = button.GetBelow<Label>()!;
            row.SetLayerTree((int)Layer.UI2D);
        });
        o.Button("Tickets", Look.Quiet, Tickets, 0, -206, 274, page, nameof(page.TapTicket), 56).Both(0, -206, 0, -206 - more / 2);
        page.OtherHowToPlayPopUp = TicketWindow(o.Child("TicketWindow").At(0, 0, OtherScreen.WindowZ), page,
            o.Mask("Mask", OtherScreen.WindowZ + 10));
    }

    static QorOtherHowToPlayPopUp TicketWindow(SceneObject o, QorOtherHowToPlay page, QorMaskAnimation mask)
    {
        const float hidden = 900;
        var popUp = o.With<QorOtherHowToPlayPopUp>();
        (popUp.OtherHowToPlay, popUp.ma) = (page, mask);
        popUp.PopUpTween = o.SlideIn(0, hidden);
        popUp.TitleLabel = o.Window(560, 330, "");
        o.Pic("ic_ticket_white", -52, 76, 92, 92);
        o.Pic("ic_ticket_red", 52, 76, 92, 92);
        popUp.MainLabel = o.Text("Text", "", 0, -8, 24, width: 480, lines: 3);
        o.Button("Close", Look.Back, Close, 0, -106, 200, popUp, nameof(popUp.TapOKButton));
        o.Transform.LocalPosition += new Vector3(0, hidden, 0);
        return popUp;
    }
}
