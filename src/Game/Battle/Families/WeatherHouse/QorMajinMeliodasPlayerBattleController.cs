namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Rumble: Is put out, and comes back with the next clap. He ignores the attributes of the largest foes.</summary>
public class QorMajinMeliodasPlayerBattleController : ReturningPlayerBattleController
{
    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController,
        out QorBattleAttributeUpDown.RelationType changeRelationType) =>
            targetBattleController.Alive()?.IsBoss() == true && FindsWeakColour(targetBattleController, out changeRelationType)
            || base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
}
