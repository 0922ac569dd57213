namespace Vantoria.Game.Screens.Friends;

/// <summary>Shows a friend's party and progress.</summary>
[StillToCome]
public class QorFrinedStatus : Component
{
    /// <summary>Who opened it uncovers the screen again.</summary>
    internal bool NotEndFadeIn;

    public void StartDrawFriendStatus(int friendCode, SceneObject parent, string method, Vector3 pos) => parent.Send(method, null);
}
