using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

/// <summary>Texts of effects, with their values.</summary>
public static class EffectText
{
    /// <summary>
    /// The number stands for "%d"; for "%c" where it counts in hundredths. "%g" is the share that a bonus adds to coins of more than the usual price,
    /// rounded: there is little room. "%t" is what a number of tenths has above all of them.
    /// </summary>
    public static string With(string text, int value) => Particles.Choose(text
        .Replace("%d", value.ToString("#,0", CultureInfo.InvariantCulture), StringComparison.OrdinalIgnoreCase)
        .Replace("%t", (value - 10).ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal)
        .Replace("%c", (value / 100f).ToString("0.##", CultureInfo.InvariantCulture), StringComparison.Ordinal)
        .Replace("%g", (value * 100f / QorBattleData2.PlainCoin).ToString("0", CultureInfo.InvariantCulture), StringComparison.Ordinal));
}
