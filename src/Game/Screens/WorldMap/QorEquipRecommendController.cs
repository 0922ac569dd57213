namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Recommends equipment for the chosen stage.</summary>
[StillToCome]
public partial class QorEquipRecommendController : Component
{
    /// <summary>Goes on with the stage when nothing is left to recommend.</summary>
    internal Action? FinishAllStateAction;

    public enum EquipRecommendState
    {
        None = -1,
        Start = 0,

        /// <summary>Equipment that makes an enemy drop its box.</summary>
        RecommendItemState = 1,

        /// <summary>Equipment that a battle needs to be entered.</summary>
        IntrusionBattleState = 2,
    }

    public enum CheckMethod
    {
        SINGLE = 0,
        AND = 1,
        OR = 2,
    }

    public void OnTapRankList() { }

    public void ClearAll() { }

    /// <summary>One recommended item, character or party member.</summary>
    public class EquipRecommendItem
    {
        /// <summary>The job of a character or party member.</summary>
        public int ItemID;

        public int ItemCategory;
        public QorItemEquipUpgradeParamater.ITEM_TYPE iTEM_TYPE;
        public int HaveNum;

        /// <summary>The enemy whose drop it serves; 0 for a battle that needs it.</summary>
        public int EnemyId;

        public int CheckMethod;
        public bool IsSupporter;
        public bool IsNpc;
        public bool Enableflg;
        public bool Advflg;

        /// <summary>Shown as an empty icon until the player owns it.</summary>
        public bool Hideflg;

        public bool IsChara;

        /// <summary>False when it needs a job that the player does not have.</summary>
        public bool IsWeaponWithNpc;
    }
}
