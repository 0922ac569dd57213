namespace Vantoria.Game.Features.Friends;

/// <summary>One page of a ranking that runs for a limited time.</summary>
public partial class LimitRankingListData;
