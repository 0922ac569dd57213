/*
 * Checks the life of a summoned helper: its turns, its end, its replacement by a second one and
 * its return after an interrupted battle. Helper() builds each one by hand with skill names that
 * tell the cases apart. NotingHelper keeps the name of the skill last asked for, so the tests can
 * see what would have been played.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class SummonTests : IDisposable
{
    readonly FieldRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_helper_attacks_leaves_after_its_last_turn_and_makes_room_for_the_next()
    {
        var owner = run.Unit<QorPlayerBattleController2>(unit => unit.skillLevel = 2);
        var first = Helper(owner);
        run.Run.Frames(2);
        Assert.Equal((UnitType.Player, 2), (first.GetParentUnitType(), first.GetParentSkillLevel()));

        // Select is lazy: the three turns are taken only when the assertion below goes through
        // them, and going through them again would take more.
        var played = Enumerable.Range(1, 3).Select(_ =>
        {
            first.AddBattleTurn();
            first.Played = null;
            first.GoNormalSkill();
            return $"{first.Played} {first.CheckDestroy()}";
        });
        // With a skillStartTurn of 2 the first turn plays nothing. The name is the same in both
        // later turns, so it does not follow the turn.
        Assert.Equal([" False", "two False", "two True"], played);    // it begins in its second turn

        var second = Helper(owner);
        (first.atkPower, second.atkPower) = (100, 24);
        Assert.True(second.CheckAttachObjectAndOverwrite());
        second.GoOverwriteEnterSkill();
        // The second keeps the greater attack, 100 and not its own 24.
        Assert.Equal(("over", 100), (second.Played, second.atkPower));
        run.Run.Frames(2);
        // The newcomer counts its own turns from the start and has to reach its second as well.
        second.AddBattleTurn();
        second.AddBattleTurn();
        second.GoNormalSkill();
        Assert.Equal("over two", second.Played);
        Assert.Equal(CharaMode.Dead, first.GetNowMode());
    }

    [Fact]
    public void An_interrupted_battle_brings_its_helpers_back()
    {
        run.Run.Make<QorBattleResume>();
        var owner = run.Unit<QorPlayerBattleController2>();
        var before = Helper(owner);
        run.Run.Frames(2);
        (before.atkPower, before.overwriteCount, before.subAttackOrder) = (123.9f, 2, 4);
        // Writes the state under this prefix; Recovery below must be given the same one to find
        // it.
        before.Resume("summon0_");

        var after = Helper(null);
        // Has to be set before the first frames run, where the enter skill would otherwise be
        // played.
        after.SetRecoveryFlag();
        after.Recovery("summon0_");
        run.Run.Frames(2);
        // The fraction shows that the attack is not cut to a whole number on the way.
        Assert.Equal((123.9f, 2, 4), (after.atkPower, after.overwriteCount, after.subAttackOrder));
        Assert.Null(after.Played);    // it is there already
    }

    NotingHelper Helper(QorBattleController2? owner)
    {
        var helper = run.Run.Make<NotingHelper>(unit =>
        {
            unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => skills.myBattleController = unit);
            (unit.parentBattleController, unit.enterSkillName, unit.skillStartTurn, unit.disableOutCheck) = (owner, "enter", 2, true);
            unit.normalSkillNames = ["one", "two"];
            unit.overwriteEnterSkillNames = ["over"];
            unit.overwriteNormalSkillNames = [new() { normalSkillNames = ["over one", "over two"] }];
        });
        // The spawning unit sets its owner.
        if (owner != null)
            helper.mySkillManager!.SetTopOwnerID(owner.GetID());
        return helper;
    }

    sealed class NotingHelper : QorSummonBattleController2
    {
        public string? Played { get; set; }

        /// <summary>
        /// Notes the name and starts nothing, so no skill object has to exist in the run.
        /// </summary>
        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
        {
            Played = skillname;
            return null;
        }
    }
}
