/*
 * Stages a slot machine with painted drums and modelled toys, spins it to planned results and
 * films it. ReelTrial.Begin builds the scene, Spin chooses stops for a result and starts the
 * routine Play, and Play clears IsBusy at its end. The routines advance with the host's frames, so
 * a caller steps frames until IsBusy falls and can then compare Shown with the plan.
 * ReelPictures.Run does this for each kind of result, after a payout simulation that needs no
 * scene, and then takes pictures of one further spin. Winning lines are known by bits, which Bits,
 * lines and AddToys must number alike.
 */
using System.Collections;
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Casino;
using static System.MathF;
using FrameAnimation = Vantoria.Game.Screens.Casino.QorCasinoFrameAnimation;

namespace Vantoria.Content.Preview;

/// <summary>The game's own drums in their cabinet: they stop where a planned result says, and win what it pays.</summary>
internal sealed class ReelTrial : Component
{
    /// <summary>
    /// Play multiplies what Reels.Pay gives by this: a result that pays 10 counts up to +300.
    /// </summary>
    const int Bet = 30;

    /// <summary>
    /// Shared by the bend of the symbols in Build and the frames in AddToys; with two different
    /// radii the frames would miss the rows.
    /// </summary>
    const float DrumRadius = 196;

    /// <summary>Seconds that the drums turn before the first one is stopped, and that the last one keeps them waiting.</summary>
    const float Idle = 1.5f, Tension = 1;

    /// <summary>
    /// From left to right: the index is also the one into Reels.Strips and into the rows of Shown.
    /// </summary>
    readonly List<QorCasinoSlotReel> reels = [];
    /// <summary>
    /// The frames of line i in Reels.Lines stand under the key 1 &lt;&lt; i, the bit that Bits
    /// gives to that line.
    /// </summary>
    readonly Dictionary<int, SceneObject> lines = [];
    /// <summary>
    /// Begin fills this and the fields below, partly through Build and AddToys, so an instance has
    /// to come from there.
    /// </summary>
    PackedToys toys = null!;
    Camera front = null!, flat = null!;
    SceneObject dim = null!, lever = null!;
    FrameAnimation medals = null!;
    Label count = null!;
    ParticleSystem buttons = null!;
    ClipPlayer warden = null!, guest = null!;
    (int Left, int Middle, int Right) stops;
    float began;

    /// <summary>
    /// The flat camera draws the painted cabinet; the front one clears just the depth and lays the
    /// toys over it.
    /// </summary>
    public Camera[] Cameras => [flat, front];

    /// <summary>
    /// Counted from the latest Spin, which makes it the clock for the pictures in ReelPictures.Run.
    /// </summary>
    public float Passed => Time.Now - began;

    /// <summary>
    /// True from Spin to the last step of Play, the celebration included.
    /// </summary>
    public bool IsBusy { get; private set; }

    public static ReelTrial Begin(string contentFolder, string outFolder, int width, int height)
    {
        var (root, camera) = TemplatePictures.Stage(width, height);
        var trial = root.Object.Add<ReelTrial>();
        (trial.flat, trial.toys) = (camera, new(outFolder));
        // This camera sees the layer UI2D alone and the front one all the others, so nothing is
        // drawn by both.
        camera.Mask = 1 << (int)Layer.UI2D;
        trial.Build(contentFolder, root);
        trial.AddToys(width, height);
        return trial;
    }

    /// <summary>
    /// Call it while IsBusy is false, since a second Play would share the stops and the drums with
    /// the first. The result must be one that the drums can show, or there is no place to choose
    /// from.
    /// </summary>
    public void Spin(string result, RandState chance)
    {
        var possible = Reels.Stops()[result].ToArray();
        // Of all places that show it, one that keeps the last drum awaited is the best theatre.
        var waited = Array.FindAll(possible, stop => Reach(stop) != 0);
        // The length in Range must be that of the list that is indexed, hence the same condition
        // twice.
        stops = (waited.Length > 0 ? waited : possible)[chance.Range(0, waited.Length > 0 ? waited.Length : possible.Length)];
        (began, IsBusy) = (Time.Now, true);
        // IsBusy is already set here, so a caller that loops on it cannot leave before the routine
        // has begun.
        StartRoutine(Play(result));
    }

