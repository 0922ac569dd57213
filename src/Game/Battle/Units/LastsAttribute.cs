namespace Vantoria.Game.Battle.Units;

/// <summary>
/// A battle that was interrupted goes on with the value of this field. <see cref="QorBattleController2.Resume"/> stores it, and
/// <see cref="QorBattleController2.Recovery"/> takes it back; a class overrides them only for more than a value, as a figure that shows it, and finds
/// the value there after the call of the base.
/// </summary>
/// <param name="name">In the snapshot, where it differs from the field's. It stays: there are battles that were interrupted yesterday.</param>
[AttributeUsage(AttributeTargets.Field)]
sealed class LastsAttribute(string? name = null) : Attribute
{
    public string? Name => name;

    /// <summary>Taken back in <see cref="QorBattleController2.LateRecovery"/>, with everything else restored.</summary>
    public bool Late { get; init; }
}
