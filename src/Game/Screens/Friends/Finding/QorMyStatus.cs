/*
 * Fills the player's own card from User and the shown friend code; copying reads the code back
 * from that label, so SetMyData has to run first.
 */
namespace Vantoria.Game.Screens.Friends.Finding;

/// <summary>The player as others will find him.</summary>
public class QorMyStatus : Component
{
    public QorBattleRouletteIcon Icon;
    public Label Honor, PlayerName, YourID;

    public void SetMyData()
    {
        (PlayerName.Text, Honor.Text, YourID.Text) = (User.getUserName(), User.GetTitleName(), QorProfileMyStatus.ShownFriendCode);
        Icon.SetLevel(User.GetLevel());
        Icon.SetIconJob(User.GetJobID(), QorBattleRouletteIcon.LooksLikeMember(User.GetJobID()));
    }

    /// <summary>
    /// Copies the code without commas: a label of 1,234 gives 1234.
    /// </summary>
    public void TapFriendCodeCopy() => Device.Clipboard = YourID.Text.Replace(",", "");
}
