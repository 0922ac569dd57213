/*
 * Builds the four cards about travelling to planets and playing there: the question before
 * leaving, the honey won, the stages that opened and those that closed. Planets is called from
 * Add, makes the cards through Notice and keeps them in fields of the map. The number of jars
 * follows PlanetRanks.Honeys, so the result card and the rank cells stay in step.
 */
namespace Vantoria.Content.Screens.Map;

// On the way to the planets, and there.
internal static partial class Notices
{
    static void Planets(SceneObject o, QorStageSelectManager map)
    {
        map.MoveWorldConfirmPopup = Notice<QorMoveWorldConfirmPopup>(o, map, notice => notice.Card("", card =>
        {
            (notice.titleLabel, notice.messageLabel) = (card.Heading, card.Message("Text", "", 2));
            notice.AreaOpenButtons = card.Buttons(notice, ("Cancel", Look.Quiet, ("Stay", "やめる"), nameof(notice.TapCloseButton)),
                ("Go", Look.Go, ("Set sail", "出航"), nameof(notice.TapOKButton)));
            // Shares the row with the two buttons above but is centred in it, so it starts turned
            // off. Both sets are arrays, which lets the notice switch from one to the other as a
            // whole.
            notice.AreaLockedButtons = [notice.AreaOpenButtons[0].Transform.Parent!.Object.Button("OK", Look.Go, "OK", 0, 0, 240, notice,
                nameof(notice.TapCloseButton)).Off()];
            // Has to come after the buttons, because Hide measures the height that the card has
            // reached.
            notice.HidePopupCheckBox = Hide(card, notice, nameof(notice.OnTouchHidePopupCheckBox));
            notice.PopupCheckBoxParent = notice.HidePopupCheckBox.Transform.Parent!.Object;
        }));
        map.FrontierSweetResultPopup = Notice<QorFrontierSweetResultPopup>(o, map, notice => notice.Card(2002421, card =>
        {
            notice.baseSweetNumLabel = card.Value("Base", 2002422, "");
            notice.bonusNumLabel = card.Value("More", 2002426, "");
            notice.TotalNumLabel = card.Value("Total", 2002423, "");
            notice.bonusLabel = card.Message("Terms", "", 6, 20);
            var jar = card.Strip("Jar", 60);
            // One jar for each honey, in the order of Honeys: index 0 is light, 1 amber and 2
            // dark. The icons and counts below are made from this array, so the same index fits
            // all three.
            notice.Jars = [.. PlanetRanks.Honeys.Select((_, i) => jar.Child("Jar" + i))];
            notice.itemIcon = [.. notice.Jars.Select(one => one.Pic("", -40, 0, 50, 50, name: "Item"))];
            notice.TotalMaterialNumAnimationLabel = [.. notice.Jars.Select(one => one.Text("Count", "", -12, 0, 26, Ink.Number, 82, pivot: Pivot.Left))];
            // Scales the strip and not a single jar, so the jars shrink together from 1.25 to
            // their normal size.
            notice.TotalMaterialNumScale = jar.Grows(new(1.25f, 1.25f, 1), Vector3.One, .6f);
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.FrontierNewStageOpenNotifyPopup = Notice<QorFrontierNewStageOpenNotifyPopup>(o, map, notice =>
            notice.Card(("New stages!", "新しいステージ！"), card =>
            {
                // All that a planet opens at once, and the line below.
                const float height = 294;
                var window = card.Strip("Stages", height);
                window.Box("well", 0, 0, card.Inner, height);
                // In front of the card, which would catch the finger.
                notice.draggablePanel = window.Child("Front").At(0, 0, -2).Scrolled("List", 0, 0, card.Inner, height - 8);
                // Pinned at its top, at 127, which is 16 below the upper edge of the list at 143.
                // Without a line limit, a long list of stages grows downwards and can be dragged
                // into view.
                notice.popupTextLabel = notice.draggablePanel.Object.Text("Text", "", 0, height / 2 - 20, 24, width: card.Inner - 32,
                    lines: 0, pivot: Pivot.Top);
                card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            }));
        map.FrontierStageCloseNotifyPopup = Notice<QorFrontierStageCloseNotifyPopup>(o, map, notice => notice.Card("", card =>
        {
            (notice.titleLabel, notice.popupTextLabel) = (card.Heading, card.Message("Text", "", 4));
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
    }
}
