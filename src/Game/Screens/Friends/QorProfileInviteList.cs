namespace Vantoria.Game.Screens.Friends;

/// <summary>Friends of another network who do not play yet, each with an invitation.</summary>
public class QorProfileInviteList : Component
{
    const int MessageText = 4000128;

    const float MaskTime = 0.2f, MaskAlpha = 0.75f;

    public SceneObject RowTemplate, ListRoot;

    /// <summary>In place of the list while there are no friends to invite.</summary>
    public SceneObject Nothing;

    public DraggablePanel List;
    public ProfileLinks Profile;

    /// <summary>The letter, over the list.</summary>
    public PositionTween InviteTween;
    public Label InviteName, InviteMessage;
    public QorMaskAnimation ma;

    public float intervalHeight = 76;

    internal readonly List<QorProfileInviteMenu> ObjectList = [];

    /// <summary>The invitation is open, and its receiver.</summary>
    bool IsInvitePopup;
    internal string SelectID = "";

    /// <summary>The network whose friends are listed.</summary>
    TYPE OldType;

    /// <summary>The server is being asked.</summary>
    bool IsSendNetwork;

    public enum TYPE
    {
        NONE = 0,
        TWITTER = 1,
        FACEBOOK = 2,
    }

    TYPE Type => Profile.isTwitter ? TYPE.TWITTER : TYPE.FACEBOOK;

    LinkedNetwork Network => Profile.Network;

    /// <summary>Asks the server once in a run which friends do not play yet.</summary>
    public void CreateinviteList()
    {
        Network.TakeFriends();
        if (Network.FriendIds.Count == 0)
        {
            ClearRows();
            Nothing.SetActive(true);
            return;
        }
        if (Network.NonPlayID != null)
        {
            UpdateRows();
            return;
        }
        ClearRows();
        Nothing.SetActive(false);
        IsSendNetwork = true;
        Network.FindNonPlayers(answer =>
        {
            if (this == null)
                return;
            IsSendNetwork = false;
            UpdateRows();
        });
    }

    public void TapInviteButton(string id, string name)
    {
        if (IsBusy() || IsInvitePopup)
            return;
        (SelectID, IsInvitePopup) = (id, true);
        InviteName.Text = name;
        InviteMessage.Text = Tables.GetText(MessageText)
            .Put("%s", QorProfileMyStatus.ShownFriendCode).Put("%n", Network.OwnName);
        InviteTween.Play();
        ma.StartMask(MaskTime, MaskAlpha);
    }

    /// <summary>The player sends the letter himself, from wherever he writes to his friends.</summary>
    public void TapOKButton()
    {
        if (!IsInvitePopup)
            return;
        Device.Clipboard = InviteMessage.Text;
        CloseLetter();
    }

    public void TapCancelButton()
    {
        if (IsInvitePopup)
            CloseLetter();
    }

    public void TapBackButton()
    {
        if (IsBusy())
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        if (IsInvitePopup)
            CloseLetter();
        else
            Profile.TapPopUpButton(ProfileLinks.POPUPTYPE.MY_STATUS);
    }

    bool IsBusy() => IsSendNetwork || QorPopUpManager.Instance.CheckDrawPopUp() || Profile.oldType != ProfileLinks.POPUPTYPE.INVITE;

    void CloseLetter()
    {
        IsInvitePopup = false;
        InviteTween.Play(forward: false);
        ma.CloseMask(MaskTime);
    }

    /// <summary>The list of the same network stays as it was built.</summary>
    void UpdateRows()
    {
        if (OldType != Type)
            BuildRows();
        Nothing.SetActive(ObjectList.Count == 0);
    }

    void BuildRows()
    {
        ClearRows();
        OldType = Type;
        var nonPlaying = Network.NonPlayID?.Select(id => id?.ToString()).ToHashSet() ?? [];
        var (ids, names) = (Network.FriendIds, Network.FriendNames);
        for (var i = 0; i < ids.Count; i++)
        {
            if (!nonPlaying.Contains(ids[i]))
                continue;
            var name = names.ElementAtOrDefault(i) ?? "";
            var row = Instantiate(RowTemplate, ListRoot.Transform).At(0, -intervalHeight * ObjectList.Count).Get<QorProfileInviteMenu>()!;
            row.Init(this, Network.KeyOf(ids[i], name), name, isInvited: Network.InvitedIds.Contains(ids[i]));
            ObjectList.Add(row);
        }
        List.ResetPosition();
    }

    void ClearRows()
    {
        foreach (var row in ObjectList)
            Destroy(row.Object);
        ObjectList.Clear();
        OldType = TYPE.NONE;
    }
}
