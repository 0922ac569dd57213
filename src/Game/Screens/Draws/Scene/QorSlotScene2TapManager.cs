namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Leafs through the bells, and tells taps on them from drags.</summary>
public class QorSlotScene2TapManager : Component
{
    public QorSlotScene2 SlotScene;

    /// <summary>The bell in the middle, and how many there are.</summary>
    internal int NowIndex, MaxIndex;

    /// <summary>A page ball was tapped; they count from 1.</summary>
    public void TapBallMove(int index) => throw new NotImplementedException();
}
