/*
 * Builds the template of a hiring screen that shows one companion's card above a row with a
 * slider. Template opens the room, then ties the scene and its hire frame to each other, since
 * both need the parts made here. The card's strips come next, and the windows in front of the room
 * are added last.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Older;

/// <summary>The older training: one companion after the other, and one level with each tap.</summary>
internal static class OlderTraining
{
    const int Title = 2011000;

    const float WindowZ = -560;

    /// <summary>
    /// Built once by the initializer and shared: both halls and the list of older screens hand out
    /// this same template.
    /// </summary>
    public static Template Template { get; } = Author.Template(nameof(QorShopHire), o =>
    {
        var screen = o.With<QorShopHire>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BunkRoom, screen, nameof(screen.TapBack), Title);
        (screen.BackButtonScr, screen.Gold) = (room.Back, room.Counter("Gold", "ic_coin"));
        room.Hopping(screen);
        room.Card();
        screen.Nobody = room.Desk.Nothing("no_hook", ("Nobody sleeps here yet.", "まだ、だれもいません。"), 0, 10, 420);

        // The card is a child of the desk while Nobody lies on the desk itself, so hiding the card
        // leaves that message in place.
        var page = room with { Desk = screen.Card = room.Desk.Child("Companion") };
        var frame = screen.HireFrame = page.Desk.With<QorHireFrame>();
        frame.Shophire = screen;
        page.Who(frame, 0, Room.Inner, values: (150, 186), skill: (230, 276));
        frame.Level = page.Strip("Level", 100, 136).Change("Level", ("Level", "レベル"), -24, 0, Room.Inner - 60, 0);

        // Below it hangs the row in which they stand.
        var row = page.Strip("Row", 304, 372);
        screen.horizontalScrollBar = row.Gauge("Slider", -46, 0, Room.Inner - 140, 0x7FA650, 26, screen, nameof(screen.OnHorizontalBar));
        screen.Place = row.Text("Place", "", Room.Inner / 2 - 6, 0, 22, Ink.Soft, 84, pivot: Pivot.Right);

        frame.Reason = page.Price(frame).Text("Why", "", 6 - Room.Inner / 2, 0, 20, Ink.Soft, 230, 2, Pivot.Left);
        // The status window and the raised part share this depth, which keeps them in front of the
        // card.
        var front = room.Front.At(0, 0, WindowZ);
        frame.StatusPopupScr = StatusWindow.Add(front);
        screen.raised = front.Raised();
        o.SetLayerTree((int)Layer.UI2D);
    });
}
