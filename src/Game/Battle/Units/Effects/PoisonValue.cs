namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Damage of a range of amounts of poison, by the unit's class of resistance.</summary>
public class PoisonValue
{
    /// <summary>Both included.</summary>
    public int low, hi;

    public int[] resistValues = [], resistValuesDeadly = [], resistValuesClean = [], resistValuesHighDeadly = [];
}
