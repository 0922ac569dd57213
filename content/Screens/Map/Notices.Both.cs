/*
 * Builds the notices that do not depend on which map opens them and keeps each on the map. Notice
 * makes the component, then a card is laid out in which the labels to be filled later are handed
 * to the component and the buttons are tied to its methods by name. Where a heading is empty, the
 * component receives the heading's label as its title and can write it. The login calendar is the
 * one notice that computes a grid of places.
 */
namespace Vantoria.Content.Screens.Map;

// Announcements that both maps share.
internal static partial class Notices
{
    /// <summary>
    /// Takes the base class, so only members that MapBase declares can be set here.
    /// </summary>
    public static void OfBoth(SceneObject o, MapBase map)
    {
        // Shared by the bonus and the premium slot notice, so that both name the way to the bells
        // alike.
        ScreenText ring = ("Ring the bells", "鐘を鳴らす");
        map.AdminPopUp = Notice<QorAdminPopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.Title, notice.Text) = (card.Heading, card.Message("Text", "", 3));
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            notice.HidePopupCheckBox = Hide(card, notice, nameof(notice.OnTouchHidePopupCheckBox));
            // The root is whatever object Hide puts directly around the check box. A further layer
            // in Hide would change what is switched with it.
            notice.HidePopupCheckBoxRoot = notice.HidePopupCheckBox.Transform.Parent!.Object;
        }));
        map.LimitStageUsedPopUp = Notice<QorLimitStageUsedPopUp>(o, map, notice => notice.Card(("Time is up", "時間です"), card =>
        {
            (notice.Label03, notice.Label05) = (card.Text("Played", ""), card.Text("Break", ""));
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.OpenRank6NoticePopUp = Notice<QorOpenRank6NoticePopUp>(o, map, Opened);
        map.AddFriend = Notice<QorStageSelectAddFriend>(o, map, notice => notice.Card("", card =>
        {
            notice.TitleLabel = card.Heading;
            card.Text("Question", ("Would you like to be friends?", "フレンドになりますか？"));
            var who = card.Strip("Helper", 142);
            notice.Helper = MapScreen.Helper(who, card.Inner, "row");
            // Front lies 2 nearer than the row, so the button is not covered by it. Its middle is
            // 64 from the right edge and half its width is 52, which leaves a margin of 12.
            who.Child("Front").At(0, 0, -2)
                .Button("More", Look.Blue, ("More", "くわしく"), card.Inner / 2 - 64, 12, 104, notice, nameof(notice.TapFriendStatus), 40);
            card.Buttons(notice, ("Cancel", Look.Quiet, ("Not now", "今はいい"), nameof(notice.TapCloseButton)),
                ("Ask", Look.Go, ("Ask", "申請する"), nameof(notice.TapOkButton)));
        }));
        map.BonusPopUp = Notice<QorBonusPopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.TitleLabel, notice.InfoLabel) = (card.Heading, card.Message("Text", "", 1, 28));
            notice.HaveLabel = card.Value("Have", ("You have", "所持"), "");
            notice.NeedLabel = card.Value("Need", ("For one ring", "一回に使う数"), "");
            // The tickets hang on the line of the Have value, found as the parent of its label.
            // White and red take the same spot at 120, 0, so only one of them should be seen at a
            // time.
            var have = notice.HaveLabel.Transform.Parent!.Object;
            notice.FreeTicket = [have.Pic("ic_ticket_white", 120, 0, 40, 40)];
            notice.ChargedTicket = [have.Pic("ic_ticket_red", 120, 0, 40, 40)];
            Ways(card, notice, ring, nameof(notice.TapOKButton), nameof(notice.TapCloseButton));
        }));
        map.PremiumSlotLimitPopUp = Notice<QorPremiumSlotLimitPopUp>(o, map, notice =>
            notice.Card(("Ending soon", "まもなく終了"), card =>
            {
                notice.Text = card.Message("Text", "", 4);
                Ways(card, notice, ring, nameof(notice.TapSlotGotoButton), nameof(notice.TapCloseButton));
                notice.HidePopupCheckBox = Hide(card, notice, nameof(notice.OnTouchHidePopupCheckBox));
            }));
        map.npcFriendCountResetPopup = Notice<QorNPCFriendCountResetPopup>(o, map, notice =>
        {
            notice.Card(("Ask again", "もう一度頼む"), card =>
            {
                card.Message("Text", ("A red ticket brings the recommended helpers back at once.", "赤チケットで、おすすめの助っ人がすぐに戻ります。"), 2);
                notice.HaveTicketLabel = card.Value("Have", ("Red tickets", "赤チケット"), "");
                notice.UseTicketLabel = card.Value("Use", ("Tickets needed", "必要チケット"), "");
                // Buttons returns the buttons in the order given, and [1] is Use. Its caption is
                // empty here and its label goes to the notice, so Use must stay second.
                notice.OKButtonLael = card.Buttons(notice, ("Cancel", Look.Quiet, ("Back", "戻る"), nameof(notice.ClosePopup)),
                    ("Use", Look.Go, "", nameof(notice.OnOkButton)))[1].GetBelow<Label>()!;
                // Half of its 48 units is 24, so its right side ends at the card's edge.
                card.Body.Button("Why", Look.Quiet, "?", Kit.CardWidth / 2 - 24, -10, 48, notice, nameof(notice.OnClickKaiTokuBtn), 48);
            });
            // A second card on the same notice, beside the first and not inside it. Its button
            // closes with the same ClosePopup.
            notice.errorPopupPosition = notice.Object.SlidingCard("Moment", ("A moment", "もう少し"), card =>
            {
                card.Message("Text", ("The helpers come back by themselves in a few minutes. Keep your ticket!", "助っ人はあと数分で戻ります。チケットは使わずにどうぞ。"), 3);
                card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.ClosePopup)));
            });
        });
        map.LoginBonus = Notice<QorLoginBonus>(o, map, notice => notice.Card("", card =>
        {
            notice.Title = card.Heading;
            var heads = card.Strip("WeekDays", 18);
            // Centres the columns around 0: with seven days, day 0 is 3 widths to the left, day 3
            // in the middle and day 6 is 3 widths to the right. The names are reached by adding
            // the day to Monday, so they must follow one another in week order, and weekDays needs
            // a colour for each.
            for (var day = 0; day < WeekDays; day++)
                heads.Text("Day" + day, Monday + day, (day - (WeekDays - 1) / 2f) * PocketWidth, 0, 18, Ink.Soft).Color = weekDays[day];
            var month = card.Strip("Month", Weeks * PocketHeight);
            // The index in notice.Icon runs left to right and then down, from the first week at
            // the top. The remainder gives the column and the whole-number division the row: with
            // seven days, place 9 is column 2 of row 1, one width left of the middle and under the
            // heading of day 2. Dividing as floats would make the rows slope.
            notice.Icon = [.. Enumerable.Range(0, Weeks * WeekDays).Select(place => Pocket(month, "Day" + place,
                (place % WeekDays - (WeekDays - 1) / 2f) * PocketWidth, ((Weeks - 1) / 2f - place / WeekDays) * PocketHeight))];
            var present = card.Strip("Present", 30);
            // The caption starts at the left edge and the value ends 92 before the right one,
            // where the icon has its room. Together they may take .84 of the inner width, so they
            // stay apart at full length only while the remaining .16 is more than 92.
            notice.Caption = present.Text("Caption", ("Today's gift", "今日の贈り物"), -card.Inner / 2, 0, 22, Ink.Soft, card.Inner * .36f, pivot: Pivot.Left);
            notice.Present = present.Text("Value", "", card.Inner / 2 - 92, 0, 24, Ink.Body, card.Inner * .48f, pivot: Pivot.Right);
            // Both start empty and keep the columns of the caption and the value, 12 higher.
            notice.MissedDays = present.Text("MissedDays", "", -card.Inner / 2, 12, 18, Ink.Soft, card.Inner * .36f, pivot: Pivot.Left);
            notice.Missed = present.Text("Missed", "", card.Inner / 2 - 92, 12, 18, Ink.Body, card.Inner * .48f, pivot: Pivot.Right);
            // The room beside the button is free.
            notice.Gift = present.Child("Icon").At(card.Inner / 2 - 40, -28, -4).Scaled(.82f, .82f).With<IconPlace>();
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            notice.NewGetPrefab = RevealScreen.Template;
        }));
        map.CollaborationPopUp = Notice<QorCollaborationPopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.TitleLabel, notice.InfoLabel) = (card.Heading, card.Message("Text", "", 4));
            Ways(card, notice, ("To the bells", "鐘へ"), nameof(notice.TapOKButton), nameof(notice.TapCloseButton));
        }));
        map.FirstBillingCampaignInfoPopUp = Notice<QorFirstBillingCampaignInfoPopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.TitleLabel, notice.MainLabel) = (card.Heading, card.Message("Text", "", 4));
            var buttons = card.Buttons(notice, ("No", Look.Quiet, ("Back", "戻る"), nameof(notice.TapCloseButton)),
                ("Yes", Look.Go, ("Go on", "進む"), nameof(notice.TapOKButton)));
            (notice.CloseButton, notice.GoButton) = (buttons[0].Off(), buttons[1].Off());
            // Put into the row of the other two, at its middle, and it calls the same method as
            // GoButton. Whoever shows the pair must hide this one, since they share the row.
            notice.OnlyButton = buttons[0].Transform.Parent!.Object.Button("OK", Look.Go, "OK", 0, 0, 220, notice, nameof(notice.TapOKButton));
        }));
    }
}
