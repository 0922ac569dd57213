namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// All step up to the same foe, and land on heads. Whoever has come to rest on a foe or in a friend hops to a place of his own: the player would see
/// one knot of five, and bars behind feet. Whoever has climbed a crate on his way gets down to his foe.
/// </summary>
[Passing]
internal sealed class ElbowRoom(QorBattleManager battle)
{
    /// <summary>Along the stage between two friends, and the height from which on one stands above the other.</summary>
    const float Room = 0.8f, Above = 0.9f;

    /// <summary>Below feet that rest on nothing but a foe, around them, and around the middle of the body.</summary>
    const float Gap = 0.3f, Sole = 0.5f, Shoulders = 0.8f;

    /// <summary>Whoever is faster still rolls, or falls off a head.</summary>
    const float Rest = 0.3f, Slide = 1;

    /// <summary>Steps of the search for a free place, and how far it goes for whoever has not grown.</summary>
    const float Step = 0.2f, Farthest = 6;

    /// <summary>Of whoever looks for it: the middle of the body above the feet, and its radius where it may be pushed a little aside.</summary>
    const float Middle = 0.75f, Slim = 0.4f;

    /// <summary>The same where nothing pushes it, and how far aside that may be. Between two who both push it, it would hang.</summary>
    const float Belly = 0.7f, Wide = 0.58f, Aside = 0.2f;

    /// <summary>Downwards, from a crate with room for one, and from a great foe. Upwards nobody hops but onto a step.</summary>
    const float Ledge = 0.4f, Crate = 2.6f, DeepestLeap = 8;

    static readonly int solid = WayToFoe.Ground | 1 << (int)Layer.Enemy;

    /// <summary>Those who have no place of their own, and those who had none at the last look.</summary>
    List<QorPlayerBattleController2> crowded = [], wereCrowded = [];

    /// <summary>Called from time to time. Whoever only passes somebody is past him by the next look.</summary>
    public void Look()
    {
        crowded.Clear();
        // Nobody hops out of a foe's blow.
        if (battle.Field.Enemies.Exists(static foe => foe.Alive()?.Is2ndSkillRunning() == true))
        {
            wereCrowded.Clear();
            return;
        }
        var party = battle.Field.Party;
        for (var i = 0; i < party.Count; i++)
        {
            if (party[i].Alive() is not QorPlayerBattleController2 unit || !Rests(unit, Slide))
                continue;
            var isOnFoe = StandsOnFoe(unit);
            if (!isOnFoe && !Rests(unit, Rest))
                continue;
            var foot = FootOfCrate(unit);
            if (!isOnFoe && foot == null && !StandsInFriend(unit, i))
                continue;
            crowded.Add(unit);
            if (!wereCrowded.Contains(unit))
                continue;
            if ((foot ?? FindPlace(unit, Ledge) ?? FindPlace(unit, isOnFoe ? DeepestLeap : Crate)) is { } place)
                unit.Onward.HopTo(place);
            else if (FindPlace(unit, Crate, overCrates: true) is { } beyond)
                // Between a crate and a foe there is only room for one.
                unit.Onward.HopTo(beyond, Crate);
        }
        (crowded, wereCrowded) = (wereCrowded, crowded);
    }

    /// <summary>For whoever ends an attack amid foes: the nearest ground with room for it, also right below.</summary>
    public Vector3? PlaceFor(QorPlayerBattleController2 unit) => FindPlace(unit, Ledge, first: 0) ?? FindPlace(unit, DeepestLeap, first: 0);

    static bool Rests(QorPlayerBattleController2 unit, float speed) => unit.nowMode == CharaMode.Standby && !unit.Attack.IsRunning && !unit.IsSkillInterval()
        && unit.GetRigidbody() is { IsKinematic: false } body && body.Velocity.LengthSquared() < speed * speed;

    static bool Hovers(QorPlayerBattleController2 unit) => unit.GetRigidbody() is { UseGravity: false };

    static bool StandsOnFoe(QorPlayerBattleController2 unit)
    {
        var (feet, size) = (unit.Transform.Position with { X = 0 }, unit.GrownScale);
        // Between a foe and a crate one hangs by the shoulders.
        return !Hovers(unit) && (HasFoe(feet, Sole) || HasFoe(feet + new Vector3(0, Middle * size, 0), Shoulders))
            && !QorPhysics.RaycastNoTrigger(feet + new Vector3(0, Gap, 0), -Vector3.UnitY, out _, 2 * Gap, WayToFoe.Ground);

        bool HasFoe(Vector3 place, float radius) => PhysicsWorld.CheckSphere(place, radius * size, 1 << (int)Layer.Enemy, TriggerHits.Ignore);
    }

