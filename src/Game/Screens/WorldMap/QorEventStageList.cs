namespace Vantoria.Game.Screens.WorldMap;

/// <summary>The list of all areas and event stages.</summary>
public partial class QorEventStageList : Component
{
    public QorStageSelectManager sManager;

    public void InitCurrentViewMode() => throw new NotImplementedException();

    public void EnabledEvenstStageList() => throw new NotImplementedException();

    public void DisabledEvenstStageList() => throw new NotImplementedException();

    public void SetUpEventStageList() => throw new NotImplementedException();

    public void UpdateEventStageIconGetDropItemPercent() => throw new NotImplementedException();

    public void UpdateNewAndClearIcon() => throw new NotImplementedException();

    public void UpdateTargetItemIcon() => throw new NotImplementedException();

    public void RecycleStageListIcon() => throw new NotImplementedException();
}
