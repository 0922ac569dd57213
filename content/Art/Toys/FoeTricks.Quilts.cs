/*
 * Gives the foes that follow the belfries their layers of quilt. Each entry picks a controller
 * class and passes its quilt system to Wrap, which leaves the work to Bells.Wrap with the skills
 * for a muffled blow and a torn quilt. Add looks the entries up by model name.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Belfries;

namespace Vantoria.Content.Art.Toys;

// Enemies that follow the walking belfries.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> quilted = new()
    {
        ["P_Quilt"] = Is<QorEvaEnemyBattleController>(quilt => Wrap(quilt, quilt.ATFieldSys, [2, 2, 3, 3, 4])),
        ["P_QuiltedSidler"] = Is<QorEva9thEnemyBattleController>(sidler =>
        {
            // Five counts, as many as the ones that Wrap passes beside them; keep both rows
            // equally long.
            Wrap(sidler, sidler.ATFieldSys, [1, 1, 2, 2, 3]);
            (sidler.m_DefBlockPower, sidler.blockedSkillName) = (Chance.Sure / 5, Hop);
            sidler.enemySeartchBox = sidler.Object.Child("Search").At(0, .7f).With<QorEnemySearchBox>(corner =>
                (corner.enemySearchStartY, corner.enemySsearchHeight, corner.maxSearchLength) = (1, 10, 9));
        }),
        ["P_QuiltedTower"] = Is<QorEva10thEnemyBattleController>(tower =>
        {
            // Only the tower gives a size; the other two keep the default of 1.
            Wrap(tower, tower.ATFieldSys, [3, 3, 4, 4, 5], size: 1.7f);
            // The last of its habits shakes out new ones.
            tower.restoreSkillIndexArray = [2];
        }),
    };

    /// <summary>Any blow tears one off, but it has done nothing else.</summary>
    static void Wrap(QorEnemyBattleController2 foe, QorEvaATFieldSystem quilts, int[] counts, float size = 1) =>
        Bells.Wrap(foe.Object, quilts, counts, [1, 1, 1, 1, 1], CommonSkills.Foes + ":Muffled", CommonSkills.Foes + ":QuiltTears", size);
}
