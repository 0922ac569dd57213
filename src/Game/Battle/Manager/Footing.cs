namespace Vantoria.Game.Battle.Manager;

/// <summary>Where a unit can stand, and how it gets out of a wall.</summary>
internal sealed class Footing(QorBattleManager battle)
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

    /// <summary>Depth to which a standing unit may sink into the floor, and from which on anybody sees it.</summary>
    const float Tread = 0.05f, Ankles = 0.3f;

    /// <summary>Whoever is so far in the wall at the end of the stage does not get back by himself.</summary>
    const float WallWidth = .5f;

    /// <summary>Far enough to get out of a foe.</summary>
    const float Aside = 1.5f;

    /// <summary>Seconds from one look at the party to the next.</summary>
    const float Look = 0.3f;

    const int EscapeDirections = 8;

    const int GroundMask = 1 << (int)Layer.Default | 1 << (int)Layer.WallWithoutBullet;
    const int GroundAndUnitsMask = GroundMask | 1 << (int)Layer.Gimmick | 1 << (int)Layer.Enemy;

    /// <summary>Those who are in the ground, and those who were at the last look.</summary>
    List<QorBattleController2> sunk = [], wereSunk = [];

    float looksNext;

    /// <summary>Walks along the stage, first to one side of the unit and then to the other, until the ground below can carry it.</summary>
    /// <param name="offset">From the unit to where the search begins.</param>
    /// <param name="ground">The place; without one the end of the first ray.</param>
    /// <param name="steepest">Lowest cosine of the slope; steeper ground is refused.</param>
    public bool FindGround(float skillScale, float modelScale, Transform? figure, float height, Vector3 offset, float firstWay, float secondWay,
        bool seesUnits, float depth, out Vector3 ground, bool retry, bool clamp, float steepest, bool onScreen)
    {
        ground = default;
        if (figure == null)
            return false;
        var facing = figure.Forward.Z >= 0 ? 1 : -1;
        var place = figure.Position;
        var start = new Vector3(0, place.Y + skillScale * offset.Y, place.Z + facing * skillScale * offset.Z);
        var probe = new LandingProbe(-Vector3.UnitY, skillScale * depth, seesUnits ? GroundAndUnitsMask : GroundMask,
            modelScale * height, steepest, onScreen, LowestGround);
        // First where it is: looked for from higher up, whoever is below a board or beside one would end on top of it.
        var level = LevelOf(place);
        var body = probe with { Room = BodyWidth * probe.Lift };
        if (level < start.Y && Search(start with { Y = level }, body, out ground) || Search(start, probe, out ground))
            return true;
        if (retry)
        {
            start.Y += skillScale * RetryLift;
            if (Search(start, probe, out ground))
                return true;
        }
        ground = start with { Y = start.Y - skillScale * depth };
        return false;

        bool Search(Vector3 from, in LandingProbe probe, out Vector3 found)
        {
            var first = clamp ? battle.ClampScreen(from) : from;
            var step = new Vector3(0, 0, facing * firstWay >= 0 ? 1 : -1);
            var point = first;
            for (var rest = MathF.Abs(skillScale * firstWay); rest >= 0; rest--, point += step)
            {
                if (CanLand(point, probe, out found))
                    return true;
            }
            // The start was looked at already.
            step.Z = facing * secondWay >= 0 ? 1 : -1;
            point = first + step;
            for (var rest = MathF.Abs(skillScale * secondWay) - 1; rest >= 0; rest--, point += step)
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

    /// <summary>Like <see cref="FindGround"/>, along any line and with rays in any direction.</summary>
    /// <param name="found">Distance along the line at which the place was found.</param>
    public bool FindGroundAlong(float skillScale, float modelScale, float height, Vector3 from, Vector3 way, Vector3 down, float firstWay,
        float secondWay, bool seesUnits, float depth, out Vector3 ground, out float found, bool retry, float steepest, bool onScreen)
    {
        var direction = Maths.Normal(way);
        var probe = new LandingProbe(down, skillScale * depth, seesUnits ? GroundAndUnitsMask : GroundMask,
            modelScale * height, steepest, onScreen, float.NegativeInfinity);
        if (Sweep(skillScale * firstWay, out ground, out found) || Sweep(skillScale * secondWay, out ground, out found))
            return true;
        if (retry)
        {
            return FindGroundAlong(skillScale, modelScale, height, from + new Vector3(0, RetryLift, 0), way, down, firstWay, secondWay, seesUnits,
                depth, out ground, out found, false, steepest, onScreen);
        }
        ground = from - new Vector3(0, skillScale * depth, 0);
        return false;

        bool Sweep(float length, out Vector3 place, out float along)
        {
            (place, along) = (from, 0);
            // The negated comparison also rejects NaN.
            if (!(MathF.Abs(length) >= ShortestSearch))
                return false;
            var sign = MathF.Sign(length);
            for (var step = 0; step <= MathF.Abs(length); step++)
            {
                if (!CanLand(from + direction * (sign * step), probe, out place))
                    continue;
                along = sign * step;
                return true;
            }
            return false;
        }
    }

    /// <summary>Gets a unit out of whatever it is stuck in. False when it is no unit of the player or there is no room around it.</summary>
    public bool Free(QorBattleController2? unit)
    {
        if (unit.Alive() is not QorPlayerBattleController2 player)
            return false;
        var search = player.escapeCollisionInfo;
        var radius = search.RadiusOf(player);
        var direction = Maths.Normal(player.Transform.DirectionToWorld(search.searchStartDirection) with { X = 0 });
        var mask = player.GetHitLayerMask(false, true, true, false) | 1 << (int)Layer.Default;
        var place = player.Transform.Position;
        // Its place is at its feet: looked at from there, whoever stands on the floor would be stuck in it, and end on the board above.
        var middle = PhysicsWorld.CheckSphere(place, radius, mask, TriggerHits.Ignore) ? new Vector3(0, radius + Tread, 0) : default;
        // From as far away as the search looks at first, the way back may end on a board.
        if (!FindRoom(place + middle, radius, 2, Aside, EscapeDirections, mask, direction, out var free)
            && !FindRoom(place + middle, radius, search.stepCount, search.stepLength, EscapeDirections, mask, direction, out free))
            return false;
        player.Transform.Position = free - middle;
        player.GetRigidbody().Alive()?.Stop();
        return true;
    }

    /// <summary>Whoever has ended an attack between two foes is pressed into the ground by them, and strikes from there in vain.</summary>
    public void RaiseSunkMembers()
    {
        FindSunkMembers();
        foreach (var unit in sunk)
            Raise(unit);
    }

    /// <summary>
    /// Foes throw companions between them at the end of a turn, too: the player would see them in the ground while he aims, and they would miss their
    /// next attack. Whoever only touches it on his way is out of it by the next look.
    /// </summary>
    public void WatchMembers()
    {
        if (Time.Now < looksNext)
            return;
        looksNext = Time.Now + Look;
        FindSunkMembers();
        foreach (var unit in sunk)
        {
            if (wereSunk.Contains(unit))
                Raise(unit);
        }
        (sunk, wereSunk) = (wereSunk, sunk);
        battle.ElbowRoom.Look();
    }

    void FindSunkMembers()
    {
        sunk.Clear();
        var party = battle.Field.Party;
        for (var i = 0; i < party.Count; i++)
        {
            if (party[i].Alive() is { nowMode: CharaMode.Standby } unit && (IsSunk(unit) || IsOutside(unit)))
                sunk.Add(unit);
        }
    }

    /// <summary>
    /// Pressed against the far end of the stage by a foe, a companion may get through it, and falls. At the other end the party stands in line.
    /// </summary>
    bool IsOutside(QorBattleController2 unit) =>
        !unit.Attack.IsRunning && battle.GetBoundsStageOut() is { } stage && unit.Transform.Position.Z > stage.Max.Z + WallWidth;

    void Raise(QorBattleController2 unit)
    {
        if (IsOutside(unit))
            unit.Transform.Position = battle.ClampStageOutZ(unit.Transform.Position);
        Free(unit);
    }

    static bool IsSunk(QorBattleController2 unit)
    {
        var middle = unit.GetTargetPoint() with { X = 0 };
        return PhysicsWorld.CheckSphere(middle, Heart, GroundMask, TriggerHits.Ignore)
            || middle.Y - unit.Transform.Position.Y - Ankles is > 0 and var legs && QorPhysics.RaycastNoTrigger(middle, -Vector3.UnitY, out _, legs, GroundMask);
    }

    /// <summary>
    /// Looks around a point in wider and wider rings, alternately to both sides of a direction, for room for a sphere. It takes the nearest place of
    /// a ring: the way up leads out of a foe, too, but onto its head or the board above.
    /// </summary>
    public bool FindRoom(Vector3 pos, float radius, int rings, float width, int firstDirections, int mask, Vector3 baseDirection, out Vector3 room)
    {
        room = pos;
        var shortest = float.MaxValue;
        for (int ring = 0, directions = 1; ring <= rings && shortest == float.MaxValue;
            ring++, directions = ring == 1 ? firstDirections : directions * 150 / 100)
        {
            for (var i = 0; i < directions; i++)
            {
                var angle = (i + 1) / 2 * (360 / directions) * (i % 2 == 1 ? -1 : 1);
                var place = pos + Vector3.Transform(baseDirection, Maths.AngleAxis(angle, Vector3.UnitX)) * (ring * width);
                // There is room below the floor, too, and whoever is put there falls out of the stage; on the roof nobody reaches a foe.
                if (PhysicsWorld.CheckSphere(place, radius, mask, TriggerHits.Ignore)
                    || ring > 0 && !(battle.ContainsScreen(place)
                        && QorPhysics.RaycastNoTrigger(place, -Vector3.UnitY, out _, DeepestGround, GroundMask)))
                {
                    continue;
                }
                // Back towards the old place as far as it goes.
                var back = Maths.Normal(pos - place);
                if (QorPhysics.SphereCastNoTrigger(place, back, out var hit, Vector3.Distance(pos, place), radius, mask))
                    place += back * hit.Distance;
                if (Vector3.Distance(pos, place) is var way && way < shortest)
                    (shortest, room) = (way, place);
            }
        }
        return shortest < float.MaxValue;
    }

    bool CanLand(Vector3 from, in LandingProbe probe, out Vector3 place)
    {
        place = default;
        if (!battle.ContainsScreen(from) || !QorPhysics.RaycastNoTrigger(from, probe.Direction, out var hit, probe.Length, probe.Mask))
            return false;
        place = hit.Point + new Vector3(0, probe.Lift, 0);
        // Foes are seen so that nobody lands among them; on a head one would not stay.
        return hit.Collider.Object.Layer != (int)Layer.Enemy && place.Y > probe.Lowest && hit.Normal.Y >= probe.SteepestNormal
            && (!probe.OnScreen || battle.ContainsScreen(place)) && !PhysicsWorld.CheckSphere(place, probe.Room, probe.Mask);
    }

    /// <summary>A ray to the ground, and the conditions that the ground must meet.</summary>
    readonly record struct LandingProbe(Vector3 Direction, float Length, int Mask, float Lift, float SteepestNormal, bool OnScreen, float Lowest,
        float Room = FreeRadius);
}
