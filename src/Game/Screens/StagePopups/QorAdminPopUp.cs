/*
 * Fills one card with one of three notices, chosen by the phase in Map.InFront: calls for help,
 * news, or the message for any other phase. Fill writes the texts and picks the card, and GoBack
 * clears the counter or message that was told, then closes. Both read the phase for themselves, so
 * it has to stay the same while the card is open.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows how often the player's companion was used, the number of news, or a message from the makers.</summary>
public class QorAdminPopUp : MapNotice
{
    /// <summary>Start-up value with the white tickets for each of those battles.</summary>
    const int ThanksForHelp = 800009002;

    const int MessageTitle = 4000115, CallsTitle = 4000116, CallsText = 4000113, NewsTitle = 4000117, NewsText = 4000114;

    public Label Title, Text;

    /// <summary>The card, lower without the box.</summary>
    public SceneObject?[] NormalBG = [], LargeBG = [];

    public SceneObject HidePopupCheckBoxRoot;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    bool IsAboutCalls => Map.InFront == STAGE_PHASE.REQUEST_COUNT;

    bool IsMessage => !IsAboutCalls && Map.InFront != STAGE_PHASE.NEW_INFO_NUM;

    public override void GoBack(TapBackButtonType type)
    {
        if (IsAboutCalls)
        {
            Run.FriendRequstCount = 0;
            // Keeps the total up to which the player has been told, and writes it to the
            // preferences before the card closes.
            SlotMark.ToldHelps.Value = Run.TotalFriendRequstCount;
            Preferences.Save();
        }
        else if (IsMessage)
            Run.AdminMessage = "";
        else
            Run.NewNewsCount = 0;
        Close();
    }

    /// <summary>
    /// The box is the reverse of the option: a tick stores 0, and Fill negates the option again.
    /// </summary>
    public void OnTouchHidePopupCheckBox() => Options.SetFriendHelpBonusPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    protected override bool Fill()
    {
        var (calls, all) = (Run.FriendRequstCount.ToString(), Run.TotalFriendRequstCount.ToString());
        // The table entry has to parse as a number: 3 tickets each and 5 calls put 15 in place of
        // %d1. If it does not parse, %d1 becomes empty.
        var thanks = int.TryParse(Tables.GetText(ThanksForHelp), out var each) ? $"{each * Run.FriendRequstCount:N0}" : "";
        (Title.Text, Text.Text) = IsAboutCalls
            ? (Tables.GetText(CallsTitle), Tables.GetText(CallsText).Replace("%d0", calls).Replace("%d1", thanks).Replace("%d2", all))
            : IsMessage ? (Tables.GetText(MessageTitle), Run.AdminMessage ?? "")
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
