/*
 * Plays short moments of single stages and checks how doors, levers, hanging things, enemies and
 * friends answer. Each test opens a Field for one stage and wave, finds its things by type or by
 * their place in the battle's lists, causes something with a strike, a shot or a direct call, and
 * lets frames pass before it asserts. Many look at the state before the cause as well, so that the
 * later check proves a change. Poison and TurnTide do by hand what would otherwise take a whole
 * turn of play. The nested Field supplies the shared bundles and serves other tests, too.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Families.AllNightInn;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;
using Vantoria.Game.Core.Enums;

namespace Vantoria.Content.Tests.Battles;

/// <summary>
/// The places, angles, waiting times and amounts expected here belong to the layout of the given
/// stage and wave. A change to a stage's data can therefore break a test although the code it
/// exercises is unchanged.
/// </summary>
public class StageGimmickTests
{
    [Fact]
    public void A_lever_folds_the_door_in_the_way()
    {
        using var field = new Field(201101, wave: 1);
        var lever = field.The<QorFrontierSwitchGimmickBattleController>();
        Assert.True(field.IsBlocked(-1, 3));

        // Three strikes without a pause have to leave the door open, just as a single one would.
        field.Strike(lever, times: 3);
        field.Seconds(1);
        Assert.False(field.IsBlocked(-1, 3));

        field.Seconds(4);
        // Who lies beside it strikes all around him in his turn.
        field.Strike(lever, by: field.Land(lever.Transform.Position));
        field.Seconds(1);
        Assert.False(field.IsBlocked(-1, 3));

        // A plain strike one second later does shut the door. So it stayed open above because of
        // who struck, and not because the lever had stopped working.
        field.Strike(lever);
        field.Seconds(1);
        Assert.True(field.IsBlocked(-1, 3));
    }

    [Fact]
    public void What_opens_one_door_of_a_closet_shuts_the_other()
    {
        using var field = new Field(201104, wave: 1);
        // Both doors are compared as one pair, before and after, so a lever that moves only one of
        // them fails the test.
        Assert.Equal((true, false), (field.IsBlocked(-1, 3), field.IsBlocked(5, 9)));
        field.Strike(field.The<QorFrontierSwitchGimmickBattleController>());
        field.Seconds(1.5f);
        Assert.Equal((false, true), (field.IsBlocked(-1, 3), field.IsBlocked(5, 9)));
    }

    [Fact]
    public void A_shut_door_of_a_closet_gives_way_to_the_second_one_who_is_thrown_against_it()
    {
        const int oneMoreThrow = 4000355;
        using var field = new Field(201104, wave: 1);
        var door = field.The<QorFrontierSwitchLinkGimmickBattleController>();
        // The expected state after the first, second and third strike: the door holds, gives way,
        // and stays open when struck again. The message is compared in each round, so it also has
        // to remain on the label after the door has opened.
        foreach (var isBlocked in (ReadOnlySpan<bool>)[true, false, false])
        {
            field.Strike(door);
            // The player is told after the first.
            Assert.Equal(Tables.GetText(oneMoreThrow), field.Battle.battleStageGUI!.exMessageLabel!.Text);
            field.Seconds(1.5f);
            Assert.Equal(isBlocked, field.IsBlocked(-1, 3));
        }
    }

    [Fact]
    public void Fruit_that_nobody_catches_is_eaten_by_the_giant()
    {
        using var field = new Field(203900, wave: 2);
        var giant = (FruitfulEnemy)field.Battle.enemyUnits[0]!;
        // The giant is hurt first so that a gain in hit points can show when it eats.
        field.Strike(giant, attack: 1000);
        field.Seconds(2);
        var hurt = giant.hpPower;
        // The party has a kick to catch it.
        giant.GoNormalSkill(0, true);
        Assert.Equal(1, Lying());
        // No throw is played here, so the turn is counted up by hand. The second use of the same
        // skill then finds the fruit of the turn before still lying there and eats it, which takes
        // the count from one to none.
        field.Battle.battleTurn++;
        giant.GoNormalSkill(0, true);
        field.Seconds(1);
        Assert.Equal(0, Lying());
        Assert.True(giant.hpPower > hurt);

        // Other things hang in the wave, too.
        int Lying() => field.Battle.itemUnits.OfType<QorItemBattleController2>()
            .Count(fruit => fruit != null && fruit.itemType == StageItem.HeartItem && !fruit.isHit);
    }

    [Fact]
    public void A_lift_takes_along_whoever_lies_on_it()
    {
        using var field = new Field(201101, wave: 2);
        var lift = field.The<QorFrontierPotGimmickBattleController>();
        // Somebody sits there already.
        foreach (var foe in field.Battle.enemyUnits)
            foe!.Transform.Position += new Vector3(0, 30, 0);
        // The rider can only be put down once the enemies have been moved out of the way, 30 units
        // up.
        var (lever, rider) = (field.The<QorFrontierSwitchGimmickBattleController>(), field.Land(lift.Transform.Position));
        // The height is read after the landing, so it is where the rider really rests while the
        // lift is up.
        var high = rider.Transform.Position.Y;

        field.Strike(lever);
        field.Seconds(2.5f);
        // A rider left hanging in the air would still be 2.6 too high, far outside the tolerance
        // of 0.2. The second strike has to bring the rider back up to where it began.
        Assert.Equal(high - 2.6f, rider.Transform.Position.Y, 0.2f);

        field.Seconds(2);
        field.Strike(lever);
        field.Seconds(2.5f);
        Assert.Equal(high, rider.Transform.Position.Y, 0.2f);
    }

    /// <summary>
    /// Wave 1 has the door and wave 2 the lift. The last case puts the unit 0.9 off the middle,
    /// where the edge of the lift comes down rather than its centre.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 0)]
    [InlineData(2, -0.9f)]
    public void Whoever_lies_below_a_door_or_a_lift_is_not_pressed_into_the_ground(int wave, float beside)
    {
        using var field = new Field(201101, wave);
        var lever = field.The<QorFrontierSwitchGimmickBattleController>();
        QorBattleController2 moving = wave == 1 ? field.The<QorFrontierSwitchLinkGimmickBattleController>()
            : field.The<QorFrontierPotGimmickBattleController>();
        // The lift is up when the wave begins.
        if (wave == 1)
        {
            // The door starts shut, so it is opened first. Only then does the strike further down
            // bring it onto whoever lies below.
            field.Strike(lever);
            field.Seconds(4.5f);
        }
        var below = field.Land(moving.Transform.Position with { Y = -0.9f } + new Vector3(0, 0, beside));
        // Taken after the landing, so the comparison is with the height at which the unit came to
        // rest and not with the -0.9 it was placed at.
        var ground = below.Transform.Position.Y;

        field.Strike(lever);
        field.Seconds(3);

        Assert.Equal(ground, below.Transform.Position.Y, 0.15f);
    }

    [Theory]
    [InlineData(405, 1, 0.2f)]
    [InlineData(303, 2, -1.6f)]
    public void Whoever_lies_below_the_stamp_or_a_lock_gate_rolls_out_of_its_way(int stage, int wave, float beside)
    {
        using var field = new Field(stage, wave);
        // The two things share a base class and the same gimmick turn, so one test can drive both.
        // The stage number decides which of them to look for.
        QorGimmickBattleController2 falls = stage == 405 ? field.The<QorPressedGimmick>() : field.The<QorPotGimmick>();
        // Room for whoever rolls.
        foreach (var foe in field.Battle.enemyUnits)
            foe!.Transform.Position += new Vector3(0, 30, 0);
        // The gate is down when the wave begins.
        if (falls is QorPotGimmick)
        {
            // One gimmick turn raises the gate, and the next one, with the unit below, lets it
            // fall. The stamp needs no such preparation.
            falls.StartRoutine(falls.WaitForUpdatingByGimmickTurn());
            field.Seconds(2);
        }
        var below = field.Land(falls.Transform.Position with { Y = -0.9f } + new Vector3(0, 0, beside));
        var place = below.Transform.Position;
        var lowest = place.Y;

        falls.StartRoutine(falls.WaitForUpdatingByGimmickTurn());
        // The lowest point is gathered frame by frame. A look at the end alone would miss a unit
        // that was pressed down and came up again.
        for (var end = Time.Now + 5; Time.Now < end; Host.StepFrame())
            lowest = MathF.Min(lowest, below.Transform.Position.Y);

        Assert.Equal(place.Y, lowest, 0.15f);
        // It has to have left its place by at least half a unit, but by no more than 3, so being
        // flung across the field fails as well.
        Assert.InRange(Vector3.Distance(place, below.Transform.Position), 0.5f, 3);
    }

    /// <summary>A Humbug is hard for a moment after a hit, but not for units with honey.</summary>
    [Fact]
    public void Whoever_goes_through_a_cell_comes_out_sticky_on_the_other_side()
    {
        using var field = new Field(201103, wave: 2);
        // The exact type is compared, because a check with "is" would also accept enemies of
        // derived classes.
        var (thrown, humbug) = (field.Battle.nowShotPlayer!,
            field.Battle.enemyUnits.First(unit => unit.GetType() == typeof(QorSSSAlienEnemyBattleController))!);
        field.Strike(humbug, attack: 300);
        var hp = humbug.hpPower;
        // Struck again at once, with no frame in between, it must lose nothing. This is the
        // hardness that honey has to overcome further down.
        field.Strike(humbug, attack: 300);
        Assert.Equal(hp, humbug.hpPower);

        field.Shoot(degrees: 41);
        var far = field.The<QorFrontierWormholeOutGimmickBattleController>().Transform.Position;
        // Being past the exit is not enough: the unit also has to have grown back to full size,
        // which shows that the passage is over.
        field.Until(() => thrown.Transform.Position.Z > far.Z - 1 && thrown.Transform.LocalScale.X > 0.99f);
        // Some dash off as soon as they are tapped.
        thrown.Transform.Position += new Vector3(0, 5, 0);
        field.Seconds(0.5f);

        Assert.NotNull(thrown.GetBuff(BuffType.SSSHero01));
        Assert.Equal([1, 1, 1, 0, 0, 0], field.Battle.GetFrontierAchieveFlagList());
        field.Seconds(2);
        hp = humbug.hpPower;
        // Again two strikes without a pause, but now more than the 300 of a single one has to be
        // lost, so the second must count too.
        field.Strike(humbug, times: 2, attack: 300);
        Assert.True(humbug.hpPower < hp - 300);
    }

    /// <summary>Its windows lie there for the whole battle, unseen.</summary>
    [Fact]
    public void Nothing_takes_the_taps_that_are_meant_for_a_flight()
    {
        using var field = new Field(202, wave: 1);
        // Goes over the middle of the screen in steps of a twentieth of its width and height. Not
        // a single point may hit an element of the interface.
        for (var x = 0.25f; x < 0.8f; x += 0.05f)
        {
            for (var y = 0.2f; y < 0.8f; y += 0.05f)
                Assert.Null(field.Battle.Hit2DGUI(new(Screen.Width * x, Screen.Height * y)));
        }
    }

    /// <summary>Of the feats of a planet's stage.</summary>
    [Fact]
    public void Nobody_has_fallen_when_one_who_is_made_for_a_single_shot_is_spent()
    {
        using var field = new Field(201103, wave: 1);
        var (spent, fallen) = (field.Battle.playerUnits[1]!, field.Battle.playerUnits[2]!);

        // The spent unit has to come first. Once a real death has cleared the flag, it could no
        // longer show that DeadOut leaves it set.
        spent.SetNowMode(CharaMode.DeadOut);
        field.Seconds(0.1f);
        Assert.Equal(1, field.Battle.GetFrontierAchieveFlagList()[0]);

        fallen.SetDeadMode();
        field.Seconds(0.1f);
        Assert.Equal(0, field.Battle.GetFrontierAchieveFlagList()[0]);
    }

    [Fact]
    public void The_train_strikes_along_all_of_its_rails()
    {
        using var field = new Field(403, wave: 1);
        var (foe, middle) = (field.Battle.enemyUnits[0]!, field.Battle.nowStageScr!.Transform.Position.Z);
        // One place lies 8 units before the middle of the stage and one 8 behind it, so a train
        // that covers only half of its way misses one of them.
        foreach (var z in (ReadOnlySpan<float>)[-8, 8])
        {
            foe.Transform.Position = foe.Transform.Position with { Z = middle + z };
            // Refilled before each ride, so that damage from the first one cannot pass for damage
            // from the second.
            foe.hpPower = foe.GetMaxHp();
            var ride = field.Battle.StartRoutine(field.Battle.nowWaveScr!.StartGimmickTurn(1, 0))!;
            field.Until(() => ride.Done);
            Assert.True(foe.hpPower < foe.GetMaxHp(), $"It passes a foe at {z}.");
        }
    }

    [Fact]
    public void The_coin_below_the_bell_beam_is_caught_while_that_still_hangs()
    {
        using var field = new Field(205, wave: 1);
        var coin = field.Battle.coinUnits.OfType<QorCoinBattleController2>().ElementAt(1);
        field.Shoot(20);
        // Nothing is asserted afterwards. Waiting for the coin to be hit is the whole check.
        field.Until(() => coin.isHit);
    }

    [Fact]
    public void A_money_box_pays_everybody_after_some_knocks()
    {
        using var field = new Field(201102, wave: 1);
        var box = field.The<QorFrontierBonusBoxGimmickBattleController>();
        var friend = field.Land();
        // Counted before the first knock, as this is the number of coins that the wave's total has
        // to show once the box has paid.
        var coins = field.Battle.coinUnits.Count(coin => coin != null);
        Assert.True(coins > 0);

        for (var knock = 0; knock < 5; knock++)
        {
            // Checked before each of the five knocks, so the box must survive four of them and
            // break on the fifth.
            Assert.False(box.IsDead());
            field.Strike(box);
            field.Seconds(0.3f);
        }
        field.Seconds(2);

        Assert.True(box.IsDead());
        Assert.Equal(coins, Run.BattleData!.waveDatas![0].totalCrownCount);
        // The friend only lay on the field and struck nothing, yet it must get the honey too.
        Assert.NotNull(friend.GetBuff(BuffType.SSSHero01));
    }

    [Fact]
    public void A_waxguard_gives_way_to_what_falls_on_it_and_hardly_to_the_party()
    {
        using var field = new Field(201102, wave: 2);
        var guard = field.Battle.enemyUnits[0]!;
        var hp = guard.hpPower;
        field.Strike(guard, times: 3);
        // Each strike costs exactly one hit point.
        Assert.Equal(hp - 3, guard.hpPower);

        field.Strike(field.The<QorHangedGimmick>(), attack: 1_000_000);
        field.Seconds(1);
        Assert.True(guard.IsDead());
    }

    [Fact]
    public void A_beam_comes_down_when_both_ropes_are_cut()
    {
        using var field = new Field(205, wave: 1);
        var (beam, below) = (field.The<QorDoubleJointGimmickBattleController2>(), field.Battle.enemyUnits[1]!);
        var hp = below.hpPower;
        // A blow at the beam itself, however hard, must not bring it down. Only the two anchors
        // hold it.
        field.Strike(beam, attack: 1_000_000);
        Assert.True(IsInTheWay());
        field.Strike(beam.anchor1!, attack: 1_000_000);
        field.Seconds(1);
        // With one rope cut, the beam swings aside: it is not dead yet, and the enemy below has
        // lost nothing.
        Assert.Equal((false, hp), (beam.IsDead(), below.hpPower));
        // To the other rope.
        Assert.False(IsInTheWay());

        field.Strike(beam.anchor2!, attack: 1_000_000);
        field.Seconds(1);
        Assert.True(beam.IsDead());
        Assert.True(below.hpPower < hp);

        // Looks for a solid collider of the gimmick layer 4.1 units above the beam's own position.
        // Triggers are left out, since they would not stop anybody.
        bool IsInTheWay() => PhysicsWorld.CheckSphere(beam.Transform.Position + new Vector3(0, 4.1f, 0), 0.3f, Layers.Mask((int)Layer.Gimmick),
            TriggerHits.Ignore);
    }

    [Theory]
    [InlineData(204, 1, "Lantern")]
    [InlineData(401, 1, "Hanging Kettle")]
    [InlineData(406, 2, "Pot Rack")]
    [InlineData(10102, 1, "Hanging Kettle")]
    public void What_the_party_is_told_to_do_hurts_the_Hush_more_than_it_costs_and_no_friend(int stage, int wave, string things)
    {
        using var field = new Field(stage, wave);
        // Copied, so that enemies who leave the battle's list are still counted in the sum
        // afterwards.
        var foes = field.Battle.enemyUnits.ToArray();
        // The added space makes whole words match: "Lantern" finds "Lantern" and "Lantern 2", but
        // not "Lanterns".
        var struck = field.Battle.gimmickUnits.Where(unit => $"{unit!.Object.Name} ".StartsWith(things + " ", StringComparison.Ordinal))
            .OrderBy(unit => unit!.Object.Name).ToArray();
        var friend = field.Land(struck[0]!.Transform.Position with { Y = -0.9f });
        // The hit points of the first thing stand for what the party has to spend on it. The
        // enemies together must lose more than that.
        var (cost, before, healthy) = (struck[0]!.hpPower, Health(), friend.hpPower);

        foreach (var thing in struck)
        {
            field.Strike(thing!, attack: 1_000_000);
            field.Seconds(0.3f);
        }
        field.Seconds(0.7f);

        Assert.True(before - Health() > cost);
        Assert.Equal(healthy, friend.hpPower);

        // An enemy that is gone counts as zero, so its last hit points are part of the damage.
        float Health() => foes.Sum(foe => foe.Alive()?.hpPower ?? 0);
    }

    [Fact]
    public void Strangers_hardly_hurt_whoever_sits_in_a_ring_of_mushrooms()
    {
        using var field = new Field(202, wave: 1);
        var inside = field.Battle.enemyUnits[0]!;
        var asStranger = Lost();

        field.Shoot(degrees: 5);
        // Stops as well when the flight ends early, so a unit that does not get that far cannot
        // hold up the wait.
        field.Until(() => field.Battle.nowShotPlayer!.Transform.Position.Z > 1.5f || field.Battle.nowShotPlayer.nowMode != CharaMode.Shot);
        field.Seconds(0.2f);

        // The second call of Lost measures the same strike now that the thrown unit has flown into
        // the ring. If that costs 200, the stranger's strike may have cost between 1 and 50.
        Assert.InRange(asStranger, 1, Lost() / 4);

        // Refills the enemy before it strikes, so both measurements start from the maximum. It
        // leaves the enemy hurt.
        float Lost()
        {
            inside.hpPower = inside.GetMaxHp();
            field.Strike(inside, attack: 300);
            return inside.GetMaxHp() - inside.hpPower;
        }
    }

    [Fact]
    public void A_painted_wall_tears_and_there_is_the_way()
    {
        using var field = new Field(207, wave: 1);
        var wall = field.The<QorStageGimmickBattleController>();
        var way = wall.initInvisibleObjects[0];
        Assert.Equal((true, true, false), (field.IsBlocked(-1, 1.4f), wall.targetObject!.Active, way.Active));

        field.Strike(wall);
        field.Seconds(1.5f);

        Assert.Equal((false, false, true), (field.IsBlocked(-1, 1.4f), wall.targetObject.Active, way.Active));

        // Taken up again, the stage is built anew.
        wall.targetObject.SetActive(true);
        way.SetActive(false);
        // The two objects were just put back by hand to how they look before the wall tears.
        // LateRecovery has to hide the wall and show the way without another strike.
        wall.LateRecovery("wall");
        Assert.Equal((false, true), (wall.targetObject.Active, way.Active));
    }

    [Fact]
    public void A_crab_wakes_when_somebody_flies_over_it()
    {
        using var field = new Field(106, wave: 1);
        var crab = field.The<QorHiddenGimmickBattleController2>();
        // Sleeping and being hidden from the search go together: flying over the crab has to end
        // both.
        Assert.Equal((CharaMode.Sleep, true), (crab.nowMode, crab.CheckFeature(UnitFeature.HideFromSearch)));

        field.Shoot(degrees: 35);
        field.Seconds(1.5f);

        Assert.Equal((CharaMode.Standby, false), (crab.nowMode, crab.CheckFeature(UnitFeature.HideFromSearch)));
    }

    [Fact]
    public void Some_begin_before_the_first_throw_or_flutter_while_somebody_aims_or_walk_off_offended()
    {
        // Pushed off its board, one flutters on below it.
        foreach (var (stage, wave, pushed) in ((int, int, float)[])[(201, 1, 0), (205, 3, 3)])
        {
            using var field = new Field(stage, wave);
            var moth = field.Battle.enemyUnits.OfType<QorEnemyBattleController2>().First(enemy => enemy.isMoveEnemy);
            moth.Transform.Position += new Vector3(0, 0, pushed);
            field.Seconds(1);
            var heights = new List<float>();
            for (var i = 0; i < 10; i++)
            {
                field.Seconds(.4f);
                heights.Add(moth.Transform.Position.Y);
            }
            // Ten heights over four seconds. One that hangs still gives a spread near zero, and
            // one that falls or climbs away gives too much.
            Assert.InRange(heights.Max() - heights.Min(), .4f, .75f);
        }

        // The enemy must have such a skill and have used it, though nobody has been thrown yet.
        using (var box = new Field(10052, wave: 1))
            Assert.Contains(box.Battle.enemyUnits, enemy => enemy.GetLeadAttackSkillName() != "" && enemy.IsDoneLeadAttackSkill());

        using var market = new Field(10041, wave: 1);
        var bag = market.Battle.enemyUnits.OfType<QorEnemyBattleController2>().First(enemy => enemy.runawayRate > 0);
        // Makes running away certain, so the test does not depend on chance.
        bag.runawayRate = 100;
        market.Strike(bag);
        Assert.Equal((CharaMode.Runaway, false), (bag.nowMode, bag.IsRunning()));
        // The wave's remaining hit points must no longer include the one who walked off. Each
        // enemy is cut to a whole number before the sum is formed.
        Assert.Equal(market.Battle.enemyUnits.Where(enemy => enemy.IsRunning()).Sum(enemy => (long)enemy.hpPower), Run.BattleData.GetWaveData(0)!.nowHp);
        market.Until(() => bag.GetAvatar()!.GetNowModelColor().A < .01f);
    }

    [Fact]
    public void A_crate_slides_away_from_whoever_strikes_it()
    {
        using var field = new Field(302, wave: 1);
        var crate = field.The<QorMoveBlockGimmick>();
        var before = crate.moveBlockRoot!.Position.Z;
        field.Shoot(degrees: 33);
        field.Seconds(2);
        // The shot comes from lower Z, so away from it means a larger one. The crate has to slide
        // noticeably, but not more than 2 units.
        Assert.InRange(crate.moveBlockRoot.Position.Z, before + 0.4f, before + 2);
    }

    [Fact]
    public void A_skill_in_a_spot_of_sun_washes_the_party_clean()
    {
        using var field = new Field(306, wave: 1);
        var (thrown, sun) = (field.Battle.nowShotPlayer!, field.The<QorAreaTapAndMoveGimmick>());
        var friend = field.Land();
        var waiting = field.Battle.playerUnits.First(unit => unit.nowMode == CharaMode.RouletteWait);
        // Halved to 50%, so that the check for more than 55% later can only pass if the waiting
        // unit was healed.
        waiting.hpPower /= 2;
        Poison(friend);
        Assert.NotNull(friend.GetBuff(BuffType.Poison));
        field.Seconds(0.3f);
        Assert.NotEqual(Color.White, friend.GetAvatar()!.GetNowModelColor());

        var spot = sun.areaObjectList.Single(area => area.Active).Transform;
        // Aims along the straight line from height 1 at the thrower's place to the spot, and 4
        // degrees above it. A spot 3 units higher and 3 further on gives 45 degrees, so 49.
        field.Shoot(MathF.Atan2(spot.Position.Y - 1, spot.Position.Z - thrown.Transform.Position.Z) * 180 / MathF.PI + 4);
        // Measured from 0.6 above the unit's own position and with the spot moved to X = 0, so its
        // sideways offset does not count.
        field.Until(() => Vector3.Distance(thrown.Transform.Position + new Vector3(0, 0.6f, 0), spot.Position with { X = 0 }) < 1);
        // A tap is a press and a release with one frame in between, in which the battle can notice
        // it. It has to come while the unit is in the spot.
        Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
        Host.StepFrame();
        Input.Release();
        field.Seconds(1);

        Assert.Null(friend.GetBuff(BuffType.Poison));
        Assert.True(waiting.GetHpPercent() > .55f, "Who waits in the line gets nothing.");
        field.Seconds(1.5f);
        Assert.Equal(1, friend.GetAvatar()!.GetNowModelColor().G, .001f);
    }

    [Fact]
    public void Silt_takes_up_poison_and_does_well_on_it()
    {
        using var field = new Field(303, wave: 3);
        // Somebody else may stand in the first place.
        var silt = field.Battle.enemyUnits[^1]!;
        // Leaves room for the poison to heal it.
        field.Strike(silt, attack: 500);
        var hp = silt.hpPower;
        Poison(silt);

        // Runs the enemy side's step of taking up poison directly, without playing a turn to its
        // end. Silt must then be back in standby, ready to go on.
        field.Battle.StartRoutine("silt", field.Battle.startAbsorptionDeBuffSkill(TurnEndBuffUnitType.Enemy));
        field.Seconds(3);

        Assert.Null(silt.GetBuff(BuffType.Poison));
        Assert.True(silt.hpPower > hp);
        Assert.Equal(CharaMode.Standby, silt.nowMode);
    }

    /// <summary>
    /// Puts poison on a unit directly, so that the tests start from a buff that does not depend on
    /// any skill hitting.
    /// </summary>
    static void Poison(QorBattleController2 unit) =>
        unit.SetSkillBuff(BuffType.Poison, Game.Battle.Units.Effects.QorBuff2.RestTurnTypes.Default, 1, 5, 1, "", "", "", "", "", "", 0,
            AttributeType.None, NewAttributeType.None);

    [Fact]
    public void Whoever_flies_through_the_lamps_light_is_taken_home()
    {
        using var field = new Field(206, wave: 3);
        // It touches nothing that hangs below it.
        Assert.All(field.Battle.coinUnits, coin => Assert.False(((QorCoinBattleController2)coin!).isHit));
        var thrown = field.Battle.nowShotPlayer!;
        field.Shoot(degrees: 50);
        // From here on the lamp has claimed the unit. Only after that can the routine below find
        // somebody to take home.
        field.Until(() => field.Battle.IsInvalidatedDamageByAutoNPC(thrown));
        field.Battle.StartRoutine("taken home", field.Battle.CheckAndInterruptAutoNPCs(true));
        field.Seconds(6);
        Assert.Equal(CharaMode.LoseAWave, thrown.nowMode);
    }

    [Fact]
    public void An_old_stone_knocks_back()
    {
        using var field = new Field(305, wave: 1);
        var friend = field.Land();
        var hp = friend.hpPower;
        // The friend is named as the striker because the stone's answer goes to whoever struck it.
        // The test is done when that friend has lost hit points.
        field.Strike(field.The<QorGraveGimmick>(), attack: 10, by: friend);
        field.Until(() => friend.hpPower < hp);
    }

    [Fact]
    public void Blows_leave_a_vane_where_it_stands()
    {
        using var field = new Field(203, wave: 1);
        var vane = field.The<QorSwitchGimmickBattleController>();
        field.Strike(vane, attack: 1e7f);
        Assert.True(vane.IsRunning());
        var (tam, enemy) = (field.Battle.playerUnits.OfType<QorPlayerBattleController2>().First(unit => unit.GetJob() == 1),
            field.Battle.enemyUnits[0]!);
        // The same skill is used on both. The enemy shows that the blow really pushes, without
        // which a vane that stays put would prove nothing.
        foreach (var (unit, moves) in ((QorBattleController2, bool)[])[(vane, false), (enemy, true)])
        {
            var before = unit.Transform.Position.Z;
            Assert.NotNull(unit.GetSkillManager()!.ExecParallelAssetPoolSkill(tam.GetID(), tam.GetID(), $"{CompanionSkills.Bundle(1)}:Struck", 1,
                AttributeType.None, 0, Field.Sure, 0));
            field.Seconds(1);
            Assert.Equal(moves, MathF.Abs(unit.Transform.Position.Z - before) > .5f);
        }
    }

    [Theory]
    [InlineData(203, "Weathercock", "VaneSpins")]
    [InlineData(106, "Bellow", "CrabWakes")]
    public void Some_companions_know_what_to_do_with_a_thing_that_stands_about(int stage, string member, string answer)
    {
        // The companion is the only one in the party, so the sound that is waited for cannot come
        // from another's skill.
        using var field = new Field(stage, wave: 1, World.Units.Named(member).Job);
        var unit = field.Battle.playerUnits.OfType<QorPlayerBattleController2>().First(unit => unit.GetJob() == World.Units.Named(member).Job);
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill();
        field.Until(() => field.Plays(answer));
    }

    [Fact]
    public void With_the_last_of_the_Hush_gone_what_stands_about_sounds_again()
    {
        using var field = new Field(106, wave: 1);
        foreach (var foe in field.Battle.enemyUnits.ToArray())
        {
            Assert.False(field.Plays("Hums"));
            // The limit of 50 strikes keeps the test from hanging on an enemy that does not die.
            for (var strike = 0; strike < 50 && !foe!.IsDead(); strike++)
                field.Strike(foe!, attack: 1e9f);
            field.Seconds(.7f);
        }
        field.Until(() => field.Plays("Hums"));
    }

    [Fact]
    public void The_last_light_burns_in_a_lantern_while_sparks_fly()
    {
        using var field = new Field(207, wave: 4);
        var snuffer = field.Battle.enemyUnits[0]!;
        // The light is a battle unit of its own, fastened to the snuffer as a part.
        var light = snuffer.partsStatus1!.partsObjects![0].GetBattleController()!;
        Assert.False(IsSeen());
        snuffer.GoNormalSkill(0, true);
        field.Seconds(.3f);
        Assert.True(IsSeen());
        field.Seconds(2);
        Assert.False(IsSeen());

        // Hidden here means moved to a layer that is not drawn. The renderer's own switch is not
        // asked.
        bool IsSeen() => light.GetAvatar()!.GetAvatarBody()!.myRenderers[0]!.Object.Layer != (int)Layer.NoneDraw;
    }

    [Theory]
    [InlineData("Tam", false)]
    [InlineData("Rill", true)]
    public void Only_who_keeps_a_well_sees_the_jelly(string member, bool isSeen)
    {
        using var field = new Field(304, wave: 1, World.Units.Named(member).Job);
        var jelly = field.The<QorInvisibleGimmickBattleController>();
        field.Seconds(2);
        Assert.Equal(isSeen, IsSeen());
        // As blows do.
        jelly.SetModelColor(Color.Black, 0);
        Assert.Equal(isSeen, IsSeen());
        // From the first moment of a wave on.
        jelly.GetAvatar()!.GetAvatarBody()!.SetActiveRenderersAll(true);
        jelly.GoEnterSkill();
        Assert.Equal(isSeen, IsSeen());

        bool IsSeen() => jelly.GetAvatar()!.GetAvatarBody()!.myRenderers.Any(renderer => renderer!.Enabled && renderer.Object.Active);
    }

    [Fact]
    public void Whoever_slides_into_a_ring_of_mushrooms_is_inside_of_it()
    {
        using var field = new Field(202, wave: 1, World.Units.Named("Dunnock Ridge").Job);
        var unit = field.Battle.playerUnits.OfType<QorBC608PlayerBattleController>().First();
        var ring = field.The<QorFairyBarrierGimmick>();
        // Starts 5 units before the ring, which makes the slide itself carry the unit in.
        unit.Transform.Position = ring.Transform.Position - new Vector3(0, 0, 5);
        unit.SetDisplay(true, true);
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill(0);
        Assert.False(ring.IsInBattleController(unit));
        field.Until(() => ring.IsInBattleController(unit));
        // The attack must still be going on at that moment, so the unit counts as inside during
        // its slide and not only once it has stopped.
        Assert.True(unit.Attack.IsRunning);
    }

    [Fact]
    public void The_mushrooms_are_gone_with_the_one_who_keeps_them()
    {
        using var field = new Field(202, wave: 1);
        Assert.Contains(field.Battle.gimmickUnits, unit => unit.Alive() is QorFairyBarrierGimmick);
        // The keeper is known by the barrier data it carries, not by its place in the list.
        var keeper = field.Battle.enemyUnits.First(unit => unit!.Object.Get<QorFairyBarrierData>() != null)!;
        for (var strike = 0; strike < 50 && !keeper.IsDead(); strike++)
            field.Strike(keeper, attack: 1e9f);
        field.Seconds(0.6f);
        Assert.DoesNotContain(field.Battle.gimmickUnits, unit => unit.Alive() is QorFairyBarrierGimmick);
    }

    [Fact]
    public void The_vane_opens_the_garden_gate()
    {
        using var field = new Field(203, wave: 1);
        var stage = Assert.IsType<QorStage3>(field.Battle.nowStageScr);
        var pickets = Assert.Single(stage.m_TransformControllers);
        var shut = pickets.Transform.Position.Y;
        stage.StartAnimationForNextWave(field.Battle.battleCameraScr);
        field.Until(() => field.Plays("VaneSpins"));
        // The gate must not have moved at all when the vane begins to turn, so the vane comes
        // first and the gate follows.
        Assert.Equal(shut, pickets.Transform.Position.Y);
        field.Until(() => !stage.IsAnimationForNextWave());
        Assert.True(pickets.Transform.Position.Y > shut + 2);
    }

    [Fact]
    public void Whoever_strikes_a_sootwing_from_near_by_gets_soot_in_the_eyes_while_its_feathers_stand_up()
    {
        using var field = new Field(404, wave: 1);
        var wing = field.Battle.enemyUnits.First(unit => unit!.GetRevengeSystem() != null)!;
        var near = field.Land(wing.Transform.Position - new Vector3(0, 0, 1));
        // Set by hand, as no throw is played that would begin the battle's time.
        field.Battle.isInBattleTime = true;
        var clean = near.hpPower;
        field.Strike(wing, attack: 200, by: near);
        field.Seconds(1);
        // Without the Revenge buff, a strike from the same place costs the striker nothing.
        Assert.Equal(clean, near.hpPower);

        wing.GoDirectSkill(wing.normalSkillNames[0], true, false);
        field.Until(() => wing.GetBuff(BuffType.Revenge) != null);
        field.Seconds(3);
        // Read anew, since only what this second strike costs is to be measured. It has to be 2%
        // of the striker's maximum, so 20 of 1000.
        clean = near.hpPower;
        near.nowMode = CharaMode.SecondSkill;
        field.Strike(wing, attack: 200, by: near);
        field.Seconds(1);
        Assert.Equal(clean - near.GetMaxHp() * .02f, near.hpPower, 1f);
    }

    [Theory]
    [InlineData("Rill", false)]
    [InlineData("Thimble", true)]
    public void Everybody_sees_the_coat_rack_and_only_tailors_its_sleeves(string who, bool sees)
    {
        using var field = new Field(406, wave: 1, only: Units.Named(who).Job);
        var rack = field.The<QorBetelgeuseGimmickBattleController>();
        // The rack is skinned and the sleeves are plain meshes, so the kind of renderer tells them
        // apart.
        Assert.True(rack.GetBelow<SkinnedMeshRenderer>() != null);
        Assert.Equal(sees, rack.GetBelow<MeshRenderer>() != null);
    }

    [Fact]
    public void A_jelly_that_was_pushed_afloat_is_set_down_by_the_ebb()
    {
        using var field = new Field(206101, wave: 2);
        var (jelly, foe) = (field.The<DriftingJelly>(), field.Battle.enemyUnits[^1]!);
        var (aground, unhurt) = (jelly.Transform.Position.Z, foe.hpPower);
        // At low tide a push has no effect. The first turn of the tide brings the flood, in which
        // the same push moves the jelly by its full distance.
        Push();
        Assert.Equal(aground, jelly.Transform.Position.Z, .01f);

        TurnTide(field);
        Push();
        Assert.Equal(aground + jelly.place, jelly.Transform.Position.Z, .01f);
        Assert.Equal(unhurt, foe.hpPower);
        TurnTide(field);
        // The enemy is hurt only when the second turn lets the water out and sets the jelly down,
        // and by more than 30% of its hit points.
        Assert.True(foe.hpPower < unhurt * .7f);

        void Push()
        {
            field.Battle.battleTurn++;
            jelly.Push(speed: 5);
            field.Seconds(1);
        }
    }

    [Fact]
    public void A_shut_lock_holds_the_tide_for_two_throws()
    {
        using var field = new Field(206104, wave: 1);
        // The wheel is turned as if in the middle of a flight. The mode is put back right after,
        // before the tide is moved.
        field.Battle.nowShotPlayer!.nowMode = CharaMode.Shot;
        field.The<LockWheel>().SetStandbyMode(force: false);
        field.Battle.nowShotPlayer.nowMode = CharaMode.Set;
        TurnTide(field);
        TurnTide(field);
        // The tide is high at the start, and two turns that would change it must leave it so. The
        // third lets it fall.
        Assert.True(TidalWaveStage.Tide!.IsHigh);
        TurnTide(field);
        Assert.False(TidalWaveStage.Tide!.IsHigh);
    }

    [Fact]
    public void Each_ebb_draws_friends_back_from_the_undertow()
    {
        using var field = new Field(207900, wave: 2);
        var friend = field.Land(TidalWaveStage.Tide!.Transform.Position + new Vector3(0, 0, 4));
        var before = friend.Transform.Position.Z;
        TurnTide(field);
        Assert.Equal(before, friend.Transform.Position.Z, .1f);
        TurnTide(field);
        // The first turn is the flood and leaves the friend alone. The ebb after it draws the
        // friend back by 1.9.
        Assert.Equal(before - 1.9f, friend.Transform.Position.Z, .1f);
    }

    /// <summary>
    /// Runs one gimmick turn of the wave and gives it four seconds to finish. The battle's turn
    /// number is passed on but not raised, so a test that needs a new turn has to count it up
    /// itself.
    /// </summary>
    static void TurnTide(Field field)
    {
        field.Battle.StartRoutine("tide", field.Battle.nowWaveScr!.StartGimmickTurn(field.Battle.battleTurn, field.Battle.nowWaveIndex));
        field.Seconds(4);
    }

    /// <param name="only">The only member of the party, by its job; 0 for the usual ones.</param>
    internal sealed class Field(int stage, int wave, int only = 0)
        : Preview.Trials.Field(SharedBundles.Packed(), stage, wave, party: only > 0 ? [only] : []);
}
