/*
 * Plays a stage at rank 11 from its fourth wave and checks its darkened background and the guests
 * after the victory. Until steps the frames between what the test does by hand.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Trials;

namespace Vantoria.Content.Tests;

/// <summary>The difficulty of a stage is visible.</summary>
public class HourTests
{
    [Fact]
    public void At_its_highest_ranks_a_stage_lies_in_the_dark_and_its_neighbour_still_finds_the_winners()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        // Read when the battle begins, so it has to be set before.
        Objects.First<QorBattleTest3>()!.startWaveNo = 4;
        var battle = ground.Begin(107, 60, rank: 11);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        // Darker than full red, 1, but not black.
        Assert.InRange(battle.nowWaveScr!.bgManager!.myRenderers[0]!.SharedMaterial!.Color.R, 0.2f, 0.7f);

        foreach (var enemy in battle.enemyUnits)
            enemy.SetDeadMode();
        // With all foes dead already, one shot is enough to finish the wave.
        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);
        Until(() => battle.victoryGuestUnits.Count > 0);
    }

    static void Until(Func<bool> reached)
    {
        for (var end = Time.Now + 30; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "It does not happen.");
    }
}
