namespace Vantoria.Game.Screens.StageMap;

/// <summary>Holds the stage icons of the world map.</summary>
public class QorStageIconBase : Component
{
    /// <summary>By the stage id in decimal.</summary>
    internal Dictionary<string, QorStageIcon> EventStageIconTable = [];
}
