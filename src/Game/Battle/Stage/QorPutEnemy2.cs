using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Where one enemy of a wave stands.</summary>
public partial class QorPutEnemy2 : Component
{
    /// <summary>Its place in the plan of the battle, from 1.</summary>
    public int popID;

    /// <summary>Of the enemy that stands here; empty until then.</summary>
    internal string enemyAvatarName = "";

    public int attackOrder;

    /// <summary>For skill previews: an enemy, a player's job below 0, or nobody.</summary>
    public int directEnemyId;

    public DirectPutStatus directPutStatus;
    public string stanbySkillName = "";

    public string StandbySkillName => stanbySkillName;

    public enum DirectPutStatus
    {
        None = 0,
        PlayerDead = 1,
        StandbySkill = 2,
    }

    public IEnumerator CreateEnemyAvatar(int waveIndex, int popid, int enemyid) => throw new NotImplementedException();
}
