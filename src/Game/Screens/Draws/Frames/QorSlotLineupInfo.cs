namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>The line-up of a bell.</summary>
public class QorSlotLineupInfo : LineupList
{
    /// <summary>What the list is narrowed to.</summary>
    public enum ListButtonType
    {
        All = 0,
        NotPossessed = 1,
        Max = 2,
    }

    /// <param name="_categorydata">The sums of the four groups.</param>
    /// <param name="_isNewGoldSlot">Gives each thing once: no chances are told.</param>
    public void DrawSlotLineupInfo(List<SlotLineupData> _data, List<SlotLineupData> _categorydata, bool _isNewGoldSlot) => throw new NotImplementedException();
}
