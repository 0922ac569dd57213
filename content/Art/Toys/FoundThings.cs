/*
 * Models the rare battlefield items and lists them as templates and as resource paths. Each mesh
 * stands behind a Lazy, and the table joins every kind with its mesh, size and skill; Templates
 * and Paths both walk that table in its order. Items in several sizes share one mesh and differ in
 * the size and skill of their rows. The table reads the mesh fields while the class is
 * initialised, so it has to stay below them, or it would hold nulls.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Skills;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>Rare items on a battlefield. Of items in several sizes the larger ones have a stronger effect.</summary>
internal static class FoundThings
{
    const int Brass = 0xF6BE3E, Cream = 0xFFF2DC, Cherry = 0xE8486A;

    /// <summary>Thick enough to bite on, and to hide behind.</summary>
    static readonly Lazy<Mesh> biscuit = Treasures.Shape("biscuit", m =>
    {
        m.Felt(0xC07A3A).Skirt(V(0, 0, 0), .07f, .42f, .42f, .06f, Turned(90, 0, 0)).Ball(V(0, 0, 0), V(.40f, .40f, .08f));
        // Turned by 90 degrees, the ring lies in the plane of the biscuit's face. At z = .08 it is
        // level with the front of the ball, whose depth is .08, and so stands out from it.
        m.Felt(Cream).Ring(V(0, 0, .08f), .31f, .035f, Turned(90, 0, 0)).Star(V(0, 0, .09f), .13f);
    });

    static readonly Lazy<Mesh> dyePot = Treasures.Shape("dye_pot", m =>
    {
        m.Wood(0xB8643E).Skirt(V(0, -.08f, 0), .22f, .24f, .33f, .05f).Ball(V(0, -.12f, 0), V(.28f, .2f, .28f));
        m.Yarn(0x8A5AD0).Ball(V(0, .16f, 0), V(.30f, .12f, .30f)).Cone(V(.28f, .14f, .08f), V(.31f, -.14f, .1f), .06f, .04f);
        m.Yarn(0x4EC0A8).Cone(V(-.1f, .2f, 0), V(-.28f, .48f, 0), .04f, .04f);
    });

    /// <summary>A torn unit is sewn together again.</summary>
    static readonly Lazy<Mesh> spool = Treasures.Shape("spool", m =>
    {
        m.Wood(0xD8A060).Skirt(V(0, .30f, 0), .04f, .28f, .28f, .03f).Ball(V(0, .30f, 0), V(.26f, .05f, .26f))
            .Skirt(V(0, -.30f, 0), .04f, .28f, .28f, .03f).Ball(V(0, -.30f, 0), V(.26f, .05f, .26f));
        var thread = m.Yarn(Cherry).Cone(V(0, -.24f, 0), V(0, .24f, 0), .19f, .19f);
        // Heights run from -.2 to .2 in steps of .1; with .05 to each side the windings just
        // touch. They reach out to .19 + .05 = .24, which stays within the discs' .28.
        for (var i = -2; i <= 2; i++)
            thread.Ring(V(0, i * .1f, 0), .19f, .05f);
        m.Metal(0xD8E0E8).Cone(V(-.3f, -.3f, .24f), V(.3f, .34f, .24f), .025f, .012f);
    });

    static readonly Lazy<Mesh> teapot = Treasures.Shape("teapot", m =>
    {
        m.Felt(0x5AB0C8).Ball(V(0, -.04f, 0), V(.31f, .27f, .31f)).Cone(V(.24f, -.06f, 0), V(.48f, .16f, 0), .08f, .045f)
            .Ring(V(-.32f, -.02f, 0), .14f, .04f, Turned(90, 0, 0));
        m.Felt(Cream).Ball(V(0, .20f, 0), V(.19f, .08f, .19f));
        m.Metal(Brass).Ball(V(0, .31f, 0), V(.06f, .06f, .06f));
    });

    static readonly Lazy<Mesh> umbrella = Treasures.Shape("umbrella", m =>
    {
        // The top of the box is at -.24 + .3 = .06, so cutting it away leaves the upper half of
        // the ball as a dome. The cream ring at .07 covers the cut edge.
        m.Felt(0x4E7AD0).Ball(V(0, .08f, 0), V(.46f, .34f, .46f)).Box(V(0, -.24f, 0), V(.6f, .3f, .6f), 0).Cut();
        m.Felt(Cream).Ring(V(0, .07f, 0), .43f, .035f);
        m.Wood(0xB8743E).Strand(.035f, .035f, V(0, .48f, 0), V(0, -.32f, 0), V(.05f, -.42f, 0), V(.14f, -.42f, 0), V(.17f, -.32f, 0));
    });

    static readonly Lazy<Mesh> horn = Treasures.Shape("horn", m =>
    {
        // Both cones are .08 thick where they meet at x = .1, so the tube widens into the bell
        // without a step.
        m.Metal(Brass).Cone(V(-.42f, -.08f, 0), V(.1f, 0, 0), .035f, .08f).Cone(V(.1f, 0, 0), V(.38f, .06f, 0), .08f, .26f)
            .Ring(V(-.08f, -.14f, 0), .13f, .04f, Turned(90, 0, 0));
        m.Yarn(Cherry).Strand(.03f, .03f, V(-.2f, -.02f, .05f), V(-.22f, -.32f, .08f), V(-.16f, -.44f, .08f));
    });

    static readonly Lazy<Mesh> snuffer = Treasures.Shape("snuffer", m =>
        m.Metal(0xB8A0D8).Cone(V(0, -.22f, 0), V(0, .24f, 0), .26f, .05f).Strand(.035f, .03f, V(.1f, -.02f, 0), V(.36f, .12f, 0), V(.5f, .3f, 0))
            .Ring(V(0, -.24f, 0), .26f, .04f));

    /// <summary>Opens seams and buttons.</summary>
    static readonly Lazy<Mesh> scissors = Treasures.Shape("scissors", m =>
    {
        // The blades cross, and the second lies .04 further along z so that the two stay apart.
        // The brass rivet sits close to the crossing.
        m.Metal(0xD8E0E8).Cone(V(-.1f, -.1f, 0), V(.12f, .46f, 0), .06f, .02f).Cone(V(.1f, -.1f, .04f), V(-.12f, .46f, .04f), .06f, .02f);
        m.Felt(Cherry).Ring(V(-.16f, -.24f, 0), .13f, .05f, Turned(90, 0, 0)).Ring(V(.16f, -.24f, .03f), .13f, .05f, Turned(90, 0, 0));
        m.Metal(Brass).Ball(V(0, .12f, .07f), V(.05f, .05f, .04f));
    });

    /// <summary>In the order of their kinds, which follow those that every place has.</summary>
    static readonly (StageItem Kind, Lazy<Mesh> Look, float Size, string Does)[] all =
    [
        (StageItem.Shield, biscuit, 1.2f, FoundSkills.Shield), (StageItem.ChangeAttribute, dyePot, 1.2f, FoundSkills.Dye),
        (StageItem.Revive, spool, 1.2f, FoundSkills.Spool),
        (StageItem.AreaRecovery100, teapot, 1.7f, FoundSkills.Sized("Tea", 100)),
        (StageItem.AreaRecovery50, teapot, 1.35f, FoundSkills.Sized("Tea", 50)),
        (StageItem.AreaRecovery25, teapot, 1.1f, FoundSkills.Sized("Tea", 25)),
        (StageItem.AreaGuard100, umbrella, 1.7f, FoundSkills.Sized("Umbrella", 100)),
        (StageItem.AreaGuard50, umbrella, 1.35f, FoundSkills.Sized("Umbrella", 50)),
        (StageItem.AreaGuard25, umbrella, 1.1f, FoundSkills.Sized("Umbrella", 25)),
        (StageItem.AreaRemoveBuffPermanentAttackUp, snuffer, 1.3f, FoundSkills.Snuffer),
        (StageItem.AreaRemoveBuffPermanentDefenceUp, scissors, 1.3f, FoundSkills.Ripper),
        (StageItem.AreaAttackUp100, horn, 1.6f, FoundSkills.Sized("Horn", 100)),
        (StageItem.AreaAttackUp50, horn, 1.25f, FoundSkills.Sized("Horn", 50)),
    ];

    /// <summary>
    /// Each enumeration makes the templates anew, but the meshes come out of their Lazy and are
    /// shared. A kind without an arm in LineOf gets 0 there.
    /// </summary>
    public static IEnumerable<Template> Templates =>
        all.Select(thing => Treasures.Item(NameOf(thing.Kind), thing.Look.Value, thing.Size, thing.Kind, thing.Does, LineOf(thing.Kind)));

    /// <summary>
    /// Reads just the kinds, so asking for the paths builds no mesh.
    /// </summary>
    public static IEnumerable<string> Paths => all.Select(thing => "P_Common:" + NameOf(thing.Kind));

    /// <summary>
    /// Template names and paths both come from here and so stay equal: Shield gives StageShield and
    /// the path P_Common:StageShield.
    /// </summary>
    static string NameOf(StageItem kind) => "Stage" + kind;

    /// <summary>What it does; 0 for tea, whose healing shows in numbers.</summary>
    static int LineOf(StageItem kind) => kind switch
    {
        StageItem.Shield => 2005311,
        StageItem.ChangeAttribute => 2005312,
        StageItem.Revive => 2005313,
        StageItem.AreaGuard100 or StageItem.AreaGuard50 or StageItem.AreaGuard25 => 2005314,
        StageItem.AreaRemoveBuffPermanentAttackUp => 2005315,
        StageItem.AreaRemoveBuffPermanentDefenceUp => 2005316,
        StageItem.AreaAttackUp100 or StageItem.AreaAttackUp50 => 2005317,
        _ => 0,
    };
}
