namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that the searching pet is back, or has sent its finds because it is free.</summary>
public class QorSearchEndPopUp : LeadingNotice
{
    const int BackText = 2019029, SentText = 2019047;

    /// <summary>Key with the number of the slot: the last search whose end was announced.</summary>
    internal const string ToldKey = "ozsxirqq";

    public Sprite SupporterIcon;
    public Label TextLabel;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    protected override string Screen => "Search";

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void TapResultButton()
    {
        Run.SearchResultImmediatelyDisplay = true;
        Leave();
    }

    public void OnTouchHidePopupCheckBox() => Options.SetEndSearchPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    protected override bool Fill()
    {
        if (Run.SearchToken == -1 || sManager.sDecision.SearchTimeLeft() >= 1)
            return false;
        var pet = Run.SSD.SupporterID;
        TextLabel.Text = Tables.GetText(QorDisappearSupporterUtl.IsDisappearSupporter(pet) ? SentText : BackText).Put("%s",
            Tables.GetText(Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet), "name_text_id")));
        QorIconManager2.Instance.Alive()?.ApplyIcon(SupporterIcon, User.GetIconID(pet));
        HidePopupCheckBox.IsChecked = !Options.IsShowEndSearchPopup();
        QorCryptPlayerPrefs.Instance.SetIntCrypt(ToldKey + User.SelectSlot, Run.SearchToken);
        // Told once, also when the game ends right afterwards.
        QorCryptPlayerPrefs.Instance.Flash();
        PlaceButtons();
        return true;
    }
}
