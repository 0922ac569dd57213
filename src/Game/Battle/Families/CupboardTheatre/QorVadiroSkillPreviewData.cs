namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>How a folding unit appears in one of the scenes that show its skills.</summary>
public class QorVadiroSkillPreviewData
{
    public int m_PreviewLoopIndex;
    public bool m_StandbySoulGem;
    public bool m_UseChangeFromGemSkill = true;

    public int PreviewLoopIndex => m_PreviewLoopIndex;

    public bool StandbySoulGem => m_StandbySoulGem;

    public bool UseChangeFromGemSkill => m_UseChangeFromGemSkill;
}
