namespace Vantoria.Game.Data.Player;

// The player's progress, and screens already seen.
public partial class QorUserData
{
    /// <summary>Stage records by stage id in decimal; created when a slot is loaded.</summary>
    internal Dictionary<string, StageStatusStr>? StageDataList;

    internal const int FirstStage = 101;

    /// <summary>Look of the princess when no other was chosen.</summary>
    internal const int PlainDress = 980950;

    internal int SelectStageID = FirstStage;
    internal string LastSelectCasino = "";

    // By area. Read when first asked for, so they must not outlive their slot.
    internal Dictionary<int, int> MVPBossUID = [];
    internal Dictionary<int, int> MVPBossPosition = [];
    internal Dictionary<int, int> MVPBossEffect = [];
    internal Dictionary<int, int> TreasureShipPosition = [];

    /// <summary>Areas, event stages and planets entered at least once.</summary>
    internal List<int> ChallengedStageIDList = [];

    internal int LimitStageUsedTime;
    internal int LimitSTagePenaltyTime;

    /// <summary>The planets visited in each open galaxy.</summary>
    internal Dictionary<int, List<int>> LoginedPlanetDic = [];

    /// <summary>Bit mask of the tapped ranks by stage id in decimal.</summary>
    internal JsonTable TapRankofTheStageList = [];

    /// <summary>Bit n is set when the tutorial n of <see cref="TutorialsType2"/> is finished.</summary>
    internal long TutorialsList;

    internal int TutorialsBonusEffect;
    internal int FirstPlayEffect;

    internal List<int> ClearAchievementList = [];
    internal List<int> CheckNewAchievementList = [];

    /// <summary>Items equipped at least once: the others are marked as new.</summary>
    internal List<int> EquipItemIDList = [];

    // Jobs whose transmigration was already shown.
    internal List<int> PlayerTransmigrationEffectList = [];
    internal List<int> MemberTransmigrationEffectList = [];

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
