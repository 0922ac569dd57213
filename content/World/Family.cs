using Vantoria.Content.Motion;

namespace Vantoria.Content.World;

/// <summary>
/// Companions who belong together. Each family has a file of its own, and atlases of its own for its icons: a new companion doesn't change those of others.
/// </summary>
/// <param name="Name">In the names of its bundles.</param>
internal sealed record Family(string Name, UnitDef[] Members)
{
    public bool IsHired => !Members[0].IsGuest;

    /// <param name="role">Of those who have none of their own.</param>
    /// <param name="body">What all of them need on their bodies.</param>
    public Family PlayedBy(Role role, Action<SceneObject>? body = null) => this with
    {
        Members = Array.ConvertAll(Members, unit => unit with { Plays = unit.Plays == Role.Common ? role : unit.Plays, Body = body + unit.Body }),
    };

    /// <param name="blow">In which all of them strike.</param>
    public static Family OfGuests(string name, Blow blow, UnitDef[] members) => new(name, Array.ConvertAll(members, unit => unit with
    {
        IsGuest = true,
        Look = unit.Look! with { Manner = unit.Look.Manner with { Blow = blow } },
    }));
}
