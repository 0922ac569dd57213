/*
 * Builds the root object of a scene that starts a battle from five world tables and a fixed party,
 * without asking a server for them. Template switches the component off, then fills it; Text packs
 * a table as UTF-8 JSON, one object for each row that Rows yields. BuiltInStep lists the same
 * tables among its inputs through Tables.
 */
using System.Text.Json;
using Vantoria.Content.Rows;
using Vantoria.Content.World;

namespace Vantoria.Content.Shipped;

/// <summary>
/// Starts a battle in place of the title, for developers of battles. The program says which stage, as soon as its server runs: until then
/// the test is switched off.
/// </summary>
internal static class BattleTest
{
    /// <summary>
    /// Template picks these by position, so the order has to match its indices 0 to 4.
    /// </summary>
    static readonly string[] names = ["dropgroups", "stagedrops", "stagelvs", "enemypops", "enemydrops"];

    public static IEnumerable<WorldTable> Tables(TableSet tables) => names.Select(name => tables[name]);

    public static Template Template(TableSet tables) => Author.Template(nameof(QorBattleTest3), o => o.With<QorBattleTest3>(test =>
    {
        test.Enabled = false;
        test.debugDropGroupData = Text(0, tables);
        test.debugStageDropData = Text(1, tables);
        test.debugStageLevelData = Text(2, tables);
        test.debugEnemyPopData = Text(3, tables);
        test.debugEnemyDropData = Text(4, tables);

        // Needs at least four entries, as the indices below go up to 3.
        var party = Units.FirstParty;
        test.playerName = "Robin";
        test.playerWeaponItemId = 60001;
        test.playerWeaponItemLevel = 1;
        test.playerPrincessItemId = 980007;
        test.playerSupporterID = 2500001;
        test.npcJob1 = party[0];
        test.npcJob2 = party[1];
        test.npcJob3 = party[2];
        test.npcJob4 = party[3];
        test.friendName = "Ember";
        test.friendWeaponItemId = 90001;
        test.friendWeaponItemLevel = 1;
        test.friendPrincessItemId = 980007;
        test.friendSupporterID = 2500002;
    }));

    static TextAsset Text(int table, TableSet tables) => new(JsonSerializer.SerializeToUtf8Bytes(Rows(tables[names[table]]))) { Name = names[table] };

    /// <summary>The first row names all columns that are used.</summary>
    static IEnumerable<Dictionary<string, object>> Rows(WorldTable table)
    {
        Row[] rows = [.. table.Rows];
        // Place is the column's index in the schema and also in each row, so it must be taken
        // before the filter drops columns that are zero throughout.
        var columns = table.Schema.Columns.Select((column, i) => (column.Name, Place: i))
            .Where(column => Array.Exists(rows, row => row[column.Place].Int != 0)).ToArray();
        // Later rows leave out their zeros: columns a, b, c with rows (1, 0, 0) and (0, 2, 0)
        // become {a:1, b:0} and {b:2}.
        return rows.Select((row, i) => columns.Where(column => i == 0 || row[column.Place].Int != 0)
            .ToDictionary(column => column.Name, column => (object)row[column.Place].Int));
    }
}
