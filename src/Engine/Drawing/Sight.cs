/*
 * Takes the planes from the columns of a view-projection matrix and rejects a box only when it
 * lies wholly outside one of them, so a box near a corner may pass unseen.
 */
namespace Vantoria.Engine.Drawing;

/// <summary>The six planes of a camera's view frustum.</summary>
readonly struct Sight
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Sight(in Matrix4x4 m)
    {
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        (left, right, bottom, top, near, far) = (w + x, w - x, w + y, w - y, w + z, w - z);
    }

    public bool Meets(in Bounds box) =>
        Meets(left, box) && Meets(right, box) && Meets(bottom, box) && Meets(top, box) && Meets(near, box) && Meets(far, box);

    static bool Meets(Vector4 plane, in Bounds box)
    {
        var way = plane.AsVector3();
        // Only the sign counts, so planes needn't be normalised.
        return Vector3.Dot(way, box.Center) + plane.W + Vector3.Dot(Vector3.Abs(way), box.Extents) >= 0;
    }
}
