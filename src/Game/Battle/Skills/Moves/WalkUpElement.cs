namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Walks its companion towards the target until the next blow reaches it, over whatever lies between, and not over the edge of the ground.
/// Whoever has farther to go walks faster: nobody waits longer for a turn.
/// </summary>
public class WalkUpElement : QorSkillBaseElement2
{
    /// <summary>Height above the feet in which obstacles are seen, and how much higher one may be to be climbed.</summary>
    const float Eyes = .8f, HighestClimb = 2;

    /// <summary>It jumps down from a ledge that is no higher.</summary>
    const float DeepestJump = 6;

    /// <summary>A way over uneven ground is a little longer than it looks.</summary>
    const float Detour = .3f;

    static readonly int ground = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    public float longestWay = 9;

    float speed;

    /// <summary>What stops a throw does not stop a walker: things stand a little behind the way.</summary>
    bool passesThing;

    public override void RunElement()
    {
        if (!IsLive || StandsFast || parentBattleController.Alive() is not QorPlayerBattleController2 unit)
            return;
        if (runFrameCount > 1)
            unit.SearchingTarget();
        var pastThings = unit.WayPastThings();
        var missing = MathF.Max(unit.WayIntoReach, pastThings);
        if (runFrameCount == 1)
            speed = Math.Min(missing + Detour, longestWay) / keepTime;
        PassThings(unit, pastThings >= 0);
        if (!unit.isTargetPos || missing < 0)
            return;

        var place = unit.Transform.Position;
        var step = new Vector3(0, 0, MathF.CopySign(speed * Time.Frame, unit.targetPos.Z - place.Z));
        var eyes = place with { X = 0, Y = place.Y + Eyes };
        if (PhysicsWorld.RayCast(eyes, step, out _, step.Length() + unit.GetTargetRadius(), ground, TriggerHits.Ignore))
            eyes.Y += HighestClimb;
        if (PhysicsWorld.RayCast(eyes + step, -Vector3.UnitY, out var floor, eyes.Y - place.Y + DeepestJump, ground, TriggerHits.Ignore))
            unit.Transform.Position = (place + step) with { Y = MathF.Max(place.Y, floor.Point.Y) };
    }

    public override void EndElement()
    {
        if (parentBattleController.Alive() is { } unit)
            PassThings(unit, false);
    }

    void PassThings(QorBattleController2 unit, bool on)
    {
        if (passesThing == on)
            return;
        passesThing = on;
        if (on)
        {
            unit.SetColliderHit(false);
            return;
        }
        unit.Halt();
        if (!unit.IsDead())
            unit.EndCarrying();
    }
}
