namespace Vantoria.Content.World.Kinds;

/// <summary>The honeys of a planet: puzzles give the light one, power the amber one, technique the dark one, and all others some of each.</summary>
/// <param name="Planet">Place on the ring, from 1.</param>
internal sealed record Honeys(int Planet, Words Light, Words Amber, Words Dark)
{
    const int First = 1030000;

    /// <summary>In the order of the kinds of stages.</summary>
    public ItemDef[] Items { get; } =
        [.. ((Words[])[Light, Amber, Dark]).Select((name, kind) => new ItemDef(IdOf(Planet, kind), name, 2, 0, 0, "honey pot"))];

    /// <param name="kind">0 for the light one.</param>
    public static int IdOf(int planet, int kind) => (planet, kind) == (1, 0) ? Planets.Honey : First + 10 * planet + kind + 1;

    /// <summary>What the number of a thing says of it, if it is a honey.</summary>
    public static (int Planet, int Kind)? Of(int item) => item == Planets.Honey ? (1, 0)
        : (item - First) / 10 is >= 1 and <= 6 and var planet && (item - First) % 10 is >= 1 and <= 3 and var kind ? (planet, kind - 1)
        : null;

    public int Of(FrontierBattleType kind) => Items[kind switch
    {
        FrontierBattleType.Power => 1,
        FrontierBattleType.Technic => 2,
        _ => 0,
    }].Id;
}
