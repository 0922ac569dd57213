/*
 * Builds boxes in the Y/Z plane around the living enemies, the party and the supporters, and joins
 * them into one for everybody. Each look starts with an empty PlaneBox, lets every unit that
 * counts widen it by a square, and stores the result. The looks at enemies and party both end in
 * Join, which looks at the supporters afresh. An empty party box falls back on the enemies' box,
 * so look at the enemies first when both sides have changed.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>Boxes around the sides of a battle, for the camera. They are as old as the last look at the units.</summary>
internal sealed class SideBoxes(BattleField field)
{
    const float EnemyAreaReach = 5, PlayerReach = 3, SupporterReach = 4;
    const float SmallestGimmickReach = 3;

    public Bounds Enemies { get; set; }

    public Bounds Party { get; private set; }

    public Bounds Supporters { get; private set; }

    public Bounds Everybody { get; set; }

    public void LookAtEnemies()
    {
        var box = new PlaneBox();
        foreach (var unit in field.Enemies)
        {
            if (unit.Alive() is not { } enemy || !enemy.IsActive() || enemy.IsDead())
                continue;
            enemy.GetTargetPointAndCameraRadius(out var point, out var radius);
            box.Include(point, radius);
        }
        // Only when no enemy counts does the stage's enemy area stand in for them.
        if (box.IsEmpty && field.Stage.Alive()?.enemyAreaObject.Alive() is { } area)
            box.Include(area.Transform.Position, EnemyAreaReach);
        Enemies = box.Bounds;
        Join();
    }

    public void LookAtParty()
    {
        var box = new PlaneBox();
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is QorPlayerBattleController2 player && player.IsField())
                box.Include(player.Transform.Position, PlayerReach);
        }
        // While there is an order, the shooter counts even if IsField is false for it.
        if (field.HasOrder && field.Shooter.Alive() is { } called)
            box.Include(called.Transform.Position, PlayerReach);
        Party = box.IsEmpty ? Enemies : box.Bounds;
        Join();
    }

    /// <summary>False without a supporter that stands; the box stays as it was.</summary>
    public bool LookAtSupporters()
    {
        var box = new PlaneBox();
        foreach (var unit in field.Supporters)
        {
            if (unit.Alive() is { } supporter && supporter.IsRunning())
                box.Include(supporter.Transform.Position, SupporterReach);
        }
        if (box.IsEmpty)
            return false;
        Supporters = box.Bounds;
        return true;
    }

    public Bounds EverybodyWith(List<QorBattleController2> gimmicks)
    {
        var box = new PlaneBox();
        foreach (var unit in gimmicks)
        {
            if (unit.Alive() is not { } gimmick)
                continue;
            gimmick.GetTargetPointAndRadius(out var point, out var radius);
            // A radius of 1 counts as 3, while one of 5 stays 5.
            box.Include(point, MathF.Max(radius, SmallestGimmickReach));
        }
        return Joined(box.Bounds, Everybody);
    }

    void Join()
    {
        Everybody = Joined(Party, Enemies);
        // When no supporter runs, Supporters keeps its old box, but that box is left out of
        // Everybody.
        if (LookAtSupporters())
            Everybody = Joined(Everybody, Supporters);
    }

    static Bounds Joined(Bounds a, Bounds b)
    {
        a.Include(b);
        return a;
    }

    /// <summary>A box in the plane of the battle that grows by squares.</summary>
    struct PlaneBox()
    {
        const float Far = 10000;

        Vector2 min = new(Far), max = new(-Far);

        /// <summary>
        /// The corners start crossed, at 10000 and -10000, so the first Include replaces both. A
        /// point at Y 2, Z 4 with reach 3 gives corners (-1, 1) and (5, 7), thus centre (2, 4) and
        /// half sizes of 3.
        /// </summary>
        public readonly bool IsEmpty => min.X > max.X;

        public readonly Bounds Bounds => new(new(0, (min.X + max.X) / 2, (min.Y + max.Y) / 2), new(0, (max.X - min.X) / 2, (max.Y - min.Y) / 2));

        public void Include(Vector3 point, float reach)
        {
            var inPlane = new Vector2(point.Y, point.Z);
            min = Vector2.Min(min, inPlane - new Vector2(reach));
            max = Vector2.Max(max, inPlane + new Vector2(reach));
        }
    }
}
