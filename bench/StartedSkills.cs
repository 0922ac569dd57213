/*
 * Times ten blows started from one prepared template of five colour elements, together with the
 * four frames that follow, so later work of the skills counts too. The plain round allocates fifty
 * small arrays, one for each element of the ten skills.
 */
namespace Vantoria.Bench;

/// <summary>Every hit starts a skill on its target: ten in one frame are an attack through a crowd.</summary>
sealed class StartedSkills() : RunBenchmark("Start and end of 10 skills", 0.06)
{
    const int Count = 10, Elements = 5;

    public override long GarbageMark => 8000;

    QorSkillManager2 skills = null!;
    Template template = null!;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorObjectPoolManager>();
        Run.Make<QorSkillPoolManager>();
        skills = Run.Make<QorSkillManager2>();
        template = Author.Template("Hit", o =>
        {
            o.With<QorSkill2>();
            for (var i = 0; i < Elements; i++)
                o.Child("Element").With<QorSkillAvatarColorElement>();
        });
        template.Prepare();
    }

    public override void Round()
    {
        for (var i = 0; i < Count; i++)
            skills.StartBlow(template, new());
        Run.Frames(4);
    }

    public override void PlainRound()
    {
        var made = new object[Count * Elements];
        for (var i = 0; i < made.Length; i++)
            made[i] = new float[16];
        // Keeps the arrays reachable up to here, so the allocations cannot be dropped as unused
        // work.
        GC.KeepAlive(made);
    }
}
