/*
 * Checks when a skill runs its elements, when it ends and what it leaves behind. Start launches a
 * template on a unit, or without one, lets frames pass and hands back what the elements noted, in
 * the order of skillElements. Frames last 0.125 seconds and the first one runs at time 0, so a
 * time t is reached in frame t / 0.125 + 1. The expected strings and frame counts follow from
 * that.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class SkillTimelineTests : IDisposable
{
    readonly SkillRun run = new();

    public void Dispose() => run.Dispose();

    List<string>[] Start(StandingUnit? unit, Template template, int frames)
    {
        var skill = unit != null ? unit.Skills.ExecMainSkill(template)! : Objects.Instantiate(template)!;
        // Fetched before the frames run, because the skill may have destroyed itself afterwards.
        // The lists stay readable even then.
        var elements = skill.Get<QorSkill2>()!.skillElements;
        run.Run.Frames(frames);
        return [.. elements.Select(element => ((NotingElement)element).Heard)];
    }

    /// <summary>
    /// The expected text lists the clock at each run, with "again" between repetitions. The pause
    /// counts from the last frame of a run: with a keep time of 0.125 the first run covers 0, 0.125
    /// and the frame after it, 0.25, so a pause of 0.25 leads to 0.5. What is due at the end time
    /// of 1 still runs.
    /// </summary>
    [Theory]
    [InlineData(.5f, .25f, 1, 0, "0.5 0.625 0.75 0.875")]              // each frame of its time, and the first one after it
    [InlineData(0, 0, 3, 0, "0 again 0 again 0")]                      // all runs that are due in one frame
    [InlineData(.25f, 0, 2, .5f, "0.25 again 0.75")]
    [InlineData(0, .125f, 2, .25f, "0 0.125 0.25 again 0.5 0.625 0.75")]
    [InlineData(0, 0, -1, .5f, "0 again 0.5 again 1 again")]           // endless
    [InlineData(.75f, 0, -1, 0, "0.75 again 0.875 again 1 again")]     // an endless one without a pause still lets the frame end
    [InlineData(0, 0, 0, 0, "")]
    public void An_element_runs_at_its_times(float time, float keep, int runs, float interval, string expected)
    {
        var skill = SkillRun.Skill("Skill", skill => skill.endTime = 1, element =>
            (element.runTime, element.keepTime, element.runCount, element.runIntervalTime) = (time, keep, runs, interval));
        // Twenty frames last 2.5 seconds, well past the end. Trim removes the leading space when
        // no run is expected, which leaves just "end".
        Assert.Equal((expected + " end").Trim().Split(' '), Start(run.Unit(), skill, 20)[0]);
    }

    /// <summary>
    /// One shared flag with the valid features is enough, and None there sets no limit. A shared
    /// flag with the invalid features rules the unit out.
    /// </summary>
    [Theory]
    [InlineData(UnitFeature.Enemy, UnitFeature.None, false, false)]
    [InlineData(UnitFeature.Enemy | UnitFeature.Flying, UnitFeature.None, true, true)]
    [InlineData(UnitFeature.None, UnitFeature.Flying, true, false)]
    [InlineData(UnitFeature.None, UnitFeature.Flying, false, true)]
    public void An_element_runs_only_for_the_units_it_is_meant_for(UnitFeature valid, UnitFeature invalid, bool flies, bool runs)
    {
        var unit = run.Unit();
        unit.unitFeature = flies ? UnitFeature.Flying : UnitFeature.None;
        var skill = SkillRun.Skill("Skill", skill => skill.endTime = 1,
            element => (element.validUnitFeature, element.invalidUnitFeature) = (valid, invalid));
        Assert.Equal(runs, Start(unit, skill, 2)[0].Contains("0"));
    }

    /// <summary>
    /// The last number is the frame in which the skill ends: 0.5 seconds are four steps after the
    /// first frame, hence 5. The 100 stands for no end within the 50 frames that are run.
    /// </summary>
    [Theory]
    [InlineData(0, true, 3)]          // however short, it is seen
    [InlineData(.5f, true, 5)]
    [InlineData(-1, true, 100)]
    [InlineData(-1, false, 1)]        // no unit is there that could end it
    [InlineData(.5f, false, 5)]
    public void A_skill_ends_by_itself(float endTime, bool hasUnit, int frames)
    {
        var template = SkillRun.Skill("Skill", skill => skill.endTime = endTime, _ => { });
        // Stops one frame short, so that the end is proved to come neither earlier nor later.
        var heard = Start(hasUnit ? run.Unit() : null, template, Math.Min(frames, 50) - 1);
        Assert.DoesNotContain("end", heard[0]);
        run.Run.Frames(1);
        Assert.Equal(frames < 50, heard[0].Contains("end"));
        Assert.Equal(frames < 50, Objects.First<QorSkill2>() == null);
        // The pool must forget an ended skill as well, or its table would keep a destroyed one.
        Assert.Equal(frames < 50 ? 0 : 1, run.Pool.id2skill.Count);
    }

    /// <summary>
    /// Without a unit an endless skill ends promptly, while one with an end time may use up its
    /// time.
    /// </summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(1, 9)]
    public void A_skill_outlives_its_unit_only_until_its_own_end(float endTime, int frames)
    {
        var unit = run.Unit();
        var target = new SceneObject("Target").At(0, 1, 2).Transform;
        var heard = Start(unit, SkillRun.Skill("Skill", skill => skill.endTime = endTime, _ => { }), 1)[0];
        var skill = Objects.First<QorSkill2>()!;
        skill.SetSkillTargetNode(target);
        // Also for a skill that was paused with its unit.
        unit.Skills.StartHitStop(100);

        // Unit and target both vanish while the skill is stopped for 100 seconds. The stop must
        // not hold it any longer, and it still has to know where the target last was.
        Objects.Destroy(unit.Object);
        Objects.Destroy(target.Object);
        run.Run.Frames(frames);
        Assert.Equal("end", heard[^1]);
        Assert.Equal(new Vector3(0, 1, 2), skill.GetSkillTargetPosition());
        Assert.Null(Objects.First<QorSkill2>());
    }

    [Fact]
    public void A_blow_that_stops_its_unit_keeps_the_rest_for_later()
    {
        var unit = run.Unit();
        var template = SkillRun.Skill("Skill", skill => skill.endTime = 1,
            blow => (blow.stop, blow.runTime) = (.25f, .25f), later => later.runTime = .25f);
        // The frames run at 0, 0.125 and 0.25; in the fourth the unit is stopped. Both elements
        // are due at 0.25, but the blow runs first and its stop cuts that frame short.
        var heard = Start(unit, template, 4);
        Assert.Equal(["0.25"], heard[0]);
        Assert.Empty(heard[1]);
        run.Run.Frames(2);
        // The postponed element is not lost: it runs in the first frame after the stop, when the
        // clock has moved on to 0.375.
        Assert.Equal(["0.375"], heard[1]);
    }

    [Fact]
    public void Some_skills_go_on_while_their_unit_stands_still()
    {
        var unit = run.Unit();
        Action<SceneObject> clock = o => o.With<NotingElement>(element => (element.runCount, element.runIntervalTime) = (-1, .125f));
        QorSkill2 Begin(Template template) => unit.Skills.ExecParallelSkill(template)!.Get<QorSkill2>()!;
        QorSkill2[] skills =
        [
            Begin(SkillRun.Skill<QorSkill2>("Plain", skill => skill.endTime = -1, clock)),
            Begin(SkillRun.Skill<QorSkill2>("Unstoppable", skill => (skill.endTime, skill.hitStopRunning) = (-1, true), clock)),
            Begin(SkillRun.Skill<QorSkill2Zedare>("Timeless", skill => skill.endTime = -1, clock)),
        ];
        run.Run.Frames(1);

        unit.Skills.StartHitStop(.2f);
        run.Run.Frames(2);
        // The stop of 0.2 seconds covers one of the two frames. The unstoppable skill advances
        // twice, to 0.25, and the others once, to 0.125.
        Assert.Equal([.125f, .25f, .125f], skills.Select(skill => skill.GetNowTime()));
        unit.Skills.StartZedareTimeStop();
        run.Run.Frames(2);
        // The time stop holds the plain skill at 0.125. The other two gain 0.25 each, so the
        // Zedare skill withstands this stop though a hit stop holds it.
        Assert.Equal([.125f, .5f, .375f], skills.Select(skill => skill.GetNowTime()));
    }

    /// <summary>
    /// An element that ends the skill keeps later ones from running in the same frame, yet they are
    /// still told of the end. The end time of 5 is too far off to cause it.
    /// </summary>
    [Fact]
    public void What_has_ended_its_skill_is_the_last_to_run()
    {
        var heard = Start(run.Unit(), SkillRun.Skill("Skill", skill => skill.endTime = 5, last => last.endsSkill = true, _ => { }), 2);
        Assert.Equal(["0", "end"], heard[0]);
        Assert.Equal(["end"], heard[1]);
    }

    /// <summary>
    /// An owner that is destroyed at the end gets none of the other closing calls.
    /// </summary>
    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "collider True,alpha 1,shown False")]
    public void The_owner_is_left_as_the_skill_says(bool isTakenAway, string expected)
    {
        var unit = run.Unit();
        Start(unit, SkillRun.Skill("Skill", skill => (skill.ownerDestroyAtTheEnd, skill.colliderOnAtTheEnd, skill.opaqueAlphaAtTheEnd,
            skill.ownerInvisibleAtTheEnd) = (isTakenAway, true, true, true)), 3);
        Assert.Equal(expected, string.Join(',', unit.Heard));
        // The comparison with null is true for a destroyed unit, although the reference itself
        // remains and its Heard can still be read.
        Assert.Equal(isTakenAway, unit == null);
        Assert.True(isTakenAway || unit!.myRigidbody!.IsKinematic);
    }

    /// <summary>
    /// Whom a skill counts as enemy depends on the side of its unit. The two Enemy rows differ in
    /// the enemies flag alone, and that adds the highest bit, which is the one for Player.
    /// </summary>
    [Theory]
    [InlineData(Layer.Player, true, false, false, 0x44000000)]
    [InlineData(Layer.PrincessAndPet, true, true, true, 0xD4000000)]
    [InlineData(Layer.Enemy, true, true, false, 0xC0000000)]
    [InlineData(Layer.Enemy, false, true, false, 0x40000000)]
    [InlineData(Layer.Default, false, true, true, 0x10000000)]
    [InlineData(Layer.Default, true, false, false, 0xC0000000)]
    public void A_skill_knows_whom_it_can_hit(Layer side, bool enemies, bool friends, bool gimmicks, uint expected)
    {
        var template = SkillRun.Skill("Skill", skill => (skill.hitEnemy, skill.hitFriend, skill.hitGimmick) = (enemies, friends, gimmicks));
        var skill = run.Unit(side).Skills.ExecParallelSkill(template)!.Get<QorSkill2>()!;
        Assert.Equal(expected, (uint)skill.GetHitLayer());
        // Compared as unsigned, since the highest bit would make a signed mask negative.
        Assert.Equal(((expected >> 31) & 1) != 0, skill.CheckHitLayer((int)Layer.Player));
    }

    [Fact]
    public void A_template_knows_its_elements_and_what_they_need()
    {
        Action<NotingElement> Element(int priority, string asset, int runs = 1) => element =>
            (element.priority, element.asset, element.runCount, element.isCollision) = (priority, asset, runs, true);
        var template = SkillRun.Skill("Skill", skill => skill.linkMode = LinkMode.RootTrace,
            Element(0, "a"), Element(5, "b"), Element(0, ""), Element(5, "c"), Element(9, "d", runs: 0));
        var skill = template.Get<QorSkill2>()!;
        // Higher priorities come first, and equal ones keep the order in which they were added: b
        // before c, a before the empty one.
        Assert.Equal(["d", "b", "c", "a", ""], skill.skillElements.Select(element => ((NotingElement)element).asset));
        // An element with no runs needs no bundle, so d is missing, and empty names are dropped.
        Assert.Equal(["b", "c", "a"], skill.useAssetBundleNames);
        Assert.True(skill.notifyCollision && skill.onceDispFlag && skill.myObjectTracer != null);

        // Preparing again must follow the changed settings: the tracer goes, and the five elements
        // are not gathered twice.
        skill.linkMode = LinkMode.None;
        template.Prepare();
        Assert.Null(template.Get<QorObjectTracer2>());
        Assert.Equal(5, skill.skillElements.Length);
    }

    [Fact]
    public void Forty_running_skills_make_no_garbage()
    {
        // The elements are due after 1000 seconds, so the measured frames contain nothing but the
        // cost of waiting and tracing.
        var template = SkillRun.Skill("Skill", skill => (skill.endTime, skill.linkMode) = (-1, LinkMode.RootTrace),
            [.. Enumerable.Repeat<Action<NotingElement>>(element => element.runTime = 1000, 10)]);
        for (var i = 0; i < 40; i++)
            run.Run.Make<QorSkillManager2>().ExecMainSkill(template);
        // These frames let one-time allocations of the start pass before measuring.
        run.Run.Frames(10);

        Assert.Equal(0, Garbage.Of(() => run.Run.Frames(20)));
    }
}
