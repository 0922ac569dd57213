namespace Vantoria.Game.Screens.WorldMap;

/// <summary>The list of all areas and event stages.</summary>
[StillToCome]
public partial class QorEventStageList : Component
{
    public QorStageSelectManager sManager;

    public void InitCurrentViewMode() { }

    public void EnabledEvenstStageList() { }

    public void DisabledEvenstStageList() { }

    public void SetUpEventStageList() { }

    public void UpdateEventStageIconGetDropItemPercent() { }

    public void UpdateNewAndClearIcon() { }

    public void UpdateTargetItemIcon() { }

    public void RecycleStageListIcon() { }
}
