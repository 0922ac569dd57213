namespace Vantoria.Server.Players;

/// <summary>One account in memory.</summary>
internal sealed class Account(string login, Player player)
{
    const int KeptReplies = 20;

    /// <summary>Hash of the login id.</summary>
    public string Login { get; set; } = login;
    public Player Player { get; set; } = player;

    /// <summary>The last replies; the newest takes the place of the oldest.</summary>
    public StoredReply?[] Replies { get; } = new StoredReply?[KeptReplies];
    internal int NextReply { get; set; }

    /// <summary>Login id and document of the last kept request, null before the first.</summary>
    internal (string Login, string Document)? Kept { get; set; }
    internal bool IsRemoved { get; set; }
}
