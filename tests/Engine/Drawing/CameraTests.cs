/*
 * Checks how a camera turns places into pixels and back, which way the axes run in the battle
 * view, and in which order several cameras call the components that listen. Render textures give
 * the cameras of the first two tests a known size. In the last test Steps and Hearer write into
 * one shared list, so the order of calls across cameras and objects can be read from it.
 */
using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Tests.Drawing;

public class CameraTests
{
    [Theory]
    [InlineData(true, 1280, 720, 0, 0, 1, 1)]
    [InlineData(false, 1280, 720, 0.25f, 0.5f, 0.5f, 0.5f)]
    [InlineData(true, 720, 1280, 0.5f, 0, 0.5f, 0.25f)]
    [InlineData(false, 720, 1280, 0, 0, 1, 1)]
    public void Points_lead_to_the_screen_and_back(bool orthographic, int width, int height, float x, float y, float w, float h)
    {
        using var run = new HeadlessRun();
        var camera = run.Make<Camera>(c => (c.Orthographic, c.Target, c.Rect) =
            (orthographic, new RenderTexture(width, height), new Rect(x, y, w, h)));
        camera.Transform.Position = new Vector3(12, 3, -4);
        camera.Transform.Euler = new Vector3(20, 250, 10);

        // Seven ahead, 1.5 to the right and one down, so the pixel must lie right of the middle of
        // Rect and below it, with a depth of 7. Pixels count upwards: in the second case the
        // middle is (640, 540).
        var point = camera.Transform.Position + camera.Transform.Forward * 7 + camera.Transform.Right * 1.5f - camera.Transform.Up;
        var pixel = camera.WorldToScreen(point);
        Assert.Equal(7, pixel.Z, 4);
        Assert.True(pixel.X > (x + w / 2) * width && pixel.Y < (y + h / 2) * height);
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(pixel)) < 0.001f);

        // The matrices that draw say the same as the conversions.
        var drawn = Vector4.Transform(new Vector4(point, 1), camera.WorldToCamera * camera.Projection);
        var view = camera.WorldToViewport(point);
        // The viewport runs from 0 to 1 and clip space from -1 to 1, so 0.75 becomes 0.5.
        Assert.Equal(view.X * 2 - 1, drawn.X / drawn.W, 4);
        Assert.Equal(view.Y * 2 - 1, drawn.Y / drawn.W, 4);

        var ray = camera.ScreenRay(new Vector2(pixel.X, pixel.Y));
        Assert.True(Vector3.Distance(point, ray.At(Vector3.Distance(ray.Origin, point))) < 0.001f);
    }

    [Fact]
    public void The_battle_camera_shows_larger_z_on_the_right_and_larger_x_nearer()
    {
        using var run = new HeadlessRun();
        var camera = run.Make<Camera>(c => (c.Orthographic, c.Target) = (true, new RenderTexture(1280, 720)));
        camera.Transform.Position = new Vector3(40, 0, 0);
        camera.Transform.Euler = new Vector3(0, 270, 0);

        var middle = camera.WorldToScreen(Vector3.Zero);
        Assert.True(camera.WorldToScreen(Vector3.UnitZ).X > middle.X);
        Assert.True(camera.WorldToScreen(Vector3.UnitX).Z < middle.Z);
        Assert.Equal(0, camera.ScreenToWorld(new Vector3(640, 360, 40)).X, 3);
    }

    [Fact]
    public void Steps_around_the_drawing_come_in_order_and_once_for_each_object()
    {
        using var run = new HeadlessRun();
        List<string> heard = [];
        // The camera with the larger depth is made first, so the order heard below cannot come
        // from creation.
        var (late, early) = (Witness("late", 2), Witness("early", 1));
        var seen = Thing("seen", 0);
        // A second renderer on the same object, which is still heard once for each camera.
        seen.With<MeshRenderer>();
        Thing("hidden", 3);
        // Bit n of a mask lets layer n through; layer 3, where hidden lies, is in neither mask.
        early.Mask = 1;
        late.Mask = 1 | 1 << 5;
        run.Frames(1);

        Assert.Equal(["early cull", "seen", "early render", "early after", "late cull", "seen", "late render", "late after"], heard);
        Assert.True(Camera.Main == null);
        early.IsMain = late.IsMain = true;
        Assert.Same(late, Camera.Main);
        late.Object.SetActive(false);
        Assert.Same(early, Camera.Main);

        early.Transform.Position += new Vector3(1, 0, 0);
        run.Frames(1);
        // One unit in a frame makes 50 a second, so a frame counts as 0.02 seconds here.
        Assert.Equal(50, early.Velocity.X, 3);

        Camera Witness(string name, float depth)
        {
            var camera = new SceneObject(name).With<Camera>(c => c.Depth = depth);
            camera.Object.With<Steps>().Heard = heard;
            return camera;
        }

        SceneObject Thing(string name, int layer)
        {
            var o = new SceneObject(name).On(layer);
            o.With<MeshRenderer>();
            o.With<Hearer>().Heard = heard;
            return o;
        }
    }

    sealed class Steps : Component, ICameraSteps
    {
        internal List<string> Heard = null!;

        public void BeforeCull(Camera c) => Heard.Add($"{Name} cull");

        public void BeforeRender(Camera c) => Heard.Add($"{Name} render");

        public void AfterRender(Camera c) => Heard.Add($"{Name} after");
    }

    sealed class Hearer : Component, IWillDraw
    {
        internal List<string> Heard = null!;

        public void WillDraw(Camera camera) => Heard.Add(Name);
    }
}
