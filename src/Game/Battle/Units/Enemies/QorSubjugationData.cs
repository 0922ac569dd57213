namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>A battle against a chosen enemy at a chosen level: the enemies, their strength, and the bonus from friends.</summary>
public class QorSubjugationData
{
    const string Subjugations = "mst_subjugation_enemys";
    const int MaxEnemies = 5;

    float BattleFriendBonusHp = 1;
    float BattleFriendBonusAtk = 1;

    public bool IsSubjugation() => QorDynamicStatusManager.Instance is { Hunt: { IsOn: true, Level: > 0 } };

    /// <summary>The enemy that stands at this place; 0 none.</summary>
    public int GetPopIdToSubjugationEnamyID(int popId)
    {
        var tables = QorDataTableManager.Instance;
        var chosen = QorDynamicStatusManager.Instance.Hunt.Enemy;
        for (var n = 1; n <= MaxEnemies; n++)
        {
            var enemy = tables.GetIntFromLabel(Subjugations, chosen, "enemyid_" + n);
            if (enemy != 0 && tables.GetIntFromLabel(Subjugations, chosen, "enemypos_" + n) == popId)
                return enemy;
        }
        return 0;
    }

    /// <summary>The enemies of a subjugation.</summary>
    public List<int> SetBattleAllSubjugationEnemyIDList(int EnemyID)
    {
        List<int> enemies = [];
        for (var n = 1; n <= MaxEnemies; n++)
        {
            var enemy = QorDataTableManager.Instance.GetIntFromLabel(Subjugations, EnemyID, "enemyid_" + n);
            if (enemy == 0)
                break;
            enemies.Add(enemy);
        }
        return enemies;
    }

    public int GetSubjugationEnemyHp(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "hp_lv_");

    public int GetSubjugationEnemyAtk(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "atk_lv_");

    public int GetSubjugationEnemyDef(int enemyId, int enemyLv) => GetSubjugtionEnemyParam(enemyId, enemyLv, "def_lv_");

    /// <param name="subStr">The column's name up to the level.</param>
    int GetSubjugtionEnemyParam(int enemyId, int enemyLv, string subStr) =>
        StrengthByLevel.Get("mst_lvchange_enemyprs", "enemy_id", enemyId, enemyLv, subStr);

    /// <summary>Interpolates the strength between two levels.</summary>
    public int CalcSubjugtionEnemyParam(int nowLv, int upParam, int downParam, int upLv, int downLv) =>
        StrengthByLevel.Between(nowLv, upParam, downParam, upLv, downLv);

    /// <summary>Merges planned waves into one with the enemies of the chosen hunt, each at its place; empty if none was planned.</summary>
    public JsonList MakeSubjugationBattleDate(JsonList enemyPopinfo)
    {
        var chosen = QorDynamicStatusManager.Instance.Hunt.Enemy;
        JsonList wave = [];
        var n = 1;
        foreach (var enemy in SetBattleAllSubjugationEnemyIDList(chosen))
        {
            var place = QorDataTableManager.Instance.GetIntFromLabel(Subjugations, chosen, "enemypos_" + n++);
            foreach (var planned in enemyPopinfo.Cast<JsonList>())
                if (planned.Tables().FirstOrDefault(entry => entry.Int("enemy_id") == enemy) is { } found)
                    wave.Add(new JsonTable(found) { ["pop_id"] = place });
        }
        return wave.Count > 0 ? [wave] : [];
    }

    /// <summary>Calculates the bonus from friends for the battle that begins.</summary>
    public void SetBattleFriendBonus()
    {
        const string boosts = "mst_friend_boost";
        BattleFriendBonusHp = BattleFriendBonusAtk = 1;
        if (!IsSubjugation())
            return;

        var run = QorDynamicStatusManager.Instance;
        var tables = QorDataTableManager.Instance;
        var row = run.Hunt.Enemy / 10;
        if (tables.ContainsKey(boosts, "id") && tables.GetIntFromLabel(boosts, row, "type") == (int)FriendBoostType.AtkAndHp)
            BattleFriendBonusHp = BattleFriendBonusAtk = run.Hunt.FriendBonus;
    }

    /// <summary>Gives the bonus to the party.</summary>
    public void UpdateBattleFriendBonus()
    {
        foreach (var unit in QorBattleManager.Instance.playerUnits)
            if (unit.charaNpcFlag || unit.IsFriend() || unit.IsPlayer())
                unit.SetFriendBonusBuff(BattleFriendBonusAtk, BattleFriendBonusHp);
    }
}
