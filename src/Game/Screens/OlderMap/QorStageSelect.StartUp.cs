/*
 * Declares the calls that fetch or refresh what the map needs at its start and on return. None of
 * them returns a value, so a caller learns nothing of the outcome from the call itself. Only
 * FinReGetStageInfo takes an argument, an ErrorCode. Each one throws NotImplementedException when
 * called, and no order between them is checked here.
 */
using System.Collections;

namespace Vantoria.Game.Screens.OlderMap;

// What the map asks the server for, at its start and after an absence.
public partial class QorStageSelect
{
    public void startInitState() => throw new NotImplementedException();

    public void startGetFirstData() => throw new NotImplementedException();

    public void startReGetFirstData() => throw new NotImplementedException();

    public void startGetCharacterInfo() => throw new NotImplementedException();

    public void startGetAlwaysData() => throw new NotImplementedException();

    public void startGetHelperList() => throw new NotImplementedException();

    public void startUpdateParam() => throw new NotImplementedException();

    public void startGetPopUpInfo() => throw new NotImplementedException();

    public void startGetTicker() => throw new NotImplementedException();

    public void startGetUserDeck() => throw new NotImplementedException();

    public void StartOpenEffectCheck() => throw new NotImplementedException();

    public void CheckNewQuestClear() => throw new NotImplementedException();

    public void CheckOpenTechnicalBattle() => throw new NotImplementedException();

    public void GetClearQuestIDList() => throw new NotImplementedException();

    public void FinReGetStageInfo(ErrorCode code) => throw new NotImplementedException();

    public void UpdateResumeScene() => throw new NotImplementedException();
}
