/*
 * Builds the picture of the dressing loft, where a gown is tried on. Dressing places the figure
 * first, lets Hooks hang the accessories around her, and then fills the card with the tried item,
 * a grid of dresses and the footer. The grid comes from Dresses.All, while the tried item and its
 * numbers are written out by hand.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    static Template Dressing(string name) => Make(name, RoomLook.DressingLoft, (room, screen) =>
    {
        room.Counter("Gold", "ic_coin").Shows(12480);
        room.Stage.Stands("Lantern Gown", 0, 6, 158, 118);
        Hooks(room);

        room.Card();
        room.Tabs(screen, "", 0, ("Dress", "衣装"), ("Hand", "手"), ("Head", "頭"), ("Back", "背中"), ("Light", "灯"), ("Music", "楽器"));
        // The item that is tried on.
        var tried = room.Strip("Tried", 72);
        tried.Sheet("tray", 0, 0, Room.Inner, 128, -6);
        tried.Icon(980007, -Room.Inner / 2 + 58, 0, 96);
        tried.Text("Name", ("Lantern Gown", "灯のガウン"), -148, 38, 26, width: 240, pivot: Pivot.Left);
        tried.Text("Skill", ("Light the way", "道を照らして"), 250, 38, 19, Ink.Soft, 160, pivot: Pivot.Right);
        // One value rises and the next falls, so both kinds of change can be seen.
        tried.Change("Attack", ("Attack", "攻撃"), 51, 4, 398, 143, 158);
        tried.Change("Health", ("Health", "HP"), 51, -30, 398, 1820, 1740);

        var grid = room.Strip("Grid", 0);
        // Ties in rank keep their order from Dresses.All. The marks below go by position, so a
        // change of rank moves them to other dresses.
        var dresses = Dresses.All.Where(dress => dress.IsDress).OrderByDescending(dress => dress.Rank).ToArray();
        for (var i = 0; i < dresses.Length; i++)
        {
            const float lying = 88, upright = 131;
            // Six columns lying, four upright. Cell 7 is at (-132, -280) lying and at (196.5,
            // -300) upright.
            var cell = grid.Child("Cell" + i).Both((i % 6 - 2.5f) * lying, -188 - i / 6 * 92, (i % 4 - 1.5f) * upright, -196 - i / 4 * 104, 1.16f);
            cell.Icon(dresses[i].Id, 0, 0, 78, i % 3 == 0 ? "+" + (9 - i / 2) : "", i == 6 ? "worn" : i == 1 ? "lock" : "",
                dresses[i].Id == 980007);
        }
        room.Strip("Pages", 344, 467).Dots(0, 0, 3, 0);
        var foot = room.Footer();
        foot.Button("Improve", Look.Blue, ("Improve", "強くする"), -140, 0, 220, screen, "", 64);
        foot.Button("Wear", Look.Go, ("Wear", "着る"), 125, 0, 270, screen, "", 64);
    });

    /// <summary>The princess's accessories, in the order of the slots.</summary>
    static void Hooks(Room room)
    {
        // A 0 stands for a free hook.
        int[] worn = [2010002, 2020002, 2030002, 2040001, 0];
        for (var i = 0; i < worn.Length; i++)
        {
            // Lying, the hooks form one column. Upright, the first three hang on the left and the
            // others on the right, starting again at the top.
            var hook = room.Desk.Child("Hook" + i).Both(-344, 196 - i * 92, i < 3 ? -250 : 250, 654 - i % 3 * 100, 1.1f);
            hook.Bit("hook", 0, 38, 26, 30, 4);
            // The plus sign of a free hook is added to the tray's parent, not to the tray.
            if (worn[i] != 0)
                hook.Icon(worn[i], 0, 0, 68);
            else
                hook.Sheet("tray", 0, 0, 62, 62).Object.Transform.Parent!.Object.Text("Free", "＋", 0, 0, 30, Ink.Soft);
        }
    }
}
