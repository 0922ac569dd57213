namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Lends the colliders of its object to a hit element elsewhere, which strikes a unit once, whichever of its colliders touch it.</summary>
public class QorSkillHitNotify : Component
{
    public QorSkillHitElement2? sendSkillHitElement;

    protected override void TriggerStep(Collider other) => sendSkillHitElement.Alive()?.NotifyContact(other);

    protected override void TriggerTouchingStep(Collider other) => sendSkillHitElement.Alive()?.NotifyContact(other);
}
