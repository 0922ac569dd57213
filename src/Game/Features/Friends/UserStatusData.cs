namespace Vantoria.Game.Features.Friends;

/// <summary>The status of a player whose profile was opened.</summary>
public partial class UserStatusData;
