using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Units.Party;

// How the unit stands on slopes.
public partial class QorPlayerBattleController2
{
    /// <summary>Upward part of the normal of ground on which even a ball stays where it is, and of the steepest on which anybody can stand.</summary>
    const float Level = .98f, Steepest = .6f;

    /// <summary>Whoever is faster was thrown or pushed, and goes on as a ball does.</summary>
    const float FirmSpeed = 1;

    /// <summary>Whoever is slower has come to rest.</summary>
    const float Rest = .1f;

    /// <summary>A distance that nobody sees when the battle is taken up again.</summary>
    const float SamePlace = .05f;

    /// <summary>From the knees to the ground below them on the steepest ramp; relative to its size.</summary>
    const float Knees = .5f, KneesToRamp = .9f;

    /// <summary>Its collider as it flies, rolls and bounces.</summary>
    (float Friction, Combine Way)? rolling;

    [Passing]
    bool isOnSlope, isRolling;

    [Passing]
    Vector3 restedAt;

    void FeelGround(in Contact c)
    {
        if ((1 << c.Collider.Object.Layer & WayToFoe.Ground) != 0 && c.Normal.Y > Steepest)
            isOnSlope = c.Normal.Y < Level && HasGroundBelow();
    }

    /// <summary>What only touches its side, as the edge of a board, does not carry it.</summary>
    bool HasGroundBelow() => QorPhysics.RaycastNoTrigger(Transform.Position with { X = 0 } + new Vector3(0, Knees * GrownScale, 0), -Vector3.UnitY, out _,
        KneesToRamp * GrownScale, WayToFoe.Ground);

    /// <summary>Round and smooth as it has to be for a flight, it would slide down each ramp on which it stands or strikes.</summary>
    void StandFirm()
    {
        if (FirstCapsule?.Material is not { } sole)
            return;
        var (friction, way) = rolling ??= (sole.Friction, sole.FrictionCombine);
        var isFirm = isOnSlope && GetRigidbody() is { } body && body.Velocity.LengthSquared() < FirmSpeed * FirmSpeed
            && nowMode is CharaMode.Standby or CharaMode.FrontBackStep or CharaMode.SecondSkill or CharaMode.HitSkill or CharaMode.TapSkill;
        (sole.Friction, sole.FrictionCombine) = isFirm ? (1, Combine.Maximum) : (friction, way);
    }

    /// <summary>The next turn begins, and is kept, while somebody still rolls. Taken up again he would stand where he was then.</summary>
    void KeepPlaceOfRest()
    {
        var wasRolling = isRolling;
        isRolling = nowMode == CharaMode.Standby && GetRigidbody() is { } body && body.Velocity.LengthSquared() > Rest * Rest;
        // Whoever hovers against a board trembles there, and nothing would be kept before he stopped.
        if (!wasRolling || isRolling || Vector3.Distance(Transform.Position, restedAt) < SamePlace)
            return;
        restedAt = Transform.Position;
        Battle?.NoteChange();
    }
}
