/*
 * Shows one person who can be invited and passes a tap, with the ID and shown name, to the list
 * given in Init; before Init there is no list and a tap does nothing.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>A friend who does not play yet.</summary>
public class QorProfileInviteMenu : Component
{
    const int InviteText = 4000060, InvitedText = 4000061;

    public Label AccountName, InviteButtonLabel;
    public ImageButton InviteButtonBG;
    public BoxCollider bCollider;

    string ID = "";

    QorProfileInviteList? InviteList;

    public void Init(QorProfileInviteList list, string id, string name, bool isInvited)
    {
        (InviteList, ID, AccountName.Text) = (list, id, name);
        InviteButtonLabel.Text = Tables.GetText(isInvited ? InvitedText : InviteText);
        InviteButtonBG.NormalSprite = isInvited ? "bt_invite01_c" : "bt_invite01_a";
        // Someone already invited keeps a visible button, but without its collider it takes no
        // tap.
        bCollider.Enabled = !isInvited;
    }

    public void TapInviteButton() => InviteList.Alive()?.TapInviteButton(ID, AccountName.Text);
}
