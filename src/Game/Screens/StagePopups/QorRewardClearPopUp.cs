namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Hands over a subjugation's reward.</summary>
public class QorRewardClearPopUp : Component
{
    public void EnabledRewardClearPopUp() => throw new NotImplementedException();

    public void SetUpRewardClearPopUp() => throw new NotImplementedException();

    public void TapSalariesOKButton() => throw new NotImplementedException();
}
