using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>One of the two things from which another one hangs. Broken, it lets go.</summary>
public class QorJointAnchorGimmickBattleController2 : QorGimmickBattleController2
{
    QorDoubleJointGimmickBattleController2? parentGimmick;

    public HingeJoint? hinge => Object.Get<HingeJoint>();

    public void Init(QorDoubleJointGimmickBattleController2? parent)
    {
        if (parent != null)
            parentGimmick = parent;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Notifies the parent only once, at the first of the two death modes.
        if (!IsDead() || oldmode is CharaMode.Dead or CharaMode.DeadOut)
            return;
        parentGimmick.Alive()?.NotifyBreakAnchor(this);
        Object.Get<Collider>()?.Enabled = false;
    }
}
