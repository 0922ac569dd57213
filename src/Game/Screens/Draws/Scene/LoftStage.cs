namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>The loft in depth, where a bell is rung and parcels fall out of it. Its lens agrees with the screen's own camera at depth 0.</summary>
public class LoftStage : Component
{
    /// <summary>Design units for one unit of this space.</summary>
    public const float Unit = 65;

    /// <summary>Seconds from the pull to the stroke, and until the bell has been drawn up and parcels may fall.</summary>
    public const float StrokeAt = .53f, OpenAt = .9f;

    /// <summary>Where parcels come from, in the world.</summary>
    public Vector3 Mouth => throw new NotImplementedException();

    /// <summary>Parcels are put below it: 0 is the depth at which sizes are those of the screen.</summary>
    public Transform Floor;

    /// <summary>The rope is pulled: the room steps back, the bell strikes and is drawn up.</summary>
    public void Pull() => throw new NotImplementedException();

    /// <summary>Everything is as before the pull, and the room comes back.</summary>
    public void Close() => throw new NotImplementedException();

    /// <summary>All bells ring.</summary>
    public void Celebrate() => throw new NotImplementedException();

    /// <summary>Everything but what is golden steps back behind a dark sheet; 0 takes it away.</summary>
    public void Darken(float alpha, float seconds) => throw new NotImplementedException();

    /// <summary>The picture trembles.</summary>
    public void Shake(float strength) => throw new NotImplementedException();
}
