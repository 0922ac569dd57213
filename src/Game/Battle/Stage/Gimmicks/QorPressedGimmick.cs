using System.Collections;
using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A stamp that comes down between two turns, and goes up again.</summary>
public class QorPressedGimmick : QorGimmickBattleController2
{
    /// <summary>Skills for the warning, and for the hit.</summary>
    public string m_StartSkillName = "", m_PressSkillName = "";

    /// <summary>Seconds for which it shivers: there is time to see it coming.</summary>
    public float m_WarningTimeSeconds = 0.5f;

    /// <summary>Units a second that it gains in a second: on its way down, and up again.</summary>
    public float m_Acceleration = 72, m_BackAcceleration = 9;

    /// <summary>Units a second.</summary>
    public float m_BackSpeedLimit = 15;

    public float m_WaitPressedTimeSeconds = 2;

    internal State m_State;

    Vector3 m_FirstPosition;
    DescentPath? path;

    public enum State
    {
        None = 0,
        Presse = 1,
        Wait = 2,
        Back = 3,
    }

    protected override Layer? ColliderLayer => Layer.Default;

    protected override void StartStep()
    {
        base.StartStep();
        m_FirstPosition = Transform.Position;
    }

    public override IEnumerator WaitForUpdatingByGimmickTurn()
    {
        const float reach = 100;
        while (m_State == State.Back)
            yield return null;
        if (!IsRunning()
            || !PhysicsWorld.RayCast(Transform.Position with { X = 0 }, -Vector3.UnitY, out var ground, reach,
                1 << (int)Layer.Default, TriggerHits.Ignore)
            || ground.Collider.BodyId == GetID())
        {
            yield break;
        }
        GoDirectSkill(m_StartSkillName, false, false);
        yield return WaitForSeconds(m_WarningTimeSeconds);
        m_State = State.Presse;
        yield return Move(ground.Point.Y, m_Acceleration, float.PositiveInfinity);
        GoDirectSkill(m_PressSkillName, false, false);
        m_State = State.Wait;
        yield return WaitForSeconds(m_WaitPressedTimeSeconds);
        // Meanwhile somebody else can have his turn.
        StartRoutine(GoBack());
    }

    /// <summary>It may have been kept on its way up.</summary>
    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        StartRoutine(GoBack());
    }

    IEnumerator GoBack()
    {
        m_State = State.Back;
        yield return Move(m_FirstPosition.Y, m_BackAcceleration, m_BackSpeedLimit);
        m_State = State.None;
    }

    IEnumerator Move(float y, float acceleration, float limit)
    {
        var speed = 0f;
        while (Transform.Position.Y != y)
        {
            yield return Wait.FrameEnd;
            if (IsInHitStop())
                continue;
            speed = Math.Min(speed + acceleration * Time.Frame, limit);
            var left = y - Transform.Position.Y;
            var step = Math.Clamp(left, -speed * Time.Frame, speed * Time.Frame);
            Transform.Position = Transform.Position with { Y = step == left ? y : Transform.Position.Y + step };
            (path ??= new(this, rollSpeed: 16)).Clear();
        }
    }
}
