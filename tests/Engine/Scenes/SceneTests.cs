/*
 * Checks that copies of templates are complete before their first step, and how scenes are loaded,
 * added and removed between frames. Unit writes into Told what it sees in its creation step, so an
 * empty Told means that the step has not run. Scenes.Source supplies the scenes by name; it is
 * static, so the tests that replace it put the old one back at the end.
 */
namespace Vantoria.Engine.Tests;

public class SceneTests
{
    [Fact]
    public void A_copy_is_set_placed_and_complete_before_its_first_step()
    {
        using var run = new HeadlessRun();
        var parent = new SceneObject("parent").At(10, 0);
        var template = Author.Template("P_Unit", o =>
        {
            o.At(1, 2).With<Unit>(u => u.Power = 5);
            o.Child("Hidden").Off().With<Unit>();
        });

        var unit = Objects.Instantiate(template.Get<Unit>(), parent.Transform)!;
        // The template's own place (1, 2) counts from the parent at (10, 0). "Of 2" includes the
        // inactive child, so the whole copy existed before the step ran.
        Assert.Equal("P_Unit(Clone) 5 at <11, 2, 0>, of 2", unit.Told);
        Assert.False(unit.Transform[0].Object.Get<Unit>()!.IsCreated);
        Assert.Equal("", template.Get<Unit>()!.Told);

        // A position given here is one in the world: the parent's 10 is not added. Two copies with
        // two units each make 4, and the template's units are not counted.
        var placed = Objects.Instantiate(template, new Vector3(3, 4, 5), Maths.Euler(0, 90, 0), parent.Transform);
        Assert.Equal("P_Unit(Clone) 5 at <3, 4, 5>, of 4", placed.Get<Unit>()!.Told);
        Assert.Equal(90, placed.Transform.Euler.Y, 0.001);

        // A copy of an inactive template is inactive too, and its creation step waits until it is
        // activated.
        template.SetActive(false);
        template.Name = "P_Guard";
        var sleeping = Objects.Instantiate(template);
        Assert.Equal("P_Guard(Clone)", sleeping.Name);
        Assert.Equal("", sleeping.Get<Unit>()!.Told);
        sleeping.SetActive(true);
        Assert.NotEqual("", sleeping.Get<Unit>()!.Told);
        Assert.Null(Objects.Instantiate((SceneObject?)null));
    }

    [Fact]
    public void A_new_scene_replaces_all_but_what_is_kept()
    {
        var source = Scenes.Source;
        // A null scene means that there is none of that name.
        Scenes.Source = name => name == "missing" ? null
            : new SceneAsset(name, [Author.Template(name + " A", o => o.With<Unit>()), Author.Template(name + " B", o => o.With<Unit>())]);
        try
        {
            using var run = new HeadlessRun(new HostOptions { FirstScene = "Logo" });
            Expect("Logo", "Logo A, Logo B");
            Objects.Find("Logo B")!.KeepOverScenes = true;
            Scenes.Load("Title");
            // Load takes effect in the next frame, so nothing has changed yet.
            Expect("Logo", "Logo A, Logo B");
            run.Frames(1);
            // The kept object is older than the new scene's and therefore comes first in the
            // search.
            Expect("Title", "Logo B, Title A, Title B");
            // Managers reach each other in their creation steps, in any order.
            Assert.EndsWith("of 3", Objects.Find("Title A")!.Get<Unit>()!.Told);

            var added = Scenes.Add("Extra");
            Assert.False(added.Done);
            run.Frames(1);
            Assert.True(added.Done);
            Expect("Title", "Logo B, Title A, Title B, Extra A, Extra B");
            Scenes.Remove("Extra");
            // A load that fails must leave the current scene standing. Only the removal of Extra,
            // asked for in the same frame, takes effect.
            Scenes.Load("missing");
            run.Frames(1);
            Expect("Title", "Logo B, Title A, Title B");
            Assert.Contains("missing", Assert.Single(run.Errors));
        }
        finally
        {
            Scenes.Source = source;
        }

        static void Expect(string active, string objects) =>
            Assert.Equal((active, objects), (Scenes.ActiveName, string.Join(", ", Objects.All<Unit>().Select(u => u.Name))));
    }

    [Fact]
    public void A_scene_that_is_still_being_read_holds_up_no_frame()
    {
        var source = Scenes.Source;
        using var read = new ManualResetEventSlim();
        Scenes.Source = name =>
        {
            // Blocks the reader of Main until the test lets it go. Were the source called on the
            // thread that runs the frames, the test would hang here.
            if (name == "Main")
                read.Wait();
            return new SceneAsset(name, [Author.Template(name, o => o.With<Unit>())]);
        };
        try
        {
            using var run = new HeadlessRun(new HostOptions { FirstScene = "Logo", NextScenes = ["Main"] });
            var added = Scenes.Add("Main");
            run.Frames(3);
            Assert.False(added.Done);

            read.Set();
            // The reader finishes in its own time, so the number of frames needed is not fixed;
            // the minute only keeps a failure from running on forever.
            Assert.True(SpinWait.SpinUntil(() =>
            {
                run.Frames(1);
                return added.Done;
            }, TimeSpan.FromMinutes(1)));
            Assert.NotNull(Objects.Find("Main"));
        }
        finally
        {
            // Lets the reader go if an assertion failed before the first Set; a second Set does
            // nothing.
            read.Set();
            Scenes.Source = source;
        }
    }

    public sealed class Unit : Component
    {
        public int Power;

        internal string Told = "";

        /// <summary>
        /// Counts inactive units as well, to show how much of a copy or scene is already there.
        /// </summary>
        protected internal override void CreationStep() =>
            Told = $"{Name} {Power} at {Transform.Position}, of {Objects.All<Unit>(inactive: true).Length}";
    }
}
