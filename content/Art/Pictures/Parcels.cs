/*
 * Builds the meshes of a bell loft and puts cloth parcels together from them. Most meshes are
 * static lazy values made by `Shape`, which runs a recipe on a new model at the first use and
 * keeps the result. `Shapes` hands them out by name for packing, while `Add` builds the node tree
 * of one parcel and stores its transforms, renderers and materials in the `Parcel` component. The
 * closed sack and the opened cloth both lie in that tree, under one turning node. Colours,
 * materials and cords are matched by index, so the order of `cords` and `cloths` matters.
 */
using Vantoria.Content.Art.Toys;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Models of the bell loft: cloth parcels that fall out of the bells, with a cord that shows their worth.</summary>
internal static class Parcels
{
    const int Rope = 0xD2B58A, Copper = 0xE07A48, Silver = 0xC4D6EE, Gold = 0xFFC93E;

    /// <summary>Height at which the cloth is gathered.</summary>
    const float NeckHeight = .36f;

    /// <summary>Half the side of the middle of the cloth, and how far its corners reach beyond it.</summary>
    const float Middle = .54f, Flap = .52f;

    /// <summary>
    /// The index is the worth: `Cord` takes colour and pendant by it, and `Add` makes hem dyes and
    /// cord nodes in the same order. A fifth colour would also need an entry in `Shapes` and, to
    /// differ from the bell, a case in `Cord`.
    /// </summary>
    static readonly int[] cords = [Rope, Copper, Silver, Gold];

    /// <summary>Outside, and lining.</summary>
    static readonly (int Cloth, int Lining)[] cloths =
        [(0xE8607E, 0xFFD9C8), (0x3FA7A0, 0xE6F4D8), (0xF0A040, 0xFFF0C4), (0x7A6AD0, 0xE4DCFF), (0x5BA0E0, 0xE2F2FF)];

    static readonly Lazy<ModelMesh> sack = Shape(560, m =>
    {
        var cloth = m.Felt(0xFFFFFF).Ball(V(0, -.24f, 0), V(.62f, .56f, .60f)).Cone(V(0, 0, 0), V(0, NeckHeight, 0), .34f, .13f, .16f);
        // Eight folds, 45 degrees apart, run from the neck down and outwards. They end .46 from
        // the axis at height .04, where the ball is about .54 wide to each side, so their lower
        // ends sink into it.
        for (var i = 0; i < 8; i++)
        {
            float x = Sin(i * PI / 4), z = Cos(i * PI / 4);
            cloth.Cone(V(x * .11f, NeckHeight, z * .11f), V(x * .46f, .04f, z * .44f), .055f, .05f, .07f);
        }
    });

    /// <summary>All around, so that the turning is seen.</summary>
    static readonly Lazy<ModelMesh> dots = Shape(340, m =>
    {
        foreach (var (y, shift) in (ReadOnlySpan<(float, float)>)[(-.10f, .5f), (-.46f, 0)])
            for (var i = 0; i < 6; i++)
            {
                // `r` is the share of the sack's full girth left at height `y`; .3136 is .56
                // squared, the ball's half height. At y = -.10 it is the root of 1 - .0196 /
                // .3136, about .97. The factors .575 and .555 are a little below the ball's .62
                // and .60, so the dots are partly sunk into the cloth. The upper row is shifted by
                // half a step, 30 degrees.
                float a = (i + shift) * PI / 3, r = Sqrt(1 - (y + .24f) * (y + .24f) / .3136f);
                m.Felt(0xFFFFFF).Ball(V(Sin(a) * r * .575f, y, -Cos(a) * r * .555f), V(.105f, .105f, .105f));
            }
    });

    /// <summary>The cloth opens again above the cord.</summary>
    static readonly Lazy<ModelMesh> ruffle = Shape(380, m =>
    {
        var cloth = m.Felt(0xFFFFFF).Cone(V(0, -.06f, 0), V(0, .08f, 0), .12f, .13f);
        for (var i = 0; i < 7; i++)
            cloth.Cone(V(0, .02f, 0), V(Sin(i * PI / 3.5f) * .27f, .30f, -Cos(i * PI / 3.5f) * .25f), .08f, .10f, .05f);
    });