    /// <summary>What the drums show, read off the drums.</summary>
    public string Shown()
    {
        // The first index is the drum, the second the row plus one, because the rows of
        // Reels.Lines run from -1 to 1.
        int[,] rows = new int[3, 3];
        // Each drum has a ring of five symbols. Adding 5 keeps the index from going below zero:
        // with the centre at 0, row -1 gives 4.
        for (var drum = 0; drum < 3; drum++)
            for (var row = -1; row <= 1; row++)
                rows[drum, row + 1] = (int)reels[drum].slotSymbol[(reels[drum].centerPrefabIndex + row + 5) % 5].SlotSymbol;
        // A line wins when its three symbols are equal. Sorting makes the text independent of the
        // order of the lines, so it can be compared with a plan.
        var won = Reels.Lines.Select(line => (rows[0, line.Left + 1], rows[1, line.Middle + 1], rows[2, line.Right + 1]))
            .Where(line => line.Item1 == line.Item2 && line.Item2 == line.Item3).Select(line => line.Item1).Order();
        // Night bells count on the middle drum alone, once for each row that shows one, whether or
        // not a line wins.
        var bells = Enumerable.Range(0, 3).Where(row => rows[1, row] == Reels.NightBell).Select(_ => Reels.NightBell);
        // Bells come first, then the winning symbols, filled up with 9: a single line of symbol 3
        // without bells gives "399", and nothing at all gives "999".
        return string.Concat(bells.Concat(won)).PadRight(3, '9');
    }

    /// <summary>
    /// Bits of the lines on which the first two drums agree. Anything but 0 means that the last
    /// drum may still complete a line, which is what Spin prefers and Play draws out.
    /// </summary>
    static int Reach((int Left, int Middle, int Right) stop) => Bits(line => Reels.Symbol(0, stop.Left, line.Left) == Reels.Symbol(1, stop.Middle, line.Middle));

    static int Bits(Func<(int Left, int Middle, int Right), bool> holds) =>
        Enumerable.Range(0, Reels.Lines.Length).Where(i => holds(Reels.Lines[i])).Sum(i => 1 << i);

    /// <summary>
    /// The drums stop one after another, because each Stop is waited for before the next begins.
    /// What the last win left on the screen is hidden first.
    /// </summary>
    IEnumerator Play(string result)
    {
        foreach (var line in lines.Values)
            line.SetActive(false);
        count.Object.SetActive(false);
        // Not waited for: the pull takes .8 seconds and is over before the first drum stops after
        // Idle.
        StartRoutine(PullLever());
        foreach (var reel in reels)
            reel.StartRoutine(reel.StartSpin(isMax: false));
        yield return Wait.Seconds(Idle);
        yield return StartRoutine(Stop(0, stops.Left));
        yield return StartRoutine(Stop(1, stops.Middle));
        // With no pair on any line the last drum stops at once, without darkness or charge.
        if (Reach(stops) != 0)
        {
            dim.SetActive(true);
            warden.CrossFade("charge", .1f);
            yield return Wait.Seconds(Tension);
        }
        yield return StartRoutine(Stop(2, stops.Right));
        dim.SetActive(false);
        // Taken from the planned result and not from the drums; Shown is the separate check that
        // both agree.
        var won = Reels.Pay(result) * Bet;
        warden.CrossFade(won > 0 ? "win" : "idle", .1f);
        guest.CrossFade(won > 0 ? "hurt" : "idle", .1f);
        if (won > 0)
            yield return StartRoutine(Celebrate(won));
        IsBusy = false;
    }

    /// <summary>
    /// StopSpin just gives the order; the drum still rolls to its place, so this ends when its
    /// animation does.
    /// </summary>
    IEnumerator Stop(int drum, int at)
    {
        reels[drum].StopSpin(at);
        while (reels[drum].IsAnimation)
            yield return null;
    }

    IEnumerator PullLever()
    {
        for (var t = 0f; t < .8f; t += Time.Frame)
        {
            // Down to -75 degrees in .16 seconds, then a swing that dies away. Both halves give
            // -75 at .16, so there is no jump, and at .8 seconds less than a tenth of a degree is
            // left.
            lever.Turned(t < .16f ? -75 * t / .16f : -75 * Exp(-8 * (t - .16f)) * Cos(12 * (t - .16f)), 0, 0);
            yield return null;
        }
    }

