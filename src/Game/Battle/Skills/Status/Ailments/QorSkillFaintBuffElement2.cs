/*
 * Takes over the odds of a stun, doubling by StunWeak included.
 */
namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Lets a unit faint.</summary>
public class QorSkillFaintBuffElement2 : QorSkillStunBuffElement2
{
    protected internal override BuffType Effect => BuffType.Faint;
}
