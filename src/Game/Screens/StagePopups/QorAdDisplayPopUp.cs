namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows an advertisement of a draw.</summary>
[StillToCome]
public class QorAdDisplayPopUp : Component
{
    public void EnabledAdDisplayPopUp() { }

    public void DisabledAdDisplayPopUp() { }

    public void SetUp() { }

    public void TapOKButton() { }
}
