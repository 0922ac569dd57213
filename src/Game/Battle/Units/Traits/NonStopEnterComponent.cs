namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Marks a boss whose entry the player cannot skip.</summary>
public class NonStopEnterComponent : Component
{
    public bool isWaitEnter;
}
