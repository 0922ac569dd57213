namespace Vantoria.Game.Features.Friends;

/// <summary>One page of an overall ranking.</summary>
public partial class RankingListData;
