using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>
/// A creature while it is being made: a bag of something soft, without a spine, with a head, wings, arms and feet where it needs them.
/// </summary>
internal sealed class Creature
{
    public static readonly float[] Sides = [-1, 1];

    Creature(Kind kind)
    {
        var (hips, head, wide) = (kind.Hips, kind.Head, kind.Wide);
        Skeleton = new Skeleton().Add(Skeleton.Root, "Hips", V(0, hips, 0)).Add("Hips", "Head", V(0, head - hips, 0))
            .Add("Head", "HairTip", V(0, .5f, 0));
        Skeleton.Add("Hips", "Tail", V(0, 0, -.3f)).Add("Hips", "Target").Add("Head", "Name", V(0, kind.Height - head + .25f, 0));
        foreach (var x in Sides)
        {
            var side = x < 0 ? "L" : "R";
            Skeleton.Add("Hips", "Wing" + side, V(x * wide, .1f, 0)).Add(Skeleton.Root, "Foot" + side, V(x * wide * .5f, .08f, .05f))
                .Add("Hips", "Arm" + side, V(x * wide, head - hips, 0)).Add("Arm" + side, "Hand" + side, V(x * .5f, -.4f, .1f))
                .Add("Hand" + side, x < 0 ? "Grip2" : "Grip");
        }
        M = new(Skeleton, kind.Triangles);
    }

    public Model M { get; }

    public Skeleton Skeleton { get; }

    public static Creature Make(Kind kind)
    {
        var creature = new Creature(kind);
        kind.Make(creature);
        return creature;
    }

    /// <summary>Bends between hips and head.</summary>
    public Solid Body(Solid solid, float bottom, float top) =>
        solid.On("Hips", V(0, bottom, 0), V(0, (bottom + top) / 2, 0)).On("Head", V(0, top, 0), V(0, top + .2f, 0));

    public void Face(Solid on, Vector3 middle, float width = 2, float height = 1.5f) => M.Face(on, middle, width, height);

    public void Feet(int color, float apart, float size = 1)
    {
        foreach (var x in Sides)
            M.At(x < 0 ? "FootL" : "FootR").Felt(color).Ball(V(x * apart, .075f * size, .10f), V(.12f, .08f, .17f) * size);
    }

    /// <summary>The swallowed sound: a warm patch sewn over the place where it hums.</summary>
    public void Patch(Vector3 at, float size = .11f, string bone = "Hips") => M.At(bone).Felt(0xFFC04A).Ball(at, V(size, size, size * .55f))
        .Lit(1.2f);

    /// <summary>The same on a great one, so thin that blows there hurt more. Nothing breaks off.</summary>
    public void ThinPatch(Vector3 at, float size, string bone = "Hips")
    {
        Patch(at, size, bone);
        Part(3, bone, at);
    }

    /// <summary>A node for a part that can be hit separately.</summary>
    /// <param name="at">Position relative to the feet.</param>
    public void Part(int number, string bone, Vector3 at) => Skeleton.Add(bone, "Parts" + number, at - Skeleton[bone]);

    /// <summary>A node for what comes off when it is cracked.</summary>
    /// <param name="at">Position relative to the feet.</param>
    public void Shell(string bone, Vector3 at) => Skeleton.Add(bone, FoeNodes.Shell, at - Skeleton[bone]);

    /// <summary>A friend's mark.</summary>
    public void Bell(Vector3 at, float size = .05f, string bone = "Hips") =>
        M.At(bone).Metal(0xFFC83E).Skirt(at, size * .8f, size * 1.15f, size * .55f, size * .25f).Ball(at - V(0, size, 0), size * .36f);
}
