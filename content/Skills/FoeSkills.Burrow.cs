namespace Vantoria.Content.Skills;

// How the Hush of the Lantern Burrow strikes back.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Burrow => new()
    {
    };
}
