namespace Vantoria.Game.Screens.StageMap;

/// <summary>Holds the areas of the world map with their stages.</summary>
public partial class QorStageIconBase : Component
{
    /// <summary>By area, from 0.</summary>
    public List<SceneObject> AreaTrans = [];

    /// <summary>Event stages hang here.</summary>
    public SceneObject EventBase;

    // By the stage id in decimal.
    internal Dictionary<string, QorStageIcon> StageIconTable = [];
    internal Dictionary<string, QorStageIcon> EventStageIconTable = [];

    public void ChangeStageAreaColor() => throw new NotImplementedException();

    /// <summary>Hides what would distract in the first tutorial.</summary>
    public void UpdateAreaDrawState(bool state) => throw new NotImplementedException();

    /// <summary>Off while another screen lies over the map.</summary>
    public void UpdateBasePanel(bool state) => throw new NotImplementedException();
}
