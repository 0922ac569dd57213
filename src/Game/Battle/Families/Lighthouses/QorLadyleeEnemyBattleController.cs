namespace Vantoria.Game.Battle.Families.Lighthouses;

/// <summary>The Great Lull: An enemy that can end the battle by herself.</summary>
public partial class QorLadyleeEnemyBattleController : QorEnemyBattleController2
{
    public string m_LargeScaleMagicSkillName = "";

    /// <summary>The spell as it looks when it is cancelled.</summary>
    public string m_MissLargeScaleMagicSkillName = "";

    /// <summary>Of everybody on whom the spell has worked.</summary>
    public string slumberSkillName = "";

    /// <summary>Background of the battle after the spell has hit.</summary>
    public SceneObject? m_BgPrefab;
    public int m_BgId = 6;
    public float m_BgWaitForSeconds;

    /// <summary>Seconds until the spell has done its work; 0 when it could not be cast.</summary>
    public float GoLargeScaleMagicSkill(bool miss)
    {
        if (mySkillManager.Alive() is not { } skills)
            return 0;
        skills.ExecParallelAssetPoolSkill(miss ? m_MissLargeScaleMagicSkillName : m_LargeScaleMagicSkillName, out _, out var intervalTime);
        return intervalTime;
    }
}
