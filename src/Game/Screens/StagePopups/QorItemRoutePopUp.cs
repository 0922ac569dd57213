namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where an item is found.</summary>
[StillToCome]
public class QorItemRoutePopUp : Component
{
    internal bool DrawItemIconDialog;

    public void SetActive(bool on) { }

    public void SetMaterialSetDialog(int item, QorMixedRouteTextData route) { }

    public void CloseDialog() { }
}
