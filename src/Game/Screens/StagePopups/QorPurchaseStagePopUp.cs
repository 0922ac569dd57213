namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Opens a stage for coins.</summary>
public class QorPurchaseStagePopUp : Component
{
    internal bool isPostPurchaseStage;

    public void EnabledPurchaseStagePopUp() => throw new NotImplementedException();

    public void SetUp() => throw new NotImplementedException();

    public void ClosePopUp(TapBackButtonType type) => throw new NotImplementedException();
}
