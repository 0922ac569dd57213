/*
 * Picks the factor by which the inherited capsule's length and radius grow: the model's scale, or
 * else that of the skill.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Can grow with its owner's model.</summary>
public class QorSkillItemCapsuleHitElement3 : QorSkillItemCapsuleHitElement2
{
    public ScaleMode scaleMode;

    public enum ScaleMode
    {
        SkillScale = 0,
        ModelScale = 1,
    }

    protected override float GetScale() =>
        scaleMode == ScaleMode.ModelScale ? parentSkillManagerScr.Alive()?.GetModelScale() ?? 1 : base.GetScale();
}
