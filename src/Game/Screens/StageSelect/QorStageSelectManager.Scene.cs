/*
 * Holds the cameras, buttons, controllers and pop-ups that the rest of the class shows, hides and
 * lays out; there is no logic here. Most fields are nullable, and code such as
 * SetMoveUniversButtonEnable and ChangeScreenRotation passes over a missing object, so a scene
 * without it still runs. StageIconBaseMoveManager is different: StoreMapType and
 * ChangeScreenRotation use it unchecked, so it must be set before either is called. ShipButton
 * groups the parts of one ship button, which ShowShips updates together.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// References to objects of the scene. When a pop-up is missing, its phase is skipped.
/// </summary>
public partial class QorStageSelectManager
{
    /// <summary>
    /// CreationStep deactivates the object of HelpCamera, so whatever needs that camera has to
    /// activate it first.
    /// </summary>
    public Camera? HelpCamera, ViewCamera;
    public SceneObject? CenterTrans;

    /// <summary>
    /// UpdateDragStageState enables its BoxCollider when dragging is asked for and the world map is
    /// drawn. Setting DrawMapType doesn't touch the collider, so the method must be called again
    /// after the map type changes.
    /// </summary>
    public SceneObject? StageDragArea;

    /// <summary>Arrows to the neighbouring areas.</summary>
    public SceneObject? cursorLeft, cursorRight;

    /// <summary>Move the signs of the first area out of sight.</summary>
    public PositionTween? SubjugationRootTween, WorldMapEventBannerTween, LV300BoardRootTween;

    public QorStageIconBaseController StageIconBaseController;
    public QorStageIconBaseMoveManager StageIconBaseMoveManager;

    public QorWorldMapEventBuffIconController? WorldMapEventBuffIconController;
    public QorWorldMapEventBanner? WorldMapEventBanner;
    public QorTickerController? TickerController;
    public QorSubjugationSignboard? SubjugationSignboard;
    public SceneObject? SubjugationRoot;
    public Template? LimitRankingButtonPrefab, LimitRankingURLButtonPrefab;

    /// <summary>
    /// Gets the new layout from ChangeScreenRotation, after GUIType and the stage icons have been
    /// updated.
    /// </summary>
    public QorRankListController? RankListController;

    /// <summary>The groups of a stage.</summary>
    public QorStageSelectList? StageSelectList2;
    public QorFrontierRankList? FrontierRankList;
    public QorAchievementWithStageList? AchievementWithStageList;
    public QorDropItemWithStageList? DropItemWithStageList;
    public QorEventBannerListController? EventBannerListController;

    public QorMenuPanelController? MenuPanelController;
    public MapDock? Dock;
    public SceneObject? MenuButton;
    public QorHelpButton? HelpButtonScript;
    public QorTargetItem? TargetItem;
    /// <summary>
    /// UpdateTicketGuideButton copies the player's option to the visibility of TicketGuideButton,
    /// so a changed option shows at the next call.
    /// </summary>
    public SceneObject? TargetItemRoot, TicketGuideButton, FrontierExchangeButton, LV300Board;
    /// <summary>
    /// UpdateSlotTapState switches this collider and not its object, so the button stays active
    /// while taps are blocked.
    /// </summary>
    public BoxCollider? TicketButton;
    /// <summary>
    /// SetMoveUniversButtonEnable never leaves both active. WORLD_MAP and UNIVERSE give
    /// MoveWorldButton; P_AREA_SELECT gives moveWorld false and goUnivers true, hence
    /// MoveUniversButton.
    /// </summary>
    public SceneObject? MoveWorldButton, MoveUniversButton;
    /// <summary>
    /// White when CheckOpenFrontierLevel passes, otherwise half grey. Without this sprite
    /// SetMoveUniversButtonEnable returns early, and MoveWorldLock and MoveWorldTween keep their
    /// state.
    /// </summary>
    public Sprite? MoveWorldSprite;

    /// <summary>On that button until the player's level opens the way.</summary>
    public SceneObject? MoveWorldLock;

    /// <summary>
    /// Runs while the way is open and is disabled while the lock shows.
    /// </summary>
    public PositionTween? MoveWorldTween;

    /// <summary>Something can be played that comes only once.</summary>
    public SceneObject? EventButtonNoticeObject;

    public SceneObject?[] WorldMapMenuButton = [];
    public QorLvUpAchievementListButton? LvUpAchievementListButton;

    public Sprite? EventButtonCampaignIcon, HelpButtonCampaignIcon;
    public Sprite? SlotNewTicketSprite, SlotCampaignBRSprite, MenuSlotCampaignSprite;
    public SceneObject? SlotButtonNoticeObject, MenuCostOffMark, EquipCostOffMark, MemberCostOffMark;
    public SceneObject?[] MixedEventIcon = [];
    public SceneObject? SearchStatusObject, SearchEventIcon;
    public Label? SearchStatusLabel;

    public GradeBadge? LimitRankingRank;

    public QorSpecialRaidController? SpecialRaidController;
    public QorSearchSupporterController? SearchSupporterController;
    public SceneObject? TreasureButtonRoot, EventTreasureButtonRoot, MapleShipRoot, DreamCircusShipRoot, ShipButtonsOffset;
    /// <summary>
    /// Created here because ShowShips reads the parts without checking the holder. A holder whose
    /// Button or Label is null is left alone.
    /// </summary>
    public ShipButton TreasureShipButton = new(), EventTreasureShipButton = new(), MapleShipButton = new(), DreamCircusShipButton = new();

    /// <summary>Holds those that are in one row.</summary>
    public ShipRow? ShipRow;

    public QorReViewPopUp? ReViewPopUp;
    public QorBonusStageWaitingPopUp? QorBonusStageWaitingPopUp;
    public QorMedalGetPopUp? MedalGetPopUp;
    public QorPurchaseStagePopUp? PurchaseStagePopUp;
    public QorSearchEndPopUp? SearchEndPopUp;
    public QorSlotRedrawRedumePopUp? SlotRedrawRedumePopUp;
    public QorItemMasterNotificationPopUp? ItemMasterNotificationPopUp;
    public QorStageConnectNotificationPopUp? StageConnectNotificationPopUp;
    public QorItemMixedOKPopUp? ItemMixedOKPopUp;
    public QorTargetItemRootPopUp? TargetItemRootPopUp;
    public QorItemRoutePopUp? ItemRoutePopUp;
    public QorGenericMessagePopUp? GenericMessagePopUp;
    public QorAdDisplayPopUp? AdDisplayPopUp;
    public QorTreasureChallengeSystemContoller? TreasureChallengeSystemController;
    public QorTreasureChallengeSystemPopUp? TreasureChallengeSystemPopUp;
    public QorAchievementClearPopUp? AchievementClearPopUp;
    public QorSubjugationInfoPopUp? SubjugationInfoPopUp;
    public QorSubjugationResultPopUp? SubjugationResultPopUp;
    public QorRewardClearPopUp? RewardClearPopUp;
    public QorRewardListPopUp? RewardListPopUp;
    public QorMoveWorldConfirmPopup? MoveWorldConfirmPopup;
    public QorSSSBonusStageCheckPopup? SSSBonusStageCheckPopup;
    public QorFrontierNewStageOpenNotifyPopup? FrontierNewStageOpenNotifyPopup;
    public QorFrontierStageCloseNotifyPopup? FrontierStageCloseNotifyPopup;
    public QorFrontierSweetResultPopup? FrontierSweetResultPopup;

    public QorEquipRecommendController? EquipRecommendController;
    public QorEquipRecommendItemListPopUp? EquipRecommendItemListPopUp;
    public QorEquipRecommendUseConfirmPopUp? EquipRecommendUseConfirmPopUp;
    public QorEquipRecommendDeckConfirmPopUp? EquipRecommendDeckConfirmPopUp;

    public SceneObject? PlanetRoot, PlanetAreaSelectRoot;
    public QorPlanetIconController? PlanetIconController;
    public QorPlanetAreaSelectController? PlanetAreaSelectController;
    public QorPlanetWorldBossController? PlanetWorldBossController;
    public QorPerspectiveRenderingData? PerspectiveRenderingData;

    public Template? RecipeListPrefab;
    internal SceneObject? RecipeList;
    /// <summary>
    /// CreationStep resets this to null, so a new map starts without an explanation object.
    /// </summary>
    internal SceneObject? EventBuffExplanationObject;
    internal QorEventBuffExplanation? EventBuffExplanationScr;

    public SceneObject? ArrowBasePanel;
    public QorTutorialsArrow? ArrowScript;

    /// <summary>A button at the edge that leads to the ships of one kind.</summary>
    public class ShipButton
    {
        /// <summary>All of it, with the number of ships.</summary>
        public SceneObject? Button;

        /// <summary>
        /// Written only while the button is shown: a count of 3 outside a leading tutorial gives
        /// "3", while 0 hides the button and leaves the old text.
        /// </summary>
        public Label? Label;
        /// <summary>
        /// Needs both a shown button and the event flag of that kind of ship.
        /// </summary>
        public SceneObject? EventIcon;
        /// <summary>
        /// Its updateTween follows the visibility of the button, so it stops when the last ship is
        /// gone.
        /// </summary>
        public QorTakaraTweenEvent? Pulse;
    }
}
