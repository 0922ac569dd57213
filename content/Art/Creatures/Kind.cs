using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Creatures;

/// <summary>How a creature is made.</summary>
/// <param name="Hips">Height of the middle, about which it turns; so are the height of the head's joint, the distance of wings and arms from
/// the middle, and its whole height.</param>
/// <param name="Air">Free height below one that flies: a flat shot passes there.</param>
internal sealed record Kind(int Triangles, float Hips, float Head, float Wide, float Height, Manner Manner, FaceLook Face,
    Action<Creature> Make, float Air = 0);