    /// <summary>Of two, the one who comes first in the party stays, and whoever still waits for his throw.</summary>
    bool StandsInFriend(QorPlayerBattleController2 unit, int number)
    {
        var party = battle.Field.Party;
        for (var i = 0; i < party.Count; i++)
        {
            if ((i < number || party[i].Alive()?.nowMode.IsInLine() == true) && IsIn(party[i], unit, unit.Transform.Position))
                return true;
        }
        return IsInWarden(unit.Transform.Position);
    }

    bool IsInWarden(Vector3 place) => battle.Field.Princess.Alive() is { } warden && MathF.Abs(warden.Transform.Position.Z - place.Z) < Room - Step / 2
        && MathF.Abs(warden.Transform.Position.Y - place.Y) < Above;

    static bool IsIn(QorBattleController2? friend, QorPlayerBattleController2 unit, Vector3 place)
    {
        if (friend.Alive() is not QorPlayerBattleController2 other || other == unit || other.nowMode != CharaMode.Standby && !other.nowMode.IsInLine())
            return false;
        var way = place - (other.Attack.Mover.IsMoving ? other.Attack.Mover.EndPosition : other.Transform.Position);
        return MathF.Abs(way.Z) < Room * (unit.GrownScale + other.GrownScale) / 2 - Step / 2 && MathF.Abs(way.Y) < Above;
    }

    /// <summary>On the side of its foe, for one that stands on what it has climbed to get there.</summary>
    Vector3? FootOfCrate(QorPlayerBattleController2 unit)
    {
        if (!unit.isTargetPos || unit.Onward.ClimbedFrom is not { } low || unit.Transform.Position.Y < low + Above || IsAfloat(unit))
            return null;
        var way = unit.targetPos.Z - unit.Transform.Position.Z;
        for (var ahead = Step; ahead < MathF.Min(MathF.Abs(way), Crate); ahead += Step)
        {
            if (IsFree(unit, MathF.CopySign(ahead, way), Crate, out var place) && place.Y < low + Ledge)
                return place;
        }
        return null;
    }

    /// <summary>A boat lifts whoever lies on it as high as a crate, but he stays dry there.</summary>
    static bool IsAfloat(QorPlayerBattleController2 unit) => QorPhysics.RaycastNoTrigger(unit.Transform.Position with { X = 0 } + new Vector3(0, Gap, 0),
        -Vector3.UnitY, out var floor, 2 * Gap, WayToFoe.Ground) && floor.Collider.Object.GetAbove<QorFloatingObject>() != null;

    /// <summary>The nearest free one, rather behind than ahead.</summary>
    Vector3? FindPlace(QorPlayerBattleController2 unit, float deepest, int first = 1, bool overCrates = false)
    {
        var back = unit.Transform.Forward.Z >= 0 ? -Step : Step;
        for (var steps = first; steps * Step <= Farthest * unit.GrownScale; steps++)
        {
            if (IsFree(unit, back * steps, deepest, out var place, overCrates) || IsFree(unit, -back * steps, deepest, out place, overCrates))
                return place;
        }
        return null;
    }

    bool IsFree(QorPlayerBattleController2 unit, float way, float deepest, out Vector3 place, bool overCrates = false)
    {
        var (size, from) = (unit.GrownScale, unit.Transform.Position with { X = 0 });
        place = from + new Vector3(0, 0, way);
        if (Hovers(unit))
            deepest = DeepestLeap;
        if (!battle.ContainsScreen(place) || !QorPhysics.RaycastNoTrigger(place + new Vector3(0, Ledge, 0), -Vector3.UnitY, out var floor, Ledge + deepest, solid)
            || floor.Collider.Object.Layer == (int)Layer.Enemy)
            return false;
        if (!Hovers(unit))
            place = floor.Point;
        return !IsFilled(Middle, 0, Slim, place) && (!IsFilled(Belly, 0, Wide, place) || !IsFilled(Belly, -Aside, Wide, place) || !IsFilled(Belly, Aside, Wide, place))
            && !HasFriend(place)
            // A usual hop is lower than a crate.
            && !QorPhysics.RaycastNoTrigger(new(0, MathF.Max(from.Y, place.Y) + (overCrates ? Crate : Middle * size), from.Z), new(0, 0, way), out _,
                MathF.Abs(way), WayToFoe.Ground);

        bool IsFilled(float high, float aside, float radius, Vector3 place) =>
            PhysicsWorld.CheckSphere(place + new Vector3(0, high, aside) * size, radius * size, solid, TriggerHits.Ignore);

        bool HasFriend(Vector3 place)
        {
            foreach (var friend in battle.Field.Party)
            {
                if (IsIn(friend, unit, place))
                    return true;
            }
            return IsInWarden(place);
        }
    }
}
