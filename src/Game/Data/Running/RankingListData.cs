namespace Vantoria.Game.Data.Running;

/// <summary>The ranking by coins, of all players or of friends. Its rows stay as the server sent them.</summary>
public class RankingListData
{
    public int my_rank = -1;
    public long my_rankCoin = -1;

    // Unix seconds.
    public int start_period = -1;
    public int end_period = -1;

    /// <summary>Tells the server with the next request which count the game has.</summary>
    public int update_period = -1;

    public JsonList? ranking_data;
    public bool isValid;

    public bool IsValid(bool quickCheck) => isValid;

    /// <summary>An incomplete reply changes nothing.</summary>
    public void SaveRankingListData(JsonTable reply, bool checkUpdatePeriod)
    {
        foreach (var needed in (ReadOnlySpan<string>)["myrank", "start_period", "end_period", "mycoin"])
            if (!reply.ContainsKey(needed))
                return;
        if (checkUpdatePeriod && !reply.ContainsKey("update_period") || reply.GetValueOrDefault("ranking_data") is not JsonList { Count: > 0 } rows)
            return;

        reply.Read("myrank", ref my_rank);
        reply.Read("mycoin", ref my_rankCoin);
        reply.Read("start_period", ref start_period);
        reply.Read("end_period", ref end_period);
        update_period = checkUpdatePeriod ? reply.Int("update_period") : 0;
        if (my_rankCoin >= 0 && OwnRow.In(rows) == null)
            rows.Add(OwnRow.Make(my_rankCoin, withParty: true));
        ranking_data = rows;
        isValid = true;
    }

    /// <summary>Shows a new name or new equipment without asking the server again.</summary>
    public void UpdateSelfData() => OwnRow.Update(ranking_data);
}
