/*
 * Builds the title's corner menu and the pages that open from it, all as children of the title's
 * own object. Build makes one mask and hands it to the pages through its local Page, which also
 * gives them their title and a "Slide" child with the tween. Contents go on that tween's object,
 * so a card travels as one piece while the page itself stays in place. Records and Deletion fill
 * two of the pages and return them for wiring. Languages stands apart and also serves the rule
 * popup of TitleScreen.
 */
namespace Vantoria.Content.Screens.Beginning;

/// <summary>The title's menu with its pages. All of them come in from the left and leave a dimmed title behind.</summary>
internal static class TitleMenu
{
    const int Menu = 2000000202, Codes = 2000000210, Mend = 2000000151, Delete = 2000000211, DeletionCode = 2000000212;
    const int Show = 2000000214, Copy = 2000000215, Warning = 2000000216, Yes = 2000000110, No = 2000000111, FriendCode = 2000000207,
        PassCode = 2000000208, Close = 2000000217;

    const float MaskZ = -600, PageZ = -700, Hidden = -1700;

    public static void Build(SceneObject o, QorTitleScene title)
    {
        // The mask's z of -600 is farther away than the pages' -700, so it dims the title without
        // covering an open page.
        var mask = o.Mask("MenuMask", MaskZ);
        var tap = mask.Object.With<ButtonMessage>();
        // Sets the title and the mask before returning, and Records relies on that when it copies
        // page.TitleScene into its rows.
        T Page<T>(string name) where T : TitlePage
        {
            var place = o.Child(name).At(0, 0, PageZ);
            var page = place.With<T>();
            (page.TitleScene, page.ma) = (title, mask);
            page.pTween = place.Child("Slide").SlideIn(Hidden, 0);
            return page;
        }

        var menu = Page<QorTitleMenu>("Menu");
        (title.TitleMenu, menu.maskMessage) = (menu, tap);
        // The mask exists before the menu, so its target can be named no earlier than here; from
        // then on a tap beside the card goes to the menu.
        tap.Target = menu.Object;
        // Hangs on the corner of the screen and not on the sliding card, so it stays in view while
        // the card waits outside.
        var open = o.Edge("MenuCorner", AnchorSide.BottomLeft)
            .Button("Open", Look.Quiet, Menu, 98, 46, 150, menu, nameof(menu.TapOpenMenuButton), 50);

        var card = menu.pTween!.Object;
        card.Window(600, 530, Menu);
        card.Shield(600, 530);
        (string Name, Look Look, int Text, string Call)[] entries =
        [
            ("Codes", Look.Blue, Codes, nameof(menu.TapIDCheckButton)), ("Mend", Look.Blue, Mend, nameof(menu.TapDataRecoveryButton)),
            ("Delete", Look.Back, Delete, nameof(menu.TapUserDeleteButton)),
            ("DeletionCode", Look.Quiet, DeletionCode, nameof(menu.TapGetDelPassCodeButton)),
        ];
        // Four entries, 76 apart: their centres lie at 34, -42, -118 and -194. The explanation at
        // -240 follows directly, so a fifth entry would run into it.
        for (var i = 0; i < entries.Length; i++)
            card.Button(entries[i].Name, entries[i].Look, entries[i].Text, 0, 34 - 76 * i, 380, menu, entries[i].Call);
        card.Text("Why", ("Needed to have your data deleted from outside the game.", "ゲームの外からデータの削除を頼むときに使います。"), 0, -240, 17, Ink.Soft, 540);
        Languages(card, 181);
        foreach (var isMusic in (ReadOnlySpan<bool>)[true, false])
            card.Child(isMusic ? "Music" : "Sounds").At(isMusic ? -138 : 138, 112).Volume(isMusic, 260);
        // Parked at the -1700 the slide was given as its start, after the contents are on it, so
        // the menu begins out of sight.
        card.At(Hidden, 0);

        menu.DataRecovery = Page<QorDataRecovery>("Recovery");
        // The title and the menu hold the same page object, and so it is with the deletion code
        // below.
        title.IDCheck = menu.IDCheck = Records(Page<QorIDCheck>("Records"));
        title.getDelPassCode = menu.DelPassCode = Deletion(Page<QorGetDelPassCode>("DeletionCode"));

        // A child of the menu's object and not of its card: it has its own tween and can come in
        // without the card moving. Its buttons call the menu, as it has no page component of its
        // own.
        var warning = menu.Object.Child("Warning");
        menu.WarningTween = warning.SlideIn(Hidden, 0);
        warning.Window(520, 280, Delete);
        warning.Shield(520, 280);
        warning.Text("Text", Warning, 0, 40, 26, width: 440, lines: 3);
        warning.Button("No", Look.Quiet, No, -116, -84, 210, menu, nameof(menu.TapWarningCancelButton));
        warning.Button("Yes", Look.Back, Yes, 116, -84, 210, menu, nameof(menu.TapWarningOkButton));
        warning.At(Hidden, 0);
    }

