using Vantoria.Game.Screens.Upgrade.Hammer;
using Vantoria.Game.Screens.Upgrade.Pool;

namespace Vantoria.Game.Screens.Equipment.Lists;

// Experience that things could not take in a battle waits in four jars, and can be given to others.
public partial class QorItemConfirmationDialog
{
    const int EmptyText = 20000132, FullText = 20000133;

    public QorItemGrantUpgradeCheckDialog ItemGrantUpgradeCheckDialog;

    public RestingButton GrantButton;

    /// <summary>On the button.</summary>
    public PoolJar Jar;

    /// <summary>The thing learns as much as it can hold.</summary>
    public void TapGrantButton()
    {
        if (!IsReady || User.GetItemInfo(SelectItemID) is not { } owned)
            return;
        if (WorkshopRates.ToLearn(owned) == 0)
            Tell(FullText);
        else if (User.GetPoolEXP(HammerPicks.PoolOf(SelectItemID)) < 1)
            Tell(EmptyText);
        else
            ItemGrantUpgradeCheckDialog.SetDialogInfo(SelectItemID, QorOptionSettings.Instance.GetExpGrantConfirmation(), EndGrant);
    }

    void ShowJar()
    {
        var pool = HammerPicks.PoolOf(SelectItemID);
        var experience = User.GetPoolEXP(pool);
        Jar.Show(pool, experience);
        GrantButton.Show(experience == 0 || User.GetItemInfo(SelectItemID) is not { } owned || WorkshopRates.ToLearn(owned) == 0);
    }

    void EndGrant()
    {
        Loft.UpdateStatus();
        EquipChange.AllResetScene();
        SetSelectItem(SelectItemID);
    }
}
