namespace Vantoria.Content.Skills;

// What gimmicks of the Tide Marble do.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Tides => [];
}
