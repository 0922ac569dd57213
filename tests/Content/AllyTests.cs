/*
 * Plays battles from the packed bundles and checks what supporter units do in them: strike, fly
 * off, or stand behind shields. Each test sets startWaveNo before Begin starts the battle, then
 * waits for the first shooter to reach Set mode, and only then takes the single supporter from the
 * battle. Until steps the host frame by frame, so every effect is awaited instead of read at once.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Isles;
using Vantoria.Game.Battle.Skills.Damage.Rates;
using Vantoria.Game.Battle.Trials;
using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Content.Tests;

/// <summary>Neighbours who help in a battle.</summary>
public class AllyTests
{
    /// <summary>
    /// Serves two ends: as health it lets the enemies outlast the blows, as damage it has to fell
    /// each of them with one hit.
    /// </summary>
    const float Endless = 1_000_000;

    [Fact]
    public void The_gull_of_the_steps_comes_and_takes_turns_of_her_own()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        var battle = ground.Begin(103, 5);
        // While there is no living shooter the left side is null, which is not equal to Set, so
        // the wait goes on.
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var gull = (QorSupporterBattleController2)Assert.Single(battle.supporterUnits);
        Assert.Equal((true, Allies.StepGull.Id), (gull.IsDoneEnterSkill, gull.GetPopEnemyID()));
        // With ordinary health the party's shot could end the wave before the gull's turn comes.
        foreach (var enemy in battle.enemyUnits)
            enemy.hpMaxPower = enemy.hpPower = Endless;

        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);
        Until(() => gull.nowMode == CharaMode.SecondSkill);
        // Her arrival takes nothing from those who are best in it.
        Assert.True(DamageRules.IsThrowOfWave(1));
        // Summed only once she is in her skill, so health lost earlier to the party is not counted
        // as her work.
        var before = battle.enemyUnits.Sum(enemy => enemy.hpPower);
        Until(() => battle.enemyUnits.Sum(enemy => enemy.hpPower) < before);

        Assert.Equal(CharaMode.SecondSkill, gull.nowMode);
    }

    /// <summary>Nothing that the first one of the last wave had went to the party.</summary>
    [Fact]
    public void A_thief_who_had_the_best_of_it_flies_off_glad()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        var battle = ground.Begin(10030, 5);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var gull = (QorSupporterBattleController2)Assert.Single(battle.supporterUnits);
        var perch = gull.Transform.Position.Z;

        // The loop walks a copy, so it holds even if a felled enemy leaves the list.
        foreach (var enemy in battle.enemyUnits.ToArray())
            enemy.AddDamage(new(gull, Endless, AttributeType.None, PartsType.Body, enemy.Transform.Position, false, 1, null, 10000, false, false,
                true, AttackFeature.None, false, 0));
        Until(() => battle.battleState == QorBattleManager.BattleState.Win);
        Until(() => MathF.Abs(gull.Transform.Position.Z - perch) > 3);

        // The battle is won, yet the special rule counts as not met: the two are separate results.
        Assert.False(QorDynamicStatusManager.Instance.BattleData.CheckSpecialRuleVictory());
    }

    [Fact]
    public void Old_Hedge_stands_behind_as_many_hurdles_as_will_take_a_blow_for_him()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 4;
        var battle = ground.Begin(206, 20);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var hedge = (QorBehemothSupporterBattleController2)Assert.Single(battle.supporterUnits);
        Assert.Equal((hedge.shieldCount, hedge.shieldCount),
            (hedge.GetBuff(BuffType.BehemothShield)!.repeatCount, hedge.shields.ofudaRotationTransform!.Count));

        // One blow costs one hurdle: with a shieldCount of 3, the wait ends when 2 are left.
        hedge.DamageSkillBuff(BuffType.BehemothShield);
        Until(() => hedge.shields.ofudaRotationTransform.Count == hedge.shieldCount - 1);

        // The party has fallen and is lined up anew.
        hedge.ResetSkillBuffAtContinue();
        Assert.Equal(hedge.shieldCount, hedge.GetBuff(BuffType.BehemothShield)!.repeatCount);
    }

    [Fact]
    public void The_night_clerk_reaches_foes_that_were_pushed_to_the_party()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        var battle = ground.Begin(10046, 20);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var clerk = Assert.Single(battle.supporterUnits)!;
        foreach (var foe in battle.enemyUnits)
            foe.Transform.Position = clerk.Transform.Position - new Vector3(0, 0, 11);

        battle.StartRoutine(battle.startSupporter2ndSkill());
        Until(() => battle.enemyUnits.TrueForAll(foe => foe.hpPower < foe.GetMaxHp()));
    }

    static void Until(Func<bool> reached)
    {
        // The condition is tested before the first step, so one that already holds costs no frame.
        // One that never holds fails after 30 on the Time.Now clock.
        for (var end = Time.Now + 30; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "It does not happen.");
    }
}
