namespace Vantoria.Game.Battle.Units;

/// <summary>Chances of a battle are counted in ten-thousandths.</summary>
internal static class Chance
{
    public const int Sure = 10000;

    public static bool Happens(int chance) => chance > 0 && Rand.Range(0, Sure) < chance;
}
