namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The effect on the mark of an item that the player collects for.</summary>
public partial class QorTargetItemTweenEvent : Component
{
    // It never plays so far.
    public void StopEvent() { }
}
