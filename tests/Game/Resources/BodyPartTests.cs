/*
 * Checks components that do one thing on a model: choosing a place to hit, turning a head,
 * swinging a ribbon, scaling effects, placing things and fading trails. Copy builds a template,
 * prepares it and returns an instance, so that a component is tested on a copy, as a model from a
 * bundle would be. The other tests put the component straight into the scene. They set its values,
 * step frames of .02 seconds through run, and compare positions, angles or particle settings with
 * numbers worked out by hand.
 */
namespace Vantoria.Game.Tests.Resources;

/// <summary>Small components on models: each does one thing by itself.</summary>
public sealed class BodyPartTests : IDisposable
{
    readonly HeadlessRun run = new();

    public void Dispose() => run.Dispose();

    static SceneObject Copy(Action<SceneObject> build)
    {
        var template = Author.Template("Model", build);
        template.Prepare();
        return Objects.Instantiate(template);
    }

    /// <summary>
    /// The kind of place decides first, then the distance along z, then the order in the list. In
    /// the last row both are normal, so 4 beats 5 and the second wins; in the third they are equal
    /// and the first stays. With A standing at x 90, that row would fail if depth counted.
    /// </summary>
    [Theory]
    [InlineData(PointType.NormalDamagePoint, 1, PointType.WeakDamagePoint, 5, 1)]    // a weak place comes first
    [InlineData(PointType.WeakDamagePoint, 5, PointType.NormalDamagePoint, 1, 0)]
    [InlineData(PointType.WeakDamagePoint, 5, PointType.WeakDamagePoint, 5, 0)]
    [InlineData(PointType.NormalDamagePoint, 5, PointType.NormalDamagePoint, 4, 1)]
    public void The_best_place_to_hit(PointType first, float z, PointType second, float z2, int best)
    {
        var body = Copy(o =>
        {
            o.With<QorAvatarBody>();
            // Depth does not count.
            o.Child("A").At(90, 0, z).With<QorAvatarWeakPoint>(point => (point.pointType, point.damagePartsTarget) = (first, PartsType.Parts1));
            var b = o.Child("B").At(0, 0, z2);
            b.With<SphereCollider>();
            b.With<QorAvatarWeakPoint>(point => (point.pointType, point.damagePartsTarget) = (second, PartsType.Parts2));
        }).Get<QorAvatarBody>()!;
        var points = body.GetWeakPointList()!;

        Assert.Equal(points[best], body.GetNearWeakPoint(Vector3.Zero));
        // A point can be found by its collider, and its object has been moved to the layer for
        // weak points.
        Assert.Equal((points[1], (int)Layer.WeakPoint), (body.GetWeakPoint(points[1].GetCollider()), points[1].Object.Layer));
        // A place of its own is no part of the body.
        Assert.Equal([null], body.myColliders);
        // Parts are switched off by their kind, so B is left whichever point was best before. With
        // none left the list is null, not empty.
        body.InactiveWeakPoint(PartsType.Parts1);
        Assert.Equal(points[1], body.GetNearWeakPoint(Vector3.Zero));
        body.InactiveWeakPoint(PartsType.Parts2);
        Assert.Null(body.GetWeakPointList());
    }

