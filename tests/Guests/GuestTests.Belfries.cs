/*
 * Checks how towers take blows, get up after a fall, leave the ground and strike from above. Begin
 * sets up the battle, Tap plays a turn and can call back on each frame, and Seconds lets time pass
 * for what comes later. IsUnhurtBy both deals a blow and tells whether it did no harm, so the
 * order of its calls matters. Extremes such as the greatest height are gathered during the turn,
 * since they are gone when it ends.
 */
using Vantoria.Game.Battle.Families.Belfries;

namespace Vantoria.Content.Tests.Guests;

// Towers that look for their bells.
public sealed partial class GuestTests
{
    [Fact]
    public void A_quilt_bears_light_blows_and_is_torn_by_a_heavy_one()
    {
        var buttress = Begin("Buttress");
        // Two blows of 1 and one of the usual strength do no harm, but after them even a blow of 1
        // does. The quilt is therefore used up by the third blow, and the order cannot be changed.
        Assert.True(IsUnhurtBy(buttress, Foe, 1) && IsUnhurtBy(buttress, Foe, 1) && IsUnhurtBy(buttress, Foe));
        Assert.False(IsUnhurtBy(buttress, Foe, 1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_felled_steeple_gets_up_angry_with_the_end_of_the_turn_but_only_once(bool own)
    {
        hasOwnWeapon = own;
        var steeple = (QorEva1stPlayerBattleController)Begin("Steeple", "Pell");
        // Measured before the first fall, as the mark for the angry turn, which must exceed it by
        // more than 15 percent.
        var calm = Taken(steeple);
        Fell();
        Assert.Equal((true, true, steeple.GetMaxHp()), (steeple.IsRunning(), steeple.IsRampageMode(), steeple.hpPower));
        Assert.True(steeple.GetAvatar()!.GetNode(QorEva1stPlayerBattleController.Bell)!.Object.Active);
        Assert.True(Taken(steeple) > 1.15f * calm);
        Fell();
        Assert.False(steeple.IsRunning());

        // Sets the state of a fallen unit by hand and then ends the turn, which is when it may get
        // up. Getting up takes time, so the checks wait 2.5 seconds.
        void Fell()
        {
            steeple.hpPower = 0;
            steeple.SetDeadMode();
            steeple.NotifyTurnEnd();
            Seconds(2.5f);
        }
    }

    [Fact]
    public void A_steeple_felled_in_the_turn_that_wins_a_wave_is_not_left_behind_with_it()
    {
        var steeple = (QorEva1stPlayerBattleController)Begin("Steeple", "Pell");
        // Where attributes count, the fallen stay behind.
        battle.BattleRules.Rank = BattleRankType.Technical;
        Fell(steeple);
        // The steeple is already down when the foes fall, so the wave is won with it on the
        // ground. ToList lets foes leave enemyUnits during the loop.
        battle.enemyUnits.ToList().ForEach(Fell);
        // Steps until the second wave has begun and a choice is open; the assertion in the body
        // ends the wait after 30 seconds instead of letting it run for ever.
        for (var end = Time.Now + 30; battle.nowWaveIndex == 0 || !battle.Choice.IsOpen; Host.StepFrame())
            Assert.True(Time.Now < end, "The next wave does not begin.");
        Assert.Equal((true, true, steeple.GetMaxHp()), (steeple.IsRunning(), steeple.IsRampageMode(), steeple.hpPower));
    }

    [Fact]
    public void A_party_that_gets_up_again_has_no_further_shot_and_can_lose()
    {
        Begin("Steeple");
        foreach (var unit in battle.playerUnits)
        {
            unit.hpPower = 0;
            unit.SetDeadMode();
            unit.NotifyTurnEnd();
        }
        Seconds(2.5f);
        Assert.True(Member("Steeple").IsRunning());
        // Getting up must not put the steeple back into the shot order, or a party without shots
        // would never be counted as beaten.
        Assert.False(battle.ShotOrder.IsAnybodyLeft());
    }

    /// <summary>
    /// Only the steeple without its own weapon stays low; the other three rows must rise above 2 at
    /// some moment.
    /// </summary>
    [Theory]
    [InlineData("Steeple", false, false)]
    [InlineData("Steeple", true, true)]
    [InlineData("Gable", false, true)]
    [InlineData("Gable", true, true)]
    public void Towers_that_leave_the_ground_come_down_again(string name, bool own, bool leaves)
    {
        hasOwnWeapon = own;
        var (tower, highest, before) = (Begin(name), 0f, battle.enemyUnits.Sum(foe => foe.hpPower));
        Tap(tower, seconds: 5, eachFrame: () => highest = MathF.Max(highest, tower.Transform.Position.Y));
        Assert.True(battle.enemyUnits.Sum(foe => foe.hpPower) < before);
        Assert.Equal((leaves, true, false, CharaMode.Standby),
            (highest > 2, battle.ContainsScreen(tower.Transform.Position), tower.IsMuteki(), tower.nowMode));
    }

    [Fact]
    public void Gable_does_not_stay_on_the_foe_on_which_he_landed()
    {
        var gable = Begin("Gable");
        // The foes must outlast the blow, or there would be nobody left under Gable to stand on.
        Strengthen();
        Tap(gable, seconds: 5);
        Assert.InRange(gable.Transform.Position.Y, -.5f, .5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_the_ball_that_is_made_for_it_the_roof_is_the_shot_itself(bool own)
    {
        hasOwnWeapon = own;
        // The tuple is evaluated from left to right, so Foe is read only after Begin has made the
        // battle.
        var (roof, before) = (Begin("Cupola"), Foe.hpPower);
        Tap(roof, seconds: 4);
        // With its own ball the roof is spent: its object is inactive and marked to be restored
        // for the next wave. Without it the object stays active and unmarked.
        Assert.Equal((true, !own, own), (Foe.hpPower < before, roof.Object.Active, roof.forceRestoreNextWave));
    }

    /// <summary>There is no room between them.</summary>
    [Theory]
    [InlineData(104, 1, 0)]    // a board is above the last one
    [InlineData(204, 2, 1)]    // they stand on a ledge
    public void The_roof_comes_down_where_it_strikes_somebody(int where, int wave, int under)
    {
        stage = where;
        Objects.First<QorBattleTest3>()!.startWaveNo = wave;
        var roof = Begin("Cupola");
        Strengthen();
        // The roof starts 2.4 above the foe and slightly behind it, so it has to come down on
        // somebody in the narrow space.
        roof.Transform.Position = battle.enemyUnits[under].Transform.Position + new Vector3(0, 2.4f, .4f);
        roof.FixedRightTransform();
        Tap(roof);
        Seconds(2.5f);
        Assert.Contains(battle.enemyUnits, foe => foe.hpPower < 1_000_000);
    }

    [Fact]
    public void The_open_belfry_strikes_from_above_the_middle_of_all_foes()
    {
        var (belfry, nearest) = (Begin("Steeple Ringing"), float.MaxValue);
        // The bounds must be computed before they are read. The middle is kept from before the
        // turn, so foes that move or fall do not shift the goal.
        battle.calcAllEnemyBoundingBox();
        var middle = battle.allEnemyBounds.Center;
        Tap(belfry, seconds: 4, eachFrame: () => nearest = MathF.Min(nearest, MathF.Abs(belfry.Transform.Position.Z - middle.Z)));
        Assert.Equal((true, CharaMode.Standby), (nearest < .5f, belfry.nowMode));
    }

    [Fact]
    public void Nobody_harms_the_verger_while_he_unlocks()
    {
        var verger = Begin("Verger");
        Tap(verger, seconds: .5f);
        // Half a second into the turn the blow does nothing; the same blow four seconds later must
        // hurt, so the protection ends with the unlocking.
        Assert.True(IsUnhurtBy(verger, Foe));
        Seconds(4);
        Assert.False(IsUnhurtBy(verger, Foe));
    }

    [Fact]
    public void The_weathercock_pecks_whoever_is_behind_it()
    {
        var (cock, foe) = (Begin("Weathercock"), battle.enemyUnits[0]);
        // The cock stands 2.2 beyond the foe and faces farther along Z, with its back to it. Harm
        // can only come from a strike to the rear.
        cock.Transform.Position = foe.Transform.Position + new Vector3(0, 0, 2.2f);
        cock.SetDir(Vector3.UnitZ);
        cock.FixedRightTransform();
        var before = foe.hpPower;
        cock.GoNormalSkill(0, true);
        Seconds(3);
        Assert.True(foe.hpPower < before);
    }

    [Fact]
    public void Hand_bells_fly_about_their_tower_while_it_is_on_the_field()
    {
        var alder = (QorEva13thPlayerBattleController)Begin("Alder");
        Assert.Equal(QorEvaRSHopperManager.State.Active, alder.RSHopperManager.MyState);
        // The change of mode alone must send the bells to StandBy, as no frame is stepped before
        // the check.
        alder.SetNowMode(CharaMode.RouletteWait);
        Assert.Equal(QorEvaRSHopperManager.State.StandBy, alder.RSHopperManager.MyState);
    }

    /// <summary>They are lent for the stage on which all enemies are wrapped up.</summary>
    [Theory]
    [InlineData("Verger", true)]
    [InlineData("Gable", false)]
    public void Quilts_hold_off_everybody_but_towers(string name, bool holds)
    {
        stage = 10044;
        Begin("Gable");
        Assert.Equal(holds, IsUnhurtBy(Foe, Member(name)));
        Assert.Contains(QorDynamicStatusManager.Instance.BattleData.NpcBuffs,
            buff => buff.Type == QorNpcBuff.Types.ATFieldNeutralize && buff.GuiText != "");
    }
}
