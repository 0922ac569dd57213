using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// The event stages of the day. So far none stands on the map.
public partial class QorStageIconBaseController
{
    /// <summary>By their place beside the areas.</summary>
    internal readonly List<List<int>> EventStageIDList = [];

    public List<List<int>> GetEventStageIDList() => EventStageIDList;

    /// <summary>The map waits for <see cref="QorStageSelectManager.WaitCreateEventStage"/>.</summary>
    public IEnumerator CreateEventStageIcon()
    {
        sManager.WaitCreateEventStage = false;
        yield break;
    }
}
