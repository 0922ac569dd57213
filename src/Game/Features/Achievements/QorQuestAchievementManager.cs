namespace Vantoria.Game.Features.Achievements;

/// <summary>Notices when the player clears an achievement.</summary>
public partial class QorQuestAchievementManager : QorQuestAchievementManagerParamater
{
    static QorQuestAchievementManager? instance;

    public static QorQuestAchievementManager Instance => Objects.Only(ref instance);

    /// <summary>Whether the value clears any.</summary>
    public bool CheckQuestNewClearedByCondition(QuestAchievementCondition pCondition, int pConditionValue, CompareType pCompareType) => false;
}
