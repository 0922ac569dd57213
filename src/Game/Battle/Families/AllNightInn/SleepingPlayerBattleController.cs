using System.Collections;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>
/// Only naps when it is felled: at the end of the turn it gets up with all hit points, as often as it has to. A unit thrown out of the stage stays
/// out.
/// </summary>
public abstract partial class SleepingPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    /// <summary>Skill with which it gets up.</summary>
    public string reviveSkillName = "";

    /// <summary>Seconds for which it stands before the turn goes on.</summary>
    public float reviveIntervalTime;

    /// <summary>Getting up.</summary>
    bool doRevive;

    /// <summary>Gets up by itself at the end of the turn.</summary>
    public override void NotifyTurnEnd()
    {
        if (nowMode == CharaMode.Dead && !doRevive)
            StartRoutine(nameof(ExecReviveSkill), ExecReviveSkill());
    }

    public override IEnumerator WaitForTurnEndProcess()
    {
        while (doRevive)
            yield return null;
    }

    public override bool IsWaitForTurnEndProcess() => doRevive;

    public override void SetDeadMode()
    {
        base.SetDeadMode();
        ForceStopSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode is CharaMode.Out or CharaMode.DeadOut)
            doRevive = forceRestoreNextWave = false;
    }

    /// <summary>It revives by itself, so it leaves a heart only outside the stage.</summary>
    public override string? GetDeadDropItemAssetName() => nowMode == CharaMode.Out ? base.GetDeadDropItemAssetName() : "";

    protected override void CreationStep()
    {
        base.CreationStep();
        LieDown();
        OnBattleInitialize.Add(LieDown);
        OnBattleRetry.Add(LieDown);
        OnContinue.Add(_ => LieDown());
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        doRevive = false;
    }

    IEnumerator ExecReviveSkill()
    {
        doRevive = true;
        DeleteSkillBuff(BuffType.Resurrection, false);
        hpPower = GetMaxHp();
        EndDeathSkill();
        goSkill(reviveSkillName, true, false);
        yield return StartResurrection();
        yield return WaitForSeconds(reviveIntervalTime);
        AddBattleTurn();
        LieDown();
    }

    /// <summary>A unit that still sleeps at the end of a wave wakes up in the next one.</summary>
    void LieDown() => (doRevive, forceRestoreNextWave) = (false, true);
}
