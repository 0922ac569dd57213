namespace Vantoria.Game.Screens.Draws.Preview;

/// <summary>
/// Things laid out one after the other, over whatever screen knows them: who carries or wears it on the rug, all there is to know on the card.
/// </summary>
/// <remarks>
/// As long as it lives, its owner hands it the back key by <see cref="TapBackButton"/>. It takes itself away when it has closed.
/// </remarks>
public partial class QorSlotScene2ItemPreView : Component
{
    /// <summary>Who asks. It decides with whose levels a thing is shown.</summary>
    public enum SCENE_TYPE
    {
        SLOT = 0,
        EXCHANGE_ITEM = 2,
        POINT_EXCHANGE = 3,
        FRONTIER_EXCHANGE = 4,
        COLLECTION = 5,
        DROP_ITEM_LIST = 6,
        SLOT_LINEUP = 8,
        SLOT_REDRAW = 9,
    }

    internal SCENE_TYPE SceneType;

    /// <summary>Who hears that it has closed, and by which name.</summary>
    internal SceneObject? EndTarget;
    internal string EndFunction = "";

    internal int[] FeaturedProductItemID = [];

    internal int NowIndex, MaxIndex;

    /// <summary>Opens a preview in front of a screen.</summary>
    /// <param name="items">To be leafed through; they end before the first 0.</param>
    /// <param name="closed">What the screen hears afterwards, if it wants to.</param>
    /// <returns>Null when there is nothing to show.</returns>
    public static QorSlotScene2ItemPreView? Open(Template template, SceneObject screen, SCENE_TYPE kind, int[] items, string closed = "") =>
        throw new NotImplementedException();

    /// <summary>Closes what is open in it, or itself.</summary>
    public void TapBackButton() => throw new NotImplementedException();
}
