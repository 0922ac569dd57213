/*
 * Plays the passage from one wave to the next. StartAnimationForNextWave resets the clock, runs
 * the transform controllers and, given a camera and at least one stop, readies the camera's walk;
 * FrameStep then moves clock and walk on while the state is Run. For each stop the walk switches
 * between two states: one sends the camera off and triggers the skills, the other waits and then
 * changes the background. Running out of time does not end the run: that takes
 * StopAnimationForNextWave or CancelAnimationForNextWave, which share End and differ in the hook
 * they call and in IsCanceled.
 */
namespace Vantoria.Game.Battle.Stage;

/// <summary>The stage of a wave after which parts of it glide away and the camera visits some places before the next one.</summary>
public class QorStage3 : QorStage2
{
    /// <summary>Seconds that all of it takes.</summary>
    public float m_WaitAnimationNextWaveForSeconds;

    /// <summary>Prepared.</summary>
    public List<QorTransformController> m_TransformControllers = [];

    /// <summary>Stops on the camera's way to the next wave, in their order.</summary>
    public List<ToNextWaveData> m_ToNextWaveDatas = [];

    /// <summary>Seconds of the camera's way to the next wave when the player did not want to wait.</summary>
    public float m_OverrideCameraWaveMoveHokanTime;

    State m_State;
    float m_AnimationTimeSeconds = float.MaxValue;
    Qor2DCameraController? m_BattleCamera;
    BattleCameraState m_BattleCameraState;
    int m_IndexToNextWaveDatas;
    float m_CurrentPassTimeSeconds;
    /// <summary>
    /// Stands in for stops whose own size is 0 or less. StartProcess takes it from the camera, and
    /// GoTo replaces it with UsualHeight once the screen has been turned.
    /// </summary>
    float m_UserOrthographicSize = 15;
    bool wasUpright;
    bool m_IsCanceled;

    public enum State
    {
        None = 0,
        Run = 1,
    }

    public enum BattleCameraState
    {
        None = 0,
        SetCameraToFocusData = 1,
        MovingCameraToFocusData = 2,
    }

    /// <summary>The player did not want to see the last animation to its end.</summary>
    public bool IsCanceled => m_IsCanceled;

    public float OverrideCameraWaveMoveHokanTime => m_OverrideCameraWaveMoveHokanTime;

    protected override void editorSetup()
    {
        base.editorSetup();
        m_TransformControllers.Clear();
        GetAllBelow(m_TransformControllers);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (m_State != State.Run)
            return;
        m_AnimationTimeSeconds += Time.Frame;
        // Comes before RunProcess, so an override there finds the camera's step for this frame
        // already done.
        UpdateBattleCamera();
        RunProcess();
    }

    public void StartAnimationForNextWave(Qor2DCameraController? battleCamera)
    {
        m_IsCanceled = false;
        m_State = State.Run;
        m_BattleCamera = battleCamera;
        m_AnimationTimeSeconds = 0;
        StartProcess();
    }

    /// <summary>
    /// With a wait of 2 seconds this holds while the clock shows 1.9 and no longer at 2; with a
    /// wait of 0 it never holds.
    /// </summary>
    public bool IsAnimationForNextWave() => m_State == State.Run && m_AnimationTimeSeconds < m_WaitAnimationNextWaveForSeconds;

    public void StopAnimationForNextWave()
    {
        End();
        EndProcess();
    }

    public void CancelAnimationForNextWave()
    {
        End();
        CancelProcess();
        // Set after the hook, so an override of CancelProcess still reads IsCanceled as false. The
        // next start clears it.
        m_IsCanceled = true;
    }

    protected virtual void StartProcess()
    {
        foreach (var controller in m_TransformControllers)
            controller.Alive()?.RunProcess();
        // Reset before the early return, so that a run without camera or stops leaves
        // UpdateBattleCamera with nothing to do.
        m_BattleCameraState = BattleCameraState.None;
        if (m_BattleCamera == null || m_ToNextWaveDatas.Count == 0)
            return;
        (m_UserOrthographicSize, wasUpright) = (m_BattleCamera.GetCamera().Size, QorSceneManager.IsUpright);
        m_IndexToNextWaveDatas = 0;
        m_BattleCameraState = BattleCameraState.SetCameraToFocusData;
    }

    protected virtual void RunProcess() { }

    protected virtual void EndProcess() { }

    protected virtual void CancelProcess() { }

