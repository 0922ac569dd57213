namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>The land of a planet with its stages.</summary>
public class QorFrontierStageIconBase : Component
{
    public QorFrontierStageIcon[] Stages = [];

    /// <summary>Only on the last planet.</summary>
    public LastGuardianIcon? Guardian;

    /// <summary>The party stands here.</summary>
    public Transform ModelRoot;

    /// <summary>Shows the remaining conditions of the planet's bonus stage.</summary>
    public AlienUIManager Guide;
}
