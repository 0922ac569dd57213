namespace Vantoria.Server.Players;

/// <summary>One account in memory.</summary>
internal sealed class Account(string login, Player player)
{
    /// <summary>Hash of the login id.</summary>
    public string Login { get; set; } = login;
    public Player Player { get; set; } = player;

    /// <summary>Key of the last session.</summary>
    public string SessionKey { get; set; } = "";

    /// <summary>
    /// Client keys and actions of the last requests with a stored reply; the newest takes the place of the oldest. Null until the player
    /// asks for something.
    /// </summary>
    internal (string ClientKey, string Action)[]? Answered { get; set; }
    internal int NextReply { get; set; }

    /// <summary>Login id and document of the last kept request, null before the first.</summary>
    internal (string Login, string Document)? Kept { get; set; }
    internal bool IsRemoved { get; set; }
}
