namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that the searching pet is back.</summary>
public class QorSearchEndPopUp : LeadingNotice
{
    const int BackText = 2019029;

    /// <summary>With the slot: the search whose end was told.</summary>
    internal const string ToldKey = "ozsxirqq";

    public Sprite SupporterIcon;
    public Label TextLabel;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    protected override string Screen => "Search";

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void SetSearchEndInfo()
    {
        SetShown(true);
        var pet = Run.SSD.SupporterID;
        TextLabel.Text = Tables.GetText(BackText).Replace("%s",
            Tables.GetText(Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(pet), "name_text_id")));
        QorIconManager2.Instance.Alive()?.ApplyIcon(SupporterIcon, Tables.GetIntFromLabel("itemdatas", pet, "icon"));
        HidePopupCheckBox.IsChecked = !Options.IsShowEndSearchPopup();
        QorCryptPlayerPrefs.Instance.SetIntCrypt(ToldKey + User.SelectSlot, Run.SearchToken);
        Open();
    }

    public void TapOkButton() => Answer(Phases.CheckNextStageEffect);

    public void TapResultButton() => Answer(() =>
    {
        Ways.RemoveNowEffect();
        Run.SearchResultImmediatelyDisplay = true;
        sManager.sMenuController.TapMenuButton(Screen);
    });

    public void OnTouchHidePopupCheckBox() => Options.SetEndSearchPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    void Answer(Action next)
    {
        if (sManager.DrawSearchEndPopUp)
            Close(tPosition, () =>
            {
                sManager.DrawSearchEndPopUp = false;
                next();
            });
    }
}
