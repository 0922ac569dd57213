namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where an item is found.</summary>
public class QorItemRoutePopUp : Component
{
    internal bool DrawItemIconDialog;

    public void CloseDialog() => throw new NotImplementedException();
}
