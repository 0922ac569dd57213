/*
 * Checks tweens by running them frame by frame and looking at what they report and where they
 * leave an object. Most tests put an Ear on an object; tweens find its Hear and End by name, and
 * the test reads the values and the number of ends it gathered. Times are compared with some room,
 * because a tween can only move on when a frame does, while the places where it comes to rest are
 * compared exactly.
 */
namespace Vantoria.Engine.Tests;

public class KeyValueTweenTests
{
    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.033f)]
    public void A_value_tween_keeps_to_the_clock_and_ends_at_its_goal(float frameTime)
    {
        // With frames of 0.033 seconds the delay is over at 0.528, yet the first value must be
        // exactly 2. Later values count from the true end of the delay: at 1.023 seconds the value
        // is 2 + 2 * 0.523 = 3.046. Frames that overshoot must not add up to a late end.
        using var run = new HeadlessRun(new() { FrameTime = frameTime });
        var heard = run.Make<Ear>();
        var began = Time.Now;

        Tween.Value(heard.Object, new()
        {
            From = 2, To = 4f, Time = 1, Delay = 0.5f, Ease = EaseType.linear, OnUpdate = nameof(Ear.Hear), OnComplete = nameof(Ear.End),
        });
        run.Until(() => heard.Values.Count > 0);
        Assert.Equal(2, heard.Values[0]);
        Assert.InRange(Time.Now - began, 0.499f, 0.5f + frameTime);

        run.Until(() => Time.Now - began >= 1);
        Assert.Equal(2 + 2 * (Time.Now - began - 0.5f), heard.Values[^1], 3);

        run.Until(() => heard.Ends > 0);
        Assert.InRange(Time.Now - began, 1.499f, 1.5f + frameTime);
        Assert.Equal(4, heard.Values[^1]);
        Assert.Equal(0, Tween.Count(heard.Object));
    }

    [Fact]
    public void A_pause_keeps_the_place_and_a_stop_by_name_ends_without_a_word()
    {
        using var run = new HeadlessRun();
        var heard = run.Make<Ear>();
        TweenArgs args = new()
        {
            Name = "gauge",
            From = 0f,
            To = 10f,
            Ease = EaseType.linear,
            OnUpdate = nameof(Ear.Hear),
            OnComplete = nameof(Ear.End),
        };
        var gauge = Tween.Value(heard.Object, args);
        run.Seconds(0.3f);

        // Pauses what runs on the object now. The tween begun afterwards is not held, so it gains
        // 0.5 while gauge stays at 0.3.
        Tween.Pause(heard.Object);
        // The same arguments serve both tweens. The first has to keep the name it began with, or
        // the stop by name below would miss it.
        args.Name = "other";
        var other = Tween.Value(heard.Object, args);
        run.Seconds(0.5f);
        Assert.Equal((0.3f, 0.5f), (gauge.Progress, other.Progress), new Nearly());
        Assert.True(gauge is { Running: true, Paused: true });

        Tween.Resume(heard.Object);
        // A hidden object holds both tweens for a whole second. Only the 0.2 seconds after it is
        // shown count, which gives 0.5 and 0.7.
        heard.Object.SetActive(false);
        run.Seconds(1);
        heard.Object.SetActive(true);
        run.Seconds(0.2f);
        Assert.Equal((0.5f, 0.7f), (gauge.Progress, other.Progress), new Nearly());

        Tween.Stop(heard.Object, "gauge");
        Assert.False(gauge.Running);
        run.Seconds(1);
        // The one end comes from the other tween, which had 0.3 left. The stopped one says
        // nothing.
        Assert.Equal(1, heard.Ends);
    }

    [Fact]
    public void A_new_move_replaces_the_running_one_once_its_delay_is_over()
    {
        using var run = new HeadlessRun();
        var heard = run.Make<Ear>();
        var node = heard.Transform;
        // The first move reaches 5 after half a second. There the second takes over and starts
        // from that place, so at 0.6 seconds X is about 4.5. The move that was replaced does not
        // call End.
        var first = Tween.Move(heard.Object, new() { X = 10, Ease = EaseType.linear, Local = true, OnComplete = nameof(Ear.End) });
        var second = Tween.Move(heard.Object, new() { X = 0, Delay = 0.5f, Ease = EaseType.linear, Local = true, OnComplete = nameof(Ear.End) });

        run.Seconds(0.4f);
        Assert.True(first.Running && second.Running);
        run.Seconds(0.2f);
        Assert.False(first.Running);
        Assert.InRange(node.LocalPosition.X, 4, 5);
        run.Seconds(1);
        Assert.Equal(0, node.LocalPosition.X);
        Assert.Equal(1, heard.Ends);
    }

    [Fact]
    public void Shakes_and_punches_leave_things_where_they_were_however_they_end()
    {
        using var run = new HeadlessRun();
        var heard = run.Make<Ear>();
        var node = heard.Transform;
        var (place, size) = (new Vector3(1, 2, 3), new Vector3(20, 20, 1));
        (node.LocalPosition, node.LocalScale) = (place, size);

        // Each round begins 0.2 seconds into tweens of 0.5 seconds, while the object is out of
        // place. If a new shake took that as its place of rest, the object would wander off round
        // by round.
        for (var i = 0; i < 3; i++)
        {
            Tween.ShakePosition(heard.Object, new() { To = new Vector3(5, 5, 0), Time = 0.5f });
            Tween.PunchScale(heard.Object, new() { X = 8, Y = 8, Time = 0.5f });
            run.Seconds(0.2f);
            Assert.NotEqual(place, node.LocalPosition);
            Assert.NotEqual(size, node.LocalScale);
        }
        run.Seconds(0.5f);

        Assert.Equal((place, size), (node.LocalPosition, node.LocalScale));
    }

    [Fact]
    public void Running_tweens_make_no_garbage()
    {
        using var run = new HeadlessRun();
        for (var i = 0; i < 100; i++)
        {
            // The list in Ear would grow and be counted as garbage of the tweens, so it is
            // switched off.
            var o = run.Make<Ear>(ear => ear.Keeps = false).Object;
            Tween.Value(o, new() { From = 0f, To = 1f, Loop = LoopType.loop, OnUpdate = nameof(Ear.Hear) });
            Tween.Move(o, new() { X = 5, Loop = LoopType.pingPong });
            var tween = ScaleTween.Begin(o, 0.5f, new(2));
            tween.Style = TweenStyle.PingPong;
        }
        // Lets the first calls and growing buffers do their allocating before the count. The loops
        // have no end, so all 300 tweens still run while the next 60 frames are measured.
        run.Frames(60);

        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Frames(60);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    /// <summary>
    /// The expected values can be worked out by hand: easeInQuad at 0.25 is 0.25 squared, 0.0625,
    /// and easeOutCubic at 0.5 is 1 - 0.5 cubed, 0.875. The back and elastic kinds leave the range
    /// from 0 to 1 on their way.
    /// </summary>
    [Theory]
    [InlineData(EaseType.easeInQuad, 0.25f, 0.0625f)]
    [InlineData(EaseType.easeOutCubic, 0.5f, 0.875f)]
    [InlineData(EaseType.easeInOutQuad, 0.75f, 0.875f)]
    [InlineData(EaseType.easeOutSine, 0.5f, 0.70711f)]
    [InlineData(EaseType.easeOutExpo, 0.1f, 0.5f)]
    [InlineData(EaseType.easeInCirc, 0.6f, 0.2f)]
    [InlineData(EaseType.easeOutBounce, 0.8f, 0.94f)]
    [InlineData(EaseType.easeInBack, 0.5f, -0.0877f)]
    [InlineData(EaseType.easeOutBack, 0.5f, 1.0877f)]
    [InlineData(EaseType.easeInOutBack, 0.25f, -0.09968f)]
    [InlineData(EaseType.easeOutElastic, 0.15f, 1.353553f)]
    [InlineData(EaseType.punch, 0.25f, -0.5625f)]
    public void Curves(EaseType type, float t, float value)
    {
        Assert.Equal(value, Tween.Ease(type, t), 4);
        // A punch ends where it began; all other kinds must end at exactly 1, or tweens would miss
        // their goals.
        foreach (var any in Enum.GetValues<EaseType>())
            Assert.Equal((0, any == EaseType.punch ? 0 : 1), (Tween.Ease(any, 0), Tween.Ease(any, 1)));
    }

    sealed class Ear : Component
    {
        internal readonly List<float> Values = [];
        internal bool Keeps = true;
        internal int Ends;

        internal void Hear(float value)
        {
            if (Keeps)
                Values.Add(value);
        }

        internal void End() => Ends++;
    }

    /// <summary>
    /// Compares two progresses at once with room for a frame or so. Pairs that are nearly equal
    /// must not differ in their hash, hence the same one for all.
    /// </summary>
    sealed class Nearly : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) => Math.Abs(a.Item1 - b.Item1) < 0.021f && Math.Abs(a.Item2 - b.Item2) < 0.021f;

        public int GetHashCode((float, float) pair) => 0;
    }
}
