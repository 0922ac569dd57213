/*
 * Builds the title list as a template: the room brings the back button and a card, and
 * ProfilePage.TitleRows fills the rows on that card.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Beginning;

/// <summary>The player's titles hang on the sampler wall.</summary>
internal static class TitleListScreen
{
    public static Template Template() => Author.Template(nameof(QorTitleList), o =>
    {
        const float edge = 12, row = 76;
        var screen = o.With<QorTitleList>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.SamplerWall, screen, nameof(screen.TapBackTopButton));
        screen.backButtonScr = room.Back;
        room.Figure("Brisa");
        room.Card();
        var rows = room.Rows("Titles", edge, edge, row);
        rows.Nothing = room.Desk.Nothing("no_hook", ProfilePage.NoTitles, 0, 0, Room.Inner - 60);
        screen.gameObjectTop = rows.Object;
        // The callback clears isProfile before TitleRows receives the component, so the shared row
        // code already works with this screen's setting.
        ProfilePage.TitleRows(rows.Object.With<QorProfileHornor>(titles => titles.isProfile = false), rows);
        // Runs last, because the layer should reach the rows made above as well.
        o.SetLayerTree((int)Layer.UI2D);
    });
}
