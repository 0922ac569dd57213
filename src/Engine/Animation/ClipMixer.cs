/*
 * Blends in three stages. Bind gives a clip state one animated value per target, taken from a
 * dictionary that the clips of this mixer share. Apply then sorts the playing states by layer,
 * announces and adds them layer by layer, and finally lets the driven values write their results.
 * The two lists hold data only during Apply and are kept to reuse their memory.
 */
namespace Vantoria.Engine.Animation;

/// <summary>Blends the clips that play on one node's tree and writes the result.</summary>
sealed class ClipMixer(Transform root)
{
    readonly Dictionary<TrackTarget, AnimatedValue?> values = [];
    readonly List<ClipState> playing = [];
    readonly List<(AnimatedValue Value, int Curves)> driven = [];
    int blends;

    /// <summary>Looks for the nodes that a clip drives; again at each of its starts when some were missing.</summary>
    public void Bind(ClipState state)
    {
        // One missing or gone value is enough to build the array again; live values still come
        // from the dictionary.
        if (state.Values is { } bound && Array.TrueForAll(bound, v => v is { IsGone: false }))
            return;
        var targets = state.Clip.Targets;
        state.Values = new AnimatedValue?[targets.Length];
        values.EnsureCapacity(targets.Length);
        for (var i = 0; i < targets.Length; i++)
        {
            if (!values.TryGetValue(targets[i], out var value) || value is not { IsGone: false })
                values[targets[i]] = value = targets[i].Bind(root);
            state.Values[i] = value;
        }
    }

    public void Apply(List<ClipState> states)
    {
        foreach (var state in states)
            if (state is { Enabled: true, Weight: > 0 })
            {
                // Higher layers come first, and equal ones keep their order in the list: layers 0,
                // 2, 2 become 2, 2, 0.
                var at = playing.Count;
                while (at > 0 && playing[at - 1].Layer < state.Layer)
                    at--;
                playing.Insert(at, state);
            }
        blends++;
        for (int first = 0, next; first < playing.Count; first = next)
        {
            // A whole layer is announced before any of it is added, because Share must already
            // know the weights of its neighbours.
            var layer = playing[first].Layer;
            for (next = first; next < playing.Count && playing[next].Layer == layer; next++)
                Announce(playing[next]);
            for (var i = first; i < next; i++)
                Add(playing[i]);
        }
        // By index, because activating an object may run game code that samples this player again.
        for (var i = 0; i < driven.Count; i++)
            driven[i].Value.Apply(driven[i].Curves);
        playing.Clear();
        driven.Clear();
    }

    void Announce(ClipState state)
    {
        if (state.Values == null)
            Bind(state);
        var tracks = state.Clip.Tracks;
        driven.EnsureCapacity(tracks.Length);
        for (var i = 0; i < tracks.Length; i++)
            if (state.Values![i] is { } value && value.Announce(blends, state.Layer, state.Weight))
                driven.Add((value, tracks[i].Curves.Length));
    }

    static void Add(ClipState state)
    {
        var time = state.ClipTime;
        var clip = state.Clip;
        for (var i = 0; i < clip.Tracks.Length; i++)
        {
            if (state.Values![i] is not { } value || value.Share(state.Weight) is var share && share <= 0)
                continue;
            var curves = clip.Tracks[i].Curves;
            Vector4 v = default;
            // Three curves fill X, Y and Z and leave W at 0; curves after the fourth are ignored.
            for (var c = Math.Min(curves.Length, 4) - 1; c >= 0; c--)
                v[c] = curves[c].At(time);
            if (clip.Targets[i].IsRotation)
                value.AddRotation(Maths.Euler(v.X, v.Y, v.Z).AsVector4(), share);
            else
                value.Add(v, share);
        }
    }
}
