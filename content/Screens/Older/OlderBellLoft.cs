/*
 * Builds the template of the bell loft screen: one room with two pages on its card. Template opens
 * the room, fills the fields of the loft scene, and hands List and Bell a copy of the room with a
 * Desk of its own. List wires the choice of bells and the template of a row; Bell wires the page
 * of one bell, with its mask, pull and reveal. The parts meet through fields of the loft, and taps
 * are passed as a target and a method name, so a field must be set before a later step reads it.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Older;

/// <summary>The bell loft of the older map: bells are chosen from a list, and each has a page on the card.</summary>
internal static class OlderBellLoft
{
    /// <summary>
    /// Places are counted from the middle, so Left is the left edge and -Left the right one. A
    /// button 224 wide at Left + 112 therefore starts exactly at the edge.
    /// </summary>
    const float Left = -Room.Inner / 2, RowWidth = Room.Inner - 22, RowHeight = 74;

    /// <summary>Depths of the help, of the mask behind parcels, of the windows, and of the reveal.</summary>
    const float HelpZ = -1060, MaskZ = -600, WindowZ = -640, RevealZ = -900;

    public static Template Template() => Author.Template(nameof(QorSlotScene), o =>
    {
        var loft = o.With<QorSlotScene>();
        var window = o.Child("Window");
        loft.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BellLoft, loft, nameof(loft.TapBack));
        loft.BackButton = room.Back;
        loft.redTicketNumberGUI = room.Counter("Red", "ic_ticket_red", 112);
        loft.whiteTicketNumberGUI = room.Counter("White", "ic_ticket_white", 112);
        window.Edge("Help", AnchorSide.TopLeft).At(0, 0, HelpZ).Child("Place").Both(412, -36, 46, -102).HelpButton(0, 0, Helps.Bells);
        room.Figure("Wren");
        room.Card();
        // The copy swaps the Desk alone: both pages keep the same Front and Stage, while their own
        // contents hang below "List" and "Bell" and can be shown apart.
        List(room with { Desk = room.Desk.Child("List") }, loft);
        Bell(room with { Desk = room.Desk.Child("Bell") }, loft);

        // The finger and the way to the dressing loft hang below one object at the depth of the
        // windows, so the lesson moves as a whole.
        var lesson = room.Front.Child("Lesson").At(0, 0, WindowZ);
        (loft.TutorialsArrow, loft.tPosition) =
            (lesson.Child("Finger").Finger(), BellLoft.WayToDressingLoft(lesson, loft, nameof(loft.TapgotoEquipButton)));
        loft.SlotLineupInfo = LineupWindow.Bell(room.Front.Child("LineUp").At(0, 0, WindowZ));
        // Comes last because it can only reach children that already exist.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void List(Room page, QorSlotScene loft)
    {
        var list = loft.topMenuScr = page.Desk.With<QorSlotTopMenu>();
        (list.SlotScene, list.WebViewerPrefab) = (loft, WebPage.Template);
        list.messageLabel = page.Stage.Child("News").At(0, 0, -10).Both(96, 330, 190, 250).Note("Note", "", 190, lines: 3);
        // The touch area goes on the label's parent, so that the note takes the tap and not the
        // bare text. This relies on Note placing the label below another object.
        list.messageLabel.Transform.Parent!.Object.Touch(190, 90, list, nameof(list.TapMessage));
        // 74 for the tray of a row and 7 more make 81, which keeps neighbouring trays apart.
        list.Bells = page.Rows("Bells", 8, 8, RowHeight + 7);
        list.Bells.Nothing = page.Desk.Nothing("no_basket", ("No bell hangs here today.", "今日は鐘がありません。"), 0, 10, 420);
        list.Bells.RowTemplate = Author.Template(nameof(QorSlotButton), o =>
        {
            const float left = -RowWidth / 2, right = RowWidth / 2;
            var row = o.With<QorSlotButton>();
            o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
            o.Touch(RowWidth, RowHeight, row, nameof(row.PushSlotButton));
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            o.Bit("bell", left + 40, 0, 44, 50);
            row.NameY = 11;
            row.buttonLabel = o.Text("Name", "", left + 78, 0, 24, width: 280, pivot: Pivot.Left);
            row.timeLabe = o.Text("Until", "", left + 78, -17, 18, Ink.Soft, 280, pivot: Pivot.Left);
            row.ticketSPrite = o.Pic("ic_ticket_red", right - 104, 0, 36, 36, name: "Ticket");
            row.ticketLabel = o.Text("Price", "", right - 82, 0, 24, width: 50, pivot: Pivot.Left);
            o.Bit("step", right - 18, 0, 26, 20, 2, "More");
            row.campaignIcon = o.Child("News").At(left + 62, 20, -2);
            row.campaignIcon.Box("badge", 0, 0, 30, 30, 8);
            row.campaignIcon.Text("Mark", "!", 0, 1, 22, Ink.White).Depth = 9;
            o.SetLayerTree((int)Layer.UI2D);
        });
    }

    static void Bell(Room page, QorSlotScene loft)
    {
        var bell = loft.slotMenuScr = page.Desk.With<QorSlotSlotMenu>();
        (bell.slotScene, bell.newItemGetPrefab) = (loft, RevealScreen.Template);
        bell.mask_OnSlotRoation = page.Front.Mask("PullMask", MaskZ);
        // Has to run before the next statement, which reads bell.Places. Their depth there is
        // WindowZ - RevealZ = -640 + 900 = 260, and together with the -900 of "Pull" that comes to
        // -640 again.
        PullScreen.Furnish(bell, page.Front.Child("Pull").At(0, 0, RevealZ));
        // Behind the reveal.
        bell.Places.Object.At(0, 0, WindowZ - RevealZ);

        var head = page.Strip("Head", 60);
        head.Sheet("tray", 0, 0, Room.Inner, 104, -6);
        head.Bit("bell", Left + 50, 0, 66, 76);
        bell.titleLabel = head.Text("Name", "", Left + 100, 28, 28, width: 300, pivot: Pivot.Left);
        bell.messageLabel = head.Text("Info", "", Left + 100, -16, 19, Ink.Soft, 410, 2, Pivot.Left);
        bell.LineupButton = head.Button("LineUp", Look.Blue, ("Chances", "確率"), -Left - 62, 29, 104, bell, nameof(bell.PushLineup), 40);

        var likely = page.Strip("Likely", 186, 210);
        likely.Text("Caption", ("It may bring", "出るかもしれないもの"), 0, 54, 20, Ink.Soft, 400);
        // Five places about the middle, 100 apart: i = 0 stands at -200, i = 2 at 0 and i = 4 at
        // 200.
        bell.Featured = [.. Enumerable.Range(0, 5).Select(i => likely.Child("Thing" + i).At((i - 2) * 100, -8).Scaled(.88f, .88f).With<IconPlace>())];

        bell.infoLabel = page.Strip("Possible", 286, 350).Text("Rings", "", 0, 0, 25, width: 480);
        var foot = page.Footer();
        bell.OneButton = foot.Pay("One", Look.Blue, ("Ring once", "1回鳴らす"), Left + 112, 0, 224, "ic_ticket_red", 5, 5, bell,
            nameof(bell.PushSlot1Button), 78);
        // 280 wide at 140 from the right edge, so it ends flush with it, as "One" does on the
        // left. Change width and place together.
        bell.TenButton = foot.Pay("Many", Look.Go, "", -Left - 140, 0, 280, "ic_ticket_red", 50, 50, bell, nameof(bell.PushSlot10Button), 78);
    }
}
