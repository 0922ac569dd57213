using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Creatures;

/// <summary>Definition of a creature's shape.</summary>
/// <param name="Hips">Height of the centre, about which it turns. The next ones are the height of the head's joint, the distance of wings and arms
/// from the
/// centre, and the whole height.</param>
/// <param name="Air">Free height below a flying creature: a flat shot passes there.</param>
internal sealed record Kind(int Triangles, float Hips, float Head, float Wide, float Height, Manner Manner, FaceLook Face,
    Action<Creature> Make, float Air = 0);
