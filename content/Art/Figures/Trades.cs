using Vantoria.Content.World;

namespace Vantoria.Content.Art.Figures;

/// <summary>
/// The look of each companion. For a new one, choose the largest item of the trade and let it be worn or carried, larger than life; choose a suitable
/// build and three colours; add one collar, apron or belt and one brass bell. Then look at the black silhouette at 60 pixels: when it could be
/// another companion, start again.
/// </summary>
internal static partial class Trades
{
    /// <summary>Names of nodes for thrown and swung items.</summary>
    public const string Frog = "Frog", Hoop = "Hoop";

    public static Trade Of(string companion) =>
        wood.GetValueOrDefault(companion) ?? flame.GetValueOrDefault(companion) ?? water.GetValueOrDefault(companion)
        ?? OtherTools.Find(companion)?.Look ?? Units.Named(companion).Look!;
}
