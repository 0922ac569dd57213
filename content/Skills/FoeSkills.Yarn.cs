/*
 * Supplies `everywhere` with the moves of five enemy models.
 */
namespace Vantoria.Content.Skills;

// How the Hush of the Long Yarn strikes back.
internal static partial class FoeSkills
{
    /// <summary>
    /// A property, so it can be read whatever order the static fields of the partial class are set
    /// in.
    /// </summary>
    static Dictionary<string, Action<SceneObject>[]> Yarn => new()
    {
        ["P_Threadling"] = [Spit("Drop", 2, 14), Dust(2, 9, .5f)],
        ["P_Bobbinback"] = [Ram(3, 1.1f), Hook(9)],
        ["P_FlossHumbug"] = [Spit("Blob", 2, 12), Ram(3.2f, 1.1f)],
        ["P_LeftPuppet"] = [SpitAtEach("Blob", 3, 20), Toll(8, .7f)],
        ["P_GreatKnot"] = [Hook(13), Stamp(7, .9f), SpitAtEach("Blob", 4, 22)],
    };
}
