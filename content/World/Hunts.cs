using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>An enemy on the hunters' board.</summary>
/// <param name="Health">Factors for its hit points, attack and defence. Its sheet shows those above 1.</param>
internal sealed record FoeDef(EnemyDef Who, float Health = 1, float Attack = 1, float Defence = 1)
{
    /// <summary>They come with it and belong to it. All together they are as hard to beat as one who comes alone.</summary>
    public FoeDef[] With { get; init; } = [];

    /// <summary>On the sheet, where several are wanted.</summary>
    public Words Name { get; init; } = Who.Name;

    /// <summary>Who stands where: the first in front of all.</summary>
    public IEnumerable<(FoeDef Foe, int Place)> Places => [(this, 1), .. With.Zip(Hunts.Behind)];
}

/// <summary>A stage with one of ten enemies, whose level depends on the player's own success.</summary>
/// <param name="Rise">Percent by which the strongest of the three is above the player's level.</param>
/// <param name="Prizes">Rewards for the first win at a level.</param>
internal sealed record HuntDef(StageDef Stage, FoeDef[] Foes, int Rise, (int Level, int Item, int Count)[] Prizes);

internal static class Hunts
{
    /// <summary>Where they are played: fields with room for a giant.</summary>
    const int Jetty = 141, Chimney = 441;

    /// <summary>Places of those who come with somebody, as far apart as a giant needs.</summary>
    public static readonly int[] Behind = [7, 8];

    /// <summary>On the first board only, and on the second.</summary>
    static readonly FoeDef coat = new(LockKeepersCoat, Defence: 1.1f), bramble = new(HushedBramble, Health: 1.15f, Defence: 1.2f),
        crane = new(HushedCrane, Health: 1.1f), express = new(HushedExpress, Attack: 1.1f);

    /// <summary>In the order of their sheets.</summary>
    static readonly FoeDef[] wanted =
    [
        // Nobody hurts him much while his hands are warm.
        new(OldMuffler, Health: .8f) { Name = ("Old Muffler and His Muffs", "おいぼれマフラーとマフ"), With = [new(Muff, .16f, .4f, .5f), new(Muff, .16f, .4f, .5f)] },
        // The pot keeps whatever smokes beside it warm.
        new(Snuffer, Health: .8f) { Name = ("The Snuffer and Its Pot", "あかり消しとおなべ"), With = [new(Lidling, .3f, .4f, .5f)] },
        coat, new(TheGreatHush, Health: 1.15f, Attack: 1.05f, Defence: 1.1f), new(MillWork, Defence: 1.4f),
        // One of them is always listening.
        new(QuayEcho, Health: .6f, Attack: .6f) { Name = ("An Echo and Its Answer", "こだまとその返事"), With = [new(QuayEcho, .6f, .6f)] },
        bramble,
        // Its moths heal in each turn most of the damage of a kick.
        new(HushedTallow, Health: 0.75f, Attack: 1.08f), crane, express,
        // They doze in turns: whoever looks finds one that sleeps.
        new(NaptimeCat, Health: .6f, Attack: .7f)
            { Name = ("A Cat and Her Kittens", "うたたね猫と子猫"), With = [new(Kitten, .25f, .4f, .6f), new(Kitten, .25f, .4f, .6f)] },
        // A king can't be hurt while anybody stands by him.
        new(SkittleKing, Health: .5f, Attack: .8f)
            { Name = ("The King and Two Buttons", "王さまとボタンふたり"), With = [new(Buttoncap, .3f, .4f, .6f), new(Buttoncap, .3f, .4f, .6f)] },
    ];

    public static readonly HuntDef[] All =
    [
        new(new(10101, ("The Hunters' Jetty", "狩人の桟橋"), Items.WhiteTicket, [[OldMuffler]]) { Place = Jetty, PaysAs = 25 },
            [.. wanted.Except([crane, express])], 150,
            [(30, Items.Stone, 3), (40, Items.RedTicket, 1), (60, Items.BigStone, 3), (80, Items.RedTicket, 2), (100, Items.BellStone, 3),
                (150, Items.GoldTicket, 1), (200, Items.BellStone, 5), (300, Items.RedTicket, 3), (450, Items.LuckyStar, 1), (600, Items.BellStone, 8),
                (800, Items.GoldTicket, 1)]),
        new(new(10102, ("The Cold Chimney", "冷えた煙突"), Items.RedTicket, [[TheGreatHush]]) { Place = Chimney, PaysAs = 40 },
            [.. wanted.Except([coat, bramble]).Reverse()], 160,
            [(50, Items.BigStone, 3), (100, Items.RedTicket, 3), (200, Items.GoldTicket, 1), (400, Items.GoldTicket, 2), (500, Items.BellStone, 8),
                (650, Items.LuckyStar, 2), (800, Items.RedTicket, 5), (999, Items.GoldTicket, 3)]),
    ];

    /// <summary>The level of each player's first hunt.</summary>
    public const int FirstLevel = 25;

    public static IEnumerable<FoeDef> Wanted => wanted;

    /// <summary>Gimmicks on their fields, which rise with the level of the hunt, and the kicks that each is worth to who uses it.</summary>
    public static readonly (string Gimmick, float Kicks)[] Things = [("Hanging Kettle", 1.3f)];

    /// <summary>The level of a party that matches an enemy on the board: it rises more slowly.</summary>
    public static float PartyFor(int level) => 2 + level * .4f;
}
