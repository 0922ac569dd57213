using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>
/// Lets a member get up by itself at the end of the turn, whole, as often as it is felled. It has no further shot then, so a party of such people can
/// still lose; and whoever falls out of the stage is gone.
/// </summary>
public sealed class GettingUp : UnitPart
{
    public string reviveSkillName = "";

    /// <summary>Seconds for which all others wait when it stands again.</summary>
    public float reviveIntervalTime;

    bool isGettingUp;

    internal override bool GetsUpItself => true;

    internal override bool HoldsTurn => isGettingUp;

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
    }

    internal override void TurnEnds()
    {
        if (Unit.nowMode == CharaMode.Dead)
            Unit.StartRoutine(GetUp());
    }

    internal override void DisableStep() => isGettingUp = false;

    /// <summary>Felled in the last turn of a wave, it is whole in the next one.</summary>
    void Begin() => (isGettingUp, Member.forceRestoreNextWave) = (false, true);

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
