using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Asks the server for the plan of a battle.
public partial class QorBattleManager
{
    /// <summary>A test scene that wants to hear of a plan instead of the server.</summary>
    SceneObject? debugMessageObject;
    string? debugMessageFunction;

    /// <summary>The battle was begun without a server, and is unknown there.</summary>
    internal bool IsTest => debugMessageObject.Alive() != null;

    /// <summary>Ends a battle that was begun without a login.</summary>
    /// <returns>False for any other.</returns>
    internal bool LeaveTrial()
    {
        if (debugMessageObject.Alive()?.Get<QorBattleTest2>() is not { } trial)
            return false;
        trial.Leave();
        return true;
    }

    /// <summary>Asks the server for the battle's plan. When the routine ends, the record tells whether there is a battle.</summary>
    public IEnumerator SendBattlePlanning(SceneObject? testTarget = null, string? testMessage = null)
    {
        (debugMessageObject, debugMessageFunction) = (testTarget, testMessage);
        if (testTarget.Alive() is { } test)
        {
            Log.Warn("バトルはダミーデータで開始します.");
            if (!string.IsNullOrEmpty(testMessage))
                test.Send(testMessage);
            yield break;
        }

        BattleRules.Set(Run.SelectStageID, Run.SelectStageLV);
        var battle = BattleRecord;
        battle.Init(true);
        battle.state = QorBattleData2.DataState.Download;
        yield return StartRoutine(QorPatchManager.Instance.WaitCheckHashList());

        var friend = battle.friendInfo ??= new();
        friend.SetFriendData(Run.SelectFriendData);
        Keeper.KeepPlan(QorBattleResume.ResumeMode.BattleAsked);
        var supporter = User.GetSupporterItemId();
        QorNetWorkAPI.Instance.BattlePlanning(friend, QorDisappearSupporterUtl.IsDisappearSupporter(supporter) ? supporter : -1, FinBattlePlanning);
        yield return WaitForServer(QorBattleData2.DataState.Download);
        if (battle.IsSuccess())
            yield break;
        Log.Warn("SendBattlePlanning() 失敗！");
        BattleKeeper.Forget();
    }

    /// <summary>Asks for the plan of the stored battle again. A battle that the server no longer knows is forgotten here, too.</summary>
    public IEnumerator SendBattleRecovery()
    {
        var battle = BattleRecord;
        var stored = QorBattleResume.Instance;
        battle.state = QorBattleData2.DataState.ErrorServer;
        stored.GetStageInfo(out var stage, out var rank, out _, out var type, out var friendCode, out var friendFlag);
        if (stage == 0)
            yield break;

        stored.GetSubjugationInfo(out var enemy, out var enemyLevel, out var friendBonus);
        Run.Hunt = new(enemy, enemyLevel, friendBonus);
        BattleRules.Set(stage, rank);
        InitializeFixedDeckStageBattleData(stage);
        (Run.SelectStageID, Run.SelectStageLV, Run.SelectBattleType) = (stage, rank, type);
        (Run.SelectFriendCode, Run.SelectFriendFlag) = (friendCode, friendFlag);
        if (stored.GetReopenScene() == QorSceneManager.SCENE.BATTLE_RESULT)
        {
            drawStageClearTimeFlag = stored.GetMeasurementClearTimeStage();
            if (drawStageClearTimeFlag)
                Run.SelectStageClearTime = stored.GetStageClearTime();
        }

        Run.GotoBattle = true;
        battle.Init(true);
        var isOnlyAsked = stored.IsOnlyAsked;
        if (isOnlyAsked)
        {
            // The plan comes on top: the record knows nothing of it yet.
            stored.GetDynamicStatusManagerData();
            EventStageisSecond = stored.GetEventStageisSecond();
        }
        battle.state = QorBattleData2.DataState.Download;
        QorNetWorkAPI.Instance.BattleRecovery(stored.GetToken(), stored.GetOneTimeRaidToken(), stage, rank, friendCode, FinBattlePlanning);
        yield return WaitForServer(QorBattleData2.DataState.Download);
        if (battle.IsSuccess())
        {
            if (isOnlyAsked)
                Keeper.KeepPlan();
            yield break;
        }
        Log.Warn("SendBattleRecovery() 失敗！");
        BattleKeeper.Forget();
    }

    void FinBattlePlanning(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
            BattleRecord.state = QorBattleData2.DataState.ErrorServer;
        else
            BattleRecord.SetPlan(BattleRecord.BattlePlanningHash);
    }

    public bool IsBattleDataDownload() => BattleRecord.IsSuccess();

    internal static IEnumerator WaitForServer(QorBattleData2.DataState running)
    {
        while (BattleRecord.state == running)
            yield return null;
    }
}
