using Vantoria.Game.Battle.Stage.Scenery;

namespace Vantoria.Content.Art.Scenery;

/// <summary>What belongs to grounds that end above the water.</summary>
internal static class Piers
{
    /// <summary>As far as the winners' line reaches over the edge.</summary>
    const float Over = 3.1f;

    /// <summary>A gangway for the winners.</summary>
    /// <param name="edge">Where the ground ends.</param>
    /// <param name="behind">It lies behind what is painted of the ground, and hidden by it at first.</param>
    public static void AddGangway(SceneObject wave, PlaceParts parts, float edge, float height, float behind)
    {
        var way = wave.Child("Gangway").At(behind, 0, edge - Over);
        parts.AddPainted(way, "gangway", () => Paint(height * Landscape.Points));
        way.With<Gangway>(boards => boards.length = Over);
    }

    static Canvas Paint(float top)
    {
        const float width = Over * Landscape.Points;
        var c = new Canvas(-8, -14, width + 10, top + 8, 1.6f) { Grain = 1.1f };
        foreach (var x in (ReadOnlySpan<float>)[width * .34f, width - 18])
            c.Wood(Shape.Box(x, top / 2 - 10, 15, top, 4), 0x8A5E44, 3, 4, degrees: 90, ink: 1.6f);
        c.Wood(Shape.Box(width / 2, top - 17, width, 10, 3), 0x9C7458, 3, 3, ink: 1.4f);
        for (float x = 0; x < width - 20; x += width / 6)
            c.Wood(Shape.Box(x + width / 12, top - 6, width / 6 - 1.5f, 13, 3), (int)(x / width * 6 + .5f) % 2 == 0 ? 0xD8A670 : 0xC8945E, 3, 4, ink: 1.6f);
        return c;
    }
}
