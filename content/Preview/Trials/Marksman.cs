namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Simulates a player who aims at enemies and doesn't use walls: at the nearest one, on a straight path if that is free and there is time left for
/// the tap, else in a high arc.
/// </summary>
/// <param name="spread">Random error of a shot's direction in degrees; pull and tap are inaccurate to the same degree.</param>
internal sealed partial class Marksman(float spread, int seed)
{
    /// <summary>People take so long to look before they pull.</summary>
    const float Thought = 1.5f;

    /// <summary>Of a companion's middle above its feet, and how near it has to come to touch.</summary>
    const float Middle = 0.65f, Touch = 1;

    /// <summary>Radius of the path that must be free: a little less than that of a companion, who touches the ground.</summary>
    const float Slim = 0.5f;

    /// <summary>The same for enemies that only a contact hurts: a shot that grazes something on its way would not arrive.</summary>
    const float Wide = 0.85f;

    /// <summary>Distance from an enemy's surface at which a skill hits it.</summary>
    const float Reach = 1.6f;

    /// <summary>From the shot until the tap. A unit that touches another one sooner only bumps into it.</summary>
    const float Reaction = 0.3f;

    const float SampleTime = 0.025f, LongestFlight = 3;

    /// <summary>Frames until the finger lets go in any case, and how near to the wanted pull it lets go at once.</summary>
    const int LongestPull = 60;
    const float Steady = 0.03f;

    /// <summary>Strengths of a pull to try, as shares of the longest one.</summary>
    static readonly float[] pulls = [1, 0.9f, 0.8f, 0.7f, 0.62f, 0.55f];

    static readonly int gimmicks = Layers.Mask((int)Layer.Gimmick);
    static readonly int walls = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    RandState hand = new(seed);
    float reach, tapped, impulse;

    /// <summary>The turn in which the favourite was asked for.</summary>
    int asked = -1;

    public int Shots { get; private set; }

    /// <summary>Pulls as far as it goes, straight away from the nearest enemy, and never taps.</summary>
    public bool IsBeginner { get; init; }

    /// <summary>Pulls anyhow and taps at any time. Half of the throws go straight up or fall short.</summary>
    public bool IsCareless { get; init; }

    /// <summary>Pulls always so far, as a share of a full pull, and in this direction in degrees.</summary>
    public (float Pull, float Degrees)? Habit { get; init; }

    /// <inheritdoc cref="Bout.HandFrames"/>
    public int Frames { get; init; } = 1;

    /// <summary>Is turned to first each time, by its job.</summary>
    public int Favourite { get; init; }

    /// <summary>Called in each frame; returns a description of its action, or null.</summary>
    public string? Play(QorBattleManager battle)
    {
        if (battle.Choice.IsOpen && asked != battle.battleTurn
            && (Favourite > 0 ? battle.playerUnits.Find(unit => IsWaiting(unit) && unit.GetJob() == Favourite && unit.GetBuff(BuffType.ForbidShot) == null)
                : IsAttentive ? WhoFeedsNobody(battle) : null).Alive() is { } favourite)
        {
            asked = battle.battleTurn;
            battle.battleRouletteGUI.Alive()?.RotateToCharacter(favourite.GetID());
        }
        if (battle.battleState != QorBattleManager.BattleState.Battle || battle.nowShotPlayer.Alive() is not { } ready)
            return null;
        // The lesson of the first battle holds the flight until it is read and the player taps.
        if (battle.CheckTutorialTapPhase())
        {
            Objects.First<QorHelp>()?.TapBackButton();
            TouchScreen();
            return null;
        }
        // So does a page about what has just become possible: nobody can be pulled before it is read.
        if (ready.nowMode == CharaMode.Set && !battle.CheckTutorialPlayerPullOperation())
        {
            Objects.First<QorHelp>()?.TapBackButton();
            return null;
        }
        if (ready.nowMode == CharaMode.Set && Time.Now > ready.modeStartTime + Thought)
        {
            var (length, degrees) = Shoot(battle, ready);
            return $"{ready.Name} is pulled by {length:0.0} and {degrees:0}°";
        }
        if (IsBeginner || ready.nowMode != CharaMode.Shot || tapped == ready.modeStartTime || !Tap(battle, ready))
            return null;
        tapped = ready.modeStartTime;
        return $"{ready.Name} is tapped";
    }

