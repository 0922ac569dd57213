using Vantoria.Content.Motion;

namespace Vantoria.Content.World;

/// <summary>
/// Companions who belong together. Each family has its own file and its own icon atlases: a new companion doesn't change those of other families.
/// </summary>
/// <param name="Name">Part of the names of its bundles.</param>
internal sealed record Family(string Name, UnitDef[] Members)
{
    public bool IsHired => !Members[0].IsGuest;

    /// <param name="role">Role of the members without their own.</param>
    /// <param name="body">Components that all members need on their bodies.</param>
    public Family PlayedBy(Role role, Action<SceneObject>? body = null) => this with
    {
        Members = Array.ConvertAll(Members, unit => unit with { Plays = unit.Plays == Role.Common ? role : unit.Plays, Body = body + unit.Body }),
    };

    /// <summary>The common craft of all members.</summary>
    public Family Knowing(Craft craft) => this with { Members = Array.ConvertAll(Members, unit => unit with { Knows = craft }) };

    /// <param name="blow">The common attack of all members.</param>
    public static Family OfGuests(string name, Blow blow, UnitDef[] members) => new(name, Array.ConvertAll(members, unit => unit with
    {
        IsGuest = true,
        Look = unit.Look! with { Manner = unit.Look.Manner with { Blow = blow } },
    }));
}
