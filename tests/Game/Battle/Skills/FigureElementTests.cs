/*
 * Checks skill elements that alter the look of units, such as hiding, nearing, layers, fades, body
 * sparks and cut-in pictures. A test configures an element through run.Element, then drives
 * RunElement, StopElement and EndElement by hand, and reads the result from the owner's avatar or
 * from scene objects. Where time matters, run.Run.Frames or run.Run.Seconds moves it on between
 * the calls. xUnit builds a new instance per test case, so the run and its dressed owner are not
 * shared between cases.
 */
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle.Skills;

/// <summary>Elements that change how units look, and their reset at the end of the skill.</summary>
public sealed class FigureElementTests : IDisposable
{
    /// <summary>
    /// The spark template carries a Light so that the tests can find and count spawned effects with
    /// Objects.All&lt;Light&gt;().
    /// </summary>
    readonly SkillElementRun run = new(AvatarRun.Body("hero", "hand"), Author.Template("spark", o => o.With<Light>()));

    /// <summary>
    /// The owner needs a body before any test reads Model, which takes the avatar as non-null.
    /// </summary>
    public FigureElementTests() => run.Dress(run.Owner, "hero");

    QorAvatar Model => run.Owner.GetAvatar()!;

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_stage_is_cleared_for_one_and_fills_again(bool isCancelled)
    {
        var (friend, enemy, fallen) = (run.Unit(Layer.Player, z: -3), run.Unit(z: 5), run.Unit(Layer.Player, z: -5));
        foreach (var unit in new[] { friend, enemy, fallen })
            run.Dress(unit, "hero");
        // Hidden before the element runs, so that the end of the skill has a unit which it must
        // leave hidden.
        fallen.SetDisplay(false, true);
        var element = run.Element<QorSkillHideObjectElement>(hide => hide.m_WithoutMe = true);

        element.RunElement();
        Assert.Equal([false, true, true, true], Hidden());

        if (isCancelled)
            element.StopElement();
        // Runs after StopElement in the cancelled case too, so ending an element that was already
        // stopped must give the same picture.
        element.EndElement();
        Assert.Equal([false, false, false, true], Hidden());

        // A local function, so the layers are read anew at each call, in the order owner, friend,
        // enemy, fallen.
        bool[] Hidden() => [.. new[] { run.Owner, friend, enemy, fallen }.Select(unit => unit.GetAvatar()!.GetRendererLayer() == (int)Layer.NoneDraw)];
    }

    [Fact]
    public void A_unit_comes_nearer_to_the_camera_only_for_the_skill()
    {
        Model.Transform.LocalScale = new(0.5f);
        // At a model scale of 0.5 the offset 3 is seen as 3 / 0.5 = 6. The offset 30 would give 60
        // in the same way, but 40 is expected, so large offsets are limited.
        foreach (var (offset, seen) in new[] { (3f, 6f), (30, 40) })
        {
            var element = run.Element<QorSkillAvatarBodyOffsetElement>(near => near.offsetPos = new(offset, 0, 0));
            element.RunElement();
            Assert.Equal(seen, Model.modelOffsetX);
            element.StopElement();
            Assert.Equal(0, Model.modelOffsetX);
        }
    }

    [Fact]
    public void Another_layer_is_left_again_after_each_use()
    {
        // With rendererOnly false, the unit's object has to change its layer along with the
        // renderers, hence the pairs compared below.
        var element = run.Element<QorSkillChangeLayerElement>(layer => (layer.targetLayer, layer.rendererOnly, layer.revertLayerAtEnd) =
            (Layer.Mask, false, true));
        for (var use = 0; use < 2; use++)
        {
            element.RunElement();
            Assert.Equal(((int)Layer.Mask, (int)Layer.Mask), (run.Owner.Object.Layer, Model.GetRendererLayer()));
            element.EndElement();
            Assert.Equal(((int)Layer.Player, (int)Layer.Player), (run.Owner.Object.Layer, Model.GetRendererLayer()));
            // Takes the element through reuse: recycled, given its manager again, then set up. The
            // second round would fail if the layer to return to were lost or stale.
            element.Recycle();
            element.SetSkillManager(run.Owner.mySkillManager);
            element.SetupElement();
        }
    }

    [Fact]
    public void Models_of_a_skill_fade_in_and_out()
    {
        var model = new SceneObject("Model").With<MeshRenderer>();
        model.SharedMaterials = [new(Shader.Find("Toon/Figure Fade")!)];
        var element = run.Element<QorSkillModelAnimationElement2>(show => (show.modelRenderers, show.fadeInTime, show.stayTime, show.fadeOutTime) =
            ([model], 0.5f, 1, 0.5f));

        // Alpha is sampled every tenth frame, which is 0.2 seconds here. Frame 10 gives 0.2 / 0.5
        // = 0.4, frame 80 is 0.1 into the fade-out and gives 1 - 0.1 / 0.5 = 0.8, and frame 100
        // ends at 0.
        var seen = new List<float>();
        for (var frame = 0; frame <= 100; frame++)
        {
            // No skill drives this element, so the test raises its frame count itself before each
            // run.
            element.AddRunFrameCount();
            element.RunElement();
            if (frame % 10 == 0)
                seen.Add(MathF.Round(model.Material!.Color.A, 1));
            run.Run.Frames(1);
        }

        Assert.Equal([0, 0.4f, 0.8f, 1, 1, 1, 1, 1, 0.8f, 0.4f, 0], seen);
        element.EndElement();
        Assert.False(model.Enabled);
    }

