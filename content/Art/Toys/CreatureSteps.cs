using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>The bundles of enemies and pets: whole units with their bodies.</summary>
internal static class CreatureSteps
{
    public static IEnumerable<PackStep> All() =>
    [
        .. Enemies.All.Select(enemy => enemy.Model).Distinct().Select(model => Step(model, Hush.Of(model), Fighters.AddFoe)),
        .. Pets.All.Select(pet => Step(PetName(pet.Id), Friends.Of(pet.Name.En), Fighters.AddPet)),
    ];

    public static string PetName(int pet) => $"P_Pet_{pet:D7}";

    /// <param name="fights">Gets the object at the top and the name of the creature.</param>
    static PackStep Step(string name, Kind kind, Action<SceneObject, string, Kind> fights) => new(name, inputs =>
    {
        inputs.Add(Creature.Make(kind).M.Describe());
        inputs.Add($"{kind}");
        inputs.AddFiles("Motion", "*.cs");
        ToyParts.AddCode(inputs);
    }, outputs =>
    {
        var creature = Creature.Make(kind);
        var faces = ToyParts.Faces(kind.Face);
        outputs.Bundle(UnitRoots.Make(name, body =>
        {
            var nodes = ToyParts.AddBody(body, creature.Skeleton, kind.Height, ClipMaker.ForCreature(kind.Manner));
            ToyParts.AddSkin(body, creature.M.Build(), nodes, ToyParts.Felt(), ToyParts.Face(faces[0]));
            ToyParts.AddFaces(body, faces);
            FoeTricks.HangOnWheels(body, nodes);
        }, unit => fights(unit, name, kind)));
    });
}
