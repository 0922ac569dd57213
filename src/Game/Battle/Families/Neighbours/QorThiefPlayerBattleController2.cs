/*
 * Searches first with the Steal buff as a filter, and takes this unit's marks off the foes when it
 * is beaten or starts its dead skill. A mark can be shared: it lists the IDs of its sources, and
 * is deleted only when the last one is gone.
 */
namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Magpie: Goes to foes that he has not searched yet. His marks vanish when he leaves.</summary>
public partial class QorThiefPlayerBattleController2 : QorPlayerBattleController2
{
    public override void GoDeadSkill()
    {
        RemoveStealBuff();
        base.GoDeadSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsBeaten())
            RemoveStealBuff();
    }

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        (outpos, outr, outdist, outtargetid) = (Vector3.Zero, 0, 0, 0);
        // The base search runs only if the box finds nothing and CheckCoinSearch allows it; only
        // then do far and ttype matter.
        return SearchBox?.SearchNearTargetPoint(SkillScale, enemySearchType == SearchType.Farthest, out outpos, out outr,
            out outdist, out outtargetid,
            BuffType.Steal, false) == true
            || Battle?.CheckCoinSearch() == true && base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
    }

    void RemoveStealBuff() => RemoveMarksOf(this);

    internal static void RemoveMarksOf(QorPlayerBattleController2 finder)
    {
        foreach (var foe in Battle?.enemyUnits ?? [])
        {
            if (foe.Alive()?.GetBuff(BuffType.Steal) is not { } mark || !mark.sourceCharaIDList.Remove(finder.GetID()))
                continue;
            // The count follows the list: of two sources one leaves, the count becomes 1 and the
            // buff stays.
            mark.repeatCount = mark.sourceCharaIDList.Count;
            if (mark.repeatCount == 0)
                foe.DeleteSkillBuff(mark, false);
        }
    }
}
