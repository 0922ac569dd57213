using ITEM_MASTER_STATE = Vantoria.Game.Screens.StagePopups.QorItemMasterNotificationPopUp.ITEM_MASTER_STATE;

namespace Vantoria.Game.Data.Running;

// Decks, and the equipment that the game recommends for a stage.
public partial class QorDynamicStatusManager
{
    internal int OpenDeckNum = 3;
    internal int SelectDeck;
    internal int MaxExtensionDeckNum;
    internal int NeedExtensionDeckNum = 3;
    internal bool CgangeSelectDeck;
    internal bool[] EquipChangeFlg = new bool[10];

    internal bool OpenPartyScene;
    internal int EvolutionWeaponNumByRank;
    internal readonly QorLeaderSkillData LeaderSkill = new();

    // Where the equipment screen starts when a hint leads to it.
    internal ITEM_MASTER_STATE gotoEquipItemMasterState = ITEM_MASTER_STATE.NONE;
    internal ITEM_MASTER_STATE gotoEquipPartyVerification = ITEM_MASTER_STATE.NONE;
    internal int gotoEquipItemMasterDeckIndex;

    internal bool IsEquipRecommend;
    internal bool IsEquipRecommendSkipDeckChange;
    internal bool IsEquipRecommendIntrusionBattleNpc;
    internal QorEquipRecommendController.EquipRecommendState EquipRecommendCurrentState;
    internal int EquipRecommendPrincessAccseNumber;
    internal List<QorEquipRecommendController.EquipRecommendItem> EquipRecommendItemList = [];

    // Kept once a screen has loaded them.
    internal Atlas? SupporterSkillIconAtlas;
    internal Atlas? PrincessSkillIconAtlas;
    internal Atlas? WorldMapCampainButtonAtlas;
    internal Atlas? TreasureChallengeButtonAtlas;
    internal Atlas? WorldMapEventBannerAtlas;
}
