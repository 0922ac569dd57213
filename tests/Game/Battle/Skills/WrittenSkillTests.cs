/*
 * Casts one content skill by name through a unit's skill manager and checks its hits, its
 * particles and what the pools hold afterwards.
 */
using Vantoria.Content.Skills;

namespace Vantoria.Game.Tests.Battle.Skills;

/// <summary>Skills of the game's content, played against a target.</summary>
public sealed class WrittenSkillTests
{
    [Fact]
    public void A_star_shower_strikes_who_is_near_and_leaves_nothing_behind()
    {
        using var run = new SkillRun();
        run.Pack(StarShower.Name, StarShower.Assets());
        var (unit, near, far) = (run.Unit(), run.Unit(Layer.Enemy), run.Unit(Layer.Enemy));
        near.Object.At(0, 0, 3).With<SphereCollider>();
        far.Object.At(0, 0, 9).With<SphereCollider>();
        run.Run.Frames(2);

        // The level 100 cast is made only after both colliders have existed for two frames.
        var skill = unit.Skills.ExecMainAssetPoolSkill(StarShower.Name, 100, AttributeType.Goo);
        Assert.NotNull(skill);
        run.Run.Seconds(1);
        Assert.NotEmpty(run.Pool.GetParticleManagers("Stars"));
        run.Run.Seconds(4);

        // The list demands exactly three hits of 40 at z 3, while the unit at z 9 must hear none.
        Assert.Equal(["struck for 40", "struck for 40", "struck for 40"], near.Heard.Where(told => told.StartsWith("struck")));
        Assert.DoesNotContain("struck for 40", far.Heard);
        Assert.Equal((0, 0), (run.Pool.id2skill.Count, run.Pool.id2pm.Count));
        Assert.False(unit.Skills.CheckSkillRun());
    }
}
