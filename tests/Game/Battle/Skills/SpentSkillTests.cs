/*
 * Checks that finished skills and effects are kept and used again instead of being made anew. Each
 * test builds its own SkillElementRun from templates, starts skills through units and lets enough
 * time pass for them to end. What is kept hangs below the skill pool manager, so counting or
 * comparing objects there shows whether something was reused.
 */
using Vantoria.Content.Skills;

namespace Vantoria.Game.Tests.Battle.Skills;

public class SpentSkillTests
{
    [Fact]
    public void A_blow_that_is_over_serves_again_with_the_strength_of_the_next_one()
    {
        // Two strokes, the second one so late that its time must be set back.
        var blow = Author.Template("twice", o =>
        {
            o.With<QorSkill2>(skill => skill.endTime = 0.5f);
            o.Child("Damage").With<QorSkillDamageElement2>(damage => (damage.runCount, damage.runIntervalTime) = (2, 0.3f));
        });
        using var run = new SkillElementRun(blow);
        // The second blow starts while the first is still running, so two skills have to be made.
        var (first, second) = (run.Unit(z: 3), run.Unit(z: 6));
        Strike(first, 10);
        Strike(second, 20);
        run.Run.Seconds(1);
        Assert.Equal(2, Known());

        // Two are there and a third one is needed; a running skill is not handed out again.
        for (var atk = 30; atk <= 50; atk += 10)
            Strike(first, atk);
        // This call hands the skill to the caller, who may keep the reference. It therefore does
        // not join the kept ones: the count stays at 3 and the skill is destroyed at its end.
        var held = second.mySkillManager!.ExecParallelAssetPoolSkill("twice", 60, AttributeType.Par)!;
        run.Run.Seconds(1);
        Assert.Equal(3, Known());
        // The three skills started together deal their first strokes as 30, 40, 50 and their
        // second ones 0.3 seconds later. An old strength or a missing second stroke would show
        // that a reused skill was not set back.
        Assert.Equal([10, 10, 30, 40, 50, 30, 40, 50], first.Blows.Select(hit => hit.Atk));
        Assert.Equal([(20, AttributeType.Goo), (20, AttributeType.Goo), (60, AttributeType.Par), (60, AttributeType.Par)],
            second.Blows.Select(hit => ((int)hit.Atk, hit.AtkAttribute)));
        Assert.True(held == null);

        void Strike(NotingUnit unit, float atk) => new HitSkillCall(unit.GetID(), unit.mySkillManager!, unit.Transform.Position, Quaternion.Identity,
            run.Owner.GetID(), run.Owner.GetID(), "twice", atk, AttributeType.Goo, PartsType.Body, false, 1, 0, 10000, false).Start();

        int Known() => QorSkillPoolManager.Instance.Transform.Count;
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(.5f)]
    public void The_blows_that_most_attacks_give_can_serve_again(float push)
    {
        var blow = CommonSkills.Blow("blow", "P_SE_Hit_Light_1", .1f, push);
        blow.Prepare();
        var skill = blow.Get<QorSkill2>()!;
        // A blow without elements could pass the next check without proving anything.
        Assert.NotEmpty(skill.skillElements);
        Assert.True(SpentSkills.CanServeAgain(skill));
    }

    [Fact]
    public void A_fall_and_its_effect_serve_whoever_falls_next()
    {
        var puff = Author.Template("puff", o =>
        {
            o.With<ParticleSystem>();
            o.With<QorParticleManager>(effect => effect.playTime = 0.2f);
        });
        var fall = Author.Template("fall", o =>
        {
            o.With<QorSkill2>(skill => (skill.endTime, skill.priority) = (0.5f, 10));
            o.Child("Effect").With<QorSkillParticleElement2>(effect => (effect.particleName, effect.playOnlyOnce) = ("puff", true));
            o.Child("Sound").With<QorSkillSoundElement3>();
        });
        using var run = new SkillElementRun(puff, fall);
        // The copies that are drawn once after loading are gone then.
        run.Run.Seconds(2);
        // Holds the skill and effect of the previous round. Units stand at 3, 6 and 9, so a reused
        // effect that was not moved would be found in the wrong place.
        var before = (Skill: default(QorSkill2), Effect: default(QorParticleManager));
        for (var z = 3; z <= 9; z += 3)
        {
            var unit = run.Unit(z: z);
            unit.mySkillManager!.StartLent("fall", true, new());
            run.Run.Seconds(0.1f);
            var now = (Skill: unit.mySkillManager.GetRunningSkill(), Effect: Assert.Single(QorSkillPoolManager.Instance.id2pm).Value);
            Assert.Equal(z, now.Effect.Transform.Position.Z, 2);
            Assert.True(now.Effect.Object.Active && now.Effect.particleSystems[0].Playing);
            // Compares references: the same two objects must serve again, not equal copies. The
            // first round has nothing to compare with.
            if (before.Skill != null)
                Assert.Equal(before, now);
            before = now;
            // One second outlasts both the skill's 0.5 and the effect's 0.2 seconds, so both are
            // free for the next unit.
            run.Run.Seconds(1);
            Assert.Null(unit.mySkillManager.GetRunningSkill());
            Assert.Empty(QorSkillPoolManager.Instance.id2pm);
        }
    }

    [Fact]
    public void Each_battle_finds_the_effects_of_its_attacks_ready()
    {
        var puff = Author.Template("puff", o =>
        {
            o.With<ParticleSystem>();
            o.With<QorParticleManager>(effect => effect.playTime = 0.2f);
        });
        var attack = Author.Template("attack", o =>
        {
            o.With<QorSkill2>();
            o.Child("Effect").With<QorSkillParticleElement2>(effect => effect.particleName = "puff");
        });
        using var run = new SkillElementRun(puff, attack);
        run.Run.Seconds(2);
        // The unit names just the attack; the effect has to be found through the attack's element.
        run.Unit(set: unit => unit.useAssetBundleNames = ["attack"]);
        for (var battle = 0; battle < 2; battle++)
        {
            run.Battle.StartRoutine(run.Battle.Spares.FillPools());
            run.Run.Frames(3);
            var ready = Assert.Single(Resting());
            // Removes the spare, so the second battle must fill the pool again rather than find
            // the old one.
            Objects.Destroy(ready.Object);
            run.Run.Frames(1);
        }

        // Resting effects are switched off, so inactive objects have to be included in the search.
        static QorParticleManager[] Resting() => QorSkillPoolManager.Instance.Object.GetAllBelow<QorParticleManager>(inactive: true);
    }
}
