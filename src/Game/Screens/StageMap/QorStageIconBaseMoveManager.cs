namespace Vantoria.Game.Screens.StageMap;

/// <summary>Moves the world map from area to area, as the player drags it, flicks it or taps an arrow.</summary>
public partial class QorStageIconBaseMoveManager : Component
{
    public QorStageSelectManager sManager;

    /// <summary>The strip moves under a press, a flick or a jump to a ship: taps on stages do nothing.</summary>
    internal bool MoveStage;

    /// <summary>The area on screen, from 0; negative ones are places of event stages.</summary>
    public int NowArea { get; set; }

    public bool GetMoveStage() => MoveStage;

    public void SetAreaGUI() => throw new NotImplementedException();

    public void SetEventGUI(Dictionary<string, SceneObject?> table, int EventStageCnt) => throw new NotImplementedException();

    public void ReSetEventGUI() => throw new NotImplementedException();

    public void AdjustCursor() => throw new NotImplementedException();

    public void ChangeScreenRotation() => throw new NotImplementedException();

    public void SetSelectAreaID(int stageID) => throw new NotImplementedException();

    public void UpdateCursorUI() => throw new NotImplementedException();

    public void PressScreen() => throw new NotImplementedException();

    public void TapHitArea() => throw new NotImplementedException();

    public void ClearMoveStageIcon() => throw new NotImplementedException();

    public void ResetFocusTreasureShip() => throw new NotImplementedException();

    public void ResetFocusMapleShip() => throw new NotImplementedException();

    public void StopWaitMoveStageIconBase() => throw new NotImplementedException();

    public void StopWaitDisableEventBuffExplanation() => throw new NotImplementedException();

    public void UpdateTopDataDraw(bool state) => throw new NotImplementedException();

    public void UpdateSubjugationRootDraw(bool state, bool force) => throw new NotImplementedException();

    public void UpdateWorldMapEventBannerDraw(bool state, bool force) => throw new NotImplementedException();

    public void UpdateArea1AchievementAndDropListButtonDraw(bool state, bool force) => throw new NotImplementedException();

    public void UpdateLV300ExpBonusDraw(bool state, bool force) => throw new NotImplementedException();
}
