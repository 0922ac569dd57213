/*
 * Plays short battles frame by frame and judges units by what is left afterwards: lost hit points,
 * positions, targets, buffs. A typical test calls Begin, stops the battle's state coroutines, puts
 * unit and foes at chosen distances along Z, sets a skill off with Tap or goSkill, lets time pass
 * with Seconds and asserts. Settings such as stage, rank and hasOwnWeapon are written before
 * Begin. Many tests give foes 1,000,000 hit points, so that a lower number proves a hit.
 * CountBlows steps the frames itself where the number of blows matters; where strength matters,
 * two measurements of one unit are compared.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Neighbours;
using Vantoria.Game.Battle.Families.SunAndSoot;
using Vantoria.Game.Battle.Units.Traits;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.Tests.Skills;

/// <summary>Skills do in a battle what their text says.</summary>
public sealed partial class SkillTests : TradeField
{
    /// <summary>Parties of companions who send something in place of a pattern.</summary>
    public static TheoryData<string> Senders() => [.. Units.All
        .Where(unit => unit.Knacks.Any(knack => knack.Sight >= 12 && knack.Needs != null)).Select(unit => unit.Name.En).Chunk(4)
        .Select(party => string.Join(", ", party))];

    /// <summary>
    /// Up to four units share a battle, so ten senders would make parties of 4, 4 and 2. Misses are
    /// collected instead of asserted at once, so that one run names each unit and side that failed.
    /// </summary>
    [Theory]
    [MemberData(nameof(Senders))]
    public void What_is_sent_strikes_foes_on_either_side(string party)
    {
        // The separator has to be the one with which Senders joins the names, or Member would be
        // asked for names that do not exist.
        var names = party.Split(", ");
        // The height at which the party stands is kept, because the positions below are written
        // anew and have to lie on the same ground.
        var floor = Begin(names).Transform.Position.Y;
        battle.stopAllBattleStateCoroutine();
        List<string> misses = [];
        foreach (var unit in names.Select(Member))
        {
            // 1 is a fight towards greater Z, reported as right, and -1 its mirror image. The
            // first foe stands at 0 and the striker 2.5 before it, so the foes are 2.5, 4.5 and
            // 6.5 away on either side.
            foreach (var ahead in (int[])[1, -1])
            {
                // Hit points are filled up again for each side and unit. Without that, a hit from
                // an earlier pass would hide a miss in this one.
                foreach (var (i, foe) in battle.enemyUnits.Index())
                    (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, new(0, floor, ahead * 2 * i));
                unit.Transform.Position = new(0, floor, -2.5f * ahead);
                // Direction comes before the search for a target, and both before the skill, so
                // that the skill starts with the side and the foe of this pass.
                unit.SetDir(new(0, 0, ahead));
                unit.FixedLeftRightDirection();
                unit.SearchingTarget();
                unit.SetNowMode(CharaMode.SecondSkill);
                // A pudding comes only now and then.
                unit.goSkill(unit is QorDevilManPlayerBattleController2 figgy ? figgy.specialSkillNames[0] : unit.GetNormalSkillName(0), true, false);
                Seconds(2.5f);
                // One hurt foe is enough. A miss is noted when not a single one has lost a hit
                // point.
                if (battle.enemyUnits.TrueForAll(foe => foe.hpPower == 1_000_000))
                    misses.Add($"{Units.Of(unit.GetJob()).Name.En} to the {(ahead > 0 ? "right" : "left")}");
                // Takes the unit out of its skill mode before it is turned round or the next
                // member has its turn.
                unit.SetNowMode(CharaMode.Standby);
            }
        }
        Assert.Empty(misses);
    }

    /// <summary>
    /// The foes stand on one spot at Z 0, and the coats have to appear on both sides of it without
    /// starting below the floor.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_runs_in_from_all_sides_does_not_come_out_of_the_soil(int ahead)
    {
        var tulle = Begin("Tulle");
        battle.stopAllBattleStateCoroutine();
        var floor = tulle.Transform.Position.Y;
        tulle.Transform.Position = new(0, floor, -2.5f * ahead);
        foreach (var foe in battle.enemyUnits)
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, new(0, floor, 0));
        tulle.SetDir(new(0, 0, ahead));
        tulle.FixedLeftRightDirection();
        tulle.SearchingTarget();
        tulle.SetNowMode(CharaMode.SecondSkill);
        tulle.goSkill(tulle.GetNormalSkillName(4), true, false);
        Dictionary<QorExBulletBattleController, Vector3> coats = [];
        // StepFrame is the step of the loop, so the scene is looked at once before each frame is
        // played, and a coat is caught close to where it appears.
        for (var end = Time.Now + 2; Time.Now < end; Host.StepFrame())
        {
            // TryAdd keeps the first place of a coat and ignores later ones. One that appears at Z
            // 2 and runs on to -2 counts for the right side alone.
            foreach (var coat in Objects.All<QorExBulletBattleController>())
                coats.TryAdd(coat, coat.Transform.Position);
        }
        // At least four coats are needed, with one or more beyond 1 and one or more beyond -1. A
        // crowd from a single side fails.
        Assert.True(coats.Count > 3 && coats.Values.Any(place => place.Z > 1) && coats.Values.Any(place => place.Z < -1));
        // A tenth below the floor is allowed for, so that small differences in height do not count
        // as coming out of the soil.
        Assert.All(coats.Values, place => Assert.True(place.Y > floor - .1f, $"{place}"));
    }

    /// <summary>After a tap in flight they look ahead, and may have flown past their foes.</summary>
    [Theory]
    [InlineData("Quill Express")]
    [InlineData("Vetch")]
    [InlineData("Thimble")]
    [InlineData("Willow")]
    [InlineData("Ostler")]
    [InlineData("Tumble")]
    [InlineData("Cupola")]
    [InlineData("Reed")]
    [InlineData("Rill of the Fountains", 3)]
    [InlineData("Penny Clay", 3)]
    [InlineData("Gable", 0, 8)]     // farther than he jumps at first
    [InlineData("Bramble", 0, 6.5f)]    // rolls there
    [InlineData("Gorse", 0, 2, 14)]     // looks whether somebody stands there, and is gone himself
    public void A_tap_finds_a_foe_whom_they_have_passed(string name, float high = 0, float far = 4, float speed = 0)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // The foes are gathered where Foe stands, so it does not matter which of them the unit
        // turns back to.
        var place = Foe.Transform.Position;
        foreach (var foe in battle.enemyUnits)
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, place);
        // Positive Z puts the unit past the foes: with high 3 and far 4 it is three above and four
        // beyond them.
        unit.Transform.Position = place + new Vector3(0, high, far);
        Tap(unit);
        // The velocity is written after the tap and replaces what the unit had, with zero in the
        // rows that name no speed.
        unit.GetRigidbody()!.Velocity = new(0, 0, speed);
        Seconds(2.5f);
        Assert.Contains(battle.enemyUnits, foe => foe.hpPower < 1_000_000);
    }

    /// <param name="away">Distance of the first foe from the edge of the picture.</param>
    [Theory]
    [InlineData(2)]
    [InlineData(8)]
    public void The_barrel_rolls_over_everybody_and_comes_back(float away)
    {
        var tumble = Begin("Tumble");
        battle.stopAllBattleStateCoroutine();
        // Everything is measured from the lower Z edge. With away 2 the foes stand 2, 3.8 and 5.6
        // from the edge and Tumble starts at 8, so he rolls towards the edge and through the whole
        // row.
        var first = battle.GetBoundsStageOut()!.Value.Min.Z + away;
        foreach (var (i, foe) in battle.enemyUnits.Index())
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, new(0, 0, first + 1.8f * i));
        tumble.Transform.Position = new(0, 0, first + 6);
        Tap(tumble);
        Seconds(3);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < 1_000_000));
        // He started at first + 6, so ending above first + 2 means that he is at most 4 short of
        // his old place. Stopping at the edge would fail.
        Assert.True(tumble.Transform.Position.Z > first + 2);
    }

    /// <summary>
    /// A single foe is left within reach, close by or far off, and has to be hit by what is sent.
    /// </summary>
    [Theory]
    [InlineData("Tinker", 1)]
    [InlineData("Vesper", 1)]
    [InlineData("Vesper", 9)]
    [InlineData("Zinnia", 1)]
    [InlineData("Bittern", 1)]
    [InlineData("Kettle", 2)]
    public void What_they_send_also_strikes_a_foe_beside_them_and_one_far_away(string name, float away)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // This moves Foe too, so it has to come before the next statement, which fetches Foe back
        // to the distance under test.
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 30));
        (Foe.hpMaxPower, Foe.hpPower, Foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position + new Vector3(0, 0, away));
        Tap(unit);
        Seconds(3);
        Assert.True(Foe.hpPower < 1_000_000);
    }

    /// <summary>
    /// The foes stand 2, 5.5 and 9 away, and exactly three of them have to be hurt, so a skill that
    /// stops at the second one fails.
    /// </summary>
    [Theory]
    [InlineData("Garnet")]
    [InlineData("Magpie")]
    [InlineData("Alder")]
    public void At_the_first_level_already_there_is_a_blow_for_each_foe_of_a_row(string name)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        foreach (var (i, foe) in battle.enemyUnits.Index())
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position + new Vector3(0, 0, 2 + 3.5f * i));
        // A fixed seed gives the skill the same random numbers in each run, so the count below
        // does not depend on luck.
        Rand.Seed(1);
        Tap(unit);
        Seconds(2);
        Assert.Equal(3, battle.enemyUnits.Count(foe => foe.hpPower < 1_000_000));
    }

    /// <summary>
    /// One foe stands 2 behind, one 2.4 ahead, and the third is put 30 away so that it does not
    /// draw the blow.
    /// </summary>
    [Theory]
    [InlineData("Pell")]
    [InlineData("Garnet")]
    [InlineData("Magpie")]
    public void With_a_foe_on_either_side_both_are_struck(string name)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        foreach (var (foe, away) in battle.enemyUnits.Zip([-2, 2.4f, 30]))
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position + new Vector3(0, 0, away));
        Tap(unit);
        Seconds(2);
        // Take(2) leaves out the foe at 30, which is not meant to be reached.
        Assert.All(battle.enemyUnits.Take(2), foe => Assert.True(foe.hpPower < 1_000_000));
    }

    /// <summary>
    /// The foes stand 2, 6 and 10 away. The first blow has to use up Foe, and a later one has to
    /// reach the second foe.
    /// </summary>
    [Theory]
    [InlineData("Mother Brood")]
    [InlineData("Teal")]
    [InlineData("Trapdoor")]
    [InlineData("Patchwork")]
    [InlineData("Cobbet")]
    [InlineData("Bur")]
    [InlineData("Pell")]
    public void When_the_first_blow_fells_a_foe_the_others_are_for_the_next(string name)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        foreach (var (i, foe) in battle.enemyUnits.Index())
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position + new Vector3(0, 0, 2 + 4 * i));
        // Has to follow the loop, which gives Foe a million like the others. With one hit point
        // left, the first blow that hurts fells it.
        Foe.hpPower = 1;
        Tap(unit);
        Seconds(3);
        // Both halves are compared in one tuple, so a failure shows whether Foe stayed up or the
        // second foe was spared.
        Assert.Equal((false, true), (Foe.IsRunning(), battle.enemyUnits[1].hpPower < 1_000_000));
    }

    [Theory]
    [InlineData("Cobb")]
    [InlineData("Tumble")]
    [InlineData("Bur")]
    public void Whoever_is_home_again_neither_runs_nor_leaps_on_the_spot(string name)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        Strengthen();
        Tap(unit);
        Seconds(5);
        // Five seconds are meant to be enough to come home. A run or leap that still plays would
        // be an enabled state with a name, and null means that none is left.
        Assert.Null(unit.GetAvatar()!.GetEnabledAnimationState()?.Name);
    }

    /// <summary>Things that are sent do not get the strength of a skill's level by themselves.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void The_puddings_that_roll_now_and_then_are_more_than_the_usual_blow(int level)
    {
        var figgy = (QorDevilManPlayerBattleController2)Begin("Figgy");
        battle.stopAllBattleStateCoroutine();
        // The arrays start at 0, so level 1 reads entry 0 and level 5 entry 4. The rolling skill
        // is measured first and the usual one after it, by the same unit.
        var (rolls, usual) = (TakenBy(figgy.specialTapSkillNames[level - 1]), TakenBy(figgy.tapSkillNames![level - 1]));
        Assert.True(rolls > usual, $"{rolls} and {usual}");

        // Each call starts from the same seed and full hit points, and places the foes from where
        // Figgy stands at that moment. So the first measurement does not change the distances or
        // the sum of the second.
        float TakenBy(string skill)
        {
            Rand.Seed(1);
            foreach (var (i, foe) in battle.enemyUnits.Index())
                (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, figgy.Transform.Position + new Vector3(0, 0, 2 + 2 * i));
            figgy.SearchingTarget();
            figgy.SetNowMode(CharaMode.TapSkill);
            figgy.goSkill(skill, true, false);
            Seconds(3);
            // Adds up the loss of all foes: 300 from one and 200 from another give 500, so a roll
            // through the row counts in full.
            return battle.enemyUnits.Sum(foe => 1_000_000 - foe.hpPower);
        }
    }

    /// <summary>
    /// Foes stand 11 away, and within .6 seconds of GoStepSkill the unit has to have come near
    /// enough.
    /// </summary>
    [Theory]
    [InlineData("Figgy")]
    [InlineData("Campion")]
    [InlineData("Turnpike")]
    public void They_walk_up_to_a_foe_whom_their_blow_would_not_reach(string name)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 11));
        unit.SearchingTarget();
        unit.GoStepSkill();
        Seconds(.6f);
        // The search is repeated after the walk, before MissingWay is read, so that the target is
        // chosen from the new place. The range accepts a way that is used up, but not a unit that
        // has come more than 1 too close.
        unit.SearchingTarget();
        Assert.InRange(unit.MissingWay, -1, 0);
    }

    [Fact]
    public void The_lights_of_a_pet_fall_on_a_foe_far_from_its_master()
    {
        Begin("Ember");
        var pet = (QorPetBattleController)battle.petUnits[0];
        // The master is put on standby before the pet's own skill is called, since the loss below
        // is meant to be the pet's work.
        pet.masterBattleController!.SetNowMode(CharaMode.Standby);
        // Foe keeps the hit points and place it got from the battle, so the loss is measured
        // against this number and not against a million.
        var before = Foe.hpPower;
        pet.GoNormalSkill();
        Seconds(1.5f);
        Assert.True(Foe.hpPower < before);
    }

    /// <summary>
    /// With the foes 9 away nobody runs into the bar. One second after the tap the keeper himself
    /// has to carry the buff that lowers damage.
    /// </summary>
    [Fact]
    public void The_bar_guards_its_keeper_when_nobody_wants_to_pass()
    {
        var turnpike = Begin("Turnpike");
        battle.stopAllBattleStateCoroutine();
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = turnpike.Transform.Position + new Vector3(0, 0, 9));
        Tap(turnpike);
        Seconds(1);
        Assert.NotNull(turnpike.GetBuff(BuffType.ReduceDamage));
    }

    /// <param name="away">Below 0 behind a companion who has flown past it.</param>
    [Theory]
    [InlineData("The Cloud", 3)]
    [InlineData("Thimble", -2.4f)]
    [InlineData("Thimble", 2.4f, 3)]
    [InlineData("Suds", -3)]
    public void A_small_foe_who_stands_alone_is_not_struck_only_once(string name, float away, int least = 2)
    {
        stage = 101;
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // Again Foe goes out with the others and is fetched back afterwards, which leaves it alone
        // near the unit.
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 30));
        (Foe.hpMaxPower, Foe.hpPower, Foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position + new Vector3(0, 0, away));
        Rand.Seed(1);
        Tap(unit);
        // Counting starts when Tap has returned. Below least the skill gave up too early, and more
        // than 9 blows would be too many for one skill.
        Assert.InRange(CountBlows(3), least, 9);
    }

    /// <summary>A drum is deaf to all of them, a cake to water.</summary>
    [Theory]
    [InlineData("Gorse", 10002, 1)]
    [InlineData("Tam", 10024, 6)]
    public void A_skill_is_meant_for_whom_it_can_not_hurt_only_when_nobody_else_is_left(string name, int stage, int rank)
    {
        (this.stage, this.rank) = (stage, rank);
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // The test relies on the order of foes in the chosen battle: the deaf one has to be the
        // first and the one who can be hurt the second.
        var (deaf, other) = (battle.enemyUnits[0], battle.enemyUnits[1]);
        unit.SearchingTarget();
        Assert.Equal(other.GetID(), unit.GetEnemyTargetID());
        // The same search is run before and after this, so the change of target can come only from
        // the other foe's fall.
        Fell(other);
        unit.SearchingTarget();
        Assert.Equal(deaf.GetID(), unit.GetEnemyTargetID());
    }

    /// <summary>
    /// Checks both what the target becomes while others still stand and what it stays when nobody
    /// does.
    /// </summary>
    [Fact]
    public void When_a_foe_falls_amid_a_skill_the_rest_of_it_is_meant_for_the_next()
    {
        var unit = Begin("Zinnia");
        battle.stopAllBattleStateCoroutine();
        Tap(unit);
        // The target is looked up by its ID instead of being taken for Foe, since the tap itself
        // decides whom it is meant for.
        var first = QorSkillPoolManager.Instance.GetBattleController(unit.GetEnemyTargetID())!;
        Fell(first);
        // One frame is given to the unit to notice the fall and choose again.
        Host.StepFrame();
        var next = unit.GetEnemyTargetID();
        Assert.NotEqual(first.GetID(), next);
        battle.enemyUnits.ForEach(Fell);
        Host.StepFrame();
        // With nobody left the last target is kept, not cleared.
        Assert.Equal(next, unit.GetEnemyTargetID());
    }

    [Theory]
    [InlineData("Whittle")]     // still carves
    [InlineData("Sirocco")]     // runs already
    [InlineData("Sirocco", 6.5f, .6f)]      // has arrived, and sees farther than he strikes
    [InlineData("Ruffle")]      // takes a costume off
    [InlineData("Swift")]       // is in the air
    [InlineData("Lark", -3.4f)]         // aims at the next one already
    [InlineData("Cobb", -3.4f)]         // pushes his cart the other way
    [InlineData("Tumble", -3.4f)]       // would roll off the stage
    [InlineData("Trimmer", -3.4f)]      // is still calling his lamp
    [InlineData("Tam of the Crane", -3.4f)]     // the anchor hangs already
    public void Whose_foe_is_felled_by_somebody_else_goes_on_to_the_next(string name, float next = 6.5f, float after = .25f)
    {
        stage = 104;
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        Strengthen();
        // The place is taken from Foe before Foe itself is moved, and kept in from. The foes are
        // then set from it: Foe 2.8 ahead, the others at next, which at -3.4 lies behind the unit.
        var from = unit.Transform.Position = Foe.Transform.Position with { Z = 0 };
        foreach (var foe in battle.enemyUnits)
            foe.Transform.Position = from + new Vector3(0, 0, foe == Foe ? 2.8f : next);
        Tap(unit);
        // The delay decides how far the skill has come when its foe falls: a quarter of a second
        // catches most rows near the start, and .6 lets Sirocco arrive.
        Seconds(after);
        // The test fells Foe itself, so the unit has to notice a fall that its own blow did not
        // cause.
        Fell(Foe);
        Seconds(2);
        // Foe is left out, since its lost hit points say nothing about the next one. The others
        // are compared with their own maximum, as no million is set here.
        Assert.Contains(battle.enemyUnits, foe => foe != Foe && foe.hpPower < foe.hpMaxPower);
    }

    [Theory]
    [InlineData("Odo")]
    [InlineData("Bramble")]     // charges, and leaves his blow where he began
    [InlineData("Cobb")]        // his skill carries him there
    [InlineData("Swift")]       // is in the air
    [InlineData("Prop")]        // comes down a line
    [InlineData("Ember", 3.5f, 1.5f)]       // reached it only just
    public void A_foe_whom_somebody_else_throws_away_before_the_blow_is_followed(string name, float distance = 2.8f, float thrown = 4)
    {
        stage = 104;
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        Strengthen();
        unit.Transform.Position = Foe.Transform.Position with { Z = 0 };
        // The others are far away, so that the skill has no nearer foe to turn to when Foe is
        // thrown.
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, foe == Foe ? distance : 30));
        Tap(unit);
        Seconds(.25f);
        // Added to where Foe stands by now. From 2.8 a throw of 4 ends near 6.8, and Ember's foe
        // goes from 3.5 to about 5.
        Foe.Transform.Position += new Vector3(0, 0, thrown);
        Seconds(1);
        Assert.True(Foe.hpPower < Foe.hpMaxPower);
    }

    /// <summary>The next one stands farther than the skill reaches.</summary>
    [Theory]
    [InlineData("Vesper")]     // a bat on its way
    [InlineData("Hazel")]      // she strikes around herself
    [InlineData("Pasty")]      // falls on the first one
    [InlineData("Trimmer")]    // his lamp stands beside it
    [InlineData("Quince")]     // thrown in an arc
    [InlineData("Zinnia", 101)]     // her second hat is in the air already; no board stops it there
    [InlineData("Skewer")]     // all fly straight at the first one
    [InlineData("Snowball")]   // it falls before she looks for targets
    [InlineData("Ruffle")]     // her kicks stay with the one that she has leapt at
    [InlineData("Prop")]       // strikes where his hook is
    [InlineData("Twine")]      // aims at the farther one from the beginning
    [InlineData("Otter", 104, -3.6f)]      // is carried through the first one, away from the next
    public void When_the_first_blow_fells_a_foe_the_next_one_gets_the_others(string name, int on = 104, float next = 5.8f)
    {
        stage = on;
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        Strengthen();
        // Foe stands 2.6 ahead and the others at 5.8, so 3.2 behind it. In Otter's row they are at
        // -3.6, on the other side of the unit.
        var from = unit.Transform.Position = Foe.Transform.Position with { Z = 0 };
        foreach (var foe in battle.enemyUnits)
            foe.Transform.Position = from + new Vector3(0, 0, foe == Foe ? 2.6f : next);
        Foe.hpPower = 1;
        Tap(unit);
        Seconds(2.5f);
        Assert.Contains(battle.enemyUnits, foe => foe != Foe && foe.hpPower < foe.hpMaxPower);
    }

    [Fact]
    public void The_sail_takes_him_home_also_when_his_first_foe_has_fallen_under_him()
    {
        var kestrel = Begin("Kestrel");
        battle.stopAllBattleStateCoroutine();
        Strengthen();
        // Remembered before the tap, because the skill carries him away from here. At the end he
        // has to be within .3 of it along Z.
        var home = kestrel.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2.6f);
        Foe.hpPower = 1;
        Tap(kestrel, level: 4);
        Seconds(4);
        Assert.Equal(home.Z, kestrel.Transform.Position.Z, .3f);
    }

    [Theory]
    [InlineData("Vesper")]
    [InlineData("Linnet Aloud")]
    public void A_higher_skill_level_makes_the_whole_of_the_first_throw_stronger(string name)
    {
        var unit = Begin(name);
        // Measured before the level is raised, with the same unit. If the first throw takes 1000,
        // the one at level 5 has to take more than 1500.
        var before = Taken(unit);
        unit.SetNowMode(CharaMode.Standby);
        unit.SetSkillLevel(5);
        if (unit is QorVampirePlayerBattleController2 bat)
            bat.NotifyBattleRetry();
        Assert.True(Taken(unit) > 1.5f * before);
    }

    [Fact]
    public void An_anchor_falls_on_a_foe_below_a_board()
    {
        stage = 104;
        Assert.True(Taken(Begin("Tam of the Crane"), inTurn: true) > 0);
    }

    [Fact]
    public void Hats_are_thrown_from_below_the_board_over_their_seller()
    {
        var zinnia = Begin("Zinnia");
        battle.stopAllBattleStateCoroutine();
        var place = zinnia.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 3);
        // The board hangs over the seller alone. Being .3 thick, it reaches from 1.95 to 2.25
        // above her place, and 1 to each side, while Foe stands 3 away in the open.
        var board = new SceneObject("Board").At(0, place.Y + 2.1f, place.Z);
        board.Add<BoxCollider>().Size = new(2, .3f, 2);
        Foe.hpMaxPower = Foe.hpPower = 1_000_000;
        Tap(zinnia, seconds: 2.5f);
        Assert.True(Foe.hpPower < 1_000_000);
    }

    /// <summary>
    /// Counts the frames in which Foe has lost hit points since the frame before: 100, 90, 90, 70
    /// makes two blows. Hits within one frame count as one, and what happened before the call is
    /// not counted.
    /// </summary>
    int CountBlows(float seconds)
    {
        var (blows, left) = (0, Foe.hpPower);
        for (var end = Time.Now + seconds; Time.Now < end; Host.StepFrame())
        {
            if (Foe.hpPower < left)
                blows++;
            // Updated in each frame, also when nothing was lost, so that one loss is not counted
            // again in the next frame.
            left = Foe.hpPower;
        }
        return blows;
    }

    /// <summary>
    /// Foe stands behind the unit, on the side of lower Z, and the others 30 ahead. Exactly two
    /// blows are wanted, one on the way out and one on the way back.
    /// </summary>
    [Theory]
    [InlineData("Cobbet", 1.5f)]
    [InlineData("Fray", 3)]
    [InlineData("Fray", 1)]
    public void What_comes_home_bites_a_foe_on_both_ways(string name, float away)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        battle.enemyUnits.ForEach(foe => foe.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 30));
        (Foe.hpMaxPower, Foe.hpPower, Foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position - new Vector3(0, 0, away));
        Tap(unit);
        Assert.Equal(2, CountBlows(3));
    }

    [Theory]
    [InlineData("Ruffle", 2.2f, 2)]    // the foe leans towards her from the first blow
    [InlineData("Flurry", 1.6f, 3)]    // stands beside him
    [InlineData("Tumble Aloft", 3, 2)]
    [InlineData("Damask", 3, 1, 5)]
    public void All_blows_of_whoever_comes_from_the_right_also_reach_the_foe_beyond(string name, float beyond, int least, int level = 1)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // Distances are subtracted, so positive ones lie on the side of lower Z. In Ruffle's row
        // the foes stand 4.6 and 2.4 to that side, and the third 30 to the other.
        foreach (var (foe, away) in battle.enemyUnits.Zip([2.4f + beyond, 2.4f, -30]))
            (foe.hpMaxPower, foe.hpPower, foe.Transform.Position) = (1_000_000, 1_000_000, unit.Transform.Position - new Vector3(0, 0, away));
        Tap(unit, level);
        Assert.InRange(CountBlows(3), least, 9);
    }

    [Theory]
    [InlineData("Vetch", 9)]
    [InlineData("Campion", 3.5f)]
    public void The_greatest_foe_is_struck_behind_the_others(string name, float far)
    {
        var unit = Begin(name);
        battle.stopAllBattleStateCoroutine();
        // The row is built from the far end: with far 9 the foes stand at 9, 7 and 5, with far 3.5
        // at 3.5, 1.5 and -.5. The inner assignment fills the maximum and the hit points with one
        // number.
        foreach (var (i, foe) in battle.enemyUnits.Index())
            (foe.hpPower, foe.Transform.Position) = (foe.hpMaxPower = 1_000_000, unit.Transform.Position + new Vector3(0, 0, far - 2 * i));
        // Marks Foe alone as a boss, which is what should draw the blow past the others.
        Foe.rare = (byte)QorBattleHpGUI.RareType.Boss;
        Tap(unit);
        Seconds(3);
        Assert.True(Foe.hpPower < 1_000_000);
    }

    /// <summary>
    /// Needs no battle. The systems that a unit's preset carries are compared with the talents
    /// listed for it, in one direction: a system without its talent is reported, a talent without a
    /// system is not.
    /// </summary>
    [Fact]
    public void Traits_tell_of_lives_answers_and_strength_against_giants()
    {
        var presets = Bundle.OpenFile(Path.Combine(SharedBundles.Packed(), PatchList.Folder, UnitRoots.Presets + ".csv"));
        List<string> untold = [];
        foreach (var who in Units.All)
        {
            var unit = presets.Load<Template>(Fighters.PresetOf(who.Job))!.Get<QorPlayerBattleController2>()!;
            Told(Filter.Boss, unit.GetGiantKillingSystem() != null && unit is not SewingPlayerBattleController);
            Told(Filter.Resurrection, unit.GetGutsSystem() != null || unit.GetReviveController() != null);
            Told(Filter.SpecialEffects, who.Choice != null);
            // Asks whether the class has a public field of exactly this type, inherited ones
            // included. Whether the field holds anything does not matter.
            Told(Filter.Reflection, unit.GetType().GetFields().Any(field => field.FieldType == typeof(QorCounterSkillSystem)));

            // Notes unit and trait instead of failing, so that the final assertion lists
            // everything that is untold.
            void Told(Filter trait, bool has)
            {
                if (has && !Talent.Of(who).Any(talent => talent.Filter == trait))
                    untold.Add($"{who.Name.En}: {trait}");
            }
        }
        Assert.Empty(untold);
    }

    [Theory]
    [InlineData("Tam", 1)]
    [InlineData("Rill", -1)]
    public void Foes_are_pushed_away_or_drawn_near_also_after_somebody_has_flown_past_them(string name, int away)
    {
        var unit = Begin(name);
        var place = Foe.Transform.Position;
        // The striker stands 3 before the foes, then 3 beyond them. The product below is positive
        // when Foe went the wanted way: with side -1 and away 1, a foe pushed from 0 to 2 gives (0
        // - 2) * -1 * 1 = 2. With away -1 it has to come nearer instead.
        foreach (var side in (int[])[-1, 1])
        {
            // Brings the foes back to the old place with full hit points, since the first pass has
            // pushed or drawn them.
            foreach (var foe in battle.enemyUnits)
                (foe.hpPower, foe.Transform.Position) = (foe.hpMaxPower = 1_000_000, place);
            unit.Transform.Position = place + new Vector3(0, 0, 3 * side);
            Tap(unit);
            Seconds(2);
            // Who is drawn near stops in front of the striker.
            Assert.InRange((place.Z - Foe.Transform.Position.Z) * side * away, .5f, 4);
        }
    }

    [Theory]
    [InlineData("Doze")]
    [InlineData("Marl")]
    [InlineData("Campion")]
    [InlineData("Pasty")]
    [InlineData("Damson")]
    public void Crates_are_struck_as_foes_are(string name)
    {
        stage = 105;
        var unit = Begin(name);
        // Not each thing on the stage can be struck, so the first that accepts hits and is still
        // running is taken. First throws if the stage has none.
        var crate = battle.gimmickUnits.First(thing => thing.IsSkillHit() && thing.IsRunning());
        var before = crate.hpPower;
        unit.Transform.Position = crate.Transform.Position - new Vector3(0, 0, 2.5f);
        unit.SetNowMode(CharaMode.TapSkill);
        unit.GoTapSkill(0);
        Seconds(2);
        Assert.True(crate.hpPower < before);
    }

    [Theory]
    [InlineData("Trapdoor")]
    [InlineData("Thunder Sheet")]
    [InlineData("Batten")]
    [InlineData("Encore")]
    [InlineData("Skate")]
    [InlineData("Gust")]
    public void Weapons_that_are_made_for_guests_are_told_when_the_battle_begins(string name)
    {
        // Written before Begin, because the notices are looked for as soon as the battle has
        // begun.
        hasOwnWeapon = true;
        var unit = Begin(name);
        // The entry has to belong to this unit's job and carry a text. The pattern refuses null as
        // well as an empty one.
        Assert.Contains(QorDynamicStatusManager.Instance.BattleData.NpcBuffs, buff => buff.JobID == unit.charaJob && buff.GuiText is { Length: > 0 });
    }

    [Theory]
    [InlineData("Ivy", true)]
    [InlineData("Ivy", false)]
    [InlineData("Samara", true)]
    public void Who_goes_after_the_blow_comes_in_again_from_behind(string name, bool isTap)
    {
        var unit = Begin(name);
        // The change of Y applies to Foe's position before 3 is subtracted from Z, so home lies on
        // height 0, three before Foe.
        var home = unit.Transform.Position = Foe.Transform.Position with { Y = 0 } - new Vector3(0, 0, 3);
        var (farthest, behind) = (home.Z, home.Z);
        unit.SearchingTarget();
        unit.SetNowMode(isTap ? CharaMode.TapSkill : CharaMode.SecondSkill);
        if (isTap)
            unit.GoTapSkill(0);
        else
            unit.GoNormalSkill(0, true);
        // Each foe in the line and the thing behind them hold whoever strikes for a moment.
        for (var end = Time.Now + 1.4f; Time.Now < end;)
        {
            // Stepping comes first in the body, so both extremes also take in the last frame.
            Host.StepFrame();
            (farthest, behind) = (MathF.Max(farthest, unit.Transform.Position.Z), MathF.Min(behind, unit.Transform.Position.Z));
        }
        // Foe stands at home + 3, so the unit has to get at least that far, but not more than 4
        // past it.
        Assert.InRange(farthest, home.Z + 3, home.Z + 7);
        // Coming in from behind shows as a place 2 to 3.2 before home, which a unit that simply
        // turned back would not pass.
        Assert.InRange(behind, home.Z - 3.2f, home.Z - 2);
        Assert.InRange(unit.Transform.Position.Z, home.Z - .5f, home.Z + .5f);
    }

    [Theory]
    [InlineData("Cork", UnitFeature.MagiYorishiro)]
    [InlineData("Flask", UnitFeature.MagiYorishiro)]
    [InlineData("Noon", UnitFeature.SevenSinRedDemon)]
    [InlineData("Rumble", UnitFeature.SevenSinRedDemon)]
    public void Guests_strike_harder_at_what_followed_them(string name, UnitFeature followed)
    {
        var unit = Begin(name);
        // The usual strength has to be measured first, since the feature is added to the foes and
        // not taken away again. With 1000 here, the second measurement may lie between 1150 and
        // 1700.
        var usual = Taken(unit);
        battle.enemyUnits.ForEach(foe => foe.AddFeature(followed));
        // Lower than the factor of the blow: the hits on neighbours have the usual strength.
        Assert.InRange(Taken(unit) / usual, 1.15f, 1.7f);
    }

    [Theory]
    [InlineData("The Star")]
    [InlineData("Campion")]
    public void Light_is_harder_on_creatures_of_the_dark_than_on_those_of_the_light(string name)
    {
        var unit = Begin(name);
        // Foes of the light give the measure, and the same foes are then turned to the dark, so
        // that the attribute is the difference between the two.
        battle.enemyUnits.ForEach(foe => foe.SetNewAttribute((int)NewAttributeType.Hikari));
        var usual = Taken(unit);
        battle.enemyUnits.ForEach(foe => foe.SetNewAttribute((int)NewAttributeType.Yami));
        Assert.InRange(Taken(unit) / usual, 1.15f, 1.7f);
    }

    /// <summary>
    /// The stage brings the effect. Foes of the unit's own side are measured first, and those of
    /// the other side then have to take 1.5 to 2.5 times as much.
    /// </summary>
    [Theory]
    [InlineData(10026, "Bleached Tam", NewAttributeType.Hikari, NewAttributeType.Yami)]
    [InlineData(10028, "Sooty Pell", NewAttributeType.Yami, NewAttributeType.Hikari)]
    [InlineData(205301, "Bleached Odo", NewAttributeType.Hikari, NewAttributeType.Yami)]
    public void In_the_twilight_the_other_side_takes_blows_harder(int where, string name, NewAttributeType own, NewAttributeType other)
    {
        stage = where;
        var unit = Begin(name);
        battle.enemyUnits.ForEach(foe => foe.SetNewAttribute((int)own));
        var usual = Taken(unit);
        battle.enemyUnits.ForEach(foe => foe.SetNewAttribute((int)other));
        Assert.InRange(Taken(unit) / usual, 1.5f, 2.5f);
    }

    [Fact]
    public void Who_is_in_the_song_takes_each_verse_harder()
    {
        var linnet = Begin("Linnet");
        // The verses are sung in the order in which they are written. Two equal ones show that
        // nothing grows by itself before Foe gets the feature.
        float[] usual = [Verse(), Verse()];
        Foe.AddFeature(UnitFeature.Douwa);
        float[] sungOf = [Verse(), Verse(), Verse()];

        Assert.Equal(usual[0], usual[1], 1f);
        // Each verse has to be more than a tenth stronger than the one before: from 100 to above
        // 110, then above 121, then above 133.1.
        Assert.True(usual[0] * 1.1f < sungOf[0] && sungOf[0] * 1.1f < sungOf[1] && sungOf[1] * 1.1f < sungOf[2],
            $"{string.Join(' ', usual)}, {string.Join(' ', sungOf)}");

        // Sets seed, hit points, defence and distance back before singing, so that a difference
        // between two verses does not come from chance or from where the last one left them.
        float Verse()
        {
            Rand.Seed(7);
            Rehearsal.HideWeakSpots(battle);
            (Foe.hpMaxPower, Foe.hpPower, Foe.defPower) = (1_000_000, 1_000_000, 0);
            linnet.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
            Tap(linnet, seconds: 3);
            return 1_000_000 - Foe.hpPower;
        }
    }

    [Fact]
    public void Each_gift_brings_another_hat()
    {
        var zinnia = (QorBC559GirlsPlayerBattleController)Begin("Zinnia");
        zinnia.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 6);
        var hats = Thrown();
        // Three is added to what the unit has already, and the second count has to be higher by
        // exactly three.
        zinnia.baseRunCount += 3;
        Assert.Equal(hats + 3, Thrown());

        // Counts hats by ID over all frames of a tap. The set takes a hat once, however many
        // frames it flies, and also keeps those that are gone before the end.
        int Thrown()
        {
            HashSet<int> seen = [];
            Tap(zinnia, seconds: 2.5f, eachFrame: () => seen.UnionWith(Objects.All<QorBulletBattleController2>().Select(hat => hat.GetID())));
            return seen.Count;
        }
    }

    /// <summary>
    /// Looks at the flag alone and plays no second wave: it has to be set when the battle begins
    /// and cleared by SetOutMode(false).
    /// </summary>
    [Fact]
    public void Felled_in_the_last_turn_the_curtain_keeper_is_whole_in_the_next_wave()
    {
        var damask = Begin("Damask");
        Assert.True(damask.forceRestoreNextWave);
        damask.SetOutMode(false);
        Assert.False(damask.forceRestoreNextWave);
    }

    [Theory]
    [InlineData(100, true, 3)]
    [InlineData(0, false, 3)]
    [InlineData(100, true, 9)]     // a foe that throws things
    [InlineData(0, false, 9)]
    public void The_bean_pole_falls_on_whoever_fells_its_climber(float odds, bool isLast, float away)
    {
        // Lowest and highest odds are the same number in all five entries, so whichever is used,
        // chance has no room: 100 has to fell the slayer and 0 must not.
        var twine = (QorBC308BattleController)Begin("Twine");
        (twine.oddsMinLimits, twine.oddsMaxLimits) = ([.. Enumerable.Repeat(odds, 5)], [.. Enumerable.Repeat(odds, 5)]);
        twine.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, away);
        var slayer = Foe;
        slayer.hpMaxPower = slayer.hpPower = 1_000_000;
        // Called for its effect on Twine, whose fall sets the pole going; nothing is asserted
        // about the blow itself.
        IsUnhurtBy(twine, slayer, 1_000_000);
        Seconds(3);
        // The slayer has to be hurt in both cases. The odds decide only whether it also falls, in
        // spite of its million hit points.
        Assert.Equal((isLast, true), (!slayer.IsRunning(), slayer.hpPower < 1_000_000));
    }

    [Fact]
    public void The_shadow_player_goes_for_whom_his_shadow_has_chosen()
    {
        var yarrow = (QorNecromancerPlayerBattleController)Begin("Yarrow");
        // Four seconds are played so that the shadow is there, because GetSummons is used below
        // without a check for null.
        Tap(yarrow, seconds: 4);
        yarrow.SetNowMode(CharaMode.Standby);
        yarrow.GetSummons()!.SetEnemyTargetData(battle.enemyUnits[2].GetID());
        Seconds(.2f);
        // The two targets are compared with each other and not with the third foe, so it is enough
        // that the player follows his shadow.
        Assert.Equal(yarrow.GetSummons()!.targetId, yarrow.targetId);
    }

    [Fact]
    public void A_flame_that_sweets_have_made_large_has_larger_skills()
    {
        var tallow = Begin("Tallow");
        // The names are read before the sweets, as the later calls return those of the large
        // flame. The check of the length refuses an empty name, which would differ as well.
        var usual = (tallow.GetTapSKillName(0), tallow.GetNormalSkillName(0));
        tallow.SetPowerUpSweets(true);
        Assert.True(usual.Item1 != tallow.GetTapSKillName(0) && usual.Item2 != tallow.GetNormalSkillName(0) && tallow.GetTapSKillName(0).Length > 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Blows_find_the_whole_tree_while_he_wears_it(bool wears)
    {
        var bracken = (QorPaladinPlayerBattleController)Begin("Bracken");
        bracken.SetDisplay(true, true);
        if (wears)
            bracken.GoTapSkill(0);
        Seconds(1);
        // The sphere covers 2.6 to 3 above his feet. Something of the player layer has to be there
        // while he wears the tree, and nothing otherwise; triggers count too.
        var beside = bracken.Transform.Position + new Vector3(0, 2.8f, 0);
        Assert.Equal(wears, PhysicsWorld.CheckSphere(beside, .2f, Layers.Mask((int)Layer.Player), TriggerHits.Include));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Guests_are_seen_with_the_thing_that_they_hold(bool isOwn)
    {
        hasOwnWeapon = isOwn;
        var mizzle = Begin("Mizzle");
        var things = mizzle.GetAvatar()!.GetNowEquip()!.equipSkinRenderers;
        // Exactly one of the two is shown: entry 1 with the guest's own weapon, entry 2 without
        // it.
        Assert.Equal((isOwn, !isOwn), (things[1].Object.ActiveSelf, things[2].Object.ActiveSelf));
    }
}
