using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Managers;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>The companions' bundles: for each trade a body, the dress of a member, that of the player, and the thing in the hand.</summary>
internal static class UnitSteps
{
    public const string WardenBody = "P_20000000";

    /// <summary>From this rank on the weapons of a trade have brass.</summary>
    public const int Fine = 3;

    /// <summary>Of a thing that is made for its owner, beside the usual one.</summary>
    const float OwnSize = 1.6f;

    const int FirstDress = 980001, ToolTriangles = 320;

    /// <summary>Of an accessory that the bell-warden wears; it is modelled a unit high. What is on her head or back must be seen beside her hair.</summary>
    const float GoodsSize = .42f, HandSize = .58f, HatSize = .95f, BackSize = 1.05f;

    const int Compass = 2010002, KiteWings = 2030002, SoftRain = 2040002;

    /// <summary>Degrees by which wings point backwards, as a battle sees them from the side.</summary>
    const float Swept = 42;

    /// <summary>Degrees by which what hangs on her staff is turned: it is seen from the front and, in a battle, from the side.</summary>
    const float Aslant = 45;

    /// <summary>In the thing's own size: above a hand in a mitten, as some dresses hold the staff so low that a skirt hides the rest; and above that.</summary>
    static readonly Vector3 onTheStaff = new(.15f, .95f, .15f), highOnTheStaff = new(.28f, 1.6f, .28f);

    /// <summary>In the thing's own size: behind a wide cape, too.</summary>
    static readonly Vector3 onTheBack = new(0, .12f, -.45f);

    /// <summary>Above the other light, as both can be worn at once.</summary>
    static readonly Vector3 aboveTheRing = new(.1f, 1, 0);

    /// <summary>Degrees by which something that doesn't turn with its owner shows its front in a battle, and on the map.</summary>
    static readonly Vector3 toBattleCamera = new(0, 90, 0), toMapCamera = new(0, 180, 0);

    /// <summary>Its place in a battle is chosen while the bell-warden still leans back.</summary>
    static readonly Vector3 overHead = new(.28f, 0, .3f);

    /// <summary>An old tool is a well-used one of its trade.</summary>
    static readonly Color worn = new(.66f, .6f, .6f);

    public static IEnumerable<PackStep> All() =>
    [
        .. Units.All.SelectMany(Of),
        .. Items.All.Where(item => item.IsWeapon && OtherTools.Find(item.Id) == null)
            .Select(item => Tool(item.Id, Trades.Of(Units.Of(item.Job).Name.En), worn, item.Rank)),
        .. OtherTools.All.Select(Other),
        .. ElementForm.All.SelectMany(form => (PackStep[])[Body(BodyName(form.Who.Job, form.Digit), form.Like.Look!),
            Skin(SkinName(form.Who.Job, isPlayer: false, form.Digit), form.Like.Look!, isPlayer: false)]),
        OfWarden(FirstDress),
        .. Warden.WithOwnWay.Select(OfWarden),
        // Her figure for skill previews, independent of her dress.
        Skin("P_20010000", Warden.In(FirstDress), isPlayer: false),
        .. Dresses.All.Where(dress => dress.IsDress)
        .Select(dress => Skin(DressName(dress.Id), Warden.In(dress.Id), isPlayer: false)),
        .. Dresses.All.Where(dress => dress.IsGoods).Select(dress => Goods(dress.Id)),
    ];

    static IEnumerable<PackStep> Of(UnitDef unit)
    {
        var trade = Trades.Of(unit.Name.En);
        yield return Body(BodyName(unit.Job), trade, unit.Body);
        yield return Skin(SkinName(unit.Job, isPlayer: false), trade, isPlayer: false, isArmed: unit.IsGuest || unit.HasFlock,
            hasOwn: ShowsOwnThing(unit));
        if (unit.IsGuest && !unit.Teaches)
            yield break;
        yield return Skin(SkinName(unit.Job, isPlayer: true), trade, isPlayer: true, isArmed: unit.HasFlock);
        // What guests carry is a part of their dress.
        foreach (var weapon in unit.Weapons.Where(weapon => !unit.IsGuest || weapon.Id == unit.PlayersWeaponId))
            yield return unit.HasFlock ? Flock(weapon.Id, unit) : Tool(weapon.Id, trade, Color.White, isOwn: unit.IsOwnWeapon(weapon.Id));
    }

    /// <summary>Guests bring two things for the hand. Units that fold up or have other layers in the dress show it in another way.</summary>
    public static bool ShowsOwnThing(UnitDef unit) =>
        unit.IsGuest && unit.OwnWeapon != null && Trades.Of(unit.Name.En) is { Folds: false, Layers.Length: 0 };

