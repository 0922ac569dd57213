namespace Vantoria.Game.Battle.Cameras;

// The stage of a wave, and the way to the next one.
public partial class Qor2DCameraController
{
    public void SetupStageParam(bool preview, float minsize, float maxsize, float startsize, float depth, ClearMode cflag) =>
        throw new NotImplementedException();

    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, FocusData? focusData) =>
        SetAutoCameraNextWave(minsize, maxsize, startsize, focusData, -1);

    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, float overrideCameraWaveMoveHokanTime = -1) =>
        SetAutoCameraNextWave(minsize, maxsize, startsize, null, overrideCameraWaveMoveHokanTime);

    /// <summary>A time below 0 leaves it to the focus or to the camera.</summary>
    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, FocusData? focusData,
        float overrideCameraWaveMoveHokanTime) => throw new NotImplementedException();

    public void resetCameraParam() => throw new NotImplementedException();

    public void ResetTweenerMethod() => throw new NotImplementedException();

    public void SetScreenRotation(QorSceneManager.SCREEN_ACPECT sa, bool autoupdate) => throw new NotImplementedException();

    /// <summary>A place that the camera visits between two waves.</summary>
    public class FocusData
    {
        public bool m_IsSkip;
        public Transform? m_ToTransform;
        public float m_ToOrthoGraphicSize;
        public float m_TimeSeconds;

        /// <summary>Below 0 the camera keeps its own curve.</summary>
        public int m_TweenerMethod = -1;

        public Vector3 ToPosition => m_ToTransform.Alive()?.Position ?? Vector3.Zero;

        public float ToOrthoGraphicSize
        {
            get => m_ToOrthoGraphicSize;
            set => m_ToOrthoGraphicSize = value;
        }
    }

    /// <summary>A background that begins or ends between two waves.</summary>
    public class CameraBGData
    {
        public bool m_On;
        public bool m_Off;
        public SceneObject? m_BgPrefab;
        public int m_BgId;

        /// <summary>Seconds.</summary>
        public float m_Time;

        public bool IsOn => m_On;

        public bool IsOff => m_Off;

        public SceneObject? BgPrefab => m_BgPrefab;

        public int BgId => m_BgId;

        public float Time => m_Time;
    }
}