    static readonly Lazy<ModelMesh> middle = Shape(160, m => m.Felt(0xFFFFFF).Box(V(0, 0, 0), V(Middle, Middle, .05f), .05f));

    /// <summary>Around its hinge; it points up.</summary>
    static readonly Lazy<ModelMesh> flap = Shape(160, m => m.Felt(0xFFFFFF).Box(V(0, 0, 0), V(.385f, .385f, .04f), .04f, turn: Turned(0, 0, 45))
        .Box(V(0, -.6f, 0), V(1, .6f, .3f), .01f, .01f).Cut());

    /// <summary>
    /// Runs from one end of the hinge line over the tip to the other, just in front of the flap.
    /// The flap is the upper half of a square turned by 45 degrees, whose sharp corner would lie
    /// .385 * √2, about .54, from the hinge; `Flap` is slightly less because the corners are
    /// rounded.
    /// </summary>
    static readonly Lazy<ModelMesh> hem = Shape(140, m => m.Metal(0xFFFFFF).Strand(.045f, .045f, V(-Flap, .02f, -.03f), V(0, Flap, -.03f),
        V(Flap, .02f, -.03f)));

    static readonly Lazy<ModelMesh> bell = Shape(2600, m =>
    {
        const int brass = 0xF6BE3E, dark = 0xC07A2A;
        m.Metal(brass).Skirt(V(0, .10f, 0), .50f, .60f, .40f, .06f).Ball(V(0, .56f, 0), V(.41f, .24f, .41f), .08f)
            .Skirt(V(0, -.42f, 0), .12f, .80f, .60f, .04f, blend: .10f);
        m.Metal(brass).Ring(V(0, -.53f, 0), .80f, .065f);
        m.Metal(dark).Ring(V(0, .40f, 0), .44f, .055f);
        m.Metal(dark).Ring(V(0, -.26f, 0), .60f, .055f);
        // The eye at the top is turned by 90 degrees to stand upright; the untilted rings lie flat
        // around the bell.
        m.Metal(brass).Ring(V(0, .88f, 0), .15f, .055f, Turned(90, 0, 0));
        m.Metal(0x9A5A2A).Ball(V(0, -.66f, 0), .17f);
    });

    /// <summary>A rope of one unit's length, hanging down.</summary>
    static readonly Lazy<ModelMesh> rope = Shape(120, m => m.Yarn(Rope).Cone(V(0, 0, 0), V(0, -1, 0), .045f, .045f));

    /// <summary>The thick woolly part of a bell rope that hands hold.</summary>
    static readonly Lazy<ModelMesh> grip = Shape(900, m =>
    {
        // Seven bands, .21 apart from -.12 to -1.38, begin and end in red because the even ones
        // are red. The cord and tassel go on below the last band.
        for (var i = 0; i < 7; i++)
            m.Yarn(i % 2 == 0 ? 0xE8485A : 0xFFF3DC).Skirt(V(0, -.12f - i * .21f, 0), .125f, .17f, .17f, .05f);
        m.Yarn(Rope).Cone(V(0, -1.5f, 0), V(0, -1.72f, 0), .05f, .05f).Cone(V(0, -1.72f, 0), V(0, -2.0f, 0), .08f, .15f, .03f);
    });

    public static ModelMesh Bell => bell.Value;

    /// <summary>
    /// Hangs from its origin to y = -1, so a user places the upper end and sets the length by the y
    /// scale alone.
    /// </summary>
    public static ModelMesh RopePiece => rope.Value;

