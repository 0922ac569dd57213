using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Toys;
using static System.MathF;

namespace Vantoria.Content.Preview;

/// <summary>
/// Six planets on a ring that the pointer turns, drawn in perspective by the same flat camera that draws the widgets, and touched where they
/// are seen.
/// </summary>
internal sealed class PlanetTrial : Component
{
    /// <summary>
    /// As far from the lens as the flat camera stands from the widgets, and farther: their touch areas keep that distance and lie behind
    /// every button.
    /// </summary>
    const float Middle = 149, Radius = 46, Lean = 12;

    /// <summary>World units of a planet's own unit, before the scales of the chosen one and the others.</summary>
    const float Size = 6.2f, Chosen = 4.8f, Other = 4.2f;

    /// <summary>Of the hoop above the planets.</summary>
    const float Height = 35;

    /// <summary>The sky stands here, in front of the end of the flat camera's sight.</summary>
    const float Sky = 98;

    static readonly (string Name, Func<ModelMesh> Look, bool IsOpen)[] all =
    [
        ("Honeycomb Moon", PlanetToys.Honeycomb, true), ("Orchard Below", PlanetToys.Orchard, true), ("The Long Yarn", PlanetToys.Yarn, true),
        ("", PlanetToys.Wrapped, false), ("", PlanetToys.Wrapped, false), ("Tide Marble", PlanetToys.Tides, true),
    ];

    readonly List<Planet> planets = [];
    Camera main = null!;
    QorPerspectiveRenderingData lens = null!;
    Transform ring = null!, hoop = null!;
    Label name = null!;
    Vector2 lastPointer;
    float angle, shown;

    public int Front => (int)(Maths.Repeat(angle, 360) + 30) % 360 / 60;

    public static PlanetTrial Begin(string contentFolder, int width, int height)
    {
        var (root, camera) = TemplatePictures.Stage(width, height);
        (camera.IsMain, camera.Target) = (true, new RenderTexture(width, height));
        var trial = root.Object.Add<PlanetTrial>();
        trial.main = camera;
        trial.lens = root.Object.Add<QorPerspectiveRenderingData>();
        // Narrower than usual, so that the ring fills a wide screen; held upright its neighbours look in at both edges.
        trial.lens.fieldOfView = height > width ? 56 : 36;
        trial.lens.InitializePerspectiveCam();
        trial.lens.PerspectiveCam!.Target = camera.Target;
        var isUpright = height > width;
        var screen = Objects.Instantiate(TemplatePictures.Packed(contentFolder, Author.Template("Universe", o =>
        {
            o.Button("Back", Look.Back, "Back", isUpright ? -210 : -450, isUpright ? 490 : 255, 150, o.With<OpenedWindow>(), "");
            var plate = o.Child("Plate").At(0, isUpright ? -360 : -262);
            plate.Box("ribbon", 0, 0, 430, 70);
            plate.Text("Name", "Honeycomb Moon", 0, 6, 32, Ink.Title, 320);
        })).Single(), root);
        // In the world and not in the space of the screens, whose scale changes when the device is turned.
        var size = (isUpright ? 1 : 16 / 9f) * 2;
        new SceneObject("Sky").Sheet("Night", UniverseArt.Paint(1.2f).ToPicture().ToTexture(), "Effect/Blend").At(0, 0, Sky).Scaled(size, size);
        trial.name = screen.Transform.FindBelow("Name")!.Object.Get<Label>()!;
        trial.Build();
        return trial;
    }

    /// <summary>Turns the ring to degrees and waits until the front one has grown.</summary>
    public Picture Show(float degrees, bool withAreas)
    {
        Turn(degrees);
        for (var i = 0; i < 16; i++)
            Host.StepFrame();
        foreach (var planet in planets)
            planet.ShowArea(withAreas);
        Host.StepFrame();
        Host.StepFrame();
        return Picture.FromTexture(main.Target!);
    }

    /// <summary>For each planet, how many of the points that show it answer with it, and how many beside it don't.</summary>
    public IEnumerable<string> AskTouches()
    {
        foreach (var planet in planets.OrderBy(planet => planet.Distance))
        {
            var (middle, radius) = planet.Seen;
            int hits = 0, misses = 0, hidden = 0;
            for (var i = 0; i < 16; i++)
            {
                var way = new Vector2(Cos(i * PI / 8), Sin(i * PI / 8)) * radius;
                var inside = Touched(middle + way * .8f);
                hits += inside == planet ? 1 : 0;
                hidden += inside != planet && inside != null ? 1 : 0;
                misses += Touched(middle + way * 1.25f) != planet ? 1 : 0;
            }
            yield return $"{planet.Object.Name}: {hits} of 16 inside, {hidden} of them behind a nearer one; {misses} of 16 outside are free";
        }
    }

    Planet? Touched(Vector2 pixel) => PhysicsWorld.RayCast(main.ScreenRay(pixel), out var hit, 300) ? hit.Collider!.Get<Planet>() : null;

    protected internal override void FrameStep()
    {
        if (Input.PointerHeld() && !Input.PointerDown())
            Turn(angle - (Input.Pointer.X - lastPointer.X) * .25f);
        lastPointer = Input.Pointer;
        for (var i = 0; i < planets.Count; i++)
            planets[i].Step(i == Front);
    }

    void Turn(float degrees)
    {
        angle = degrees;
        // Only their places change: whoever comes to the front shows its face.
        foreach (var planet in planets)
            planet.Transform.Position = ring.Position + Vector3.Transform(planet.Transform.Position - ring.Position, Maths.AngleAxis(angle - shown, ring.Up));
        hoop.LocalEuler = new(0, angle, 0);
        shown = angle;
        name.Text = all[Front].IsOpen ? all[Front].Name : "? ? ?";
        foreach (var planet in planets)
            planet.Fit();
    }

