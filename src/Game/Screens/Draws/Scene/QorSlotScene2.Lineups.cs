namespace Vantoria.Game.Screens.Draws.Scene;

// What a bell can give, and how likely.
public partial class QorSlotScene2
{
    public void DrawSlotLineup(int _slotid) => throw new NotImplementedException();

    public void DrawRedrawSlotLineup(int _slotid) => throw new NotImplementedException();

    public void TapLineupBackButton() => throw new NotImplementedException();

    public void TapRedrawLineupBackButton() => throw new NotImplementedException();

    /// <summary>A closer look at what a bell advertises.</summary>
    public void DrawItemPreView(int[] FeaturedProductItemID) => throw new NotImplementedException();

    public void EndDrawItemPreView() => throw new NotImplementedException();
}