    /// <summary>The number stops when the last button lands.</summary>
    IEnumerator Celebrate(int won)
    {
        // The same test as for Reach, but carried on to the third drum, so that a mere pair gets
        // no frames.
        var bits = Bits(line => Reels.Symbol(0, stops.Left, line.Left) == Reels.Symbol(1, stops.Middle, line.Middle)
            && Reels.Symbol(1, stops.Middle, line.Middle) == Reels.Symbol(2, stops.Right, line.Right));
        // Each line is set on or off by its own bit: with bits 5, the keys 1 and 4 light up.
        foreach (var (bit, line) in lines)
            line.SetActive((bits & bit) != 0);
        buttons.Play();
        count.Object.SetActive(true);
        medals.Play(1);
        const float time = 1.3f;
        // The number grows evenly with time: of 300 medals, 150 are shown after .65 seconds.
        for (var t = 0f; t < time; t += Time.Frame)
        {
            count.Text = $"+{(int)(won * Math.Min(1, t / time))}";
            // The frames of the winning lines pulse together between .4 and 1 of their opacity,
            // nearly four times a second.
            foreach (var line in lines.Values.Where(line => line.ActiveSelf))
                foreach (var frame in line.Transform)
                    frame.Object.Get<MeshRenderer>()!.Material!.Color = new(1, 1, 1, .7f + .3f * Cos(t * 24));
            yield return null;
        }
        // The last step of the loop falls short of the full time, so the exact sum is written
        // here.
        count.Text = $"+{won}";
    }

