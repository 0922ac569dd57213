namespace Vantoria.Game.Screens.StageMap;

/// <summary>Stores data of the chosen stage for the battle and its result.</summary>
internal static class ChosenStage
{
    const string Stages = "stagedatas";

    const int StageWithoutStory = 201101;

    /// <summary>Clears the choice before another stage is chosen.</summary>
    public static void Forget() =>
        (Run.SelectStageLV, Run.SelectStageWeek, Run.SelectStageRatioEnt, Run.SelectStageRatioCoin, Run.eventStagePrice) = (1, -1, 0, 100, 0);

    /// <summary>The battle will be on this stage, and by the rules of its kind.</summary>
    public static void Take(int stage) => (Run.SelectStageID, Run.SelectBattleType) = (stage, TakeKind(stage));

    public static void TakeRatio(int stage)
    {
        if (User.GetStageClearData(stage) is { } record)
            (Run.SelectStageRatioEnt, Run.SelectStageRatioCoin) = (record.RatioEnt, record.RatioCoin);
    }

    /// <summary>On ordinary stages only ships and raids are more than a normal battle.</summary>
    public static BattleType TakeKind(int stage)
    {
        Run.SelectStageEventType = (EventStageType)(EventOf(stage)?.Int("event_type") ?? 0);
        var type = (BattleType)Run.SelectStageEventType;
        return Rules.IsEventStage(stage) || type is BattleType.TreasureShip or BattleType.ExTreasureShip or BattleType.ChaseTreasureShip
            ? type
            : BattleType.NormalBattle;
    }

    public static StageTiers TiersOf(int stage) =>
        new(CheckPresenceRank6(stage), CheckPresenceRank11(stage), CheckOpenRank6(stage), CheckOpenRank11(stage));

    /// <summary>Ordinary stages open it for their whole area at once; events rank by rank.</summary>
    public static bool CheckOpenRank6(int stage) => CheckPresenceRank6(stage) && User.GetStageClearData(stage) is { } record
        && (Run.SelectBattleType == BattleType.NormalBattle ? Run.OpenSurvivalBattle.Contains(stage / 100)
            : record.OpenRank > QorRankListController.TecnicalStart);

    public static bool CheckOpenRank11(int stage) => CheckPresenceRank11(stage) && User.GetStageClearData(stage) is { } record
        && (Run.SelectBattleType == BattleType.NormalBattle ? Run.OpenUltimateBattle.Contains(stage)
            : record.OpenRank > QorRankListController.UltimateStart);

    static bool CheckPresenceRank6(int stage) => Tables.GetIntFromLabel(Stages, stage, "open_flg_rank6") == 1;

    static bool CheckPresenceRank11(int stage) => Tables.GetIntFromLabel(Stages, stage, "open_flg_rank11") == 1;

    /// <summary>Told before the first battle at the first rank. Who has won it, perhaps on another device, knows it.</summary>
    public static void TakeStory(int stage)
    {
        if (stage == StageWithoutStory)
            Run.SelectStory = "";
        else if (Tables.ContainsId(Stages, stage))
        {
            var story = Tables.GetStringFromLabel(Stages, stage, "story_before") ?? "none";
            var isKnown = User.GetStageClearData(stage) is { OpenRank: > 1 } || StageStories.IsTold(stage, rank: 1, isAfter: false);
            Run.SelectStory = story == "none" || isKnown ? "" : story;
            Run.isAfterBattle &= Run.SelectStory == "";
        }
    }

    /// <summary>Price in coins; events have days on which they are cheaper.</summary>
    public static int PriceOf(int stage, int rank)
    {
        var price = Tables.GetIntFromLabel(Stages, stage, "need_coin_rank" + rank);
        return price - (int)((long)price * (User.GetStageClearData(stage)?.RatioEnt ?? 0) / 100);
    }

    /// <summary>The member that the stage asks for; 0 for none.</summary>
    public static int MemberFor(int stage) => Tables.GetIntFromLabel(Stages, stage, "need_npc_id");

    /// <summary>An event that the server doesn't have any more.</summary>
    public static bool HasLeft => Run.SelectStageEventType != EventStageType.AreaNormal && EventOf(Run.SelectStageID) == null;

    /// <summary>The server's data of an event stage.</summary>
    public static JsonTable? EventOf(int stage) => Run.StageEventData?.Tables().FirstOrDefault(row => row.Int("stage_id") == stage);
}
