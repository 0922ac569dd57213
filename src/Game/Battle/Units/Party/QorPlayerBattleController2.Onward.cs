namespace Vantoria.Game.Battle.Units.Party;

// What the way to a foe asks of the unit.
public partial class QorPlayerBattleController2
{
    /// <summary>Stopped exactly where the blow ends, it would strike nobody.</summary>
    const float Closer = .3f;

    /// <summary>Whatever lies between it and a foe stops what it throws.</summary>
    public bool throwsAgainstThings;

    internal WayToFoe Onward => field ??= new(this);

    /// <summary>How far it has to slide to strike its target with what is left of its skill.</summary>
    protected internal virtual float WayOnward => WayIntoReach + Closer;

    /// <summary>For those who see farther than they strike: how far it is to such a place beside the target, as it stands now.</summary>
    protected float WayBeside(Vector3 offset) =>
        MathF.Abs((UnitOf(targetId)?.GetTargetPoint() ?? targetPos).Z - Transform.Position.Z) - MathF.Abs(offset.Z) * SkillScale;
}
