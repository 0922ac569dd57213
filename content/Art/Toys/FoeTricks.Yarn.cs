/*
 * Sets up the Long Yarn's foes, which swing on threads or wind themselves up. The table names
 * their skills and reaches Add through beyond. WindUp hands over the bones of the windings, which
 * the controllers resize in battle.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Enemies of the Long Yarn: what holds them, and what they have wound around themselves.
internal static partial class FoeTricks
{
    /// <summary>
    /// Threadling sets no reach and so keeps that of its class, while the puppet sets 2.4. The knot
    /// opens with the skill that unwinds the bobbin and tightens with the one that winds it.
    /// </summary>
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Yarn => new()
    {
        ["P_Threadling"] = Is<ThreadlingEnemyBattleController>(tassel =>
            (tassel.swingsSkillName, tassel.givesWay) = (CommonSkills.Foes + ":Sways", .3f)),
        ["P_LeftPuppet"] = Is<ThreadlingEnemyBattleController>(puppet =>
            (puppet.swingsSkillName, puppet.reach, puppet.givesWay) = (CommonSkills.Foes + ":Sways", 2.4f, .4f)),
        ["P_Bobbinback"] = Is<BobbinbackEnemyBattleController>(bobbin =>
            (bobbin.windsSkillName, bobbin.unwindsSkillName) = (CommonSkills.Foes + ":Winds", CommonSkills.Foes + ":Unwinds")),
        ["P_FlossHumbug"] = Is<QorSSSAlienEnemyBattleController>(floss => Sweet(floss, 3)),
        ["P_GreatKnot"] = Is<GreatKnotEnemyBattleController>(knot => (knot.opensSkillName, knot.tightensSkillName, knot.undoneSkillName) =
            (CommonSkills.Foes + ":Unwinds", CommonSkills.Foes + ":Winds", CommonSkills.Foes + ":ComesUndone")),
    };

    /// <summary>Their classes change the size of what is wound on them.</summary>
    public static void WindUp(SceneObject body, IReadOnlyDictionary<string, SceneObject> bones)
    {
        // Foes of other classes pass both checks untouched, so this may run for any body.
        if (body.GetAbove<BobbinbackEnemyBattleController>() is { } bobbin)
            bobbin.yarn = bones[Hush.Winding].Transform;
        // The loops keep the order of Hush.Loops, and each name there needs a bone, or the lookup
        // throws.
        if (body.GetAbove<GreatKnotEnemyBattleController>() is { } knot)
            knot.loops = [.. Hush.Loops.Select(loop => bones[loop].Transform)];
    }
}
