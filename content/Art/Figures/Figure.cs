/*
 * Builds a toy body from proportions, a skeleton and recipes that add solids to one model. Make
 * creates the figure, lets the trade's Dress shape it, adds the layers of the first costume and,
 * for the player, the rope. Recipes call the part methods, which take their places from Waist,
 * Neck, HeadHeight and the arm points. The skeleton uses the same measures, so a changed
 * proportion moves joints and cloth together.
 */
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

/// <summary>A figure that is being built: the shared parts of all bodies, to which a recipe adds its own.</summary>
internal sealed class Figure
{
    const int Triangles = 2200, OfLayer = 420, BellBrass = 0xFFC83E, PlayerHair = 0x2E7A80;

    /// <summary>Of the painted face, as angles around the middle of the head.</summary>
    const float FaceWidth = 2.3f, FaceHeight = 1.7f;

    public static readonly float[] Sides = [-1, 1];

    Figure(Build build, bool isPlayer, int triangles = Triangles)
    {
        (B, IsPlayer) = (build, isPlayer);
        // The order counts: each height builds on the one before, MakeSkeleton reads them, and the
        // model needs the skeleton. Common gives Waist .32, Neck .82 and HeadHeight 1.17. The
        // factor .84, being below 1, sinks the head a little into the neck.
        Waist = B.Legs + .06f;
        Neck = Waist + B.Torso;
        HeadHeight = Neck + B.Head.Y * .84f;
        Skeleton = MakeSkeleton();
        M = new(Skeleton, triangles);
    }

    public Build B { get; }

    public bool IsPlayer { get; }

    public Model M { get; }

    public Skeleton Skeleton { get; }

    public float Waist { get; }

    public float Neck { get; }

    /// <summary>Height of the head's centre.</summary>
    public float HeadHeight { get; }

    /// <summary>
    /// Top of the bare head ball; hair and hats are not counted.
    /// </summary>
    public float Height => HeadHeight + B.Head.Y;

    /// <summary>Position of the bell; set by clothes that cover the chest.</summary>
    public Vector3? BellPlace { get; set; }

    /// <summary>
    /// Read together with BellPlace, as Hushed does to put its patch there. The default serves
    /// clothes that set just the place.
    /// </summary>
    public string BellBone { get; set; } = "Spine";

    /// <param name="isPlayer">The player in this trade: the same hair in every dress, and a bell-rope around the neck.</param>
    public static Figure Make(Trade trade, bool isPlayer = false)
    {
        var figure = new Figure(trade.Build, isPlayer);
        trade.Dress(figure);
        // A costume lists its layers as indices into trade.Layers. Without costumes the dress
        // stays as it is.
        foreach (var layer in trade.Costumes.Length > 0 ? trade.Costumes[0].Layers : [])
            trade.Layers[layer](figure);
        if (isPlayer)
            figure.Rope();
        return figure;
    }

    /// <summary>Pieces that are worn over a dress, as separate models.</summary>
    public static IEnumerable<Model> LayersOf(Trade trade) => trade.Layers.Select(layer =>
    {
        // Dress does not run here, so a layer must manage without what a dress sets: BellPlace,
        // for one, is still null. The sequence is lazy, and each pass over it builds the models
        // anew.
        var alone = new Figure(trade.Build, isPlayer: false, OfLayer);
        layer(alone);
        return alone.M;
    });

    /// <summary>A place on the head: 1 is its surface.</summary>
    public Vector3 H(float x, float y, float z) => V(x * B.Head.X, HeadHeight + y * B.Head.Y, z * B.Head.Z);

    /// <summary>
    /// Chin lowers the jaw ball in half head heights: .1 on the Common head is .042 units. Without
    /// a nose colour the nose takes a redder tone of the skin.
    /// </summary>
    public void Head(int skin, float chin = 0, int? nose = null)
    {
        var head = M.At("Head").Felt(skin).Ball(H(0, 0, 0), B.Head).Ball(H(0, -.42f - chin, .1f), B.Head * V(.80f, .55f, .78f), .12f).Lit(.42f);
        M.Face(head, H(0, -.06f, 0), FaceWidth, FaceHeight);
        M.Felt(skin).Ball(H(-1.0f, -.12f, 0), V(.07f, .10f, .07f)).Ball(H(1.0f, -.12f, 0), V(.07f, .10f, .07f)).Lit(.3f);
        M.Felt(nose ?? Redder(skin)).Ball(H(0, -.27f, 1.0f), V(.062f, .052f, .055f)).Lit(.5f);
    }

    /// <summary>
    /// Half of longer goes off the centre and half onto the half-height, so the top stays and the
    /// hem drops by the full amount.
    /// </summary>
    public void Torso(int cloth, float flare = 0, float longer = 0) =>
        Cloth(M.Felt(cloth).Skirt(V(0, Waist + B.Torso * .48f - longer / 2, 0), B.Torso * .56f + longer / 2, B.Belly + flare, B.Chest, .09f));

    /// <summary>Bends with the body.</summary>
    public Solid Cloth(Solid solid) =>
        solid.On("Spine", V(0, Neck - .2f, 0), V(0, Neck, 0)).On("Hips", V(0, Waist - .2f, 0), V(0, Waist + .1f, 0));

