/*
 * Begins a battle with a chosen pet and checks when it talks or heals. Begin returns once a player
 * is ready to shoot; a Marksman then takes the shot, and Until steps frames until the pet has
 * reacted.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Trials;
using Vantoria.Game.Battle.Units.Princess;

namespace Vantoria.Content.Tests;

public class PetTests
{
    /// <summary>
    /// Hit points that no shot uses up, so the foes outlast the flight.
    /// </summary>
    const float Endless = 1_000_000;

    [Fact]
    public void The_owl_talks_only_while_nobody_acts()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = Begin(ground, "Bell Owl");
        var owl = (QorChatPetBattleController)battle.petUnits[0];

        // The talk has to be seen first, as an owl that never spoke would meet the second
        // condition at once.
        Until(() => owl.nowChatSkillObject != null);
        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);
        Until(() => owl.nowChatSkillObject == null);
    }

    [Fact]
    public void The_cub_shares_its_honey_after_each_flight_also_with_those_who_wait_for_theirs()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        var battle = Begin(ground, "Honey Cub");
        var master = battle.nowShotPlayer!;
        foreach (var member in battle.playerUnits)
            member.hpPower = member.GetMaxHp() / 2;
        foreach (var enemy in battle.enemyUnits)
            enemy.hpMaxPower = enemy.hpPower = Endless;

        new Marksman(Sparring.Good, seed: 1).Shoot(battle, master);

        // All start at half, so each member has to gain something, not only the one who flew.
        Until(() => battle.playerUnits.TrueForAll(member => member.GetHpPercent() > .5f));
    }

    static QorBattleManager Begin(BattleGround ground, string pet)
    {
        // The pet is chosen before the battle begins, which brings it along.
        Objects.First<QorBattleTest3>()!.playerSupporterID = Pets.All.First(other => other.Name.En == pet).Id;
        var battle = ground.Begin(101, 5);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        return battle;
    }

    static void Until(Func<bool> reached)
    {
        // Gives up after 30 seconds of game time.
        for (var end = Time.Now + 30; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "It does not happen.");
    }
}
