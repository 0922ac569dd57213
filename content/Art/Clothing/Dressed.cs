using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>A piece of clothing in the colours of its wearer.</summary>
internal delegate void Worn(Figure f, Dye c);

/// <summary>A thing for the hand, modelled around it; up is where it points.</summary>
internal delegate void Held(Model m, Dye c);

/// <summary>Defines a companion in one line: a build, a face, colours, an item for the hand, and the clothes from the skin outwards.</summary>
internal static class Dressed
{
    public static Trade As(Build build, FaceLook face, Dye dye, Manner manner, Held held, params Worn[] worn) =>
        new(build, face, manner, f =>
        {
            f.Head(dye.Skin);
            Wear(f, dye, worn);
        }, m => held(m, dye))
        { Dye = dye };

    /// <summary>A shape without a head of its own: the first piece brings the face.</summary>
    public static Trade Whole(Build build, FaceLook face, Dye dye, Manner manner, Held held, params Worn[] worn) =>
        new(build, face, manner, f => Wear(f, dye, worn), m => held(m, dye)) { Dye = dye };

    /// <summary>The same thing in each hand.</summary>
    public static Trade Twice(this Trade trade) => trade with { InBothHands = true };

    /// <summary>For companions who wait folded into a box.</summary>
    public static Trade Folding(this Trade trade) => trade with { Manner = trade.Manner with { Folds = true } };

    /// <param name="layers">Go on over everything else, and can be taken off.</param>
    /// <param name="costumes">Which of them are seen; the first one is the usual. Without any the first layer waits until a battle shows it.</param>
    public static Trade Under(this Trade trade, Worn[] layers, params (string Name, int[] Layers)[] costumes) =>
        trade with { Layers = Array.ConvertAll(layers, piece => new Action<Figure>(f => piece(f, trade.Dye))), Costumes = costumes };

    static void Wear(Figure f, Dye dye, Worn[] worn)
    {
        foreach (var piece in worn)
            piece(f, dye);
        f.Bell(f.BellPlace ?? V(0, f.Neck - .10f, f.B.Chest + .06f), .065f, f.BellBone);
    }
}
