/*
 * Follows camera backgrounds from their start to their removal, together with what depends on
 * them: hit stops, hidden scenery, the pause between two waves. Background authors a template,
 * StartCameraBg makes the shown object from it under an ID, and the run is advanced in seconds to
 * see when it is gone. Ending has two stages: the camera first stops counting a background as
 * running, and the object is removed a while later, after which Alive gives null.
 */
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Tests.Battle;

public class CameraBackgroundTests
{
    [Theory]
    [InlineData(1, 1.1f, false)]
    [InlineData(10, 9, true)]
    // Next to nothing and −1 mean: until it is ended by a call.
    [InlineData(0.005f, 30, true)]
    [InlineData(-1, 30, true)]
    public void A_background_is_shown_for_its_time(float time, float later, bool isShown)
    {
        using var field = new CameraRun();
        var shown = field.Camera.StartCameraBg(Background<QorBattleCameraBG>(), 5, time, null, default)!;
        Assert.Same(field.Camera.Transform, shown.Transform.Parent);
        // destroyTime is the time for leaving, so it comes on top of the time of showing: shown
        // for 1 s, nothing may be left after 1.1 s plus destroyTime.
        field.Seconds(later + shown.destroyTime);
        Assert.Equal(isShown, shown.Alive() != null);
        Assert.Equal(isShown, field.Camera.CheckCameraBgRunning());

        field.Camera.EndCameraBg(5);
        Assert.False(field.Camera.CheckCameraBgRunning());
        field.Seconds(2);
        Assert.Null(shown.Alive());
    }

    [Fact]
    public void A_background_stops_with_its_unit_and_goes_soon_after_it()
    {
        using var field = new CameraRun();
        var unit = CameraRun.At("Unit", default).With<QorBattleController2>();
        var skills = unit.Object.With<QorSkillManager2>();
        (skills.myBattleController, unit.mySkillManager, unit.nowMode) = (unit, skills, CharaMode.HitSkill);
        var shown = field.Camera.StartCameraBg(Background<QorBattleCameraBG>(), 5, 1, skills, default);
        field.Frames(5);
        skills.StartHitStop(5);
        field.Seconds(4);
        // Started for 1 s but alive after 4: the hit stop of its unit holds its time.
        Assert.NotNull(shown.Alive());
        skills.EndHitStop();
        field.Camera.EndAllCameraBg(false);

        var longer = field.Camera.StartCameraBg(Background<QorBattleCameraBG>(), 6, 60, skills, default);
        unit.nowMode = CharaMode.Dead;
        // The 60 s no longer count once the unit is dead; the background goes between 1.9 and 3.4
        // s after it.
        field.Seconds(1.9f);
        Assert.NotNull(longer.Alive());
        field.Seconds(1.5f);
        Assert.Null(longer.Alive());
    }

    [Fact]
    public void The_same_background_goes_on_or_comes_twice_as_it_says()
    {
        using var field = new CameraRun();
        var going = Background<QorBattleCameraBG>(bg => bg.dispType = QorBattleCameraBG.DispType.Continue);
        var staying = Background<QorBattleCameraBG>(bg => bg.dispMode = QorBattleCameraBG.DispMode.IgnoreCancel);
        var first = field.Camera.StartCameraBg(going, 1, 1, null, default);
        // The background has just begun to leave.
        field.Seconds(1.5f);
        // With Continue a second start under the same ID takes up the leaving object again and
        // gives it 3 new seconds, of which 2 pass below.
        Assert.Same(first, field.Camera.StartCameraBg(going, 1, 3, null, default));
        field.Seconds(2);
        Assert.NotNull(first.Alive());

        Assert.NotSame(field.Camera.StartCameraBg(staying, 2, -1, null, default), field.Camera.StartCameraBg(staying, 2, -1, null, default));
        field.Camera.EndAllCameraBg(true);
        // Both IgnoreCancel backgrounds outlast the call, the continued one does not; the next
        // wave ends them as well.
        Assert.Equal(2, field.Camera.battleCameraBgList.Count);
        field.Camera.NotifyNextWaveState();
        Assert.False(field.Camera.CheckCameraBgRunning());
    }

