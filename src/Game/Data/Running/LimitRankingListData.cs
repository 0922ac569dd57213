namespace Vantoria.Game.Data.Running;

/// <summary>A ranking that runs for a limited time. Its rows stay as the server sent them.</summary>
public partial class LimitRankingListData
{
    public int my_rank = -1;
    public int my_Count = -1;

    /// <summary>The player is among so many percent.</summary>
    public int my_percent = -1;

    public JsonList ranking_data = [];
    public bool isValid;

    public bool IsValid(bool quickCheck) => isValid;

    /// <summary>A reply may bring only the player's own place; the list then counts as missing.</summary>
    public void SaveRankingListData(JsonTable reply)
    {
        my_percent = my_rank = my_Count = -1;
        ranking_data = [];
        isValid = false;
        if (!reply.ContainsKey("mr") || !reply.ContainsKey("mc") || !reply.ContainsKey("mp"))
            return;

        reply.Read("mr", ref my_rank);
        reply.Read("mc", ref my_Count);
        reply.Read("mp", ref my_percent);
        if (reply.GetValueOrDefault("rd") is not JsonList { Count: > 0 } rows)
            return;
        if (my_Count >= 0 && OwnRow.In(rows) == null)
        {
            var own = OwnRow.Make(my_Count, withParty: false);
            own["per"] = my_percent;
            rows.Add(own);
        }
        ranking_data = rows;
        isValid = true;
    }
}
