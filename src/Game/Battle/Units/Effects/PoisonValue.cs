namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>What a range of amounts of poison does, by the unit's class of resistance.</summary>
public class PoisonValue
{
    /// <summary>Both included.</summary>
    public int low, hi;

    public int[] resistValues = [], resistValuesDeadly = [], resistValuesClean = [], resistValuesHighDeadly = [];
}
