using Vantoria.Content.Art.Pictures;
using Vantoria.Content.World;

namespace Vantoria.Content.Managers;

/// <summary>Maps each icon to its atlas.</summary>
internal static class Icons
{
    /// <summary>Shipped with the program, because the manager holds its atlas from the start.</summary>
    public const string Skills = "P_IconSkills";

    public static IEnumerable<Template> Templates() =>
    [
        Manager<QorIconManager2>(icons => icons.atlasNameArray =
            ["P_IconFrames", .. Units.Families.Select(IconSteps.OfFamily), "P_IconPets", "P_IconItems", "P_IconDresses", "P_IconWorn"]),
        Manager<QorEventStageIconManager>(icons => icons.atlasNameArray = [BoatIcons.Name]),
        Manager<QorSubjugationIconManager>(icons => icons.atlasNameArray = [WantedIcons.Name]),
        Manager<QorSkillIconManager>(icons => icons.atlasArray = [new() { Name = Skills }]),
    ];

    static Template Manager<T>(Action<T> set) where T : Component => Author.Template(typeof(T).Name, o => o.With(set));
}
