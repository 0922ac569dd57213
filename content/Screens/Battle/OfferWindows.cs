/*
 * Builds two offers of an extra wave, one with a boss and one paid with tickets. Each has two
 * cards: the first stands in view, the second waits 1400 to the right and switched off, and tweens
 * carry the first out to the left and the second in. ExtraBoss leads from the reward to a yes or
 * no, PaidWave from the kind of ticket to the number bet. The small builders below make rows and
 * labels that the cards share, and Way makes the tweens.
 */
using Vantoria.Content.Rooms;
using ButtonBox = Vantoria.Game.Battle.Results.Windows.QorBattleExShipBonusGUI.Window2ButtonBoxInfo;

namespace Vantoria.Content.Screens.Battle;

/// <summary>Optional waves.</summary>
internal static class OfferWindows
{
    /// <summary>
    /// Far enough to take a card of 560 or 600 out of view.
    /// </summary>
    const float Width = 560, Beside = 1400;

    /// <summary>
    /// Two cards over the battle, both without ground. Way tweens the cards' parents, never the
    /// cards' content.
    /// </summary>
    public static void ExtraBoss(SceneObject o)
    {
        var window = o.With<QorBattleExBossGUI>();
        // Beside or above the boss: it wants to be seen before one decides.
        var place = o.Child("Place").Both(-225, 4, 0, 200);
        // Unseen, the cards stay where they are for the whole battle: their ground would take the taps that are meant for a flight.
        window.window1 = place.Child("Offer");
        // As low as the choice it would lie over Oriane's head.
        window.window1.Child("Higher").At(0, 70).Card(Width, 2005281, card =>
        {
            card.Heading.Says(2005281);
            card.Text("Text", 2005282, 2).Says(2005282);
            window.DangerSprite = Danger(card);
            // Two items, 120 to each side of the middle. Each gives its row, so one can be hidden
            // or moved with everything in it.
            var items = card.Strip("Items", 132);
            (window.itemObject1, window.itemIcon1, window.itemNameLabel1, window.subParam1) = Item(items, "First", -120);
            (window.itemObject2, window.itemIcon2, window.itemNameLabel2, window.subParam2) = Item(items, "Second", 120);
            // The touch area is kept, not the button, because the window switches presses on and
            // off through it.
            window.nextButtonBox = card.Strip("Next", 66)
                .Press("Button", Look.Go, 2005232, 0, 0, 220, window, nameof(window.TapNextButton)).Get<BoxCollider>();
        }, hasGround: false);
        window.window1Tween = Way(window.window1, 0, -Beside);

        window.window2 = place.Child("Choice");
        window.window2.Card(Width, 2005281, card =>
        {
            card.Heading.Says(2005281);
            card.Text("Text", 2005283, 2).Says(2005283);
            window.DangerOfChoice = Danger(card);
            var buttons = card.Strip("Buttons", 66);
            window.cancelButtonBox = buttons.Press("No", Look.Quiet, 2005284, -120, 0, 220, window,
                nameof(window.TapCancelButton)).Get<BoxCollider>();
            window.okButtonBox = buttons.Press("Yes", Look.Go, 2005285, 120, 0, 220, window, nameof(window.TapOkButton)).Get<BoxCollider>();
        }, hasGround: false);
        // Placed at 1400 first, where its tween begins, so it does not flash up in the middle when
        // switched on.
        window.window2Tween = Way(window.window2.At(Beside, 0).Off(), Beside, 0);
        window.autoClose = true;
        // The window itself knows which of its buttons can be pressed.
        window.autoColliderOnOff = false;
        // All three start closed to touches; the window opens them when it is ready. The cards'
        // builders have filled these fields by now, which is why this stands after both.
        window.nextButtonBox!.Enabled = window.okButtonBox!.Enabled = window.cancelButtonBox!.Enabled = false;
        window.Seal();
    }

