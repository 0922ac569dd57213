/*
 * Checks guests who dash through their foes, answer blows, help friends or draw lots, by where
 * they go, whom they hurt and what the battle data count. Most of the dash tests place the unit at
 * a fixed distance from Foe, call Tap and follow position and health frame by frame, since the
 * passage itself can't be seen at the end. Strengthen comes before the health is measured or set,
 * so that the foes start full. The tests of reels and wheel plant the outcome in the data
 * beforehand, which takes chance out of them.
 */
using Vantoria.Game.Battle.Families.Terraces;
using Vantoria.Game.Data.BattleRecord;
using static Vantoria.Game.Core.Enums.Things.GamblerSlotType;

namespace Vantoria.Content.Tests.Guests;

// The women of the Terraces who go through their foes, and those who gamble.
public sealed partial class GuestTests
{
    [Fact]
    public void The_wicker_weaver_passes_through_one_foe_and_back_through_the_next()
    {
        var (willow, farthest) = (Begin("Willow"), 0f);
        var home = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        Tap(willow, 2, () => farthest = MathF.Max(farthest, willow.Transform.Position.Z));
        // She must have been more than one unit beyond the foe at some time, and within four units
        // of home at the end.
        Assert.True(farthest > Foe.Transform.Position.Z + 1 && Vector3.Distance(home, willow.Transform.Position) < 4);
        Assert.True(battle.enemyUnits.Count(foe => foe.hpPower < foe.GetMaxHp()) > 1);
        // Neither the skill nor the lifted out check may outlast her return.
        Assert.False(willow.IsSkillInterval() || willow.disableOutCheck);
    }

    [Theory]
    [InlineData(8)]
    [InlineData(-2.5f)]
    public void Willow_finds_the_next_foe_wherever_it_stands(float away)
    {
        var (willow, next) = (Begin("Willow"), battle.enemyUnits[1]);
        Strengthen();
        // Takes the third foe out of the field, so that the one under test is the next to be
        // found. It stands 5 units beyond the first one, or 2.5 behind Willow's back.
        battle.enemyUnits[2].SetOutMode(false);
        (Foe.Transform.Position, next.Transform.Position) =
            (willow.Transform.Position + new Vector3(0, 0, 3), willow.Transform.Position + new Vector3(0, 0, away));
        Tap(willow);
        Seconds(2);
        Assert.Equal((true, true), (Foe.hpPower < Foe.hpMaxPower, next.hpPower < next.hpMaxPower));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Willow_comes_back_through_the_only_foe(int side)
    {
        var (willow, blows) = (Begin("Willow"), 0);
        Strengthen();
        // With the other foes switched off, both blows have to fall on the same one.
        foreach (var other in battle.enemyUnits.Skip(1))
            other.Object.SetActive(false);
        // With side 1 she starts before the foe, with -1 beyond it, so the way back is tested in
        // both directions.
        willow.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, side * 2.6f);
        Tap(willow);
        var left = Foe.hpPower;
        for (var end = Time.Now + 2; Time.Now < end; Host.StepFrame())
        {
            // Counts frames in which health fell, not points lost: going from 100 to 80 and later
            // to 50 makes two blows.
            if (Foe.hpPower < left)
                blows++;
            left = Foe.hpPower;
        }
        Assert.Equal(2, blows);
    }

