/*
 * Checks how particle elements of a skill create, place, scale, follow and end their effects, and
 * how helper components on the effects adapt to size, layer and facing. Most tests build a skill
 * from element setters with Start, let frames pass, and then read the effects from run.Pool.id2pm,
 * often through the Effects summary. The later tests need no skill: they prepare and instantiate a
 * template or build a scene object, run frames and inspect the particle systems or the material.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class ParticleElementTests : IDisposable
{
    /// <summary>
    /// All four templates share a fadeOutTime of 5, long enough for fading effects to remain in the
    /// pool while a test looks. With fitsOwner, Large adapts to the unit, and glow points to the
    /// child that must stay at the unit.
    /// </summary>
    readonly SkillRun run = new([.. ((string[])["Small", "Middle", "Large", "Middle2"]).Select(name => Author.Template(name, o =>
    {
        var sparks = o.Child("Sparks").With<ParticleSystem>();
        o.With<QorParticleManager>(effect => (effect.fadeOutTime, effect.fitsOwner, effect.glow) = (5, name == "Large", sparks.Transform));
    }))]);

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Lists the pool's effects by name in its order. A mode other than 0 adds "!", which the tests
    /// expect once an effect has been told to end.
    /// </summary>
    string Effects => string.Join(' ', run.Pool.id2pm.Values.Select(effect => effect.Name.Replace("(Clone)", "") + (effect.mode == 0 ? "" : "!")));

    /// <summary>
    /// Starts a parallel skill in which each action sets up its own child object, in the order
    /// given. One test relies on that order to find the first element.
    /// </summary>
    QorSkill2 Start(StandingUnit unit, params Action<SceneObject>[] elements) =>
        unit.Skills.ExecParallelSkill(SkillRun.Skill<QorSkill2>("Skill", skill => skill.endTime = -1, elements))!.Get<QorSkill2>()!;

    /// <summary>
    /// Wraps a typed setter as an action on a scene object, so that Start can take elements of
    /// different types in one list.
    /// </summary>
    static Action<SceneObject> Element<T>(Action<T> set) where T : QorSkillBaseElement2 => o => o.With(set);

    [Theory]
    [InlineData(false, "Small Small Small")]
    [InlineData(true, "Small")]
    public void An_element_makes_an_effect_in_each_of_its_frames_or_one_for_good(bool onlyOnce, string expected)
    {
        // keepTime is so short that five frames give three effects, while playOnlyOnce leaves it
        // at a single one.
        var skill = Start(run.Unit(), Element<QorSkillParticleElement2>(element =>
            (element.particleName, element.keepTime, element.playOnlyOnce, element.particleFadeoutAtTheDestroy) = ("Small", .125f, onlyOnce, true)));
        run.Run.Frames(5);
        Assert.Equal(expected, Effects);
        // The skill is destroyed, not ended, so the fade-out has to begin on destruction too. The
        // same number of effects must remain, now all marked.
        Objects.Destroy(skill.Object);
        run.Run.Frames(2);
        Assert.Equal(expected.Replace("Small", "Small!"), Effects);
    }

    [Theory]
    [InlineData("OnceDisp")]
    [InlineData("SetRecovery")]
    public void Effects_are_neither_made_unseen_nor_made_again(string message)
    {
        // The message is sent before the first frame, so all four kinds of element have heard it
        // by the time they would make their effect.
        Start(run.Unit(), Element<QorSkillParticleElement2>(element => element.particleName = "Small"),
            Element<QorSkillExParticleElement2>(element => element.particleName = "Small"),
            Element<QorSkillHitStopParticleElement2>(element => element.particleName = "Small"),
            Element<QorRandomSkillParticleElement>(element => element.particleNameList = ["Small"])).Object.Send(message);
        run.Run.Frames(2);
        Assert.Equal("", Effects);
    }

    /// <summary>
    /// The limits are compared with the size 1. With .5 and 2 one limit is passed, giving the
    /// second name; a limit of exactly 1 is not passed, giving the first. Four passed limits stop
    /// at the last of three names, and an empty name list makes no effect.
    /// </summary>
    [Theory]
    [InlineData(new[] { .5f, 2 }, 3, "Middle")]    // the unit without a model has the size 1
    [InlineData(new[] { 1f, 2 }, 3, "Small")]
    [InlineData(new[] { .1f, .2f, .3f, .4f }, 3, "Large")]
    [InlineData(new[] { .5f }, 0, "")]
    public void The_size_of_the_unit_chooses_the_effect(float[] sizes, int count, string expected)
    {
        Start(run.Unit(),
            Element<QorSkillParticleElement3>(element => (element.particleSelectMode, element.customModelSizes, element.exParticleNames) =
                (QorSkillParticleElement3.ParticleSelectMode.ModelSizeSML, sizes, ((string[])["Small", "Middle", "Large"])[..count])));
        run.Run.Frames(2);
        Assert.Equal(expected, Effects);
    }

    [Fact]
    public void An_effect_has_its_place_and_size_from_its_owner()
    {
        var unit = run.Unit();
        // Turned half round, the unit sends the offset (1, 2, 3) to (1, 2, -3): z follows the unit
        // while x keeps its sign. The skill scale of 2 enlarges the effect but not its offset.
        unit.Transform.LocalEuler = new(0, 180, 0);
        unit.Skills.SetSkillScale(2);
        Start(unit,
            Element<QorSkillParticleElement3>(element => (element.particleName, element.offsetPosition, element.offsetYZSpace, element.scaleMode) =
                ("Small", new(1, 2, 3), QorSkillParticleElement3.OffsetYZSpace.Local, QorSkillParticleElement3.ScaleMode.SkillScale)));
        run.Run.Frames(2);
        var effect = run.Pool.id2pm.Values.Single();
        Assert.True(Maths.Near(new(1, 2, -3), effect.Transform.Position));
        Assert.Equal(new(2), effect.Transform.LocalScale);
    }

    /// <summary>
    /// Large takes the unit's scale and not the skill's, as 2.5 against 1.5 shows, and comes
    /// forward along x by 4 * (size - 1): 2.5 gives 6, 2 gives 4, 3 gives 8. A head at 6 gives the
    /// size 3 to a unit of scale 1. Small keeps its size and place, whatever the two scales are.
    /// </summary>
    [Theory]
    [InlineData("Large", 1, 1, 1, 1, 0)]
    [InlineData("Large", 2.5f, 1.5f, 2.5f, 2.5f, 6)]    // a companion after sweets
    [InlineData("Large", 2, 2, 2, 2, 4)]    // a boss
    [InlineData("Large", 1, 1, 3, 1.8f, 8, 6)]    // a taller one
    [InlineData("Small", 2, 2, 1, 2, 0)]
    public void What_surrounds_a_unit_is_as_large_and_not_hidden_by_it(string name, float unitSize, float skillSize, float size, float height, float before,
        float head = 0)
    {
        var unit = run.Unit();
        unit.Height = head;
        unit.Transform.LocalScale = new(unitSize);
        unit.Skills.SetSkillScale(skillSize);
        // The local height of 1 is scaled with the unit, so a scale of 2.5 puts the effect at 2.5.
        Start(unit, Element<QorSkillParticleElement2>(element => (element.particleName, element.Transform.LocalPosition) = (name, new(0, 1, 0))));
        run.Run.Frames(2);
        var effect = run.Pool.id2pm.Values.Single();
        Assert.Equal(new(size), effect.Transform.LocalScale);
        Assert.True(Maths.Near(new(before, height, 0), effect.Transform.Position));
        // The effect itself is shifted along x, but its glow has to stay at x 0, where the unit
        // is.
        Assert.True(Maths.Near(new(0, height, 0), effect.glow!.Position));
    }

    /// <summary>
    /// A sign sits 1.05 above the unit's Height: 2 gives 3.05 and 5 gives 6.05. With a Height of 0
    /// the element's own local height of 1.7 counts instead.
    /// </summary>
    [Theory]
    [InlineData(2, 3.05f)]
    [InlineData(5, 6.05f)]
    [InlineData(0, 1.7f)]    // a thing without a head
    public void A_sign_is_above_the_name_of_its_unit(float height, float place)
    {
        var unit = run.Unit();
        unit.Height = height;
        Start(unit, Element<KeptEffectElement>(element =>
            (element.particleName, element.seconds, element.overHead, element.Transform.LocalPosition) = ("Small", 1, true, new(0, 1.7f, 0))));
        run.Run.Frames(2);
        Assert.Equal(place, run.Pool.id2pm.Values.Single().Transform.Position.Y, .001f);
    }

    [Fact]
    public void A_lasting_sign_stays_with_its_unit_and_ends_with_the_effect()
    {
        var unit = run.Unit();
        unit.Height = 2;
        var skill = Start(unit, Element<KeptEffectElement>(element =>
            (element.particleName, element.seconds, element.overHead, element.particleFadeoutAtTheDestroy) = ("Small", 5, true, true)));
        run.Run.Frames(2);
        var sign = run.Pool.id2pm.Values.Single();
        var place = sign.Transform.Position;
        unit.Transform.Position += new Vector3(0, 0, 3);
        run.Run.Frames(2);
        Assert.Equal(place + new Vector3(0, 0, 3), sign.Transform.Position);
        // No frame passes before the check, and the 5 seconds are far from over, so ending the
        // skill must switch the sign off at once, without a fade.
        skill.EndSkill();
        Assert.False(sign.Object.Active);
    }

    /// <summary>
    /// The element for Middle traces its unit, the one for Middle2 obeys hit stops, and Large is
    /// left alone as the control.
    /// </summary>
    [Fact]
    public void Effects_follow_until_they_are_let_go_and_end_by_their_names()
    {
        var unit = run.Unit();
        Start(unit, Element<QorSkillParticleElement2>(element => (element.particleName, element.linkMode) = ("Middle", LinkMode.RootTrace)),
            Element<QorSkillHitStopParticleElement2>(element => element.particleName = "Middle2"),
            Element<QorSkillParticleElement2>(element => element.particleName = "Large"),
            o => o.With<QorSkillParticleUnlinkElement>(element =>
                (element.runTime, element.targetParticleElement) = (.5f, o.Transform.Parent![0].Object.Get<QorSkillParticleElement2>())),
            Element<QorSkillParticleStopElement>(element => (element.runTime, element.particleName) = (1, "Mid")));
        run.Run.Frames(1);
        var (followed, halted) = (run.Pool.id2pm.Values.First(), run.Pool.id2pm.Values.ElementAt(1));
        unit.Skills.StartHitStop(.25f);
        unit.Transform.Position = new(0, 3, 0);
        run.Run.Frames(1);
        // During the hit stop the followed effect still moves with its unit and is not frozen; the
        // other one is.
        Assert.Equal((new Vector3(0, 3, 0), false, true), (followed.Transform.Position, followed.IsHitStop(), halted.IsHitStop()));

        run.Run.Frames(5);
        // By now the link is cut, as runTime .5 has passed. The unit returns to the origin and the
        // effect must stay at height 3.
        unit.Transform.Position = default;
        run.Run.Frames(1);
        Assert.Equal((new Vector3(0, 3, 0), false), (followed.Transform.Position, halted.IsHitStop()));
        run.Run.Frames(6);
        Assert.Equal("Middle! Middle2! Large", Effects);
    }

    [Fact]
    public void Particles_are_hidden_with_their_model()
    {
        var avatar = run.Run.Make<QorAvatar>();
        var sparks = Author.Template("Sparks", o =>
        {
            o.With<QorSkillParticleScaling>();
            o.Child("Spark").With<ParticleSystem>();
        });
        sparks.Prepare();
        var shown = Objects.Instantiate(sparks)!;
        // The null entry must not keep the other targets from being handled.
        var follower = run.Run.Make<QorSkillAdjustParticleLayerToAvatar>(follower => follower.targetObject = [shown, null]);
        follower.SetTargetAvatar(avatar);
        avatar.SetRendererLayer((int)Layer.NoneDraw);
        // The layer is carried over during a frame, not by the call that changes the avatar, and
        // it must reach the particle system in the child.
        run.Run.Frames(1);
        Assert.Equal((int)Layer.NoneDraw, shown.GetBelow<ParticleSystem>()!.Object.Layer);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(180, -1)]    // its shader turns the picture round again
    public void A_flat_effect_knows_which_way_it_faces(float degrees, float direction)
    {
        // The board is turned before its first frame, and the direction is read from the
        // renderer's own material afterwards: 1 unturned, -1 at 180 degrees.
        var board = new SceneObject("Board").Turned(0, degrees, 0);
        board.With<MeshRenderer>(renderer => renderer.SharedMaterial = new(Shader.Find("Effect/Facing")!));
        board.With<QorParticleBillboardDirection>();
        run.Run.Frames(1);
        Assert.Equal(direction, board.Get<MeshRenderer>()!.Material!.GetFloat("_Direction"));
    }

    [Theory]
    [InlineData(1.25f, "Full", 1)]
    [InlineData(.5f, "40", 1)]
    public void An_effect_has_the_size_of_what_it_follows(float size, string shown, float speed)
    {
        var template = Author.Template("Effect", o =>
        {
            o.With<QorObjectTracer2>();
            o.With<QorSkillParticleScaling>();
            foreach (var name in (string[])["Full", "40"])
                o.Child(name).With<ParticleSystem>(sparks => sparks.StartSpeed = 1);
        });
        template.Prepare();
        var effect = Objects.Instantiate(template)!;
        run.Run.Frames(1);
        // Both variants are there until a target is set. The choice depends on the target's size,
        // so it can't be made earlier.
        Assert.Equal(2, effect.GetAllBelow<ParticleSystem>().Length);

        // A target of size 1.25 keeps Full and one of .5 keeps the variant named 40. The other is
        // no longer found, and the start speed remains 1.
        effect.Get<QorObjectTracer2>()!.SetTraceTarget(new SceneObject("Unit").Scaled(size, size, size).Transform, null, true, false, 0, false);
        run.Run.Frames(1);
        var sparks = Assert.Single(effect.GetAllBelow<ParticleSystem>());
        Assert.Equal((shown, true, speed), (sparks.Name, sparks.Playing, sparks.StartSpeed.Max));
    }

    /// <summary>
    /// The effect is enlarged to 3. Without realTimeScaling that falls into the range from 1 to
    /// 100, so Large plays at its own speed of 2. With it the part for 0 to 1 plays, and its speed
    /// becomes 2 * 3 = 6.
    /// </summary>
    [Theory]
    [InlineData(true, "Small", 6)]
    [InlineData(false, "Large", 2)]
    public void An_effect_can_have_parts_for_its_own_size(bool isRescaled, string played, float speed)
    {
        var template = Author.Template("Effect", o =>
        {
            var groups = ((string, Vector2)[])[("Small", new(0, 1)), ("Large", new(1, 100))];
            o.With<QorParticleAutoScaling>(scaling => (scaling.realTimeScaling, scaling.particleGroup) = (isRescaled, [.. groups.Select(group =>
                new QorParticleAutoScaling.ParticleGroup
                {
                    targetNode = o.Child(group.Item1).With<ParticleSystem>(sparks => sparks.StartSpeed = 2).Object,
                    scaleRange = group.Item2,
                })]));
        });
        template.Prepare();
        // Scaled after instantiation but before the first frame, so the component meets the size 3
        // when it first runs.
        var effect = Objects.Instantiate(template)!.Scaled(3, 3, 3);
        run.Run.Frames(2);
        var sparks = Assert.Single(effect.GetAllBelow<ParticleSystem>(), sparks => sparks.Playing);
        Assert.Equal((played, speed), (sparks.Name, sparks.StartSpeed.Max));
    }
}
