namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Decides what the player has to see before the map is theirs.</summary>
public partial class QorStageSelectDecision : Component
{
    public QorStageSelectManager sManager;
    
    /// <summary>The last event stage opens its ranks again, so it stays recorded for a retry.</summary>
    internal bool isRetry;

    public void CheckStageSelectEffect(bool resume) => throw new NotImplementedException();

    public void CheckNewQuestClear() => throw new NotImplementedException();

    public void CheckNewQuestClearRestart() => throw new NotImplementedException();

    public void SetClearAchievement() => throw new NotImplementedException();

    public void CheckWebInfoShow() => throw new NotImplementedException();

    public void CheckInfoSceneMove() => throw new NotImplementedException();

    public void CheckDrawTutorial() => throw new NotImplementedException();

    public void CheckDrawItemMasterNotice(bool force) => throw new NotImplementedException();

    public void CheckItemMixedAppeal(bool isPopup) => throw new NotImplementedException();

    public bool CheckOpenSSSBonusStageCheckPopup() => throw new NotImplementedException();
}
