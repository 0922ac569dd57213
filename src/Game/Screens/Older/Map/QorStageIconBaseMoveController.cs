using static Vantoria.Game.Screens.Older.Map.QorStageSelectVariable;

namespace Vantoria.Game.Screens.Older.Map;

/// <summary>Moves the isles of the older map, and turns the ranks of a stage from the ordinary ones to the technical ones.</summary>
public partial class QorStageIconBaseMoveController : IsleStrip
{
    public QorStageSelect StageSelect;
    public QorStageSelectUI UIScr;

    /// <summary>Arrows to the neighbouring isles.</summary>
    public SceneObject CursorLeft, CursorRight;

    protected override SceneObject Strip => StageSelect.StageIconBase;

    protected override List<SceneObject> Areas => StageSelect.StageIconBaseScript.AreaTrans;

    protected override float Size => StageSelect.StageScale.Transform.LocalScale.X;

    protected override (SceneObject? Left, SceneObject? Right) Cursors => (CursorLeft, CursorRight);

    protected override bool IsFree =>
        IsMapOpen && StageSelect.StagePhase is PHASE.MOVE_SHIP or PHASE.LEVEL_SELECT or PHASE.SELECT_STAGE or PHASE.SSS_BONUS_CHECK;

    protected override bool IsLesson => false;

    /// <summary>Neither the menu nor anything else lies over the isles.</summary>
    bool IsMapOpen =>
        StageSelect.MenuState == MENU_STATE.CLOSE && StageSelect.HelpState == MENU_STATE.CLOSE && !QorPopUpManager.Instance.CheckDrawPopUp();

    bool IsResting => !MoveStage && !isFlick && IsMapOpen && StageSelect.StagePhase == PHASE.SELECT_STAGE;

    public override void ChangeScreenRotation()
    {
        base.ChangeScreenRotation();
        // The list of ranks stays open.
        isRotationChange = true;
        Ranks.Show(Ranks.Count, Ranks.Page);
        StageSelect.ShowRoads();
    }

    public void TapEventButton()
    {
        if (IsResting)
            StageSelect.changeStageSelectState(PHASE.EVENT_STAGE_LIST);
    }

    /// <summary>Shows the isle of an event, of which several may share one.</summary>
    public void TapEventStageList(int stage)
    {
        if (FindIsle(stage) is { } isle)
            JumpTo(isle);
    }

    internal void GoToArea(int area) => JumpTo(Areas[area - 1]);

    /// <summary>From ship to ship, and from the last one to the first.</summary>
    public void TapTreasureButton()
    {
        if (!IsResting)
            return;
        for (var step = 1; step <= Areas.Count; step++)
        {
            var area = (Math.Max(NowArea, -1) + step) % Areas.Count;
            if (!StageSelect.IsAreaIdTreasureShip(area + 1))
                continue;
            JumpTo(Areas[area]);
            return;
        }
    }

    protected override SceneObject? FindIsle(int stage) => StageSelect.IsleOf(stage);

    protected override void JumpTo(SceneObject isle)
    {
        MoveStage = true;
        base.JumpTo(isle);
    }

    protected override void LetDrag(bool state)
    {
        UIScr.UpdateDragStageState(state);
        UIScr.UpdateMenuButtonState(state && StageSelect.LevelState == MENU_STATE.CLOSE);
    }

    protected override void Touched()
    {
        if (StageSelect.ResultEffectDraw)
            StageSelect.PlayerEndSkill();
    }

    protected override void Leaves()
    {
        if (StageSelect.LevelState == MENU_STATE.OPEN)
            StageSelect.CloseLevelBaseForDrag();
    }
}
