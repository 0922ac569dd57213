namespace Vantoria.Game.Screens.Friends;

/// <summary>Windows over the player's card about other networks: linking an account, inviting friends, and the reward of a link.</summary>
public partial class ProfileLinks : Component
{
    const float MaskTime = 0.2f, MaskAlpha = 0.75f;

    public QorProfilePopUpSNS SNS;
    public QorProfileInviteList Invite;
    public PositionTween SNSTween, InviteTween;
    public LinkResults Results;
    public QorMaskAnimation ma;

    /// <summary>Told when the card has something new to show.</summary>
    public SceneObject endCallObject;

    /// <summary>The network in use, otherwise the second one.</summary>
    internal bool isTwitter;

    internal POPUPTYPE oldType = POPUPTYPE.MY_STATUS;

    public enum POPUPTYPE
    {
        /// <summary>Only the player's card.</summary>
        MY_STATUS = 1,
        INVITE = 2,
        SNS_CONNECT = 3,
    }

    public LinkedNetwork Network => isTwitter ? LinkedNetwork.Twitter : LinkedNetwork.FaceBook;

    /// <summary>Something lies over the card.</summary>
    public bool IsOpen => oldType != POPUPTYPE.MY_STATUS || Results.isResultPopUp;

    /// <summary>Opens the list for invitations, or first the link of the account.</summary>
    public void Open(bool twitter)
    {
        isTwitter = twitter;
        TapPopUpButton(Network.IsLinked ? POPUPTYPE.INVITE : POPUPTYPE.SNS_CONNECT);
    }

    public void TapPopUpButton(POPUPTYPE type)
    {
        switch (type)
        {
            case POPUPTYPE.SNS_CONNECT:
                Invite.Object.SetActive(false);
                SNS.Object.SetActive(true);
                SNS.UpdateSNSPopUp();
                SNSTween.Play();
                break;
            case POPUPTYPE.INVITE:
                SNS.Object.SetActive(false);
                Invite.Object.SetActive(true);
                Invite.CreateinviteList();
                InviteTween.Play();
                break;
            default:
                SlideOut();
                break;
        }
        MaskEnabled(type != POPUPTYPE.MY_STATUS);
        oldType = type;
    }

    /// <summary>Called when the account is linked: shows the friends who were found.</summary>
    public void CloseSNSCheckPopUp()
    {
        SlideOut();
        oldType = POPUPTYPE.MY_STATUS;
        Results.Begin(Network, () => MaskEnabled(false));
    }

    public void TellChange() => endCallObject.Alive()?.Send(nameof(QorOtherProfile.SetMyData));

    /// <summary>Resets all windows.</summary>
    public void Clear()
    {
        SNS.Object.SetActive(false);
        Invite.Object.SetActive(false);
        Results.Clear();
        MaskEnabled(false);
        oldType = POPUPTYPE.MY_STATUS;
    }

    public void TapBackButton()
    {
        if (Results.isResultPopUp)
            Results.TapOkButton();
        else if (oldType == POPUPTYPE.SNS_CONNECT)
            SNS.TapCancelButton();
        else if (oldType == POPUPTYPE.INVITE)
            Invite.TapBackButton();
    }

    void SlideOut()
    {
        if (oldType == POPUPTYPE.SNS_CONNECT)
            SNSTween.Play(forward: false);
        else if (oldType == POPUPTYPE.INVITE)
            InviteTween.Play(forward: false);
    }

    void MaskEnabled(bool flag)
    {
        if (flag)
            ma.StartMask(MaskTime, MaskAlpha);
        else if (ma.Object.ActiveSelf)
            ma.CloseMask(MaskTime);
    }
}
