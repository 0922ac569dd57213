namespace Vantoria.Game.Screens.Title;

// How the screen may turn with the device.
public partial class QorOptionSettings
{
    /// <summary>Until the screen has turned to where it is locked.</summary>
    const float TurningTime = 0.5f;

    ScreenRotationType screenRotation;

    public enum ScreenRotationType
    {
        Auto = 0,
        Horizontal_Lock = 1,
        Vertical_Lock = 2,
    }

    public ScreenRotationType GetOptionScreenRotation() => screenRotation;

    public void ReflectionOptionScreenRotation(ScreenRotationType type)
    {
        CorrectionOrientation(type);
        if (type is not (ScreenRotationType.Auto or ScreenRotationType.Horizontal_Lock or ScreenRotationType.Vertical_Lock))
            return;
        Screen.AllowPortrait = Screen.AllowUpsideDown = type != ScreenRotationType.Horizontal_Lock;
        Screen.AllowLandscapeLeft = Screen.AllowLandscapeRight = type != ScreenRotationType.Vertical_Lock;
    }

    /// <summary>Turns a screen that stands the other way, then lets it follow the device again.</summary>
    public void CorrectionOrientation(ScreenRotationType type)
    {
        var isUpright = QorSceneManager.Instance is { ScreenAcpect: QorSceneManager.SCREEN_ACPECT.VERTICAL };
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

    public void ExecAfterAutoRotation() => Screen.Orientation = Orientation.Auto;

    /// <summary>The title and what follows are laid out for a screen that lies.</summary>
    public void GameStartScreenRotation()
    {
        ReflectionOptionScreenRotation(ScreenRotationType.Horizontal_Lock);
        ExecAfterAutoRotation();
    }
}
