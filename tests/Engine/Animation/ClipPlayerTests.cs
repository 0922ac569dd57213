/*
 * Plays clips on a bare figure with two nodes and compares the resulting heights, states and
 * messages frame by frame. Lift makes a clip that moves one node, Figure sets up a player with
 * such clips, and Height reads the node afterwards. Frames last a tenth of a second, so fades and
 * clip times fall on round numbers that can be worked out by hand. Animator and DrivenComponent
 * serve the tests about state steps and about tracks that write to members.
 */
namespace Vantoria.Engine.Tests.Animation;

public class ClipPlayerTests
{
    /// <summary>
    /// With this frame time a fade of 0.2 seconds takes two frames, and a clip of one second takes
    /// ten.
    /// </summary>
    static readonly HostOptions tenths = new() { FrameTime = 0.1f };

    /// <summary>A clip that takes a node's height from one value to another.</summary>
    static Clip Lift(string name, float length, float from, float to, WrapMode wrap = WrapMode.Default, string node = "Body") => new()
    {
        Name = name,
        Length = length,
        Wrap = wrap,
        Tracks = [new() { Path = node, Target = "position", Curves = [new(), Curve.Line(0, from, length, to), new()] }],
    };

    /// <summary>
    /// The nodes are attached before the clips are assigned, and the first clip becomes the
    /// default, which plays without being asked.
    /// </summary>
    static Action<ClipPlayer> Figure(params Clip[] clips) => player =>
    {
        foreach (var name in (string[])["Body", "Hand"])
            new SceneObject(name, isTemplate: false).Transform.SetParent(player.Transform, keepWorld: false);
        player.Clips = clips;
        player.Default = clips[0];
    };

    static float Height(ClipPlayer player, string node = "Body") => player.Transform.Find(node)!.LocalPosition.Y;

    [Fact]
    public void A_skill_clip_covers_the_base_clip_holds_and_ends_when_told()
    {
        using var run = new HeadlessRun(new() { FrameTime = 0.1f });
        var player = run.Make(Figure(Lift("idle", 1, 0, 1, WrapMode.Loop), Lift("strike", 0.4f, 10, 10)));

        List<string> steps = [];
        void Step(string what = "")
        {
            // Notes the height and the enabled states after one frame. A state that has ended
            // vanishes from the line even while the player still lists it.
            run.Frames(1);
            var states = player.States.Where(s => s.Enabled).Select(s => $"{s.Name}@{s.Time:0.0}x{s.Weight:0.0#}");
            steps.Add($"{what} {Height(player):0.0#}: {string.Join(", ", states)}".Trim());
        }

        Step("begins");
        // Wrap and layer are set before the clone is made, and the clone shows both: it covers
        // idle and holds beyond its length of 0.4.
        player["strike"]!.Wrap = WrapMode.ClampForever;
        player["strike"]!.Layer = 5;
        // After one frame the fade of 0.2 stands at half. Idle gives 0.2 and strike 10, so the
        // height is 0.1 + 5 = 5.1.
        var clone = player.CrossFadeNow("strike", 0.2f)!;
        Step("strikes");
        Step();
        Step();
        Step("holds");
        Step();
        // Idle is on another layer, so this fade alone does not end the clone. Its time of 0.5 is
        // already past the length of 0.4, and with Once it therefore ends in the next frame.
        player.CrossFade("idle");
        clone.Wrap = WrapMode.Once;
        Step("lets go");
        // In the frame in which it ends, the clone still sets the height and stays in the list,
        // though disabled. One frame later it is gone and idle shows through with 0.8.
        Assert.Contains(clone, player.States);
        Step();
        Assert.DoesNotContain(clone, player.States);
        // Stop leaves the node where it was, hence 0.8 with no state beside it.
        player.Stop();
        Step("stops");

        Assert.Equal(
        [
            "begins 0.1: idle@0.1x1.0",
            "strikes 5.1: idle@0.2x1.0, strike - Queued Clone@0.1x0.5",
            "10.0: idle@0.3x1.0, strike - Queued Clone@0.2x1.0",
            "10.0: idle@0.4x1.0, strike - Queued Clone@0.3x1.0",
            "holds 10.0: idle@0.5x1.0, strike - Queued Clone@0.4x1.0",
            "10.0: idle@0.6x1.0, strike - Queued Clone@0.5x1.0",
            "lets go 10.0: idle@0.7x1.0",
            "0.8: idle@0.8x1.0",
            "stops 0.8:",
        ], steps);
        Assert.False(player.Playing);
    }

