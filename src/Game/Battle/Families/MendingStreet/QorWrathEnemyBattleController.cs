/*
 * Delegates target search to an assigned box, with the preference for near or far taken from a
 * field and not from the caller's arguments.
 */
namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Finds targets only in its search box.</summary>
public partial class QorWrathEnemyBattleController : QorAvoidableEnemyBattleController
{
    public QorEnemySearchBox? enemySeartchBox;
    public SearchType enemySearchType;

    public enum SearchType
    {
        Nearest = 0,
        Farthest = 1,
    }

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        (outpos, outr, outdist, outtargetid) = (default, 0, 0, 0);
        // Without a living box the null result is not true, so the search fails and the outputs
        // keep their zeros.
        return enemySeartchBox.Alive()?.SearchNearTargetPoint(false, false, GetSkillManager()?.skillScaleSize ?? 1,
            enemySearchType == SearchType.Farthest, out outpos, out outr, out outdist, out outtargetid) == true;
    }
}
