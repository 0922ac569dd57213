/*
 * Builds the picture of the bell loft for a given number of red tickets. Bells lays out the
 * counters, the host, three bells and the board, and calls Bell for each hanging bell and Pull for
 * the rope the player rings with. The ticket number drives the red counter, the state of the rope
 * and both payment buttons, so one method gives the pictures for rich and poor players.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    static Template Bells(string name, int tickets) => Make(name, RoomLook.BellLoft, (room, screen) =>
    {
        // Prices in red tickets. The cheaper one also decides about the rope: with 4 tickets it is
        // tied up, with 5 it hangs free.
        const int one = 5, ten = 50;
        room.Counter("Red", "ic_ticket_red", 112).Shows(tickets);
        room.Counter("White", "ic_ticket_white", 112).Shows(12);
        room.Stage.Child("Host").Both(-24, 2, -240, -10, .68f).Stands("Wren", 0, 0, 138, 120);

        // Each hangs from the beam; the neighbours' rims show at the edges.
        var bells = room.Desk.Child("Bells").At(0, 0, 40);
        Bell(bells.Child("Before").Both(-780, 200, -334, 610), "bell_gold", .5f, .72f);
        Bell(bells.Child("Next").Both(330, 200, 334, 610), "bell_gold", .5f, .72f);
        Bell(bells.Child("Here").Both(-20, 148, 0, 538, 1.12f), "bell", .88f, 1);
        bells.Button("Left", Look.Blue, "◀", 0, 0, 56, screen, "", 76).Both(-218, 128, -262, 236);
        bells.Button("Right", Look.Blue, "▶", 0, 0, 56, screen, "", 76).Both(180, 128, 262, 236);
        Pull(room.Stage.Child("Pull").Both(128, 150, 246, 110, 1), isTiedUp: tickets < one);

        var board = room.Desk.Child("Board").Both(-20, -138, 0, -56);
        board.Sheet("sign", 0, 0, 622, 204, -12).Stretches(582, 478);
        board.Sheet("sheet", 0, 0, 584, 166, -8).Stretches(544, 440);
        board.Child("Until").Both(-236, 126, 0, 262, 1.2f).Note("Note", ("until 3 January", "1月3日まで"), 172);
        // Words and Ways share the board: side by side at -142 and 142 when the screen is lying,
        // one above the other at 104 and -108 when it is upright.
        var words = board.Child("Words").Both(-142, 0, 0, 104, 1.5f);
        words.Text("Name", ("The Great Bell", "大きな鐘"), 0, 50, 29, width: 280);
        words.Text("Info", ("A companion always answers.", "かならず仲間が来ます。"), 0, 22, 18, Ink.Soft, 280);
        int[] likely = [23, 24, 27, 30];
        // Taking 1.5 from the index centres four icons, at -102, -34, 34 and 102.
        for (var i = 0; i < likely.Length; i++)
            words.Icon(likely[i], (i - 1.5f) * 68, -32, 60);
        var ways = board.Child("Ways").Both(142, 0, 0, -108, 1.5f);
        ways.Text("Promise", ("Gold knot within 30", "30回までに金の結び"), -136, 48, 18, Ink.Soft, 180, pivot: Pivot.Left);
        ways.Button("LineUp", Look.Blue, ("Chances", "確率"), 91, 48, 92, screen, "", 40);
        ways.Pay("One", Look.Blue, ("Ring once", "1回鳴らす"), -70, -24, 134, "ic_ticket_red", one, tickets, screen, "", 78);
        ways.Pay("Ten", Look.Go, ("Ring ten", "10回鳴らす"), 70, -24, 134, "ic_ticket_red", ten, tickets, screen, "", 78);
    });

    static void Bell(SceneObject o, string sprite, float size, float light)
    {
        const float rope = 500;
        // Two ropes, 9 * size to each side. Adding half the length puts their lower ends at 160 *
        // size, a little inside the top of the bell, which hides them by its higher depth.
        for (var i = 0; i < 2; i++)
            o.Art<TiledSprite>("rope", (i * 2 - 1) * 9 * size, 160 * size + rope / 2, 12, rope, -2, "Rope" + i);
        o.Art<Sprite>(sprite, 0, 0, 360 * size, 370 * size, 0).Color = new(light, light * .94f, light);
    }

    /// <summary>The rope of the bell, which is tied up when the player has too few tickets.</summary>
    static void Pull(SceneObject o, bool isTiedUp)
    {
        const float rope = 560;
        // Tied up, the whole rope moves 130 higher. Its lower end is 20 above the centre of the
        // knot or tassel, which covers it.
        var y = isTiedUp ? 130 : 0;
        o.Art<TiledSprite>("rope", 0, y + rope / 2 + 20, 12, rope, 0);
        o.Art<Sprite>(isTiedUp ? "knot" : "tassel", 0, y, 60, 90, 1);
    }
}
