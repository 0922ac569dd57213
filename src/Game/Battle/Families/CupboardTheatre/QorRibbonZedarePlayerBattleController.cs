using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Limelight: Looks for thin spots, at the rarest foes first, and lets the beam rest there.</summary>
public class QorRibbonZedarePlayerBattleController : Puppet
{
    /// <summary>By skill level.</summary>
    public string[] attackTapSkillName = [], attackNormalSkillName = [];

    /// <summary>Radius that she reports for a weak point as her target.</summary>
    public float attackTargetRadius;

    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        if (!Attack.IsRunning && SearchBox is { } box && searchHookTarget(true, Transform.Position.Z,
            CheckRightDirection() ? 1 : -1, box.enemySearchWidth,
            box.mirrorSearchBox ? box.enemySearchWidth : 0, SortHookMode.Rare, SearchHookMode.None))
        {
            (outpos, outr, outdist, outtargetid) =
                (hookTargetPosition, attackTargetRadius, Vector3.Distance(Transform.Position, hookTargetPosition), hookTargetId);
            releaseHookTarget();
            return true;
        }
        // Beyond her beam she sees as others do, and steps nearer.
        return base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
    }

    protected override IEnumerable<IEnumerator> Scenes()
    {
        yield return FindsFoe() ? Shine() : LookAbout();
    }

    IEnumerator Shine()
    {
        SetWeapon(true);
        FixedTargetLeftRightTransform(HasMoreBehindHer() ? 2 * Transform.Position - hookTargetPosition : hookTargetPosition);
        yield return waitHitStop();
        yield return waitTime(PlayAtFoe(Now(IsVadiroTapSkill() ? attackTapSkillName : attackNormalSkillName)));
    }

    /// <summary>Her beam strikes all on one side. For a common foe she doesn't leave more of them on the other.</summary>
    bool HasMoreBehindHer()
    {
        var (side, balance) = (SideOf(hookTargetPosition), 0);
        foreach (var entry in Battle?.enemyUnits ?? [])
        {
            if (entry.Alive() is { } foe && foe.IsBattle())
                balance += SideOf(foe.GetTargetPoint()) * side;
        }
        return balance < 0 && UnitOf(hookTargetId)?.rare == (int)QorBattleHpGUI.RareType.None;
    }
}