    static bool IsWaiting(QorBattleController2 unit) => unit.Alive()?.nowMode == CharaMode.RouletteWait;

    /// <summary>Pulls the unit that stands ready. Frames pass meanwhile, as under a real finger.</summary>
    public (float Length, float Degrees) Shoot(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        var (length, angle) = Habit is var (pull, degrees) ? (pull * battle.maxPullDistance, degrees * MathF.PI / 180)
            : IsCareless ? Guess(battle) : Aim(battle, unit);
        angle += hand.Range(-spread, spread) * MathF.PI / 180;
        length = Math.Clamp(length * (1 + hand.Range(-spread, spread) / 60), battle.shotCancelDistance * 1.2f, battle.maxPullDistance);
        reach = Reach + hand.Range(0, spread) / 5;
        impulse = IsCareless ? hand.Range(Reaction, LongestFlight) : 0;
        Shots++;

        var camera = battle.battleCameraScr.GetCamera();
        var mark = unit.GetShotPosition();
        var way = new Vector3(0, MathF.Sin(angle), MathF.Cos(angle)) * length;
        var finger = OnScreen(mark);
        Input.Press(finger);
        Step();
        // The camera zooms out during the pull, so the finger is moved until the arrow has the right direction.
        for (var frame = 1; frame <= LongestPull && Vector3.Distance(unit.GetShotVector(), way) > Steady; frame++)
        {
            Input.MoveTo(finger + OnScreen(mark - way * MathF.Min(frame / 10f, 1)) - OnScreen(mark));
            Step();
        }
        Input.Release();
        Step();
        return (length, angle * 180 / MathF.PI);

        Vector2 OnScreen(Vector3 place)
        {
            var at = camera.WorldToScreen(place);
            return new(at.X, at.Y);
        }
    }

    /// <summary>Asks for the skill of a flying unit as soon as it has come near an enemy.</summary>
    bool Tap(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        if (Time.Now < unit.Flight.TapsFrom || (IsCareless ? Time.Now < unit.modeStartTime + impulse : !IsNear(battle, unit)))
            return false;
        TouchScreen();
        return true;
    }

    void Step()
    {
        for (var frame = 0; frame < Frames; frame++)
            Host.StepFrame();
    }

    void TouchScreen()
    {
        Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
        Step();
        Input.Release();
        Step();
    }

    bool IsNear(QorBattleManager battle, QorPlayerBattleController2 unit) => Nearest(battle, unit.Transform.Position, float.MinValue) is { } enemy
        && !WantsBump(enemy)
        && Vector3.Distance(enemy.GetTargetPoint(), unit.Transform.Position + new Vector3(0, Middle, 0)) <= enemy.GetTargetRadius() + reach;

    /// <summary>True for enemies that only contacts hurt, and no skill.</summary>
    static bool WantsBump(QorBattleController2 enemy) =>
        enemy is QorTeaLeafCatEnemyBattleController or QorHitSkillOnlyEnemyBattleController
            or QorNeedFinishBlowEnemyBattleController { isFinishBlow: true }
            or QorOrderedObjectNumbersGimmickBattleController or ThreadToggle or DriftingJelly
            or QorFrontierSwitchGimmickBattleController and not HillLamp;

    /// <summary>The next gimmick that must be hit before other enemies can be hurt.</summary>
    static QorBattleController2? NextNumber(QorBattleManager battle) => battle.gimmickUnits.OfType<QorOrderedObjectNumbersGimmickBattleController>()
        .Where(thing => thing != null && !thing.IsDead()).MinBy(thing => thing.priorityNumber);