    [Fact]
    public void A_restarted_skill_clip_blends_into_its_clone()
    {
        using var run = new HeadlessRun(tenths);
        var player = run.Make(Figure(Lift("strike", 1, 0, 10)));
        run.Frames(5);

        var clone = player.CrossFadeNow("strike", 0.2f);
        run.Frames(1);
        Assert.Equal((0.5f, 0.5f), (player["strike"]!.Weight, clone!.Weight));
        // The old state has reached 0.6 and height 6, the clone 0.1 and height 1. Both weigh one
        // half, which gives 3.5.
        Assert.Equal((6 + 1) / 2f, Height(player), 0.001f);

        run.Frames(1);
        // The fade is over after its second frame. Only the clone is left, at time 0.2 and height
        // 2, and it answers to its own name.
        Assert.False(player.IsPlaying("strike"));
        Assert.True(player.IsPlaying("strike - Queued Clone"));
        Assert.Same(clone, player["strike - Queued Clone"]);
        Assert.Equal(2, Height(player), 0.001f);
    }

    [Fact]
    public void A_cross_fade_asked_for_in_every_frame_is_one_fade()
    {
        using var run = new HeadlessRun(tenths);
        var player = run.Make(Figure(Lift("idle", 1, 0, 0, WrapMode.Loop), Lift("walk", 1, 8, 8, WrapMode.Loop)));

        List<float> heights = [];
        for (var i = 0; i < 5; i++)
        {
            // Asking again must not start the fade anew. Over 0.4 seconds the weight grows by a
            // quarter a frame, so the heights are 2, 4, 6 and 8.
            player.CrossFade("walk", 0.4f);
            run.Frames(1);
            heights.Add(MathF.Round(Height(player), 3));
        }

        Assert.Equal([2, 4, 6, 8, 8], heights);
        Assert.False(player.IsPlaying("idle"));
    }

    [Fact]
    public void A_clip_without_a_track_leaves_the_node_to_the_layers_below()
    {
        using var run = new HeadlessRun(tenths);
        // Wave moves only Hand, and lost aims at Tail, a node that Figure does not make. Both lie
        // above idle, but neither may take Body away from it.
        var player = run.Make(Figure(Lift("idle", 1, 3, 3, WrapMode.Loop), Lift("wave", 1, 7, 7, WrapMode.Loop, "Hand"),
            Lift("lost", 1, 1, 1, WrapMode.Loop, "Tail")));
        player["wave"]!.Layer = player["lost"]!.Layer = 1;
        player.Play("wave");
        player["lost"]!.Enabled = true;
        run.Frames(1);

        Assert.Equal((3, 7), (Height(player), Height(player, "Hand")));
    }

    [Fact]
    public void Turns_blend_the_shorter_way()
    {
        Clip Turned(string name, float degrees) => new()
        {
            Name = name,
            Length = 1,
            Wrap = WrapMode.Loop,
            Tracks = [new() { Path = "Body", Target = "euler", Curves = [Curve.Constant(degrees)] }],
        };
        using var run = new HeadlessRun(tenths);
        var player = run.Make(Figure(Turned("a", 350), Turned("b", 30)));
        player["b"]!.Enabled = true;
        run.Frames(1);

        // From 350 to 30 the short way is 40 degrees, with its middle at 10. A plain mean of the
        // numbers would give 190.
        Assert.Equal(10, player.Transform.Find("Body")!.LocalEuler.X, 0.01f);
    }

