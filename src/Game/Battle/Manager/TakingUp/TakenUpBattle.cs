using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;
using ResumeMode = Vantoria.Game.Battle.Manager.QorBattleResume.ResumeMode;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Takes a stored battle up again: its stage is loaded as for a new one; then all is put back as it was.</summary>
[Passing]
internal sealed class TakenUpBattle(QorBattleManager battle)
{
    const int DamagedSnapshotText = 20000052;

    /// <summary>While the battle is loaded: what it was comes from the snapshot.</summary>
    public bool IsLoading { get; internal set; }

    static QorBattleResume Store => QorBattleResume.Instance;

    static ResumeMode Mode => (ResumeMode)Store.GetResumeMode();

    public IEnumerator TakeUp()
    {
        if (Mode == ResumeMode.BattlePlanned)
        {
            BeginKeptPlan();
            yield break;
        }
        IsLoading = true;
        Store.StartResumeProcess();
        if (!Try(TakeUpRecord))
            yield break;
        battle.Tickets.PayRedAgain();
        TakeUpPossessions();
        battle.changeBattleState(BattleState.Init);
    }

    /// <summary>Nothing had happened yet: it is a new battle, for which the server has been paid.</summary>
    void BeginKeptPlan()
    {
        if (!Try(TakeUpHelper))
            return;
        TakeUpPrice();
        battle.changeBattleState(BattleState.Init);

        static void TakeUpHelper()
        {
            if (!Store.GetDynamicStatusManagerData())
                throw new FormatException("the record does not fit the plan");
        }
    }

    /// <summary>The server took it when it planned the battle: here only its kind is needed.</summary>
    void TakeUpPrice() => battle.EventStageisSecond = Store.GetEventStageisSecond();

    /// <summary>What the player had when the battle was stored, without tickets.</summary>
    public static void TakeUpPossessions()
    {
        User.Gold = Store.GetGoldCount();
        User.GoldHammerNum = Store.GetGoldHammerCount();
        User.IronHammerCanUseCount = Store.GetIronHammerCount();
        User.EventIronHammerCanUseCount = Store.GetEventIronHammerCount();
    }

    void TakeUpRecord()
    {
        Store.GetBattleManagerData(battle);
        battle.NoteTakingUp(Store.GetInt("wave_index"), !Store.IsComingIn);
        if (battle.nowWaveIndex < 0 || battle.nowWaveIndex >= Run.BattleData.GetWaveCount() || !Store.GetDynamicStatusManagerData())
            throw new FormatException("the record does not fit the plan");
    }

    /// <summary>The stage has been loaded. False when the snapshot doesn't fit it.</summary>
    public bool PutStageBack() => Try(() =>
    {
        Store.GetStageData(battle.Field.Waves);
        battle.Field.Waves.Alive()?.RecoveryFix();
    });

    /// <summary>Runs a step. If it throws, the damaged snapshot is deleted and the player is told.</summary>
    bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception e)
        {
            Log.Error("The battle snapshot is damaged: " + e.Message);
        }
        IsLoading = false;
        Store.EndResumeProcess(User.SelectSlot);
        BattleKeeper.End();
        battle.StandStill();
        battle.StartRoutine(StartCheck.TellAndRestart(DamagedSnapshotText));
        return false;
    }

    /// <summary>All units have been loaded.</summary>
    public IEnumerator PutBack()
    {
        IsLoading = false;
        // Before the units: the restored hit points are capped by the most hit points.
        battle.PartyEffects.Collect();
        battle.PartyEffects.GiveHitPoints();
        if (!Try(PutUnitsBack))
            yield break;
        battle.ShowGauges();
        Graphics.DrawBehindCover();
        yield return Wait.Seconds(1);

        if (Store.CheckResumeError())
            Log.Warn(Tables.GetText((int)Store.GetResumeError()));
        battle.PartyEffects.Collect();
        battle.PartyEffects.CountCopies();
        BattleBeginning.Uncover();
        var mode = Mode;
        if (battle.drawStageClearTimeFlag && battle.battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            if (mode >= ResumeMode.BattleExBossWindow || battle.IsExWaveBattle())
                clearTime.ResumeStageClearTime();
            else
                clearTime.DisabledClearTime();
        }
        GoOn(mode);
    }

    void PutUnitsBack()
    {
        Store.GetBattleManagerData(battle);
        battle.Tickets.PayContinueTicketsAgain();
        TakeUpPrice();
        TakeUpPossessions();
        new TakenUpUnits(battle, Store).PutBack();
        if (battle.battleStageGUI.Alive() is { } counters)
            new TakenUpCounters(counters, Run.BattleData).Show(battle.nowWaveIndex);
    }

    /// <summary>Continues in the state in which the battle was interrupted.</summary>
    void GoOn(ResumeMode mode)
    {
        switch (mode)
        {
            case ResumeMode.BattleRunning or ResumeMode.BattleEnter or ResumeMode.BattleExBossWindow or ResumeMode.BattlePayWaveWindow:
                battle.changeBattleState(BattleState.Enter);
                break;
            case ResumeMode.BattleWaveEnter:
                battle.Music.Play(battle.nowWaveIndex);
                battle.changeBattleState(BattleState.NextWave);
                break;
            case ResumeMode.BattleLoseWindow:
                battle.Music.Play(battle.nowWaveIndex);
                battle.Entrance.ShowUnits(null, keepsDirection: true);
                battle.Defeat.TakeUp();
                break;
            case ResumeMode.BattleWin when WaveChoice.IsExtraWaveDeclined:
                battle.WaveChoice.DeclineExtraWave();
                break;
            case ResumeMode.BattleWin:
                if (battle.battleStageGUI.Alive() is { } counters)
                {
                    counters.ShowWindow(true);
                    counters.SetPanelZ(true);
                    counters.StartAnimation(true);
                }
                QorSoundManager2.Instance?.StopBgm(0.5f);
                battle.changeBattleState(BattleState.Win);
                break;
        }
    }
}
