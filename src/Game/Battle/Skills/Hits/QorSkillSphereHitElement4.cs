namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Follows its owner at a distance in depth.</summary>
public class QorSkillSphereHitElement4 : QorSkillSphereHitElement3
{
    public bool xOffset;
    public float xOffValue;

    protected override void FollowOwner(QorObjectTracer2 tracer, QorSkillManager2 owner) =>
        tracer.SetTraceTarget(owner.GetAvatar(), Transform, linkMode, linkNodeName, xOffset, xOffValue, false);
}
