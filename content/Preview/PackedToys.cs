using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview;

/// <summary>Puts toys into the scene out of their packed bundles, dressed as the game dresses them.</summary>
internal sealed class PackedToys(string outFolder)
{
    readonly Dictionary<string, Bundle> bundles = [];

    public static IEnumerable<string> Names =>
    [
        .. Units.All.Select(unit => unit.Name.En), .. WardenDresses.Select(dress => dress.Name.En), .. Enemies.All.Select(enemy => enemy.Name.En)
        .Distinct(), .. Pets.All.Select(pet => pet.Name.En),
    ];

    static IEnumerable<DressDef> WardenDresses => Dresses.All.Where(dress => dress.IsDress);

    /// <summary>A companion, an enemy or a pet by its English name, the bell-warden by that of her dress.</summary>
    public SceneObject Put(string name, Transform parent)
    {
        if (Units.All.FirstOrDefault(unit => unit.Name.En == name) is { } unit)
            return PutUnit(unit, parent);
        if (WardenDresses.FirstOrDefault(dress => dress.Name.En == name) is { } dress)
        {
            var warden = Load(UnitSteps.WardenBody, parent);
            Wear(UnitSteps.DressName(dress.Id), warden);
            return warden;
        }
        var bundle = Enemies.All.FirstOrDefault(enemy => enemy.Name.En == name)?.Model
            ?? CreatureSteps.PetName(Pets.All.FirstOrDefault(pet => pet.Name.En == name)?.Id
                ?? throw new KeyNotFoundException($"There is no {name}"));
        return Load(bundle, parent);
    }

    SceneObject PutUnit(UnitDef unit, Transform parent)
    {
        var body = Load(UnitSteps.BodyName(unit.Job), parent);
        Wear(UnitSteps.SkinName(unit.Job, isPlayer: false), body);
        // The weapon of a guest is a part of their dress.
        if (unit.IsGuest)
            return body;
        Hold(UnitSteps.ToolName(unit.WeaponId), body, "Grip");
        if (Art.Figures.Trades.Of(unit.Name.En).InBothHands)
            Hold(UnitSteps.ToolName(unit.WeaponId), body, "Grip2");
        return body;
    }

    /// <summary>Binds the skin's meshes to the body's nodes by their names.</summary>
    void Wear(string skin, SceneObject body)
    {
        var worn = Load(skin, body.Transform);
        foreach (var renderer in worn.GetAllBelow<SkinnedMeshRenderer>(inactive: true))
            renderer.Bones = Array.ConvertAll(renderer.Bones, bone => body.Transform.FindBelow(bone!.Name));
        Objects.DestroyNow(worn.Transform.Find("Turn")!.Object);
    }

    void Hold(string thing, SceneObject body, string node) => Load(thing, body.Transform.FindBelow(node)!);

    SceneObject Load(string name, Transform parent)
    {
        if (!bundles.TryGetValue(name, out var bundle))
        {
            var path = Path.Combine(outFolder, PatchList.Folder, name + ".csv");
            bundles.Add(name, bundle = File.Exists(path) ? Bundle.OpenFile(path) : throw new KeyNotFoundException($"{path} is not packed yet"));
        }
        return Objects.Instantiate(bundle.Load<Template>(name), parent)!;
    }
}