    static QorBattleController2? Nearest(QorBattleManager battle, Vector3 from, float first)
    {
        QorBattleController2? found = null;
        foreach (var enemy in battle.enemyUnits)
        {
            if (enemy == null || enemy.IsDead() || enemy.Transform.Position.Z < first)
                continue;
            if (found == null || Vector3.DistanceSquared(enemy.Transform.Position, from) < Vector3.DistanceSquared(found.Transform.Position, from))
                found = enemy;
        }
        return found;
    }

    /// <summary>An estimate without checking for obstacles.</summary>
    (float Length, float Angle) Guess(QorBattleManager battle)
    {
        // Straight up, too short, and twice just ahead.
        var (from, to, least, most) = hand.Range(0, 4) switch { 0 => (65f, 88f, .5f, 1f), 1 => (0, 60, 0, .45f), _ => (0, 60, .45f, 1) };
        return (hand.Range(least, most) * battle.maxPullDistance, hand.Range(from, to) * MathF.PI / 180);
    }

    (float Length, float Angle) Aim(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        var from = unit.Transform.Position + new Vector3(0, Middle, 0);
        if (IsAttentive && WayThroughMissing(battle, from) is { } way)
            return way;
        if (Nearest(battle, from, from.Z + 1) is not { } nearest)
            return (battle.maxPullDistance, MathF.PI / 4);
        if (nearest is QorDreamCircusTentEnemyBattleController)
            nearest = NextNumber(battle) ?? nearest;
        // Whoever follows its thread finds the toggle.
        if (nearest is ThreadlingEnemyBattleController { Hangs: true } hung)
            nearest = hung.toggles.Find(toggle => toggle.Alive()?.IsDead() == false) ?? nearest;
        // Whoever is only two eyes in the dark wants a light first, and nobody near who puts it out again.
        if (nearest is LightShyEnemyBattleController { IsSeen: false })
            nearest = battle.enemyUnits.Find(foe => foe.Alive()?.IsDead() == false && foe is LightShyEnemyBattleController { IsSeen: true, sneezesAfter: > 0 })
                ?? battle.gimmickUnits.Find(thing => thing.Alive() is HillLamp { IsOn: false } lamp && lamp.light!.Covers(nearest.Transform.Position)) ?? NextNumber(battle)
                ?? battle.enemyUnits.Find(foe => foe.Alive()?.IsDead() == false && foe is not LightShyEnemyBattleController { IsSeen: false }) ?? nearest;
        // Whoever has read the clock strikes those who feel it now, or sends the jelly to the others.
        if (nearest is TidalEnemyBattleController { IsGuarded: true })
            nearest = battle.enemyUnits.Find(other => other.Alive()?.IsDead() == false && other is not TidalEnemyBattleController { IsGuarded: true })
                ?? battle.gimmickUnits.Find(thing => thing.Alive() is DriftingJelly { IsAfloat: true }) ?? nearest;
        if (IsBeginner)
        {
            var target = nearest.GetTargetPoint();
            return (battle.maxPullDistance, MathF.Atan2(target.Y - from.Y, target.Z - from.Z));
        }
        // A shot flies through friends. If something else is before the nearest one, one behind it may be free.
        return Way(battle, from, nearest, out var blocked)
            ?? battle.enemyUnits.Where(other => other.Alive()?.IsDead() == false && other != nearest && other.Transform.Position.Z > from.Z + 1)
                .Select(other => Way(battle, from, other, out _)).FirstOrDefault(way => way != null)
            ?? (LeverOf(battle, from, nearest) is { } lever ? Way(battle, from, lever, out blocked) : null)
            ?? blocked;
    }

