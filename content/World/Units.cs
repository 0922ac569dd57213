using Vantoria.Content.World.Families;

namespace Vantoria.Content.World;

/// <summary>
/// All companions. A new line in the file of its family makes a new one: choose its largest piece, which no other member of the family may wear, and
/// three colours, and look at it with "cast" and its name, first at the black shape.
/// </summary>
internal static class Units
{
    public static readonly Family[] Families =
    [
        Isles.Family, Neighbours.Family, TallerSelves.Family, Terraces.Family, CupboardTheatre.Family, Bakers.Family, Allotments.Family,
        Hedges.Family, Seedlings.Family, Matinee.Family, ReedParliament.Family, MendingStreet.Family, WashingLine.Family,
        AllNightInn.Family, Belfries.Family,
        WeatherHouse.Family, BottlePost.Family, LostProperty.Family, Lighthouses.Family, FrostFair.Family, CostumeAttic.Family,
        SunAndSoot.Family, ToyGuard.Family,
        Brood.Family,
    ];

    public static readonly UnitDef[] All = [.. Families.SelectMany(family => family.Members)];

    static readonly Dictionary<int, UnitDef> byJob = All.GroupBy(unit => unit.Job).ToDictionary(same => same.Key, same => same.Count() == 1 ? same.First()
        : throw new InvalidDataException($"{string.Join(" and ", same.Select(unit => unit.Name.En))} have the same number, {same.Key}"));

    /// <summary>Members of a new player's first party.</summary>
    public static readonly int[] FirstParty = [1, 2, 3, 4];

    public static IEnumerable<UnitDef> Hired => All.Where(unit => !unit.IsGuest);

    public static UnitDef Of(int job) => byJob[job];

    public static UnitDef Named(string name) =>
        Array.Find(All, unit => unit.Name.En == name) ?? throw new KeyNotFoundException($"There is no companion {name}");
}
