using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Figures;

/// <summary>How a companion is made: proportions, face, way of moving, what it wears, and the thing in its hand.</summary>
/// <param name="Dress">Models everything that goes with the body.</param>
/// <param name="Tool">Models the thing around the hand that holds it; up is where it points.</param>
internal sealed record Trade(Build Build, FaceLook Face, Manner Manner, Action<Figure> Dress, Action<Model> Tool, bool InBothHands = false)
{
    /// <summary>Of those who are dressed out of the wardrobe.</summary>
    public Clothing.Dye Dye { get; init; }

    /// <summary>Worn over all else, and taken off one by one: each is a skin of its own.</summary>
    public Action<Figure>[] Layers { get; init; } = [];

    /// <summary>Which of those are seen in which costume. The first one is worn until something else is.</summary>
    public (string Name, int[] Layers)[] Costumes { get; init; } = [];

    /// <summary>Without them.</summary>
    public Trade Bare => Layers.Length == 0 ? this : this with { Layers = [], Costumes = [] };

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
