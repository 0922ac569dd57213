namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Moves in another way to large targets than to small ones.</summary>
public class QorSkillTargetGoAndReturnMovingElement4 : QorSkillTargetGoAndReturnMovingElement3
{
    public ParameterSelectMode mode;

    /// <summary>By size of the target, ascending; the last entry counts for all larger ones.</summary>
    public List<GoAndReturnParameter> goAndReturnParameters = [];

    /// <summary>Where one size ends and the next begins; otherwise small, middle and large.</summary>
    public float[] customModelSizes = [];

    /// <summary>Looks for its target when it sets out, not when the skill begins.</summary>
    public bool isSetupStartPositionJustBeforeUpdate;

    /// <summary>A unit that was moved while it waited starts its way back from there.</summary>
    public bool isUpdateStartPosWhenStop;

    /// <summary>The unit can be hit while it waits.</summary>
    public bool isReleaseColliderHitOffWhenStop;

    int sizeIndex;

    public enum ParameterSelectMode
    {
        None = 0,
        ModelSizeSML = 1,
    }

    protected override Vector3 Offset => Chosen?.targetOffset ?? base.Offset;

    protected virtual GoAndReturnParameter? Chosen => mode == ParameterSelectMode.ModelSizeSML ? ForSize : null;

    protected GoAndReturnParameter? ForSize =>
        goAndReturnParameters.Count == 0 ? null : goAndReturnParameters[Math.Min(sizeIndex, goAndReturnParameters.Count - 1)];

    protected override (float Time, float Curve) GetLeg(MovingMode leg) => Chosen is not { } chosen ? base.GetLeg(leg)
        : (leg switch { MovingMode.Move1 => chosen.movingInTime, MovingMode.Stop => chosen.stopTime, _ => chosen.movingOutTime },
            chosen.moveCurveSpeed);

    public override void RunElement()
    {
        if (isSetupStartPositionJustBeforeUpdate && runFrameCount == 1 && IsLive && parentSkillManagerScr.Alive() is { } manager)
            Plan(manager);
        base.RunElement();
    }

    protected override Vector3? FindTarget(QorBattleController2 owner, QorBattleController2? target)
    {
        sizeIndex = target == null ? 0
            : customModelSizes.Length > 0 ? customModelSizes.Count(size => size < (target.GetAvatar()?.GetModelSize() ?? 1))
            : target.GetModelSizeType();
        return base.FindTarget(owner, target);
    }

    protected override void Begin(MovingMode leg, Vector3 from, Vector3 to)
    {
        if (isReleaseColliderHitOffWhenStop && leg != MovingMode.Move1)
            parentBattleController.Alive()?.SetColliderHit(leg == MovingMode.Stop);
        base.Begin(leg, from, to);
    }

    protected override void FollowTarget()
    {
        base.FollowTarget();
        if (nowMode == MovingMode.Stop && dontFixWhenStop && isUpdateStartPosWhenStop)
            startMovePos = parentSkillManagerScr!.Transform.Position;
    }

    public class GoAndReturnParameter
    {
        /// <summary>Seconds there, held, and back.</summary>
        public float movingInTime = 1, stopTime = 1, movingOutTime = 1;

        public float moveCurveSpeed = 2;
        public Vector3 targetOffset;

        /// <summary>Arc of the units that don't go straight.</summary>
        public QorSkillTargetGoAndReturnCurveMovingElement.Arc arc = new();
    }
}
