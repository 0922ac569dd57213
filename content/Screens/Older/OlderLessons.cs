/*
 * Builds the template of the older lessons: a room with purse, figure and a theatre in which the
 * skills are learned, with frame and screen holding each other.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Older;

/// <summary>The older lessons: the theatre, before which the player stands and learns.</summary>
internal static class OlderLessons
{
    const int Title = 2012000;

    public static Template Template { get; } = Author.Template(nameof(QorShopLearn), o =>
    {
        var screen = o.With<QorShopLearn>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.DressingLoft, screen, nameof(screen.TapBack), Title);
        (screen.BackButtonScr, screen.Gold, screen.Figure) = (room.Back, room.Counter("Gold", "ic_coin"), room.Figure());
        room.Card();
        screen.LearnFrame = room.Theatre<QorLearnFrame>(room.Desk);
        screen.LearnFrame.ShopLearn = screen;
        o.SetLayerTree((int)Layer.UI2D);
        // Lifted last, when the frame knows its screen and the tree has its layer.
        screen.LearnFrame.LiftCurtain();
    });
}