    [Theory]
    [InlineData(30, 45, 0, -30)]    // above
    [InlineData(30, 20, 0, -20)]
    [InlineData(-30, 45, 10, 10)]    // below, where it reaches less far
    public void A_head_follows_its_target_within_its_limits(float height, float limit, float lowLimit, float angle)
    {
        var head = run.Make<QorAvatarNodeDirection>(node =>
        {
            // A low limit of 0 leaves the upper limit in force both ways; in the last row the head
            // may turn 45 degrees up but 10 down.
            node.baseTransform = new SceneObject("Base").Transform;
            (node.limitAngle, node.useLimitLowAngle, node.limitLowAngle) = (limit, lowLimit > 0, lowLimit);
            (node.rotationSpeed, node.resetUpdate) = (100, true);
        });

        // The height over a z of 1 is the tangent of the wanted angle, so 30 degrees come out
        // exactly if the x of 7 is ignored. Looking up counts as negative.
        head.SetTarget(new(7, MathF.Tan(height * MathF.PI / 180), 1));
        run.Frames(2);
        // Two frames of .02 seconds at 100 degrees a second make 4 degrees.
        Assert.Equal(MathF.Sign(angle) * 4, head.nowAngle, .01f);
        run.Seconds(1);
        Assert.Equal(angle, head.nowAngle, .01f);
        Assert.Equal(MathF.Abs(angle), Maths.Angle(Quaternion.Identity, head.Transform.Rotation), .1f);
        head.ResetTarget();
        run.Seconds(1);
        Assert.Equal(0, head.nowAngle);
    }

    [Fact]
    public void A_ribbon_hangs_down_and_never_leaves_its_cone()
    {
        var top = new SceneObject("Top").Scaled(2, 2, 2);
        var end = top.Child("End").At(0, -1).Transform;
        top.Add<QorAvatarJoint>().target = end;

        for (var i = 0; i < 100; i++)
        {
            top.Transform.Position += new Vector3(0, 0, .3f);
            run.Frames(1);
            var way = end.Position - top.Transform.Position;
            // The end hangs 1 below a parent scaled by 2, so the ribbon is 2 long in the world and
            // must keep that length while it is dragged along.
            Assert.Equal(2, way.Length(), .001f);
            Assert.InRange(Maths.Angle(way, -Vector3.UnitY), 0, 60.1f);
        }
        // With time standing still a frame lasts 0 seconds; a division by it would turn the
        // position into infinity or NaN.
        Time.Scale = 0;
        run.Frames(3);
        Assert.True(float.IsFinite(end.Position.Y));
    }

    [Theory]
    [InlineData(false, 4, true)]
    [InlineData(true, 2, false)]
    public void An_effect_grows_with_its_model(bool inRealTime, float speed, bool isStartedAnew)
    {
        var model = Copy(o =>
        {
            o.With<QorAvatarParticleScaling>(scaling => scaling.realTimeScaling = inRealTime);
            o.Child("Sparks").With<ParticleSystem>(p => (p.StartSpeed, p.StartSize, p.GravityModifier, p.Rate) = (MinMax.Between(1, 3), 2, 1, 50));
        }).Scaled(1.25f, 1.25f, 1.25f);
        var sparks = model.GetBelow<ParticleSystem>()!;
        run.Seconds(1);
        // The scale of 1.25 that the model has at the start is the reference, so the effect still
        // has the values it was made with.
        Assert.Equal((3, 2, true), (sparks.StartSpeed.Max, sparks.StartSize.Max, sparks.Playing));
        var count = sparks.Count;

        // More than once: it must not add up.
        foreach (var scale in (ReadOnlySpan<float>)[5, 2.5f])
        {
            model.Scaled(scale, scale, scale);
            run.Frames(1);
        }
        // Going from 1.25 to 2.5 doubles size and gravity, 2 to 4 and 1 to 2. Had the step over 5
        // been kept, the factor would be 4 times 2. The speed doubles in real time but is four
        // times as high otherwise.
        Assert.Equal((speed, 3 * speed, 4f, 2f), (sparks.StartSpeed.Min, sparks.StartSpeed.Max, sparks.StartSize.Max, sparks.GravityModifier.Max));
        // Fewer particles than before mean that the effect was cleared and began again, which
        // happens just without real-time scaling.
        Assert.Equal(isStartedAnew, sparks.Count < count);
    }

