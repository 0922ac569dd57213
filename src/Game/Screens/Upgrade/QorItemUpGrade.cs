namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The anvil that the smith brings to the dressing loft.</summary>
public class QorItemUpGrade : Anvil
{
    private protected override RoomScreen Screen => EquipScene;

    protected override int Weapon => EquipScene.SelectDeckInfo.WeaponID;

    protected override int Goods => EquipScene.EquipChange!.PrincessAccseNo;

    /// <summary>Back in the list one sees the thing again.</summary>
    public override void TapBackButton()
    {
        Forge.GoOut();
        EquipScene.EquipChange!.ItemConfirmationDialog.SetSelectItem(SelectItemID);
    }

    protected override void ShowImproved()
    {
        EquipScene.EquipChange!.AllResetScene();
        EquipScene.UpdateStatus();
    }

    protected override void Finish(bool hasGrown) => EquipScene.TapSecondBackButton();
}
