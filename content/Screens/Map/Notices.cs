/*
 * Creates the map's notice cards and holds the helpers that they share. Add runs once over the
 * groups of cards, and each group passes its cards to Notice, which makes an object, attaches the
 * component and lets a callback fill it; the result goes into a field of the map. Buttons are
 * wired by method name, taken with nameof from the component that receives the tap. The cards lie
 * at one depth, so they aren't sorted against each other and should be shown in turn.
 */
namespace Vantoria.Content.Screens.Map;

/// <summary>The small cards that tell something over the map, one after the other.</summary>
internal static partial class Notices
{
    /// <summary>Depth in front of the map's other windows.</summary>
    const float Z = -1200;

    /// <summary>
    /// Fills fields of the map, so it must have run before the map opens one of these notices. The
    /// same parent and map go to all of the groups.
    /// </summary>
    public static void Add(SceneObject o, QorStageSelectManager map)
    {
        map.AchievementClearPopUp = Notice<QorAchievementClearPopUp>(o, map, SamplerWall.PaysOut);
        OfBoth(o, map);
        AfterBattles(o, map);
        Planets(o, map);
        Draws(o, map);
        BeforeBattles(o, map);
        Advice(o, map);
        Kitchen(o, map);
        Days(o, map);
    }

    static void AfterBattles(SceneObject o, QorStageSelectManager map)
    {
        map.ReViewPopUp = Notice<QorReViewPopUp>(o, map, notice => notice.Card(("Your opinion", "ご感想"), card =>
        {
            card.Message("Text",
                ("Do you like the isles? Tell others about them!\nA red ticket is our thanks.", "島々はいかがですか？みんなに教えてください！\nお礼に、赤チケットを1枚どうぞ。"), 2);
            card.Buttons(notice, ("Cancel", Look.Quiet, ("Not now", "今はいい"), nameof(notice.TapCloseButton)),
                ("Write", Look.Go, ("Write", "書く"), nameof(notice.TapOKButton)));
        }));
        map.SearchEndPopUp = Notice<QorSearchEndPopUp>(o, map, notice => notice.Card(2019024, card =>
        {
            notice.SupporterIcon = card.Strip("Pet", 92).Pic("", 0, 0, 88, 88, name: "Picture");
            notice.TextLabel = card.Message("Text", "", 2);
            // The label that Ways returns isn't needed here, since the caption is fixed; Ways
            // still gives both buttons to the notice.
            Ways(card, notice, ("What was found", "見つけたもの"), nameof(notice.TapResultButton), nameof(notice.TapCloseButton));
            notice.HidePopupCheckBox = Hide(card, notice, nameof(notice.OnTouchHidePopupCheckBox));
        }));
        map.SSSBonusStageCheckPopup = Notice<QorSSSBonusStageCheckPopup>(o, map, notice => notice.Card("", card =>
        {
            (notice.titleLabel, notice.messageLabel) = (card.Heading, card.Message("Text", "", 4));
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.QorBonusStageWaitingPopUp = Notice<QorBonusStageWaitingPopUp>(o, map, notice =>
            notice.Card(("Honey chamber", "蜜の間"), card =>
            {
                notice.popupTextLabel = card.Message("Text", "", 4);
                card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            }));
        map.MedalGetPopUp = Notice<QorMedalGetPopUp>(o, map, notice =>
            notice.Card(("Welcome!", "ようこそ！"), card =>
            {
                notice.Title = card.Heading;
                // The label is handed over although it already has words, so the notice can
                // replace them.
                notice.Text = card.Message("Text", ("Here are 100 medals for your first visit.", "はじめての方にメダル100枚をどうぞ。"), 2);
                card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            }));
    }

    static void Draws(SceneObject o, QorStageSelectManager map)
    {
        map.SlotRedrawRedumePopUp = Notice<QorSlotRedrawRedumePopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.TitleLabel, notice.MessageLabel) = (card.Heading, card.Message("Text", "", 3));
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapOkButton)));
        }));
    }

    static void BeforeBattles(SceneObject o, QorStageSelectManager map)
    {
        map.ItemMasterNotificationPopUp = Notice<QorItemMasterNotificationPopUp>(o, map, notice =>
            notice.Card(("Mastered!", "極めました！"), card =>
            {
                notice.Text = card.Message("Text", "", 3);
                // The first button has no caption yet. Its label is kept so that the notice can
                // write one when it knows the item.
                notice.EquipButtonText = Ways(card, notice, "", nameof(notice.TapEauipButton), nameof(notice.TapOKButton));
                notice.NotificationCheck = Hide(card, notice, nameof(notice.TapNoticeCheckButton));
                // The parent of the tick box, kept so that the row around it can be switched or
                // moved together with the box.
                notice.NoticeCheckButton = notice.NotificationCheck.Transform.Parent!.Object;
            }));
        map.StageConnectNotificationPopUp = Notice<QorStageConnectNotificationPopUp>(o, map, notice =>
            notice.Card(("Only once", "一度きり"), card =>
            {
                notice.Text = card.Message("Text", "", 4);
                card.Buttons(notice, ("Cancel", Look.Quiet, ("Back", "戻る"), nameof(notice.TapCancelButton)),
                    ("Go", Look.Go, ("Set out", "出発"), nameof(notice.TapChallengeButton)));
            }));
        map.PurchaseStagePopUp = Notice<QorPurchaseStagePopUp>(o, map, notice =>
            notice.Card(("Open for a while", "しばらく開ける"), card =>
            {
                notice.InfoText = card.Message("Text", "", 3);
                notice.NeedCoinLabel = card.Value("Price", ("Coins needed", "必要コイン"), "");
                notice.HaveCoinLavel = card.Value("Coins", ("Your coins", "所持コイン"), "");
                card.Buttons(notice, ("Cancel", Look.Quiet, ("Back", "戻る"), nameof(notice.TapCloseButton)),
                    ("Pay", Look.Go, ("Open", "開ける"), nameof(notice.TapOKButton)));
            }));
    }

    /// <summary>To another screen, and on. Gives the words of the first button.</summary>
    static Label Ways(Card card, LeadingNotice notice, ScreenText way, string go, string ok)
    {
        // The order counts: index 0 leads away and index 1 closes. Both names must be methods of
        // the notice that is passed, because they are given as plain strings and the compiler
        // can't match them to it here.
        var buttons = card.Buttons(notice, ("Way", Look.Blue, way, go), ("OK", Look.Go, "OK", ok));
        (notice.WayButton, notice.OkButton) = (buttons[0], buttons[1]);
        return buttons[0].GetBelow<Label>()!;
    }

    /// <summary>Hangs below the finished card, where it is easily seen.</summary>
    static CheckBox Hide(Card card, Component notice, string call)
    {
        const float width = 380;
        // The card's height is read now, so strips or buttons added later would run into this row;
        // call Hide last. The middle of the row lies 28 below the card's lower edge, and at 60
        // high it overlaps the card by 2, leaving no gap.
        var tail = card.Body.Child("Hide").At(0, -card.Height - 28);
        tail.Box("row", 0, 0, width, 60);
        // Up to the card: nobody closes it who misses the tick.
        tail.Shield(width, 76);
        return tail.Check("Box", ("Don't show this again", "次回から表示しない"), 0, 0, width - 30, notice, call);
    }

    /// <summary>
    /// Fills a notice that has two faces: a card that tells of one thing at a time, and a window
    /// that lists everything at once. The window is built beside the card, under the same notice,
    /// and moves in by its own slide.
    /// </summary>
    static void Opened(QorOpenRank6NoticePopUp notice)
    {
        const float listWidth = 550, listHeight = 390;
        notice.Card("", card =>
        {
            (notice.Title, notice.Text) = (card.Heading, card.Message("Text", "", 3));
            card.Space(8);
            var buttons = card.Strip("Buttons", 64);
            // Lies across the other two, which start turned off: Next covers 11 to 241 and See all
            // -241 to -11. Show either this one or the pair. This button and Next call the same
            // method.
            notice.OnlyButton = buttons.Button("OK", Look.Go, "OK", 0, 0, 240, notice, nameof(notice.TapOKButton));
            notice.NextButton = buttons.Button("OK", Look.Go, ("Next", "次へ"), 126, 0, 230, notice, nameof(notice.TapOKButton)).Off();
            notice.SkipButton = buttons.Button("All", Look.Blue, ("See all", "まとめて見る"), -126, 0, 230, notice, nameof(notice.TapSkipButton)).Off();
        });
        var list = notice.Object.Child("All");
        list.Window(600, 540, ("Now open", "開放されました"));
        // A collider as large as the window, just behind it, so that touches between its parts
        // don't fall through to what lies below.
        list.Child("Ground").At(0, 0, 2).With<BoxCollider>(area => area.Size = new(600, 540, 1));
        notice.SkipListPanel = list.Child("List").Cuts(new(0, 20, listWidth, listHeight), new(0, 10));
        // Moves only up and down, and only when the rows don't fit into the visible part.
        notice.DraggablePanel = notice.SkipListPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        notice.SkipListRoot = notice.SkipListPanel.Object.Child("Rows");
        // Lies in front of the rows and takes the drags for the whole visible part. It ends at 20
        // - 195 = -175, well above the OK button at -218, which would otherwise be covered.
        notice.ScrollCollider = list.Child("Drag").At(0, 20, -1).With<BoxCollider>(area => area.Size = new(listWidth, listHeight, 1));
        // Needs the panel made above; without this link the collider would catch the finger and
        // move nothing.
        notice.ScrollCollider.Object.With<DragContents>(drag => drag.Panel = notice.DraggablePanel);
        list.Button("OK", Look.Go, "OK", 0, -218, 240, notice, nameof(notice.TapSkipListOkButton));
        // A pattern to be copied for the rows of the list. The layer is set last because it goes
        // down the tree and reaches only the box and text that already exist.
        notice.SkipListObjectPrefab = Author.Template("OpenedRow", row =>
        {
            row.Box("row", 25, 0, 520, 108);
            row.Text("Text", "", 25, 0, 22, width: 480, lines: 3);
            row.SetLayerTree((int)Layer.UI2D);
        });
        notice.ListSlide = list.WaitsBelow();
    }

    /// <summary>
    /// Names the object after the type, and gives the component its map before fill runs, so that
    /// fill and the methods it calls can use it. The finished component is returned for the map's
    /// field. T must be named or inferred at the call, since it decides which component is
    /// attached.
    /// </summary>
    internal static T Notice<T>(SceneObject o, MapBase map, Action<T> fill) where T : MapNotice =>
        o.Child(typeof(T).Name).At(0, 0, Z).With<T>(notice =>
        {
            notice.Map = map;
            fill(notice);
        });
}
