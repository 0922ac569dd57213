using MENU_STATE = Vantoria.Game.Screens.Older.Map.QorStageSelectVariable.MENU_STATE;

namespace Vantoria.Game.Screens.Older.Map;

// The menu with its groups, and the help.
public partial class QorStageSelectUI
{
    const int CloseText = 2002049, BackText = 2002061;

    const float ClosingTime = 0.25f;

    public SceneObject MenuPanel;
    public PositionTween MenuTweenPosition;
    public ScaleTween MenuTweenScale;

    /// <summary>Of the button that closes the menu, or leads back from a group.</summary>
    public Label MenuButtonLabel;

    /// <summary>By <see cref="MENU_TYPE"/>.</summary>
    public MenuGroup[] Groups = [];

    /// <summary>Tell how much an improvement costs less now.</summary>
    public QorCostOffPopUp ItemCostOffPopUp, MemberCostOffPopUp, SkillCostOffPopUp;

    /// <summary>A page of the help is new.</summary>
    public SceneObject HelpButtonCampaignIcon;

    /// <summary>Groups of buttons in the menu.</summary>
    public enum MENU_TYPE
    {
        TOP = 0,
        MEMBER = 1,
        FRIEND = 2,
    }

    public class MenuGroup
    {
        public SceneObject Root;
        public ScaleTween[] Buttons = [];
    }

    /// <summary>Opens the menu, leads back from a group, or closes it.</summary>
    public void MenuOpenClose()
    {
        if (MenuTweenScale.Enabled)
            return;
        switch (StageSelect.MenuState)
        {
            case MENU_STATE.CLOSE:
                CancelCalls(nameof(WaitMenutErase));
                StageSelect.MenuState = MENU_STATE.OPEN;
                KnowOffers();
                MenuPanel.SetActive(true);
                ShowGroup(MENU_TYPE.TOP, CloseText);
                Cover(true);
                break;
            case MENU_STATE.SECOND:
                StageSelect.MenuState = MENU_STATE.OPEN;
                ShowGroup(MENU_TYPE.TOP, CloseText);
                break;
            default:
                StageSelect.MenuState = MENU_STATE.CLOSE;
                Cover(false);
                CallLater(nameof(WaitMenutErase), ClosingTime);
                break;
        }
    }

    /// <summary>A group has the menu for itself.</summary>
    public void MenuOpenSecond(MENU_TYPE type)
    {
        StageSelect.MenuState = MENU_STATE.SECOND;
        ShowGroup(type, BackText);
    }

    /// <summary>A page lies over the menu, which is there again afterwards.</summary>
    public void HelpOpenClose()
    {
        var isOpen = StageSelect.HelpState == MENU_STATE.OPEN;
        StageSelect.HelpState = isOpen ? MENU_STATE.CLOSE : MENU_STATE.OPEN;
        if (isOpen)
            StageSelect.HelpList!.DisabledHelpList();
        else
            StageSelect.HelpList!.EnabledHelpList();
    }

    /// <summary>Something costs less, or the bells give more, and the player hasn't opened the menu since.</summary>
    internal static bool HasOffer => Offers.Any(offer => offer is { IsOn: true, IsKnown: false });

    static (bool IsOn, bool IsKnown, Action<int> Keep)[] Offers =>
    [
        (Run.ItemUpGradeCostOff.IsOn, User.GetItemUpgradeCampaignIconFlg() != 0, User.SetItemUpgradeCampaignIconFlg),
        (Run.SkillUpGradeCostOff.IsOn, User.GetSkillUpgradeCampaignIconFlg() != 0, User.SetSkillUpgradeCampaignIconFlg),
        (Run.MemberUpGradeCostOff.IsOn, User.GetMemberUpgradeCampaignIconFlg() != 0, User.SetMemberUpgradeCampaignIconFlg),
        (Run.SlotData.GetSlotCampaignFlag(), User.GetSlotEventCampaignIconFlg() != 0, User.SetSlotEventCampaignIconFlg),
    ];

    void KnowOffers()
    {
        StageSelect.SlotCampaignMenuSprite.SetActive(false);
        foreach (var (isOn, isKnown, keep) in Offers)
            if (isOn && !isKnown)
                keep(1);
    }

    public void UpdateUpgradeCampaignIcon()
    {
        Show(ItemCostOffPopUp, Run.ItemUpGradeCostOff);
        Show(SkillCostOffPopUp, Run.SkillUpGradeCostOff);
        Show(MemberCostOffPopUp, Run.MemberUpGradeCostOff);

        static void Show(QorCostOffPopUp badge, CostOff discount)
        {
            if (discount.Percent == CostOff.Varies)
                badge.SetMessage(false);
            else
                badge.SetPercent(discount.Percent, false);
        }
    }

    void ShowGroup(MENU_TYPE type, int caption)
    {
        StageSelect.MenuType = type;
        MenuButtonLabel.Text = Tables.GetText(caption);
        for (var i = 0; i < Groups.Length; i++)
            Groups[i].Root.SetActive(i == (int)type);
        foreach (var button in Groups[(int)type].Buttons)
            button.Play();
    }

    void Cover(bool isOpen)
    {
        StageSelect.UpdateMask(isOpen);
        UpdateDragStageState(!isOpen);
        MenuTweenPosition.Play(isOpen);
        MenuTweenScale.Play(isOpen);
    }

    void WaitMenutErase() => MenuPanel.SetActive(false);
}
