namespace Vantoria.Content.Skills;

// How the later ones of the first two planets strike back.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Below => new()
    {
        ["P_PearDrop"] = [Ram(3.4f, 1.1f), Spit("Drop", 2, 12)],
        ["P_DameLatchkey"] = [Hook(11), SpitAtEach("Blob", 4, 20), Stamp(6, .9f)],
        ["P_WindfallGiant"] = [Stamp(7, .9f), SpitAtEach("Blob", 4, 22), Hook(12)],
    };
}
