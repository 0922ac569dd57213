namespace Vantoria.Game.Battle.Units;

/// <summary>
/// The field, or all that the class notes, need not last from one part of a battle to the next: the number of the latest attack, targets that are
/// sought anew. A machine compares all else ("trial lasting").
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
sealed class PassingAttribute : Attribute
{
    /// <summary>Only whoever falls loses it.</summary>
    public bool WithFall { get; init; }

    /// <summary>It is lost with the wave, and not before.</summary>
    public bool WithWave { get; init; }

    /// <summary>Chance draws it, so that another battle may begin with another value.</summary>
    public bool WithBattle { get; init; }
}
