namespace Vantoria.Game.Battle.Units;

/// <summary>
/// One trait of a unit. It is a field of the unit's class, or of a component on the unit; the unit finds it there and tells it all steps, so that its
/// owner has nothing to forward.
/// </summary>
public abstract class UnitPart
{
    /// <summary>From <see cref="CreationStep"/> on.</summary>
    protected QorBattleController2 Unit { get; private set; } = null!;

    /// <summary>Whose field it is: the unit or a component.</summary>
    protected object Owner { get; private set; } = null!;

    internal void Join(QorBattleController2 unit, object owner)
    {
        (Unit, Owner) = (unit, owner);
        CreationStep();
    }

    /// <summary>While a template is prepared, which has no unit yet: adds the paths of the assets that the trait needs.</summary>
    internal virtual void AddAssetNames(List<string> names) { }

    /// <summary>Before that of the unit's own class.</summary>
    protected virtual void CreationStep() { }

    /// <summary>After the unit's own, as are the late and the disable step.</summary>
    internal virtual void FrameStep() { }

    internal virtual void LateStep() { }

    internal virtual void DisableStep() { }

    internal virtual void ModeChanged(CharaMode oldMode) { }

    /// <summary>The battle is fought once more, or the show of a skill is.</summary>
    internal virtual void BeginAgain() { }

    /// <summary>Writes into the snapshot of the battle.</summary>
    /// <param name="key">Begins the names of all values of the unit.</param>
    internal virtual void Resume(string key) { }

    internal virtual void Recovery(string key) { }
}
