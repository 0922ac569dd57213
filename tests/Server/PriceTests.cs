/*
 * Checks upgrades, sales, trades and what may be worn, mostly by sending the price and remainder
 * that a screen would claim and comparing the error code and the reply. Several tests start the
 * server with a sales table of their own, as the usual one is empty. Within a test the requests
 * build on each other: coins, counts and levels left by one are the start of the next, so changing
 * a step shifts the numbers after it.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

/// <summary>The screens name the price that they have shown; the server works it out from the same tables.</summary>
public class PriceTests
{
    /// <summary>
    /// As the tests below use it, kind 1 is for improving things, 2 for skills and 3 for raising
    /// members. A price with its percentage taken off is rounded up, piece by piece.
    /// </summary>
    const string sales = "*kind:int,percent:int\n1,15\n2,30\n3,10";

    [Theory]
    // Players whose day begins earlier or later compare the dates: the days around are told, too.
    [InlineData("2026-12-22", "1 4")]
    [InlineData("2026-12-20", "2 4")]
    [InlineData("2026-11-29", "2")]
    [InlineData("2026-11-30", "1 2 4")]
    public async Task Loading_tips_tell_what_is_cheaper_on_the_day(string day, string told)
    {
        // Tips 1 and 2 hang on the sales of kinds 1 and 2, and tip 4 on month 12. Tip 3 has
        // neither and is told on each of the days. On 30 November tip 4 is told already, because
        // the next day is in December; on 29 November it isn't.
        await using var server = await TestServer.Start(("sales", "*kind:int,percent:int,days:int\n1,20,4\n2,20,1"),
            ("tips", "*tips_id:int,sale:int,month:int\n1,1,0\n2,2,0\n3,0,0\n4,0,12"));
        // Notices is built by hand here, with empty accounts in a file beside the server's own, so
        // that the day can be set without a restart.
        using var store = new Store(Path.Combine(Path.GetDirectoryName(server.Options.Database)!, "tips.db"));
        var world = new World(server.Options.World);
        // Parse turns a time with Z into local time; without the conversion back, the day could
        // differ with the machine's time zone.
        var now = DateTime.Parse(day + "T12:00:00Z").ToUniversalTime();
        var tips = new Notices(new(server.Options with { Now = now, Clock = null }, world, new Accounts(store)))
            .Tips(new(PackedWorld.Protocol, "tips", "", "{}"))["tips"]!.AsArray();

        // The reply holds the tips that aren't told as well, with another enable_flg. False sorts
        // before true and the order is otherwise kept, so tip 3 goes to the end, where the
        // expected text has it.
        Assert.Equal(told + " 3",
            string.Join(' ',
                tips.Where(tip => (int)tip!["enable_flg"]! == 1).OrderBy(tip => (int)tip!["tips_id"]! == 3).Select(tip => tip!["tips_id"])));
        Assert.All(tips, tip => Assert.True(DateTime.Parse((string)tip!["start_date"]!) < DateTime.Parse((string)tip["end_date"]!)));
    }

    [Fact]
    public async Task A_running_server_takes_the_prices_of_a_newly_packed_world()
    {
        await using var server = await TestServer.Start(("sales", sales));
        var client = await server.Client().Enter();
        var table = Path.Combine(server.Options.World, "sales.csv");
        // The sign stands while the table is exchanged, as when a world is packed. Remove must
        // come before the end of the block, or the folder would count as deserted and unfinished.
        using (var sign = new PackingSign(Path.GetDirectoryName(server.Options.World)!))
        {
            // Written under another name and then moved into place, so that the running server
            // can't read half a table.
            File.WriteAllText(table + ".part", "*kind:int,percent:int\n1,40");
            File.Move(table + ".part", table, overwrite: true);
            sign.Remove();
        }
        // The server notices the new table in its own time, so the test asks until the price has
        // changed.
        await Patience.Until(async () => await Percent() == 40);

        async Task<int?> Percent()
        {
            // Its session ends with the old prices, as with another server: that may be between the two.
            await client.LogIn();
            // Without a ratio for kind 1 this gives null, which isn't 40, and the waiting goes on.
            return (int?)(await client.Ask("world_map"))["coin_ratio"]?["1"];
        }
    }

    [Fact]
    public async Task Upgrades_cost_by_the_thing_and_fill_its_gauge()
    {
        await using var server = await TestServer.Start(("sales", sales));
        var client = await server.Client().Enter();
        const int reel = 20001, mouthpiece = 1060001;
        await server.Arrange(client, player =>
        {
            player.Wallet.Coins = 10_000;
            player.Things[10001] = new Thing { Count = 4, Mastered = true };
            player.Things[1000001] = new Thing { Count = 10 };
            // Both are owned, so that their refusal further down can't be for want of them.
            player.Things[reel] = new Thing { Count = 4 };
            player.Things[mouthpiece] = new Thing { Count = 10 };
        });

        // 25 coins less 15 percent are 22; a copy of the weapon costs nothing and counts double: 10 × 2 + 20 points of 40.
        var half = await client.Ask("refiningitem", Refining("10001,1000001", 22, 9978));
        Assert.Equal((0, 40), (client.Error, (int)half["refining_item_gage"]! + (int)half["refining_item_level"]! * 40));
        Assert.Equal(1, (int)half["refining_item_level"]!);
        Assert.Equal([(10001, 3), (1000001, 9)], Items(half));

        // What isn't full of experience can't be improved.
        await client.Ask("refiningitem", Refining("1000001,1000001", 86, 9892));
        Assert.Equal(10000028, client.Error);
        await server.Arrange(client, player => player.Things[10001].Mastered = true);

        // 50 coins less 15 percent are 43 for each stone now.
        var more = await client.Ask("refiningitem", Refining("1000001,1000001", 86, 9892));
        Assert.Equal((1, 40), ((int)more["refining_item_level"]!, (int)more["refining_item_gage"]!));

        // Each refusal starts from 9,892 coins. The first names the price without its discount;
        // the second has the right price but a wrong remainder, since 9,892 − 43 = 9,849. The
        // third would use up all three copies that are left. The last is right in itself but
        // reckons with 0 percent, and an outdated percentage has a code of its own.
        foreach (var (request, code) in ((Dictionary<string, string>, int)[])
        [
            (Refining("1000001", 50, 9842), 10000030),
            (Refining("1000001", 43, 9850), 10000030),
            (Refining("10001,10001,10001", 0, 9892), 10000028),
            (Refining("1000004", 43, 9849), 10000028),
            // What belongs to other trades.
            (Refining($"{reel}", 43, 9849), 10000028),
            (Refining($"{mouthpiece}", 43, 9849), 10000028),
            (Refining("1000001", 50, 9842, "0"), 10000086),
        ])
        {
            await client.Ask("refiningitem", request);
            Assert.Equal(code, client.Error);
        }
        // None of the refused requests has cost anything.
        Assert.Equal(9892, (long)(await client.Ask("getstartgamedata"))["coin"]!);
        // A price of yesterday doesn't matter for what is free.
        await client.Ask("refiningitem", Refining("10001", 0, 9892, "0"));
        Assert.Equal(0, client.Error);

        static Dictionary<string, string> Refining(string materials, int price, int after, string percent = "15") => new()
        {
            ["at"] = "1", ["use_gold"] = $"{price}", ["after_gold"] = $"{after}", ["refining_item_id"] = "10001",
            ["coist_item_id"] = materials, ["~ratio"] = percent,
        };
    }

    [Fact]
    public async Task What_is_plain_and_mastered_grows_for_nothing()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        const int pole = 10001, rare = 240001, blunt = 20001;
        await server.Arrange(client, player =>
        {
            // Experience starts at 90, so that its return to 0 with the new level can be seen.
            player.Things[pole] = new Thing { Count = 1, Level = 3, Mastered = true, Experience = 90 };
            player.Things[rare] = new Thing { Count = 1, Level = 3, Mastered = true };
            player.Things[blunt] = new Thing { Count = 1, Level = 3 };
        });
        // Read after the start of the test, as the amount must be the same after growing.
        var coins = (long)(await client.Ask("getstartgamedata"))["coin"]!;

        var grown = await Refine(pole);
        Assert.Equal((0, 4, 0, 0, coins), (client.Error, (int)grown["refining_item_level"]!, (int)grown["refining_item_exp"]!,
            (int)grown["refining_item_master_flag"]!, (long)grown["after_gold"]!));
        // The pole has just lost its mastery and is refused now, too. The rare one is refused
        // although mastered, the blunt one for not being so.
        foreach (var item in (int[])[pole, rare, blunt])
        {
            await Refine(item);
            Assert.Equal(10000028, client.Error);
        }

        // Price and materials are the same for each item, so a different outcome comes from the
        // item alone.
        Task<JsonObject> Refine(int item) => client.Ask("refiningitem", new()
        {
            ["at"] = "1", ["use_gold"] = "0", ["after_gold"] = $"{coins}", ["refining_item_id"] = $"{item}",
            ["coist_item_id"] = "123456,654321,555555", ["~ratio"] = "0",
        });
    }

    [Fact]
    public async Task Members_and_skills_cost_by_the_level_they_leave()
    {
        await using var server = await TestServer.Start(("sales", sales));
        var client = await server.Client().Enter();
        // Its job number is above those of the evolved members, whose levels cost twice as much.
        const int tale = 950;
        await server.Arrange(client, player =>
        {
            (player.Wallet.Coins, player.Level) = (10_000, 3);
            player.Things[tale] = new Thing { Count = 1, Level = 1 };
        });

        // From level 1 to 4: 29, 42 and 57, each less 10 percent of itself.
        var raised = await client.Ask("levelupnpc", Raising("[2]", "[3]", 27 + 38 + 52, 9883));
        Assert.Equal(0, client.Error);
        Assert.Equal(4, (int)raised["item_data"]![0]!["item_level"]!);

        // The first request is wrong in its price, too, but the code is for the levels, so these
        // are checked first. The price of 29 fails as a wrong price with 10 percent and as an
        // outdated one with 0. Tale costs the plain 27 and not the doubled 54; this last request
        // passes and leaves 9,856 coins.
        foreach (var (request, code) in ((Dictionary<string, string>, int)[])
        [
            (Raising("[2]", "[5]", 1, 9882), 10000090),
            (Raising("[9]", "[1]", 27, 9856), 10000028),
            (Raising("[3]", "[1]", 29, 9854), 10000030),
            (Raising("[3]", "[1]", 29, 9854, "0"), 10000092),
            (Raising($"[{tale}]", "[1]", 54, 9829), 10000030),
            (Raising($"[{tale}]", "[1]", 27, 9856), 0),
        ])
        {
            await client.Ask("levelupnpc", request);
            Assert.Equal(code, client.Error);
        }

        // Levels 1 and 2 of a skill: 400 and 1600, less 30 percent.
        var learned = await client.Ask("learnskill",
            new() { ["use_gold"] = "1400", ["after_gold"] = "8456", ["skill_id"] = "2", ["after_level"] = "3", ["~ratio"] = "30" });
        Assert.Equal([1, 3], learned["skill_level"]!.AsArray().Select(level => (int)level!));

        static Dictionary<string, string> Raising(string members, string levels, int price, int after, string percent = "10") => new()
        {
            ["use_gold"] = $"{price}", ["after_gold"] = $"{after}", ["npc_id"] = members, ["npc_level"] = levels, ["weapon_npc_id"] = "[0]",
            ["weapon_item_id"] = "[0]", ["~ratio"] = percent,
        };
    }

    [Theory]
    [InlineData("weapon_id", "20001", 0)]
    [InlineData("weapon_id", "50001", 10000028)]    // not owned
    [InlineData("weapon_id", "980001", 10000028)]   // a dress
    [InlineData("s_id", "2500001", 0)]
    [InlineData("p_acc_1", "980001", 10000028)]
    [InlineData("deck_id", "2", 10000028)]          // not open yet
    public async Task Only_owned_things_are_worn_where_they_belong(string member, string value, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // Passes as it stands; each case changes one field, so the code tells of that field alone.
        var request = new Dictionary<string, string>
        {
            ["weapon_id"] = "-1", ["weapon_accessories"] = "-1", ["princess_avatar_id"] = "-1", ["p_acc_1"] = "0", ["p_acc_2"] = "0",
            ["s_id"] = "0", ["deck_id"] = "1",
        };
        request[member] = value;
        await client.Ask("changeuserequip", request);
        Assert.Equal(code, client.Error);
    }

    [Fact]
    public async Task What_is_not_changed_stays_on()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        await Wear("p_acc_2", "2010001");
        // The dress that is on at the start is noted here, to be found unchanged at the end.
        var dress = (int)(await Wear("weapon_id", "10001"))["chara_princess"]!;
        // Nobody goes without these two.
        await Wear("weapon_id", "0");
        await Wear("princess_avatar_id", "0");
        // Here 0 does take the thing off, unlike with weapon and dress. The other accessory must
        // stay, as must 2500010, which no request has touched.
        var worn = await Wear("p_acc_1", "0");
        Assert.Equal((10001, dress, 0, 2010001, 2500010),
            ((int)worn["chara_weapon"]!, (int)worn["chara_princess"]!, (int)worn["chara_p_acc1"]!, (int)worn["chara_p_acc2"]!,
                (int)worn["chara_sup"]!));

        // The value -1 leaves a slot as it is, so only the named one is changed.
        async Task<JsonNode> Wear(string slot, string item)
        {
            var request = new[] { "weapon_id", "weapon_accessories", "princess_avatar_id", "p_acc_1", "p_acc_2",
                "s_id" }.ToDictionary(name => name, _ => "-1");
            (request[slot], request["deck_id"]) = (item, "1");
            return (await client.Ask("changeuserequip", request))["chara_info"]!;
        }
    }

    [Fact]
    public async Task The_last_copy_of_what_can_be_worn_is_not_sold()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await client.Ask("sellitem", Sale("10001", "1", 560));
        Assert.Equal(10000028, client.Error);
        // The sum fits the count, −3 × 60 = −180 and 500 − 180 = 320, so it is the negative count
        // that is refused.
        await client.Ask("sellitem", Sale("1000001", "-3", 320));
        Assert.Equal(10000028, client.Error);
        // Seven things at 60 coins bring 420, and 500 + 420 = 920.
        var sold = await client.Ask("sellitem", Sale("1000001,2510001", "5,2", 920));
        Assert.Equal((0, 920), (client.Error, (int)sold["after_gold"]!));

        // A new player has 500 coins, so the proceeds follow from the amount after the sale.
        static Dictionary<string, string> Sale(string items, string counts, int after) => new()
        {
            ["type"] = "1", ["sell_gold"] = $"{after - 500}", ["after_gold"] = $"{after}", ["sell_point"] = "0", ["after_point"] = "0",
            ["sell_item_id"] = items, ["sell_item_num"] = counts,
        };
    }

    [Fact]
    public async Task Rare_things_bring_more_shells_for_some_trades_a_month()
    {
        var world = new World(PackedWorld.Tables);
        // Of a weapon one stays with the player.
        var (plain, rare) = (WeaponOf(2), WeaponOf(4));
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // With 51 of each there are enough for the 50 trades, even though one has to stay.
        await server.Arrange(client, player => (player.Things[plain], player.Things[rare]) = (new() { Count = 51 }, new() { Count = 51 }));
        // A plain weapon brings 2 shells and a rare one 12: 10 × 2 = 20, then 120 more, then 360
        // more make 500. Both kinds draw on the same 50 trades, of which 40, 30 and 0 are left.
        foreach (var (item, count, after, left) in ((int, int, int, int)[])[(plain, 10, 20, 40), (rare, 10, 140, 30), (rare, 30, 500, 0)])
        {
            var sold = await Trade(item, count, after);
            Assert.Equal((0, after, left), (client.Error, (int)sold["after_point"]!, (int)sold["qzern"]!));
        }
        // The sum would be right, 500 + 2, and there are copies enough; only the trades are used
        // up.
        await Trade(plain, 1, 502);
        Assert.NotEqual(0, client.Error);

        int WeaponOf(int rank) => world.Items.Rows.First(row => row.Int("rank") == rank && world.IsWeapon(row.Int("item_id"))).Int("item_id");

        Task<JsonObject> Trade(int item, int count, int after) => client.Ask("sellitem", new()
        {
            ["type"] = "2", ["sell_gold"] = "0", ["after_gold"] = "500", ["after_point"] = $"{after}", ["sell_item_id"] = $"{item}",
            ["sell_item_num"] = $"{count}",
        });
    }

    /// <summary>
    /// Pairs of id and count left, in the order of the reply, which the comparison with a list
    /// relies on.
    /// </summary>
    static IEnumerable<(int, int)> Items(JsonObject reply) =>
        reply["item_data"]!.AsArray().Select(item => ((int)item!["item_id"]!, (int)item["item_num"]!));
}
