namespace Vantoria.Game.Battle.Manager;

// The clocks of the buffs on whole groups of units, and questions about the party.
public partial class QorBattleManager
{
    /// <summary>Taken from every unit when a wave is left.</summary>
    internal static readonly BuffType[] deleteBuffs =
    [
        BuffType.Stun, BuffType.Curse, BuffType.Darkness, BuffType.Poison, BuffType.DeadlyPoison, BuffType.OneMoreAttack, BuffType.Resurrection,
        BuffType.ReduceAttribute, BuffType.Regenerator, BuffType.Hypnosis, BuffType.DownLock, BuffType.IronHeartDamage,
    ];

    internal static readonly BuffType[] counterBuffTypes = [BuffType.CounterShield];

    /// <summary>A unit that strikes back does not while it has one of these.</summary>
    internal static readonly BuffType[] shieldBuffTypes =
        [BuffType.Onmyouji, BuffType.BehemothShield, BuffType.ATField, BuffType.ATFieldEva, BuffType.SweetsShield];

    internal static readonly BuffType[] ngBuffTypes = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];

    internal float oneMoreAttackPowerRate = 1;

    /// <summary>Runs when the pet's master stands up again.</summary>
    public string petResurrectionSkill = "";

    /// <summary>Debuffs that hide each other on a unit's bar, the one to be shown first.</summary>
    static readonly BuffType[] defenceDowns =
        [BuffType.DefenceDownUnlimitOneTurn, BuffType.PursuitZeroDefence, BuffType.DefenceDownOneTurn, BuffType.DefenceDown];

    /// <inheritdoc cref="defenceDowns"/>
    static readonly BuffType[] attackDowns = [BuffType.AttackDownUnlimitOneTurn, BuffType.AttackDownOneTurn, BuffType.AttackDown];

    /// <param name="turnEnd">Else only the group's own turn is over.</param>
    internal void decrementAllSkillBuff(bool turnEnd, bool player, bool supporter, bool enemy)
    {
        // Buffs that run out may start skills that bring new units.
        for (var i = 0; player && i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is not { } unit)
                continue;
            switch (unit.IsRunning(), turnEnd)
            {
                case (true, true):
                    unit.DecrementAllSkillBuff();
                    break;
                case (true, false):
                    unit.GroupTurnEndAllSkillBuff();
                    break;
                case (false, true):
                    unit.DecrementDeadSkillBuff();
                    break;
                case (false, false):
                    unit.GroupTurnEndDeadSkillBuff();
                    break;
            }
        }
        for (var i = 0; supporter && i < supporterUnits.Count; i++)
            Decrement(supporterUnits[i]);
        for (var i = 0; enemy && i < enemyUnits.Count; i++)
            Decrement(enemyUnits[i] as QorEnemyBattleController2);

        void Decrement(QorBattleController2? unit)
        {
            if (unit == null || !unit.IsRunning())
                return;
            if (turnEnd)
                unit.DecrementAllSkillBuff();
            else
                unit.GroupTurnEndAllSkillBuff();
        }
    }

    internal void CheckAndLossSkillBuffAtShot()
    {
        foreach (var units in (ReadOnlySpan<List<QorBattleController2>>)[playerUnits, supporterUnits, enemyUnits])
        {
            for (var i = 0; i < units.Count; i++)
                units[i].Alive()?.DecrementBuffWhenShot();
        }
    }

    void resetAllPlayerSkillBuff()
    {
        foreach (var units in (ReadOnlySpan<List<QorBattleController2>>)[playerUnits, supporterUnits])
        {
            for (var i = 0; i < units.Count; i++)
            {
                if (units[i].Alive() is { } unit && unit.IsRunning())
                    unit.AbsoluteResetAllSkillBuff();
            }
        }
    }

    /// <summary>Before the party is lined up again: whoever stands in the line has put up his own shields.</summary>
    void resetAllPlayerSkillBuffAtContinue()
    {
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            End(unit);
            if (unit.GetTransformPlayerBattleController() is { } other)
                End(other);
        }
        for (var i = 0; i < supporterUnits.Count; i++)
        {
            if (supporterUnits[i].Alive() is { } unit && unit.IsRunning())
                unit.ResetSkillBuffAtContinue();
        }

        static void End(QorBattleController2 unit)
        {
            unit.StopSkillBuffIdle();
            unit.ResetSkillBuffAtContinue();
        }
    }

    /// <summary>The buff of the same effect that is shown in the place of one of this type.</summary>
    public QorBuff2? CheckOverlapBuffTYpe(BuffType type, List<QorBuff2> buffs)
    {
        foreach (var family in (ReadOnlySpan<BuffType[]>)[defenceDowns, attackDowns])
        {
            if (Array.IndexOf(family, type) < 0)
                continue;
            foreach (var other in family)
            {
                if (other != type && CheckContainedBuffTYpe(buffs, other) is { } buff)
                    return buff;
            }
        }
        return null;
    }

    QorBuff2? CheckContainedBuffTYpe(List<QorBuff2> buffs, BuffType type)
    {
        foreach (var buff in buffs)
        {
            if (buff.buffType == type)
                return buff;
        }
        return null;
    }
}
