namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Kills at once; the chance, the skill that shows it and the protections against it depend on the target's rarity.</summary>
public class QorSkillRareTypeDeathDamageElement : DeadlyElement
{
    const int SureOdds = 100;

    public DeathDamageRateSetting baseSetting = new();
    public DeathDamageRateSetting[] rareTypeSettings = [];
    public bool isUseNormalDamage = true;

    public enum CheckType
    {
        /// <summary>Odds from the attack power; for the player's own units only.</summary>
        Calculate = 0,
        Direct = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        foreach (var setting in rareTypeSettings.Prepend(baseSetting))
            list.AddRange([setting.normalDamageSkillName, setting.deathDamageSkillName]);
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        var setting = GetSetting(unit);
        if (CheckDeathDamage())
        {
            if (Kill(setting.blockBuffs, setting.notifyTarget, setting.callMethodName))
                StartSkill(setting.skillTarget, setting.deathDamageSkillName);
        }
        else if (isUseNormalDamage)
        {
            base.AddDamage(unit);
            StartSkill(setting.skillTarget, setting.normalDamageSkillName);
        }
    }

    protected override int DrawPercent() => Rand.Range(0, 100);

    protected override float GetOdds(QorBattleController2 assailant, QorBattleController2 unit)
    {
        var setting = GetSetting(unit);
        // Others than the player's units have no skill level.
        var index = assailant is QorPlayerBattleController2 player ? player.skillLevel - 1 : 0;
        return setting.checkType switch
        {
            CheckType.Direct => AtLevel(setting.checkValues, index, 0),
            CheckType.Calculate when assailant is QorPlayerBattleController2 => CalcOdds(assailant.GetAtkPower(), unit.hpPower,
                AtLevel(setting.checkValues, index, 0), AtLevel(setting.oddsLimits, index, SureOdds)),
            _ => 0,
        };
    }

    DeathDamageRateSetting GetSetting(QorBattleController2 bc) =>
        Array.Find(rareTypeSettings, setting => (int)setting.targetRareType == bc.rare) ?? baseSetting;

    public class DeathDamageRateSetting
    {
        public QorBattleHpGUI.RareType targetRareType;
        public CheckType checkType = CheckType.Direct;

        /// <summary>Chance or its factor, and the highest chance, in percent; by skill level.</summary>
        public int[] checkValues = [];
        public int[] oddsLimits = [];

        /// <summary>Effects that save the unit.</summary>
        public BuffType[] blockBuffs = [];

        /// <summary>The unit that is notified of a kill, and the operation that is called.</summary>
        public NotifyTaeget notifyTarget;
        public string callMethodName = "";

        /// <summary>The unit that runs the follow-up skill.</summary>
        public NotifyTaeget skillTarget;
        public string normalDamageSkillName = "";
        public string deathDamageSkillName = "";
    }
}
