using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    /// <summary>What a list looks like in every room: letters here, friends, feats and ranks elsewhere.</summary>
    static Template Letters() => Make("RoomLetters", RoomLook.PostHatch, (room, screen) =>
    {
        room.Counter("Gold", "ic_coin").Shows(12480);
        room.Stage.Stands("Quill", 0, 4, 140, 122);
        room.Card();
        room.Tabs(screen, "", 0, ("Gifts", "おくりもの"), ("Friends", "フレンド"), ("News", "お知らせ"), ("Receipts", "受領書"));
        (int Gift, ScreenText Title, ScreenText From)[] letters =
        [
            (Items.RedTicket, ("Five red tickets", "赤チケット5枚"), ("Harbour office, today", "港の事務所、今日")),
            (2570001, ("A small gift", "小さな贈り物"), ("Greta, today", "グレタ、今日")),
            (Items.BellStone, ("Bell bronze", "鐘の青銅"), ("For the first bell", "はじめの鐘のお礼")),
            (2510002, ("Two honey biscuits", "蜂蜜ビスケット2枚"), ("Osric, yesterday", "オズリック、昨日")),
            (Items.GoldTicket, ("A gold ticket", "金チケット"), ("Harbour office, 20 Dec", "港の事務所、12月20日")),
            (1020001, ("Four-leaf kite weight", "四つ葉の凧おもり"), ("Maren, 19 Dec", "マレン、12月19日")),
        ];
        const float width = Room.Inner - 24, height = 74;
        var list = room.List("Letters", 10, 92);
        for (var i = 0; i < letters.Length; i++)
        {
            var (gift, title, from) = letters[i];
            var row = list.Row("Letter" + i, -10, -height / 2 - 2 - i * (height + 7), width, height, screen, "");
            row.Icon(gift, 46 - width / 2, 0, 64, grey: i == 3 ? .8f : 0);
            row.Text("Title", title, 92 - width / 2, 13, 23, width: 250, pivot: Pivot.Left);
            row.Text("From", from, 92 - width / 2, -15, 18, Ink.Soft, 250, pivot: Pivot.Left);
            if (i < 2)
                row.Bit("pin", 8 - width / 2, 30, 18, 18, 7);
            if (i == 3)
                row.Patch(("Taken", "受取済み"), width / 2 - 66, 0, 108);
            else
                row.Button("Take", Look.Ok, ("Take", "受け取る"), width / 2 - 66, 0, 112, screen, "", 52);
        }
        var foot = room.Footer();
        foot.Text("Count", ("6 of 100", "6/100通"), -Room.Inner / 2 + 6, 0, 22, Ink.Soft, 180, pivot: Pivot.Left);
        foot.Button("All", Look.Go, ("Take all", "まとめて受け取る"), 125, 0, 270, screen, "", 64);
    });

    /// <summary>What is bought stands on shelves, its price on a tag.</summary>
    static Template Prizes() => Make("RoomPrizes", RoomLook.MedalHouse, (room, screen) =>
    {
        const int medals = 1240;
        room.Counter("Medals", "ic_coin", 126).Shows(medals);
        room.Stage.Stands("Copper", 0, 4, 140, 118);
        room.Card();
        room.Tabs(screen, "", 0, ("Charms", "お守り"), ("Pets", "ペット"), ("Tickets", "チケット"));
        (int Id, int Price, int Left)[] goods =
        [
            (970010, 4800, 1), (970008, 2400, 1), (970009, 2200, 2), (970005, 900, 3), (970006, 850, 0), (970007, 800, 3),
                (970003, 300, 5), (970004, 280, 5),
            (2010002, 760, 2), (2020002, 720, 2), (2030001, 240, 4), (2050001, 200, 4),
        ];
        for (var row = 0; row < 3; row++)
        {
            var shelf = room.Strip("Shelf" + row, 136 + row * 190, 134 + row * 166);
            shelf.Sheet("shelf", 0, -6, Room.Inner - 6, 44, -5);
            for (var i = 0; i < 4; i++)
            {
                var (id, price, left) = goods[row * 4 + i];
                var thing = shelf.Child("Thing" + i).At((i - 1.5f) * 128, 0);
                thing.Icon(id, 0, 54, 88, grey: left == 0 ? 1 : price > medals ? .5f : 0);
                if (left == 0)
                    thing.Patch(("Sold out", "売り切れ"), 0, 54, 104);
                else
                    thing.Tag("ic_coin", price, medals, 0, -16);
                // As many notches in the wood as there are things left.
                for (var notch = 0; notch < left; notch++)
                    thing.Pic("white", 50 - notch * 5, 10, 2.4f, 9, 3, "Notch" + notch).Color = Kit.Rgb(0x7A4A2A);
            }
            if (row == 2)
                room.Desk.With<QorScreenRotationStretch>(turn => (turn.activeSwitch, turn.activeTarget, turn.activeH) = (true, shelf, false));
        }
        room.Strip("Pages", 428, 540).Dots(0, 0, 2, 0);
    });
}
