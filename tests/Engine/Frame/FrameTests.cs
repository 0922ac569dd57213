/*
 * Checks the frame loop as a whole: repeatable runs, the physics and game clocks, steady frames,
 * work on other threads, pausing, quitting, and the end of a run. Small components at the bottom
 * count or record the steps they are given, and the tests advance a HeadlessRun by frames or
 * seconds and then read those records. Time, Input, App and the static fields of Counter are
 * shared by the whole process, so a test relies on a new run to start them afresh.
 */
using System.Collections;

namespace Vantoria.Engine.Tests;

public class FrameTests
{
    /// <summary>Everything that could differ from run to run: random numbers, ids, the clock, work on other threads, the order of steps.</summary>
    [Fact]
    public void The_same_calls_give_the_same_run()
    {
        // Both runs happen in one process, so anything left over from the first would show in the
        // second.
        Assert.Equal(Play(), Play());

        static string Play()
        {
            using var run = new HeadlessRun();
            var story = new List<string>();
            var walkers = Enumerable.Range(0, 20).Select(_ => run.Make<Walker>(w => w.Story = story)).ToList();
            run.Seconds(5);
            // The formats O and R write the clock and the sum without rounding, so even the
            // smallest drift makes the texts differ.
            return string.Join("\n", story.Append($"{Clock.Local:O} {walkers.Sum(w => w.Transform.Position.X):R}"));
        }
    }

    [Theory]
    [InlineData(0.02f, 50, 50)]
    [InlineData(1 / 60f, 60, 50)]
    [InlineData(1 / 30f, 30, 50)]
    [InlineData(0.5f, 2, 10)]           // a hitch: the game clock moves on by a tenth of a second at most
    public void Physics_keeps_its_own_pace(float frameTime, int frames, int steps)
    {
        using var run = new HeadlessRun(new HostOptions { FrameTime = frameTime });
        var counter = run.Make<Counter>();
        run.Frames(frames);
        // Steps depend on game time and not on the number of frames: 30 frames of 1/30 s make 1 s,
        // which holds 50 steps of 0.02 s. Two hitches of 0.5 s count as 0.1 s each and give 10.
        Assert.Equal(steps, counter.Steps);
        Assert.Equal(steps * Time.PhysicsFrame, Time.Now, 0.001);
        // The real clock is not held back by a hitch: two frames of 0.5 s move it by a full
        // second.
        Assert.Equal(frames * frameTime, Time.RealNow, 0.001);
    }

    /// <summary>A game that asks for it has the same frames with any number of pictures, and the player's finger is felt once.</summary>
    [Theory]
    [InlineData(1 / 60f, 12, 12)]
    [InlineData(1 / 30f, 6, 12)]
    [InlineData(1 / 40f, 8, 12)]
    [InlineData(1 / 144f, 24, 10)]
    [InlineData(0.5f, 2, 12)]       // hitches
    public void Steady_frames_last_equally_long_whatever_is_drawn(float pictureTime, int pictures, int frames)
    {
        using var run = new HeadlessRun(new HostOptions { FrameTime = pictureTime });
        App.FrameLength = 1 / 60f;
        var finger = run.Make<Finger>();
        Input.Press(new(10, 10));
        run.Frames(pictures);
        // Frames follow from game time: 24 pictures of 1/144 s make 1/6 s, or 10 frames of 1/60 s.
        // With 1/30 s a picture holds two frames, and the press must still be seen in only one of
        // them.
        Assert.Equal((frames, 1, frames), (finger.Frames, finger.Presses, finger.Held));
        // Lengths is a set, so a single entry proves that all frames had the same length.
        Assert.Equal([1 / 60f], finger.Lengths);
        Assert.Equal(pictures * pictureTime, Time.RealNow, 0.0001);

        Input.Release();
        run.Frames(pictures);
        // As many frames again have passed, but none of them may count as held after the release.
        Assert.Equal((2 * frames, 1, frames), (finger.Frames, finger.Presses, finger.Held));
    }

    /// <summary>A display is never quite as fast as the game counts. Two frames for one picture and none for the next would be seen as a stutter.</summary>
    [Theory]
    [InlineData(59.94f)]
    [InlineData(60.06f)]
    public void Each_picture_of_a_usual_display_has_a_new_frame(float pictures)
    {
        using var run = new HeadlessRun(new HostOptions { FrameTime = 1 / pictures });
        App.FrameLength = 1 / 60f;
        var finger = run.Make<Finger>();
        for (var picture = 1; picture <= 5000; picture++)
        {
            run.Frames(1);
            // Counting time strictly would fail here: 5000 pictures at 59.94 a second last long
            // enough for about 5005 frames, and at 60.06 for about 4995. The check in every round
            // finds the first picture that gets two frames or none.
            Assert.Equal(picture, finger.Frames);
        }
    }

    [Fact]
    public void Results_of_other_threads_come_in_the_order_of_the_requests()
    {
        using var run = new HeadlessRun();
        var order = new List<string>();
        var slow = MainThread.Run(() =>
        {
            Thread.Sleep(30);
            return "slow";
        });
        // This stands between the two requests, so it must run once slow has its result and before
        // anything requested later.
        MainThread.Post(() => order.Add(slow.Result));
        var broken = MainThread.Run<int>(() => throw new InvalidOperationException());
        MainThread.Post(() => order.Add("posted"));
        Assert.False(slow.Done);
        // One frame has to wait for the slow work, although that takes longer than the frame
        // itself.
        run.Frames(1);
        Assert.Equal(["slow", "posted"], order);
        Assert.True(broken.Done);
        // The fault is kept with the result and thrown when that is read; it did not stop the
        // action posted after it.
        Assert.Throws<InvalidOperationException>(() => broken.Result);
    }

