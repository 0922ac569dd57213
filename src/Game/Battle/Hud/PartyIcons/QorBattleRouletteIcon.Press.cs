/*
 * Turns the repeated calls made while a finger stays on the icon into one press message, followed
 * by a long press or a click. The first PressCharaIcon starts the clocks and later ones add up
 * real time, until ReleaseCharaIcon decides about the click and clears isFirstTap for the next
 * press. Both do nothing while equipment is being recommended.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

// Sends presses, clicks and long presses to the target objects as messages.
public partial class QorBattleRouletteIcon
{
    public QorCasinoButtonHoldPress? buttonHoldPress;
    public SceneObject? PressTarget, ClickTarget, KeepPressTarget;
    public string functionNamePress = "", functionNameClick = "", functionNameKeepPress = "";

    /// <summary>Sent with the messages.</summary>
    public int CharaID;

    /// <summary>Seconds of a long press; 0 for none.</summary>
    public float KeepPressTime = 0.4f;

    /// <summary>The longest click, in seconds.</summary>
    public float tapApprovalTime = 0.4f;

    float keepPressCount, beforeTime, pressTime;
    bool isFirstTap;

    static bool IsRecommending => QorDynamicStatusManager.Instance.Alive()?.IsEquipRecommend == true;

    /// <summary>Called again and again while the finger stays.</summary>
    public void PressCharaIcon()
    {
        if (IsRecommending)
            return;
        if (!isFirstTap)
        {
            (isFirstTap, pressTime) = (true, Time.Now);
            (keepPressCount, beforeTime) = (0, Time.RealNow);
            // This message carries null; CharaID goes only with those sent by Tell.
            if (functionNamePress != "")
                PressTarget.Alive()?.Send(functionNamePress, null);
            return;
        }
        if (KeepPressTime <= 0)
            return;
        // With calls 0.25 seconds apart and the default of 0.4, the second call after the first
        // reaches 0.5 and counts as long.
        keepPressCount += Time.RealNow - beforeTime;
        beforeTime = Time.RealNow;
        if (keepPressCount < KeepPressTime)
            return;
        if (!UiInput.IsDrag && level != 0)
            Tell(KeepPressTarget, functionNameKeepPress);
        buttonHoldPress.Alive()?.PressCancel();
    }

    public void ReleaseCharaIcon()
    {
        if (IsRecommending)
            return;
        // By default a release after 0.3 seconds is a click, and one after 0.5 is not.
        if (isFirstTap && Time.Now - pressTime < tapApprovalTime && !UiInput.IsDrag)
            Tell(ClickTarget, functionNameClick);
        isFirstTap = false;
    }

    void Tell(SceneObject? target, string function)
    {
        // Leaves before the sound, so an icon without a receiver stays silent.
        if (target == null || function == "")
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        target.Send(function, CharaID);
    }
}
