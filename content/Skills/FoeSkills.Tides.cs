namespace Vantoria.Content.Skills;

// How the Hush of the Tide Marble strikes back.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Tides => new()
    {
    };
}
