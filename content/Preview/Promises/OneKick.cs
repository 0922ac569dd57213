using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Puzzles want to be solved with one kick for each wave, and nobody who just aims at enemies finds it: all directions are tried, one after the other.
/// </summary>
internal static class OneKick
{
    const float Longest = 60;

    /// <returns>The first kick that clears the wave; null when there is none.</returns>
    public static (float Pull, float Degrees)? For(string outFolder, int stage, int rank, int wave)
    {
        foreach (var pull in (float[])[1, .75f, .5f])
            for (var degrees = -5; degrees <= 85; degrees += 6)
                if (Clears(outFolder, stage, rank, wave, (pull, degrees)))
                    return (pull, degrees);
        return null;
    }

    static bool Clears(string outFolder, int stage, int rank, int wave, (float, float) kick)
    {
        using var ground = new BattleGround(outFolder, stage);
        Objects.First<QorBattleTest3>()!.startWaveNo = wave;
        var (battle, marksman) = (ground.Begin(stage, Growth.TopLevel, rank: rank), new Marksman(0, 1) { Habit = kick });
        for (var end = float.MaxValue; Time.Now < end && battle.battleState is not (State.WinGUI or State.Lose);)
        {
            Host.StepFrame();
            if (battle.nowWaveIndex >= wave)
                return true;
            if (marksman.Shots == 0)
                end = Time.Now + Longest;
            // The second one stands ready: the first was not enough.
            else if (battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set)
                return false;
            marksman.Play(battle);
        }
        return battle.battleState == State.WinGUI;
    }
}
