using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>An enemy on the hunters' board.</summary>
/// <param name="Health">Factors for its hit points, attack and defence. Its sheet shows those above 1.</param>
internal sealed record FoeDef(EnemyDef Who, float Health = 1, float Attack = 1, float Defence = 1);

/// <summary>A stage with one of ten enemies, whose level depends on the player's own success.</summary>
/// <param name="Rise">Percent by which the strongest of the three is above the player's level.</param>
/// <param name="Prizes">Rewards for the first win at a level.</param>
internal sealed record HuntDef(StageDef Stage, FoeDef[] Foes, int Rise, (int Level, int Item, int Count)[] Prizes);

internal static class Hunts
{
    /// <summary>Where they are played: fields with room for a giant.</summary>
    const int Jetty = 141, Chimney = 441;

    /// <summary>In the order of their sheets.</summary>
    static readonly FoeDef[] wanted =
    [
        new(OldMuffler, Health: 1.2f), new(Snuffer, Attack: 1.15f), new(LockKeepersCoat, Defence: 1.1f), new(TheGreatHush, Health: 1.2f),
        new(MillWork, Defence: 1.4f), new(QuayEcho), new(HushedBramble, Health: 1.15f, Defence: 1.2f),
        // Its moths heal in each turn most of the damage of a kick.
        new(HushedTallow, Health: 0.75f, Attack: 1.08f), new(HushedCrane, Health: 1.1f), new(HushedExpress, Attack: 1.1f),
    ];

    public static readonly HuntDef[] All =
    [
        new(new(10101, ("The Hunters' Jetty", "狩人の桟橋"), Items.WhiteTicket, [[OldMuffler]]) { Place = Jetty, PaysAs = 25 }, wanted, 150,
            [(30, Items.Stone, 3), (40, Items.RedTicket, 1), (60, Items.BigStone, 3), (80, Items.RedTicket, 2), (100, Items.BellStone, 3),
                (150, Items.GoldTicket, 1), (200, Items.BellStone, 5)]),
        new(new(10102, ("The Cold Chimney", "冷えた煙突"), Items.RedTicket, [[TheGreatHush]]) { Place = Chimney, PaysAs = 40 }, [.. wanted.Reverse()], 160,
            [(50, Items.BigStone, 3), (100, Items.RedTicket, 3), (200, Items.GoldTicket, 1), (400, Items.GoldTicket, 2)]),
    ];

    /// <summary>The level of each player's first hunt.</summary>
    public const int FirstLevel = 25;

    public static IEnumerable<FoeDef> Wanted => wanted;

    /// <summary>Gimmicks on their fields, which rise with the level of the hunt, and the kicks that each is worth to who uses it.</summary>
    public static readonly (string Gimmick, float Kicks)[] Things = [("Hanging Kettle", 1.3f)];

    /// <summary>The level of a party that matches an enemy on the board: it rises more slowly.</summary>
    public static float PartyFor(int level) => 2 + level * .4f;
}
