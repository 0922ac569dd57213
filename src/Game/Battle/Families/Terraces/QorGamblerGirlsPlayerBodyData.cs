namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>On a body with reels: rewards of each result. Lists by result begin with the platinum boxes, lists by skill level with level 1.</summary>
public class QorGamblerGirlsPlayerBodyData : Component
{
    /// <summary>Most spins in one battle.</summary>
    public int m_MaxCountSlotRun = 200;

    /// <summary>How many times as much a result gives after a miracle.</summary>
    public int[] m_PrincessMiracleBonusRates = [2, 0, 0, 2, 2, 0, 2, 0];

    /// <summary>Most rewards in one battle, by result; below 0: no limit.</summary>
    public int[] m_MaxDropCounts = [99, -1, -1, 99, 99, -1, -1, -1];

    public int[] m_PlatinumBoxDropCountsBySkillLevel = [1, 2, 3, 4, 5], m_RedBoxDropCountsBySkillLevel = [1, 2, 3, 4, 5],
        m_WoodBoxDropCountsBySkillLevel = [1, 2, 3, 4, 5],
        m_CrownDropCountsBySkillLevel = [2, 4, 6, 8, 10];

    public int GetPrincessMiracleBonusRate(GamblerSlotType type) =>
        m_PrincessMiracleBonusRates.ElementAtOrDefault(type - GamblerSlotType.G_PLATINUM_BOX);

    public int GetMaxDropCount(GamblerSlotType type) => m_MaxDropCounts.ElementAtOrDefault(type - GamblerSlotType.G_PLATINUM_BOX);

    public int GetDropCount(GamblerSlotType type, int skillLevel) => (type switch
    {
        GamblerSlotType.G_PLATINUM_BOX => m_PlatinumBoxDropCountsBySkillLevel,
        GamblerSlotType.G_RED_BOX => m_RedBoxDropCountsBySkillLevel,
        GamblerSlotType.G_WOOD_BOX => m_WoodBoxDropCountsBySkillLevel,
        GamblerSlotType.G_GOLDEN_TIME => m_CrownDropCountsBySkillLevel,
        _ => [],
    }).ElementAtOrDefault(skillLevel - 1);
}
