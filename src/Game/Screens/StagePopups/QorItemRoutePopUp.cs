namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where an item is found.</summary>
public class QorItemRoutePopUp : Component
{
    internal bool DrawItemIconDialog;

    public void SetActive(bool on) => throw new NotImplementedException();

    public void SetMaterialSetDialog(int item, QorMixedRouteTextData route) => throw new NotImplementedException();

    public void CloseDialog() => throw new NotImplementedException();
}
