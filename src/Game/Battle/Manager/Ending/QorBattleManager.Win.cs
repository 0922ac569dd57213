using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// The party has won.
public partial class QorBattleManager
{
    /// <summary>Longest wait for a second attack, in seconds.</summary>
    const float LongestSecondAttack = 1.5f;

    /// <summary>Camera position on the escaping thieves, for a win that broke the stage's own rule.</summary>
    /// <remarks>Counted from the middle of the wave, like the places to which they run.</remarks>
    static readonly Vector3 escapeView = new(0, 4.7f, 0);

    static readonly Vector3[] escapePlaces = [new(2, 2.2f, 4), new(-1, 2.2f, 1), new(0, 2.2f, -2), new(0, 2.2f, -5)];

    /// <summary>Real seconds after the last blow in which a touch was still meant for the shot.</summary>
    const float LastBlowTime = 0.6f;

    /// <summary>Seconds in which thieves reach the loot, and in which they are gone with it.</summary>
    const float ToLoot = 1.2f, WithLoot = 1.9f;

    /// <summary>Texts of two special wins.</summary>
    public int patissierWinMessageID = 2080000, vadirolSakuraWinMessageID = 2080002;

    /// <summary>A touch has asked for the windows: the party rejoices behind them.</summary>
    bool isResultAsked;

    /// <summary>In real time, because the last blow is seen slowly.</summary>
    float wonAt;

    IEnumerator startWinState()
    {
        RecordWin();
        while (PauseMenu.IsOpen)
            yield return null;

        battleCameraScr.NotifyWinState();
        QuietBattle();
        battleStageGUI.Alive()?.SetActive(true);
        yield return WaitForAllSkills();
        ResumeSnapshot(false, true);
        ShowStageGuiInFront();
        battleHpManagerGUI.Alive()?.ShowAll(false);
        HideSubWave();
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        goWinSkill(false);
        if (nowStageScr.Alive() is { winWaitTime: > 0.01f } stage)
            yield return UntilAsked(stage.winWaitTime);
        yield return UntilAsked(0.1f);
        fanfare = QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_Winsound", winSoundVolume, 1) ?? 0;
        yield return UntilAsked(playerWinCameraStartTime);

        foreach (var item in itemUnits.ToArray())
            item.Alive()?.DestroyWithScaleAnimation(0.5f);
        var isTrulyWon = IsTrulyWon();
        if (!isTrulyWon)
            yield return ShowEscape();
        battleCameraScr.SetAutoCameraToPrincess(0.3f, 4.5f, false);
        HideBattleTotalDamageManager();
        yield return UntilAsked(playerWinCameraWaitTime);

        // Cleared before the run begins, which may end the wait at once.
        winLoseEventEndFlag = false;
        StartRoutine(nameof(runningWinPosition), runningWinPosition());
        if (isTrulyWon)
            TellSpecialWin();
        while (!winLoseEventEndFlag && !isResultAsked)
            yield return null;
        battleStageGUI.Alive()?.InvisibleExMessage();
        LeaveWinState();
    }

    /// <summary>Stores the result and tells the party of it, before anything is shown.</summary>
    void RecordWin()
    {
        if (drawStageClearTimeFlag && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            QorBattleResume.Instance.Alive()?.SetFloat("StageClearTime", Run.SelectStageClearTime);
            Run.SelectStageClearTime = clearTime.GetTimeCount();
            clearTime.StopMeasurement();
        }
        winLoseEventSkipPermission = isResultAsked = false;
        wonAt = Time.RealNow;
        Tutorial.endTutorial();
        if (IsBattleWaveType(BattleWaveType.Lupin))
        {
            foreach (var unit in supporterUnits)
                unit.Alive()?.SetDisplay(true, true);
        }
        NoteVictory();
        KeepHuntResult();
        DefeatsInRow.Win(Run.SelectStageID);
        RemoveMarkSkillsAllPlayer();
        snedBattleWinToAllPlayer();
    }

    /// <summary>The map tells how a hunt ended, also when the program was left before.</summary>
    internal static void KeepHuntResult() => SlotMark.HuntResult.Value = (int)Run.SelectBattleResult;

    void ShowStageGuiInFront()
    {
        battleStageGUI.Alive()?.SetPanelZ(true);
        battleStageGUI.Alive()?.StartAnimation(false);
    }

    /// <summary>Whether the victory counts: some stages have an additional rule, which may be broken though all enemies are beaten.</summary>
    internal bool IsTrulyWon() => !IsBattleWaveType(BattleWaveType.Lupin) || BattleRecord.CheckSpecialRuleVictory();

    void AskForResult()
    {
        if (Time.RealNow < wonAt + LastBlowTime)
            return;
        isResultAsked = true;
        pace.Alive()?.GoOn();
    }