    /// <summary>
    /// Two cards under one common parent, so the window can show or hide the whole offer at once.
    /// The order of the steps counts: the price and the array of touch areas are made before later
    /// steps use them.
    /// </summary>
    public static void PaidWave(SceneObject o)
    {
        var window = o.With<QorBattleExShipBonusGUI>();
        var all = window.myObject = o.Child("All");
        window.window1 = all.Child("Offer");
        window.window1.Card(600, 2008028, card =>
        {
            card.Heading.Says(2008028);
            window.labelPlayerLevel = Level(card, 600);
            card.Text("What", "", size: 22, ink: Ink.Body).Says(2008044);
            var coins = card.Strip("Coins", 52);
            window.labelUseNum = coins.Text("One", "", -84, 0, 24, Ink.Soft, 150, pivot: Pivot.Right);
            window.labelTiaraAllGetCoinNum = coins.Counter("Count", "ic_coin", 70, 0, 280);
            // Price adds its lines to the card at this point, so they come between the coins and
            // the buttons. The second card uses the returned component for its heading.
            window.needCoinPopUp = Price(card);
            card.Space(8);
            var buttons = card.Strip("Buttons", 66);
            // Buttons of 170 at a step of 182 leave 12 between them.
            const float step = 182, width = 170;
            var red = buttons.Press("Red", Look.Go, 2005224, step, 0, width, window, nameof(window.TapRedTicketChallenge));
            var other = buttons.Press("Ticket", Look.Ok, 2005225, 0, 0, width, window, nameof(window.TapBuleTicketChallenge));
            var no = buttons.Press("No", Look.Quiet, 2008030, -step, 0, width, window, nameof(window.TapCancelButton0));
            window.RedButton = red.Rests();
            // Runs in step with the list of places below. The first three entries set out all
            // three buttons; the last two set out red and no as a pair at 110 and -110, for when
            // the ticket button is not shown.
            window.buttonPosObjList = [red, other, no, red, no];
            // One place for each object in the list above. The first three repeat where the
            // buttons were made.
            window.buttonPosList = [new(step, 0, 0), Vector3.Zero, new(-step, 0, 0), new(110, 0, 0), new(-110, 0, 0)];
            // Same order as the first three entries of the object list: red, ticket, no.
            window.window1ButtonBoxList = [red.Get<Collider>(), other.Get<Collider>(), no.Get<Collider>()];
        });
        (window.window1TweenTo, window.window2TweenFrom) = (new(-Beside, 0, 0), new(Beside, 0, 0));
        window.window1Tween = Way(window.window1, 0, -Beside);

        // Sized by the enum, whose members serve as indices. The second card fills three places
        // and Back another, so the array has to exist before both.
        window.window2ButtonBoxList = new Collider?[(int)ButtonBox.MAX];
        window.window2 = all.Child("Bet");
        window.window2.Card(Width, 2008029, card =>
        {
            // Which tickets are bet is chosen by now.
            window.needCoinPopUp!.titleLabel = card.Heading;
            window.labelPlayerLevel2 = Level(card, Width);
            window.labelTiaraAllGetCoinNum2 = card.Counter("Coins");
            var row = card.Strip("Count", 68);
            // Less and more stand 200 to each side of the number. Their touch areas go into the
            // array, and what Rests returns goes into fields of its own.
            var less = row.Button("Less", Look.Blue, "－", -200, 0, 64, window, nameof(window.TapMinusButton));
            window.labelUseNum2 = row.Text("Text", "", 0, 0, 28, Ink.Body, 300);
            var more = row.Button("More", Look.Blue, "＋", 200, 0, 64, window, nameof(window.TapPlusButton));
            (window.LessButton, window.MoreButton) = (less.Rests(), more.Rests());
            window.window2ButtonBoxList[(int)ButtonBox.MINUS] = less.Get<Collider>();
            window.window2ButtonBoxList[(int)ButtonBox.PLUS] = more.Get<Collider>();
            window.labelUseTicketSetMax = card.Text("Max", "", size: 20, ink: Ink.Soft);
            window.window2ButtonBoxList[(int)ButtonBox.CHALLENGE] =
                card.Strip("Buttons", 66).Press("Go", Look.Go, 2008029, 0, 0, 220, window, nameof(window.TapChallengeButton)).Get<Collider>();
        });
        // Placed where the tween starts and switched off until a kind of ticket is chosen.
        window.window2Tween = Way(window.window2.At(Beside, 0).Off(), Beside, 0);
        // Hangs on the common parent and not on the second card, because the arrow keeps to the
        // screen's corner while the card slides.
        Back(window, all);
        window.Seal();
    }

