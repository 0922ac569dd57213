namespace Vantoria.Content.World;

/// <summary>Neighbours who come out of their houses to help any party. They are defined like enemies.</summary>
internal static class Allies
{
    public static readonly EnemyDef OldHedge = new(1929, ("Old Hedge", "生け垣のじいさん"), "P_OldHedge", Attribute.Wood, 20, 2400, 60, 24,
        1.22f) { Voice = "Bramble" };

    /// <summary>The steps are hers.</summary>
    public static readonly EnemyDef StepGull = new(1930, ("Step Gull", "石段のかもめ"), "P_StepGull", Attribute.Water, 4, 300, 40, 6, 1.24f,
        Scale: 110, Wool: 0xFFFFFF);

    public static readonly EnemyDef NightClerk = new(1931, ("Night Clerk", "夜番の係員"), "P_NightClerk", Attribute.Water, 16, 1400, 150, 18,
        1.22f) { Voice = "Ledger" };

    /// <summary>She helps herself. What she strikes last is hers.</summary>
    public static readonly EnemyDef ThievingGull = new(1932, ("Thieving Gull", "どろぼうかもめ"), "P_ThievingGull", Attribute.Water, 6, 300, 80, 6, 1.24f,
        Scale: 110, Wool: 0xFFFFFF);

    /// <summary>He has kept the last fire of the kiln alight.</summary>
    public static readonly EnemyDef OldStoker = new(1933, ("Old Stoker", "釜焚きのじいさん"), "P_OldStoker", Attribute.Flame, 27, 3200, 170, 34,
        1.22f) { Voice = "Flint" };

    /// <summary>Each net that ever held a boat in the locks is hers.</summary>
    public static readonly EnemyDef OldWeaver = new(1934, ("Old Weaver", "葦編みのばあさん"), "P_OldWeaver", Attribute.Water, 23, 2800, 110, 30,
        1.22f) { Voice = "Sedge" };

    public static readonly EnemyDef[] All = [OldHedge, StepGull, NightClerk, ThievingGull, OldStoker, OldWeaver];
}
