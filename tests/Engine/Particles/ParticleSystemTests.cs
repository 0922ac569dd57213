/*
 * Drives particle systems through a headless run with a fixed frame time and checks their particle
 * counts and play states. A system plays on until its last particles are gone, can be paused or
 * frozen in between, and passes commands on to systems below it. Further tests cover copying from
 * a template and memory use.
 */
namespace Vantoria.Engine.Tests.Particles;

public class ParticleSystemTests
{
    /// <summary>
    /// At 0.1 s a frame, Frames(3) is 0.3 s and a second is ten frames, which is what the counts
    /// below are worked out from.
    /// </summary>
    static HeadlessRun Tenths() => new(new() { FrameTime = 0.1f });

    [Fact]
    public void A_burst_lives_out_its_time_and_stands_still_in_a_pause()
    {
        using var run = Tenths();
        var burst = run.Make<ParticleSystem>(s =>
        {
            (s.Duration, s.Loop, s.Rate) = (0.2f, false, 0);
            s.StartLifetime = MinMax.Between(0.1f, 0.5f);
            s.Bursts = [new() { Min = 8, Max = 8 }];
        });

        // The duration of 0.2 s is over by now, but the system still plays because it has
        // particles. Count is expected to stay at 8 although the lifetimes differ, and to be 0
        // once the longest, 0.5 s, has passed.
        run.Frames(3);
        Assert.Equal((8, true, false), (burst.Count, burst.Playing, burst.Stopped));

        burst.Pause();
        // Two seconds, four times the longest lifetime, so particles that aged during the pause
        // would be gone.
        run.Frames(20);
        Assert.Equal((8, false, true, false), (burst.Count, burst.Playing, burst.Paused, burst.Stopped));

        burst.Play();
        run.Frames(1);
        Assert.Equal(8, burst.Count);
        run.Frames(2);
        Assert.Equal((0, true, false), (burst.Count, burst.Stopped, burst.Alive()));

        // Play on a system that has ended starts it from the beginning, so the burst comes again.
        burst.Play();
        run.Frames(1);
        Assert.Equal(8, burst.Count);
    }

    [Fact]
    public void A_stopped_loop_fades_out_even_when_it_is_frozen_meanwhile()
    {
        using var run = Tenths();
        var aura = run.Make<ParticleSystem>(s => (s.Rate, s.StartLifetime) = (10, 1));
        run.Seconds(3);
        // Ten a second, each living one second, make about ten; the margin is for those born or
        // dying at the edge of a frame.
        Assert.InRange(aura.Count, 9, 11);

        aura.EmissionOn = false;
        aura.Stop();
        run.Frames(5);
        var left = aura.Count;
        // After half a second without new ones, about half of the ten are left.
        Assert.InRange(left, 4, 6);
        aura.Pause();
        run.Frames(5);
        aura.Play();
        Assert.Equal(left, aura.Count);
        run.Seconds(1);
        Assert.Equal(0, aura.Count);

        aura.Stop(children: false, clear: true);
        Assert.True(aura.Stopped);
    }

    [Fact]
    public void Simulation_speed_0_freezes_but_does_not_end()
    {
        using var run = Tenths();
        var spark = run.Make<ParticleSystem>(s => (s.Duration, s.Loop, s.StartLifetime, s.Rate) = (0.5f, false, 0.5f, 10));
        run.Frames(3);
        var count = spark.Count;
        spark.SimulationSpeed = 0;
        // Far longer than duration and lifetime together, so the system goes on playing only
        // because its own time stands still.
        run.Seconds(5);
        Assert.Equal((count, true), (spark.Count, spark.Playing));
        spark.SimulationSpeed = 1;
        // At most 0.2 s of emission and 0.5 s of life remain, so one second is enough to end it.
        run.Seconds(1);
        Assert.True(spark.Stopped);
    }

    [Fact]
    public void Commands_reach_the_systems_below_unless_told_otherwise()
    {
        using var run = Tenths();
        ParticleSystem child = null!;
        var parent = run.Make<ParticleSystem>(s =>
        {
            // Neither may start by itself, or the commands below would prove nothing.
            s.PlayAtStart = false;
            child = s.Object.Child("Sparks").With<ParticleSystem>(c => c.PlayAtStart = false);
        });
        parent.Play(children: false);
        Assert.Equal((true, false), (parent.Playing, child.Playing));
        parent.Play();
        Assert.True(child.Playing);
        parent.Object.SetActive(false);
        Assert.Equal((true, true), (parent.Stopped, child.Stopped));
    }

    [Fact]
    public void The_renderer_comes_with_the_system_once()
    {
        using var run = Tenths();
        var template = Author.Template("P_Fx", o =>
        {
            o.With<ParticleSystem>(s => s.Rate = MinMax.Between(1, 2));
            o.With<AudioSource>();
            o.With<ParticleRenderer>(r => r.Stretch = 3);
        });
        var copy = Objects.Instantiate(template);

        // Fails if the system brings a renderer of its own beside the one that was set up, or if
        // the copy loses the setting.
        Assert.Equal(3, Assert.Single(copy.GetAll<ParticleRenderer>()).Stretch);
        Assert.Equal((MinMaxMode.TwoConstants, 2), (copy.Get<ParticleSystem>()!.Rate.Mode, copy.Get<ParticleSystem>()!.Rate.Max));
    }

    [Fact]
    public void Running_systems_make_no_garbage()
    {
        using var run = Tenths();
        run.Make<ParticleSystem>(s => (s.Rate, s.StartLifetime, s.Bursts) = (50, 1, [new() { Min = 3, Max = 9 }]));
        // Lets buffers grow and first-time work happen before the measuring starts.
        run.Frames(100);
        // Counts this thread alone, so tests running beside this one do not disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
