/*
 * Builds the parcels of the bell loft, the bell, star and rope models, and small helpers that put
 * shapes, lit pictures and particles on scene nodes. Add makes the whole tree of nodes below a
 * card and stores the nodes that move or light up in the card's Parcel component. The models are
 * kept in Lazy fields, many of them white, and are dyed when they are put on a node. Worth picks
 * the cord colour, the hem, the amount of scraps and whether there are beams.
 */
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>White pictures that effects in the loft give their colours.</summary>
internal sealed record LoftLights(Texture Halo, Texture Ring, Texture Rays, Texture Scraps);

/// <summary>What hangs in the bell loft and falls out of its bells: cloth parcels whose cord tells what they are worth.</summary>
internal static class Parcels
{
    const int Rope = 0xD2B58A, Copper = 0xE07A48, Silver = 0xC4D6EE, Gold = 0xFFC93E;

    /// <summary>Where the cloth is gathered.</summary>
    const float NeckHeight = .36f;

    /// <summary>Half the side of the middle of the cloth, and how far its corners reach beyond it.</summary>
    const float Middle = .54f, Flap = .52f;

    /// <summary>
    /// Indexed by worth, 0 to 3, so the order is a ranking. Add and Cord fail on a worth outside
    /// it, and the last index is also the one that earns beams.
    /// </summary>
    static readonly int[] cords = [Rope, Copper, Silver, Gold];

    /// <summary>Outside, and lining.</summary>
    static readonly (int Cloth, int Lining)[] cloths =
        [(0xE8607E, 0xFFD9C8), (0x3FA7A0, 0xE6F4D8), (0xF0A040, 0xFFF0C4), (0x7A6AD0, 0xE4DCFF), (0x5BA0E0, 0xE2F2FF)];

    static readonly Lazy<ModelMesh> sack = Shape(800, m =>
    {
        var cloth = m.Felt(0xFFFFFF).Ball(V(0, -.24f, 0), V(.62f, .56f, .60f)).Cone(V(0, 0, 0), V(0, NeckHeight, 0), .34f, .13f, .16f);
        for (var i = 0; i < 8; i++)
        {
            float x = Sin(i * PI / 4), z = Cos(i * PI / 4);
            cloth.Cone(V(x * .11f, NeckHeight, z * .11f), V(x * .46f, .04f, z * .44f), .055f, .05f, .07f);
        }
    });

    /// <summary>All around, so that the turning is seen.</summary>
    static readonly Lazy<ModelMesh> dots = Shape(700, m =>
    {
        foreach (var (y, shift) in (ReadOnlySpan<(float, float)>)[(-.10f, .5f), (-.46f, 0)])
            for (var i = 0; i < 6; i++)
            {
                // r is the sack's width at height y as a part of its widest: the ball's middle is
                // at -.24, and .3136 is its half height, .56, squared. For y = -.46 that is the
                // root of 1 - .0484 / .3136, about .92.
                float a = (i + shift) * PI / 3, r = Sqrt(1 - (y + .24f) * (y + .24f) / .3136f);
                // The factors are .045 less than the sack's half widths of .62 and .60, so of a
                // dot's .105 a flat cap of about .06 shows.
                m.Felt(0xFFFFFF).Ball(V(Sin(a) * r * .575f, y, -Cos(a) * r * .555f), V(.105f, .105f, .105f));
            }
    });

