/*
 * Leads an enemy out of the wave in steps driven by FrameStep. Initialize fixes the way out and
 * starts the approach; whenever no tween is running, FrameStep goes on to the next state, and
 * SetState does that state's work once. Approach stores the target's values in before and changes
 * them, and LetGo puts them back, either at the regular end or from DestructionStep if the unit is
 * destroyed first.
 */
using Vantoria.Engine.Physics;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Catches an enemy and takes it out of the wave.</summary>
public class QorAutoZenigata : QorAutoNPCController
{
    const float CameraTime = 0.1f;

    /// <summary>Along the stage, behind the place where it came in.</summary>
    const float WayOut = 10;

    /// <summary>Runs before the others, and so does its target.</summary>
    public float m_OffsetPositionX;

    /// <summary>Between it and its target.</summary>
    public float m_OffsetApproachDistanceZ;

    public string m_RunInSkillName = "", m_RunOutSkillName = "";

    State m_State;

    /// <summary>The unit's values before they were changed.</summary>
    readonly PreviousParameter before = new();

    /// <summary>
    /// True from Approach until LetGo, that is, while before holds values that the target still has
    /// to get back.
    /// </summary>
    bool holdsTarget;

    Vector3 m_OutsidePosition;

    /// <summary>
    /// The order matters, as FrameStep adds 1 to get the next state: 1 approaches, 2 leads out, 3
    /// finishes.
    /// </summary>
    public enum State
    {
        None = 0,
        ApproachTarget = 1,
        TakeTargetOutside = 2,
        Finish = 3,
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (m_State == State.None)
            return;
        // Finish is seen here one frame after SetState has done its work. A target that is gone
        // leads here from each state, and None keeps Finish from being called twice.
        if (m_Target.Alive() == null || m_State == State.Finish)
        {
            m_State = State.None;
            Finish();
        }
        else if (!IsRunningTweens())
        {
            SetState(m_State + 1);
        }
    }

    /// <summary>The wave may end while it is on its way.</summary>
    protected override void DestructionStep()
    {
        base.DestructionStep();
        if (holdsTarget && m_Target.Alive() is { } target)
            LetGo(target);
    }

    public override void Initialize()
    {
        Transform.Position += new Vector3(m_OffsetPositionX, 0, 0);
        // Taken after the shift in X, so the way out runs straight along Z: from Z 4 it ends at
        // 14.
        m_OutsidePosition = Transform.Position + new Vector3(0, 0, WayOut);
        SetState(State.ApproachTarget);
    }

    public void SetState(State state)
    {
        // Stored even when the target is gone, so that the next FrameStep finds a state other than
        // None and ends the job.
        m_State = state;
        if (m_Target.Alive() is not { } target)
            return;
        switch (state)
        {
            case State.ApproachTarget:
                Approach(target);
                break;
            case State.TakeTargetOutside:
                TakeOutside(target);
                break;
            case State.Finish:
                SetLoseAWave(target);
                break;
        }
    }

    void Approach(QorBattleController2 target)
    {
        target.AdjustBattleCamera(QorBattleCameraFocusInfo.CameraMode.CharacterLock, CameraTime, 0, null, false, false,
            Qor2DCameraController.EndLimitMode.None, false);
        UseSkill(m_RunInSkillName);
        (before.IsKinematic, before.DisableOutCheck, before.PositionX) =
            (target.GetRigidbody()?.IsKinematic == true, target.disableOutCheck, target.Transform.Position.X);
        // Overwritten only now that the old values are in before; a target without a rigid body
        // was noted as false.
        target.GetRigidbody()?.IsKinematic = true;
        target.disableOutCheck = holdsTarget = true;
        if (target is QorPlayerBattleController2 player)
            (before.IsSpecialSpeedLimit, player.isSpecialSpeedLimit) = (player.isSpecialSpeedLimit, false);

        Object.Get<RigidBody>()?.IsKinematic = true;
        Transform.Position = Transform.Position with { Y = target.Transform.Position.Y };
        target.GetTargetPointAndRadius(out var point, out var radius);
        var here = Transform.Position with { Y = target.Transform.Position.Y };
        // Stops beyond the target's surface and turns towards its centre: with the point at Z 5,
        // radius 1 and distance 2, it stops at Z 8 and looks to Z 5.
        StartModeTo(here with { Z = point.Z + radius + m_OffsetApproachDistanceZ });
        StartRotateTo(here with { Z = point.Z });
    }

    void TakeOutside(QorBattleController2 target)
    {
        target.GoNormalDamageSkill();
        UseSkill(m_RunOutSkillName);
        StartModeTo(m_OutsidePosition);
        StartRotateTo(m_OutsidePosition);
        target.SetColliderHit(false);
        target.SetDirMode(DirMode.Left, true);
        target.Transform.Position = target.Transform.Position with { X = m_OffsetPositionX };
        // Ends at the same point as the unit's own move, so both leave together.
        Tween.Move(target.Object, new() { To = m_OutsidePosition, Time = m_MoveTimeSeconds, Ease = m_MoveEaseType });
    }

    void SetLoseAWave(QorBattleController2 target)
    {
        if (target is QorPlayerBattleController2 leaving)
        {
            // Whoever had grown loses what he had gained, and is no weaker in the next wave than others.
            var health = leaving.GetHpPercent();
            // The share of health is read before the scaling, which may change the maximum: 150 of
            // 300 is 0.5, and with a maximum of 200 afterwards 100 remain.
            leaving.StartBodyScalingOut(true);
            leaving.hpPower = health * leaving.GetMaxHp();
        }
        target.SetNowMode(CharaMode.LoseAWave);
        LetGo(target);
        target.Object.SetActive(false);
        // A change of shape that was on its way doesn't begin any more.
        if (target.GetAvatar() is QorTransformAvatar changing)
            changing.TransformedSkillName = "";
    }

    /// <summary>
    /// Clearing holdsTarget keeps DestructionStep from restoring a second time. The tween has to
    /// stop before X is written, or it would move the target on; Y and Z stay as they are.
    /// </summary>
    void LetGo(QorBattleController2 target)
    {
        holdsTarget = false;
        Tween.Stop(target.Object);
        target.GetRigidbody()?.IsKinematic = before.IsKinematic;
        target.disableOutCheck = before.DisableOutCheck;
        if (target is QorPlayerBattleController2 player)
            player.isSpecialSpeedLimit = before.IsSpecialSpeedLimit;
        target.Transform.Position = target.Transform.Position with { X = before.PositionX };
    }

    /// <summary>
    /// IsSpecialSpeedLimit is written and read for player units only.
    /// </summary>
    sealed class PreviousParameter
    {
        public bool IsKinematic, DisableOutCheck, IsSpecialSpeedLimit;
        public float PositionX;
    }
}
