namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The kettle kitchen, in which things are cooked out of others.</summary>
[StillToCome]
public partial class QorMixedScene : RoomScreen
{
    /// <summary>Lent while the player learns to cook.</summary>
    internal const int TutorialPlusCoinNum = 100;

    /// <summary>The player learns to cook.</summary>
    public bool getTutorialsFlag() => false;

    public int getPlayerHaveMaterialNum(int itemid) => User.GetItemNumInfo(itemid);

    /// <summary>Things that are worn keep their last one; what is only good for the kettle does not.</summary>
    public bool isMixedMinusItemNumCategoryItemTable(int itemid) => true;
}
