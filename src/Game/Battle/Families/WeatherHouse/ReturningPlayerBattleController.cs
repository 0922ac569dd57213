using System.Collections;

namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>
/// Does not stay down: with the end of the turn it is there again, whole, as often as it is felled. It has no further shot then, so a party of such
/// people can still lose; and a unit that falls out of the stage is gone.
/// </summary>
public abstract class ReturningPlayerBattleController : Qor7SinPlayerBattleController
{
    public string reviveSkillName = "";

    /// <summary>Seconds that all others wait for it when it stands again.</summary>
    public float reviveIntervalTime;

    bool doRevive;

    /// <summary>No lock holds it, and it needs no other unit's help.</summary>
    public override void NotifyTurnEnd()
    {
        if (nowMode == CharaMode.Dead)
            StartRoutine(ExecReviveSkill());
    }

    public override bool IsWaitForTurnEndProcess() => doRevive;

    public override IEnumerator WaitForTurnEndProcess()
    {
        while (doRevive)
            yield return null;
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
        OnBattleInitialize.Add(Begin);
        OnBattleRetry.Add(Begin);
        OnContinue.Add(_ => Begin());
    }

    void Begin() => (doRevive, forceRestoreNextWave) = (false, true);

    IEnumerator ExecReviveSkill()
    {
        doRevive = true;
        try
        {
            DeleteSkillBuff(BuffType.Resurrection, false);
            hpPower = GetMaxHp();
            EndDeathSkill();
            goSkill(reviveSkillName, true, false);
            yield return StartResurrection();
            yield return WaitForSeconds(reviveIntervalTime);
            AddBattleTurn();
        }
        finally
        {
            // The turn goes on, also when it was struck out meanwhile.
            doRevive = false;
        }
    }
}
