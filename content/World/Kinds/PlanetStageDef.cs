namespace Vantoria.Content.World.Kinds;

/// <summary>A stage of a planet, and what it pays for.</summary>
/// <param name="Honey">For a win at rank 1; each rank brings half as much again.</param>
internal sealed record PlanetStageDef(StageDef Stage, FrontierBattleType Kind, int Honey)
{
    /// <summary>Percent of honey more for a party with an attack between the two.</summary>
    public (int From, int To, int Percent)? Power { get; init; }

    /// <summary>Percent of honey more for a win with one kick in each wave, with one kick more and so on. Puzzles always have some.</summary>
    public int[] Kicks { get; init; } = Kind == FrontierBattleType.Puzzle ? [100, 75, 50, 35, 20] : [];

    public Feat[] Feats { get; init; } = [];
}

/// <summary>An additional mission of a stage.</summary>
/// <param name="Percent">Additional honey in percent.</param>
internal sealed record Feat(Words Name, int Percent)
{
    public bool NobodyFalls { get; init; }

    public int MostKicks { get; init; }

    /// <summary>No thread is let go that holds nothing of use.</summary>
    public bool NothingInVain { get; init; }

    /// <summary>The feat counts as achieved from the start and can be lost.</summary>
    public bool IsLost => NobodyFalls || MostKicks > 0 || NothingInVain;

    public static Feat Nobody(int percent) => new(("Nobody falls", "だれも倒れない"), percent) { NobodyFalls = true };

    public static Feat AtMost(int kicks, int percent) =>
        new(($"At most {kicks} kicks and calls", $"キックと呼び出しは{kicks}回まで"), percent) { MostKicks = kicks };
}