    void Build()
    {
        // The ring belongs to the world and not to the space of the screens.
        ring = new SceneObject("Ring").Transform;
        var eye = lens.PerspectiveCam!.Transform;
        ring.Position = eye.Position + eye.Forward * Middle + eye.Up * 2.2f;
        ring.Euler = new(-Lean, 0, 0);
        for (var i = 0; i < all.Length; i++)
        {
            var way = Vector3.Transform(-Vector3.UnitZ, Maths.AngleAxis(-60 * i, Vector3.UnitY)) * Radius;
            var planet = ring.Object.Child("Planet" + i).At(way.X, way.Y, way.Z).Scaled(Size * Other, Size * Other, Size * Other);
            planets.Add(planet.Add<Planet>());
            planets[i].Build(all[i].Look(), lens, main, all[i].IsOpen, Size);
        }
        hoop = ring.Object.Shape("Hoop", PlanetToys.Hoop(), 0xFFFFFF).At(0, Height).Scaled(2 * Radius, 2 * Radius, 2 * Radius).Transform;
        planets[0].Hand(hoop.Object.GetAllBelow<MeshRenderer>());
        Turn(0);
    }

    internal sealed class Planet : Component, QorIThreeDimensionalBehaviour
    {
        CapsuleCollider area = null!;
        QorPerspectiveRenderingData data = null!;
        Camera main = null!;
        Transform look = null!;
        SceneObject? mark;
        Vector3 size;
        float scale = Other, unit;
        bool isOpen;

        public Matrix4x4 PerspectiveMatrix { get; set; }

        public Matrix4x4 ViewMatrix { get; set; }

        public Vector3 PerspectiveCameraPos { get; set; }

        public Vector3 PerspectiveCameraRot { get; set; }

        public float Distance => data.PerspectiveCam!.WorldToScreen(Transform.Position).Z;

        /// <summary>Middle and radius in pixels.</summary>
        public (Vector2 Middle, float Radius) Seen
        {
            get
            {
                var eye = data.PerspectiveCam!;
                Vector3 middle = eye.WorldToScreen(Transform.Position), side = eye.WorldToScreen(Transform.Position + eye.Transform.Right * unit * scale * .46f);
                return (new(middle.X, middle.Y), side.X - middle.X);
            }
        }

        public void Build(ModelMesh mesh, QorPerspectiveRenderingData data, Camera main, bool isOpen, float unit)
        {
            (this.data, this.main, this.isOpen, this.unit) = (data, main, isOpen, unit);
            look = Object.Shape("Look", mesh, 0xFFFFFF).Turned(0, 0, 10).Transform;
            // The thread on which it hangs.
            Object.Shape("Thread", Parcels.RopePiece, 0xFFFFFF).Scaled(.22f, Height / unit / Other - .42f, .22f).At(0, Height / unit / Other - .05f);
            area = Object.With<CapsuleCollider>(area => area.Radius = area.Height = .5f);
            size = area.Radius * Transform.WorldScale;
            this.Capture(data);
            ApplyPerspectiveRendering();
        }

        public void ApplyPerspectiveRendering() => this.Hand(Object.GetAllBelow<MeshRenderer>());

        public void ApplyPerspectiveScaling() => PlanetSight.Fit(area, size, isOpen ? 1 : .857f, data.PerspectiveCam!, main);

        public void Fit() => ApplyPerspectiveScaling();

        public void Step(bool isFront)
        {
            if (isOpen)
                look.LocalEuler = new(0, Time.Now * 14, 10);
            var goal = isFront ? Chosen : Other;
            if (scale == goal)
                return;
            scale = scale < goal ? Min(goal, scale + Time.Frame * 3) : Max(goal, scale - Time.Frame * 3);
            Transform.LocalScale = new(unit * scale);
            Fit();
        }

        /// <summary>A ring where the main camera's touches meet it.</summary>
        public void ShowArea(bool on)
        {
            if (mark != null)
                Destroy(mark);
            if (!on)
                return;
            mark = new SceneObject("Mark");
            mark.Light("Ring", areaRing.Value, 0);
            mark.Transform.Position = Transform.ToWorld(area.Center);
            mark.Transform.LocalScale = new(area.Radius * Transform.WorldScale.X * 2);
        }

        static readonly Lazy<Texture> areaRing = new(() => new Canvas(-64, -64, 64, 64, 3)
            .Fill(Shape.Circle(0, 0, 62).Outline(1.2f), 0x8AFFE0).ToPicture().ToTexture());
    }
}

/// <summary>The ring of planets held both ways, with and without its touch areas.</summary>
internal static class PlanetPictures
{
    public static int Run(string contentFolder, string outFolder)
    {
        var options = TemplatePictures.Options;
        (options.IsFilmed, options.FrameTime) = (true, 1 / 40f);
        Directory.CreateDirectory(Path.Combine(outFolder, "look"));
        foreach (var isUpright in (ReadOnlySpan<bool>)[false, true])
        {
            Host.Start(options);
            try
            {
                var trial = PlanetTrial.Begin(contentFolder, isUpright ? 720 : 1280, isUpright ? 1280 : 720);
                foreach (var (degrees, areas) in (ReadOnlySpan<(float, bool)>)[(0, false), (22, true), (120, false), (180, false)])
                {
                    var picture = trial.Show(degrees, areas);
                    File.WriteAllBytes(Path.Combine(outFolder, "look", $"planets {(isUpright ? "upright " : "")}{degrees}.jpg"), picture.ToJpeg(88));
                    if (areas)
                        foreach (var line in trial.AskTouches())
                            Console.WriteLine(line);
                }
            }
            finally
            {
                Host.Stop();
            }
        }
        return 0;
    }
}
