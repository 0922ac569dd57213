/*
 * Reads from the master tables which enemies a chosen subjugation brings, where they stand and how
 * strong they are at a level. The choice itself is held by QorDynamicStatusManager, so most
 * results depend on its selected enemy and level. The friend bonus takes two steps:
 * SetBattleFriendBonus works out the factors, then UpdateBattleFriendBonus copies them to the
 * units.
 */
namespace Vantoria.Game.Data;

/// <summary>A battle against one chosen enemy at a chosen level: who comes, how strong, and what friends add.</summary>
public class QorSubjugationData
{
    const string Subjugations = "mst_subjugation_enemys";
    const int MaxEnemies = 5;

    /// <summary>
    /// Both factors are 1 unless SetBattleFriendBonus finds a boost for the chosen enemy.
    /// </summary>
    internal float BattleFriendBonusHp = 1;
    internal float BattleFriendBonusAtk = 1;

    /// <summary>
    /// Both id and level must be above 0; the pattern also gives false while the manager is null.
    /// </summary>
    public bool IsSubjugation() => QorDynamicStatusManager.Instance is { SelectSubjugationEnemyID: > 0, SelectSubjugationEnemyLV: > 0 };

    /// <summary>The enemy that stands at this place; 0 none.</summary>
    public int GetPopIdToSubjugationEnamyID(int popId)
    {
        var tables = QorDataTableManager.Instance;
        int chosen = QorDynamicStatusManager.Instance.SelectSubjugationEnemyID;
        for (int n = 1; n <= MaxEnemies; n++)
        {
            int enemy = tables.GetIntFromLabel(Subjugations, chosen, "enemyid_" + n);
            // With 3 in enemypos_2, place 3 gives enemyid_2. Empty columns are skipped, and the
            // lowest number wins if two enemies share a place.
            if (enemy != 0 && tables.GetIntFromLabel(Subjugations, chosen, "enemypos_" + n) == popId)
                return enemy;
        }
        return 0;
    }

    /// <summary>The enemies of a subjugation.</summary>
    public List<int> SetBattleAllSubjugationEnemyIDList(int EnemyID)
    {
        List<int> enemies = [];
        for (int n = 1; n <= MaxEnemies; n++)
        {
            int enemy = QorDataTableManager.Instance.GetIntFromLabel(Subjugations, EnemyID, "enemyid_" + n);
            // The first empty column ends the list, so enemies must fill the columns from 1
            // without gaps.
            if (enemy == 0)
                break;
            enemies.Add(enemy);
        }
        return enemies;
    }

    public int GetSubjugationEnemyHp(int enemyId, int enemyLv) => Strength(enemyId, enemyLv, "hp_lv_");

    public int GetSubjugationEnemyAtk(int enemyId, int enemyLv) => Strength(enemyId, enemyLv, "atk_lv_");

    public int GetSubjugationEnemyDef(int enemyId, int enemyLv) => Strength(enemyId, enemyLv, "def_lv_");

    /// <summary>Works out what friends add to the battle that begins.</summary>
    public void SetBattleFriendBonus()
    {
        const string boosts = "mst_friend_boost";
        // Reset first, so that the bonus of an earlier battle does not carry over when the method
        // returns early.
        BattleFriendBonusHp = BattleFriendBonusAtk = 1;
        if (!IsSubjugation())
            return;

        var run = QorDynamicStatusManager.Instance;
        var tables = QorDataTableManager.Instance;
        // Integer division: enemies 120 to 129 share boost row 12.
        int row = run.SelectSubjugationEnemyID / 10;
        if (tables.ContainsKey(boosts, "id") && tables.GetIntFromLabel(boosts, row, "type") == (int)FriendBoostType.AtkAndHp)
            BattleFriendBonusHp = BattleFriendBonusAtk = run.BattleFriendBonus;
    }

    /// <summary>Gives the bonus to the party.</summary>
    public void UpdateBattleFriendBonus()
    {
        // Values are assigned, not multiplied, so a repeated call does not stack the bonus. Units
        // outside these three groups keep theirs.
        foreach (var unit in QorBattleManager.Instance.playerUnits)
            if (unit.charaNpcFlag || unit.IsFriend() || unit.IsPlayer())
            {
                unit.atkFriendBonusBuffPower = BattleFriendBonusAtk;
                unit.hpFriendBonusBuffPower = BattleFriendBonusHp;
            }
    }

    /// <summary>
    /// The three public getters differ only in the column prefix they pass here.
    /// </summary>
    static int Strength(int enemy, int level, string column) =>
        StrengthByLevel.Get("mst_lvchange_enemyprs", "enemy_id", enemy, level, column);
}
