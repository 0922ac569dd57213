namespace Vantoria.Game.Battle.Units.Records;

/// <summary>The rule of stages in which a unit that was shot must rest for some turns.</summary>
public class QorForbidShotBattleData
{
    public int StageId { get; set; }

    public bool IsForbidShotBattle { get; set; }

    /// <summary>The rule of the stage itself, also when members have shortened the rest to nothing.</summary>
    public bool IsForbidShotStage { get; private set; }

    /// <summary>Turns of rest.</summary>
    public int ForbidShotCount { get; set; }

    public void Initialize() => (StageId, IsForbidShotBattle, IsForbidShotStage, ForbidShotCount) = (0, false, false, 0);

    public void InitializeSet(int stageId)
    {
        StageId = stageId;
        ForbidShotCount = QorDataTableManager.Instance.Alive()?.GetTableData("stagedatas")?.GetIntFromId(stageId, "forbid_shot_count") ?? 0;
        IsForbidShotBattle = IsForbidShotStage = ForbidShotCount > 0;
    }

    /// <summary>Some members shorten the rest.</summary>
    public void SetCountDecrement(int num)
    {
        if (!IsForbidShotBattle)
            return;
        ForbidShotCount = Math.Max(ForbidShotCount - num, 0);
        IsForbidShotBattle = ForbidShotCount > 0;
    }
}
