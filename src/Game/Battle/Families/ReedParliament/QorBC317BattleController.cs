using RelationType = Vantoria.Game.Battle.Hud.PartyIcons.QorBattleAttributeUpDown.RelationType;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Coot: Strikes each foe in the attribute that beats it.</summary>
public partial class QorBC317BattleController : SweetToothBattleController
{
    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController, out RelationType changeRelationType)
    {
        if (targetBattleController == null || Battle?.IsAttributeBattle() != true)
            return base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
        changeRelationType = QorBattleAttributeUpDown.GetRelationType(targetBattleController.GetBadAttribute(), targetBattleController.attributeType);
        return true;
    }
}
