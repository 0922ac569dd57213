namespace Vantoria.Content.Skills;

// What gimmicks of the Button Quarry do.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Quarry => [];
}
