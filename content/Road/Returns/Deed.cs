using Vantoria.Server.Players;

namespace Vantoria.Content.Road.Returns;

/// <summary>Something that a player does in a room, up to the request that changes his record.</summary>
/// <param name="Name">One word, for the command.</param>
/// <param name="Action">The request, as the server's list of actions calls it; empty for what only the device remembers.</param>
/// <param name="Room">Where he does it, and where he looks afterwards.</param>
/// <param name="Do">What he touches. Questions that follow are answered with yes.</param>
internal sealed record Deed(string Name, string Action, SCENE Room, Action<Evening> Do)
{
    /// <summary>What his record needs for it.</summary>
    public Action<Player>? Has { get; init; }

    /// <summary>What it takes comes by the dozen: nobody does it who has one of each thing.</summary>
    public bool TakesMany { get; init; }

    /// <summary>Before the room opens.</summary>
    public Action? Before { get; init; }

    /// <summary>What he does in the room before, and nothing disturbs him.</summary>
    public Action<Evening>? First { get; init; }

    /// <summary>A new day makes it needless.</summary>
    public bool IsOfDay { get; init; }

    /// <summary>The room keeps him until he has decided: he can't leave it and come again.</summary>
    public bool IsKept { get; init; }

    /// <summary>What he touches when the server has refused it and the room was left: another request of the deed may have been answered.</summary>
    public Action<Evening>? Again { get; init; }

    /// <summary>Before he leaves, when everything was shown.</summary>
    public Action<Evening>? Then { get; init; }

    /// <summary>Goes on from the room's first page to what the deed has changed.</summary>
    public Action<Evening>? Look { get; init; }

    /// <summary>The request goes out by itself when the player comes to the room; on the map, when he logs in.</summary>
    public bool IsAtDoor { get; init; }

    /// <summary>Hours that have passed since he was there last.</summary>
    public double Hours { get; init; }
}
