namespace Vantoria.Game.Screens.Friends;

/// <summary>The older menu of friends: their list, and the player's own profile. For template authors; no template uses it yet.</summary>
public partial class QorFriendMainScene : PageMenuScene
{
    public QorSceneBase? FrinedList, Profile;
    public BoxCollider?[] TopMenuCollider = [];
    internal SCENETYPE SceneType;

    public enum SCENETYPE
    {
        TOP = 0,
        FRIENDLIST = 1,
        PROFILE = 2,
    }

    public void UpdateTopMenuButton(bool state) => Enable(TopMenuCollider, state);

    void WaitEraseFriend() => Erase(FrinedList);

    void WaitEraseProfile() => Erase(Profile);

    void BackToTop(string erase)
    {
        UpdateTopMenuButton(true);
        SceneType = SCENETYPE.TOP;
        SlideBack(erase);
    }
}
