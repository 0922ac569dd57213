namespace Vantoria.Content.Art.Scenery;

/// <summary>The layers of a place, from far to near. The objects that hold them have these names.</summary>
internal enum Depth
{
    Sky,
    Isles,
    Landmark,
    Near,
    Ground,
    Leaves,
}

internal static class Depths
{
    /// <summary>The share of the camera's way that a layer goes along.</summary>
    public static float Follow(this Depth depth) => depth switch
    {
        Depth.Sky => 1,
        Depth.Isles => .88f,
        Depth.Landmark => .7f,
        Depth.Near => .45f,
        Depth.Ground => 0,
        _ => -.4f,
    };

    /// <summary>Size on a screen held upright: there is much sky, and what stands far behind the fight reaches up into it.</summary>
    public static float UprightScale(this Depth depth) => depth <= Depth.Landmark ? 1.4f : 1;
}