    /// <summary>Goes over head and body: bends between them, so that a face stays in its hole.</summary>
    public Solid Shell(Solid solid) => solid.On("Spine", V(0, 0, 0), V(0, Neck - .25f, 0)).On("Head", H(0, -.3f, 0), H(0, 3, 0));

    public void Arms(int sleeve, int skin, int? cuff = null, float wide = 1)
    {
        foreach (var x in Sides)
        {
            var side = SideOf(x);
            // The upper arm's bone holds the sleeve to .6 of the way to the elbow, the forearm's
            // from .4 beyond it; the stretch between them bends.
            M.Felt(sleeve).Cone(Shoulder(x), Elbow(x), B.Limb * 1.12f, B.Limb * 1.1f, .05f)
                .Cone(Elbow(x), Palm(x), B.Limb * 1.1f, B.Limb * 1.15f * wide, .05f)
                .On("Arm" + side, Shoulder(x), Maths.Lerp(Shoulder(x), Elbow(x), .6f))
                .On("Fore" + side, Maths.Lerp(Elbow(x), Palm(x), .4f), Palm(x));
            M.At("Hand" + side).Felt(skin).Ball(Palm(x) + V(x * .03f, -.05f, .01f), V(B.Hand, B.Hand * 1.08f, B.Hand * .95f))
                .Cone(Palm(x) + V(0, -.02f, .05f), Palm(x) + V(-x * .02f, -.05f, B.Hand * 1.25f), B.Hand * .42f, B.Hand * .36f).Lit(.25f);
            // The forearm leans out by .10 for every .13 down, about 38 degrees, so this turn sets
            // the cuff square across it.
            if (cuff is { } color)
                M.At("Fore" + side).Felt(color).Ball(Palm(x) + V(0, .015f, 0), V(B.Limb * 1.45f * wide, B.Limb * .62f, B.Limb * 1.45f * wide),
                    .01f, Turned(0, 0, x * 38));
        }
    }

    public void Legs(int trousers, int shoes, float big = 1)
    {
        foreach (var x in Sides)
        {
            var side = SideOf(x);
            // Must equal the sideways offset of the Leg bones in MakeSkeleton, or the trousers
            // swing about a point beside their joint.
            var at = x * B.Belly * .46f;
            M.Felt(trousers).Cone(V(at, Waist + .02f, 0), V(at, .14f, 0), B.Limb * 1.35f, B.Limb * 1.2f)
                .On("Leg" + side, V(at, Waist, 0), V(at, B.Legs * .6f, 0)).On("Foot" + side, V(at, .1f, 0), V(at, .05f, 0));
            M.At("Foot" + side).Felt(shoes).Ball(V(at, .085f, .06f), V(.105f, .085f, .16f) * big)
                .Cone(V(at, .09f, 0), V(at, .16f, -.01f), .1f * big, .095f * big, .05f);
        }
    }

    public void Collar(int color, float wide = 1, float thick = .07f) =>
        M.At("Spine").Yarn(color).Ring(V(0, Neck - .01f, .01f), (B.Chest * .72f + .03f) * wide, thick);

    /// <summary>The companions' mark: each wears one small brass bell.</summary>
    public void Bell(Vector3 at, float size = .075f, string bone = "Spine")
    {
        (BellPlace, BellBone) = (at, bone);
        M.At(bone).Metal(BellBrass).Skirt(at, size * .8f, size * 1.15f, size * .55f, size * .25f).Ball(at + V(0, size * .75f, 0), size * .5f)
            .Ball(at - V(0, size, 0), size * .36f);
    }

    /// <summary>Hair of any shape that a recipe models itself.</summary>
    public Solid Hair(int color) => M.At("Head").Yarn(HairColor(color));

    /// <summary>Hair as a felt cap; the forehead line lies at "line" (0 eyes, 1 crown).</summary>
    public void Cap(int color, float line = .35f, float thick = 1.12f, bool yarn = true) =>
        (yarn ? Hair(color) : M.At("Head").Felt(HairColor(color)))
            .Ball(H(0, .06f, -.06f), B.Head * thick).Ball(H(0, line - 1.02f, .85f), B.Head * V(1.08f, 1.0f, 1.0f), .06f).Cut();

    /// <summary>Thick locks from the crown over the forehead.</summary>
    public void Fringe(int color, float down, params ReadOnlySpan<float> at)
    {
        var locks = Hair(color);
        // The ends curve back with the forehead: a lock at 0 ends at depth .98, one at .8 at .63
        // and .08 higher.
        foreach (var x in at)
            locks.Cone(H(x * .55f, .95f, .45f), H(x * 1.05f, down + Abs(x) * .1f, .98f - x * x * .55f), .12f, .07f, .05f);
    }

