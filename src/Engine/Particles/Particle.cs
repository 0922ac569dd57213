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

    /// <summary>Drawn at birth, from 0 to 1: its place between the two ends of each value that varies.</summary>
    public float Chance;

    public Color Color;
}
