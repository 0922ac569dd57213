/*
 * Models what is worn or carried, one recipe of simple solids for each item number. Of looks into
 * worn last, after the honeys, the flower crowns and inTheBag, so a number that is missing here as
 * well throws there. An entry does nothing until its action is called with a Model; only then does
 * it read the shared sides, and thus the order in which the static fields are filled does not
 * matter. Bow, HandBell, Acorn and FlowerCrown hold shapes that take their colours from the
 * caller.
 */
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Things;

internal static partial class Thing
{
    static void FlowerCrown(Model m, int felt)
    {
        const int flowers = 7, petals = 5;
        m.Yarn(0x5A9A4A).Ring(V(0, 0, 0), .38f, .05f);
        for (var i = 0; i < flowers; i++)
        {
            // The first flower sits in front at (0, .39), the others follow in steps of a seventh
            // of a turn, just outside the ring of .38. The factors below push the layers outwards:
            // leaf 1.02, petals 1.08, centre 1.2.
            var (x, z) = (Sin(i * 2 * PI / flowers) * .39f, Cos(i * 2 * PI / flowers) * .39f);
            m.Felt(0x7FC05A).Ball(V(x * 1.02f, -.10f, z * 1.02f), V(.09f, .05f, .09f), .02f);
            // The petals circle in x and y only, so each flower faces forwards wherever it sits on
            // the ring.
            for (var j = 0; j < petals; j++)
                m.Felt(felt).Ball(V(x * 1.08f + Cos(j * 2 * PI / petals) * .07f, .06f + Sin(j * 2 * PI / petals) * .07f, z * 1.08f), V(.065f, .065f, .05f));
            // Cream would hardly show on white petals, so white flowers get a yellow centre.
            m.Felt(felt == 0xFFFFFF ? 0xFFC83A : Cream).Ball(V(x * 1.2f, .06f, z * 1.2f), V(.045f, .045f, .045f));
        }
    }

