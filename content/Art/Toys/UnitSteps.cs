using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>The companions' bundles: for each trade a body, the dress of a member, that of the player, and the thing in the hand.</summary>
internal static class UnitSteps
{
    const int ToolTriangles = 320;

    /// <summary>An old tool is a well-used one of its trade.</summary>
    static readonly Color worn = new(.66f, .6f, .6f);

    public static IEnumerable<PackStep> All() =>
    [
        .. Units.All.SelectMany(unit => (PackStep[])[Body(unit), Skin(unit, isPlayer: true), Skin(unit, isPlayer: false), Tool(unit.WeaponId, Color.White)]),
        .. Items.All.Where(item => item.Category < 90).Select(item => Tool(item.Id, worn)),
    ];

    public static string BodyName(int job) => $"P_1{job:D2}00000";

    public static string SkinName(int job, bool isPlayer) => $"P_1{job:D2}{(isPlayer ? 1 : 2)}0000";

    public static string ToolName(int item) => $"P_{item:D6}";

    static PackStep Body(UnitDef unit)
    {
        var trade = Trades.Of(unit.Name.En);
        return new(BodyName(unit.Job), inputs =>
        {
            var skeleton = new StringBuilder();
            Figure.Make(trade).Skeleton.Describe(skeleton);
            inputs.Add(skeleton.Append(trade.Manner).ToString());
            inputs.AddFiles("Motion", "*.cs");
            ToyParts.AddCode(inputs);
        }, outputs => outputs.Bundle(Author.Template(BodyName(unit.Job), o =>
        {
            var figure = Figure.Make(trade);
            ToyParts.AddBody(o, figure.Skeleton, figure.Height, ClipMaker.ForToy(trade.Manner));
        })));
    }

    static PackStep Skin(UnitDef unit, bool isPlayer)
    {
        var trade = Trades.Of(unit.Name.En);
        var name = SkinName(unit.Job, isPlayer);
        return new(name, inputs =>
        {
            inputs.Add(Figure.Make(trade, isPlayer).M.Describe());
            inputs.Add(trade.Face.ToString());
            ToyParts.AddCode(inputs);
        }, outputs =>
        {
            var figure = Figure.Make(trade, isPlayer);
            var faces = ToyParts.Faces(trade.Face);
            outputs.Bundle(ToyParts.Skin(name, figure.Skeleton, figure.M.Build(), ToyParts.Felt(), ToyParts.Face(faces[0])), faces);
        });
    }

    static PackStep Tool(int item, Color tint)
    {
        var trade = Trades.Of(Units.All.First(unit => unit.WeaponCategory == item / 10000).Name.En);
        return new(ToolName(item), inputs =>
        {
            inputs.Add(Model().Describe());
            ToyParts.AddCode(inputs);
        }, outputs =>
        {
            var felt = ToyParts.Felt();
            felt.Color = tint;
            outputs.Bundle(ToyParts.Thing(ToolName(item), Model().Build(), felt));
        });

        Model Model()
        {
            var model = new Model(null, ToolTriangles);
            trade.Tool(model);
            return model;
        }
    }
}
