/*
 * Builds the entrance hall of the medal house and holds the helpers that its rooms share. A helper
 * such as Till or Ways takes a Room, adds its objects there and returns the component, which the
 * caller stores in its own scene. The till and the list of ways are windows in the room's front at
 * WindowZ, each with a mask whose tap goes to the same handler as its button to close. Plates must
 * run before More, which looks up the plates by name.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Casino;

namespace Vantoria.Content.Screens;

/// <summary>The hall of the medal house, and the parts of all its rooms: the counters, the till, and the question where to go.</summary>
internal static partial class MedalHouse
{
    /// <summary>
    /// One atlas for the class: Piece gives it to each sprite it makes, so the sprite's name must
    /// be found in the medal house's art.
    /// </summary>
    static readonly Atlas art = new() { Name = MedalArt.Name };

    /// <summary>Depth in front of the room and of the till's numbers.</summary>
    const float WindowZ = -560;

    public static Template Hall() => Author.Template(nameof(QorCasinoEntrance), o =>
    {
        var hall = o.With<QorCasinoEntrance>();
        var window = o.Child("Window");
        hall.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.MedalHouse, hall, nameof(hall.TapBack));
        Keeper(room);
        room.Card();
        hall.CasinoCommonGUI = room.Plates();
        // Made before More and the fourth door, because both call it.
        hall.CasinoPurchase = room.Till(hall);
        room.More(hall.CasinoPurchase, nameof(hall.CasinoPurchase.TapCasinoPurchaseButton));
        room.Explains();

        Door("Reels", 0, "door_reels", 2021017, CasinoGameType.Slot);
        Door("Cards", 1, "door_cards", 2021018, CasinoGameType.Poker);
        Door("Prizes", 2, "door_prizes", 2021050, CasinoGameType.Exchange);
        // The till is no room: it takes Place alone and opens the window that is already here,
        // while Door adds the button that leads away.
        var till = Place("Till", 3, "door_till", ("Till", "両替所"));
        till.Touch(DoorWidth, DoorHeight, hall.CasinoPurchase, nameof(hall.CasinoPurchase.TapCasinoPurchaseButton));
        o.SetLayerTree((int)Layer.UI2D);

        // The stage list button on the door knows the hall and the place it leads to, and the
        // touch area calls that button and not the hall. The label for the campaign starts empty.
        void Door(string name, int place, string picture, ScreenText text, CasinoGameType leads)
        {
            var door = Place(name, place, picture, text);
            var way = door.With<QorCasinoStageListButton>();
            (way.Screen, way.Place) = (hall, leads);
            way.CasinoCampainLabel = door.Text("Campaign", "", 0, -33, 18, Ink.Number, DoorWidth - 20);
            door.Touch(DoorWidth, DoorHeight, way, nameof(way.TapStageButton));
        }

        SceneObject Place(string name, int place, string picture, ScreenText text)
        {
            // Two by two, counted along the rows; place / 2 is a whole division. Place 3 gives x =
            // .5 × 264 = 132 and up = .5 - 1 = -.5, so y is -109 when lying and -136 upright.
            float x = (place % 2 - .5f) * 264, up = .5f - place / 2;
            var door = room.Desk.Child(name).Both(x, up * 218, x, up * 272, 1.1f);
            door.Sheet("tray", 0, 0, DoorWidth, DoorHeight, -6);
            door.Piece(picture, 0, 20, 196, 136, 1);
            door.Text("Name", text, 0, -74, 26, width: DoorWidth - 20);
            door.With<ButtonScale>();
            door.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return door;
        }
    });

    /// <summary>
    /// The shade is set back to depth 150, so that it lies behind the keeper. The card table keeps
    /// the returned guest as its dealer; the hall has no use for it.
    /// </summary>
    static HouseGuest Keeper(Room room)
    {
        room.Stage.Bit("shade", 0, 4, 170, 50, 0, "Shade").Object.At(0, 4, 150);
        return room.Stage.Child("Keeper").At(0, 4).With<HouseGuest>(keeper => (keeper.Asset, keeper.Size) = (HouseGuests.Keeper, 138));
    }

    const float DoorWidth = 236, DoorHeight = 200, StaminaWidth = 138;

    /// <summary>At its own size, which is told with the room for its shadow.</summary>
    /// <remarks>Private, or it would hide that of <see cref="HudKit"/> from the other screens.</remarks>
    static Sprite Piece(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null) =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (art, sprite, depth));

    /// <summary>
    /// Turns the room's purse into the plates for medals and stamina, and returns the component
    /// with their labels. The names Medals and Stamina are what More looks for, so they must change
    /// together.
    /// </summary>
    static QorCasinoCommonGUI Plates(this Room room) => room.Purse.With<QorCasinoCommonGUI>(plates =>
    {
        plates.labelMedal = room.Counter("Medals", "ic_medal").Counts(hasThousands: true);
        MoreCanBeHad(plates.labelMedal);
        var stamina = plates.labelStamina = room.Counter("Stamina", "star", StaminaWidth);
        // Beside the name of the room there is only one place when the device stands.
        var plate = stamina.Transform.Parent!.Object;
        // Lying it keeps its x. Upright it goes lower, with its middle at -16 - 69 = -85, so that
        // its right edge is 16 from the side.
        plate.Both(plate.Transform.LocalPosition.X, -34, -16 - StaminaWidth / 2, -86);
        stamina.Object.Scaled(20, 20);
        stamina.LineWidth = 70;
        // Hung on the plate and not on the label, whose scale of 20 would enlarge it.
        plates.labelStaminaRecoveryTime = stamina.Transform.Parent!.Object.Text("Next", "", stamina.Transform.LocalPosition.X, -12, 15,
            Ink.White, 78, pivot: Pivot.Right);
    });

    /// <summary>A sign on the plate for medals where it leads to the till.</summary>
    public static void MoreCanBeHad(Component counter) =>
        counter.Transform.Parent!.Object.Text("More", "＋", -58, -9, 24, Ink.Number).Depth = 5;

    /// <summary>The plates lead to the till.</summary>
    static void More(this Room room, Component screen, string call)
    {
        // Without the plates Find has nothing to return, and the next call fails. The touch area
        // becomes a child of its plate, so it moves along when the screen turns.
        foreach (var (plate, width) in (ReadOnlySpan<(string, float)>)[("Medals", 200), ("Stamina", StaminaWidth + 4)])
            room.Purse.Transform.Find(plate)!.Object.Child("Touch").At(0, 0, 2).Touch(width, 50, screen, call).Clicks();
    }

    public static QorHelpButton Explains(this Room room) => room.Help(room.Back.Transform.Parent!.Object, World.Helps.MedalHouse);

    /// <summary>Something to buy at the till is bought from any room.</summary>
    public static QorCasinoPurchase Till(this Room room, RoomScreen screen)
    {
        var o = room.Front.Child("Till").At(0, 0, WindowZ);
        var till = o.With<QorCasinoPurchase>();
        // The room that the till stands in, since the same window is built into more than one.
        till.Screen = screen;
        till.ma = o.Mask("Mask", 0, till, nameof(till.TapBackButton));
        var window = o.Child("Window").At(0, 0, -20);
        window.Card(Kit.CardWidth, ("The till", "両替所"), card =>
        {
            var purse = card.Strip("Purse", 32);
            purse.Text("Name", ("You have", "所持"), 16 - card.Inner / 2, 0, 20, Ink.Soft, 150, pivot: Pivot.Left);
            purse.Pic("ic_coin", card.Inner / 2 - 276, 0, 28, 28);
            till.Coins = purse.Text("Coins", "", card.Inner / 2 - 256, 0, 22, width: 130, pivot: Pivot.Left);
            purse.Pic("ic_ticket_red", card.Inner / 2 - 88, 0, 32, 32);
            till.Tickets = purse.Text("Tickets", "", card.Inner / 2 - 66, 0, 22, width: 64, pivot: Pivot.Left);
            till.BuyMedal = Offer(card, "Medals", ("Medals", "メダル"), "ic_coin", nameof(till.TapBuyMedalButton));
            till.StaminaRecovery = Offer(card, "Stamina", ("All of your stamina", "元気を全回復"), "ic_ticket_red", nameof(till.TapStaminaRecoveryButton));
            till.LimitUp = Offer(card, "Limit", ("More medals to buy", "買えるメダルを増やす"), "ic_ticket_red", nameof(till.TapMedalChangeLimitUpButton));
            till.BetLimitUp = Offer(card, "Bets", ("Higher bets", "最大ベットを上げる"), "ic_ticket_red", nameof(till.TapBetLimitUpButton));
            card.Buttons(till, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(till.TapBackButton)),
                ("Terms", Look.Blue, ("Terms", "くわしく"), nameof(till.OnClickKaiTokuBtn)));
        });
        till.dlgTween = window.WaitsBelow();
        // A child of o and nearer than the window, -40 against -20, so the question lies over the
        // till and isn't moved by the window's tween. count.Till leads back to the till.
        till.Count = o.Child("Front").At(0, 0, -40).Counts<MedalCount>("Count", ("How many?", "いくつ？"), ("Buy them", "買う"), (count, card) =>
        {
            count.Till = till;
            count.Medals = card.Strip("Medals", 34).Change("Medals", ("Medals", "メダル"), 0, 0, card.Inner, 0);
            count.Total = card.Total("Price", ("All together", "合計"), "ic_coin");
        });
        return till;

        TillOffer Offer(Card card, string name, ScreenText text, string pays, string call)
        {
            // The button's middle is 75 + 8 from the row's right edge, so it ends 8 before it, and
            // the texts give up 150 + 44 of the width for it.
            const float height = 78, price = 150;
            var row = card.Strip(name, height);
            row.Sheet("tray", 0, 0, card.Inner, height, -6);
            row.Text("Name", text, 16 - card.Inner / 2, 13, 24, width: card.Inner - price - 44, pivot: Pivot.Left);
            return row.With<TillOffer>(offer => (offer.Facts, offer.Price) =
                (row.Text("Facts", "", 16 - card.Inner / 2, -16, 20, Ink.Soft, card.Inner - price - 44, pivot: Pivot.Left),
                row.Pay("Buy", Look.Ok, ("Buy", "買う"), card.Inner / 2 - price / 2 - 8, 0, price, pays, 1, 1, till, call, 64)));
        }
    }

    /// <summary>Asks the player where to go from a room.</summary>
    /// <param name="here">The room itself isn't offered.</param>
    public static QorCasinoStageList Ways(this Room room, RoomScreen screen, CasinoGameType here)
    {
        var o = room.Front.Child("Ways").At(0, 0, WindowZ);
        var list = o.With<QorCasinoStageList>();
        list.ma = o.Mask("Mask", 0, list, nameof(list.TapBackButton));
        var window = o.Child("Window").At(0, 0, -20);
        window.Card(420, ("Where to?", "どこへ？"), card =>
        {
            (string Name, Look Look, ScreenText Text, CasinoGameType Place)[] ways =
            [
                ("Reels", Look.Ok, 2021017, CasinoGameType.Slot), ("Cards", Look.Ok, 2021018, CasinoGameType.Poker),
                ("Prizes", Look.Ok, 2021050, CasinoGameType.Exchange),
                ("Hall", Look.Blue, ("Hall", "広間"), CasinoGameType.Other), ("Map", Look.Back, 2021216, CasinoGameType.WorldMap),
            ];
            // The room's own place drops out. From the card table, Reels, Prizes, Hall and Map
            // remain, in this order, and the strip to stay comes last.
            foreach (var (name, look, text, place) in ways.Where(way => way.Place != here))
            {
                var strip = card.Strip(name, 66);
                var way = strip.With<QorCasinoStageListButton>();
                (way.Screen, way.List, way.Place) = (screen, list, place);
                // Hall is set only if the hall is offered; with Other as here it would stay unset.
                if (place == CasinoGameType.Other)
                    list.Hall = way;
                strip.Button("To" + name, look, text, 0, 0, 300, way, nameof(way.TapStageButton), 60);
            }
            // Staying closes the list just as a tap on the mask does, through the same
            // TapBackButton.
            card.Strip("Stay", 66).Button("Stay", Look.Quiet, ("Stay here", "ここにいる"), 0, 0, 300, list, nameof(list.TapBackButton), 60);
        });
        list.dlgTween = window.WaitsBelow();
        return list;
    }
}
