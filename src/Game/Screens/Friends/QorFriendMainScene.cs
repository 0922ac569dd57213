namespace Vantoria.Game.Screens.Friends;

/// <summary>The older menu of friends: their list, and the player's own profile. For template authors; no template uses it yet.</summary>
public class QorFriendMainScene : PageMenuScene
{
    public QorSceneBase? FrinedList, Profile;
    public SceneObject? FriendTemplate, ProfileTemplate;
    public Panel? TopMenuPanel;
    public BoxCollider?[] TopMenuCollider = [];

    internal bool InitProfile = true, InitFrinedList = true;
    internal SCENETYPE SceneType;

    public enum SCENETYPE
    {
        TOP = 0,
        FRIENDLIST = 1,
        PROFILE = 2,
    }

    // Templates bind the buttons directly to their pages.
    public void TapFrienButton() { }

    public void TapProfileButton() { }

    public void UpdateTopMenuButton(bool state) => Enable(TopMenuCollider, state);

    public void BackFriendScene() => BackToTop(nameof(WaitEraseFriend));

    public void BackProfileScene() => BackToTop(nameof(WaitEraseProfile));

    void WaitEraseFriend() => Erase(FrinedList);

    void WaitEraseProfile() => Erase(Profile);

    void BackToTop(string erase)
    {
        UpdateTopMenuButton(true);
        SceneType = SCENETYPE.TOP;
        SlideBack(erase);
    }
}
