namespace Vantoria.Content.Art.Modelling;

/// <summary>What a surface is made of; the shaders give each its own grain and shine.</summary>
internal enum Stuff
{
    Felt,
    Yarn,
    Wood,
    Metal,
}
