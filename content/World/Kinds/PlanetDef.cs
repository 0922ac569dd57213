using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Screens.Beginning;

namespace Vantoria.Content.World.Kinds;

/// <summary>A planet as it hangs on the ring, behind the one before it.</summary>
/// <param name="Id">300000 + galaxy × 100 + place in the galaxy.</param>
/// <param name="Felt">Wrapping while the planet is closed.</param>
/// <param name="Guardian">Name of the boss whose defeat opens the next planet.</param>
internal sealed record PlanetSpot(int Id, Words Name, int Felt, Func<ModelMesh>? Look, Words Guardian)
{
    /// <summary>Name of its template, and of the file that makes the planet.</summary>
    public string Asset => Name.En.Replace(" ", "");
}

/// <summary>A world beyond the isles. Its stages give honey, and enough of it opens the last one for an hour.</summary>
/// <param name="Needed">Honey for the first opening of the bonus stage, and for each further one.</param>
/// <param name="Area">Its landscape and the contents of its boxes. It has no place on the map of the isles.</param>
internal sealed record PlanetDef(PlanetSpot Spot, Honeys Honeys, int[] Needed, AreaDef Area, PlanetStageDef[] Stages)
{
    /// <summary>
    /// It is packed, and can be fought on by command, but players find it wrapped.
    /// </summary>
    public bool IsBeingBuilt { get; init; }

    /// <summary>The enemy before the next planet, once the last of the ordinary stages is won.</summary>
    public StageDef? Guardian { get; init; }

    /// <summary>Percent of honey more for some companions in the party.</summary>
    public (string Job, int Percent)[] Heroes { get; init; } = [];

    /// <summary>Percent of honey more for so many helpers taken along today.</summary>
    public (int Low, int Up, int Percent)[] Helpers { get; init; } = [];

    /// <summary>What one sees behind its battles.</summary>
    public required Func<Landscape> Landscape { get; init; }

    /// <summary>Its land from above, with a place on the way for each of the stages, in their order.</summary>
    public required Func<MapIsle> Isle { get; init; }

    /// <summary>Of its battles, in place of the first isle's.</summary>
    public string? Music { get; init; }

    /// <summary>What stands and hangs in its waves.</summary>
    public Dictionary<(string Layout, int Wave), GimmickPlaces.Spot[]> Stands { get; init; } = new();

    /// <summary>Boards and crates of waves that don't take the usual ones.</summary>
    public Dictionary<(string Layout, int Wave), FieldLayout> Boards { get; init; } = new();

    /// <summary>A line for each gimmick that isn't understood by looking at it. Those of foes stand beside the foes.</summary>
    public (string Gimmick, Words Words)[] Hints { get; init; } = [];

    public StoryScreen.Story[] Stories { get; init; } = [];

    public int Id => Spot.Id;

    /// <summary>The same as it sits on the next planet, a toy of half a unit.</summary>
    public Func<ModelMesh>? GuardianOnRing { get; init; }

    /// <summary>The stage after which the guardian wakes, where it isn't the last of the ordinary ones.</summary>
    public int? WakesGuardian { get; init; }

    public StageDef LastBeforeGuardian => Stages.Last(stage => WakesGuardian is { } own ? stage.Stage.Id == own
        : stage.Kind is not (FrontierBattleType.Boss or FrontierBattleType.Bonus)).Stage;

    public int BonusStage => Stages.Single(stage => stage.Kind == FrontierBattleType.Bonus).Stage.Id;
}
