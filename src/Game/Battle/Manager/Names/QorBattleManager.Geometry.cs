namespace Vantoria.Game.Battle.Manager;

// The visible area, and the stage's edges.
public partial class QorBattleManager
{
    /// <summary>Distance behind the stage's edge at which a unit is lost.</summary>
    const float StageMargin = 5;

    public SceneObject? GetCameraScreenObject() => nowStageScr.Alive()?.cameraScreenObject;

    public Vector3 ClampScreen(Vector3 pos) => battleCameraScr.Alive()?.ClampScreen(pos) ?? pos;

    /// <summary>
    /// The picture of a skill stands still and shows less than its field has: whoever steps out somewhere is to be seen there. In a battle the
    /// picture follows, and nothing changes.
    /// </summary>
    internal Vector3 ClampPicture(Vector3 place)
    {
        const float margin = 0.1f, highest = 0.45f;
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

    public bool CheckStageNearOut(Bounds? bounds, Vector3 pos, float size) =>
        bounds is { } stage && (pos.Z < stage.Min.Z - size || pos.Z > stage.Max.Z + size || pos.Y < stage.Min.Y - size);

    public Vector3 ClampStageOut(Bounds? bounds, Vector3 pos) =>
        bounds is { } stage ? ClampStageOutZ(bounds, pos) with { Y = MathF.Max(pos.Y, stage.Min.Y) } : pos;

    public Vector3 ClampStageOutZ(Vector3 pos) => ClampStageOutZ(GetBoundsStageOut(), pos);

    public Vector3 ClampStageOutZ(Bounds? bounds, Vector3 pos) =>
        bounds is { } stage ? pos with { Z = Math.Clamp(pos.Z, stage.Min.Z, stage.Max.Z) } : pos;

    public Qor2DCameraController? GetCameraScr() => battleCameraScr;

    public Vector3 UIPointToBattlePoint(Vector3 uiPoint) => Between(QorSceneManager.Instance.Alive()?.UICamera, mainBattleCamera, uiPoint);

    public Vector3 BattlePointToUIPoint(Vector3 battlePoint) => Between(mainBattleCamera, QorSceneManager.Instance.Alive()?.UICamera, battlePoint);

    /// <summary>Lifts a unit that is higher than usual, so that it stands on the ground.</summary>
    internal void AddColliderHeightPosition(QorPlayerBattleController2? bc)
    {
        const float usualHeight = 0.7f;
        if (bc == null)
            return;
        var lift = (bc.colliderHeight - usualHeight) * (bc.mySkillManager.Alive()?.GetModelScale() ?? 1);
        bc.Transform.Position += new Vector3(0, MathF.Max(lift, 0), 0);
    }

    static Vector3 Between(Camera? from, Camera? to, Vector3 point) =>
        from == null || to == null ? default : to.ViewportToWorld(from.WorldToViewport(point));
}
