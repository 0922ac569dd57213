namespace Vantoria.Game.Data;

/// <summary>A battle against one chosen enemy at a chosen level: who comes, how strong, and what friends add.</summary>
public class QorSubjugationData
{
    /// <summary>The levels for which the table tells an enemy's strength.</summary>
    internal static readonly int[] SubjugationLvs = [1, 50, 100, 200, 300, 400, 500, 600, 700, 800, 900, 999];

    internal float BattleFriendBonusHp = 1;
    internal float BattleFriendBonusAtk = 1;

    public bool IsSubjugation() => throw new NotImplementedException();

    /// <summary>The enemy that stands at this place; 0 none.</summary>
    public int GetPopIdToSubjugationEnamyID(int popId) => throw new NotImplementedException();

    public List<int> SetBattleAllSubjugationEnemyIDList(int EnemyID) => throw new NotImplementedException();

    public int GetSubjugationEnemyHp(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "hp_lv_");

    public int GetSubjugationEnemyAtk(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "atk_lv_");

    public int GetSubjugationEnemyDef(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "def_lv_");

    public void SetBattleFriendBonus() => throw new NotImplementedException();

    public void UpdateBattleFriendBonus() => throw new NotImplementedException();

    int GetSubjugtionEnemyParam(int enemyId, int enemyLv, string subStr) => throw new NotImplementedException();
}
