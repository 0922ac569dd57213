/*
 * Lets one guest or a small party fight a staged battle and checks what their special skills do to
 * foes, friends and themselves. Begin starts the battle and returns the first unit named; Tap,
 * GoTapSkill or GoNormalSkill set a skill off, and Seconds or a loop around Host.StepFrame lets
 * the frames pass in which it works. Assertions then read the shared battle and Foe. Settings such
 * as stage are made before Begin, and what holds for a moment is gathered frame by frame and
 * asserted afterwards.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests.Guests;

// Members of the Reed Parliament, keepers of the Nine Lighthouses, and their enemies.
public sealed partial class GuestTests
{
    [Fact]
    public void The_member_for_the_shallows_pecks_each_of_them_and_comes_back_when_he_is_thrown_out()
    {
        var hern = Begin("Hern");
        // ConvertAll copies the numbers, so later blows don't change them. Zip pairs each unit
        // with its former health by index.
        var before = battle.enemyUnits.ConvertAll(foe => foe.hpPower);
        Tap(hern, seconds: 3);
        Assert.All(battle.enemyUnits.Zip(before).Take(3), foe => Assert.True(foe.First.hpPower < foe.Second));
        Assert.Equal((CharaMode.Standby, false), (hern.nowMode, hern.IsTapSkillInterval()));

        // Sixty units back takes him far off his place. Two seconds after SetOutMode he has to be
        // running, active and within the limits that CheckStageOut knows.
        hern.Transform.Position -= new Vector3(0, 0, 60);
        hern.SetOutMode(false);
        Seconds(2);
        Assert.Equal((true, false), (hern.IsRunning() && hern.Object.Active, battle.CheckStageOut(hern.Transform.Position)));
    }

    [Fact]
    public void A_party_that_can_only_be_felled_and_not_thrown_out_can_lose()
    {
        Begin("Hern", "Soot Hern", "Hern", "Soot Hern");
        foreach (var unit in battle.playerUnits)
        {
            unit.hpPower = 0;
            unit.SetDeadMode();
            // A fallen unit may leave the field, too.
            unit.SetOutMode(false);
        }
        Seconds(3);
        // Both have to be false: no unit may still run, and the shot order may not keep a place
        // for one that is gone.
        Assert.Equal((false, false), (battle.playerUnits.Exists(unit => unit.IsRunning()), battle.ShotOrder.IsAnybodyLeft()));
    }

    [Theory]
    [InlineData("Darner")]
    [InlineData("Blink")]
    [InlineData("Mizzle")]
    public void Some_are_never_where_a_blow_lands_nor_that_of_the_next_foe_but_seen_again(string name)
    {
        var unit = Begin(name);
        // Where it lines up there is no room behind it.
        var place = unit.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 4);
        Assert.True(IsUnhurtBy(unit, Foe) && unit.Attack.IsRunning);
        Seconds(1);
        Assert.Equal((true, CharaMode.Standby, false), (Vector3.Distance(place, unit.Transform.Position) > .9f, unit.nowMode, unit.Attack.IsRunning));
        Assert.Equal(1, unit.GetAvatar()!.nowModelAlpha);
        // The second blow comes about a second after the first and still misses. The third, .7
        // seconds later, has to land, so the protection ends in between.
        Assert.True(IsUnhurtBy(unit, Foe));
        Seconds(.7f);
        Assert.False(IsUnhurtBy(unit, Foe));
        Seconds(.5f);

        // After dodging and being hit the unit must be able to attack as usual, and gravity, which
        // a vanished unit might have lost, has to be on again.
        var left = Foe.hpPower;
        Tap(unit, seconds: 3);
        Assert.True(Foe.hpPower < left && unit.GetRigidbody()!.UseGravity);
    }

    [Fact]
    public void Whoever_steps_out_in_the_roof_does_not_end_on_it()
    {
        var (unit, seen) = (Begin("Blink"), battle.GetBoundsStageOut()!.Value);
        unit.Transform.Position = seen.Center with { X = 0, Y = seen.Max.Y + 1 };
        // She starts one unit above the top of the bounds. The call has to return true and leave
        // her between the ground and half a unit above that top.
        Assert.True(battle.EscaleColisionCharacter(unit));
        Assert.InRange(unit.Transform.Position.Y, 0, seen.Max.Y + .5f);
    }

    [Theory]
    [InlineData(2, 1, 1.6f)]       // where she would step out
    [InlineData(2.9f, .1f, 5)]     // between her lamp and the foe
    public void Between_two_flashes_she_is_on_the_free_side_of_her_foe(float height, float thickness, float width)
    {
        var (blink, left) = (Begin("Blink"), Foe.hpPower);
        var foe = Foe.Transform.Position;
        blink.Transform.Position = foe - new Vector3(0, 0, 3);
        // The box is 9 across, thickness high and width long in Z around foe.Z - 4. With a width
        // of 5 it reaches from 6.5 to 1.5 before the foe and so covers her starting place at 3.
        new SceneObject("Wall").At(0, height, foe.Z - 4).With<BoxCollider>(wall => wall.Size = new(9, thickness, width));
        var isBeyond = false;
        // Being beyond the foe is noted in each frame, as her place after three seconds says
        // nothing about it.
        Tap(blink, seconds: 3, () => isBeyond |= blink.Transform.Position.Z > foe.Z + 2);
        Assert.True(isBeyond && Foe.hpPower < left);
    }

    [Theory]
    [InlineData(BuffType.Guard)]
    [InlineData(BuffType.SuperOnmyouji)]
    public void The_decoy_makes_for_whoever_hides_behind_something_and_is_home_again(BuffType cover)
    {
        var teal = Begin("Teal");
        var (near, hidden) = (battle.enemyUnits[0], battle.enemyUnits[1]);
        // The cover goes to the second foe, so a choice by distance alone would give the first
        // one, near, and the check of targetId would fail.
        hidden.SetSkillBuff(cover, QorBuff2.RestTurnTypes.Default, 3, 1, 1, "", "", "", "", "", "", 0, AttributeType.None, NewAttributeType.None);
        var home = teal.Transform.Position = near.Transform.Position - new Vector3(0, 0, 2.6f);
        // The skill is started by hand, so that target and IsMuteki can be read before a single
        // frame has passed.
        teal.SetNowMode(CharaMode.TapSkill);
        teal.GoTapSkill(0);
        Assert.Equal((hidden.GetID(), true), (teal.targetId, teal.IsMuteki()));
        // Stays at this value if no duckling ever appears, and then the range check below fails.
        var nearest = float.MaxValue;
        for (var end = Time.Now + 3; Time.Now < end; Host.StepFrame())
        {
            foreach (var duckling in Objects.All<QorExBulletBattleController>())
                nearest = MathF.Min(nearest, Vector3.Distance(duckling.Transform.Position, hidden.GetTargetPoint()));
        }
        // Not only as far as the one in front.
        Assert.InRange(nearest, 0, .8f);
        Assert.Equal((true, false), (Vector3.Distance(home, teal.Transform.Position) < 1.2f, teal.IsMuteki()));
    }

    [Fact]
    public void The_lamp_gets_down_for_whoever_is_near_and_hangs_on_his_back_again()
    {
        var trimmer = Begin("Trimmer");
        var (lamps, before) = (0, Foe.hpPower);
        // Keeps the highest number seen in one frame, so the 1 expected below means that a lamp
        // was out and that there were never two at once.
        Tap(trimmer, seconds: 2.5f, eachFrame: () => lamps = Math.Max(lamps, Objects.All<QorExBulletBattleController>().Count()));
        Assert.Equal((1, true, Vector3.One), (lamps, Foe.hpPower < before, trimmer.GetAvatar()!.GetNode("Cape")!.LocalScale));

        trimmer.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, 9);
        // The target is sought again after the move, so that the tap reckons with a foe nine units
        // away. That is too far, and no lamp may be out .6 seconds later.
        trimmer.SearchingTarget();
        trimmer.GoTapSkill(0);
        Seconds(.6f);
        Assert.Empty(Objects.All<QorExBulletBattleController>());
    }

    [Fact]
    public void A_hen_sends_her_chicks_one_after_the_other_and_gets_up_once()
    {
        stage = 10053;
        var hern = Begin("Hern");
        var hen = (QorVadedezAvevedEnemyBattleController)Foe;
        hen.updateEnemySearch();
        hen.SetEnemyTargetData(hern.GetID());
        hern.SetColliderHit(true);
        // The set holds each m_SortIndex once, however many frames a chick spends near him, so its
        // count is the number of chicks that came within two units.
        var (before, sent) = (hern.hpPower, new HashSet<int>());
        hen.GoNormalSkill(0, true);
        // Ends with the skill or after six seconds. IsSkillInterval in the assertion tells the two
        // apart.
        for (var end = Time.Now + 6; Time.Now < end && hen.IsSkillInterval(); Host.StepFrame())
        {
            foreach (var chick in hen.chicks.m_LittleCharacters)
            {
                if (Vector3.Distance(chick.MyBattleController!.Transform.Position, hern.Transform.Position) < 2)
                    sent.Add(chick.m_SortIndex);
            }
        }
        Assert.Equal((3, true, false), (sent.Count, hern.hpPower < before, hen.IsSkillInterval()));

        // Blinded, she sees nothing with their eyes either.
        Conditions.Lay(hen, BuffType.Darkness, power: 0);
        // Read anew, since the first attack has taken some of it. This time it has to stay exactly
        // the same.
        before = hern.hpPower;
        hen.GoNormalSkill(0, true);
        Seconds(5);
        Assert.Equal((before, false), (hern.hpPower, hen.IsSkillInterval()));

        // A hundred times her full health fells her whatever she has left. Two seconds later she
        // has to be up, with a revival count of 0.
        Assert.False(IsUnhurtBy(hen, hern, 100 * hen.GetMaxHp()));
        Seconds(2);
        Assert.Equal((true, 0), (hen.IsRunning(), hen.GetReviveController().CurrentRevivalCount));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_great_lull_ends_the_battle_with_the_third_kick_unless_one_low_note_answers(bool isAnswered)
    {
        // Has to be set before the battle begins. The new battle goes into the shared field, from
        // which the helpers and assertions read.
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        battle = ground.Begin(10054, 26);
        var (marksman, isWarned) = (new Marksman(Sparring.Good, 1), false);
        // Stops when the battle is lost, when the fourth turn is reached or after 120 seconds.
        // Play is the step of the loop, so it also runs after the continue below.
        for (var end = Time.Now + 120; Time.Now < end && battle.battleState != State.Lose
            && battle.FinalSpell.turns < 4; marksman.Play(battle))
        {
            Host.StepFrame();
            if (battle.battleState != State.Battle)
                continue;
            // Filled up in each frame, so that the marksman can't fell the caster before her turns
            // are counted. Without a caster nothing is set.
            battle.FinalSpell.FindCaster()?.hpPower = 8000;
            // Nobody can answer her second song.
            isWarned |= battle.FinalSpell.turns == 3 && battle.battleSystemGUI!.freeLabel!.textLabel!.Text!.Contains('3');
            // Hers is the third kick; nothing is as bad as to be felled with it.
            if (!isAnswered && battle.nowShotPlayer.Alive() is QorIndexBattleController { nowMode: CharaMode.Standby } bellow)
                bellow.SetDeadMode();
        }
        // Answered, the battle goes on to turn 4 and the label has shown a 3 during turn 3.
        // Unanswered, it is lost at turn 3 without that warning.
        Assert.Equal((isAnswered ? State.Battle : State.Lose, isAnswered ? 4 : 3, isAnswered),
            (battle.battleState, battle.FinalSpell.turns, isWarned));
    }

    [Theory]
    [InlineData(18301, "Stub")]
    [InlineData(91001, "Griddle")]
    public void Puppets_are_at_home_in_the_theatre_and_no_blow_kills_the_people_of_the_inn_there(int where, string name)
    {
        stage = where;
        var host = Begin(name);
        IsUnhurtBy(host, Foe, power: 1e6f);
        // Each case expects its own trait and the absence of the other's: Stub brings the
        // RagBagPlus buff, Griddle blocks death with certainty and has health left after a blow of
        // a million.
        Assert.Equal((name == "Stub", name == "Griddle"),
            (QorDynamicStatusManager.Instance.BattleData.NpcBuffs.Exists(buff => buff.Type == QorNpcBuff.Types.RagBagPlus),
                host.GetDeathDamageBlockPower() == Chance.Sure && host.hpPower > 0));
    }
}
