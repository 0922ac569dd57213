namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Removes effects from its unit, also while a battle is being restored: removed effects must not come back.</summary>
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
