namespace Vantoria.Game.Battle.Manager;

// Where a unit can stand, and how it gets out of a wall.
public partial class QorBattleManager
{
    const float FreeRadius = 0.2f;
    const float LowestGround = -10000;

    /// <summary>Radius of a body that stands on a slope, by the height of its middle.</summary>
    const float BodyWidth = 0.8f;

    /// <summary>Below a place to which a unit can escape.</summary>
    const float DeepestGround = 100;

    /// <summary>Additional start height of the second attempt.</summary>
    const float RetryLift = 15;

    const float ShortestSearch = 0.01f;

    /// <summary>Radius of a unit's very middle.</summary>
    const float Heart = 0.1f;

    /// <summary>Depth to which a standing unit may sink into the floor.</summary>
    const float Tread = 0.05f;

    /// <summary>Far enough to get out of a foe.</summary>
    const float Aside = 1.5f;

    const int EscapeDirections = 8;

    const int GroundMask = 1 << (int)Layer.Default | 1 << (int)Layer.WallWithoutBullet;
    const int GroundAndUnitsMask = GroundMask | 1 << (int)Layer.Gimmick | 1 << (int)Layer.Enemy;

    public bool CalcLandingPosition(QorSkillManager2? charaSkillManager, float colliderHeight, Vector3 startPosBase,
        float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos,
        bool retry, bool clamp, float hitLimitNormalYcos, bool checkScreenArea)
    {
        langingPos = default;
        return charaSkillManager.Alive() is { } skills && CalcLandingPosition(skills.skillScaleSize, skills.GetModelScale(), skills.Transform,
            colliderHeight, startPosBase, firstZLengthBase, secondZLengthBase, hitOther, heightBase, out langingPos,
            retry, clamp, hitLimitNormalYcos, checkScreenArea);
    }

    /// <summary>Walks along the stage, first to one side of the unit and then to the other, until the ground below can carry it.</summary>
    /// <param name="langingPos">The place; without one the end of the first ray.</param>
    /// <param name="hitLimitNormalYcos">Lowest cosine of the slope; steeper ground is refused.</param>
    public bool CalcLandingPosition(float skillScale, float modelScale, Transform? charaTransform, float colliderHeight, Vector3 startPosBase,
        float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 langingPos,
        bool retry, bool clamp, float hitLimitNormalYcos, bool checkScreenArea)
    {
        langingPos = default;
        if (charaTransform == null)
            return false;
        var facing = charaTransform.Forward.Z >= 0 ? 1 : -1;
        var place = charaTransform.Position;
        var start = new Vector3(0, place.Y + skillScale * startPosBase.Y, place.Z + facing * skillScale * startPosBase.Z);
        var probe = new LandingProbe(-Vector3.UnitY, skillScale * heightBase, hitOther ? GroundAndUnitsMask : GroundMask,
            modelScale * colliderHeight, hitLimitNormalYcos, checkScreenArea, LowestGround);
        // First where it is: looked for from higher up, whoever is below a board or beside one would end on top of it.
        var level = LevelOf(place);
        var body = probe with { Room = BodyWidth * probe.Lift };
        if (level < start.Y && Search(start with { Y = level }, body, out langingPos) || Search(start, probe, out langingPos))
            return true;
        if (retry)
        {
            start.Y += skillScale * RetryLift;
            if (Search(start, probe, out langingPos))
                return true;
        }
        langingPos = start with { Y = start.Y - skillScale * heightBase };
        return false;

        bool Search(Vector3 from, in LandingProbe probe, out Vector3 found)
        {
            var first = clamp ? ClampScreen(from) : from;
            var step = new Vector3(0, 0, facing * firstZLengthBase >= 0 ? 1 : -1);
            var point = first;
            for (var rest = MathF.Abs(skillScale * firstZLengthBase); rest >= 0; rest--, point += step)
            {
                if (CanLand(point, probe, out found))
                    return true;
            }
            // The start was looked at already.
            step.Z = facing * secondZLengthBase >= 0 ? 1 : -1;
            point = first + step;
            for (var rest = MathF.Abs(skillScale * secondZLengthBase) - 1; rest >= 0; rest--, point += step)
            {
                if (CanLand(point, probe, out found))
                    return true;
            }
            found = default;
            return false;
        }
    }

