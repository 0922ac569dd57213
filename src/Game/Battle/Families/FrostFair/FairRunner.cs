using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>A companion who takes a run and flies at his foe in an arc. The attack depends on the subclass.</summary>
public abstract class FairRunner : QorFatePlayerBattleController
{
    /// <summary>How he sets off, and seconds until his feet leave the ground.</summary>
    public string m_DashSkillName = "";
    public float m_WaitTimeAfterDashSkill;

    /// <summary>Distance from the foe to the place of arrival: this side of the foe when z is below 0.</summary>
    public Vector3 m_MoveToOffsetPosition;

    public float m_MoveTargetHeight;
    public EaseType m_MoveEaseType = EaseType.linear;

    /// <summary>Towards the eye, until it is over.</summary>
    public float m_MoveAvatarModelOffsetX;

    public ItemCheckData m_ItemCheckData = new();

    bool isFlying, isNobodyLeft;

    /// <summary>In this run.</summary>
    [Passing]
    bool aimsAtWeakPoint;

    Vector3 arrival;

    /// <summary>He sees farther than he strikes: until he is as near as after his run.</summary>
    protected internal override float WayOnward => WayBeside(m_MoveToOffsetPosition);

    public override void GoTapSkill(int index) => Begin(Strike(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Begin(Strike(index, isTap: false));

    protected abstract IEnumerator Strike(int index, bool isTap);

    protected void Begin(IEnumerator steps)
    {
        Attack.End();
        Attack.Play(steps);
    }

    /// <summary>Without any he still knows where the last one was.</summary>
    protected bool FindsFoe(bool weakPoint = false)
    {
        aimsAtWeakPoint = weakPoint;
        if (UnitOf(targetId)?.IsRunning() != true)
            SearchingTarget();
        isNobodyLeft = UnitOf(targetId)?.IsRunning() != true || !Attack.Hook.Catch(0, weakPoint, Transform.Position, BodyData);
        return !isNobodyLeft;
    }

    /// <summary>Begins the run: no collider stops him any more, and he collects items on his way.</summary>
    protected void TakeOff()
    {
        Attack.LeavePlane(takeGravity: true, takeCollider: true, m_MoveAvatarModelOffsetX);
        Attack.TakeItems(m_ItemCheckData.Mode, m_ItemCheckData.HitRadius);
        if (isFlying)
            return;
        isFlying = true;
        GetRigidbody()?.IsKinematic = true;
    }

    /// <summary>Physics moves him again.</summary>
    protected void TouchDown()
    {
        Attack.ReturnToPlane();
        if (!isFlying)
            return;
        isFlying = false;
        GetRigidbody()?.IsKinematic = false;
    }

    /// <summary>Where he comes down, beside his foe or the next one.</summary>
    protected Vector3 FindGoal()
    {
        TurnsToNext();
        var (foe, offset) = (Attack.Hook.Position, m_MoveToOffsetPosition * SkillScale);
        return (foe + (foe.Z < Transform.Position.Z ? offset with { Z = -offset.Z } : offset)) with { X = 0 };
    }

    protected void Fly(float time)
    {
        arrival = FindGoal();
        Attack.Mover.Follow(Transform.Position, () => TurnsToNext() ? arrival = FindGoal() : arrival, time, m_MoveEaseType);
        Attack.Mover.Arc(m_MoveTargetHeight, time, m_MoveEaseType);
    }

    /// <summary>When somebody else has felled his foe meanwhile. In a flight this is asked in each frame, so after the last foe he looks no more.</summary>
    bool TurnsToNext()
    {
        if (isNobodyLeft || Attack.Hook.TargetId != 0 || !FindsFoe(aimsAtWeakPoint))
            return false;
        FixedTargetLeftRightTransform(Attack.Hook.Position);
        return true;
    }

    /// <summary>The skill of his trade, in the way of all companions.</summary>
    protected void GoUsualSkill(int index, bool isTap)
    {
        if (isTap)
            base.GoTapSkill(index);
        else
            base.GoNormalSkill(index, true);
    }

    protected QorSkill2? Start(string? skill) => goSkill(skill, true, false).Alive()?.Get<QorSkill2>();

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += TouchDown;
    }
}
