namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Lets a unit faint.</summary>
public class QorSkillFaintBuffElement2 : QorSkillStunBuffElement2
{
    /// <summary>Share by which blows are harder meanwhile.</summary>
    public float DamageRate;

    protected internal override BuffType Effect => BuffType.Faint;

    protected override float Power => DamageRate;
}