    /// <summary>
    /// Describes the symbol and the cabinet as templates, packs them with their pictures into a
    /// bundle in memory, and sets up the scene from what is read back.
    /// </summary>
    void Build(string contentFolder, Transform root)
    {
        var symbol = Author.Template("Symbol", o =>
        {
            var bend = o.Child("Bend").With<DrumBend>();
            bend.radius = DrumRadius;
            o.With<QorCasinoSlotSymbol>().spriteSymbol = bend.picture = bend.Object.Child("Picture").Scaled(ReelArt.SymbolWidth, ReelArt.SymbolHeight)
                .With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (new() { Name = ReelArt.Symbols }, "symbol02", 2));
        });
        // Painted once and used twice: for the nodes in the template and for the atlases in the
        // bundle, under the same names.
        Canvas room = ReelArt.PaintRoom(), box = ReelArt.PaintCase();
        var screen = Author.Template("Reels", o =>
        {
            o.Painting(ReelArt.Room, room, 0, 0, -20);
            var cabinet = o.Child("Cabinet").At(ReelArt.Left, 0, -10);
            for (var i = 0; i < 3; i++)
            {
                var window = cabinet.Child("Window").At((i - 1) * ReelArt.Apart, ReelArt.Middle).Cuts(new(0, 0, ReelArt.Width, ReelArt.Height)).Object;
                window.Box("white", 0, 0, ReelArt.Width, ReelArt.Height, 0).Color = Kit.Rgb(0xF6E6CC);
                window.Child("Reel").With<QorCasinoSlotReel>(reel => reel.slotSymbolPrefab = symbol);
            }
            var face = o.Child("Face").At(ReelArt.Left, 0, -30);
            face.Painting(ReelArt.Case, box, 0, 15, 0);
            var number = face.Child("Medals").At(0, -190, -5);
            var ramps = number.With<FrameAnimation>();
            number.Text("Count", "", 0, 2, 44, Ink.Number, 400);
            ramps.animList =
            [
                new()
                {
                    // Celebrate plays this by its id. The number leaps from .2 to 1.5 of its size
                    // in 8 frames and settles at 1 by frame 20.
                    id = 1,
                    list =
                    [
                        new() { type = FrameAnimation.INTERFACEANIMATIONTYPE.SCALE, startFrame = 0, endFrame = 8, start = new(.2f), end = new(1.5f) },
                        new() { type = FrameAnimation.INTERFACEANIMATIONTYPE.SCALE, startFrame = 8, endFrame = 20, start = new(1.5f), end = Vector3.One },
                    ],
                },
            ];
        });
        var writer = new BundleWriter("reels");
        UiAssets.AddTo(writer, contentFolder);
        var (picture, sprites) = IconAtlas.Lay(.5f, ReelArt.PaintSymbols());
        UiAssets.AddAtlas(writer, ReelArt.Symbols, picture, .5f, sprites);
        PaintedAtlas.Add(writer, ReelArt.Room, room, isOpaque: true);
        PaintedAtlas.Add(writer, ReelArt.Case, box, isOpaque: false);
        writer.Add(symbol);
        writer.Add(screen);
        // The name must be that of the template above.
        var made = Objects.Instantiate(Bundle.Open(writer.ToBytes()).Load<Template>("Reels")!, root);
        made.SetLayerTree((int)Layer.UI2D);
        // The windows were added from left to right, and the loop below relies on that order to
        // give each drum its own strip.
        reels.AddRange(made.GetAllBelow<QorCasinoSlotReel>());
        for (var drum = 0; drum < 3; drum++)
        {
            reels[drum].Init([.. Reels.Strips[drum].Select(one => (SLOT_SYMBOL)one)]);
            // Set again after Init, so that whatever Init puts below the drum is seen by the flat
            // camera too.
            reels[drum].Object.SetLayerTree((int)Layer.UI2D);
        }
        (count, medals) = (made.Transform.FindBelow("Count")!.Object.Get<Label>()!, made.GetBelow<FrameAnimation>()!);
        count.Object.SetActive(false);
    }

    /// <summary>Stands in front of the cabinet, in depth.</summary>
    void AddToys(int width, int height)
    {
        var stage = new SceneObject("Stage");
        front = DeepSight.Look(stage.Transform, width, height);
        (front.Clear, front.Depth, front.Mask) = (ClearMode.Depth, 5, ~(1 << (int)Layer.UI2D));
        warden = Stand(stage, "Quay Coat", 262, -212, -1.2f, 90, 1.45f);
        guest = Stand(stage, "Emberling", 440, -196, 0, 270, 1.25f);
        var arm = DeepSight.At(176, -20, 0);
        lever = stage.Child("Lever").At(arm.X, arm.Y, arm.Z);
        lever.Shape("Arm", ReelParts.Lever(), 0xFFFFFF);
        var frame = Frame();
        for (var i = 0; i < Reels.Lines.Length; i++)
        {
            var (left, middle, right) = Reels.Lines[i];
            // Hidden until Celebrate finds its bit.
            lines[1 << i] = stage.Child("Line").Off();
            foreach (var (drum, row) in (ReadOnlySpan<(int, int)>)[(-1, left), (0, middle), (1, right)])
            {
                // Where the bent drum shows the row.
                var (sin, cos) = SinCos(row * QorCasinoSlotReel.CELL_HEIGHT / DrumRadius);
                var at = DeepSight.At(ReelArt.Left + drum * ReelArt.Apart, ReelArt.Middle + sin * DrumRadius, 0);
                // The frame is lower by the cosine of the row's angle, as the drum leans away
                // there; in the middle row the cosine is 1 and the full 130 remain.
                lines[1 << i].Sheet("Frame", frame, "Effect/Blend").At(at.X, at.Y, at.Z).Scaled(156 / DeepSight.Unit, 130 * cos / DeepSight.Unit);
            }
        }
        dim = stage.Sheet("Dim", Dim(), "Effect/Blend").At(0, 0, .6f).Scaled(19, 11).Off();
        buttons = stage.Scraps(ReelArt.PaintButton().ToPicture().ToTexture(), p =>
        {
            var from = DeepSight.At(ReelArt.Left, -60, -1);
            p.Object.At(from.X, from.Y, from.Z).Turned(-80, 0, 0);
            (p.Duration, p.Rate, p.Shape, p.Angle, p.Radius) = (1.1f, 46, EmitShape.Cone, 34, 1.6f);
            (p.StartSpeed, p.GravityModifier, p.StartLifetime, p.StartSize) = (MinMax.Between(6, 10), 1.5f, 1.5f, MinMax.Between(.42f, .62f));
            (p.StartColor, p.StartColor2) = (Kit.Rgb(0xFFCE48), Kit.Rgb(0xF27A94));
        });
    }

    /// <summary>
    /// Takes a place in the flat picture's measure and converts it to depth. The toy must have a
    /// ClipPlayer below it, since Play fades its clips.
    /// </summary>
    ClipPlayer Stand(SceneObject stage, string toy, float x, float y, float z, float turn, float size)
    {
        var place = DeepSight.At(x, y, z);
        return toys.Put(toy, stage.Child(toy).At(place.X, place.Y, place.Z).Turned(0, turn, 0).Scaled(size, size, size).Transform).GetBelow<ClipPlayer>()!;
    }

    /// <summary>Gold thread around a symbol that wins.</summary>
    static Texture Frame()
    {
        var edge = Shape.Box(0, 0, 134, 108, 18);
        // The widest outline goes first; the narrower ones cover its middle, so orange and red
        // remain as rims around the gold.
        return new Canvas(-78, -65, 78, 65, 2).Fill(edge.Outline(9), 0xFFB030, .8f, 6).Fill(edge.Outline(5), 0xE8483F).Fill(edge.Outline(3), 0xFFD84A)
            .ToPicture().ToTexture();
    }

    /// <summary>The room darkens at its edges; the last drum stays in the light.</summary>
    static Texture Dim() => new Canvas(-560, -310, 560, 310, .4f).Fill(Shape.Box(0, 0, 1130, 640), (p, _) =>
    {
        // Distance from the last drum, measured in an ellipse: 1 is reached 150 to the side or 230
        // up or down.
        var far = ((p - new Vector2(ReelArt.Left + ReelArt.Apart, ReelArt.Middle)) / new Vector2(150, 230)).Length();
        return Canvas.Rgb(0x120A24, Canvas.Smooth(.75f, 1.7f, far) * .72f);
    }).ToPicture().ToTexture();
}

