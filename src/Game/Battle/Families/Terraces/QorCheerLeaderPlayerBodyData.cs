namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>On a body: jobs of companions who don't cheer after a victory.</summary>
public class QorCheerLeaderPlayerBodyData : Component
{
    public List<int> m_DoNotGoWinSkillByJobIds = [];

    public bool IsJobDoNotGoWinSkill(int jobId) => m_DoNotGoWinSkillByJobIds.Contains(jobId);
}