    [Theory]
    [InlineData("Sloe")]
    [InlineData("Willow")]
    [InlineData("Willow", 1, 3.5f)]
    [InlineData("Ostler")]
    [InlineData("Bittern")]
    [InlineData("Cobb")]
    [InlineData("Thimble")]
    [InlineData("Tinker")]
    [InlineData("Marl")]
    [InlineData("Marl", 1, 4, true)]    // has passed them when he throws
    [InlineData("Odo", 0, 4)]
    [InlineData("Tolly", 2, 4.5f)]
    [InlineData("Marl Risen", 0, 4)]
    [InlineData("Trimmer", 0, 4)]    // his lamp strikes
    public void A_tap_high_above_the_foes_still_finds_them(string name, float aside = 2, float up = 3, bool isRising = false)
    {
        var (unit, before) = (Begin(name), battle.enemyUnits.Sum(foe => foe.hpPower));
        // The foe is below and, by default, 2 units ahead and 3 down. An aside of 0 puts the unit
        // straight above it.
        unit.Transform.Position = Foe.Transform.Position + new Vector3(0, up, -aside);
        // Gives the body a flight of its own, 5 upwards and 7 forwards, which a kinematic body
        // would not follow by its velocity.
        if (isRising && unit.GetRigidbody() is { } body)
            (body.IsKinematic, body.Velocity) = (false, new(0, 5, 7));
        Tap(unit);
        Seconds(1.5f);
        // The sum is compared because it doesn't matter which of the foes is hit.
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Damask_stays_with_her_foe_for_the_second_bite(int side)
    {
        var (damask, bites, farthest) = (Begin("Damask"), new HashSet<int>(), 0f);
        // Picks the outermost foe on the chosen side: the highest Z for 1, the lowest for -1.
        // Damask then stands outside the row, with no other foe at her back.
        var foe = battle.enemyUnits.MaxBy(unit => side * unit.Transform.Position.Z)!;
        damask.Transform.Position = foe.Transform.Position + new Vector3(0, 0, side * 2.6f);
        Strengthen();
        Tap(damask);
        var (start, left) = (Time.Now, foe.hpPower);
        for (; Time.Now < start + 2; Host.StepFrame())
        {
            farthest = MathF.Max(farthest, MathF.Abs(damask.Transform.Position.Z - foe.Transform.Position.Z));
            // Blows are sorted into half seconds, so that several hits of one bite count once: .1
            // and .4 seconds both give 0, while .7 gives 1. Two different numbers mean two bites.
            if (foe.hpPower < left)
                bites.Add((int)((Time.Now - start) * 2));
            left = foe.hpPower;
        }
        // The distance is followed as well, since she could also bite twice after leaving and
        // coming back.
        Assert.Equal((2, true), (bites.Count, farthest < 4));
    }

    [Fact]
    public void Damask_bites_the_next_foe_if_the_first_bite_was_enough()
    {
        var damask = Begin("Damask");
        // Comes before the foe's health is set to 1, which filling it up would undo.
        Strengthen();
        damask.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        (Foe.hpPower, var others) = (1, battle.enemyUnits.Skip(1).Sum(foe => foe.hpPower));
        Tap(damask);
        Seconds(.6f);
        // The first bite has to be over and deadly by now, or the sum read next would not part it
        // from the second.
        Assert.False(Foe.IsRunning());
        var left = battle.enemyUnits.Skip(1).Sum(foe => foe.hpPower);
        Seconds(1);
        // Turns what was left into what the second bite took: 900 before and 700 after give 200.
        // It has to be more than her plain attack power.
        left -= battle.enemyUnits.Skip(1).Sum(foe => foe.hpPower);
        Assert.True(left > damask.GetAtkPower(), $"The second bite takes {left:0}, the first took {others - left:0}.");
    }

    [Theory]
    [InlineData("Opal")]
    [InlineData("Saffron")]
    public void Whoever_shoots_in_passing_strikes_one_after_another_and_ends_behind_a_foe(string name)
    {
        var (unit, isBehind) = (Begin(name), false);
        // The first foe has index 0 and stays where it is. The others line up behind it at 3.5, 7
        // and so on, one after another on her way.
        foreach (var (i, foe) in battle.enemyUnits.Index())
            foe.Transform.Position = Foe.Transform.Position + new Vector3(0, 0, 3.5f * i);
        // Once the show is over she may bounce anywhere.
        Tap(unit, 3f, () => isBehind |= unit.nowMode == CharaMode.TapSkill && unit.Transform.Position.Z > Foe.Transform.Position.Z);
        Assert.True(isBehind);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
    }

    /// <param name="nearest">Distance of another foe at her back; only Pearl would rather blow her bubble at that one.</param>
    [Theory]
    [InlineData("Opal", 2)]
    [InlineData("Pearl", 9)]
    [InlineData("Saffron", 2)]
    [InlineData("Willow", 2)]
    [InlineData("Vetch", 2)]
    public void Who_strikes_them_while_they_wait_is_struck_now_and_then(string name, float nearest)
    {
        var unit = Begin(name);
        (unit.hpPower, unit.Transform.Position) = (100000, Foe.Transform.Position - new Vector3(0, 0, 4));
        // Foe stands 4 units ahead. At 2 the other one is nearer, and still the one who struck has
        // to be answered; for Pearl it is moved to 9, farther off than Foe.
        battle.enemyUnits[1].Transform.Position = unit.Transform.Position - new Vector3(0, 0, nearest);
        Seconds(.1f);
        var before = Foe.hpPower;
        // The answer comes by chance, so weak blows are repeated until one leaves her unhurt. Her
        // 100000 health outlasts them, and a row of more than 40 that hurt fails the test.
        for (var blows = 0; !IsUnhurtBy(unit, Foe, 1); blows++)
            Assert.True(blows < 40);
        Seconds(2);
        Assert.True(Foe.hpPower < before);
    }

    [Fact]
    public void Sweets_do_them_more_good_than_others()
    {
        var (clover, tam) = (Begin("Clover", "Tam"), Member("Tam"));
        var (calm, tamsCalm) = (Strength(clover), Strength(tam));
        clover.StartBodyScalingIn(default, true);
        tam.StartBodyScalingIn(default, true);
        // Growth is compared, not strength, as the two start from different values: 100 to 150 is
        // 1.5 and beats 200 to 260, which is 1.3. Attack has to grow more, life at least as much.
        Assert.True(Strength(clover).Attack / calm.Attack > Strength(tam).Attack / tamsCalm.Attack);
        Assert.True(Strength(clover).Life / calm.Life >= Strength(tam).Life / tamsCalm.Life);

        static (float Attack, float Life) Strength(QorPlayerBattleController2 unit) => (unit.GetAtkPower(), unit.GetMaxHp());
    }

    [Theory]
    [InlineData("Clover", BuffType.CriticalUp)]
    [InlineData("Jonquil", BuffType.PowerStarter)]
    public void Good_signs_are_seen_over_friends_who_wait_and_not_where_one_has_fallen(string name, BuffType effect)
    {
        var (unit, fallen, waiting, isHelped) = (Begin(name, "Tam", "Pell"), Member("Tam"), Member("Pell"), false);
        Strengthen();
        (waiting.Object.Layer, fallen.Transform.Position) = ((int)Layer.Player, Foe.Transform.Position - new Vector3(0, 0, 9));
        // Pell is made visible and put into RouletteWait, the state of somebody waiting for the
        // throw, in which the buff still has to arrive.
        waiting.SetDisplay(true, true);
        waiting.SetNowMode(CharaMode.RouletteWait);
        // With a single point left, one blow fells Tam. Three seconds then pass before the effects
        // are watched, so that none of his fall is taken for one of the skill.
        fallen.hpPower = 1;
        IsUnhurtBy(fallen, Foe);
        Seconds(3);
        Tap(unit, 2, () =>
        {
            // Noted in each frame because the buff may have run out at the end, while a single
            // effect near the fallen one fails at once.
            isHelped |= waiting.GetBuff(effect) != null;
            Assert.DoesNotContain(Objects.All<QorSkill2>(), skill => Vector3.Distance(skill.Transform.Position, fallen.GetTargetPoint()) < 1);
        });
        Assert.True(isHelped);
    }

    [Fact]
    public void Luck_for_all_friends_also_comes_to_whoever_is_just_hopping()
    {
        var (unit, hopping, isHelped) = (Begin("Clover", "Tam"), Member("Tam"), false);
        Strengthen();
        hopping.SetNowMode(CharaMode.Standby);
        // As a step does that carries somebody.
        hopping.SetColliderHit(false);
        // Tam is in Standby but can't be hit, so a choice of friends by their colliders would pass
        // over him.
        Tap(unit, 2, () => isHelped |= hopping.GetBuff(BuffType.CriticalUp) != null);
        Assert.True(isHelped);
    }

    [Fact]
    public void Behind_the_fern_all_are_shaded_and_green_shapes_go_where_she_went()
    {
        var fern = (QorMonkGirlsPlayerBattleController)Begin("Fern", "Tam", "Pell");
        Assert.False(fern.trailShadow!.Active);
        (Member("Tam").Transform.Position, Member("Pell").Transform.Position) =
            (fern.Transform.Position - new Vector3(0, 0, 2), fern.Transform.Position + new Vector3(0, 0, 9));
        // The blow sets off the shade. Tam stands 2 units behind Fern and gets Guard, Pell stands
        // 9 ahead of her and doesn't.
        IsUnhurtBy(fern, Foe, 1);
        Assert.Equal((true, false), (Member("Tam").GetBuff(BuffType.Guard) != null, Member("Pell").GetBuff(BuffType.Guard) != null));

        // A second throw in the middle of the first show.
        Tap(fern, .4f);
        Tap(fern, .5f);
        // Each visible shape has to lie on a step that she has logged, to within .01. The second
        // throw came .4 seconds after the first, so shapes of a broken-off show would stand out
        // here.
        Assert.All(fern.trailTrans.Where(shape => shape!.Object.Active),
            shape => Assert.Contains(fern.trailMoveLog, step => Vector3.Distance(step, shape!.Position) < .01f));
        Seconds(2);
        // The shadow has to be hidden and hang on her again, ready for the next throw.
        Assert.Equal((false, fern.Transform), (fern.trailShadow.Active, fern.trailShadow.Transform.Parent));
    }

    [Theory]
    [InlineData("Sable")]
    [InlineData("Celandine")]
    [InlineData("Sable", true)]
    public void They_dash_along_the_whole_row_and_are_where_they_were(string name, bool standsAmidIt = false)
    {
        var unit = Begin(name);
        // Puts the second foe 7 units before the first. Her home, 2.6 before the first, then lies
        // between two foes, and the one behind must be hit too.
        if (standsAmidIt)
            battle.enemyUnits[1].Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 7);
        var (home, passed) = (Foe.Transform.Position - new Vector3(0, 0, 2.6f), false);
        Tap(unit, 3, () => passed |= unit.Transform.Position.Z > battle.enemyUnits.Max(foe => foe.Transform.Position.Z));
        Assert.True(passed && Vector3.Distance(home, unit.Transform.Position) < 1.5f && battle.enemyUnits.All(foe => foe.hpPower < foe.GetMaxHp()));

        // Without a target the row doesn't start.
        foreach (var foe in battle.enemyUnits.Concat(battle.coinUnits).ToArray())
            foe.SetNowMode(CharaMode.Out);
        // An attack, a lifted out check or InvalidReflectDamage would each show that the row had
        // begun, with no target to bring it to an end.
        unit.GoTapSkill(0);
        Assert.Equal((false, false, false), (unit.Attack.IsRunning, unit.disableOutCheck, unit.CheckFeature(UnitFeature.InvalidReflectDamage)));
    }

