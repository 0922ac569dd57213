using System.Runtime.CompilerServices;
using Jitter2.LinearMath;
using JitterBody = Jitter2.Dynamics.RigidBody;

namespace Vantoria.Engine.Physics;

/// <summary>Copies values to Jitter's types and back; both count the same way, so nothing is converted.</summary>
static class JitterExtensions
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static JVector J(this Vector3 v) => new(v.X, v.Y, v.Z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static Vector3 V(this JVector v) => new(v.X, v.Y, v.Z);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static JQuaternion J(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static Quaternion V(this JQuaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>Whether two rotations differ by more than rounding; q and -q are the same rotation.</summary>
    internal static bool Differs(this Quaternion a, Quaternion b) => (a - b).LengthSquared() > 1e-10f && (a + b).LengthSquared() > 1e-10f;

    /// <summary>
    /// Removes rounding errors from a speed. They would become part of a contact's direction, and the solver divides by its square: for two bodies
    /// that are fixed in that direction the result would be NaN.
    /// </summary>
    internal static JVector WithoutTraces(this JVector speed)
    {
        return new(Clean(speed.X), Clean(speed.Y), Clean(speed.Z));

        static float Clean(float part) => MathF.Abs(part) < 1e-9f ? 0 : part;
    }

    /// <summary>Does nothing where the body already is: a move wakes it and drops its contacts.</summary>
    internal static void MoveTo(this JitterBody body, Vector3 position, Quaternion rotation)
    {
        ref var data = ref body.Data;
        var moves = (data.Position.V() - position).LengthSquared() > 1e-10f;
        if (data.Orientation.V().Differs(rotation))
        {
            // Only the second of the two goes through Jitter, which would otherwise sort the shapes in twice.
            data.Position = position.J();
            body.Orientation = rotation.J();
        }
        else if (moves)
        {
            body.Position = position.J();
        }
    }

    /// <summary>Recalculates a body's contacts and wakes touching bodies, after changes other than of its position.</summary>
    internal static void Disturb(this JitterBody body)
    {
        body.ClearContactCache();
        body.SetActivationState(true);
        foreach (var contact in body.Contacts)
        {
            contact.Body1.SetActivationState(true);
            contact.Body2.SetActivationState(true);
        }
    }
}
