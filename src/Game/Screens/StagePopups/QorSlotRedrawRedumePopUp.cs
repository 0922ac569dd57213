namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Leads back to a draw that was left before its redraw.</summary>
[StillToCome]
public class QorSlotRedrawRedumePopUp : Component
{
    public void ShowDialog() { }
}