    /// <summary>Models by the names under which they are shipped. White parts are tinted with the colour of the cloth.</summary>
    public static IReadOnlyDictionary<string, Func<ModelMesh>> Shapes { get; } = new Dictionary<string, Func<ModelMesh>>
    {
        ["loft_bell"] = () => bell.Value, ["loft_rope"] = () => rope.Value, ["loft_grip"] = () => grip.Value,
        ["loft_sack"] = () => sack.Value, ["loft_dots"] = () => dots.Value, ["loft_ruffle"] = () => ruffle.Value,
        ["loft_middle"] = () => middle.Value, ["loft_flap"] = () => flap.Value, ["loft_hem"] = () => hem.Value,
        ["loft_cord0"] = () => Cord(0), ["loft_cord1"] = () => Cord(1), ["loft_cord2"] = () => Cord(2), ["loft_cord3"] = () => Cord(3),
    };

    /// <summary>Adds a parcel to the node of a card; the thing in it hangs below the parcel's own node for that.</summary>
    public static Parcel Add(SceneObject card)
    {
        var parcel = card.With<Parcel>();
        // Three dyes are made for each cloth, and the same index in the three arrays belongs to
        // the same cloth. The insides take a colour halfway between cloth and lining.
        parcel.outsides = [.. cloths.Select((cloth, i) => Dye("outside" + i, cloth.Cloth))];
        parcel.linings = [.. cloths.Select((cloth, i) => Dye("lining" + i, cloth.Lining))];
        parcel.insides = [.. cloths.Select((cloth, i) => Dye("inside" + i, Between(cloth.Cloth, cloth.Lining)))];
        parcel.hems = [.. cords.Select((cord, i) => Dye("hem" + i, cord))];

        var holder = card.Child("Holder");
        parcel.holder = holder.Transform;
        parcel.glow = holder.Shine("halo", .5f).Transform;
        parcel.flash = holder.Shine("ring", -.9f).Transform;
        parcel.beams = holder.Shine("rays", .6f).Transform;
        parcel.scraps = holder.Scraps(p =>
        {
            p.Duration = .5f;
            p.Shape = EmitShape.Sphere;
            p.Radius = .3f;
            p.StartSpeed = MinMax.Between(2.5f, 6);
            (p.StartLifetime, p.GravityModifier, p.Drag) = (MinMax.Between(.6f, 1.1f), .9f, .8f);
            p.Bursts = [new() { Min = 10, Max = 14 }];
        });

        var turning = holder.Child("Turning");
        parcel.turning = turning.Transform;
        var body = turning.Child("Sack");
        parcel.sack = body.Transform;
        // The neck has its own node, a little above the gathering, so cord and ruffle can be moved
        // together without the sack.
        var neck = body.Child("Neck").At(0, NeckHeight + .04f);
        parcel.neck = neck.Transform;
        var ruffle = neck.Shape("ruffle");
        parcel.ruffle = ruffle.Transform;
        // The four cords are created in the same place, with the index of their worth; choosing
        // which one shows is left to the user of the parcel.
        parcel.cords = [.. cords.Select((_, i) => neck.Shape("cord" + i))];
        parcel.outsideParts = [Renderer(body.Shape("sack")), Renderer(ruffle)];
        parcel.liningParts = [Renderer(body.Shape("dots"))];

        var open = turning.Child("Open");
        parcel.cloth = open.Transform;
        // Three nested nodes keep the hinge's own rotation at zero: `Side` picks one of four
        // directions, `Edge` moves out to the border of the cloth, and `Hinge` is free to fold the
        // flap. The border is taken .02 inwards, at .52, so that flap and middle overlap and leave
        // no gap.
        SceneObject[] hinges = [.. Enumerable.Range(0, 4).Select(i =>
            open.Child("Side").Turned(0, 0, i * 90).Child("Edge").At(0, Middle - .02f).Child("Hinge"))];
        parcel.flaps = [.. hinges.Select(hinge => hinge.Transform)];
        parcel.insideParts = [Renderer(open.Shape("middle")), .. hinges.Select(hinge => Renderer(hinge.Shape("flap")))];
        parcel.hemParts = [.. hinges.Select(hinge => Renderer(hinge.Shape("hem")))];
        // A child of the holder and not of `Turning`, so the thing keeps still while the sack
        // turns.
        parcel.thing = holder.Child("Thing").At(0, 0, -.7f).Transform;
        return parcel;
    }

