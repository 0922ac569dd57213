namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>A place of the map where companions search.</summary>
public class QorSearchPoint : Component
{
    /// <summary>Greatest distance that the searchers move away from it.</summary>
    public int Radius;
}
