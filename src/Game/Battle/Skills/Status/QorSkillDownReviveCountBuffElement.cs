namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Puts an effect on the unit that takes revivals when the turn ends.</summary>
public class QorSkillDownReviveCountBuffElement : QorSkillBaseElement2
{
    public int baseDownCount = 1;

    /// <summary>Number of lives taken when the same attacker has done it before.</summary>
    public int duplicationDownCount = 1;

    /// <summary>Skills that the effect starts on the unit; the last depends on the size of its model.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "",
        buffTurnEndSkillNameS = "", buffTurnEndSkillNameM = "", buffTurnEndSkillNameL = "";

    /// <summary>Unused.</summary>
    public bool invalidIfTargetKnockbackMuteki, invalidIfTargetBuffMuteki;

    /// <summary>Units that can't revive take it too: it is only shown.</summary>
    public bool isPrevieMode;

    public override void GetAssetBundles(List<string> list) => list.AddRange(
    [
        buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName,
        buffTurnEndSkillNameS, buffTurnEndSkillNameM, buffTurnEndSkillNameL,
    ]);

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || parentSkillManagerScr.Alive()?.myBattleController.Alive() is not { } unit
            || QorSkillBuffElement2.IsExempt(unit) || !unit.IsRunning() || (!isPrevieMode && unit.GetReviveController() == null))
        {
            return;
        }
        var attacker = GetTopOwnerBattleController()?.GetID() ?? 0;
        var isRepeated = unit.GetBuff(BuffType.DownReviveCounr)?.sourceCharaIDList.Contains(attacker) == true;
        var count = isRepeated ? duplicationDownCount : baseDownCount;
        var turnEnd = (ModelSizeType)unit.GetModelSizeType() switch
        {
            ModelSizeType.Large => buffTurnEndSkillNameL,
            ModelSizeType.Middle => buffTurnEndSkillNameM,
            _ => buffTurnEndSkillNameS,
        };
        unit.SetSkillBuff(BuffType.DownReviveCounr, QorBuff2.RestTurnTypes.Default, count, count, count, buffIdleSkillName, buffInvalidSkillName,
            buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, turnEnd, attacker, AttributeType.None, NewAttributeType.None);
    }
}