    /// <summary>All of them in a row of 560.</summary>
    public static void Languages(SceneObject o, float y)
    {
        const float width = 106, height = 50, step = 113;
        // Centred for whatever number of languages there is. With five, the centres are -226,
        // -113, 0, 113 and 226, and the row measures 4 * 113 + 106 = 558.
        for (var i = 0; i < Words.Languages.Length; i++)
        {
            var speak = o.Child("Speak" + i).At(step * (i - (Words.Languages.Length - 1) / 2f), y).With<LanguageButton>();
            speak.Language = Words.Languages[i];
            // Mark receives the "Present" box laid over the button, not the button, so the mark
            // can be shown or hidden while the button stays.
            speak.Mark = speak.Object.Button("Button", Look.Quiet, Tongue.Of(speak.Language).Name, 0, 0, width, speak, nameof(speak.Tap), height)
                .Box("btn_go", 0, 0, width, height, 2, "Present").Object;
        }
    }

    static QorIDCheck Records(QorIDCheck page)
    {
        var card = page.pTween!.Object;
        card.Window(580, 530, Codes);
        // One row for each save slot. The step of 136 leaves 10 between rows 126 high; the first
        // three centres are 164, 28 and -108.
        page.IDCheckList = new QorIDCheckList[QorUserData.SLOTS];
        for (var slot = 0; slot < page.IDCheckList.Length; slot++)
        {
            var row = card.Child("Record" + slot).At(0, 164 - 136 * slot);
            row.Box("row", 0, 0, 530, 126);
            page.IDCheckList[slot] = row.With<QorIDCheckList>(r =>
            {
                (r.TitleScene, r.ListNO) = (page.TitleScene, slot);
                r.SaveDataTitle = row.Text("Record", "", -246, 42, 22, Ink.Soft, 150, pivot: Pivot.Left);
                r.Name2 = row.Text("Name", "", -80, 42, 24, Ink.Body, 320, pivot: Pivot.Left);
                r.IDTitle = row.Text("CodeTitle", FriendCode, -246, 8, 18, Ink.Soft, 180, pivot: Pivot.Left);
                // Kept as an object, not a label, and it lies across the middle of the row where
                // the code and its buttons are.
                r.Vacant = row.Text("Vacant", ("No record yet", "まだ記録がありません"), 0, -6, 24, Ink.Soft, 300).Object;
                r.ID = row.Text("Code", "", -246, -24, 26, Ink.Body, 200, pivot: Pivot.Left);
                r.ButtonFriendCodeCopy = row.Button("Copy", Look.Quiet, Copy, 20, -24, 110, r, nameof(r.OnClickFriendCodeCopy), 56);
                // The button and the pass code label below share the place at 170, -24, so one is
                // meant to give way to the other.
                r.PasswardButton = row.Button("Show", Look.Blue, PassCode, 170, -24, 170, r, nameof(r.OnCLickPasswardButton), 56);
                r.Passward = row.Text("PassCode", "", 170, -24, 24, Ink.Body, 170);
            });
        }
        card.Button("Close", Look.Back, Close, 0, -222, 200, page, nameof(page.CloseIDCheck), 52);
        card.At(Hidden, 0);
        return page;
    }

    static QorGetDelPassCode Deletion(QorGetDelPassCode page)
    {
        var card = page.pTween!.Object;
        card.Window(520, 260, DeletionCode);
        page.DelPassCode = card.Text("Code", "", 0, 30, 36, width: 440);
        // Lies on the same spot as the code's label, like the button and pass code in the records.
        page.DelPassCodeButton = card.Button("Show", Look.Blue, Show, 0, 30, 240, page, nameof(page.OnCLickDelPassCodeButton));
        card.Button("Close", Look.Back, Close, 0, -70, 200, page, nameof(page.CloseDelPassCode));
        card.At(Hidden, 0);
        return page;
    }
}
