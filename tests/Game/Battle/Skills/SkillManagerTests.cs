/*
 * Checks how a unit's skill manager starts, replaces, times and ends skills, and how it handles
 * hit stops and moves. Tests start skills from templates or by their name in the pool, let frames
 * pass, and read the manager, the rigidbody and the pool. Order and side effects are checked
 * through the Heard lists of units and noting elements. A frame of this run is an eighth of a
 * second, so a hit stop of .25 is over after two.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class SkillManagerTests : IDisposable
{
    /// <summary>
    /// The interval of .5 is shorter than the running time of 1, so a test can find the interval
    /// over while the skill still runs.
    /// </summary>
    static readonly Template slash = SkillRun.Skill("Slash", skill => (skill.endTime, skill.intervalTime) = (1, .5f), _ => { });

    /// <summary>
    /// Stone has a renderer but no skill, to show that starting it by name gives null just as an
    /// unknown name does.
    /// </summary>
    readonly SkillRun run = new(slash,
        SkillRun.Skill("Left", skill => (skill.endTime, skill.skillDirectionMode) = (1, QorSkill2.SkillDirectionMode.SkillLR_OwnerLR)),
        Author.Template("Stone", o => o.With<MeshRenderer>()));

    public void Dispose() => run.Dispose();

    /// <summary>
    /// An equal priority is enough to replace the running main skill: 5 against 5 succeeds, 3
    /// against 5 returns null and leaves the first one running.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(5, true)]
    public void A_main_skill_gives_way_to_one_as_important(int priority, bool gives)
    {
        var skills = run.Unit().Skills;
        Template Skill(string name, int priority) => SkillRun.Skill(name, skill => (skill.priority, skill.endTime) = (priority, 10), _ => { });
        var first = skills.ExecMainSkill(Skill("First", 5))!.Get<QorSkill2>()!;
        run.Run.Frames(1);
        // A parallel skill starts in spite of priority 0, because it doesn't compete with the main
        // one.
        Assert.NotNull(skills.ExecParallelSkill(Skill("Beside", 0)));

        var second = skills.ExecMainSkill(Skill("Second", priority));
        Assert.Equal(gives, second != null);
        Assert.Equal(gives ? "Second(Clone)" : "First(Clone)", skills.GetRunningSkill()!.Name);
        // A replaced skill tells its element that it was broken off before it ends; a refused
        // rival leaves no trace.
        Assert.Equal(gives ? ["0", "broken off", "end"] : ["0"], ((NotingElement)first.skillElements[0]).Heard);

        skills.ForceEndSkill();
        Assert.True(skills.IsIdol());
        run.Run.Frames(1);
        // Ending by force concerns the main skill, so the parallel one is still in the pool.
        Assert.Equal("Beside(Clone)", Assert.Single(run.Pool.id2skill.Values).Name);
    }

    [Fact]
    public void A_unit_waits_for_the_interval_of_its_skill()
    {
        var skills = run.Unit().Skills;
        run.Run.Frames(1);
        skills.ExecMainSkill(slash, 7, AttributeType.Par);
        run.Run.Frames(3);
        Assert.True(skills.IsSkillInterval());
        // The hit stop halts the interval as well. Ten frames after the start, 1.25 seconds, it is
        // still running, though it would have ended at .5 otherwise.
        skills.StartHitStop(1);
        run.Run.Frames(7);
        Assert.True(skills.IsSkillInterval());
        run.Run.Frames(3);
        Assert.Equal((false, true), (skills.IsSkillInterval(), skills.CheckSkillRun()));

        // Also after a skill that was not ended but destroyed.
        Objects.Destroy(skills.GetRunningSkill()!.Object);
        run.Run.Frames(2);
        Assert.False(skills.CheckSkillRun());
    }

    [Fact]
    public void A_skill_from_a_bundle_keeps_it_as_long_as_it_runs()
    {
        var unit = run.Unit();
        unit.Skills.SetSkillScale(2);
        Assert.Null(unit.Skills.ExecParallelAssetPoolSkill("Unknown"));
        Assert.Null(unit.Skills.ExecParallelAssetPoolSkill("Stone"));

        // The values differ from one another, so a mix-up while they are passed on to the skill
        // would show.
        var skill = unit.Skills.ExecMainAssetPoolSkill(3, 4, "Slash", 9, AttributeType.Goo, 1, 2, 5, null, new(0, 1, 2))!.Get<QorSkill2>()!;
        Assert.Equal((3, 4, 9f, AttributeType.Goo, 1, 2, 5),
            (skill.topOwnerID, skill.ownerID, skill.atkPower, skill.atkAttributeType, skill.atkCriticalPower, skill.atkHitRitu, skill.hitTargetID));
        // With null for the target, the given position is the target position. The skill hangs
        // below the pool, not below its unit.
        Assert.Equal((new Vector3(0, 1, 2), new Vector3(2), run.Pool.Transform),
            (skill.GetSkillTargetPosition(), skill.Transform.LocalScale, skill.Transform.Parent));

        // The battle that has loaded it is over, the skill is not.
        Objects.DestroyNow(Objects.Find("Battle"));
        run.Run.Frames(2);
        // The running skill still holds the bundle, so another can start from it. Once both have
        // ended, the same call returns null.
        Assert.NotNull(unit.Skills.ExecParallelAssetPoolSkill("Slash"));
        run.Run.Seconds(3);
        Assert.Null(unit.Skills.ExecParallelAssetPoolSkill("Slash"));

        // Loaded anew, and started when it is there.
        unit.Skills.ExecMainAssetSkill("Slash");
        // Loading takes an unknown number of frames, so the test waits for the skill instead of
        // counting.
        run.Run.Until(() => unit.Skills.CheckSkillRun());
        Assert.Equal(unit.GetID(), unit.Skills.GetRunningSkill()!.topOwnerID);
        run.Run.Seconds(3);
        Assert.Null(unit.Skills.ExecParallelAssetPoolSkill("Slash"));
        // No loaded object may be left at the root of the scene once the skill is over.
        Assert.Null(Objects.Find("/Slash"));
    }

    [Fact]
    public void A_copy_that_warms_up_starts_nothing()
    {
        var skills = run.Run.Make<QorSkillManager2>(skills => skills.autoStartSkillPrefab = slash);
        // Sent before the first frame, when the automatic start has not happened yet. Afterwards
        // direct starts must return null too.
        skills.Object.Send("OnceDisp");
        run.Run.Frames(2);
        Assert.Null(skills.ExecMainSkill(slash));
        Assert.Null(skills.ExecParallelAssetPoolSkill("Slash"));
        Assert.Empty(run.Pool.id2skill);
    }

    [Fact]
    public void A_hit_stop_freezes_a_unit_and_gives_its_swing_back()
    {
        var unit = run.Unit();
        var (skills, body) = (unit.Skills, unit.myRigidbody!);
        body.Velocity = new(0, 0, 4);
        run.Run.Frames(2);
        var place = unit.Transform.Position;

        skills.StartHitStop(.25f);
        // Ignored, because a hit stop is already running. If it extended the first one, the unit
        // would still be frozen after two frames.
        skills.StartHitStop(10);
        run.Run.Frames(1);
        Assert.Equal((true, place), (skills.IsHitStop(), unit.Transform.Position));
        run.Run.Frames(1);
        Assert.Equal((false, 4f), (skills.IsHitStop(), body.Velocity.Z));
        // A second hit stop right after the first is ignored.
        skills.StartHitStop(1);
        Assert.False(skills.IsHitStop());
        // One frame later a new hit stop is accepted again.
        run.Run.Frames(1);

        // It ends while time is stopped, and time while it lasts.
        skills.StartHitStop(.25f);
        // A skill that ends meanwhile gives its unit weight again.
        body.UseGravity = true;
        // Time is stopped twice and released once below, so the stops are not counted.
        run.Pool.StartAllTimeStop();
        run.Pool.StartAllTimeStop();
        run.Run.Frames(3);
        // The hit stop has run out, but the time stop still holds the body kinematic.
        Assert.Equal((false, true), (skills.IsSceneHitStop(), body.IsKinematic));
        skills.StartHitStop(.25f);
        run.Pool.EndAllTimeStop();
        // The hit stop begun during the time stop takes over, so the body must not move in
        // between.
        Assert.Equal((true, true), (skills.IsSceneHitStop(), body.IsKinematic));
        run.Run.Frames(2);
        Assert.Equal((false, false, 4f, true), (skills.IsHitStop(), body.IsKinematic, body.Velocity.Z, body.UseGravity));
        // The overlapping stops count as one, so the unit hears a single pair for them.
        Assert.Equal(["stop", "go", "stop", "go"], unit.Heard);

        // A body that was kinematic beforehand has to stay so after the hit stop.
        body.IsKinematic = true;
        skills.StartHitStop(.25f);
        run.Run.Frames(4);
        Assert.True(body.IsKinematic);
    }

    [Fact]
    public void A_move_slows_down_and_strikes_who_stands_in_its_way()
    {
        var (unit, foe) = (run.Unit(), run.Unit(Layer.Enemy));
        unit.Object.Name = "Runner";
        unit.myRigidbody!.IsKinematic = foe.myRigidbody!.IsKinematic = true;
        foe.Object.At(0, 0, 6).With<SphereCollider>();
        unit.Transform.LocalEuler = new(0, 180, 0);
        run.Run.Frames(1);

        // The move is relative to the unit: turned half round, it goes to +8 with -8. After four
        // frames, half of the time, it has come 8 * (1 - 0.5 * 0.5) = 6, fast at first and then
        // slower.
        unit.Skills.SetMovingAnimation(new(0, 0, -8), false, 1, 2, true, 1 << (int)Layer.Enemy, true, false);
        run.Run.Frames(4);
        Assert.Equal(6, unit.Transform.Position.Z, .001f);
        Assert.Equal("struck by Runner", foe.Heard[0]);
        unit.Skills.StartHitStop(.25f);
        run.Run.Frames(4);
        // Eight frames would have been enough for the one second, so the hit stop has put off the
        // end.
        Assert.True(unit.Skills.runMoving);
        run.Run.Frames(1);
        Assert.Equal(8, unit.Transform.Position.Z, .001f);
        Assert.Equal(["collider False", "stop", "go", "collider True"], unit.Heard);

        // Starts at once, without switching anything off.
        unit.Skills.SetMovingAnimation(new(0, 1, 0), true, .005f, 1, true, 0, false, false);
        Assert.Equal(1, unit.Transform.Position.Y, .001f);
        Assert.Equal(4, unit.Heard.Count);
    }

    /// <summary>
    /// A time of 0 must also lead the full 2 units along and end the move. The unit is dead, so its
    /// collider is not switched on again afterwards.
    /// </summary>
    [Theory]
    [InlineData(.5f)]
    [InlineData(0)]
    public void Whoever_is_pushed_after_falling_lies_in_nobodys_way(float time)
    {
        var unit = run.Unit();
        unit.nowMode = CharaMode.Dead;
        unit.Skills.SetMovingAnimation(new(0, 0, 2), true, time, 1, true, 0, true, false);
        run.Run.Seconds(1);
        Assert.Equal((false, 2f), (unit.Skills.runMoving, unit.Transform.Position.Z));
        Assert.DoesNotContain("collider True", unit.Heard);
    }
}
