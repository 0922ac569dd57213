/*
 * Sets the turns of five enemy models, merged into `everywhere`.
 */
namespace Vantoria.Content.Skills;

// How the Hush of the Tide Marble strikes back.
internal static partial class FoeSkills
{
    /// <summary>
    /// Position names the skill: P_Undertow's `Hook` is "Turn3", so reordering changes what each
    /// name holds.
    /// </summary>
    static Dictionary<string, Action<SceneObject>[]> Tides => new()
    {
        ["P_Ebbling"] = [Spit("Drop", 2, 12), Spit("Blob", 2, 12)],
        ["P_Buoyback"] = [Ram(3, 1.1f), Toll(4.5f, .6f)],
        ["P_SeasideRock"] = [Spit("Blob", 2, 12), Ram(3.2f, 1.1f)],
        ["P_FoghornHermit"] = [Toll(9, .7f), SpitAtEach("Drop", 3, 20)],
        ["P_Undertow"] = [Stamp(7, .9f), SpitAtEach("Drop", 4, 22), Hook(13)],
    };
}
