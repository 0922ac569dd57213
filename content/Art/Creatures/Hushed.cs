using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>
/// A companion whose voice was taken: the companion's figure in grey felt, with a scarf over the mouth and a warm patch instead of the bell.
/// </summary>
internal static class Hushed
{
    const int Scarf = 0xB8506A, Warm = 0xFFC04A, ScarfTriangles = 700;

    public static FaceLook Face(Trade trade) =>
        trade.Face with { Iris = 0xE8F0F8, Brow = 0x5A566E, Eyes = Eyes.Hush, Mouth = Mouth.None, Cheek = null };

    public static ModelMesh Body(Trade trade)
    {
        var figure = Figure.Make(trade);
        var silence = new Model(figure.Skeleton, ScarfTriangles);
        silence.At("Head").Yarn(Scarf).Ring(figure.H(0, -.58f, .04f), figure.B.Head.X * .96f, .15f, Turned(-8, 0, 0));
        silence.At("Spine").Yarn(Scarf)
            .Cone(V(.16f, figure.Neck + .02f, figure.B.Chest + .08f), V(.26f, figure.Neck - .34f, figure.B.Chest + .16f), .09f, .12f);
        if (figure.BellPlace is { } bell)
            silence.At(figure.BellBone).Felt(Warm).Ball(bell + V(0, 0, .02f), V(.13f, .14f, .09f)).Lit(1.2f);
        return figure.M.Build().And(Folded.Weapon(trade)).InGrey().And(silence.Build());
    }
}
