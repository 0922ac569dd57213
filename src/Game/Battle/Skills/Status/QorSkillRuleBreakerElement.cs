namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>May leave an enemy that was struck on its weak point, or on a marked one, with a single hit point.</summary>
public class QorSkillRuleBreakerElement : QorSkillBaseElement2
{
    const int AlmostSure = 9999;
    const int PercentOfOdds = 10;

    /// <summary>Effects that save the unit.</summary>
    public BuffType[] blockBuffs = [];

    /// <summary>By skill level: the highest odds, and their factor on the attacker's strength beside the unit's hit points.</summary>
    public int[] execRates = [50, 100, 150, 300, 500];
    public int[] checkRates = [0, 0, 0, 0, 0];

    public string successSkillName = "", failedSkillName = "";

    /// <summary>Kinds of enemies that never break.</summary>
    public List<int> invalidEnemyIDlist = [];

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([successSkillName, failedSkillName]);
    }

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit)
            return;

        var breaks = CheckExecRuleBreaker(unit);
        var attacker = GetTopOwnerBattleController();
        attacker.Alive()?.NotifyRuleBreaker(breaks);
        unit.AddPercentDamage(new(attacker, 1, breaks ? PercentDamageType.HP1 : PercentDamageType.Constant, blockBuffs, AttributeType.None,
            PartsType.Body, Transform.Position, weak: false, weakRitu: 1, criticalData: null, AlmostSure, useBlock: false, AttackFeature.None,
            allowReflect: false, nonStopRevival: false, nonStopRevivalLimitCount: 0));
        if (breaks)
            unit.GoDirectSkill(successSkillName, false, false);
        else
            unit.GoDirectSkill(failedSkillName, false, Transform.Position, Transform.Rotation, 1);
    }

    bool CheckExecRuleBreaker(QorBattleController2 unit)
    {
        // A weak spot that somebody has marked is as good as one that was there.
        var isWeak = parentSkill.Alive()?.atkWeak == true || unit.GetBuff(BuffType.ForceWeakness) is not null;
        if (!isWeak || unit is not QorEnemyBattleController2 enemy || invalidEnemyIDlist.Contains(enemy.popEnemyID)
            || GetTopOwnerBattleController() is not { } attacker || execRates.Length == 0 || checkRates.Length == 0)
        {
            return false;
        }
        var level = attacker is QorPlayerBattleController2 player ? player.skillLevel - 1 : 0;
        var odds = DeadlyElement.CalcOdds(attacker.GetAtkPower(), unit.hpPower, checkRates[Math.Clamp(level, 0, checkRates.Length - 1)],
            execRates[Math.Clamp(level, 0, execRates.Length - 1)]);
        return odds * PercentOfOdds > Rand.Range(0, 100);
    }
}
