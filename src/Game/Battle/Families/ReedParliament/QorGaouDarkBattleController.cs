using RelationType = Vantoria.Game.Battle.Hud.PartyIcons.QorBattleAttributeUpDown.RelationType;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Soot Hern: The same bird, out of a chimney: it has no colour but its own.</summary>
public partial class QorGaouDarkBattleController : QorGaouBattleController
{
    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController, out RelationType changeRelationType)
    {
        changeRelationType = RelationType.None;
        return false;
    }
}
