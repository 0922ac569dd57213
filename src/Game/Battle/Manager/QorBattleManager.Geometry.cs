/*
 * Keeps boxes around enemies, players and supporters in shared fields, and tests or moves places
 * against the camera's picture and the stage's edges. The battle lies in the plane X = 0, with Z
 * along the stage and Y as height, so PlaneBox measures just Y and Z. The box calculations lean on
 * each other's stored results: enemies are joined with the last player box, and an empty party
 * falls back on the last enemy box. Without a camera or a stage collider the checks refuse nothing
 * and the clamps return the place as it came.
 */
namespace Vantoria.Game.Battle.Manager;

// Bounding boxes around units for the camera, the visible area, and the stage's edges.
public partial class QorBattleManager
{
    /// <summary>Distance behind the stage's edge at which a unit is lost.</summary>
    const float StageMargin = 5;

    /// <summary>
    /// Half the side of the square that a unit adds to its box: a player at Z 10 with reach 3
    /// covers Z 7 to 13.
    /// </summary>
    const float EnemyAreaReach = 5, PlayerReach = 3, SupporterReach = 4;
    const float SmallestGimmickReach = 3;

    internal Bounds allEnemyBounds, allPlayerBounds, allSupporterBounds, allCharacterBounds;

    public Bounds GetAllEnemyBoundingBox() => allEnemyBounds;

    public void SetAllCharacterBoundingBox(Bounds b) => allCharacterBounds = b;

    /// <summary>Called in every second frame.</summary>
    public void calcAllEnemyBoundingBox()
    {
        var box = new PlaneBox();
        foreach (var unit in enemyUnits)
        {
            // The dead and the inactive are left out, so the box shrinks to the enemies that still
            // fight.
            if (unit.Alive() is not { } enemy || !enemy.IsActive() || enemy.IsDead())
                continue;
            enemy.GetTargetPointAndCameraRadius(out var point, out var radius);
            box.Include(point, radius);
        }
        // With no enemy to frame, the stage's enemy area stands in for them, if the stage has one.
        if (box.IsEmpty && nowStageScr.Alive()?.enemyAreaObject.Alive() is { } area)
            box.Include(area.Transform.Position, EnemyAreaReach);
        allEnemyBounds = box.Bounds;
        // Uses the player box as it was last stored. Supporters are not joined here but in
        // calcAllPlayerBoundingBox.
        allCharacterBounds = Joined(allEnemyBounds, allPlayerBounds);
    }

