namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The line-up of a patient bell, whose later rolls may have chances of their own.</summary>
public class QorSlotRedrawLineupInfoList : LineupList
{
    /// <summary>Shows what is known of the draw.</summary>
    public void DrawSlotRedrawLineupInfoAll(int slotId, bool isNewGoldSlot) => throw new NotImplementedException();
}
