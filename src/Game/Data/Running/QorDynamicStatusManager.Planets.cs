namespace Vantoria.Game.Data.Running;

// The planets' bonus stages, and what friends bring there.
public partial class QorDynamicStatusManager
{
    /// <summary>Bonus information by stage.</summary>
    internal Dictionary<int, QorSSSBonusStageInfoClass> SSSBonusStageInfoList = [];

    /// <summary>Friend bonuses by planet.</summary>
    internal Dictionary<int, QorSSSFriendBonusInfoClass> SSSFriendBonusInfoList = [];

    /// <summary>Bonus stages whose opening effect was already shown.</summary>
    internal List<int> isExcedSSSBonusStageOpenEffectList = [];
    internal Dictionary<int, bool> BonusStageOpenList = [];

    /// <summary>Updates the bonus stages; values missing in the reply stay.</summary>
    public void SetSSSBonusStageInfoListData(JsonTable ht)
    {
        if (!ht.ContainsKey("stage_id"))
            return;

        var stage = ht.Int("stage_id");
        var info = SSSBonusStageInfoList.TryGetValue(stage, out var known) ? known : SSSBonusStageInfoList[stage] = new();
        info.stage_id = stage;
        ht.Read("onsn", ref info.open_need_sweets_num);
        ht.Read("nsn", ref info.now_sweets_num);
        ht.Read("rrt", ref info.release_remaining_time);
        ht.Read("trc", ref info.total_release_count);
        ht.Read("crt", ref info.closed_remaining_time);
        ht.Read("rcn", ref info.remaining_challenges_num);
        info.get_time = Time.Now;
    }

    public void SetSSSFriendBonusInfoListData(JsonTable ht)
    {
        if (!ht.ContainsKey("pid"))
            return;

        var planet = ht.Int("pid");
        var info = SSSFriendBonusInfoList.TryGetValue(planet, out var known) ? known : SSSFriendBonusInfoList[planet] = new();
        info.planet_id = planet;
        ht.Read("bfc", ref info.bonus_friend_count);
        info.get_time = Time.Now;
    }

    public void SetBonusStageOpenList(JsonTable ht) => BonusStageOpenList[ht.Int("stage_id")] = ht.GetValueOrDefault("bsopchk")?.ToString() == "1";

    /// <summary>Bonus stages are numbered by planet.</summary>
    public bool GetBonusStageOpenList(int index) => BonusStageOpenList.GetValueOrDefault(201501 + index * 1000);
}