    /// <summary>In the corner where all screens have it. It waits beside the screen until there is a bet to leave.</summary>
    static void Back(QorBattleExShipBonusGUI window, SceneObject all)
    {
        // The same value is used for the anchor's offset, the stored start and the tween, so that
        // the arrow begins where its movement begins.
        const float hidden = -0.3f;
        var corner = all.Edge("Corner", AnchorSide.TopLeft);
        window.window2BackButtonAnchor = corner.Get<Anchor>()!;
        window.window2BackButtonAnchor.RelativeOffset = new(hidden, 0);
        window.window2ButtonBoxList[(int)ButtonBox.BACK] = corner.BackArrow(window, nameof(window.TapBackButton)).Get<Collider>();
        window.window2TweenBackButtonFrom = new(hidden, 0, 0);
        // The tween moves an empty helper, not the arrow, which is held by its anchor. The
        // helper's x runs from -0.3 to 0 in the same measure as the anchor's offset.
        window.window2TweenBackButton = Way(all.Child("WayOfBack").At(hidden, 0), hidden, 0);
    }

    /// <summary>Stuck to the corner: a weak boss leaves no gap.</summary>
    static Sprite Danger(Card card) => card.Body.Child("Danger").At(Width / 2 - 56, -6).Pic("ic_danger", 0, 0, 122, 61, 6);

    /// <summary>The player's, in the corner.</summary>
    static Label Level(Card card, float width)
    {
        // Caption and number meet at this point: one ends at -18 and the other starts at -12, so a
        // longer number grows to the right without moving the caption.
        var corner = card.Body.Child("Level").At(width / 2 - 40, -28);
        corner.Text("Caption", "Lv", -18, 0, 20, Ink.Soft, pivot: Pivot.Right);
        return corner.Text("Count", "", -12, 0, 20, Ink.Soft, pivot: Pivot.Left);
    }

    /// <summary>
    /// Gives the coin counter a strip of its own in the card, 52 high, and passes the counter's
    /// label back.
    /// </summary>
    static Label Counter(this Card card, string name) => card.Strip(name, 52).Counter("Count", "ic_coin", 0, 0, 300);

    /// <summary>
    /// Puts the price's component on the card's body and fills it with two rows. Need is built
    /// before Have, and strips are added in that order.
    /// </summary>
    static QorBattleNeedCoinPopUp Price(Card card)
    {
        var price = card.Body.With<QorBattleNeedCoinPopUp>();
        (var need, price.NeedLabel, price.NeedLabel2) = Line("Need");
        (var have, price.HaveLabel, price.HaveLabel2) = Line("Have");
        // The need first, as in the rows; the component tells the captions apart by their place
        // here.
        price.CoinTitleLabel = [need, have];
        return price;

        (Label Caption, Label Red, Label Other) Line(string name)
        {
            // Both kinds of ticket share a row: red from 10, the other 130 further right, each
            // with its number 26 beside the picture's middle.
            var row = card.Strip(name, 44);
            row.Pic("ic_ticket_red", 10, 0, 36, 36);
            row.Pic("ic_ticket_continue", 140, 0, 36, 36);
            return (row.Text("Caption", "", -card.Inner / 2, 0, 22, Ink.Soft, 220, pivot: Pivot.Left), row.Text("Red", "", 36, 0, 24, pivot: Pivot.Left),
                row.Text("Other", "", 166, 0, 24, pivot: Pivot.Left));
        }
    }

    /// <summary>
    /// Returns the parts that the window fills later: picture, name and the small mark at the
    /// picture's lower right, which has a higher depth so that it lies on top.
    /// </summary>
    static (SceneObject Row, Sprite Icon, Label Name, Sprite Raises) Item(SceneObject o, string name, float x)
    {
        var item = o.Child(name).At(x, 0);
        item.Box("slot", 0, 18, 84, 84);
        return (item, item.Pic("", 0, 18, 74, 74, name: "Picture"), item.Text("Name", "", 0, -44, 20, Ink.Body, 220),
            item.Pic("", 34, -12, 26, 26, 3, "Raises"));
    }

    /// <summary>
    /// Moves along x alone and holds y and z at 0, so an object with another height needs an inner
    /// child to carry it. All cards and the back arrow's helper take the same 0.3 seconds, which
    /// keeps their movements together.
    /// </summary>
    static PositionTween Way(SceneObject o, float from, float to) =>
        o.Slides(new(from, 0, 0), new(to, 0, 0), 0.3f, TweenMethod.EaseInOut);
}
