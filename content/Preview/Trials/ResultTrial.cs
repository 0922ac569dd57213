/*
 * Sets up a won battle by hand, so that the result screen can be shown without one being fought.
 * StartStep first loads small tables of JSON rows, then gives the shared player status a level and
 * gear that have rows in them, and then writes one wave of drops into the shared battle record.
 * Only after that does it initialize the result manager and mark the result scene as ready.
 */
namespace Vantoria.Content.Preview.Trials;

/// <summary>Test data of a won battle for the result screen.</summary>
public class ResultTrial : Component
{
    /// <summary>
    /// All four lie within the ids 100 to 129 for which the item table gets rows.
    /// </summary>
    const int Weapon = 100, Accessory = 101, Dress = 102, Goods = 103;

    static readonly string items = "[" + string.Join(',', Enumerable.Range(Weapon, 30).Select(id =>
        $$"""{"id":{{id}},"icon":{{id}},"category":{{(id == Weapon ? 1 : 97)}},"clearance":120,"rank":2,"expball_lv0":90,"expball_lv1":90}""")) + "]";

    protected internal override void StartStep()
    {
        Load("itemdatas", "id", items);
        // The player below is at level 12, so the table holds that level and the next.
        Load("levelups", "id", """[{"id":12,"exp_ball_0":400,"add_atk_0":5,"add_hp_0":12},{"id":13,"exp_ball_0":420,"add_atk_0":5,"add_hp_0":12}]""");
        // Bonuses for a mastered weapon, and for all other items.
        Load("item_master_bonus", "id", """[{"id":102,"atk_bonus":3,"hp_bonus":0},{"id":202,"atk_bonus":0,"hp_bonus":12}]""");
        var player = QorUserStatusManager.Instance;
        player.SelectSlot = 0;
        player.setUserName("Robin");
        player.Gold = 12_340;
        player.CharaInfo = new()
        {
            charaLevel = 12, charaExp = 300, charaAtk = 143, charaHp = 820, charaJob = 1, weaponItemId = Weapon,
            acceItemId = Accessory, princessItemId = Dress,
            princessAcceItemId = [Goods, 0],
        };
        // The fourth value differs by item: 0 for 100, 22 for 101, 44 for 102 and 66 for 103.
        foreach (var id in (ReadOnlySpan<int>)[Weapon, Accessory, Dress, Goods])
            player.SetItemInfo(id, new(id, 1, 1, id % 4 * 22, 0, 0));

        var record = QorDynamicStatusManager.Instance.BattleData;
        record.Init(true);
        record.poolEXP = [40, 0, 12, 0];
        var wave = record.AddWaveData();
        wave.stageExpValue = 10;
        Drop(wave.enemyPops[0], DropItemType.ExpWeapon, 9);
        Drop(wave.enemyPops[1], DropItemType.ExpAcce, 3);
        Drop(wave.enemyPops[2], DropItemType.ExpPrincess, 5);
        Drop(wave.enemyPops[3], DropItemType.ExpPrincessAcce, 2);
        Drop(wave.enemyPops[4], DropItemType.WoodBox, 5);
        Drop(wave.enemyPops[5], DropItemType.SilverBox, 3);
        Drop(wave.enemyPops[6], DropItemType.GoldBox, 2);
        Drop(wave.enemyPops[7], DropItemType.JewelBox, 1);
        Drop(wave.enemyPops[8], DropItemType.RainbowBox, 1);
        QorBattleResultManager.Instance.initialize();
        Object.GetBelow<QorBattleResultScene>(inactive: true)!.FinishResultSceneInit = true;
    }

    static void Load(string table, string key, string rows) =>
        QorDataTableManager.Instance.LoadTextTable(table, key, new TextAsset(Encoding.UTF8.GetBytes(rows)));

    static void Drop(EnemyPopInfo2 enemy, DropItemType kind, int count)
    {
        enemy.enemyID = 1;
        for (var i = 0; i < count; i++)
        {
            // The Exp kinds repeat id 10 in each slot, while the boxes get another id for each.
            var id = kind is DropItemType.ExpWeapon or DropItemType.ExpAcce or DropItemType.ExpPrincess or DropItemType.ExpPrincessAcce
                ? 10 : 110 + i + (int)kind;
            // The kind stands in front of the id: kind 3 with id 10 gives 3,000,010. From 10 on
            // the factor is ten times as large.
            enemy.dropinfo[i] = (int)kind * ((int)kind < 10 ? 1_000_000 : 10_000_000) + id;
            enemy.getinfo[i] = 1;
        }
    }
}
