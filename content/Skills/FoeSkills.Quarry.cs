/*
 * Gives five enemy models their moves by turn, which `everywhere` turns into skills.
 */
namespace Vantoria.Content.Skills;

// How the Hush of the Button Quarry strikes back.
internal static partial class FoeSkills
{
    /// <summary>
    /// P_Shankling's `Dust` hits twice, .15 seconds apart, at half power each.
    /// </summary>
    static Dictionary<string, Action<SceneObject>[]> Quarry => new()
    {
        ["P_Shankling"] = [Ram(3.2f, 1.1f), Dust(2, 9, .5f)],
        ["P_Thimbleguard"] = [Stamp(5, .7f), Hook(9)],
        ["P_Gobstopper"] = [Ram(3.2f, 1.1f), Spit("Blob", 2, 12)],
        ["P_HeavyThumb"] = [Stamp(7, .9f), SpitAtEach("Blob", 3, 20)],
        ["P_LostButton"] = [Ram(4, 1.2f), Stamp(7, .9f), SpitAtEach("Blob", 4, 22)],
    };
}
