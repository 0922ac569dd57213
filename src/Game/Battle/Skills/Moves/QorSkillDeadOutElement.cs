namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Throws the owner out of the battle, unless nothing can kill it at once.</summary>
public class QorSkillDeadOutElement : QorSkillBaseElement2
{
    /// <summary>The dead unit leaves its heart.</summary>
    public bool deadHeart;

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || parentBattleController.Alive() is not { } unit)
            return;
        if (unit.CheckDeadOutBlock() != NotifyBlockType.UnitFeature)
            unit.SetOutMode(deadHeart);
        else
            ShowBlock(unit, NotifyBlockType.UnitFeature);
    }

    protected static void ShowBlock(QorBattleController2 unit, NotifyBlockType reason)
    {
        if (unit.GetInvalidInstantDeathBuff() is { } shield)
            unit.goSkill(shield.buffInvalidSkillName, false, false);
        unit.NotifyBlock(reason, unit.GetTargetPoint());
    }
}
