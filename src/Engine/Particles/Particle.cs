namespace Vantoria.Engine.Particles;

/// <summary>One particle, in the space in which its system's particles move.</summary>
struct Particle
{
    public Vector3 Place, Way;

    /// <summary>Seconds.</summary>
    public float Age, Life;

    public float Size, Gravity;

    /// <summary>Degrees, clockwise as seen.</summary>
    public float Turn;

    /// <summary>0 to 1, drawn at birth: where it lies between the ends of what changes during its life.</summary>
    public float Chance;

    public Color Color;
}