    /// <summary>A light with a material of its own, since its colour differs from that of the loft's lights.</summary>
    static SceneObject Shine(this SceneObject o, string name, float z)
    {
        var light = o.Light(name, z);
        Renderer(light).SharedMaterials[0].Name = "parcel_" + name;
        return light;
    }

    /// <summary>
    /// The part must carry a `MeshRenderer`; the `!` only silences the compiler.
    /// </summary>
    static Renderer Renderer(SceneObject part) => part.Get<MeshRenderer>()!;

    static Material Dye(string name, int color)
    {
        var felt = ToyParts.Felt();
        (felt.Name, felt.Color) = ("loft_" + name, Kit.Rgb(color));
        return felt;
    }

    /// <summary>A cord around the neck, with a pendant in front and behind: none, a disc, a star, or a bell.</summary>
    static ModelMesh Cord(int worth) => Shape(480, m =>
    {
        // The mesh is built anew on each call, since the lazy value is read at once and not kept.
        // Worth 0 is yarn with two loose ends, the others are metal.
        var color = cords[worth];
        (worth == 0 ? m.Yarn(color) : m.Metal(color)).Ring(V(0, -.02f, 0), .155f, .07f);
        // The pendant is made twice, with z mirrored by `side`, so that one is in view from the
        // front and from behind.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            if (worth == 0)
                m.Yarn(color).Cone(V(.03f, -.04f, side * .2f), V(.12f, -.26f, side * .34f), .035f, .045f)
                    .Cone(V(-.03f, -.04f, side * .2f), V(-.10f, -.22f, side * .34f), .035f, .045f);
            else if (worth == 1)
                m.Metal(color).Skirt(V(0, -.22f, side * .44f), .045f, .17f, .17f, .03f, Turned(-side * 72, 0, 0));
            else if (worth == 2)
                m.Metal(color).Star(V(0, -.22f, side * .47f), .17f);
            else
                m.Metal(color).Skirt(V(0, -.22f, side * .46f), .15f, .19f, .10f, .04f).Ball(V(0, -.09f, side * .46f), V(.105f, .08f, .105f), .04f)
                    .Ring(V(0, -.35f, side * .46f), .185f, .035f).Ball(V(0, -.40f, side * .46f), .06f);
    }).Value;

    /// <summary>
    /// Averages the three channels in one sum. Clearing the lowest bit of each channel first keeps
    /// the halving from pushing a bit into the channel below, at the cost of being at most 1 too
    /// dark: 0xE8607E and 0xFFD9C8 give 0xF39CA3.
    /// </summary>
    static int Between(int a, int b) => ((a & 0xFEFEFE) + (b & 0xFEFEFE)) / 2;

    /// <summary>Bits of felt that fly about when the system is started.</summary>
    static ParticleSystem Scraps(this SceneObject o, Action<ParticleSystem> set)
    {
        // The common settings come first and `set` runs last, so a caller can override them. With
        // a rate of 0, pieces come only from the bursts that `set` adds.
        var scraps = o.Child("Scraps").At(0, 0, -.8f).With<ParticleSystem>(p =>
        {
            p.PlayAtStart = false;
            p.Loop = false;
            p.Rate = 0;
            p.InWorld = true;
            p.Maximum = 160;
            (p.StartSize, p.StartRotation, p.Spin) = (MinMax.Between(.14f, .30f), MinMax.Between(0, 360), MinMax.Between(-320, 320));
            set(p);
        });
        scraps.Object.Get<ParticleRenderer>()!.SharedMaterials = [LoftShapes.Sheet("scrap", "Effect/Blend")];
        return scraps;
    }

    /// <summary>
    /// The recipe runs at the first read of `Value`, and later reads get the same mesh. If it
    /// throws, the lazy value keeps that exception and throws it again at the next read.
    /// </summary>
    static Lazy<ModelMesh> Shape(int triangles, Action<Model> recipe) => new(() =>
    {
        var model = new Model(null, triangles);
        recipe(model);
        return model.Build();
    });
}
