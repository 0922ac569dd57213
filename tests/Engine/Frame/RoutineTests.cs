/*
 * Checks when routines continue, how they are stopped, and what a fault or a deactivation does to
 * them and to delayed calls. Player, at the bottom, supplies the routines and collects their
 * messages in Said, so one text shows both what ran and in which order. StartRoutine runs a
 * routine up to its first yield at once; the rest happens while the test advances frames. Forever
 * reports from its finally block, which makes the end of a routine visible.
 */
using System.Collections;

namespace Vantoria.Engine.Tests;

public class RoutineTests
{
    [Fact]
    public void Each_wait_ends_at_its_point_of_the_frame()
    {
        using var run = new HeadlessRun();
        var one = run.Make<Player>();
        var open = false;

        one.StartRoutine(Steps());
        Assert.Equal("begun", one.Said);
        Expect("end 0", 1);
        Expect("frame 1", 1);
        // The wait of 0.04 s begins in frame 1 and lasts two frames of 0.02 s, so it ends in frame
        // 3.
        Expect("seconds 3", 2);
        // Frame 4 passes in silence because open is still false.
        Expect("", 1);
        open = true;
        Expect("until 5", 1);
        Expect("physics 6", 1);
        // The inner steps wait for one frame, and the outer routine goes on in the same frame in
        // which they end.
        Expect("part 7, parted 7", 1);
        Expect("own 8, owned 8", 1);

        IEnumerator Steps()
        {
            one.Say("begun");
            yield return Wait.FrameEnd;
            // FrameCount is already 1 during the first frame; the messages count from 0.
            one.Say($"end {Time.FrameCount - 1}");
            yield return null;
            one.Say($"frame {Time.FrameCount - 1}");
            yield return Wait.Seconds(0.04f);
            one.Say($"seconds {Time.FrameCount - 1}");
            yield return Wait.Until(() => open);
            one.Say($"until {Time.FrameCount - 1}");
            yield return Wait.PhysicsStep;
            one.Say($"physics {Time.FrameCount - 1}");
            yield return Say("part");
            one.Say($"parted {Time.FrameCount - 1}");
            yield return one.StartRoutine(Say("own"));
            one.Say($"owned {Time.FrameCount - 1}");
            // A routine without steps costs no frame.
            yield return one.StartRoutine(Array.Empty<int>().GetEnumerator());
        }

        IEnumerator Say(string text)
        {
            yield return null;
            one.Say($"{text} {Time.FrameCount - 1}");
        }

        void Expect(string said, int frames)
        {
            // Emptying the text first makes the comparison catch messages that come too early as
            // well as missing ones.
            one.Said = "";
            run.Frames(frames);
            Assert.Equal(said, one.Said);
        }
    }

    [Fact]
    public void A_stop_ends_what_was_started_by_the_name_and_runs_its_finally_blocks()
    {
        using var run = new HeadlessRun();
        var one = run.Make<Player>();

        // Three ways to start the same method: by its name, as a bare enumerator, and in Outer as
        // an enumerator with a name. Only the first and the last can be found by
        // StopRoutine("Forever").
        var byName = one.StartRoutine("Forever", "by name");
        one.StartRoutine(one.Forever("nameless"));
        var outer = one.StartRoutine(Outer());
        run.Frames(1);
        one.Said = "";
        one.StopRoutine("Forever");
        // The finally blocks run inside StopRoutine, without waiting for a frame.
        Assert.Equal("by name closed, inner closed", one.Said);
        run.Frames(2);
        // A routine whose inner one was stopped never continues, but it still ends with its component.
        Assert.Equal("by name closed, inner closed", one.Said);
        // Done stays false for a routine that was stopped and for one that waits for a stopped
        // one, so neither can be taken for finished.
        Assert.False(byName!.Done || outer!.Done);
        one.Said = "";
        one.Object.SetActive(false);
        Assert.Equal("nameless closed, outer closed", one.Said);

        IEnumerator Outer()
        {
            try
            {
                yield return one.StartRoutine("Forever", one.Forever("inner"));
                one.Say("went on");
            }
            finally
            {
                one.Say("outer closed");
            }
        }
    }

