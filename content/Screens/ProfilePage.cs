/*
 * Puts the player's card into a page of the Other menu and builds the two windows for changing
 * name and title. Fill makes the holder for windows and the links first, then leaves the card
 * itself to ProfileRoom, which in turn takes NameWindow and TitleWindow from here. Both windows
 * come from the generic Window, which adds the mask and the slide around their content.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>The player's card in the Other menu, and the windows that it opens.</summary>
internal static class ProfilePage
{
    const int NewName = 2095184, Take = 2095185;

    /// <summary>Text for a new player without titles.</summary>
    public const int NoTitles = 2095183;

    const int Cancel = 2095176, Titles = 2014022, Close = 2002049;

    /// <summary>
    /// Height at which a window's body waits before it slides in.
    /// </summary>
    const float Hidden = -900;

    public static void Fill(QorOtherProfile page, SceneObject o)
    {
        var windows = o.Child("Front").At(0, 0, OtherScreen.WindowZ);
        // Made before the card, which is handed these links.
        page.Links = NetworkWindows.Fill(windows.Child("Links"), page.Object);
        var mat = o.Child("Lying");
        // Given the lying height for both ways, since the next line hides the mat on an upright
        // screen.
        mat.Card(RoomLook.PostHatch, Room.CardWidth, Room.CardLying, Room.CardLying);
        mat.IsSeen(lying: true, upright: false);
        var card = ProfileRoom.Fill(o, windows, page.Object, page.Links);
        (page.MyStatus_H, page.MyStatus_V) = (card, card);
    }

    public static Template NameWindow() => Window<QorProfileNameChange>("NameWindow", (name, o) =>
    {
        o.Window(560, 250, NewName);
        name.NameInput = o.Input("Name", 0, 34, 440, 12, name, "").Refuses();
        // Enter acts like "Take", picked by its index 1; putting another button before it would
        // change what Enter does.
        name.NameInput.EnterButton = o.Buttons(0, -64, 500, name, ("Cancel", Look.Quiet, Cancel, nameof(name.TapBackButton)),
            ("Take", Look.Go, Take, nameof(name.TapNameChangeOK)))[1];
    });

    public static Template TitleWindow() => Window<QorProfileHornor>("TitleWindow", (titles, o) =>
    {
        o.Window(560, 470, Titles);
        const float width = 500, height = 340, row = 76;
        // The list starts at 20 + 170 = 190 and is 340 high, so its middle is 20, where the text
        // for an empty list stands.
        var rows = o.Rows("Titles", 0, 20 + height / 2, width, height, height, row);
        rows.Nothing = o.Text("Nothing", NoTitles, 0, 20, 26, Ink.Soft, width).Object;
        TitleRows(titles, rows);
        o.Button("Close", Look.Back, Close, 0, -186, 200, titles, nameof(titles.TapBackButton));
    });

    /// <summary>
    /// A list needs both halves: the titles must know their list, and the list must know what to
    /// make rows from.
    /// </summary>
    public static void TitleRows(QorProfileHornor titles, RowList rows) => (titles.List, rows.RowTemplate) = (rows, titleRow);

    static readonly Template titleRow = Author.Template("Title", row =>
    {
        var title = row.With<QorProfileHornorListObject>();
        const float width = 484, words = 72 - width / 2;
        row.Sheet("tray", 0, 0, width, 68, -6);
        title.checkBox = row.Check("Box", "", 6, 0, width - 16, title, nameof(title.ChangeTitleName));
        title.textNameLabel = title.checkBox.Object.GetBelow<Label>()!;
        // The check box stands at x = 6, so 6 is taken off to bring the name in line with the feat
        // below it. The depth is kept as it was.
        title.textNameLabel.Object.At(words - 6, 12, title.textNameLabel.Transform.LocalPosition.Z);
        title.Feat = row.Text("Feat", "", words, -16, 17, Ink.Soft, width - 90, pivot: Pivot.Left);
        row.SetLayerTree((int)Layer.UI2D);
    });

    static Template Window<T>(string name, Action<T, SceneObject> fill) where T : ProfileWindow => Author.Template(name, o =>
    {
        var window = o.With<T>();
        window.ma = o.Mask("Mask", 10);
        var body = o.Child("Body");
        window.Slide = body.SlideIn(0, Hidden);
        fill(window, body);
        // Moved away only after the slide is made and the content is in; keep this order.
        body.At(0, Hidden);
        o.OpeningShield(-100);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
