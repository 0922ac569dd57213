/*
 * Runs the game's own status classes without a screen and checks that they reach the same attack
 * and hit points as the server. `Load` feeds them the server's tables as JSON, and the inventory
 * comes from the server's reply, so both sides calculate from the same rows and levels. For each
 * set of equipment the server is asked to put it on, then the game works out the same character.
 */
using System.Text;
using System.Text.Json.Nodes;
using Vantoria.Engine;
using Vantoria.Game.Core.Storage;
using Vantoria.Game.Data.MasterTables;
using Vantoria.Game.Data.Options;
using Vantoria.Game.Data.Player;
using Vantoria.Game.Data.Running;
using Vantoria.Game.Data.SharedRules;
using Vantoria.Game.Core;
using Vantoria.Game.Screens.Title;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

/// <summary>Compares the game's formulas with the server's on the same rows, since screens show both.</summary>
public class StatusTests
{
    [Fact]
    public async Task Server_and_game_agree_on_attack_and_hit_points()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        var start = await client.Ask("getstartgamedata");

        using var run = new HeadlessRun();
        run.Make<QorCryptPlayerPrefs>();
        run.Make<QorOptionSettings>();
        // The settings are made in the callback, so that the manager does not load tables by
        // itself and the test can supply them through `Load`.
        var tables = run.Make<QorDataTableManager>(made =>
        {
            made.noAwakeLoading = true;
            made.textDataEntryArray = [new() { textTableName = "text_startup_data", andOverId = 0, andUnderId = int.MaxValue }];
        });
        foreach (var name in (string[])["itemdatas", "levelups", "item_master_bonus", "supporter_data", "mst_supporter_master_bonus",
            "mst_npc_equip_allow_item_categories", "text_startup_data"])
            Load(tables, name);
        run.Make<QorDynamicStatusManager>();
        var rules = run.Make<QorGenericFunction>();
        var player = run.Make<QorUserStatusManager>();
        rules.Categories.Read();
        foreach (var item in start["item_data"]!.AsArray())
            player.SetItemInfo((int)item!["item_id"]!,
                new QorInventoryInfo((int)item["item_id"]!, (int)item["item_level"]!, (int)item["item_num"]!, (int)item["item_exp"]!,
                    (int)item["master_flg"]!, 0));

        foreach (var (weapon, accessory, pet) in ((string, string, string)[])[("240001", "970010", "2500010"), ("10001", "970002", "0"),
            ("20001", "970001", "2500004"), ("9500001", "970001", "0")])    // the last weapon belongs to a tale
        {
            var worn = (await client.Ask("changeuserequip", new()
            {
                ["weapon_id"] = weapon, ["weapon_accessories"] = accessory, ["princess_avatar_id"] = "-1", ["p_acc_1"] = "0", ["p_acc_2"] = "0",
                ["s_id"] = pet, ["deck_id"] = "1",
            }))["chara_info"]!;
            // Only the level and the worn items are handed over. Attack and hit points are left
            // out, so that the game has to work them out in the next call.
            var character = new QorCharacterInfo
            {
                charaLevel = (int)worn["chara_level"]!,
                weaponItemId = int.Parse(weapon),
                acceItemId = int.Parse(accessory),
                supporterItemId = int.Parse(pet),
            };
            player.SetPlayerDeckCharacterStatus(character);
            Assert.Equal((character.charaAtk, character.charaHp), ((int)worn["chara_atk"]!, (int)worn["chara_hp"]!));
            // Keeps the test from passing when both sides agree on nothing but zero or a bare
            // minimum.
            Assert.True(character.charaAtk > 500);
        }
    }

    static void Load(QorDataTableManager tables, string name)
    {
        // A header such as "*id:int,name:text" becomes the pairs (id, int) and (name, text), with
        // the leading star dropped.
        var columns = File.ReadLines(Path.Combine(PackedWorld.Tables, name + ".csv")).First().TrimStart('*').Split(',')
            .Select(column => column.Split(':')).ToList();
        // Columns of type "int" become JSON numbers and the others strings, so a row 5,Bat turns
        // into {"id":5,"name":"Bat"}.
        var rows = new JsonArray([.. new World(PackedWorld.Tables)[name].Rows.Select(row => new JsonObject(columns.Select(column =>
            KeyValuePair.Create(column[0], column[1] == "int" ? (JsonNode?)row.Int(column[0]) : row.Text(column[0])))))]);
        // The first column's name is passed as the key, so the order of columns in the file
        // matters.
        tables.LoadTextTable(name, columns[0][0], new TextAsset(Encoding.UTF8.GetBytes(rows.ToJsonString())));
    }
}