    [Fact]
    public void Of_effects_for_several_sizes_the_fitting_one_plays()
    {
        var model = Copy(o =>
        {
            o.With<QorAvatarParticleScaling>(scaling => scaling.baseScale = 1);
            foreach (var name in (string[])["40", "20", "Large"])
                o.Child(name).With<ParticleSystem>();
        });

        // For the smallest there is none, so nothing changes.
        foreach (var (scale, shown) in (ReadOnlySpan<(float, string)>)[(.5f, "40"), (.25f, "20"), (1, "Large"), (.05f, "Large")])
        {
            model.Scaled(scale, scale, scale);
            run.Frames(1);
            // The cases build on each other: the last one expects Large because the step before it
            // chose Large. Single also shows that the other two effects are out of sight.
            var effect = Assert.Single(model.GetAllBelow<ParticleSystem>());
            Assert.Equal((shown, true), (effect.Name, effect.Playing));
        }
    }

    [Fact]
    public void A_thing_that_stands_beside_its_owner_only_rises_with_her()
    {
        var owner = new SceneObject("Owner").At(1, 2, 3);
        var thing = owner.Child("Thing").Add<QorAvatarNormalInstallationEquip>();
        (thing.OffsetPosition, thing.SetAngle) = (new(0, .5f, 1), new(0, 90, 0));

        thing.InitParam();
        owner.At(5, 7, 9).Turned(0, 40, 0);
        run.Frames(1);

        // Height follows the owner, 7 + .5, while x and z stay where InitParam put them, at 1 + 0
        // and 3 + 1. The angle stays 90 although the owner has turned by 40.
        Assert.True(Maths.Near(new(1, 7.5f, 4), thing.Transform.Position));
        Assert.Equal(90, thing.Transform.Euler.Y, .01f);
    }

    [Theory]
    [InlineData(-10, -5)]
    [InlineData(300, 100)]
    [InlineData(4, 4)]
    public void Depth_is_squeezed_behind_the_reference(float x, float shown)
    {
        var parent = new SceneObject("Parent").At(x, 2, 3);
        var squeezed = parent.Child("A").Add<QorXProjection>();
        squeezed.minusScaleX = .5f;
        var pinned = parent.Child("B").Add<QorColliderProjection>();
        pinned.offsetX = 8;
        run.Frames(2);

        // Behind zero the x is multiplied by minusScaleX, so -10 becomes -5, while 4 is kept and
        // 300 comes out as 100. The pinned one stands at x 8 wherever its parent is; y and z are
        // kept for both.
        Assert.Equal((new Vector3(shown, 2, 3), new Vector3(8, 2, 3)), (squeezed.Transform.Position, pinned.Transform.Position));
    }

    [Fact]
    public void Trails_fade_after_their_delay()
    {
        var (clear, dark, still) = (Trail<QorTrailFadeout>(true), Trail<QorTrailFadeoutAdd>(true), Trail<QorTrailFadeout>(false));

        run.Seconds(.3f);
        Assert.Equal(.8f, Color(clear).A);
        run.Seconds(.5f);
        // Half of the fade is over after .8 seconds: alpha has gone from .8 to .4. The other kind
        // darkens the colour instead, with red going from 1 to .5.
        Assert.Equal(.4f, Color(clear).A, .02f);
        Assert.Equal(.5f, Color(dark).R, .03f);
        run.Seconds(.6f);
        Assert.Equal((0, 0, .8f), (Color(clear).A, Color(dark).R, Color(still).A));
        // A finished trail switches its fader off.
        Assert.False(clear.Enabled);

        static Color Color(TrailFader trail) => trail.GetMaterial(0)!.Color;
        T Trail<T>(bool fades) where T : TrailFader => (T)Copy(o =>
        {
            o.With<LineRenderer>(line => line.SharedMaterial = new(Shader.Find("Effect/Blend")!) { Color = new(1, 1, 1, .8f) });
            // The flags go by material, and the line has one. With false its material is left
            // alone, which is why the third trail keeps .8.
            o.With<T>(trail => trail.targetMaterial = [fades]);
        }).Get<TrailFader>()!;
    }
}
