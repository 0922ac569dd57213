namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Rumble: Is put out, and comes back with the next clap. Whatever colour the largest foes have, he rolls over it.</summary>
public class QorMajinMeliodasPlayerBattleController : ReturningPlayerBattleController
{
    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController, out QorBattleAttributeUpDown.RelationType changeRelationType) =>
        targetBattleController.Alive()?.IsBoss() == true && FindsWeakColour(targetBattleController, out changeRelationType)
        || base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
}
