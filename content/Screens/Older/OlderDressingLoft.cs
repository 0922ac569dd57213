/*
 * Builds the template of the dressing loft, where equipment is looked at and put on. Template
 * opens the room and gives Mirrors and List a copy of it, each with its own Desk. Mirrors makes
 * the status side: two tabs, two pages and four hooks whose taps go to the loft. List makes the
 * side for changing: tabs of kinds, a strip of pages, and a foot about the tapped item with the
 * button to wear it. Both sides get a reference back to the loft, which holds them as StatusScene
 * and EqipChange.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens.Older;

/// <summary>The dressing loft of the older map: two mirrors and one list, and nothing that is done to the things themselves.</summary>
internal static class OlderDressingLoft
{
    const float Left = -Room.Inner / 2;

    /// <summary>Height of the paper about the tapped item, below the icons.</summary>
    const float Foot = 112;

    public static Template Template() => Author.Template(nameof(QorEquipScene), o =>
    {
        var loft = o.With<QorEquipScene>();
        var window = o.Child("Window");
        loft.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.DressingLoft, loft, nameof(loft.TapBack));
        (loft.BackButton, loft.Figure) = (room.Back, room.Figure());
        room.Card();
        Mirrors(room with { Desk = room.Desk.Child("Status") }, loft);
        List(room with { Desk = room.Desk.Child("List") }, loft);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Mirrors(Room room, QorEquipScene loft)
    {
        var status = loft.StatusScene = room.Desk.With<QorStatusScene>();
        status.EquipScene = loft;
        status.Mirrors = room.Tabs(status, nameof(status.TapMirror), 0, 4000078, 4000079);
        // Two pages for the two tabs made above; keep number and order in step. The records below
        // only swap the Desk, so that helpers of Room draw into the right page.
        status.Pages = [room.Desk.Child("Player"), room.Desk.Child("Princess")];
        Room player = room with { Desk = status.Pages[0] }, princess = room with { Desk = status.Pages[1] };

        status.PlayerStatus = player.Desk.With<QorPlayerStatus>();
        player.Who(status.PlayerStatus).Button("Why", Look.Blue, "?", -Left - 26, 9, 40, status, nameof(status.TapStatusButton), 40);
        status.Skill = PreviewRoom.Skill(player.Trade(status.PlayerStatus, 308, 334), -Left - 92, 168, 48);
        // Two hooks on the player's page, then two on the princess's. They land in one array, so
        // code that goes by index depends on this order.
        status.Things =
        [
            Hook(player, "Weapon", 140, 148, 2), Hook(player, "Accessory", 230, 246, 2),
            Hook(princess, "Dress", 72, 84, 4, 132), Hook(princess, "Goods", 190, 214, 2),
        ];
        // Hangs on Front and not on a page, so it doesn't vanish with the mirror that is switched
        // away.
        status.StatusPopupScr = StatusWindow.Add(room.Front);

        // The page passed in decides which mirror the hook hangs on; lying and upright are its
        // places for the two ways to hold the screen. The dress has four lines and a height of 132
        // instead of 84, so the next hook follows after 118 (72 to 190) and not after 90 (140 to
        // 230).
        QorEquipItemStatus Hook(Room page, string name, float lying, float upright, int lines, float height = 84) =>
            page.Hook<QorEquipItemStatus>(name, loft, nameof(loft.TapChangeEquipButton), lying, upright, lines, height);
    }

    static void List(Room room, QorEquipScene loft)
    {
        var list = loft.EqipChange = room.Desk.With<QorEquipChange>();
        list.EquipScene = loft;
        list.Kinds = room.Tabs(list, nameof(list.TapTab), 0, 4000218, 2200097, 2200098, 2200101);
        list.Now = room.Worn<WornThing>("Worn", 48, 48, 2);

        var head = room.Strip("Head", 116);
        // The strip must exist before the arrows below, since they take it as the target of
        // TapArrow. The list itself hears nothing of those taps directly.
        list.Pages = room.Pages("Pages", 142, Foot);
        list.Pages.ArrowL = head.Button("ArrowL", Look.Blue, "◀", Left + 28, 0, 56, list.Pages, nameof(PageStrip.TapArrow), 44);
        list.Pages.ArrowR = head.Button("ArrowR", Look.Blue, "▶", -Left - 28, 0, 56, list.Pages, nameof(PageStrip.TapArrow), 44);
        list.Title = head.Text("Title", "", 0, 0, 25, width: 300);
        list.ZokuseiPlate = head.Attribute(-Left - 80);
        list.Nothing = room.Desk.Child("Empty").Both(0, -20, 0, -20).Nothing("no_hook", 2095801, 0, 0, 420);

        var foot = room.Footer("Chosen");
        foot.Sheet("tray", 0, 0, Room.Inner, 96, -6);
        // Hint and "Thing" lie over each other in the same foot, so they are meant to be seen by
        // turns.
        list.Hint = foot.Child("Hint");
        list.Hint.Text("Words", ("Tap something to try it on.", "タップすると、試着できます。"), 0, 0, 22, Ink.Soft, 480);
        var chosen = foot.Child("Thing");
        list.Selected = chosen.With<WornThing>();
        list.Selected.Icon = chosen.Child("Icon").At(Left + 48, 0).Scaled(.78f, .78f).With<IconPlace>();
        list.Selected.ItemName = chosen.Text("Name", "", Left + 96, 26, 23, width: 260, pivot: Pivot.Left);
        // Stands on the same spot as Icon, Left + 48, as its substitute.
        list.Selected.NonAccseIcon = chosen.Bit("hook", Left + 48, 0, 39, 45);
        list.Selected.Param = chosen.Child("Facts").At(Left + 96, 0).With<QorMixedCheckItemParam>();
        // Reads Selected.Param, so the line before must have set it. The two lines stand at 0 and
        // -23.
        list.Selected.Param.Lines = [.. Enumerable.Range(0, 2)
            .Select(i => list.Selected.Param.Object.Text("Line" + i, "", 0, -23 * i, 18, Ink.Soft, 260, pivot: Pivot.Left))];
        list.SelectPlusParam = chosen.Text("Difference", "", -Left - 84, 30, 22, width: 150);
        list.EquipButton = chosen.Button("Wear", Look.Go, ("Wear it", "装備する"), -Left - 84, -12, 150, list, nameof(list.TapEquipButton), 56);
    }
}
