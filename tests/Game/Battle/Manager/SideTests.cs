/*
 * Checks who acts, in which order and when, as the battle manager plays the skills of members,
 * enemies, gimmicks, supporters and helpers, and the buff skills at the end of a turn. Units from
 * TurnRun run no real skills but write their time and name into Told. A test sets orders and
 * turns, lets Play drive a routine until it is done, then compares names or times. The last test
 * measures a routine's length in a battle from SkillRun.
 */
using System.Collections;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Battle.Skills;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>Actions of each side in its part of the turn.</summary>
public sealed class SideTests : IDisposable
{
    readonly TurnRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Members_act_in_the_order_of_their_shots()
    {
        // Without a battle turn it is passed over in the first run, which leaves order 0 to the
        // member named first.
        Member("rests", order: 0, turns: 0);
        Member("second", order: 1);
        // Shares its order with a member added before it, and is missing from both expected lists:
        // one member acts for each order.
        Member("same order", order: 1);
        var again = Member("again", order: 2);
        again.SetSkillBuff(BuffType.OneMoreAttack, QorBuff2.RestTurnTypes.Default, 1, 0, 0, "", "", "", "", "", "", 0,
            AttributeType.None, NewAttributeType.None);
        var led = Member("first", order: 0);
        led.Give(BuffType.PowerStarter);
        run.Summon("A", 1, UnitType.Player);
        run.Summon("B", 1, UnitType.Player);
        // Order 3 is one below the shotCount of 4, and this helper is expected ahead of all
        // members. The helpers of order 1 follow the member of that order, the later B before A.
        run.Summon("of the last", 3, UnitType.Player);
        run.Summon("of an enemy", 1, UnitType.Enemy);
        run.Battle.shotCount = 4;

        Play(run.Battle.startPlayer2ndSkill());
        Assert.Equal("of the last, first, second, B, A, again, again", run.Names());
        Assert.Null(again.GetBuff(BuffType.OneMoreAttack));
        // It was for one blow.
        Assert.Null(led.GetBuff(BuffType.PowerStarter));
        Assert.All(run.Battle.playerUnits, unit => Assert.Equal(CharaMode.Standby, unit.nowMode));

        // A unit that still rested acts from now on, and is the first of its order.
        run.Told.Clear();
        Play(run.Battle.startPlayer2ndSkill());
        Assert.Equal("of the last, rests, second, B, A, again", run.Names());
    }

    /// <summary>The foes' turn begins when all are done, also when the last one falls on its way.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_next_member_sets_out_while_the_last_blow_falls(bool falls)
    {
        var (first, second, last) = (Member("first", order: 0), Member("second", order: 1), Member("last", order: 2));
        // A blow lasts 1 to 1.1 seconds and opens its last 0.3 to the next member, so the second
        // starts about 0.7 to 0.8 after the first. Waiting for the whole blow would take at least
        // 1.
        foreach (var member in (TurnRun.Fighter[])[first, second, last])
            member.Acting = new(run, skillTime: 1) { Lead = .3f };
        run.Battle.shotCount = 4;
        var areTogether = false;
        var playing = run.Battle.StartRoutine(run.Battle.startPlayer2ndSkill())!;
        run.Run.Until(() =>
        {
            // The overlap is brief, so it is gathered over all checks instead of being read at the
            // end.
            areTogether |= first.nowMode == CharaMode.SecondSkill && second.nowMode == CharaMode.SecondSkill;
            // Falls while stepping up, before its skill, so its name must be missing from Told.
            if (falls && last.nowMode == CharaMode.FrontBackStep)
                last.nowMode = CharaMode.Dead;
            return playing.Done;
        });
        Assert.True(areTogether);
        Assert.Equal(falls ? "first, second" : "first, second, last", run.Names());
        var times = run.Told.ConvertAll(line => float.Parse(line.Split(' ')[0]));
        Assert.InRange(times[1] - times[0], .65, .9);
        Assert.Equal((CharaMode.Standby, CharaMode.Standby), (first.nowMode, second.nowMode));
    }

