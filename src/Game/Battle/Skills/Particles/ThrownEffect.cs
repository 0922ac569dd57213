namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Leads from whoever throws something to the effect's place.</summary>
public abstract class ThrownEffect : Component
{
    public abstract void FlyFrom(Vector3 hand);
}
