namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Label: Puts the label where it hurts, and looks for that place also while he strikes.</summary>
public class QorJigenBattleController : QorLT3BattleController
{
    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        var isFound = base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
        // He has to have seen it before.
        if (isFound && isTargetPos && QorSkillPoolManager.Instance.Alive()?.GetBattleController(outtargetid) is { } target
            && target.GetAvatar()?.GetNearWeakPoint(Transform.Position) != null)
        {
            outpos = target.GetAimTransform(Transform.Position, getPlayerBodyData()?.idList).Position;
            outdist = Vector3.Distance(Transform.Position, outpos);
        }
        return isFound;
    }

    protected internal override bool AimsAlways => true;
}
