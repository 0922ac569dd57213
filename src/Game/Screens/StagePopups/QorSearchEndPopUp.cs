namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that the searching companion is back.</summary>
public class QorSearchEndPopUp : Component
{
    public void SetSearchEndInfo() => throw new NotImplementedException();

    public void TapOkButton() => throw new NotImplementedException();
}
