/*
 * Tries what single companions, and some foes with the same trades, do in a battle: shields,
 * answers to blows, revivals, summoned helpers, cards, thefts and the worth of each skill. A test
 * sets stage, rank or weapons and the QorBattleTest3 options, calls Begin, and then drives units
 * by hand through their modes and skills. Hit points, effects and places are read afterwards.
 * Where strength matters, two results of Taken are compared, so that the tests speak of ratios and
 * not of fixed damage. TakeTurn plays a later turn, with a step toward the foe before the blow.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests.Companions;

/// <summary>Effects of the companions' trades, as a player sees them.</summary>
public sealed partial class TradeTests : TradeField
{
    /// <summary>
    /// One blow is stopped and the next one hurts. The mode of waiting for a shot is what brings
    /// the things back, without a frame passing.
    /// </summary>
    [Theory]
    [InlineData("Tansy")]
    [InlineData("Bramble")]
    public void What_stands_around_them_takes_blows_and_is_there_again_before_the_next_shot(string name)
    {
        var unit = Begin(name);
        Assert.True(IsUnhurtBy(unit, Foe));
        Assert.False(IsUnhurtBy(unit, Foe));

        unit.SetNowMode(CharaMode.RouletteWait);
        Assert.True(IsUnhurtBy(unit, Foe));
    }

    /// <summary>
    /// No frame is stepped after the blow, so the foe has to lose its hit points within the very
    /// call that hurts the racer.
    /// </summary>
    [Fact]
    public void A_blow_on_the_raft_racer_comes_back()
    {
        var (otter, before) = (Begin("Otter"), Foe.hpPower);
        Assert.False(IsUnhurtBy(otter, Foe));
        Assert.True(Foe.hpPower < before);
    }

    [Fact]
    public void The_door_guard_shields_who_stands_behind_him_and_keeps_poison_out()
    {
        var gorse = Begin("Gorse", "Tam", "Pell");
        // Tam is put 2 behind the guard and Pell 9 before him, so just one of them is in his
        // shelter.
        var place = gorse.Transform.Position;
        (Member("Tam").Transform.Position, Member("Pell").Transform.Position) = (place - new Vector3(0, 0, 2), place + new Vector3(0, 0, 9));

        Assert.False(gorse.CheckAddBuff(BuffType.Poison));

        // No frame passes after the move, so the guard has to be on Tam by the time CheckAddBuff
        // has returned.
        Assert.NotNull(Member("Tam").GetBuff(BuffType.Guard));
        Assert.Null(Member("Pell").GetBuff(BuffType.Guard));
        Assert.False(IsUnhurtBy(gorse, Foe));
    }

    [Theory]
    [InlineData("Whizz")]
    [InlineData("Gorse")]
    public void What_they_suffer_from_is_no_blow(string name)
    {
        var unit = Begin(name, "Tam");
        Member("Tam").Transform.Position = unit.Transform.Position - new Vector3(0, 0, 2);
        // A tenth of all hit points, with the unit itself as its source and a burn as its kind: it
        // hurts like a blow but comes from nobody else.
        unit.AddPercentDamage(new(unit, .1f, PercentDamageType.MaxHP, null, AttributeType.None, PartsType.Body, unit.GetTargetPoint(), false, 1, null,
            Game.Battle.Units.Chance.Sure, false, AttackFeature.None, false, false, 0, BuffType.Burn));
        Assert.Equal(.9f, unit.GetHpPercent(), .02f);
        // Must be false after the burn and true after a real blow, or the first check would prove
        // nothing.
        Assert.False(HasAnswered());

        IsUnhurtBy(unit, Foe);
        Assert.True(HasAnswered());

        // One question serves both names: an answer is either a mode other than standing by, or a
        // guard on the friend behind. It lets a tenth of a second pass first.
        bool HasAnswered()
        {
            Seconds(.1f);
            return unit.nowMode != CharaMode.Standby || Member("Tam").GetBuff(BuffType.Guard) != null;
        }
    }

    [Theory]
    [InlineData("Sloe", BuffType.DeadlyPoison, false)]
    [InlineData("Sloe", BuffType.DeadlyPoison, true)]
    [InlineData("Mother Bobbin", BuffType.ResurrectionPenetrate, false)]
    [InlineData("Mother Bobbin", BuffType.ResurrectionPenetrate, true)]
    public void A_blow_that_misses_leaves_nothing(string name, BuffType effect, bool isMissed)
    {
        var unit = Begin(name);
        // With a million hit points the foes outlast the skill, so an effect laid on one can still
        // be found.
        foreach (var foe in battle.enemyUnits)
        {
            (foe.hpMaxPower, foe.hpPower) = (1_000_000, 1_000_000);
            if (isMissed)
                foe.SetSkillBuff(BuffType.AvoidanceUp, QorBuff2.RestTurnTypes.Default, 9, 1, 1, "", "", "", "", "", "", 0, AttributeType.None, NewAttributeType.None);
        }
        Tap(unit, seconds: 2);
        // Any one foe with the effect is enough when the blows hit, and none may have it when they
        // miss.
        Assert.Equal(!isMissed, battle.enemyUnits.Exists(foe => foe.GetBuff(effect) != null));
    }

    [Fact]
    public void Loaves_bear_light_blows_and_a_heavy_one_costs_one_until_the_next_wave_brings_new_ones()
    {
        var barley = (QorAssaultCaptainPlayerBattleController)Begin("Barley");
        // A blow of 1 leaves all three loaves. The usual 100 costs one each time, so the count
        // goes 2, 1, 0 before he is hurt.
        Assert.True(IsUnhurtBy(barley, Foe, 1) && barley.ATFieldSys.FieldCount == 3);
        for (var left = 2; left >= 0; left--)
            Assert.True(IsUnhurtBy(barley, Foe) && barley.ATFieldSys.FieldCount == left);
        Assert.False(IsUnhurtBy(barley, Foe));

        // New loaves come with the notice of a battle's start. No frame is stepped here, so they
        // are there from the first part of the routine.
        barley.StartRoutine(barley.NotifyBattleStart(1, false, 0));
        Assert.True(IsUnhurtBy(barley, Foe));
    }

    [Fact]
    public void With_his_own_drum_the_baker_rolls_through_the_strongest_foe_out_of_reach_and_is_home_again()
    {
        hasOwnWeapon = true;
        var barley = Begin("Barley");
        // Four away from the foe. The skill is started by hand, since the timed Tap would move him
        // nearer.
        var home = barley.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
        // Summed over all foes, so the test does not have to know which of them he rolls through.
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        barley.SetNowMode(CharaMode.TapSkill);
        barley.GoTapSkill(0);
        Seconds(.5f);
        // Struck half a second into the roll, he must not be hurt; at the end he can be hurt
        // again, stands by and is home.
        Assert.True(IsUnhurtBy(barley, Foe));
        Seconds(4);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        Assert.Equal((true, false, CharaMode.Standby), (Vector3.Distance(home, barley.Transform.Position) < .5f, barley.IsMuteki(), barley.nowMode));
    }

    [Fact]
    public void Whose_attack_ends_out_of_the_picture_with_the_wave_is_back_where_it_began()
    {
        hasOwnWeapon = true;
        var barley = Begin("Barley");
        Strengthen();
        barley.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        var home = barley.Transform.Position;
        barley.SetNowMode(CharaMode.SecondSkill);
        barley.GoNormalSkill();
        // Waits for the moment when he is outside the picture, which is the case the test needs,
        // before the attack is ended.
        for (var end = Time.Now + 5; battle.ContainsScreen(barley.Transform.Position); Host.StepFrame())
            Assert.True(Time.Now < end, "He never leaves it.");
        barley.EndAttack();
        // No frame passes after EndAttack, so that call itself has to bring him back.
        Assert.True(Vector3.Distance(home, barley.Transform.Position) < .5f);
    }

    [Fact]
    public void Who_has_landed_when_the_wave_ends_his_attack_does_not_leap_back_into_the_air()
    {
        var sedge = Begin("Sedge");
        Strengthen();
        // Where she has landed: her old place, a hair below the ground.
        var ground = sedge.Transform.Position with { Y = -.005f };
        // The attack begins 4 up, so a return to where it began would lift her into the air.
        sedge.Transform.Position += new Vector3(0, 4, 0);
        sedge.SetNowMode(CharaMode.SecondSkill);
        sedge.GoNormalSkill();
        // One frame lets the attack start; the check after it makes sure that there is something
        // to end.
        Host.StepFrame();
        Assert.True(sedge.Attack.IsRunning);
        // Puts her down by hand while the attack runs. EndAttack then has to leave her there
        // instead of taking her back up.
        sedge.Transform.Position = ground;
        sedge.EndAttack();
        Assert.Equal(ground.Y, sedge.Transform.Position.Y, .1f);
    }

    [Fact]
    public void When_the_strongest_has_fallen_meanwhile_the_baker_rolls_through_the_next()
    {
        hasOwnWeapon = true;
        var barley = Begin("Barley");
        Strengthen();
        // Six farther on, the second foe is one he reaches by going on after the first.
        battle.enemyUnits[1].Transform.Position += new Vector3(0, 0, 6);
        Fell(battle.enemyUnits[2]);
        barley.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
        // One level more makes the first foe the strongest, so the roll is aimed at it before it
        // falls.
        Foe.level++;
        Tap(barley);
        Seconds(.5f);
        // Felled half a second into the skill, when the target has been chosen.
        Fell(Foe);
        Seconds(3);
        Assert.True(battle.enemyUnits[1].hpPower < battle.enemyUnits[1].GetMaxHp());
    }

    [Fact]
    public void A_tap_puts_the_tree_on_and_bark_grows()
    {
        hasOwnWeapon = true;
        var bracken = (QorPaladinPlayerBattleController)Begin("Bracken");
        Assert.False(IsUnhurtBy(bracken, Foe));
        // What he does in a later turn without the tree. With the tree on it must not be less.
        var alone = Taken(bracken, inTurn: true);
        bracken.SetNowMode(CharaMode.TapSkill);
        bracken.GoTapSkill(0);
        Seconds(2.5f);
        // The blow that hurt him at the start no longer does, and the next wave takes the tree off
        // again.
        Assert.True(bracken.IsUnionMode() && IsUnhurtBy(bracken, Foe));
        Assert.True(Taken(bracken, inTurn: true) >= alone);

        bracken.NortifySetupNextWaveState();
        Assert.False(bracken.IsUnionMode());
    }

    /// <param name="lives">That it has found: with one it stays.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void What_is_made_for_one_shot_goes_off_when_it_is_struck_and_is_gone(int lives)
    {
        var (rocket, before) = (Begin("Whizz"), battle.enemyUnits.Sum(foe => foe.hpPower));
        // Gives the rocket the means to revive and then sets the lives, so that both cases differ
        // in that number alone.
        rocket.Object.Add<QorReviveComponent>().Init(QorReviveController.SpriteRevivalTypes.Common);
        rocket.GetReviveController()!.CurrentRevivalCount = lives;
        // Makes it large before it goes off, because the size has to be kept through the
        // explosion.
        rocket.StartBodyScalingIn(PowerUpType.Continue, true);
        rocket.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        IsUnhurtBy(rocket, Foe, 1);
        Seconds(3);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // With 1 life it is still there and the life is spent; with 0 it is gone. The count is 0
        // in both cases.
        Assert.Equal((lives > 0, 0), (rocket.Object.Active, rocket.GetReviveController()!.CurrentRevivalCount));
        // It has not fallen, and comes back as large.
        Assert.True(rocket.CheckPowerUpSweets());
    }

    /// <summary>
    /// The same blow that sets it off in flight must leave it as it is while it is set for the
    /// throw.
    /// </summary>
    [Fact]
    public void What_goes_off_when_it_is_struck_still_waits_for_its_throw()
    {
        var rocket = Begin("Whizz");
        rocket.SetNowMode(CharaMode.Set);
        IsUnhurtBy(rocket, Foe, 1);
        Seconds(1);
        Assert.Equal(CharaMode.Set, rocket.nowMode);
    }

    [Fact]
    public void The_finder_goes_to_whom_he_has_not_searched_and_his_marks_go_with_him()
    {
        var finder = Begin("Magpie");
        finder.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        finder.SearchingTarget();
        var first = battle.enemyUnits.Single(foe => foe.GetID() == finder.targetId);
        // Marks the first target as searched by this finder, with his ID.
        first.SetSkillBuff(BuffType.Steal, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", finder.GetID(),
            AttributeType.None, NewAttributeType.None);

        // What he has found falls from them whenever they are felled.
        first.GroupTurnEndAllSkillBuff();
        // Both steps of a turn's end have run by now. The mark has to outlast them, or he would go
        // to the same foe again.
        first.DecrementAllSkillBuff();
        finder.SearchingTarget();
        Assert.NotEqual(first.GetID(), finder.targetId);

        // The mark belongs to the finder, so his own fall takes it from the foe.
        finder.SetNowMode(CharaMode.Dead);
        Assert.Null(first.GetBuff(BuffType.Steal));
    }

    /// <summary>
    /// Strikes twice with the same revenge and changes nothing but the foe's attribute, so the
    /// difference between the two results comes from that.
    /// </summary>
    [Theory]
    [InlineData("Bittern")]
    [InlineData("Sooty Tam")]
    [InlineData("Bleached Pell")]
    public void Some_fear_no_revenge_from_the_dark(string name)
    {
        var unit = Begin(name);
        Foe.SetNewAttribute((int)NewAttributeType.Yami);
        Assert.True(IsUnhurtBy(unit, Foe, kind: BuffType.Revenge));
        Foe.SetNewAttribute((int)NewAttributeType.Hikari);
        Assert.False(IsUnhurtBy(unit, Foe, kind: BuffType.Revenge));
    }

    [Fact]
    public void Sweets_teach_the_birds_of_the_marsh_another_trick()
    {
        var coot = Begin("Coot");
        var usual = coot.GetTapSKillName(0);
        // Sets the flag directly, without the growing, and compares the names of the skills rather
        // than their blows.
        coot.SetPowerUpSweets(true);
        Assert.NotEqual(usual, coot.GetTapSKillName(0));
    }

    [Fact]
    public void The_frog_climbs_as_it_gets_weaker()
    {
        // Set before Begin, since the foes are made while the battle starts.
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.ClimbingFrog.Id;
        var tam = Begin("Tam");
        var frog = (QorOdateButaEnemyBattleController2)Foe;
        var before = frog.butaRoot!.Transform.Position.Y;
        // Half of its hit points weaken the frog without felling it. It must then have climbed by
        // .4 to 1.5.
        IsUnhurtBy(frog, tam, frog.GetMaxHp() / 2);
        Seconds(1);
        Assert.InRange(frog.butaRoot.Transform.Position.Y - before, .4f, 1.5f);
    }

    /// <summary>
    /// The number is how many deadly blows are survived. Garnet without her weapon stands up after
    /// the first and the second and is felled by the third.
    /// </summary>
    [Theory]
    [InlineData("Garnet", false, 2)]
    [InlineData("Garnet", true, 3)]
    [InlineData("Flint", false, 1)]
    [InlineData("Flint", true, 2)]
    [InlineData("Tumble Aloft", false, 1, .5f)]
    public void Some_get_up_again_so_often_and_no_oftener(string name, bool hasOwn, int lives, float health = 1)
    {
        hasOwnWeapon = hasOwn;
        var unit = Begin(name);
        var place = unit.Transform.Position.Z;
        // More hit points, since some enemies strike back or harden when they revive.
        battle.enemyUnits.ForEach(foe => foe.hpPower = 1_000_000);
        for (; lives > 0; lives--)
        {
            // Far more than anybody's hit points, so each of these blows costs a life.
            IsUnhurtBy(unit, Foe, 1_000_000);
            Assert.True(unit.IsRunning());
            Assert.Equal(health, unit.GetHpPercent(), .01f);
            Seconds(1.5f);
            // By now the short protection after reviving has to be over, or the next blow would
            // take no life.
            Assert.False(unit.IsMuteki());
            // At the edge of the picture a step aside would lead out of the stage.
            Assert.Equal(place, unit.Transform.Position.Z, .5f);
            // Removes what the revival may have laid on the unit, so each blow meets the same
            // conditions.
            unit.AbsoluteResetAllSkillBuff();
        }
        IsUnhurtBy(unit, Foe, 1_000_000);
        Assert.False(unit.IsRunning());
    }

    [Fact]
    public void A_blow_that_should_fell_the_dancer_leaves_him_on_one_foot_but_not_the_next()
    {
        var fennel = Begin("Fennel");
        IsUnhurtBy(fennel, Foe, 1_000_000);
        // He does not revive with a share of his hit points but keeps exactly 1 of them.
        Assert.Equal((true, 1), (fennel.IsRunning(), fennel.hpPower));
        // Time for whatever follows the first blow to end before the second one is tried.
        Seconds(1.5f);
        IsUnhurtBy(fennel, Foe, 1_000_000);
        Assert.False(fennel.IsRunning());
    }

    [Fact]
    public void Planets_fall_on_one_foe_after_another()
    {
        var juniper = (QorAstrologerPlayerBattleController)Begin("Juniper");
        juniper.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        // The third level is used for its three planets; the short Tap leaves him 3 before the
        // foe.
        Tap(juniper, level: 3);
        Seconds(1.5f);
        // Counts different foes, so two planets on the same one would give 2.
        Assert.Equal(3, juniper.planets.attackTargetInfo.Select(target => target.Unit).Distinct().Count());
    }

    [Fact]
    public void An_anchor_drops_on_the_foe_whom_the_crane_reaches_best_and_softens_it()
    {
        var tam = Begin("Tam of the Crane");
        var (near, best) = (battle.enemyUnits[0], battle.enemyUnits[1]);
        // Along one line at 2, 6 and 12. The middle one is the best reached, though another is
        // nearer.
        foreach (var (foe, way) in new[] { (near, 2), (best, 6), (battle.enemyUnits[2], 12) })
            foe.Transform.Position = tam.Transform.Position + new Vector3(0, 0, way);
        var before = best.hpPower;
        Tap(tam);
        // Looks early, while the face is still shown; the damage is read when 1.5 seconds have
        // passed.
        Seconds(.3f);
        // His face beside the field, as with all great skills of his kin.
        Assert.Contains(Objects.All<QorSkill2>(), skill => skill.Name.StartsWith("Cameo"));
        Seconds(1.2f);
        Assert.Equal(best.GetID(), tam.targetId);
        Assert.True(best.hpPower < before);
        Assert.NotNull(best.GetBuff(BuffType.DefenceDownOneTurn));
    }

    [Fact]
    public void Shadows_take_the_blows_of_their_player_and_go_with_him()
    {
        var yarrow = (QorNecromancerPlayerBattleController)Begin("Yarrow");
        Assert.False(IsUnhurtBy(yarrow, Foe, 1));
        // Lifts him before the short Tap. The timed one would put him at the foe's height, and he
        // would not be calling from the air.
        yarrow.Transform.Position += new Vector3(0, 3, 0);
        Tap(yarrow);
        Seconds(2);
        var shadow = yarrow.GetSummons()!;
        // Also when he calls them in flight.
        Assert.Equal(Foe.Transform.Position.Y, shadow.Transform.Position.Y, .3f);
        var before = shadow.hpPower;
        // The blow is aimed at the player but costs the shadow hit points, with no frame in
        // between.
        Assert.True(IsUnhurtBy(yarrow, Foe, 1) && shadow.hpPower < before);

        yarrow.SetDeadMode();
        Seconds(3);
        Assert.True(shadow == null);
    }

    [Fact]
    public void Out_of_his_own_lamp_one_great_shadow_is_worth_more_than_two_small_ones()
    {
        hasOwnWeapon = true;
        var yarrow = (QorNecromancerPlayerBattleController)Begin("Yarrow");
        // The left side is measured first, with no great shadow, the right side with nothing but
        // great ones.
        Assert.True(TakenBy(great: 0) < TakenBy(great: 100));

        float TakenBy(int great)
        {
            // Sets both rates, so it does not matter which of them is asked for with his own lamp.
            yarrow.m_NPCSpecialRate = yarrow.m_EvolvedSpecialRate = great;
            var taken = Taken(yarrow);
            // Clears the field between the two measurements, so that shadows of the first do not
            // strike in the second.
            yarrow.NotifyBattleContinue(false);
            Seconds(2);
            return taken;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_light_that_comes_home_brings_a_moth_until_the_flame_has_enough(bool isLarge)
    {
        var tallow = (QorNightStarPlayerBattleController)Begin("Tallow");
        // Larger or not, the number of moths must end at the skill's level.
        if (isLarge)
            tallow.StartBodyScalingIn(PowerUpType.Recovery, true);
        tallow.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        var before = tallow.GetAtkPower();
        Tap(tallow);
        Seconds(4);
        Assert.Equal(tallow.skillLevel, tallow.papillons.papillonCount);
        // The attack power is read in the mode of a later turn, where the moths have to show.
        tallow.SetNowMode(CharaMode.SecondSkill);
        Assert.True(tallow.GetAtkPower() > before);
    }

    [Theory]
    [InlineData(QorBattleHpGUI.RareType.None, "Rule")]
    [InlineData(QorBattleHpGUI.RareType.Boss, "Saw")]
    [InlineData(QorBattleHpGUI.RareType.TreasureBox, "Key")]
    public void The_trader_has_another_tool_for_each_kind_of_foe(QorBattleHpGUI.RareType kind, string tool)
    {
        var larch = (QorWeaponDealerPlayerBattleController)Begin("Larch");
        Assert.Contains(tool, larch.tapTools.For(kind, 0));

        // Last on the list and so not the nearest by order; being a boss has to be what makes him
        // choose it.
        battle.enemyUnits[^1].rare = (byte)QorBattleHpGUI.RareType.Boss;
        larch.SearchingTarget();
        Assert.Equal(battle.enemyUnits[^1].GetID(), larch.targetId);
    }

    /// <summary>
    /// The rule stops one blow, and the next one in the same turn already hurts him.
    /// </summary>
    [Fact]
    public void With_his_own_rule_the_trader_is_spared_one_blow()
    {
        hasOwnWeapon = true;
        var larch = Begin("Larch");
        Assert.True(IsUnhurtBy(larch, Foe));
        Assert.False(IsUnhurtBy(larch, Foe));
    }

    [Fact]
    public void When_a_friend_has_struck_the_moon_boat_fires_too()
    {
        var pike = Begin("Pike", "Tam");
        Member("Tam").Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        // The friend counts as the shooter. When the boat itself is the shooter, it must not
        // announce a shot of its own.
        battle.Field.Shooter = Member("Tam");
        // The notice tells through hasToSay whether something follows; the shot itself comes from
        // the routine started below.
        pike.NotifyTapSkillEnd(out var hasToSay);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        pike.StartRoutine(pike.ProcessAfterTapSKillEnd());
        Seconds(2);
        Assert.True(hasToSay && battle.enemyUnits.Sum(foe => foe.hpPower) < before);

        battle.Field.Shooter = pike;
        pike.NotifyTapSkillEnd(out hasToSay);
        Assert.False(hasToSay);
    }

    /// <summary>
    /// Runs with the first and the fourth level, with criticals made sure, so that luck decides
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_star_that_a_lucky_blow_sends_off_blazes_up_at_once(int level)
    {
        var pike = (QorSPiratePlayerBattleController)Begin("Pike");
        (pike.skillLevel, pike.criticalSys.m_AddCriticalPower) = (level, Game.Battle.Units.Chance.Sure);
        // Gathered over all frames, because the blaze may have ended before the two seconds are
        // over.
        var isBlazing = false;
        Tap(pike, seconds: 2, () => isBlazing |= Objects.All<QorSkill2>().Any(skill => skill.Name.StartsWith("Blazes", StringComparison.Ordinal)));
        Assert.True(isBlazing);
    }

    [Fact]
    public void A_boat_without_its_skipper_throws_no_more_stars()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.HushedPike.Id;
        Begin("Tam");
        Foe.GoNormalSkill(0, true);
        // Waits for the boat to come, so that its absence at the end means something.
        for (var end = Time.Now + 2; Objects.First<QorShipBattleController2>() == null; Host.StepFrame())
            Assert.True(Time.Now < end, "No boat comes.");
        Foe.SetDeadMode();
        Seconds(1);
        // Neither the boat nor the stars that it has thrown may outlive the skipper by more than a
        // second.
        Assert.Empty(Objects.All<QorShipBattleController2>());
        Assert.Empty(Objects.All<QorExBulletBattleController>());
    }

    [Fact]
    public void A_burning_light_that_has_gone_out_burns_nobody()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.HushedTallow.Id;
        Begin("Tam");
        Foe.GoNormalSkill(0, true);
        for (var end = Time.Now + 2; !IsBurning(); Host.StepFrame())
            Assert.True(Time.Now < end, "Nothing burns.");
        // Destroys the lights and not the glow. The glow has to end because its light is gone.
        foreach (var light in Objects.All<QorExBulletBattleController>())
            Objects.Destroy(light.Object);
        Seconds(.1f);
        Assert.False(IsBurning());

        // Skills that have ended can still be found, so being there is not enough to count as
        // burning.
        static bool IsBurning() => Objects.All<QorSkill2>().Any(skill => !skill.IsEnd() && skill.Name.StartsWith("Glows", StringComparison.Ordinal));
    }

    [Fact]
    public void The_snowball_strikes_before_its_first_bounce()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.FrostLamp.Id;
        Begin("Tam");
        Foe.GoNormalSkill(0, true);
        // Done as soon as the strike has really begun. A skill that is loaded but still at time 0
        // does not count.
        for (var end = Time.Now + 3; !Objects.All<QorSkill2>()
            .Any(skill => skill.Name.StartsWith("Snow1", StringComparison.Ordinal) && skill.GetNowTime() > 0); Host.StepFrame())
            Assert.True(Time.Now < end, "It only rolls.");
    }

    [Fact]
    public void The_pie_at_her_feet_is_for_the_next_friend()
    {
        var (pasty, tam) = (Begin("Pasty", "Tam"), Member("Tam"));
        // Both are made able to take a pie and both are hungry, so the one at her feet could have
        // been hers.
        foreach (var unit in (QorPlayerBattleController2[])[pasty, tam])
        {
            unit.Object.Layer = (int)Layer.Player;
            unit.SetDisplay(true, true);
            unit.hpPower = 10;
        }
        pasty.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        pasty.SetNowMode(CharaMode.SecondSkill);
        pasty.GoNormalSkill();
        Seconds(2);
        Assert.Equal(10, pasty.hpPower);

        // Fails unless exactly one pie lies there, then puts the friend on top of it.
        tam.Transform.Position = Assert.Single(battle.itemUnits).Transform.Position;
        Seconds(1);
        Assert.True(tam.hpPower > 10);
    }

    [Fact]
    public void Pies_and_second_helpings_are_not_lost_with_the_turn_that_wins_a_wave()
    {
        // The tuple calls Begin first; the other two can be found only in a battle that has
        // started.
        var (pasty, hungry, served) = (Begin("Pasty", "Tam", "Sorrel"), Member("Tam"), Member("Sorrel"));
        (hungry.hpPower, served.hpPower) = (hungry.GetMaxHp() * .1f, served.GetMaxHp() * .5f);
        Lay(served, BuffType.Regenerator, .1f, turnEnd: "P_Common:SecondHelping");
        pasty.SetNowMode(CharaMode.SecondSkill);
        pasty.GoNormalSkill();
        Seconds(2);
        // Ends the wave in the turn in which the pies lie there, before anybody has picked them
        // up.
        battle.enemyUnits.ForEach(Fell);
        // What she has felled leaves another.
        pasty.NotifyKill(Foe.GetID(), weak: false);
        for (var end = Time.Now + 30; battle.nowWaveIndex == 0; Host.StepFrame())
            Assert.True(Time.Now < end, "The next wave does not begin.");
        // Tam rises from .1 to .7 by the pies, Sorrel from .5 to .6 by one helping of .1.
        Assert.Equal((.7f, .6f), (hungry.GetHpPercent(), served.GetHpPercent()));
    }

    [Fact]
    public void What_the_taster_sips_makes_his_next_skill_a_greater_one()
    {
        var vesper = (QorVampirePlayerBattleController2)Begin("Vesper");
        vesper.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        var before = vesper.GetTapSKillName(0);
        Tap(vesper);
        Seconds(3);
        // One sip for each level of the skill. The changed name shows that the next skill is
        // another one, and his fall undoes it.
        Assert.Equal(vesper.skillLevel, vesper.AtkDrainPower);
        Assert.NotEqual(before, vesper.GetTapSKillName(0));

        vesper.SetNowMode(CharaMode.Dead);
        Assert.Equal(before, vesper.GetTapSKillName(0));

        vesper.skillLevel = 5;
        // Each pair sets the sips first and then reads the power, as tuples are filled from left
        // to right: powers for 0 to 5 sips.
        float[] strength = [.. Enumerable.Range(0, 6).Select(sips => (vesper.AtkDrainPower = sips, vesper.GetAtkPower()).Item2)];
        // Holds only for a strictly rising row: sorting would move a smaller value, and Distinct
        // would drop a repeated one.
        Assert.Equal(strength.Distinct().Order(), strength);
    }

    [Fact]
    public void With_all_gifts_she_poisons_most()
    {
        // Gives the first companion the greatest number of gifts, and has to be set before Begin.
        Objects.First<QorBattleTest3>()!.npcPlus1 = Run.MaxNPCDoubleCount;
        Tap(Begin("Saffron"), seconds: 2);
        // Four gifts bring a tenth of a foe's hit points, and the others still count.
        Assert.InRange(battle.enemyUnits.Max(foe => foe.GetBuff(BuffType.Poison)?.BuffValue ?? 0), .11f, .2f);
    }

    [Fact]
    public void The_flute_teacher_has_another_lesson_for_who_is_near()
    {
        var reed = (QorIemotoPlayerBattleController)Begin("Reed");
        // Uses up the blow that his trade stops, before the lessons are compared.
        Assert.True(IsUnhurtBy(reed, Foe));
        (reed.fixDamageRate, reed.Transform.Position) = (0, Foe.Transform.Position - new Vector3(0, 0, 2));
        reed.SetEnemyTargetData(Foe.GetID());
        // The lesson is read from the name of the skill: near with a rate of 0 it is one, with 100
        // another. Ten farther away it is the usual tap, although the rate is still 100.
        Assert.Contains("Raps", reed.GetTapSKillName(0));
        (reed.fixDamageRate, reed.fixDamageDefense) = (100, 0);
        Assert.Contains("Cracks", reed.GetTapSKillName(0));
        reed.Transform.Position -= new Vector3(0, 0, 10);
        Assert.Contains("Tap", reed.GetTapSKillName(0));

        // The lesson for hard foes takes a share, but not only that.
        (Foe.hpMaxPower, Foe.hpPower) = (1_000_000, 20);
        // The foe has 20 of a million hit points left and must still fall.
        Tap(reed, seconds: 1);
        Assert.False(Foe.IsRunning());
    }

    [Fact]
    public void With_his_own_flute_each_reed_throws_a_blow_back_from_the_first_wave_on()
    {
        hasOwnWeapon = true;
        var (reed, before) = (Begin("Reed"), Foe.hpPower);
        // Unhurt at first, and the foe has lost hit points at once; the second blow of the same
        // strength gets through.
        Assert.True(IsUnhurtBy(reed, Foe, 1000));
        Assert.True(Foe.hpPower < before);
        Assert.False(IsUnhurtBy(reed, Foe, 1000));
    }

    [Fact]
    public void With_his_own_horn_the_first_blow_finds_only_letters()
    {
        hasOwnWeapon = true;
        var quill = Begin("Quill Express");
        Assert.True(IsUnhurtBy(quill, Foe));
        Seconds(1);
        // The blow is struck before the mode is read, so this also says that being hurt does not
        // make him leave his place.
        Assert.Equal((false, CharaMode.Standby), (IsUnhurtBy(quill, Foe), quill.nowMode));

        // Also when another foe is nearer.
        battle.enemyUnits[1].Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 5);
        // From 7 away the second foe, 5 before the first, stands between them and is nearer. The
        // answer must still go to the one who struck.
        foreach (var away in (ReadOnlySpan<float>)[1.5f, 7])
        {
            quill.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, away);
            var before = Foe.hpPower;
            IsUnhurtBy(quill, Foe, 1);
            Seconds(.5f);
            Assert.True(Foe.hpPower < before);
        }

        // Poison comes from nobody.
        Assert.Equal(quill.normalDamageSkillName, quill.getDamageSkillName(false, false, BuffType.None, quill));
    }

    /// <summary>
    /// Each side answers blows, so one blow could go back and forth without end.
    /// </summary>
    [Theory]
    [InlineData("Otter", "Hushed Quill Express")]
    [InlineData("Quill Express", "Hushed Otter")]
    [InlineData("Quill Express", "Lost Echo")]
    public void Two_who_answer_blows_come_to_an_end(string name, string foe)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.All.First(enemy => enemy.Name.En == foe).Id;
        var unit = Begin(name);
        Strengthen();
        battle.isInBattleTime = true;
        // Gives the foe an answer of its own on top of its trade.
        Lay(Foe, BuffType.Revenge);
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        IsUnhurtBy(unit, Foe);
        Seconds(1.5f);
        // Whatever answers there are have to be over after 1.5 seconds. A second later neither
        // side may have lost anything more.
        var left = (unit.hpPower, Foe.hpPower);
        Seconds(1);
        Assert.Equal(left, (unit.hpPower, Foe.hpPower));
    }

    /// <summary>What comes back once cost all hit points in a single turn, or most of them for one strong blow.</summary>
    [Theory]
    [InlineData("Pell", "Hushed Quill Express")]
    [InlineData("Marl", "Hushed Otter")]
    public void Blows_at_a_foe_that_answers_do_not_cost_a_life(string name, string foe)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.All.First(enemy => enemy.Name.En == foe).Id;
        var unit = Begin(name);
        (Foe.hpMaxPower, Foe.hpPower) = (1_000_000, 1_000_000);
        battle.isInBattleTime = true;
        // As after a flight.
        unit.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        Tap(unit, seconds: 3);
        // The upper limit makes sure that something did come back, the lower one that it cost at
        // most two fifths.
        Assert.InRange(unit.GetHpPercent(), .6f, .99f);
    }

    [Theory]
    [InlineData("Quill Express", true)]
    [InlineData("Hazel", false)]
    public void The_mark_above_a_foe_is_right_about_who_finds_its_weak_colour(string name, bool hasOwn)
    {
        (hasOwnWeapon, rank) = (hasOwn, 8);
        var unit = Begin(name);
        // Leaves one foe, so that the sum in Taken is the damage to the one whose colour changes.
        battle.enemyUnits.RemoveRange(1, battle.enemyUnits.Count - 1);
        // The first skill may push the foe, so it is put back before the second is measured.
        var place = Foe.Transform.Position;
        Foe.attributeType = AttributeType.None;
        var usual = Taken(unit);
        (Foe.attributeType, Foe.Transform.Position) = (QorBattleAttributeUpDown.GetBadAttribute(unit.attributeType), place);
        // The same skill has to do over 5 per cent more against the weak colour than against none.
        Assert.True(Taken(unit) > 1.05f * usual);
        Assert.True(unit.IsChangeTargetAttributeUpDown(Foe, out var mark) && mark == QorBattleAttributeUpDown.RelationType.Up);
    }

    [Theory]
    [InlineData("Campion")]     // strikes with light
    [InlineData("Thimble")]     // goes through all defence
    [InlineData("Tam")]
    public void The_mark_above_a_foe_tells_whether_its_colour_matters(string name)
    {
        rank = 8;
        var unit = Begin(name);
        // With one foe left, the damage cannot be shared differently between the two measurements.
        battle.enemyUnits.RemoveRange(1, battle.enemyUnits.Count - 1);
        var place = Foe.Transform.Position;
        Foe.attributeType = AttributeType.None;
        var usual = Taken(unit);
        (Foe.attributeType, Foe.Transform.Position) = (unit.GetGoodAttribute(), place);
        var mark = new SceneObject("Mark").With<QorBattleAttributeUpDown>();
        mark.Init(Foe, Vector3.Zero);
        // Does not say which companion is which: the mark has to point up exactly when the
        // measured damage rises by over 5 per cent.
        Assert.Equal(Taken(unit) > 1.05f * usual, mark.RelationOf(battle, unit, Foe) == QorBattleAttributeUpDown.RelationType.Up);
    }

    [Theory]
    [InlineData("Hushed Reed")]
    [InlineData("Wrapped Humbug")]
    public void A_broom_sweeps_away_whatever_blocks_the_blow(string name)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.All.Single(enemy => enemy.Name.En == name).Id;
        var heather = Begin("Heather");
        // Keeps the foe alive after its cover is swept away, so the loss can be read from it.
        Strengthen();
        var before = Foe.hpPower;
        Tap(heather, seconds: 2);
        Assert.True(Foe.hpPower < before);
    }

    /// <summary>
    /// Takes its cases from the enemies themselves, so one that is added with a voice is tried as
    /// well.
    /// </summary>
    public static TheoryData<string> Hushed() => [.. Enemies.All.Where(enemy => enemy.Voice != null).Select(enemy => enemy.Name.En)];

    [Theory]
    [MemberData(nameof(Hushed))]
    public void Whoever_took_a_voice_strikes_the_party_with_its_trade(string name)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.All.Single(enemy => enemy.Name.En == name).Id;
        var tam = Begin("Tam");
        // The layer after his shot.
        tam.Object.Layer = (int)Layer.Player;
        tam.SetDisplay(true, true);
        tam.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        // Fills him up so that he outlives the skill, and keeps the number to compare with.
        var before = tam.hpPower = tam.hpMaxPower = 1_000_000;
        // Names the target by ID, because the foe's skill is started by hand here and no search
        // comes before it.
        Foe.SetEnemyTargetData(tam.GetID());
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkill(0, true);
        Seconds(3);
        Assert.True(tam.hpPower < before);
    }

    [Fact]
    public void An_old_neighbour_behind_his_hurdles_comes_to_help_in_the_orchard()
    {
        const int orchard = 206, lastWave = 4;
        stage = orchard;
        // He is there in this wave; the stage and the wave both have to be set before Begin.
        Objects.First<QorBattleTest3>()!.startWaveNo = lastWave;
        Begin("Tam");
        var hedge = (QorBehemothSupporterBattleController2)battle.supporterUnits.Single();
        // Reads the count once and lets it run down: as many blows are stopped as there were
        // hurdles, and the next one hurts.
        for (var hurdles = hedge.shieldCount; hurdles > 0; hurdles--)
            Assert.True(IsUnhurtBy(hedge, Foe));
        Assert.False(IsUnhurtBy(hedge, Foe));

        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        hedge.GoNormalSkill(0, true);
        Seconds(3);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        // Upright he looks almost straight toward smaller Z. Lying down, he would point elsewhere.
        Assert.True(hedge.Transform.Forward.Z < -.9f, "He lies on the ground.");
    }

    [Fact]
    public void A_miracle_on_the_reels_doubles_what_comes_next()
    {
        // The reels are laid out beforehand: first the miracle, then the dresses, read from index
        // 0.
        const int miracle = 2, dresses = 4;
        var copper = (QorGamblerPlayerBattleController2)Begin("Copper");
        var record = QorDynamicStatusManager.Instance.BattleData;
        (record.resultGamblerSlot, record.IndexGamblerSlot) = ([miracle, dresses], 0);
        // Thrown far back: only what is won reaches the foes.
        copper.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 13);
        var before = battle.enemyUnits.Sum(foe => foe.hpPower);
        copper.SetNowMode(CharaMode.TapSkill);
        copper.GoTapSkill(0);
        Seconds(5);
        // Both results are used, so the index is 2. The prize stands at dresses - 1, index 3, and
        // is twice the first drop number.
        Assert.Equal((2, 2 * copper.slotDropNum[0], false),
            (record.IndexGamblerSlot, record.summaryGamblerSlot[dresses - 1], copper.waitForSkillFinish));
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
    }

    [Fact]
    public void Nobody_pauses_while_reels_turn_also_after_a_wave_that_ended_under_them()
    {
        Begin("Copper");
        // Goes through the first wave, ends it while the reels turn, and asks the same of the
        // second.
        foreach (var wave in (int[])[0, 1])
        {
            for (var end = Time.Now + 60; battle.nowWaveIndex != wave || battle.battleState != State.Battle
                || !battle.Choice.IsOpen; Host.StepFrame())
                Assert.True(Time.Now < end, "The wave does not begin.");
            // Shown before the tap, so that its absence a second later is the work of the reels.
            Assert.True(battle.battlePauseGUI!.isShow);
            var copper = Member("Copper");
            copper.SetNowMode(CharaMode.Standby);
            Tap(copper, seconds: 1);
            Assert.False(battle.battlePauseGUI!.isShow);
            // Walks over a copy, since sending foes out may shorten the list.
            foreach (var foe in battle.enemyUnits.ToArray())
                foe.SetOutMode(false);
        }
    }

    [Fact]
    public void A_card_that_nobody_turns_is_turned_and_the_dealer_steps_aside_until_the_next_wave()
    {
        var dealer = (QorEvolvedGamblerPlayerBattleController)Begin("Copper Fortune");
        var cards = QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData;
        dealer.SetNowMode(CharaMode.PreViewShot);
        dealer.GoTapSkill(0);
        // Nobody chooses a card. After 4 seconds none is counted and he still waits; after 10 one
        // has been turned and he is gone from the field.
        Seconds(4);
        Assert.Equal((true, 0), (dealer.IsTapSkillInterval(), cards.CountCards()));
        Seconds(6);
        Assert.Equal((false, 1), (dealer.Object.Active, cards.CountCards()));

        dealer.NortifySetupNextWaveState();
        Assert.False(dealer.useSkill);
    }

    [Theory]
    [InlineData(EvolvedGamblerCardUI.CardType.gold, DropItemType.GoldBox)]
    [InlineData(EvolvedGamblerCardUI.CardType.black, DropItemType.JewelBox)]
    public void Whoever_turns_a_better_card_sees_its_box_at_once_and_after_a_crash(EvolvedGamblerCardUI.CardType card, DropItemType box)
    {
        var dealer = (QorEvolvedGamblerPlayerBattleController)Begin("Copper Fortune");
        Strengthen();
        var cards = QorDynamicStatusManager.Instance.BattleData.EvolvedGamblerSlotData;
        cards.nomalBlackCard = (int)DropItemType.JewelBox * 10_000_000;
        // With the same card in all places it does not matter which one is turned.
        Array.Fill(dealer.selectCards, (int)card);
        // No time to choose, so the card is turned at once.
        dealer.selectMaxTime = 0;
        dealer.SetNowMode(CharaMode.PreViewShot);
        dealer.GoTapSkill(0);
        Seconds(5);
        var icons = battle.battleStageGUI!.boxScrs;
        Assert.Single(icons, icon => icon.GetIconType() == box);
        // Empties the picture as a restart would. The box must come back from the stored cards.
        icons.Clear();
        cards.RecoveryGUI(battle.battleStageGUI);
        Assert.Single(icons, icon => icon.GetIconType() == box);
    }

    [Fact]
    public void The_dealer_bows_after_his_last_coin_which_is_always_heads()
    {
        var dealer = (QorEvolvedGamblerPlayerBattleController)Begin("Copper Fortune");
        Strengthen();
        dealer.selectMaxTime = 0;
        dealer.SetNowMode(CharaMode.PreViewShot);
        // Index 4, the fifth level, throws five coins.
        dealer.GoTapSkill(4);
        List<QorBattleController2> coins = [];
        List<string> sides = [];
        for (var end = Time.Now + 6; Time.Now < end; Host.StepFrame())
        {
            // Each frame adds just the coins not seen before, so the sides stand in the order in
            // which the coins appeared.
            foreach (var coin in Objects.All<QorBattleController2>().Where(unit => unit.Name.StartsWith("Heads") || unit.Name.StartsWith("Tails")).Except(coins).ToArray())
            {
                coins.Add(coin);
                // Both words have five letters, so cutting there drops whatever follows the side
                // in the name.
                sides.Add(coin.Name[..5]);
            }
        }
        Assert.Equal((5, "Heads"), (sides.Count, sides[^1]));
    }

    [Fact]
    public void Linnet_sings_to_one_foe_after_the_other_and_then_with_her_friends()
    {
        var linnet = Begin("Linnet Aloud", "Tam");
        Strengthen();
        // Stops before the song with her friends begins; by then at least three foes must have
        // been struck.
        Tap(linnet, seconds: 1.7f);
        Assert.True(battle.enemyUnits.Count(foe => foe.hpPower < foe.hpMaxPower) >= 3);

        // Taken between the two parts, so that the second one has to do damage of its own.
        var left = battle.enemyUnits.Sum(foe => foe.hpPower);
        Seconds(2);
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < left);
        Assert.Equal(linnet.hpMaxPower, linnet.hpPower);
    }

    [Theory]
    [InlineData(-4, 1)]       // no foe between them
    [InlineData(9, 1.05f)]
    public void Linnet_is_no_softer_with_a_friend_than_alone(float place, float rate)
    {
        var linnet = Begin("Linnet Aloud", "Tam");
        foreach (var other in battle.enemyUnits[1..])
            Fell(other);
        var tam = Member("Tam");
        // Takes the friend out of the song for the first measurement and back in for the second.
        tam.SetNowMode(CharaMode.RouletteWait);
        var alone = Taken(linnet);
        tam.SetNowMode(CharaMode.Standby);
        // Keeps him exactly where he is put, as the result depends on what stands between the two.
        tam.GetRigidbody()!.IsKinematic = true;
        tam.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, place);
        // With the friend at 9, beyond the foe, she must reach .99 * 1.05, about 1.04 times her
        // damage alone; at -4 it is .99. More than 1.15 is too much in either case.
        Assert.InRange(Taken(linnet), .99f * rate * alone, 1.15f * alone);
    }

    [Fact]
    public void Tumble_bounces_on_a_foe_and_stands_aside_again()
    {
        var tumble = Begin("Tumble Aloft");
        // Felled before the skill, so that all bounces have to be on the one foe that is counted.
        foreach (var other in battle.enemyUnits[1..])
            Fell(other);
        var (blows, left) = (0, Foe.hpPower);
        Tap(tumble, seconds: 3, eachFrame: () =>
        {
            if (Foe.hpPower < left)
                blows++;
            left = Foe.hpPower;
        });
        // He has rolled into it before.
        Assert.Equal(4, blows);
        Assert.True(Foe.Transform.Position.Z - tumble.Transform.Position.Z > 1.5f);
    }

    [Theory]
    [InlineData("Tumble Aloft", false)]    // three heads
    [InlineData("Tumble Aloft", true)]    // all at once
    [InlineData("Kestrel", false)]    // from foe to foe
    [InlineData("Prompt", false)]    // goes round them
    public void Whoever_goes_to_several_foes_leaves_out_neither_of_two(string name, bool hasOwn)
    {
        (stage, hasOwnWeapon) = (104, hasOwn);
        var unit = Begin(name);
        Strengthen();
        Fell(battle.enemyUnits[2]);
        var place = Foe.Transform.Position;
        // Puts one foe on each side of the companion: at -2 and 2, or with the own weapon at -3.5
        // and 3.5.
        foreach (var (foe, way) in new[] { (Foe, -2), (battle.enemyUnits[1], 2) })
            foe.Transform.Position = place + new Vector3(0, 0, hasOwn ? way * 1.75f : way);
        // Right between them, so going to one leads away from the other.
        unit.Transform.Position = place;
        Tap(unit);
        Seconds(2);
        Assert.All(battle.enemyUnits[..2], foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
    }

    [Theory]
    [InlineData(-1.8f)]    // hangs beside the board
    [InlineData(1.8f)]
    public void A_barrel_stays_on_the_board_where_it_is_needed(float away)
    {
        stage = 104;
        Objects.First<QorBattleTest3>()!.startWaveNo = 2;
        var tumble = Begin("Tumble");
        Strengthen();
        // Starts on either side of the foe. The barrel has to cost each foe over 240 hit points,
        // not merely touch it.
        tumble.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, away);
        Tap(tumble);
        Seconds(2.5f);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp() - 240));
    }

    [Theory]
    [InlineData(103, 4)]    // on the end of a board, between it and the next one
    [InlineData(307, 6.5f)]    // on a slanting one
    public void A_barrel_comes_down_from_a_board_below_which_foes_stand(int where, float high)
    {
        stage = where;
        var tumble = Begin("Tumble");
        Strengthen();
        // Begins high above the boards and lets the barrel fall; every foe of the wave must have
        // been struck in the end.
        tumble.Transform.Position = new(0, high, 6);
        Tap(tumble);
        Seconds(2.5f);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
    }

    [Fact]
    public void Puddings_drop_past_a_board_that_hangs_over_all_foes()
    {
        stage = 103;
        var figgy = (QorDevilManPlayerBattleController2)Begin("Figgy");
        Strengthen();
        // Stands him on whatever is under a point 2.5 above the foe and a little before it.
        figgy.Transform.Position = Rehearsal.OnTop(Foe.Transform.Position + new Vector3(0, 2.5f, -.5f));
        // Makes the special skills the only ones he can tap, so that the test does not wait for
        // luck.
        figgy.tapSkillNames = figgy.specialTapSkillNames;
        Tap(figgy);
        Seconds(3);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));

        // On the ground, where they stay, there has to be somebody.
        Assert.True(Roll(below: 0));
        Assert.False(Roll(below: 3));

        bool Roll(float below)
        {
            figgy.Transform.Position = new(0, battle.enemyUnits.Min(foe => foe.Transform.Position.Y) - below, 0);
            // The name is drawn anew at each call. Among 300 draws a special one must turn up when
            // he is level with the lowest foe, and none when he is 3 below it.
            return Enumerable.Range(0, 300).Any(_ => figgy.specialSkillNames.Contains(figgy.GetNormalSkillName(0)));
        }
    }

    /// <summary>
    /// The third case flies with a weapon of his own although nothing else in the test differs.
    /// </summary>
    [Theory]
    [InlineData("Flint Ash", false)]
    [InlineData("Flint Ash", true)]
    [InlineData("Pike", true)]    // his body says so
    public void Some_fly_with_the_weapon_that_is_made_for_them(string name, bool own)
    {
        hasOwnWeapon = own;
        Assert.Equal(own, Begin(name).CheckFeature(UnitFeature.Flying));
    }

    [Fact]
    public void Each_blow_makes_Flint_hotter_and_horns_help_him_too()
    {
        var flint = Begin("Flint Ash");
        // Three measurements in a row, each from full hit points and the same seed, so a
        // difference comes from Flint.
        float[] blows = [Taken(flint), Taken(flint), Taken(flint)];
        Assert.Equal(blows.Order().Distinct(), blows);
        Lay(flint, BuffType.AttackUp, 2);
        // A doubled attack is to show almost fully on top of the heat: over 1.8 times the third
        // blow.
        Assert.True(Taken(flint) > blows[2] * 1.8f);
    }

    [Theory]
    [InlineData(ShotRouletteResult.Normal, false, false)]
    [InlineData(ShotRouletteResult.Good, false, true)]
    [InlineData(ShotRouletteResult.Normal, true, true)]    // needs no choice
    public void The_player_tells_Magpie_to_take_the_blade_or_the_purse(ShotRouletteResult choice, bool hasOwn, bool steals)
    {
        hasOwnWeapon = hasOwn;
        var magpie = Begin("Magpie Royal");
        // Stands for the player's shot. A good one means the purse, a normal one the blade, unless
        // she has her own weapon.
        magpie.NotifyShotRouletetResult(choice);
        Tap(magpie, seconds: 1);
        Assert.Equal(steals, battle.enemyUnits.Exists(foe => foe.GetBuff(BuffType.Steal) != null));

        // What she holds stays hers, also when its owner falls out of the stage.
        foreach (var foe in battle.enemyUnits.ToArray())
            foe.SetOutMode(false);
        // The foes have fallen out of the stage by now. What was taken from them must still be in
        // the record, and nothing if she took the blade.
        Assert.Equal(steals, Run.BattleData.CreateThiefGets() != null);
    }

    [Fact]
    public void Each_sweet_makes_Marl_larger_and_stronger_three_times()
    {
        var marl = Begin("Marl Risen");
        var sizes = new List<(float, float)>();
        for (var sweet = 0; sweet < 4; sweet++)
        {
            marl.StartBodyScalingIn(PowerUpType.Donuts, false);
            sizes.Add((marl.GetPowerUpScale(), marl.GetAtkPower()));
        }
        // The first three pairs have to rise and the fourth to equal the third. Pairs are ordered
        // by size first and by power where the sizes are equal.
        Assert.Equal(sizes.Take(3).Order().Distinct().Append(sizes[2]), sizes);
    }

    /// <summary>Grown, she plays other skills with it.</summary>
    [Fact]
    public void A_sweet_makes_Rill_stronger_also_with_her_own_bucket()
    {
        hasOwnWeapon = true;
        var rill = Begin("Rill of the Fountains");
        // Both skills are measured before she grows, because afterwards other ones are played.
        var (tap, turn) = (Taken(rill), Taken(rill, inTurn: true));
        rill.StartBodyScalingIn(PowerUpType.Donuts, true);
        Assert.True(Taken(rill) > tap && Taken(rill, inTurn: true) > turn);
    }

    [Theory]
    [InlineData("Dunnock Ridge")]
    [InlineData("Vetch")]
    [InlineData("Opal")]
    [InlineData("Willow")]
    public void An_answer_to_one_blow_still_comes_when_the_next_one_hurts(string name)
    {
        var struck = Begin(name);
        var body = struck.GetAvatar()!.GetAvatarBody()!.Object;
        // The same kind of counter is kept in three places: in the unit itself for two of them,
        // otherwise in the data of the body, which is of one of two types.
        var counter = struck switch
        {
            QorBC608PlayerBattleController dunnock => dunnock.counter,
            QorNINjaGirlsPlayerBattleController vetch => vetch.m_CounterSkillSystem,
            _ => body.Get<QorGunmanGirlsPlayerBodyData>()?.m_CounterSkillSystem ?? body.Get<QorSamuraiGirlsPlayerBodyData>()!.m_CounterSkillSystem,
        };
        var before = Foe.hpPower;
        // At 100 the counter is sure to come and the blow does not hurt. At -1 it cannot come, so
        // the second blow does.
        counter.m_CounterRate = 100;
        Assert.True(IsUnhurtBy(struck, Foe));
        counter.m_CounterRate = -1;
        Assert.False(IsUnhurtBy(struck, Foe));
        // The answer to the first blow is still on its way when the second one hurts, and must
        // arrive all the same.
        Seconds(2);
        Assert.True(Foe.hpPower < before);
    }

    [Theory]
    [InlineData("The Well")]
    [InlineData("Flint")]
    [InlineData("Mother Brood")]
    [InlineData("Tumble Aloft")]
    [InlineData("Cobb")]
    public void Two_quick_blows_take_one_life(string name)
    {
        var unit = Begin(name);
        // Companions without a way to revive get one here, so that all of them have exactly one
        // life to lose.
        if (unit.GetReviveController() == null)
            unit.Object.Add<QorReviveComponent>().Init();
        unit.GetReviveController()!.CurrentRevivalCount = 1;
        // The second blow falls a tenth of a second after the first, while the unit is getting up,
        // and must not fell it.
        for (var blow = 0; blow < 2; blow++)
        {
            Seconds(.1f);
            IsUnhurtBy(unit, Foe, 1_000_000);
        }
        Assert.True(unit.IsRunning());
    }

    [Theory]
    [InlineData("Lilac")]
    [InlineData("Crumb")]
    public void Who_cares_for_the_nearest_friend_does_not_forget_those_who_still_wait(string name)
    {
        var nurse = Begin(name, "Cobb");
        // The friend has not been thrown yet, so she is no one who stands near on the field.
        Member("Cobb").SetNowMode(CharaMode.RouletteWait);
        Lay(Member("Cobb"), BuffType.Poison);
        Tap(nurse, seconds: 2);
        Assert.Null(Member("Cobb").GetBuff(BuffType.Poison));
    }

    [Fact]
    public void When_Bobbin_has_pedalled_the_table_stands_up_and_after_its_own_skill_it_sits_down()
    {
        var bobbin = Begin("Mother Bobbin");
        Tap(bobbin, seconds: 2);
        // The table is a unit with a job of its own that has taken her place among the players.
        var table = (QorPlayerBattleController2)battle.playerUnits.Single(unit => unit.GetJob() == Units.Named("Bobbin Upright").Job);
        // One of the two is active at a time, and the table has as many hit points at most as she
        // has.
        Assert.Equal((true, false, bobbin.GetMaxHp()), (table.Object.Active, bobbin.Object.Active, table.GetMaxHp()));
        // It needs more room, and comes down again: to the ground, or the foot of the ramp.
        Assert.InRange(table.Transform.Position.Y, -.05f, .5f);
        Tap(table, seconds: 2);
        // After its own skill the table leaves and she is on the list again.
        Assert.Contains(bobbin, battle.playerUnits);
    }

    [Fact]
    public void Mother_Bobbin_unpicks_one_life_however_many_stitches_it_takes()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.HushedFennel.Id;
        var bobbin = Begin("Mother Bobbin");
        (Foe.hpMaxPower, Foe.hpPower) = (1_000_000, 1_000_000);
        var lives = Foe.GetReviveController()!;
        // Four lives, so that a life for each stitch would show: the count must be 3 and not less.
        lives.CurrentRevivalCount = 4;
        Tap(bobbin, seconds: 2);
        Assert.Equal(3, lives.CurrentRevivalCount);
    }

    [Fact]
    public void Rill_knows_three_tunes_and_begins_anew_with_each_wave()
    {
        var rill = Begin("Rill of the Fountains");
        var tunes = new List<string?>();
        // Reads the name, then plays the turn that moves on to the next tune.
        for (var turn = 0; turn < 4; turn++)
        {
            tunes.Add(rill.GetNormalSkillName(0));
            rill.GoNormalSkill(0, true);
        }
        // Three different tunes, and the fourth turn is the first again. She then stands before
        // the second, so it takes the new wave to bring back tunes[0].
        Assert.Equal((3, tunes[0]), (tunes.Distinct().Count(), tunes[3]));
        rill.NortifySetupNextWaveState();
        Assert.Equal(tunes[0], rill.GetNormalSkillName(0));
    }

    [Fact]
    public void A_thorn_follows_each_cut()
    {
        var thistle = Begin("Thistle");
        var (blows, left) = (0, Foe.hpPower);
        Tap(thistle, seconds: 2, eachFrame: () =>
        {
            if (Foe.hpPower < left)
                blows++;
            left = Foe.hpPower;
        });
        // One loss for the cut and a second, in a later frame, for the thorn.
        Assert.Equal(2, blows);
    }

    [Theory]
    [InlineData("Marl")]    // throws things
    [InlineData("Wren")]    // has skills of her own
    [InlineData("Skate")]    // plays the same one at any time
    [InlineData("Yarrow")]    // has a shadow by then
    public void An_aimed_tap_is_worth_several_later_turns(string name)
    {
        var unit = Begin(name);
        var tap = Taken(unit);
        // Between .15 and .35: one tap is worth about three to seven later turns.
        Assert.InRange(Taken(unit, inTurn: true) / tap, .15f, .35f);
    }

    [Theory]
    [InlineData("Limelight", 307, 4, 2)]
    [InlineData("Skewer", 307, 4, 2)]
    [InlineData("Old Spool", 307, 4, 2)]    // comes down first
    [InlineData("Curtsey", 104, 0, 6)]    // leaps over a wall
    public void Some_reach_a_foe_far_below_or_behind_a_wall(string name, int place, float above, float before)
    {
        stage = place;
        var unit = Begin(name);
        Strengthen();
        // The first three start 4 above the foe and 2 before it, the last one on the same level
        // and 6 before it.
        unit.Transform.Position = Foe.Transform.Position + new Vector3(0, above, -before);
        Tap(unit);
        Seconds(2.5f);
        Assert.True(Foe.hpPower < Foe.GetMaxHp());
    }

    [Fact]
    public void One_large_snowball_is_worth_as_much_as_many_against_a_single_foe()
    {
        var slinger = (QorFateArcherPlayerBattleController)Begin("Snowball");
        foreach (var other in battle.enemyUnits[1..])
            Fell(other);
        Seconds(2);
        var many = Taken(slinger);
        // The same unit, foe and seed; the one thing that changes is that he throws a single large
        // ball.
        slinger.equipSpecialWeapon = true;
        Assert.True(Taken(slinger) > many);
    }

    [Theory]
    [InlineData("Ember", 307, 1)]
    [InlineData("Sprig", 307, 1)]    // her weeds are small
    [InlineData("Ember", 107, 4)]    // a foe who is much taller than wide
    [InlineData("Moss", 307, 1)]    // finds a foe by its middle
    [InlineData("Zinnia", 307, 1)]    // her hats come down early
    public void Who_is_near_enough_to_stop_walking_in_a_later_turn_reaches_the_foe(string name, int stage, int wave)
    {
        this.stage = stage;
        Objects.First<QorBattleTest3>()!.startWaveNo = wave;
        var unit = Begin(name);
        // The farthest place from which a unit no longer walks, less .1. With a radius of .5 and a
        // search length of 2 it is 2.4 before the foe's middle, on the ground.
        unit.Transform.Position = Foe.GetTargetPoint() with { Y = 0 }
            - new Vector3(0, 0, Foe.GetTargetRadius() + unit.enemySeartchBoxs[1]!.maxSearchLength - .1f);
        var before = Foe.hpPower;
        TakeTurn(unit);
        Seconds(2);
        Assert.True(Foe.hpPower < before);
    }

    [Theory]
    [InlineData("Ember", 106, 2)]    // from right below it
    [InlineData("Ember", 104, 0)]    // over crates that are in the way
    // Each of these strikes in another way.
    [InlineData("Odo", 106, 2)]
    [InlineData("Ivy", 106, 2)]
    [InlineData("Honeydew", 106, 2)]
    [InlineData("Vetch", 106, 2)]
    [InlineData("Trimmer", 106, 2)]
    [InlineData("Prop", 106, 2)]
    public void A_foe_high_up_is_reached_in_one_later_turn(string name, int stage, int which)
    {
        this.stage = stage;
        Objects.First<QorBattleTest3>()!.startWaveNo = 2;
        var unit = Begin(name);
        // Kept before the others are felled, since the same index may mean another foe afterwards.
        var foe = battle.enemyUnits[which];
        foreach (var other in battle.enemyUnits.Where(other => other != foe).ToArray())
            Fell(other);
        // Stands on the ground 3.4 before the foe, however high that one is.
        unit.Transform.Position = (foe.Transform.Position - new Vector3(0, 0, 3.4f)) with { Y = 0 };
        var before = foe.hpPower;
        TakeTurn(unit);
        Seconds(2);
        Assert.True(foe.hpPower < before);
    }

    [Theory]
    [InlineData("Marl", 207, 0, -8, 0)]    // his clay bursts on the low wall
    [InlineData("Zinnia", 101, 0, 4, 4)]    // the board below her stops her hats
    [InlineData("Marl", 207, 0, -8, 0, false)]    // as somebody whom it happens to seldom
    public void Whose_throw_would_be_stopped_leaps_beside_the_foe(string name, int stage, int which, float side, float height, bool knows = true)
    {
        this.stage = stage;
        Objects.First<QorBattleTest3>()!.startWaveNo = 2;
        var unit = Begin(name);
        var foe = battle.enemyUnits[which];
        foreach (var other in battle.enemyUnits.Where(other => other != foe).ToArray())
            Fell(other);
        var from = (foe.Transform.Position + new Vector3(0, 0, side)) with { Y = height };
        // Can take the knowledge away but not give it: with knows true the unit keeps what it has.
        unit.throwsAgainstThings &= knows;
        Strengthen();
        // The three turns are played in this order. Without the knowledge the first throw fails,
        // and the next two must succeed because of it.
        Assert.Equal([knows, true, true], [Strikes(), Strikes(), Strikes()]);

        bool Strikes()
        {
            unit.Transform.Position = from;
            // Lets the unit settle after the move before it strikes.
            Seconds(.3f);
            var before = foe.hpPower;
            TakeTurn(unit);
            Seconds(2);
            return foe.hpPower < before;
        }
    }

    [Theory]
    [InlineData("Steeple", 10024, 6)]    // water can't hurt the cake
    [InlineData("Vesper", 10002, 1)]    // nothing of the kind hurts a drum
    public void Whom_a_foe_has_stopped_in_vain_strikes_from_beyond_it_next_time(string name, int stage, int rank)
    {
        (this.stage, this.rank) = (stage, rank);
        var unit = Begin(name);
        Strengthen();
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        // The first turn is spent on the foe that cannot be hurt, and in the second the unit has
        // to look beyond it.
        for (var turn = 0; turn < 2; turn++)
        {
            TakeTurn(unit);
            Seconds(3);
            unit.SetNowMode(CharaMode.Standby);
        }
        // Strengthen gave each foe exactly a million, so anything less means that the second one
        // was struck.
        Assert.True(battle.enemyUnits[1].hpPower < 1_000_000);
    }

    [Fact]
    public void Whoever_stands_on_a_ramp_stays_there_and_whoever_is_thrown_rolls_down()
    {
        var unit = Begin("Cork");
        var ramp = Rehearsal.OnTop(Foe.Transform.Position - new Vector3(0, 0, Rehearsal.Distance));
        Assert.InRange(WayDown(CharaMode.Standby), 0, .1f);
        // In the same second one who stands slides at most .1, while one who is thrown rolls at
        // least .5 toward smaller Z.
        Assert.InRange(WayDown(CharaMode.Shot), .5f, 9);

        float WayDown(CharaMode mode)
        {
            unit.Transform.Position = ramp;
            // Takes away the speed of an earlier slide, so that each measurement starts at rest.
            unit.GetRigidbody()!.Stop();
            unit.SetNowMode(mode);
            Seconds(1);
            return ramp.Z - unit.Transform.Position.Z;
        }
    }

    [Theory]
    [InlineData("Zinnia", 207)]    // her hats would fly against the wall between them
    [InlineData("Coral", 401)]    // her blows would be shared between the foe and the kettle
    public void Later_turns_are_for_foes_and_a_tap_beside_a_thing_is_for_the_thing(string name, int stage)
    {
        this.stage = stage;
        var unit = Begin(name);
        var thing = battle.gimmickUnits[0];
        foreach (var other in battle.enemyUnits[1..])
            Fell(other);
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        var (ofFoe, ofThing) = Taken(() => TakeTurn(unit));
        // In a later turn the foe may get hardly less than the thing, which would fail if the blow
        // were spent on the thing.
        Assert.True(ofFoe > .9f * ofThing);

        // Now 1 before the thing itself: a tap from here must hurt it.
        unit.Transform.Position = thing.GetTargetPoint() - new Vector3(0, 0, 1);
        (_, ofThing) = Taken(() => Tap(unit, level: 1));
        Assert.True(ofThing > 0);

        (float, float) Taken(Action strikes)
        {
            // Foe and thing both start from a million without defence, so what each has lost can
            // be compared directly.
            foreach (var struck in (QorBattleController2[])[Foe, thing])
                (struck.hpMaxPower, struck.hpPower, struck.defPower) = (1_000_000, 1_000_000, 0);
            strikes();
            Seconds(2);
            return (1_000_000 - Foe.hpPower, 1_000_000 - thing.hpPower);
        }
    }

    /// <summary>
    /// Plays a later turn as the battle would: the step first, half a second for it, then the blow.
    /// It returns when the blow has begun, so callers wait before they read hit points.
    /// </summary>
    static void TakeTurn(QorPlayerBattleController2 unit)
    {
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.FrontBackStep);
        unit.GoStepSkill();
        Seconds(.5f);
        unit.SetNowMode(CharaMode.SecondSkill);
        unit.GoNormalSkill();
    }

    [Theory]
    [InlineData("Quill")]    // sends as many letters at the second level as at the first
    [InlineData("Cobbet")]    // has no further grain from the third level on
    public void Each_level_of_a_skill_makes_it_stronger(string name)
    {
        var unit = Begin(name);
        // Keeps chance criticals out, which could make a lower level look stronger.
        QorDynamicStatusManager.Instance.battleBaseCriticalRate = 0;
        var taken = Enumerable.Range(1, 5).Select(level =>
        {
            unit.SetSkillLevel(level);
            return Taken(unit);
        }).ToArray();
        // Each level must do over 3 per cent more than the one before. Five values give four
        // pairs, and a failure shows them all.
        Assert.True(taken.Zip(taken.Skip(1)).All(next => next.Second > 1.03f * next.First), string.Join(" ", taken));
    }

    [Theory]
    [InlineData("Bud", 4, false)]    // gets another skill
    [InlineData("The Star", 0, true)]
    [InlineData("Twine", 0, false)]    // does not bounce away from his foes between two rounds
    public void A_further_gift_makes_stronger_whoever_grows_with_gifts(string name, int gifts, bool inTurn)
    {
        var unit = Begin(name);
        var fewer = With(gifts);
        Assert.True(With(gifts + 1) > 1.03f * fewer);

        float With(int count)
        {
            // The count includes the companion itself, so no gifts is 1 and four gifts are 5.
            QorUserStatusManager.Instance.SetItemInfo(unit.charaJob, new(unit.charaJob, 1, count + 1, 0, 0, 0));
            // The copies are counted again here, since the number was changed after the battle had
            // begun.
            battle.PartyEffects.CountCopies();
            // In later turns everybody has come to rest.
            unit.GetRigidbody()!.Velocity = new(0, 0, inTurn ? 0 : -12);
            return Taken(unit, inTurn);
        }
    }

    [Fact]
    public void Whoever_the_player_calls_reaches_a_foe_at_the_other_end_of_the_field()
    {
        string[] names = ["Pell", "Dunnock", "Linnet", "Juniper"];
        Begin(names);
        foreach (var other in battle.enemyUnits.Skip(1).ToArray())
            other.SetDeadMode();
        Foe.hpMaxPower = 1_000_000;
        var taken = names.Select(name =>
        {
            var unit = Member(name);
            unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 16);
            // Filled up before each call, so that one friend's damage does not count for the next.
            Foe.hpPower = Foe.hpMaxPower;
            // A friend who has nothing to play would return null, and the test would then measure
            // nothing.
            Assert.NotNull(unit.GoBattleNpcSkill());
            Seconds(4);
            return Foe.hpMaxPower - Foe.hpPower;
        }).ToArray();
        // From 16 away the weakest of the four must still do over two fifths of what the strongest
        // does, so none may fall short.
        Assert.True(taken.Min() > .4f * taken.Max(), string.Join(" ", taken));
    }

    [Fact]
    public void Whoever_goes_right_through_is_seen_again_when_it_is_broken_off()
    {
        var ivy = Begin("Ivy");
        // Stops in the middle of the passage, while she is not fully seen. Breaking off has to
        // bring her back as well as a regular end would.
        Tap(ivy, .65f);
        ivy.ForceStopSkill();
        Seconds(1);
        Assert.Equal(1, ivy.GetAvatar()!.nowModelAlpha, .01f);
    }

    [Fact]
    public void Small_ones_strike_harder_when_the_tea_hostess_leads_them()
    {
        // The weapon of the leader is the player's, and has to be chosen before Begin.
        Objects.First<QorBattleTest3>()!.playerWeaponItemId = Units.Named("Auntie Cosy").WeaponId;
        var wren = Begin("Wren", "Bud", "Snowball");
        // A rate of 1 would be no effect; for the small one it must be 5 to 10 per cent more.
        Assert.InRange(battle.GetDeckEffectRate(QorDeckEffectData.EffectTypes.CuteIsJustice, wren), 1.05f, 1.1f);
    }

    [Theory]
    [InlineData("Sorrel Sage")]
    [InlineData("Barley")]
    public void The_player_has_the_skills_of_the_weapon_that_is_made_for_his_trade(string name)
    {
        Objects.First<QorBattleTest3>()!.playerWeaponItemId = Units.Named(name).PlayersOwnWeaponId;
        // The companion gets the weapon too, so that player and companion can be compared with
        // each other.
        hasOwnWeapon = true;
        Begin(name);
        var own = battle.playerUnits.ConvertAll(unit => ((QorPlayerBattleController2)unit).GetTapSKillName(0));
        // The player and the one companion. Their first taps must have the same name.
        Assert.Equal(2, own.Count);
        Assert.Equal(own[0], own[1]);
    }

    /// <summary>A camera on the wrong side shows the scenery's back.</summary>
    [Theory]
    [InlineData(-2.4f)]
    [InlineData(2.4f)]
    public void Whoever_rings_for_thunder_is_seen_from_the_front_on_either_side_of_the_foe(float beside)
    {
        var wren = Begin("Wren");
        // An excellent shot is what makes her ring for thunder; it has to be told before the skill
        // starts.
        wren.NotifyShotRouletetResult(ShotRouletteResult.Excellent);
        wren.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, beside);
        wren.SearchingTarget();
        wren.SetNowMode(CharaMode.TapSkill);
        wren.GoTapSkill();
        Seconds(.3f);
        Assert.NotEqual(battle.battleCameraScr.GetCamera(), battle.mainBattleCamera);
        // The camera must look along negative X whether she stands before the foe or behind it.
        Assert.Equal(-1, battle.mainBattleCamera!.Transform.Forward.X, .01f);
    }

    [Theory]
    [InlineData("Cobb")]    // his cart gathers speed
    [InlineData("Cobb", true)]
    [InlineData("Red Gable", true)]    // tiles fall after her blow
    [InlineData("Snowball")]    // her scarf strikes, too
    [InlineData("Snowball", true)]
    public void What_comes_beside_the_main_blow_is_worth_what_the_card_says_of_each_skill_level_too(string name, bool inTurn = false)
    {
        var unit = Begin(name);
        // Rules out criticals, so that the ratio below is that of the levels alone.
        unit.addCriticalPower = -Game.Battle.Units.Chance.Sure;
        unit.SetSkillLevel(1);
        var first = Taken(unit, inTurn);
        unit.SetSkillLevel(CompanionSkills.Levels);
        // The damage at the highest level over that at the first has to be what Grown gives for
        // that level, to within .02.
        Assert.Equal(CompanionSkills.Grown(CompanionSkills.Levels), Taken(unit, inTurn) / first, .02f);
    }

    [Fact]
    public void The_blow_is_heavy_when_the_bell_rings()
    {
        var tolly = Begin("Tolly");
        // Measured first without any critical and then with a sure one, which must be worth over
        // half as much again.
        tolly.addCriticalPower = -Game.Battle.Units.Chance.Sure;
        var usual = Taken(tolly);
        tolly.addCriticalPower = Game.Battle.Units.Chance.Sure;
        Assert.True(Taken(tolly) > 1.5f * usual);
    }

    [Theory]
    [InlineData("Tam")]
    [InlineData("Quill")]      // sends something
    [InlineData("Juniper")]    // something falls on each
    [InlineData("Artie")]      // throws at places
    [InlineData("Twine")]      // begins with the farthest foe
    [InlineData("Willow")]     // passes through foes
    [InlineData("Honeydew")]    // strikes all that touches a puddle
    [InlineData("Linnet")]     // looks for foes in her own way
    [InlineData("Bittern")]    // strikes the first thing ahead
    [InlineData("Linnet Aloud", true)]    // strikes what is between her and friends
    public void On_a_ship_without_foes_skills_catch_coins(string name, bool isCalled = false)
    {
        stage = 170;
        var unit = Begin(name, "Cobb");
        // A copy, since foes that are sent out may leave the list on the way.
        foreach (var foe in battle.enemyUnits.ToArray())
            foe.SetOutMode(false);
        var coins = battle.coinUnits.Cast<QorCoinBattleController2>().ToArray();
        // Stands 2.2 before the first coin, at that coin's height.
        var beside = coins.Min(coin => coin.Transform.Position.Z) - 2.2f;
        var place = coins.MinBy(coin => coin.Transform.Position.Z)!.Transform.Position with { Z = beside };
        unit.Transform.Position = place;
        if (isCalled)
            unit.GoBattleNpcSkill();
        else
            Tap(unit);
        // Put back in each frame, so that the skill has to reach the coins and not a companion who
        // drifts or falls into them.
        for (var end = Time.Now + 3; Time.Now < end; Host.StepFrame())
            unit.Transform.Position = place;
        // A coin that was caught may already be gone, so a vanished one counts like one that is
        // marked as hit.
        Assert.Contains(coins, coin => coin == null || coin.isHit);
    }
}
