namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that the searching companion is back.</summary>
[StillToCome]
public class QorSearchEndPopUp : Component
{
    public void SetSearchEndInfo() { }

    public void TapOkButton() { }
}