    /// <summary>The cloth opens again above the cord.</summary>
    static readonly Lazy<ModelMesh> ruffle = Shape(560, m =>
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
    /// Follows the two free sides of the flap. The flap is a square of half side .385, turned by 45
    /// degrees and cut at y = 0, so its tip is at about .54 and its base on the hinge.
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
        m.Metal(brass).Ring(V(0, .88f, 0), .15f, .055f, Turned(90, 0, 0));
        m.Metal(0x9A5A2A).Ball(V(0, -.66f, 0), .17f);
    });

    static readonly Lazy<ModelMesh> star = Shape(700, m =>
    {
        var star = m.Metal(0xFFCB3A).Ball(V(0, 0, 0), V(.26f, .26f, .15f));
        for (var i = 0; i < 5; i++)
            star.Cone(V(0, 0, 0), V(Sin(i * PI * .4f), Cos(i * PI * .4f), 0) * .46f, .17f, .055f, .10f);
    });

    /// <summary>One unit long, hanging down.</summary>
    static readonly Lazy<ModelMesh> rope = Shape(120, m => m.Yarn(Rope).Cone(V(0, 0, 0), V(0, -1, 0), .045f, .045f));

    /// <summary>The thick woolly part of a bell rope that hands hold.</summary>
    static readonly Lazy<ModelMesh> grip = Shape(900, m =>
    {
        for (var i = 0; i < 7; i++)
            m.Yarn(i % 2 == 0 ? 0xE8485A : 0xFFF3DC).Skirt(V(0, -.12f - i * .21f, 0), .125f, .17f, .17f, .05f);
        m.Yarn(Rope).Cone(V(0, -1.5f, 0), V(0, -1.72f, 0), .05f, .05f).Cone(V(0, -1.72f, 0), V(0, -2.0f, 0), .08f, .15f, .03f);
    });

    public static ModelMesh Bell => bell.Value;

    public static ModelMesh Star => star.Value;

    public static ModelMesh RopePiece => rope.Value;

    public static ModelMesh Grip => grip.Value;

    /// <summary>Adds a parcel to the node of a card; the thing in it hangs below the node that is given back.</summary>
    public static Parcel Add(SceneObject card, int number, int worth, LoftLights lights)
    {
        // Cloths repeat after five: number 7 takes the one at index 2. A negative number would
        // give a negative index and fail.
        var (cloth, lining) = cloths[number % cloths.Length];
        var parcel = card.With<Parcel>();
        parcel.worth = worth;
        var holder = card.Child("Holder");
        parcel.holder = holder.Transform;
        parcel.glow = holder.Light("Glow", lights.Halo, .5f).Transform;
        parcel.flash = holder.Light("Flash", lights.Ring, -.9f).Transform;
        // Only the highest worth gets beams. For the others parcel.beams is not set here, so its
        // readers have to allow for that.
        if (worth == cords.Length - 1)
            parcel.beams = holder.Light("Beams", lights.Rays, .6f).Transform;
        parcel.scraps = holder.Scraps(lights.Scraps, p =>
        {
            (p.Duration, p.Shape, p.Radius, p.StartSpeed) = (.5f, EmitShape.Sphere, .3f, MinMax.Between(2.5f, 5 + worth));
            (p.StartLifetime, p.GravityModifier, p.Drag) = (MinMax.Between(.6f, 1.1f), .9f, .8f);
            // More scraps for more worth: the bounds are 4 and 5 at worth 0, and 22 and 29 at
            // worth 3, well below the maximum of 160 set in Scraps.
            p.Bursts = [new() { Min = 4 + 6 * worth, Max = 5 + 8 * worth }];
            (p.StartColor, p.StartColor2) = (Kit.Rgb(cords[worth]), Kit.Rgb(cloth));
        });

        // The sack and the opened cloth hang on this one node, so a single turn takes the one away
        // and brings the other to the front.
        var turning = holder.Child("Turning");
        parcel.turning = turning.Transform;
        var body = turning.Child("Sack");
        parcel.sack = body.Transform;
        body.Shape("Cloth", sack.Value, cloth);
        body.Shape("Dots", dots.Value, lining);
        var neck = body.Child("Neck").At(0, NeckHeight + .04f);
        parcel.neck = neck.Transform;
        parcel.ruffle = neck.Shape("Ruffle", ruffle.Value, cloth).Transform;
        // All four cords are made, whatever the worth, and stand in the order of worth, so that
        // one can be picked by index.
        parcel.cords = [.. Enumerable.Range(0, cords.Length).Select(i => neck.Shape("Cord", Cord(i), 0xFFFFFF))];

        // Behind the sack's back, so that it faces the player after half a turn.
        var open = turning.Child("Open").Turned(0, 180, 0);
        parcel.cloth = open.Transform;
        var inside = Between(cloth, lining);
        open.Shape("Middle", middle.Value, inside);
        parcel.flaps = [.. Enumerable.Range(0, 4).Select(i =>
        {
            // Three nodes with one task each: the turn to a side, the distance to the edge, and
            // the fold. Turning the hinge therefore folds a flap about the cloth's edge, whichever
            // side it is on. The .02 lets flap and middle overlap.
            var hinge = open.Child("Side").Turned(0, 0, i * 90).Child("Edge").At(0, Middle - .02f).Child("Hinge");
            hinge.Shape("Cloth", flap.Value, inside);
            hinge.Shape("Hem", hem.Value, cords[worth]);
            return hinge.Transform;
        })];
        // Beside the turning node, not in it, so the thing keeps still while the sack turns. At
        // -.7 it is in front of the sack, which reaches .60.
        parcel.thing = holder.Child("Thing").At(0, 0, -.7f).Transform;
        return parcel;
    }

    /// <summary>A cord around the neck, and what hangs on it, in front and behind: nothing, a disc, a star, a bell.</summary>
    static ModelMesh Cord(int worth) => Shape(900, m =>
    {
        var color = cords[worth];
        (worth == 0 ? m.Yarn(color) : m.Metal(color)).Ring(V(0, -.02f, 0), .155f, .07f);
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
    /// Mean of two colours, channel by channel. Clearing each channel's lowest bit first keeps the
    /// halving from pushing a bit into the channel below: 0xE8607E and 0xFFD9C8 give 0xF39CA3.
    /// </summary>
    static int Between(int a, int b) => ((a & 0xFEFEFE) + (b & 0xFEFEFE)) / 2;

    /// <summary>
    /// The model is dyed and turned into a mesh for this part alone, so one white model serves
    /// parcels of different colours.
    /// </summary>
    public static SceneObject Shape(this SceneObject o, string name, ModelMesh model, int color) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = model.Dyed(Kit.Rgb(color)).ToMesh(name));
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });

    /// <summary>A square of light that looks at the player.</summary>
    public static SceneObject Light(this SceneObject o, string name, Texture picture, float z) => o.Sheet(name, picture, "Effect/Add").At(0, 0, z);

    /// <summary>Bits of felt that fly about when the system is started.</summary>
    public static ParticleSystem Scraps(this SceneObject o, Texture picture, Action<ParticleSystem> set)
    {
        // The caller's settings come last and may replace those before them. With a rate of 0
        // nothing flows steadily; the scraps come from the bursts that the caller sets.
        var scraps = o.Child("Scraps").At(0, 0, -.8f).With<ParticleSystem>(p =>
        {
            (p.PlayAtStart, p.Loop, p.Rate, p.InWorld, p.Maximum) = (false, false, 0, true, 160);
            (p.StartSize, p.StartRotation, p.Spin) = (MinMax.Between(.14f, .30f), MinMax.Between(0, 360), MinMax.Between(-320, 320));
            set(p);
        });
        scraps.Object.Get<ParticleRenderer>()!.SharedMaterials = [new(Shader.Find("Effect/Blend")!) { MainTexture = picture }];
        return scraps;
    }

    /// <summary>An upright square of one unit with a picture on it.</summary>
    public static SceneObject Sheet(this SceneObject o, string name, Texture picture, string shader) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = square.Value);
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find(shader)!) { MainTexture = picture }]);
    });

    /// <summary>
    /// Seen from -z the corners run clockwise, in keeping with the normals, which point to the
    /// player. Another order would turn the face of the picture away.
    /// </summary>
    static readonly Lazy<Mesh> square = new(() => new()
    {
        Name = "square",
        Vertices = [new(-.5f, -.5f, 0), new(-.5f, .5f, 0), new(.5f, .5f, 0), new(.5f, -.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Colors = [Color.White, Color.White, Color.White, Color.White],
        Triangles = [0, 1, 2, 0, 2, 3],
    });

    /// <summary>
    /// Puts the recipe off until Value is first read and then keeps the result. Each recipe gets a
    /// Model of its own, so shapes do not mix.
    /// </summary>
    static Lazy<ModelMesh> Shape(int triangles, Action<Model> recipe) => new(() =>
    {
        var model = new Model(null, triangles);
        recipe(model);
        return model.Build();
    });
}
