/*
 * Sets how many lives a blow goes through from DamageRules.CountRevivals, using the two limits
 * below.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Goes through more lives, the more often its owner was given.</summary>
public class QorSkillRevivalPlusNumNewAttributeDamageElement : QorSkillCounterToRevivalNewAttributeTypeDamageElement
{
    public int m_OverwriteNonStopRevivalLimitMin;
    public int m_OverwriteNonStopRevivalLimitMax = 10;

    protected override void CreateNonStopRevival(ref bool flag, ref int count)
    {
        // With a minimum of 1 and a bonus of 3 the count is 4; a count of 0 switches the flag off.
        count = DamageRules.CountRevivals(GetTopOwnerBattleController(), m_OverwriteNonStopRevivalLimitMin, m_OverwriteNonStopRevivalLimitMax);
        flag = count > 0;
    }
}