    [Fact]
    public void Clips_drive_fields_and_properties_and_send_messages()
    {
        using var run = new HeadlessRun(tenths);
        Track To(string target, params float[] values) => new() { Target = target, Curves = [.. values.Select(Curve.Constant)] };
        var target = run.Make<DrivenComponent>(d =>
        {
            var player = d.Object.Add<ClipPlayer>();
            player.Default = new()
            {
                Name = "drive",
                Length = 0.2f,
                Wrap = WrapMode.Loop,
                Tracks =
                [
                    To("DrivenComponent.share", 0.25f), To("DrivenComponent.count", 2.6f), To("DrivenComponent.Tint", 1, 0.5f, 0, 1),
                    To("DrivenComponent.place.z", 4), To("DrivenComponent.IsOpen", 1), To("DrivenComponent.missing", 1),
                    To("enabled:DrivenComponent", 0),
                ],
                Events = [new() { Time = 0, Operation = "Hear", Argument = 1 }, new() { Time = 0.15f, Operation = "Hear", Argument = 2 }],
            };
        });
        // Four frames of 0.1 are two rounds of the 0.2 long clip, so each event is sent twice.
        run.Frames(4);

        // A count of 2.6 is rounded to 3, and the track to place.z leaves x and y alone. The track
        // to a missing member does not hinder the others, and messages still arrive although the
        // clip disables the component.
        Assert.Equal((0.25f, 3, new Color(1, 0.5f, 0), new Vector3(1, 2, 4), true, false),
            (target.share, target.count, target.Tint, target.place, target.IsOpen, target.Enabled));
        Assert.Equal([1, 2, 1, 2], target.Heard);
    }

    [Fact]
    public void An_animator_goes_on_by_trigger_and_at_the_end()
    {
        using var run = new HeadlessRun(tenths);
        var body = new SceneObject("Body", isTemplate: false);
        var animator = run.Make<Animator>(a =>
        {
            body.Transform.SetParent(a.Transform, keepWorld: false);
            a.States = [new() { Name = "shut", Clip = Lift("s", 1, 0, 0) }, new() { Name = "open", Clip = Lift("o", 0.3f, 0, 3) },
                new() { Name = "stay", Clip = Lift("y", 1, 5, 5) }];
            // The first step waits for its trigger. The second has none and goes on when the clip
            // of its state ends, with a fade of two frames.
            a.Steps = [new() { From = "shut", Trigger = "open", To = "open" }, new() { From = "open", To = "stay", Fade = 0.2f }];
        });
        List<float> heights = [];
        void Step(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                run.Frames(1);
                heights.Add(MathF.Round(body.Transform.LocalPosition.Y, 3));
            }
        }
        Step(2);
        animator.SetTrigger("open");
        Step(7);

        // Open starts at 0 in the frame after the trigger and climbs to 3. Halfway through the
        // fade the height is (3 + 5) / 2 = 4, then stay holds 5.
        Assert.Equal([0, 0, 0, 1, 2, 3, 4, 5, 5], heights);
    }

    [Fact]
    public void Playing_clips_make_no_garbage()
    {
        using var run = new HeadlessRun(tenths);
        var player = run.Make(Figure(Lift("idle", 1, 0, 1, WrapMode.Loop), Lift("strike", 0.4f, 10, 10, WrapMode.Loop)));
        player["strike"]!.Layer = 5;
        // The fade lasts 100 seconds and the test 20, so blending goes on through the measured
        // frames.
        player.CrossFade("strike", 100);
        void Frames()
        {
            for (var i = 0; i < 100; i++)
            {
                player.CrossFade("idle");
                run.Frames(1);
            }
        }
        // A first round lets one-time allocations happen before counting starts. The second must
        // allocate nothing on this thread.
        Frames();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}

public class DrivenComponent : Component
{
    public float share;
    public int count;
    /// <summary>
    /// Three different values show whether a track to one axis touches the other two.
    /// </summary>
    public Vector3 place = new(1, 2, 3);

    internal List<int> Heard { get; } = [];

    public Color Tint { get; set; }

    public bool IsOpen { get; set; }

    /// <summary>
    /// Called by name through the events of a clip, with the argument of the event.
    /// </summary>
    void Hear(int what) => Heard.Add(what);
}
