namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Settings and state of the draw screen.</summary>
public partial class QorSlotScene2Paramater : Component
{
    /// <summary>Which draws the screen offers.</summary>
    public enum SLOT_TYPE
    {
        NORMAL = 0,
        ENJOY = 1,
    }
}
