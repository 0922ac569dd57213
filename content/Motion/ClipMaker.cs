using static System.MathF;

namespace Vantoria.Content.Motion;

/// <summary>
/// Converts a movement into a clip: curves for the nodes that all figures share. The delayed movement of hands, head, hair and cape is calculated
/// here, so that no movement has to define it.
/// </summary>
internal sealed class ClipMaker(bool isCreature, Manner manner)
{
    const string Turn = "Stand/Felt/Ball/Turn", Hips = Turn + "/Hips";
    const float Step = Movement.Beat / 2;

    /// <summary>No toy loses more of its height.</summary>
    const float Flattest = .70f;

    /// <summary>Degrees that are too few to be seen.</summary>
    const float Near = .7f;

    readonly string chest = Hips + (isCreature ? "" : "/Spine");

    readonly List<Track> tracks = [];
    Pose[] poses = [];
    float length;
    bool loops;

    public static Clip[] ForToy(Manner manner) => All(false, manner, ToyClips.For(manner));

    public static Clip[] ForCreature(Manner manner) => All(true, manner, CreatureClips.For(manner));

    static Clip[] All(bool isCreature, Manner manner, IEnumerable<KeyValuePair<string, Movement>> movements) =>
        [.. movements.Select(m => new ClipMaker(isCreature, manner).Make(m.Key, m.Value))];

    Clip Make(string name, Movement movement)
    {
        (length, loops) = (movement.Beats * Movement.Beat * manner.Pace, movement.Loops);
        SetPoses(movement);

        // Writes all tracks, also constant ones, so that a clip reverts the changes of the one before.
        AddTrack("Stand", "position", .004f, p => new(0, p[Way.Hop] + p[Way.Lying] * manner.Back, p[Way.Step]));
        AddTurn("Stand", p => new(p[Way.Lean] - 84 * p[Way.Lying], 0, 0));
        AddTrack("Stand", "scale", .004f, p =>
        {
            float high = Max(.1f, 1 - p[Way.Squash]), wide = 1 / Sqrt(high);
            return new(wide, high, wide);
        }, Vector3.One);
        float spin = 0;
        AddTurn("Stand/Felt/Ball", p => new(spin = Beside(p[Way.Spin], spin), 0, 0));
        AddSetting("ViewTurn.Aside", Way.Aside);
        AddSetting("ViewTurn.Level", Way.Level);
        AddBody();
        AddSide("R", Way.SwingR);
        AddSide("L", Way.SwingL);
        AddDrag();

        return new()
        {
            Name = name,
            Length = length,
            Wrap = loops ? WrapMode.Loop : movement.Stays ? WrapMode.ClampForever : WrapMode.Once,
            Tracks = [.. tracks],
        };
    }

    /// <summary>Beats by which a part comes after the body.</summary>
    static float Lateness(Way way) => way switch
    {
        Way.ElbowR or Way.ElbowL or Way.CurlR or Way.CurlL => 1,
        Way.Nod or Way.Tilt => 1.2f,
        Way.TipR or Way.TipL or Way.FootR or Way.FootL => 1.4f,
        _ => 0,
    };

    void SetPoses(Movement movement)
    {
        var count = (int)Round(length / Step);
        // Delayed movements must also reach their end.
        if (!loops)
            count += (int)(3 * manner.Pace * Movement.Beat / Step);
        var beats = loops ? movement.Beats / count : Step / Movement.Beat / manner.Pace;
        poses = new Pose[count + 1];
        for (var i = 0; i <= count; i++)
        {
            var beat = i * beats;
            Pose now = At(0), late1 = At(1), late2 = At(1.2f), late3 = At(1.4f);
            poses[i] = manner.Stance * movement.Stance
                + Pose.Each(w => Tempered(w, (Lateness(w) switch { 0 => now, 1 => late1, 1.2f => late2, _ => late3 })[w]));

            Pose At(float late) => movement.At(loops ? beat - late * manner.Loose : Max(0, beat - late * manner.Loose));
        }
    }

    float Tempered(Way way, float v) => way switch
    {
        Way.Hop => v * manner.Give,
        Way.Squash => v < 0 ? v * manner.Give : Flattest * Tanh(v * manner.Give / Flattest),
        Way.LegR or Way.LegL or Way.SwingR or Way.SwingL or Way.RaiseR or Way.RaiseL or Way.HipsSide => v * manner.Reach,
        _ => v,
    };

    void AddTrack(string path, string target, float near, Func<Pose, Vector3> value, Vector3 rest = default)
    {
        var values = Array.ConvertAll(poses, p => value(p));
        if (Array.TrueForAll(values, v => (v - rest).Length() < near))
            values = [rest, rest];
        tracks.Add(new()
        {
            Path = path,
            Target = target,
            Curves = [.. Enumerable.Range(0, 3).Select(axis => CurveFitter.Fit(Array.ConvertAll(values, v => v[axis]), length, loops, near))],
        });
    }

    void AddTurn(string path, Func<Pose, Vector3> degrees) => AddTrack(path, "euler", Near, degrees);

