namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Makes the recommended helpers available again for a ticket. It always leads back to the helpers.</summary>
public class QorNPCFriendCountResetPopup : MapNotice
{
    const int UseText = 4000313, BuyText = 4000315, ResetText = 2015119, TicketHelp = 1011;

    /// <summary>Tickets of one reset.</summary>
    const int useTicketNum = 1;

    /// <summary>Window with the reason why the reset isn't possible now.</summary>
    public PositionTween errorPopupPosition;

    public Label OKButtonLael, HaveTicketLabel, UseTicketLabel;

    internal int tempSelectDeckIndex = -1;

    /// <summary>The server is asked.</summary>
    bool isTicketUseWait;

    internal bool IsOpen => Object.Active;

    static bool HasTicket => User.getTicket(true) >= useTicketNum;

    public void OpenPopup()
    {
        SetShown(true);
        UpdateTicket();
        Map.UpdateMask(true);
        tPosition.Play();
    }

    public void UpdateTicket()
    {
        (HaveTicketLabel.Text, UseTicketLabel.Text) = ($"{User.getTicket(true):N0}", $"{useTicketNum:N0}");
        OKButtonLael.Text = Tables.GetText(HasTicket ? UseText : BuyText);
    }

    public void OnOkButton()
    {
        if (tPosition.Enabled || isTicketUseWait)
            return;
        if (!HasTicket)
            GetTickets();
        else if (QorSelectBacker.CheckNPCFriendResetTime())
        {
            isTicketUseWait = true;
            QorNetWorkVariable.ForRoom(answered => QorNetWorkManager.Instance.ResetNPCFriendCount(useTicketNum, answered),
                OnNPCFriendResetResponseOK);
        }
        else
        {
            tPosition.Play(forward: false);
            errorPopupPosition.Play();
        }
    }

    /// <summary>After a failure, which the player was told of, the question can be answered once more.</summary>
    void OnNPCFriendResetResponseOK(ErrorCode eCode)
    {
        isTicketUseWait = false;
        Map.ShowPurse();
        if (eCode == ErrorCode.s_OK)
            ClosePopup();
        else
            UpdateTicket();
    }

    public void ClosePopup()
    {
        if (isTicketUseWait)
            return;
        var front = errorPopupPosition.Transform.LocalPosition == errorPopupPosition.To ? errorPopupPosition : tPosition;
        Close(front, () =>
        {
            Map.UpdateMask(false);
            Map.ShowHelpers();
        });
    }

    public void OnClickKaiTokuBtn() => QorKaiTokuDialogManager.Instance.InitTextPanel(
        string.Join('\n', PurchaseTerms.Lines(ResetText).Select(Tables.GetText)).Replace("%d", useTicketNum.ToString()), null);

    /// <summary>The first visit is preceded by an explanation of tickets.</summary>
    void GetTickets()
    {
        if (User.GetTutorialsList(TutorialsType2.BuyTicket))
            Map.TapMenuButton("Ticket");
        else
            QorPopUpManager.Instance.DrawHelp(TicketHelp, () =>
            {
                User.SetTutorialsList(TutorialsType2.BuyTicket);
                QorNetWorkManager.Instance.SaveUserTutorial(_ => OnOkButton());
            });
    }
}
