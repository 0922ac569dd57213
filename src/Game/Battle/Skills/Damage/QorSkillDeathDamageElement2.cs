namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes dead at once with a fixed chance, or with one that grows with the attacker's strength.</summary>
public class QorSkillDeathDamageElement2 : DeadlyElement
{
    const int SureOdds = 100;

    /// <summary>Effects that save the unit.</summary>
    public BuffType[] blockBuffs = [];

    public CheckType checkType;

    /// <summary>Factor and highest chance in percent, by skill level.</summary>
    public int[] checkRates = new int[5];
    public float[] oddsLimits = new float[5];

    /// <summary>The fixed chance.</summary>
    public int directPercent = 10;

    /// <summary>The unit that is notified of a kill, and the operation that is called.</summary>
    public NotifyTaeget notifyTarget;
    public string callMethodName = "";

    /// <summary>The unit that runs the follow-up skill.</summary>
    public NotifyTaeget skillTarget;
    public string normalDamageSkillName = "";
    public string deathDamageSkillName = "";

    public enum CheckType
    {
        /// <summary>Odds from attack power against the target's hit points; for the player's own units only.</summary>
        Goemon = 0,
        Direct = 1,
    }

    protected virtual bool DealsNormalDamage => true;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([normalDamageSkillName, deathDamageSkillName]);
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        if (CheckDeathDamage())
        {
            AddDeathDamage();
            return;
        }
        if (DealsNormalDamage)
            base.AddDamage(unit);
        StartSkill(skillTarget, normalDamageSkillName);
    }

    protected virtual void AddDeathDamage()
    {
        if (Kill(blockBuffs, notifyTarget, callMethodName))
            StartSkill(skillTarget, deathDamageSkillName);
    }

    protected override float GetOdds(QorBattleController2 assailant, QorBattleController2 unit) => checkType switch
    {
        CheckType.Direct => directPercent,
        CheckType.Goemon when assailant is QorPlayerBattleController2 player => CalcOdds(assailant.GetAtkPower(), unit.hpPower,
            AtLevel(checkRates, player.skillLevel - 1, 0), GetOddsLimit(player.skillLevel - 1)),
        _ => 0,
    };

    float GetOddsLimit(int index) => oddsLimits.Length == 0 ? SureOdds : oddsLimits[Math.Clamp(index, 0, oddsLimits.Length - 1)];
}
