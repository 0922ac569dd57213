namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// Shows the battle: follows a target place and size that others set, and never leaves the stage.
/// The battle lies in the plane x = 0, with z to the right and y up. A camera size is half the height seen, without the margin of upright screens.
/// </summary>
public partial class Qor2DCameraController : Component
{
    /// <summary>Its collider is the part of the stage that may be seen.</summary>
    public SceneObject? screenObject;

    public Bounds screenBounds;
    public Camera nowCamera;

    /// <summary>Where the camera is going, and how much it will show.</summary>
    public float nowCameraSize;

    public Vector3 nowCameraPos;

    /// <summary>Draws into the same part of the screen.</summary>
    public Camera? now2DCamera;

    /// <summary>For the players' side; the player chooses it with two fingers.</summary>
    public float playerCameraSize;

    public float cameraMinSize = 4;
    public float cameraMaxSize = 50;
    public float startCameraSize = 8;
    public float AttackPhaseCameraSize = 10;

    /// <summary>Room beside a group of units.</summary>
    public float AttackPhaseCameraIdleSize = 6;

    /// <summary>Seconds in which the size and the place follow their targets.</summary>
    public float cameraDistHokanTime = 0.1f, cameraMoveHokanTime = 0.1f;

    public float cameraPullHokanTime = 0.2f;
    public float cameraShotStartHokanTime = 0.5f;
    public float cameraWaveMoveHokanTime = 1;

    internal Forcus forcusArea;
    internal AutoMode autoCameraMode;

    /// <summary>All limits are off, for the whole battle or for the present move.</summary>
    internal bool allLimitOff, userAllLimitOff;

    /// <summary>The player may move the camera; it may also move by itself while the player may.</summary>
    public bool isOperation = true, isAutoCamera = true;

    /// <summary>Shows each target at once.</summary>
    public bool isQuickAdjust;

    internal Transform myTransform => Transform;

    /// <summary>What the last move looks at.</summary>
    public enum Forcus
    {
        None = 0,
        Player = 1,
        Enemy = 2,
        Princess = 3,
        Other = 4,
    }

    public enum AutoMode
    {
        None = 0,
        TargetPosition = 1,
        TargetObject = 2,

        /// <summary>Zooms about a point that stays where it is on the screen.</summary>
        LockPosition = 3,

        LockPositionRelease = 4,
        LockShotObject = 5,
        WaveMove = 6,

        /// <summary>As the release before it, and kept inside the stage.</summary>
        LockPositionRelease2 = 7,

        TargetCharacter = 8,
        PinchInOut = 9,
    }

    /// <summary>How a move treats the limits when they are switched off.</summary>
    public enum EndLimitMode
    {
        None = 0,
        Limit = 1,

        /// <summary>Also stays at the height of the stage's line.</summary>
        LimitAndY = 2,
    }
}
