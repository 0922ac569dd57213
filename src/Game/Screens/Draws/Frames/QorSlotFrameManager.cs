namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>A bell with its board: what it gives, for how much and until when.</summary>
public class QorSlotFrameManager : Component
{
    internal QorSlotScene2 SlotScene;

    /// <summary>Its place in the catalogue.</summary>
    internal int myIndex;

    internal QorSlotInfo info;

    /// <summary>A value of <see cref="QorSlotTypes"/>.</summary>
    internal int m_SlotType;

    /// <summary>Tickets of one draw, and those of its kind that the player has.</summary>
    internal int useTicketCount, HaveNum;

    /// <summary>How many draws the larger button gives, and for how many tickets.</summary>
    internal int MaxRun, MaxUse;

    public int SlotType => m_SlotType;

    public void Init(QorSlotScene2 slotScene, int index) => throw new NotImplementedException();

    /// <summary>Shows its draw as the catalogue has it now.</summary>
    public void UpdateSlotMenu() => throw new NotImplementedException();

    /// <summary>The only draw that it gave for nothing, or for bought tickets, is over.</summary>
    public void FinishOneTimeSlotUpdate(bool SlotRunFree, bool SlotRunToll) => throw new NotImplementedException();

    /// <summary>It gives eleven for ten while that is on.</summary>
    public bool CheckElevenSlot(int runSlotCount) => throw new NotImplementedException();

    /// <summary>It gives only what the player has not got yet.</summary>
    public bool IsNewGoldSlot() => throw new NotImplementedException();

    public static int getTicket(int slotType) => throw new NotImplementedException();

    public static string getTicketImageName(int slotType) => throw new NotImplementedException();
}
