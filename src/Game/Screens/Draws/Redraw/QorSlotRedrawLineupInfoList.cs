namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The line-ups of a redraw: the first roll and each that may follow have their own.</summary>
public class QorSlotRedrawLineupInfoList : Component
{
    /// <inheritdoc cref="QorSlotLineupInfo.DrawItemPreView"/>
    internal bool DrawItemPreView;

    /// <param name="showDialog">Brings the window in, once its first list is there.</param>
    public void DrawSlotRedrawLineupInfoAll(int slotId, bool isNewGoldSlot, Action? showDialog) => throw new NotImplementedException();

    /// <summary>Gives all rows back.</summary>
    public void RecycleSlotLineupInfoMenu() => throw new NotImplementedException();

    public void OnDisableAll() => throw new NotImplementedException();
}
