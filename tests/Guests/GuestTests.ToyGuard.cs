/*
 * Checks how the toy soldiers mend themselves and lose and regain an arm, and when a cat's sparks
 * play. The tests start a battle with Begin, hurt or prepare a unit, set off its skill and let
 * time pass before they read health, avatar nodes or particle state. Several cross the end of a
 * wave or a win, where a skill could be cut short before its healing or tidying up. For the cat,
 * the foe is chosen before Begin.
 */
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.ToyGuard;
using Sparks = Vantoria.Game.Battle.Families.ToyGuard.QorVerozaBeatriceEnemyBattleController.PARTICLE_STATE;

namespace Vantoria.Content.Tests.Guests;

// Toy soldiers with moths in their coats.
public sealed partial class GuestTests
{
    [Fact]
    public void The_plume_bearer_is_felled_once_polishes_himself_and_stands_but_not_the_next_time()
    {
        var tuft = Begin("Tuft");
        // Far more than his health, yet it has to leave him running with exactly one point.
        IsUnhurtBy(tuft, Foe, 1_000_000);
        Assert.Equal((true, 1), (tuft.IsRunning(), tuft.hpPower));
        Seconds(2);
        Assert.InRange(tuft.GetHpPercent(), .45f, .55f);
        // His protection has to be over, or the next blow would not show that he can be felled.
        Assert.False(tuft.IsMuteki());
        IsUnhurtBy(tuft, Foe, 1_000_000);
        Assert.False(tuft.IsRunning());
    }

    /// <summary>It heals him a second later.</summary>
    [Fact]
    public void Whoever_polishes_himself_as_the_wave_is_won_is_healed_in_the_next_one()
    {
        var tuft = Begin("Tuft");
        IsUnhurtBy(tuft, Foe, 1_000_000);
        // The foes fall before the healing is due, so that it has to survive the change of waves.
        battle.enemyUnits.ToList().ForEach(Fell);
        for (var end = Time.Now + 30; battle.nowWaveIndex == 0 || !battle.Choice.IsOpen; Host.StepFrame())
            Assert.True(Time.Now < end, "The next wave does not begin.");
        Assert.InRange(tuft.GetHpPercent(), .45f, .55f);
    }

    [Fact]
    public void An_arm_is_off_while_it_flies_and_on_again_when_it_is_home()
    {
        var (fray, before) = (Begin("Fray"), Foe.hpPower = 1_000_000);
        Seconds(.5f);
        var (arm, thread) = (fray.GetAvatar()!.GetNode("ArmR")!, fray.GetAvatar()!.GetNode("LooseThread")!);
        // Scale tells what is seen: 1 is shown, below .1 is hidden. Arm and thread are opposites,
        // so one of them is always out of sight.
        Assert.True(arm.LocalScale.X == 1 && thread.LocalScale.X < .1f);
        var wasOff = false;
        Tap(fray, seconds: 4, eachFrame: () => wasOff |= arm.LocalScale.X < .1f && thread.LocalScale.X == 1);
        Assert.True(wasOff && Foe.hpPower < before);
        Assert.True(arm.LocalScale.X == 1 && thread.LocalScale.X < .1f);

        // Also when the fight is won meanwhile.
        var framesWithout = 0;
        Tap(fray, seconds: 4, eachFrame: () =>
        {
            if (arm.LocalScale.X < .1f && fray.nowMode != CharaMode.Win)
                fray.SetNowMode(CharaMode.Win);
            // More than 15 such frames prove that the win came while the arm was away. Without
            // them its being back at the end would prove nothing.
            framesWithout += fray.nowMode == CharaMode.Win && arm.LocalScale.X < .1f ? 1 : 0;
        });
        Assert.True(framesWithout > 15 && arm.LocalScale.X == 1);
    }

    [Fact]
    public void The_sentry_strikes_harder_the_thinner_he_is_and_brushes_himself_up_after_each_blow()
    {
        var nap = Begin("Nap");
        var whole = nap.GetAtkPower();
        nap.hpPower = nap.GetMaxHp() * .2f;
        // At a fifth of his health the attack has doubled, give or take a hundredth of the
        // full-health value.
        Assert.Equal(2 * whole, nap.GetAtkPower(), whole * .01f);
        var (before, brushes) = (nap.hpPower, false);
        // The running skill changes during the show, so its name is looked for in each frame.
        // Comparing with true lets frames without a skill count as no.
        Tap(nap, seconds: 3, eachFrame: () => brushes |= nap.GetSkillManager()!.GetRunningSkill()?.Object.Name.Contains("Brushes") == true);
        Assert.True(brushes && nap.hpPower > before && !nap.IsSkillInterval());
    }

    [Theory]
    [InlineData("Nap")]
    [InlineData("Whittle")]
    [InlineData("Trapdoor")]
    public void Who_feels_better_after_each_blow_does_so_after_the_one_that_wins_a_wave(string name)
    {
        var unit = Begin(name);
        foreach (var other in battle.enemyUnits.Skip(1).ToArray())
            Fell(other);
        (Foe.hpPower, unit.hpPower) = (1, unit.GetMaxHp() * .3f);
        Tap(unit, seconds: 4);
        Assert.True(battle.nowWaveIndex > 0 || battle.CheckWin());
        // The unit started at .3, so more than .35 shows that it was healed although its blow
        // ended the wave.
        Assert.True(unit.GetHpPercent() > .35f);
    }

    [Fact]
    public void A_cat_sparks_from_one_attack_until_another_has_let_them_go()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.Static.Id;
        Begin("Tam");
        var cat = (QorVerozaBeatriceEnemyBattleController)Foe;
        // It has rubbed itself before anybody could be thrown.
        Assert.Equal(Sparks.PLAY, cat.ParticleState);
        // The sparks are on at the start. The first attack lets them go, the next two leave them
        // off and the fourth brings them back.
        Sparks[] after = [Sparks.STOP, Sparks.STOP, Sparks.STOP, Sparks.PLAY];
        foreach (var sparks in after)
        {
            cat.GoNormalSkill();
            Seconds(2.5f);
            Assert.Equal(sparks, cat.ParticleState);
        }
    }
}