internal static class ReelParts
{
    /// <summary>
    /// The hub lies at the origin, so turning the node in PullLever swings the knob and leaves the
    /// hub in place.
    /// </summary>
    public static ModelMesh Lever() => Build(900, m =>
    {
        m.Metal(0xC8D0E0).Cone(new(0, 0, -.1f), new(0, 2.5f, -.1f), .10f, .075f);
        m.Metal(0xE8384A).Ball(new(0, 2.7f, -.1f), .33f);
        m.Metal(0xF6BE3E).Ball(new(0, 0, 0), new Vector3(.30f, .34f, .28f));
    });

    static ModelMesh Build(int triangles, Action<Model> recipe)
    {
        var model = new Model(null, triangles);
        recipe(model);
        return model.Build();
    }
}

/// <summary>Spins that must show what was planned, how much comes back in the long run, and pictures of one win.</summary>
internal static class ReelPictures
{
    /// <summary>
    /// Seconds after Spin, in rising order because Passed only grows. File names keep one decimal,
    /// so two moments must not round to the same tenth.
    /// </summary>
    static readonly float[] moments = [.12f, 1, 1.75f, 2.3f, 2.9f, 3.4f, 3.9f, 4.4f, 5.2f];

    public static int Run(string contentFolder, string outFolder, string result)
    {
        CheckPayout();
        var options = TemplatePictures.Options;
        (options.IsFilmed, options.FrameTime) = (true, 1 / 40f);
        Directory.CreateDirectory(Path.Combine(outFolder, "look"));
        Host.Start(options);
        try
        {
            var trial = ReelTrial.Begin(contentFolder, outFolder, 1280, 720);
            // A fixed seed, so each run chooses the same stops.
            var chance = new RandState(4);
            var film = new Film(trial.Cameras, new(1280, 720));
            foreach (var camera in trial.Cameras)
                camera.Enabled = false;
            var wrong = 0;
            // A result may stand in several chances, and one spin of each is enough. "999" is
            // added as the result of a spin that hits none of them.
            var results = Reels.Chances.Select(one => one.Result).Distinct().Append("999").ToArray();
            foreach (var planned in results)
            {
                trial.Spin(planned, chance);
                // Shown reads the drums, so it has to wait until they stand.
                while (trial.IsBusy)
                    Host.StepFrame();
                wrong += trial.Shown() == planned ? 0 : 1;
            }
            Console.WriteLine($"{results.Length} kinds of results on the drums, {wrong} of them wrong");

            trial.Spin(result, chance);
            var taken = new List<Picture>();
            foreach (var time in moments)
            {
                taken.Add(film.Take(() => trial.Passed, time));
                File.WriteAllBytes(Path.Combine(outFolder, "look", $"reels {time:0.0}.jpg"), taken[^1].ToJpeg(88));
            }
            File.WriteAllBytes(Path.Combine(outFolder, "look", "reels.jpg"), Film.Strip(taken, 3).ToJpeg(62));
        }
        finally
        {
            // Reached also when a spin or a picture throws, so the host does not stay running.
            Host.Stop();
        }
        return 0;
    }

    static void CheckPayout()
    {
        var stops = Reels.Stops();
        foreach (var result in Reels.Chances.Select(one => one.Result).Distinct())
            Console.WriteLine($"{result}: {stops[result].Count()} places show it, pays {Reels.Pay(result)}");
        var chance = new RandState(1);
        long paid = 0, won = 0;
        var free = 0;
        for (var spin = 0; spin < 2_000_000; spin++)
        {
            var at = chance.Range(0, 10000);
            // Walks down the weights until the number drops below zero. With weights 100 and 200,
            // a draw of 150 becomes 50, then -150, and takes the second. A draw beyond all weights
            // wins nothing.
            var (result, spins, _) = Reels.Chances.FirstOrDefault(one => (at -= one.Weight) < 0, (Result: "999", Free: 0, Weight: 0));
            if (free > 0)
                free--;
            else
                paid++;
            won += Reels.Pay(result);
            // Free spins do not add up: 2 left and 5 new ones make 5, not 7.
            free = Math.Max(free, spins);
        }
        // Free spins add to what is won but not to what is paid, so they raise the share.
        Console.WriteLine($"{100f * won / paid:0.0} percent come back in 2 million spins, {Reels.ExpectedPayout():0.0} expected");
    }
}
