namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hangs from two anchors and comes down when both are broken.</summary>
public class QorDoubleJointGimmickBattleController2 : QorGimmickBattleController2
{
    public QorJointAnchorGimmickBattleController2? anchor1, anchor2;

    /// <summary>Skills for when only the second anchor holds, and when only the first does.</summary>
    public string[] tiltSkillNames = [];

    internal JointState jointState;

    /// <summary>Number of broken anchors.</summary>
    public enum JointState
    {
        Default = 0,
        HalfBreak = 1,
        Break = 2,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Init();
    }

    public override void ResetData()
    {
        base.ResetData();
        Init();
    }

    public void Init()
    {
        anchor1.Alive()?.Init(this);
        anchor2.Alive()?.Init(this);
    }

    public void NotifyBreakAnchor(QorJointAnchorGimmickBattleController2? anchor) => BreakAnchor(anchor);

    void BreakAnchor(QorJointAnchorGimmickBattleController2? anchor)
    {
        if (anchor.Alive() is not { } broken || anchor1 == null || anchor2 == null)
            return;
        broken.hinge?.BreakForce = 0;
        if (jointState == JointState.Default)
        {
            GoDirectSkill(tiltSkillNames.ElementAtOrDefault(broken == anchor1 ? 0 : 1), false, false);
            // What hangs askew would be in the way to the other anchor.
            GetAvatar()?.SetColliderLayer((int)Layer.Dead);
        }
        // A battle that is taken up again may know already that it lies there.
        else if (jointState == JointState.HalfBreak && !IsDead())
            SetGimmickDead();
        jointState = jointState == JointState.Default ? JointState.HalfBreak : JointState.Break;
    }
}
