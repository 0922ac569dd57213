namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells one or two numbers: how often the player's companion was called, or how many news there are.</summary>
public class QorAdminPopUp : MapNotice
{
    public PositionTween tPosition;
    public Label Title, Text;

    /// <summary>The card, lower without the box.</summary>
    public SceneObject?[] NormalBG = [], LargeBG = [];

    public SceneObject HidePopupCheckBoxRoot;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void EnabledAdminPopUp() => SetShown(true);

    public void DisabledAdminPopUp() => SetShown(false);

    public void UpdateAdminPopUp(int title, int text, int val) => Open(title, Tables.GetText(text).Replace("%d", val.ToString()), canHide: false);

    /// <param name="val2">Of all times.</param>
    public void UpdateAdminPopUpForFriendPoint(int title, int text, int val, int val2)
    {
        Open(title, Tables.GetText(text).Replace("%d0", val.ToString()).Replace("%d1", val.ToString()).Replace("%d2", val2.ToString()), canHide: true);
        HidePopupCheckBox.IsChecked = !Options.IsShowFriendHelpBonusPopup();
    }

    public void OnTouchHidePopupCheckBox() => Options.SetFriendHelpBonusPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    void Open(int title, string text, bool canHide)
    {
        (Title.Text, Text.Text) = (Tables.GetText(title), text);
        foreach (var back in NormalBG)
            back.Alive()?.SetActive(!canHide);
        foreach (var back in LargeBG)
            back.Alive()?.SetActive(canHide);
        HidePopupCheckBoxRoot.SetActive(canHide);
        tPosition.To = tPosition.To with { Y = canHide ? 50 : 0 };
        tPosition.Play();
    }
}
