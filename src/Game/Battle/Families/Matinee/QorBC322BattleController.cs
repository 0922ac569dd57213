namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Wall. Now and then it really holds.</summary>
public class QorBC322BattleController : CastMember
{
    const int Percent = 100;

    /// <summary>By skill level, in percent.</summary>
    public int[] shieldRates = new int[5];

    public string shieldSkillName = "";

    bool isRunShield;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        isRunShield = alldamage != 0 && blockBuffType != BuffType.BehemothShield && !IsEnabledSweetsShield() && allowReflect
            && addDamageData.TopAssailantBc.Alive() is { } assailant && assailant != this && Holds();
        // One stroke of paint comes off.
        return isRunShield
            ? base.execDamage(1, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, modifiedHpPower);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        if (!isRunShield)
            return base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
        isRunShield = false;
        goSkill(shieldSkillName, false, false);
        return "";
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(shieldSkillName);
    }

    bool Holds() => Battle?.battleState == QorBattleManager.BattleState.PreView || Rand.Range(0, Percent) < shieldRates[Math.Clamp(skillLevel - 1, 0, shieldRates.Length - 1)];
}
