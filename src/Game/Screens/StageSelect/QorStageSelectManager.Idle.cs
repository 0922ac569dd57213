namespace Vantoria.Game.Screens.StageSelect;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectManager
{
    public Template? StageIconRemineTimePrefab;
    public Atlas? GUI16bit2;

    /// <summary>Seconds until the chosen event stage closes; 0 for one without a limit.</summary>
    internal int SecondsLeftOfChosenStage => StageIconBaseScript.EventStageIconTable.TryGetValue(SelectStageID.ToString(), out var icon)
        ? icon.Timilimit.Alive()?.Get<QorTimeLimit>()?.SecondTime ?? 0 : 0;

    public List<QorTickerClass> TickerList { get; set; } = [];

    public int CoinDungeonStageWeek { get; set; }

    public bool CreateMvpBossStage { get; set; }

    /// <summary>Seconds until the selected event stage closes; 0 when nothing closes it.</summary>
    public int GetSelectStageRemainingTime()
    {
        if (GetSelectStageTimeLimitSrc() is not { } limit)
            return 0;
        // An event stage with a limited number of plays ends with the last one.
        var endsByPlays = Rules.GetEventStageData(Run.SelectStageID) is { } stage
            && stage.Int("group_type", -1) == 0 && stage.Int("event_type") == (int)EventStageType.ClearTwoTime;
        return endsByPlays ? 0 : limit.GetSelectStageRemainingTime();
    }

    public void SetChildPanel() => childPanel = Found(GetAllBelow<Panel>(inactive: true), childPanel);

    public void SetAllAnchor() => AllAnchor = Found(GetAllBelow<Anchor>(inactive: true), AllAnchor);

    public void SetAllCollider() => AllCollider = Found(GetAllBelow<BoxCollider>(inactive: true), AllCollider);

    public void SetAnchor()
    {
        foreach (var anchor in GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = QorSceneManager.Instance.UICamera;
    }
}
