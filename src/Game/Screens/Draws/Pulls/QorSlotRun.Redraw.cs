using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

// A draw whose result may be refused: rolls are kept by the server until the player takes one.
public partial class QorSlotRun : Component
{
    /// <summary>Asks for a roll. The first one opens the redraw and is paid like any draw, the others with redraw tickets.</summary>
    internal IEnumerator sendSlotRedraw(int num, bool isFirstDraw) => throw new NotImplementedException();

    /// <summary>Another roll, while the selection waits.</summary>
    public IEnumerator StartSlotRedraw(int num) => throw new NotImplementedException();

    /// <summary>The selection has closed with a choice: receives it and waits until it was seen.</summary>
    internal IEnumerator KeepRoll(int slotId, bool skips) => throw new NotImplementedException();

    /// <summary>Asks which redraw is undecided.</summary>
    internal IEnumerator SendSlotRedrawRedume() => throw new NotImplementedException();

    /// <summary>Goes on with the next undecided redraw.</summary>
    internal IEnumerator StartSlotRedrawRedume() => throw new NotImplementedException();

    /// <param name="isOpenRedawRedumeSlot">The draw is still offered.</param>
    internal IEnumerator RedumeSlotRedraw(bool isOpenRedawRedumeSlot) => throw new NotImplementedException();
}