    [Fact]
    public void Enemies_of_one_order_attack_at_once()
    {
        run.Add("a", run.Battle.enemyUnits, 2).battleTurn = 1;
        run.Add("b", run.Battle.enemyUnits, 2, skillTime: 2).battleTurn = 1;
        run.Add("c", run.Battle.enemyUnits, 10).battleTurn = 1;
        // Has the lowest order but no battle turn yet; if it were let in, it would lead the names.
        run.Add("new", run.Battle.enemyUnits);
        run.Add("never", run.Battle.enemyUnits, 11).battleTurn = 1;
        run.Summon("helper", 2, UnitType.Enemy);
        Play(run.Battle.startEnemy2ndSkill());
        Assert.Equal("a, b, helper, c", run.Names());
        Assert.Equal(run.Told[0].Split(' ')[0], run.Told[1].Split(' ')[0]);
    }

    /// <summary>A late blow may fell it while the camera goes there.</summary>
    [Fact]
    public void A_gimmick_that_falls_before_its_attack_stays_down()
    {
        run.Add("stands", run.Battle.gimmickUnits).battleTurn = 1;
        var falls = run.Add("falls", run.Battle.gimmickUnits);
        falls.battleTurn = 1;
        var playing = run.Battle.StartRoutine(run.Battle.startGimmick2ndSkill())!;
        // Enough to get the routine under way, yet before the second gimmick attacks.
        run.Run.Frames(2);
        falls.SetNowMode(CharaMode.Dead);
        run.Run.Until(() => playing.Done);
        Assert.Equal(("stands", CharaMode.Dead), (run.Names(), falls.nowMode));
    }

    [Fact]
    public void Supporters_show_themselves_before_they_act()
    {
        // The first blow is due after 2 + 1 = 3 seconds. The next follows a blow of 0.2 to 0.3 and
        // another wait of 1, so after 1.2 to 1.3 and some frames.
        run.Stage.supporterStartControll = new() { actionWaitTime = 2 };
        run.Stage.supporterActionControll = new() { actionWaitTime = 1 };
        run.Add("a", run.Battle.supporterUnits);
        run.Add("b", run.Battle.supporterUnits);
        var start = Time.Now;
        Play(run.Battle.startSupporter2ndSkill());
        var times = run.Told.Select(line => float.Parse(line.Split(' ')[0]) - start).ToArray();
        Assert.Equal(3, times[0], 0.1);
        Assert.InRange(times[1] - times[0], 1.2, 1.4);
    }

    [Fact]
    public void Helpers_leave_after_their_turns()
    {
        var helper = run.Summon("helper", 0, UnitType.Player);
        helper.destroyTurnCount = 2;
        for (var turn = 0; turn < 4; turn++)
            Play(run.Battle.startSummon2ndSkill([helper]));
        Assert.Equal("helper, helper", run.Names());
    }

    /// <summary>An explosion waits for its last turn; a group without such effects takes no time.</summary>
    [Theory]
    [InlineData(BuffType.Poison, 3, "Burn", 2.5)]
    [InlineData(BuffType.Poison, 3, "", 0)]
    [InlineData(BuffType.Explosion, 2, "Burn", 1.5)]
    [InlineData(BuffType.Explosion, 1, "Burn", 2.5)]
    public void Effects_act_when_the_turn_of_their_group_ends(BuffType type, int turnsLeft, string skill, float time)
    {
        // This case needs the battle of SkillRun instead. The class's Dispose calls this again
        // after the test, so a second call must do no harm.
        run.Dispose();
        using var skills = new SkillRun(SkillRun.Skill("Burn", burn => (burn.intervalTime, burn.endTime) = (1, 1)));
        var battle = skills.Run.MakeBattle();
        var unit = skills.Unit();
        unit.nowMode = CharaMode.Standby;
        unit.buffStatus.Add(new() { buffType = type, restTurn = turnsLeft, buffTurnEndSkillName = skill });
        battle.enemyUnits.Add(unit);
        var start = Time.Now;
        var playing = battle.StartRoutine(battle.startEndTurnBuffSkill(TurnEndBuffUnitType.Enemy))!;
        skills.Run.Until(() => playing.Done);
        Assert.Equal(time, Time.Now - start, 0.01);
    }

    /// <summary>
    /// Starts the routine on the battle and runs frames until it has finished, so asserts after it
    /// see the final state.
    /// </summary>
    void Play(IEnumerator steps)
    {
        var playing = run.Battle.StartRoutine(steps)!;
        run.Run.Until(() => playing.Done);
    }

    TurnRun.Fighter Member(string name, int order, int turns = 1)
    {
        // Player leaves the unit in RouletteWait; Standby replaces that here, as these tests skip
        // the choice and the shot.
        var member = run.Player(name);
        (member.atkOrder, member.battleTurn, member.nowMode) = (order, turns, CharaMode.Standby);
        return member;
    }
}
