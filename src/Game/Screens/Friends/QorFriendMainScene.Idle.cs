namespace Vantoria.Game.Screens.Friends;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorFriendMainScene
{
    public SceneObject? FriendTemplate, ProfileTemplate;
    public Panel? TopMenuPanel;
    internal bool InitProfile = true, InitFrinedList = true;

    // Templates bind the buttons directly to their pages.
    public void TapFrienButton() { }

    public void TapProfileButton() { }

    public void BackFriendScene() => BackToTop(nameof(WaitEraseFriend));

    public void BackProfileScene() => BackToTop(nameof(WaitEraseProfile));
}