    [Fact]
    public void A_pause_stops_the_game_clock_and_quitting_pauses_first()
    {
        var run = new HeadlessRun();
        var counter = run.Make<Counter>();
        run.Pause(true);
        run.Frames(5);
        // Five frames of 0.02 s pass on the real clock while game time and physics stand still.
        Assert.Equal((0, 0f, 0.1f), (counter.Steps, Time.Now, Time.RealNow));
        run.Pause(false);
        run.Frames(1);
        App.Quit();
        // Quit is only a request; the run ends within the next frame.
        Assert.True(App.IsPlaying);
        run.Frames(1);
        Assert.False(App.IsPlaying);
        Assert.Equal("pause, resume, pause, quit, gone", counter.Told);
        run.Dispose();
    }

    [Fact]
    public void A_run_ends_whatever_its_last_steps_do()
    {
        var run = new HeadlessRun();
        // Each Phoenix makes another one while it is destroyed, so an end that waited until no
        // object was left would never come.
        run.Make<Phoenix>();
        Objects.Destroy(run.Make<Broken>().Object);
        // The destruction asked for above happens in this frame, and its fault comes out of
        // Frames. Dispose must then finish without throwing it again.
        Assert.Throws<FormatException>(() => run.Frames(1));
        run.Dispose();
        Assert.False(App.IsPlaying);

        // Without an earlier error, this one is reported.
        run = new HeadlessRun();
        run.Make<Broken>();
        Assert.Throws<FormatException>(run.Dispose);
        Assert.False(App.IsPlaying);
    }

    [Fact]
    public void Class_wide_fields_begin_each_run_with_their_first_values()
    {
        // The options name the assembly that holds Counter, whose static fields the first run
        // spoils and the second must find restored.
        var options = new HostOptions { GameAssemblies = [typeof(Counter).Assembly] };
        using (new HeadlessRun(options))
        {
            Counter.Shared = 5;
            Counter.Names.Add("second");
            Counter.Numbers.Clear();
            Counter.Seen.Add(3);
            Counter.Places[0] = 9;
        }
        using var run = new HeadlessRun(options);
        Assert.Equal(3, Counter.Shared);
        Assert.Equal(["first"], Counter.Names);
        // The collections are readonly and were changed in place, so it is their contents that
        // must come back.
        Assert.Equal([new("one", 1)], Counter.Numbers);
        Assert.Empty(Counter.Seen);
        Assert.Equal([1, 2], Counter.Places);
    }

    sealed class Finger : Component
    {
        internal int Frames, Presses, Held;
        internal readonly HashSet<float> Lengths = [];

        protected internal override void FrameStep()
        {
            Frames++;
            Lengths.Add(Time.Frame);
            Presses += Input.PointerDown() ? 1 : 0;
            Held += Input.PointerHeld() ? 1 : 0;
        }
    }

    sealed class Counter : Component
    {
        internal static int Shared = 3;
        internal static readonly List<string> Names = ["first"];
        internal static readonly Dictionary<string, int> Numbers = new() { ["one"] = 1 };
        internal static readonly HashSet<int> Seen = [];
        internal static readonly int[] Places = [1, 2];

        internal int Steps;
        /// <summary>
        /// Records the calls in their order; DestructionStep comes last and so adds no comma.
        /// </summary>
        internal string Told = "";

        protected internal override void PhysicsStep()
        {
            Steps++;
            Assert.Equal(Time.PhysicsFrame, Time.Frame);
            // Game time already includes the step that is running: the first step sees one
            // PhysicsFrame and not 0. This holds only for a Counter made before the clock has
            // moved.
            Assert.Equal(Steps * Time.PhysicsFrame, Time.Now, 0.0001);
        }

        protected internal override void PauseStep(bool paused) => Told += paused ? "pause, " : "resume, ";

        protected internal override void QuitStep() => Told += "quit, ";

        protected internal override void DestructionStep() => Told += "gone";
    }

    sealed class Broken : Component
    {
        protected internal override void DestructionStep() => throw new FormatException();
    }

    sealed class Phoenix : Component
    {
        protected internal override void DestructionStep() => new SceneObject().Add<Phoenix>();
    }

    sealed class Walker : Component
    {
        internal List<string>? Story;

        protected internal override void StartStep() => StartRoutine(Walk());

        IEnumerator Walk()
        {
            // The last computation may outlive the run; asked for its id there, this walker would take one from the next run.
            var id = Id;
            while (true)
            {
                // Computed on another thread; the remainder gives -1, 0 or 1, so an id of 7 yields
                // 0 and that walker does not drift sideways.
                var way = MainThread.Run(() => id % 3 - 1f);
                yield return way;
                Transform.Rotate(new Vector3(0, Rand.Range(-30f, 30f), 0));
                Transform.Move(new Vector3(way.Result, 0, Rand.Value));
                // All walkers write into one list, so a changed order among them shows as well as
                // a changed value.
                Story!.Add($"{id} {Time.Now} {Transform.Position}");
                yield return Wait.Seconds(Rand.Range(0.01f, 0.3f));
                if (Rand.Range(0, 10) == 0)
                    Object.SetActive(false);
            }
        }
    }
}
