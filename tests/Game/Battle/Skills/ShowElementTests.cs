/*
 * Checks elements that show cut-in pictures and elements that steer the battle camera. The
 * constructor gives the battle an orthographic camera controller, which the camera tests change
 * and read back. The picture tests start an element with RunElement and let seconds pass,
 * comparing position, visibility and state at chosen moments. Plane supplies the renderers, also
 * for other test classes.
 */
using Vantoria.Game.Battle.Skills;
using static Vantoria.Game.Battle.Skills.Views.QorSkillCameraFocusElement2;

namespace Vantoria.Game.Tests.Battle.Skills;

/// <summary>Elements that show pictures, or move the camera.</summary>
public sealed class ShowElementTests : IDisposable
{
    readonly SkillElementRun run = new();
    readonly Qor2DCameraController camera;

    public ShowElementTests() => run.Battle.battleCameraScr = camera = run.Run.Make<Qor2DCameraController>(camera =>
    {
        // The lens starts at 8 while nowCameraSize starts at 10, so 10 in the focus test means
        // that the size was left as it was.
        camera.nowCamera = camera.Object.With<Camera>(lens => (lens.Orthographic, lens.Size, lens.IsMain) = (true, 8, true));
        camera.Object.At(20, 0, 0).Transform.LookAt(default);
        (camera.nowCameraSize, camera.allLimitOff) = (10, true);
    });

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_picture_comes_stays_and_goes_each_time()
    {
        var plane = Plane();
        var element = run.Element<QorSkillBattleCutInElement>(cutIn =>
        {
            (cutIn.planeRenderer, cutIn.dispTime) = (plane, 1);
            cutIn.dispPlaneOnInfo.planeAlphaTime = cutIn.dispPlaneOffInfo.planeAlphaTime = 0.2f;
            cutIn.dispPlaneOffInfo.planeeEndAlpha = 0;
            (cutIn.dispPlaneMoveInfo.planeCenterPosition, cutIn.dispPlaneMoveInfo.planeEndPosition) = (new(1, 0, 0), new(5, 0, 0));
            cutIn.dispPlaneMoveInfo.planeMoveTime = 0.3f;
        });
        // The skill is twice as large, so the element must shrink to 0.5 for the picture to keep
        // its size.
        element.parentSkill!.Transform.LocalScale = new(2);

        // The second round shows that position, alpha and timers start afresh on the same element.
        for (var time = 0; time < 2; time++)
        {
            element.RunElement();
            // Fading in takes 0.2 and moving 0.3 seconds, so at 0.5 the picture is at its centre
            // position with full alpha.
            run.Run.Seconds(0.5f);
            Assert.Equal((new Vector3(1, 0, 0), true, 1f), (plane.Transform.LocalPosition, plane.Enabled, plane.Material!.Color.A));
            Assert.Equal(0.5f, element.Transform.LocalScale.X);
            // Hit stops don't eat its time.
            run.Owner.mySkillManager!.StartHitStop(0.5f);
            // This is 1.4 seconds after the start. Without the hit stop the picture would have
            // left after 1 plus the 0.2 of its fade-out.
            run.Run.Seconds(0.9f);
            Assert.True(plane.Enabled);
            run.Run.Seconds(0.6f);
            Assert.Equal((new Vector3(5, 0, 0), false), (plane.Transform.LocalPosition, plane.Enabled));
        }
    }

    [Fact]
    public void The_picture_of_a_fallen_unit_leaves_soon()
    {
        var plane = Plane();
        // With a display time of 60 seconds, only the owner's death can bring the END state within
        // this test.
        var element = run.Element<QorSkillBattleCutInElement>(cutIn => (cutIn.planeRenderer, cutIn.dispTime) = (plane, 60));
        element.RunElement();
        run.Run.Seconds(0.2f);
        run.Owner.nowMode = CharaMode.Dead;
        run.Run.Seconds(2.1f);
        Assert.Equal(QorSkillBattleCutInElementBase.MOVE_STATE.END, element.MoveState);
    }

