using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The windows after a victory: its stars and coins, then a score or the damage of a trial where one was asked for.</summary>
internal sealed class VictoryWindows(QorBattleManager battle)
{
    /// <summary>How long a window slides out before the next one comes.</summary>
    const float SlideTime = 0.51f;

    /// <summary>A touch while the stars light up brings their reward at once.</summary>
    bool isRewardAsked;

    /// <summary>The player has left the window of the cleared stage.</summary>
    bool isLeft;

    /// <summary>Each member flies once a wave, and once more after each continue. The extra boss does not count.</summary>
    public int MostKicks => battle.Field.Party.Count * (battle.stageContinueCount + Run.BattleData.GetWaveCountNotEx() - battle.Beginning.FirstWave);

    public IEnumerator ShowResult()
    {
        isLeft = false;
        battle.StartRoutine(PlayMusicAfterFanfare());
        battle.battleStageGUI.Alive()?.ShowWindow(true);
        battle.ShowStageGuiInFront();
        battle.dispMask(true);
        // The result shows the time itself.
        if (battle.drawStageClearTimeFlag)
            battle.battleStageCrearTimeGUI.Alive()?.ShowWindow(false);
        battle.checkMissionClear(out var kickCount, out var kickMission, out var coinPercent);
        var record = Run.BattleData;
        if (battle.IsScoreAttackBattle())
            record.ultimateInfo.CalcScore(battle.nowStageID, kickCount, kickMission, coinPercent);

        var window = battle.battleClearGUI.Alive();
        if (window != null)
        {
            window.Init(record.GetTotalShotCount(false), MostKicks, record.GetTotalCrownCount(), record.GetStageCoinPutCount(),
                Run.SelectBattleType == BattleType.ExTreasureShip);
            // Filling it and showing it for the first time would be felt in one frame.
            yield return null;
            window.SetMissionClear2(battle.nowStageID, battle.nowStageLv);
            window.ShowWindow(true);
        }
        battle.battleStageGUI.Alive()?.coinImageObj.Alive()?.SetActive(false);
        var coins = record.GetTotalCoinValue();
        User.SetGold(coins);

        var delay = LightStars(window, out var hasNew, out var areAll);
        var isRewarded = hasNew && areAll;
        if (!isRewarded)
            window.Alive()?.EnableNextButton(true, false);
        isRewardAsked = false;
        for (var end = Time.Now + delay; Time.Now < end && !isRewardAsked;)
            yield return null;

        long reward = 0;
        if (isRewarded && !isLeft)
        {
            window.Alive()?.TicketGetPerform(Run.SelectStageID, Run.SelectStageLV);
            while (window.Alive()?.TicketPeformFlag == true && !isLeft)
                yield return Wait.Seconds(0.02f);
            reward = window.Alive()?.GetCoinCount() ?? 0;
            User.SetGold(reward);
            window.Alive()?.missionGetCoin = (int)reward;
            window.Alive()?.EnableNextButton(true, true);
        }
        yield return CountCoins(window, coins, reward);
        battle.StopRoutine(nameof(VictoryRun.RunToPrincess));
    }

    /// <summary>A player who reads for long isn't left in silence. The result's screen lets this music go on.</summary>
    IEnumerator PlayMusicAfterFanfare()
    {
        while (battle.Victory.IsFanfareHeard)
            yield return null;
        var record = Run.BattleData;
        // Whoever was quicker hears it begin there.
        if (battle.battleState is BattleState.WinGUI or BattleState.ScoreGUI or BattleState.DamageTrialGUI
            && record.resultBgmName is { Length: > 0 } music)
            QorSoundManager2.Instance?.PlayAssetBgm(music, record.resultBgmVolume);
    }

    public void Touch() => isRewardAsked = true;

    public IEnumerator ShowScore() => SlideIn(battle.battleScoreGUI, window => window.Init());

    public IEnumerator ShowTrialDamage() => SlideIn(battle.battleDamageTrialGUI, window => window.Init());

    /// <summary>The player goes on from the window of the cleared stage.</summary>
    public void Leave()
    {
        isLeft = true;
        battle.battleClearGUI.Alive()?.ShowWindow(false);
        if (Run.IsDamageTrialStage())
            battle.changeBattleState(BattleState.DamageTrialGUI);
        else if (Run.SelectStageLV == Run.ScoreBattleRank)
            battle.changeBattleState(BattleState.ScoreGUI);
        else
            GoToResult(null);
    }