    /// <summary>The game makes these names from the numbers of the units as well.</summary>
    public static string BodyName(int job, int element = 0) => $"P_1{job:D2}0000{element}";

    public static string SkinName(int job, bool isPlayer, int element = 0) => $"P_1{job:D2}{(isPlayer ? 1 : 2)}000{element}";

    public static string ToolName(int item) => $"P_{item:D6}";

    /// <summary>The name contains the last four digits of the dress.</summary>
    public static string DressName(int dress) => $"P_2001{dress % 10000:D4}";

    public static string WardenBodyIn(int dress) => Warden.WithOwnWay.Contains(dress) ? $"P_2000{dress % 10000:D4}" : WardenBody;

    /// <summary>All dresses are sewn for the same figure; some let it move in another way.</summary>
    static PackStep OfWarden(int dress) => Body(WardenBodyIn(dress), Warden.In(FirstDress) with { Manner = Warden.In(dress).Manner }, o =>
        o.With<QorPrincessExDressBodyData>(data => (data.shotWaitTime, data.pullMoveRatio) = (Shots.KickTouch, Warden.Follows(dress))));

    static PackStep Body(string name, Trade trade, Action<SceneObject>? more = null) => new(name, inputs =>
    {
        if (more != null)
        {
            inputs.AddFiles("World/Families", "*.cs");
            inputs.AddFiles("Skills/Crafts", "*.cs");
            inputs.AddFile("Skills/RoleSkills.cs");
            inputs.AddFile("Art/Figures/Warden.cs");
        }
        var skeleton = new StringBuilder();
        Figure.Make(trade).Skeleton.Describe(skeleton);
        inputs.Add(skeleton.Append(trade.Manner).Append(trade.IsFromWardrobe).ToString());
        inputs.Add(string.Join(';', trade.Costumes.Select(costume => $"{costume.Name} {string.Join(' ', costume.Layers)}")));
        inputs.AddFile("Managers/Shots.cs");
        inputs.AddFiles("Motion", "*.cs");
        ToyParts.AddCode(inputs);
    }, outputs => outputs.Bundle(Author.Template(name, o =>
    {
        var figure = Figure.Make(trade);
        ToyParts.AddBody(o, figure.Skeleton, figure.Height,
            trade.IsFromWardrobe ? SharedParts.Clips(trade.Manner) : ClipMaker.ForToy(trade.Manner), trade);
        more?.Invoke(o);
    }), SharedParts.Holds));

    /// <param name="isArmed">With the thing for the hand: guests bring theirs along.</param>
    /// <param name="hasOwn">That thing is a part by itself, and so is the one that is made for its owner.</param>
    static PackStep Skin(string name, Trade trade, bool isPlayer, bool isArmed = false, bool hasOwn = false) => new(name, inputs =>
    {
        inputs.Add(string.Concat(Figure.LayersOf(trade).Prepend(Figure.Make(trade, isPlayer).M).Select(model => model.Describe())));
        inputs.Add($"{trade.Face}{trade.IsFromWardrobe}{trade.Folds}{isArmed}{hasOwn}");
        if (trade.Folds || isArmed)
        {
            inputs.Add(ToolOf(trade).Describe());
            inputs.AddFile("Art/Clothing/Folded.cs");
        }
        ToyParts.AddCode(inputs);
    }, outputs =>
    {
        var figure = Figure.Make(trade.Bare, isPlayer);
        var faces = trade.IsFromWardrobe ? SharedParts.Faces(trade.Face) : ToyParts.Faces(trade.Face);
        var body = figure.M.Build();
        if (hasOwn)
        {
            var thing = Folded.Weapon(trade);
            outputs.Bundle(ToyParts.Skin(name, figure.Skeleton, body, faces, waits: true, thing.Larger(OwnSize, figure.Skeleton).InBrass(), thing),
                SharedParts.Holds);
            return;
        }
        outputs.Bundle(ToyParts.Skin(name, figure.Skeleton, isArmed ? body.And(Folded.Weapon(trade)) : body, faces,
            trade.Folds || trade.Costumes.Length == 0,
            trade.Folds ? [Folded.Box(trade), Folded.Weapon(trade)] : [.. Figure.LayersOf(trade).Select(model => model.Build())]), SharedParts.Holds);
    });

