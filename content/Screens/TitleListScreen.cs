/*
 * Builds the screen with the player's titles: a window with a heading, and below it one node that
 * carries the frame, the list component and its rows.
 */
namespace Vantoria.Content.Screens;

/// <summary>The player's titles on a screen of their own.</summary>
internal static class TitleListScreen
{
    const int Titles = 2014022;

    public static Template Template() => Author.Template(nameof(QorTitleList), o =>
    {
        // The heading stands nearer than the list, so that rows can't cover it.
        const float headingZ = -50;
        var screen = o.With<QorTitleList>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        screen.backButtonScr = window.Child("Front").At(0, 0, headingZ).Heading("Heading", screen, nameof(screen.TapBackTopButton));
        screen.gameObjectTop = window.Child("Titles").At(0, -20);
        screen.gameObjectTop.Window(560, 460, Titles);
        ProfilePage.TitleList(screen.gameObjectTop.With<QorProfileHornor>(titles => titles.isProfile = false), screen.gameObjectTop, 360);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
