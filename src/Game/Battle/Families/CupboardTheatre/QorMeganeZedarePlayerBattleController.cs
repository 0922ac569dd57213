using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Curtsey: One leap at her foe, one deep curtsey in mid-air, and time stands still.</summary>
public class QorMeganeZedarePlayerBattleController : Spellbinder
{
    /// <summary>Seconds for which nothing slows her.</summary>
    const float Unslowed = 10;

    /// <summary>Hop without a target: distances ahead, back and up, and its seconds.</summary>
    const float HopAhead = 6, HopBack = -1, HopUp = 3, HopTime = 1;

    /// <summary>Seconds in the air when a wall stands between her and her foe.</summary>
    const float OverWalls = 0.7f;

    public string jumpTapMoveSkillName = "", jumpNormalMoveSkillName = "";

    /// <summary>Seconds until she is off the ground.</summary>
    public float jumpTapMoveWaitTime, jumpNormalMoveWaitTime = 0.1f;

    /// <summary>Seconds in the air, from X to Y: the farther the foe, the more.</summary>
    public Vector2 jumpTimeLengthMinMax, jumpTimeMinMax;

    /// <summary>Greatest speed of a jump.</summary>
    public float jumpForceMaxPower = 20;

    /// <summary>Height above the ground, and radius of the search for it, from which on the skill of a tap is played.</summary>
    public float attackHoverCheckHeight = 2, attackHoverCheckRadius = 0.5f;

    public float attackEndWaitTime;

    /// <summary>The jump goes on until a foe is touched.</summary>
    bool jumpMoveEnemyCheck;

    /// <summary>Higher skill levels add critical power; mere contact has none.</summary>
    public override int GetAtkCriticalPower() => nowMode switch
    {
        CharaMode.Shot => 0,
        CharaMode.HitSkill => GetAtkCriticalPower(useAddCriticalPower: false),
        _ => GetAtkCriticalPower(useAddCriticalPower: false) + (vadiroPlayrBodyData.Alive()?.GetIntData(vadiroAttackSkillLv - 1) ?? 0),
    };

    protected override IEnumerable<IEnumerator> Scenes()
    {
        yield return Jump();
        yield return Curtsey();
        yield return Breathe();
    }

    protected override void EndAct()
    {
        base.EndAct();
        jumpMoveEnemyCheck = false;
        ResetInvalidSkillSpeedLimit();
    }

    protected override void ContactStep(Contact c)
    {
        base.ContactStep(c);
        CheckEnemyHit(c);
    }

    protected override void TouchingStep(Contact c)
    {
        base.TouchingStep(c);
        CheckEnemyHit(c);
    }

    IEnumerator Jump()
    {
        var isBlocked = IsWallBetween();
        setVadiroMove(true, true, isBlocked);
        SetWeapon(true);
        // Past the last foe she would curtsey to nobody.
        if (GetEnemyTargetID() != 0)
            FixedTargetLeftRightTransform(GetEnemyTargetPoint());
        else
            FixedLeftRightTransform();
        Attack.StopTime(enableZedareTimeStop);
        ExecSkill(true, IsVadiroTapSkill() ? jumpTapMoveSkillName : jumpNormalMoveSkillName);
        SetInvalidSkillSpeedLimit(Unslowed);
        yield return waitTime(IsVadiroTapSkill() ? jumpTapMoveWaitTime : jumpNormalMoveWaitTime);

        if (isBlocked)
        {
            // It would throw her back, out of reach.
            var beside = new Vector3(0, 0, SideOf(GetEnemyTargetPoint()));
            startMoveWithHeight2(Transform.Position, GetEnemyTargetPoint() with { X = 0 } - beside, OverWalls, EaseType.linear, HopUp, OverWalls);
            yield return waitTime(OverWalls);
            yield break;
        }
        Attack.SetGravity(true);
        var (speed, left) = TakeOff();
        if (speed.Length() > jumpForceMaxPower)
            speed = Maths.Normal(speed) * jumpForceMaxPower;
        GetRigidbody()?.AddImpulse(speed);
        for (jumpMoveEnemyCheck = true; jumpMoveEnemyCheck && left > 0; left -= IsInHitStop() ? 0 : Time.Frame)
            yield return null;
        jumpMoveEnemyCheck = false;
    }

    IEnumerator Curtsey()
    {
        ResetInvalidSkillSpeedLimit();
        Attack.SetGravity(false);
        yield return Play(CheckHover(attackHoverCheckHeight, attackHoverCheckRadius) ? Now(tapSkillNames ?? []) : Now([.. normalSkillNames]));
    }

    IEnumerator Breathe()
    {
        Attack.StopTime(false);
        Attack.IsAwaited = false;
        setVadiroMove(false, true, true);
        yield return waitTime(attackEndWaitTime);
    }

    /// <summary>Speed and duration of the take-off with which she lands on her foe.</summary>
    (Vector3 Speed, float Seconds) TakeOff()
    {
        if (GetEnemyTargetID() == 0)
            return (new(0, HopUp, Facing > 0 ? HopAhead : HopBack), HopTime);
        var way = (GetEnemyTargetPoint() - Transform.Position) with { X = 0 };
        var (near, far) = (jumpTimeLengthMinMax.X, jumpTimeLengthMinMax.Y);
        var time = Maths.Lerp(jumpTimeMinMax.X, jumpTimeMinMax.Y, near == far ? 0 : Math.Clamp((way.Length() - near) / (far - near), 0, 1));
        return (way / time - PhysicsWorld.Gravity * (time / 2), time);
    }

    bool IsWallBetween()
    {
        var (from, way) = (GetTargetPoint() with { X = 0 }, (GetEnemyTargetPoint() - GetTargetPoint()) with { X = 0 });
        return GetEnemyTargetID() != 0 && PhysicsWorld.RayCast(from, Maths.Normal(way), out _, way.Length(), 1 << (int)Layer.Default, TriggerHits.Ignore);
    }

    void CheckEnemyHit(in Contact c)
    {
        if (c.Collider.Object.Layer == (int)Layer.Enemy)
            jumpMoveEnemyCheck = false;
    }
}
