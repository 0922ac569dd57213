/*
 * Checks how the pool of running skills looks names up and ends skills and effects. A test starts
 * skills through units on a SkillRun, calls one of the pool's removal methods, lets frames pass
 * and then reads the pool's tables id2skill and id2pm. Disposing the test disposes the run.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class SkillPoolTests : IDisposable
{
    readonly SkillRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData("bundle:Fire", "Fire")]
    [InlineData("Fire", "")]
    [InlineData("bundle:", "")]
    [InlineData(null, "")]
    public void A_path_ends_with_the_name_of_the_skill(string? path, string name) => Assert.Equal(name, run.Pool.GetOriginalSkillName(path));

    [Fact]
    public void Skills_and_effects_are_ended_by_their_names()
    {
        var (a, b) = (run.Unit(), run.Unit());
        foreach (var name in (string[])["Fire", "Fire2", "Ice"])
        {
            foreach (var unit in (StandingUnit[])[a, b])
                unit.Skills.ExecParallelSkill(SkillRun.Skill(name, skill => skill.endTime = -1, _ => { }));
            var effect = Author.Template(name, o => o.With<QorParticleManager>(effect => effect.fadeOutTime = 9));
            effect.Prepare();
            Objects.Instantiate(effect);
        }
        string Left()
        {
            // Removal shows in the tables after frames have passed, so two are run before reading.
            run.Run.Frames(2);
            return string.Join(' ', run.Pool.id2skill.Values.Select(skill => skill.Name.Replace("(Clone)", "")))
                + " | " + string.Join(' ', run.Pool.id2pm.Values.Select(effect => effect.Name.Replace("(Clone)", "") + effect.mode));
        }

        List<string> names = ["bundle:Fire"];
        run.Pool.RemoveSkillsByName(names, instant: false);
        Assert.Equal(["Fire"], names);
        // The names were cut to what follows the colon, in the caller's own list. They match whole
        // names, so Fire2 stays. In "Fire1 Fire20" the last digit is the mode: Fire's effect is
        // fading in mode 1, Fire2's is still in mode 0.
        Assert.Equal("Fire2 Fire2 Ice Ice | Fire1 Fire20 Ice0", Left());

        // Here the beginning of a name is enough: "Fi" ends a's Fire2, while b's goes on.
        run.Pool.RemoveSkillsBySkillManager(a.Skills, ["bundle:Fi"]);
        Assert.Equal("Fire2 Ice Ice | Fire1 Fire20 Ice0", Left());
        run.Pool.RemoveSkillsBySkillManager(a.Skills, [":Ice"]);
        Assert.Equal("Fire2 Ice Ice | Fire1 Fire20 Ice0", Left());
        // An empty list ends whatever this manager still runs.
        run.Pool.RemoveSkillsBySkillManager(a.Skills, []);
        Assert.Equal("Fire2 Ice | Fire1 Fire20 Ice0", Left());

        run.Pool.RemoveParticleManager("Fire2", QorSkillPoolManager.ParticleStopMode.Delete);
        run.Pool.RemoveSkillsByName(["Fire2"], instant: true);
        Assert.Equal("Ice | Fire1 Ice0", Left());
        run.Pool.DeleteAllSkillAndParticle();
        Assert.Equal(" | ", Left());
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void Skills_that_begin_at_the_end_of_others_survive_the_sweep()
    {
        var unit = run.Unit();
        var next = SkillRun.Skill("Fire", skill => skill.endTime = -1, _ => { });
        // Both skills bear the name Fire, so those started from EndElement during the sweep would
        // match it too.
        var first = SkillRun.Skill<QorSkill2>("Fire", skill => skill.endTime = -1, o => o.With<FollowedElement>(element => element.next = next));
        unit.Skills.ExecParallelSkill(first);
        unit.Skills.ExecParallelSkill(first);
        run.Run.Frames(1);
        run.Pool.RemoveSkillsByName(["Fire"], instant: false);
        run.Run.Frames(1);
        Assert.Equal(2, run.Pool.id2skill.Count);
    }

    sealed class FollowedElement : QorSkillBaseElement2
    {
        public SceneObject? next;

        public override void EndElement() => GetSkillManager()!.ExecParallelSkill(next);
    }
}
