using Vantoria.Game.Battle.Families.WeatherHouse;

namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Stove Door: Some trades know how to open what it hides behind: their skill does that, and no harm.</summary>
public class QorUruDonaEnemyBattleController : QorGriamoreEnemyBattleController
{
    public List<Job> m_CanBreakShieldByJobs = [];

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        IsOpenedBy(addDamageData) ? QorDamageData.Refused(NotifyBlockType.AlreadyDied) : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        IsOpenedBy(addDamageData) ? QorDamageData.Refused(NotifyBlockType.AlreadyDied) : base.AddPercentDamage(addDamageData);

    bool CanBreakShieldByJob(QorBattleController2? assailant) =>
        assailant.Alive() is { nowMode: CharaMode.TapSkill or CharaMode.SecondSkill } unit && m_CanBreakShieldByJobs.Contains((Job)unit.GetJob());

    bool IsOpenedBy(QorAddDamageData hit) => CanBreakShieldByJob(hit.TopAssailantBc) && DeleteSkillBuff(buffType, false);
}
