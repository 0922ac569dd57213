namespace Vantoria.Content.Skills;

// What gimmicks of the Long Yarn do.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Yarn => [];
}
