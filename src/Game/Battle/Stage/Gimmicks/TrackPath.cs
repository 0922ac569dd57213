namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// A smooth track through its points, along which things move steadily however far apart these lie. It stays where it first was, also below
/// a train that rides on it.
/// </summary>
public class TrackPath : Component
{
    const int StepsBetweenPoints = 16;

    /// <summary>Points in the path's own space; at least two.</summary>
    public Vector3[] points = [];

    // Places on the track in the world, and how far each lies from its beginning.
    Vector3[] places = [];
    float[] distances = [];

    public float Length
    {
        get
        {
            Measure();
            return distances.Length > 0 ? distances[^1] : 0;
        }
    }

    protected override void StartStep() => Measure();

    /// <summary>Position in the world after a distance. Before the beginning and behind the end the track goes straight on.</summary>
    public Vector3 PlaceAt(float distance)
    {
        if (Length == 0)
            return Transform.Position;
        var next = Array.BinarySearch(distances, distance);
        next = Math.Clamp(next < 0 ? ~next : next, 1, places.Length - 1);
        var (from, to) = (distances[next - 1], distances[next]);
        return places[next - 1] + (places[next] - places[next - 1]) * ((distance - from) / Math.Max(to - from, float.Epsilon));
    }

    void Measure()
    {
        if (points.Length < 2 || places.Length > 0)
            return;
        places = new Vector3[(points.Length - 1) * StepsBetweenPoints + 1];
        distances = new float[places.Length];
        for (var i = 0; i < places.Length; i++)
        {
            places[i] = Transform.ToWorld(Curve((float)i / StepsBetweenPoints));
            if (i > 0)
                distances[i] = distances[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    /// <summary>Through each point in the direction from the one before to the one behind.</summary>
    Vector3 Curve(float t)
    {
        var i = Math.Min((int)t, points.Length - 2);
        t -= i;
        Vector3 a = points[Math.Max(i - 1, 0)], b = points[i], c = points[i + 1], d = points[Math.Min(i + 2, points.Length - 1)];
        return b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
