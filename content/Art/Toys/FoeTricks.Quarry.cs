/*
 * Sets up the Button Quarry's foes. The table pairs a model name with a controller class and its
 * skill names, and Add reaches it through the merged beyond table. FitHelmet then hands those
 * controllers the bones they work on.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Enemies of the Button Quarry: what a light blow does to them, and what only a heavy one does.
internal static partial class FoeTricks
{
    /// <summary>
    /// A property, since beyond reads it in a static initialiser: across the parts of a partial
    /// class their order is undefined, and a field could still be null.
    /// </summary>
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Quarry => new()
    {
        ["P_Shankling"] = Is<ShanklingEnemyBattleController>(button => button.sledgesSkillName = CommonSkills.Foes + ":Sledges"),
        ["P_Thimbleguard"] = Is<ThimbleguardEnemyBattleController>(guard =>
            (guard.dentsSkillName, guard.ringsSkillName) = (CommonSkills.Foes + ":Dented", CommonSkills.Foes + ":Rings")),
        ["P_Gobstopper"] = Is<QorSSSAlienEnemyBattleController>(sweet => Sweet(sweet, 4)),
        ["P_HeavyThumb"] = Is<HeavyThumbEnemyBattleController>(thumb => thumb.beatenSkillName = CommonSkills.Foes + ":LetsGo"),
        ["P_LostButton"] = Is<LostButtonEnemyBattleController>(button =>
            (button.rollsSkillName, button.fallsSkillName) = (CommonSkills.Foes + ":RollsThrough", CommonSkills.Foes + ":FallsOut")),
    };

    /// <summary>Their classes change what they wear.</summary>
    public static void FitHelmet(SceneObject body, IReadOnlyDictionary<string, SceneObject> bones)
    {
        if (body.GetAbove<ThimbleguardEnemyBattleController>() is { } guard)
            guard.thimble = bones[Hush.Helmet].Transform;
        if (body.GetAbove<LostButtonEnemyBattleController>() is { } button)
            button.wheel = bones[Hush.Wheel].Transform;
        // A missing shell is allowed here, while the two lookups above throw without their bone.
        if (body.GetAbove<QorClashEnemyBattleController>() is { } nut && bones.TryGetValue(Creatures.FoeNodes.Shell, out var shell))
            nut.shell = shell.Transform;
    }
}
