namespace Vantoria.Game.Screens.Friends;

/// <summary>A button for each network that concerns the player; one alone stands in the middle, and without any nothing is seen.</summary>
public class NetworkButtons : Component
{
    public SceneObject TwitterButton, FacebookButton;

    /// <summary>Distance from the middle when both are shown.</summary>
    public float Place;

    public bool Show(bool twitter, bool facebook)
    {
        Put(TwitterButton, twitter, facebook ? -Place : 0);
        Put(FacebookButton, facebook, twitter ? Place : 0);
        Object.SetActive(twitter || facebook);
        return twitter || facebook;
    }

    static void Put(SceneObject button, bool isShown, float x)
    {
        button.SetActive(isShown);
        button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };
    }
}
