using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>
/// Lets a member get up by itself at the end of the turn, whole, as often as it is felled. It has no further shot then, so a party of such people can
/// still lose; and whoever falls out of the stage is gone.
/// </summary>
public sealed class GettingUp : UnitPart
{
    /// <summary>Seconds in which whoever falls too late for the end of the turn is seen to lie there.</summary>
    const float Late = 1;

    public string reviveSkillName = "";

    /// <summary>Seconds for which all others wait when it stands again.</summary>
    public float reviveIntervalTime;

    bool isGettingUp;

    internal override bool GetsUpItself => true;

    internal override bool HoldsTurn => isGettingUp;

    static bool IsBetweenTurns => QorBattleManager.Instance.Alive() is { isInBattleTime: false, battleState: QorBattleManager.BattleState.Battle };

    QorPlayerBattleController2 Member => (QorPlayerBattleController2)Unit;

    protected override void CreationStep()
    {
        Begin();
        Member.OnBattleInitialize.Add(Begin);
        Member.OnBattleRetry.Add(Begin);
        Member.OnContinue.Add(_ => Begin());
    }

    internal override void ModeChanged(CharaMode oldMode)
    {
        var isGone = Unit.nowMode is CharaMode.Out or CharaMode.DeadOut;
        isGettingUp &= !isGone;
        // Whoever is back, with a heart or a new wave, can do it again.
        Member.forceRestoreNextWave = !isGone;
        // A blow that was still on its way belongs to the turn that is over: the next one would pass without this member.
        if (Unit.nowMode == CharaMode.Dead && IsBetweenTurns)
            Unit.StartRoutine(GetUpLate());
    }

    internal override void TurnEnds()
    {
        if (Unit.nowMode == CharaMode.Dead)
            Unit.StartRoutine(GetUp());
    }

    internal override void DisableStep() => isGettingUp = false;

    /// <summary>Felled in the last turn of a wave, it is whole in the next one.</summary>
    void Begin() => (isGettingUp, Member.forceRestoreNextWave) = (false, true);

    IEnumerator GetUpLate()
    {
        yield return Unit.WaitForSeconds(Late);
        if (Unit.nowMode == CharaMode.Dead && QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.Battle)
            yield return GetUp();
    }

    IEnumerator GetUp()
    {
        isGettingUp = true;
        try
        {
            Unit.DeleteSkillBuff(BuffType.Resurrection, false);
            Unit.hpPower = Unit.GetMaxHp();
            Unit.EndDeathSkill();
            Unit.goSkill(reviveSkillName, true, false);
            yield return Unit.StartResurrection();
            yield return Unit.WaitForSeconds(reviveIntervalTime);
            Unit.AddBattleTurn();
        }
        finally
        {
            // The turn goes on, also when it was struck out meanwhile.
            isGettingUp = false;
        }
    }
}
