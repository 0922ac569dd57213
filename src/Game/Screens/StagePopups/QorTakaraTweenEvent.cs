namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lets the button of a ship beat while there is one.</summary>
public class QorTakaraTweenEvent : Component
{
    internal bool updateTween;
}