    [Fact]
    public void Celandines_scarf_gets_to_its_end_before_she_follows()
    {
        var celandine = Begin("Celandine");
        // Walks over a copy, so that a unit may leave the list on its way out.
        foreach (var other in battle.enemyUnits.Skip(1).ToArray())
            other.SetOutMode(false);
        // Damage from 4.5 units away may differ by a fifth at most from that at 2. If she arrived
        // before the scarf was done, the longer way would change it.
        Assert.InRange(From(4.5f) / From(2), .8f, 1.2f);

        float From(float away)
        {
            // Has to come first in each run: damage is read against hpMaxPower, so a foe still
            // hurt from the run before would add its old wounds.
            Strengthen();
            celandine.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, away);
            Tap(celandine);
            Seconds(3);
            return Foe.hpMaxPower - Foe.hpPower;
        }
    }

    /// <summary>
    /// Of three platinum boxes, a flag of 1 gives 2 in the first count and 2 in the fourth, a flag
    /// of 2 gives 1 and 4. So each flagged box leaves the first count and adds two to the fourth.
    /// </summary>
    [Theory]
    [InlineData(0, 3, new[] { G_PRINCESS_MIRACLE, G_RED_BOX }, new[] { 0, 6, 0, 0, 0 })]
    [InlineData(1, 1, new[] { G_PLATINUM_BOX, G_PLATINUM_BOX, G_PLATINUM_BOX }, new[] { 2, 0, 0, 2, 0 })]
    [InlineData(2, 1, new[] { G_PLATINUM_BOX, G_PLATINUM_BOX, G_PLATINUM_BOX }, new[] { 1, 0, 0, 4, 0 })]
    [InlineData(0, 1, new[] { G_NONE_503, (GamblerSlotType)509, G_WOOD_BOX }, new[] { 0, 0, 1, 0, 0 })]
    public void Flower_reels_show_what_was_planned(int platinums, int level, GamblerSlotType[] planned, int[] won)
    {
        var (petal, plan) = (Begin("Petal"), QorDynamicStatusManager.Instance.BattleData.GamblerGirlsSlotData);
        petal.skillLevel = level;
        (plan.m_LotResults, plan.m_LotResultPlatinumBoxFlag) = ([.. planned.Select(result => (int)result)], platinums);
        // No frame passes here, so GoTapSkill itself has to move LotResultIndex on and count what
        // was won. The loop follows the index because the number of taps is not fixed.
        while (plan.LotResultIndex < planned.Length)
            petal.GoTapSkill(0);
        Assert.Equal(won, plan.m_DropItemCounts);
    }

    [Fact]
    public void Her_wheel_is_seen_right_above_the_dahlia()
    {
        var dahlia = Begin("Dahlia");
        dahlia.SetNowMode(CharaMode.Set);
        Seconds(.2f);
        var wheel = battle.battleShotUIManager!.GetBattleShotGUI(QorBattleShotUIManager.ShotUIType.RouletteGekiChitose)!;
        // Wheel and dahlia are seen by different cameras, so their world positions can't be
        // compared. In the viewport both run from 0 to 1 across the screen.
        var (seen, place) = (QorSceneManager.Instance.UICamera!.WorldToViewport(wheel.Transform.Position),
            battle.battleCameraScr.GetCamera().WorldToViewport(dahlia.GetHpPoint()));
        // At most a fiftieth of the screen to either side, and between a twentieth and a quarter
        // of it higher.
        Assert.InRange(seen.X - place.X, -.02f, .02f);
        Assert.InRange(seen.Y - place.Y, .05f, .25f);
    }

    [Theory]
    [InlineData(ShotRouletteResult.Normal, false, "0,0,0,0,1,0,0,0,0,5")]
    [InlineData(ShotRouletteResult.Excellent, false, "0,0,1,0,0,0,0,0,0,120")]
    [InlineData(ShotRouletteResult.Normal, true, "0,1,0,0,0,2,0,2,0,600")]
    public void A_stopped_wheel_pays_and_its_jackpot_comes_once(ShotRouletteResult stopped, bool isJackPot, string report)
    {
        var dahlia = (QorGekiChitoseBattleController)Begin("Dahlia");
        dahlia.NotifyShotRouletetResult(stopped);
        // Fills the whole list, so that it doesn't matter which entry the tap looks at.
        Array.Fill(dahlia.turnJackPotList, isJackPot);
        dahlia.GoTapSkill(1);
        Seconds(2);
        Assert.Equal(report, QorDynamicStatusManager.Instance.BattleData.GekiChitoseRouletteData.GetDataForServer());
        if (!isJackPot)
            return;
        // Several are drawn for a turn, and she may act again in it: a battle with two would be refused.
        dahlia.GoTapSkill(1);
        Seconds(2);
        // Against the report before, the fifth number has gone from 0 to 1 and the last from 600
        // to 605. That is what a normal stop pays in the first case, so the second tap brought no
        // jackpot.
        Assert.Equal("0,1,0,0,1,2,0,2,0,605", QorDynamicStatusManager.Instance.BattleData.GekiChitoseRouletteData.GetDataForServer());
        // The list is drawn again at the end of a turn. Fifty draws give a jackpot that is still
        // allowed enough chances to show itself.
        for (var turns = 0; turns < 50; turns++)
        {
            dahlia.NotifyTurnEnd();
            Assert.DoesNotContain(true, dahlia.turnJackPotList);
        }
    }
}
