using Vantoria.Content.World;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Stages that look different while a certain foe stands in them: it has moved the boards, and brought something along. The table random_stage_datas
/// tells which foe goes with which place.
/// </summary>
internal static class OtherPlaces
{
    /// <summary>Their numbers in the area are those of the usual places and this.</summary>
    const int Beyond = 50;

    public static readonly StageDef[] All =
        [.. ((int[])[104, 204, 305, 401, 402, 403, 404, 405, 406, 407, 10043]).Select(Stages.Of).Select(stage => stage with { Place = stage.Place + Beyond })];

    /// <summary>The layout that it is instead of; null for a usual one.</summary>
    public static string? UsualOf(string layout)
    {
        var number = layout.IndexOf('-') + 1;
        return layout.Length > number + 1 && layout[number] >= '5' ? $"{layout[..number]}{int.Parse(layout[number..]) - Beyond}" : null;
    }
}
