/*
 * Follows effects through their life: playing, fading, going away or resting for another use, and
 * standing still during stops. Effect builds a small template around the wanted kind of manager
 * and makes one copy of it, and the pool of the shared SkillRun starts and ends the stops. Time
 * moves only when a test asks for frames or seconds, so exact frame counts are part of what is
 * checked. GetMode gives 0 while an effect plays and 1 while it fades.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class EffectLifeTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of this class for each test, so no effect or stop is
    /// carried over to the next one.
    /// </summary>
    readonly SkillRun run = new();

    public void Dispose() => run.Dispose();

    static T Effect<T>(Action<T> set, Action<SceneObject>? build = null, Transform? parent = null) where T : QorParticleManager
    {
        var template = Author.Template("Effect", o =>
        {
            o.With(set);
            // Smoke lies below Sparks, not beside it, so a manager has to look deeper than its own
            // children. Sparks is the first entry of particleSystems.
            o.Child("Sparks").With<ParticleSystem>(sparks => sparks.Rate = 100).Object.Child("Smoke").With<ParticleSystem>();
            build?.Invoke(o);
        });
        template.Prepare();
        return Objects.Instantiate(template, parent)!.Get<T>()!;
    }

    [Theory]
    [InlineData(1, .5f, 13)]
    [InlineData(1, 0, 8)]
    [InlineData(0, .5f, 100)]
    public void An_effect_plays_fades_and_goes(float play, float fade, int frames)
    {
        // One second of play ends at frame 8, and a fade of half a second adds 5 more, which makes
        // 13. A play time of 0 means without end; its 100 only has to be above the limit of 50.
        var effect = Effect<QorParticleManager>(effect => (effect.playTime, effect.fadeOutTime) = (play, fade));
        // Stops one frame before the end, when the effect must still be known to the pool. The
        // next frame decides.
        run.Run.Frames(Math.Min(frames, 50) - 1);
        Assert.Equal((true, fade > 0 && play > 0 ? 1 : 0), (run.Pool.GetParticleManager(effect.GetID()) != null, effect.GetMode()));
        run.Run.Frames(1);
        // The variable still refers to the effect. Comparing it with null tells whether it was
        // destroyed.
        Assert.Equal(frames < 50, effect == null);
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void An_effect_that_is_told_to_end_does_so_as_soon_as_time_goes_on()
    {
        var effect = Effect<QorParticleManager>(effect => effect.fadeOutTime = .5f);
        run.Run.Frames(1);
        // The wish to fade comes while all time stands still. Ten frames later the effect is still
        // in mode 0 and paused, so the fade has not begun.
        run.Pool.StartAllTimeStop();
        effect.SetTimeStop(1);
        effect.RunFadeOut();
        run.Run.Frames(10);
        Assert.Equal((0, true), (effect.GetMode(), effect.particleSystems[0].Paused));
        run.Pool.EndAllTimeStop();
        // The fade starts when the stop ends, without being asked again. Asking once more after
        // two frames does not start it over: the effect is gone after 2 + 2 + 1 = 5 frames, as
        // long as a fade of half a second takes above.
        run.Run.Frames(2);
        effect.RunFadeOut();
        run.Run.Frames(2);
        Assert.Equal((1, false), (effect.GetMode(), effect.particleSystems[0].Paused));
        run.Run.Frames(1);
        Assert.True(effect == null);
    }

    [Fact]
    public void An_effect_that_has_rested_is_as_new()
    {
        var effect = Effect<QorParticleManager>(effect => (effect.playTime, effect.fadeOutTime) = (.5f, .25f));
        var place = new Queue<QorParticleManager>();
        // With a place to rest, the effect is not destroyed at its end but switched off, emptied
        // of particles and put into the queue.
        effect.RestIn(place);
        run.Run.Frames(2);
        effect.RunFadeOut();
        run.Run.Seconds(1);
        Assert.Equal((1, false, 0), (place.Count, effect.Object.Active, effect.particleSystems[0].Count));

        // Whoever shows it again takes it out of the queue first. A quarter of a second later it
        // must be playing, since its play time of half a second starts anew and the earlier early
        // end is forgotten.
        place.Dequeue().ShowAgain(new(0, 2, 0));
        run.Run.Seconds(.25f);
        Assert.Equal((0, true, new Vector3(0, 2, 0)), (effect.GetMode(), effect.particleSystems[0].Count > 0, effect.Transform.Position));
        Assert.NotNull(run.Pool.GetParticleManager(effect.GetID()));
        run.Run.Seconds(1);
        // The place to rest is remembered, so it returns there without a second RestIn.
        Assert.Single(place);
    }

    [Fact]
    public void What_falls_in_an_effect_falls_each_time_that_it_is_shown()
    {
        // The thing falls from 4 to 0 within half a second and then stays at 0. An effect shown
        // again without rewinding its clip would begin at the bottom.
        var template = Author.Template("Effect", o => o.Child("Thing").With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = "falls",
            Length = .5f,
            Wrap = WrapMode.ClampForever,
            Tracks = [new() { Target = "position", Curves = [Curve.Constant(0), Curve.Line(0, 4, .5f, 0), Curve.Constant(0)] }],
        }]));
        template.Prepare();
        var kept = new SceneObject("Battle").Add<KeptEffects>();
        for (var time = 0; time < 2; time++)
        {
            var thing = kept.Show(template, default, Quaternion.Identity, 1, 1).Transform.Find("Thing")!;
            // One frame in, the thing must still be in the upper half. In the second round this
            // fails if the clip was not started over.
            run.Run.Frames(1);
            Assert.InRange(thing.Position.Y, 2, 4);
            run.Run.Seconds(.5f);
            Assert.Equal(0, thing.Position.Y, .01f);
            // Lets the effect finish and go back, so that the next round can show it again.
            run.Run.Seconds(.5f);
        }
    }

    [Fact]
    public void Stops_of_an_effect_lie_within_each_other()
    {
        var effect = Effect<QorParticleManager>(_ => { });
        // With timeStopRunning this one goes on during stops, so the second value of Halted stays
        // false throughout.
        var stubborn = Effect<QorParticleManager>(effect => effect.timeStopRunning = true);
        run.Run.Frames(1);
        (bool, bool) Halted() => (effect.particleSystems.All(system => system.Paused), stubborn.particleSystems.Any(system => system.Paused));

        // The later hit stop counts, even though it is shorter: the effect runs again after two
        // frames and not after a whole second.
        run.Pool.AllHitStop(1);
        run.Pool.AllHitStop(.25f);
        run.Run.Frames(1);
        Assert.Equal((true, false), Halted());
        run.Run.Frames(1);
        Assert.Equal((false, false), Halted());

        // The hit stop lies within the time stop. Five frames are more than its quarter of a
        // second, yet the effect stays halted because the outer stop still holds.
        run.Pool.StartAllTimeStop();
        run.Pool.AllHitStop(.25f);
        run.Run.Frames(5);
        Assert.Equal((true, false), Halted());
        // Ending the time stop does not free the effect at once. The hit stop within it is given
        // up only when the next frame runs.
        run.Pool.EndAllTimeStop();
        Assert.Equal((true, false), Halted());
        run.Run.Frames(1);
        Assert.Equal((false, false), Halted());
        Assert.True(effect.particleSystems[0].Playing);
    }

    [Fact]
    public void Each_kind_of_effect_stands_still_in_its_way()
    {
        static void Model(SceneObject o)
        {
            // Gives an effect a model that turns, a surface that scrolls and particles at half
            // speed, so that the ways of standing still can be told apart.
            var clip = new Clip { Name = "turn", Length = 1, Wrap = WrapMode.Loop };
            o.Child("Model").With<ClipPlayer>(player => (player.Clips, player.Default) = ([clip], clip));
            o.Child("Sky").With<MeshRenderer>(sky => sky.SharedMaterials = [new(Shader.Find("Toon/Figure")!)]).Object.With<QorUVScroll>();
            o.Child("Slow").With<ParticleSystem>(slow => slow.SimulationSpeed = .5f);
        }
        var count = Effect<QorParticleManagerCountDown>(_ => { }, Model);
        var full = Effect<QorParticleManagerEx>(_ => { }, Model);
        var model = Effect<QorParticleModelManager>(_ => { }, Model);
        run.Run.Frames(1);

        foreach (var stopped in (bool[])[true, false])
        {
            if (stopped)
                run.Pool.StartAllTimeStop();
            else
                run.Pool.EndAllTimeStop();
            // No frame lies between the call and the check, so a stop has to work at once. This
            // kind sets the speed of Sparks and Smoke to 0 and back to 1, while Slow keeps its .5
            // in both cases.
            Assert.Equal([stopped ? 0 : 1, stopped ? 0 : 1, .5f], count.particleSystems.Select(system => system.SimulationSpeed));
            // This kind pauses particles and scrolling and also takes the speed from its
            // animations.
            Assert.Equal((stopped, stopped, !stopped),
                (full.particleSystems[0].Paused, full.uvScrolls[0].pause, full.animations[0].States[0].Speed == 1));
            // Here only the animation is halted, and the particles go on.
            Assert.Equal((false, !stopped), (model.particleSystems[0].Paused, model.myAnimations[0].States[0].Speed == 1));
        }
    }

    [Fact]
    public void An_effect_follows_the_node_under_which_it_was_made()
    {
        var hand = new SceneObject("Hand").Transform;
        var effect = Effect<QorParticleManager>(effect => (effect.autoLinkMode, effect.autoLinkOffset) =
            (QorParticleManager.AutoLinkMode.ParentNode, new(0, 1, 0)),
            parent: hand);
        // The effect is moved below the pool as soon as it is made. It follows the hand by tracing
        // it and not as its child.
        Assert.Equal(run.Pool.Transform, effect.Transform.Parent);
        hand.Position = new(0, 0, 3);
        // The place is taken over when a frame runs: the hand at depth 3 plus the offset of 1
        // upwards gives (0, 1, 3).
        run.Run.Frames(1);
        Assert.Equal(new(0, 1, 3), effect.Transform.Position);
        // Once unlinked, the effect stays where it was last, although the hand goes back.
        effect.UnlinkTracer();
        hand.Position = default;
        run.Run.Frames(1);
        Assert.Equal(new(0, 1, 3), effect.Transform.Position);
    }

    [Fact]
    public void Colours_fade_in_the_second_half()
    {
        var effect = Effect<QorParticleManager>(effect => (effect.playTime, effect.fadeOutTime) = (.25f, 2), o =>
        {
            o.With<QorParticleFadeOutController>();
            o.Child("Glow").With<MeshRenderer>(glow => glow.SharedMaterials = [new(Shader.Find("Effect/Add")!)]);
        });
        var glow = effect.GetBelow<MeshRenderer>()!;
        run.Run.Until(() => effect.GetMode() == 1);
        // The seconds add up to 1, 1.5 and 1.875 of a fade that takes 2. Alpha stays at .5 through
        // the first second and then falls evenly: half of the second one is left at 1.5, which
        // gives .25, and an eighth at 1.875, which gives .0625.
        foreach (var (seconds, alpha) in (ReadOnlySpan<(float, float)>)[(1, .5f), (.5f, .25f), (.375f, .0625f)])
        {
            run.Run.Seconds(seconds);
            Assert.Equal(alpha, glow.Material!.GetColor("_TintColor").A, .07f);
        }
    }
}
