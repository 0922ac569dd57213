namespace Vantoria.Game.Screens.StageMap;

/// <summary>Lies far behind the isles: it follows the map more slowly, so that the map has depth.</summary>
public class MapSky : Component
{
    /// <summary>So far it can go before its edge would be seen.</summary>
    const float Room = 450;

    /// <summary>The part of the way that it stays behind.</summary>
    public float Distance = 0.8f;

    protected override void LateStep()
    {
        // The map itself moves; what hangs on it must go the other way.
        float moved = Transform.Parent!.LocalPosition.X, own = Math.Clamp(moved * (1 - Distance), -Room, Room);
        Transform.LocalPosition = Transform.LocalPosition with { X = own - moved };
    }
}
