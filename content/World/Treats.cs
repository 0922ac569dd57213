using Vantoria.Content.World.Beyond;

namespace Vantoria.Content.World;

/// <summary>
/// Six treats, one from each planet. A humbug gets hard under blows, unless its attacker is covered with the treat of its own planet.
/// </summary>
internal static class Treats
{
    public const int Count = 6;

    static readonly BuffType[] worn =
    [
        BuffType.SSSHero01, BuffType.SSSHero02, BuffType.SSSHero03, BuffType.SSSHero04, BuffType.SSSHero05, BuffType.SSSHero06,
    ], humbugs =
    [
        BuffType.SSSAlien01, BuffType.SSSAlien02, BuffType.SSSAlien03, BuffType.SSSAlien04, BuffType.SSSAlien05, BuffType.SSSAlien06,
    ];

    /// <param name="planet">Place on the ring, from 1.</param>
    public static BuffType On(int planet) => worn[planet - 1];

    /// <summary>The mark of the planet's humbugs.</summary>
    public static BuffType OfHumbugs(int planet) => humbugs[planet - 1];

    /// <summary>Told with the skill of whoever carries it.</summary>
    public static Words Note(int planet) => Words.Around(("Pierces the shield of any {0} on “{1}”.", "「{1}」の{0}の盾を貫く。"),
        HumbugOf(planet).Name, Planets.Ring[planet - 1].Name);

    /// <summary>The one that gives the others of its planet their name, if there are any.</summary>
    static EnemyDef HumbugOf(int planet) => planet switch
    {
        1 => HoneycombMoon.Foes.Humbug,
        2 => OrchardBelow.Foes.PearDrop,
        3 => LongYarn.Foes.FlossHumbug,
        4 => ButtonQuarry.Foes.Gobstopper,
        5 => LanternBurrow.Foes.BarleyTwist,
        _ => TideMarble.Foes.SeasideRock,
    };
}
