using Vantoria.Content.Motion;
using Vantoria.Content.Skills;

namespace Vantoria.Content.World.Kinds;

/// <summary>One kind of enemy.</summary>
/// <param name="Model">Asset path of its template: bundle, colon, object.</param>
/// <param name="Hp1">HP at stage rank 1; so are level, attack and defence.</param>
/// <param name="Wool">Colour of the scraps that fly at a hit.</param>
/// <param name="PerRank">Factor for HP and attack from one stage rank to the next, up to the fifth.</param>
internal sealed record EnemyDef(int Id, Words Name, string Model, Attribute Attribute, int Level1, int Hp1, int Atk1, int Def1,
                                float PerRank, int Scale = 100, FoeKind Kind = FoeKind.Common, int[]? Parts = null,
                                int Wool = 0xFFF7E0)
{
    /// <summary>A wave is about it: it has an entrance, music and a long bar. Lesser ones, rare ones and chests only stand among others.</summary>
    public bool Boss => Kind is not (FoeKind.Common or FoeKind.LesserBoss or FoeKind.Rare or FoeKind.Chest);

    /// <summary>The companion whose voice it stole, or whose relative it is: it has his looks and skills.</summary>
    public string? Voice { get; init; }

    /// <summary>How much harder its skill strikes at the highest level than at the first. The rank of the stage raises that level, too.</summary>
    public float SkillGrowth { get; init; } = 1;

    /// <summary>Factor for the hit points of the largest enemies.</summary>
    public int HpTimes { get; init; } = 1;

    /// <summary>Kicks that it takes in addition to those for its hit points.</summary>
    public float MoreKicks { get; init; }

    /// <summary>Nothing makes it softer than it is.</summary>
    public bool IsUndead { get; init; }

    /// <summary>How it fights on when its hit points run low.</summary>
    public SecondActs.Act SecondAct { get; init; }

    /// <summary>The shape of its attack, which else its model has.</summary>
    public Strike? Strike { get; init; }

    /// <summary>What its blows leave behind.</summary>
    public BlowEnding? Ending { get; init; }

    /// <summary>Told in battle: what isn't understood by looking at it.</summary>
    public Words? Hint { get; init; }

    /// <summary>It grows on one colour: only where colours count can that be seen.</summary>
    public bool IsHumbug { get; init; }

    /// <summary>Drops nothing while it is struck: whoever strikes last gets it all.</summary>
    public bool KeepsAll { get; init; }
}
