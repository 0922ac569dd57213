namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks for the hammer with which many things are improved at once.</summary>
[StillToCome]
public class QorItemEquipHammerSelectDialog : Component
{
    internal bool DrawHammerSelectDialog { get; private set; }

    public void SetUpDialog() { }

    public void CloseHammerSelectDialog() { }
}
