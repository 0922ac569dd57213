using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Achievements;

/// <summary>Shows the progress of achievements. Counts that only the server knows are cached for a while.</summary>
public class QorAchivementStateController : Component
{
    /// <summary>A condition that asks for the level of a member or of a trade is this and its number. Neighbours have numbers above 900.</summary>
    const int MemberLevel = 500, SkillLevel = 700, NeighboursSkill = SkillLevel + 900, Numbers = 100;

    /// <summary>Separator between the progress and the goal, and the text for a completed achievement.</summary>
    const int OfText = 2015031, DoneText = 2018034;

    /// <summary>Seconds after which the server is asked anew.</summary>
    const float Memory = 300;

    readonly Dictionary<int, (long Count, float Time)> NumberOfAchievement = [];

    internal static bool CheckNeedAPIAchievementCategory(Condition condition) => condition is Condition.DefeatRareMonsterTimes
        or Condition.BattleKickTimes or Condition.GetCoinNumber or Condition.GetGoldenBoxNumber or Condition.GetGemBoxNumber
        or Condition.SearchTimes or Condition.CasinoTimes or Condition.GiftsOfMonth or Condition.WinsOfMonth or Condition.ContestsOfMonth
        or Condition.FinishedThings;

    internal void ClearCash() => NumberOfAchievement.Clear();

    /// <summary>The server has just told it.</summary>
    protected void SavedNumberOfAchievement(int aid) => NumberOfAchievement[aid] = (Run.NumberOfAchievement, Time.RealNow);

    protected bool CheckSavedNumberOfAchievement(int aid) =>
        NumberOfAchievement.TryGetValue(aid, out var known) && Time.RealNow - known.Time < Memory;

    /// <param name="per">Progress as a share of the goal.</param>
    internal string AchivementStateCHeck(AchievementListContents achievement, out float per)
    {
        var (done, need) = achievement.isCleared ? (1, 1) : (Count(achievement) ?? 0, Math.Max(NeedOf(achievement), 1));
        per = Math.Min((float)done / need, 1);
        return done < need ? $"{done:N0}{Tables.GetText(OfText)}{need:N0}" : Tables.GetText(DoneText);
    }

    /// <summary>1 for achievements without a count.</summary>
    int NeedOf(AchievementListContents achievement) => Count(achievement) == null ? 1 : achievement.conditionNum1;

    /// <summary>Null for achievements without a count.</summary>
    long? Count(AchievementListContents achievement) => CheckNeedAPIAchievementCategory(achievement.conditionType)
        ? NumberOfAchievement.GetValueOrDefault(achievement.ID).Count
        : KnownCount(achievement.conditionType);

    /// <summary>Null for conditions without a count, and for those that only the server counts.</summary>
    internal static long? KnownCount(Condition condition)
    {
        var achievements = QorQuestAchievementManager.Instance;
        return condition switch
        {
            Condition.PlayerLevel or Condition.UserLevel => User.GetLevel(),
            Condition.ItemGetRecipe => achievements.TotalRecipeGetNum,
            Condition.ItemGetWeapon => achievements.TotalWeaponGetNum,
            Condition.ItemGetAccse => achievements.TotalAccseGetNum,
            Condition.ItemGetDress => achievements.TotalDressGetNum,
            Condition.ItemGetPrincessAccse => achievements.TotalPrincessAccseGetNum,
            Condition.ItemGetHeroWeapon => achievements.TotalHeroWeaponKindGetNum,
            Condition.GetEvolutionSupporter => achievements.TotalEvolutionSupporter,
            Condition.ClaerStageCount => MasteredRanks(),
            Condition.ItemMaxTimes => User.GetAllItemMasterCount(),
            Condition.UpgradeItemTimes =>
                User.InventoryInfoDict.Values.Where(owned => User.GetEquipItemCategory(owned.itemId, out _)).Sum(owned => owned.itemLevel),
            Condition.HelpCallTimes => Run.TotalFriendRequstCount,
            > (Condition)MemberLevel and < (Condition)(MemberLevel + Numbers) and var asked =>
                User.GetItemInfo((int)asked - MemberLevel)?.itemLevel ?? 0,
            (> (Condition)SkillLevel and < (Condition)(SkillLevel + Numbers)
                or > (Condition)NeighboursSkill and < (Condition)(NeighboursSkill + Numbers)) and var asked => User.GetSkillLevel((int)asked - SkillLevel - 1),
            _ => null,
        };
    }

    /// <summary>Counts the mastered ranks in all areas whose stages are open.</summary>
    static int MasteredRanks()
    {
        if (Tables.GetTableData("areadata") is not { } areas)
            return 0;
        return Enumerable.Range(0, areas.GetDataCount()).Sum(row => Enumerable.Range(1, areas.GetIntFromIndex(row, "stage_num"))
            .Select(stage => User.GetStageClearData(areas.GetIntFromIndex(row, "id") * 100 + stage))
            .TakeWhile(known => known is { Open: true }).Sum(known => known!.Mission.Count(missions => missions is [not 0, not 0, not 0, ..])));
    }
}
