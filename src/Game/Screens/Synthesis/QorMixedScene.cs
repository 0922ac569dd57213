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

    /// <summary>Of things that are worn the last one is kept; what is only good for the kettle or as food is not.</summary>
    public bool isMixedMinusItemNumCategoryItemTable(int itemid)
    {
        var category = Tables.GetIntFromLabel("itemdatas", itemid, "category");
        return !Tables.ContainsId("itemdatas", itemid) || !Rules.UpgradeCategoryCheck(category) && (ItemCategory)category is not
            (ItemCategory.MIXED_RECIP_ITEM_STONE or ItemCategory.ULTIMATE_MATERIAL or ItemCategory.SUPPORTER_UPGRADE_STONE or ItemCategory.SUPPORTER_EVOLUTION_MATERIAL);
    }
}
