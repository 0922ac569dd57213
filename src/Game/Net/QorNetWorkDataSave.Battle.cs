namespace Vantoria.Game.Net;

// A battle from its plan to its end. The battle reads plan and result from its record.
public partial class QorNetWorkDataSave
{
    internal void SaveBattlePlanning(JsonTable reply)
    {
        if (reply.Read("battle_planning", ref Run.BattleData.BattlePlanningHash))
            Acquaintance.Forget();
    }

    /// <summary>A resumed battle finds its plan where a new one does.</summary>
    internal void SaveBattleRecovery(JsonTable reply) => reply.Read("battle_recovery", ref Run.BattleData.BattlePlanningHash);

    internal void SaveBattleResult(JsonTable reply)
    {
        if (!reply.Read("battle_result", ref Run.BattleData.BattleResultHash))
            return;
        var result = Run.BattleData.BattleResultHash!;
        SaveTutorials(result);
        if (result.ContainsKey("crl"))
            Run.Untold.TakeRewards(Run.BattleData.BattleResultHash);
        if (result.ContainsKey("cal"))
            Run.Untold.TakeFeats(Run.BattleData.BattleResultHash);
        if (result.Int("helper_stat") == 1 && Run.SelectFriendFlag == 0)
            Acquaintance.Meet();
        SaveLimitedStageTime(result);
        result.Read("ep", ref User.PoolEXP);
        Run.SetItemData(result.List("um_item"));
    }

    internal void SaveBattleAbort(JsonTable reply)
    {
        SaveWallet(reply, "cticket", "charged_ticket", "nticket", "coin");
        SaveLimitedStageTime(reply);
        Run.SetItemData(reply.List("um_item"));
    }
}
