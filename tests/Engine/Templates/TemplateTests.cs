/*
 * Checks templates, which are trees of objects with components that are authored in code, written
 * to a file and copied into a run. One test fills a Sample with many kinds of fields, sends it
 * through Reread and through three ways of copying, and compares the results. Another measures how
 * much memory a copy takes before and after the engine could prepare it, and the last one compares
 * the complaints of Check with a list. The nested classes are the content for this, and their
 * defaults and attributes are part of what is tested.
 */
using Vantoria.Engine.Animation;
using Vantoria.Engine.Particles;

namespace Vantoria.Engine.Tests;

public class TemplateTests
{
    /// <summary>
    /// Names this assembly to the run, because the components used here are declared in it.
    /// </summary>
    static readonly HostOptions options = new() { GameAssemblies = [typeof(TemplateTests).Assembly] };

    [Fact]
    public void Every_kind_of_field_comes_through_file_and_copy()
    {
        using var run = new HeadlessRun(options);
        // Stands outside the template. The file holds what pathOf returns for it, here its name,
        // and the find function given to Reread turns that name back into this same object.
        var sound = new TextAsset("Boo"u8.ToArray()) { Name = "Boo" };
        var other = Author.Template("P_Other", o => o.Child("Arm").With<Sample>());
        var template = Author.Template("P_Sample", o =>
        {
            var sample = o.With<Sample>(s =>
            {
                s.Number = -7;
                s.Big = long.MaxValue;
                s.Real = 0.1f;
                s.Exact = 1 / 3.0;
                s.Flags = Fruit.Apple | Fruit.Pear;
                s.Place = new(1, 2, 3);
                s.Tint = new(0.1f, 0.2f, 0.3f, 0.4f);
                s.Span = new(Vector3.One, Vector3.UnitX);
                s.Text = "茶 \"a\"\n";
                s.Names = ["x", ""];
                s.Rows = [[1, 2], [], [3]];
                s.Entries = [new() { Title = "one", Amount = 2 }, new() { Parts = [new() { Title = "below" }] }];
                // The infinite slope behind the first key makes the curve a step: it stays at 1
                // until the second key and is 2 from there on, so At(0.5) is 1 and At(1) is 2.
                s.Step = new(new CurveKey(0, 1, 0, float.PositiveInfinity), new CurveKey(1, 2)) { After = WrapMode.Loop };
                // Spray shares its curve with Step here, while a copy must have a curve of its
                // own.
                s.Spray = new() { Max = 3, High = s.Step };
                s.Sound = sound;
                s.OtherArm = other.GetBelow<Sample>();
                s.Mass = 4;
                s.SetSecret(5);
                // Marked as not stored, so the copies are expected to show 0 and not 6.
                s.RunTime = 6;
            });
            var back = o.Child("Back").At(1, 2, 3).Turned(0, 90, 0).Scaled(2, 2, 2).On(8).Off();
            back.With<Twin>(t => t.Number = 9).Enabled = false;
            sample.Twin = back.Get<Twin>();
            // The null in the middle must keep its place, or the nodes behind it would move up.
            sample.Nodes = [back.Transform, null, o.Transform];
            sample.Entries[0].Owner = back;
            // The first binding hands on the argument of the event, the second its own fixed 2.
            // Raise(1) on a copy therefore leaves 1 and 2 in Taken, in the order of binding,
            // although the Twin is disabled and its object is off.
            sample.Tapped.Bind(back.Get<Twin>()!, nameof(Twin.Take));
            sample.Tapped.Bind(back.Get<Twin>()!, nameof(Twin.Take), 2f);
        });

        var read = Reread(template, x => x.Name,
            (path, type) => path == "Boo" ? sound : path == "P_Other" && type == typeof(Template) ? other : null);
        // Live objects are copied by the same rules, so the copy of a copy is tested, too. Frequently copied templates get a compiled method.
        foreach (var make in (Func<SceneObject>[])[() => Objects.Instantiate(read),
            () => Objects.Instantiate(Objects.Instantiate(template)), CopyOften])
        {
            var copy = make();
            var s = copy.Get<Sample>()!;
            var back = copy.Transform.Find("Back")!;
            Assert.Equal((-7, long.MaxValue, 0.1f, 1 / 3.0, Fruit.Apple | Fruit.Pear), (s.Number, s.Big, s.Real, s.Exact, s.Flags));
            Assert.Equal((new Vector3(1, 2, 3), new Color(0.1f, 0.2f, 0.3f, 0.4f), new Bounds(Vector3.One, Vector3.UnitX)),
                (s.Place, s.Tint, s.Span));
            Assert.Equal("茶 \"a\"\n", s.Text);
            Assert.Equal(["x", ""], s.Names);
            Assert.Equal([[1, 2], [], [3]], s.Rows);
            // The second entry never got a title, and its null arrives as an empty string in the
            // copies.
            Assert.Equal(("one", 2, "", "below"), (s.Entries[0].Title, s.Entries[0].Amount, s.Entries[1].Title, s.Entries[1].Parts[0].Title));
            Assert.Equal((1, 2, WrapMode.Loop), (s.Step.At(0.5f), s.Step.At(1), s.Step.After));
            Assert.Equal((3, 1), (s.Spray.Max, s.Spray.High!.At(0.5f)));
            Assert.NotSame(template.Get<Sample>()!.Spray.High, s.Spray.High);
            Assert.Same(sound, s.Sound);
            // The arm belongs to another template, so the copy points to the very same component.
            // References within the template are moved to the copy's own objects instead, as the
            // next checks show.
            Assert.Same(other.GetBelow<Sample>(), s.OtherArm);
            Assert.Equal((4, 5, 0), (s.Mass, s.GetSecret(), s.RunTime));

            Assert.Same(back.Object.Get<Twin>(), s.Twin);
            Assert.Same(back.Object, s.Entries[0].Owner);
            Assert.Equal([back, null, copy.Transform], s.Nodes);
            Assert.NotSame(template.Get<Sample>()!.Entries[0], s.Entries[0]);
            s.Tapped.Raise(1);
            Assert.Equal([1f, 2f], s.Twin!.Taken);
            Assert.Equal((9, false), (s.Twin.Number, s.Twin.Enabled));
            Assert.Equal((new Vector3(1, 2, 3), new Vector3(2, 2, 2), 8, false),
                (back.LocalPosition, back.LocalScale, back.Object.Layer, back.Object.ActiveSelf));
            // A quarter turn about Y points forward along X. The small distance allows for the
            // rounding of the rotation.
            Assert.True(Vector3.Distance(Vector3.UnitX, back.Forward) < 0.0001f);
        }
        Assert.Empty(run.Errors);

        // Compiles the stored types directly instead of copying until it happens by itself. It is
        // the last of the three ways, so the two before it have run by then.
        SceneObject CopyOften()
        {
            foreach (var type in (Type[])[typeof(Sample), typeof(Twin), typeof(Entry)])
                StoredType.Of(type).Compile();
            return Objects.Instantiate(template);
        }
    }

