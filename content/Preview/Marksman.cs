namespace Vantoria.Content.Preview;

/// <summary>
/// Plays a battle as people do who look at the enemy and not at walls to be used: at the nearest one, straight if nothing is in the way and
/// there is time left to ask for the skill, else in a high arc.
/// </summary>
/// <param name="spread">Degrees by which a shot may miss its direction; the pull is as unsteady, and the tap as early.</param>
internal sealed class Marksman(float spread, int seed)
{
    /// <summary>Of a companion's middle above its feet, and how near it has to come to touch.</summary>
    const float Middle = 0.65f, Touch = 1;

    /// <summary>So near, a skill reaches the enemy.</summary>
    const float Reach = 2.2f;

    /// <summary>From the shot until the tap. A unit that touches somebody sooner only bumps into him.</summary>
    const float Reaction = 0.3f;

    const float SampleTime = 0.025f, LongestFlight = 3;

    /// <summary>From the hardest on, as shares of a full pull.</summary>
    static readonly float[] pulls = [1, 0.85f, 0.7f, 0.55f];

    static readonly int walls = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    RandState hand = new(seed);
    float reach;

    public int Shots { get; private set; }

    /// <summary>Pulls the unit that stands ready. Frames pass meanwhile, as under a real finger.</summary>
    public (float Length, float Degrees) Shoot(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        var (length, angle) = Aim(battle, unit);
        angle += hand.Range(-spread, spread) * MathF.PI / 180;
        length = Math.Clamp(length * (1 + hand.Range(-spread, spread) / 60), battle.shotCancelDistance * 1.2f, battle.maxPullDistance);
        reach = Reach + hand.Range(0, spread) / 5;
        Shots++;

        var camera = battle.battleCameraScr.GetCamera();
        var mark = unit.GetShotPosition();
        var way = new Vector3(0, -MathF.Sin(angle), -MathF.Cos(angle)) * length;
        Input.Press(OnScreen(mark));
        Host.StepFrame();
        for (var part = 1; part <= 5; part++)
        {
            Input.MoveTo(OnScreen(mark + way * part / 5));
            Host.StepFrame();
            Host.StepFrame();
        }
        Input.Release();
        Host.StepFrame();
        return (length, angle * 180 / MathF.PI);

        Vector2 OnScreen(Vector3 place)
        {
            var at = camera.WorldToScreen(place);
            return new(at.X, at.Y);
        }
    }

    /// <summary>Asks for the skill of a flying unit as soon as it has come near an enemy.</summary>
    public bool Tap(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        if (Time.Now < unit.tapSkillPermissionTime || Nearest(battle, unit.Transform.Position, float.MinValue) is not { } enemy
            || Vector3.Distance(enemy.Transform.Position, unit.Transform.Position) > reach)
            return false;
        Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
        Host.StepFrame();
        Input.Release();
        Host.StepFrame();
        return true;
    }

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

    static (float Length, float Angle) Aim(QorBattleManager battle, QorPlayerBattleController2 unit)
    {
        var from = unit.Transform.Position + new Vector3(0, Middle, 0);
        if (Nearest(battle, from, from.Z + 1) is not { } enemy)
            return (battle.maxPullDistance, MathF.PI / 4);
        var target = enemy.Transform.Position + new Vector3(0, Middle, 0);
        var (ahead, up) = (target.Z - from.Z, target.Y - from.Y);
        var gravity = -PhysicsWorld.Gravity.Y;
        (float, float)? blocked = null;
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
                if (IsGood(from, target, new Vector3(0, MathF.Sin(launch), MathF.Cos(launch)) * speed))
                    return aim;
                blocked ??= aim;
            }
        }
        return blocked ?? (battle.maxPullDistance, MathF.PI / 4);
    }

    static bool IsGood(Vector3 from, Vector3 target, Vector3 velocity)
    {
        var last = from;
        for (var time = SampleTime; time < LongestFlight && Vector3.Distance(last, target) > Touch; time += SampleTime)
        {
            var next = from + velocity * time + PhysicsWorld.Gravity * (time * time / 2);
            if (time < Reaction && Vector3.Distance(next, target) < Reach
                || PhysicsWorld.RayCast(last, next - last, out _, Vector3.Distance(last, next), walls, TriggerHits.Ignore))
                return false;
            last = next;
        }
        return true;
    }
}
