/*
 * Adds the hammer to the loft: its button and tray in the equipment list, the dialogs around it,
 * and the belt for items that need materials. Nothing is returned; the parts are stored in the
 * list, the belt and the loft. HammerInList needs loft.EquipChange, and HammerBelt needs
 * loft.ItemUpGrade as well, so the equipment list and the anvil have to be built before the belt.
 */
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Upgrade.Hammer;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Content.Screens.Loft;

// Upgrades of many items at once: a hammer is chosen in the list, and items that need materials go over the belt.
internal static partial class DressingLoft
{
    /// <summary>Replaces the worn item at the edge of the list.</summary>
    static void HammerInList(Room room, QorItemEquipUpgrade loft)
    {
        // Equipment sets this field before it calls here; the call would fail on null otherwise.
        var list = loft.EquipChange!;
        // The whole strip is a button, too.
        var button = list.HammerButton = room.Strip("Hammer", 52).At(0, 0, -4)
            .Button("Choose", Look.Blue, "", -Left - 44, 0, 64, list, nameof(list.TapHammerSelectButton), 64);
        button.Bit("hammer", 0, 3, 52, 52, 6);

        // Starts hidden, at the same height as the worn item, whose place it takes.
        var o = room.Strip("HammerTray", 52).Off();
        o.Sheet("tray", 0, 0, Room.Inner, 92, -6);
        var tray = list.Hammer = o.With<HammerTray>(tray => (tray.IronHammer, tray.GoldHammer) = (Items.IronHammer, Items.GoldHammer));
        tray.Icon = o.Child("Icon").At(Left + 50, 0).Scaled(.82f, .82f).With<IconPlace>();
        tray.UseHammerNum = o.Text("Count", "", Left + 104, 22, 30, width: 100, pivot: Pivot.Left);
        tray.PoolExp = o.Text("Pool", "", Left + 104, -8, 17, Ink.Soft, 194, pivot: Pivot.Left);
        tray.Pool = o.Growth("Use", Left + 206, -30, 204, AnvilParts.Glow, 0, 0, 16);
        // This button and the next have the same place and size, so one of the two has to be
        // hidden.
        tray.BackButton = o.Button("PutBack", Look.Quiet, ("Put back", "しまう"), 92, 0, 92, list, nameof(list.TapHammerCancelButton), 60);
        tray.ClearButton = o.Button("Clear", Look.Quiet, ("Clear", "選び直す"), 92, 0, 92, list, nameof(list.TapHammerClearButton), 60);
        tray.UpgradeButton = o.Button("Hit", Look.Go, ("Hammer!", "打つ！"), -Left - 68, 0, 116, list, nameof(list.TapHammerUpgradeButton), 60).Rests();

        list.HammerSelectDialog = Hammers(Opens(room.Front, loft, OBJECT_INDEX.HAMMER_SELECT), loft);
        // The question without a hammer belongs to the selection dialog, not to the list, and gets
        // the loft separately, as Hammers sets it for its own dialog alone.
        var back = list.HammerSelectDialog.HammerConfirmationDialog =
            UpgradeQuestions.NoHammer(Opens(room.Front, loft, OBJECT_INDEX.HAMMER_CONFIRMATION));
        back.EquipScene = loft;
        list.UpGradePerformSelectDialog = UpgradeQuestions.Hammer(Opens(room.Front, loft, OBJECT_INDEX.UPGRADE_PERFORM_SELECT));
        list.UpGradePerformSelectDialog.EquipScene = loft;
        list.NetWorkForHammer = loft.Object.With<QorItemEquipUpGradeNetWorkForHammer>(work =>
        {
            work.EquipScene = loft;
            work.CutInPrefab = HammerShow.Template;
        });
    }

    static void HammerBelt(Room room, QorItemEquipUpgrade loft)
    {
        // 30 places are built in advance and 6 fit into the window, which is 6 * 70 = 420 wide.
        const int most = 30, seen = 6;
        const float pitch = 70, size = 50, arrow = 46;
        var belt = loft.HammerBelt = room.Desk.Transform.Parent!.Object.With<HammerBelt>();
        // The belt borrows the anvil's smith and has none of its own.
        belt.Forge = loft.ItemUpGrade!.Forge;
        var o = room.Strip("Belt", 64);
        o.Sheet("tray", 0, 0, Room.Inner, 118, -6);
        belt.KindName = o.Text("Kind", "", Left + 16, 44, 21, width: 250, pivot: Pivot.Left);
        belt.MaterialSelectableNum = o.Text("Room", "", -Left - 16, 44, 17, Ink.Soft, 230, pivot: Pivot.Right);
        belt.ArrowL = o.Button("ArrowL", Look.Blue, "◀", Left + 32, -2, arrow, belt, nameof(belt.TapSelectItemListArrowLButton), 44);
        belt.ArrowR = o.Button("ArrowR", Look.Blue, "▶", -Left - 32, -2, arrow, belt, nameof(belt.TapSelectItemListArrowRButton), 44);
        var window = o.Child("Window").Cuts(new(0, -4, seen * pitch, 74), new(0, 4));
        (belt.Belt, belt.Pitch, belt.Seen) = (window.Object.Child("Things"), pitch, seen);
        // The first six places are centred: place 0 is at (0 - 2.5) * 70 = -175 and place 5 at
        // 175. Place 6, at 245, is beyond the window's edge at 210 and is cut off until the belt
        // moves.
        belt.Places = [.. Enumerable.Range(0, most)
            .Select(i => belt.Belt.Child("Place" + i).At((i - (seen - 1) / 2f) * pitch, 0).With<BeltPlace>(place =>
            {
                place.Icon = place.Object.Child("Icon").At(0, 8).Scaled(size / 96, size / 96).With<IconPlace>();
                place.Growth = place.Object.Growth("Growth", 0, -27, size + 4, AnvilParts.Glow, 0, 0, 11);
                // The places share one handler and are as wide as the pitch, so there are no gaps
                // between their touch areas.
                place.Object.Touch(pitch, 74, belt, nameof(belt.TapPlace));
            }))];
        belt.Point = o.Text("Missing", "", 0, -48, 17, Ink.Soft, 480);
        // Reads the confirmation dialog of the list and the material dialog of the anvil, so both
        // must be complete by now.
        Materials(room, loft, belt, ("Hammer them", "まとめて打つ"));
    }
}
