namespace Vantoria.Game.Screens.StageMap;

/// <summary>Marks where the maple ship of an area lies.</summary>
public class QorMapleShipStageIcon : Component
{
    /// <summary>The party stands here beside the ship.</summary>
    public Transform StandPoint;
}
