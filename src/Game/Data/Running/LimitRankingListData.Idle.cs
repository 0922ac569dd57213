namespace Vantoria.Game.Data.Running;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class LimitRankingListData
{
    /// <summary>Shows a new name or new equipment without asking the server again.</summary>
    public void UpdateSelfData() => OwnRow.Update(ranking_data);
}
