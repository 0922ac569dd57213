/*
 * Adds attic costumes to a figure, and builds the small tools and wind-up toys that go with them.
 * Clothes take a Figure and name bones on its model; tools take only a Model and are built around
 * their own origin, which lies in the handle or case. The toys take a place and a size as well,
 * and OnTheLid turns such a toy into something worn on top of MusicBox. BoxMiddle keeps box and
 * toy together, Frill makes the ruffles of skirt and cape, and Key gives each toy its winder.
 */
using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools from the costume attic.</summary>
internal static class AtticTrunks
{
    /// <summary>
    /// Around12 is even, so two colours that take turns also differ where the circle closes.
    /// </summary>
    const int Glow = 0xFFC85A, Around12 = 12;

    /// <summary>As wide as a door, with ribs, and a lamp under it.</summary>
    public static void GreatBustle(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.Waist + .54f, -.70f), half = V(.98f, .74f, .62f);
        // The lower ball is smaller and cuts the underside hollow: its top is at -.62 + .84 * .74,
        // almost exactly the height of middle, so the upper half stays solid.
        f.M.At("Hips").Felt(c.Large).Ball(middle, half).Ball(middle - V(0, .62f, 0), half * V(.90f, .84f, .86f), .04f).Cut();
        foreach (var (low, wide) in (ReadOnlySpan<(float, float)>)[(.02f, .96f), (-.26f, .90f)])
            f.M.Metal(Dye.Brass).Ball(middle + V(0, low, 0), half * V(wide * 1.03f, .045f, 1.03f), .01f);
        var frill = f.M.Yarn(Dye.Cream);
        // Around.Waist gives a circle of radius 1, and the product with half stretches it to the
        // oval of the bustle: .96 to the sides and .61 to front and back. Every second ball hangs
        // .05 lower.
        for (var i = 0; i < 16; i++)
            frill.Ball(middle + V(0, -.30f - i % 2 * .05f, 0) + V(half.X, 0, half.Z) * .98f * Around.Waist(i / 16f, 1, 0), V(.15f, .12f, .15f), .01f);
        // The bow holds it.
        foreach (var x in Figure.Sides)
            f.M.Felt(c.Accent).Ball(middle + V(x * .36f, .78f, .10f), V(.34f, .20f, .13f), .02f, Turned(0, 0, x * 24))
                .Cone(middle + V(x * .06f, .72f, .30f), middle + V(x * .26f, .34f, .54f), .07f, .12f);
        f.M.Felt(Dye.Deep(c.Accent)).Ball(middle + V(0, .78f, .14f), V(.12f, .13f, .12f));
        // This place is measured from the figure's origin and not from middle, so the lamp stays
        // near the ground on toys of any height.
        var lamp = V(-.50f, .34f, -.62f);
        f.M.Felt(Glow).Ball(lamp, V(.26f, .24f, .26f)).Lit(1.3f);
        f.M.Metal(Dye.Deep(Dye.Brass)).Skirt(lamp + V(0, .26f, 0), .05f, .24f, .10f, .02f).Skirt(lamp - V(0, .23f, 0), .04f, .18f, .22f, .02f);
    }

    /// <summary>Old boots have many.</summary>
    public static void ButtonHook(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.30f, 0), V(0, .12f, 0), .075f, .06f);
        // The last points bend over and come back down to .78, which makes the hook.
        m.Metal(Dye.Brass).Ring(V(0, .14f, 0), .065f, .03f)
            .Strand(.045f, .03f, V(0, .16f, 0), V(0, .76f, 0), V(.04f, .98f, 0), V(.20f, 1.02f, 0), V(.24f, .86f, 0), V(.16f, .78f, 0));
    }

    /// <summary>The hat that stays on in all outfits.</summary>
    public static void Leotard(Figure f, Dye c)
    {
        Clothes.Tights(f, c);
        f.Collar(c.Accent, 1.05f, .05f);
    }

    /// <summary>Down to the ankles, in patches.</summary>
    public static void ClownGown(Figure f, Dye c)
    {
        var hem = f.B.Belly + .28f;
        // Spans .16 to 1.28 of the waist's height, so it begins above the feet and ends above the
        // belt.
        f.M.At("Hips").Felt(c.Accent).Skirt(V(0, f.Waist * .72f, 0), f.Waist * .56f, hem, f.B.Belly + .05f, .05f);
        Solid[] patches = [f.M.Felt(Dye.Cream), f.M.Felt(c.Answer)];
        // At .34 of the waist's height the gown has narrowed by about .04 from its hem, so hem -
        // .03 puts the patches on the cloth. Without the cast to float all would land in front.
        for (var i = 0; i < Around12; i++)
            patches[i % 2].Ball(Around.Waist(i / (float)Around12, hem - .03f, f.Waist * .34f), V(.10f, .12f, .10f), .01f);
    }

    /// <summary>Wide, with two rows of frills.</summary>
    public static void HoopSkirt(Figure f, Dye c)
    {
        var pale = Dye.Pale(c.Large, .35f);
        f.M.At("Hips").Felt(pale).Skirt(V(0, f.Waist + .18f, 0), .26f, .94f, f.B.Belly + .08f, .06f);
        // Both rows leave the bone to Frill's default, the Hips, where the skirt is too.
        Frill(f, Dye.Cream, .96f, f.Waist - .06f, 18, .11f);
        Frill(f, pale, .72f, f.Waist + .10f, 16, .10f);
    }

    /// <summary>Over the shoulders, in three rows, and the collar is another two.</summary>
    public static void RuffledCape(Figure f, Dye c)
    {
        f.M.At("Spine").Felt(c.Large).Skirt(V(0, f.Neck - .16f, -.02f), .22f, .66f, f.B.Chest + .06f, .06f);
        // Spine must be given each time, or Frill would put the row on the Hips, away from the
        // cape it trims. The first row sits near the cape's lower edge, which is at f.Neck - .38.
        Frill(f, c.Large, .70f, f.Neck - .34f, 16, .13f, "Spine");
        Frill(f, Dye.Deep(c.Large), .56f, f.Neck - .18f, 14, .12f, "Spine");
        Frill(f, Dye.Cream, .62f, f.Neck + .03f, 18, .12f, "Spine");
        Frill(f, c.Large, .44f, f.Neck + .02f, 12, .11f, "Spine");
    }

    public static void TailorsDummy(Figure f, Dye c)
    {
        f.Head(c.Skin);
        // Pole and foot take the place of legs: the pole ends at .16, just above the foot's upper
        // face at .15.
        f.M.At("Hips").Wood(Dye.Oak).Cone(V(0, f.Waist, 0), V(0, .16f, 0), .085f, .07f).Ball(V(0, f.Waist * .55f, 0), V(.12f, .07f, .12f), .03f);
        f.M.Wood(Dye.Deep(Dye.Oak)).Skirt(V(0, .08f, 0), .07f, .36f, .20f, .03f);
        f.Torso(c.Large, .26f, .14f);
        f.Cloth(f.M.Felt(Dye.Cream).Ring(V(0, f.Waist - .14f, 0), f.B.Belly + .21f, .05f)).Ring(V(0, f.Waist + .12f, 0), f.B.Belly + .04f, .04f);
        f.Arms(Dye.Cream, c.Skin, c.Large);
        f.M.At("Spine").Felt(c.Answer).Skirt(V(0, f.Neck - .10f, -.02f), .12f, f.B.Chest + .16f, f.B.Chest * .7f, .05f);
        // Half of it is still pinned.
        foreach (var (turn, y) in (ReadOnlySpan<(float, float)>)[(.06f, -.02f), (.14f, .06f), (.93f, .02f), (.86f, -.06f)])
            f.M.At("Hips").Metal(c.Accent).Ball(V(0, f.Waist + y, 0) + Around.Waist(turn, f.B.Belly + .19f - y, 0), .045f);
        // A knob instead of hair.
        f.M.At("Head").Wood(Dye.Oak).Skirt(f.H(0, .92f, 0), .06f, f.B.Head.X * .56f, f.B.Head.X * .40f, .03f);
        // The knob is on the HairTip bone and not on the Head like its base, so it moves with
        // whatever moves that bone.
        f.M.At("HairTip").Wood(Dye.Deep(Dye.Oak)).Cone(f.H(0, .98f, 0), f.H(0, 1.24f, 0), .08f, .06f).Ball(f.H(0, 1.38f, 0), V(.16f, .17f, .16f));
        f.M.At("Head").Yarn(Dye.Pale(c.Answer)).Ring(f.H(0, -.94f, 0), .17f, .05f);
    }

    public static void TapeMeasure(Model m, Dye c)
    {
        // Turned by 90 degrees about x, the flat case stands up and shows its round face to the
        // front.
        m.Metal(Dye.Brass).Skirt(V(0, .12f, 0), .09f, .25f, .25f, .03f, Turned(90, 0, 0));
        m.Felt(c.Accent).Skirt(V(0, .12f, .08f), .03f, .17f, .17f, .02f, Turned(90, 0, 0));
        // The tape starts inside the case, whose radius is .25, so it seems to come out of it.
        m.Felt(Dye.Cream).Strand(.055f, .05f, V(.22f, .14f, 0), V(.36f, .46f, 0), V(.18f, .74f, 0), V(.40f, .98f, 0));
        m.Metal(Dye.Brass).Ball(V(.41f, 1.02f, 0), V(.08f, .06f, .05f));
    }

    public static void FeatherDuster(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .46f, 0), .045f, .04f);
        m.Metal(Dye.Brass).Ring(V(0, .46f, 0), .07f, .035f);
        Solid[] plumes = [m.Yarn(c.Large), m.Yarn(c.Accent)];
        // Colours repeat after two plumes and lengths after three, .78, .90 and 1.02, so the same
        // pair returns only after six.
        for (var i = 0; i < 10; i++)
            plumes[i % 2].Cone(V(0, .50f, 0), V(0, .78f + i % 3 * .12f, 0) + Around.Waist(i / 10f, .26f, 0), .07f, .12f, .03f);
    }

    public static void MusicBox(Figure f, Dye c)
    {
        // The middle comes from BoxMiddle, which OnTheLid uses as well; move the box there and the
        // toy on it comes along.
        var (middle, half) = (BoxMiddle(f), V(.62f, .50f, .36f));
        f.M.At("Cape").Wood(c.Large).Box(middle, half, .06f);
        f.M.Wood(Dye.Deep(c.Large)).Box(middle + V(0, half.Y + .04f, 0), V(.70f, .06f, .42f), .03f)
            .Box(middle - V(0, half.Y + .03f, 0), V(.70f, .06f, .42f), .03f);
        // The little stage spans .58 to .64 above the middle of the box. OnTheLid counts on this
        // height.
        f.M.Metal(Dye.Brass).Skirt(middle + V(0, half.Y + .11f, 0), .03f, .26f, .24f, .01f);
        foreach (var x in Figure.Sides)
        {
            f.M.Felt(Dye.Cream).Box(middle + V(x * .36f, .06f, half.Z), V(.24f, .34f, .02f), .03f);
            f.M.Metal(Dye.Brass).Ball(middle + V(x * .62f, half.Y - .08f, half.Z), .07f).Ball(middle + V(x * .62f, .08f - half.Y, half.Z), .07f);
            // The straps run from the chest to the front of the box, crossing the space between
            // the two.
            f.M.Yarn(c.Accent).Cone(V(x * f.B.Chest * .8f, f.Neck - .02f, .06f), middle + V(x * .20f, .10f, half.Z), .045f, .045f);
        }
        // A comb and its drum, as far as one can see in.
        f.M.Metal(Dye.Tin).Cone(middle + V(-.52f, .02f, half.Z + .02f), middle + V(.52f, .02f, half.Z + .02f), .10f, .10f);
        // With a crank on one side, and on the other the key for when she is tired.
        f.M.Metal(Dye.Brass).Cone(middle - V(half.X, 0, 0), middle - V(half.X + .30f, 0, 0), .06f, .06f);
        // Here the two sides are up and down: they give the two loops of the key, .21 from the
        // shaft's axis with a radius of .20, so they nearly touch in the middle.
        foreach (var y in Figure.Sides)
            f.M.Metal(Dye.Brass).Ring(middle + V(-half.X - .36f, y * .21f, 0), .20f, .07f, Turned(90, 0, 0));
        // The crank's arm and handle are both placed from hub, so the whole crank moves with this
        // one point.
        var hub = middle + V(half.X + .04f, -.06f, 0);
        f.M.Metal(Dye.Brass).Cone(hub, hub + V(.16f, 0, 0), .055f, .055f)
            .Strand(.055f, .05f, hub + V(.16f, 0, 0), hub + V(.20f, -.18f, .10f), hub + V(.20f, -.36f, .20f));
        f.M.Wood(c.Accent).Cone(hub + V(.18f, -.38f, .20f), hub + V(.44f, -.38f, .20f), .075f, .085f);
    }

    /// <summary>A key for wind-up toys.</summary>
    public static void WindingKey(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Cone(V(0, -.28f, 0), V(0, .56f, 0), .05f, .05f);
        foreach (var x in Figure.Sides)
            m.Metal(Dye.Brass).Ring(V(x * .19f, .78f, 0), .17f, .06f, Turned(90, 0, 0));
        m.Felt(c.Accent).Ball(V(0, .64f, 0), V(.10f, .10f, .08f));
    }

    /// <summary>
    /// Sets the Cape bone, as the box does, since the toys name none themselves. At .36 of full
    /// size the Dancer's foot, 1 below her middle, comes to .94 - .36 = .58, the underside of the
    /// stage, so she stands in it and does not float. The dye is ignored, because the toys bring
    /// their own colours.
    /// </summary>
    public static Worn OnTheLid(Action<Model, Vector3, float> figure) => (f, _) => figure(f.M.At("Cape"), BoxMiddle(f) + V(0, .94f, 0), .36f);

    /// <summary>On one leg, arms up.</summary>
    public static void Dancer(Model m, Vector3 at, float size)
    {
        // at is near the hips and not at the feet; offsets and main radii are multiplied by size,
        // so the toy keeps its shape at any scale.
        m.Metal(0xF6C8D8).Skirt(at + V(0, -.02f, 0) * size, .12f * size, .78f * size, .20f * size, .02f)
            .Skirt(at + V(0, .22f, 0) * size, .22f * size, .24f * size, .17f * size, .02f);
        m.Metal(Dye.Tin).Cone(at + V(0, -.08f, 0) * size, at + V(0, -1, 0) * size, .08f * size, .05f * size)
            .Cone(at + V(0, -.10f, 0) * size, at + V(0, -.46f, -.62f) * size, .08f * size, .05f * size)
            .Ball(at + V(0, .62f, 0) * size, .23f * size);
        foreach (var x in Figure.Sides)
            m.Metal(Dye.Tin)
                .Strand(.06f * size, .05f * size, at + V(x * .18f, .36f, 0) * size, at + V(x * .46f, .66f, 0) * size,
                    at + V(x * .12f, 1.02f, 0) * size);
        Key(m, at, size);
    }

    public static void Drummer(Model m, Vector3 at, float size)
    {
        m.Metal(0xD8583E).Skirt(at + V(0, -.16f, -.06f) * size, .42f * size, .40f * size, .30f * size, .06f * size);
        m.Metal(Dye.Tin).Ball(at + V(0, .50f, -.04f) * size, .26f * size);
        m.Metal(0x3E5A9A).Skirt(at + V(0, .84f, -.04f) * size, .20f * size, .24f * size, .28f * size, .02f);
        // The drum is narrow below and wide above, and ends at .06, so the skin on the next line,
        // from .05 to .09, closes it.
        m.Metal(Dye.Brass).Skirt(at + V(0, -.18f, .50f) * size, .24f * size, .42f * size, .42f * size, .03f * size);
        m.Felt(Dye.Cream).Skirt(at + V(0, .07f, .50f) * size, .02f * size, .38f * size, .38f * size, .01f);
        foreach (var x in Figure.Sides)
        {
            m.Metal(Dye.Tin).Cone(at + V(x * .38f, .10f, 0) * size, at + V(x * .26f, .44f, .46f) * size, .07f * size, .05f * size)
                .Ball(at + V(x * .26f, .46f, .50f) * size, .09f * size);
            m.Metal(Dye.Ink).Cone(at + V(x * .18f, -.50f, 0) * size, at + V(x * .18f, -.92f, 0) * size, .11f * size, .12f * size);
        }
        Key(m, at, size);
    }

    public static void Mouse(Model m, Vector3 at, float size)
    {
        m.Metal(0x9AB0C8).Ball(at + V(0, -.52f, -.12f) * size, V(.40f, .40f, .66f) * size)
            .Cone(at + V(0, -.56f, .30f) * size, at + V(0, -.66f, .88f) * size, .32f * size, .08f * size, .06f * size);
        m.Felt(0xE8607E).Ball(at + V(0, -.66f, .92f) * size, .09f * size);
        foreach (var x in Figure.Sides)
        {
            m.Metal(0xC8D6E4).Ball(at + V(x * .32f, -.16f, .20f) * size, V(.24f, .26f, .07f) * size);
            // The wheels are flat discs turned by 90 degrees about z, so that their axle runs from
            // side to side.
            m.Metal(Dye.Ink).Ball(at + V(x * .17f, -.46f, .58f) * size, .07f * size)
                .Skirt(at + V(x * .34f, -.84f, -.10f) * size, .05f * size, .17f * size, .17f * size, .01f, Turned(0, 0, 90));
        }
        m.Yarn(0xE8607E)
            .Strand(.05f * size, .03f * size, at + V(0, -.60f, -.74f) * size, at + V(0, -.50f, -1.06f) * size, at + V(0, -.20f, -1.16f) * size);
        // Key sets its shaft .10 above the place it gets. The mouse's back is low, at about -.12,
        // so the place is lowered by .20 and the shaft comes to -.10.
        Key(m, at - V(0, .20f, 0) * size, size);
    }

    /// <summary>All of them have one in the back.</summary>
    static void Key(Model m, Vector3 at, float size)
    {
        // Starts behind the toy's middle and goes backward, so at has to be the middle of a body
        // that faces forward. Toys of another build pass a shifted place, as Mouse does.
        var back = at + V(0, .10f, -.36f) * size;
        m.Metal(Dye.Brass).Cone(back, back - V(0, 0, .24f) * size, .05f * size, .05f * size);
        foreach (var y in Figure.Sides)
            m.Metal(Dye.Brass).Ring(back + V(0, y * .13f, -.32f) * size, .12f * size, .045f * size, Turned(0, 0, 90));
    }

    /// <summary>
    /// Behind the shoulders and measured from the neck, so that the box rises with taller figures.
    /// </summary>
    static Vector3 BoxMiddle(Figure f) => V(0, f.Neck + .62f, -.66f);

    /// <summary>
    /// Lays count balls in a circle and drops every second one by .4 of size: .044 for a size of
    /// .11. An even count keeps the wave unbroken where the circle closes, and a count of 0 adds no
    /// balls.
    /// </summary>
    static void Frill(Figure f, int color, float radius, float y, int count, float size, string bone = "Hips")
    {
        var frill = f.M.At(bone).Yarn(color);
        for (var i = 0; i < count; i++)
            frill.Ball(Around.Waist(i / (float)count, radius, y - i % 2 * size * .4f), V(size, size * .8f, size), .01f);
    }
}
