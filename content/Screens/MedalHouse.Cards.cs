/*
 * Builds the card table of the medal house: Cards makes the tree and stores in QorCasinoPokerScene
 * the labels, buttons and cards that the scene works with. Pays adds the window with the worth of
 * each hand, and Card makes one card with a back and a front. The scene component is made first,
 * because buttons and touch areas take it as the receiver of their calls, and the layer is set
 * last, over the finished tree.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Casino;
using Vantoria.Game.Screens.Casino.Cards;

namespace Vantoria.Content.Screens;

// Green felt with five places. The keeper deals.
internal static partial class MedalHouse
{
    const float CardPitch = 106;

    public static Template Cards() => Author.Template(nameof(QorCasinoPokerScene), o =>
    {
        var table = o.With<QorCasinoPokerScene>();
        var window = o.Child("Window");
        table.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.MedalHouse, table, nameof(table.TapBack), 2021018);
        table.Dealer = Keeper(room);
        table.CasinoStageList = room.Ways(table, CasinoGameType.Poker);

        room.Desk.Sheet("mat", 0, 0, Room.CardWidth, Room.CardLying, -12).Stretches(Room.CardWidth, Room.CardUpright).Color = Kit.Rgb(0xB8743E);
        // 26 smaller in both directions and two steps higher in depth, it leaves a rim of 13 of
        // the first mat in sight.
        room.Desk.Sheet("mat", 0, 0, Room.CardWidth - 26, Room.CardLying - 26, -10)
            .Stretches(Room.CardWidth - 26, Room.CardUpright - 26).Color = Kit.Rgb(0x3E9A6E);

        var head = room.Strip("Head", 34, 40);
        // The result and the bonus words share the spot 0, -6, so only one of them can be read at
        // a time.
        table.labelResult = head.Text("Result", "", 0, -6, 38, Ink.Title, 430);
        table.labelBonusGame = head.Child("Bonus").At(0, -6);
        table.labelBonusGame.Text("Words", ("Bonus game", "ボーナスゲーム"), 0, 0, 26, Ink.Number, 300);
        table.Pays = Pays(room);
        head.Button("Pays", Look.Blue, "?", 246, -6, 48, table.Pays, nameof(table.Pays.TapPaysButton), 48);
        var cards = room.Strip("Cards", 152, 200);
        // Cards come from above the table, and are not seen there.
        var felt = cards.Child("Felt").Cuts(new(0, 8, Room.CardWidth - 30, 196), new(0, 6)).Object;
        // Made into an array because places is walked twice below; a lazy query would add each
        // place and its touch area again.
        var places = Enumerable.Range(0, PokerHand.Size).Select(i =>
        {
            // The middle card, i = 2, stands at 0 and the outer ones at -212 and 212, which is
            // centred only for a hand of five.
            var place = felt.Child("Place" + i).At((i - 2) * CardPitch, 0);
            // Nothing lies there yet.
            place.Piece("card", 0, 0, MedalArt.CardWidth + 20, MedalArt.CardHeight + 20, 0, "Empty").Color = new(1, 1, 1, .12f);
            place.Touch(CardPitch - 4, MedalArt.CardHeight + 30, table, nameof(table.TapCard));
            return place;
        }).ToArray();
        // The card is a child of its place, so it can move while the touch area stays.
        table.pokerCards = [.. places.Select(place => Card(place.Child("Card")))];
        // These hang on the strip and not on the felt, whose cut ends at 8 - 98 = -90: at -102
        // they would not be seen there.
        table.labelChanges = [.. places.Select((_, i) => cards.Text("Change" + i, 2021245, (i - 2) * CardPitch, -102, 21, Ink.White, CardPitch - 8))];

        var foot = room.Footer("Bet");
        var board = foot.Child("Board").Both(0, 74, 0, 92);
        var coins = board.Child("Coins").At(-146, 0);
        coins.Piece("chip", -92, 0, 62, 62);
        coins.Text("Caption", ("Play coins", "遊びのコイン"), -54, 16, 17, Ink.White, 160, pivot: Pivot.Left);
        table.labelCoin = coins.Text("Count", "", -54, -9, 28, Ink.Number, 160, pivot: Pivot.Left).Counts(hasThousands: true);
        table.labelPlusCoin = coins.Text("Change", "", 112, 2, 26, Ink.Number, 130, pivot: Pivot.Left);

        var less = foot.Button("ArrowL", Look.Blue, "－", -232, 0, 56, table, nameof(table.TapArrowButtonL), 60);
        var plate = foot.Child("Plate").At(-140, 0);
        plate.Sheet("plate", 0, 0, 112, 52, 1);
        table.labelBetCoin = plate.Text("Bet", "", 0, 2, 28, Ink.Number, 96);
        var more = foot.Button("ArrowR", Look.Blue, "＋", -48, 0, 56, table, nameof(table.TapArrowButtonR), 60);
        table.betArrowButtons = [less, more];
        var main = table.objMainButton = foot.Button("Main", Look.Go, 2021241, 132, 0, 250, table, nameof(table.TapMainButton), 72);
        table.labelMainButton = main.GetBelow<Label>()!;
        // The scene gets this label for its own words, so the component that looks after the
        // numbered text is put to rest.
        main.GetBelow<QorTextController>()!.Enabled = false;
        o.SetLayerTree((int)Layer.UI2D);
    });

    static HandPays Pays(Room room)
    {
        const int names = 2021230, rows = 5;
        var o = room.Front.Child("Pays").At(0, 0, WindowZ);
        // The array must have its size before the card's callback fills it.
        var pays = o.With<HandPays>(pays => pays.Factors = new Label[2 * rows]);
        pays.Card(o, ("What a hand pays", "役と配当"), nameof(pays.TapBackButton), card =>
        {
            // Two of these widths and the gap of 8 between them make up exactly card.Inner.
            var width = card.Inner / 2 - 4;
            for (var row = 0; row < rows; row++)
            {
                var strip = card.Strip("Row" + row, 42);
                for (var column = 0; column < 2; column++)
                {
                    // Counts down the left column, then the right: column 1, row 2 gives hand 8,
                    // its name 2021238 and Factors[7].
                    var hand = 1 + column * rows + row;
                    var cell = strip.Child("Hand" + hand).At((column - .5f) * (width + 8), 0);
                    cell.Sheet("tray", 0, 0, width, 42, -6);
                    cell.Text("Name", names + hand, 14 - width / 2, 0, 21, width: width - 86, pivot: Pivot.Left);
                    pays.Factors[hand - 1] = cell.Text("Pays", "", width / 2 - 14, 0, 23, Ink.Number, 54, pivot: Pivot.Right);
                }
            }
            card.Text("Note",
                ("A bell stands for any card, and a new one brings a bonus game. Play coins buy nothing, and stay at this table.", "鐘はどのカードにもなり、新しく来るとボーナスゲームです。遊びのコインはこの席だけのもので、品物には換えられません。"), 3, 20, Ink.Soft);
            card.Buttons(pays, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(pays.TapBackButton)));
        });
        return pays;
    }

    static QorCasinoPokerCard Card(SceneObject o) => o.With<QorCasinoPokerCard>(card =>
    {
        const float w = MedalArt.CardWidth + 20, h = MedalArt.CardHeight + 20;
        // Back and front have the same size and depth, so only one may be on; a new card shows its
        // back.
        card.spriteBack = o.Piece("card_back", 0, 0, w, h, 2).Object;
        var front = card.spriteFront = o.Child("Front").Off();
        front.Piece("card", 0, 0, w, h, 2);
        card.Number = front.Text("Number", "", -26, 46, 26, Ink.Body, 27);
        card.SmallSuit = front.Piece("suit1", -27, 20, 34, 34, 3, "Small");
        card.Suit = front.Piece("suit1", 8, -16, 76, 76, 3, "Suit");
    });
}
