namespace Vantoria.Game.Screens.Draws.Scene;

// What the player has to pay with.
public partial class QorSlotScene2
{
    /// <summary>After each draw: the purse, and the bells whose only draw is over.</summary>
    public void UpdateTicketNum() => throw new NotImplementedException();

    /// <summary>The same while the player is taught.</summary>
    public void TutorialUpdateTicketNum() => throw new NotImplementedException();

    /// <summary>The purse shows what the bell in the middle takes.</summary>
    public void setTopInformation() => throw new NotImplementedException();

    /// <summary>The ticket that pays another roll; 0 when there is none.</summary>
    public static int GetSlotRedrawTicketItemId(int slotId) => throw new NotImplementedException();

    public static int GetSlotRedrawTicketNum(int slotId) => throw new NotImplementedException();
}