    /// <summary>
    /// Height from which all ground is seen to which one could step from the ground below a unit: under the next board, if that is low.
    /// </summary>
    static float LevelOf(Vector3 place)
    {
        const float knees = 0.3f, highest = 2.5f;
        place = place with { X = 0, Y = place.Y + knees };
        var ground = QorPhysics.RaycastNoTrigger(place, -Vector3.UnitY, out var floor, DeepestGround, GroundMask) ? floor.Point.Y : place.Y - knees;
        return QorPhysics.RaycastNoTrigger(place with { Y = ground + knees }, Vector3.UnitY, out var board, highest - knees, GroundMask)
            ? board.Point.Y - Tread : ground + highest;
    }

    /// <summary>Like <c>CalcLandingPosition</c>, along any line and with rays in any direction.</summary>
    /// <param name="startPosBase">Position in the world.</param>
    /// <param name="landingLen">Distance along the line at which the place was found.</param>
    public bool CalcLandingPositionFromVector(float skillScale, float modelScale, float colliderHeight, Vector3 startPosBase, Vector3 landingVector,
        Vector3 dropVector, float firstZLengthBase, float secondZLengthBase, bool hitOther, float heightBase, out Vector3 landingPos,
        out float landingLen, bool retry, float hitLimitNormalYcos, bool checkScreenArea)
    {
        var direction = Maths.Normal(landingVector);
        var probe = new LandingProbe(dropVector, skillScale * heightBase, hitOther ? GroundAndUnitsMask : GroundMask,
            modelScale * colliderHeight, hitLimitNormalYcos, checkScreenArea, float.NegativeInfinity);
        if (Sweep(skillScale * firstZLengthBase, out landingPos, out landingLen)
            || Sweep(skillScale * secondZLengthBase, out landingPos, out landingLen))
            return true;
        if (retry)
        {
            return CalcLandingPositionFromVector(skillScale, modelScale, colliderHeight, startPosBase + new Vector3(0, RetryLift, 0), landingVector,
                dropVector, firstZLengthBase, secondZLengthBase, hitOther, heightBase, out landingPos, out landingLen, false,
                hitLimitNormalYcos, checkScreenArea);
        }
        landingPos = startPosBase with { Y = startPosBase.Y - skillScale * heightBase };
        return false;

        bool Sweep(float length, out Vector3 place, out float along)
        {
            (place, along) = (startPosBase, 0);
            // The negated comparison also rejects NaN.
            if (!(MathF.Abs(length) >= ShortestSearch))
                return false;
            var sign = MathF.Sign(length);
            for (var step = 0; step <= MathF.Abs(length); step++)
            {
                if (!CanLand(startPosBase + direction * (sign * step), probe, out place))
                    continue;
                along = sign * step;
                return true;
            }
            return false;
        }
    }

    /// <summary>Frees a unit that is stuck. False when it is no unit of the player or there is no room around it.</summary>
    public bool EscaleColisionCharacter(QorBattleController2? bc)
    {
        if (bc.Alive() is not QorPlayerBattleController2 player)
            return false;
        var search = player.escapeCollisionInfo;
        var radius = search.RadiusOf(player);
        var direction = Maths.Normal(player.Transform.DirectionToWorld(search.searchStartDirection) with { X = 0 });
        var mask = player.GetHitLayerMask(false, true, true, false) | 1 << (int)Layer.Default;
        var place = player.Transform.Position;
        // Its place is at its feet: looked at from there, whoever stands on the floor would be stuck in it, and end on the board above.
        var middle = PhysicsWorld.CheckSphere(place, radius, mask, TriggerHits.Ignore) ? new Vector3(0, radius + Tread, 0) : default;
        // From as far away as the search looks at first, the way back may end on a board.
        if (!SearchEscapeColisionPoint(place + middle, radius, 2, Aside, EscapeDirections, mask, direction, out var free)
            && !SearchEscapeColisionPoint(place + middle, radius, search.stepCount, search.stepLength, EscapeDirections, mask, direction, out free))
            return false;
        player.Transform.Position = free - middle;
        player.GetRigidbody().Alive()?.Stop();
        return true;
    }