    [Fact]
    public void Two_pictures_meet_and_words_come_with_them()
    {
        var (plane, twin, word) = (Plane(), Plane(), Plane());
        var words = word.Object.With<QorCutInWordEffect>(effect =>
        {
            (effect.wordRenderer, effect.dispWordOnInfo.planeAlphaTime, effect.dispWordOnInfo.planeAlphaDelayTime) = (word, -1, 0.2f);
            (effect.dispWordStartMoveInfo.MoveTime, effect.dispWordStartMoveInfo.EndPosition) = (0.1f, new(0, 2, 0));
        });
        var element = run.Element<QorSkillBattleCutInElement2>(cutIn =>
        {
            (cutIn.planeRenderer, cutIn.planeRenderer2, cutIn.wordCutInWordEffect) = (plane, twin, [words]);
            // No fade-in, so both pictures are visible from the start and their places can be
            // compared at once.
            cutIn.dispPlaneOnInfo.planeAlphaTime = 0;
            (cutIn.dispPlaneMoveInfo.planeStartPosition, cutIn.dispPlaneMoveInfo.planeMoveTime) = (new(4, 0, 0), 0.2f);
            (cutIn.dsipPlaneWaitScaleInfo.planeEndScale, cutIn.StartWordEffectTime) = (new(3), 0.1f);
        });

        element.RunElement();
        // The twin starts at the mirrored place: 4 for one is -4 for the other.
        Assert.Equal((new Vector3(4, 0, 0), new Vector3(-4, 0, 0)), (plane.Transform.LocalPosition, twin.Transform.LocalPosition));
        Assert.True(twin.Enabled);
        // After 0.2 seconds both have met at the centre. The twin is then switched off, and the
        // remaining picture takes the waiting scale of 3.
        run.Run.Seconds(0.28f);
        Assert.Equal((Vector3.Zero, new Vector3(3), false), (plane.Transform.LocalPosition, plane.Transform.LocalScale, twin.Enabled));
        // At 0.38 seconds the words, started at 0.1, are past their delay of 0.2 and their move of
        // 0.1.
        run.Run.Seconds(0.1f);
        Assert.Equal((true, new Vector3(0, 2, 0)), (word.Enabled, word.Transform.LocalPosition));
    }

    /// <summary>
    /// A positive size is taken as it is, even under a lock. A negative one gives a least size: -12
    /// widens the view to 12, but -9 leaves the present 10. A size of 0.5 under a lock changes
    /// nothing. Without a target, the last mode acts like the first.
    /// </summary>
    [Theory]
    [InlineData(FocusMode.MyPosition, 8, false, 8)]
    [InlineData(FocusMode.MyPosition, -12, false, 12)]
    [InlineData(FocusMode.MyPosition, -9, false, 10)]
    [InlineData(FocusMode.MyPosition, 0.5f, true, 10)]   // held by another skill
    [InlineData(FocusMode.MyPosition, 8, true, 8)]       // a size that is asked for passes
    [InlineData(FocusMode.TargetOrMyPositionNoTarget, 8, false, 8)]
    public void The_camera_turns_to_a_place(FocusMode mode, float size, bool locked, float expected)
    {
        var element = run.Element<QorSkillCameraFocusElement2>(focus => (focus.focusMode, focus.focusSize, focus.focusHokanTime) = (mode, size, 0));
        element.Transform.Position = new(0, 1, 3);
        if (locked)
            camera.SetAutoCameraLockTime(5);
        element.RunElement();
        run.Run.Frames(2);
        Assert.Equal(expected, camera.nowCameraSize, 1);
    }

    [Fact]
    public void The_view_goes_to_the_units_camera_and_back()
    {
        var own = new SceneObject("Close").With<Camera>();
        // Starts inactive, so that the element has to switch the object on, and off again at the
        // end.
        own.Object.SetActive(false);
        run.Owner.myCameras = [own];
        run.Battle.ResetBattleCamera(true);
        var there = run.Element<QorSkillCameraElement2>(element => element.cameraName = "Close");
        there.RunElement();
        Assert.Equal((own, true, false), (run.Battle.mainBattleCamera, own.Object.Active, camera.nowCamera.Enabled));

        // An element without a camera name runs before the first one ends; after both calls the
        // battle's own camera has to be back.
        run.Element<QorSkillCameraElement2>().RunElement();
        there.EndElement();
        Assert.Equal((camera.nowCamera, true, false), (run.Battle.mainBattleCamera, camera.nowCamera.Enabled, own.Object.Active));
    }

    internal static MeshRenderer Plane()
    {
        var plane = new SceneObject("Plane").With<MeshRenderer>();
        // Each plane gets a new material, so fading one picture can't change the alpha of another.
        plane.SharedMaterials = [new(Shader.Find("Toon/Figure Fade")!)];
        return plane;
    }
}
