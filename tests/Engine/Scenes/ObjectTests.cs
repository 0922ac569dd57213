/*
 * Checks how objects are found by type and by path, and what becomes of them once they are
 * destroyed. Destruction waits for a frame, so the tests call Destroy, look, run frames and look
 * again. Mark is the component under observation: it counts calls of Hear, which are made by name,
 * and remembers whether it was started. Destroyed objects compare equal to null although the C#
 * reference still points to something, which is why both kinds of null are tested.
 */
namespace Vantoria.Engine.Tests;

public class ObjectTests
{
    [Fact]
    public void Searches_find_active_objects_oldest_first_until_the_frame_in_which_they_go()
    {
        using var run = new HeadlessRun();
        Assert.Null(Objects.First<IMark>());
        var first = run.Make<Mark>();
        var second = run.Make<SpecialMark>();
        var hidden = run.Make<Mark>();
        hidden.Object.SetActive(false);
        // A disabled component is still found; only an inactive object hides its components from a
        // search.
        first.Enabled = false;

        Assert.Equal([first, second], Objects.All<IMark>());
        Assert.Equal([first, second, hidden], Objects.All<Mark>(inactive: true));
        SpecialMark? kept = null;
        Assert.Same(second, Objects.Only(ref kept));

        Objects.Destroy(first);
        // The delay outlasts the first frame but not the second, so second is found once more
        // after first has gone.
        Objects.Destroy(second, 0.04f);
        Assert.Same(first, Objects.First<Mark>());
        run.Frames(1);
        Assert.Same(second, Objects.First<Mark>());
        run.Frames(1);
        Assert.Null(Objects.First<Mark>());
        // The reference kept from the earlier search must not be handed out after its object is
        // destroyed.
        Assert.Null(Objects.Only(ref kept));
    }

    [Fact]
    public void A_path_is_matched_level_by_level_among_active_objects()
    {
        using var run = new HeadlessRun();
        // The first Panel has no Button, so a search that settled for the first match on each
        // level would miss the one in the second Panel.
        var root = Tree("Root", Tree("Panel"), Tree("Panel", Tree("Button")), Tree("Off", Tree("Button")));
        root.Transform[2].Object.SetActive(false);

        Assert.Same(root.Transform[1][0].Object, Objects.Find("/Root/Panel/Button"));
        Assert.Same(root.Transform[1][0].Object, Objects.Find("Panel/Button"));
        Assert.Same(root.Transform[0].Object, Objects.Find("Panel"));
        // A leading slash ties the path to the top level, where only Root is.
        Assert.Null(Objects.Find("/Panel"));
        Assert.Null(Objects.Find("Off"));
        // Searching from a node goes by the tree alone and finds inactive objects too.
        Assert.Same(root.Transform[2][0], root.Transform.Find("Off/Button"));
        Assert.Same(root.Transform[1][0], root.Transform.FindBelow("Button"));

        static SceneObject Tree(string name, params SceneObject[] children)
        {
            var o = new SceneObject(name);
            foreach (var child in children)
                child.Transform.Parent = o.Transform;
            return o;
        }
    }

    [Fact]
    public void A_destroyed_object_equals_null_keeps_its_place_and_takes_nothing()
    {
        using var run = new HeadlessRun();
        var parent = new SceneObject("parent");
        parent.Transform.Position = new Vector3(1, 2, 3);
        var mark = run.Make<Mark>();
        var (o, node) = (mark.Object, mark.Transform);
        // The local position stays zero, so the node takes over the parent's place (1, 2, 3),
        // which must still be readable after destruction.
        o.Transform.SetParent(parent.Transform, keepWorld: false);
        var id = o.Id;
        Objects.Destroy(parent);
        run.Frames(1);

        // The operator calls a destroyed object null; Alive turns it into a real null, which "is"
        // can see.
        Assert.True(mark == null && o == null && node == null && mark.Alive() is null);
        Assert.Equal((id, "Mark", new Vector3(1, 2, 3)), (o!.Id, o.Name, node!.Position));
        Assert.False(o.Active || mark!.Running || o.Send(nameof(Mark.Hear)));
        Assert.Null(o.Get<Mark>());
        Assert.Null(mark.StartRoutine(nameof(Mark.Hear)));
        Assert.True(o.Add<Mark>() == null);
        // From here on each call must be ignored without an error, and the frame below would
        // reveal a delayed call of Hear.
        mark.CallLater(nameof(Mark.Hear), 0);
        mark.Enabled = false;
        o.SetActive(false);
        Objects.Destroy(o);
        run.Frames(1);
        Assert.Equal(0, mark.Heard);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void What_is_destroyed_before_its_first_frame_never_starts()
    {
        using var run = new HeadlessRun();
        var mark = run.Make<Mark>();
        // Only the component is destroyed; its object stays.
        Objects.Destroy(mark);
        run.Frames(2);
        Assert.False(mark.Started);
        Assert.True(mark.Object != null);
    }

    [Fact]
    public void A_last_step_may_save_a_child()
    {
        using var run = new HeadlessRun();
        var parent = run.Make<Parting>();
        var child = parent.Object.Child("child").With<Mark>();
        Objects.Destroy(parent.Object);
        run.Frames(2);
        Assert.True(parent == null && child != null && child.Running && child.Started);
        Assert.True(child.Object.Send(nameof(Mark.Hear)));
    }

    sealed class Parting : Component
    {
        /// <summary>
        /// Runs while the parent is being destroyed. Children let go here must be spared, so the
        /// engine can't settle the list of victims for good beforehand.
        /// </summary>
        protected internal override void DestructionStep() => Transform.DetachChildren();
    }

    interface IMark;

    class Mark : Component, IMark
    {
        /// <summary>
        /// Stays 0 unless a call by name gets through.
        /// </summary>
        internal int Heard;
        internal bool Started;

        internal void Hear() => Heard++;

        protected internal override void StartStep() => Started = true;
    }

    sealed class SpecialMark : Mark;
}
