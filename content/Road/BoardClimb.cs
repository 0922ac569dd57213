using Vantoria.Content.Preview.Promises;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Road;

/// <summary>
/// Simulates a player who owns all items and hunts the strongest enemy on each board until none can be beaten: shows how many of the prizes can be
/// reached. Also plays the ranks of stages with them.
/// </summary>
internal static class BoardClimb
{
    /// <summary>Battles at each rank of a stage.</summary>
    const int Rounds = 3;

    /// <summary>Defeats in a row.</summary>
    const int Patience = 3;

    const int Highest = 999;

    public static void Run(RoadGame game, int seed, Action<string> told)
    {
        var chance = new RandState(seed);
        foreach (var hunt in Hunts.All)
        {
            for (int lost = 0, battles = 1; lost < Patience; battles++)
            {
                game.Ask(RoadGame.Server.WorldMap);
                var own = Math.Max(User.GetStageClearData(hunt.Stage.Id)?.SubjugationLevel ?? 0, Hunts.FirstLevel);
                if (own == Highest)
                    break;
                // After a defeat: an enemy of the player's own level.
                var level = lost > 0 ? own : Math.Min(own * hunt.Rise / 100, Highest);
                var foe = chance.Range(0, hunt.Foes.Length);
                var marksman = new Marksman(Wayfarer.Aim, seed + battles);
                var (isWon, health, _, _, _) = RoadBattle.Play(game, hunt.Stage.Id, 1, marksman, (hunt.Stage.Id * 10 + foe, level));
                lost = isWon ? 0 : lost + 1;
                told($"{hunt.Stage.Name.En}: {hunt.Foes[foe].Name.En}, level {level}, {(isWon ? "won"
                    : "lost")} with {health:0%} in {marksman.Shots} shots");
            }
        }
    }

    /// <summary>Shows which ranks of the stages can be won with these items.</summary>
    /// <param name="only">One rank; 0 for each that brings a new kind of battle, and the last.</param>
    public static void RunRanks(RoadGame game, StageDesk desk, IEnumerable<StageDef> stages, int only, int seed, Action<string> told)
    {
        var week = 0;
        told($"level {User.GetLevel()}, attack {User.GetAtk()}, {User.GetHp()} HP");
        foreach (var stage in stages)
        {
            GetReady(game, stage);
            foreach (var rank in only > 0 ? [only] : new[] { 1, 6, 10, 11, 15 }.Where(rank => rank <= Stages.TopRankOf(stage)))
            {
                var (won, health, shots) = (0, 0f, 0);
                desk.Come(stage, rank);
                for (var round = 1; round <= Rounds; round++)
                {
                    var marksman = new Marksman(Wayfarer.Aim, seed + round);
                    desk.Open(game, stage, ++week);
                    var battle = RoadBattle.Play(game, stage.Id, rank, marksman);
                    (won, health, shots) = (won + (battle.IsWon ? 1 : 0), health + battle.Health / Rounds, shots + marksman.Shots);
                }
                told($"{stage.Id,6} rank {rank,2}: {won} of {Rounds} won, {health,4:0%} HP left, {shots / Rounds,2} shots  {stage.Name.En}");
            }
        }
    }

    /// <summary>All ranks of the stage are open, and the strongest of those who are let in stand before it.</summary>
    internal static void GetReady(RoadGame game, StageDef stage)
    {
        game.Arrange(player => player.StageOf(stage.Id).OpenRank = Stages.TopRankOf(stage));
        var deck = User.GetDeckInfo(0);
        deck.NpcIDs = [.. Units.Hired.Where(unit => User.GetItemNumInfo(unit.Job) > 0
            && Rules.CheckVocationalPossibilitiesCanChallengeStage(stage.Id, unit.Job)).OrderByDescending(unit => unit.Rank)
            .ThenByDescending(unit => unit.Growth.Attack).Take(4).Select(unit => unit.Job)];
        game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told));
        game.Refresh();
    }
}
