namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Stuns a unit that goes on living through its revivals.</summary>
public class QorSkillNonStopStunBuffElement2 : QorSkillStunBuffElement2
{
    protected internal override BuffType Effect => BuffType.NonStopStun;
}
