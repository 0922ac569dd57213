namespace Vantoria.Content.Skills;

// How those strike who come out behind the last wave.
internal static partial class FoeSkills
{
    static Dictionary<string, Action<SceneObject>[]> Latecomers => new()
    {
        ["P_MotherPinch"] = [Bite(5, 1.2f), SpitAtEach("Drop", 3, 20), Stamp(5, .7f)],
        ["P_OldSqueeze"] = [Stamp(6, .9f), Drinks, SpitAtEach("Blob", 3, 20)],
        ["P_TollTaker"] = [Hook(12), Bite(4.5f, 1.1f), SpitAtEach("Blob", 4, 20)],
        ["P_CrackedBell"] = [Cracks(Toll(10, .8f)), SpitAtEach("Ember", 4, 22), Cracks(Toll(10, .8f))],
    };

    /// <summary>From its own jug: a good part of its hit points comes back.</summary>
    static void Drinks(SceneObject skill)
    {
        skill.At<QorSkillRecoveryElement2>(Touch, juice => juice.recoveryRitu = .12f);
        skill.Shows(Touch, "Heal", CompanionSkills.Middle);
        skill.Sound(Touch, "P_SE_Heal");
    }

    /// <summary>It feels its own voice most: for a while every blow goes deeper.</summary>
    static Action<SceneObject> Cracks(Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.At<QorSkillBuffElement2>(Touch + .3f, crack =>
            crack.Lays(BuffType.DefenceDown, 30));
        skill.Shows(Touch + .3f, "Crack", 1.4f).offsetX = 3;
    };
}
