/*
 * Models treasures from simple solids and wraps them in two sorts of templates. Things on the
 * stage go through Coin or Item to Lying, and are triggers that neither gravity nor a push moves;
 * drops go through Dropped and roll under physics. Both get their visible part from Show and their
 * meshes from Shape, whose lazy result lets several templates share one coin or heart. The
 * template names in OnStage must match what follows the colon in DeadHeart, Pie and ItemPaths, or
 * the paths lead nowhere.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Skills;
using Vantoria.Engine.Physics;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>Items on a battlefield and drops of fallen enemies: coins, boxes, and balls of wool with experience.</summary>
internal static class Treasures
{
    const int Brass = 0xF6BE3E, Triangles = 260;

    /// <summary>
    /// A ring lies flat unless it is turned; the 90 degrees about x set the disc and its rim
    /// upright, with the raised middle towards z.
    /// </summary>
    static readonly Lazy<Mesh> coin = Shape("coin", m =>
        m.Metal(Brass).Skirt(V(0, 0, 0), .06f, .40f, .40f, .05f, Turned(90, 0, 0)).Ring(V(0, 0, .03f), .32f, .045f, Turned(90, 0, 0))
            .Ball(V(0, .02f, .05f), V(.12f, .14f, .05f)));

    /// <summary>
    /// The side points stand further back than the front one to stay on the ring: .26 to the side
    /// and .18 forward is .32 from the centre, near the ring's .34.
    /// </summary>
    static readonly Lazy<Mesh> tiara = Shape("tiara", m =>
        m.Metal(Brass).Ring(V(0, -.1f, 0), .34f, .07f).Cone(V(0, 0, .3f), V(0, .34f, .3f), .12f, .05f)
            .Cone(V(-.26f, 0, .18f), V(-.32f, .24f, .2f), .1f, .04f).Cone(V(.26f, 0, .18f), V(.32f, .24f, .2f), .1f, .04f));

    static readonly Lazy<Mesh> heart = Shape("heart", m =>
    {
        // The two lobes overlap in the middle, the cone makes the tip, and the last ball fills the
        // hollow between them.
        m.Felt(0xE8486A).Ball(V(-.16f, .12f, 0), V(.21f, .20f, .15f)).Ball(V(.16f, .12f, 0), V(.21f, .20f, .15f))
            .Cone(V(0, .06f, 0), V(0, -.34f, 0), .22f, .03f).Ball(V(0, .02f, 0), V(.25f, .18f, .16f));
        // The lobes meet at a height of about .25, and the upright ring reaches down to .34 - .07
        // - .025 = .245, so it just touches the heart. Moving either one leaves a gap.
        m.Metal(Brass).Ring(V(0, .34f, 0), .07f, .025f, Turned(90, 0, 0));
    });

    /// <summary>A bun with icing, larger than its eater's head.</summary>
    static readonly Lazy<Mesh> bun = Shape("bun", m =>
    {
        m.Felt(0xD9934A).Ball(V(0, -.06f, 0), V(.40f, .24f, .40f));
        m.Felt(0xFFE3EE).Ball(V(0, .08f, 0), V(.36f, .17f, .36f));
        // The berry's lower end, .27 - .09 = .18, is sunk into the icing, whose top is at .08 +
        // .17 = .25.
        m.Felt(0xE8486A).Ball(V(0, .27f, 0), V(.09f, .09f, .09f));
    });

    /// <summary>Does what a heart does, and wears one.</summary>
    static readonly Lazy<Mesh> pie = Shape("pie", m =>
    {
        m.Felt(0xC87A3A).Ball(V(0, -.12f, 0), V(.40f, .17f, .40f));
        m.Felt(0xF4C878).Ball(V(0, -.01f, 0), V(.38f, .18f, .38f));
        m.Felt(0xE0A050).Ring(V(0, -.04f, 0), .39f, .06f);
        m.Felt(0xE8486A).Ball(V(-.07f, .29f, 0), V(.1f, .09f, .07f)).Ball(V(.07f, .29f, 0), V(.1f, .09f, .07f))
            .Cone(V(0, .27f, 0), V(0, .12f, 0), .11f, .02f);
    });

    /// <summary>Coins and other things on the stage, for the bundle that all battles share.</summary>
    public static IEnumerable<Template> OnStage =>
    [
        Coin("StageCoinA", coin.Value, .85f, StageCoin.TypeA), Coin("StageCoinB", coin.Value, 1.25f, StageCoin.TypeB),
        Coin("StageTiara", tiara.Value, 1, StageCoin.Tiara),
        Item("StageSweets", bun.Value, 1.3f, StageItem.SweetsItem, CommonSkills.Sweets),
        Item("StageHeart", heart.Value, 1.1f, StageItem.HeartItem, CommonSkills.Heal),
        Item("StagePie", pie.Value, 1.2f, StageItem.HeartItem, CommonSkills.Heal),
        Item("StageDeadHeart", heart.Value, .9f, StageItem.DeadHeartItem, CommonSkills.Heal),
        Item("StageBigHeart", heart.Value, 1.7f, StageItem.BigHeartItem, CommonSkills.HealAll),
        .. FoundThings.Templates,
    ];

    /// <summary>The heart of a fallen member.</summary>
    public const string DeadHeart = "P_Common:StageDeadHeart";

    /// <summary>In place of a heart, where somebody leaves what he has baked.</summary>
    public const string Pie = "P_Common:StagePie";

    /// <summary>By kind of item.</summary>
    public static List<string> ItemPaths =>
    [
        "", "P_Common:StageSweets", "P_Common:StageHeart", DeadHeart, "P_Common:StageBigHeart", .. FoundThings.Paths,
    ];

    /// <summary>By kind of drop, in the colours of the signs that count them.</summary>
    public static SceneObject?[] Drops()
    {
        // The length comes from the kind with the highest number in the table below; a kind with a
        // higher one needs a new bound here, or storing it throws. Kinds that the table leaves out
        // stay null.
        var drops = new SceneObject?[(int)DropItemType.AncientBoxEgg02 + 1];
        foreach (var (kind, mesh) in (ReadOnlySpan<(DropItemType, Mesh)>)
        [
            (DropItemType.ExpWeapon, Ball("wool_red", 0xE8584A)), (DropItemType.ExpAcce, Ball("wool_blue", 0x4EA0E0)),
            (DropItemType.ExpPrincess, Ball("wool_pink", 0xF08AB0)), (DropItemType.ExpPrincessAcce, Ball("wool_violet", 0xA06AD0)),
            (DropItemType.Coin, coin.Value), (DropItemType.WoodBox, Box("wood", 0xB8743E, 0x8A5A34)),
            (DropItemType.SilverBox, Box("silver", 0x8AA4C8, 0xE0E8F4)), (DropItemType.GoldBox, Box("gold", 0xE89A2E, 0xFFE08A)),
            (DropItemType.RainbowBox, Box("rainbow", 0xE8607A, 0x6AD0E8)), (DropItemType.ThiefBox, Box("thief", 0x5A4A6A, 0xA06AD0)),
            (DropItemType.JewelBox, Box("jewel", 0x4EC4CC, 0x1C6E80)), (DropItemType.RagBag, Ball("rag", 0xC8A878)),
            (DropItemType.PlatinumBox, Box("platinum", 0xE4DAF8, 0xE07AA8)),
            (DropItemType.AncientBox, Box("old", 0x7E9A70, 0xD8E0B0)), (DropItemType.AncientBoxPresent, Box("present", 0xE8607A, 0xFFE27A)),
            (DropItemType.AncientBoxEgg01, Egg("egg_cream", 0xF7E2B8, 0xE8A04A)), (DropItemType.AncientBoxEgg02, Egg("egg_blue", 0xC8E4F4, 0x5A9AD0)),
        ])
            drops[(int)kind] = Dropped(kind, mesh);
        return drops;
    }

    static Template Coin(string name, Mesh mesh, float size, StageCoin kind) => Lying(name, mesh, size, o =>
        o.With<QorCoinBattleController2>(coin => (coin.coinType, coin.deadSkillName) = (kind, CommonSkills.Taken)));

    /// <param name="line">Text that tells what it does, if that can't be seen.</param>
    public static Template Item(string name, Mesh mesh, float size, StageItem kind, string helps, int line = 0) => Lying(name, mesh, size, o =>
        o.With<QorItemBattleController2>(item =>
        {
            item.itemType = kind;
            item.deadSkillName = CommonSkills.Taken;
            item.playerHitSkillName = helps;
            item.hintText = line;
            // Depends on the kind, not on the mesh: the pie is a HeartItem, so it does not get
            // this skill even where it takes the place of a dead heart.
            item.enterSkillName = kind == StageItem.DeadHeartItem ? CommonSkills.HeartRises : "";
        }));

    /// <summary>
    /// The unit's own controller is added last, when body, trigger and skill manager are already
    /// there.
    /// </summary>
    static Template Lying(string name, Mesh mesh, float size, Action<SceneObject> unit) => Author.Template(name, o =>
    {
        o.Layer = (int)Layer.StageCoin;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        // Only the child with the model is scaled, so the area in which a thing is touched stays
        // .55 for a heart of size .9 as for one of 1.7.
        o.With<SphereCollider>(area => (area.Radius, area.IsTrigger) = (.55f, true));
        Show(o, mesh, size, turns: true);
        o.With<QorSkillManager2>();
        unit(o);
    });

    static Template Dropped(DropItemType kind, Mesh mesh) => Author.Template("Drop" + kind, o =>
    {
        // Rolls between the units without pushing them.
        o.Layer = (int)Layer.NoHit;
        // Leaves movement up, down and along z, and rotation about x, which together are rolling
        // in one plane.
        o.With<RigidBody>(body => body.Freeze = Freeze.PositionX | Freeze.RotationY | Freeze.RotationZ);
        // With Maximum the bouncier of two touching materials counts, so a drop keeps at least .5
        // on a dull floor.
        o.With<SphereCollider>(body => (body.Radius, body.Material) =
            (.3f, new() { Friction = .8f, Bounciness = .5f, BouncinessCombine = Combine.Maximum }));
        // Brings the sizes together: a coin of .40 becomes .28, and a ball of wool of .30 becomes
        // .27, both just inside the collider's .3.
        Show(o, mesh, kind == DropItemType.Coin ? .7f : .9f, turns: false);
        o.With<QorSkillManager2>();
        o.With<QorDropController2>(drop => (drop.dropType, drop.destroyTime) = (kind, 2.2f));
    });

    /// <summary>
    /// Takes the layer from its parent, so the caller must set that first.
    /// </summary>
    static void Show(SceneObject o, Mesh mesh, float size, bool turns)
    {
        // Flat things would only be seen from the edge.
        var model = o.Child("Model").Turned(0, 90, 0).Scaled(size, size, size).On(o.Layer);
        model.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        // The swing goes 50 degrees to either side of the 90 at which the model stands, so a flat
        // thing never turns its edge to the viewer.
        if (turns)
            model.Swings(new(0, 40, 0), new(0, 140, 0), .9f);
    }

    /// <summary>
    /// The value is taken at once, so each call models a new mesh; the threads are rings almost as
    /// wide as the ball, of which only the outer part shows.
    /// </summary>
    static Mesh Ball(string name, int color) =>
        Shape(name, m => m.Yarn(color).Ball(V(0, 0, 0), V(.30f, .30f, .30f)).Ring(V(0, 0, 0), .29f, .03f, Turned(30, 0, 20))
            .Ring(V(0, 0, 0), .29f, .03f, Turned(-50, 0, 10))).Value;

    static Mesh Egg(string name, int shell, int band) =>
        Shape(name, m =>
        {
            m.Felt(shell).Ball(V(0, 0, 0), V(.28f, .36f, .28f));
            // Each band follows the shell's width at its height: at -.12 the shell measures .28 *
            // sqrt(1 - (.12 / .36)²) = .264, hence the narrower .26.
            m.Yarn(band).Ring(V(0, .04f, 0), .275f, .035f).Ring(V(0, -.12f, 0), .26f, .03f);
        }).Value;

    static Mesh Box(string name, int wood, int metal) => Shape("box_" + name, m =>
    {
        m.Wood(wood).Box(V(0, -.08f, 0), V(.36f, .20f, .28f), .05f).Ball(V(0, .12f, 0), V(.37f, .20f, .28f));
        // Lock and bands must stand out from the wood to be seen: the bands reach .29 in depth
        // against its .28, and the lock reaches .28 + .04 = .32.
        m.Metal(metal).Box(V(0, .02f, .28f), V(.08f, .10f, .04f), .03f).Box(V(-.26f, 0, 0), V(.045f, .3f, .29f), .03f)
            .Box(V(.26f, 0, 0), V(.045f, .3f, .29f), .03f);
    }).Value;

    /// <summary>
    /// The recipe runs at the first use of the value, and only once even if several threads ask; a
    /// recipe that throws will throw the same again at each later use.
    /// </summary>
    public static Lazy<Mesh> Shape(string name, Action<Model> recipe) => new(() =>
    {
        var model = new Model(null, Triangles);
        recipe(model);
        return model.Build().ToMesh(name);
    });
}
