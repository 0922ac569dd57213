using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Whom a skill strikes: those who strike the same foes say so in the same words.</summary>
internal static class Whom
{
    public static readonly Words Everyone = ("Strikes every foe.", "敵全員を攻撃。"),
        NearestAndAround = ("Strikes the nearest foe and all around it.", "いちばん近い敵とそのまわりを攻撃。"),
        OnTheWay = ("Strikes the nearest foe, and all close to it or on the way.", "いちばん近い敵と、その近くや途中の敵を攻撃。"),
        OverAndBack = ("Strikes the nearest foe twice, and all close behind it once.", "いちばん近い敵を2回、そのすぐ後ろの敵を1回攻撃。"),
        RowTwice = ("Strikes all foes in a row ahead twice.", "前に並んだ敵をすべて2回攻撃。"),
        AtItsWeakSpot = ("Leaps at the nearest foe's weak spot, and strikes all around.", "いちばん近い敵の弱点に飛びかかり、まわりの敵もすべて攻撃。"),
        WhereItLands = ("Leaps ahead, and strikes all foes around when landing.", "前へ跳び、着地でまわりの敵をすべて攻撃。");

    /// <param name="count">Of all blows: when everybody has had one, the first one's turn comes again.</param>
    public static Words InTurn(int count) => Words.Around(("Strikes {0} times, at one foe after another.", "敵を1体ずつ順に、合わせて{0}回攻撃。"), count);

    /// <param name="count">At the first level of the skill: the row of levels tells the others.</param>
    public static Words Nearest(int count) =>
        Words.Around(("Strikes the {0} nearest foes; if fewer, several times.", "近い敵{0}体を攻撃。敵が少なければ複数回。"), count);

    /// <param name="count">As above.</param>
    public static Words NearestTwice(int count) => Words.Around(("Strikes the {0} nearest foes twice.", "近い敵{0}体を2回攻撃。"), count);

    public static Words Around(int times) => Words.Around(("Strikes all foes around, {0} times.", "まわりの敵をすべて{0}回攻撃。"), times);

    /// <summary>Whoever stands beside it gets a part of that.</summary>
    /// <param name="times">As above.</param>
    public static Words MostlyTheNearest(int times) =>
        Words.Around(("Strikes the nearest foe {0} times, and foes close to it less.", "いちばん近い敵を{0}回攻撃。そのそばの敵にも少し当たる。"), times);

    /// <summary>Those who touch it, but not those around.</summary>
    /// <param name="times">As above.</param>
    public static Words CloseTogether(int times) =>
        Words.Around(("Strikes the nearest foe and any right beside it, {0} times.", "いちばん近い敵と、そのすぐ隣の敵を{0}回攻撃。"), times);

    /// <param name="times">As above.</param>
    public static Words FirstInTheWay(int times) =>
        Words.Around(("Strikes the nearest foe, or whatever is in the way, {0} times.", "いちばん近い敵か、手前にある物を{0}回攻撃。"), times);

    /// <param name="times">As above.</param>
    public static Words FromAbove(int times) =>
        Words.Around(("Strikes {0} times from above, at random foes nearby.", "空から{0}回、近くの敵をランダムに攻撃。"), times);

    /// <param name="times">As above.</param>
    public static Words AroundOne(int times) =>
        Words.Around(("Strikes {0} times at the nearest foe and those around it.", "いちばん近い敵とそのまわりの敵に、{0}回攻撃。"), times);
}
