namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>A place of the map where companions search.</summary>
public class QorSearchPoint : Component
{
    /// <summary>How far they stray from it.</summary>
    public int Radius = 200;
}
