namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how much a subjugation enemy has grown.</summary>
public class QorSubjugationResultPopUp : Component
{
    public void SetNeedInfo(int _enemyID, int _enemyLevel, int _beforeLevel, QorDynamicStatusManager.BattleResult _result) => throw new NotImplementedException();

    public void SetUpSubjugationResultPopUp() => throw new NotImplementedException();

    public void CloseSubjugationResultPopUp() => throw new NotImplementedException();
}
