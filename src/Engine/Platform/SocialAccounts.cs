namespace Vantoria.Engine;

/// <summary>The player's accounts in other networks, as the system knows them; a desktop knows none.</summary>
public class SocialAccounts
{
    /// <summary>Null when the player has no account there.</summary>
    public virtual SocialAccount? Find(string network) => null;
}

/// <summary>The player's account in a social network, with its friends.</summary>
public sealed record SocialAccount(string Id, string Name, IReadOnlyList<SocialFriend> Friends);

public sealed record SocialFriend(string Id, string Name);
