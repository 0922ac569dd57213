namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how much a subjugation enemy has grown.</summary>
[StillToCome]
public class QorSubjugationResultPopUp : Component
{
    public void SetNeedInfo(int _enemyID, int _enemyLevel, int _beforeLevel, QorDynamicStatusManager.BattleResult _result) { }

    public void SetUpSubjugationResultPopUp() { }

    public void CloseSubjugationResultPopUp() { }
}