    /// <summary>Whoever has ended an attack between two foes is pressed into the ground by them, and strikes from there in vain.</summary>
    internal void RaiseSunkMembers()
    {
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is { nowMode: CharaMode.Standby } unit
                && PhysicsWorld.CheckSphere(unit.GetTargetPoint(), Heart, GroundMask, TriggerHits.Ignore))
                EscaleColisionCharacter(unit);
        }
    }

    /// <summary>
    /// Looks around a point in wider and wider rings, alternately to both sides of a direction, for room for a sphere. It takes the nearest place of
    /// a ring: the way up leads out of a foe, too, but onto its head or the board above.
    /// </summary>
    public bool SearchEscapeColisionPoint(Vector3 pos, float radius, int stepCount, float stepLength, int stepAngleCount, int hitLayer,
        Vector3 baseDirection, out Vector3 escapePos)
    {
        escapePos = pos;
        var shortest = float.MaxValue;
        for (int ring = 0, directions = 1; ring <= stepCount && shortest == float.MaxValue;
            ring++, directions = ring == 1 ? stepAngleCount : directions * 150 / 100)
        {
            for (var i = 0; i < directions; i++)
            {
                var angle = (i + 1) / 2 * (360 / directions) * (i % 2 == 1 ? -1 : 1);
                var place = pos + Vector3.Transform(baseDirection, Maths.AngleAxis(angle, Vector3.UnitX)) * (ring * stepLength);
                // There is room below the floor, too, and whoever is put there falls out of the stage; on the roof nobody reaches a foe.
                if (PhysicsWorld.CheckSphere(place, radius, hitLayer, TriggerHits.Ignore)
                    || ring > 0 && !(ContainsScreen(place) && QorPhysics.RaycastNoTrigger(place, -Vector3.UnitY, out _, DeepestGround, GroundMask)))
                {
                    continue;
                }
                // Back towards the old place as far as it goes.
                var back = Maths.Normal(pos - place);
                if (QorPhysics.SphereCastNoTrigger(place, back, out var hit, Vector3.Distance(pos, place), radius, hitLayer))
                    place += back * hit.Distance;
                if (Vector3.Distance(pos, place) is var way && way < shortest)
                    (shortest, escapePos) = (way, place);
            }
        }
        return shortest < float.MaxValue;
    }

    bool CanLand(Vector3 from, in LandingProbe probe, out Vector3 place)
    {
        place = default;
        if (!ContainsScreen(from) || !QorPhysics.RaycastNoTrigger(from, probe.Direction, out var hit, probe.Length, probe.Mask))
            return false;
        place = hit.Point + new Vector3(0, probe.Lift, 0);
        // Foes are seen so that nobody lands among them; on a head one would not stay.
        return hit.Collider.Object.Layer != (int)Layer.Enemy && place.Y > probe.Lowest && hit.Normal.Y >= probe.SteepestNormal && (!probe.OnScreen || ContainsScreen(place))
            && !PhysicsWorld.CheckSphere(place, probe.Room, probe.Mask);
    }

    /// <summary>A ray to the ground, and the conditions that the ground must meet.</summary>
    readonly record struct LandingProbe(Vector3 Direction, float Length, int Mask, float Lift, float SteepestNormal, bool OnScreen, float Lowest,
        float Room = FreeRadius);
}
