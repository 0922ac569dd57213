/*
 * Builds the template of the screen on which items are marked and sold, and wires its buttons to
 * QorShopSell and its helper components. Room.Open comes first, because the head, the pages, the
 * footer and the front all hang in the room that it returns. The head turns and sorts the pages,
 * the footer shows what is marked and what it brings. Count and Question then add two windows in
 * front, one for the number of pieces and one for the final answer, and each keeps a reference
 * back to the scene. Labels made with an empty text are there to be filled at run time.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Shop.Selling;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>The forge shed, where the player sells items to the smith.</summary>
internal static class SaleCounter
{
    /// <summary>
    /// CoinsText and SellText each serve in two places, so a new id changes the wording in both.
    /// </summary>
    const int CoinsText = 2008004, PointsText = 2008049, SellText = 2008002, TradeText = 2008048;

    /// <summary>
    /// x is measured from the middle of the room, so this is the left edge and -Left the right one.
    /// </summary>
    const float Left = -Room.Inner / 2;

    /// <summary>Windows lie in front of the room.</summary>
    const float WindowZ = -560;

    /// <summary>
    /// A method and not a stored property, so each call asks Author for the template again; callers
    /// should keep the result.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorShopSell), o =>
    {
        var scene = o.With<QorShopSell>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.ForgeShed, scene, nameof(scene.TapBack), 2008000);
        (scene.BackButton, scene.HaveCoin) = (room.Back, room.Counter("Gold", "ic_coin"));
        room.Figure("Flint");
        room.Card();
        (scene.Front, scene.SortFilterPrefab) = (room.Front, SortWindow.Template);

        var head = room.Head(30);
        // Must stand before the arrows, which take scene.Pages as the target of their taps.
        scene.Pages = room.Pages("Pages", 60, 88, lower: Room.Thumb, ("no_basket", 2095802));
        scene.Pages.EndsMeet = true;
        // Both arrows call the same TapArrow of the page strip; the buttons for rank, order and
        // materials call the scene instead.
        scene.Pages.ArrowL = head.ThumbButton("ArrowL", Look.Blue, "◀", Left + 24, 0, 48, scene.Pages, nameof(PageStrip.TapArrow), wider: 10);
        scene.PageName = head.Text("Page", "", Left + 122, 0, 22, width: 134);
        scene.Attribute = head.Attribute(Left + 208);
        scene.Pages.ArrowR = head.ThumbButton("ArrowR", Look.Blue, "▶", Left + 254, 0, 48, scene.Pages, nameof(PageStrip.TapArrow), wider: 10);
        scene.PlainButton = head.ThumbButton("Plain", Look.Blue, ("Plain", "ふつう"), 52, 0, 66, scene, nameof(scene.TapRankButton));
        scene.SortButton = head.ThumbButton("Sort", Look.Blue, ("Order", "並び順"), -Left - 36, 0, 72, scene, nameof(scene.TapSortButton));
        // Spans 139 - 51 = 88 to 190, and the Plain button ends at 52 + 33 = 85. Only 3 units lie
        // between them, so a wider caption needs both moved.
        scene.MaterialsButton = head.ThumbButton("Materials", Look.Blue, ("Materials", "素材"), 139, 0, 102, scene, nameof(scene.TapMaterialsButton));
        scene.NothingToSell = room.Desk.Child("Empty")
            .Nothing("no_basket", ("Nothing to spare. One of each stays with you.", "売れる物がありません。一つずつは手元に残ります。"), 0, 10, 420);

        var foot = room.Footer();
        // The tray reaches from Left to Left + 244. Captions begin 14 units inside it and the
        // numbers end at Left + 230, 14 units before its right edge.
        foot.Sheet("tray", Left + 122, 0, 244, 64, -6);
        foot.Text("Marked", ("Marked", "選んだ物"), Left + 14, 15, 18, Ink.Soft, 120, pivot: Pivot.Left);
        scene.MarkedPieces = foot.Text("Pieces", "", Left + 230, 15, 20, width: 100, pivot: Pivot.Right);
        foot.Pic("ic_coin", Left + 28, -14, 28, 28);
        scene.PlusCoin = foot.Text("Coins", "", Left + 230, -14, 25, width: 180, pivot: Pivot.Right);
        scene.SellButton = foot.Button("Sell", Look.Go, SellText, 130, 0, 260, scene, nameof(scene.TapSell), 64).Rests();

        // Both windows hang in room.Front and take the scene, so they come after the room is open.
        scene.NumberSelection = Count(room.Front, scene);
        scene.Question = Question(room.Front.Child("Question").At(0, 0, WindowZ), scene);
        // Stays last, so that the layer reaches everything hung below the root above.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static QorShopSellNumberSelection Count(SceneObject o, QorShopSell scene) =>
        o.Counts<QorShopSellNumberSelection>("Count", ("How many?", "いくつ売る？"), ("Mark them", "選ぶ"), (count, card) =>
        {
            count.ShopSell = scene;
            var thing = card.Strip("Thing", 88);
            // Places in the strip count from the left edge of the card: the icon's centre at 46,
            // the words from 106. The name may be Inner - 110 wide and so ends 4 units before the
            // right edge.
            count.ItemIcon = thing.Child("Icon").At(46 - card.Inner / 2, 0).Scaled(.88f, .88f).With<IconPlace>();
            count.ItemName = thing.Text("Name", "", 106 - card.Inner / 2, 16, 26, width: card.Inner - 110, pivot: Pivot.Left);
            thing.Text("Spare", ("To spare", "売れる数"), 106 - card.Inner / 2, -18, 20, Ink.Soft, 150, pivot: Pivot.Left);
            count.HaveLabel = thing.Text("Have", "", card.Inner / 2, -18, 22, width: 120, pivot: Pivot.Right);
            // Value writes the caption and returns the label for the number, which the component
            // keeps to fill in.
            count.SaleBid = card.Value("Bid", CoinsText, "");
            count.Shells = card.Value("Shells", ("Or in shells", "貝なら"), "");
            count.TotalSale = card.Value("Total", ("With all that is marked", "選んだ物の合計"), "");
        });

    static SaleQuestion Question(SceneObject o, QorShopSell scene)
    {
        var question = o.With<SaleQuestion>();
        question.ShopSell = scene;
        question.Card(o, ("Sell all this?", "これを売りますか？"), nameof(question.TapCancelButton), card =>
        {
            question.Pieces = card.Value("Pieces", ("Marked", "選んだ物"), "");
            question.Coins = card.Value("Coins", CoinsText, "");
            // One strip for two cases, the note that a piece stays and the lines about trading.
            // They lie over each other, so only one of them can be shown at a time.
            var rest = card.Strip("Rest", 62);
            question.NoTrade = rest.Text("Stays", ("One of everything that is worn stays with you.", "装備は、一つずつ手元に残ります。"), 0, 0, 20,
                Ink.Soft, card.Inner, 2).Object;
            var trade = rest.Child("Trade");
            question.Points = Line("Points", PointsText, 16);
            question.TradesLeft = Line("Left", ("Swaps left this month", "今月替えられる数"), -16);
            // The order counts: buttons[1] below is the trade button. A button put in before it
            // would shift that index.
            var buttons = card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapCancelButton)),
                ("Trade", Look.Blue, TradeText, nameof(question.TapTradeButton)), ("Yes", Look.Go, SellText, nameof(question.TapSellButton)));
            // Groups the two lines and the button in one array, so that all that belongs to
            // trading can be switched together.
            question.Trade = [trade, buttons[1]];
            question.TradeButton = buttons[1].Rests();

            // Writes a caption from the left edge and returns the empty value label at the right
            // one. They take .55 and .42 of the width: on 400 units 220 and 168, with 12 between.
            // It hangs both on trade, which must be set before the first call.
            Label Line(string name, ScreenText caption, float y)
            {
                trade.Text(name + "Caption", caption, -card.Inner / 2, y, 22, Ink.Soft, card.Inner * .55f, pivot: Pivot.Left);
                return trade.Text(name, "", card.Inner / 2, y, 24, width: card.Inner * .42f, pivot: Pivot.Right);
            }
        });
        return question;
    }
}
