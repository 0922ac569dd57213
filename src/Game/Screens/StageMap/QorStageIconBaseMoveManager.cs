namespace Vantoria.Game.Screens.StageMap;

/// <summary>Moves the world map.</summary>
public partial class QorStageIconBaseMoveManager : IsleStrip
{
    public QorStageSelectManager sManager;

    protected override SceneObject Strip => sManager.StageIconBase;

    protected override List<SceneObject> Areas => sManager.StageIconBaseScript.AreaTrans;

    protected override float Size => sManager.StageScale.Transform.LocalScale.X;

    protected override (SceneObject? Left, SceneObject? Right) Cursors => (sManager.cursorLeft, sManager.cursorRight);

    protected override bool IsFree => !sManager.IsResume && !IsLesson
        && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.PopUpPhase == STAGE_PHASE.NONE
        && !QorPopUpManager.Instance.CheckDrawPopUp() && sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP;

    protected override bool IsLesson => sManager.sTutorialManager.IsTutorial;

    /// <summary>A stage on the isle in the middle of the screen. Event stages change their places when others come or go.</summary>
    internal int StageInSight => NowArea >= 0 ? (NowArea + 1) * 100 + 1
        : sManager.StageIconBaseController.GetEventStageIDList().ElementAtOrDefault(-NowArea - 1) is [var stage, ..] ? stage : QorUserData.FirstStage;

    public bool GetMoveStage() => MoveStage;

    protected override void EnableStep()
    {
        base.EnableStep();
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
    }

    public override void UpdateCursorUI()
    {
        if (!IsLesson)
            ShowCursors(sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP && !sManager.IsPlanOpen);
    }

    /// <summary>The recommended stage comes to the middle of the screen, and the party to it.</summary>
    public void MoveOsusumeStage(int ID)
    {
        if (FindIsle(ID) is not { } stage)
            return;
        JumpTo(stage);
        if (stage.Get<QorStageIcon>() is { } icon)
            sManager.sModel.CheckModelPos(icon);
    }

    /// <summary>Its isle is in the middle at once; when it has left, the one at which the party stands.</summary>
    internal void ComeBackToStage(int stage)
    {
        SetSelectAreaID(stage);
        StandStill();
    }

    /// <summary>A step that began ends by itself, so only a routine of this name would be stopped.</summary>
    public void StopWaitMoveStageIconBase() => StopRoutine(nameof(WaitMoveStageIconBase));

    protected override SceneObject? FindIsle(int stage) => sManager.EventStageIcon.GetValueOrDefault(stage.ToString()).Alive();

    protected override void LetDrag(bool state) => sManager.StageDragArea.Alive()?.Get<BoxCollider>()?.Enabled = state;

    protected override void Touched()
    {
        if (sManager.ResultEffectDraw)
            sManager.sBattle.PlayerEndSkill();
    }

    protected override void Leaves() => UpdateTopDataDraw(true);

    protected override void Steps()
    {
        ResetFocusTreasureShip();
        ResetFocusMapleShip();
        UpdateTopDataDraw(NowArea != 0, force: true);
    }

    protected override void Arrived() => UpdateTopDataDraw(NowArea != 0, force: true);
}
