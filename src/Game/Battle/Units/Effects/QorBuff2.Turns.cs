namespace Vantoria.Game.Battle.Units.Effects;

// How an effect ends. Turns are marked when the unit's side has ended its turn and taken when the next one begins. Each check tells whether the
// effect has ended; it no longer shows then.
public partial class QorBuff2
{
    public void DecrementTurn() => MarkTurn(LossType.Normal);

    public void DecrementDeadTurn() => MarkTurn(LossType.DeadTurn);

    public bool CheckEndTurn()
    {
        // The damage of an iron heart is taken off by the unit that has one.
        if (restTurn == 0 || buffType == BuffType.IronHeartDamage)
            return false;

        TakeMarkedTurn();
        // Effects that count the turns of a fallen unit end when it stands.
        return (restTurn == 0 || Data.lossType == LossType.DeadTurn) && Ended();
    }

    public bool CheckDeadEndTurn()
    {
        if (restTurn == 0)
            return false;

        TakeMarkedTurn();
        return restTurn == 0 && Ended();
    }

    public bool CheckEndTurnImmediate()
    {
        if (Data.lossType != LossType.EndTurnImmediate || restTurn == 0)
            return false;

        restTurn = decrementTurn = 0;
        return Ended();
    }

    public bool CheckLossWhenAttack() => TakeTurnOf(LossType.AtAttack);

    public bool CheckLossWhenShot() => TakeTurnOf(LossType.AtShot);

    /// <summary>Takes the repeats that an attack costs.</summary>
    public BuffChangeState CheckAttackBreak(QorSkillManager2? sm)
    {
        if (Data.attackBraks <= 0)
            return BuffChangeState.None;

        repeatCount = Math.Clamp(repeatCount - Data.attackBraks, 0, Math.Max(Data.maxRepeats, 0));
        // This shield breaks as the struck unit's reaction.
        if (buffType != BuffType.BehemothShield)
            ExecBuffSkill(sm, BuffSkillType.BreakSkill, main: false);
        if (repeatCount > 0)
            return BuffChangeState.Break;

        ClearIdleSkill();
        return BuffChangeState.End;
    }

    void MarkTurn(LossType loss)
    {
        if (Data.lossType == loss && restTurn != 0)
            decrementTurn = restTurn > 0 ? 1 : 0;
    }

    void TakeMarkedTurn()
    {
        restTurn = Math.Max(restTurn - decrementTurn, 0);
        decrementTurn = 0;
    }

    bool TakeTurnOf(LossType loss)
    {
        if (Data.lossType != loss)
            return false;

        if (restTurn > 0)
            restTurn--;
        return restTurn == 0 && Ended();
    }

    bool Ended()
    {
        ClearIdleSkill();
        return true;
    }
}
