/*
 * Receives the player's taps on the map, from choosing a stage to starting its battle. Several
 * taps come in two forms: one takes the tapped scene object, the other the id or list flag
 * directly, so that code without an icon at hand can make the same choice. The calls named Local
 * answer with a bool where their namesakes return nothing. Ordinary and event stages are named by
 * string ids, while the frontier taps that open a stage take an int. The notices over the map also
 * use this component after a battle, to run the result effect and to choose the planet's stage
 * again.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Turns the choice of a stage, a rank and a helper into a battle.</summary>
public partial class QorStageSelectBattle : Component
{
    /// <summary>
    /// The link goes both ways: the manager offers this component as sBattle. The manager also has
    /// a SelectStageID of its own, which the notices hand on as an int; the field of that name
    /// below is a string and starts empty, so one can't stand in for the other.
    /// </summary>
    public QorStageSelectManager sManager;
    
    /// <summary>A battle start is under way.</summary>
    internal bool SceneMove;
    
    /// <summary>The stage that waits for its check pop-up.</summary>
    internal string SelectStageID = "";
    
    internal bool loadingWarningDialogClose;

    public void TapStageButton(SceneObject icon) => throw new NotImplementedException();

    public void TapStageButton(string id, bool isFirst) => throw new NotImplementedException();

    /// <summary>
    /// Unlike TapStageButton with an id, this one answers with a bool, so its caller can act on the
    /// outcome; the additional isEventRet is left to the caller to state.
    /// </summary>
    public bool TapStageButtonLocal(string id, bool isFirst, bool isEventRet) => throw new NotImplementedException();

    public void TapStageStartButton(SceneObject rank) => throw new NotImplementedException();

    public void TapStageStartButton(string id, bool isRecommend) => throw new NotImplementedException();

    public void EventRetTapStage() => throw new NotImplementedException();

    public void UpdateRankList() => throw new NotImplementedException();

    public QorDynamicStatusManager.BattleType GetEventStageType(int stage) => throw new NotImplementedException();

    public void GetStageStory(int stage) => throw new NotImplementedException();

    public void GetStageStorySpecial(int rank, int stage) => throw new NotImplementedException();

    public bool CheckOpenRank6(int stage) => throw new NotImplementedException();

    public bool CheckOpenRank11(int stage) => throw new NotImplementedException();

    public bool CheckPresenceRank6(int stage) => throw new NotImplementedException();

    public bool CheckPresenceRank11(int stage) => throw new NotImplementedException();

    public void InitValue() => throw new NotImplementedException();

    public void checkRatio() => throw new NotImplementedException();

    public void SetModelPos() => throw new NotImplementedException();

    public void InitSpecialBattleData() => throw new NotImplementedException();

    public bool CheckNeedNPC() => throw new NotImplementedException();

    public bool CheckNeedCoin(int rank) => throw new NotImplementedException();

    public void CheckEventStageIsSecond(int price) => throw new NotImplementedException();

    public void TapFriendButton() => throw new NotImplementedException();

    public void TapKickButton() => throw new NotImplementedException();

    public void TapRetryKickButton() => throw new NotImplementedException();

    public bool CheckDeckStatus() => throw new NotImplementedException();

    public bool CheckPlayerTransWeapon(int job) => throw new NotImplementedException();

    public void CheckDrawItemMasterNoticeBeforeBattle() => throw new NotImplementedException();

    public bool CheckDrawItemMasterNotice(int index) => throw new NotImplementedException();

    public bool CheckDrawStageConnectNotice() => throw new NotImplementedException();

    public void CloseItemMasterNoticegotoBattle() => throw new NotImplementedException();

    public void BattleStartError(CallBackType type) => throw new NotImplementedException();

    public void BattleStartCharaBanError(CallBackType type) => throw new NotImplementedException();

    public void WaitSelectBackerErase() => throw new NotImplementedException();

    public void loadingWarningDialogMessage(CallBackType type) => throw new NotImplementedException();

    public void ExecDisappearSupporterPtn1() => throw new NotImplementedException();

    public void CheckHiddenAchievementClearDialog() => throw new NotImplementedException();

    public void RecycleTreasureShip() => throw new NotImplementedException();

    public void RecycleSpecialRaid() => throw new NotImplementedException();

    /// <summary>
    /// Called for the phase FRONTIER_OPEN_RANK_EFFECT when the manager's ResultEffect is set. It
    /// returns nothing to wait on, so the caller starts OpenFrontierRank directly after it returns.
    /// </summary>
    public void startResultEffect() => throw new NotImplementedException();

    public void PlayerEndSkill() => throw new NotImplementedException();

    public void TapEventStageButton(SceneObject icon) => throw new NotImplementedException();

    public void TapEventStageIDButton(string id, bool isFromList, bool isFirst) => throw new NotImplementedException();

    /// <summary>
    /// The bool is the difference from TapEventStageIDButton, which takes the same three arguments
    /// but tells its caller nothing.
    /// </summary>
    public bool TapEventStageIDButtonLocal(string id, bool isFromList, bool isFirst) => throw new NotImplementedException();

    public bool CheckWeekLimitStage() => throw new NotImplementedException();

    public bool CheckOverTimePlayTimeLimitStage() => throw new NotImplementedException();

    public void ErrorDialogCallBack(CallBackType type) => throw new NotImplementedException();

    public void TapCasinoStageButton(SceneObject icon) => throw new NotImplementedException();

    public void TapCasinoStageButton(bool isFromList) => throw new NotImplementedException();

    public void TapCasinoStageListButton(int stage) => throw new NotImplementedException();

    public void TapMapleShipButton(SceneObject icon) => throw new NotImplementedException();

    public void TapMapleShipButton(string id, bool isFirst, bool checkActive) => throw new NotImplementedException();

    public void SetMapleShipModelPos() => throw new NotImplementedException();

    public void TapFrontierStageButton(int stage) => throw new NotImplementedException();

    /// <summary>
    /// OpenFrontierRank calls this with the stage just fought and reads Run.FrontierOldOpenRank on
    /// the very next line. It therefore counts on the new rank being stored before this call
    /// returns; storing it later, say in a routine, would make the caller save and put back the
    /// wrong value.
    /// </summary>
    public void TapFrontierStageIDButton(int stage) => throw new NotImplementedException();

    public bool FrontierBonusMessage() => throw new NotImplementedException();

    /// <summary>
    /// Null is a valid answer, and OpenFrontierRank treats it like a stage with challenges left:
    /// its pattern matches just an object whose remaining_challenges_num is below 1. With 0 left
    /// the notices go on; with 1 left, or with null, the stage is chosen again.
    /// </summary>
    public QorSSSBonusStageInfoClass? GetBonusInfo() => throw new NotImplementedException();

    public void ChangeBonusText() => throw new NotImplementedException();

    public void ChallengeTextChange() => throw new NotImplementedException();

    public void CheckFrontierStageTutorialDraw(int stage) => throw new NotImplementedException();

    /// <summary>
    /// Gives an int, the type that TapFrontierStageIDButton takes;
    /// TapFrontierStageStartButtonInternal takes a string instead.
    /// </summary>
    public int CreateDefaultFrontierStageID() => throw new NotImplementedException();

    public void SetFrontierModelPos() => throw new NotImplementedException();

    public void TapFrontierStageStartButton(SceneObject rank) => throw new NotImplementedException();

    public void TapFrontierStageStartButtonInternal(string id) => throw new NotImplementedException();

    /// <summary>
    /// The notice queue has a phase of its own for this check, LIMIT_STAGE_CHECK, whose pop-up
    /// OpenNotice opens.
    /// </summary>
    public void DrawLimitStageCheckPopup(string id) => throw new NotImplementedException();

    /// <summary>
    /// Its counterpart in the notice queue is KAKUSEI_MATERIAL_FLOOR_CHECK, kept apart from the
    /// limit check so that each has its own pop-up and its own closing call.
    /// </summary>
    public void DrawKakuseiMaterialFloorCheckPopup(string id) => throw new NotImplementedException();

    public void CloseLimitStageCheckPopup() => throw new NotImplementedException();

    public void CloseKakuseiMaterialFloorCheckPopup() => throw new NotImplementedException();
}
