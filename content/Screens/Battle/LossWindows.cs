/*
 * Builds the two windows that can follow a defeat. Over tells the reason with a tip and offers the
 * world, another try or going on; Continue asks which kind of ticket to pay with to go on. Each
 * puts its component on the given object, fills a card and its fields, and seals the window last
 * with the card's pop-in. Tickets is used by Continue alone, once for the tickets needed and once
 * for those the player has.
 */
using Vantoria.Content.Rooms;
using TicketBox = Vantoria.Game.Battle.Results.Windows.QorBattleContinueGUI.TicketBox;

namespace Vantoria.Content.Screens.Battle;

/// <summary>Windows after a defeat.</summary>
internal static class LossWindows
{
    /// <summary>As wide as three buttons need, and as a phone held upright has.</summary>
    const float Width = 600;

    public static void Over(SceneObject o)
    {
        var window = o.With<QorBattleOverGUI>();
        var body = o.Child("Window");
        body.Card(Width, 2005211, card =>
        {
            card.Heading.Says(2005211);
            window.reasonLabel = card.Text("Reason", "", 2);
            window.tipsLabel = card.Message("Tip", "", 3);
            card.Space();
            var buttons = card.Strip("Buttons", 64);
            // Buttons of 168 at -180, 0 and 180 leave 12 between them and take 528 of the card's
            // 600.
            const float step = 180, width = 168;
            (window.worldButtonCollider, window.worldCrossObject) =
                buttons.Choice("World", Look.Quiet, 2005214, -step, 0, width, window, nameof(window.TapWorldButton));
            (window.retryButtonCollider, window.retryCrossObject) =
                buttons.Choice("Retry", Look.Blue, 2005213, 0, 0, width, window, nameof(window.TapRetryButton));
            // The cross that bars the button has a touch area of its own, so a tap on a barred
            // button still reaches the window, by another method than the button's.
            window.retryCrossObject.Touch(width, 60, window, nameof(window.TapRetryCross)).Clicks();
            (window.continueButtonCollider, window.continueCrossObject) =
                buttons.Choice("Continue", Look.Go, 2005212, step, 0, width, window, nameof(window.TapContinueButton));
            // As with the retry button: a tap on the cross gets its own answer.
            window.continueCrossObject.Touch(width, 60, window, nameof(window.TapContinueCross)).Clicks();
        });
        window.autoClose = true;
        // Comes after the card is filled, since the window should have its buttons by then.
        window.Seal(body.PopIn());
    }

    public static void Continue(SceneObject o)
    {
        var window = o.With<QorBattleContinueGUI>();
        var body = o.Child("Window");
        body.Card(Width, 2005221, card =>
        {
            card.Heading.Says(2005221);
            var message = card.Text("Message", 2005004, 3);
            // The controller holds the same text number as the label, so both must be changed
            // together.
            window.ticketMessageLabel = message.Object.With<QorTextController>(t => (t.TextID, t.Label) = (2005004, message));
            window.CapLabel = card.Text("Total", "", size: 20, ink: Ink.Soft);
            // Must exist before Tickets is called, which writes into it: places 0 and 1 for the
            // tickets needed, 2 and 3 for those owned.
            window.ticketBoxs = new TicketBox[4];
            (window.necessaryObject, var needRed, var needContinue) = Tickets(card, "Needed", 2005222, window, 0);
            // Going on costs one ticket of either kind, and this text is fixed here. Unlike the
            // owned numbers below, these labels get no counter.
            needRed.Text = needContinue.Text = "1";
            (window.haveObject, var red, var others) = Tickets(card, "Have", 2005223, window, 2);
            window.ticketCountGUI = red.Counts();
            window.continueticketCountGUI = others.Counts();
            card.Space();
            var buttons = card.Strip("Buttons", 64);
            // The code moves them 200 to the sides.
            const float width = 168;
            // Starts at the place the code will use. At 200 to each side, buttons of 168 leave 32
            // between them and fit into 600.
            window.cancelButtonObject = buttons.Press("Stop", Look.Quiet, 2005226, -200, 0, width, window, nameof(window.TapCancelButton));
            window.challengeTicketContinueButtonObject =
                buttons.Press("Ticket", Look.Ok, 2005225, 0, 0, width, window, nameof(window.TapContinueOkButton));
            // Separate from the object's own reference: one field serves to show and move the
            // button, the other to let it rest.
            window.ContinueTicketButton = window.challengeTicketContinueButtonObject.Rests();
            window.okButtonObject = buttons.Press("Red", Look.Go, 2005224, 200, 0, width, window, nameof(window.TapOkButton));
            card.Strip("About", 56).Press("Button", Look.Blue, 2005227, 0, 0, 260, window, nameof(window.OnClickKaiTokuBtn), 48);
        });
        window.onePush = true;
        // Last step, when labels, boxes and buttons are all set.
        window.Seal(body.PopIn());
    }

    /// <summary>A red ticket and one for continuing, each with a number. The code moves both together.</summary>
    static (SceneObject Both, Label Red, Label Other) Tickets(Card card, string name, int caption, QorBattleContinueGUI window, int first)
    {
        var row = card.Strip(name, 48);
        // Together with its caption it stands in the middle.
        const float side = 60, gap = 16;
        // The left ticket box begins at 60 - 82 - 78 = -100, so the caption's right edge lies 16
        // before it, at -116.
        row.Text("Caption", caption, side - 160 - gap, 0, 22, Ink.Soft, 120, pivot: Pivot.Right).Says(caption);
        // The outer object keeps the distance to the caption; the inner one is returned, and can
        // be moved from zero without losing it.
        var both = row.Child("Place").At(side, 0).Child("Tickets");
        return (both, Ticket(both, first, 82, "ic_ticket_red"), Ticket(both, first + 1, -82, "ic_ticket_continue"));

        // Builds one box with picture, times sign and number, records all four under its index and
        // returns the number's label. Boxes are 156 wide at 82 and -82, so 8 stays free between
        // them.
        Label Ticket(SceneObject at, int index, float x, string sprite)
        {
            // The index in the names keeps the objects of the two kinds apart under their common
            // parent.
            var back = at.Box("well", x, 0, 156, 44, name: "Back" + index);
            var picture = at.Pic(sprite, x - 54, 0, 40, 40, name: "Ticket" + index);
            var times = at.Text("Times" + index, "×", x - 22, 0, 22, Ink.Soft);
            var number = at.Text("Number" + index, "", x + 28, 0, 26, Ink.Body);
            // Stores objects instead of sprites and labels, so each part can be switched on its
            // own.
            window.ticketBoxs[index] = new()
                { BgSprite = back.Object, TicketSprite = picture.Object, PekeSprite = times.Object, TicketNumberLabel = number.Object };
            return number;
        }
    }
}
