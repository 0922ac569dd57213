namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Of a body: those who never wave, by their jobs.</summary>
public class QorCheerLeaderPlayerBodyData : Component
{
    public List<int> m_DoNotGoWinSkillByJobIds = [];

    public bool IsJobDoNotGoWinSkill(int jobId) => m_DoNotGoWinSkillByJobIds.Contains(jobId);
}
