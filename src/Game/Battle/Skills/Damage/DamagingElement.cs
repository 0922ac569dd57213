namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>
/// Hurts the unit on which its skill runs. That is a hit skill, which a hit element has started there with the strength of the blow.
/// </summary>
public abstract class DamagingElement : QorSkillBaseElement2
{
    QorSkillTargetUnitFeatureData? targetUnitFeatureData;

    /// <summary>The unit that takes the damage; null when the skill has no live unit.</summary>
    protected QorBattleController2? StruckUnit => parentSkillManagerScr.Alive()?.myBattleController.Alive();

    public override void SetupElement()
    {
        base.SetupElement();
        targetUnitFeatureData = Object.Get<QorSkillTargetUnitFeatureData>();
    }

    public override void RunElement()
    {
        if (!recoveryFlag && StruckUnit is { } unit)
            AddDamage(unit);
    }

    protected abstract void AddDamage(QorBattleController2 unit);

    protected float AdjustAttackPowerForTargetUnitFeature(float attackPower) =>
        attackPower * (targetUnitFeatureData.Alive()?.GetAddAttackPowerRate(StruckUnit) ?? 1);
}
