namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Opens a stage for coins.</summary>
[StillToCome]
public class QorPurchaseStagePopUp : Component
{
    internal bool isPostPurchaseStage;

    public void EnabledPurchaseStagePopUp() { }

    public void SetUp() { }

    public void ClosePopUp(TapBackButtonType type) { }
}
