/*
 * Tests how QorVadiroPlayerBattleController chooses an enemy to hook, jumps onto it and rides on
 * it, and when it shows its body or its folded form. A FieldRun supplies the battle, the unit and
 * the enemies, and its Run lets time pass. The search leaves its result in hookTarget and
 * hookTargetId, which the jump then uses, so a search has to come before it. Whom the unit has
 * already struck is kept in an attack history, which the test fills itself and the search modes
 * read.
 */
using Vantoria.Game.Tests.Battle.Units;
using static Vantoria.Game.Battle.Families.CupboardTheatre.QorVadiroPlayerBattleController;

namespace Vantoria.Game.Tests.Battle.Families;

public class FoldingUnitTests
{
    /// <summary>
    /// Without sorting, the first enemy in the list that lies in the window wins: 8, not the nearer
    /// 4. Length prefers the nearest. The history holds 8 and then 4, so ExcludePrevID passes over
    /// 4 alone, while ExcludeAllID passes over both and leaves 10.5. From 50 nobody is in reach.
    /// </summary>
    [Theory]
    [InlineData(SortHookMode.None, SearchHookMode.None, 0, 1, "8")]
    [InlineData(SortHookMode.Length, SearchHookMode.None, 0, 1, "4")]
    [InlineData(SortHookMode.Length, SearchHookMode.ExcludePrevID, 0, 1, "8")]
    [InlineData(SortHookMode.Length, SearchHookMode.ExcludeAllID, 0, 1, "10.5")]
    // The rarest first, however far away.
    [InlineData(SortHookMode.Rare, SearchHookMode.None, 0, 1, "10.5")]
    // The window lies on the other side.
    [InlineData(SortHookMode.None, SearchHookMode.None, 0, -1, "-9")]
    [InlineData(SortHookMode.None, SearchHookMode.None, 50, 1, "")]
    public void It_chooses_whom_to_hook(SortHookMode sort, SearchHookMode search, float from, float direction, string expected)
    {
        using var run = new FieldRun();
        var unit = run.Unit<QorVadiroPlayerBattleController>();
        foreach (var z in new[] { 8, 4, 10.5f, -9 })
        {
            // The name is written in the invariant culture, so that 10.5 has a point on machines
            // with another language too and matches the expected text.
            var enemy = run.Enemy(z);
            (enemy.Object.Name, enemy.rare) = (FormattableString.Invariant($"{z}"), (byte)(z == 10.5f ? 7 : 0));
        }
        unit.AddAttackHistory(run.Battle.enemyUnits[0].GetID());
        unit.AddAttackHistory(run.Battle.enemyUnits[1].GetID());

        Assert.Equal(expected != "", unit.searchHookTarget(false, from, direction, 10, 2, sort, search));
        Assert.Equal(expected, unit.hookTarget.Alive()?.Name ?? "");
    }

    [Fact]
    public void It_turns_back_and_begins_anew_when_nobody_is_left()
    {
        using var run = new FieldRun();
        var unit = run.Unit<QorVadiroPlayerBattleController>();
        LikedEnemy[] enemies = [run.Enemy(5), run.Enemy(-5)];
        unit.setSearchPositionAndDirection(Vector3.Zero, 1);

        List<int> struck = [];
        for (var i = 0; i < 3; i++)
        {
            Assert.True(unit.searchHookTargetDirection(false, 20, 1, SortHookMode.None, SearchHookMode.ExcludeAllID));
            struck.Add(unit.hookTargetId);
            // Noting the target after each search is what drives the test: 5 is struck and
            // excluded, then the search turns round to -5, and with both excluded it starts again
            // with 5.
            unit.AddAttackHistory(unit.hookTargetId);
        }
        Assert.Equal([enemies[0].GetID(), enemies[1].GetID(), enemies[0].GetID()], struck);
    }

    [Fact]
    public void It_jumps_onto_its_target_and_rides_on_it_until_that_is_gone()
    {
        using var run = new FieldRun();
        var unit = run.Unit<QorVadiroPlayerBattleController>(unit => unit.disableOutCheck = false);
        unit.SetNowMode(CharaMode.Standby);
        var enemy = run.Enemy(5);
        unit.searchHookTarget(false, 0, 1, 10, 0, SortHookMode.None, SearchHookMode.None);
        unit.setVadiroMove(true, true, true);
        unit.startMoveWithHeight2HookTaret(Vector3.Zero, 1, EaseType.linear, 6, 1, new(0, 2, 0), true);
        run.Run.Seconds(0.5f);
        Assert.Equal(7, unit.Transform.Position.Y, 0.1f);

        // It moves away under the jump, and under the rider.
        enemy.Transform.Position = new(0, 1, 9);
        run.Run.Seconds(0.7f);
        // The jump of 1 s is over after 1.2 s. The unit sits exactly at the enemy's new place plus
        // the offset of 2, so the goal was followed during the flight and not fixed at the start.
        Assert.Equal(new(0, 3, 9), unit.Transform.Position);
        enemy.Transform.Position = new(0, 3, 8);
        run.Run.Frames(2);
        Assert.Equal(new(0, 5, 8), unit.Transform.Position);

        enemy.nowMode = CharaMode.Dead;
        run.Run.Frames(1);
        // The id is cleared, but the last place of the enemy remains, without the offset, so the
        // unit still knows where it was.
        Assert.Equal((0, new Vector3(0, 3, 8)), (unit.hookTargetId, unit.hookTargetPosition));
        unit.SetNowMode(CharaMode.RouletteWait);
        run.Run.Frames(1);
        // Leaving the ride for RouletteWait must give back gravity and the disableOutCheck of
        // false set at the beginning.
        Assert.Equal((true, false), (unit.myRigidbody!.UseGravity, unit.disableOutCheck));
    }

    [Fact]
    public void It_waits_folded_and_unfolds_to_strike()
    {
        using var run = new FieldRun();
        var unit = run.Unit<QorVadiroPlayerBattleController>();
        (unit.meshBody, unit.meshSoulGem) = (Skin("Body"), Skin("Box"));
        unit.SetNowMode(CharaMode.Set);
        run.Run.Frames(1);
        Assert.Equal((false, true), (unit.meshBody.Enabled, unit.meshSoulGem.Enabled));

        // A tap shows the body at once, a hit after its blow has been seen.
        unit.SetNowMode(CharaMode.HitSkill);
        run.Run.Frames(2);
        Assert.False(unit.meshBody.Enabled);
        // The body stays hidden throughout the stop of 0.3 s and must be out, with the box gone,
        // by 0.6 s.
        unit.mySkillManager!.StartHitStop(0.3f);
        run.Run.Seconds(0.3f);
        Assert.False(unit.meshBody.Enabled);
        run.Run.Seconds(0.3f);
        Assert.Equal((true, false), (unit.meshBody.Enabled, unit.meshSoulGem.Enabled));

        static MeshRenderer Skin(string name) => new SceneObject(name).Add<MeshRenderer>();
    }
}
