/*
 * Shrinks a triangle mesh in place by drawing the two ends of an edge together, over and over. The
 * constructor gathers each corner's planes and triangles, then HoldOpenEdges adds walls at the
 * rims, which must come before the first Offer so that prices include them. Offer prices an edge
 * and queues it; Run takes the cheapest, lets CanJoin refuse harmful ones and has Join do the work
 * and offer the changed edges again. Dropped triangles are only marked until Run closes the gaps
 * at the end.
 */
namespace Vantoria.Content.Art.Modelling;

/// <summary>Joins edges, cheapest first, until a mesh has no more than the wished number of triangles.</summary>
internal sealed class Simplifier
{
    /// <summary>
    /// An offer as it stood when queued: it counts only while both versions still match those of
    /// its corners.
    /// </summary>
    readonly record struct Edge(int A, int B, int VersionA, int VersionB, Vector3 Place);

    readonly List<Vector3> places;
    /// <summary>
    /// The caller's own lists, not copies. A first corner of -1 marks a triangle that is gone.
    /// </summary>
    readonly List<int> corners;
    readonly Planes[] planes;
    /// <summary>
    /// Raised by Join at both ends, since the queue has no cheap way to remove outdated offers.
    /// </summary>
    readonly int[] versions;

    /// <summary>For each place the triangles that meet there, by their first corner's index.</summary>
    readonly List<int>[] around;

    readonly PriorityQueue<Edge, double> queue = new();
    /// <summary>
    /// Buffers used again by each check, so their content lasts only until the next FindBeside on
    /// the same list.
    /// </summary>
    readonly List<int> besideA = [], besideB = [];

    Simplifier(List<Vector3> places, List<int> corners)
    {
        (this.places, this.corners) = (places, corners);
        planes = new Planes[places.Count];
        versions = new int[places.Count];
        around = new List<int>[places.Count];
        foreach (var corner in corners)
            around[corner] ??= new(8);
        for (var t = 0; t < corners.Count; t += 3)
        {
            var (a, b, c) = (places[corners[t]], places[corners[t + 1]], places[corners[t + 2]]);
            var normal = Vector3.Cross(b - a, c - a);
            var length = normal.Length();
            // A triangle without area keeps its tiny normal rather than being divided by zero.
            if (length > 1e-12f)
                normal /= length;
            for (var i = 0; i < 3; i++)
            {
                // The cross product is twice the triangle's area, and each of the three corners
                // gets the full area as weight.
                planes[corners[t + i]].Add(normal, a, length / 2);
                around[corners[t + i]].Add(t);
            }
        }
    }

    /// <summary>Changes positions and indices; unused positions stay in the list.</summary>
    public static void Run(List<Vector3> places, List<int> corners, int wished) => new Simplifier(places, corners).Run(wished);

    void Run(int wished)
    {
        HoldOpenEdges();
        for (var t = 0; t < corners.Count; t += 3)
            for (var i = 0; i < 3; i++)
            {
                int a = corners[t + i], b = corners[t + (i + 1) % 3];
                // Neighbours with the same winding run along their common edge in opposite
                // directions, so a < b offers it once. An open edge is met only once and must be
                // offered whichever way it runs.
                if (a < b || Shared(a, b) == 1)
                    Offer(a, b);
            }

        var left = corners.Count / 3;
        // An empty queue also ends the loop, so more triangles than wished may remain.
        while (left > wished && queue.TryDequeue(out var edge, out _))
        {
            var (a, b, versionA, versionB, place) = edge;
            // A refused edge is not queued again until a join changes one of its ends.
            if (versions[a] == versionA && versions[b] == versionB && CanJoin(a, b, place))
                left -= Join(a, b, place);
        }

        // kept never overtakes t, so nothing is overwritten before it is read.
        var kept = 0;
        for (var t = 0; t < corners.Count; t += 3)
            for (var i = 0; i < 3 && corners[t] >= 0; i++)
                corners[kept++] = corners[t + i];
        corners.RemoveRange(kept, corners.Count - kept);
    }

    /// <summary>Open edges, where buried triangles were dropped, hold their place by a plane of their own.</summary>
    void HoldOpenEdges()
    {
        for (var t = 0; t < corners.Count; t += 3)
            for (var i = 0; i < 3; i++)
            {
                int a = corners[t + i], b = corners[t + (i + 1) % 3], c = corners[t + (i + 2) % 3];
                if (Shared(a, b) != 1)
                    continue;
                var along = places[b] - places[a];
                // The double cross product lies in the triangle's plane, at right angles to the
                // edge. The plane it stands for therefore contains the edge and makes sliding
                // inwards or outwards costly.
                var wall = Vector3.Cross(along, Vector3.Cross(along, places[c] - places[a]));
                if (wall.LengthSquared() < 1e-18f)
                    continue;
                wall /= wall.Length();
                // The weight is an area made from the edge alone: length 2 gives 4 * .5 = 2.
                planes[a].Add(wall, places[a], along.LengthSquared() * .5f);
                planes[b].Add(wall, places[a], along.LengthSquared() * .5f);
            }
    }

