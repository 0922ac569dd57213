using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>
/// The travelling box into which some companions fold while they wait, in their colours and with their thing as a handle.
/// </summary>
internal static class Folded
{
    const int BoxTriangles = 900, ToolTriangles = 320;

    public static ModelMesh Box(Trade trade)
    {
        var box = new Model(Figure.Make(trade).Skeleton, BoxTriangles).At("Hips");
        Model(box, trade);
        var handle = new Model(null, ToolTriangles);
        trade.Tool(handle);
        var thing = handle.Build();
        // The tool lies centred across the lid.
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in thing.Vertices)
            (low, high) = (Vector3.Min(low, corner.Place), Vector3.Max(high, corner.Place));
        var size = MathF.Min(.92f / (high.Y - low.Y), .44f / (high.X - low.X));
        return box.Build().With(thing, Matrix4x4.CreateTranslation(-(low + high) / 2) * Matrix4x4.CreateScale(size)
            * Matrix4x4.CreateFromQuaternion(Turned(0, 0, -90)) * Matrix4x4.CreateTranslation(0,
                (IsRound(trade) ? .88f : RiseOf(trade) > 0 ? .96f + RiseOf(trade) : .84f) + (high.X - low.X) * size / 2, 0));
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

    /// <summary>A trunk for the tall, a hatbox for the small and the round, a chest for all others.</summary>
    static void Model(Model m, Trade trade)
    {
        var c = trade.Dye;
        var lid = Turned(-9, 0, 0);
        var (rise, isRound) = (RiseOf(trade), IsRound(trade));
        var front = isRound ? .43f : .335f;
        if (isRound)
        {
            m.Felt(c.Large).Skirt(V(0, .29f, 0), .25f, .42f, .44f, .06f).Ball(V(0, .29f, 0), V(.42f, .22f, .42f));
            m.Felt(Dye.Ink).Ball(V(0, .58f, 0), V(.42f, .16f, .42f));
            m.Felt(c.Large).Ball(V(0, .77f, -.02f), V(.50f, .13f, .50f));
            m.Felt(Dye.Cream).Ring(V(0, .14f, 0), .46f, .05f).Ring(V(0, .46f, 0), .47f, .05f).Ring(V(0, .74f, -.02f), .49f, .06f, lid);
        }
        else
        {
            var high = .25f + rise / 2;
            m.Felt(c.Large).Box(V(0, .04f + high, 0), V(.50f - rise / 2, high, .38f), .07f);
            m.Felt(Dye.Ink).Box(V(0, .58f + rise, 0), V(.44f - rise / 2, .11f, .33f), .03f);
            m.Felt(c.Large).Box(V(0, .77f + rise, -.02f), V(.52f - rise / 2, .09f, .40f), .06f, turn: lid);
            if (rise > 0)
                m.Felt(c.Large).Ball(V(0, .82f + rise, -.02f), V(.42f, .17f, .37f));
        }
        foreach (var x in Figure.Sides)
        {
            if (rise > 0)
                // Corners of brass, as it travels upright.
                m.Metal(Dye.Brass).Box(V(x * .37f, .12f, 0), V(.08f, .09f, .40f), .03f).Box(V(x * .37f, .42f + rise, 0), V(.08f, .09f, .40f), .03f);
            else if (!isRound)
                m.Felt(Dye.Cream).Box(V(x * .28f, .29f, 0), V(.06f, .265f, .40f), .03f)
                    .Box(V(x * .28f, .77f, -.02f), V(.06f, .105f, .42f), .03f, .002f, lid);
            if (!isRound && rise == 0)
                m.Metal(Dye.Brass).Ball(V(x * .46f, .09f, .34f), .075f).Ball(V(x * .46f, .09f, -.34f), .075f);
            // Two eyes look out of the box.
            m.Felt(0xFFFFFF).Ball(V(x * .10f, .60f + rise, front), V(.080f, .078f, .04f)).Lit(.6f);
            m.Felt(Dye.Ink).Ball(V(x * .10f + .02f, .595f + rise, front + .035f), V(.038f, .046f, .02f));
        }
        m.Metal(Dye.Brass).Box(V(0, .44f + rise, front + .055f), V(.065f, .075f, .03f), .02f);
    }

    static float RiseOf(Trade trade) => trade.Build.Torso >= .6f ? .24f : 0;

    static bool IsRound(Trade trade) => RiseOf(trade) == 0 && (trade.Build.Torso < .45f || trade.Build.Belly > .4f || trade.Build.Legs > .3f);
}
