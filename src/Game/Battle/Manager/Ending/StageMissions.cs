namespace Vantoria.Game.Battle.Manager;

/// <summary>What the missions of a stage ask for, and whether the battle's record fulfils it.</summary>
internal static class StageMissions
{
    /// <summary>This kind of battle shows the stage's missions.</summary>
    public static bool AreShown =>
        !Run.subjugationData.IsSubjugation() && Run.SelectBattleType is BattleType.NormalBattle or BattleType.EventStage
        or BattleType.Guerrilla or BattleType.Week or BattleType.Collabo or BattleType.Seasonal or BattleType.OneTime or BattleType.BanKakusei
        or BattleType.LevelChange_Collabo or BattleType.PlayTimeLimit or BattleType.ClearOneTime or BattleType.CoinDungeon or BattleType.FrontierStage
        or BattleType.FrontierOneTime or BattleType.TowerCollapse or BattleType.ClearOneTimeConnection or BattleType.ClearTwoTime
        or BattleType.CheckerBasters;

    /// <summary>Notes in the record which missions are complete.</summary>
    /// <param name="kicks">Shots fired, and the limit of the mission; 0 without such a mission.</param>
    /// <param name="coinPercent">Percentage of the crowns that the mission asks for, or of one in each wave: a score counts them on every stage.</param>
    public static void Rate(QorBattleData2 record, out int kicks, out int kickGoal, out int coinPercent)
    {
        (kicks, kickGoal, coinPercent) = (0, 0, PercentOfCrowns(record.GetWaveCountNotEx()));
        for (var i = 0; i < QorBattleData2.MissionMax; i++)
        {
            var (mission, goal) = ((Mission?)record.missions?[i], record.missionValues?[i] ?? 0);
            if (mission == Mission.ShotCount)
                (kicks, kickGoal) = (record.GetTotalShotCount(false), goal);
            else if (mission == Mission.GetCoin)
                coinPercent = PercentOfCrowns(goal);
            if (IsComplete(record, mission, goal))
                record.completeMissions?[i] = 1;
        }

        int PercentOfCrowns(int goal) => goal < 1 ? 100 : Math.Clamp(record.GetTotalCrownCount() * 100 / goal, 0, 100);
    }

    /// <param name="goal">Below 1 the mission is given away.</param>
    static bool IsComplete(QorBattleData2 record, Mission? mission, int goal) => mission switch
    {
        null => false,
        Mission.StageClear => true,
        _ when !Enum.IsDefined(mission.Value) => false,
        _ when goal < 1 => true,
        Mission.ShotCount => record.GetTotalShotCount(false) <= goal,
        Mission.GetCoin => record.GetTotalCrownCount() >= goal,
        Mission.NoDead => record.isPlayerUnitsNoDead,
        // 0 was never measured.
        Mission.ClearTime => Run.SelectStageClearTime > 0 && Run.SelectStageClearTime <= goal,
        _ => LostPercent(record) <= goal,
    };

    /// <summary>Of the party's hit points.</summary>
    static float LostPercent(QorBattleData2 record)
    {
        var rate = record.LostPercent();
        if (float.IsFinite(rate))
            return MathF.Max(rate, 0);
        Log.Warn("Damage rate  NaN or Infinity");
        return 0;
    }
}
