using System.Collections;
using static System.MathF;

namespace Vantoria.Game.Screens.Draws.Scene;

// The bells that can be rung hang side by side; the one in the middle is pulled, strikes, and is drawn up to make room.
public partial class LoftStage
{
    /// <summary>From one bell to the next: the neighbours' rims are seen at the edges.</summary>
    const float Step = 8.6f, UprightStep = 5.6f;

    /// <summary>Seconds in which the rope resists, and in which the bell comes down again.</summary>
    const float Resisting = .33f, Lowering = .5f;

    /// <summary>How quickly a bell follows its place, and how soon it comes to rest.</summary>
    const float Spring = 30, Friction = 1.6f;

    /// <summary>By the id of their picture; the first one is for bells without a picture.</summary>
    public Template[] Bells = [];

    /// <summary>Holds the bells.</summary>
    public Transform Row;

    Transform[] bells = [];
    float[] places = [];

    /// <summary>How far each bell is out of the vertical, and how fast it turns, in degrees.</summary>
    float[] angles = [], speeds = [];

    int middle;
    float pulledFor, loweredFor = Lowering, celebratedFor = 99, shakenFor = 99, shake;

    /// <summary>The rope is tied up: the player can't pay for the bell.</summary>
    internal bool IsTied;

    float tied;

    /// <summary>True from the pull until the room is shown again.</summary>
    internal bool IsPulled { get; private set; }

    /// <summary>Position in the world from which parcels drop.</summary>
    public Vector3 Mouth => middle < bells.Length ? bells[middle].ToWorld(new(0, -.6f, 0)) : Transform.Position;

    /// <summary>Hangs up a bell for each picture.</summary>
    internal void Hang(IEnumerable<int> pictures)
    {
        foreach (var bell in bells)
            Objects.Destroy(bell.Parent!.Object);
        bells = [.. pictures.Select(picture =>
        {
            var knot = new SceneObject("Knot").Transform;
            knot.SetParent(Row, keepWorld: false);
            var bell = Instantiate(Bells[picture > 0 && picture < Bells.Length ? picture : 0], knot)!;
            knot.Object.SetLayerTree(Object.Layer);
            return bell.Transform;
        })];
        (places, angles, speeds) = (new float[bells.Length], new float[bells.Length], new float[bells.Length]);
    }

    /// <summary>Puts a bell so many places beside the middle. It lags behind a quick hand.</summary>
    internal void Put(int bell, float place)
    {
        if (bell >= bells.Length)
            return;
        var way = place - places[bell];
        // One that comes round from the other end hangs still.
        if (Math.Abs(way) < 1)
            speeds[bell] += way * 90;
        else
            (angles[bell], speeds[bell]) = (0, 0);
        places[bell] = place;
        if (Math.Abs(place) < .5f)
            middle = bell;
    }

    /// <summary>The rope is pulled: the bell strikes and is drawn up.</summary>
    public void Pull()
    {
        (IsPulled, pulledFor) = (true, 0);
        Hear("P_SE_Draw_Pull");
        CallLater(nameof(Strike), StrokeAt);
    }

    /// <summary>The bell comes down again.</summary>
    public void Close()
    {
        if (!IsPulled)
            return;
        CancelCalls(nameof(Strike));
        (IsPulled, loweredFor) = (false, 0);
        Darken(0, .2f);
    }

    /// <summary>All bells ring.</summary>
    public void Celebrate() => celebratedFor = 0;

    void Strike()
    {
        Hear("P_SE_Gift_Ring");
        Shake(.22f);
        StartRoutine(Spread());
    }

    IEnumerator Spread()
    {
        const float time = .7f;
        var light = Wave.Material!;
        Wave.Object.SetActive(true);
        Wave.Transform.Position = Mouth with { Z = Transform.Position.Z + .4f };
        for (var t = 0f; t < time; t += Time.Frame)
        {
            Wave.Transform.LocalScale = new(3 + 44 * Pow(t, .75f));
            light.Color = light.Color with { A = .8f * (1 - t / time) };
            yield return null;
        }
        Wave.Object.SetActive(false);
    }

    static void Hear(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    void Swing()
    {
        loweredFor += Time.Frame;
        tied = Maths.Lerp(tied, IsTied ? 1 : 0, Math.Min(Time.Frame * 8, 1));
        // Long frames would throw them over.
        var time = Math.Min(Time.Frame, .04f);
        for (var i = 0; i < bells.Length; i++)
        {
            speeds[i] -= (angles[i] * Spring + speeds[i] * Friction) * time;
            angles[i] = Math.Clamp(angles[i] + speeds[i] * time, -24, 24);
        }
    }

    void Arrange()
    {
        // Seen with the board below them, and drawn up above the parcels.
        var (low, size) = IsUpright ? (3.6f, 3f) : (.95f, 2.3f);
        var time = IsPulled ? pulledFor : -1;
        var up = IsPulled ? Smooth((time - .55f) / .5f) : 1 - Smooth(loweredFor / Lowering);
        var step = IsUpright ? UprightStep : Step;
        for (var i = 0; i < bells.Length; i++)
        {
            var isMiddle = i == middle;
            var place = places[i];
            var away = isMiddle ? 0 : up * Math.Sign(place) * 3;
            var knot = At(place * step + away, halfHeight, isMiddle ? 1.4f * up : 0);
            var (drop, larger) = isMiddle
                ? (Maths.LerpFree(halfHeight - low, 1.15f, up), Maths.LerpFree(size, 1.5f, up))
                : (halfHeight - low, size * (1 - .22f * Math.Min(Math.Abs(place), 1)));
            var hung = bells[i].Parent!;
            hung.Object.SetActive(Math.Abs(place) < 1.7f);
            (hung.LocalPosition, hung.LocalEuler) = (knot, new(0, 0, angles[i] + (isMiddle ? Stroke(time) : 0) + Joy(i)));
            (bells[i].LocalPosition, bells[i].LocalScale) = (new(0, -drop, 0), new(larger));
        }
        for (var i = 0; i < Others.Length; i++)
            Others[i].LocalEuler = new(0, 0,
                Joy(i + 1) + (time < Resisting ? 0 : 3.5f * Sin(4 * (time - Resisting) + i) * Exp(-.5f * (time - Resisting))));

        var pull = time < 0 ? 0 : time < Resisting ? 1.5f * Pow(time / Resisting, 2.2f)
            : 1.5f * Exp(-4 * (time - Resisting)) * Cos(9 * (time - Resisting));
        var (x, y) = IsUpright ? (3.5f, 2.9f) : (3.9f, 1.5f);
        Rope.LocalPosition = new(x + up * 1.5f, y - pull + up * 8 + tied * 1.9f, -1.2f);
    }

    /// <summary>It leans away while the rope resists, then swings.</summary>
    static float Stroke(float time)
    {
        if (time < 0)
            return 0;
        var since = time - Resisting;
        return since < 0 ? -13 * Pow(time / Resisting, 2) : -13 * Cos(6.2f * since) * (1 + 1.1f * Math.Min(1, since)) * Exp(-.75f * since);
    }

    float Joy(int bell) => celebratedFor > 8 ? 0
        : 20 * Sin(7.5f * celebratedFor + bell * 1.1f) * Math.Min(1, celebratedFor * 4) * Exp(-.5f * celebratedFor);
}
