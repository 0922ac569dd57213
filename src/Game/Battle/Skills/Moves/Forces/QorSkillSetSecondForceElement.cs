namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Prepares a stronger push for a player's unit and a second one after it. Any push within a second uses them.</summary>
public class QorSkillSetSecondForceElement : QorSkillBaseElement2
{
    public float forceEnhancePower = 10, forceZEnhancePower = 3;
    public float secondForcePower = 40, secondForceZPower = 10;

    /// <summary>Seconds between the two.</summary>
    public float secondForceWaitTime = 0.75f;

    public override void RunElement()
    {
        if (recoveryFlag || parentBattleController.Alive() is not { myUnitType: UnitType.Player } unit)
            return;
        (unit.skillForceEnhancePower, unit.skillForceZEnhancePower) = (forceEnhancePower, forceZEnhancePower);
        (unit.secondForcePower, unit.secondForceZPower, unit.secondForceWaitTime) = (secondForcePower, secondForceZPower, secondForceWaitTime);
        unit.SkillSecondForce(false, 1, Vector3.Zero);
    }
}
