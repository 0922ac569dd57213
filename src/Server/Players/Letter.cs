namespace Vantoria.Server.Players;

/// <summary>A letter in the box of a player.</summary>
internal sealed class Letter
{
    public int Id { get; set; }
    public LetterKind Kind { get; set; }
    public DateTime At { get; set; }
    public int Title { get; set; }
    public int Details { get; set; }

    /// <summary>Friend code of the sender.</summary>
    public int From { get; set; }
    public string Message { get; set; } = "";
    public int Item { get; set; }
    public bool Taken { get; set; }
}

/// <summary>Kinds of letters, numbered as the client does.</summary>
internal enum LetterKind
{
    FriendRequest = 0,
    GiftOfPlayer = 1,
    GiftOfMakers = 2,
    Message = 3,
    Notice = 4,
    PictureNotice = 5,
    Achievement = 6,
}
