using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>The way of one companion along the stage to a foe: before a skill, and amid one when the last foe has fallen.</summary>
internal sealed class WayToFoe(QorPlayerBattleController2 unit)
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

    /// <summary>It climbs scenery and walls that the party has raised. Things that take blows stand a little behind its way.</summary>
    static readonly int walls = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet);

    /// <summary>All that one can stand on.</summary>
    public static readonly int Ground = walls | 1 << (int)Layer.Gimmick;

    /// <summary>The top of what it climbs, until it stands there.</summary>
    [Passing]
    public float? ClimbsTo;

    /// <summary>Its height before it climbed something on its way.</summary>
    [Passing]
    public float? ClimbedFrom;

    /// <summary>It has struck nobody since its last turn began.</summary>
    [Passing]
    bool hasMissed;

    /// <summary>Something has stopped what it threw, and would stop it again.</summary>
    [Passing]
    bool needsFreeWay;

    /// <summary>A foe has fallen amid its act: what is left of that is struck beside the next one.</summary>
    bool goesOnward;

    /// <summary>Foes who stood in the last frame of its act.</summary>
    int standingFoes;

    /// <summary>Its foe was thrown out of its act.</summary>
    bool chases;

    /// <summary>Rest of the way after that one: all at once it would be seen to jump there.</summary>
    Vector3 chaseLeft;

    [Passing]
    bool hasStruck;

    /// <summary>Somebody, since its act began.</summary>
    public bool HasStruck => hasStruck;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    public Vector3 Eye => unit.Transform.Position with { X = 0, Y = unit.Transform.Position.Y + Eyes };

    /// <summary>Where a way through a foe ends. Whoever comes from above goes on along the ground: he would dive into it.</summary>
    public static Vector3 GoBeyond(Vector3 foe, Vector3 way)
    {
        const float knees = .3f;
        var end = foe + way;
        return way.Y < 0 && PhysicsWorld.RayCast(end with { X = 0, Y = foe.Y + knees }, -Vector3.UnitY, out var ground, knees - way.Y, Ground,
            TriggerHits.Ignore) ? end with { Y = ground.Point.Y } : end;
    }

    public void BeginAct()
    {
        (goesOnward, hasStruck, standingFoes) = (false, false, 0);
        (chases, chaseLeft) = (false, Vector3.Zero);
    }

    /// <summary>It begins a skill by itself: until it strikes somebody, it has missed.</summary>
    public void ExpectBlow() => hasMissed = true;

    public void NoteBlow() => (hasMissed, hasStruck) = (false, true);

    /// <summary>Leaps to where nothing stops its blows; false when it stands well.</summary>
    public bool LeapsFree()
    {
        if (!hasMissed && !needsFreeWay && !unit.throwsAgainstThings || FreePlace() is not { } place)
            return false;
        needsFreeWay = true;
        unit.GoForwardStepSkill();
        unit.Attack.Play(LeapTo(place));
        return true;
    }

    /// <summary>Something stands in the next part of its way along the stage.</summary>
    public bool HasToClimb(float way) => way > 0
        && PhysicsWorld.RayCast(Eye, new(0, 0, unit.targetPos.Z - unit.Transform.Position.Z), out _,
            way + unit.GetTargetRadius(), walls, TriggerHits.Ignore);

    /// <summary>One step towards the target, over whatever lies between, and not over the edge of the ground.</summary>
    public void Step(float length)
    {
        if (ClimbsTo != null)
        {
            length = MathF.Max(length, MountSpeed * Time.Frame);
            unit.Halt();
        }
        var place = unit.Transform.Position;
        var step = new Vector3(0, 0, MathF.CopySign(length, unit.targetPos.Z - place.Z));
        var eyes = Eye;
        if (Battle?.UnitSearch.WayToDoor(eyes, eyes.Z + step.Z + MathF.CopySign(unit.GetTargetRadius(), step.Z)) != null)
            return;
        if (SeesSide(Eyes, out var side) || SeesSide(Toes, out side) && side.Normal.Y < Ramp)
        {
            // The body is stopped long before its middle is above the thing.
            var above = eyes with { Y = eyes.Y + HighestClimb, Z = side.Point.Z + MathF.CopySign(Toes, step.Z) };
            if (PhysicsWorld.RayCast(above, -Vector3.UnitY, out var top, Eyes + HighestClimb, walls, TriggerHits.Ignore) && top.Point.Y > place.Y)
            {
                ClimbsTo = top.Point.Y + Toes;
                ClimbedFrom ??= place.Y;
                unit.Transform.Position = place with { Y = MathF.Min(place.Y + ClimbSpeed * Time.Frame, ClimbsTo.Value) };
                return;
            }
        }
        if (!PhysicsWorld.RayCast(eyes + step, -Vector3.UnitY, out var floor, Eyes + DeepestJump, Ground, TriggerHits.Ignore))
            return;
        if (floor.Point.Y + Eyes > ClimbsTo)
            ClimbsTo = null;
        unit.Transform.Position = (place + step) with { Y = MathF.Max(ClimbsTo ?? place.Y, floor.Point.Y) };

        bool SeesSide(float height, out RayHit hit) =>
            PhysicsWorld.RayCast(place with { X = 0, Y = place.Y + height }, step, out hit, length + unit.GetTargetRadius(), walls, TriggerHits.Ignore);
    }

    /// <summary>Slides to the next foe with what is left of its skills, so that it is there for the next blow.</summary>
    public void Slide()
    {
        var (standing, aim, isThrown) = (Battle?.CheckAliveEnemyCount() ?? 0, unit.targetId, IsTargetThrownAway);
        chases |= isThrown;
        if (unit.AimsOnward())
        {
            (goesOnward, ClimbsTo) = (true, null);
        }
        else if ((isThrown || standing < standingFoes && (unit.AimsAlways || unit.WayIntoReach > 0))
            && unit.searchTargetPoint(false, UnitType.Enemy, out _, out _, out _, out var next))
        {
            // It aims at one out of its reach or behind it, and whoever was near has fallen, or another one is nearer now.
            (goesOnward, ClimbsTo, unit.targetId) = (true, null, next);
        }
        standingFoes = standing;
        if (chases)
            FollowThrown();
        // What it does next may begin ahead of it, and the foe stand behind it now.
        if (unit.targetId != aim && !unit.Attack.Mover.IsMoving && QorBattleController2.UnitOf(unit.targetId) is { } target)
            unit.FixedTargetLeftRightTransform(target.GetTargetPoint());
        if (!goesOnward || unit.Attack.Mover.IsMoving || unit.GetSkillManager()?.GetRunningSkill() is not { } skill || skill.TimeToNextBlow() is not { } time)
            return;
        var place = unit.Transform.Position;
        unit.SetEnemyTargetData(unit.targetId);
        unit.FixedTargetLeftRightTransform(unit.targetPos);
        if (unit.WayOnward + skill.WayBehind(unit.Transform, unit.targetPos) is > 0 and <= FarthestNext and var way)
            Step(way * Math.Min(Time.Frame / Math.Max(time, Time.Frame), 1));
        skill.GoWith(unit.Transform, unit.Transform.Position - place);
    }

    /// <summary>By somebody else, before it was struck: its own blows may throw whom they like.</summary>
    bool IsTargetThrownAway
    {
        get
        {
            // Less is enough where it stood at the edge of the reach.
            const float thrown = 2, pushed = .3f;
            return !goesOnward && !hasStruck && !unit.AimsAlways && QorBattleController2.UnitOf(unit.targetId) is { } target
                && Vector3.Distance(target.GetTargetPoint(), unit.targetPos) is > pushed and var way && (way > thrown || unit.WayIntoReach > 0);
        }
    }

    void FollowThrown()
    {
        const float speed = 40;
        var before = unit.targetPos;
        unit.SetEnemyTargetData(unit.targetId);
        chaseLeft += unit.targetPos - before;
        var step = Maths.MoveTowards(Vector3.Zero, chaseLeft, speed * Time.Frame);
        chaseLeft -= step;
        unit.Chase += step;
        unit.Attack.GoFarther(step);
    }

    /// <summary>
    /// Where it would stand beside its target with nothing between them; null when it does so already, or when there is no room. Ledges, crates,
    /// walls and foes whom it can't hurt stop what many companions throw, and such a one would throw against them until the wave ends.
    /// </summary>
    Vector3? FreePlace()
    {
        const float room = .9f, narrow = .6f;
        if (QorBattleController2.UnitOf(unit.targetId).Alive() is not { } target || unit.IsShutOff(target) || IsFree(unit.Transform.Position))
            return null;
        var foot = target.Transform.Position with { X = 0 };
        var side = MathF.CopySign(1, unit.Transform.Position.Z - foot.Z);
        foreach (var way in (ReadOnlySpan<float>)[unit.targetR + room, -unit.targetR - room, narrow, -narrow])
        {
            if (PhysicsWorld.RayCast(foot + new Vector3(0, Eyes, way * side), -Vector3.UnitY, out var floor, 2 * Eyes, Ground, TriggerHits.Ignore)
                && IsFree(floor.Point))
                return floor.Point;
        }
        return null;

        bool IsFree(Vector3 place)
        {
            const float body = .3f;
            var from = place with { X = 0, Y = place.Y + Eyes };
            var way = unit.targetPos with { X = 0 } - from;
            return !PhysicsWorld.SphereCast(from, body, way, out _, way.Length(), Ground, TriggerHits.Ignore) && !IsBehindVainFoe(place.Z - unit.targetPos.Z);
        }
    }

    /// <param name="away">From its target, along the stage.</param>
    bool IsBehindVainFoe(float away)
    {
        // Right before such a foe it would throw against its back.
        const float room = .6f;
        foreach (var foe in Battle?.enemyUnits ?? [])
        {
            if (foe is QorEnemyBattleController2 vain && vain.IsBattle() && vain.GetID() != unit.targetId && vain.DefiesSkillsOf(unit)
                && (vain.Transform.Position.Z - unit.targetPos.Z) * MathF.Sign(away) is > 0 and var gap
                && gap - vain.GetTargetRadius() < MathF.Abs(away) + room)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Away from where somebody else stands. Nobody waits for that.</summary>
    /// <param name="high">Least height of the hop.</param>
    public void HopTo(Vector3 place, float high = .35f)
    {
        ClimbedFrom = null;
        unit.Attack.Play(Hop(place, high), isAwaited: false);
    }

    IEnumerator Hop(Vector3 place, float high)
    {
        const float least = .22f, second = 9;
        var way = Vector3.Distance(unit.Transform.Position, place);
        var time = MathF.Max(MathF.Max(way, high) / second, least);
        unit.Attack.SetGravity(false);
        unit.Attack.SetCollider(false);
        unit.Attack.Mover.Move(unit.Transform.Position, place, time, EaseType.linear);
        unit.Attack.Mover.Arc(MathF.Max(way / 4, high), time);
        yield return unit.Attack.WaitMove();
        unit.GetAvatar()?.SetSkillAnimation("land", WrapMode.Once, .05f, false);
        unit.SearchingTarget();
        if (unit.HasAllFoesBehind())
            unit.ResetDirLockTime();
        Battle?.NoteChange();
    }

    IEnumerator LeapTo(Vector3 place)
    {
        const float time = .45f, high = 1.5f;
        unit.FixedTargetLeftRightTransform(unit.targetPos);
        unit.Attack.SetGravity(false);
        unit.Attack.SetCollider(false);
        unit.Attack.Mover.Move(unit.Transform.Position, place, time, EaseType.linear);
        unit.Attack.Mover.Arc(high, time);
        yield return unit.Attack.WaitMove();
        unit.SearchingTarget();
    }
}
