using System.Runtime.CompilerServices;

namespace Vantoria.Engine.Tweens;

/// <summary>A number, vector or colour; the update gets the same kind.</summary>
public struct TweenValue
{
    enum Kind : byte { None, Number, Vector2, Vector3, Color }

    readonly Vector4 value;
    readonly Kind kind;

    TweenValue(Vector4 value, Kind kind) => (this.value, this.kind) = (value, kind);

    public static implicit operator TweenValue(float v) => new(new(v, 0, 0, 0), Kind.Number);

    public static implicit operator TweenValue(Vector2 v) => new(new(v, 0, 0), Kind.Vector2);

    public static implicit operator TweenValue(Vector3 v) => new(new(v, 0), Kind.Vector3);

    public static implicit operator TweenValue(Color v) => new(new(v.R, v.G, v.B, v.A), Kind.Color);

    internal readonly bool IsSet => kind != Kind.None;

    internal readonly float Number => value.X;

    internal readonly Color Color => new(value.X, value.Y, value.Z, value.W);

    /// <summary>The value as a node's vector: a number counts for all axes, and two axes leave the third as it is.</summary>
    internal readonly Vector3 Place(Vector3 rest) => kind switch
    {
        Kind.None => rest,
        Kind.Number => new(value.X),
        Kind.Vector2 => new(value.X, value.Y, rest.Z),
        _ => value.AsVector3(),
    };

    /// <summary>Interpolates; the result has the kind of the first value, and a missing one counts as zero.</summary>
    internal static TweenValue Between(TweenValue from, TweenValue to, float t) =>
        new(from.value * (1 - t) + to.value * t, from.IsSet ? from.kind : to.kind);

    /// <summary>
    /// As an argument for a call by name. The box is used again for the next value of the same kind:
    /// a tween calls once a frame, and a new one for each call would be garbage.
    /// </summary>
    internal readonly object Boxed(ref object? box)
    {
        switch (kind)
        {
            case Kind.Vector2:
                return Put(value.AsVector2(), ref box);
            case Kind.Vector3:
                return Put(value.AsVector3(), ref box);
            case Kind.Color:
                return Put(Color, ref box);
            default:
                return Put(value.X, ref box);
        }
    }

    static object Put<T>(T value, ref object? box) where T : struct
    {
        if (box is T)
            Unsafe.Unbox<T>(box) = value;
        else
            box = value;
        return box;
    }
}
