/*
 * Lists the pack steps for foes, allies, guests and pets, each a whole unit in a bundle of its
 * own. Like builds figures dressed for a trade, Step builds creatures from a Kind. Both hand over
 * two functions: one names what the bundle is made from, the other builds the model, its nodes,
 * skins and faces. The battle parts come from the function passed as fights, mostly one of
 * Fighters. What shapes a unit has to be named among the inputs as well.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CupboardTheatre;

namespace Vantoria.Content.Art.Toys;

/// <summary>The bundles of enemies and pets: whole units with their bodies.</summary>
internal static class CreatureSteps
{
    /// <summary>
    /// A unit with a voice wears a companion's figure and goes through Like, one without goes
    /// through Step. Several enemies can share a model, hence Distinct: the model's name is also
    /// the name of the step.
    /// </summary>
    public static IEnumerable<PackStep> All() =>
    [
        .. Enemies.All.Where(enemy => enemy.Voice == null).Select(enemy => enemy.Model).Distinct()
            .Select(model => Step(model, Hush.Of(model), (o, name, kind) => Fighters.AddFoe(o, name, kind.Height, kind.Air))),
        .. Enemies.All.Where(enemy => enemy.Voice != null)
            .Select(enemy => Like(enemy.Model, Trades.Of(enemy.Voice!), Hushed.Face, Hushed.Body, Fighters.AddFoe)),
        .. Allies.All.Where(ally => ally.Voice == null)
            .Select(bird => Step(bird.Model, Friends.Of(bird.Name.En), (o, _, _) => Fighters.AddBird(o, steals: bird == Allies.ThievingGull))),
        .. Allies.All.Where(ally => ally.Voice != null)
            .Select(ally => Like(ally.Model, Trades.Of(ally.Voice!).After(Weather.Bleached), trade => trade.Face,
                trade => Figure.Make(trade).M.Build().And(Folded.Weapon(trade)), (o, _, _, _) => Fighters.AddAlly(o, ally))),
        // Dresses call them.
        .. Dresses.All.Where(dress => dress.IsHelperHushed).Select(dress => Units.Of(dress.Helper)).Distinct()
            .Select(guest =>
                Like(GuestName(guest), Trades.Of(guest.Name.En), Hushed.Face, Hushed.Body, (o, _, _, _) => Fighters.AddCompanion(o, guest))),
        Step(WoolBall, Hush.Wool, (o, _, _) => Fighters.AddWoolBall(o), ClipMaker.ForToy),
        // Creatures that never fight.
        .. HouseGuests.All.Concat(Boats.All).Concat(Giants.All).Select(guest => Step(guest.Name, guest.Kind, (_, _, _) => { })),
        .. Pets.All.Select(pet => Step(PetName(pet.Id), Friends.Of(pet.Name.En), Fighters.AddPet)),
    ];

    public const string WoolBall = "P_WoolBall";

    /// <summary>Name of a guest, who has no voice.</summary>
    public static string GuestName(UnitDef guest) => $"P_Guest{guest.Name.En.Replace(" ", "")}";

    /// <summary>
    /// Pads the number to seven digits: pet 42 becomes P_Pet_0000042.
    /// </summary>
    public static string PetName(int pet) => $"P_Pet_{pet:D7}";

    /// <summary>A companion's figure that another unit uses, with its tool.</summary>
    static PackStep Like(string name, Trade trade, Func<Trade, FaceLook> face, Func<Trade, ModelMesh> skin,
        Action<SceneObject, string, float, float> fights) => new(name, inputs =>
        {
            inputs.Add(Figure.Make(trade).M.Describe());
            inputs.Add($"{trade.Face}{trade.Manner}{string.Concat(Figure.LayersOf(trade).Select(model => model.Describe()))}");
            inputs.AddFile("Art/Creatures/Hushed.cs");
            inputs.AddFiles("Skills/Crafts", "*.cs");
            inputs.AddFile("Art/Clothing/Folded.cs");
            inputs.AddFile("Skills/Endings.Strikers.cs");
            inputs.AddFiles("Motion", "*.cs");
            AddCode(inputs);
        }, outputs =>
        {
            var figure = Figure.Make(trade);
            var faces = ToyParts.Faces(face(trade));
            outputs.Bundle(UnitRoots.Make(name, body =>
            {
                // Must come first: the skins below are bound to the nodes it returns.
                var nodes = ToyParts.AddBody(body, figure.Skeleton, figure.Height, ClipMaker.ForToy(trade.Manner), trade);
                // The skin is made from the bare trade, because the clothes follow as layers with
                // skins of their own.
                ToyParts.AddSkin(body, skin(trade.Bare), nodes, ToyParts.Felt(), ToyParts.Face(faces[0]));
                // The index is added to the name of each layer's mesh, so that layers with the
                // same name can be told apart within the bundle.
                foreach (var (i, layer) in Figure.LayersOf(trade).Index())
                    ToyParts.AddSkin(body, layer.Build().InGrey(), nodes, ToyParts.Felt()).SharedMesh!.Name += i;
                ToyParts.AddFaces(body, faces);
            }, unit => fights(unit, name, figure.Height, 0)));
        });

    /// <param name="fights">Adds the components for battle; gets the root object and the creature's name.</param>
    /// <param name="clips">Clips; those of creatures, unless it flies like a companion.</param>
    static PackStep Step(string name, Kind kind, Action<SceneObject, string, Kind> fights, Func<Manner, Clip[]>? clips = null) => new(name, inputs =>
    {
        inputs.Add(Creature.Make(kind).M.Describe());
        // Fighters.AddFoe writes these skill names into the unit, so they count among what the
        // bundle is made from.
        inputs.Add($"{kind}{string.Concat(FoeSkills.Names(name))}");
        // Only the troupe carries further costumes, which AddCostumes builds into the same bundle;
        // their models have to be named too.
        if (name == Hush.Troupe)
            inputs.Add(string.Join(';', Hush.OtherCostumes.Select(look => Creature.Make(look).M.Describe())));
        inputs.AddFiles("Motion", "*.cs");
        inputs.AddFile("Skills/Endings.Strikers.cs");
        AddCode(inputs);
    }, outputs =>
    {
        var creature = Creature.Make(kind);
        var faces = ToyParts.Faces(kind.Face);
        outputs.Bundle(UnitRoots.Make(name, body =>
        {
            // Without clips of its own a unit moves like a creature; the ball of wool passes
            // ClipMaker.ForToy instead.
            var nodes = ToyParts.AddBody(body, creature.Skeleton, kind.Height, (clips ?? ClipMaker.ForCreature)(kind.Manner));
            ToyParts.AddSkin(body, creature.M.Build(), nodes, ToyParts.Felt(), ToyParts.Face(faces[0]));
            ToyParts.AddFaces(body, faces);
            // These calls are made for each unit of Step, pets and guests included. Only the
            // costumes below depend on a condition here.
            FoeTricks.HasOtherSleeves(body, creature.Skeleton, nodes);
            FoeTricks.HangOnWheels(body, nodes);
            FoeTricks.WindUp(body, nodes);
            FoeTricks.FitHelmet(body, nodes);
            FoeTricks.ComesOut(body, nodes);
            FoeTricks.WearsArmour(body, name, creature.Skeleton, nodes);
            FoeTricks.Light(body, name, nodes);
            FoeTricks.HidesInTheDark(body, creature.M.Build(), nodes, faces[0]);
            if (name == Hush.Troupe)
                AddCostumes(body, nodes);
        }, unit => fights(unit, name, kind)));
    });

    static void AddCode(Inputs inputs)
    {
        // The pattern is FoeTricks*.cs, so it also takes in further files whose names begin with
        // that of the class.
        inputs.AddFiles("Art/Toys", nameof(FoeTricks) + "*.cs");
        inputs.Add(WaveHints.Order);
        inputs.AddFile("Skills/Ailing.cs");
        inputs.AddFile("Sound/Effects/Voices.cs");
        ToyParts.AddCode(inputs);
    }

    /// <summary>All on the same nodes; the director of the troupe assigns them.</summary>
    static void AddCostumes(SceneObject body, Dictionary<string, SceneObject> nodes)
    {
        var wardrobe = body.Child("Wardrobe");
        // The troupe's own look comes first, then the others in the order of OtherCostumes. Each
        // becomes a child of the wardrobe in this order.
        foreach (var look in (ReadOnlySpan<Kind>)[Hush.Of(Hush.Troupe), .. Hush.OtherCostumes])
        {
            var model = Creature.Make(look).M.Build();
            wardrobe.Child("Costume").With<QorSkinChange>(costume =>
            {
                costume.skinMesh = model.ToMesh($"costume {wardrobe.Transform.Count}");
                // The bones are kept by name, so that a costume can be fitted to the nodes the
                // body already has.
                costume.boneNames = model.Bones;
            });
        }
        // The controller sits on the parent of the body and is used without a check, so it must
        // have been added before the body is filled.
        body.Transform.Parent!.Object.Get<QorClaraDollsEnemyBattleController>()!.m_ModelOffset = nodes[Skeleton.Root].Transform;
    }
}
