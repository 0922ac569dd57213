/*
 * Lists the moves of six enemy models by turn, for `everywhere` to merge; a model that another
 * table also lists would throw there.
 */
namespace Vantoria.Content.Skills;

// How the Hush of the Lantern Burrow strikes back.
internal static partial class FoeSkills
{
    /// <summary>
    /// Builds a new table at each reading.
    /// </summary>
    static Dictionary<string, Action<SceneObject>[]> Burrow => new()
    {
        ["P_Glimmole"] = [Split(4), Ram(3, 1.1f)],
        ["P_Snuffling"] = [Dust(3, 9, .5f), Spit("Drop", 2, 12)],
        ["P_Glowbud"] = [Spit("Ember", 2, 12), Hook(9)],
        ["P_BarleyTwist"] = [Ram(3.2f, 1.1f), Spit("Blob", 2, 12)],
        ["P_BroodyDusk"] = [Stamp(7, .9f), SpitAtEach("Blob", 3, 20), Toll(9, .7f)],
        ["P_LastLight"] = [SpitAtEach("Ember", 4, 22), Toll(9, .8f)],
    };
}
