namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>Somebody else, as he stands before the mirrors of the dressing loft. Whoever opens it tells it the friend code and takes it away again.</summary>
[StillToCome]
public class QorFrinedStatus : Component
{
    /// <summary>Who opened it uncovers the screen again.</summary>
    internal bool NotEndFadeIn;

    public void StartDrawFriendStatus(int friendCode, SceneObject parent, string method, Vector3 pos) => parent.Send(method, null);
}
