using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>
/// The travelling box into which some companions fold while they wait: one for all, in their colours, with their thing as a handle.
/// </summary>
internal static class Folded
{
    const int BoxTriangles = 900, ToolTriangles = 320;

    public static ModelMesh Box(Trade trade)
    {
        var box = new Model(Figure.Make(trade).Skeleton, BoxTriangles).At("Hips");
        Model(box, trade.Dye);
        var handle = new Model(null, ToolTriangles);
        trade.Tool(handle);
        var thing = handle.Build();
        // Whatever it is, it lies across the lid with its middle in the middle.
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in thing.Vertices)
            (low, high) = (Vector3.Min(low, corner.Place), Vector3.Max(high, corner.Place));
        var size = MathF.Min(.92f / (high.Y - low.Y), .44f / (high.X - low.X));
        return box.Build().With(thing, Matrix4x4.CreateTranslation(-(low + high) / 2) * Matrix4x4.CreateScale(size)
            * Matrix4x4.CreateFromQuaternion(Turned(0, 0, -90)) * Matrix4x4.CreateTranslation(0, .84f + (high.X - low.X) * size / 2, 0));
    }

    /// <summary>The thing in the hand as a part of the dress, so that it can be hidden with it.</summary>
    public static ModelMesh Weapon(Trade trade)
    {
        var model = new Model(Figure.Make(trade).Skeleton, trade.InBothHands ? 2 * ToolTriangles : ToolTriangles).In("Grip");
        trade.Tool(model);
        if (trade.InBothHands)
            trade.Tool(model.In("Grip2"));
        return model.Build();
    }

    static void Model(Model m, Dye c)
    {
        m.Felt(c.Large).Box(V(0, .29f, 0), V(.50f, .25f, .38f), .07f);
        m.Felt(Dye.Ink).Box(V(0, .58f, 0), V(.44f, .11f, .33f), .03f);
        var lid = Turned(-9, 0, 0);
        m.Felt(c.Large).Box(V(0, .77f, -.02f), V(.52f, .09f, .40f), .06f, turn: lid);
        foreach (var x in Figure.Sides)
        {
            m.Felt(Dye.Cream).Box(V(x * .28f, .29f, 0), V(.06f, .265f, .40f), .03f)
                .Box(V(x * .28f, .77f, -.02f), V(.06f, .105f, .42f), .03f, .002f, lid);
            m.Metal(Dye.Brass).Ball(V(x * .46f, .09f, .34f), .075f).Ball(V(x * .46f, .09f, -.34f), .075f);
            // Somebody looks who is next.
            m.Felt(0xFFFFFF).Ball(V(x * .10f, .60f, .335f), V(.080f, .078f, .04f)).Lit(.6f);
            m.Felt(Dye.Ink).Ball(V(x * .10f + .02f, .595f, .37f), V(.038f, .046f, .02f));
        }
        m.Metal(Dye.Brass).Box(V(0, .44f, .39f), V(.065f, .075f, .03f), .02f);
    }
}
