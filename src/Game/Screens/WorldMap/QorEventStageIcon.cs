namespace Vantoria.Game.Screens.WorldMap;

/// <summary>A place in the list of all events.</summary>
public class QorEventStageIcon : StageRow
{
    /// <summary>Areas are named as their stages are, and planets in a table of their own.</summary>
    const int AreaNames = 700000000;

    const int NoTimeLeft = 20000135;

    /// <summary>Start-up text with a list of visitors whose end isn't shown.</summary>
    const int TimelessText = 800009800;

    QorEventStageList list;
    EventStageType type;

    protected override StageTime? Left => HasEnd && Rules.GetEventStageData(StageID) is { } told
        ? StageTime.Of(told, list.sManager.WorldMapInitStartTime) : null;

    /// <summary>Bought, tried and permanent stages show no time.</summary>
    bool HasEnd => Rules.IsEventStage(StageID) && StageID != (int)CasinoStageID.val
        && type is not (EventStageType.CoinDungeon or EventStageType.FrontierStage or EventStageType.FrontierOneTime
            or EventStageType.ChaseTreasureShip)
        && !QorDynamicStatusManager.NumbersOfText(TimelessText).Contains(StageID);

    public void TapEvenstStageIcon()
    {
        if (type == EventStageType.PlayTimeLimit && Left is { Minutes: 0 })
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), NoTimeLeft, null);
        else
            list.TapEventStageIcon(StageID);
    }

    internal QorEventStageIcon SetIcon(QorEventStageSortClass entry, QorEventStageList owner)
    {
        (list, type) = (owner, (EventStageType)entry.type);
        Show(entry.stageID, NameOf(entry.stageID), isNew: type == EventStageType.FrontierStage ? Rules.IsNewPlanet(entry.stageID)
            : Rules.IsEventStage(entry.stageID) && !User.GetChallengedStageIDList(entry.stageID));
        return this;
    }

    string NameOf(int place) => type switch
    {
        EventStageType.FrontierStage => Tables.GetText(Tables.GetIntFromLabel("planet_datas", place, "planet_name")),
        _ => Tables.GetText(Rules.IsEventStage(place) ? Tables.GetIntFromLabel("stagedatas", place, "stage_name_id") : AreaNames + place),
    };
}
