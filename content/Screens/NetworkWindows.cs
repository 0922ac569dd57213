/*
 * Builds the windows that a player's card opens for accounts in other networks: a question, a list
 * of friends to invite with a letter over it, and the results. Fill makes them under one
 * ProfileLinks, which keeps the windows; question and list get it back as Profile. Each window
 * waits below the screen through Waits and comes in by the tween made there. Buttons makes the
 * pair of network buttons and does not depend on Fill, which sets no layer for its own tree.
 */
namespace Vantoria.Content.Screens;

/// <summary>Windows over a player's card for accounts in other networks.</summary>
internal static class NetworkWindows
{
    /// <summary>The networks by name.</summary>
    public const int First = 4000056, Second = 4000054;

    /// <summary>
    /// Numbers of texts, given where other windows give a pair of words. Cancel serves the question
    /// and the letter, and Close serves the list and the results, so a change reaches both places.
    /// </summary>
    const int InviteList = 2014035, Everybody = 2095186, Cancel = 2095176, Copy = 2000000215, Close = 2002049, Yes = 4000158, Letter = 2014003;

    /// <summary>Depths of the mask over the card, of the windows over it, and of the letter over the list.</summary>
    const float MaskZ = -60, WindowZ = -70, LetterMaskZ = -5, LetterZ = -10;

    /// <summary>
    /// Hidden is the height at which a waiting window stands, far below the middle.
    /// </summary>
    const float Width = 560, ListWidth = 500, Hidden = -1100;

    public static ProfileLinks Fill(SceneObject o, SceneObject page) => o.With<ProfileLinks>(links =>
    {
        links.endCallObject = page;
        links.ma = o.Mask("Mask", MaskZ);
        (links.SNS, links.SNSTween) = Question(o.Child("Question").At(0, 0, WindowZ), links);
        (links.Invite, links.InviteTween) = List(o.Child("Invite").At(0, 0, WindowZ), links);
        links.Results = Results(o.Child("Results").At(0, 0, WindowZ));
    });

    /// <summary>One for each network, side by side.</summary>
    public static NetworkButtons Buttons(SceneObject o, float y, Look look, float width, Component target, string first, string second) =>
        o.With<NetworkButtons>(buttons =>
        {
            // Half a button and half the gap of 10. With a width of 200 this is 105: the first
            // button covers -205 to -5, the second 5 to 205.
            buttons.Place = width / 2 + 5;
            buttons.TwitterButton = o.Button("First", look, First, -buttons.Place, y, width, target, first).MarkedBy("network_a", width);
            buttons.FacebookButton = o.Button("Second", look, Second, buttons.Place, y, width, target, second).MarkedBy("network_b", width);
        });

    /// <summary>Neutral colours instead of a company's logo.</summary>
    static SceneObject MarkedBy(this SceneObject button, string icon, float width)
    {
        const float side = 38, place = 34, edge = 12, size = 21;
        // The text uses the area on the right of the icon.
        const float from = place + side / 2 + 4;
        button.Pic(icon, place - width / 2, 2, side, side, 4, "Icon");
        var label = button.GetBelow<Label>()!;
        // Moves the text to the middle of the area that the icon leaves. With a width of 200 that
        // area runs from 57 to 188, so it is 131 wide and its middle lies (57 - 12) / 2 = 22.5
        // right of the button's. The shift is added to the present place, so this may run only
        // once for a button.
        label.Transform.LocalPosition += new Vector3((from - edge) / 2, 0, 0);
        label.Object.Scaled(size, size);
        (label.LineWidth, label.MaxLines) = ((int)(width - from - edge), 2);
        return button;
    }

    static (QorProfilePopUpSNS, PositionTween) Question(SceneObject o, ProfileLinks links)
    {
        var question = o.With<QorProfilePopUpSNS>();
        question.Profile = links;
        question.TitleLabel = o.Window(Width, 270, "");
        question.TextLabel = o.Text("Text", "", 0, 34, 26, width: Width - 80, lines: 3);
        // The array follows the order of the entries, and the colliders are taken from it by
        // index: 0 is Cancel, 1 is Yes. Entries and indices have to change together.
        var buttons = o.Buttons(0, -74, Width - 60, question, ("Cancel", Look.Quiet, Cancel, nameof(question.TapCancelButton)),
            ("Yes", Look.Go, Yes, nameof(question.TapOkButton)));
        (question.ChancelButton, question.OKButton) = (buttons[0].Get<BoxCollider>()!, buttons[1].Get<BoxCollider>()!);
        return (question, o.Waits());
    }

