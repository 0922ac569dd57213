/*
 * Slides in a dialog with an item's icon and the places where it is found, over a dimmed mask.
 * SetMaterialSetDialog fills and starts it, and CloseDialog sends it out; the tween calls
 * StartTweenEnd or FinishTweenEnd when the slide is over. DrawItemIconDialog is true only from the
 * end of the opening to the start of the closing. The object starts inactive and has to be
 * switched on with SetActive for the dialog to show.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows where an item is found, over the window that asks for it.</summary>
public class QorItemRoutePopUp : Component
{
    const float FadeTime = 0.3f, Dimmed = 0.75f;

    public Label ItemName, RouteLabel;

    /// <summary>There may be more stages than fit.</summary>
    public DraggablePanel RouteList;

    public PositionTween DialogTween;
    public BoxCollider ButtonOKCollider;
    public QorMaskAnimation ma;
    public Transform IconBase;

    /// <summary>The window is open and can be closed.</summary>
    internal bool DrawItemIconDialog;

    internal int SelectItemID;

    QorItemIcon? SelectItemIconScr;

    protected override void CreationStep()
    {
        ButtonOKCollider.Enabled = false;
        SetActive(false);
    }

    /// <summary>
    /// The back key is heard only while the object is active; DisableStep has to remove the same
    /// handler.
    /// </summary>
    protected override void EnableStep() => QorInputManager.inputReturnButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputReturnButtonEvent -= TapBackButton;

    public void SetActive(bool on) => Object.SetActive(on);

    public void SetMaterialSetDialog(int id, QorMixedRouteTextData? route_text_data)
    {
        // Without route data nothing opens, and the former item stays selected.
        if (route_text_data == null)
            return;
        ButtonOKCollider.Enabled = false;
        // Set before ShowItem, which takes name, count and icon from it.
        SelectItemID = id;
        RouteLabel.Text = route_text_data.Describe();
        RouteList.ResetPosition();
        ShowItem();
        QorMaskManager.Instance.OpenMask(ma, FadeTime, Dimmed);
        Slide(forward: true, nameof(StartTweenEnd));
    }

    /// <summary>
    /// Called by name at the end of the slide in. It takes itself off the tween, then lets button
    /// and back key close the dialog.
    /// </summary>
    void StartTweenEnd()
    {
        (DialogTween.EventReceiver, DialogTween.CallWhenFinished) = (null, "");
        ButtonOKCollider.Enabled = DrawItemIconDialog = true;
    }

    void FinishTweenEnd() => SetActive(false);

    public void TapOKButton() => CloseDialog();

    public void TapBackButton()
    {
        if (!DrawItemIconDialog)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.No, 1, 1);
        CloseDialog();
    }

    public void CloseDialog()
    {
        if (!DrawItemIconDialog)
            return;
        // Cleared at once, so a second tap during the slide out does nothing.
        ButtonOKCollider.Enabled = DrawItemIconDialog = false;
        Slide(forward: false, nameof(FinishTweenEnd));
        QorMaskManager.Instance.CloseMask(ma, FadeTime);
    }

    void ShowItem()
    {
        ItemName.Text = Tables.GetItemNameFromID(SelectItemID);
        var owned = CountUsable();
        // A living icon is filled anew for the next item; the pool is asked only when there is
        // none.
        if (SelectItemIconScr.Alive() is { } icon)
        {
            icon.Init(SelectItemID, anime: false, newicon: false, level: 0, owned, use: -1, point: false, have_use_num_check: true, exp: false,
                targetItem: true);
            icon.changeComit(false);
        }
        else if (QorIconPoolManager.Instance.CreateItemIcon(SelectItemID, anime: false, newicon: false, level: 0, owned, use: -1, point: false,
            IconBase, have_use_num_check: true, targetItem: true) is { } made)
        {
            (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
            SelectItemIconScr = made.Get<QorItemIcon>();
        }
        // The pool may have given no icon, so each call checks again.
        SelectItemIconScr.Alive()?.DisableMaxSprite();
        SelectItemIconScr.Alive()?.DisableZIcon();
        SelectItemIconScr.Alive()?.SetDisableUse(true);
    }

    private protected virtual int CountUsable() => QorNeedCoinPopUp.CountFree(SelectItemID);

    /// <summary>
    /// Receiver and method are set before Play, because opening and closing end in different
    /// methods.
    /// </summary>
    void Slide(bool forward, string then)
    {
        (DialogTween.EventReceiver, DialogTween.CallWhenFinished) = (Object, then);
        DialogTween.Play(forward);
    }
}
