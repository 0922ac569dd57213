namespace Vantoria.Game.Battle.Manager;

/// <summary>Coins and items that a moving unit touches are its own.</summary>
internal static class Pickups
{
    // Shared buffer: queries run one after another.
    static readonly RayHit[] touched = new RayHit[256];

    /// <summary>All that a ball touches on its way.</summary>
    /// <param name="coins">False: only items.</param>
    public static void TakeOnWay(Vector3 from, Vector3 to, float radius, QorBattleController2 owner, bool coins) => TakeTouched(
        PhysicsWorld.SphereCastAll(from, radius, to - from, touched, Vector3.Distance(to, from), Layers.Mask((int)Layer.StageCoin)), owner, coins);

    /// <summary>All that a capsule touches; the points are its ends before it moved.</summary>
    public static void TakeOnWay(Vector3 point0, Vector3 point1, Vector3 way, float radius, QorBattleController2 owner) => TakeTouched(
        PhysicsWorld.CapsuleCastAll(point0, point1, radius, way, touched, way.Length(), Layers.Mask((int)Layer.StageCoin)), owner, coins: true);

    static void TakeTouched(int count, QorBattleController2 owner, bool coins)
    {
        foreach (ref readonly var hit in touched.AsSpan(0, count))
        {
            if (QorSkillPoolManager.Instance.GetBattleController(hit.Collider.BodyId) is { } thing)
                Take(thing, owner, coins);
        }
        Array.Clear(touched, 0, count);
    }

    public static void Take(QorBattleController2 thing, QorBattleController2? owner, bool coins = true)
    {
        if (owner != null && thing.IsSkillHit() && CanTake(thing, owner, coins))
            thing.HitManual(owner);
    }

    static bool CanTake(QorBattleController2 thing, QorBattleController2 owner, bool coins) => thing switch
    {
        QorItemBattleController2 { myUnitType: UnitType.Item } item => !item.isHit && item.IsCollision() && owner.IsRunning(),
        QorCoinBattleController2 { myUnitType: UnitType.Coin } coin => coins && !coin.isHit,
        _ => false,
    };
}
