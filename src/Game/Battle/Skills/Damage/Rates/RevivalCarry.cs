/*
 * Replaces a caller's revival flag and limit when the struck unit wears a listed buff or has a
 * listed rarity, using the checks of CriticalChoice.
 */
namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Lets a blow go through more or fewer lives of some units than of all others.</summary>
public class RevivalCarry
{
    public OverwriteNonStopRevivalMode m_OverwriteNonStopRevivalMode;
    public bool m_OverwriteNonStopRevival;

    /// <summary>0 for any number of revivals.</summary>
    public int m_OverwriteNonStopRevivalLimitCount;

    /// <summary>
    /// Entries of BuffType.None are passed over, and one worn buff is enough.
    /// </summary>
    public BuffType[] m_OverwriteNonStopRevivalTargetBuffList = [];
    public List<QorBattleHpGUI.RareType> m_OverwriteNonStopRevivalTargetRareType = [];

    public enum OverwriteNonStopRevivalMode
    {
        None = 0,
        OverwriteIfHaveTargetBuff = 1,
        OverwriteIfTargetRareType = 2,
    }

    /// <summary>
    /// Flag and count change together or stay as the caller set them, which is the case for mode
    /// None, a null unit or no match.
    /// </summary>
    public void Overwrite(QorBattleController2? unit, ref bool flag, ref int count)
    {
        if (m_OverwriteNonStopRevivalMode switch
        {
            OverwriteNonStopRevivalMode.OverwriteIfHaveTargetBuff => CriticalChoice.HasBuff(unit, m_OverwriteNonStopRevivalTargetBuffList),
            OverwriteNonStopRevivalMode.OverwriteIfTargetRareType => CriticalChoice.IsOfRarity(unit, m_OverwriteNonStopRevivalTargetRareType),
            _ => false,
        })
        {
            (flag, count) = (m_OverwriteNonStopRevival, m_OverwriteNonStopRevivalLimitCount);
        }
    }
}
