/*
 * Builds the exchange screens where prizes are paid for with medals, shells, honey or tickets'
 * shop money. Medals, Shells, Honey and Tickets give only what differs: title, pictures of the
 * currencies, names of the shelves and a step that adds parts. The generic Template builds the
 * common room, the grid of prizes, the footer and the dialogs, then runs that step. The number of
 * currencies decides much on the way: with more than one, the purse, the price tags, the button
 * and the total take their forms for several.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Casino;
using Vantoria.Game.Screens.Shop;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>The shelves of the medal house, for each of the three things that pay there.</summary>
internal static class PrizeRoom
{
    /// <summary>In the wood; more things than these are only told in words.</summary>
    const int Notches = 10;

    /// <summary>
    /// Used by InColumns for the count and for centring the grid, so one change moves both.
    /// </summary>
    const int Columns = 4;

    /// <summary>In front of the room.</summary>
    const float WindowZ = -520;

    /// <summary>Size of a place on a shelf.</summary>
    const float Across = 128, Down = 153;

    /// <summary>Of the card, before the first shelf and after the last.</summary>
    const float Head = 52, Foot = 88;

    /// <summary>Her dresses and what she carries.</summary>
    static readonly ScreenText oriane = ("Oriane", "オリアン");

    /// <summary>
    /// Shared by several exchanges. The order in which shelves are passed to Template is the order
    /// of the tabs.
    /// </summary>
    static readonly ScreenText weapons = ("Weapons", "武器"), others = ("More", "その他");

    public static Template Medals() => Template<QorCasinoPrizeExChange>(2021050, ["ic_medal"], (room, screen) =>
    {
        room.Explains();
        (screen.CasinoPurchase, screen.CasinoStageList) = (room.Till(screen), room.Ways(screen, CasinoGameType.Exchange));
        // Works because the extra parts are added after the labels of the purse are made; index 0
        // is the first picture in `pays`.
        MedalHouse.MoreCanBeHad(screen.HavePointLabels[0]);
        // The touch area goes to the CasinoPurchase set just above, so that has to be there first.
        room.Purse.Child("Till").At(-114, -34, 2).Touch(206, 56, screen.CasinoPurchase, nameof(screen.CasinoPurchase.TapCasinoPurchaseButton)).Clicks();
    }, weapons, ("Accessories", "アクセサリー"), ("Dresses", "衣装"), others);

    public static Template Shells() => Template<QorPointExChangeScene>(("Shell prizes", "貝の景品"), ["ic_shell"], (room, _) =>
        room.Stage.Child("Source").At(176, 276, -60).Note("Note", ("When you sell, “Swap” brings shells", "売るときに、貝に替えられます"), 156, 3, 3), weapons, oriane,
        ("Materials", "素材"), others);

    /// <summary>
    /// The currencies come from PlanetRanks.Honeys; the first of them also names the prize template
    /// and goes on the button.
    /// </summary>
    public static Template Honey() =>
        Template<QorFrontierPrizeExchangeScene>(("Honey prizes", "蜜の景品"), PlanetRanks.Honeys, (room, screen) =>
        {
            // Over the figure that shows the prizes; where the screen stands, beside it.
            const float aside = -112;
            // Both takes the lying place first and the upright one second: in the middle when
            // lying, 112 to the left when upright, to leave room for the beads.
            screen.Figure!.Object.Both(0, Room.Feet, aside, Room.Feet, .86f);
            // The shade has to make the same move as the figure, or it would stay behind in the
            // middle. It is found by name, so renaming it breaks this.
            room.Stage.Transform.Find("Shade")!.Object.Both(0, Room.Feet, aside, Room.Feet);
            screen.Planets = Beads(room.Stage.Child("Planets").At(0, 0, -260).Both(24, 392, 166, 222, 1.03f), screen);
        }, weapons, oriane, ("Materials", "素材"), others);

    public static Template Tickets() => Template<QorShopMainScene>(("Shop", "店"), ["ic_shell"], (room, screen) =>
    {
        (screen.BackButtonScr, screen.redTicketNumberGUI) = (room.Back, room.Counter("Tickets", "ic_ticket_red").Counts(hasThousands: true));
        // Beside the tabs: tickets are for ringing.
        const float x = Room.CardWidth / 2 - 108, above = 22;
        // Stands above the card's upper edge, by 22 lying and 30 upright. The button's half width
        // is 85, so it ends 23 inside the card's right edge.
        room.Desk.Child("ToBells").Both(x, Room.CardLying / 2 + above, x, Room.CardUpright / 2 + above + 8)
            .ThumbButton("Bells", Look.Blue, ("To the bells", "鐘の部屋へ"), 0, 0, 170, screen, nameof(screen.OnBtnSlotClicked), 44);
    }, ("Tickets", "チケット"), ("Hammers", "ハンマー"));

    /// <param name="pays">Pictures of its currencies.</param>
    /// <param name="furnish">Adds further parts for this exchange.</param>
    static Template Template<T>(ScreenText title, string[] pays, Action<Room, T>? furnish, params ScreenText[] shelves) where T : PrizeExchange =>
        Author.Template(typeof(T).Name, o =>
        {
            var screen = o.With<T>();
            var window = o.Child("Window");
            screen.WindowBase = window.With<QorWindowBase>();
            var room = Room.Open(window, RoomLook.MedalHouse, screen, nameof(screen.TapBack), title, isStageWide: true);
            // The first currency stands at the left, as on a price.
            // Where the screen stands, several don't fit beside the room's name.
            var purse = pays.Length > 1 ? room with { Purse = room.Purse.Child("Several").Both(0, 0, 0, -56) } : room;
            // Reversed twice: once to build the counters from the last currency to the first, and
            // once to put the labels back in order. For a, b, c, "Owned0" shows c, "Owned1" b and
            // "Owned2" a, yet HavePointLabels is again a, b, c and matches `pays` by index.
            screen.HavePointLabels = [.. pays.Reverse().Select((picture, i) => purse.Counter("Owned" + i, picture, pays.Length > 1 ? 112 : null)).Reverse()];
            screen.Figure = room.Figure().WithToys();
            room.Card();
            screen.CategoryButton = room.Tabs(screen, nameof(screen.TapPrizeCategoryButton), 0, shelves).TellNews();

            var head = room.Strip("Chosen", 27);
            // Name and facts grow towards each other from the two edges, 250 wide and 6 in from
            // the edge.
            screen.ItemName = head.Text("Name", "", 6 - Room.Inner / 2, 0, 25, width: 250, pivot: Pivot.Left);
            screen.Facts = head.Text("Facts", "", Room.Inner / 2 - 6, 0, 18, Ink.Soft, 250, pivot: Pivot.Right);
            screen.Things = room.Rows("Things", Head, Foot, Down);
            // Rows gives shapes for a plain list. InColumns returns a changed copy, so it must be
            // stored back, for both ways of holding the screen. The first column stands at -1.5 *
            // 128 - 8 = -200, the others at -72, 56 and 184.
            screen.Things.Lying = InColumns(screen.Things.Lying);
            screen.Things.Upright = InColumns(screen.Things.Upright);
            screen.Things.Nothing = room.Strip("Empty", 190, 240).Nothing("no_basket", ("This shelf is empty for now.", "この棚は、いまは空です。"), 0, 0, 440);
            screen.Things.RowTemplate = Place(pays);

            // Look covers -260 to -50 and Take -10 to 260, which leaves 40 between them.
            var ways = screen.Ways = room.Footer();
            ways.Button("Look", Look.Blue, ("Look at it", "くわしく"), -155, 0, 210, screen, nameof(screen.TapItemInfoButton), 64);
            screen.ExChangeButton = ways.Pay("Take", Look.Go, ("Take it", "交換する"), 125, 0, 270, pays[0], 1, 1, screen, nameof(screen.TapExChangeButton));
            if (pays.Length > 1)
                Mix(screen.ExChangeButton, pays);

            screen.PrizeExChangeNumSelectDialog = room.Front.Counts<PrizeCount>("Count", ("How many?", "いくつ？"), ("Take them", "交換する"), (count,
                card) =>
            {
                // The dialog needs the way back to the exchange for which it asks the number.
                count.Exchange = screen;
                (count.Icon, count.ItemName, count.Facts) = Thing(card);
                count.Total = pays.Length > 1 ? card.Total("Price", ("All together", "合計"), pays) : card.Total("Price", ("All together", "合計"), pays[0]);
            });
            screen.Thanks = Thanks(room);
            (screen.ItemPreviewPrafab, screen.newItemGetPrefab) = (PreviewRoom.Template, RevealScreen.Template);
            // Late, because the extra parts rely on the figure, the labels and the purse made
            // above; but before the layer is set, so that it reaches them as well.
            furnish?.Invoke(room, screen);
            o.SetLayerTree((int)Layer.UI2D);
        });

    /// <summary>On one string; where the screen stands, in rows.</summary>
    static PlanetString Beads(SceneObject o, QorFrontierPrizeExchangeScene screen)
    {
        // Beads in a row on an upright screen; a lying one has them all in one line.
        const int row = 3;
        const float apart = 70, size = PlanetBeads.Size, name = 52;
        var count = Planets.Open.Length;
        // Drawn upright and turned by 90 degrees to run along the beads. It is hidden on an
        // upright screen, where the beads no longer make one line.
        o.Art<TiledSprite>("rope", 0, 0, 9, count * apart + 24, -4).Object.Turned(0, 0, 90).IsSeen(lying: true, upright: false);
        var beads = o.With<PlanetString>();
        beads.Tabs = [.. Planets.Open.Select((planet, i) =>
        {
            // With five planets, the last one (i = 4) lies at (4 - 2) * 70 = 140. Upright, it is
            // in column 4 % 3 = 1 and row 4 / 3 = 1, so at 0, -70. Min centres a single row of
            // fewer than three. The whole-number division i / row must come before the
            // multiplication.
            var bead = o.Child("Planet" + i).Both((i - (count - 1) / 2f) * apart, 0, (i % row - (Math.Min(count, row) - 1) / 2f) * apart, i / row * -apart);
            bead.Bit(PlanetBeads.NameOf(Planets.PlaceOf(planet)), 0, 0, size, size);
            // As wide as the distance between beads, so neighbours touch but don't overlap.
            bead.Touch(apart, size + 6, screen, nameof(screen.TapPlanetButton));
            bead.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return bead;
        })];
        beads.Words = o.Text("Name", "", 0, -name, 24, Ink.White, 250);
        // Upright, the name moves down by one step for each row after the first: five planets give
        // 4 / 3 = 1 and so -122, three give 2 / 3 = 0 and keep -52.
        beads.Words.Object.Both(0, -name, 0, -name - (count - 1) / row * apart);
        return beads;
    }

    /// <summary>On a wider strip in the button.</summary>
    static void Mix(PriceButton button, string[] pays)
    {
        // The strip is 24 narrower than the button of 270. The currencies share it evenly less 6:
        // three would have 80 each.
        const float width = 246;
        var line = button.Back.Transform.Parent!.Object;
        button.Back.Transform.LocalScale = button.Back.Transform.LocalScale with { X = width };
        button.Mix = line.Mixed(pays, (width - 6) / pays.Length, 19, Ink.White);
    }

    static PrizeThanks Thanks(Room room)
    {
        // Its only button calls the same method as going back, so there is one way out of the
        // window.
        var o = room.Front.Child("Thanks").At(0, 0, WindowZ);
        var thanks = o.With<PrizeThanks>();
        thanks.Card(o, ("It is yours!", "受け取りました"), nameof(thanks.TapBackButton), card =>
        {
            (thanks.Icon, thanks.ItemName, thanks.Facts) = Thing(card);
            card.Buttons(thanks, ("OK", Look.Go, "OK", nameof(thanks.TapBackButton)));
        });
        return thanks;
    }

    static (IconPlace Icon, Label Name, Label Facts) Thing(Card card)
    {
        // `left` is where the words begin, 104 from the edge, with the icon's middle halfway at
        // 52. The words end 16 before the right edge.
        var (thing, left) = (card.Strip("Thing", 96), 104 - card.Inner / 2);
        thing.Sheet("tray", 0, 0, card.Inner, 92, -6);
        return (thing.Child("Icon").At(left - 52, 0).Scaled(.8f, .8f).With<IconPlace>(),
            thing.Text("Name", "", left, 18, 26, width: card.Inner - 120, pivot: Pivot.Left),
            thing.Text("Facts", "", left, -18, 20, Ink.Soft, card.Inner - 120, pivot: Pivot.Left));
    }

    /// <summary>Beside the bar, and so low that the frame of a chosen prize lies clear of the faded edge.</summary>
    static GridShape InColumns(GridShape rows) =>
        rows with { Columns = Columns, First = new((1 - Columns) / 2f * Across - 8, rows.First.Y - 5, 0), Pitch = new(Across, Down) };

    /// <summary>
    /// The first currency is part of the name, which tells a place priced in medals from one priced
    /// in shells.
    /// </summary>
    static Template Place(string[] pays) => Author.Template($"{nameof(PrizeMenu)} {pays[0]}", o =>
    {
        const float icon = 84, middle = 32, wood = -24;
        var place = o.With<PrizeMenu>();
        // Four less than the pitch both ways, so a strip between neighbours belongs to neither.
        o.Touch(Across - 4, Down - 4, place, nameof(place.TapAreaCollider));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Sheet("shelf", 0, wood, Across, 44, -5);
        // Off from the start; only the frame hangs below it, and the icon is a separate child.
        place.Chosen = o.Child("Lifted").At(0, middle).Off();
        place.Chosen.Bit("chosen", 0, 0, icon + 8, icon + 8, 1);
        place.Icon = o.Child("Icon").At(0, middle).Scaled(icon / 96, icon / 96).With<IconPlace>();
        place.Shade = o.Bit("grey", 0, middle, icon + 4, icon + 4, 12, "Shade");
        place.NewIcon = o.Box("badge_new", 36, middle + 34, 24, 24, 13, "New").Object;
        place.SoldOut = o.Child("SoldOut").At(0, middle);
        place.SoldOut.Patch(("Sold out", "売り切れ"), 0, 0, 104);
        // One currency gets a plain tag, several get the form that takes the whole array, as on
        // the button and in the total.
        place.Tag = pays.Length > 1 ? o.Tag(pays, 0, wood - 24) : o.Tag(pays[0], 1, 1, 0, wood - 24);
        // Index 0 is the rightmost, at x = 54; the tenth stands at 54 - 45 = 9. Steps of 5 with a
        // width of 2.4 keep them apart. They are all made here, so showing fewer means switching
        // some off.
        place.Notches = [.. Enumerable.Range(0, Notches).Select(i =>
        {
            var notch = o.Pic("white", 54 - i * 5, wood + 12, 2.4f, 9, 3, "Notch" + i);
            notch.Color = Kit.Rgb(0x7A4A2A);
            return notch.Object;
        })];
        o.SetLayerTree((int)Layer.UI2D);
    });
}
