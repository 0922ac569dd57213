/*
 * Runs plain and percent damage through one check first: a hit that opens the door is refused, and
 * every other goes on to the base class.
 */
using Vantoria.Game.Battle.Families.WeatherHouse;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Stove Door: Hides behind its door. The skills of some trades open it and do no damage.</summary>
public class QorUruDonaEnemyBattleController : QorGriamoreEnemyBattleController
{
    public List<Job> m_CanBreakShieldByJobs = [];

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        IsOpenedBy(addDamageData) ? QorDamageData.Refused(NotifyBlockType.AlreadyDied) : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        IsOpenedBy(addDamageData) ? QorDamageData.Refused(NotifyBlockType.AlreadyDied) : base.AddPercentDamage(addDamageData);

    bool CanBreakShieldByJob(QorBattleController2? assailant) =>
        assailant.Alive() is { } unit && unit.nowMode.IsStriking() && m_CanBreakShieldByJobs.Contains((Job)unit.GetJob());

    /// <summary>
    /// The attacker is checked first, so a hit from another trade, or from a unit that isn't
    /// striking, deletes nothing here. When DeleteSkillBuff returns false, the hit goes to the
    /// base.
    /// </summary>
    bool IsOpenedBy(QorAddDamageData hit) => CanBreakShieldByJob(hit.TopAssailantBc) && DeleteSkillBuff(buffType, false);
}