    /// <inheritdoc cref="calcAllEnemyBoundingBox"/>
    public void calcAllPlayerBoundingBox()
    {
        var box = new PlaneBox();
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 player && player.IsField())
                box.Include(player.Transform.Position, PlayerReach);
        }
        // The called unit is framed even if it is not in playerUnits or its IsField is false.
        if (IsPrincessOrder && nowShotPlayer.Alive() is { } called)
            box.Include(called.Transform.Position, PlayerReach);
        // An empty party takes the enemy box, so the join below adds nothing to it.
        allPlayerBounds = box.IsEmpty ? allEnemyBounds : box.Bounds;
        allCharacterBounds = Joined(allPlayerBounds, allEnemyBounds);
        // The call also renews allSupporterBounds. After false that field still holds an older
        // box, which must not be joined.
        if (calcAllSupporterBoundingBox())
            allCharacterBounds = Joined(allCharacterBounds, allSupporterBounds);
    }

    /// <summary>False without a supporter that stands; the box stays as it was.</summary>
    public bool calcAllSupporterBoundingBox()
    {
        var box = new PlaneBox();
        foreach (var unit in supporterUnits)
        {
            if (unit.Alive() is { } supporter && supporter.IsRunning())
                box.Include(supporter.Transform.Position, SupporterReach);
        }
        if (box.IsEmpty)
            return false;
        allSupporterBounds = box.Bounds;
        return true;
    }

    /// <summary>
    /// Reads the first bccount entries, so bccount must not exceed the length of the list.
    /// </summary>
    Bounds calcAllGimmickBoundingBox(List<QorBattleController2> bcs, int bccount)
    {
        var box = new PlaneBox();
        for (var i = 0; i < bccount; i++)
        {
            if (bcs[i].Alive() is not { } gimmick)
                continue;
            gimmick.GetTargetPointAndRadius(out var point, out var radius);
            box.Include(point, MathF.Max(radius, SmallestGimmickReach));
        }
        return box.Bounds;
    }

    public SceneObject? GetCameraScreenObject() => nowStageScr.Alive()?.cameraScreenObject;

    public Vector3 ClampScreen(Vector3 pos) => battleCameraScr.Alive()?.ClampScreen(pos) ?? pos;

    /// <summary>
    /// The picture of a skill stands still and shows less than its field has: whoever steps out somewhere is to be seen there. In a battle the
    /// picture follows, and nothing changes.
    /// </summary>
    internal Vector3 ClampPicture(Vector3 place)
    {
        const float margin = 0.1f, highest = 0.45f;
        // The viewport runs from 0 to 1, so a place seen at (1.2, 0.6) is moved to (0.9, 0.45).
        // There is no lower limit for the height, and X = 0 puts the result back into the plane of
        // the battle.
        if (!IsSkillPreView() || battleCameraScr.Alive()?.GetCamera().Alive() is not { } picture)
            return place;
        var seen = picture.WorldToViewport(place);
        return picture.ViewportToWorld(seen with { X = Math.Clamp(seen.X, margin, 1 - margin), Y = Math.Min(seen.Y, highest) }) with { X = 0 };
    }

    public bool ContainsScreen(Vector3 pos) => battleCameraScr.Alive()?.ContainsScreen(pos) ?? true;

    /// <summary>Null without a stage.</summary>
    public Bounds? GetBoundsStageOut() => GetCameraScreenObject().Alive()?.Get<Collider>()?.Bounds;

    public bool CheckStageOut(Vector3 pos) => CheckStageOut(GetBoundsStageOut(), pos);

    /// <summary>Nothing is too high.</summary>
    public bool CheckStageOut(Bounds? bounds, Vector3 pos) => CheckStageNearOut(bounds, pos, StageMargin);

    public bool CheckStageNearOut(Vector3 pos, float size) => CheckStageNearOut(GetBoundsStageOut(), pos, size);

    /// <summary>
    /// With a stage from Z -20 to 20 and a size of 5, Z 25 is still inside and 25.1 is out. Null
    /// bounds count as inside.
    /// </summary>
    public bool CheckStageNearOut(Bounds? bounds, Vector3 pos, float size) =>
        bounds is { } stage && (pos.Z < stage.Min.Z - size || pos.Z > stage.Max.Z + size || pos.Y < stage.Min.Y - size);

    /// <summary>
    /// Y is raised to the stage's lower edge but has no upper limit, in keeping with CheckStageOut.
    /// </summary>
    public Vector3 ClampStageOut(Bounds? bounds, Vector3 pos) =>
        bounds is { } stage ? ClampStageOutZ(bounds, pos) with { Y = MathF.Max(pos.Y, stage.Min.Y) } : pos;

    public Vector3 ClampStageOutZ(Vector3 pos) => ClampStageOutZ(GetBoundsStageOut(), pos);

    public Vector3 ClampStageOutZ(Bounds? bounds, Vector3 pos) =>
        bounds is { } stage ? pos with { Z = Math.Clamp(pos.Z, stage.Min.Z, stage.Max.Z) } : pos;

    public QorWaveStage? GetWaveStageScr() => nowWaveScr;

    public Qor2DCameraController? GetCameraScr() => battleCameraScr;

    public Vector3 UIPointToBattlePoint(Vector3 uiPoint) => Between(QorSceneManager.Instance.Alive()?.UICamera, mainBattleCamera, uiPoint);

    public Vector3 BattlePointToUIPoint(Vector3 battlePoint) => Between(mainBattleCamera, QorSceneManager.Instance.Alive()?.UICamera, battlePoint);

    /// <summary>Lifts a unit that is higher than usual, so that it stands on the ground.</summary>
    internal void AddColliderHeightPosition(QorPlayerBattleController2? bc)
    {
        // A height of 1.2 at scale 1 lifts the unit by 0.5; one of 0.5 would give -0.2 and leaves
        // it where it is. Each call adds the lift again.
        const float usualHeight = 0.7f;
        if (bc == null)
            return;
        var lift = (bc.colliderHeight - usualHeight) * (bc.mySkillManager.Alive()?.GetModelScale() ?? 1);
        bc.Transform.Position += new Vector3(0, MathF.Max(lift, 0), 0);
    }

    /// <summary>
    /// Keeps the place's position within the picture while changing cameras. If either camera is
    /// null the result is the zero vector, not the given point.
    /// </summary>
    static Vector3 Between(Camera? from, Camera? to, Vector3 point) =>
        from == null || to == null ? default : to.ViewportToWorld(from.WorldToViewport(point));

    static Bounds Joined(Bounds a, Bounds b)
    {
        a.Include(b);
        return a;
    }

    /// <summary>A box in the plane of the battle that grows by squares.</summary>
    struct PlaneBox()
    {
        const float Far = 10000;

        /// <summary>
        /// Starts inverted, so the first Include replaces both corners and IsEmpty can tell that
        /// nothing was added.
        /// </summary>
        Vector2 min = new(Far), max = new(-Far);

        public readonly bool IsEmpty => min.X > max.X;

        /// <summary>
        /// An X of the corners is a height and a Y is a place along Z. Corners (-1, 7) and (5, 13)
        /// give the centre (0, 2, 10) and half sizes (0, 3, 3); an empty box gives half sizes of
        /// -10000.
        /// </summary>
        public readonly Bounds Bounds => new(new(0, (min.X + max.X) / 2, (min.Y + max.Y) / 2), new(0, (max.X - min.X) / 2, (max.Y - min.Y) / 2));

        public void Include(Vector3 point, float reach)
        {
            var inPlane = new Vector2(point.Y, point.Z);
            min = Vector2.Min(min, inPlane - new Vector2(reach));
            max = Vector2.Max(max, inPlane + new Vector2(reach));
        }
    }
}
