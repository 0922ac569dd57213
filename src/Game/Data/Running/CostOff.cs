namespace Vantoria.Game.Data.Running;

/// <summary>How much cheaper one kind of upgrade is at the moment, in percent.</summary>
/// <param name="Announced">For everybody, as the texts say: null for none. Prices of things, skills and pets in the tables already include
/// it.</param>
/// <param name="Granted">By the server's reply; 0 for none.</param>
internal readonly record struct CostOff(int? Announced, int Granted)
{
    /// <summary>Announced in place of a percentage when the tables have one for each thing or companion.</summary>
    public const int Varies = (int)IndividualUpgradeOFF.val;

    public bool IsOn => Announced != null || Granted != 0;

    /// <summary>What the player reads; may be <see cref="Varies"/>.</summary>
    public int Percent => Announced ?? Granted;

    /// <summary>What is still to be taken off a price of the tables. Requests tell it to the server, which calculates the same.</summary>
    public int OffPrice => Announced == null ? Granted : 0;
}
