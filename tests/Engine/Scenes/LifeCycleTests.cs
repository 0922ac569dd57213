/*
 * Pins down the order in which components get their steps, across a parent and a child and within
 * a frame. A Recorder on each object writes its name and the step into one shared list. Expect
 * clears that list, performs an action and compares what was written, so the calls form one story
 * and can't be reordered.
 */
namespace Vantoria.Engine.Tests;

public class LifeCycleTests
{
    [Fact]
    public void Steps_run_in_the_order_of_the_tree_and_of_the_frame()
    {
        using var run = new HeadlessRun();
        var steps = new List<string>();
        var root = new SceneObject("root");
        // Inactive objects get no creation step. On an active one it would run inside Add, before
        // the Recorder has been given its list, and Note would fail on null.
        root.SetActive(false);
        var child = new SceneObject("child");
        child.Transform.Parent = root.Transform;
        Add(root);
        Add(child);
        Assert.Empty(steps);

        Expect("root creation, child creation, root enable, child enable", () => root.SetActive(true));
        // Each kind of step goes through the whole tree before the next kind begins, and start
        // comes only in the first frame.
        Expect("root start, child start, root physics, child physics, root frame, child frame, root late, child late", () => run.Frames(1));
        Expect("root physics, child physics, root frame, child frame, root late, child late", () => run.Frames(1));
        Expect("child disable, root physics, root frame, root late", () =>
        {
            child.Get<Recorder>()!.Enabled = false;
            run.Frames(1);
        });
        Expect("root disable", () => root.SetActive(false));
        Expect("root enable, child enable", () =>
        {
            // Enabling below an inactive root writes nothing yet; both enable steps come when the
            // root is activated.
            child.Get<Recorder>()!.Enabled = true;
            root.SetActive(true);
        });
        Expect("", () => Objects.Destroy(root));
        // Destroy only marks the tree. It still lives through one full frame, then both are
        // disabled before either is destroyed.
        Expect("root physics, child physics, root frame, child frame, root late, child late, "
            + "root disable, child disable, root destruction, child destruction", () => run.Frames(1));
        Assert.True(root == null && child == null);

        void Add(SceneObject o) => o.Add<Recorder>().Steps = steps;

        void Expect(string expected, Action action)
        {
            steps.Clear();
            action();
            Assert.Equal(expected, string.Join(", ", steps));
        }
    }

    sealed class Recorder : Component
    {
        internal List<string>? Steps;

        protected internal override void CreationStep() => Note("creation");
        protected internal override void EnableStep() => Note("enable");
        protected internal override void StartStep() => Note("start");
        protected internal override void PhysicsStep() => Note("physics");
        protected internal override void FrameStep() => Note("frame");
        protected internal override void LateStep() => Note("late");
        protected internal override void DisableStep() => Note("disable");
        protected internal override void DestructionStep() => Note("destruction");

        void Note(string step) => Steps!.Add($"{Name} {step}");
    }
}
