namespace Vantoria.Game.Screens.Friends.List;

/// <summary>A page of the card, about one friend. It slides in when it is turned to.</summary>
public abstract class QorFriendListPopUpBase : Component
{
    public PositionTween Slide;
    public QorFriendList FriendList;

    public void SetEnabled(bool _enabled)
    {
        Object.SetActive(_enabled);
        if (_enabled)
            Slide.Restart();
    }
}
