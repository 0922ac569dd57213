/*
 * Leads the takeover panel from the slot list to the code input and back. Tapping a slot slides
 * the list out and the input in, and the back button closes whichever window is open. StopAllTap,
 * shared with the rest of the scene, holds off taps meanwhile, and calls delayed by SlideTime
 * carry out the next step. TakeOverState decides which window slides away and whether the records
 * behind may be tapped.
 */
namespace Vantoria.Game.Screens.Title;

// Takes over a player from another device: first the choice of a save slot, then the codes.
public partial class QorLoginScene
{
    const string TakeoverSlot = "Slot";

    public bool mOutTapTakeoverButton;
    public SceneObject? mTapTakeoverButtonObject, mTakeoverTop, mTakeoverRoot;
    public PositionTween? mSlotSelectTween, mTakeoverTweenIn, TakeoverBackButtonTween;
    public BoxCollider[] mTakeoverCollider = [];
    public QorTakeoverLogin? mTakeoverLogin;
    public QorBackButton? TakeoverBackButton;

    /// <summary>Name the record that would be replaced.</summary>
    public Label[] TakeoverSlotNames = [];

    TAKEOVER_STATE TakeOverState;

    public enum TAKEOVER_STATE
    {
        NONE = 0,
        SLOT_SELECT = 1,
        INPUT = 2,
    }

    /// <summary>
    /// A missing tween counts as standing still.
    /// </summary>
    bool IsTakeoverMoving => mSlotSelectTween.Alive()?.Enabled == true || mTakeoverTweenIn.Alive()?.Enabled == true;

    public void TapTakeover()
    {
        if (StopAllTap || SceneMove || mTakeoverTop == null)
            return;
        StartStopAllTap();
        TakeOverState = TAKEOVER_STATE.SLOT_SELECT;
        SetColliderEnabled(false);
        mTakeoverTop.SetActive(true);
        // Index 0 is shown as 1. A record without a name shows its NoDataName text, so both label
        // arrays must reach as far as this one.
        for (var slot = 0; slot < TakeoverSlotNames.Length; slot++)
            TakeoverSlotNames[slot].Text = $"{slot + 1}   {(SLotName[slot].Text is { Length: > 0 } name ? name : NoDataName[slot].Text)}";
        UpdateMask(true);
        TakeoverBackButton.Alive()?.SetTitleLabel(TakeoverTitle);
        TakeoverBackButtonTween.Alive()?.Play();
        mSlotSelectTween.Alive()?.Play();
        SetTakeoverColliderEnabled(true);
    }

    public void TapSlotSelect(SceneObject gameobject)
    {
        if (StopAllTap || TakeOverState != TAKEOVER_STATE.SLOT_SELECT)
            return;
        // Set directly, not through StartStopAllTap: the lock must outlast two slides, 0.62
        // seconds in all, until StartTakeoverInput lifts it.
        StopAllTap = true;
        // A button named "Slot2" gives index 1; a name without a number after the prefix makes the
        // parse throw.
        mTakeoverLogin!.mSelectSlotIndex = SlotOf(gameobject, TakeoverSlot);
        mSlotSelectTween.Alive()?.Play(forward: false);
        CallLater(nameof(ShowTakeoverInput), SlideTime);
    }

    void ShowTakeoverInput()
    {
        TakeOverState = TAKEOVER_STATE.INPUT;
        mTakeoverTweenIn.Alive()?.Restart();
        CallLater(nameof(StartTakeoverInput), SlideTime);
    }

    void StartTakeoverInput()
    {
        mTakeoverLogin!.SetUpdate(true);
        StopAllTap = false;
        mTakeoverLogin.fields.inputLabelFriendCode.Alive()?.ReadyToType();
    }

    public void TapTakeoverBack()
    {
        // The login part is asked last, and may refuse while it can't be left.
        if (StopAllTap || IsTakeoverMoving || TakeOverState == TAKEOVER_STATE.NONE || !mTakeoverLogin!.CanTapBackButton())
            return;
        StartStopAllTap();
        mTakeoverLogin.SetUpdate(false);
        mTakeoverLogin.fields.EndTyping();
        SetTakeoverColliderEnabled(false);
        (TakeOverState == TAKEOVER_STATE.SLOT_SELECT ? mSlotSelectTween : mTakeoverTweenIn).Alive()?.Play(forward: false);
        UpdateMask(false);
        TakeoverBackButtonTween.Alive()?.Play(forward: false);
        CallLater(nameof(EndTakeover), SlideTime);
    }

    /// <summary>
    /// Runs only after the slide; hiding the panel sooner would cut its movement off.
    /// </summary>
    void EndTakeover()
    {
        SetColliderEnabled(true);
        mTakeoverTop.Alive()?.SetActive(false);
        TakeOverState = TAKEOVER_STATE.NONE;
    }

    /// <summary>
    /// With the input open, true enables the panel's colliders but leaves the records' off.
    /// </summary>
    internal void SetLoginAllColliderEnabled(bool enabled)
    {
        // The records stay behind the panel.
        SetColliderEnabled(enabled && TakeOverState == TAKEOVER_STATE.NONE);
        SetTakeoverColliderEnabled(enabled);
    }

    void SetTakeoverColliderEnabled(bool enabled)
    {
        foreach (var part in mTakeoverCollider)
            part.Enabled = enabled;
    }

    /// <summary>
    /// Called when the scene is created; the button that opens the panel appears only if
    /// mOutTapTakeoverButton is set.
    /// </summary>
    void HideTakeover()
    {
        mTakeoverTop.Alive()?.SetActive(false);
        mTapTakeoverButtonObject.Alive()?.SetActive(mOutTapTakeoverButton);
    }
}
