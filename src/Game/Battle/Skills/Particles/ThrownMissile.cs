namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The way of a missile: in an arc from whoever throws it to the effect's place, or from there to its owner.</summary>
public class ThrownMissile : ThrownEffect
{
    /// <summary>Seconds on the way.</summary>
    public float time;

    /// <summary>Something is taken there and brought home.</summary>
    public bool comesHome;

    /// <summary>A puff where the way begins, with the pieces below it.</summary>
    public ParticleSystem? start;

    /// <summary>All have the same force.</summary>
    public ParticleSystem[] pieces = [];

    public override void FlyFrom(Vector3 hand)
    {
        if (start == null || pieces.Length == 0)
            return;
        // In the plane of its aim, where nobody's body hides it.
        var (from, to) = (hand with { X = Transform.Position.X }, Transform.Position);
        if (comesHome)
            (from, to) = (to, from);
        var speed = (to - from) / time - pieces[0].Force * (time / 2);
        (start.Transform.Position, start.Transform.Rotation) = (from, Maths.Look(speed));
        foreach (var piece in pieces)
            piece.StartSpeed = speed.Length();
        // Anew: it would spread its first particles over the way from where it was made.
        start.Stop(clear: true);
        start.Play();
    }
}
