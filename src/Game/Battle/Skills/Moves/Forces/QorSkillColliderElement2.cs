namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Decides whether its unit can be hit.</summary>
public class QorSkillColliderElement2 : QorSkillBaseElement2
{
    public ColliderType setupCollider;

    /// <summary>Also enables or disables the collider itself, not only hits.</summary>
    public bool isLinkedWithColliderEnabled;

    /// <summary>Setting at the end of the skill.</summary>
    public EndColliderType endColliderType;

    public enum ColliderType
    {
        On = 0,
        Off = 1,
    }

    public enum EndColliderType
    {
        None = 0,
        On = 1,
        Off = 2,
    }

    public override void RunElement()
    {
        if (!recoveryFlag)
            Switch(setupCollider == ColliderType.On);
    }

    public override void EndElement()
    {
        base.EndElement();
        if (endColliderType != EndColliderType.None)
            Switch(endColliderType == EndColliderType.On);
    }

    void Switch(bool on)
    {
        if (parentBattleController.Alive() is not { } unit)
            return;
        unit.SetColliderHit(on);
        if (isLinkedWithColliderEnabled)
            unit.SetColliderEnable(on);
    }
}
