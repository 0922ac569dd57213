using static System.MathF;

namespace Vantoria.Content.Art.Modelling;

/// <summary>One piece of one colour: simple bodies melted together, hung on the bones that it names.</summary>
internal sealed class Solid(int color, Stuff stuff)
{
    readonly List<Body> bodies = [];
    readonly List<(string Bone, Vector3 From, Vector3 To)> bones = [];
    float lightness;

    /// <summary>Modelled around this bone's own place, as things held in a hand are.</summary>
    public string? Space { get; init; }

    public bool IsHung => bones.Count > 0;

    /// <summary>Parts with the same group always move together; only within a group may one solid permanently hide another.</summary>
    public string Group => bones[0].Bone switch { "Spine" or "Hips" or "Cape" => "body", "Head" or "HairTip" => "head", var bone => bone };

    public IReadOnlyList<Body> Bodies => bodies;

    public Solid Ball(Vector3 middle, Vector3 radii, float blend = .03f, Quaternion? turn = null) =>
        Add(new(BodyKind.Ball, middle, radii, 0, 0, blend, turn ?? Quaternion.Identity));

    public Solid Ball(Vector3 middle, float radius, float blend = .03f) => Ball(middle, new Vector3(radius), blend);

    public Solid Cone(Vector3 a, Vector3 b, float ra, float rb, float blend = .03f) =>
        Add(new(BodyKind.Cone, a, b, ra, rb, blend, Quaternion.Identity));

    public Solid Box(Vector3 middle, Vector3 half, float round, float blend = .02f, Quaternion? turn = null) =>
        Add(new(BodyKind.Box, middle, half, round, 0, blend, turn ?? Quaternion.Identity));

    public Solid Ring(Vector3 middle, float radius, float thick, Quaternion? turn = null, float blend = .02f) =>
        Add(new(BodyKind.Ring, middle, default, radius, thick, blend, turn ?? Quaternion.Identity));

    /// <summary>A tube that widens or narrows upwards: skirts, drums, pots, brims.</summary>
    public Solid Skirt(Vector3 middle, float halfHeight, float lowRadius, float highRadius, float round, Quaternion? turn = null,
        float blend = .02f) =>
        Add(new(BodyKind.Skirt, middle, new(halfHeight, round, 0), lowRadius, highRadius, blend, turn ?? Quaternion.Identity));

    /// <summary>A soft line through points, thick to thin: yarn, ropes, horns.</summary>
    public Solid Strand(float thick, float thin, params ReadOnlySpan<Vector3> points)
    {
        for (var i = 0; i + 1 < points.Length; i++)
        {
            float from = i / (points.Length - 1f), to = (i + 1) / (points.Length - 1f);
            Cone(points[i], points[i + 1], Maths.Lerp(thick, thin, from), Maths.Lerp(thick, thin, to), .02f);
        }
        return this;
    }

    /// <summary>A soft five-pointed star that faces forward.</summary>
    public Solid Star(Vector3 at, float size)
    {
        for (var i = 0; i < 5; i++)
            Cone(at, at + new Vector3(Sin(i * PI * .4f), Cos(i * PI * .4f), 0) * size, size * .38f, size * .20f);
        return this;
    }

    /// <summary>The last body is taken away instead of added.</summary>
    public Solid Cut()
    {
        bodies[^1] = bodies[^1] with { IsCut = true };
        return this;
    }

    /// <summary>Softer shadow, as on skin; above 1 it seems to glow.</summary>
    public Solid Lit(float more)
    {
        lightness = more;
        return this;
    }

    /// <summary>Follows this bone, the more the nearer to its reach.</summary>
    public Solid On(string bone, Vector3 from = default, Vector3 to = default)
    {
        bones.Add((bone, from, to));
        return this;
    }

    public float Distance(Vector3 at)
    {
        var all = bodies[0].Distance(at);
        for (var i = 1; i < bodies.Count; i++)
        {
            var body = bodies[i];
            float one = body.Distance(at), k = body.Blend;
            var share = Math.Clamp(body.IsCut ? .5f - .5f * (all + one) / k : .5f + .5f * (one - all) / k, 0, 1);
            all = body.IsCut ? all + (-one - all) * share + k * share * (1 - share) : one + (all - one) * share - k * share * (1 - share);
        }
        return all;
    }

    public Vector3 Normal(Vector3 at)
    {
        const float step = .002f;
        Vector3 x = new(step, 0, 0), y = new(0, step, 0), z = new(0, 0, step);
        var slope = new Vector3(Distance(at + x) - Distance(at - x), Distance(at + y) - Distance(at - y), Distance(at + z) - Distance(at - z));
        return slope.LengthSquared() < 1e-14f ? Vector3.UnitY : slope / slope.Length();
    }

    /// <summary>A corner on it. Two bones a corner are enough for toys.</summary>
    public MeshVertex Corner(Vector3 place, Vector3 normal, Func<string, int> boneNumber)
    {
        var vertex = new MeshVertex { Place = place, Normal = normal, Uv = new((int)stuff / 3f, lightness), Color = Packed(color) };
        (float Weight, int Bone) first = default, second = default;
        foreach (var (name, from, to) in bones)
        {
            var along = to - from;
            var t = along.LengthSquared() < 1e-9f ? 0 : Math.Clamp(Vector3.Dot(place - from, along) / along.LengthSquared(), 0, 1);
            var weight = 1 / Pow((place - from - along * t).Length() + .01f, 4);
            if (weight > first.Weight)
                (first, second) = ((weight, boneNumber(name)), first);
            else if (weight > second.Weight)
                second = (weight, boneNumber(name));
        }
        var less = (uint)(second.Weight / (first.Weight + second.Weight) * 255);
        vertex.Bones = (uint)first.Bone | (uint)second.Bone << 8;
        vertex.Weights = 255 - less | less << 8;
        return vertex;
    }

    /// <summary>For the packer: everything that its look depends on.</summary>
    public void Describe(StringBuilder text)
    {
        text.Append(color).Append(stuff).Append(lightness).Append(Space);
        text.AppendJoin(';', bodies).AppendJoin(';', bones);
    }

    /// <summary>Red lowest.</summary>
    static uint Packed(int rgb) => (uint)(rgb >> 16 & 255 | rgb & 0xFF00 | (rgb & 255) << 16) | 0xFF000000;

    Solid Add(Body body)
    {
        bodies.Add(body);
        return this;
    }
}
