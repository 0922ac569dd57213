namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows an advertisement of a draw.</summary>
public class QorAdDisplayPopUp : Component
{
    public void EnabledAdDisplayPopUp() => throw new NotImplementedException();

    public void DisabledAdDisplayPopUp() => throw new NotImplementedException();

    public void SetUp() => throw new NotImplementedException();

    public void TapOKButton() => throw new NotImplementedException();
}
