namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Leads back to a draw that was left before its redraw.</summary>
public class QorSlotRedrawRedumePopUp : Component
{
    public void ShowDialog() => throw new NotImplementedException();
}
