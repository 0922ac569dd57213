namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Also knows the worst of all poisons, which does not mix with the others.</summary>
public class QorSkillPoisonBuffElement5 : QorSkillPoisonBuffElement4
{
    protected internal override BuffType Effect =>
        poisonType == QorBattlePoisonTable.PoisonType.HighDeadlyPoison ? BuffType.HighDeadlyPoison : base.Effect;
}