    static PackStep Goods(int item)
    {
        var name = "P_PA" + item;
        return new(name, inputs =>
        {
            inputs.Add(Model().Describe());
            ToyParts.AddCode(inputs);
        }, outputs => outputs.Bundle((item / 10000) switch
        {
            // Her other hand is lost in wide skirts.
            201 => Worn("Grip", item == Compass ? GoodsSize : HandSize),
            202 => Worn("Hat", HatSize),
            203 => Worn("Cape", BackSize),
            // Lights float by themselves.
            204 => ToyParts.Thing<QorAvatarNormalInstallationEquip>(name, Mesh(), "Name", size: GoodsSize,
                set: light => (light.SetAngle, light.WorldMapSetAngle, light.OffsetPosition) = (toBattleCamera, toMapCamera, overHead)),
            _ => Worn("Grip"),
        }));

        Template Worn(string node, float size = GoodsSize) => ToyParts.Thing<QorAvatarNormalEquip>(name, Mesh(), node, size: size);

        ModelMesh Mesh()
        {
            var mesh = Model().Build();
            return item switch
            {
                Compass => mesh.Turned(Aslant).Moved(highOnTheStaff),
                KiteWings => mesh.SweptBack(Swept).Moved(onTheBack),
                SoftRain => mesh.Moved(aboveTheRing),
                _ => (item / 10000) switch
                {
                    203 => mesh.Moved(onTheBack),
                    205 => mesh.Turned(Aslant).Moved(onTheStaff),
                    _ => mesh,
                },
            };
        }

        Model Model()
        {
            var model = new Model(null, ToolTriangles);
            Thing.Of(item)(model);
            return model;
        }
    }

    /// <param name="rank">The finest are a little larger, and have brass in place of wear.</param>
    /// <param name="isOwn">Twice as large, and with brass.</param>
    static PackStep Tool(int item, Trade trade, Color tint, int rank = 0, bool isOwn = false) => new(ToolName(item), inputs =>
    {
        inputs.Add(ToolOf(trade).Describe());
        inputs.Add($"{tint}{trade.InBothHands}{isOwn}{rank}{OwnWeapons.ReachesFlyers(item)}");
        ToyParts.AddCode(inputs);
    }, outputs =>
    {
        var tool = ToolOf(trade).Build();
        var (mesh, second, size) = (isOwn || rank >= Fine ? tool.InBrass() : tool.Dyed(tint), trade.InBothHands ? "Grip2" : "",
            isOwn ? 2 : 1 + .1f * rank);
        outputs.Bundle(OwnWeapons.ReachesFlyers(item)
            ? ToyParts.Thing<QorAvatarNormalExSkillEquip>(ToolName(item), mesh, "Grip", second, size,
                equip => equip.exEquipFeature = QorAvatarAdditionalData.ExEquipFeature.AntiAir)
            : ToyParts.Thing<QorAvatarNormalEquip>(ToolName(item), mesh, "Grip", second, size));
    });

    static PackStep Flock(int item, UnitDef unit) => new(ToolName(item), inputs =>
    {
        inputs.AddFile("Skills/SkillThings.cs");
        ToyParts.AddCode(inputs);
    }, outputs => outputs.Bundle(Follow(item, unit)));

    static Template Follow(int item, UnitDef unit, Action<QorAvatarNormalEquip>? set = null) => Author.Template(ToolName(item), o =>
    {
        const float size = .24f;
        o.Scaled(size, size, size).With<QorAvatarMultipleEquip>(flock =>
        {
            flock.attachNodeName = SmallTrades.Follower;
            set?.Invoke(flock);
        });
        o.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(unit.Name.En));
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });

    /// <summary>With the skill that it brings.</summary>
    static PackStep Other(ToolDef tool) => new(ToolName(tool.Item.Id), inputs =>
    {
        inputs.Add(ToolOf(tool.Look).Describe());
        inputs.Add($"{tool.Look.InBothHands}{tool.Who.HasFlock}{Fighters.SightOf(tool.Plays)}");
        ToyParts.AddCode(inputs);
    }, outputs =>
    {
        var (item, look) = (tool.Item.Id, tool.Look);
        outputs.Bundle(tool.Who.HasFlock ? Follow(item, tool.Plays, Brings)
            : ToyParts.Thing<QorAvatarNormalEquip>(ToolName(item), ToolOf(look).Build(), "Grip", look.InBothHands ? "Grip2" : "", set: Brings));

        void Brings(QorAvatarNormalEquip equip) => (equip.tapSkillNames, equip.normalSkillNames, equip.skillSight) =
            (tool.Plays.SkillNames(CompanionSkills.Tapped), tool.Plays.SkillNames(CompanionSkills.ForTurns), Fighters.SightOf(tool.Plays));
    });

    static Model ToolOf(Trade trade)
    {
        var model = new Model(null, ToolTriangles);
        trade.Tool(model);
        return model;
    }
}
