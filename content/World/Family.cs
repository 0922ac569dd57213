using Vantoria.Content.Motion;

namespace Vantoria.Content.World;

/// <summary>
/// Companions who belong together. Each family has a file of its own, and atlases of its own for its icons: a new companion changes nobody else's.
/// </summary>
/// <param name="Name">In the names of its bundles.</param>
internal sealed record Family(string Name, UnitDef[] Members)
{
    public bool IsHired => !Members[0].IsGuest;

    /// <summary>Those who have no role of their own.</summary>
    /// <param name="body">What the role reads from their bodies.</param>
    public Family PlayedBy(Role role, Action<SceneObject>? body = null) => this with
    {
        Members = Array.ConvertAll(Members, unit => unit.Plays == Role.Common ? unit with { Plays = role, Body = unit.Body ?? body } : unit),
    };

    /// <param name="blow">In which all of them strike.</param>
    public static Family OfGuests(string name, Blow blow, UnitDef[] members) => new(name, Array.ConvertAll(members, unit => unit with
    {
        IsGuest = true,
        Look = unit.Look! with { Manner = unit.Look.Manner with { Blow = blow } },
    }));
}
