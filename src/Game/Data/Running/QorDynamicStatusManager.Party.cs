/*
 * Holds the deck numbers and the progress of an equipment recommendation as plain shared fields;
 * ClearAllData calls ClearParty here when another player comes.
 */
namespace Vantoria.Game.Data.Running;

// Decks, and the equipment that the game recommends for a stage.
public partial class QorDynamicStatusManager
{
    internal int OpenDeckNum = 3;
    internal int SelectDeck;
    internal int MaxExtensionDeckNum;
    internal int NeedExtensionDeckNum = 3;

    internal bool OpenPartyScene;
    internal int EvolutionWeaponNumByRank;
    internal readonly QorLeaderSkillData LeaderSkill = new();

    internal bool IsEquipRecommend;
    internal bool IsEquipRecommendSkipDeckChange;
    internal bool IsEquipRecommendIntrusionBattleNpc;
    internal QorEquipRecommendController.EquipRecommendState EquipRecommendCurrentState;
    internal List<QorEquipRecommendController.EquipRecommendItem> EquipRecommendItemList = [];

    // Kept once a screen has loaded them.
    internal Atlas? SupporterSkillIconAtlas;
    internal Atlas? PrincessSkillIconAtlas;

    /// <summary>
    /// Resets the open-scene flag and the recommendation only: deck numbers, LeaderSkill and the
    /// loaded atlases keep their values.
    /// </summary>
    void ClearParty()
    {
        OpenPartyScene = IsEquipRecommend = IsEquipRecommendSkipDeckChange = IsEquipRecommendIntrusionBattleNpc = false;
        EquipRecommendCurrentState = QorEquipRecommendController.EquipRecommendState.Start;
        // Emptied in place, so code that still holds this list sees it empty too.
        EquipRecommendItemList.Clear();
    }
}
