namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Base of effects that play a skill at the end of a turn, chosen by the size of their unit.</summary>
public abstract class LastingEffectElement : QorSkillBaseElement2
{
    /// <summary>Skills that the effect starts on the unit; at the end of a turn one for its size.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "",
        buffTurnEndSkillNameS = "", buffTurnEndSkillNameM = "", buffTurnEndSkillNameL = "";

    public override void GetAssetBundles(List<string> list) => list.AddRange(
    [
        buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillNameS,
        buffTurnEndSkillNameM, buffTurnEndSkillNameL,
    ]);

    public override void RunElement()
    {
        if (IsLive && parentSkillManagerScr.Alive()?.GetBattleController() is { } unit && CanTake(unit))
            Give(unit, GetTopOwnerBattleController());
    }

    protected abstract void Give(QorBattleController2 unit, QorBattleController2? attacker);

    protected void Give(QorBattleController2 unit, QorBattleController2? attacker, BuffType type, int count, float power, int level) =>
        unit.SetSkillBuff(type, QorBuff2.RestTurnTypes.Default, count, power, level, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, NameForSize(unit), attacker.Alive()?.GetID() ?? 0, AttributeType.None, NewAttributeType.None);

    protected string NameForSize(QorBattleController2 unit) =>
        unit.GetModelSizeType() switch { 0 => buffTurnEndSkillNameS, 1 => buffTurnEndSkillNameM, _ => buffTurnEndSkillNameL };

    protected virtual bool CanTake(QorBattleController2 unit) => !QorSkillBuffElement2.IsExempt(unit) && unit.IsRunning()
        && !QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController());
}