    IEnumerator UntilAsked(float longest)
    {
        for (var end = Time.Now + longest; Time.Now < end && !isResultAsked;)
            yield return null;
    }

    IEnumerator WaitForAllSkills()
    {
        // The last of the Hush only bursts, and does so behind the windows, too.
        for (var bursts = SkillsOf(enemyUnits); !isResultAsked && bursts.MoveNext();)
            yield return null;
        yield return null;
        yield return UntilAsked(playerWinIntervalTime);
        yield return StartRoutine(nameof(waitPlayerGroupSkillIntervalTime), waitPlayerGroupSkillIntervalTime());
        yield return StartRoutine(nameof(WaitForPlayersSkillFinish), WaitForPlayersSkillFinish());

        var limit = Time.Now + LongestSecondAttack;
        foreach (var unit in playerUnits.ToArray())
        {
            while (unit.Alive()?.Is2ndAttackEnd() == false && Time.Now < limit)
                yield return null;
        }
        if (!Run.IsAnniv17Gauge || battleStageGUI.Alive()?.IsFinishDisplayAnniv17Box != true)
            yield break;
        while (battleStageGUI.Alive()?.IsFinishDisplayAnniv17Box == true)
            yield return null;
        yield return Wait.Seconds(1.5f);
    }

    /// <summary>The thieves take what lies there and leave with it.</summary>
    IEnumerator ShowEscape()
    {
        const int escapeText = 4000344;
        Hints.TellNow(escapeText);
        var middle = nowStageScr.Alive()?.Transform.Position ?? default;
        battleCameraScr.SetAutoCameraToPosition(middle + escapeView, 9, 0.3f);
        yield return Wait.Seconds(0.5f);
        // Thieves beyond the number of places stay where they are.
        for (var i = 0; i < Math.Min(supporterUnits.Count, escapePlaces.Length); i++)
        {
            if (supporterUnits[i].Alive() is QorSupporterBattleController2 thief)
                thief.MoveAndWinSkill(middle + escapePlaces[i], ToLoot);
        }
        yield return Wait.Seconds(ToLoot + WithLoot);
    }

    void TellSpecialWin()
    {
        var text = CheckJobInParty((int)Job.Patissier) ? patissierWinMessageID
            : CheckJobInParty((int)Job.VadirolSakura) ? vadirolSakuraWinMessageID : 0;
        if (text != 0)
            battleStageGUI.Alive()?.VisibleExMessage(text);
    }

    void LeaveWinState()
    {
        var isShipLeft = IsTreasureShip && !checkWinOfTreasureShip();
        var isPaidNext = !isShipLeft && BattleRecord.CheckNextWaveIsPay(nowWaveIndex);
        if (!isPaidNext && !BattleRecord.CheckNextWaveIsEx(nowWaveIndex))
        {
            changeBattleState(BattleState.WinGUI);
            return;
        }
        if (!isPaidNext)
        {
            if (drawStageClearTimeFlag)
                battleStageCrearTimeGUI.Alive()?.ShowWindow(false);
            if (battleMenuMissionGUI.Alive()?.isMissionLowDamageClear == true)
                battleStageGUI.Alive()?.ShowDamgeStockLabel(false);
        }
        nowBattleBgmName = null;
        StopRoutine(nameof(runningWinPosition));
        changeBattleState(BattleState.NextWave);
    }

    /// <param name="nextwave">Between two waves: only a short joy.</param>
    internal void goWinSkill(bool nextwave)
    {
        var isWon = nextwave || IsTrulyWon();
        if (isWon)
        {
            princessUnit.Alive()?.GoWinSkill();
            foreach (var entry in playerUnits.ToArray())
            {
                if (entry.Alive()?.IsRunning() != true)
                    continue;
                entry.SetNowMode(CharaMode.Win);
                if (nextwave && entry is QorPlayerBattleController2 { runNextWaveWinSkill: false })
                    continue;
                entry.GoWinSkill();
                if (entry is QorPlayerBattleController2 master)
                    master.GetMyPet()?.GoWinSkill();
            }
        }
        foreach (var supporter in supporterUnits.ToArray())
        {
            if (supporter.Alive()?.IsRunning() != true)
                continue;
            // A thief who had the best of it is glad over the loot.
            if (!IsThief(supporter))
            {
                supporter.SetNowMode(CharaMode.Win);
                supporter.GoWinSkill();
            }
            else if (nextwave)
            {
                supporter.SetNowMode(CharaMode.Lose);
                supporter.GoLoseSkill();
            }
        }
    }

    void snedBattleWinToAllPlayer() => TellParty(unit => unit.NotifyBattleWin());

    /// <summary>Notifies all party members. Iterates over a copy: the callback may remove a unit from the list.</summary>
    void TellParty(Action<QorPlayerBattleController2> tell)
    {
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is QorPlayerBattleController2 unit)
                tell(unit);
        }
    }
}
