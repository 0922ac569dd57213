namespace Vantoria.Game.Battle.Manager;

// Boxes around the units, the screen and the area of the stage.
public partial class QorBattleManager
{
    internal Bounds allEnemyBounds, allPlayerBounds, allSupporterBounds, allCharacterBounds;

    public Bounds GetAllEnemyBoundingBox() => allEnemyBounds;

    public Bounds GetAllPlayerBoundingBox() => allPlayerBounds;

    public Bounds GetAllSupporterBoundingBox() => allSupporterBounds;

    public Bounds GetAllCharacterBoundingBox() => allCharacterBounds;

    public void SetAllCharacterBoundingBox(Bounds b) => allCharacterBounds = b;

    public void calcAllEnemyBoundingBox() => throw new NotImplementedException();

    public void calcAllPlayerBoundingBox() => throw new NotImplementedException();

    public bool calcAllSupporterBoundingBox() => throw new NotImplementedException();

    public Bounds calcAllGimmickBoundingBox(List<QorBattleController2> bcs, int bccount) => throw new NotImplementedException();

    public SceneObject? GetCameraScreenObject() => throw new NotImplementedException();

    public Vector3 ClampScreen(Vector3 pos) => throw new NotImplementedException();

    public bool ContainsScreen(Vector3 pos) => throw new NotImplementedException();

    /// <summary>The area of the stage; null without a stage.</summary>
    public Bounds? GetBoundsStageOut() => throw new NotImplementedException();

    public bool CheckStageOut(Vector3 pos) => CheckStageOut(GetBoundsStageOut(), pos);

    public bool CheckStageOut(Bounds? bounds, Vector3 pos) => throw new NotImplementedException();

    public Vector3 ClampStageOut(Bounds? bounds, Vector3 pos) => throw new NotImplementedException();

    public Vector3 ClampStageOutZ(Vector3 pos) => ClampStageOutZ(GetBoundsStageOut(), pos);

    public Vector3 ClampStageOutZ(Bounds? bounds, Vector3 pos) => throw new NotImplementedException();

    public bool CheckStageNearOut(Vector3 pos, float size) => CheckStageNearOut(GetBoundsStageOut(), pos, size);

    public bool CheckStageNearOut(Bounds? bounds, Vector3 pos, float size) => throw new NotImplementedException();

    public QorStage2? GetStageScr() => nowStageScr;

    public QorWaveStage? GetWaveStageScr() => nowWaveScr;

    public Qor2DCameraController? GetCameraScr() => battleCameraScr;

    public Vector3 UIPointToBattlePoint(Vector3 uiPoint) => throw new NotImplementedException();

    public Vector3 BattlePointToUIPoint(Vector3 battlePoint) => throw new NotImplementedException();

    public void AddColliderHeightPosition(QorPlayerBattleController2 bc) => throw new NotImplementedException();
}
