namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Runs on the unit that takes an item from the stage: sweets make a member of the party large.</summary>
public class QorSkillStageItemElement2 : QorSkillBaseElement2
{
    public StageItem itemType;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag && itemType == StageItem.SweetsItem
            && parentSkillManagerScr.Alive()?.GetBattleController() is QorPlayerBattleController2 unit)
        {
            unit.StartBodyScalingIn(PowerUpType.Donuts, false);
        }
    }
}
