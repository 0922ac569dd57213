namespace Vantoria.Game.Screens.Friends;

/// <summary>The colour of a name on paper tells a friend from other players.</summary>
internal static class PlayerColors
{
    static readonly Color self = new(0x1F / 255f, 0x78 / 255f, 0xB4 / 255f), friend = new(0x2E / 255f, 0x7F / 255f, 0x3C / 255f),
        other = new(0x4A / 255f, 0x2F / 255f, 0x3A / 255f);

    /// <summary>The same on dark wood.</summary>
    static readonly Color selfOnWood = new(0x9F / 255f, 0xDC / 255f, 1), friendOnWood = new(0xB6 / 255f, 0xEE / 255f, 0x9C / 255f);

    public static Color Of(int friendCode, bool onWood = false) =>
        friendCode == User.GetFriendCode() ? onWood ? selfOnWood : self
        : User.GetFriendData(friendCode.ToString()) != null ? onWood ? friendOnWood : friend
        : onWood ? Color.White : other;
}
