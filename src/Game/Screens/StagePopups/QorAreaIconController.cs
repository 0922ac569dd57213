namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows an area of the world map while it is near the screen.</summary>
public partial class QorAreaIconController : Component
{
    public int AreaNO;

    public QorStageIcon EventStageIcon;

    /// <summary>Moves what belongs to the first area out of sight.</summary>
    public PositionTween? Area1tPosition;

    /// <summary>The area is shown.</summary>
    internal bool DrawState = true;

    /// <summary>The area follows the map.</summary>
    internal bool StartController;

    public void SetStateObject(bool state) => throw new NotImplementedException();

    public void DisableObject() => throw new NotImplementedException();

    public void ForceUpdateEventBuffIcon(bool state) => throw new NotImplementedException();

    public void ForceUpdateEventBuffIconEffect(bool state) => throw new NotImplementedException();

    public void ForceUpdateTimerCount() => throw new NotImplementedException();
}
