namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hangs from two anchors and comes down when both are broken.</summary>
public class QorDoubleJointGimmickBattleController2 : QorGimmickBattleController2
{
    public QorJointAnchorGimmickBattleController2? anchor1, anchor2;

    internal JointState jointState;

    /// <summary>How many of the anchors have let go.</summary>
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

    public void BreakAnchor(QorJointAnchorGimmickBattleController2? anchor)
    {
        if (anchor.Alive() is not { } broken || anchor1 == null || anchor2 == null)
            return;
        broken.hinge?.BreakForce = 0;
        if (jointState == JointState.HalfBreak)
            GoDeadSkill();
        jointState = jointState == JointState.Default ? JointState.HalfBreak : JointState.Break;
    }
}
