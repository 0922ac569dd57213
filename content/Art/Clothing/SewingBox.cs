/*
 * Builds sewing things out of simple solids, either worn on a Figure or drawn as a Model of their
 * own. A method picks a material and colour on the model, gets a solid back and chains shapes to
 * it; Cut takes away the shape named just before it. Worn pieces first name a bone with At, and
 * the parts after it lean on that choice, so the At call has to stay in front. Where a piece must
 * fit, its measures come from the figure's head, neck, waist or belly. Nothing is kept here
 * between calls.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Out of the box that stands in every shop of Mending Street, only larger.</summary>
internal static class SewingBox
{
    /// <summary>A tomato, as pin cushions are, with all pins in it.</summary>
    public static void PinCushion(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, 1.28f, 0), half = V(.70f, .46f, .64f);
        f.M.At("Head").Felt(c.Large).Ball(middle, half);
        var seams = f.M.Yarn(Dye.Deep(c.Large, .62f));
        // Eight seams stand an eighth of a turn apart. The factor 1.01 lifts their middle line a
        // little out of the felt, .707 against .70 in width, so that more of the yarn shows.
        for (var i = 0; i < 8; i++)
            seams.Strand(.024f, .024f, Around.Ball(middle, half * 1.01f, i / 8f, .98f), Around.Ball(middle, half * 1.01f, i / 8f, .70f),
                Around.Ball(middle, half * 1.01f, i / 8f, .45f));
        f.M.Felt(0x6FB554).Ball(middle + V(0, half.Y - .01f, 0), V(.30f, .05f, .11f)).Ball(middle + V(0, half.Y - .01f, 0), V(.11f, .05f, .30f))
            .Cone(middle + V(0, half.Y, 0), middle + V(.05f, half.Y + .18f, 0), .045f, .03f);
        int[] heads = [0xFFFFFF, 0x5AA8D8, 0xF2C23A, 0x8A6AD0, 0x7FC05A, 0xFFFFFF, 0xF2C23A];
        foreach (var (i, color) in heads.Index())
        {
            // The divisor 7 is the number of heads: an eighth colour would come to 1.05 turns, the
            // first pin's direction again.
            var at = Around.Ball(middle, half, i / 7f + .05f, i % 2 == 0 ? .80f : .66f);
            var way = Maths.Normal(at - middle);
            f.M.Metal(Dye.Tin).Cone(at, at + way * .42f, .022f, .018f);
            // The head's middle is .46 out and its radius .082, so it begins at .378 and swallows
            // the pin's end at .42.
            f.M.Felt(color).Ball(at + way * .46f, .082f);
        }
    }

    public static void HatPin(Model m, Dye c)
    {
        m.Metal(Dye.Tin).Cone(V(0, -.20f, 0), V(0, 1.35f, 0), .042f, .008f);
        m.Felt(c.Accent).Ball(V(0, -.30f, 0), .15f);
    }

    public static void GreatButton(Figure f, Dye c)
    {
        var middle = f.H(0, .42f, -.78f);
        var disc = f.M.At("Head").Felt(c.Large).Skirt(middle, .07f, 1.06f, 1.06f, .04f, Turned(90, 0, 0));
        // Each ball is .3 deep to either side against the disc's .07, so the hole goes right
        // through. The holes lie about .66 from the centre, well inside the rim at .96.
        foreach (var x in Figure.Sides)
            disc.Ball(middle + V(x * .34f, .56f, 0), V(.14f, .14f, .3f), .02f).Cut();
        f.M.Felt(Dye.Pale(c.Large, .2f)).Ring(middle + V(0, 0, .04f), .96f, .10f, Turned(90, 0, 0));
        f.M.Yarn(c.Accent).Cone(middle + V(-.34f, .56f, .10f), middle + V(.34f, .56f, .10f), .05f, .05f);
    }

    public static void Buttonhook(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.30f, 0), V(0, .24f, 0), .065f, .05f);
        m.Metal(Dye.Tin).Strand(.035f, .03f, V(0, .24f, 0), V(0, .86f, 0), V(.07f, 1.0f, 0), V(.18f, .98f, 0), V(.20f, .84f, 0));
    }

    /// <summary>Five on a belt, each of another colour.</summary>
    public static void Reels(Figure f, Dye c)
    {
        int[] threads = [0xE0503E, 0x5AA8D8, 0xF2C23A, 0x7FC05A, 0x8A6AD0];
        var high = f.Waist + .12f;
        f.M.At("Hips").Felt(Dye.Deep(c.Answer)).Ring(V(0, high + .14f, 0), f.B.Belly + .07f, .05f);
        foreach (var (i, thread) in threads.Index())
        {
            // Taking 2 from i centres five reels on the front, from -.30 to .30 of a turn; with
            // another number of threads the 2 must change.
            var at = Around.Waist((i - 2) * .15f, f.B.Belly + .26f, high);
            f.M.Yarn(thread).Ball(at, V(.16f, .20f, .16f));
            f.M.Wood(Dye.Oak).Skirt(at + V(0, .20f, 0), .035f, .17f, .17f, .02f).Skirt(at - V(0, .20f, 0), .035f, .17f, .17f, .02f);
        }
        // and the largest one as a hat
        var top = f.H(0, .95f, 0);
        f.M.At("Head").Wood(Dye.Oak).Skirt(top, .06f, .62f, .60f, .03f).Skirt(top + V(0, .74f, 0), .06f, .56f, .58f, .03f);
        f.M.Yarn(c.Accent).Skirt(top + V(0, .37f, 0), .32f, .46f, .44f, .05f);
        foreach (var share in (ReadOnlySpan<float>)[.12f, .28f, .44f, .60f])
            f.M.Yarn(Dye.Pale(c.Accent, .25f)).Ring(top + V(0, share, 0), .455f, .03f, Turned(0, 0, 3));
    }

    public static void Patches(Figure f, Dye c)
    {
        float top = f.Neck + .06f, low = .14f, middle = (top + low) / 2, half = (top - low) / 2;
        // The ball is made taller than needed and then cut flat. The upper box has its middle at
        // top + .5 and a half height of .5, so its lower face lies exactly at top; the other box
        // does the same at low.
        f.M.At("Spine").Felt(c.Large).Ball(V(0, middle, 0), V(.74f, half * 1.35f, .64f)).Box(V(0, top + .5f, 0), V(1.2f, .5f, 1.2f), .02f).Cut()
            .Box(V(0, low - .5f, 0), V(1.2f, .5f, 1.2f), .02f).Cut();
        int[] cloths = [c.Answer, c.Accent, 0x7FC05A, 0xE07A98, 0x5AA8D8];
        for (var i = 0; i < 15; i++)
        {
            // i / 5 is a whole number, the row. Each row is shifted by half a patch: i = 7 is row
            // 1, column 2, and gives 2.5 / 5 = .5, straight behind.
            var turn = (i % 5 + i / 5 * .5f) / 5f;
            var patch = Around.Ball(V(0, middle, 0), V(.745f, half * 1.36f, .645f), turn, i / 5 * .40f - .42f);
            // Steps of 3 through five cloths use each cloth once in a row: 0, 3, 1, 4, 2, and then
            // 1, 4, 2, 0, 3. A number of cloths divisible by 3 would put equal ones side by side.
            f.M.Felt(cloths[(i * 3 + i / 5) % cloths.Length]).Box(patch, V(.17f, .15f, .05f), .03f, .003f, Turned(0, turn * 360, 0));
        }
        // a hood of the same
        f.M.At("Head").Felt(c.Answer).Ball(f.H(0, .16f, -.16f), f.B.Head * V(1.10f, 1.08f, 1.04f))
            .Ball(f.H(0, -.06f, 1.0f), f.B.Head * V(.92f, .90f, .9f), .03f).Cut();
        f.M.Yarn(c.Accent).Strand(.04f, .04f, f.H(-.5f, .98f, .2f), f.H(0, 1.18f, .2f), f.H(.5f, .98f, .2f));
        // held together by a safety pin
        var pin = f.H(0, 1.0f, -.1f);
        f.M.Metal(Dye.Tin)
            .Strand(.06f, .06f, pin + V(-.62f, -.10f, 0), pin + V(-.70f, .62f, 0), pin + V(-.10f, 1.05f, 0),
                pin + V(.56f, .80f, 0), pin + V(.60f, -.06f, 0))
            .Ball(pin + V(.60f, .70f, 0), V(.24f, .19f, .12f)).Ring(pin + V(-.72f, .60f, 0), .15f, .05f, Turned(90, 0, 0));
        f.BellPlace = V(0, middle + .12f, .68f);
    }

    public static void Bolt(Model m, Dye c)
    {
        m.Felt(c.Accent).Cone(V(0, -.40f, 0), V(0, .80f, 0), .20f, .20f);
        m.Felt(Dye.Pale(c.Accent, .3f)).Ball(V(0, .80f, 0), V(.15f, .03f, .15f)).Box(V(.22f, .20f, 0), V(.06f, .58f, .02f), .02f);
        m.Wood(Dye.Oak).Cone(V(0, -.50f, 0), V(0, .92f, 0), .05f, .05f);
    }
}
