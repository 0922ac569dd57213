namespace Vantoria.Game.Data.Options;

// Rotation of the screen with the device.
public partial class QorOptionSettings
{
    /// <summary>Seconds until the screen has turned to the locked orientation.</summary>
    const float TurningTime = 0.5f;

    const string RotationKey = "OptionScreenRotation";

    ScreenRotationType screenRotation;

    public ScreenRotationType GetOptionScreenRotation() => screenRotation;

    public void SetOptionScreenRotation(ScreenRotationType type) => Store(RotationKey, (int)(screenRotation = type));

    public ScreenRotationType LoadOptionScreenRotation() => screenRotation = (ScreenRotationType)Stored(RotationKey, 0);

    public void ReflectionOptionScreenRotation(ScreenRotationType type)
    {
        CorrectionOrientation(type);
        if (type is not (ScreenRotationType.Auto or ScreenRotationType.Horizontal_Lock or ScreenRotationType.Vertical_Lock))
            return;
        Screen.AllowPortrait = Screen.AllowUpsideDown = type != ScreenRotationType.Horizontal_Lock;
        Screen.AllowLandscapeLeft = Screen.AllowLandscapeRight = type != ScreenRotationType.Vertical_Lock;
    }

    /// <summary>Turns a screen that stands the other way, then lets it follow the device again.</summary>
    void CorrectionOrientation(ScreenRotationType type)
    {
        var isUpright = QorSceneManager.IsUpright;
        switch (type)
        {
            case ScreenRotationType.Auto:
                ExecAfterAutoRotation();
                break;
            case ScreenRotationType.Vertical_Lock when !isUpright:
                Screen.Orientation = Orientation.Portrait;
                CallLater(nameof(ExecAfterAutoRotation), TurningTime);
                break;
            case ScreenRotationType.Horizontal_Lock when isUpright:
                Screen.Orientation = Orientation.LandscapeLeft;
                CallLater(nameof(ExecAfterAutoRotation), TurningTime);
                break;
        }
    }

    void ExecAfterAutoRotation() => Screen.Orientation = Orientation.Auto;

    /// <summary>The title and the next screens are designed for a wide screen.</summary>
    public void GameStartScreenRotation()
    {
        ReflectionOptionScreenRotation(ScreenRotationType.Horizontal_Lock);
        ExecAfterAutoRotation();
    }
}
