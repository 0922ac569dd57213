using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The smaller duties of the map: marks, web pages, notifications, and making room for another screen.</summary>
public partial class QorStageSelectMiscellaneous : Component
{
    public QorStageSelectManager sManager;

    public void CheckEventStageMark() => throw new NotImplementedException();

    public void UpadteHelpButtonCampaignIcon(bool state) => throw new NotImplementedException();

    public void DrawWebView(string url) => throw new NotImplementedException();

    public void CloseWebView() => throw new NotImplementedException();

    public void CheckHelpButtonPos() => throw new NotImplementedException();

    public bool CheckActiveStage(int stageID) => throw new NotImplementedException();

    public void StartSceneMoveFunc() => throw new NotImplementedException();

    public void EndSceneMoveFunc() => throw new NotImplementedException();

    public IEnumerator ReStartUIFunc() => throw new NotImplementedException();

    public void DisabledLimitRankingRankUI() => throw new NotImplementedException();
}