    void End()
    {
        m_State = State.None;
        foreach (var controller in m_TransformControllers)
            controller.Alive()?.EndProcess();
        EndBattleCamera();
    }

    /// <summary>
    /// Takes one step a frame. At 0.25 seconds a frame, a stop of 1 second needs one frame to set
    /// off and four to wait, and the next stop sets off in the frame after.
    /// </summary>
    void UpdateBattleCamera()
    {
        if (m_BattleCamera == null)
            return;
        switch (m_BattleCameraState)
        {
            // Must be tested before the list is read: after the last stop the index equals the
            // count.
            case BattleCameraState.SetCameraToFocusData when m_IndexToNextWaveDatas >= m_ToNextWaveDatas.Count:
                m_BattleCameraState = BattleCameraState.None;
                break;
            case BattleCameraState.SetCameraToFocusData:
                GoTo(m_ToNextWaveDatas[m_IndexToNextWaveDatas], m_BattleCamera);
                m_BattleCameraState = BattleCameraState.MovingCameraToFocusData;
                break;
            case BattleCameraState.MovingCameraToFocusData:
                var data = m_ToNextWaveDatas[m_IndexToNextWaveDatas];
                m_CurrentPassTimeSeconds += Time.Frame;
                // A skipped stop does not wait, but still passes through here a frame later, so
                // its background change takes place.
                if (!data.FocusData.m_IsSkip && m_CurrentPassTimeSeconds < data.FocusData.m_TimeSeconds)
                    break;
                ChangeBackground(data.CameraBGData, m_BattleCamera);
                m_IndexToNextWaveDatas++;
                m_BattleCameraState = BattleCameraState.SetCameraToFocusData;
                break;
        }
    }

    void GoTo(ToNextWaveData data, Qor2DCameraController camera)
    {
        var focus = data.FocusData;
        if (!focus.m_IsSkip)
        {
            m_CurrentPassTimeSeconds = 0;
            camera.SetAllLimmit(false);
            // The screen has been turned on the way.
            if (wasUpright != QorSceneManager.IsUpright)
                (m_UserOrthographicSize, wasUpright) = (camera.UsualHeight, !wasUpright);
            if (focus.ToOrthoGraphicSize <= 0)
                focus.ToOrthoGraphicSize = m_UserOrthographicSize;
            // A stop may show more than the stage usually allows: with a cameraMaxSize of 40 and a
            // stop of 50, the upper limit becomes 50.
            camera.SetAutoCameraNextWave(cameraMinSize, Math.Max(cameraMaxSize, focus.ToOrthoGraphicSize), camera.GetNowCameraSize(), focus);
        }
        // Outside the condition, because a skipped stop leaves the camera alone but still plays
        // its skills.
        data.TriggerSkillData.TriggerSkill();
    }

    static void ChangeBackground(Qor2DCameraController.CameraBGData data, Qor2DCameraController camera)
    {
        // With both flags set nothing happens at the stop itself, and EndBattleCamera ends that
        // background when the whole run is over.
        if (data.IsOn && !data.IsOff)
            camera.StartCameraBg(data.BgPrefab, data.BgId, data.Time, null, Vector3.Zero);
        else if (data.IsOff && !data.IsOn)
            camera.EndCameraBg(data.BgId);
    }

    void EndBattleCamera()
    {
        m_BattleCameraState = BattleCameraState.None;
        if (m_BattleCamera == null)
            return;
        // Covers stops that were not reached too, so a cancel halfway leaves no background on that
        // a later stop would have ended.
        foreach (var data in m_ToNextWaveDatas)
        {
            if (data.CameraBGData.IsOff)
                m_BattleCamera.EndCameraBg(data.CameraBGData.BgId);
        }
        // Takes back the SetAllLimmit(false) that GoTo makes for each stop it does not skip.
        m_BattleCamera.SetAllLimmit(true);
        m_BattleCamera.ResetTweenerMethod();
    }

    /// <summary>A stop on the camera's way, and the skills there.</summary>
    public class ToNextWaveData
    {
        public Qor2DCameraController.FocusData m_FocusData = new();
        public Qor2DCameraController.CameraBGData m_CameraBGData = new();
        public QorTriggerSkillData m_TriggerSkillData = new();

        public Qor2DCameraController.FocusData FocusData => m_FocusData;

        public Qor2DCameraController.CameraBGData CameraBGData => m_CameraBGData;

        public QorTriggerSkillData TriggerSkillData => m_TriggerSkillData;
    }
}
