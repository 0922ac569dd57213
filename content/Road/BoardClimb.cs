using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Road;

/// <summary>
/// Simulates a player who owns all items and hunts the strongest enemy on each board until none can be beaten: shows how many of the prizes can be reached.
/// </summary>
internal static class BoardClimb
{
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
                told($"{hunt.Stage.Name.En}: {hunt.Foes[foe].Who.Name.En}, level {level}, {(isWon ? "won" : "lost")} with {health:0%} in {marksman.Shots} shots");
            }
        }
    }
}
