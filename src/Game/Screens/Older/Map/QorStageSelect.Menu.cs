/*
 * Shows the player's name, gold, tickets and badges, and decides whether a tap on the menu may
 * act. UpdateParamater redraws the values from User and Run, and runs again after a changed party
 * or a return from a room. TapMenuButton lets a name through only on a free map; the name then
 * opens a second menu, the friend's status, or a room that ChangeAddingScene lays over the map.
 */
namespace Vantoria.Game.Screens.Older.Map;

// The player's values, and the buttons that lead to other screens.
public partial class QorStageSelect
{
    const int LevelForMenu = 3, TooLowText = 20000039;

    /// <summary>
    /// The phases joined by "or" form one pattern, so SceneMove and CheckWaitTap block all four of
    /// them. In another phase, such as ADD_SCENE, the menu's buttons do nothing.
    /// </summary>
    bool IsMapFree => !SceneMove && !CheckWaitTap() && StagePhase is PHASE.SELECT_STAGE or PHASE.MOVE_SHIP or PHASE.PARTY_INFO or PHASE.SELECT_BACKER;

    public void UpdateParamater()
    {
        (UserName.Text, UserGold.Text) = (User.getUserName(), $"{User.Gold:#,0}");
        (FreeTicket.Text, ChargedTicket.Text) = (User.GetAtk().ToString(), User.GetHp().ToString());
        CharaIcon.ShowFace(User.GetJobID(), isNpc: false);
        CharaIcon.SetLevel(User.GetLevel());
        NewInfo.SetNewInfo(Run.NewNewsCount + SlotMark.UnreadLetters.Value);
        SlotCampaignSlotSprite.SetActive(Run.SlotData.GetFreeSlotCampaignFlag() || Run.SlotData.GetSlotCampaignFlag());
        // Without a running campaign the flag kept for its icon goes back to 0; it is written only
        // when it isn't 0 already.
        if (!Run.SlotData.GetSlotCampaignFlag() && User.GetSlotEventCampaignIconFlg() != 0)
            User.SetSlotEventCampaignIconFlg(0);
        SlotCampaignMenuSprite.SetActive(QorStageSelectUI.HasOffer);
        UIScr.UpdateUpgradeCampaignIcon();
        UpadteHelpButtonCampaignIcon(Run.DrawCaptureInformationMark);
    }

    public override void UpadteHelpButtonCampaignIcon(bool state) =>
        UIScr.HelpButtonCampaignIcon.SetActive(state || !User.AllViewedCharacterHelpPreView() || User.CheckExclamationMarkALL());

    /// <summary>Ignored during a new player's lessons.</summary>
    public void TapMenuOpenButton()
    {
        // && binds before ||: a menu that isn't closed takes the tap at any level and in any
        // phase, while opening needs level 3 and a free map.
        if (MenuState != MENU_STATE.CLOSE || User.GetLevel() >= LevelForMenu && IsMapFree)
            UIScr.MenuOpenClose();
    }

    /// <summary>The name of each button is that of its screen.</summary>
    public void TapMenuButton(SceneObject button) => TapMenuButton(button.Name);

    public override void TapMenuButton(string name)
    {
        // IsMapFree is asked first, so a busy map never brings up the level dialog of CheckOpen.
        if (!IsMapFree || !CheckOpen(name))
            return;
        switch (name)
        {
            case "Member":
                UIScr.MenuOpenSecond(QorStageSelectUI.MENU_TYPE.MEMBER);
                break;
            case "Friend":
                UIScr.MenuOpenSecond(QorStageSelectUI.MENU_TYPE.FRIEND);
                break;
            case "FriendInfo":
                DrawFriendStatus();
                break;
            default:
                // From here on the room itself counts what is unread.
                if (name == "Info")
                    Run.NewNewsCount = 0;
                // A name without a screen, or a screen that can't be shown now, is passed over
                // without a message.
                if (QorStageSelectMenuController.ScreenOf(name) is { } screen && QorSceneManager.Instance.CanShow(screen))
                    StartRoutine(ChangeAddingScene(screen));
                break;
        }
    }

    /// <summary>
    /// Only MemberUpGrade has a level limit. If DrawNPCUpGradeLevel is 10, level 10 passes, while
    /// level 9 gets the dialog, which is handed the 10.
    /// </summary>
    bool CheckOpen(string name)
    {
        if (name != "MemberUpGrade" || User.GetLevel() >= Run.DrawNPCUpGradeLevel)
            return true;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, LVisnotEnough, TooLowText, [Run.DrawNPCUpGradeLevel]);
        return false;
    }

    void LVisnotEnough(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();
}
