namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the rewards of a subjugation stage.</summary>
public class QorRewardListPopUp : Component
{
    public void EnabledRewardListPopUp() => throw new NotImplementedException();

    public void SetUpRewardListPopUp() => throw new NotImplementedException();

    public void TapBackButton() => throw new NotImplementedException();
}
