/*
 * Turns taps on a list of option buttons into moves to further pages, and decides by button index
 * which of the buttons appear. Each tap hands its target to Go, which passes it on to the main
 * scene. Levels, an achievement and the frontier rule open some buttons, two stay hidden, and an
 * index without a case is shown.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Options for hints and confirmations.</summary>
public class QorNoticeSettings : OptionListPage
{
    /// <summary>Opens the search for companions.</summary>
    const int SearchAchievement = 71;

    /// <summary>
    /// A tap during a slide has no effect, because the main scene refuses a change while
    /// PlayPerform is set. A target without an entry in the menu's table also leaves the player
    /// here.
    /// </summary>
    public void TapRSS() => Go(OTHER_TYPE.OT_OPTION_RSS);

    public void TapNoticeUnionItem() => Go(OTHER_TYPE.OT_NOTICE_UNION_ITEM);

    public void TapItemMasterNoticeButton() => Go(OTHER_TYPE.OT_ITEM_MASTER_NOTICE);

    public void TapLocalNoticeSettings() => Go(OTHER_TYPE.OT_LOCAL_NOTICE_SETTINGS);

    public void TapExpGrantConfirmationSettings() => Go(OTHER_TYPE.OT_EXP_GRANT_CONFIRMATION_SETTINGS);

    public void TapLowRareUpgradeConfirmSetting() => Go(OTHER_TYPE.OT_LOWRARE_ITEM_UPGRADE_CONFIRM_SETTING);

    public void TapFrontierMoveWorldConfirmSetting() => Go(OTHER_TYPE.OT_FRONTIER_MOVE_WORLD_CONFIRM_SETTING);

    public void TapFriendHeplBonusShowSetting() => Go(OTHER_TYPE.OT_FRIEND_HELP_BONUS_SHOW_SETTING);

    public void TapSlotInfoShowSetting() => Go(OTHER_TYPE.OT_SLOT_INFO_SHOW_SETTING);

    public void TapEndSearchShowSetting() => Go(OTHER_TYPE.OT_END_SEARCH_SHOW_SETTING);

    public void TapSSSBonusStageSetting() => Go(OTHER_TYPE.OT_SSS_BONS_STAGE_SETTING);

    public void TapEquipRecommendNoticeSetting() => Go(OTHER_TYPE.OT_EQUIP_RECOMMEND_NOTICE_SETTING);

    // The first two belong to services that have ended.
    protected override bool IsShown(int button) => button switch
    {
        0 or 1 => false,
        3 => User.GetLevel() >= Run.ItemMasterControlOKLevel,
        6 => User.GetLevel() >= Run.DrawItemUpGradeLevel,
        7 or 11 => Rules.CheckOpenFrontierLevel(),
        10 => User.GetClearAchievementList(SearchAchievement),
        _ => true,
    };
}
