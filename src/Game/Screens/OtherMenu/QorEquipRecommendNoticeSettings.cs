/*
 * Opens a page for each recommendation option, while the base list places the buttons. IsShown
 * isn't overridden here, so every entry of Buttons is shown, and from five buttons on the list can
 * be dragged and its scroll bar is visible.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Options for recommendations of equipment.</summary>
public class QorEquipRecommendNoticeSettings : OptionListPage
{
    public void TapEquipRecommendItemList() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_ITEM_LIST_SETTING);

    public void TapEquipRecommendItemDrop() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_ITEM_DROP_SETTING);

    public void TapEquipRecommendItemDropDeck() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_ITEM_DROP_DECK_SETTING);

    public void TapEquipRecommendIntrusionBattle() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_SETTING);

    public void TapEquipRecommendIntrusionBattleItem() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_ITEM_SETTING);

    public void TapEquipRecommendIntrusionBattleDeck() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_INTRUSION_BATTLE_DECK_SETTING);
}
