/*
 * Shows and hides the marks for campaigns, discounts and the search on the buttons. The public
 * Update methods read the present state from Run and User and set the marks once, so they must be
 * called again after a change. Only the search needs more: UpdateSearchStatus prepares the turns,
 * and TurnSearchIcon, called on each frame, carries them out.
 */
namespace Vantoria.Game.Screens.StageSelect.Menu;

// Marks for news on the buttons.
public partial class QorStageSelectMenuController
{
    const int SearchingText = 2019008, SearchDoneText = 2019024;

    /// <summary>The status of the search and the mark of its event take turns.</summary>
    bool UpdateSerachIocn;

    /// <summary>
    /// False while the status of the search has its turn, true while the event's mark has it.
    /// </summary>
    bool isEventMarkShown;
    float shownFor;

    public void UpdateCampaignMark()
    {
        var isLearned = User.GetTutorialsList(TutorialsType2.FinishTutorial);
        var isCampaign = Run.SlotData.GetSlotCampaignFlag() && isLearned;
        Show(sManager.SlotNewTicketSprite, false);
        Show(sManager.SlotCampaignBRSprite, isCampaign);
        // Without a campaign to show, a flag left at 1 is set back to 0; this also happens while
        // the tutorial is unfinished.
        if (!isCampaign && User.SlotEventCampaignIconFlg == 1)
            User.SetSlotEventCampaignIconFlg(0);
        sManager.SlotButtonNoticeObject.Alive()?.SetActive(isLearned && (GiftBell.IsWaiting || Run.SlotData.GetFreeSlotCampaignFlag()));
        Show(sManager.MenuSlotCampaignSprite, false);
        // Whoever hardly knows the rooms isn't called to them for a discount.
        sManager.MenuCostOffMark.Alive()?.SetActive(!Novelties.IsNewcomer
            && (Run.ItemUpGradeCostOff.IsOn || Run.SkillUpGradeCostOff.IsOn || Run.MemberUpGradeCostOff.IsOn));
        foreach (var icon in sManager.MixedEventIcon)
            icon.Alive()?.SetActive(Run.ItemMixedEventFlag && User.GetTutorialsList(TutorialsType2.ItemMixed));
    }

    public void UpdateUpgradeCostOff()
    {
        // The hammer event lights this mark by itself, whereas the menu's own mark in
        // UpdateCampaignMark depends only on the three discounts.
        sManager.EquipCostOffMark.Alive()?.SetActive(Run.ItemUpGradeCostOff.IsOn || Run.SkillUpGradeCostOff.IsOn || Run.ItemEquipUpGradeHammerEvent);
        sManager.MemberCostOffMark.Alive()?.SetActive(Run.MemberUpGradeCostOff.IsOn);
        sManager.sDecision.CheckItemMixedAppeal(false);
    }

    public void UpdateSearchStatus()
    {
        // A token of -1 means that no search is running. With a search and an event together, the
        // status comes first and the turns start from zero; with an event alone, its mark stays
        // on.
        var isSearching = Run.SearchToken != -1;
        sManager.SearchStatusObject.Alive()?.SetActive(isSearching);
        sManager.SearchEventIcon.Alive()?.SetActive(!isSearching && Run.SearchEventFlag);
        (UpdateSerachIocn, isEventMarkShown, shownFor) = (isSearching && Run.SearchEventFlag, false, 0);
        if (isSearching)
            sManager.SearchStatusLabel.Alive()?.Text = Tables.GetText(
                sManager.sDecision.SearchTimeLeft() < 1 ? SearchDoneText : SearchingText);
    }

    void TurnSearchIcon()
    {
        if (!UpdateSerachIocn)
            return;
        shownFor += Time.Frame;
        // If ParamChangeWaitTime were 3, the status would show for 3 seconds, then the mark for 3,
        // and so on. Time beyond the limit is dropped, not carried over.
        if (shownFor < Run.ParamChangeWaitTime)
            return;
        (isEventMarkShown, shownFor) = (!isEventMarkShown, 0);
        sManager.SearchStatusObject.Alive()?.SetActive(!isEventMarkShown);
        sManager.SearchEventIcon.Alive()?.SetActive(isEventMarkShown);
    }

    /// <summary>
    /// A missing mark is passed over without an error.
    /// </summary>
    static void Show(Widget? mark, bool on) => mark.Alive()?.Enabled = on;
}
