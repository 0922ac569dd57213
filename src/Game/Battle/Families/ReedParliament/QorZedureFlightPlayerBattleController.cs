using SpecialBuffAbilityData = Vantoria.Game.Battle.Families.ReedParliament.QorZedurePlayerBattleController.SpecialBuffAbilityData;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Brings the party a bonus where it is at home, and hovers.</summary>
public partial class QorZedureFlightPlayerBattleController : QorFlightPlayerBattleController
{
    public List<SpecialBuffAbilityData> specialBuffAbilityDatas = [];

    public override QorNpcBuff? GetSpecialBuffAbility() => GetBuffAbilityDataForArea();

    public QorNpcBuff? GetBuffAbilityDataForArea() => SpecialBuffAbilityData.Of(this, specialBuffAbilityDatas);
}