    public void LeaveScore()
    {
        if (ShowScoreBonuses())
            battle.battleScoreGUI.Alive()?.ShowWindow(false);
        else
            GoToResult(battle.battleScoreGUI);
    }

    /// <param name="window">Open until now.</param>
    public void GoToResult(QorBattleGUIBase? window)
    {
        var record = Run.BattleData;
        // Where something was won, the next screen has the same music: it goes on.
        if (QorSoundManager2.Instance.Alive() is { } sounds
            && !(record.GetDropItemCount(false) > 0 && sounds.IsPlayingBgm(record.resultBgmName)))
            sounds.StopBgm(BattleMusic.FadeTime);
        window.Alive()?.ShowWindow(false);
        battle.changeBattleState(BattleState.Result);
    }

    /// <summary>Red tickets multiply what was won.</summary>
    public IEnumerator PayForMoreDrops()
    {
        var window = battle.battleClearGUI;
        var count = window.Alive()?.GetDropIncreaseUseTicket() ?? 0;
        if (count < 1 || User.getTicket(true) < count)
        {
            window.Alive()?.dropIncreaseMain.Alive()?.Refuse();
            QorBattleContinueGUI.Refuse(QorBattleContinueGUI.TooFewRedTickets);
            yield break;
        }
        yield return Wait.Seconds(QorBattleContinueGUI.PayDelay);
        BattleTickets.TakeRed(count);
        window.Alive()?.UpdateDropIncreaseEnd();
        window.Alive()?.CloseDropIncerease();
    }

    /// <summary>Lights the mission stars one after the other. Returns the time at which the last one begins to shine.</summary>
    float LightStars(QorBattleClearGUI? window, out bool hasNew, out bool areAll)
    {
        (hasNew, areAll) = (false, true);
        var delay = battle.clearMissionStartStartTime;
        for (var i = 0; i < QorBattleData2.MissionMax && !isLeft; i++)
        {
            bool wasComplete = Run.BattleData.oldCompleteMissions?[i] == 1, isComplete = Run.BattleData.completeMissions?[i] == 1;
            if (isComplete && !wasComplete)
            {
                if (window != null)
                    battle.StartRoutine(window.StartStarEvent(i, delay));
                delay += battle.clearMissionStartDelayTime;
                hasNew = true;
            }
            areAll &= isComplete || wasComplete;
        }
        return delay;
    }

    IEnumerator CountCoins(QorBattleClearGUI? window, long coins, long reward)
    {
        battle.battleStageGUI.Alive()?.SetCoinZero();
        battle.battleStageGUI.Alive()?.SetHeartZero();
        window.Alive()?.StartEvent(coins, Run.BattleData.GetTotalCoinValueWithoutTiara(), true);
        if (reward > 0)
        {
            yield return Wait.Seconds(0.5f);
            window.Alive()?.StartEvent(reward, reward, false);
        }
        var end = Time.Now + 0.4f;
        while (Time.Now < end && !isLeft)
            yield return null;
    }

    IEnumerator SlideIn<T>(T? window, Action<T> fill) where T : QorBattleGUIBase
    {
        battle.battleClearGUI.Alive()?.EndTween.Alive()?.Play(true);
        yield return Wait.Seconds(SlideTime);
        if (window.Alive() is not { } next)
            yield break;
        next.ShowWindow(true);
        fill(next);
    }

    /// <summary>Only for a score that reaches a gift which the player did not have: the results don't tell of it.</summary>
    bool ShowScoreBonuses()
    {
        var (before, now) = (Run.BattleData.ultimateInfo.HishScore, Run.BattleData.ultimateInfo.TotalScore);
        if (battle.battleMvpBounusGUI_H.Alive()?.IsReached(before, now) != true)
            return false;
        foreach (var window in new[] { battle.battleMvpBounusGUI_H, battle.battleMvpBounusGUI_V })
        {
            window.Alive()?.ShowWindow(true);
            window.Alive()?.Init(before, now - before);
            window.Alive()?.Show(now - before);
        }
        return true;
    }
}
