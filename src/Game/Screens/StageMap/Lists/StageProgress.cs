namespace Vantoria.Game.Screens.StageMap.Lists;

/// <summary>How complete an area or an event stage is. In percent; null where there is nothing to complete.</summary>
internal static class StageProgress
{
    public static int? Missions(int place)
    {
        // The medal house has no battles.
        if (place == (int)CasinoStageID.val)
            return null;
        if (Rules.IsEventStage(place))
            return User.GetStageClearData(place) is { } visit && HasMissions(visit) ? visit.ClearPercent : null;
        var stages = Tables.GetIntFromLabel("areadata", place, "stage_num");
        var sum = 0;
        for (var number = 1; number <= stages; number++)
        {
            if (User.GetStageClearData(place * 100 + number) is not { } stage)
                return null;
            sum += stage.ClearPercent;
        }
        return stages > 0 ? sum / stages : null;
    }

    /// <summary>Share of the place's drops that the player has ever owned.</summary>
    public static int? Drops(int place) => Share(Run.Gains.DropsOf(place), item => User.GetItemInfo(item) != null);

    public static int? Feats(int place) => QorQuestAchievementManager.Instance.Alive() is not { } feats ? null
        : Share([.. (feats.AllAchievementWithStageIDList.GetValueOrDefault(place) ?? []).Where(id => !feats.MapleShipAchieventIdList.Contains(id)
            && Tables.GetIntFromLabel("mst_achievements", id, "mflg") != 0 && Rules.CheckAchievementCharaType(id, User.UserType))],
            User.GetClearAchievementList().Contains);

    /// <summary>Ships have none, nor has an isle that only opens a list.</summary>
    static bool HasMissions(StageStatusStr visit) => Tables.GetIntFromLabel("stagedatas", visit.StageID, "max_wave") > 0
        && (EventStageType)visit.EventType != EventStageType.DamageTrial
        && Rules.CheckThereIsARankStageCasinoExcl((int)Rules.GetBattleType(visit.StageID))
        && Rules.CheckGroupStageType(visit.GroupType) != GroupStageType.Subjugation;

    static int? Share(List<int> all, Predicate<int> isDone) => all.Count == 0 ? null : 100 * all.FindAll(isDone).Count / all.Count;
}
