using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Loft;

// The anvil, on which a thing of the list is improved.
internal static partial class DressingLoft
{
    static void Anvil(Room room, QorItemEquipUpgrade loft)
    {
        var anvil = loft.ItemUpGrade = room.Desk.Transform.Parent!.Object.With<QorItemUpGrade>();
        anvil.upgradePerformPrefab = UpgradeShow.Template;
        (anvil.Forge, anvil.MaterialSetDialog) = (room.Smith(), room.HowMany<QorMaterialSetDialog>());
        // He comes over when there is something to do.
        anvil.Forge.EquipScene = loft;
        anvil.Forge.Object.Off();

        room.WhoGetsIt(anvil);
        Materials(room, loft, anvil, ("Improve", "強化する"));
    }

    static void Materials(Room room, QorItemEquipUpgrade loft, MaterialPanel panel, ScreenText go)
    {
        panel.EquipScene = loft;
        // These two lie before every panel.
        panel.UpGradeConfirmationDialog = loft.EquipChange!.ItemConfirmationDialog.UpGradeSubConfirmationDialog;
        panel.MaterialSetDialog = loft.ItemUpGrade!.MaterialSetDialog;
        room.Materials(panel, go);
    }
}
