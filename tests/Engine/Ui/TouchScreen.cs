/*
 * Builds the smallest scene in which widgets can be touched: a headless run, a UiRoot and an
 * orthographic camera with UiEvents. Areas made by Area get a collider and an Ear, and the Ears
 * write to one shared list, so the order of messages between areas is kept. Tests run frames
 * through Run, then read Heard; Dispose ends the run.
 */
namespace Vantoria.Engine.Tests.Ui;

/// <summary>A screen that takes touches, and records the calls of their handlers.</summary>
sealed class TouchScreen : IDisposable
{
    readonly HeadlessRun run = new();
    readonly List<string> heard = [];

    public TouchScreen()
    {
        Root = new SceneObject("Root").With<UiRoot>().Object;
        Camera = AddCamera(layer: 0);
    }

    public HeadlessRun Run => run;

    public SceneObject Root { get; }

    public Camera Camera { get; }

    /// <summary>Calls since the last reading.</summary>
    public string Heard
    {
        // Reading empties the list, so a second reading at once gives "". Keep the value if it is
        // checked twice.
        get
        {
            var all = string.Join(", ", heard);
            heard.Clear();
            return all;
        }
    }

    public Camera AddCamera(int layer, float depth = 0)
    {
        // From z -100 with a range of 200 it sees areas on both sides of z 0. Clearing depth alone
        // leaves the colours of an earlier camera standing.
        var camera = new SceneObject("Camera").At(0, 0, -100).With<Camera>(c =>
            (c.Orthographic, c.Size, c.Far, c.Clear, c.Mask, c.Depth) = (true, 1, 200, ClearMode.Depth, 1 << layer, depth));
        camera.Object.Add<UiEvents>();
        return camera;
    }

    /// <summary>A touch area that writes down its messages.</summary>
    public SceneObject Area(string name, float x = 0, float y = 0, float z = 0, float w = 100, float h = 100,
        SceneObject? parent = null, int layer = 0)
    {
        var area = (parent != null ? parent : Root).Child(name).At(x, y, z).On(layer);
        area.With<BoxCollider>(c => c.Size = new(w, h, 1));
        area.With<Ear>(e => e.Heard = heard);
        return area;
    }

    /// <summary>Converts design units to pixels.</summary>
    public Vector2 Pixel(float x, float y) => new Vector2(Screen.Width, Screen.Height) / 2 + Pixels(x, y);

    /// <summary>
    /// Converts a distance, with no shift to the middle of the screen: the height is 614 units, so
    /// at 1228 pixels one unit is two.
    /// </summary>
    public Vector2 Pixels(float x, float y) => new Vector2(x, y) * Screen.Height / 614;

    public void Dispose() => run.Dispose();

    sealed class Ear : Component
    {
        internal List<string> Heard = [];

        void OnPress(bool down) => Heard.Add(Name + (down ? " press" : " release"));

        void OnClick() => Heard.Add(Name + " click");

        void OnDrag(Vector2 by) => Heard.Add($"{Name} drag {by.X:0} {by.Y:0}");

        void OnHover(bool over) => Heard.Add(Name + (over ? " enter" : " leave"));

        void OnScroll(float steps) => Heard.Add($"{Name} scroll {steps}");
    }
}