    /// <summary>What opens the door behind which somebody stands; null as long as it is better to throw somebody there.</summary>
    static QorBattleController2? LeverOf(QorBattleManager battle, Vector3 from, QorBattleController2 enemy)
    {
        const float step = 1;
        var place = enemy.GetTargetPoint().Z;
        if (battle.UnitSearch.WayToDoor(from, place) is not { } way)
            return null;
        var shut = from.Z + way;
        var friends = battle.playerUnits.FindAll(unit => unit.Alive()?.nowMode == CharaMode.Standby);
        var inside = friends.Count(friend => battle.UnitSearch.WayToDoor(friend!.StandingPoint, place) == null);
        var doors = battle.gimmickUnits.FindAll(thing => thing.Alive() is QorFrontierSwitchLinkGimmickBattleController);
        // What opens one way shuts the other: then a single one behind it is enough. Whoever has come through the first door gets to the enemy when
        // the second one opens, and has to be there before.
        var open = doors.Find(door => door!.Transform.Position.Z > from.Z && door.Transform.Position.Z < shut - step);
        var isBetterShut = doors.Count == 1 ? inside * 2 > friends.Count
            : inside > 0 || open != null && !friends.Exists(friend => friend!.Transform.Position.Z > open.Transform.Position.Z && friend.Transform.Position.Z < shut);
        return isBetterShut
            ? null : battle.gimmickUnits.Find(thing =>
                thing.Alive() is QorFrontierSwitchGimmickBattleController { isDamageSwitching: true } and not QorFrontierSwitchLinkGimmickBattleController);
    }

    /// <param name="blocked">Where something is in the way: the shot that ends nearest to the enemy.</param>
    /// <returns>Null where something is in the way.</returns>
    static (float Length, float Angle)? Way(QorBattleManager battle, Vector3 from, QorBattleController2 enemy, out (float, float) blocked)
    {
        var target = enemy.GetTargetPoint() with { X = 0 };
        var (ahead, up) = (target.Z - from.Z, target.Y - from.Y);
        var gravity = -PhysicsWorld.Gravity.Y;
        // The target itself is no obstacle.
        var obstacles = enemy.myUnitType == UnitType.Gimmick ? walls & ~gimmicks : walls;
        blocked = (battle.maxPullDistance, MathF.PI / 4);
        var nearest = float.MaxValue;
        foreach (var isHigh in (ReadOnlySpan<bool>)[false, true])
        {
            foreach (var pull in pulls)
            {
                var length = pull * battle.maxPullDistance;
                var speed = length * battle.shotPower;
                var root = speed * speed * speed * speed - gravity * (gravity * ahead * ahead + 2 * up * speed * speed);
                if (root < 0)
                    continue;
                var launch = MathF.Atan2(speed * speed + (isHigh ? 1 : -1) * MathF.Sqrt(root), gravity * ahead);
                // The battle lifts each shot a little.
                var aim = (length, launch - battle.shotHoseiAngle * MathF.PI / 180);
                var missedBy = MissedBy(from, target, new Vector3(0, MathF.Sin(launch), MathF.Cos(launch)) * speed, obstacles, WantsBump(enemy),
                    // A lever turns at a touch.
                    WantsBump(enemy) && enemy is not QorFrontierSwitchGimmickBattleController ? Wide : Slim);
                if (missedBy == 0)
                    return aim;
                if (missedBy < nearest)
                    (nearest, blocked) = (missedBy, aim);
            }
        }
        return null;
    }

    /// <returns>Distance from the target to the first obstacle; 0 if the way is free and there is time for the tap.</returns>
    static float MissedBy(Vector3 from, Vector3 target, Vector3 velocity, int obstacles, bool mayBump, float width)
    {
        var last = from;
        for (var time = SampleTime; time < LongestFlight && Vector3.Distance(last, target) > Touch; time += SampleTime)
        {
            var next = from + velocity * time + PhysicsWorld.Gravity * (time * time / 2);
            if (!mayBump && time < Reaction && Vector3.Distance(next, target) < Touch + Reach
                || PhysicsWorld.SphereCast(last, width, next - last, out _, Vector3.Distance(last, next),
                    obstacles, TriggerHits.Ignore))
                return Vector3.Distance(next, target);
            last = next;
        }
        return 0;
    }
}
