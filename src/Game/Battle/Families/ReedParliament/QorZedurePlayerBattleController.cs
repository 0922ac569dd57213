namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Brings the party a bonus where it is at home.</summary>
public partial class QorZedurePlayerBattleController : QorPlayerBattleController2
{
    public List<SpecialBuffAbilityData> specialBuffAbilityDatas = [];

    public override QorNpcBuff? GetSpecialBuffAbility() => GetBuffAbilityDataForArea();

    /// <summary>Null wherever it knows nothing special.</summary>
    public QorNpcBuff? GetBuffAbilityDataForArea() => SpecialBuffAbilityData.Of(this, specialBuffAbilityDatas);

    /// <summary>A bonus for the party in one area.</summary>
    public class SpecialBuffAbilityData
    {
        /// <summary>0 is no area.</summary>
        public int m_AreaId;

        public QorNpcBuff.Types m_Type;

        public int AreaId => m_AreaId;

        public QorNpcBuff.Types Type => m_Type;

        internal static QorNpcBuff? Of(QorPlayerBattleController2 unit, List<SpecialBuffAbilityData> known)
        {
            var area = QorBattleManager.Instance.Alive()?.nowAreaNo ?? 0;
            return area != 0 && known.Find(data => data.m_AreaId == area) is { } here ? new(here.m_Type, 0, unit.charaJob, true) : null;
        }
    }
}
