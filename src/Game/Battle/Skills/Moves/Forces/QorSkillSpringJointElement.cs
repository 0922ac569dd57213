/*
 * Adds a spring joint with the given strength and distances when attachMode is Attach; with None
 * it does nothing.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Hangs its unit on a spring.</summary>
public class QorSkillSpringJointElement : QorSkillBaseElement2
{
    public AttachMode attachMode;
    public float spring, damper;
    public float minDistance, maxDistance;

    public enum AttachMode
    {
        None = 0,
        Attach = 1,
    }

    public override void RunElement()
    {
        if (!IsLive || attachMode != AttachMode.Attach || parentSkillManagerScr.Alive() is not { } manager)
            return;
        // Goes on the manager's object, which is where QorSkillUnlinkSpringElement2 looks for the
        // joint.
        var joint = manager.Object.Add<SpringJoint>();
        (joint.Spring, joint.Damper, joint.MinDistance, joint.MaxDistance) = (spring, damper, minDistance, maxDistance);
    }
}
