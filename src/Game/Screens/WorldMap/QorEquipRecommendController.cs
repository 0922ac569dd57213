using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>
/// Recommends equipment and members for the chosen stage before the battle is planned: first those that make enemies drop their old boxes, then those
/// with a bonus there. Each question is a phase of the map.
/// </summary>
public class QorEquipRecommendController : Component
{
    public QorStageSelectManager sManager;

    /// <summary>Goes on with the stage when nothing is left to recommend.</summary>
    internal Action? FinishAllStateAction;

    public enum EquipRecommendState
    {
        None = -1,
        Start = 0,

        /// <summary>Equipment that makes an enemy drop its box.</summary>
        RecommendItemState = 1,

        /// <summary>Members and equipment that find more on the stage.</summary>
        IntrusionBattleState = 2,
    }

    public enum CheckMethod
    {
        SINGLE = 0,
        AND = 1,
        OR = 2,
    }

    static QorOptionSettings Options => QorOptionSettings.Instance;

    static bool IsAboutBoxes => Run.EquipRecommendCurrentState == EquipRecommendState.RecommendItemState;

    /// <summary>Something is in use, and something is to be told.</summary>
    static bool HasAdvice => Run.EquipRecommendItemList.Exists(thing => thing.Enableflg) && Run.EquipRecommendItemList.Exists(thing => thing.Advflg);

    /// <summary>A rank has been chosen.</summary>
    public void OnTapRankList()
    {
        ClearAll();
        // Before the first won ordinary stage nothing is recommended.
        var isKnown = Rules.IsEventStage(Run.SelectStageID) || User.GetStageClearData(Run.SelectStageID)?.Clear > 0;
        if (isKnown && User.GetTutorialsList(TutorialsType2.FinishTutorial) && (CheckEquipRecommendItem() || CheckIntrusionBattle()))
            Tell();
        else
            Finish();
    }

    public void ClearAll()
    {
        Run.IsReturnToWorldMap = Run.IsEquipRecommend = Run.IsEquipRecommendSkipDeckChange = Run.IsEquipRecommendIntrusionBattleNpc = false;
        Run.EquipRecommendItemList = [];
        Run.EquipRecommendCurrentState = EquipRecommendState.None;
    }

    /// <summary>The player comes back from the party or the loft.</summary>
    public void ReturnToWorldMap()
    {
        if (IsAboutBoxes && CheckIntrusionBattle() && HasAdvice)
            Ask(STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE);
        else
            Finish();
    }

    /// <summary>Called when the player has seen the list. Recommended equipment that is owned but not worn is offered.</summary>
    internal void OfferUse()
    {
        var (advised, state) = (Run.EquipRecommendItemList, Run.EquipRecommendCurrentState);
        if ((IsAboutBoxes ? Options.GetEquipRecommendItemDropNotice() : Options.GetEquipRecommendIntrusionBattleItemNotice())
            && StageAdvice.CheckHave(advised, state) && StageAdvice.CheckNotEquip(advised, state, User.GetDeckInfo(Run.SelectDeck - 1)))
            Ask(STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        else
            GoOn();
    }

    /// <summary>Nothing more about this: the next advice, or the battle.</summary>
    internal void GoOn()
    {
        if (IsAboutBoxes && CheckIntrusionBattle())
            Tell();
        else
            Finish();
    }

    internal void Ask(STAGE_PHASE question)
    {
        sManager.HideBackButton();
        sManager.sController.ChangeStagePhase(question, question);
    }

    void Tell()
    {
        if (!HasAdvice)
            Finish();
        else if (IsAboutBoxes ? Options.GetEquipRecommendItemListNotice() : Options.GetEquipRecommendIntrusionBattleNotice())
            Ask(IsAboutBoxes ? STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST : STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE);
        else
            OfferUse();
    }

    void Finish() => FinishAllStateAction?.Invoke();

    bool CheckEquipRecommendItem() => Take(StageAdvice.ForBoxes(Run.SelectStageID, Run.SelectStageLV), EquipRecommendState.RecommendItemState);

    bool CheckIntrusionBattle() => Take(StageAdvice.ForIntruders(Run.SelectStageID), EquipRecommendState.IntrusionBattleState);

    static bool Take(List<EquipRecommendItem> advised, EquipRecommendState state)
    {
        Run.EquipRecommendItemList = advised;
        Run.IsEquipRecommendIntrusionBattleNpc = advised.Exists(thing => thing.IsNpc);
        if (advised.Count == 0)
            return false;
        (Run.IsEquipRecommend, Run.EquipRecommendCurrentState) = (true, state);
        return true;
    }

    /// <summary>One recommended thing, trade or party member.</summary>
    public class EquipRecommendItem
    {
        /// <summary>The job of a trade or party member.</summary>
        public int ItemID;

        /// <summary>The same for all dresses, and for all goods; for a trade or party member the job.</summary>
        public int ItemCategory;

        public ITEM_TYPE iTEM_TYPE;

        /// <summary>The enemy whose drop depends on it; 0 for a bonus on the stage.</summary>
        public int EnemyId;

        public CheckMethod CheckMethod;
        public bool IsSupporter;
        public bool IsNpc;
        public bool Enableflg;
        public bool Advflg;

        /// <summary>Hidden until the player owns it.</summary>
        public bool Hideflg;

        /// <summary>Any weapon of the trade.</summary>
        public bool IsChara;

        /// <summary>Weapons of one trade, by the number of their job.</summary>
        const int WeaponsOfJob = 10_000;

        /// <summary>The last trade that comes with a companion.</summary>
        const int LastCompanion = 89;

        public int HaveNum => IsChara
            ? User.InventoryInfoDict.Values.Where(owned => owned.itemId / WeaponsOfJob == ItemID).Sum(owned => owned.itemNum)
            : Owned(ItemID);

        /// <summary>False when it needs a job that the player does not have.</summary>
        public bool IsWeaponWithNpc => ItemCategory is < 1 or > LastCompanion || Owned(ItemCategory) > 0;

        internal bool IsUsable => HaveNum > 0 && IsWeaponWithNpc;

        static int Owned(int item) => User.GetItemInfo(item)?.itemNum ?? 0;
    }
}
