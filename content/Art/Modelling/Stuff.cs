namespace Vantoria.Content.Art.Modelling;

/// <summary>Materials of surfaces; the shaders give each its own grain and shine.</summary>
internal enum Stuff
{
    Felt,
    Yarn,
    Wood,
    Metal,
}
