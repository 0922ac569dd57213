using Vantoria.Content.Motion;

namespace Vantoria.Content.Art.Figures;

/// <summary>Definition of a companion's look: proportions, face, way of moving, clothes, and the item in the hand.</summary>
/// <param name="Dress">Models the body's clothes and hair.</param>
/// <param name="Tool">Models the item around the hand that holds it; it points up.</param>
internal sealed record Trade(Build Build, FaceLook Face, Manner Manner, Action<Figure> Dress, Action<Model> Tool, bool InBothHands = false)
{
    /// <summary>For companions who are dressed from the wardrobe.</summary>
    public Clothing.Dye Dye { get; init; }

    /// <summary>Worn over all else, and taken off one by one: each is a skin of its own.</summary>
    public Action<Figure>[] Layers { get; init; } = [];

    /// <summary>Visible layers of each costume. The first costume is the default.</summary>
    public (string Name, int[] Layers)[] Costumes { get; init; } = [];

    /// <summary>The same figure without those layers.</summary>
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
