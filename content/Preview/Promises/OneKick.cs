using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Puzzles want to be solved with one kick for each wave, and nobody who just aims at enemies finds it: all directions are tried, one after the other.
/// </summary>
internal static class OneKick
{
    const float Longest = 60;

    /// <summary>Who is thrown: first the player, then somebody who falls from above on whoever is near.</summary>
    static readonly string?[] throwers = [null, "Flint Ash"];

    /// <returns>The first kick that clears the wave; null when there is none.</returns>
    public static (float Pull, float Degrees, string? Thrower)? For(string outFolder, int stage, int rank, int wave)
    {
        foreach (var thrower in throwers)
            foreach (var pull in (float[])[1, .75f, .5f])
                for (var degrees = -5; degrees <= 85; degrees += 6)
                    if (Clears(outFolder, stage, rank, wave, (pull, degrees, thrower)))
                        return (pull, degrees, thrower);
        return null;
    }

    public static bool Clears(string outFolder, int stage, int rank, int wave, (float Pull, float Degrees, string? Thrower) kick)
    {
        using var ground = new BattleGround(outFolder, stage);
        var job = kick.Thrower is { } thrower ? Units.Named(thrower).Job : 0;
        if (job > 0)
            BattleGround.SetParty(job);
        Objects.First<QorBattleTest3>()!.startWaveNo = wave;
        var (battle, marksman) = (ground.Begin(stage, Growth.TopLevel, rank: rank), new Marksman(0, 1) { Habit = (kick.Pull, kick.Degrees), Favourite = job });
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