    /// <summary>Hair from the head to a bone at its end.</summary>
    public void Braid(int color, float thick, string bone, params ReadOnlySpan<Vector3> points)
    {
        // Needs at least two points, since each ball is placed between a pair.
        var braid = Hair(color);
        float length = 0;
        for (var i = 1; i < points.Length; i++)
            length += (points[i] - points[i - 1]).Length();
        // Spaces the balls by about their own radius: length .6 and thick .06 give 9 knots, hence
        // 10 balls.
        var knots = Math.Max(3, (int)(length / thick / 1.05f));
        for (var i = 0; i <= knots; i++)
        {
            // Runs over point numbers, not distance, so unevenly spaced points crowd the balls in
            // the short stretches.
            var t = i / (float)knots * (points.Length - 1);
            // At the last ball t equals the last index; the limit keeps k + 1 in range, and the
            // blend then reaches exactly 1.
            var k = Math.Min((int)t, points.Length - 2);
            braid.Ball(Maths.Lerp(points[k], points[k + 1], t - k), thick * (i % 2 == 0 ? 1 : .93f) * (1 - .25f * i / knots), .015f);
        }
        braid.On("Head", points[0], points[0]).On(bone, points[^1], points[^1]);
    }

    static string SideOf(float x) => x < 0 ? "L" : "R";

    /// <summary>
    /// Each channel is scaled down by itself, blue and green more than red: 0xF0C8A0 becomes
    /// 0xE8A079. Factors below 1 keep a channel from spilling into its neighbour.
    /// </summary>
    static int Redder(int skin) =>
        (int)((skin >> 16 & 255) * .97f) << 16 | (int)((skin >> 8 & 255) * .80f) << 8 | (int)((skin & 255) * .76f);

    /// <summary>
    /// Hair and Cap both pass through here, so a recipe that colours hair directly on M would miss
    /// the player's colour.
    /// </summary>
    int HairColor(int color) => IsPlayer ? PlayerHair : color;

    Vector3 Shoulder(float x) => V(x * B.Chest * .95f, Neck - .09f, 0);

    /// <summary>
    /// Arms lengthen with the torso: the factor is 1 at Common's .50 and 1.05 at Broad's .58. Palm
    /// continues from here, and sleeves, hands and bones share these points.
    /// </summary>
    Vector3 Elbow(float x) => Shoulder(x) + V(x * .13f, -.12f, 0) * (.7f + B.Torso * .6f);

    public Vector3 Palm(float x) => Elbow(x) + V(x * .10f, -.13f, .03f) * (.7f + B.Torso * .6f);

    void Rope()
    {
        // This radius is .05 more than that of a Collar of normal width, so the rope lies outside
        // it.
        float wide = B.Chest * .72f + .08f, y = Neck + .01f;
        M.At("Spine").Yarn(0xD8483F).Ring(V(0, y, .01f), wide, .062f);
        var turns = M.Yarn(0xFFF6E4);
        for (var i = 0; i < 8; i++)
        {
            // Angle 0 is the front, as sine goes to x and cosine to z; the eight strands sit 45
            // degrees apart and turn with the ring.
            float angle = i * PI / 4, x = Sin(angle) * wide, z = Cos(angle) * wide + .01f;
            turns.Ball(V(x, y, z), V(.034f, .072f, .072f), .01f, Turned(0, angle * 180 / PI, 24));
        }
        M.Yarn(0xD8483F).Cone(V(.10f, y - .04f, wide + .02f), V(.16f, y - .30f, wide + .07f), .045f, .055f);
        M.Yarn(0xFFF6E4).Ball(V(.165f, y - .34f, wide + .08f), V(.07f, .06f, .06f));
    }

    Skeleton MakeSkeleton()
    {
        // Offsets count from the parent bone. The .4 and .6 of the torso add up to one, which puts
        // the Head joint exactly at Neck. Spine must exist before the loop, which reads its
        // position.
        var bones = new Skeleton().Add(Skeleton.Root, "Hips", V(0, Waist, 0)).Add("Hips", "Spine", V(0, B.Torso * .4f, 0))
            .Add("Spine", "Head", V(0, B.Torso * .6f, 0))
            .Add("Head", "HairTip", V(0, B.Head.Y * 1.8f, -.1f)).Add("Head", "Name", V(0, B.Head.Y * 2.6f, 0))
            .Add("Head", "Hat", V(0, B.Head.Y * 2.05f, 0))
            .Add("Spine", "Cape", V(0, B.Torso * .3f, -.2f)).Add("Spine", "Target", V(0, B.Torso * .2f, 0));
        foreach (var x in Sides)
        {
            var side = SideOf(x);
            // Differences of neighbouring arm points give the offsets, so the Hand bone lands on
            // Palm. The Foot's offset takes Waist off again and ends at height .08 for every
            // build.
            bones.Add("Spine", "Arm" + side, Shoulder(x) - bones["Spine"]).Add("Arm" + side, "Fore" + side, Elbow(x) - Shoulder(x))
                .Add("Fore" + side, "Hand" + side, Palm(x) - Elbow(x)).Add("Hand" + side, x < 0 ? "Grip2" : "Grip")
                .Add("Hips", "Leg" + side, V(x * B.Belly * .46f, -.02f, 0)).Add("Leg" + side, "Foot" + side, V(0, .1f - Waist, .02f));
        }
        return bones;
    }
}
