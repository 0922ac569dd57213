namespace Vantoria.Game.Screens.Draws.Scene;

// A patient bell: another roll, or one of those that there are.
public partial class QorSlotScene2
{
    public static int GetSlotMaxRedrawNum(int slotId) => throw new NotImplementedException();

    /// <summary>The player wants another roll.</summary>
    public void TapSlotRedrawSelectRedraw() => throw new NotImplementedException();

    /// <summary>The player wants to keep this roll, counted from 0.</summary>
    public void TapSlotRedrawSelectDecide(int selectNum) => throw new NotImplementedException();

    /// <summary>He has confirmed it.</summary>
    public void StartRedrawDecide() => throw new NotImplementedException();

    /// <summary>Another roll was confirmed.</summary>
    public void TapSlotRedrawOK() => throw new NotImplementedException();

    /// <summary>The player thinks better of another roll.</summary>
    public void TapSlotRedrawNO() => throw new NotImplementedException();

    public void ShowRedrawLimitDialog() => throw new NotImplementedException();

    public void ShowTicketShortageDialog() => throw new NotImplementedException();
}