    void AddSetting(string field, Way way) => tracks.Add(new()
    {
        Path = Turn,
        Target = field,
        Curves = [CurveFitter.Fit(Array.ConvertAll(poses, p => p[way]), length, loops, .02f)],
    });

    void AddBody()
    {
        // Creatures have no spine: their hips move like a chest.
        float more = isCreature ? 1 : 0;
        AddTurn(Hips, p => new(p[Way.HipsBow] + more * p[Way.ChestBow], p[Way.HipsTurn] + more * p[Way.ChestTurn],
            p[Way.HipsSide] + more * p[Way.ChestSide]));
        if (!isCreature)
            AddTurn(chest, p => new(p[Way.ChestBow], p[Way.ChestTurn], p[Way.ChestSide]));
        AddTurn(chest + "/Head", p => new(p[Way.Nod], p[Way.Turn], p[Way.Tilt]));
    }

    /// <param name="first">The first of the side's ways; the others follow it in the same order on both sides.</param>
    void AddSide(string side, Way first)
    {
        var outward = side == "R" ? 1 : -1;
        var arm = $"{chest}/Arm{side}";
        AddTurn(arm, Arm);
        if (isCreature)
        {
            AddTurn($"{Hips}/Wing{side}", p => new(0, -outward * p[Way.Wings] * .5f, outward * p[Way.Wings]));
            AddTurn($"{Turn}/Foot{side}", p => new(-Get(p, Way.FootR), 0, 0));
            return;
        }

        AddTurn($"{arm}/Fore{side}", Fore);
        AddTurn($"{Hips}/Leg{side}", p => new(-Get(p, Way.LegR), 0, outward * Get(p, Way.SpreadR)));
        AddTrack($"{Hips}/Leg{side}", "scale", .02f, p => new(1, 1 + Get(p, Way.LongR), 1), Vector3.One);
        AddTurn($"{Hips}/Leg{side}/Foot{side}", p => new(-Get(p, Way.FootR), 0, 0));
        // A thing in the hand keeps its direction, independent of the arm.
        Vector3 last = default;
        AddTurn($"{arm}/Fore{side}/Hand{side}/{(side == "R" ? "Grip" : "Grip2")}", p =>
        {
            var wished = Maths.Euler(Get(p, Way.TipR), 0, -outward * Get(p, Way.OutR));
            return last = Angles(Quaternion.Conjugate(Maths.Euler(Arm(p)) * Maths.Euler(Fore(p))) * wished, last);
        });

        float Get(Pose p, Way way) => p[way + (first - Way.SwingR)];
        Vector3 Arm(Pose p) => new(-Get(p, Way.SwingR), 0, outward * Get(p, Way.RaiseR));
        Vector3 Fore(Pose p) => new(-Get(p, Way.ElbowR), 0, outward * Get(p, Way.CurlR));
    }

    void AddDrag()
    {
        var hair = new Vector3[poses.Length];
        var cape = new Vector3[poses.Length];
        Drag hairSpring = new(), capeSpring = new();
        // A loop goes round until its springs swing the same way each time.
        for (var round = loops ? 0 : 3; round < 4; round++)
            for (var i = 0; i < poses.Length; i++)
            {
                Pose now = poses[i], before = poses[Math.Max(0, i - 1)];
                float lift = (now[Way.Hop] - before[Way.Hop]) / Step, run = (now[Way.Step] - before[Way.Step]) / Step;
                var body = new Vector3(now[Way.Lean] * .6f + now[Way.ChestBow] + now[Way.HipsBow] + lift * 7 + run * 5, 0,
                    now[Way.HipsSide] + now[Way.ChestSide]);
                var head = body + new Vector3(now[Way.Nod], 0, now[Way.Tilt]);
                hair[i] = Drag.Limit(hairSpring.Follow(head, 20 / manner.Loose, .22f, Step) * 1.1f, 42);
                cape[i] = Drag.Limit(capeSpring.Follow(body, 15 / manner.Loose, .30f, Step) * .8f, 26);
            }
        if (loops)
            (hair[^1], cape[^1]) = (hair[0], cape[0]);

        var at = 0;
        AddTurn(chest + "/Head/HairTip", _ => hair[at++]);
        at = 0;
        if (!isCreature)
            AddTurn(chest + "/Cape", _ => cape[at++]);
    }

    /// <summary>Angles of a rotation, as near as possible to the last ones, because a curve must not jump by a full turn.</summary>
    static Vector3 Angles(Quaternion q, Vector3 last)
    {
        Vector3 one = Maths.EulerOf(q), other = new(180 - one.X, one.Y + 180, one.Z + 180);
        one = new(Beside(one.X, last.X), Beside(one.Y, last.Y), Beside(one.Z, last.Z));
        other = new(Beside(other.X, last.X), Beside(other.Y, last.Y), Beside(other.Z, last.Z));
        return (one - last).LengthSquared() <= (other - last).LengthSquared() ? one : other;
    }

    static float Beside(float angle, float last) => angle - Round((angle - last) / 360) * 360;
}
