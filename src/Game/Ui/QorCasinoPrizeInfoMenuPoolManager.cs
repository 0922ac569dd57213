/*
 * Lends out casino prize rows and takes them back through the shared pool base. Creation fetches a
 * row, switches it on and fills it; Clear switches off the menu and icon that creation switches on
 * again.
 */
namespace Vantoria.Game.Ui;

/// <summary>Prizes of the casino.</summary>
public class QorCasinoPrizeInfoMenuPoolManager : RowPoolManager<QorCasinoPrizeInfoMenuPoolManager>
{
    public SceneObject PrizeInfoMenuPrefab;

    internal readonly List<SceneObject> PrizeInfoMenuPoolList = [];

    public SceneObject? CreatePrizeInfoMenu(QorCasinoInfo.PrizeInfo info, Transform parent, QorCasinoPrizeExChange scr)
    {
        // Fetched inactive; a row without a menu is returned unfilled, and still inactive if it
        // came so.
        var row = HandOut(PrizeInfoMenuPoolList, PrizeInfoMenuPrefab, parent, active: false);
        if (row == null || row.Get<QorCasinoPrizeInfoMenu>() is not { } menu)
            return row;
        row.SetActive(true);
        menu.Enabled = menu.Icon.Enabled = true;
        menu.SetIcon(info, scr);
        return row;
    }

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(PrizeInfoMenuPoolList, menu);

    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorCasinoPrizeInfoMenu>() is not { } menu)
            return;
        menu.Enabled = menu.Icon.Enabled = false;
        menu.UpdateColliderEnabled(false);
    }
}