    bool Has(int triangle, int corner) => corners[triangle] == corner || corners[triangle + 1] == corner || corners[triangle + 2] == corner;

    /// <summary>Number of triangles at an edge.</summary>
    int Shared(int a, int b)
    {
        // Looking around one end is enough, as a triangle at the edge is listed at both.
        var count = 0;
        foreach (var t in around[a])
            count += Has(t, b) ? 1 : 0;
        return count;
    }

    void FindBeside(int corner, List<int> beside)
    {
        beside.Clear();
        foreach (var t in around[corner])
            for (var i = 0; i < 3; i++)
            {
                var other = corners[t + i];
                if (other != corner && !beside.Contains(other))
                    beside.Add(other);
            }
    }

    void Offer(int a, int b)
    {
        var sum = planes[a] + planes[b];
        var middle = (places[a] + places[b]) / 2;
        // Nearly flat surroundings can throw the best point far away. Beyond about 1.22 edge
        // lengths from the middle, the cheapest of the middle and the two ends is taken instead,
        // and the middle wins a tie.
        if (!sum.Nearest(out var place) || (place - middle).LengthSquared() > (places[a] - places[b]).LengthSquared() * 1.5f)
        {
            place = middle;
            if (sum.Error(places[a]) < sum.Error(place))
                place = places[a];
            if (sum.Error(places[b]) < sum.Error(place))
                place = places[b];
        }
        // Large round things show their corners most: they may differ less from their true shape than small ones.
        var care = Math.Sqrt(.3 + sum.Area * 60);
        // The small share for length makes short edges go first where the surface is flat and the
        // error is zero.
        queue.Enqueue(new(a, b, versions[a], versions[b], place), (sum.Error(place) + 2e-5 * (places[a] - places[b]).LengthSquared()) * care);
    }

    bool CanJoin(int a, int b, Vector3 place)
    {
        FindBeside(a, besideA);
        FindBeside(b, besideB);
        // An edge with two triangles should have just their two far corners as common neighbours.
        // A third would mean a ring of three edges that is not a triangle of this edge, and
        // closing it would pinch the mesh.
        int shared = Shared(a, b), common = 0;
        foreach (var corner in besideA)
            common += besideB.Contains(corner) ? 1 : 0;
        // Otherwise two sheets would be sewn together.
        return shared > 0 && common == shared && !Flips(a, b, place) && !Flips(b, a, place);
    }

    bool Flips(int corner, int other, Vector3 place)
    {
        foreach (var t in around[corner])
        {
            // Triangles with both ends vanish in the join, so their turning does not matter.
            if (Has(t, other))
                continue;
            var i = corners[t] == corner ? 0 : corners[t + 1] == corner ? 1 : 2;
            var (b, c) = (places[corners[t + (i + 1) % 3]], places[corners[t + (i + 2) % 3]]);
            var before = Vector3.Cross(b - places[corner], c - places[corner]);
            var after = Vector3.Cross(b - place, c - place);
            // Refuses a triangle whose normal would turn by more than about 75 degrees, as .25 is
            // the cosine of that angle, or which would shrink to almost nothing.
            if (Vector3.Dot(before, after) < .25f * before.Length() * after.Length() || after.LengthSquared() < 1e-14f)
                return true;
        }
        return false;
    }

    /// <summary>Returns how many triangles vanished.</summary>
    int Join(int a, int b, Vector3 place)
    {
        // Corner a lives on at the new place with the planes of both; b ends without triangles.
        var gone = 0;
        places[a] = place;
        planes[a] += planes[b];
        foreach (var t in around[b])
        {
            if (Has(t, a))
            {
                // The list of b is left out because the outer loop is walking it; it is cleared
                // afterwards. The mark must come last, as it overwrites a corner that is still
                // read here.
                for (var i = 0; i < 3; i++)
                    if (corners[t + i] != b)
                        around[corners[t + i]].Remove(t);
                corners[t] = -1;
                gone++;
                continue;
            }
            for (var i = 0; i < 3; i++)
                if (corners[t + i] == b)
                    corners[t + i] = a;
            around[a].Add(t);
        }
        around[b].Clear();
        // Makes the older offers at either end outdated, as their place and price no longer hold.
        versions[a]++;
        versions[b]++;
        FindBeside(a, besideA);
        // Offer leaves besideA untouched, which this loop relies on.
        foreach (var corner in besideA)
            Offer(a, corner);
        return gone;
    }
}
