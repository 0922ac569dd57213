/*
 * Checks calls by name: messages sent to a component or along the tree, and events that call bound
 * operations and handlers. Listener and its base Speaker offer operations that differ in access,
 * overloads and parameters, and each reports through Say what was called. Said holds the last
 * report, All the whole sequence and Count their number, so a test can tell which operation ran,
 * in what order and how often.
 */
using System.Collections;

namespace Vantoria.Engine.Tests;

public class OperationTests
{
    /// <summary>
    /// An overload that can take the argument wins: Both with 5 gives "int 5", while "x" fits no
    /// int and falls back to the one without parameters. Needs has no such way out and is not
    /// called. Names are matched by case.
    /// </summary>
    [Theory]
    [InlineData("Plain", null, "plain")]
    [InlineData("Plain", 5, "plain")]                   // an argument that the operation doesn't take is left out
    [InlineData("Secret", null, "base secret")]
    [InlineData("Both", null, "none")]
    [InlineData("Both", 5, "int 5")]
    [InlineData("Both", "x", "none")]
    [InlineData("Wide", 5, "float 5")]
    [InlineData("Wide", 2.5, "float 2.5")]
    [InlineData("Default", null, "default 7")]
    [InlineData("Hidden", null, "derived")]
    [InlineData("Needs", null, null)]
    [InlineData("Needs", "x", null)]
    [InlineData("plain", null, null)]
    [InlineData("CancelCalls", null, null)]             // the engine's own operations are no messages
    [InlineData("Steps", null, "routine")]
    public void A_name_finds_the_operation_that_fits(string name, object? argument, string? said)
    {
        using var run = new HeadlessRun();
        var listener = run.Make<Listener>();
        // A disabled component still gets messages; only inactive objects are left out.
        listener.Enabled = false;
        Assert.Equal(said != null, argument == null ? listener.Send(name) : listener.Send(name, argument));
        Assert.Equal(said, listener.Said);
    }

    [Fact]
    public void Messages_reach_active_objects_alone()
    {
        using var run = new HeadlessRun();
        Listener parent = run.Make<Listener>(), child = run.Make<Listener>();
        child.Transform.Parent = parent.Transform;
        Assert.True(parent.SendDown("Plain") && child.SendUp("Plain"));
        // SendDown and SendUp include the object they start from, so each of the two has heard
        // both messages.
        Assert.Equal((2, 2), (parent.Count, child.Count));
        child.Object.SetActive(false);
        Assert.True(parent.SendDown("Plain"));
        Assert.False(child.Send("Plain"));
        Assert.Equal((3, 2), (parent.Count, child.Count));
        Assert.Empty(run.Errors);
        // A plain Send that finds nobody just returns false; SendNeeded reports an error with the
        // name.
        parent.SendNeeded("Nothing");
        Assert.Contains("Nothing", Assert.Single(run.Errors));
    }

    [Fact]
    public void An_event_calls_what_was_bound_and_then_its_handlers()
    {
        using var run = new HeadlessRun();
        Listener one = run.Make<Listener>(), gone = run.Make<Listener>();
        var order = new List<string>();
        var raised = new EventList<int>();
        // The target is destroyed before the first Raise, so the missing name must cause no error.
        raised.Bind(gone, "Missing");
        raised.Bind(one, "Both");
        // A bound argument replaces the raised value: Raise(5) still gives "float 3".
        raised.Bind(one, "Wide", 3);
        raised.Add(Once);
        raised.Add(Note);
        raised.Add(Note);
        // Note was added twice and Remove takes away one of them, so it runs once per Raise.
        raised.Remove(Note);
        Objects.DestroyNow(gone);

        raised.Raise(5);
        // Bound calls come first, as Once shows by writing down what one has heard so far. Once
        // removes itself during the Raise, and Note must not be skipped for that.
        Assert.Equal(["int 5, float 3 once", "5"], order);
        raised.Raise(6);
        Assert.Equal("6", order[^1]);
        Assert.Equal(4, raised.Count);
        Assert.Empty(run.Errors);
        raised.Bind(one, "Missing");
        raised.Raise(7);
        Assert.Contains("Missing", Assert.Single(run.Errors));

        void Once(int value)
        {
            order.Add(one.All + " once");
            raised.Remove(Once);
        }

        void Note(int value) => order.Add($"{value}");
    }

    class Speaker : Component
    {
        internal string? Said, All;
        internal int Count;

        protected void Say(string text)
        {
            Said = text;
            All += All == null ? text : ", " + text;
            Count++;
        }

        internal void Hidden() => Say("base");

        void Secret() => Say("base secret");
    }

    sealed class Listener : Speaker
    {
        /// <summary>
        /// Hides the operation of the base class; a call by name must pick this one.
        /// </summary>
        internal new void Hidden() => Say("derived");

        void Plain() => Say("plain");

        void Both() => Say("none");

        void Both(int value) => Say($"int {value}");

        void Wide(float value) => Say($"float {value}");

        void Default(int value = 7) => Say($"default {value}");

        void Needs(int value) => Say($"{value}");

        IEnumerator Steps()
        {
            // The body of an iterator doesn't run on the mere call, so this report proves that the
            // message started it as a routine.
            Say("routine");
            yield return null;
        }
    }
}