    /// <summary>
    /// Height and width multiply: 12 by 3 needs three places in one column, 12 by 12 needs three
    /// times three.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 1)]
    [InlineData(12, 3, 3)]
    [InlineData(12, 12, 9)]
    public void A_large_body_needs_more_effects(float height, float width, int count)
    {
        var box = new SceneObject("Box").With<BoxCollider>(box => box.Size = new(1, height, width));
        box.Transform.AttachTo(Model.Transform);
        // The null entry stands for a missing collider, which the element has to pass over.
        Model.myColliders = [box, null];
        var element = run.Element<QorSkillParticleToAvatarBodyEement2>(sparks => sparks.particleName = "spark");

        element.RunElement();

        // Distinct places are counted, so sparks on the same spot count as one.
        var places = Objects.All<Light>().Select(spark => spark.Transform.Position).ToArray();
        Assert.Equal(count, places.Distinct().Count());
        Assert.All(places, place => Assert.True(box.Bounds.Contains(place)));
    }

    [Fact]
    public void Sparks_fly_where_a_beam_strikes_but_not_in_each_frame()
    {
        run.Unit(z: 8);
        run.Run.Frames(2);
        // Twelve frames of 0.02 seconds with an interval of 0.1 leave room for three sparks, at
        // about 0, 0.1 and 0.2 seconds.
        var element = run.Element<QorSkillRaycastParticleElement2>(beam => (beam.particleName, beam.runIntervalTime, beam.hitMask) =
            ("spark", 0.1f, 1 << (int)Layer.Enemy));

        for (var frame = 0; frame < 12; frame++)
        {
            element.RunElement();
            run.Run.Frames(1);
        }

        var sparks = Objects.All<Light>();
        Assert.Equal(3, sparks.Count());
        // The unit's centre is at 8, so 7 shows that the spark sits on the near surface where the
        // beam arrives.
        Assert.All(sparks, spark => Assert.Equal(7, spark.Transform.Position.Z, 0.01f));
    }

    [Fact]
    public void Pictures_wait_for_each_other_in_each_phase()
    {
        MeshRenderer[] planes = [ShowElementTests.Plane(), ShowElementTests.Plane()];
        var element = run.Element<QorSkillBattleCutInElement3>(cutIn =>
        {
            (cutIn.planeRenderer, cutIn.isEnabledHitStop) = (planes, true);
            // The first picture has finished moving after 0.1 seconds, but the second still fades
            // in until 0.3, which keeps both in START at 0.2.
            cutIn.dispPlaneOnInfo = [new() { planeAlphaTime = 0 }, new() { planeAlphaTime = 0.3f }];
            cutIn.dispPlaneInMoveInfo = [new() { planeMoveTime = 0.1f, planeEndPosition = new(0, 0, 1) }];
            cutIn.dispPlaneWaitMoveInfo = [new() { planeMoveTime = 0.5f, planeEndPosition = new(0, 0, 2) }];
            cutIn.dispPlaneOffInfo = [new() { planeAlphaTime = 0.1f, planeeEndAlpha = 0 }, new() { planeAlphaTime = 0.1f, planeeEndAlpha = 0 }];
        });

        element.RunElement();
        run.Run.Seconds(0.2f);
        Assert.Equal((QorSkillBattleCutInElementBase.MOVE_STATE.START, new Vector3(0, 0, 1)), (element.MoveState, planes[0].Transform.LocalPosition));
        run.Run.Seconds(0.2f);
        Assert.Equal(QorSkillBattleCutInElementBase.MOVE_STATE.WAIT, element.MoveState);
        // The waiting move would be over at about 0.3 + 0.5 = 0.8 seconds. The hit stop adds 0.5,
        // so at 0.9 the state is still WAIT, and at 1.6 the fade-out is done as well.
        run.Owner.mySkillManager!.StartHitStop(0.5f);
        run.Run.Seconds(0.5f);
        Assert.Equal(QorSkillBattleCutInElementBase.MOVE_STATE.WAIT, element.MoveState);
        run.Run.Seconds(0.7f);
        Assert.Equal((QorSkillBattleCutInElementBase.MOVE_STATE.END, false, false), (element.MoveState, planes[0].Enabled, planes[1].Enabled));
        Assert.Empty(Objects.All<QorSkillBattleCutInTarget>());
    }
}