    static (QorProfileInviteList, PositionTween) List(SceneObject o, ProfileLinks links)
    {
        const float width = ListWidth, height = 340, top = 40;
        var list = o.With<QorProfileInviteList>();
        list.Profile = links;
        o.Window(Width, 470, InviteList);
        list.List = o.Scrolled("Friends", 0, 20, width, height);
        // The first row's middle is 40 under the upper edge, 170 - 40 = 130. A row is 68 high, so
        // 6 remain free above it.
        list.ListRoot = list.List.Object.Child("Root").At(0, height / 2 - top);
        list.Nothing = o.Text("Nothing", Everybody, 0, 20, 26, Ink.Soft, width, 2).Object;
        // A row is made from a template of its own, outside this window's tree, and so has to set
        // its layer itself.
        list.RowTemplate = Author.Template("Friend", row =>
        {
            FriendRow(row);
            row.SetLayerTree((int)Layer.UI2D);
        });
        o.Button("Close", Look.Back, Close, 0, -186, 200, list, nameof(list.TapBackButton));

        // Mask and letter are children of the list, so their depths add to its own: -70 - 5 = -75
        // and -70 - 10 = -80. They also move with the list when it slides.
        list.ma = o.Mask("LetterMask", LetterMaskZ);
        var letter = o.Child("Letter").At(0, 0, LetterZ);
        letter.Window(Width - 20, 330, Letter);
        list.InviteName = letter.Text("Name", "", 0, 92, 26, width: Width - 80);
        letter.Box("well", 0, 10, Width - 70, 110);
        list.InviteMessage = letter.Text("Message", "", 0, 10, 24, width: Width - 110, lines: 3);
        letter.Buttons(0, -104, Width - 80, list, ("Cancel", Look.Quiet, Cancel, nameof(list.TapCancelButton)),
            ("Copy", Look.Go, Copy, nameof(list.TapOKButton)));
        list.InviteTween = letter.Waits();
        return (list, o.Waits());
    }

    public static QorProfileInviteMenu FriendRow(SceneObject o)
    {
        // The row is 484 wide, so the button's middle is at 242 - 75 - 10 = 157 and it covers 82
        // to 232. The name runs from -218 to 62 and stays 20 away from it.
        const float width = ListWidth - 16, button = 150, place = width / 2 - button / 2 - 10;
        var row = o.With<QorProfileInviteMenu>();
        o.Box("row", 0, 0, width, 68);
        o.With<BoxCollider>(area => area.Size = new(width, 68, 1)).Object.With<DragContents>();
        row.AccountName = o.Text("Name", "", 24 - width / 2, 0, 26, width: width - button - 54, pivot: Pivot.Left);
        // The row's collider lies under the whole button, so the button is brought 1 nearer to get
        // its own taps. It also has DragContents, as the row does, so that a drag can begin on
        // either.
        var invite = o.Button("Invite", Look.Ok, "", place, 0, button, row, nameof(row.TapInviteButton), 54).At(place, 0, -1);
        invite.With<DragContents>();
        (row.InviteButtonLabel, row.InviteButtonBG, row.bCollider) =
            (invite.GetBelow<Label>()!, invite.Get<ImageButton>()!, invite.Get<BoxCollider>()!);
        return row;
    }

    static LinkResults Results(SceneObject o)
    {
        const float width = 480, height = 220;
        var results = o.With<LinkResults>();
        results.ResultTitleLabel = o.Window(Width, 440, "");
        results.ResultLabel = o.Text("Kind", "", 0, 148, 26, width: width);
        o.Box("well", 0, 10, width + 20, height + 16);
        results.List = o.Scrolled("Friends", 0, 10, width, height);
        // Hangs from its upper edge, 8 under that of the visible area, so that further names
        // extend downwards, where the list can be scrolled.
        results.ResultFriendLabel = results.List.Object.Text("Names", "", 0, height / 2 - 8, 26, lines: 0, pivot: Pivot.Top);
        results.ResultFriendLabel.Object.With<DragContents>();
        o.Button("Ok", Look.Ok, Close, 0, -164, 200, results, nameof(results.TapOkButton));
        results.ResultFriendTween = o.Waits();
        return results;
    }

    /// <summary>
    /// Replaces the place given before by the start of the slide, so the window is away until its
    /// tween runs. Call it after the window has been placed.
    /// </summary>
    static PositionTween Waits(this SceneObject o)
    {
        var slide = o.SlideIn(0, Hidden);
        o.Transform.LocalPosition = slide.From;
        return slide;
    }
}
