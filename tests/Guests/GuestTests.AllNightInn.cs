/*
 * Checks the special skills of the inn's guests, and of some of its visitors, in simulated
 * battles. Begin sets up a battle with the named party, after which a test places units, sets
 * health or chances, triggers a skill or a blow, and lets frames or seconds pass before it looks.
 * Settings such as the only enemy are made before Begin. Health is often set to 1,000,000 so that
 * nobody falls by accident and the damage can be read as a difference.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;

namespace Vantoria.Content.Tests.Guests;

// Guests of the inn where there is always one more.
public sealed partial class GuestTests
{
    [Theory]
    [InlineData("Doze")]
    [InlineData("Forty Winks")]
    public void Sleepers_are_up_again_with_the_end_of_every_turn_unless_they_were_thrown_out(string name)
    {
        var sleeper = Begin(name, "Pell");
        // Three rounds show that getting up is not used up by the first time.
        for (var turn = 0; turn < 3; turn++)
        {
            Fell(sleeper);
            EndTurn();
            Assert.Equal((CharaMode.Standby, sleeper.GetMaxHp(), false), (sleeper.nowMode, sleeper.hpPower, sleeper.IsWaitForTurnEndProcess()));
        }
        sleeper.SetOutMode(false);
        EndTurn();
        // Once thrown out, a sleeper stays away at the end of the turn, and the mark for the next
        // wave is set only when the mode changes to RouletteWait.
        Assert.Equal((false, false), (sleeper.IsRunning(), sleeper.forceRestoreNextWave));
        sleeper.SetNowMode(CharaMode.RouletteWait);
        Assert.True(sleeper.forceRestoreNextWave);
    }

    [Fact]
    public void Whoever_is_felled_after_the_end_of_a_turn_needs_not_wait_for_the_next_one()
    {
        var doze = Begin("Doze", "Pell");
        (battle.battleState, battle.isInBattleTime) = (QorBattleManager.BattleState.Battle, true);
        // During battle time three seconds change nothing: he stays dead until the turn ends.
        Fell(doze);
        Seconds(3);
        Assert.Equal(CharaMode.Dead, doze.nowMode);
        EndTurn();
        // Outside battle time the same fall and the same wait bring him back without another
        // EndTurn.
        battle.isInBattleTime = false;
        Fell(doze);
        Seconds(3);
        Assert.Equal((CharaMode.Standby, doze.GetMaxHp()), (doze.nowMode, doze.hpPower));
    }

    [Fact]
    public void A_party_of_sleepers_gets_up_but_has_no_further_shot_and_loses()
    {
        Begin("Doze", "Forty Winks", "Doze", "Forty Winks");
        battle.playerUnits.ForEach(Fell);
        EndTurn();
        Assert.All(battle.playerUnits.OfType<SleepingPlayerBattleController>(), unit => Assert.True(unit.IsRunning()));
        // Getting up does not give back the shot: all are running, yet the shot order finds nobody
        // left.
        Assert.False(battle.ShotOrder.IsAnybodyLeft());
    }

    [Fact]
    public void The_bed_post_goes_round_when_he_wakes_and_harder_with_each_skill_level()
    {
        var winks = Begin("Forty Winks");
        // Rules out critical hits, which would spoil the ratio of the two damages.
        winks.addCriticalPower = -Game.Battle.Units.Chance.Sure;
        // If Grown gave 1.5, damages of 150 and 100 would pass; the ratio may be off by .02.
        Assert.Equal(CompanionSkills.Grown(CompanionSkills.Levels), TakenByPost(CompanionSkills.Levels) / TakenByPost(1), .02f);

        // Relies on Strengthen to bring the foe back to 1,000,000 health each time, so that one
        // call does not count the damage of another. The sleeper is put two units in front of the
        // foe, within reach of the post.
        float TakenByPost(int level)
        {
            Strengthen();
            Foe.defPower = 0;
            winks.SetSkillLevel(level);
            winks.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 2);
            Fell(winks);
            EndTurn();
            return 1_000_000 - Foe.hpPower;
        }
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void With_her_own_pan_whoever_gets_up_again_is_served_another_one(bool own, bool getsUp)
    {
        (hasOwnWeapon, Objects.First<QorBattleTest3>()!.onlyEnemyId) = (own, Enemies.Sockling.Id);
        var griddle = (QorRemPlayerBattleController)Begin("Griddle");
        // With 1 health the foes fall to a serving and can get up again; with 1,000,000 none
        // falls, so the revival count plays no part.
        foreach (var foe in battle.enemyUnits)
            (foe.hpPower, foe.GetReviveController()!.CurrentRevivalCount) = (getsUp ? 1 : 1_000_000, 9);
        var served = 0;
        // Keeps the highest attack state seen in any frame. Ending counts as 0, so that the
        // closing state is not taken for a further serving.
        Tap(griddle, seconds: 6,
            eachFrame: () =>
                served = Math.Max(served, (int)(griddle.attackState == QorRemPlayerBattleController.AttackState.Ending ? 0 : griddle.attackState)));
        // Without her own pan nothing is served, with it 1, and 3 if the foes get up again.
        Assert.Equal(!own ? 0 : getsUp ? 3 : 1, served);
        Assert.Equal((QorRemPlayerBattleController.AttackState.None, false), (griddle.attackState, griddle.waitForSkillFinish));
    }

    [Fact]
    public void A_hard_bump_is_decided_before_it_and_whistles()
    {
        var kettle = (QorRamPlayerBattleController)Begin("Kettle");
        // If a plain bump takes 1000, the whistling one must take more than 1600.
        Assert.True(Bump(10000, "Whistles") > 1.6f * Bump(-10000, "Bump"));

        float Bump(int chance, string skill)
        {
            (Foe.hpMaxPower, Foe.hpPower) = (1_000_000, 1_000_000);
            kettle.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1);
            // Must be set before GoHitSkill: the running skill and the critical power are checked
            // right after it, before the damage is done.
            kettle.criticalSys.m_AddCriticalPower = chance;
            kettle.SetNowMode(CharaMode.HitSkill);
            kettle.GoHitSkill();
            Assert.Contains(skill, kettle.GetSkillManager()!.GetRunningSkill()!.Object.Name);
            Assert.Equal(chance > 0 ? 10000 : 0, kettle.GetAtkCriticalPower());
            Seconds(1.4f);
            return 1_000_000 - Foe.hpPower;
        }
    }

    [Fact]
    public void Nobody_finds_her_in_the_feathers_and_a_pillow_takes_the_next_blow()
    {
        var eiderdown = (QorEmiliaPlayerBattleController)Begin("Eiderdown");
        // She can be hurt before the skill, so what protects her later comes from it.
        Assert.False(IsUnhurtBy(eiderdown, Foe, 1));
        Tap(eiderdown);
        Seconds(.5f);
        Assert.True(eiderdown.IsMuteki());
        Seconds(3);
        Assert.Equal((false, 1), (eiderdown.IsMuteki(), eiderdown.ATFieldBuffNum));
        Assert.True(IsUnhurtBy(eiderdown, Foe));
        // The pillow is gone only after a frame has passed; then the next blow hurts again.
        Host.StepFrame();
        Assert.Equal(0, eiderdown.ATFieldBuffNum);
        Assert.False(IsUnhurtBy(eiderdown, Foe, 1));

        // She can fall out of the stage again.
        eiderdown.Transform.Position = new(0, 0, -500);
        Seconds(1);
        Assert.Equal(CharaMode.Out, eiderdown.nowMode);
    }

    [Fact]
    public void The_trolley_can_only_be_hit_where_it_is_seen()
    {
        var trolley = Begin("Trolley");
        var body = trolley.GetAvatar()!.myColliders[0]!.Transform;
        var place = body.LocalPosition;
        var farthest = 0f;
        // Takes the greatest distance over all frames, as the body may be on its way back when the
        // second ends. After the change to Standby it must be exactly at its old place.
        Tap(trolley, seconds: 1, eachFrame: () => farthest = MathF.Max(farthest, Vector3.Distance(place, body.LocalPosition)));
        Assert.True(farthest > .2f);
        trolley.SetNowMode(CharaMode.Standby);
        Host.StepFrame();
        Assert.Equal(place, body.LocalPosition);
    }

    [Theory]
    [InlineData(3, 7.5f, 12)]
    [InlineData(3, -2.5f, 7.5f)]
    public void The_porter_knocks_at_three_foes_and_stops_where_nobody_is_in(float first, float second, float third)
    {
        var ostler = Begin("Ostler");
        foreach (var (foe, away) in battle.enemyUnits.Zip([first, second, third]))
            foe.Transform.Position = ostler.Transform.Position + new Vector3(0, 0, away);
        // The assignment is also the result of the lambda, so this sets the health of all foes and
        // lists it in one go.
        var before = battle.enemyUnits.ConvertAll(foe => foe.hpPower = 1_000_000);
        ostler.SetNowMode(CharaMode.TapSkill);
        ostler.GoTapSkill();
        Seconds(3);
        Assert.Equal(3, battle.enemyUnits.Where((foe, i) => foe.hpPower < before[i]).Count());
        Assert.False(ostler.IsSkillInterval());

        // Stands 14 units beyond the farthest foe, so nobody is ahead. The porter may then move by
        // no more than about half a unit.
        ostler.Transform.Position = battle.enemyUnits.MaxBy(foe => foe.Transform.Position.Z)!.Transform.Position + new Vector3(0, 0, 14);
        var place = ostler.Transform.Position.Z;
        ostler.FixedRightTransform();
        ostler.GoTapSkill();
        Seconds(.4f);
        Assert.Equal(place, ostler.Transform.Position.Z, .5f);
    }

    [Theory]
    [InlineData("Ostler", 2)]
    [InlineData("Rook", 4)]
    public void What_is_left_when_the_first_foe_falls_goes_to_the_one_on_the_other_side(string name, int left)
    {
        var (unit, other) = (Begin(name), battle.enemyUnits[1]);
        battle.stopAllBattleStateCoroutine();
        // Loops over a copy, so that throwing a foe out cannot disturb the loop through
        // enemyUnits.
        foreach (var third in battle.enemyUnits.Skip(2).ToArray())
            third.SetOutMode(false);
        // Comes before the foe's health is set to 1, which it would otherwise overwrite. The first
        // blow then fells that foe, and the rest must go to the other one, 4.5 units behind the
        // unit.
        Strengthen();
        Foe.hpPower = 1;
        unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1.6f);
        other.Transform.Position = unit.Transform.Position - new Vector3(0, 0, 4.5f);
        Tap(unit);
        // Counts the frames in which the other foe lost health; before is renewed after each
        // frame, so one blow is not counted twice.
        var (blows, before) = (0, other.hpPower);
        for (var end = Time.Now + 4; Time.Now < end; before = other.hpPower)
        {
            Host.StepFrame();
            blows += other.hpPower < before ? 1 : 0;
        }
        Assert.Equal(left, blows);
    }

    [Fact]
    public void A_tool_is_used_until_it_breaks_then_the_rest_of_it_and_then_the_next_is_looked_for()
    {
        var (handy, lasts) = (Handy(), 3);
        foreach (var foe in battle.enemyUnits)
            foe.hpPower = 1_000_000;
        // In the air it does not wear.
        handy.Transform.Position = battle.enemyUnits.MinBy(foe => foe.Transform.Position.Z)!.Transform.Position - new Vector3(0, 0, 7);
        Tap(handy);
        Seconds(2);
        // The tap in the air cost nothing, so the three taps here leave 2, 1 and 0.
        for (var left = lasts - 1; left >= 0; left--)
        {
            Tap(handy, seconds: 2);
            Assert.Equal(left, handy.WeaponDurability);
        }
        QorReinhardPlayerBattleController.PickUpWeaponStatus[] follows =
            [
                QorReinhardPlayerBattleController.PickUpWeaponStatus.Break, QorReinhardPlayerBattleController.PickUpWeaponStatus.None,
                QorReinhardPlayerBattleController.PickUpWeaponStatus.Have,
            ];
        // Each state is checked before the tap that leads on to the next: broken, empty-handed,
        // and holding a tool again.
        foreach (var status in follows)
        {
            Assert.Equal(status, handy.pickUpWeaponStatus);
            Tap(handy, seconds: 3);
        }
        Assert.False(handy.IsSkillInterval());
    }

    [Fact]
    public void No_blow_hurts_the_odd_job_man_and_each_costs_him_some_of_his_tool_and_its_owner_some_health()
    {
        var (handy, before) = (Handy(), Foe.hpPower = 1_000_000);
        handy.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 1.5f);
        Assert.True(IsUnhurtBy(handy, Foe, 1_000_000));
        Seconds(1);
        // One blow taken costs one of the three uses, leaving 2, while the foe has lost health.
        Assert.True(Foe.hpPower < before && handy.WeaponDurability == 2);
        handy.SetOutMode(false);
        Seconds(2);
        Assert.True(handy.IsRunning());
    }

    QorReinhardPlayerBattleController Handy() => (QorReinhardPlayerBattleController)Begin("Handy");

    [Fact]
    public void A_draught_steps_back_long_after_its_attack_when_somebody_pushes_it()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.DoorDraught.Id;
        Begin("Tam");
        // With the princess's base at 0 the line is at 8. The draught attacks from 13 and must
        // stay there; pushed to 4, it must get back to at least 8 without a new attack.
        var line = battle.princessUnit!.basePosition.Z + 8;
        var home = Foe.Transform.Position = Foe.Transform.Position with { Z = line + 5 };
        Foe.GoNormalSkillSequence(0);
        Seconds(3);
        Assert.Equal(home.Z, Foe.Transform.Position.Z, .1f);

        Foe.Transform.Position = home with { Z = line - 4 };
        Seconds(2);
        Assert.True(Foe.Transform.Position.Z >= line);
    }

    [Theory]
    [InlineData("Thimble", 2, true)]
    [InlineData("Tam", 1, false)]
    public void Only_tailors_see_all_sleeves_and_what_they_throw(string member, int skins, bool isSeen)
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.ManySleeves.Id;
        var party = Begin(member);
        Assert.Equal(skins, Foe.GetAvatar()!.GetAvatarBody()!.myRenderers.Length);
        // The layer after a shot.
        party.Object.Layer = (int)Layer.Player;
        party.SetDisplay(true, true);
        (party.hpPower, party.hpMaxPower, party.Transform.Position) = (1_000_000, 1_000_000, Foe.Transform.Position - new Vector3(0, 0, 5));
        List<bool> seen = [];
        Foe.GoNormalSkill(0, true);
        // Notes in each frame whether the thrown things are drawn. The distinct values must be
        // exactly the expected one, so the test also fails if nothing was thrown or if the
        // visibility changed in flight.
        for (var end = Time.Now + 3; Time.Now < end; Host.StepFrame())
            seen.AddRange(Objects.All<QorExBulletBattleController>().Select(button => button.Object.GetBelow<MeshRenderer>()!.Enabled));
        Assert.Equal([isSeen], seen.Distinct());
        // Being unseen does not make the throw harmless.
        Assert.True(party.hpPower < 1_000_000);
    }

    [Fact]
    public void A_stove_is_shut_until_two_blows_or_one_of_a_stoker_open_it()
    {
        Objects.First<QorBattleTest3>()!.onlyEnemyId = Visitors.StoveDoor.Id;
        // The tuple is evaluated from left to right, so Begin has set up the battle before Member
        // and Foe are read.
        var (flint, tam, door) = (Begin("Flint", "Tam"), Member("Tam"), ((QorUruDonaEnemyBattleController)Foe).shieldObject!);
        Host.StepFrame();
        Assert.True(door.Active);
        Assert.True(IsUnhurtBy(Foe, tam) && door.Active);
        // The blow that opens the door is itself still held off; only the next one hurts.
        Assert.True(IsUnhurtBy(Foe, tam) && !door.Active);
        Assert.False(IsUnhurtBy(Foe, tam));

        // The stove's own skill shuts the door again, which gives the stoker a closed one to open
        // with a single blow.
        Foe.GoNormalSkill(1, true);
        Seconds(1.5f);
        Assert.True(door.Active);
        flint.SetNowMode(CharaMode.TapSkill);
        Assert.True(IsUnhurtBy(Foe, flint) && !door.Active);
        Assert.False(IsUnhurtBy(Foe, flint));
    }
}
