namespace Vantoria.Game.Screens.StageMap;

/// <summary>Lies far behind the isles: it follows the map more slowly, so that the map has depth.</summary>
public class MapSky : Component
{
    /// <summary>Largest offset at which its edge stays invisible.</summary>
    const float Room = 450;

    /// <summary>The part of the way that it stays behind.</summary>
    public float Distance = 0.8f;

    protected override void LateStep()
    {
        // The sky is a child of the moving map, so it must move in the other direction.
        float moved = Transform.Parent!.LocalPosition.X, own = Math.Clamp(moved * (1 - Distance), -Room, Room);
        Transform.LocalPosition = Transform.LocalPosition with { X = own - moved };
    }
}
