namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>The way of a missile: in an arc from whoever throws it to the effect's place.</summary>
public class ThrownMissile : ThrownEffect
{
    /// <summary>Seconds on the way.</summary>
    public float time;

    /// <summary>A puff at the hand, with the pieces below it.</summary>
    public ParticleSystem? start;

    /// <summary>All have the same force.</summary>
    public ParticleSystem[] pieces = [];

    public override void FlyFrom(Vector3 hand)
    {
        if (start == null || pieces.Length == 0)
            return;
        // In the plane of its aim, where nobody's body hides it.
        var from = hand with { X = Transform.Position.X };
        var speed = (Transform.Position - from) / time - pieces[0].Force * (time / 2);
        (start.Transform.Position, start.Transform.Rotation) = (from, Maths.Look(speed));
        foreach (var piece in pieces)
            piece.StartSpeed = speed.Length();
        // Anew: it would spread its first particles over the way from where it was made.
        start.Stop(clear: true);
        start.Play();
    }
}
