using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

// While a bell is rung nothing else can be tapped. Whatever the end, the loft is given back here.
public partial class QorSlotRun
{
    /// <summary>Takes the loft for a pull: no taps, no turning, a dark board.</summary>
    internal void TakeLoft(bool isDarkened) => throw new NotImplementedException();

    /// <summary>Gives the loft back as it was before the rope was touched.</summary>
    internal IEnumerator GiveLoftBack() => throw new NotImplementedException();

    /// <summary>The help page about what was drawn was read.</summary>
    public void CloseTutorial() => throw new NotImplementedException();

    /// <summary>The free pull of the map is over: back there.</summary>
    internal void gotoBackWorldMapsoEnjoySlot() => throw new NotImplementedException();
}
