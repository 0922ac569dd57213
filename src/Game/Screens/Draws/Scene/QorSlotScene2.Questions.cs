namespace Vantoria.Game.Screens.Draws.Scene;

// What is asked before a draw, and whether it can be paid.
public partial class QorSlotScene2
{
    public void CheckSlotRun(bool _one, bool _free, bool _toll) => throw new NotImplementedException();

    public void TapSlotOK() => throw new NotImplementedException();

    public void TapSlotNO() => throw new NotImplementedException();
}
