namespace Vantoria.Game.Battle.Manager;

// Missions of the stage.
public partial class QorBattleManager
{
    /// <summary>Battles that show the stage's missions.</summary>
    internal static bool HasMissions =>
        !Run.subjugationData.IsSubjugation() && Run.SelectBattleType is BattleType.NormalBattle or BattleType.EventStage
        or BattleType.Guerrilla or BattleType.Week or BattleType.Collabo or BattleType.Seasonal or BattleType.OneTime or BattleType.BanKakusei
        or BattleType.LevelChange_Collabo or BattleType.PlayTimeLimit or BattleType.ClearOneTime or BattleType.CoinDungeon or BattleType.FrontierStage
        or BattleType.FrontierOneTime or BattleType.TowerCollapse or BattleType.ClearOneTimeConnection or BattleType.ClearTwoTime
        or BattleType.CheckerBasters;

    /// <param name="zuboCount">Shots fired, and the limit of the mission; 0 without such a mission.</param>
    /// <param name="coinPercent">Percentage of the crowns that the mission asks for, or of one in each wave: a score counts them on every stage.</param>
    internal void checkMissionClear(out int zuboCount, out int zuboMission, out int coinPercent)
    {
        var battle = BattleRecord;
        (zuboCount, zuboMission, coinPercent) = (0, 0, PercentOfCrowns(battle.GetWaveCountNotEx()));
        for (var i = 0; i < QorBattleData2.MissionMax; i++)
        {
            var (mission, goal) = ((Mission?)battle.missions?[i], battle.missionValues?[i] ?? 0);
            if (mission == Mission.ShotCount)
                (zuboCount, zuboMission) = (battle.GetTotalShotCount(false), goal);
            else if (mission == Mission.GetCoin)
                coinPercent = PercentOfCrowns(goal);
            else if (mission == Mission.LowDamageClear && goal >= 1)
                battleStageGUI.Alive()?.ShowDamgeStockLabel(false);
            if (IsComplete(mission, goal))
                battle.completeMissions?[i] = 1;
        }

        int PercentOfCrowns(int goal) => goal < 1 ? 100 : Math.Clamp(battle.GetTotalCrownCount() * 100 / goal, 0, 100);
    }

    /// <param name="goal">Below 1 the mission is given away.</param>
    bool IsComplete(Mission? mission, int goal) => mission switch
    {
        null => false,
        Mission.StageClear => true,
        _ when !Enum.IsDefined(mission.Value) => false,
        _ when goal < 1 => true,
        Mission.ShotCount => BattleRecord.GetTotalShotCount(false) <= goal,
        Mission.GetCoin => BattleRecord.GetTotalCrownCount() >= goal,
        Mission.NoDead => BattleRecord.isPlayerUnitsNoDead,
        // 0 was never measured.
        Mission.ClearTime => Run.SelectStageClearTime > 0 && Run.SelectStageClearTime <= goal,
        _ => CheckDamageMissionClear() <= goal,
    };

    /// <summary>Percent of its hit points that the party has lost.</summary>
    float CheckDamageMissionClear()
    {
        var rate = BattleRecord.LostPercent();
        if (float.IsFinite(rate))
            return MathF.Max(rate, 0);
        Log.Warn("Damage rate  NaN or Infinity");
        return 0;
    }
}
