/*
 * Builds the picture of the post room as the example for lists. Each entry of the letters array
 * becomes one row with a gift icon, two lines of text and either a button or a patch. The index of
 * a row alone decides its state, so reordering the array changes which letter is pinned or already
 * taken.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    /// <summary>An example of a list, whose look is the same in every room.</summary>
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
        // Rows are 74 high with a gap of 7, so their centres lie at -39, -120, -201 and so on, 81
        // apart.
        var list = room.List("Letters", 10, 92);
        for (var i = 0; i < letters.Length; i++)
        {
            var (gift, title, from) = letters[i];
            var row = list.Row("Letter" + i, -10, -height / 2 - 2 - i * (height + 7), width, height, screen, "");
            // Positions in a row count from its centre, so 46 - width / 2 is 46 in from the left
            // edge. The fourth letter is greyed, as its gift is taken.
            row.Icon(gift, 46 - width / 2, 0, 64, grey: i == 3 ? .8f : 0);
            row.Text("Title", title, 92 - width / 2, 13, 23, width: 250, pivot: Pivot.Left);
            row.Text("From", from, 92 - width / 2, -15, 18, Ink.Soft, 250, pivot: Pivot.Left);
            if (i < 2)
                row.Bit("pin", 8 - width / 2, 30, 18, 18, 7);
            // The taken letter gets a patch where the others have their button, so it cannot be
            // pressed.
            if (i == 3)
                row.Patch(("Taken", "受取済み"), width / 2 - 66, 0, 108);
            else
                row.Button("Take", Look.Ok, ("Take", "受け取る"), width / 2 - 66, 0, 112, screen, "", 52);
        }
        var foot = room.Footer();
        // The count is plain text and has to be changed by hand together with the array.
        foot.Text("Count", ("6 of 100", "6/100通"), -Room.Inner / 2 + 6, 0, 22, Ink.Soft, 180, pivot: Pivot.Left);
        foot.Button("All", Look.Go, ("Take all", "まとめて受け取る"), 125, 0, 270, screen, "", 64);
    });
}
