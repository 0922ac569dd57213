namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Base of the effects that hurt a unit at the end of each turn, and get worse the more often it takes them.</summary>
public abstract class LastingDamageElement : QorSkillBaseElement2
{
    /// <summary>Skills that the effect starts on the unit; at the end of a turn one for its size.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "",
        buffTurnEndSkillNameS = "", buffTurnEndSkillNameM = "", buffTurnEndSkillNameL = "";

    /// <summary>Nothing happens to a unit that nothing can harm now.</summary>
    public bool invalidIfTargetKnockbackMuteki, invalidIfTargetBuffMuteki;

    public override void GetAssetBundles(List<string> list) => list.AddRange(
    [
        buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillNameS,
        buffTurnEndSkillNameM, buffTurnEndSkillNameL,
    ]);

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag && parentSkillManagerScr.Alive()?.GetBattleController() is { } unit && CanTake(unit))
            Give(unit, GetTopOwnerBattleController());
    }

    protected abstract void Give(QorBattleController2 unit, QorBattleController2? attacker);

    protected void Give(QorBattleController2 unit, QorBattleController2? attacker, BuffType type, int count, float power, int level)
    {
        var turnEnd = unit.GetModelSizeType() switch { 0 => buffTurnEndSkillNameS, 1 => buffTurnEndSkillNameM, _ => buffTurnEndSkillNameL };
        unit.SetSkillBuff(type, QorBuff2.RestTurnTypes.Default, count, power, level, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, turnEnd, attacker.Alive()?.GetID() ?? 0, AttributeType.None, NewAttributeType.None);
    }

    bool CanTake(QorBattleController2 unit) => !QorSkillBuffElement2.IsExempt(unit) && unit.IsRunning()
        && !(invalidIfTargetKnockbackMuteki && unit.mutekiFlag)
        && !(invalidIfTargetBuffMuteki && (unit.IsMutekiBuff() || unit.IsEnabledSweetsShield()))
        && !QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController());
}
