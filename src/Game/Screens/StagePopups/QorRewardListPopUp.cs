namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the rewards of a subjugation stage.</summary>
[StillToCome]
public class QorRewardListPopUp : Component
{
    public void EnabledRewardListPopUp() { }

    public void SetUpRewardListPopUp() { }

    public void TapBackButton() { }
}
