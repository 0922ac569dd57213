namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Lets a member of the party look for its enemy anew.</summary>
public class QorSkillSearchTargetByEnemySeartchBoxElement : BranchElement
{
    protected override bool? HasTarget(QorBattleController2 owner)
    {
        if (owner is not QorPlayerBattleController2 member || !member.IsBattle())
            return null;
        member.SearchingTarget();
        return member.GetEnemyTargetID() != 0;
    }
}
