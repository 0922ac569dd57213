/*
 * Turns the way of a moving ball or capsule into pickups. Each cast runs from the old position to
 * the new one and fills one static buffer, and its hit count goes straight to TakeTouched, which
 * looks up the unit behind each hit and lets Take decide. The count only fits the latest cast, so
 * the hits must be worked through before another cast writes to the buffer.
 */
namespace Vantoria.Game.Battle.Manager;

// Collects coins and items that a moving unit touches.
public partial class QorBattleManager
{
    // Shared buffer: queries run one after another.
    static readonly RayHit[] generalHitRaycast = new RayHit[256];

    /// <summary>Collects all that a ball touches on its way.</summary>
    public void GeneralItemHit(Vector3 pos, Vector3 oldpos, float radius, QorBattleController2 owner) =>
        TakeTouched(SweepBall(pos, oldpos, radius), owner, coins: true);

    /// <summary>The same for a capsule that has moved; the old points are its former ends.</summary>
    public void GeneralItemCapsuleHit(Vector3 pos, Vector3 oldpos, Vector3 point0, Vector3 point1, Vector3 oldPoint0, Vector3 oldPoint1, float radius,
        QorBattleController2 owner)
    {
        // Gives the cast both direction and reach: a move from (0,0,0) to (3,0,4) sweeps 5 units.
        var way = pos - oldpos;
        TakeTouched(PhysicsWorld.CapsuleCastAll(oldPoint0, oldPoint1, radius, way, generalHitRaycast, way.Length(),
            Layers.Mask((int)Layer.StageCoin)),
            owner, coins: true);
    }

    /// <summary>Items, but no coins.</summary>
    public void GeneralOtherItemHit(Vector3 pos, Vector3 oldpos, float radius, QorBattleController2 owner) =>
        TakeTouched(SweepBall(pos, oldpos, radius), owner, coins: false);

    static int SweepBall(Vector3 pos, Vector3 oldpos, float radius) => PhysicsWorld.SphereCastAll(
        oldpos, radius, pos - oldpos, generalHitRaycast, Vector3.Distance(pos, oldpos), Layers.Mask((int)Layer.StageCoin));

    static void TakeTouched(int count, QorBattleController2 owner, bool coins)
    {
        // Only the first count entries belong to this cast; zero gives an empty span, and more
        // than the buffer's 256 would make AsSpan throw.
        foreach (ref readonly var hit in generalHitRaycast.AsSpan(0, count))
        {
            // A body without a battle controller is passed over.
            if (QorSkillPoolManager.Instance.GetBattleController(hit.Collider.BodyId) is { } thing)
                Take(thing, owner, coins);
        }
        // Lets go of the colliders, which the static buffer would otherwise keep referenced until
        // a later cast overwrites them.
        Array.Clear(generalHitRaycast, 0, count);
    }

    internal static void Take(QorBattleController2 thing, QorBattleController2? owner, bool coins = true)
    {
        // Without an owner nothing is taken. The checks come before HitManual because it is the
        // step that carries out the pickup.
        if (owner != null && thing.IsSkillHit() && CanTake(thing, owner, coins))
            thing.HitManual(owner);
    }

    /// <summary>
    /// Class and myUnitType must both match. An item also needs its collision and a running owner,
    /// a coin does not; with coins false a coin is refused, while items are judged as before.
    /// </summary>
    static bool CanTake(QorBattleController2 thing, QorBattleController2 owner, bool coins) => thing switch
    {
        QorItemBattleController2 { myUnitType: UnitType.Item } item => !item.isHit && item.IsCollision() && owner.IsRunning(),
        QorCoinBattleController2 { myUnitType: UnitType.Coin } coin => coins && !coin.isHit,
        _ => false,
    };
}
