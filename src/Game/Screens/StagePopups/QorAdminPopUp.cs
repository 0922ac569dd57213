namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells one or two numbers: how often the player's companion was called, or how many news there are.</summary>
public class QorAdminPopUp : MapNotice
{
    const int CallsTitle = 4000116, CallsText = 4000113, NewsTitle = 4000117, NewsText = 4000114;

    public Label Title, Text;

    /// <summary>The card, lower without the box.</summary>
    public SceneObject?[] NormalBG = [], LargeBG = [];

    public SceneObject HidePopupCheckBoxRoot;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    bool IsAboutCalls => Map.InFront == STAGE_PHASE.REQUEST_COUNT;

    public override void GoBack(TapBackButtonType type)
    {
        if (IsAboutCalls)
            Run.FriendRequstCount = 0;
        else
            Run.NewNewsCount = 0;
        Close();
    }

    public void OnTouchHidePopupCheckBox() => Options.SetFriendHelpBonusPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    protected override bool Fill()
    {
        var (calls, all) = (Run.FriendRequstCount.ToString(), Run.TotalFriendRequstCount.ToString());
        (Title.Text, Text.Text) = IsAboutCalls
            ? (Tables.GetText(CallsTitle), Tables.GetText(CallsText).Replace("%d0", calls).Replace("%d1", calls).Replace("%d2", all))
            : (Tables.GetText(NewsTitle), Tables.GetText(NewsText).Replace("%d", Run.NewNewsCount.ToString()));
        HidePopupCheckBox.IsChecked = !Options.IsShowFriendHelpBonusPopup();
        HidePopupCheckBoxRoot.SetActive(IsAboutCalls);
        foreach (var back in NormalBG)
            back.Alive()?.SetActive(!IsAboutCalls);
        foreach (var back in LargeBG)
            back.Alive()?.SetActive(IsAboutCalls);
        tPosition.To = tPosition.To with { Y = IsAboutCalls ? 50 : 0 };
        return true;
    }
}
