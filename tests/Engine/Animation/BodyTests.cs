/*
 * Runs a small jointed figure through frames and measures how Felt and ViewTurn pose it: turned
 * towards the camera, with a level head, stretched in flight. Unit builds the same tree for each
 * test, with the stretching node above the turning one. The tests move or tilt nodes from outside,
 * let frames pass so that the components react, and then compare angles, places or lengths.
 */
namespace Vantoria.Engine.Tests.Animation;

public class BodyTests
{
    /// <summary>A unit as models are built: Stand, Felt, Ball, Turn, Head.</summary>
    static Transform Unit(float facing)
    {
        // Felt stands 0.5 up and Turn 0.5 down again, so the head ends at 0.5 - 0.5 + 1 = 1 above
        // the unit's origin.
        var unit = new SceneObject("Unit").Turned(0, facing, 0);
        var felt = unit.Child("Stand").Child("Felt").At(0, 0.5f);
        felt.Child("Ball").Child("Turn").At(0, -0.5f).Child("Head").At(0, 1);
        felt.With<Felt>();
        unit.Transform.FindBelow("Turn")!.Object.With<ViewTurn>();
        return unit.Transform;
    }

    [Theory]
    [InlineData(270, 0)]     // the battle camera looks along -x: faces to the right
    [InlineData(270, 180)]   // and to the left
    [InlineData(0, 90)]      // a window's camera looks along +z
    public void A_figure_in_profile_turns_towards_the_camera(float camera, float facing)
    {
        using var run = new HeadlessRun();
        new SceneObject("Camera").Turned(0, camera, 0).With<Camera>();
        var unit = Unit(facing);
        run.Frames(2);

        // Points from the figure back to the camera. For a camera turned by 270 it is +x, which is
        // 90 degrees from a figure facing 0; the expected 35 and 55 add up to that, so the figure
        // turns within this quarter and not past it.
        var eye = -Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, camera, 0));
        var turned = unit.FindBelow("Turn")!;
        Assert.Equal(35, Maths.Angle(turned.Forward, eye), 0.1f);
        Assert.Equal(55, Maths.Angle(turned.Forward, unit.Forward), 0.1f);

        // Aside at 1 takes the whole turn back within a frame.
        turned.Object.Get<ViewTurn>()!.Aside = 1;
        run.Frames(1);
        Assert.Equal(0, Maths.Angle(turned.Forward, unit.Forward), 0.1f);
    }

    [Fact]
    public void The_head_stays_upright_on_a_leaning_body()
    {
        using var run = new HeadlessRun();
        var unit = Unit(0);
        unit.FindBelow("Stand")!.LocalEuler = new(40, 0, 0);
        var head = unit.FindBelow("Head")!;
        run.Frames(3);
        // With Level untouched the head leans by the full 40 degrees of the body, which proves
        // that the later 0 is the work of Level.
        Assert.Equal(40, Maths.Angle(head.Up, Vector3.UnitY), 0.1f);

        unit.FindBelow("Turn")!.Object.Get<ViewTurn>()!.Level = 1;
        run.Frames(30);
        Assert.Equal(0, Maths.Angle(head.Up, Vector3.UnitY), 0.1f);
    }

    [Fact]
    public void Last_steps_see_a_flying_figure_as_it_is_drawn()
    {
        using var run = new HeadlessRun();
        var watcher = run.Make<Watcher>();
        var unit = watcher.unit = Unit(0);
        run.Frames(20);
        // Compared without tolerance: what LateStep saw must be the final pose of that same frame.
        Assert.Equal(unit.FindBelow("Head")!.Position, watcher.seen);
    }

    /// <summary>Throws a unit whose clip keeps it in its pose, and records the place of its head.</summary>
    public class Watcher : Component
    {
        internal Transform? unit;
        internal Vector3 seen;

        protected internal override void FrameStep()
        {
            unit!.Position += new Vector3(0, 0.2f, 0.2f);
            // Undoes the turn in each frame, as a playing clip would, so the pose has to be
            // applied again before LateStep reads the head.
            unit.FindBelow("Turn")!.LocalRotation = Quaternion.Identity;
        }

        protected internal override void LateStep() => seen = unit!.FindBelow("Head")!.Position;
    }

    [Fact]
    public void Felt_grows_along_the_flight_and_flattens_at_the_wall()
    {
        using var run = new HeadlessRun();
        var unit = Unit(0);
        var felt = unit.FindBelow("Felt")!;
        void Fly(int frames, float speed)
        {
            for (var i = 0; i < frames; i++)
            {
                // Speed is in units a second with 0.02 seconds a frame, so 12 means steps of 0.24.
                unit.Position += new Vector3(0, 0, speed * 0.02f);
                run.Frames(1);
            }
        }
        // Length along the way, on any axis.
        float Along() => Vector3.TransformNormal(Vector3.UnitZ, felt.Find("Ball")!.LocalToWorld).Length();

        // Flight stretches the ball to between 1.1 and 1.25, a sudden halt presses it below 1
        // within three frames, and rest brings it back to 1.
        Fly(60, 12);
        Assert.InRange(Along(), 1.1f, 1.25f);
        Fly(3, 0);
        Assert.InRange(Along(), 0.6f, 0.9f);
        Fly(60, 0);
        Assert.Equal(1, Along(), 0.02f);
        // A leap of 100 in one frame counts as being placed elsewhere, not as flight, and must
        // leave neither stretch nor tilt.
        unit.Position += new Vector3(0, 0, 100);
        run.Frames(2);
        Assert.Equal(1, Along(), 0.02f);
        Assert.Equal(0, Maths.Angle(felt.Find("Ball")!.Forward, unit.Forward), 0.1f);
    }
}
