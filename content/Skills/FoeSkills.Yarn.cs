namespace Vantoria.Content.Skills;

// How the Hush of the Long Yarn strikes back.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Yarn => new()
    {
    };
}
