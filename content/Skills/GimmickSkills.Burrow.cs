namespace Vantoria.Content.Skills;

// What gimmicks of the Lantern Burrow do.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Burrow => [];
}
