using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>Everything that lies in the bag or is worn, as toys in one bundle. Tools, pets and dresses have bundles of their own.</summary>
internal static class ThingSteps
{
    const int Triangles = 900;

    /// <summary>What is made for a guest comes as a part of his dress, and lies in the bag only until then.</summary>
    static readonly Dictionary<int, Trade> ofGuests = Units.All.Where(unit => unit.IsGuest && unit.OwnWeapon != null)
        .ToDictionary(unit => unit.Weapons.Last().Id, unit => Trades.Of(unit.Name.En));

    static IEnumerable<int> Ids =>
        [
            .. Items.All.Where(item => !item.IsWeapon).Select(item => item.Id),
            .. Dresses.All.Where(dress => !dress.IsDress).Select(dress => dress.Id), .. ofGuests.Keys,
        ];

    public static PackStep Step => new(ThingToy.Bundle, inputs =>
    {
        foreach (var id in Ids)
            inputs.Add(id + ModelOf(id).Describe());
        ToyParts.AddCode(inputs);
    }, outputs =>
    {
        (int Id, ModelMesh Mesh)[] all = [.. Ids.AsParallel().AsOrdered().Select(id => (id, Shape(id)))];
        outputs.Bundle(ThingToy.Bundle, [.. all.Select(thing => Author.Template(ThingToy.NameOf(thing.Id), o =>
        {
            o.With<MeshHolder>(holder => holder.SharedMesh = thing.Mesh.ToMesh(o.Name));
            o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        }))]);
    });

    static ModelMesh Shape(int id) => ofGuests.ContainsKey(id) ? ModelOf(id).Build().InBrass() : ModelOf(id).Build();

    static Model ModelOf(int id)
    {
        var model = new Model(null, Triangles);
        (ofGuests.TryGetValue(id, out var trade) ? trade.Tool : Thing.Of(id))(model);
        return model;
    }
}
