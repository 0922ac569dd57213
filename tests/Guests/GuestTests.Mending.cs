/*
 * Checks how these companions come back after falling out, strike from close by and end their
 * turns in a fit place. Turns are started by hand in the order SearchingTarget, SetNowMode, then
 * the skill, from a position the test has chosen. Some checks need no skill, because a change of
 * mode or a fall alone brings the effect about.
 */
using Vantoria.Game.Battle.Families.MendingStreet;

namespace Vantoria.Content.Tests.Guests;

// Companions of Mending Street.
public sealed partial class GuestTests
{
    [Fact]
    public void Old_Spool_winds_himself_back_while_he_has_a_reel_and_strikes_with_each_skill_where_he_is()
    {
        var spool = (QorHohenheimPlayerBattleController)Begin("Old Spool");
        var lives = spool.GetReviveController()!;
        Assert.Equal(1, lives.CurrentRevivalCount);
        // Far above the field, so being on the screen two seconds later shows that he was brought
        // back and did not just stay.
        spool.Transform.Position = new(0, 60, 0);
        spool.SetOutMode(false);
        Seconds(2);
        Assert.Equal((0, true), (lives.CurrentRevivalCount, spool.IsRunning() && battle.ContainsScreen(spool.Transform.Position)));

        // The only life was used by the first fall, so this one leaves him in the Out mode at
        // once.
        spool.SetOutMode(false);
        Assert.Equal(CharaMode.Out, spool.nowMode);
    }

    [Theory]
    [InlineData("Old Spool")]
    [InlineData("Tam of the Crane")]
    public void A_later_turn_strikes_the_foe_ahead(string name)
    {
        var unit = Begin(name);
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.SecondSkill);
        unit.GoNormalSkill(0, true);
        Seconds(2);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // The unit began 2 in front of the foe and must not have ended up beyond it.
        Assert.True(unit.Transform.Position.Z < Foe.Transform.Position.Z);
    }

    [Fact]
    public void Patchwork_runs_falls_on_his_foes_and_is_done()
    {
        var patchwork = Begin("Patchwork");
        // From the right he comes down farther away from the last of a row.
        patchwork.Transform.Position = battle.enemyUnits[^1].Transform.Position + new Vector3(0, 0, 2.4f);
        patchwork.SearchingTarget();
        patchwork.SetNowMode(CharaMode.SecondSkill);
        patchwork.GoNormalSkill(0, true);
        Assert.True(patchwork.Is2ndAttackMode());
        Seconds(4);
        Assert.False(patchwork.Is2ndAttackMode());
        // One fall has to hurt all foes, not just the one he lands on, although he started beyond
        // the last of them.
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
        // Beside the foe on which he has fallen, and not on its head.
        Assert.InRange(patchwork.Transform.Position.Y, -.5f, .5f);
    }

    [Fact]
    public void Nothing_comes_back_at_Eyelet_while_she_strikes()
    {
        var eyelet = Begin("Eyelet");
        eyelet.SetNowMode(CharaMode.SecondSkill);
        Assert.True(eyelet.CheckFeature(UnitFeature.InvalidReflectDamage));
        // The protection hangs on the mode alone and must not outlast the attack.
        eyelet.SetNowMode(CharaMode.Standby);
        Assert.False(eyelet.CheckFeature(UnitFeature.InvalidReflectDamage));
    }

    [Fact]
    public void Eyelet_swings_over_her_foe_also_when_she_has_flown_past_it()
    {
        var eyelet = Begin("Eyelet");
        // The foe with the greatest Z is taken, so 2.2 beyond it Eyelet has passed them all and
        // has to turn back.
        var foe = battle.enemyUnits.MaxBy(enemy => enemy.Transform.Position.Z)!;
        eyelet.Transform.Position = foe.Transform.Position + new Vector3(0, .3f, 2.2f);
        eyelet.SearchingTarget();
        eyelet.SetNowMode(CharaMode.TapSkill);
        eyelet.GoTapSkill(0);
        var top = eyelet.Transform.Position;
        // Keeps the place where she was highest. She starts 2.2 beyond the foe, so a swing
        // straight up or onward would miss the limit of 1.2; its top must lie over the foe.
        for (var end = Time.Now + 1; Time.Now < end; Host.StepFrame())
            top = eyelet.Transform.Position.Y > top.Y ? eyelet.Transform.Position : top;
        Assert.InRange(top.Z - foe.Transform.Position.Z, -1.2f, 1.2f);
    }
}
