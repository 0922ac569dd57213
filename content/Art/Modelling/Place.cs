namespace Vantoria.Content.Art.Modelling;

/// <summary>Short words for recipes, which are mostly places and turns.</summary>
internal static class Place
{
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>Rotation by angles in degrees.</summary>
    public static Quaternion Turned(float x, float y, float z) => Maths.Euler(x, y, z);
}
