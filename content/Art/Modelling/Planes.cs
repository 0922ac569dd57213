/*
 * Keeps a weighted sum of squared plane distances in ten numbers, however many planes go in. Add
 * puts in one plane and + merges two sums. Error then prices a point against the sum, and Nearest
 * solves for the point with the least error.
 */
namespace Vantoria.Content.Art.Modelling;

/// <summary>Sum of squared distances to planes, and the area they stand for.</summary>
internal struct Planes
{
    /// <summary>
    /// Upper half of a symmetric 4 x 4 matrix, the sum of weight times the products of (x, y, z,
    /// w).
    /// </summary>
    double xx, xy, xz, xw, yy, yz, yw, zz, zw, ww;

    public double Area { get; private set; }

    /// <summary>
    /// The normal must have length 1, or the error is no longer a squared distance.
    /// </summary>
    public void Add(Vector3 normal, Vector3 through, double weight)
    {
        double x = normal.X, y = normal.Y, z = normal.Z, w = -Vector3.Dot(normal, through);
        xx += weight * x * x;
        xy += weight * x * y;
        xz += weight * x * z;
        xw += weight * x * w;
        yy += weight * y * y;
        yz += weight * y * z;
        yw += weight * y * w;
        zz += weight * z * z;
        zw += weight * z * w;
        ww += weight * w * w;
        Area += weight;
    }

    /// <summary>
    /// The left side arrives as a copy, so adding into it leaves the caller's value alone.
    /// </summary>
    public static Planes operator +(Planes a, in Planes b)
    {
        a.xx += b.xx;
        a.xy += b.xy;
        a.xz += b.xz;
        a.xw += b.xw;
        a.yy += b.yy;
        a.yz += b.yz;
        a.yw += b.yw;
        a.zz += b.zz;
        a.zw += b.zw;
        a.ww += b.ww;
        a.Area += b.Area;
        return a;
    }

    public readonly double Error(Vector3 p)
    {
        double x = p.X, y = p.Y, z = p.Z;
        var sum = xx * x * x + yy * y * y + zz * z * z + ww + 2 * (xy * x * y + xz * x * z + yz * y * z + xw * x + yw * y + zw * z);
        // Dividing by the weight makes this a mean: a plane of weight 2 at distance 3 gives 18 / 2
        // = 9. Rounding can push the sum slightly below zero, hence the floor.
        return Math.Max(0, sum) / Math.Max(Area, 1e-12);
    }

    /// <summary>The point nearest to all planes; none where they hardly differ.</summary>
    public readonly bool Nearest(out Vector3 p)
    {
        double a = yy * zz - yz * yz, b = xz * yz - xy * zz, c = xy * yz - xz * yy, det = xx * a + xy * b + xz * c;
        p = default;
        // The determinant grows with the cube of the weight, so the limit does too. Parallel
        // planes give 0 and have no single nearest point.
        if (Math.Abs(det) < 1e-4 * Area * Area * Area)
            return false;
        p = new((float)(-(a * xw + b * yw + c * zw) / det),
            (float)(-(b * xw + (xx * zz - xz * xz) * yw + (xy * xz - xx * yz) * zw) / det),
            (float)(-(c * xw + (xy * xz - xx * yz) * yw + (xx * yy - xy * xy) * zw) / det));
        return true;
    }
}
