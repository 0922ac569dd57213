using Vantoria.Server;

namespace Vantoria.Content.World.Kinds;

/// <summary>One tip of the loading screen.</summary>
/// <param name="Picture">Number of its picture, from 1.</param>
/// <param name="FromLevel">First level of the players who see it.</param>
/// <param name="ToLevel">Last level of these players.</param>
/// <param name="Weight">Weight among all tips.</param>
internal sealed record TipDef(int Picture, Words Title, Words Message, int FromLevel = 1, int ToLevel = 999, int Weight = 10)
{
    /// <summary>Told only on its days.</summary>
    public Upgrade Sale { get; init; }

    /// <summary>Told only in this month of the year; 0 in each.</summary>
    public int Month { get; init; }

    public bool IsOfToday => Sale != 0 || Month > 0;
}
