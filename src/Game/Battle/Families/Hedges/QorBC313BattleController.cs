namespace Vantoria.Game.Battle.Families.Hedges;

/// <summary>Bindy: Foes that touch her are tied, and tighter each time.</summary>
public class QorBC313BattleController : QorPlayerBattleController2
{
    /// <summary>Strength of her attack, by the tendrils on the target.</summary>
    public float[] buffCountRate = [30, 60, 180, 300];

    /// <summary>Started on them at the end of each turn, by their size.</summary>
    public string buffTurnEndSkillNameS = "", buffTurnEndSkillNameM = "", buffTurnEndSkillNameL = "";

    /// <summary>Seen on them meanwhile.</summary>
    public string buffIdleSkillName = "";

    /// <summary>Distance from the stage's edge at which she holds on to the ground.</summary>
    public float stageOutLimit = 2;

    public override void GoTapSkill(int index)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, stageOutLimit) == false)
            base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, stageOutLimit) == false)
            base.GoNormalSkill(index, isMain);
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (alldamage != 0 && blockBuffType != BuffType.BehemothShield && !IsEnabledSweetsShield())
            ReceiveDamageBuff(addDamageData.TopAssailantBc.Alive());
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    void ReceiveDamageBuff(QorBattleController2? assailant)
    {
        if (assailant == null || onceFlag || assailant.myUnitType == UnitType.Player || QorSkillBuffElement2.IsExempt(assailant)
            || !assailant.IsRunning()
            || assailant.mutekiFlag || assailant.IsMutekiBuff() || assailant.IsEnabledSweetsShield() || !assailant.CheckAddBuff(BuffType.TWCurse)
            || Battle?.IsInvalidatedDamageByAutoNPC(this) == true)
        {
            return;
        }
        var worn = assailant.GetBuff(BuffType.TWCurse)?.repeatCount ?? 0;
        var tightens = assailant.GetModelSizeType() switch { 0 => buffTurnEndSkillNameS, 1 => buffTurnEndSkillNameM, _ => buffTurnEndSkillNameL };
        assailant.SetSkillBuff(BuffType.TWCurse, QorBuff2.RestTurnTypes.Default, 1,
            GetAtkPower() * buffCountRate[Math.Min(worn, buffCountRate.Length - 1)], 1,
            buffIdleSkillName, "", "", "", "", tightens, GetTopOwnerID(), AttributeType.None, NewAttributeType.None);
    }
}
