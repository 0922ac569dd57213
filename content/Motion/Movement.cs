using static System.MathF;

namespace Vantoria.Content.Motion;

/// <summary>A movement as a list of poses and the time each takes. Time is counted in beats of 1/40 second, the game's frames.</summary>
internal sealed class Movement
{
    public const float Beat = 1 / 40f;

    readonly record struct Key(float Beats, Pose Pose, Ease Ease);

    readonly List<Key> keys = [];
    Pose start, tremble;
    float trembleBeats = 2;

    Movement(bool loops) => Loops = loops;

    public bool Loops { get; }

    /// <summary>Once: keeps the last pose for good instead of giving way to the base clip.</summary>
    public bool Stays { get; private set; }

    /// <summary>How much of the toy's own stance shows: 1 standing about, 0 in the air.</summary>
    public float Stance { get; private set; }

    public float Beats => keys.Sum(k => k.Beats);

    public static Movement Loop(float stance = 0) => new(true) { Stance = stance };

    public static Movement Once(float stance = 0) => new(false) { Stance = stance };

    public Movement From(Pose pose)
    {
        start = pose;
        return this;
    }

    public Movement To(float beats, Pose pose, Ease? ease = null)
    {
        keys.Add(new(beats, pose, ease ?? Eases.Soft));
        return this;
    }

    public Movement Hold(float beats) => To(beats, keys.Count == 0 ? start : keys[^1].Pose, Eases.Even);

    public Movement Stay()
    {
        Stays = true;
        return this;
    }

    /// <summary>Another movement after this one.</summary>
    public Movement Then(Movement next, int times = 1)
    {
        for (var i = 0; i < times; i++)
            keys.AddRange(next.keys);
        return this;
    }

    /// <summary>All so far again with left and right exchanged: one step makes a walk.</summary>
    public Movement AndMirrored()
    {
        keys.AddRange([.. keys.Select(k => k with { Pose = k.Pose.Mirrored() })]);
        return this;
    }

    /// <summary>Shivers by this much on top of everything.</summary>
    public Movement Tremble(Pose by, float beats = 2)
    {
        (tremble, trembleBeats) = (by, beats);
        return this;
    }

    public Pose At(float beat)
    {
        var all = Beats;
        if (Loops)
            beat -= Floor(beat / all) * all;
        // A loop comes from its own last pose, but somersaults start anew.
        var pose = keys[^1].Pose;
        var before = Loops ? pose.With(Way.Spin, pose[Way.Spin] % 360) : start;
        float from = 0;
        foreach (var key in keys)
        {
            if (beat < from + key.Beats)
            {
                var t = key.Ease(Max(0, beat - from) / key.Beats);
                pose = before * (1 - t) + key.Pose * t;
                break;
            }
            from += key.Beats;
            before = key.Pose;
        }
        return pose + tremble * Sin(beat * PI / trembleBeats);
    }
}
