/*
 * Fills the dialogs that stand around an upgrade: its cost, a missing hammer, the last word before
 * the stroke, and the offer to wear the result. Each method adds its component to the object it is
 * given, builds a card whose buttons call that component by method name, and returns it for the
 * caller to keep. What the card shows for a particular item is left to labels and icons stored in
 * the component's fields.
 */
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Upgrade.Hammer;

namespace Vantoria.Content.Screens.Loft;

/// <summary>Confirmations between the choice of an upgrade and its payment. The dressing loft has a panel for each.</summary>
internal static class UpgradeQuestions
{
    public static QorUpGradeConfirmationDialog Cost(SceneObject o)
    {
        var dialog = o.With<QorUpGradeConfirmationDialog>();
        // The card gets the same handler as the Cancel button, so leaving it that way doesn't
        // confirm the payment.
        dialog.Card(o, "", nameof(dialog.TapCancelButton), card =>
        {
            (dialog.Title, dialog.Text) = (card.Heading, card.Text("Text", "", 2));
            var thing = card.Strip("Thing", 104);
            thing.Sheet("tray", 0, 0, card.Inner, 100, -6);
            dialog.ItemIconBase = thing.Child("Icon").At(56 - card.Inner / 2, 0).Scaled(.86f, .86f).Transform;
            // Starts 116 from the left edge, beside the icon, and ends 24 before the right edge.
            dialog.ItemName = thing.Text("Name", "", 116 - card.Inner / 2, 22, 26, width: card.Inner - 140, pivot: Pivot.Left);
            dialog.Level = thing.Change("Level", 2095178, 50, -20, card.Inner - 132, 0);
            dialog.CostOffPopUp = thing.CostOff(card.Inner / 2 - 66, 44);
            dialog.CurrentCoin = card.Value("Owned", ("You have", "所持コイン"), "");
            dialog.Coin = card.Total("Cost", ("It costs", "必要コイン"), "ic_coin");
            dialog.NotificationCheck = card.Check("Quiet", ("Don't ask about common things", "ふつうのアイテムなら確認しない"), dialog,
                nameof(dialog.TapNoticeCheckButton));
            var buttons = card.Buttons(dialog, ("Cancel", Look.Quiet, 2095176, nameof(dialog.TapCancelButton)),
                ("OK", Look.Go, "", nameof(dialog.TapOkButton)));
            // The buttons come back in the order in which they are given, so 1 is the OK button.
            // Its caption is empty here, and the dialog needs this label to write one. A button
            // put in front would shift the index.
            dialog.OkLabel = buttons[1].GetBelow<Label>()!;
        });
        return dialog;
    }

    /// <summary>Over the choice of hammers.</summary>
    public static QorUpGradeHammerConfirmationDialog NoHammer(SceneObject o)
    {
        // The negative depth brings it in front of the dialog for the choice.
        var dialog = o.At(0, 0, -40).With<QorUpGradeHammerConfirmationDialog>();
        // There is nothing to decide here: the card and its one button share a handler.
        dialog.Card(o, ("No iron hammer", "鉄のハンマーがない"), nameof(dialog.TapYesButton), card =>
        {
            dialog.DescText = card.Message("Text", "", 2);
            card.Buttons(dialog, ("OK", Look.Go, "OK", nameof(dialog.TapYesButton)));
        });
        return dialog;
    }

    public static QorUpGradePerformSelectDialog Hammer(SceneObject o)
    {
        var dialog = o.With<QorUpGradePerformSelectDialog>();
        // The card's own handler is the one of No, so the hammer falls through Yes alone.
        dialog.Card(o, ("Ready?", "打ちますか？"), nameof(dialog.TapNoButton), card =>
        {
            dialog.Text = card.Text("Text", "", 2);
            // The tick box calls the dialog itself, which keeps it in PerformUpGradeCheck, and
            // answers neither Yes nor No.
            dialog.PerformUpGradeCheck = card.Check("Skip", ("Make it quick", "手早くすませる"), dialog, nameof(dialog.TapCheckButton));
            card.Buttons(dialog, ("No", Look.Quiet, 2095176, nameof(dialog.TapNoButton)),
                ("Yes", Look.Go, ("Hammer", "打つ"), nameof(dialog.TapYesButton)));
        });
        return dialog;
    }

    /// <summary>Asks whether a new or upgraded item shall be worn.</summary>
    public static QorMixedItemEquipCheckDialog WearIt(this SceneObject o, RoomScreen scene, ScreenText heading)
    {
        var offer = o.With<QorMixedItemEquipCheckDialog>();
        // The dialog gets the screen that owns it, so the caller passes the RoomScreen in which
        // the offer appears.
        offer.qorMixedScene = scene;
        offer.Card(o, heading, nameof(offer.TapCancelButton), card =>
        {
            offer.Text = card.Text("Text", "", 2);
            var thing = card.Strip("Thing", 124);
            thing.Sheet("tray", 0, 0, card.Inner, 120, -6);
            offer.ItemIcon = thing.Child("Icon").At(62 - card.Inner / 2, 0).With<IconPlace>();
            offer.ItemName = thing.Text("Name", "", 124 - card.Inner / 2, 38, 25, width: card.Inner - 140, pivot: Pivot.Left);
            // Three plain lines, without the explaining button that PreviewRoom.Facts adds. They
            // lie at 10, -14 and -38, below the name at 38 and within the tray, which ends at -60.
            offer.Param = thing.Child("Facts").At(0, 10).With<QorMixedCheckItemParam>(facts =>
                facts.Lines = [.. Enumerable.Range(0, 3)
                    .Select(i =>
                        facts.Object.Text("Line" + i, "", 124 - card.Inner / 2, -24 * i, 20, Ink.Soft, card.Inner - 140, pivot: Pivot.Left))]);
            offer.Worn = card.Text("Worn", "", 1, 20, Ink.Soft);
            // Not now shares its handler with the card itself, so an item is put on through the
            // other button alone.
            card.Buttons(offer, ("No", Look.Quiet, ("Not now", "今はいい"), nameof(offer.TapCancelButton)),
                ("Yes", Look.Go, ("Wear it", "装備する"), nameof(offer.TapOKButton)));
        });
        return offer;
    }
}
