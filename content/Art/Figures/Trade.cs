using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Figures;

/// <summary>How a companion is made: proportions, face, way of moving, what it wears, and the thing in its hand.</summary>
/// <param name="Dress">Models everything that goes with the body.</param>
/// <param name="Tool">Models the thing around the hand that holds it; up is where it points.</param>
internal sealed record Trade(Build Build, FaceLook Face, Manner Manner, Action<Figure> Dress, Action<Model> Tool, bool InBothHands = false)
{
    /// <summary>Of those who are dressed out of the wardrobe.</summary>
    public Clothing.Dye Dye { get; init; }

    public bool Folds => Manner.Folds;

    public bool IsFromWardrobe => Dye != default;

    /// <summary>The same after much sun or soot, with all that it carries.</summary>
    public Trade After(Weather weather) => this with
    {
        Dress = figure =>
        {
            figure.M.Weather = weather;
            Dress(figure);
        },
        Tool = thing =>
        {
            thing.Weather = weather;
            Tool(thing);
        },
    };
}
