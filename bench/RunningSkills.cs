/*
 * Measures a frame of 40 skills copied from one template, each with ten elements. Prepare makes
 * the pool managers, builds and prepares the template, and starts each skill through a manager of
 * its own. The plain work advances one clock for each of the 400 elements.
 */
namespace Vantoria.Bench;

/// <summary>A busy moment of a battle: each skill follows its unit, one of its elements runs in each frame and one now and then.</summary>
sealed class RunningSkills() : RunBenchmark("Frame with 40 running skills", 0.2)
{
    const int Count = 40, Elements = 10;

    readonly float[] clocks = new float[Count * Elements];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorObjectPoolManager>();
        Run.Make<QorSkillPoolManager>();
        var template = Author.Template("Skill", o =>
        {
            o.With<QorSkill2>(skill => (skill.endTime, skill.linkMode) = (-1, LinkMode.RootTrace));
            for (var i = 0; i < Elements; i++)
            {
                // The first element runs again without an interval, the second at intervals of
                // 0.2. The other eight have a run time of 100000, far beyond the measurement, so
                // they cost only their waiting.
                o.Child("Element")
                    .With<QorSkillBaseElement2>(element => (element.runTime, element.runCount, element.runIntervalTime, element.keepTime) = i switch
                    {
                        0 => (0, -1, 0, 1000),
                        1 => (0, -1, .2f, 0),
                        _ => (100000, 1, 0, 0),
                    });
            }
        });
        template.Prepare();
        for (var i = 0; i < Count; i++)
            Run.Make<QorSkillManager2>().ExecMainSkill(template);
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        for (var i = 0; i < clocks.Length; i++)
            clocks[i] += 0.02f;
    }
}
