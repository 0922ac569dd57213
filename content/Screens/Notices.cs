/*
 * Builds three cards over the map and stores them in its QorStageSelectManager: a message, a
 * notice about time played, and a notice of what has opened. Notice makes the object and its
 * component, Card puts a sliding card with its content into it, and Slide makes the tween, which
 * stays off until it is wanted. The first two cards send OK to the map's sPopUpController, so that
 * must be set before Add is called. The third handles its own buttons and has a second window with
 * a list.
 */
namespace Vantoria.Content.Screens;

/// <summary>The small cards that tell something over the map, one after the other.</summary>
internal static class Notices
{
    /// <summary>In front of the map's other windows.</summary>
    const float Z = -1200;

    /// <summary>
    /// Both the place where a card is made and the start of its tween; they have to agree, or the
    /// card would jump when the slide begins.
    /// </summary>
    const float Hidden = -900;

    public static void Add(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sPopUpController;
        map.AdminPopUp = Notice<QorAdminPopUp>(o, map, notice => notice.tPosition = Card(notice, "", card =>
        {
            (notice.Title, notice.Text) = (card.Heading, card.Message("Text", "", 3));
            // This tap goes to the notice itself and not to the controller, which only hears of
            // OK.
            notice.HidePopupCheckBox = card.Check("Hide", ("Don't tell me again", "今後は知らせない"), notice, nameof(notice.OnTouchHidePopupCheckBox));
            notice.HidePopupCheckBoxRoot = notice.HidePopupCheckBox.Object;
            card.Buttons(ways, ("OK", Look.Go, "OK", nameof(ways.TapAdminOkButton)));
        }));
        map.LimitStageUsedPopUp = Notice<QorLimitStageUsedPopUp>(o, map, notice => notice.tPosition = Card(notice, ("Time is up", "時間です"), card =>
        {
            (notice.Label03, notice.Label05) = (card.Text("Played", ""), card.Text("Break", ""));
            card.Buttons(ways, ("OK", Look.Go, "OK", nameof(ways.TapUsedOkButton)));
        }));
        map.OpenRank6NoticePopUp = Notice<QorOpenRank6NoticePopUp>(o, map, Opened);
    }

    /// <summary>
    /// Makes two windows for one notice: the card that tells of something new, and the list of
    /// everything at once. Both start hidden and have their own tween.
    /// </summary>
    static void Opened(QorOpenRank6NoticePopUp notice)
    {
        const float listWidth = 550, listHeight = 390;
        var told = Card(notice, "", card =>
        {
            (notice.Title, notice.Text) = (card.Heading, card.Message("Text", "", 3));
            card.Space(8);
            var buttons = card.Strip("Buttons", 64);
            // OnlyButton covers -120 to 120 and lies over the pair beside it, Next from 11 to 241
            // and All from -241 to -11. The notice has to show either the one or the pair.
            // OnlyButton and NextButton call the same method.
            notice.OnlyButton = buttons.Button("OK", Look.Go, "OK", 0, 0, 240, notice, nameof(notice.TapOKButton));
            notice.NextButton = buttons.Button("Next", Look.Go, ("Next", "つぎへ"), 126, 0, 230, notice, nameof(notice.TapOKButton));
            notice.SkipButton = buttons.Button("All", Look.Blue, ("See all", "まとめて見る"), -126, 0, 230, notice, nameof(notice.TapSkipButton));
        });
        var list = notice.Object.Child("All").At(0, Hidden);
        list.Window(600, 540, ("Now open", "開放されました"));
        list.With<BoxCollider>(area => area.Size = new(600, 540, 1));
        notice.SkipListPanel = list.Child("List").With<Panel>(cut => (cut.Clipping, cut.ClipRange, cut.ClipSoftness) = (Clipping.Soft, new(0, 20, listWidth, listHeight), new(0, 10)));
        // Rows move only up and down, and only when they do not fit into the 390 of the visible
        // area.
        notice.DraggablePanel = notice.SkipListPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        notice.SkipListRoot = notice.SkipListPanel.Object.Child("Rows");
        // Lies beside the panel in the tree, not in it, so it stays still while the rows move. It
        // covers just the visible area and is 1 nearer than the window's own collider, which would
        // otherwise take the drag.
        notice.ScrollCollider = list.Child("Drag").At(0, 20, -1).With<BoxCollider>(area => area.Size = new(listWidth, listHeight, 1));
        notice.ScrollCollider.Object.With<DragContents>(drag => drag.Panel = notice.DraggablePanel);
        list.Button("OK", Look.Go, "OK", 0, -218, 240, notice, nameof(notice.TapSkipListOkButton));
        notice.SkipListObjectPrefab = Author.Template("OpenedRow", row =>
        {
            row.Box("row", 25, 0, 520, 108);
            row.Text("Text", "", 25, 0, 22, width: 480, lines: 3);
            row.SetLayerTree((int)Layer.UI2D);
        });
        // The order counts: the card's tween is at 0, the list's at 1.
        notice.tPosition = [told, Slide(list)];
    }

    /// <summary>
    /// The child is named after its type. sManager is set before fill runs, so the content can
    /// already rely on it.
    /// </summary>
    static T Notice<T>(SceneObject o, QorStageSelectManager map, Action<T> fill) where T : MapNotice => o.Child(typeof(T).Name).At(0, 0, Z).With<T>(notice =>
    {
        notice.sManager = map;
        fill(notice);
    });

    /// <summary>Comes from below; nothing behind it can be pressed through it.</summary>
    static PositionTween Card(MapNotice notice, ScreenText heading, Action<Card> fill)
    {
        var slide = notice.Object.Child("Card").At(0, Hidden);
        slide.Card(Kit.CardWidth, heading, card =>
        {
            fill(card);
            // Made after fill, because the card's height depends on what was put into it. The card
            // hangs from its upper edge, so the middle is half the height down: for a height of
            // 300, at -150. A depth of 2 keeps it behind the buttons.
            card.Body.Child("Ground").At(0, -card.Height / 2, 2).With<BoxCollider>(area => area.Size = new(Kit.CardWidth, card.Height, 1));
        });
        return Slide(slide);
    }

    /// <summary>
    /// Leads from Hidden to the parent's origin in 0.3 seconds. It is made switched off, so nothing
    /// moves until it is enabled.
    /// </summary>
    static PositionTween Slide(SceneObject o) => o.With<PositionTween>(t =>
        (t.From, t.To, t.Duration, t.Method, t.Enabled) = (new(0, Hidden, 0), default, 0.3f, TweenMethod.EaseOut, false));
}
