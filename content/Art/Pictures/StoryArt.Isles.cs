/*
 * Holds the story pages of the isles and the moon, along with the helpers that the story pages
 * share. Each table entry is a page with a function that paints it, a speaker if there is one, and
 * marks for the knock and the speaker's place. Most scenes go through Place, which fills in the
 * path view and an optional haze; those on the hill call Page directly. Stand, Sits and Oriane put
 * figures on the ground, while Sparks, NewBell and HangingMoon draw on the canvas.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// On the other isles, and above them.
internal static partial class StoryArt
{
    /// <summary>
    /// These must stay above the tables: static fields are set in the order of the text, and the
    /// pages take the names as values when the tables are built, not when they are painted.
    /// </summary>
    static readonly ScreenText barley = ("Barley", "バーリー"), moss = ("Moss", "モス"), rill = ("Rill", "リル"), sorrel = ("Sorrel", "ソレル"),
        thistle = ("Thistle", "シスル"), flint = ("Flint", "フリント");

    /// <summary>
    /// SpeakerX is given where the speaker stands well off the middle, as Barley does here at -1.2.
    /// In the tables below, too, speakers within .8 of the middle go without it.
    /// </summary>
    public static readonly StoryPage[] Lamps =
    [
        new(() =>
            Place(new Orchard(), toys => Sits(toys, ("P_Wickmoth", -4.6f, 3.1f), ("P_Wickmoth", .4f, 2.6f), ("P_Pithling", 4.2f, 0)), dark: .42f)),
        new(() => Place(new Orchard(), toys =>
        {
            Stand(toys, ("Barley", -1.2f, 1.9f));
            Sits(toys, ("P_Pithling", 3.2f, 0), ("P_Wickmoth", 5.4f, 2.4f));
        }, dark: .3f), barley, SpeakerX: -1.2f),
        new(() => Place(new Orchard(), toys =>
        {
            Stand(toys, ("Moss", -4.9f, 1.3f), ("Barley", 4.6f, 1.4f));
            // The left matrix applies first, so Tam is tilted about his own origin and then scaled
            // and moved. The other way round, the tilt would swing him about the origin of the
            // scene.
            Happy(toys, "Tam", Matrix4x4.CreateRotationX(-.5f) * Portrait.Placed(0, 1.7f, 1.7f));
        }), Speakers.Tam, IsKnock: true),
        new(() => Place(new Orchard(), toys =>
        {
            Oriane(toys, -.4f, 1.9f);
            Stand(toys, ("Thistle", -4.2f, 1.2f), ("Barley", 3.8f, 1.3f));
        }), Speakers.Oriane),
    ];

    public static readonly StoryPage[] Lanterns =
    [
        new(() => Place(new Orchard(), toys => Sits(toys, ("P_Snuffer", 2.6f, 0)), far: Sparks), IsKnock: true),
        new(() => Place(new Orchard(), toys =>
        {
            Stand(toys, ("Barley", -1.8f, 1.9f));
            Sits(toys, ("P_Wickmoth", 3.4f, 2.2f));
        }, far: Sparks), barley, SpeakerX: -1.8f),
        new(() => Place(new Orchard(), toys => Stand(toys, ("Moss", -.6f, 1.9f), ("Barley", 3.6f, 1.3f), ("Tam", -4.4f, 1.2f)), far: Sparks), moss),
        new(() => Place(new Orchard(), toys =>
        {
            Oriane(toys, 0, 1.9f);
            Stand(toys, ("Tam", -4, 1.3f), ("Sorrel", 3.9f, 1.3f));
        }, far: Sparks), Speakers.Oriane),
    ];

    /// <summary>
    /// The field shares its name with the landscape. After new only types are looked up, so new
    /// Locks() still means the landscape; the same holds for Kiln.
    /// </summary>
    public static readonly StoryPage[] Locks =
    [
        new(() => Place(new Locks(), toys => Sits(toys, ("P_Reedling", -4.4f, 0), ("P_Siltback", .2f, 0), ("P_Reedling", 4.6f, 0)), dark: .3f)),
        new(() => Place(new Locks(), toys =>
        {
            Stand(toys, ("Rill", -.8f, 1.9f));
            Sits(toys, ("P_Siltback", 4, 0));
        }), rill),
        new(() => Place(new Locks(), toys => Stand(toys, ("Sorrel", .2f, 2), ("Rill", 4.4f, 1.3f), ("Moss", -4.3f, 1.2f))), sorrel),
        new(() => Place(new Locks(), toys =>
        {
            Oriane(toys, -2.4f, 1.8f);
            Stand(toys, ("Tam", 1.2f, 1.4f), ("Rill", 4.2f, 1.4f));
        }), Speakers.Oriane, IsKnock: true, SpeakerX: -2.4f),
    ];

    /// <summary>
    /// The centre given to Sound moves from page to page, so it has to be adjusted by hand when a
    /// figure is moved.
    /// </summary>
    public static readonly StoryPage[] Drowned =
    [
        new(() => Place(new Locks(), toys => Sits(toys, ("P_LockKeepersCoat", 1.4f, 0)), far: canvas => Sound(canvas, 60, 300, 130)), IsKnock: true),
        new(() => Place(new Locks(), toys => Stand(toys, ("Rill", -1.4f, 1.9f), ("Tam", 3.2f, 1.4f)), far: canvas => Sound(canvas, 210, 250, 80)),
            rill, SpeakerX: -1.4f),
        new(() => Place(new Locks(), toys => Stand(toys, ("Thistle", .2f, 2), ("Sorrel", -4.2f, 1.3f))), thistle),
        new(() => Place(new Locks(), toys =>
        {
            Oriane(toys, -.8f, 1.9f);
            Stand(toys, ("Rill", 3.6f, 1.3f));
        }), Speakers.Oriane),
    ];

    public static readonly StoryPage[] Kiln =
    [
        new(() => Place(new Kiln(), toys => Sits(toys, ("P_Claybell", -3.8f, 0), ("P_Emberling", .4f, 0), ("P_Claybell", 4.4f, 0)), dark: .25f)),
        new(() => Place(new Kiln(), toys => Stand(toys, ("Flint", -.4f, 2), ("Ember", 4, 1.3f))), flint),
        new(() => Place(new Kiln(), toys => Stand(toys, ("Moss", .2f, 2), ("Flint", -4.2f, 1.3f))), moss),
        new(() => Place(new Kiln(), toys =>
        {
            Oriane(toys, -.6f, 1.9f);
            Sits(toys, ("P_Emberling", 4, 0));
        }), Speakers.Oriane),
    ];

    public static readonly StoryPage[] Thunder =
    [
        new(() => Place(new Kiln(), toys => Hush(toys, "P_NaptimeCat", 0, 0, 1.9f), dark: .2f)),
        new(() => Place(new Kiln(), toys => Stand(toys, ("Tam", .2f, 2))), Speakers.Tam),
        new(() => Place(new Kiln(), toys => Stand(toys, ("Thistle", -.4f, 2), ("Tam", 3.8f, 1.3f))), thistle),
        new(() => Place(new Kiln(), toys =>
        {
            Oriane(toys, 0, 1.9f);
            Stand(toys, ("Thistle", -4, 1.2f), ("Tam", 3.9f, 1.3f));
        }), Speakers.Oriane),
    ];

    public static readonly StoryPage[] LastBell =
    [
        new(() => Place(new Kiln(), toys => Sits(toys, ("P_TheGreatHush", 0, 0)), dark: .2f)),
        new(() => Place(new Kiln(), toys => Oriane(toys, -3.6f, 1.7f), far: NewBell), Speakers.Oriane, SpeakerX: -3.6f),
        new(() => Page(new Dawn(), Hill, _ => { }, far: canvas =>
        {
            // Glow, bell and sound share each point, so a bell is moved by changing one pair. The
            // glow comes first to stay behind the bell.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-420, 330), (-120, 420), (190, 400), (470, 310)])
            {
                canvas.Glow(x, y, 120, 120, 0xFFE9A0, .8f).Bell(x, y, 42);
                Sound(canvas, x, y, 60);
            }
        }), IsKnock: true),
        new(() => Page(new Dawn(), Hill, toys =>
        {
            // On the hill figures are placed by hand at a height of about 2, since Oriane and
            // Stand are bound to the path's ground at -.1.
            Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-3.6f, 2, 1.4f), onto: toys);
            Happy(toys, "Tam", Portrait.Placed(.2f, 2, 1.7f));
            Happy(toys, "Moss", Portrait.Placed(3.7f, 1.9f, 1.3f));
        }, far: canvas => canvas.Glow(330, 470, 200, 200, 0xFFF0B0, .8f).Wool(Shape.Circle(330, 470, 74), 0xF2A83A, 10, 4, 3)), Speakers.Tam),
    ];

    /// <summary>
    /// The first two pages use the same HangingMoon, so the moon keeps its place while the figures
    /// come in.
    /// </summary>
    public static readonly StoryPage[] Moon =
    [
        new(() => Page(new Dawn(), Hill, _ => { }, far: HangingMoon)),
        new(() => Page(new Dawn(), Hill, toys =>
        {
            Happy(toys, "Sorrel", Portrait.Placed(-4.4f, 1.8f, 1.3f));
            Happy(toys, "Tam", Matrix4x4.CreateRotationX(-.4f) * Portrait.Placed(-.8f, 2.4f, 1.8f));
        }, far: HangingMoon), Speakers.Tam),
        new(() => Place(new Comb(), toys =>
        {
            Oriane(toys, -2.2f, 1.9f);
            Stand(toys, ("Tam", 1.2f, 1.4f));
            Sits(toys, ("P_Combling", 4.6f, 0));
        }), Speakers.Oriane, IsKnock: true, SpeakerX: -2.2f),
    ];

    /// <summary>
    /// The haze thins from page to page, .5, .25 and .15, and is gone on the hill, so the values
    /// belong together.
    /// </summary>
    public static readonly StoryPage[] DuskGuest =
    [
        new(() => Place(new Quay(), toys => Hush(toys, "P_Mothling", .4f, 1.2f, 1.7f), dark: .5f)),
        new(() => Place(new Quay(), toys =>
        {
            Oriane(toys, -2, 1.9f);
            Hush(toys, "P_Mothling", 2.6f, 1, 1.5f, left: true);
        }, far: Sparks, dark: .25f), Speakers.Oriane, SpeakerX: -2),
        new(() => Place(new Quay(), toys =>
        {
            Stand(toys, ("Tam", -3.4f, 1.9f));
            Hush(toys, "P_Mothling", 1.4f, 1.1f, 1.9f, left: true);
        }, far: canvas => Sound(canvas, 100, 320, 90), dark: .15f), Speakers.Tam, IsKnock: true, SpeakerX: -3.4f),
        new(() => Page(new Dawn(), Hill, toys =>
        {
            Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-3.2f, 2, 1.4f), onto: toys);
            Happy(toys, "Tam", Portrait.Placed(3.4f, 2, 1.3f, left: true));
            Hush(toys, "P_Mothling", .3f, 2.6f, 1.5f);
        }, far: canvas => Sound(canvas, 20, 330, 110))),
    ];

    /// <param name="dark">Darkness from 0 to 1.</param>
    static Canvas Place(Landscape place, Action<ToyPicture> who, Action<Canvas>? far = null, float dark = 0) =>
        Page(place, Path, who, far, dark > 0 ? canvas => canvas.Haze(0x3A3A6E, dark) : null);

    /// <summary>
    /// Sets the figure on the ground and never turns it, so she suits the left or the middle of a
    /// scene.
    /// </summary>
    static void Oriane(ToyPicture toys, float x, float scale) =>
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(x, -.1f, scale), onto: toys);

    /// <summary>
    /// Friends right of 2 are turned left, towards the middle: one at 3.8 is turned, one at 1.2 is
    /// not. An empty list places nobody.
    /// </summary>
    static void Stand(ToyPicture toys, params ReadOnlySpan<(string Name, float X, float Scale)> friends)
    {
        foreach (var (name, x, scale) in friends)
            Happy(toys, name, Portrait.Placed(x, -.1f, scale, left: x > 2));
    }

    /// <summary>
    /// One fixed size for all, and a turn as soon as x is above 0, so a model at .4 is already
    /// turned. Call Hush directly for another size or direction.
    /// </summary>
    static void Sits(ToyPicture toys, params ReadOnlySpan<(string Model, float X, float Y)> hush)
    {
        foreach (var (model, x, y) in hush)
            Hush(toys, model, x, y, 1.25f, left: x > 0);
    }

    /// <summary>The Honeycomb Moon on its thread.</summary>
    static void HangingMoon(Canvas canvas)
    {
        const float x = 380, y = 420, cell = 30;
        // Thread, glow and ball are layered in this order, so the wool hides the thread's lower
        // end. The cells follow, or the wool would cover them.
        canvas.Fill(Shape.Line(x, y, x, 700, 3, 3), 0xFFF4D8).Glow(x, y, 270, 270, 0xFFF0B0, .8f).Wool(Shape.Circle(x, y, 124), 0xF2A83A, 12, 6, 3);
        Comb.Cell(canvas, x, y, cell, 0xD8842E, 0xFFE08A);
        for (var i = 0; i < 6; i++)
        {
            // Six cells around the middle one, starting at 30 degrees and 60 apart, with their
            // centres 1.9 * 30 = 57 away. The first lies at about (429, 448).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3 + MathF.PI / 6);
            // Cells 0 and 3 lie opposite each other and get the light colour, like the middle one;
            // the other four are dark.
            Comb.Cell(canvas, x + cos * cell * 1.9f, y + sin * cell * 1.9f, cell, 0xD8842E, i % 3 == 0 ? 0xFFE08A : 0x9A5A2A);
        }
    }

    /// <summary>
    /// The three calls repeat the centre (120, 320), so move them together.
    /// </summary>
    static void NewBell(Canvas canvas)
    {
        canvas.Glow(120, 320, 320, 320, 0xFFE9A0, .8f).Bell(120, 320, 130);
        Sound(canvas, 120, 320, 180);
    }

    static void Sparks(Canvas canvas)
    {
        // Evenly spaced from x -600 to 600, at heights between 250 and 479 that jump with the
        // remainder: i = 3 gives 267 % 230 = 37 and so y 287. As nothing is random, the sparks
        // stay put from one page to the next.
        for (var i = 0; i < 16; i++)
            canvas.Glow(-600 + i * 80, 250 + i * 89 % 230, 34, 34, 0xFFE08A, .95f);
    }
}
