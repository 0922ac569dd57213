namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Takes effects away from its unit, also while a battle is rebuilt: what is gone must not be worn again.</summary>
public class QorSkillDeleteBuffElement : QorSkillBaseElement2
{
    public bool DeleteAll;
    public BuffType[] DeleteBuffs = [];

    public override void RunElement()
    {
        if (parentBattleController.Alive() is not { } unit)
            return;
        if (DeleteAll)
            unit.ResetAllSkillBuff(true);
        else
            unit.DeleteSkillBuff(DeleteBuffs, true);
    }
}
