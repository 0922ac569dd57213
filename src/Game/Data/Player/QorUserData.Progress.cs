namespace Vantoria.Game.Data.Player;

// The player's progress, and screens already seen.
public partial class QorUserData
{
    /// <summary>Stage records by stage id in decimal; created when a slot is loaded.</summary>
    internal Dictionary<string, StageStatusStr>? StageDataList;

    internal const int FirstStage = 101;

    /// <summary>Look of the princess when no other was chosen.</summary>
    internal const int PlainDress = 980950;

    internal int SelectStageID { get; private protected set; } = FirstStage;
    private protected string LastSelectCasino = "";

    // By area. Read when first asked for, so they must not outlive their slot.
    private protected Dictionary<int, int> MVPBossUID = [];
    private protected Dictionary<int, int> MVPBossPosition = [];
    private protected Dictionary<int, int> MVPBossEffect = [];
    private protected Dictionary<int, int> TreasureShipPosition = [];

    /// <summary>Areas, event stages and planets entered at least once.</summary>
    internal List<int> ChallengedStageIDList { get; private protected set; } = [];

    internal int LimitStageUsedTime { get; private protected set; }
    private protected int LimitSTagePenaltyTime;

    /// <summary>The planets visited in each open galaxy.</summary>
    private protected Dictionary<int, List<int>> LoginedPlanetDic = [];

    /// <summary>Bit mask of the tapped ranks by stage id in decimal.</summary>
    internal JsonTable TapRankofTheStageList { get; private protected set; } = [];

    /// <summary>Bit n is set when the tutorial n of <see cref="TutorialsType2"/> is finished.</summary>
    private protected long TutorialsList;

    private protected int TutorialsBonusEffect;
    private protected int FirstPlayEffect;

    private protected List<int> ClearAchievementList = [];
    private protected List<int> CheckNewAchievementList = [];

    /// <summary>Items equipped at least once: the others are marked as new.</summary>
    private protected List<int> EquipItemIDList = [];

    // Jobs whose transmigration was already shown.
    private protected List<int> PlayerTransmigrationEffectList = [];
    private protected List<int> MemberTransmigrationEffectList = [];

    private protected void ForgetProgress()
    {
        StageDataList?.Clear();
        SelectStageID = FirstStage;
        TutorialsList = 0;
        FirstPlayEffect = TutorialsBonusEffect = GetQuestID = PreReviewed = LastNewsID = 0;
        ReadInfoID = [];
        DeleateInfoID = [];
        ClearAchievementList = [];
    }

    private protected void ForgetValuesReadOnDemand()
    {
        FriendCode = 0;
        MVPBossUID.Clear();
        MVPBossPosition.Clear();
        MVPBossEffect.Clear();
        TreasureShipPosition.Clear();
    }
}
