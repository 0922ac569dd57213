using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Asks the server for what the map shows.</summary>
public partial class QorStageSelectNetwork : Component
{
    public QorStageSelectManager sManager;

    public void StartInitCommunication() => throw new NotImplementedException();

    public void StartWorldMapAPI() => throw new NotImplementedException();

    public void ResumeStartWorldMapAPI() => throw new NotImplementedException();

    public void ResumeStartWorldMapAPISecond() => throw new NotImplementedException();

    public void startReGetHelperList() => throw new NotImplementedException();

    public void PostChangeCurrentDeck() => throw new NotImplementedException();

    public void PostChangeCurrentDeck2() => throw new NotImplementedException();

    public void GetServerTime() => throw new NotImplementedException();

    public IEnumerator GetServerTimeCoroutine() => throw new NotImplementedException();

    public IEnumerator GetLimitRankingData() => throw new NotImplementedException();

    public void PostDeviceToken(string deviceToken) => throw new NotImplementedException();

    public void PostReView() => throw new NotImplementedException();
}
