namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Lets blows on the unit go on through its revivals. The effect's look tells how far.</summary>
public class QorSkillResurrectionPenetrateBuffElement : QorSkillBaseElement2
{
    public const string RP_BuffIdleEffectRed = "Red", RP_BuffIdleEffectYellow = "Yellow", RP_BuffIdleEffectBlue = "Blue";

    /// <summary>Run priority: before the damage of the same skill.</summary>
    const int EarlyPriority = 80;

    public float buffPower = 1;

    /// <summary>Skills that the effect starts on the unit; the idle one is completed by a colour.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "";

    /// <summary>Affects only units with certain traits.</summary>
    public bool limitedFeature;

    public UnitFeature targetFeature;

    protected override void editorSetup()
    {
        base.editorSetup();
        priority = EarlyPriority;
    }

    public override int GetPriority() => EarlyPriority;

    public override void GetAssetBundles(List<string> list) => list.AddRange(
    [
        buffIdleSkillName + RP_BuffIdleEffectRed, buffIdleSkillName + RP_BuffIdleEffectYellow, buffIdleSkillName + RP_BuffIdleEffectBlue,
        buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName,
    ]);

    public override void RunElement()
    {
        var attacker = GetTopOwnerBattleController();
        if (onceFlag || recoveryFlag || parentSkillManagerScr.Alive()?.myBattleController.Alive() is not { } unit
            || QorSkillBuffElement2.IsExempt(unit) || !unit.IsRunning() || !unit.CheckAddBuff(BuffType.ResurrectionPenetrate)
            || (limitedFeature && !unit.CheckFeature(targetFeature)) || QorSkillBuffElement2.IsVoid(attacker))
        {
            return;
        }
        unit.SetSkillBuff(BuffType.ResurrectionPenetrate, QorBuff2.RestTurnTypes.Default, 1, buffPower, 0, buffIdleSkillName,
            buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, "", attacker.Alive()?.GetID() ?? 0,
            AttributeType.None, NewAttributeType.None);
    }
}
