namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Shows or hides a part of a unit that consists of several.</summary>
public class QorSkillChangePartsElement2 : QorSkillBaseElement2
{
    public ChangeMode changeMode;

    /// <summary>The group, from 1, and the part in it.</summary>
    public int changePartsNo, changePartsIndex;

    public enum ChangeMode
    {
        On = 0,
        Off = 1,
    }

    public override void RunElement()
    {
        if (onceFlag || parentSkillManagerScr.Alive()?.GetBattleController() is not { } unit)
            return;
        (unit.parentBattleController.Alive() ?? unit).ChangePartsVisible(changeMode == ChangeMode.On, changePartsNo, changePartsIndex);
    }
}
