namespace Vantoria.Content.Skills;

// How the Hush of the Button Quarry strikes back.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Quarry => new()
    {
    };
}
