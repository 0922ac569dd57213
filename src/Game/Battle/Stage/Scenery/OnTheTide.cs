namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Lies on the water, and goes up and down with the tide.</summary>
public class OnTheTide : Component
{
    /// <summary>Depth to which it hangs in the water.</summary>
    public float draught = .3f;

    /// <summary>It sinks no deeper.</summary>
    internal float ground;

    protected override void FrameStep()
    {
        if (TidalWaveStage.Tide.Alive() is not { } tide)
            return;
        var height = MathF.Max(tide.Surface - draught, ground);
        if (height != Transform.Position.Y)
            Transform.Position = Transform.Position with { Y = height };
    }
}
