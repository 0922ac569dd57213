/*
 * Holds the prefab, the two sizes and the skill names for the moths' attacks, beside internal
 * counts of moths and hits that start at zero.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Each moth that the light feeds makes it stronger.</summary>
[StillToCome]
public partial class QorNightStarPlayerBattleController : QorEvolvedPlayerBattleController
{
    public SceneObject? papillonPrefab;
    public Vector3 papillonBaseScale = new(1, 1, 1);
    /// <summary>
    /// Half as large again as the base scale on each axis.
    /// </summary>
    public Vector3 papillonLargeScale = new(1.5f, 1.5f, 1.5f);
    public string[] largeAttackSkillNames = new string[5];
    public string[] largeTapSkillNames = new string[5];
    public List<int> drainBulletIDList = [];

    internal int papillonCount;
    internal int hitCount;
}
