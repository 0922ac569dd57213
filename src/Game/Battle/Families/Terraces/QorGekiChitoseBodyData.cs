using RouletteParam = Vantoria.Game.Battle.Families.Terraces.QorGekiChitoseBattleController.GekiChitoseRouletteParam;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>
/// On a body with a wheel: its faces, their rates and rewards. Lists by result begin with the jackpot, lists by skill level with level 1.
/// </summary>
public class QorGekiChitoseBodyData : Component
{
    /// <summary>Sum of all rates.</summary>
    public const int RateMax = 1000;

    /// <summary>Faces of the wheel; the last one gets the remaining rate.</summary>
    public RouletteParam[] useRouletteList = [];

    public int jackPotRate;

    /// <summary>Limits for one battle; 0 or less: none.</summary>
    public int jackPotLimit, skillLimit = -1;

    /// <summary>Limits for one battle.</summary>
    public int goldBoxDropMax = 99, platinumBoxDropMax = 99;

    public int[] m_PlatinumBoxDropCountsBySkillLevel = [1, 2, 3, 4, 5], m_GoldBoxDropCountsBySkillLevel = [1, 2, 3, 4, 5];

    /// <summary>Coins, and into how many pieces they fall.</summary>
    public long[] m_CoinDropValue =
    [
        QorGekiChitoseRouletteData.JACK_POT_COIN_RATE, QorGekiChitoseRouletteData.FANTASTIC_COIN_RATE, QorGekiChitoseRouletteData.LUCKY_COIN_RATE,
        QorGekiChitoseRouletteData.MISS_COIN_RATE,
    ];
    public int[] m_CoinDropNum = [100, 50, 10, 1];

    public int GetGoldBoxDropCount(int skillLevel) => m_GoldBoxDropCountsBySkillLevel.ElementAtOrDefault(skillLevel);

    public int GetPlutinumBoxDropCount(int skillLevel) => m_PlatinumBoxDropCountsBySkillLevel.ElementAtOrDefault(skillLevel);

    public int GetDropCoinNum(GamblerSlotType result) => Math.Max(m_CoinDropNum.ElementAtOrDefault(result - GamblerSlotType.GEKI_C_JACK_POT), 1);

    public long GetCoinValue(GamblerSlotType result) => m_CoinDropValue.ElementAtOrDefault(result - GamblerSlotType.GEKI_C_JACK_POT);
}
