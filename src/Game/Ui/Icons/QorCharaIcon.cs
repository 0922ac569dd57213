using System.Collections;

namespace Vantoria.Game.Ui.Icons;

/// <summary>A unit in a list of members. It tells a tap from a long press by itself; it lives in a pool.</summary>
public partial class QorCharaIcon : Component
{
    /// <summary>Seconds: the blink, and the rest between two.</summary>
    const float Blink = 0.4f, Rest = 2;

    static readonly Color shaded = new(0.5f, 0.5f, 0.5f);

    public QorCasinoButtonHoldPress ButtonHoldPress;
    public ColorTween? tColor;
    public BoxCollider? bCollider;
    public Sprite Icon;
    public Label Level, Plus;

    /// <summary>The badge of the attribute.</summary>
    public Sprite? zIcon;

    public Label Used;
    public Sprite Select;

    /// <summary>The longest click, in seconds.</summary>
    public float tapApprovalTime = 0.5f;

    /// <summary>Badges of the basic attributes; of light and dark.</summary>
    public Atlas? atlas01, atlas02;

    /// <summary>Real time of the last call of a press.</summary>
    float beforeTime;

    /// <summary>Seconds of a long press; 0 for none.</summary>
    float KeepPressTime;

    float KeepPressCount;
    int CharaID;

    /// <summary>A press is under way.</summary>
    bool isFirstTap;

    SceneObject? PressTarget, ClickTarget, KeepPressTarget;
    string functionNamePress = "", functionNameClick = "", functionNameKeepPress = "";

    /// <summary>The label of a used unit blinks.</summary>
    bool TweenUseLabelColor;

    public float pressTime { get; set; }

    public void SetCharaIcon(int cID, int lv, Anchor? anchor, int weaponId)
    {
        CharaID = cID;
        isFirstTap = false;
        ButtonHoldPress.SetUIAnchor(anchor);
        Icon.Enabled = true;
        QorIconManager2.Instance.Alive()?.ApplyMemberIcon(Icon, cID, weaponId);
        Level.Text = lv.ToString();
        Level.Enabled = true;
        var copies = User.GetItemNumInfo(Rules.ChangeTransJobIDtoNormalJobID(cID));
        Plus.Text = $"+{copies - 1}";
        Plus.Enabled = copies >= 2;
        ShowAttribute(weaponId);
        Select.Enabled = false;
    }

    public void SetSelectFrame() => Select.Enabled = true;

    /// <summary>The unit is already in use.</summary>
    public void SetSelect(bool select)
    {
        TweenUseLabelColor = select;
        Used.Enabled = select;
        StopRoutine(nameof(UseLabelColorTween));
        if (select)
        {
            SetColor(shaded.R, shaded.G, shaded.B, shaded.A);
            StartRoutine(nameof(UseLabelColorTween));
            return;
        }
        SetColor(1, 1, 1, 1);
        tColor.Alive()?.Enabled = false;
    }

    public void SetColor(float r, float g, float b, float a)
    {
        Icon.Color = new(r, g, b, a);
        zIcon.Alive()?.Color = new(r, g, b, a);
    }

    public void SetClick(SceneObject? target, string function) => (ClickTarget, functionNameClick) = (target, function);

    public void SetKeepPress(SceneObject? target, string function) => (KeepPressTarget, functionNameKeepPress) = (target, function);

    public void SetKeepPressTime(float seconds) => KeepPressTime = seconds;

    /// <summary>Heard again and again while the finger stays.</summary>
    public void PressCharaIcon()
    {
        if (!isFirstTap)
        {
            pressTime = Time.Now;
            isFirstTap = true;
            KeepPressCount = 0;
            beforeTime = Time.RealNow;
            if (PressTarget != null && functionNamePress != "")
                PressTarget.Send(functionNamePress);
            return;
        }
        if (KeepPressTime <= 0)
            return;
        KeepPressCount += Time.RealNow - beforeTime;
        beforeTime = Time.RealNow;
        if (KeepPressCount < KeepPressTime)
            return;
        if (!UiInput.IsDrag)
            Tell(KeepPressTarget, functionNameKeepPress);
        ButtonHoldPress.PressCancel();
    }

    public void ReleaseCharaIcon()
    {
        // A hold that was ended early is released a second time when the finger leaves.
        if (isFirstTap && Time.Now - pressTime < tapApprovalTime && !UiInput.IsDrag)
            Tell(ClickTarget, functionNameClick);
        isFirstTap = false;
    }

    /// <summary>Clears it for its next use.</summary>
    public void InitCharaIcon()
    {
        Icon.Atlas = null;
        PressTarget = ClickTarget = KeepPressTarget = null;
        functionNamePress = functionNameClick = functionNameKeepPress = "";
        bCollider.Alive()?.Enabled = true;
        foreach (var part in (ReadOnlySpan<Widget?>)[Used, zIcon, Plus, Level, Icon, Select])
            part.Alive()?.Enabled = false;
        ButtonHoldPress.SetUIAnchor(null);
        KeepPressTime = KeepPressCount = 0;
        SetColor(1, 1, 1, 1);
        TweenUseLabelColor = false;
        StopRoutine(nameof(UseLabelColorTween));
        if (tColor == null)
            return;
        tColor.Reset();
        tColor.Enabled = false;
    }

    void Tell(SceneObject? target, string function)
    {
        if (target == null || function == "")
            return;
        target.Send(function, CharaID);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
    }

    void ShowAttribute(int weaponId)
    {
        if (zIcon == null)
            return;
        if (!Rules.CheckOpenRank6())
            zIcon.Enabled = false;
        else if (CharaID > 0)
            QorItemIcon.ShowBadge(zIcon, atlas01, atlas02,
                Rules.IsNewAttributeTypeAtJob(CharaID) || Rules.IsNewAttributeTypeAtJobAndWeapon(CharaID, weaponId),
                Rules.GetCharaAttributeIconByJobAndWeapon(CharaID, weaponId));
    }

    IEnumerator UseLabelColorTween()
    {
        while (TweenUseLabelColor)
        {
            tColor.Alive()?.Play();
            yield return Wait.Seconds(Blink);
            tColor.Alive()?.Play(forward: false);
            yield return Wait.Seconds(Rest);
        }
    }
}
