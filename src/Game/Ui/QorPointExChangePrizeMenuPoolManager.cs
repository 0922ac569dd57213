/*
 * Hands out rows of the prize list from a pool and takes them back, so that a row can serve
 * different prizes in turn.
 */
namespace Vantoria.Game.Ui;

/// <summary>Prizes of the point exchange.</summary>
public class QorPointExChangePrizeMenuPoolManager : RowPoolManager<QorPointExChangePrizeMenuPoolManager>
{
    public SceneObject PrizeInfoMenuPrefab;

    internal readonly List<SceneObject> PrizeInfoMenuPoolList = [];

    public SceneObject? CreatePrizeInfoMenu(QorDynamicStatusManager.PointPrizeInfo info, Transform parent, QorPointExChangeScene scr)
    {
        var row = HandOut(PrizeInfoMenuPoolList, PrizeInfoMenuPrefab, parent, active: false);
        // A row without the menu component goes to the caller as it was handed out, without being
        // activated here.
        if (row == null || row.Get<QorPointExChangePrizeMenu>() is not { } menu)
            return row;
        row.SetActive(true);
        menu.Enabled = menu.Icon.Enabled = true;
        menu.SetIcon(info, scr);
        return row;
    }

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(PrizeInfoMenuPoolList, menu);

    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorPointExChangePrizeMenu>() is not { } menu)
            return;
        // The counterpart of CreatePrizeInfoMenu, which enables both again.
        menu.Enabled = menu.Icon.Enabled = false;
        menu.UpdateColliderEnabled(false, true);
    }
}
