/*
 * Checks effects that stay on a unit for some turns: who lays them, on whom, what they do there
 * and what takes them off. An effect comes either from a skill set off with Tap or straight from
 * Lay, and is then looked up with GetBuff. Time passes by calling the group's turn end and then
 * the countdown, or by running a routine of the battle frame by frame. Where chance has a say, a
 * test seeds Rand or tries up to twelve times.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Tests.Skills;

// Effects that last for some turns: their sources, targets, results and ends.
public sealed partial class SkillTests
{
    /// <summary>
    /// A constant, so that it can stand in the rows of a theory too.
    /// </summary>
    const string Friend = "Tam";

    /// <summary>
    /// The same blow leaves soot on Tam, none on him when the moth itself is blind, and none on
    /// Darner.
    /// </summary>
    [Theory]
    [InlineData("Tam", false, true)]
    [InlineData("Tam", true, false)]
    [InlineData("Darner", false, false)]
    public void Soot_blinds_only_whom_the_moth_has_struck(string name, bool isMothBlind, bool isBlinded)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Enemies.Wickmoth.Id;
        var unit = Begin(name);
        unit.SetColliderHit(true);
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        if (isMothBlind)
            Lay(Foe, BuffType.Darkness, power: 0);
        // Two blows, each with an even chance.
        Rand.Seed(1);
        // Seeded right before the blows, so that they fall out alike in each run whatever was
        // drawn earlier.
        Foe.GoNormalSkill(0, true);
        Seconds(.8f);
        Assert.Equal(isBlinded, unit.GetBuff(BuffType.Darkness) != null);
    }

    [Theory]
    [InlineData("Betony", BuffType.Resurrection, "friend")]
    [InlineData("Sorrel", BuffType.Regenerator, "friend")]
    [InlineData("Auntie Cosy", BuffType.InvalidBadStatus, "friend")]
    [InlineData("Barley", BuffType.OneMoreAttack, "friend")]
    [InlineData("Clover", BuffType.CriticalUp, "friend")]
    [InlineData("Kestrel", BuffType.PowerBooster, "friend")]
    [InlineData("Old Spool", BuffType.PenetrateUp, "friend")]
    [InlineData("The Moon", BuffType.ReduceAttribute, "friend")]
    [InlineData("Vetch", BuffType.AvoidanceUp, "self")]
    [InlineData("Buttress", BuffType.AccumDefenceUp, "self")]
    [InlineData("Lovage", BuffType.AccumAttackUp, "self")]
    [InlineData("Sirocco", BuffType.NotRecoveryHp, "foe")]
    [InlineData("Rue", BuffType.HeartBreak, "foe")]
    [InlineData("Ember", BuffType.Burn, "foe")]
    [InlineData("Cobbet", BuffType.Explosion, "foe")]
    [InlineData("Griddle", BuffType.IronHeartDamage, "foe")]
    [InlineData("Starch", BuffType.PursuitZeroDefence, "foe")]
    [InlineData("Suds", BuffType.DefenceDownUnlimitOneTurn, "foe")]
    [InlineData("Peg", BuffType.AttackDownUnlimitOneTurn, "foe")]
    [InlineData("Rhubarb", BuffType.AttackDownOneTurn, "foe")]
    [InlineData("Wren", BuffType.Stun, "foe", true)]
    public void Skills_lay_on_somebody_what_their_text_says(string name, BuffType effect, string whom, bool own = false)
    {
        hasOwnWeapon = own;
        var unit = Begin(name, Friend);
        Strengthen();
        var friend = Member(Friend);
        friend.SetNowMode(CharaMode.Standby);
        // With mode, layer and display the friend is made to stand on the field without having
        // been thrown.
        friend.Object.Layer = (int)Layer.Player;
        friend.SetDisplay(true, true);
        // For a foe it is enough that any one of them gets the effect.
        IEnumerable<QorBattleController2> those = whom switch { "friend" => [friend], "self" => [unit], _ => battle.enemyUnits };
        var isLaid = false;
        // Some effects work by chance.
        for (var tries = 0; tries < 12 && !isLaid; tries++)
        {
            // Put back before each try, as the one before may have moved him or the foe.
            friend.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
            // Asked in each frame, because an effect may be gone again before the two seconds are
            // over.
            Tap(unit, seconds: 2, eachFrame: () => isLaid |= those.Any(one => one.GetBuff(effect) != null));
        }
        Assert.True(isLaid);
    }

    [Theory]
    [InlineData("Tansy", BuffType.Stun)]
    [InlineData("Thunder Sheet", BuffType.Faint)]
    [InlineData("Curtsey", BuffType.Hypnosis)]
    public void Whoever_is_held_does_not_act_in_its_turn(string name, BuffType hold)
    {
        var unit = Begin(name);
        Strengthen();
        var held = (QorBattleController2?)null;
        // The first foe found is kept, even if the hold has left it by the end of the tap.
        for (var tries = 0; tries < 12 && held == null; tries++)
            Tap(unit, seconds: 2, eachFrame: () => held = held != null ? held : battle.enemyUnits.Find(foe => foe.GetBuff(hold) != null));
        (battle.battleTurn, held!.battleTurn) = (2, 2);
        // Battle and foe were both set to turn 2, so that it is this foe's turn to act; it must
        // then run the Dazed skill and none of its own.
        battle.StartRoutine(battle.startEnemy2ndSkill());
        Seconds(.2f);
        Assert.StartsWith("Dazed", held.mySkillManager!.nowSkillScr!.Name);
    }

    [Fact]
    public void Shields_and_gifts_go_on_in_the_next_wave_and_drowsy_foes_wait_for_the_next_throw()
    {
        var bracken = Begin("Bracken");
        BuffType[] lasting = [BuffType.BehemothShield, BuffType.ATField, BuffType.CriticalUp, BuffType.PenetrateUp, BuffType.InvalidBadStatus,
            BuffType.CounterShield];
        foreach (var kind in lasting)
            Lay(bracken, kind);
        // Stands for the change of wave, which clears other effects but has to leave these six.
        bracken.ResetAllSkillBuff(false);
        Assert.All(lasting, kind => Assert.NotNull(bracken.GetBuff(kind)));

        Lay(Foe, BuffType.StunWeak);
        // A whole turn goes by, and the drowsiness must still be there for the next throw.
        Foe.GroupTurnEndAllSkillBuff();
        Foe.DecrementAllSkillBuff();
        Assert.NotNull(Foe.GetBuff(BuffType.StunWeak));
    }

    [Fact]
    public void The_flute_teacher_wakes_who_has_fallen_and_makes_him_stronger()
    {
        var (reed, friend) = (Begin("Reed", Friend), Member(Friend));
        // He has to lie there before the flute is played, since waking is what is tested.
        Fell(friend);
        Seconds(1);
        // Near foes get another lesson.
        reed.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 9);
        Tap(reed);
        Seconds(2);
        Assert.True(friend.IsRunning() && friend.GetBuff(BuffType.PowerStarter) != null);
    }

    [Fact]
    public void Many_thorns_hurt_as_much_as_the_table_says_of_so_many()
    {
        var sloe = Begin("Sloe");
        Strengthen();
        for (var blows = 0; blows < 4; blows++)
            Tap(sloe, seconds: 2);
        var thorns = Foe.GetBuff(BuffType.DeadlyPoison)!;
        // Makes sure that the thorns have really piled up; at level 1 the comparison below would
        // say nothing about many.
        Assert.True(thorns.buffLevel > 1);
        // The table counts in ten-thousandths: an entry of 250 for this level and resistance means
        // a buffValue of .025.
        Assert.Equal(battle.poisonTable.GetPoisonValueFromLevel(thorns.buffLevel, Foe.poisonResistNo, QorBattlePoisonTable.PoisonType.DeadlyPoison),
            thorns.buffValue * 10000, .01f);
    }

    [Theory]
    [InlineData("Weathercock", BuffType.DownLock)]
    [InlineData("Weathercock", BuffType.DeadlyPoison)]
    [InlineData("Lilac", BuffType.HighDeadlyPoison, Friend)]
    [InlineData("Crumb", BuffType.DefenceDownOneTurn, Friend)]
    [InlineData("Sorrel Sage", BuffType.Poison, Friend, CharaMode.RouletteWait)]
    [InlineData("Sorrel Sage", BuffType.Poison, Friend, CharaMode.RouletteWait, true)]
    public void Cures_help_against_all_that_their_text_names(string name, BuffType ailment, string? friend = null, CharaMode mode = CharaMode.Standby,
        bool own = false)
    {
        hasOwnWeapon = own;
        var unit = Begin(name, Friend);
        Strengthen();
        // Rows without a friend test whether the unit cures itself.
        var ailing = Member(friend ?? name);
        ailing.SetNowMode(mode);
        ailing.Object.Layer = (int)Layer.Player;
        ailing.SetDisplay(true, true);
        // Whoever helps friends does so although it suffers itself.
        Lay(unit, ailment);
        Lay(ailing, ailment);
        // Without this a unit that can't catch the ailment at all would pass for cured.
        Assert.NotNull(ailing.GetBuff(ailment));
        Tap(unit, seconds: 2);
        Assert.Null(ailing.GetBuff(ailment));
    }

    [Fact]
    public void Each_of_an_ailing_party_gets_a_crumb()
    {
        var crumb = Begin("Crumb", Friend, "Pell", "Cobb");
        Strengthen();
        foreach (var member in battle.playerUnits)
            Lay(member, BuffType.Poison);
        Tap(crumb, seconds: 2);
        // Compares names with an empty list, so that a failure tells who went without a crumb.
        Assert.Equal([], battle.playerUnits.Where(member => member.GetBuff(BuffType.Poison) != null).Select(member => member.Name));
    }

    [Theory]
    [InlineData("Sorrel")]
    [InlineData("Sorrel Sage")]
    public void A_healer_has_more_for_everybody_at_a_higher_skill_level(string name)
    {
        var unit = Begin(name, Friend);
        Strengthen();
        foreach (var member in battle.playerUnits)
            member.SetDisplay(true, true);
        // The one who gets least decides, so a member left out gives 0 and fails. If level 1
        // brings him 200, level 5 must bring more than 300.
        Assert.True(Least(1) > 0 && Least(5) > 1.5f * Least(1));

        float Least(int level)
        {
            foreach (var member in battle.playerUnits)
                member.hpPower = 1000;
            // The same seed for each call, so that the level alone makes the difference.
            Rand.Seed(7);
            Tap(unit, level);
            Seconds(2.5f);
            // Back to Standby, so that the next call can tap her again.
            unit.SetNowMode(CharaMode.Standby);
            return battle.playerUnits.Min(member => member.hpPower - 1000);
        }
    }

    [Fact]
    public void Who_was_wrapped_up_gets_up_at_the_end_of_the_turn_unless_a_wet_blanket_lies_on_him()
    {
        Begin("Betony", "Tam");
        var tam = Member("Tam");
        Lay(tam, BuffType.Resurrection, invalid: "P_Common:RisesAgain");
        IsUnhurtBy(tam, Foe, 1_000_000);
        Assert.False(tam.IsRunning());
        // Laid after the fall: it keeps him down at the end of the turn, although he still has the
        // Resurrection.
        Lay(tam, BuffType.DownLock);
        tam.NotifyTurnEnd();
        Seconds(2);
        Assert.False(tam.IsRunning());

        // The fallen have their own pair of calls for a turn. Two rounds take the DownLock off and
        // leave the Resurrection, which gets him up below.
        for (var turns = 0; turns < 2; turns++)
        {
            tam.GroupTurnEndDeadSkillBuff();
            tam.DecrementDeadSkillBuff();
        }
        // Knocked over him meanwhile.
        Foe.Transform.Position = tam.Transform.Position;
        tam.NotifyTurnEnd();
        Seconds(2);
        Assert.Equal((true, null), (tam.IsRunning(), tam.GetBuff(BuffType.Resurrection)));
        Assert.True(tam.Transform.Position.Y > Foe.Transform.Position.Y - .2f, "He was pressed into the ground.");
        // He rises with about a quarter of his hp, not with all of it.
        Assert.InRange(tam.GetHpPercent(), .2f, .3f);
    }

    [Fact]
    public void Who_falls_just_before_the_turn_ends_gets_up_no_worse_than_others()
    {
        var sleeper = Begin("Forty Winks", "Betony", "Tam");
        var tam = Member("Tam");
        Lay(tam, BuffType.Resurrection, invalid: "P_Common:RisesAgain");
        sleeper.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        IsUnhurtBy(tam, Foe, 1_000_000);
        IsUnhurtBy(sleeper, Foe, 1_000_000);
        // Taken after both have fallen, so that only what happens at the end of the turn counts as
        // the bed post's blow.
        var before = Foe.hpPower;
        EndTurn();
        // The same share as for somebody who has lain there longer.
        Assert.InRange(tam.GetHpPercent(), .2f, .3f);
        Assert.True(sleeper.IsRunning() && Foe.hpPower < before, "His bed post does not go round.");
    }

    /// <summary>
    /// The last number is the first turn whose end hurts: Burn at the end of both turns, Explosion
    /// only at the second.
    /// </summary>
    [Theory]
    [InlineData("Ember", BuffType.Burn, "P_Common:Smoulders", 1)]
    [InlineData("Cobbet", BuffType.Explosion, "P_Common:Pops", 2)]
    public void Some_effects_hurt_when_the_turn_ends(string name, BuffType effect, string skill, int turn)
    {
        Begin(name);
        Strengthen();
        for (var now = 1; now <= 2; now++)
        {
            // A further one does not put off what the first has begun.
            Lay(Foe, effect, 500, turnEnd: skill);
            var before = Foe.hpPower;
            var end = battle.StartRoutine(battle.startEndTurnBuffSkill(TurnEndBuffUnitType.Enemy));
            // Also ends when there is no routine to wait for, since null does not match the
            // pattern.
            while (end is { Done: false })
                Host.StepFrame();
            Seconds(1);
            Assert.Equal(now >= turn, Foe.hpPower < before);
            // The countdown comes after the check, so that the effect is still there when the end
            // of its turn is run.
            Foe.GroupTurnEndAllSkillBuff();
            Foe.DecrementAllSkillBuff();
        }
    }

    [Fact]
    public void What_hides_somebody_is_gone_with_the_next_throw()
    {
        var vetch = Begin("Vetch");
        Lay(vetch, BuffType.AvoidanceUp);
        Assert.True(IsMissed());
        vetch.GroupTurnEndAllSkillBuff();
        vetch.DecrementAllSkillBuff();
        Assert.True(IsMissed());
        // The end of a turn has not touched it; this call, made for the next throw, is what takes
        // it off.
        vetch.DecrementBuffWhenShot();
        Assert.False(IsMissed());

        // The power lies 100 above her defence, so that a blow that is not dodged has something
        // left to hurt with.
        bool IsMissed() => vetch.AddDamage(new(Foe, 100 + vetch.defPower, AttributeType.None, PartsType.Body, vetch.GetTargetPoint(), false, 1, null,
            Game.Battle.Units.Chance.Sure, false, true, false, AttackFeature.None, false, 0)).NotifyBlockType == NotifyBlockType.Dodge;
    }

    [Theory]
    [InlineData("")]
    [InlineData("Layer Cake")]      // water does nothing to it, and is what beats its colour
    public void A_broken_colour_suits_every_attribute(string foe)
    {
        const int attributes = 6;
        rank = attributes;
        Objects.First<QorBattleTest3>()!.onlyEnemyId = foe != "" ? Enemies.All.Single(enemy => enemy.Name.En == foe).Id : 0;
        var tolly = Begin("Tolly");
        Strengthen();
        // Stops as soon as one foe has the broken colour, which may take several tries.
        for (var tries = 0; tries < 12 && !battle.enemyUnits.Exists(foe => foe.GetBuff(BuffType.AttributeBreak) != null); tries++)
            Tap(tolly, seconds: 2);
        var broken = battle.enemyUnits.First(foe => foe.GetBuff(BuffType.AttributeBreak) != null);
        // Without defence, nothing of the blow is swallowed before its attribute is reckoned.
        broken.defPower = 0;
        foreach (var attribute in (ReadOnlySpan<AttributeType>)[AttributeType.Goo, AttributeType.Choki, AttributeType.Par])
        {
            var hit = broken.AddDamage(new(tolly, 1000, attribute, PartsType.Body, broken.GetTargetPoint(), false, 1, null,
                Game.Battle.Units.Chance.Sure, false, false, false, AttackFeature.None, false, 0));
            // Each of the three attributes must add damage of its own on the same foe, whatever
            // its colour was.
            Assert.True(hit.AttributeDamageValue > 0);
        }
    }

    [Fact]
    public void Who_can_not_stop_acts_twice_in_a_turn()
    {
        Begin("Barley", "Tam");
        Strengthen();
        var tam = Member("Tam");
        (battle.shotCount, tam.atkOrder, tam.battleTurn) = (1, 0, 2);
        tam.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
        Lay(tam, BuffType.OneMoreAttack);
        var (acts, before) = (0, tam.nowMode);
        // The mode of the last frame is kept, so that entries into SecondSkill are counted and not
        // the frames spent in it: Standby, SecondSkill, SecondSkill, Standby, SecondSkill makes
        // two.
        for (var turn = battle.StartRoutine(battle.startPlayer2ndSkill()); turn is { Done: false }; before = tam.nowMode)
        {
            Host.StepFrame();
            acts += tam.nowMode == CharaMode.SecondSkill && before != CharaMode.SecondSkill ? 1 : 0;
        }
        // The second act uses the effect up, so that he does not go on for a third.
        Assert.Equal((2, null), (acts, tam.GetBuff(BuffType.OneMoreAttack)));
    }
}
