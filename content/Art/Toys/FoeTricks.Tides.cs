/*
 * Sets up the Tide Marble's foes, most of which take one value for deep water and one for dry. The
 * table reaches Add through beyond. ComesOut works later, on the finished bones, and gives a foe
 * with a horn the parts that withdraw into it.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Enemies of the Tide Marble: each has its hour.
internal static partial class FoeTricks
{
    /// <summary>
    /// Buoyback alone has a higher deepFeels than dryFeels (1.3 against .3); with the other tidal
    /// foes it is the reverse, as with Ebbling's .15 and 1.2.
    /// </summary>
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Tides => new()
    {
        ["P_Ebbling"] = Is<TidalEnemyBattleController>(sponge =>
            (sponge.deepFeels, sponge.dryFeels, sponge.guardsSkillName, sponge.inVainSkillName) = (.15f, 1.2f, Salt("Bubbles"), Salt("TooEarly"))),
        ["P_Buoyback"] = Is<TidalEnemyBattleController>(buoy =>
        {
            (buoy.deepFeels, buoy.dryFeels, buoy.draught) = (1.3f, .3f, .5f);
            (buoy.guardsSkillName, buoy.inVainSkillName) = (Salt("Clonks"), Salt("TooEarly"));
        }),
        ["P_SeasideRock"] = Is<QorSSSAlienEnemyBattleController>(rock => Sweet(rock, 6)),
        ["P_FoghornHermit"] = Is<TidalEnemyBattleController>(hermit =>
            (hermit.deepFeels, hermit.dryFeels, hermit.guardsSkillName, hermit.inVainSkillName) = (.35f, 1.25f, Salt("Clonks"), Salt("TooEarly"))),
        ["P_Undertow"] = Is<UndertowEnemyBattleController>(wave =>
        {
            (wave.deepFeels, wave.dryFeels, wave.drawsSkillName) = (.5f, 1.5f, Salt("Draws"));
            (wave.first, wave.last) = (Tidal.FirstPlace, Tidal.LastPlace);
        }),
    };

    /// <summary>It withdraws into its horn.</summary>
    public static void ComesOut(SceneObject body, IReadOnlyDictionary<string, SceneObject> bones)
    {
        // Several foes share this class, so the tender bone decides too. Past this check, the
        // other bones named below must exist, or the lookup throws.
        if (body.GetAbove<TidalEnemyBattleController>() is not { } one || !bones.ContainsKey(Hush.Tender))
            return;
        one.comesOut = [bones[Hush.Tender].Transform, bones["Head"].Transform, bones["HairTip"].Transform];
        // Its name stays above the horn.
        bones["Name"].Transform.SetParent(bones["Hips"].Transform, keepWorld: true);
    }

    /// <summary>
    /// Salt("Clonks") gives the same form of name as CommonSkills.Foes + ":Clonks", so these skills
    /// share their prefix with those of the other tables.
    /// </summary>
    static string Salt(string skill) => $"{CommonSkills.Foes}:{skill}";
}
