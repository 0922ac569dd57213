/*
 * Holds the switches for notices inside the game as int fields, where exactly 1 means on. Setters
 * write field and store together, and loaders read the same key back, with 1 where no choice is
 * stored. All fields but ItemMasterNotice start at 0, so their getters answer false until the
 * loaders have run. Only the union item switch does more: turning it on also resets a display time
 * of the user.
 */
namespace Vantoria.Game.Data.Options;

// Notices in the game that the player has switched on.
public partial class QorOptionSettings
{
    /// <summary>1: before a battle the player hears which of his things are mastered.</summary>
    int ItemMasterNotice = 1;

    /// <summary>
    /// Compares with 1, not with above 0 as the battle options do, so a stored 2 would read as off.
    /// </summary>
    public bool GetItemMasterNotice() => ItemMasterNotice == 1;

    public void SetItemMasterNotice(int flg) => Store(nameof(ItemMasterNotice), ItemMasterNotice = flg);

    void LoadItemMasterNotice() => ItemMasterNotice = Stored(nameof(ItemMasterNotice), 1);

    int EquipRecommendItemListNotice;

    public bool GetEquipRecommendItemListNotice() => EquipRecommendItemListNotice == 1;

    /// <summary>
    /// The field's name is the storage key here and in the loader, so after a rename both would
    /// miss the choices already saved.
    /// </summary>
    public void SetEquipRecommendItemListNotice(int flg) => Store(nameof(EquipRecommendItemListNotice), EquipRecommendItemListNotice = flg);

    void LoadEquipRecommendItemListNotice() => EquipRecommendItemListNotice = Stored(nameof(EquipRecommendItemListNotice), 1);

    int EquipRecommendItemDropNotice;

    public bool GetEquipRecommendItemDropNotice() => EquipRecommendItemDropNotice == 1;

    public void SetEquipRecommendItemDropNotice(int flg) => Store(nameof(EquipRecommendItemDropNotice), EquipRecommendItemDropNotice = flg);

    void LoadEquipRecommendItemDropNotice() => EquipRecommendItemDropNotice = Stored(nameof(EquipRecommendItemDropNotice), 1);

    int EquipRecommendItemDropDeckNotice;

    public bool GetEquipRecommendItemDropDeckNotice() => EquipRecommendItemDropDeckNotice == 1;

    public void SetEquipRecommendItemDropDeckNotice(int flg) =>
        Store(nameof(EquipRecommendItemDropDeckNotice), EquipRecommendItemDropDeckNotice = flg);

    void LoadEquipRecommendItemDropDeckNotice() => EquipRecommendItemDropDeckNotice = Stored(nameof(EquipRecommendItemDropDeckNotice), 1);

    int EquipRecommendIntrusionBattleNotice;

    public bool GetEquipRecommendIntrusionBattleNotice() => EquipRecommendIntrusionBattleNotice == 1;

    public void SetEquipRecommendIntrusionBattleNotice(int flg) =>
        Store(nameof(EquipRecommendIntrusionBattleNotice), EquipRecommendIntrusionBattleNotice = flg);

    void LoadEquipRecommendIntrusionBattleNotice() => EquipRecommendIntrusionBattleNotice = Stored(nameof(EquipRecommendIntrusionBattleNotice), 1);

    int EquipRecommendIntrusionBattleItemNotice;

    public bool GetEquipRecommendIntrusionBattleItemNotice() => EquipRecommendIntrusionBattleItemNotice == 1;

    public void SetEquipRecommendIntrusionBattleItemNotice(int flg) =>
        Store(nameof(EquipRecommendIntrusionBattleItemNotice), EquipRecommendIntrusionBattleItemNotice = flg);

    void LoadEquipRecommendIntrusionBattleItemNotice() =>
        EquipRecommendIntrusionBattleItemNotice = Stored(nameof(EquipRecommendIntrusionBattleItemNotice), 1);

    int EquipRecommendIntrusionBattleDeckNotice;

    public bool GetEquipRecommendIntrusionBattleDeckNotice() => EquipRecommendIntrusionBattleDeckNotice == 1;

    public void SetEquipRecommendIntrusionBattleDeckNotice(int flg) =>
        Store(nameof(EquipRecommendIntrusionBattleDeckNotice), EquipRecommendIntrusionBattleDeckNotice = flg);

    void LoadEquipRecommendIntrusionBattleDeckNotice() =>
        EquipRecommendIntrusionBattleDeckNotice = Stored(nameof(EquipRecommendIntrusionBattleDeckNotice), 1);

    int noticeUnionItem;

    public bool GetOptionNoticeUnionItem() => noticeUnionItem == 1;

    /// <summary>
    /// Compares the old field value with the new one, so only a change from 0 resets the time: 0 to
    /// 1 does, 1 to 1 and 1 to 0 do not. As the field is 0 until its loader has run, a nonzero
    /// value set earlier counts as switching on.
    /// </summary>
    public void SetOptionNoticeUnionItem(int flg)
    {
        // When the player switches the notice on again, it comes on the same day.
        if (noticeUnionItem == 0 && flg != 0)
            User.Alive()?.SetItemsCreatedAppealPopupDisplayTime(0);
        // Has to follow the check above, which needs the value that this assignment overwrites.
        // The key is a literal, not the field's name, and must stay equal to the one in the
        // loader.
        Store("OptionNoticeUnionItem", noticeUnionItem = flg);
    }

    void LoadOptionNoticeUnionItem() => noticeUnionItem = Stored("OptionNoticeUnionItem", 1);
}