    /// <summary>
    /// Entries are set by index: a number written twice does not throw, the later one replaces the
    /// earlier. Their order has no meaning for the lookup.
    /// </summary>
    static readonly Dictionary<int, Action<Model>> worn = new()
    {
        // Of the bell-warden: in the hand, on the head, on the back, light, instruments
        [2010001] = m =>
        {
            m.Yarn(0xD8584A).Ball(V(0, .05f, 0), V(.27f, .34f, .24f)).Ball(V(.28f, -.02f, .02f), V(.11f, .20f, .11f), .06f, Turned(0, 0, -30));
            m.Yarn(Cream).Ring(V(0, -.30f, 0), .19f, .085f);
        },
        [2010002] = m =>
        {
            m.Metal(Brass).Skirt(V(0, 0, 0), .07f, .42f, .42f, .04f, Turned(90, 0, 0)).Ring(V(0, .50f, 0), .08f, .03f, Turned(90, 0, 0));
            m.Felt(Cream).Skirt(V(0, 0, .06f), .02f, .34f, .34f, .01f, Turned(90, 0, 0));
            // Both cones start at the same place and end at mirrored ones, so they read as one
            // needle in two colours. Their depth of .11 puts them before the cream disc at .06.
            m.Felt(Red).Cone(V(0, 0, .11f), V(.15f, .24f, .11f), .05f, .01f);
            m.Felt(0x4A6AA8).Cone(V(0, 0, .11f), V(-.15f, -.24f, .11f), .05f, .01f);
        },
        [2020001] = m => Bow(m, 0x7FC05A, 0x4E8A44),
        [2020002] = m =>
        {
            m.Felt(0xFFE08A).Skirt(V(0, -.12f, 0), .14f, .38f, .40f, .02f).Skirt(V(0, -.02f, 0), .3f, .35f, .37f, .01f).Cut();
            // .898 is about a seventh of a full turn (6.283 / 7). The spikes lean outwards, from
            // .385 at the foot to .42 at the tip.
            for (var i = 0; i < 7; i++)
                m.Felt(0xFFE08A).Cone(V(Sin(i * .898f) * .385f, 0, Cos(i * .898f) * .385f), V(Sin(i * .898f) * .42f, .30f,
                    Cos(i * .898f) * .42f), .10f, .03f);
            // The balls use the same angles and the tip's .42, so they sit on the spikes; a change
            // to one loop needs the other. Seven is odd, so the last and the first ball are
            // neighbours and both red.
            for (var i = 0; i < 7; i++)
                m.Felt(i % 2 == 0 ? Red : 0x4EA0C8).Ball(V(Sin(i * .898f) * .42f, .34f, Cos(i * .898f) * .42f), .055f);
        },
        [2030001] = m =>
        {
            m.Yarn(0xD8B45A).Skirt(V(0, -.12f, 0), .24f, .28f, .40f, .06f).Skirt(V(0, .02f, 0), .20f, .24f, .34f, .03f).Cut();
            m.Yarn(0xB8843A).Ring(V(0, .12f, 0), .39f, .045f).Ring(V(0, .12f, 0), .36f, .04f, Turned(90, 0, 0));
            m.Felt(Red).Ball(V(-.12f, .10f, .10f), .13f).Ball(V(.14f, .10f, 0), .12f);
        },
        [2030002] = m =>
        {
            // x is -1 and then 1. It mirrors the places, and the angles have to change their sign
            // with it, or both wings would lean the same way.
            foreach (var x in sides)
            {
                m.Felt(0x3DB8A8).Ball(V(x * .36f, .12f, 0), V(.36f, .20f, .03f), .02f, Turned(0, 0, x * 30))
                    .Ball(V(x * .26f, -.16f, 0), V(.24f, .14f, .03f), .04f, Turned(0, 0, -x * 20));
                m.Felt(Cream).Cone(V(x * .24f, .22f, .035f), V(x * .32f, -.04f, .035f), .035f, .03f)
                    .Cone(V(x * .46f, .34f, .035f), V(x * .52f, .10f, .035f), .035f, .03f);
                m.Wood(0xB8743E).Cone(V(0, 0, .02f), V(x * .64f, .42f, .02f), .025f, .02f);
            }
        },
        [2040001] = m =>
        {
            m.Yarn(0x5A8A4A).Ring(V(0, 0, 0), .40f, .035f, Turned(78, 0, 0));
            // Depth follows height: the top light lies at .08 + .03 = .11, the lowest two at about
            // -.04.
            for (var i = 0; i < 7; i++)
                m.Felt(0xFFF08A).Ball(V(Sin(i * .898f) * .40f, Cos(i * .898f) * .40f, Cos(i * .898f) * .08f + .03f), .085f).Lit(1.2f);
        },
        [2040002] = m =>
        {
            m.Felt(0xC8D8F0).Ball(V(-.14f, .26f, 0), V(.24f, .18f, .17f)).Ball(V(.14f, .30f, 0), V(.27f, .21f, .19f), .05f);
            // Each pair is the middle of a drop; the cone rises .17 from there and narrows to its
            // tip.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.24f, -.08f), (0, -.22f), (.24f, -.06f), (-.10f, -.46f), (.16f, -.44f)])
                m.Metal(0x5AB0F0).Ball(V(x, y, .04f), V(.06f, .075f, .06f)).Cone(V(x, y, .04f), V(x, y + .17f, .04f), .045f, .01f);
        },
        [2050001] = m =>
        {
            // The boxes lean apart at the top and come together below, where the red ring at -.30
            // holds them.
            foreach (var x in sides)
                m.Wood(x < 0 ? 0xC4804A : 0xE0A860).Box(V(x * .17f, .06f, 0), V(.09f, .40f, .15f), .05f, .02f, Turned(0, 0, -x * 13));
            m.Yarn(Red).Ring(V(0, -.30f, 0), .17f, .045f, Turned(90, 0, 0));
        },
        [2050002] = m => HandBell(m, 0xD8E0F0, 0x6A5AA8),

        // Accessories of the player
        [970001] = m =>
        {
            m.Wood(0xD99A5A).Box(V(0, -.04f, 0), V(.30f, .40f, .05f), .05f);
            m.Wood(0x8A5230).Cone(V(-.16f, -.10f, .06f), V(.16f, -.10f, .06f), .04f, .04f).Cone(V(0, -.08f, .06f), V(0, .18f, .06f), .025f, .025f)
                .Cone(V(.02f, .16f, .06f), V(.15f, -.04f, .06f), .02f, .02f);
            m.Yarn(Red).Ring(V(0, .42f, 0), .10f, .035f, Turned(90, 0, 0));
        },
        [970002] = m =>
        {
            m.Felt(0x4E9AD8).Skirt(V(0, 0, 0), .08f, .44f, .44f, .05f, Turned(90, 0, 0))
                .Skirt(V(0, 0, .08f), .05f, .33f, .33f, .02f, Turned(90, 0, 0)).Cut();
            m.Yarn(Cream).Cone(V(-.10f, -.10f, .07f), V(.10f, .10f, .07f), .035f, .035f)
                .Cone(V(-.10f, .10f, .07f), V(.10f, -.10f, .07f), .035f, .035f);
        },
        [970003] = m =>
        {
            Acorn(m, 0xB8743E, 0x7A5A34);
            m.Felt(Ink).Ball(V(.02f, -.04f, .28f), V(.07f, .05f, .04f));
            m.Yarn(0x5AA04A).Ring(V(.08f, .58f, 0), .09f, .03f, Turned(90, 0, 0));
        },
        [970004] = m =>
        {
            m.Felt(Red).Ball(V(0, 0, 0), V(.44f, .42f, .09f)).Ball(V(.26f, .26f, 0), V(.17f, .16f, .08f), .06f);
            m.Felt(0xFF9A8A).Ring(V(0, 0, .08f), .28f, .03f, Turned(90, 0, 0)).Ball(V(0, -.02f, .09f), V(.12f, .12f, .03f))
                .Cone(V(0, .08f, .09f), V(.05f, .18f, .09f), .02f, .02f);
        },
        [970005] = m =>
        {
            m.Metal(0x5AB8F0).Ball(V(0, 0, 0), .42f).Lit(.4f);
            // The places lie just outside the ball's radius of .42, or the strand would sink in:
            // the first is sqrt(.22² + .16² + .33²) = .43 from the middle.
            m.Felt(0xFFFFFF).Strand(.07f, .03f, V(-.22f, -.16f, .33f), V(0, .02f, .43f), V(.16f, .22f, .34f)).Lit(.8f);
        },
        [970006] = m =>
        {
            m.Felt(0xC8643E).Box(V(0, 0, 0), V(.50f, .25f, .27f), .04f);
            // A depth of .275 is just past the block's front at .27, so the strand shows on its
            // face.
            m.Felt(0xFFC04A).Strand(.03f, .015f, V(-.36f, .12f, .275f), V(-.12f, -.02f, .275f), V(.02f, .08f, .275f), V(.30f, -.14f, .275f))
                .Lit(1.2f);
        },
        [970007] = m =>
        {
            // The shaft starts at .14, about where the ring ends (.32 - .17 = .15); the blue ball
            // below covers this joint.
            m.Metal(0x8A8CA4).Ring(V(0, .32f, 0), .17f, .055f, Turned(90, 0, 0)).Cone(V(0, .14f, 0), V(0, -.50f, 0), .055f, .05f)
                .Box(V(.12f, -.44f, 0), V(.11f, .055f, .045f), .02f).Box(V(.10f, -.26f, 0), V(.09f, .05f, .045f), .02f);
            m.Felt(0x48A8C8).Ball(V(0, .14f, 0), .085f);
        },
        [970008] = m =>
        {
            m.Felt(0xFFD84A).Ball(V(-.12f, .16f, 0), V(.26f, .24f, .19f)).Ball(V(.10f, -.14f, 0), V(.26f, .27f, .19f), .09f)
                .Ball(V(.30f, .16f, .1f), V(.15f, .13f, .3f), .04f).Cut();
            m.Felt(0xE87A2A).Strand(.05f, .02f, V(-.14f, .24f, .19f), V(0, .04f, .22f), V(-.08f, .0f, .22f), V(.10f, -.24f, .20f)).Lit(1);
        },
        [970009] = m =>
        {
            m.Felt(0xF0B040).Box(V(0, .20f, 0), V(.46f, .14f, .06f), .05f);
            // Eight teeth run from -.39 to -.39 + 7 * .111 = .387, nearly even on both sides. They
            // start at .10, inside the bar, whose lower edge is at .06.
            for (var i = 0; i < 8; i++)
                m.Felt(0xE0983A).Cone(V(-.39f + i * .111f, .10f, 0), V(-.39f + i * .111f, -.34f, 0), .036f, .022f);
            foreach (var x in (ReadOnlySpan<float>)[-.22f, 0, .22f])
                m.Felt(0xFFE8A0).Ball(V(x, .21f, .05f), V(.075f, .065f, .03f));
        },
        [970011] = m =>
        {
            m.Felt(0xF0A048).Skirt(V(0, 0, 0), .08f, .44f, .44f, .05f, Turned(90, 0, 0))
                .Skirt(V(0, 0, .08f), .05f, .33f, .33f, .02f, Turned(90, 0, 0)).Cut();
            foreach (var x in sides)
                m.Felt(0x8A4A28).Ball(V(x * .10f, -.10f, .08f), V(.05f, .05f, .03f)).Ball(V(x * .10f, .10f, .08f), V(.05f, .05f, .03f));
        },
        [970010] = m =>
        {
            m.Yarn(Red).Ring(V(-.15f, .08f, 0), .19f, .065f, Turned(90, 20, 0)).Ring(V(.15f, .08f, .02f), .19f, .065f, Turned(90, -20, 0))
                .Cone(V(-.06f, -.08f, .03f), V(-.20f, -.46f, .03f), .06f, .075f)
                .Cone(V(.06f, -.08f, .03f), V(.20f, -.46f, .03f), .06f, .075f);
            m.Metal(Brass).Skirt(V(0, -.06f, .10f), .10f, .13f, .06f, .03f).Ball(V(0, -.18f, .10f), .04f);
        },
    };

    static void Bow(Model m, int color, int dark)
    {
        // The tails start at .08 from the middle, where the knot with its radius of .10 hides
        // their ends.
        foreach (var x in sides)
            m.Felt(color).Ball(V(x * .28f, .06f, 0), V(.27f, .17f, .10f), .02f, Turned(0, 0, x * 14))
                .Cone(V(x * .08f, -.04f, 0), V(x * .24f, -.40f, 0), .07f, .09f);
        m.Felt(dark).Ball(V(0, .03f, .05f), V(.10f, .11f, .10f));
    }

    static void HandBell(Model m, int metal, int grip)
    {
        m.Metal(metal).Skirt(V(0, -.16f, 0), .24f, .36f, .17f, .05f).Ball(V(0, .08f, 0), V(.18f, .12f, .18f), .05f).Ball(V(0, -.42f, 0), .085f);
        // The grip starts at .14, inside the cap that reaches up to .08 + .12 = .20, so no gap
        // shows.
        m.Felt(grip).Cone(V(0, .14f, 0), V(0, .48f, 0), .065f, .075f);
    }
}
