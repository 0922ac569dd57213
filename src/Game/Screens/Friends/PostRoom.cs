using System.Globalization;

namespace Vantoria.Game.Screens.Friends;

/// <summary>A screen of the post hatch, about other players. Each of them can be looked at whole.</summary>
public abstract class PostRoom : RoomScreen
{
    /// <summary>Position in front of the whole room.</summary>
    static readonly Vector3 statusPlace = new(0, 0, -700);

    public QorBackButton BackButton;
    public Template FriendStatusPrefab;

    /// <summary>Profile of the selected player.</summary>
    SceneObject? friendStatus;

    internal override bool IsBusy => base.IsBusy || friendStatus.Alive() != null;

    internal void DrawFriendStatus(string friendCode)
    {
        if (IsBusy || !int.TryParse(friendCode, CultureInfo.InvariantCulture, out var code)
            || Instantiate(FriendStatusPrefab, Transform) is not { } status)
            return;
        friendStatus = status;
        status.Get<QorFrinedStatus>()!.StartDrawFriendStatus(code, Object, nameof(EraseFriendStatus), statusPlace);
    }

    /// <summary>Titles of contests are no texts of their own.</summary>
    internal void ShowTitle(string title)
    {
        BackButton.SetTitle(title);
        BackButton.TitleBase.Alive()?.Enabled = title != "";
    }

    /// <summary>Told by the status when it closes.</summary>
    public void EraseFriendStatus()
    {
        Destroy(friendStatus);
        friendStatus = null;
    }
}
