using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// The server plans each battle: who waits there, and what they carry. When a request ends, the record tells whether there is a battle.
/// </summary>
internal sealed class BattlePlan(QorBattleManager battle)
{
    /// <summary>A test scene that wants to hear of a plan instead of the server.</summary>
    SceneObject? testScene;
    string? testMessage;

    /// <summary>No server knows the battle.</summary>
    public bool IsTest => testScene.Alive() != null;

    /// <summary>Ends a battle that was begun without a login.</summary>
    /// <returns>False for any other.</returns>
    public bool LeaveTrial()
    {
        if (testScene.Alive()?.Get<QorBattleTest2>() is not { } trial)
            return false;
        trial.Leave();
        return true;
    }

    public IEnumerator Ask(SceneObject? testScene = null, string? testMessage = null)
    {
        (this.testScene, this.testMessage) = (testScene, testMessage);
        return AskAgain();
    }

    /// <summary>The same stage is played once more.</summary>
    public IEnumerator AskAgain()
    {
        if (testScene.Alive() is { } test)
        {
            Log.Warn("バトルはダミーデータで開始します.");
            if (!string.IsNullOrEmpty(testMessage))
                test.Send(testMessage);
            yield break;
        }

        battle.BattleRules.Set(Run.SelectStageID, Run.SelectStageLV);
        var record = Run.BattleData;
        record.Init(true);
        record.state = QorBattleData2.DataState.Download;
        yield return battle.StartRoutine(QorPatchManager.Instance.WaitCheckHashList());

        var friend = record.friendInfo ??= new();
        friend.SetFriendData(Run.SelectFriendData);
        battle.Keeper.KeepPlan(QorBattleResume.ResumeMode.BattleAsked);
        var supporter = User.GetSupporterItemId();
        QorNetWorkAPI.Instance.BattlePlanning(friend, QorDisappearSupporterUtl.IsDisappearSupporter(supporter) ? supporter : -1, TakeAnswer);
        yield return BattleReport.WaitWhile(QorBattleData2.DataState.Download);
        if (record.IsSuccess())
            yield break;
        Log.Warn("SendBattlePlanning() 失敗！");
        BattleKeeper.Forget();
    }

    /// <summary>Asks for the plan of the stored battle again. A battle that the server no longer knows is forgotten here, too.</summary>
    public IEnumerator AskForStored()
    {
        var record = Run.BattleData;
        var stored = QorBattleResume.Instance;
        record.state = QorBattleData2.DataState.ErrorServer;
        stored.GetStageInfo(out var stage, out var rank, out _, out var type, out var friendCode, out var friendFlag);
        if (stage == 0)
            yield break;

        stored.GetSubjugationInfo(out var enemy, out var enemyLevel, out var friendBonus);
        Run.Hunt = new(enemy, enemyLevel, friendBonus);
        battle.BattleRules.Set(stage, rank);
        battle.BattleRules.GivenParty.InitializeSet(stage);
        (Run.SelectStageID, Run.SelectStageLV, Run.SelectBattleType) = (stage, rank, type);
        (Run.SelectFriendCode, Run.SelectFriendFlag) = (friendCode, friendFlag);
        if (stored.GetReopenScene() == QorSceneManager.SCENE.BATTLE_RESULT)
        {
            battle.drawStageClearTimeFlag = stored.GetMeasurementClearTimeStage();
            if (battle.drawStageClearTimeFlag)
                Run.SelectStageClearTime = stored.GetStageClearTime();
        }

        Run.GotoBattle = true;
        record.Init(true);
        var isOnlyAsked = stored.IsOnlyAsked;
        if (isOnlyAsked)
        {
            // The plan comes on top: the record knows nothing of it yet.
            stored.GetDynamicStatusManagerData();
            battle.EventStageisSecond = stored.GetEventStageisSecond();
        }
        record.state = QorBattleData2.DataState.Download;
        QorNetWorkAPI.Instance.BattleRecovery(stored.GetToken(), stored.GetOneTimeRaidToken(), stage, rank, friendCode, TakeAnswer);
        yield return BattleReport.WaitWhile(QorBattleData2.DataState.Download);
        if (record.IsSuccess())
        {
            if (isOnlyAsked)
                battle.Keeper.KeepPlan();
            yield break;
        }
        Log.Warn("SendBattleRecovery() 失敗！");
        BattleKeeper.Forget();
    }

    static void TakeAnswer(ErrorCode end)
    {
        if (end != ErrorCode.s_OK)
            Run.BattleData.state = QorBattleData2.DataState.ErrorServer;
        else
            Run.BattleData.SetPlan(Run.BattleData.BattlePlanningHash);
    }
}
