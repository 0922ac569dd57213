/*
 * Keeps one on/off switch per dress effect, plus one for all, and shows them in a pop-up that
 * belongs to parentObj. ShowPopup loads the saved bits into dressSortSettings, taps change that
 * array and redraw the buttons, and OK packs it into bits again and saves it before closing.
 * isFilter answers from the same array whether a dress passes. isMoving is set while the pop-up
 * opens or closes, and isDrawHelp holds back the buttons while the help page is up.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>Filters helpers by the effects of their dresses.</summary>
public class QorSelectBackerDressFilterPopup : Component
{
    const int HelpPage = 1139;

    /// <summary>Stands for all others.</summary>
    const int All = 0;

    public SceneObject RootObj;
    public QorSelectBacker parentObj;
    public SceneObject[] BGObj = [];

    /// <summary>Takes taps beside the pop-up.</summary>
    public BoxCollider filterMask;

    public QorMaskAnimation ma;
    public SceneObject ButtonRoot;

    // By button; null where no dress has the effect.
    public Sprite?[] ButtonsBG = [];
    public Sprite?[] CheckMarkList = [];

    /// <summary>By button: effect of the dress. The first stands for all.</summary>
    static readonly int[] effects = [0, 15, 14, 4, 2, 3, 1, 5, 6, 10, 8, 9, 16, 17];

    /// <summary>
    /// Indexed by button, as effects is, and not by effect number.
    /// </summary>
    internal bool[] dressSortSettings = new bool[effects.Length];

    bool isDrawHelp;

    bool isMoving;

    /// <summary>
    /// Gives -1 for an effect without a button: ButtonOf(4) is 3, ButtonOf(7) is -1.
    /// </summary>
    internal static int ButtonOf(int effect) => Array.IndexOf(effects, effect);

    public void SetDressSortSetting(int bits)
    {
        // Bit i belongs to button i, and bit 0 switches on the rest whatever their own bits say.
        // So 12 turns on buttons 2 and 3, effects 14 and 4, while 1 turns on the whole row.
        for (var i = 0; i < dressSortSettings.Length; i++)
            dressSortSettings[i] = (bits & 1) != 0 || (bits >> i & 1) != 0;
    }

    public int GetDressSortSetting(bool[] switches)
    {
        var bits = 0;
        for (var i = 0; i < switches.Length; i++)
            bits |= switches[i] ? 1 << i : 0;
        return bits;
    }

    public bool IsFilterAllEnable() => dressSortSettings[All];

    public bool isFilter(int type, int secondType)
    {
        // One matching type of the two is enough. With no switch on, nothing passes.
        for (var i = 0; i < effects.Length; i++)
            if (dressSortSettings[i] && (i == All || effects[i] == type || effects[i] == secondType))
                return true;
        return false;
    }

    public void OnDressFilterFilterButton(int buttonId)
    {
        // The cast turns a negative id into a huge number, so a button left at -1 is dropped by
        // the same test as one past the end.
        if (isDrawHelp || (uint)buttonId >= dressSortSettings.Length)
            return;
        dressSortSettings[buttonId] = !dressSortSettings[buttonId];
        if (buttonId == All)
            Array.Fill(dressSortSettings, dressSortSettings[All]);
        // The switch for all follows from the others: turning one off clears it, turning on the
        // last missing one sets it. Effects without a button are passed over, or they could keep
        // it off with no way for the player to change that.
        dressSortSettings[All] = Enumerable.Range(1, effects.Length - 1).All(i => dressSortSettings[i] || !IsOffered(i));
        UpdateFilterButtons();
    }

    public void OnDressFilterResetButton()
    {
        if (isDrawHelp)
            return;
        Array.Fill(dressSortSettings, true);
        UpdateFilterButtons();
    }

    public void OnDressFilterOKButton()
    {
        if (isDrawHelp)
            return;
        User.SetFriendDressFilterSetting(GetDressSortSetting(dressSortSettings));
        HidePopup(true);
    }

    bool IsOffered(int button) => button >= ButtonsBG.Length || ButtonsBG[button] != null;

    void UpdateFilterButtons()
    {
        for (var i = 0; i < ButtonsBG.Length; i++)
        {
            if (ButtonsBG[i] == null)
                continue;
            ButtonsBG[i]!.SpriteName = dressSortSettings[i] ? "omakase_sentaku" : "narabijun";
            CheckMarkList[i]!.Enabled = dressSortSettings[i];
        }
    }

    public void ShowPopup()
    {
        if (!isMoving)
            parentObj.StartRoutine(Show());
    }

    public void ClosePopup()
    {
        if (isDrawHelp || isMoving)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.No, 1, 1);
        HidePopup(false);
    }

    /// <summary>At once, as the helpers go.</summary>
    internal void Drop()
    {
        QorMaskManager.Instance.CloseMask(ma, 0.2f);
        End(isOK: false);
    }

    void HidePopup(bool isOK)
    {
        if (!isMoving)
            parentObj.StartRoutine(Hide(isOK));
    }

    public void StartDrawHelp()
    {
        if (User.FriendDressFilterHelpFlag != 0)
            return;
        User.SetFriendDressFilterHelpFlag(1);
        isDrawHelp = true;
        QorPopUpManager.Instance.DrawHelp(HelpPage, OnHelpEnd);
    }

    void OnHelpEnd() => isDrawHelp = false;

    IEnumerator Show()
    {
        isMoving = true;
        // Loading the saved setting again drops switches that were changed and then cancelled.
        SetDressSortSetting(User.FriendDressFilterSetting);
        UpdateFilterButtons();
        QorMaskManager.Instance.OpenMask(ma, 0.2f, 0.5f);
        SetShown(true);
        yield return null;
        parentObj.UpdateDressFilterUI(true);
        StartDrawHelp();
        isMoving = false;
    }

    IEnumerator Hide(bool isOK)
    {
        isMoving = true;
        QorMaskManager.Instance.CloseMask(ma, 0.2f);
        parentObj.UpdateDressFilterUI(false);
        yield return null;
        End(isOK);
    }

    void End(bool isOK)
    {
        SetShown(false);
        // Cleared before parentObj is told, so that ShowPopup isn't refused if called from there.
        isMoving = false;
        parentObj.OnCloseDressFilterPopup(isOK);
    }

    void SetShown(bool on)
    {
        RootObj.SetActive(on);
        foreach (var back in BGObj)
            back.SetActive(on);
        filterMask.Object.SetActive(on);
        ButtonRoot.SetActive(on);
    }
}