    [Fact]
    public void What_is_used_in_battle_is_copied_ahead_before_what_only_might_be()
    {
        using var run = new HeadlessRun(options);
        Objects.AreBegunAhead = true;
        // The second one shows the cost without what the first use of the classes takes.
        Use(Figure("Tried"));
        var figure = Figure("Used");
        // The figure is prepared first and then followed by fifty others. No frame runs before its
        // first use, which therefore pays the full price.
        CopyPlan.Prepare(figure);
        Template[] others = [.. Enumerable.Range(0, 50).Select(i => Figure($"Other {i}"))];
        Array.ForEach(others, CopyPlan.Prepare);
        var (unready, _) = Use(figure);
        // These few frames are the time for copying ahead. That first use must have put the figure
        // before the fifty others, or its second use would cost as much again.
        run.Frames(5);
        var (ready, player) = Use(figure);

        Assert.True(ready < unready / 4, $"{unready} bytes, then {ready}");
        run.Seconds(0.5f);
        // Shows that the copy made ahead also works: the clip lifts each node from 0 to 1 within a
        // second, so Y is near 0.5 halfway.
        Assert.InRange(player.Transform.Find("Node 7")!.LocalPosition.Y, 0.4f, 0.6f);
        // Without this the collector could take the fifty templates once they are last used above,
        // and nothing would compete with the figure.
        GC.KeepAlive(others);

        static Template Figure(string name) => Author.Template(name, o =>
        {
            for (var i = 0; i < 20; i++)
                o.Child($"Node {i}");
            o.With<ClipPlayer>(player => player.Default = new()
            {
                Name = "rise",
                Length = 1,
                Tracks = [.. Enumerable.Range(0, 20)
                    .Select(i => new Track { Path = $"Node {i}", Target = "position", Curves = [new(), Curve.Line(0, 0, 1, 1), new()] })],
            });
        });

        // Counts the bytes allocated on the calling thread, so the measure does not depend on the
        // speed of the machine. The player is handed out to let the caller check the copy.
        static (long Bytes, ClipPlayer) Use(Template template)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var player = Objects.Instantiate(template).Get<ClipPlayer>()!;
            return (GC.GetAllocatedBytesForCurrentThread() - before, player);
        }
    }

    [Fact]
    public void Check_names_what_content_forgot()
    {
        // Hook may be null and is not complained about, while Icon may not. Row and the element of
        // Rows both lack an icon, yet one line stands for them. The list is compared in order.
        using var run = new HeadlessRun(options);
        var stray = new SceneObject("stray");
        var template = Author.Template("P_Shop", o => o.Child("Back").With<BackButton>(b =>
        {
            b.Rows = [new()];
            b.Stray = stray;
            b.Clicked.Bind(b, "TapBakc");
            b.Clicked.Bind(b, nameof(BackButton.TapBack));
        }));

        Assert.Equal(
        [
            "P_Shop/Back BackButton.Icon is not set",
            "P_Shop/Back BackButton.Stray leads out of the template",
            "P_Shop/Back BackButton.Clicked calls BackButton.TapBakc, which does not exist",
            "P_Shop/Back BackButton.Row.Icon is not set",
        ], template.Check());
    }

    static Template Reread(Template template, Func<EngineObject, string> pathOf, Func<string, Type, EngineObject?> find)
    {
        using var file = new MemoryStream();
        TemplateFile.Write(template, file, pathOf);
        // Writing leaves the stream at its end, where Read would find nothing.
        file.Position = 0;
        return TemplateFile.Read(file, find);
    }

    public sealed class BackButton : Component
    {
        public TextAsset Icon = null!;
        public TextAsset? Hook;
        public SceneObject? Stray;
        public EventList Clicked = new();
        public Row Row = new();
        public Row[] Rows = [];

        internal void TapBack() { }
    }

    public sealed class Row
    {
        public TextAsset Icon = null!;
    }

    /// <summary>
    /// The gap between the values makes Apple | Pear 5, a number without a name of its own, so a
    /// combination has to survive as well.
    /// </summary>
    [Flags]
    public enum Fruit
    {
        Apple = 1,
        Pear = 4,
    }

    /// <summary>
    /// Holds a list of its own kind, which tests nesting, and an Owner, which tests references from
    /// inside plain objects.
    /// </summary>
    public sealed class Entry
    {
        public string Title = null!;
        public int Amount = 1;
        public SceneObject? Owner;
        public List<Entry> Parts = [];
    }

    /// <summary>
    /// Several defaults differ from what the test stores, such as Number with 3 against -7 and Mass
    /// with 1 against 4, so a field that is lost on the way shows up.
    /// </summary>
    public class Sample : Component
    {
        public int Number = 3;
        public long Big;
        public float Real;
        public double Exact;
        public Fruit Flags;
        public Vector3 Place;
        public Color Tint = Color.White;
        public Bounds Span;
        public string Text = null!;
        public string[] Names = null!;
        public List<int[]> Rows = null!;
        public Entry[] Entries = null!;
        public Curve Step = null!;
        public MinMax Spray;
        public TextAsset? Sound;
        public Sample? OtherArm;
        public Twin? Twin;
        public Transform?[] Nodes = [];
        public EventList<int> Tapped = new();
        [NotStored] public int RunTime;
        [Stored] int secret;

        /// <summary>
        /// The attribute goes to the hidden field behind the property, since that is what holds the
        /// value.
        /// </summary>
        [field: Stored]
        public float Mass { get; set; } = 1;

        public void SetSecret(int value) => secret = value;

        public int GetSecret() => secret;
    }

    /// <summary>
    /// Inherits the fields of Sample, so its Number of 9 tests stored fields of a base class.
    /// </summary>
    public sealed class Twin : Sample
    {
        internal List<float> Taken = [];

        internal void Take(float value) => Taken.Add(value);
    }
}
