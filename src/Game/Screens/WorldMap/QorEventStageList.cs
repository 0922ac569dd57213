namespace Vantoria.Game.Screens.WorldMap;

/// <summary>The list of all areas and event stages.</summary>
public partial class QorEventStageList : Component
{
    public QorStageSelectManager sManager;
}
