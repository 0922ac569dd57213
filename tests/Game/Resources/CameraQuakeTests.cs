/*
 * Checks the camera quake in a headless run: the offsets the manager returns over time and by
 * distance, and the way the controller moves the camera for the picture and puts it back
 * afterwards. Each test starts a quake first and then advances frames, because the offset is read
 * from the state after those frames.
 */
namespace Vantoria.Game.Tests.Resources;

public sealed class CameraQuakeTests : IDisposable
{
    readonly HeadlessRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_quake_swings_to_both_sides_and_dies_down()
    {
        var quake = run.Make<QorCameraQuakeManager>();
        quake.SetCameraQuake(1, 1, Vector3.Zero);
        List<float> felt = [];
        for (var i = 0; i < 49; i++)
        {
            run.Frames(1);
            felt.Add(quake.GetCameraQuake(Vector3.Zero).Y);
        }

        Assert.True(felt.Min() < -.1f && felt.Max() > .1f, "It has to move the picture up and down");
        // The last five of the 49 samples must lie within .05 and two frames later the offset must
        // be exactly zero, so a quake that fades but leaves a remainder fails.
        Assert.InRange(felt.TakeLast(5).Max(MathF.Abs), 0, .05f);
        run.Frames(2);
        Assert.Equal(Vector3.Zero, quake.GetCameraQuake(Vector3.Zero));
    }

    [Theory]
    [InlineData(50, 0, 5, 1)]    // depth does not count
    [InlineData(0, 55, 0, .5f)]
    [InlineData(0, 100, 0, 0)]
    public void It_is_felt_less_further_away(float x, float y, float z, float share)
    {
        var quake = run.Make<QorCameraQuakeManager>();
        quake.SetCameraQuake(1, 5, Vector3.Zero);
        run.Frames(4);
        // Taken at the quake's own position in the same frame as the distant reading, so their
        // ratio depends on distance alone.
        var full = quake.GetCameraQuake(Vector3.Zero);

        Assert.NotEqual(Vector3.Zero, full);
        Assert.Equal(full.Y * share, quake.GetCameraQuake(new(x, y, z)).Y, 1e-5f);
        quake.StopCameraQuake();
        Assert.Equal(Vector3.Zero, quake.GetCameraQuake(Vector3.Zero));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_the_picture_shakes(bool isUpright)
    {
        run.Make<QorCameraQuakeManager>().SetCameraQuake(1, 5, Vector3.Zero);
        var camera = new SceneObject("Camera").At(0, 1, 2);
        var seen = camera.Add<Camera>();
        if (isUpright)
            camera.Add<QorVirticalCameraOffset>().SetVirtical(true);
        camera.Add<QorCameraQuakeController>();
        run.Frames(4);

        // Twice in a frame, as when a picture is taken.
        for (var i = 0; i < 2; i++)
        {
            Each(step => step.BeforeCull(seen));
            Each(step => step.BeforeRender(seen));
            Assert.Equal(isUpright ? -8 : 2, camera.Transform.Position.Z);
            Assert.NotEqual(1, camera.Transform.Position.Y);
            // The exact resting position has to return here; otherwise the second pass would start
            // from a displaced camera and the shift would add up.
            Each(step => step.AfterRender(seen));
            Assert.Equal(new(0, 1, 2), camera.Transform.Position);
        }

        void Each(Action<ICameraSteps> step)
        {
            foreach (var component in camera.GetAll<ICameraSteps>())
                step(component);
        }
    }
}
