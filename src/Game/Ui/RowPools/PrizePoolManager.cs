/*
 * Lends rows of an exchange: HandOut takes one inactive, switches it on with its menu and icon,
 * and leaves the contents to the caller's action, while Clear switches menu, icon and collider
 * off.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Keeps the prizes of one kind of exchange that are not listed.</summary>
public abstract class PrizePoolManager<T> : RowPoolManager<T> where T : PrizePoolManager<T>
{
    private protected SceneObject? HandOut<TMenu>(List<SceneObject> pool, SceneObject template, Transform parent, Action<TMenu> fill)
        where TMenu : PrizeMenu
    {
        var row = HandOut(pool, template, parent, active: false);
        // A row without a TMenu is returned as it came, neither switched on nor filled here.
        if (row == null || row.Get<TMenu>() is not { } menu)
            return row;
        row.SetActive(true);
        // Clear disables both, so a reused row would show no picture without this.
        menu.Enabled = menu.Icon.Enabled = true;
        fill(menu);
        return row;
    }

    private protected override void Clear(SceneObject row)
    {
        if (row.Get<PrizeMenu>() is not { } menu)
            return;
        menu.Enabled = menu.Icon.Enabled = false;
        menu.UpdateColliderEnabled(false);
    }
}
