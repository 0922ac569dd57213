/*
 * Measures the base status of 300 members while the player owns 2,000 items that may count for
 * them. Prepare writes four small tables as JSON, then saves the items and the members in the
 * player's store. Round asks for each member's status at the highest level and adds it to a sum,
 * so that the results are used.
 */
using System.Text;
using Vantoria.Game.Battle.Manager;

namespace Vantoria.Bench.GameData;

/// <summary>A list of all members shows each one's strength, in which the whole collection counts.</summary>
sealed class PartyStatus() : RunBenchmark("The status of 300 members", 1)
{
    /// <summary>
    /// Levels is also the level that Round asks for.
    /// </summary>
    const int Members = 300, Levels = 200, Items = 2000;

    QorUserStatusManager player = null!;
    int sum;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        var tables = Run.Make<QorDataTableManager>(store => store.noAwakeLoading = true);
        Run.Make<QorDynamicStatusManager>(state => state.MaxOriginalNPCID = 599);
        Run.Make<QorGenericFunction>();
        Run.Make<QorBattleManager>();
        Run.Make<QorCryptPlayerPrefs>(store => store.cryptKey = store.fixedKey = new('k', 24));
        player = Run.Make<QorUserStatusManager>();

        // Each member has three columns of its own, so a row of levelups holds 900 values besides
        // its id.
        var columns = string.Join(',', Enumerable.Range(1, Members).Select(job => $"\"add_atk_{job}\":3,\"add_def_{job}\":1,\"add_hp_{job}\":20"));
        Fill("levelups", "levelup_id", Levels, row => $"\"levelup_id\":{row},{columns}");
        // Member n may use category n alone. The 2,000 items are dealt out over the 300 categories
        // in turn, which gives a member six or seven of them: item 10000 goes to member 1, and so
        // does item 10300.
        Fill("mst_npc_equip_allow_item_categories", "npc_id", Members, row => $"\"npc_id\":{row + 1},\"item_category_id\":{row + 1}");
        Fill("itemdatas", "item_id", Items, row => $"\"item_id\":{10_000 + row},\"category\":{row % Members + 1},\"rank\":1,\"power_lv0\":5");
        Fill("item_master_bonus", "id", 1, _ => "\"id\":101,\"atk_bonus\":2,\"hp_bonus\":1");
        for (var item = 0; item < Items; item++)
            player.SaveItemData(10_000 + item, 5, 1, 0, 1, 0);
        // Members are saved in the same store as the items, under ids 1 to 300, which stay clear
        // of the items' ids from 10000 on.
        for (var job = 1; job <= Members; job++)
            player.SaveItemData(job, Levels, 3, 0, 0, 0);

        void Fill(string name, string key, int rows, Func<int, string> cells) => tables.LoadTextTable(name, key,
            new(Encoding.UTF8.GetBytes($"[{string.Join(',', Enumerable.Range(0, rows).Select(row => $"{{{cells(row)}}}"))}]")));
    }

    public override void Round()
    {
        for (var job = 1; job <= Members; job++)
        {
            player.GetCharacterBaseStatus(job, Levels, out var atk, out _, out var hp, isTrans: false);
            sum += atk + hp;
        }
    }

    public override void PlainRound()
    {
        for (var job = 1; job <= Members; job++)
            sum += job * 3 + player.GetItemInfo(job)!.itemLevel * 20;
    }
}
