/*
 * Stores a newly checked language at once and redraws the page's labels when its fonts are ready.
 * A tap goes through Choose to SetLanguage, which raises FontLoadWaitFlag; FrameStep then polls
 * until Options.LoadingFontAsset is false, updates the texts and lowers the flag. Until then
 * further choices and the back button are ignored. Leaving goes straight back if the language
 * equals the one at the start, and otherwise leads through a dialog to a restart.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The language of the game. It begins again when another one was chosen.</summary>
public class QorOptionLanguage : QorOtherBase
{
    const int RestartText = 20000037;

    public CheckBox checkBoxJapan, checkBoxEnglish;

    /// <summary>Null for languages that the game doesn't have.</summary>
    public CheckBox? checkBoxKoria, checkBoxChaina1, checkBoxChaina2;

    /// <summary>
    /// The language at the start and the one stored last. Going from JPN to ENG and back to JPN
    /// makes them equal again, so no restart follows.
    /// </summary>
    LanguageType startLanguageType, setLanguageType;

    /// <summary>The page itself still speaks the old language.</summary>
    bool FontLoadWaitFlag;

    public override void ProcessStart()
    {
        // Both are set before SetCheck, so a box that reports its initial check is stopped in
        // Choose, where its type equals setLanguageType.
        startLanguageType = setLanguageType = Options.GetOptionLaungage();
        SetCheck(startLanguageType);
    }

    public void TapLanguageJapan() => Choose(checkBoxJapan, LanguageType.JPN);

    public void TapLanguageEnglish() => Choose(checkBoxEnglish, LanguageType.ENG);

    public void TapLanguageKoria() => Choose(checkBoxKoria, LanguageType.KR);

    public void TapLanguageChaina1() => Choose(checkBoxChaina1, LanguageType.CHINA1);

    public void TapLanguageChaina2() => Choose(checkBoxChaina2, LanguageType.CHINA2);

    void SetLanguage(LanguageType type)
    {
        if (FontLoadWaitFlag)
            return;
        // Cleared before the language is stored; done afterwards, it would wipe out a load begun
        // by that call and end the wait too early.
        Options.LoadingFontAsset = false;
        Options.SetOptionLaungage(type);
        setLanguageType = type;
        FontLoadWaitFlag = true;
    }

    public void SetCheck(LanguageType type)
    {
        checkBoxJapan.IsChecked = type == LanguageType.JPN;
        checkBoxEnglish.IsChecked = type == LanguageType.ENG;
        checkBoxKoria.Alive()?.IsChecked = type == LanguageType.KR;
        checkBoxChaina1.Alive()?.IsChecked = type == LanguageType.CHINA1;
        checkBoxChaina2.Alive()?.IsChecked = type == LanguageType.CHINA2;
    }

    void UpdateLabelUpdate()
    {
        if (!FontLoadWaitFlag || Options.LoadingFontAsset)
            return;
        UpdateLabel();
        FontLoadWaitFlag = false;
    }

    public void UpdateLabel()
    {
        // Inactive objects are included, so that hidden texts don't appear in the old language
        // later.
        foreach (var text in Object.GetAllBelow<QorTextController>(inactive: true))
            text.UpdateText();
    }

    public override void TapBackButton()
    {
        if (IsWaiting || FontLoadWaitFlag)
            return;
        if (setLanguageType == startLanguageType)
        {
            Reverse();
            return;
        }
        PopUps.CreateDialog(DialogType.OK, DataLanguageChange, RestartText, null);
        Hide();
    }

    void DataLanguageChange(CallBackType type)
    {
        PopUps.RemoveDialog();
        // The map asks for the reminders of visiting isles again, in the new language.
        User.SetEventStageLocalNotificationHash("");
        QorSceneManager.Instance.GameRestart(true, QorSceneManager.RestartType.Title);
    }

    protected override void FrameStep() => UpdateLabelUpdate();

    void Choose(CheckBox? box, LanguageType type)
    {
        // Unchecking a box chooses nothing, and neither does checking the language that is already
        // stored.
        if (box != null && box.IsChecked && type != setLanguageType)
            SetLanguage(type);
    }
}