    [Fact]
    public void A_great_attack_hides_all_others_behind_its_plane()
    {
        using var run = new StageRun();
        var place = run.Enter(wave => wave.Child("House").With<MeshRenderer>(house => house.SharedMaterials = [new(Shader.Find("Paper/Layer")!)]));
        var eye = CameraRun.At("Camera", new(50, 5, 0));
        eye.With<Camera>(camera => (camera.Orthographic, camera.Size) = (true, 20));
        var camera = run.Battle.battleCameraScr = eye.With<Qor2DCameraController>();
        var template = Background<QorBattleUltimateBG>(bg =>
        {
            bg.planeRenderer = bg.Object.Child("Plane").With<MeshRenderer>(plane => plane.SharedMaterials = [new(Shader.Find("Paper/Layer")!)]);
            bg.dispOnInfo.planeAlphaTime = bg.dispOnInfo.bgAlphaTime = 0.2f;
            (bg.startPlaneX, bg.slidePlaneXSize) = (5, -0.1f);
        });

        var shown = (QorBattleUltimateBG)camera.StartCameraBg(template, 1, 1, null, default)!;
        run.Rules.Run.Seconds(0.1f);
        // Half of the planeAlphaTime of 0.2 s has passed, so the plane is half opaque. The scenery
        // is looked at once the plane has closed.
        Assert.Equal(0.5f, shown.planeRenderer!.Material!.Color.A, 0.1);
        run.Rules.Run.Seconds(0.3f);
        Assert.False(place.GetBelow<MeshRenderer>()!.Enabled);

        // It fills the picture also from further away, and drifts against the camera's way.
        eye.Get<Camera>()!.Size = 40;
        eye.Transform.Position += new Vector3(0, 0, 30);
        run.Rules.Run.Frames(1);
        // The view grew from 20 to 40, so the scale is 2. The camera went 30 along z, and
        // startPlaneX 5 + 30 x -0.1 gives 2.
        Assert.Equal((2, 2), (shown.Transform.LocalScale.X, shown.Transform.LocalPosition.X));
        run.Rules.Run.Seconds(3);
        Assert.Null(shown.Alive());
        Assert.True(place.GetBelow<MeshRenderer>()!.Enabled);
    }

    [Fact]
    public void The_camera_visits_what_changes_between_two_waves()
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Seconds(2);
        var bridge = CameraRun.At("Bridge", default)
            .With<QorTransformController>(glide => (glide.m_To, glide.m_AnimationTimeSeconds) = (new(0, 6, 0), 1));
        var stage = CameraRun.At("Wave", default).With<QorStage3>();
        stage.m_WaitAnimationNextWaveForSeconds = 3;
        stage.m_TransformControllers = [bridge];
        stage.m_ToNextWaveDatas =
        [
            new() { m_FocusData = new()
            {
                m_ToTransform = CameraRun.At("Gate", new(0, 9, -4)).Transform,
                m_ToOrthoGraphicSize = 4,
                m_TimeSeconds = 1,
            } },
            new()
            {
                m_FocusData = new() { m_IsSkip = true },
                m_CameraBGData = new() { m_On = true, m_BgPrefab = Background<QorBattleCameraBG>(), m_BgId = 3 },
            },
        ];
        field.Frames(1);

        stage.StartAnimationForNextWave(field.Camera);
        field.Seconds(0.5f);
        Assert.Equal(3, bridge.Transform.Position.Y, 0.2);
        field.Seconds(0.8f);
        // After 1.3 s the first step, 1 s long, is done: the camera has taken y and z from the
        // gate and kept its own 50 as x. The second step skips the focus and has started its
        // background.
        Assert.Equal(new(50, 9, -4), field.Eye.Transform.Position);
        Assert.Equal(4, field.Eye.Size, 0.01);
        Assert.True(field.Camera.CheckCameraBgRunning());

        // The 3 s of m_WaitAnimationNextWaveForSeconds are not over, so there is still an
        // animation to cancel.
        Assert.True(stage.IsAnimationForNextWave());
        stage.CancelAnimationForNextWave();
        Assert.False(stage.IsAnimationForNextWave());
        Assert.True(stage.IsCanceled);
        Assert.Equal(6, bridge.Transform.Position.Y);
    }

    /// <summary>
    /// Authors a new template at each call, so a test that starts the same one twice has to hold on
    /// to it.
    /// </summary>
    static Template Background<T>(Action<T>? set = null) where T : QorBattleCameraBG => Author.Template("Background", o => o.With(set));
}
