/*
 * Builds the page on which tickets are spent to raise the rewards of a won battle. Add puts it on
 * a hidden child of the clear window's object and links the two components, so each can reach the
 * other. Gains lists the rewards before and after, Choice holds the item list and the number of
 * tickets, and Question makes the dialog that asks for confirmation. Taps on the page go to
 * QorBattleDropIncrease, those in the dialog to its own component.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Battle;

/// <summary>Offers to increase the rewards of a battle for tickets. It covers the clear window.</summary>
internal static class DropIncreasePage
{
    /// <summary>
    /// Inner is 382, the same as in the clear window's panels. Five cells of 76 make 380, so a
    /// wider cell needs fewer per line.
    /// </summary>
    const float PanelWidth = 430, PanelHeight = 376, Inner = PanelWidth - 48, Cell = 76, BackSize = 2304;

    public static void Add(SceneObject o, QorBattleClearGUI window)
    {
        // Starts switched off, and 20 nearer to the viewer than the window it covers.
        var root = o.Child("DropIncrease").At(0, 0, -20).Off();
        window.dropIncreaseBG = root.Cover();
        var page = root.With<QorBattleDropIncrease>();
        (page.battleClearGui, window.dropIncreaseMain) = (window, page);
        // The same limit as in the clear window keeps the panels of both equally large on an
        // upright screen, so one covers the other.
        var parts = root.Child("Parts").GrowsUpright(ClearWindow.MostGrowth);
        var heading = parts.Child("Heading").Both(0, 266, -34, 430);
        heading.Box("ribbon", 0, 0, 350, 66);
        heading.Text("Text", 2005113, 0, 6, 32, Ink.Title, 280).Says(2005113);

        parts.Child("Help").Both(250, 268, 184, 432).Button("Button", Look.Blue, "？", 0, 0, 60, page, nameof(page.TapHelpButton));

        Gains(page, Panel(parts, "Gains", -222, 24, 0, 196));
        Choice(page, Panel(parts, "Choice", 222, 24, 0, -192));
        var buttons = parts.Child("Buttons").Both(0, -226, 0, -420);
        window.dropIncreaseBackButton = buttons.Press("Back", Look.Back, 2002061, -108, 0, 204, page, nameof(page.TapBackButton));
        (page.nextButtonCollider, page.nextCrossObject) = buttons.Choice("Next", Look.Go, 2005292, 108, 0, 204, page, nameof(page.TapNextButton));
        // Taken from the object that carries the collider, so the picture and the touch area
        // belong to the same button.
        page.nextButtonImage = page.nextButtonCollider.Get<ImageButton>();
        // Another 40 in front of the page, and outside the growing parts, so the dialog keeps its
        // own size.
        page.DropIncreaseConfirmPopup = Question(root.Child("Question").At(0, 0, -40), page);
    }

    /// <summary>
    /// Five rows, 66 apart and 60 high, from 134 down to -130. The coin row gets a rate label like
    /// the others, but its reference is dropped, so the label stays empty.
    /// </summary>
    static void Gains(QorBattleDropIncrease page, SceneObject o)
    {
        (page.HeaderWeaponLabel, page.getWeaponLabel, page.WeaponPow) = Gain(2005236, "ic_result_ball_weapon01", 134);
        (page.HeaderAcceLabel, page.getAcceLabel, page.AccsePow) = Gain(2005237, "ic_result_ball_acc01", 68);
        (page.HeaderDressLabel, page.getDressLabel, page.DressPow) = Gain(2005238, "ic_result_ball_princess01", 2);
        (page.HeaderGoodsLabel, page.getGoodsLabel, page.GoodsPow) = Gain(2005239, "ic_result_ball_princess_acc", -64);
        (page.HeaderCoinLabel, page.getCoinLabel, _) = Gain(2008036, "ic_coin", -130);

        (Label Had, Label Gets, Label Rate) Gain(int caption, string sprite, float y)
        {
            // Uses the parameter of the enclosing method as parent. Gets and Rate share the right
            // edge, one above the other; Had stands below the caption at the left.
            var row = o.Child("Row" + caption).At(0, y);
            row.Box("well", 0, 0, Inner, 60);
            row.Pic(sprite, 30 - Inner / 2, 0, 42, 42);
            row.Text("Caption", caption, 62 - Inner / 2, 13, 18, Ink.Soft, 150, pivot: Pivot.Left).Says(caption);
            return (row.Text("Had", "", 62 - Inner / 2, -12, 20, Ink.Soft, pivot: Pivot.Left),
                row.Text("Gets", "", Inner / 2 - 14, -10, 25, Ink.Body, pivot: Pivot.Right),
                row.Text("Rate", "", Inner / 2 - 14, 16, 18, Ink.Number, pivot: Pivot.Right));
        }
    }

    static void Choice(QorBattleDropIncrease page, SceneObject o)
    {
        // The top is the middle of the list, not its edge: with a height of 180 it reaches from
        // 172 down to -8.
        const float top = 82, height = 180;
        // One step above the paper's depth of -10, so the well is seen on it and still lies behind
        // the rest.
        o.Box("well", 0, top, Inner, height, -9);
        // Clips 4 inside the well at top and bottom, so scrolled items vanish before they reach
        // its border.
        page.gridPanel = o.Child("Items").At(0, top).Cuts(new(0, 0, Inner - 4, height - 8));
        // The scale lets the list move up and down but not sideways, and it can be dragged only if
        // its content does not fit.
        var scroll = page.gridPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        // The things themselves take no touches.
        o.Child("Drag").At(0, top, -1).With<BoxCollider>(area => area.Size = new(Inner, height, 1)).Object
            .With<DragContents>(drag => drag.Panel = scroll);
        // Centre of the first cell. Columns lie at -152, -76, 0, 76 and 152; the first row lies at
        // 90 - 38 - 6 = 46, which leaves 2 below the clipped edge.
        page.grid = page.gridPanel.Object.Child("Grid").At(-2 * Cell, height / 2 - Cell / 2 - 6)
            .With<Grid>(g => (g.MaxPerLine, g.CellWidth, g.CellHeight) = (5, Cell, Cell));
        // A template from which the cells are made; picture and number are reached through the
        // component's fields.
        page.treasurePanelPrefab = BattleWindows.Piece("P_IncreasedItem", item => item.With<QorDropIncreaseItemIconGUI>(icon =>
        {
            item.Box("slot", 0, 0, 136, 136);
            icon.iconSprite = item.Pic("", 0, 0, 120, 120, name: "Picture");
            icon.levelLabel = item.Text("Count", "", 62, -46, 40, Ink.Number, pivot: Pivot.Right);
        }));
        // Stands in the middle of the list's area and is handed over as an object, to be switched
        // on when there is nothing to show.
        page.EmptyMessageObj = o.Text("Empty", 2005291, 0, top, 22, Ink.Soft, Inner - 40, 2).Says(2005291).Object;

        page.usenowTcketLabel = o.Text("Tickets", "", 52 - Inner / 2, -34, 22, Ink.Soft, 120, pivot: Pivot.Left);
        page.MostLabel = o.Text("Most", "", Inner / 2 - 8, -34, 20, Ink.Soft, 190, pivot: Pivot.Right);
        o.Pic("ic_ticket_red", 24 - Inner / 2, -34, 40, 40);
        // The result of Rests goes to the page, so that it can rest the button at the end of the
        // range.
        page.LessButton = o.Button("Less", Look.Blue, "－", -150, -90, 64, page, nameof(page.TapArrowButtonL)).Rests();
        page.MoreButton = o.Button("More", Look.Blue, "＋", 150, -90, 64, page, nameof(page.TapArrowButtonR)).Rests();
        page.Input = o.Input("Number", 0, -90, 210, 2, page, nameof(page.OnItemNumToNuseSubmit));
        page.Input.Numbers = page.Input.StartsAnew = true;
        // Written over the middle of the input field, at the same place; both have to move
        // together.
        page.useInputTcketLabel = o.Text("Uses", "", 0, -90, 28, Ink.Body, 190);
        page.useRatePowLabel = o.Text("Rate", "", 0, -148, 34, Ink.Number);
    }

    /// <summary>
    /// Puts the dialog's component on the given object. Mask and tween report to that same object
    /// by method name, so the component must stay on it.
    /// </summary>
    static QorDropIncreaseConfirmPopup Question(SceneObject o, QorBattleDropIncrease page)
    {
        var question = o.With<QorDropIncreaseConfirmPopup>();
        question.dropIncreaseMain = page;
        // Mask, colour tween and touch area share one object that is off until the dialog opens.
        question.DropIncreaseConfirmMask = o.Child("Mask", mask =>
        {
            question.DropIncreaseConfirmMaskSprite = mask.Pic("white", 0, 0, BackSize, BackSize);
            // Disabled at first, so that the fade starts when the dialog wants it and not when the
            // mask is switched on.
            question.DropIncreaseConfirmMaskAnime = question.DropIncreaseConfirmMaskSprite.Object.With<ColorTween>(t =>
                (t.Enabled, t.EventReceiver, t.CallWhenFinished) = (false, o, nameof(question.MaskFinished)));
            question.DropIncreaseConfirmMaskCollider = mask.Child("Touch").Beside(question, nameof(question.TapMask));
        }).Off();
        var card = o.Child("Card").At(0, 1200, -20);
        card.Card(520, 2005113, body =>
        {
            question.titleLabel = body.Heading;
            question.messageLabel = body.Message("Message", "", 2);
            // Belongs to the dialog by place and handler, but the page holds the reference.
            page._gobjKaiTokuBtn = body.Strip("About", 56)
                .Press("Button", Look.Blue, 2005227, 0, 0, 260, question, nameof(question.OnClickKaiTokuBtn), 48);
            var buttons = body.Strip("Buttons", 66);
            buttons.Press("No", Look.Quiet, 2002061, -112, 0, 208, question, nameof(question.TapCancelButton));
            buttons.Press("Yes", Look.Go, 2005292, 112, 0, 208, question, nameof(question.TapOKButton));
        });
        // Starts where the card was put, at 1200 and -20. The depth of -20 is repeated at both
        // ends, because the tween sets the whole position and would otherwise draw the card back
        // towards the mask.
        question.tPosition = card.With<PositionTween>(t =>
        {
            t.From = new(0, 1200, -20);
            t.To = new(0, 0, -20);
            t.Duration = 0.3f;
            t.Method = TweenMethod.EaseOut;
            t.Enabled = false;
            t.EventReceiver = o;
            t.CallWhenFinished = nameof(question.TweenMoveEnd);
        });
        // Just the card; the mask is switched through its own field.
        question.RootObjects = [card];
        return question;
    }

    /// <summary>
    /// Like the clear window's panels, but 376 high: 388 apart on an upright screen, they leave 12
    /// between them.
    /// </summary>
    static SceneObject Panel(SceneObject o, string name, float hx, float hy, float vx, float vy)
    {
        var panel = o.Child(name).Both(hx, hy, vx, vy);
        panel.Box("paper", 0, 0, PanelWidth, PanelHeight, -10);
        return panel;
    }
}
