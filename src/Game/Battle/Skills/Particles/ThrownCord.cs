namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>A cord that is stretched at once from whoever throws it to the effect's place.</summary>
public class ThrownCord : ThrownEffect
{
    /// <summary>Born along a line.</summary>
    public ParticleSystem? cord;

    public override void FlyFrom(Vector3 hand)
    {
        if (cord == null)
            return;
        var way = Transform.Position - hand with { X = Transform.Position.X };
        (cord.Transform.Position, cord.Transform.Rotation) = (Transform.Position - way / 2, Maths.Look(way));
        cord.Radius = way.Length() / 2;
        // Anew: it would spread its particles over the way from where it was made.
        cord.Stop(clear: true);
        cord.Play();
    }
}