    [Fact]
    public void A_routine_may_stop_its_own_name_and_begin_again()
    {
        using var run = new HeadlessRun();
        var one = run.Make<Player>();
        one.StartRoutine(nameof(Player.Phase));
        run.Frames(5);
        // In its second step phase 0 stops its own name and then starts phase 1, which speaks at
        // once. Phase 0 still runs on to its next yield, hence "rest of 0" after "phase 1".
        // Neither gets as far as "never".
        Assert.Equal("phase 0, phase 1, rest of 0, rest of 1", one.Said);
    }

    [Fact]
    public void Deactivation_ends_routines_but_not_delayed_calls()
    {
        using var run = new HeadlessRun();
        var one = run.Make<Player>();
        var routine = one.StartRoutine(one.Forever("routine"));
        one.Enabled = false;
        run.Frames(1);
        // Disabling the component alone leaves the routine running; deactivating its object below
        // ends it.
        Assert.Equal("", one.Said);

        one.CallLater(nameof(Player.ComeBack), 0.04f);
        one.CallLater(nameof(Player.ComeBack), 1);
        one.Object.SetActive(false);
        Assert.Equal("routine closed", one.Said);
        // No routine is started on an inactive object: the result is null and an error is logged,
        // the single one checked at the end.
        Assert.Null(one.StartRoutine(one.Forever("too late")));
        run.Frames(2);
        Assert.Equal("routine closed, back", one.Said);
        // The first call has come and made the object active again; the second, due after 1 s, is
        // still waiting under the same name until CancelCalls removes it.
        Assert.True(one.Object.Active && one.HasCall(nameof(Player.ComeBack)));
        one.CancelCalls(nameof(Player.ComeBack));
        run.Seconds(2);
        Assert.Equal("routine closed, back", one.Said);
        Assert.False(routine!.Done);
        Assert.Contains("not active", Assert.Single(run.Errors));
    }

    [Fact]
    public void A_fault_ends_only_the_routine_or_call_in_which_it_happens()
    {
        var errors = new List<string>();
        Host.Start(new HostOptions { DataFolder = "" });
        Log.Written += Keep;
        try
        {
            var one = new SceneObject().Add<Player>();
            one.StartRoutine(Outer());
            one.CallLater(nameof(Player.Fail), 0);
            Host.StepFrame();
            // A fault in the inner routine counts as its end, so the outer one continues in the
            // same frame, unlike after a stop.
            Assert.Equal("went on", one.Said);
            // Keep takes down every logged text of any kind, so a further message would fail the
            // test too. The delayed call is reported before the routine.
            Assert.Equal(["FormatException: called", "InvalidOperationException: broken"], errors);

            IEnumerator Outer()
            {
                yield return one.StartRoutine(Broken());
                one.Say("went on");
            }
        }
        finally
        {
            // The log and the host outlive this test, so both are released even when a check
            // fails.
            Log.Written -= Keep;
            Host.Stop();
        }

        void Keep(string text, string trace, LogKind kind) => errors.Add(text);

        static IEnumerator Broken()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
    }

    sealed class Player : Component
    {
        internal string Said = "";
        /// <summary>
        /// Shared by all Phase routines of a player; each keeps the number it drew in own, and only
        /// number 0 starts another, or the chain would not end.
        /// </summary>
        int phase;

        internal void Say(string text) => Said += Said == "" ? text : ", " + text;

        internal IEnumerator Forever(string name)
        {
            // The finally block can speak only if the routine has entered the try, which its start
            // does at once. One that is never started, like "too late", stays silent.
            try
            {
                while (true)
                    yield return null;
            }
            finally
            {
                Say(name + " closed");
            }
        }

        internal IEnumerator Phase()
        {
            var own = phase++;
            Say($"phase {own}");
            yield return null;
            StopRoutine(nameof(Phase));
            if (own == 0)
                StartRoutine(nameof(Phase));
            Say($"rest of {own}");
            yield return null;
            Say("never");
        }

        internal void Fail() => throw new FormatException("called");

        internal void ComeBack()
        {
            Object.SetActive(true);
            Say("back");
        }    }
}
