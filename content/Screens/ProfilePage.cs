using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>The player's card in the Other menu, side by side or one below the other, and the windows that it opens.</summary>
internal static class ProfilePage
{
    const int Level = 2095178, Attack = 2095179, Health = 2095180, ChangeName = 2095181, KeepCodes = 2095182,
        NewName = 2095184, Take = 2095185;

    /// <summary>Text for a new player without titles.</summary>
    public const int NoTitles = 2095183;

    const int Cancel = 2095176, Titles = 2014022, FriendCode = 2000000207, PassCode = 2000000208, Show = 2000000214,
        Copy = 2000000215, Close = 2002049;

    const float Width = 420, Height = 350, WindowZ = -70, Hidden = -900;

    public static void Fill(QorOtherProfile page, SceneObject o)
    {
        var windows = o.Child("Windows").At(0, 0, WindowZ);
        Template name = NameWindow(), titles = TitleWindow();
        page.Links = NetworkWindows.Fill(o.Child("Links"), page.Object);
        page.MyStatus_H = Card("Lying", new(-218, 0), new(218, 0), -226, 400);
        page.MyStatus_V = Card("Upright", new(0, 186), new(0, -186), -412, 270);
        page.MyStatus_V.Object.GrowsUpright(1.25f);
        (page.useLayoutChange, page.otherObjectH, page.otherObjectV) = (true, page.MyStatus_H.Object, page.MyStatus_V.Object);

        QorProfileMyStatus Card(string way, Vector2 player, Vector2 codes, float networks, float buttons) =>
            o.Child(way).With<QorProfileMyStatus>(card =>
            {
                card.endCallObject = page.Object;
                card.WindowParent = windows;
                card.NameChangeTemplate = name;
                card.HornorTemplate = titles;
                Player(card.Object.Child("Player").At(player.X, player.Y), card);
                Codes(card.Object.Child("Codes").At(codes.X, codes.Y), card);
                card.Links = page.Links;
                Networks(card.Object.Child("Networks").At(0, networks), card, buttons);
            });
    }

    static void Player(SceneObject o, QorProfileMyStatus card)
    {
        o.Box("paper", 0, 0, Width, Height, -10);
        card.PlayerName = o.Text("Name", "", 0, 122, 34, width: Width - 60);
        card.Honor = o.Text("Title", "", 0, 88, 20, Ink.Soft, Width - 60);
        card.Level = Value("Level", Level, 44);
        card.Atk = Value("Attack", Attack, 8);
        card.HP = Value("Health", Health, -28);
        o.Buttons(0, -108, Width - 48, card, ("ChangeName", Look.Blue, ChangeName, nameof(card.TapNameChangeButton)),
            ("Titles", Look.Blue, Titles, nameof(card.TapHornorButton)));

        Label Value(string name, int caption, float y)
        {
            o.Text(name + "Caption", caption, -Width / 2 + 36, y, 22, Ink.Soft, 180, pivot: Pivot.Left);
            return o.Text(name, "", Width / 2 - 36, y, 26, width: 180, pivot: Pivot.Right);
        }
    }

    static void Codes(SceneObject o, QorProfileMyStatus card)
    {
        const float left = -Width / 2 + 36, buttons = 118;
        o.Box("paper", 0, 0, Width, Height, -10);
        o.Text("FriendCodeCaption", FriendCode, left, 122, 20, Ink.Soft, 300, pivot: Pivot.Left);
        card.labelFriendCode = o.Text("FriendCode", "", left, 84, 32, width: 220, pivot: Pivot.Left);
        o.Button("Copy", Look.Quiet, Copy, buttons, 84, 120, card, nameof(card.TapFriendCodeCopy), 56);
        o.Text("PassCodeCaption", PassCode, left, 26, 20, Ink.Soft, 300, pivot: Pivot.Left);
        card.textFriendPassCode = o.Child("PassCode").At(0, -12);
        card.labelFriendPassCode = card.textFriendPassCode.Text("Text", "", left, 0, 32, width: Width - 72, pivot: Pivot.Left);
        card.buttonFriendPassCode = o.Button("Show", Look.Blue, Show, buttons, -12, 120, card, nameof(card.TapTakeoverView), 56);
        card.Advice = o.Text("Keep", KeepCodes, 0, -108, 20, Ink.Soft, Width - 72, 4);
    }

    static void Networks(SceneObject o, QorProfileMyStatus card, float width)
    {
        o.Box("paper", 0, 0, 2 * width + 44, 90, -10);
        card.Networks = NetworkWindows.Buttons(o, 0, Look.Blue, width, card, nameof(card.TapTwitterButton), nameof(card.TapFacebookButton));
    }

    public static Template NameWindow() => Window<QorProfileNameChange>("NameWindow", (name, o) =>
    {
        o.Window(560, 250, NewName);
        name.NameInput = o.Input("Name", 0, 34, 440, 12, name, "").Refuses();
        name.NameInput.EnterButton = o.Buttons(0, -64, 500, name, ("Cancel", Look.Quiet, Cancel, nameof(name.TapBackButton)),
            ("Take", Look.Go, Take, nameof(name.TapNameChangeOK)))[1];
    });

    public static Template TitleWindow() => Window<QorProfileHornor>("TitleWindow", (titles, o) =>
    {
        o.Window(560, 470, Titles);
        const float width = 500, height = 340, row = 76;
        var rows = o.Rows("Titles", 0, 20 + height / 2, width, height, height, row);
        rows.Nothing = o.Text("Nothing", NoTitles, 0, 20, 26, Ink.Soft, width).Object;
        TitleRows(titles, rows);
        o.Button("Close", Look.Back, Close, 0, -186, 200, titles, nameof(titles.TapBackButton));
    });

    public static void TitleRows(QorProfileHornor titles, RowList rows) => (titles.List, rows.RowTemplate) = (rows, titleRow);

    static readonly Template titleRow = Author.Template("Title", row =>
    {
        var title = row.With<QorProfileHornorListObject>();
        const float width = 484, words = 72 - width / 2;
        row.Sheet("tray", 0, 0, width, 68, -6);
        title.checkBox = row.Check("Box", "", 6, 0, width - 16, title, nameof(title.ChangeTitleName));
        title.textNameLabel = title.checkBox.Object.GetBelow<Label>()!;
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
        body.At(0, Hidden);
        o.OpeningShield(-100);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
