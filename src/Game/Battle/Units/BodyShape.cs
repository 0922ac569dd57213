namespace Vantoria.Game.Battle.Units;

/// <summary>Position and length of a unit's collider, for attacks that change them.</summary>
public class BodyShape
{
    /// <summary>Degrees.</summary>
    public Vector3 Rotation;

    public float Height;
    public Vector3 Center;

    /// <summary>0 x, 1 y, 2 z.</summary>
    public int Axis;

    internal static BodyShape Of(CapsuleCollider body) =>
        new() { Rotation = Maths.EulerOf(body.Transform.LocalRotation), Height = body.Height, Center = body.Center, Axis = body.Axis };

    internal void Give(CapsuleCollider body)
    {
        body.Transform.LocalRotation = Maths.Euler(Rotation);
        (body.Height, body.Center, body.Axis) = (Height, Center, Axis);
    }
}
