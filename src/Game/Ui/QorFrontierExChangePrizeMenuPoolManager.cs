/*
 * Lends out frontier prize rows and takes them back through the shared pool base. Creation fetches
 * a row, wakes it and fills it from the prize; recycling returns it to the same list.
 */
namespace Vantoria.Game.Ui;

/// <summary>Prizes of the frontier.</summary>
public class QorFrontierExChangePrizeMenuPoolManager : RowPoolManager<QorFrontierExChangePrizeMenuPoolManager>
{
    public SceneObject FrontierInfoMenuPrefab;

    internal readonly List<SceneObject> FrontierInfoMenuPoolList = [];

    public SceneObject? CreatePrizeInfoMenu(QorDynamicStatusManager.FrontierPrizeInfo info, Transform parent, QorFrontierPrizeExchangeScene scr, List<AtlasSprite>? sweetsIcons = null)
    {
        // The row stays unfilled when there is none or it has no menu; the caller must expect
        // null.
        var row = HandOut(FrontierInfoMenuPoolList, FrontierInfoMenuPrefab, parent, active: false);
        if (row == null || row.Get<QorFrontierExChangePrizeMenu>() is not { } menu)
            return row;
        row.SetActive(true);
        menu.Enabled = menu.Icon.Enabled = true;
        menu.SetIcon(info, scr);
        return row;
    }

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(FrontierInfoMenuPoolList, menu);

    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorFrontierExChangePrizeMenu>() is not { } menu)
            return;
        // Creation switches both on again, so a reused row needs no other preparation for them.
        menu.Enabled = menu.Icon.Enabled = false;
        menu.UpdateColliderEnabled(false, true);
    }
}
