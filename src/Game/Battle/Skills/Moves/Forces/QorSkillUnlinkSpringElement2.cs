namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Lets its unit go from the spring on which it hangs.</summary>
public class QorSkillUnlinkSpringElement2 : QorSkillBaseElement2
{
    public override void RunElement()
    {
        if (IsLive && parentSkillManagerScr.Alive()?.Object.Get<SpringJoint>() is { } joint)
            (joint.Spring, joint.Damper, joint.ConnectedBody) = (0, 0, null);
    }
}
