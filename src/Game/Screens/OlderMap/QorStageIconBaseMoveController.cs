namespace Vantoria.Game.Screens.OlderMap;

/// <summary>Moves the isles of the older map: they follow the finger and come to rest with one of them in the middle.</summary>
public class QorStageIconBaseMoveController : Component
{
    public QorStageSelect StageSelect;
    public QorStageSelectUI UIScr;

    /// <summary>To the neighbouring isles.</summary>
    public SceneObject CursorLeft, CursorRight;

    /// <summary>The ranks of a stage, in landscape and in portrait, and what moves them.</summary>
    public SceneObject[] LevelBaseList = [];
    public PositionTween[] LevelBaseTween = [];

    /// <summary>Where the ranks can be dragged.</summary>
    public BoxCollider[] DragObject = [];

    public Label RankTitleLabel;
    public Sprite RankTitleBG;

    internal QorStageIconBase StageIconBase;
    internal PositionTween IconBaseTween;

    /// <summary>A press on the map is being followed.</summary>
    internal bool TapScreen;

    internal bool isFlick;

    /// <summary>The isles move, to an event or at all.</summary>
    internal bool MoveEventStage, MoveStage;

    internal Vector3 MovePos;
    internal int SelectArea, NowArea, MaxArea, MinArea;

    /// <summary>The device was turned: the ranks stay where they are.</summary>
    internal bool isRotationChange;

    internal BATTLE_TYPE BattleType;

    /// <summary>Which ranks are seen.</summary>
    public enum BATTLE_TYPE
    {
        NORMAL = 0,
        SURVIVAL = 1,
    }

    public enum LEVEL_BASE_MOVE_TYPE
    {
        None = 0,
        Move = 1,
        Wait = 2,
    }

    public void SetAreaGUI(QorStageIconBase icons, PositionTween tween) => throw new NotImplementedException();

    public void ReSetEventGUI() => throw new NotImplementedException();

    public void SetEventGUI(Dictionary<int, SceneObject> icons, List<int> ids, int areas) => throw new NotImplementedException();

    public void UpdateCursorUI() => throw new NotImplementedException();

    public void ChangeScreenRotation() => throw new NotImplementedException();

    public void PressScreen() => throw new NotImplementedException();

    public void TapHitArea() => throw new NotImplementedException();

    public void MoveStageIcon() => throw new NotImplementedException();

    public void TapEventButton() => throw new NotImplementedException();

    public void TapTreasureButton() => throw new NotImplementedException();

    public void TapEventStageList(int stage) => throw new NotImplementedException();

    public void ResetLevelBasePosition() => throw new NotImplementedException();

    public void MoveLevelBasePosition() => throw new NotImplementedException();

    public void EfffectMoveLevelBasePosition() => throw new NotImplementedException();

    public void UpdateRankTitleLabel(bool isNormal) => throw new NotImplementedException();

    public void UpdateLevelBaseListState(bool state) => throw new NotImplementedException();

    public bool StageSelectStateCheck() => throw new NotImplementedException();
}
