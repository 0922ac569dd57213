/*
 * Checks how a unit picks, starts and stops its skills, finds its targets and absorbs an effect.
 * Tests that only ask which skill is chosen use NamingUnit, whose goSkill writes the name down and
 * starts nothing. Those that need real skill objects run in a SkillRun with two small skills, the
 * others in a UnitRun. Targets are found through the unit lists of the battle, which the test
 * fills by hand.
 */
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Tests.Battle.Skills;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitSkillTests
{
    /// <summary>
    /// Random is given a single attack, so that its result is certain. In the last case the turn
    /// comes round after two, although there are four attacks, while the names started are still
    /// those of normalSkillNames.
    /// </summary>
    [Theory]
    [InlineData(QorBattleController2.NormalSkillMode.Loop, 3, 0, "0 1 2 0 1")]
    [InlineData(QorBattleController2.NormalSkillMode.Clamp, 3, 0, "0 1 2 2 2")]
    [InlineData(QorBattleController2.NormalSkillMode.Random, 1, 0, "0 0 0 0 0")]
    [InlineData(QorBattleController2.NormalSkillMode.Loop, 4, 2, "0 1 0 1 0")]    // looks left and has attacks of its own to that side
    public void Attacks_are_chosen_in_turn(QorBattleController2.NormalSkillMode mode, int attacks, int toTheLeft, string chosen)
    {
        using UnitRun run = new();
        var unit = run.Unit<NamingUnit>();
        unit.normalSkillMode = mode;
        unit.normalSkillNames = [.. Enumerable.Range(0, attacks).Select(i => $"{i}")];
        unit.leftNormalSkillNames = [.. Enumerable.Repeat("left", toTheLeft)];
        unit.SetDir(-Vector3.UnitZ);

        for (var i = 0; i < 5; i++)
            unit.GoNormalSkill();
        Assert.Equal(chosen, string.Join(' ', unit.Started));

        // An index just past the end and one below zero start nothing: no name follows the first
        // five.
        unit.GoNormalSkill(attacks);
        unit.GoNormalSkill(-1);
        Assert.Equal("", string.Join("", unit.Started.Skip(5)));
    }

    /// <summary>
    /// DefUpAll needs no attribute, but ToWeak takes its number from one and gives an empty name
    /// without it.
    /// </summary>
    [Theory]
    [InlineData(ChangeStateType.DefUpAll, AttributeType.None, "P_Common:Change_type_05_S")]
    [InlineData(ChangeStateType.ToWeak, AttributeType.Choki, "P_Common:Change_type_02_S")]
    [InlineData(ChangeStateType.ToWeak, AttributeType.None, "")]
    [InlineData(ChangeStateType.None, AttributeType.Goo, "")]
    public void A_change_is_shown_by_kind_and_size(ChangeStateType type, AttributeType attribute, string skill)
    {
        using UnitRun run = new();
        var unit = run.Unit();
        (unit.changeType, unit.attributeType) = (type, attribute);
        Assert.Equal(skill, unit.GetChangeStateSkillName());
    }

    [Fact]
    public void The_nearest_or_farthest_fighting_unit_is_found()
    {
        using UnitRun run = new();
        var unit = run.Unit(UnitType.Player);
        // The unit at 2 is nearest but dead, so it is passed over. Those at 4 and -4 are equally
        // far, and the earlier one in the list wins. The farthest is the one at 9.
        run.Battle.enemyUnits.AddRange([At(run.Unit(), 9), At(run.Unit(), 4), At(run.Unit(), -4), At(run.Unit(), 2)]);
        run.Battle.enemyUnits[3].nowMode = CharaMode.Dead;

        Assert.True(unit.searchTargetPoint(false, UnitType.Enemy, out var point, out var radius, out var distance, out var id));
        Assert.Equal((new(0, 0, 4), 1f, 4f, run.Battle.enemyUnits[1].GetID()), (point, radius, distance, id));
        unit.searchTargetPoint(true, UnitType.Enemy, out _, out _, out _, out id);
        Assert.Equal(run.Battle.enemyUnits[0].GetID(), id);

        // The nearer coin, at 2, is already hit, so the one at 3 is found.
        var coins = Array.ConvertAll([2, 3], z => (QorCoinBattleController2)At(run.Unit<QorCoinBattleController2>(), z));
        coins[0].isHit = true;
        run.Battle.coinUnits.AddRange([.. coins]);
        unit.searchTargetPoint(false, UnitType.Coin, out _, out _, out _, out id);
        Assert.Equal(coins[1].GetID(), id);
        // The condition is true if a target is found or if the id is not 0, so both must fail: a
        // search without result also sets the id to 0.
        Assert.False(unit.searchTargetPoint(false, UnitType.Gimmick, out _, out _, out _, out id) || id != 0);
        Assert.False(unit.searchTargetPoint(false, UnitType.Princess, out _, out _, out _, out _));
    }

    /// <summary>
    /// No frame runs in this test, so the skills end only through StopSkill and not by their
    /// endTime of 2.
    /// </summary>
    [Fact]
    public void Skills_start_with_the_units_strength()
    {
        using SkillRun run = new(SkillRun.Skill("P_Slash", skill => skill.endTime = 2), SkillRun.Skill("P_Spark", skill => skill.endTime = 2));
        var unit = run.Unit();
        unit.atkPower = 80;

        var slash = unit.GoDirectSkill("P_Slash");
        Assert.Same(slash, unit.Skills.GetRunningSkill()!.Object);
        Assert.Equal(80, unit.Skills.GetRunningSkill()!.atkPower);
        // The last argument scales the strength of the unit: 80 times 0.5 gives 40.
        var spark = unit.GoDirectSkill("P_Spark", false, Vector3.UnitY, Quaternion.Identity, .5f)!;
        Assert.Equal((40f, unit.GetID()), (spark.Get<QorSkill2>()!.atkPower, spark.Get<QorSkill2>()!.ownerID));
        Assert.Equal(Vector3.UnitY, spark.Transform.Position);
        Assert.Null(unit.GoDirectSkill("", true, false));

        // Stopping one skill by name leaves the other running; only after the second call is the
        // unit free.
        unit.StopSkill("P_Spark");
        Assert.True(unit.Skills.CheckSkillRun());
        unit.StopSkill(slash!.Name);
        Assert.False(unit.Skills.CheckSkillRun());
    }

    [Theory]
    [InlineData(BuffType.Poison)]
    [InlineData(BuffType.HighDeadlyPoison)]    // also by whoever thrives on the weakest poison
    public void An_effect_is_absorbed_and_answered(BuffType poison)
    {
        using UnitRun run = new();
        var unit = run.Unit<NamingUnit>();
        // The unit sleeps first, so that Standby at the end shows that absorbing has woken it.
        unit.SetNowMode(CharaMode.Sleep);
        (unit.AbsorptionDeBufType, unit.AbsorptionAfterSkillName) = (BuffType.Poison, "P_Absorb");
        // Guard is not the absorbed kind and has to remain, while the poison is gone from
        // buffStatus afterwards.
        unit.Give(BuffType.Guard);
        unit.Give(poison);
        unit.StartRoutine(unit.CheckAndGoAbsorptionSkill());
        run.Rules.Run.Frames(3);
        Assert.Equal(("P_Absorb", CharaMode.Standby), (Assert.Single(unit.Started), unit.nowMode));
        Assert.Equal(BuffType.Guard, Assert.Single(unit.buffStatus).buffType);
    }

    static QorBattleController2 At(QorBattleController2 unit, float z)
    {
        unit.Transform.Position = new(0, 0, z);
        return unit;
    }

    /// <summary>
    /// Stands in for a unit with real skills. Empty names are dropped, so a call that chose nothing
    /// leaves no trace in Started, and callers get null instead of a skill object.
    /// </summary>
    sealed class NamingUnit : QorBattleController2
    {
        public List<string> Started { get; } = [];

        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
        {
            if (!string.IsNullOrEmpty(skillname))
                Started.Add(skillname);
            return null;
        }
    }
}
