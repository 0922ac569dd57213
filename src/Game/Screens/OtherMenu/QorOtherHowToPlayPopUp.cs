/*
 * Slides a help window in over a mask and back out again. infoType tells what is open, and NONE
 * makes TapOKButton, which also answers the back key, do nothing. The list page has its own
 * InfoType, which is reset only 0.3 seconds after closing starts. Until then the list ignores the
 * back key, so one press doesn't close the window and leave the page as well.
 */
using static Vantoria.Game.Screens.OtherMenu.QorOtherHowToPlay;

namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A window with a picture, over the list of helps.</summary>
public class QorOtherHowToPlayPopUp : Component
{
    const int TicketTitle = 750000002, TicketText = 750000003;

    const float MaskTime = 0.2f, MaskAlpha = 0.75f, ClosingTime = 0.3f;

    public Label TitleLabel, MainLabel;
    public PositionTween PopUpTween;
    public QorMaskAnimation ma;
    public QorOtherHowToPlay OtherHowToPlay;

    INFO_TYPE infoType;

    public void SetUp(INFO_TYPE type)
    {
        Write(type);
        PopUpTween.Play();
        ma.StartMask(MaskTime, MaskAlpha);
    }

    /// <summary>Restores the open window without its animation.</summary>
    public void QuickSetUp(INFO_TYPE type)
    {
        Write(type);
        var isOpen = type != INFO_TYPE.NONE;
        // Stops a running tween, which would move the window away from the end chosen here: factor
        // 1 is open, 0 closed.
        PopUpTween.Enabled = false;
        PopUpTween.Factor = isOpen ? 1 : 0;
        PopUpTween.Sample(PopUpTween.Factor, true);
        if (isOpen)
            ma.StartMask(0, MaskAlpha);
        else
            ma.CloseMask(0);
    }

    public void TapOKButton()
    {
        if (infoType == INFO_TYPE.NONE)
            return;
        // Cleared at once, so a second tap during the closing time doesn't start it again.
        infoType = INFO_TYPE.NONE;
        PopUpTween.Play(forward: false);
        ma.CloseMask(MaskTime);
        CallLater(nameof(WaitClosePopUp), ClosingTime);
    }

    void WaitClosePopUp() => OtherHowToPlay.SetUp(INFO_TYPE.NONE);

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapOKButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapOKButton;

    void Write(INFO_TYPE type)
    {
        infoType = type;
        if (type != INFO_TYPE.TICKET)
            return;
        TitleLabel.Text = Tables.GetText(TicketTitle);
        MainLabel.Text = Tables.GetText(TicketText);
    }
}
