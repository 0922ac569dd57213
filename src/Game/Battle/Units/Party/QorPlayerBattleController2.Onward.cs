namespace Vantoria.Game.Battle.Units.Party;

// The way along the stage to a foe: before a skill, and amid one when the last foe has fallen.
public partial class QorPlayerBattleController2
{
    /// <summary>Height above the feet in which obstacles are seen, and how much higher one may be to be climbed.</summary>
    const float Eyes = .8f, HighestClimb = 2;

    /// <summary>It jumps down from a ledge that is no higher.</summary>
    const float DeepestJump = 6;

    /// <summary>Whoever stands farther out of its reach is left to the next skill.</summary>
    const float FarthestNext = 6;

    /// <summary>Stopped exactly where the blow ends, it would strike nobody.</summary>
    const float Closer = .3f;

    static readonly int ground = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick);

    /// <summary>The skill whose foe has fallen: its next blow is struck beside the next one.</summary>
    QorSkill2? skillForNext;

    /// <summary>One step towards the target, over whatever lies between, and not over the edge of the ground.</summary>
    internal void StepTowardsTarget(float length)
    {
        var place = Transform.Position;
        var step = new Vector3(0, 0, MathF.CopySign(length, targetPos.Z - place.Z));
        var eyes = place with { X = 0, Y = place.Y + Eyes };
        if (PhysicsWorld.RayCast(eyes, step, out _, length + GetTargetRadius(), ground, TriggerHits.Ignore))
            eyes.Y += HighestClimb;
        if (PhysicsWorld.RayCast(eyes + step, -Vector3.UnitY, out var floor, eyes.Y - place.Y + DeepestJump, ground, TriggerHits.Ignore))
            Transform.Position = (place + step) with { Y = MathF.Max(place.Y, floor.Point.Y) };
    }

    /// <summary>Slides to the next foe with what is left of its skill, so that it is there for the next blow.</summary>
    void GoOnward()
    {
        if (AimsOnward())
            skillForNext = WayIntoReach > FarthestNext ? null : GetSkillManager()?.GetRunningSkill();
        if (skillForNext == null || Attack.Mover.IsMoving)
            return;
        if (skillForNext != GetSkillManager()?.GetRunningSkill() || skillForNext.TimeToNextBlow() is not { } time)
        {
            skillForNext = null;
            return;
        }
        var place = Transform.Position;
        SetEnemyTargetData(targetId);
        FixedTargetLeftRightTransform(targetPos);
        if (WayIntoReach + Closer is > 0 and var way)
            StepTowardsTarget(way * Math.Min(Time.Frame / Math.Max(time, Time.Frame), 1));
        skillForNext.GoWith(Transform, Transform.Position - place);
    }
}
