using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The windows after a win.
public partial class QorBattleManager
{
    /// <summary>How long a window slides out before the next one comes.</summary>
    const float WindowSlideTime = 0.51f;

    /// <summary>Seconds in which the fanfare only rings on. Music needs about as many to begin.</summary>
    const float FanfareEnd = 2.4f;

    /// <summary>Number of its sound.</summary>
    int fanfare;

    /// <summary>A touch while the stars light up brings their reward at once.</summary>
    bool isRewardAsked;

    /// <summary>Each member flies once a wave, and once more after each continue. The extra boss does not count.</summary>
    internal int MostKicks => playerUnits.Count * (stageContinueCount + BattleRecord.GetWaveCountNotEx());

    IEnumerator startWinGUIState()
    {
        battleStageGUI.Alive()?.ShowWindow(true);
        ShowStageGuiInFront();
        dispMask(true);
        // The result shows the time itself.
        if (drawStageClearTimeFlag)
            battleStageCrearTimeGUI.Alive()?.ShowWindow(false);
        checkMissionClear(out var kickCount, out var kickMission, out var coinPercent);
        var battle = BattleRecord;
        if (IsScoreAttackBattle())
            battle.ultimateInfo.CalcScore(nowStageID, kickCount, kickMission, coinPercent);

        var window = battleClearGUI.Alive();
        if (window != null)
        {
            window.Init(battle.GetTotalShotCount(false), MostKicks,
                battle.GetTotalCrownCount(), battle.GetStageCoinPutCount(), CheckTiaraMode());
            // Filling it and showing it for the first time would be felt in one frame.
            yield return null;
            window.SetMissionClear2(nowStageID, nowStageLv);
            window.ShowWindow(true);
        }
        battleStageGUI.Alive()?.coinImageObj.Alive()?.SetActive(false);
        var coins = battle.GetTotalCoinValue();
        User.SetGold(coins);

        var delay = LightStars(window, out var hasNew, out var areAll);
        var isRewarded = hasNew && areAll;
        if (!isRewarded)
            window.Alive()?.EnableNextButton(true, false);
        isRewardAsked = false;
        for (var end = Time.Now + delay; Time.Now < end && !isRewardAsked;)
            yield return null;

        long reward = 0;
        if (isRewarded && !cancelClearGUI)
        {
            window.Alive()?.TicketGetPerform(Run.SelectStageID, Run.SelectStageLV);
            while (window.Alive()?.TicketPeformFlag == true && !cancelClearGUI)
                yield return Wait.Seconds(0.02f);
            reward = window.Alive()?.GetCoinCount() ?? 0;
            User.SetGold(reward);
            window.Alive()?.missionGetCoin = (int)reward;
            window.Alive()?.EnableNextButton(true, true);
        }
        yield return CountCoins(window, coins, reward);
        StopRoutine(nameof(runningWinPosition));

        if (QorSoundManager2.Instance is not { } sounds)
            yield break;
        // A player who reads for long isn't left in silence. The result's screen lets this music go on.
        while (sounds.getAudioSource(fanfare) is { Playing: true, Clip: { } clip } source && source.Time < clip.Length - FanfareEnd)
            yield return null;
        // Whoever was quicker hears it begin there.
        if (battleState is BattleState.WinGUI or BattleState.ScoreGUI or BattleState.DamageTrialGUI && battle.resultBgmName is { Length: > 0 } music)
            sounds.PlayAssetBgm(music, battle.resultBgmVolume);
    }

    /// <summary>Lights the mission stars one after the other. Returns the time at which the last one begins to shine.</summary>
    float LightStars(QorBattleClearGUI? window, out bool hasNew, out bool areAll)
    {
        (hasNew, areAll) = (false, true);
        var delay = clearMissionStartStartTime;
        for (var i = 0; i < QorBattleData2.MissionMax && !cancelClearGUI; i++)
        {
            bool wasComplete = BattleRecord.oldCompleteMissions?[i] == 1, isComplete = BattleRecord.completeMissions?[i] == 1;
            if (isComplete && !wasComplete)
            {
                if (window != null)
                    StartRoutine(window.StartStarEvent(i, delay));
                delay += clearMissionStartDelayTime;
                hasNew = true;
            }
            areAll &= isComplete || wasComplete;
        }
        return delay;
    }

    IEnumerator CountCoins(QorBattleClearGUI? window, long coins, long reward)
    {
        battleStageGUI.Alive()?.SetCoinZero();
        battleStageGUI.Alive()?.SetHeartZero();
        window.Alive()?.StartEvent(coins, BattleRecord.GetTotalCoinValueWithoutTiara(), true);
        if (reward > 0)
        {
            yield return Wait.Seconds(0.5f);
            window.Alive()?.StartEvent(reward, reward, false);
        }
        var end = Time.Now + 0.4f;
        while (Time.Now < end && !cancelClearGUI)
            yield return null;
    }

    IEnumerator startScoreGUIState()
    {
        battleClearGUI.Alive()?.EndTween.Alive()?.Play(true);
        yield return Wait.Seconds(WindowSlideTime);
        battleScoreGUI.Alive()?.ShowWindow(true);
        battleScoreGUI.Alive()?.Init();
    }

    /// <summary>Only for a score that reaches a gift which the player did not have: the results don't tell of it.</summary>
    bool ShowScoreBonuses()
    {
        var (before, now) = (BattleRecord.ultimateInfo.HishScore, BattleRecord.ultimateInfo.TotalScore);
        if (battleMvpBounusGUI_H.Alive()?.IsReached(before, now) != true)
            return false;
        foreach (var window in new[] { battleMvpBounusGUI_H, battleMvpBounusGUI_V })
        {
            window.Alive()?.ShowWindow(true);
            window.Alive()?.Init(before, now - before);
            window.Alive()?.Show(now - before);
        }
        return true;
    }

    IEnumerator startDamageTrialGUIState()
    {
        battleClearGUI.Alive()?.EndTween.Alive()?.Play(true);
        yield return Wait.Seconds(WindowSlideTime);
        battleDamageTrialGUI.Alive()?.ShowWindow(true);
        battleDamageTrialGUI.Alive()?.Init();
    }

    IEnumerator startResultState()
    {
        StartRoutine(nameof(endProcess), endProcess());
        yield break;
    }
}
