using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>A world beyond the isles. Its stages give honey, and enough of it opens the last one for an hour.</summary>
/// <param name="Id">300000 + galaxy × 100 + its place in the galaxy.</param>
/// <param name="Needed">Honey for the first opening of the bonus stage, and for the next ones.</param>
internal sealed record PlanetDef(int Id, Words Name, int Honey, int[] Needed, PlanetStageDef[] Stages)
{
    public int BonusStage => Stages.Single(stage => stage.Kind == FrontierBattleType.Bonus).Stage.Id;
}

/// <param name="Honey">For a win at rank 1; each rank brings half as much again.</param>
internal sealed record PlanetStageDef(StageDef Stage, FrontierBattleType Kind, int Honey);

internal static class Planets
{
    public const int Honey = 1030003;

    /// <summary>The game looks for the first stage of a planet at 101, and for its bonus stage at 501.</summary>
    public static readonly PlanetDef[] All =
    [
        new(300101, ("Honeycomb Moon", "蜂の巣の月"), Honey, [300, 450, 600, 800, 1000],
        [
            new(new(201101, ("Sticky Stairs", "べとべと階段"), Items.BigStone, [[Siltback, Reedling], [Reedling, Siltback, Reedling], [Emberling, Siltback]]) { Place = 203 },
                FrontierBattleType.Puzzle, 40),
            new(new(201501, ("The Full Comb", "満ちた巣"), Items.RedTicket, [[Emberling, Emberling], [Emberling, Siltback, Emberling], [Claybell, Emberling]]) { Place = 204 },
                FrontierBattleType.Bonus, 120),
        ]),
    ];
}
