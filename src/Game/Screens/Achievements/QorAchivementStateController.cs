using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Achievements;

/// <summary>Tells how much of an achievement is done. What only the server counts, it remembers for a while.</summary>
public class QorAchivementStateController : Component
{
    /// <summary>A condition that asks for the level of a member or of a trade is this and its number.</summary>
    const int MemberLevel = 500, SkillLevel = 700, Numbers = 100;

    /// <summary>Between what is done and what is asked for, and in place of both.</summary>
    const int OfText = 2015031, DoneText = 2018034;

    /// <summary>Seconds after which the server is asked anew.</summary>
    const float Memory = 300;

    readonly Dictionary<int, (long Count, float Time)> NumberOfAchievement = [];

    internal static bool CheckNeedAPIAchievementCategory(Condition condition) => condition is Condition.DefeatRareMonsterTimes
        or Condition.BattleKickTimes or Condition.GetCoinNumber or Condition.GetGoldenBoxNumber or Condition.GetGemBoxNumber
        or Condition.SearchTimes or Condition.CasinoTimes;

    internal void ClearCash() => NumberOfAchievement.Clear();

    /// <summary>The server has just told it.</summary>
    protected void SavedNumberOfAchievement(int aid) => NumberOfAchievement[aid] = (Run.NumberOfAchievement, Time.RealNow);

    protected bool CheckSavedNumberOfAchievement(int aid) => NumberOfAchievement.TryGetValue(aid, out var known) && Time.RealNow - known.Time < Memory;

    /// <param name="per">Of what is asked for.</param>
    internal string AchivementStateCHeck(AchievementListContents achievement, out float per)
    {
        var (done, need) = achievement.isCleared ? (1, 1) : (Count(achievement) ?? 0, Math.Max(NeedOf(achievement), 1));
        per = Math.Min((float)done / need, 1);
        return done < need ? $"{done:N0}{Tables.GetText(OfText)}{need:N0}" : Tables.GetText(DoneText);
    }

    /// <summary>What is done or not asks for one.</summary>
    int NeedOf(AchievementListContents achievement) => Count(achievement) == null ? 1 : achievement.conditionNum1;

    /// <summary>Null for what is either done or not.</summary>
    long? Count(AchievementListContents achievement)
    {
        var achievements = QorQuestAchievementManager.Instance;
        return achievement.conditionType switch
        {
            var asked when CheckNeedAPIAchievementCategory(asked) => NumberOfAchievement.GetValueOrDefault(achievement.ID).Count,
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
            Condition.UpgradeItemTimes => User.InventoryInfoDict.Values.Where(owned => User.GetEquipItemCategory(owned.itemId, out _)).Sum(owned => owned.itemLevel),
            Condition.HelpCallTimes => Run.TotalFriendRequstCount,
            > (Condition)MemberLevel and < (Condition)(MemberLevel + Numbers) and var asked => User.GetItemInfo((int)asked - MemberLevel)?.itemLevel ?? 0,
            > (Condition)SkillLevel and < (Condition)(SkillLevel + Numbers) and var asked => User.GetSkillLevel((int)asked - SkillLevel - 1),
            _ => null,
        };
    }

    /// <summary>Of all areas, as far as their stages are open.</summary>
    static int MasteredRanks()
    {
        if (Tables.GetTableData("areadata") is not { } areas)
            return 0;
        return Enumerable.Range(0, areas.GetDataCount()).Sum(row => Enumerable.Range(1, areas.GetIntFromIndex(row, "stage_num"))
            .Select(stage => User.GetStageClearData(areas.GetIntFromIndex(row, "id") * 100 + stage))
            .TakeWhile(known => known is { Open: true }).Sum(known => known!.Mission.Count(missions => missions is [not 0, not 0, not 0, ..])));
    }
}
