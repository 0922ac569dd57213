/*
 * Aims for an enemy through its commander part, which ranks foes by distance band or, with the
 * special weapon, by strength; the inherited search runs only when that finds nobody.
 */
namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Hushed Tam of the Crane: Drops something heavy on its target.</summary>
public partial class QorCommanderEnemyBattleController : QorRankUpEnemyBattleController
{
    public QorCharacterCommander chrCommander = new();

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid) =>
        chrCommander.SearchTopPriorityTarget(out outpos, out outr, out outdist, out outtargetid)
        || base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
}
