using Vantoria.Content.World;

namespace Vantoria.Content.Art.Figures;

/// <summary>
/// How each companion looks. For a new one, ask what the largest thing of the trade is and let it be worn or carried, larger than life;
/// choose the build that the thing needs and three colours; add one collar, apron or belt and one brass bell. Then look at the black shape
/// at 60 pixels: when another could be meant, start again.
/// </summary>
internal static partial class Trades
{
    /// <summary>Nodes of what two of them throw and swing.</summary>
    public const string Frog = "Frog", Hoop = "Hoop";

    public static Trade Of(string companion) =>
        wood.GetValueOrDefault(companion) ?? flame.GetValueOrDefault(companion) ?? water.GetValueOrDefault(companion)
        ?? Units.Named(companion).Look!;
}
