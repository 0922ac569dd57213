/*
 * Checks the rules of the event and guest stages, partly by bouts played from start to end and
 * partly by scenes set up by hand. A scene opens a Field at one wave of a stage, places or strikes
 * units through it, lets time pass and then compares health and positions with values noted
 * earlier. Those values have to be read before the step that may change them, so the order of
 * lines within a scene matters. Each Field is disposed at the end of its using, before the next
 * one in the same test is opened.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Projectiles;
using Field = Vantoria.Content.Tests.Battles.StageGimmickTests.Field;

namespace Vantoria.Content.Tests.Battles;

/// <summary>Special rules of the visiting isles.</summary>
public class VisitorTests
{
    [Fact]
    public void Good_aim_wins_there_at_their_level()
    {
        // A damage trial is not won; it ends.
        foreach (var stage in Stages.Events.Where(visitor => visitor.Type != EventStageType.DamageTrial).Select(visitor => visitor.Stage))
        {
            // The list starts empty, so at least one bout is played. A bout counts when it is won
            // and has no faults; a win with a fault leads to another try.
            var bouts = new List<BoutResult>();
            while (!bouts.Exists(bout => bout is { IsWon: true, Faults.Count: 0 }))
            {
                // Checked before each bout: after 0, 1 or 2 failed tries another is played with 1,
                // 2 or 3 as its last argument, and after the third the stage fails. The message
                // gives each bout's word, followed by its faults.
                Assert.True(bouts.Count < 3, $"{stage.Name.En}: {string.Join("; ", bouts.SelectMany(bout => bout.Faults.Prepend(bout.Word)))}");
                bouts.Add(new Bout(SharedBundles.Packed(), stage.Id, BoutTests.WellEquipped(stage), Sparring.Good, bouts.Count + 1).Play());
            }
        }
    }

    [Fact]
    public void Who_fights_on_the_guests_isle_answers_the_bell_of_that_month()
    {
        foreach (var isle in GuestStages.All)
        {
            // Single throws unless exactly one draw belongs to the month, so an isle without a
            // draw of its own fails here too. An isle that lends nobody passes with an empty list.
            var called = Draws.All.Single(bell => bell.Month == isle.Month).Items.Select(item => item.Item).ToHashSet();
            Assert.Empty(isle.Lent?.Members.Where(name => !called.Contains(Units.Named(name).Job)) ?? []);
        }
    }

    [Fact]
    public void High_water_wets_who_lies_in_the_basin_and_lifts_who_lies_on_a_boat()
    {
        using var field = new Field(10003, wave: 2);
        var stage = (QorNumaWaveStage)field.Battle.nowWaveScr!;
        var middle = field.Battle.nowStageScr!.Transform.Position.Z;
        // The rider lands .6 short of the centre of a boat, while the swimmer lands at middle +
        // 3.8, beyond the limit of middle + 2 within which that boat was looked for.
        var boat = field.Battle.nowStageScr.Object.GetAllBelow<QorFloatingObject>().First(boat => boat.Transform.Position.Z < middle + 2);
        var rider = field.Land(boat.Transform.Position - new Vector3(0, 0, .6f));
        // One of the Hush was knocked into the boat.
        field.Battle.enemyUnits[0]!.Transform.Position = boat.Transform.Position with { Y = 0 } + new Vector3(0, 0, 1.2f);
        var swimmer = field.Land(new(0, 0, middle + 3.8f));
        // Noted after both have landed, so that dry[i] belongs to playerUnits[i] in the comparison
        // below, and low is the rider's height before the water rises.
        var (dry, low) = (field.Battle.playerUnits.Select(unit => unit.hpPower).ToArray(), rider.Transform.Position.Y);

        stage.StartRoutine(stage.StartGimmickTurn(2, 1));
        field.Seconds(4);

        Assert.InRange(rider.Transform.Position.Y, low + 0.5f, low + 2);
        // The whole party is compared, so the rider or a bystander who loses health fails this as
        // well as a swimmer who stays dry.
        Assert.Equal([swimmer], field.Battle.playerUnits.Where((unit, i) => unit.hpPower < dry[i]));

        // At low tide the water hits no unit.
        var wet = swimmer.hpPower;
        stage.StartRoutine(stage.StartGimmickTurn(3, 1));
        field.Seconds(4);
        Assert.Equal(low, rider.Transform.Position.Y, 0.2f);
        Assert.Equal(wet, swimmer.hpPower);

        // Thrown up, a boat comes down again, also where one of the Hush has fallen.
        var (felled, other) = (field.Battle.enemyUnits[0]!, field.Battle.nowStageScr.Object.GetAllBelow<QorFloatingObject>()[1]);
        field.Strike(felled, attack: 1e7f);
        field.Seconds(2);
        felled.Transform.Position = other.Transform.Position with { Y = 1.7f };
        other.Transform.Position += new Vector3(0, 4, 0);
        field.Seconds(3);
        Assert.InRange(other.Transform.Position.Y, 0, 1);
    }

    [Fact]
    public void The_figure_on_the_pole_throws_prizes_that_fell_snails_and_hurt_the_others()
    {
        using var field = new Field(10001, wave: 2);
        var (pole, snail, other) = (field.The<QorPuripuriPoleGimmickBattleController2>(), field.Battle.enemyUnits[0]!, field.Battle.enemyUnits[1]!);
        field.Strike(snail, times: 2);
        // Two blows cost two points, so a default blow takes one. The count of blows on the pole
        // below relies on that.
        Assert.Equal(snail.GetMaxHp() - 2, snail.hpPower);

        // Leaves the pole one point: at 10 it would be struck 9 times. The snail must be unharmed
        // until then, since the prizes come with the last blow, struck by the princess.
        field.Strike(pole, times: (int)pole.hpPower - 1);
        field.Seconds(0.3f);
        Assert.Equal(snail.GetMaxHp() - 2, snail.hpPower);
        Assert.InRange(pole.butaRoot!.LocalPosition.Y, 2.5f, 3.4f);
        field.Strike(pole, by: field.Battle.princessUnit);
        field.Seconds(2);
        Assert.True(snail.IsDead());
        Assert.InRange(other.GetHpPercent(), 0, .8f);
    }

    [Fact]
    public void Whoever_is_thrown_at_the_climber_high_up_knocks_him_on()
    {
        using var field = new Field(10001, wave: 1);
        var pole = field.The<QorPuripuriPoleGimmickBattleController2>();
        // The two blows come before the shot because the climber has to be up already when
        // somebody flies at him at 40 degrees. His health is noted after them, so that a further
        // loss comes from the throw.
        field.Strike(pole, times: 2);
        field.Seconds(0.3f);
        var left = pole.hpPower;

        field.Shoot(degrees: 40);

        Assert.True(field.Comes(() => pole.hpPower < left));
        // A smaller Z than the pole's means that the thrown unit is still on the near side and has
        // not passed through.
        Assert.True(field.Battle.nowShotPlayer!.Transform.Position.Z < pole.Transform.Position.Z);
    }

    [Fact]
    public void Only_the_flies_with_numbers_bring_the_tent_down()
    {
        using var field = new Field(10002, wave: 3);
        // As after the waves before it.
        field.Battle.nowStageScr!.SetStageMode(QorStage2.StageMode.AllOff);
        field.Battle.nowStageScr!.SetStageMode(QorStage2.StageMode.AllOn);
        var tent = field.Battle.enemyUnits.OfType<QorDreamCircusTentEnemyBattleController>().Single();
        // A direct blow must take nothing from the tent, or its fall at the end would not prove
        // that the flies caused it.
        field.Strike(tent);
        Assert.Equal(tent.GetMaxHp(), tent.hpPower);
        // Lands two units in front of the tent, and must still have full health after it has come
        // down.
        var friend = field.Land(tent.Transform.Position with { Y = -0.9f } - new Vector3(0, 0, 2));

        // Struck in rising order of priorityNumber. The remains of each must be hidden until its
        // own turn, so a blow on one may not reveal the next.
        foreach (var fly in field.Battle.gimmickUnits.OfType<QorOrderedObjectNumbersGimmickBattleController>()
            .OrderBy(fly => fly.priorityNumber).ToArray())
        {
            Assert.False(fly.remains!.Active);
            field.Strike(fly);
            field.Seconds(0.3f);
            // It has flown about, and shines where it was struck.
            Assert.Equal(fly.Transform.Position.Z, fly.remains!.Transform.Position.Z, 0.01f);
        }
        field.Seconds(2);
        Assert.True(tent.IsDead());
        Assert.Equal(friend.GetMaxHp(), friend.hpPower);
    }

    [Fact]
    public void The_troupe_wears_other_costumes_and_dashes_one_after_another()
    {
        using var field = new Field(18301, wave: 2);
        // Cast throws on an enemy of another type, so this also requires that the wave consists of
        // the troupe alone.
        var troupe = field.Battle.enemyUnits.Cast<QorClaraDollsEnemyBattleController>().ToArray();
        Assert.Equal(3, troupe.Select(one => one.m_ClaraDollIndex).Distinct().Count());
        Assert.All(troupe, one => Assert.True(one.IsShowHpGauge()));
        var (places, health) = (troupe.Select(one => one.Transform.Position).ToArray(), field.Battle.playerUnits.Sum(unit => unit.hpPower));
        var friend = field.Land();

        foreach (var one in troupe)
            one.GoNormalSkillSequence(0);
        var most = 0;
        // Frames pass until nobody is in a skill any more, 30 seconds at most. The largest number
        // of simultaneous dashes is kept, and 1 at the end means both that somebody dashed and
        // that no two did so in the same frame.
        for (var end = Time.Now + 30; Array.Exists(troupe, one => one.IsSkillInterval()); Host.StepFrame())
        {
            Assert.True(Time.Now < end, "The show never ends.");
            most = Math.Max(most, troupe.Count(one => one.IsDashing));
        }

        Assert.Equal(1, most);
        Assert.True(friend.hpPower < friend.GetMaxHp() && field.Battle.playerUnits.Sum(unit => unit.hpPower) < health);
        // Compared without tolerance: each has to return to exactly the place where it began.
        Assert.Equal(places, troupe.Select(one => one.Transform.Position));
    }

    [Fact]
    public void Stages_have_rules_that_no_other_has()
    {
        using (var field = new Field(10008, wave: 3))
        {
            // One that touched a board would count as caught.
            var tiaras = field.Battle.coinUnits.OfType<QorCoinBattleController2>().Where(coin => coin.coinType == StageCoin.Tiara && !coin.isHit);
            Assert.Equal(5, tiaras.Count());
        }
        using (var field = new Field(10005, wave: 1))
            Assert.Equal(2, field.Battle.GetAssailantForcedAttributeRate(AttributeType.Goo, AttributeType.Choki, false, out _));
        using (var field = new Field(10006, wave: 1))
        {
            string[] lent = ["Kestrel", "Tansy", "Larch", "Otter"];
            // The first two of the party are not lent and are skipped. The others must stand in
            // the order of the names.
            Assert.Equal(lent.Select(name => Units.Named(name).Job), field.Battle.playerUnits.Skip(2).Select(unit => unit.charaJob));
        }
        using (var field = new Field(10007, wave: 2))
            Assert.Equal(Visitors.EndlessScarf.Hp1 * Balance.HardnessOf(Visitors.EndlessScarf).Health * Visitors.EndlessScarf.HpTimes,
                (float)field.Battle.enemyUnits[0]!.GetMaxHp(), 1f);
    }
}
