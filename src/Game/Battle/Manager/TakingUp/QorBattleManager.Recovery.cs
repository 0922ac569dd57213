/*
 * Takes a stored battle up in two steps, with the usual loading of the stage between them.
 * startResumeRecoveryState reads the record and enters Init; later RecoverBattle puts units and
 * screen back behind a cover, and GoOn picks the state to continue in. Steps that read the
 * snapshot run through TryRecover, which turns an exception into an error dialog and the end of
 * the recovery. resumeRecoveryFlag is set by the first step and cleared by the second, or by a
 * failure. A battle that was only planned goes through BeginKeptPlan and starts as a new one.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Takes a stored battle up again.
public partial class QorBattleManager
{
    /// <summary>
    /// Must equal BattleKeeper.HeartKey, under which the hearts are stored, or they would not be
    /// found again.
    /// </summary>
    const string DeadDropKey = "DeadDropItem";

    const int DamagedSnapshotText = 20000052;

    /// <summary>The stage is loaded as for a new battle; then the units are put back as they were.</summary>
    IEnumerator startResumeRecoveryState()
    {
        var store = QorBattleResume.Instance;
        // BattleKeeper.KeepPlan stores no units, so there is nothing to put back. This way out
        // comes before resumeRecoveryFlag is set.
        if ((QorBattleResume.ResumeMode)store.GetResumeMode() == QorBattleResume.ResumeMode.BattlePlanned)
        {
            BeginKeptPlan(store);
            yield break;
        }
        resumeRecoveryFlag = true;
        store.StartResumeProcess();
        if (!TryRecover(TakeUpRecord))
            yield break;
        // Tickets and possessions are touched only after the record has proved readable.
        Tickets.PayRedAgain();
        RecoverPossessions(store);
        changeBattleState(BattleState.Init);
    }

    /// <summary>Nothing had happened yet: it is a new battle, for which the server has been paid.</summary>
    void BeginKeptPlan(QorBattleResume store)
    {
        if (!TryRecover(TakeUpHelper))
            return;
        EventStageisSecond = store.GetEventStageisSecond();
        if (EventStageisSecond)
            User.setTicket(true, -1);
        changeBattleState(BattleState.Init);

        void TakeUpHelper()
        {
            // The false result becomes an exception, so that TryRecover treats it like any other
            // damage.
            if (!store.GetDynamicStatusManagerData())
                throw new FormatException("the record does not fit the plan");
        }
    }

    /// <summary>What the player had when the battle was stored, without tickets.</summary>
    internal static void RecoverPossessions(QorBattleResume store)
    {
        // These are whole amounts, not differences, so it does no harm that the recovery sets them
        // twice, before Init and again in PutBattleBack.
        User.Gold = store.GetGoldCount();
        User.GoldHammerNum = store.GetGoldHammerCount();
        User.IronHammerCanUseCount = store.GetIronHammerCount();
        User.EventIronHammerCanUseCount = store.GetEventIronHammerCount();
    }

    void TakeUpRecord()
    {
        var store = QorBattleResume.Instance;
        // The record has to be read first, since the check below takes the number of waves from
        // it.
        ResumeRecoveryDataMember();
        NoteTakingUp(store.GetInt("wave_index"), !store.IsComingIn);
        // With three waves the indices 0 to 2 fit, and 3 is refused. The status data is read only
        // if the index fits.
        if (nowWaveIndex < 0 || nowWaveIndex >= BattleRecord.GetWaveCount() || !store.GetDynamicStatusManagerData())
            throw new FormatException("the record does not fit the plan");
    }

    /// <summary>Runs a step of the recovery. If it throws, the damaged snapshot is deleted and the player is told.</summary>
    bool TryRecover(Action recover)
    {
        try
        {
            recover();
            return true;
        }
        catch (Exception e)
        {
            Log.Error("The battle snapshot is damaged: " + e.Message);
        }
        // The recovery is ended completely before the dialog starts. Callers must stop when they
        // get false, because the dialog has taken over.
        resumeRecoveryFlag = false;
        QorBattleResume.Instance.EndResumeProcess(User.SelectSlot);
        EndStoredBattle();
        StandStill();
        StartRoutine(nameof(StartBattleInitErrorDialog), StartBattleInitErrorDialog(DamagedSnapshotText));
        return false;
    }

    public void ResumeRecoveryDataMember() => QorBattleResume.Instance.GetBattleManagerData(this);

    void ResumeRecoveryStageData()
    {
        // RecoveryFix works on the wave's script after the stored data has been read into it.
        QorBattleResume.Instance.GetStageData(nowWaveScr);
        nowWaveScr.Alive()?.RecoveryFix();
    }

    internal QorBattleHpGUI? GetBattleHpGUI(int instanceId) => battleHpManagerGUI.Alive()?.GetBattleHpGUI(instanceId);

    IEnumerator RecoverBattle()
    {
        resumeRecoveryFlag = false;
        // Before the units: the restored hit points are capped by the most hit points.
        PartyEffects.Collect();
        PartyEffects.GiveHitPoints();
        if (!TryRecover(PutBattleBack))
            yield break;
        ShowGauges();
        Graphics.DrawBehindCover();
        yield return Wait.Seconds(1);

        var resume = QorBattleResume.Instance;
        if (resume.CheckResumeError())
            Log.Warn(Tables.GetText((int)resume.GetResumeError()));
        // Collected a second time, as members may have been replaced by their other forms since
        // the first.
        PartyEffects.Collect();
        PartyEffects.CountCopies();
        Uncover();
        var mode = (QorBattleResume.ResumeMode)resume.GetResumeMode();
        if (drawStageClearTimeFlag && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            // The comparison relies on the order of ResumeMode: BattleExBossWindow and all modes
            // after it let the clear time go on.
            if (mode >= QorBattleResume.ResumeMode.BattleExBossWindow || IsExWaveBattle())
                clearTime.ResumeStageClearTime();
            else
                clearTime.DisabledClearTime();
        }
        GoOn(mode);
    }

    void PutBattleBack()
    {
        var resume = QorBattleResume.Instance;
        // Init has been passed since TakeUpRecord, so the record is read once more before units
        // and screen are restored from it.
        ResumeRecoveryDataMember();
        Tickets.PayContinueTicketsAgain();
        EventStageisSecond = resume.GetEventStageisSecond();
        if (EventStageisSecond)
            User.setTicket(true, -1);
        RecoverPossessions(resume);
        // The units go before the screen, which looks at their nowMode to decide whose roulette
        // icon is removed.
        resumeRecoveryCharacter();
        resumeRecoveryGUI();
    }

    /// <summary>Continues in the state in which the battle was interrupted.</summary>
    void GoOn(QorBattleResume.ResumeMode mode)
    {
        // A mode without a case here leaves the battle state as it is.
        switch (mode)
        {
            // The windows for the extra boss and the pay wave are not opened directly: these
            // battles come in through Enter, like one stored in the middle of a turn.
            case QorBattleResume.ResumeMode.BattleRunning or QorBattleResume.ResumeMode.BattleEnter or QorBattleResume.ResumeMode.BattleExBossWindow
                or QorBattleResume.ResumeMode.BattlePayWaveWindow:
                changeBattleState(BattleState.Enter);
                break;
            case QorBattleResume.ResumeMode.BattleWaveEnter:
                playBattleBgm(nowWaveIndex);
                changeBattleState(BattleState.NextWave);
                break;
            case QorBattleResume.ResumeMode.BattleLoseWindow:
                playBattleBgm(nowWaveIndex);
                // This way does not lead through Enter, so the units are shown here before the
                // state changes.
                Entrance.ShowUnits(null, keepsDirection: true);
                changeBattleState(BattleState.Lose);
                break;
            case QorBattleResume.ResumeMode.BattleWin:
                if (battleStageGUI.Alive() is { } stageWindow)
                {
                    stageWindow.ShowWindow(true);
                    stageWindow.SetPanelZ(true);
                    stageWindow.StartAnimation(true);
                }
                QorSoundManager2.Instance?.StopBgm(0.5f);
                changeBattleState(BattleState.Win);
                break;
        }
    }
}
