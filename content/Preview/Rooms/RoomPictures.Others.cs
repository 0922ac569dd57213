/*
 * Builds the pictures of the bunk room, where the party is chosen, and of the forge, where a
 * weapon is improved. Bunks draws three decks of seated figures, then lists the crew of the middle
 * deck on the card, so both parts read the same decks array. Forge draws one room in three states:
 * with stones chosen, without stones, or with the counting window in front.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    static Template Bunks() => Make("RoomBunks", RoomLook.BunkRoom, (room, screen) =>
    {
        // English names, five to a deck. The middle one is a dress, not a unit, and stands for the
        // heroine wearing it.
        string[][] decks = [["Moss", "Ember", "Warden's Smock", "Barley", "Rill"], ["Tam", "Brisa", "Quay Coat", "Odo", "Quill"],
            ["Thistle", "Pell", "Kite Dress", "Hazel", "Wren"]];
        room.Counter("White", "ic_ticket_white", 112).Shows(12);
        // Decks hang below each other on two ropes; the neighbours of the visible one are clipped by the screen.
        var shelves = room.Stage.Child("Shelves").Both(34, 100, 0, 36, 1.32f);
        // The ropes are set back to 150 and the shelves to 140, so the figures sit in front of
        // both.
        foreach (var x in (ReadOnlySpan<float>)[-222, 222])
            shelves.Art<TiledSprite>("rope", x, 0, 12, 1200, -2).Object.At(x, 0, 150);
        for (var deck = 0; deck < decks.Length; deck++)
        {
            // The second deck lies at 0, with the others 232 above and below it, or 330 upright.
            var shelf = shelves.Child("Deck" + deck).Both(0, (1 - deck) * 232, 0, (1 - deck) * 330);
            shelf.Sheet("shelf", 0, 0, 468, 44).Object.At(0, -18, 140);
            var names = shelf.Child("Names").At(0, -25, -260);
            for (var i = 0; i < 5; i++)
            {
                // The middle figure is larger. The time differs for each seat and deck, so the
                // frozen figures do not all share one pose.
                shelf.Guest(decks[deck][i], (i - 2) * 88, 16, i == 2 ? 82 : 74, 122, "sit", i * .37f + deck);
                // A dress name finds no unit, and the null gives the heroine's name below.
                var unit = Units.All.FirstOrDefault(one => one.Name.En == decks[deck][i]);
                names.Text("Name" + i, unit == null ? ("Oriane", "オリアン") : (unit.Name.En, unit.Name.Ja), (i - 2) * 88, 0, 15, Ink.White, 80);
            }
            // Of the three decks, this is the one handed over as the target of the rotation
            // component.
            if (deck == 2)
                shelves.With<QorScreenRotationStretch>(turn => (turn.activeSwitch, turn.activeTarget, turn.activeV) = (true, shelf, false));
        }

        room.Card();
        room.Tabs(screen, "", 0, ("1", "1"), ("2", "2"), ("3", "3"), ("4", "4"), ("5", "5"), ("6", "6"));
        var head = room.Strip("Head", 40);
        head.Text("Name", ("First crossing", "はじめての渡り"), -Room.Inner / 2 + 4, 8, 30, width: 250, pivot: Pivot.Left);
        head.Text("Hint", ("in use", "使用中"), -Room.Inner / 2 + 4, -18, 18, Ink.Soft, pivot: Pivot.Left);
        // The party's attack is the sum of the five rows below: 243 + 212 + 181 + 150 + 119 = 905.
        // Change them together.
        head.Change("Attack", ("Attack", "攻撃"), 156, 14, 210, 905);
        head.Change("Health", ("Health", "HP"), 156, -16, 210, 6420);
        for (var i = 0; i < 5; i++)
        {
            // Row 0 is the heroine, who has no unit. Rows 1 and 2 take names 0 and 1, and rows 3
            // and 4 take names 3 and 4, which skips the dress in the middle. First throws if a
            // name is not among the units.
            var unit = i == 0 ? null : Units.All.First(one => one.Name.En == decks[1][i is 1 or 2 ? i - 1 : i]);
            var row = room.Strip("Row" + i, 100 + i * 58, 112 + i * 76);
            row.Sheet("tray", 0, 0, Room.Inner, 52, -6).Stretches(Room.Inner, 68);
            // Without a unit, fixed ids stand in for the job and, further on, for the weapon.
            row.Icon(unit?.Job ?? 980002, -Room.Inner / 2 + 32, 0, 48);
            row.Text("Name", unit == null ? ("Oriane", "オリアン") : (unit.Name.En, unit.Name.Ja), -Room.Inner / 2 + 68, 9, 22, width: 160,
                pivot: Pivot.Left);
            row.Text("Trade", unit == null ? ("Bell-warden", "鐘守") : (unit.Trade.En, unit.Trade.Ja), -Room.Inner / 2 + 68, -13, 16, Ink.Soft, 160,
                pivot: Pivot.Left);
            row.Text("Level", "Lv " + (24 - i * 3), 14, 0, 20, Ink.Soft, 70);
            row.Icon(unit?.WeaponId ?? 2010001, 92, 0, 44);
            row.Icon(970001 + i * 2, 144, 0, 44);
            row.Text("Attack", (243 - 31 * i).ToString(), Room.Inner / 2 - 12, 0, 22, width: 60, pivot: Pivot.Right);
        }
        var foot = room.Footer();
        foot.Button("Change", Look.Blue, ("Change", "入れかえる"), -140, 0, 220, screen, "", 64);
        foot.Button("Ride", Look.Go, ("Ride along", "いっしょに行く"), 125, 0, 270, screen, "", 64);
    });

    static Template Forge(string name, bool isEmpty = false, bool isCounting = false) => Make(name, RoomLook.ForgeShed, (room, screen) =>
    {
        room.Counter("Gold", "ic_coin").Shows(12480);
        room.Stage.Stands("Flint", -100, 8, 128, 118, "idle", 0);
        var anvil = room.Stage.Child("Anvil").At(58, 50, -260);
        anvil.Art<Sprite>("anvil", 0, 0, 212, 144);
        // The tool is found through the unit's weapon, so this has to be the name of a unit. The
        // tilt of -89 lays it almost flat on the anvil.
        anvil.Tool("Ember", -14, 43, 150, -89);

        room.Card();
        room.Tabs(screen, "", 1, ("Weapon", "武器"), ("Stone", "砥石"), ("Accessory", "アクセサリー"), ("Dress", "衣装"));
        var thing = room.Strip("Thing", 76);
        thing.Sheet("tray", 0, 0, Room.Inner, 136, -6);
        thing.Text("Name", ("Fire Poker", "火かき棒"), -Room.Inner / 2 + 16, 30, 26, width: 170, pivot: Pivot.Left);
        // With no stones there is nothing to compare: the new values are null and the last share
        // of the growth bar is 0.
        thing.Change("Level", ("Level", "レベル"), 88, 44, 340, 3, isEmpty ? null : 5);
        thing.Change("Attack", ("Attack", "攻撃"), 88, 12, 340, 143, isEmpty ? null : 171);
        thing.Growth("Growth", 0, -22, Room.Inner - 32, 0xFF9A3A, .34f, isEmpty ? 0 : .38f);
        thing.Text("Missing", isEmpty ? ("660 more for level 4", "レベル4まで あと660") : ("280 more for level 6", "レベル6まで あと280"), 0, -50, 18, Ink.Soft,
            400);
        // Leaves before the grid and the paying footer, so isCounting has no effect when isEmpty
        // is set.
        if (isEmpty)
        {
            room.Strip("Nothing", 250, 310, 1.25f)
                .Nothing("no_basket", ("No whetstones. The Hush at the quay swallow them.", "砥石がありません。港のしじまが飲みこんでいます。"), 0, 0, 420);
            room.Footer().Button("Stages", Look.Go, ("To the quay", "港へ行く"), 0, 0, 270, screen, "", 64);
            return;
        }
        (int Id, int Have, int Use)[] stones = [(Items.SmallStone, 48, 10), (Items.Stone, 21, 4), (Items.BigStone, 9, 1), (Items.BellStone, 3, 0),
            (1000005, 1, 0), (1020001, 12, 0), (1020002, 2, 0), (1030002, 6, 0), (2550001, 14, 0), (2550002, 3, 0), (2550003, 1, 0),
            (2470001, 5, 0)];
        var grid = room.Strip("Grid", 0);
        for (var i = 0; i < stones.Length; i++)
        {
            var (id, have, use) = stones[i];
            // Twelve stones fill two rows of six lying or three rows of four upright. The last is
            // at (220, -286) or (196.5, -408).
            var cell = grid.Child("Cell" + i).Both((i % 6 - 2.5f) * 88, -194 - i / 6 * 92, (i % 4 - 1.5f) * 131, -202 - i / 4 * 103, 1.18f);
            // A stone in use shows used and owned, such as 10/48, and is marked as chosen. The
            // others show only what is owned, such as ×3.
            cell.Icon(id, 0, 0, 78, use > 0 ? $"{use}/{have}" : $"×{have}", isChosen: use > 0);
        }
        var foot = room.Footer();
        foot.Button("Auto", Look.Blue, ("Choose for me", "おまかせ"), -140, 0, 220, screen, "", 64);
        // The last number is the gold at hand and repeats the one on the counter above.
        foot.Pay("Improve", Look.Go, ("Improve", "強くする"), 125, 0, 270, "ic_coin", 1500, 12480, screen, "");
        if (isCounting)
            StoneCount.AddTo(room.Front);
    });
}
