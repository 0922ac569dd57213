/*
 * Takes over its owner's skill scale before the base frame step, so the elements run at the new
 * size; without the flag or an owner it keeps its last scale.
 */
namespace Vantoria.Game.Battle.Skills;

/// <summary>Grows and shrinks with its owner.</summary>
public class QorSkill2UpdateScale : QorSkill2
{
    /// <summary>Squared.</summary>
    const float SameScale = 1e-10f;

    public bool updateSkillScale;

    protected override void FrameStep()
    {
        if (!isEnd && updateSkillScale && GetSkillManager() is { } owner)
            FollowScale(owner.GetSkillScaleVector());
        base.FrameStep();
    }

    void FollowScale(Vector3 scale)
    {
        // Differences below 0.00001 in length are skipped, for the tracer too.
        if (Vector3.DistanceSquared(Transform.LocalScale, scale) < SameScale)
            return;
        Transform.LocalScale = scale;
        myObjectTracer.Alive()?.UpdateSkillScale(linkMode, scale);
    }
}
