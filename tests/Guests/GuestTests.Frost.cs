/*
 * Checks attacks that run, leap, throw or hook, and above all that they leave nothing behind:
 * gravity, drag, place, coat and protection must be as before once the turn is over. Tests start a
 * skill by hand or through Tap, watch it frame by frame and compare with values read beforehand.
 * Where foes attack, party members are put on the player layer with a million health, so that they
 * outlive the blow and any loss shows.
 */
using System.Collections;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.FrostFair;

namespace Vantoria.Content.Tests.Guests;

// Companions of the Frost Fair.
public sealed partial class GuestTests
{
    [Theory]
    [InlineData("Skate", false)]
    [InlineData("Skate", true)]
    [InlineData("Sirocco", false)]
    [InlineData("Whittle", false)]
    [InlineData("Bruin", false)]
    public void Runners_fly_at_a_foe_out_of_reach_strike_it_and_stand_on_the_ground_again(string name, bool own)
    {
        hasOwnWeapon = own;
        var runner = Begin(name);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        // Gathered over all frames, because the protection lasts only for a part of the attack. It
        // must appear with the own weapon, must not without it, and must be gone at the end in
        // both cases.
        var isSafe = false;
        runner.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 7);
        // The order matters: first the target is found, then the mode is set, and only then does
        // the skill start from both.
        runner.SearchingTarget();
        runner.SetNowMode(CharaMode.SecondSkill);
        runner.GoNormalSkill(0, true);
        Assert.True(runner.IsSkillInterval());
        for (var end = Time.Now + 6; Time.Now < end; isSafe |= runner.CheckFeature(UnitFeature.InvalidReflectDamage))
            Host.StepFrame();
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // Gravity is checked because a runner left without it after the flight would not come down
        // by itself.
        Assert.Equal((false, own, false, true),
            (runner.IsSkillInterval(), isSafe, runner.CheckFeature(UnitFeature.InvalidReflectDamage), runner.GetRigidbody()!.UseGravity));
        Assert.True(runner.IsRunning() && MathF.Abs(runner.Transform.Position.Y) < .3f);
    }

    [Fact]
    public void Flurry_visits_one_foe_more_with_each_level_and_is_home_again_unhurt()
    {
        var flurry = Begin("Flurry");
        var (home, health) = (flurry.Transform.Position, flurry.hpPower);
        // With every foe throwing blows back, unchanged health at the end shows that nothing
        // reached Flurry.
        battle.enemyUnits.ForEach(foe => foe.BeginToReflect());
        HashSet<int> visited = [];
        flurry.SetNowMode(CharaMode.TapSkill);
        flurry.GoTapSkill(1);
        for (var end = Time.Now + 5; Time.Now < end; visited.Add(flurry.targetId))
            Host.StepFrame();
        // targetId may also hold values that belong to no foe, so only ids found in enemyUnits
        // count. GoTapSkill(1) gives two visits, or one if there is only a single foe.
        Assert.Equal(Math.Min(2, battle.enemyUnits.Count), visited.Count(id => battle.enemyUnits.Exists(foe => foe.GetID() == id)));
        Assert.Equal((false, true, health), (flurry.IsTapSkillInterval(), Vector3.Distance(home, flurry.Transform.Position) < 1, flurry.hpPower));
    }

    [Fact]
    public void Each_skewer_of_the_fan_goes_by_itself()
    {
        var skewer = Begin("Skewer");
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        var most = 0;
        // Counts what is in the air in the same frame, leaving out the QorBabylone kind. At least
        // two at once are needed; skewers sent one after another would give 1.
        Tap(skewer, seconds: 3,
            () => most = Math.Max(most, Objects.All<QorExBulletBattleController>().Count(sent => sent is not QorBabyloneExBulletBattleController)));
        Assert.True(most >= 2 && battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // Here no kind is left out: nothing that was thrown may remain after three seconds.
        Assert.Empty(Objects.All<QorExBulletBattleController>());
    }

    [Fact]
    public void Skewers_from_close_by_reach_whoever_stands_behind()
    {
        stage = 307;
        var skewer = Begin("Skewer");
        // The battle's own routines are stopped before the units are set up by hand, so that they
        // do not act on this arrangement.
        battle.stopAllBattleStateCoroutine();
        var from = Foe.Transform.Position with { Z = 0 };
        skewer.Transform.Position = from + new Vector3(0, .8f, 0);
        // Lines the foes up behind one another at Z 1, 2.6, 4.2 and so on, with the skewer at Z 0.
        // The first three must all be hurt, the nearest one included.
        foreach (var (i, foe) in battle.enemyUnits.Index())
            (foe.Transform.Position, foe.hpPower) = (from + new Vector3(0, 0, 1 + 1.6f * i), foe.hpMaxPower = 1_000_000);
        Tap(skewer);
        Seconds(1.5f);
        Assert.All(battle.enemyUnits.Take(3), foe => Assert.True(foe.hpPower < foe.hpMaxPower));
    }

    [Fact]
    public void A_skewer_goes_through_two_lives_at_once()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.Sockling.Id;
        var skewer = Begin("Skewer");
        // The counter is fetched while the foe lives. One throw must use up its single revival, 1
        // to 0, and then fell it for good, since health 1 against an attack of a million leaves no
        // doubt about either blow.
        var lives = Foe.GetReviveController()!;
        var before = lives.CurrentRevivalCount;
        (skewer.atkPower, Foe.hpPower) = (1_000_000, 1);
        Tap(skewer, seconds: 1.6f);
        Assert.Equal((1, 0), (before, lives.CurrentRevivalCount));
        Assert.True(Foe.IsDead());
    }

    [Fact]
    public void Whoever_took_his_voice_leaps_as_Bruin_does_and_is_on_the_ground_again()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.HushedBruin.Id;
        var tam = Begin("Tam");
        (tam.Object.Layer, tam.hpPower) = ((int)Layer.Player, tam.hpMaxPower = 1_000_000);
        tam.SetDisplay(true, true);
        // Subtracting -3 puts Tam three units above the foe and eight in front of it. A foe that
        // stayed on the ground could not come nearer than 3, so a distance under 2 proves the
        // leap.
        tam.Transform.Position = Foe.Transform.Position - new Vector3(0, -3, 8);
        // Keeps Tam hanging there; a body moved by gravity would drop to the ground before the
        // leap.
        tam.myRigidbody!.IsKinematic = true;
        var ground = Foe.Transform.Position.Y;
        Foe.SetEnemyTargetData(tam.GetID());
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkillSequence(0);
        var nearest = float.MaxValue;
        for (var end = Time.Now + 4; Time.Now < end; nearest = MathF.Min(nearest, Vector3.Distance(Foe.Transform.Position, tam.Transform.Position)))
            Host.StepFrame();
        Assert.True(nearest < 2 && tam.hpPower < tam.hpMaxPower && !Foe.IsSkillInterval());
        Assert.Equal(ground, Foe.Transform.Position.Y, .1f);
    }

    [Fact]
    public void Bruin_has_two_lives_and_none_when_he_falls_out()
    {
        var bruin = Begin("Bruin");
        Assert.Equal(2, bruin.GetReviveController()!.CurrentRevivalCount);
        // Falling out takes both lives at once and not just one, so Bruin cannot come back from
        // there.
        bruin.SetOutMode(false);
        Assert.Equal(0, bruin.GetReviveController()!.CurrentRevivalCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_her_own_scarf_Snowball_throws_a_large_one_of_which_nothing_comes_back(bool own)
    {
        hasOwnWeapon = own;
        var snowball = Begin("Snowball");
        snowball.SetNowMode(CharaMode.TapSkill);
        // The mode alone decides: no throw is made here. Only with the own weapon does the skill
        // name end in Great1 and does the protection hold, and it goes again with Standby.
        Assert.Equal((own, own),
            (snowball.GetTapSKillName(0).EndsWith("Great1", StringComparison.Ordinal), snowball.CheckFeature(UnitFeature.InvalidReflectDamage)));
        snowball.SetNowMode(CharaMode.Standby);
        Assert.False(snowball.CheckFeature(UnitFeature.InvalidReflectDamage));
    }

    [Theory]
    [InlineData("Snowball", true)]
    [InlineData("Encore", false)]    // comes again for the applause
    public void A_foe_that_throws_blows_back_or_answers_does_not_end_an_attack(string name, bool throwsBack)
    {
        var unit = Begin(name);
        Strengthen();
        // The undisturbed turn is measured first, and after Strengthen, so that both turns meet
        // the same sturdy foes. The second may differ by a fifth at most.
        var usual = Taken(unit);
        if (throwsBack)
            battle.enemyUnits.ForEach(foe => foe.BeginToReflect());
        else
            battle.StartRoutine(Answer());
        Assert.Equal(usual, Taken(unit), usual * .2f);
        // Without this the test could pass although nothing had struck the unit during its attack.
        Assert.True(unit.hpPower < unit.hpMaxPower);

        // Started just before the second turn, so its blow lands .8 seconds later, in the middle
        // of the attack.
        IEnumerator Answer()
        {
            yield return Wait.Seconds(.8f);
            IsUnhurtBy(unit, Foe);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Icicle_throws_her_coat_off_and_another_one_grows(bool isTap)
    {
        var icicle = Begin("Icicle");
        var coat = icicle.GetAvatar()!.GetNode(QorFateSaberPlayerBattleController.Coat)!;
        icicle.SetNowMode(isTap ? CharaMode.TapSkill : CharaMode.SecondSkill);
        if (isTap)
            icicle.GoTapSkill(0);
        else
            icicle.GoNormalSkill(0, true);
        Seconds(.6f);
        // The coat is shrunk to almost nothing while she is protected, and must be back at full
        // size 5.6 seconds after the start.
        Assert.True(coat.LocalScale.X < .1f && icicle.CheckFeature(UnitFeature.InvalidReflectDamage));
        Seconds(5);
        Assert.Equal(1, coat.LocalScale.X, .01f);

        // Not on the fallen.
        icicle.SetNowMode(CharaMode.SecondSkill);
        // The fatal blow falls at 3.5 seconds and the look at the coat comes at 5.5, about when it
        // had grown back the first time. A regrowth that ignored her fall would show here.
        icicle.GoNormalSkill(0, true);
        Seconds(3.5f);
        Assert.False(IsUnhurtBy(icicle, Foe, 1_000_000));
        Seconds(2);
        Assert.True(coat.LocalScale.X < .1f);
    }

    [Fact]
    public void What_was_hooked_by_the_ice_fisher_is_struck_at_the_end_of_its_line_and_its_friends_have_ice_on_them()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.IceFisher.Id;
        var (tam, pell) = (Begin("Tam", "Pell"), Member("Pell"));
        // The first stands 4 in front of the fisher and the next 6, so the hooked one and the
        // friend are apart and each must lose health.
        foreach (var (i, caught) in battle.playerUnits.Index())
        {
            (caught.Object.Layer, caught.hpPower) = ((int)Layer.Player, caught.hpMaxPower = 1_000_000);
            caught.SetDisplay(true, true);
            caught.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4 + 2 * i);
        }
        Foe.GoEnterSkill();
        Seconds(1);
        Assert.NotNull(Foe.GetBuff(BuffType.ReduceDamage));
        // Once melted it does not grow again because the program has ended amid the battle.
        Foe.DeleteSkillBuff([BuffType.ReduceDamage], false);
        // Recovery would be the moment to give the ice back; the buff must still be missing a
        // second later.
        Foe.LateRecovery("");
        Seconds(1);
        Assert.Null(Foe.GetBuff(BuffType.ReduceDamage));

        Foe.SetNormalSkillNowIndex(0);
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkill(0, true);
        Assert.True(Foe.IsSkillInterval());
        Seconds(4);
        Assert.Equal((true, true, false), (tam.hpPower < tam.hpMaxPower, pell.hpPower < pell.hpMaxPower, Foe.IsSkillInterval()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Her_scarf_holds_a_foe_as_long_as_it_is_there(bool own)
    {
        hasOwnWeapon = own;
        var snowball = Begin("Snowball");
        var drag = Foe.GetRigidbody()!.Drag;
        var most = 0f;
        Tap(snowball, seconds: 3, () => most = MathF.Max(most, Foe.GetRigidbody()!.Drag));
        Assert.True(most > drag);
        // Compared without tolerance: the scarf has to put back the very value it found, or the
        // foe would stay slower for the rest of the battle.
        Assert.Equal(drag, Foe.GetRigidbody()!.Drag);
        Assert.Empty(Objects.All<QorWireExBulletBattleController>());
    }
}
