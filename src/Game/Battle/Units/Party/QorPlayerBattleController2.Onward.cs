using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Party;

// The way along the stage to a foe: before a skill, and amid one when the last foe has fallen.
public partial class QorPlayerBattleController2
{
    /// <summary>Heights above the feet in which obstacles are seen, and how much higher one may be to be climbed.</summary>
    const float Eyes = .8f, Toes = .1f, HighestClimb = 2;

    /// <summary>In units a second: upwards, and at least onto the top.</summary>
    const float ClimbSpeed = 24, MountSpeed = 4;

    /// <summary>Upward part of the normal of what one walks up instead.</summary>
    const float Ramp = .5f;

    /// <summary>It jumps down from a ledge that is no higher.</summary>
    const float DeepestJump = 6;

    /// <summary>Whoever stands farther out of its reach is left to the next skill.</summary>
    const float FarthestNext = 6;

    /// <summary>Stopped exactly where the blow ends, it would strike nobody.</summary>
    const float Closer = .3f;

    /// <summary>It climbs scenery and walls that the party has raised. Things that take blows stand a little behind its way.</summary>
    static readonly int walls = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet), ground = walls | 1 << (int)Layer.Gimmick;

    /// <summary>The top of what it climbs, until it stands there.</summary>
    [Passing]
    internal float? climbsTo;

    /// <summary>It has struck nobody since its last turn began.</summary>
    [Passing]
    bool hasMissed;

    /// <summary>Whatever lies between it and a foe stops what it throws.</summary>
    public bool throwsAgainstThings;

    /// <summary>Something has stopped what it threw, and would stop it again.</summary>
    [Passing]
    bool needsFreeWay;

    /// <summary>A foe has fallen amid its act: what is left of that is struck beside the next one.</summary>
    bool goesOnward;

    /// <summary>Somebody, since its act began.</summary>
    [Passing]
    private protected bool hasStruck;

    /// <summary>Foes who stood in the last frame of its act.</summary>
    int standingFoes;

    /// <summary>Its foe was thrown out of its act.</summary>
    bool chases;

    /// <summary>Rest of the way after that one: all at once it would be seen to jump there.</summary>
    Vector3 chaseLeft;

    internal Vector3 Eye => Transform.Position with { X = 0, Y = Transform.Position.Y + Eyes };

    /// <summary>Something stands in the next part of its way along the stage.</summary>
    internal bool HasToClimb(float way) => way > 0
        && PhysicsWorld.RayCast(Eye, new(0, 0, targetPos.Z - Transform.Position.Z), out _,
            way + GetTargetRadius(), walls, TriggerHits.Ignore);

    /// <summary>One step towards the target, over whatever lies between, and not over the edge of the ground.</summary>
    internal void StepTowardsTarget(float length)
    {
        if (climbsTo != null)
        {
            length = MathF.Max(length, MountSpeed * Time.Frame);
            Halt();
        }
        var place = Transform.Position;
        var step = new Vector3(0, 0, MathF.CopySign(length, targetPos.Z - place.Z));
        var eyes = Eye;
        if (Battle?.UnitSearch.WayToDoor(eyes, eyes.Z + step.Z + MathF.CopySign(GetTargetRadius(), step.Z)) != null)
            return;
        if (SeesSide(Eyes, out var side) || SeesSide(Toes, out side) && side.Normal.Y < Ramp)
        {
            // The body is stopped long before its middle is above the thing.
            var above = eyes with { Y = eyes.Y + HighestClimb, Z = side.Point.Z + MathF.CopySign(Toes, step.Z) };
            if (PhysicsWorld.RayCast(above, -Vector3.UnitY, out var top, Eyes + HighestClimb, walls, TriggerHits.Ignore) && top.Point.Y > place.Y)
            {
                climbsTo = top.Point.Y + Toes;
                Transform.Position = place with { Y = MathF.Min(place.Y + ClimbSpeed * Time.Frame, climbsTo.Value) };
                return;
            }
        }
        if (!PhysicsWorld.RayCast(eyes + step, -Vector3.UnitY, out var floor, Eyes + DeepestJump, ground, TriggerHits.Ignore))
            return;
        if (floor.Point.Y + Eyes > climbsTo)
            climbsTo = null;
        Transform.Position = (place + step) with { Y = MathF.Max(climbsTo ?? place.Y, floor.Point.Y) };

        bool SeesSide(float height, out RayHit hit) =>
            PhysicsWorld.RayCast(place with { X = 0, Y = place.Y + height }, step, out hit, length + GetTargetRadius(), walls, TriggerHits.Ignore);
    }

    /// <summary>By somebody else, before it was struck: its own blows may throw whom they like.</summary>
    bool IsTargetThrownAway
    {
        get
        {
            // Less is enough where it stood at the edge of the reach.
            const float thrown = 2, pushed = .3f;
            return !goesOnward && !hasStruck && !AimsAlways && UnitOf(targetId) is { } target
                && Vector3.Distance(target.GetTargetPoint(), targetPos) is > pushed and var way && (way > thrown || WayIntoReach > 0);
        }
    }

    /// <summary>How far it has to slide to strike its target with what is left of its skill.</summary>
    protected virtual float WayOnward => WayIntoReach + Closer;

    /// <summary>For those who see farther than they strike: how far it is to such a place beside the target, as it stands now.</summary>
    protected float WayBeside(Vector3 offset) =>
        MathF.Abs((UnitOf(targetId)?.GetTargetPoint() ?? targetPos).Z - Transform.Position.Z) - MathF.Abs(offset.Z) * SkillScale;

    /// <summary>Slides to the next foe with what is left of its skills, so that it is there for the next blow.</summary>
    void GoOnward()
    {
        var (standing, aim, isThrown) = (Battle?.CheckAliveEnemyCount() ?? 0, targetId, IsTargetThrownAway);
        chases |= isThrown;
        if (AimsOnward())
        {
            (goesOnward, climbsTo) = (true, null);
        }
        else if ((isThrown || standing < standingFoes && (AimsAlways || WayIntoReach > 0))
            && searchTargetPoint(false, UnitType.Enemy, out _, out _, out _, out var next))
        {
            // It aims at one out of its reach or behind it, and whoever was near has fallen, or another one is nearer now.
            (goesOnward, climbsTo, targetId) = (true, null, next);
        }
        standingFoes = standing;
        if (chases)
            FollowThrown();
        // What it does next may begin ahead of it, and the foe stand behind it now.
        if (targetId != aim && !Attack.Mover.IsMoving && UnitOf(targetId) is { } target)
            FixedTargetLeftRightTransform(target.GetTargetPoint());
        if (!goesOnward || Attack.Mover.IsMoving || GetSkillManager()?.GetRunningSkill() is not { } skill || skill.TimeToNextBlow() is not { } time)
            return;
        var place = Transform.Position;
        SetEnemyTargetData(targetId);
        FixedTargetLeftRightTransform(targetPos);
        if (WayOnward + skill.WayBehind(Transform, targetPos) is > 0 and <= FarthestNext and var way)
            StepTowardsTarget(way * Math.Min(Time.Frame / Math.Max(time, Time.Frame), 1));
        skill.GoWith(Transform, Transform.Position - place);
    }

    void FollowThrown()
    {
        const float speed = 40;
        var before = targetPos;
        SetEnemyTargetData(targetId);
        chaseLeft += targetPos - before;
        var step = Maths.MoveTowards(Vector3.Zero, chaseLeft, speed * Time.Frame);
        chaseLeft -= step;
        Chase += step;
        Attack.GoFarther(step);
    }

    /// <summary>
    /// Where it would stand beside its target with nothing between them; null when it does so already, or when there is no room. Ledges, crates,
    /// walls and foes whom it can't hurt stop what many companions throw, and such a one would throw against them until the wave ends.
    /// </summary>
    Vector3? FreePlace()
    {
        const float room = .9f, narrow = .6f;
        if (UnitOf(targetId).Alive() is not { } target || IsShutOff(target) || IsFree(Transform.Position))
            return null;
        var foot = target.Transform.Position with { X = 0 };
        var side = MathF.CopySign(1, Transform.Position.Z - foot.Z);
        foreach (var way in (ReadOnlySpan<float>)[targetR + room, -targetR - room, narrow, -narrow])
        {
            if (PhysicsWorld.RayCast(foot + new Vector3(0, Eyes, way * side), -Vector3.UnitY, out var floor, 2 * Eyes, ground, TriggerHits.Ignore)
                && IsFree(floor.Point))
                return floor.Point;
        }
        return null;

        bool IsFree(Vector3 place)
        {
            const float body = .3f;
            var from = place with { X = 0, Y = place.Y + Eyes };
            var way = targetPos with { X = 0 } - from;
            return !PhysicsWorld.SphereCast(from, body, way, out _, way.Length(), ground, TriggerHits.Ignore) && !IsBehindVainFoe(place.Z - targetPos.Z);
        }
    }

    /// <param name="away">From its target, along the stage.</param>
    bool IsBehindVainFoe(float away)
    {
        // Right before such a foe it would throw against its back.
        const float room = .6f;
        foreach (var foe in Battle?.enemyUnits ?? [])
        {
            if (foe is QorEnemyBattleController2 vain && vain.IsBattle() && vain.GetID() != targetId && vain.DefiesSkillsOf(this)
                && (vain.Transform.Position.Z - targetPos.Z) * MathF.Sign(away) is > 0 and var gap
                && gap - vain.GetTargetRadius() < MathF.Abs(away) + room)
            {
                return true;
            }
        }
        return false;
    }

    IEnumerator LeapTo(Vector3 place)
    {
        const float time = .45f, high = 1.5f;
        FixedTargetLeftRightTransform(targetPos);
        Attack.SetGravity(false);
        Attack.SetCollider(false);
        Attack.Mover.Move(Transform.Position, place, time, EaseType.linear);
        Attack.Mover.Arc(high, time);
        yield return Attack.WaitMove();
        SearchingTarget();
    }
}
