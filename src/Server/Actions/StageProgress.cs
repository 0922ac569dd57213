using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Applies a won battle to the map.</summary>
internal sealed class StageProgress(Realm realm)
{
    readonly Contests contests = new(realm);

    World World => realm.World;

    /// <summary>Marks the stage as cleared, opens the next ones and gives the rewards of a first clear.</summary>
    public (List<int> Changed, List<int> Rewards, List<int> Gifts) Book(BattleReport report, Player player)
    {
        var battle = report.Battle;
        var stage = player.StageOf(battle.Stage);
        var gifts = new List<int>();
        var before = stage.BestHunt;
        HuntersBoard.Win(report.HuntLevel, stage);
        var isWon = !Raids.GotAway(battle);
        var rewards = Reward(player, battle.Stage, gifts, level => level == 0 ? isWon && !stage.Cleared : level > before && level <= stage.BestHunt);
        stage.Cleared |= isWon;
        // A battle that lasts beyond midnight must not use up what the new day brings.
        stage.Play(Realm.LocalTime(player, battle.At));
        player.Month.Wins++;
        contests.Book(report, player, stage);
        stage.OpenRank = Math.Min(Math.Max(stage.OpenRank, battle.Rank + 1), World.HighestRank(battle.Stage));
        BookScore(player, stage, report.Score, gifts);
        if (battle.Type == BattleKind.DamageTrial)
            stage.BestDamage = Math.Max(stage.BestDamage, report.Damage);

        BookMissions(player, stage, battle, report.Missions, gifts);

        List<int> changed = [battle.Stage];
        foreach (var next in World.Stages.Rows.Where(row => row.Int("clear_stage_id") == battle.Stage).Select(row => row.Int("stagedata_id")))
            if (player.Stages.TryAdd(next, new StageRecord { OpenRank = 1 }))
                changed.Add(next);
        return (changed, rewards, gifts);
    }

    /// <summary>Gives a stage's rewards, and returns their ids.</summary>
    /// <param name="isEarned">Checks the level for which a hunt pays the reward; 0 stands for the first clear of any stage.</param>
    List<int> Reward(Player player, int stage, List<int> gifts, Predicate<int> isEarned)
    {
        var rewards = World["mst_rewards"].Rows.Where(row => row.Int("mStageID1") == stage && row.Int("mflg") == 1 && isEarned(row.Int("hunt_level")))
            .ToList();
        foreach (var (item, count) in rewards.SelectMany(reward => reward.Items()))
            Give(player, item, Math.Max(count, 1), gifts);
        return rewards.ConvertAll(reward => reward.Int("reward_id"));
    }

    void BookMissions(Player player, StageRecord stage, Battle battle, List<int> marks, List<int> gifts)
    {
        ref var done = ref stage.Missions[battle.Rank - 1];
        var wasPerfect = done == StageRecord.AllMissions;
        done |= marks.Select((mark, i) => mark << i).Sum();
        // Also where nothing else is asked for: the highest rank opens no other, so only this tells of its win.
        if (!Raids.GotAway(battle))
            done |= StageRecord.Win;
        if (!wasPerfect && done == StageRecord.AllMissions
            && World["perfectclearbonus"][battle.Stage].Int($"clearbonus_rank{battle.Rank}") is > 0 and var bonus)
            Give(player, bonus, 1, gifts);
    }

    void BookScore(Player player, StageRecord stage, int score, List<int> gifts)
    {
        foreach (var bonus in World["score_bonuses"].Rows.Where(row => row.Int("score") > stage.BestScore && row.Int("score") <= score))
            foreach (var (item, count) in bonus.Items())
                Give(player, item, count, gifts);
        stage.BestScore = Math.Max(stage.BestScore, score);
    }

    void Give(Player player, int item, int count, List<int> gifts)
    {
        realm.Bag.Give(player, item, count);
        gifts.Add(item);
    }
}
