/*
 * Tests cooking from the finding of recipes to the finished dish: what a recipe costs, when it is
 * cheaper or luckier, and what the server refuses. Most tests send "mixed" to a running server
 * after setting coins and things by hand, usually to exactly what one dish needs, so that a wrong
 * price shows at once. The test of great successes calls the Workshop directly, because it cooks
 * thirty thousand times. Dates matter throughout, since sales depend on the day of the week and
 * dishes on the season.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tests;

public class KitchenTests
{
    const int Soup = 1010007, Beans = 1010005, Clover = 5000001, Stone = 1000001, Down = 2550001, NoSuchThing = 10000028;

    [Fact]
    public async Task The_first_soup_is_a_present_and_the_second_one_is_not()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            player.Wallet.Coins = 30;
            player.Things[Stone] = new Thing { Count = 5 };
            player.Things.Remove(Down);
        });

        // The kitchen counts a hundred coins, two stones and three pieces of down more than there are.
        var cooked = await client.Ask("mixed", Cook(after: 30));
        Assert.Equal(0, client.Error);
        // The recipe must be told, too, or the kitchen stays empty until the next login.
        Assert.Equal([(Soup, 1), (Stone, 5), (Down, 2)], cooked["item_data"]!.AsArray().Select(item => ((int)item!["item_id"]!, (int)item["item_num"]!)));
        // The lessons travel as a hexadecimal number with one bit for each. The shift binds
        // tighter than the &, so this picks the bit of the cooking lesson.
        Assert.NotEqual(0, Convert.ToInt64((string)cooked["tutorial_data"]!, 16) & 1 << Beginnings.CookingLesson);

        // The same request again finds 30 coins where 100 are needed. It must be refused and leave
        // the coins as they were.
        await client.Ask("mixed", Cook(after: 30));
        Assert.NotEqual(0, client.Error);
        Assert.Equal(30, (long)(await client.Ask("getstartgamedata"))["coin"]!);

        // Whoever cooks it before the lesson pays for it.
        var early = await server.Client("test-2").Enter();
        await server.Arrange(early, player =>
        {
            // This player has the soup's recipe already, so nothing is given to him: 130 - 100
            // leaves 30.
            player.Wallet.Coins = 130;
            player.Things[Soup] = new Thing { Count = 1 };
            (player.Things[Stone], player.Things[Down]) = (new Thing { Count = 5 }, new Thing { Count = 5 });
        });
        var paid = await early.Ask("mixed", Cook(after: 30));
        Assert.Equal((0, 30), (early.Error, (long)paid["after_gold"]!));

        static Dictionary<string, string> Cook(int after) => new()
        {
            ["need_gold"] = "100", ["after_gold"] = $"{after}", ["mix_item_id"] = $"{Stone},{Down}", ["mix_item_num"] = "2,1",
            ["recipe"] = $"{Soup}", ["comp_id"] = "970011",
            ["select_kouka"] = "0", ["comp_up_id"] = "-1",
        };
    }

    /// <summary>
    /// Once a week boxes hold more recipes, and on another day more ingredients: here ten times as many of one as of the other. Nobody finds a
    /// recipe twice, and whoever still has the map of the day before finds what that one promises.
    /// </summary>
    [Theory]
    [InlineData(25, 25, false, .5)]
    [InlineData(26, 26, false, .09)]
    [InlineData(26, 27, false, .09)]
    [InlineData(27, 28, false, .91)]
    [InlineData(28, 28, true, 0)]
    public async Task Recipes_and_ingredients_are_found_more_often_on_their_days(int mapOf, int day, bool isKnown, double recipes)
    {
        const int plans = 60, rope = 1030002;
        // The days of a sale are bits counted from Sunday: 64 is Saturday the 26th, when
        // ingredients are favoured, and 2 is Monday the 28th, when recipes are. The three drop
        // rows belong to stage 101 and lead to one group, in which beans and rope weigh the same.
        // On its day one of them weighs ten instead of one, hence shares of 10 / 11 = .91 and 1 /
        // 11 = .09.
        await using var server = await TestServer.Start(options => options with
        {
            Now = new(2026, 12, day, 12, 0, 0, DateTimeKind.Utc),
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
            [
                ("sales", "*kind:int,percent:int,days:int\n6,1,64\n10,1,2"),
                ("mixed_itemdatas", $"*mixed_item_id:int,drop_up:int\n{Beans},9000\n{rope},9000"),
                ("stagedrops", "*stagedrop_id:int,prob_sum:int,group_001:int,prob_001:int\n10101,1,1,1\n10102,1,1,1\n10103,1,1,1"),
                ("dropgroups", $"*dropgroup_id:int,prob_sum:int,item_001:int,prob_001:int,item_002:int,prob_002:int\n1,2,{Beans},1,{rope},1"),
            ]),
        });
        var client = await server.RichClient();
        await server.Arrange(client, player =>
        {
            // An entry with a count of 0 must be treated like a recipe that was never found.
            player.Things[Beans] = new Thing { Count = isKnown ? 1 : 0 };
            // With Saturday's map on Sunday, Saturday's sale still holds; with Sunday's map on
            // Monday, Monday's sale holds already.
            player.MapOf = new(2026, 12, mapOf);
        });
        var found = new List<int>();
        for (var i = 0; i < plans; i++)
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
            // The finds are settled when the battle is planned, so no battle has to be fought. The
            // remainder keeps the last seven digits of a drop, which are the item's number; other
            // finds are left out.
            found.AddRange(plan["battle_planning"]!["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
                .SelectMany(foe => foe!["drop_ids"]!.AsArray()).Select(drop => (int)drop! % 10_000_000).Where(item => item is Beans or rope));
        }

        // Chance decides, so the share may stray by .15. For a known recipe the upper bound is
        // exactly 0: a single one among the finds fails the test.
        Assert.InRange(found.Count(item => item == Beans) / (double)found.Count, recipes - .15, isKnown ? 0 : recipes + .15);
    }

    [Fact]
    public async Task Great_successes_lie_within_the_chance_that_was_shown_and_everything_is_paid()
    {
        const int times = 10_000, price = 2500, rope = 1030002, river = 1000003;
        await using var server = await TestServer.Start(("sales", "*kind:int,percent:int,days:int\n5,1,64"));
        using var store = new Store(Path.Combine(Path.GetDirectoryName(server.Options.Database)!, "kitchen.db"));
        var world = new World(server.Options.World);
        DateTime friday = new(2026, 12, 25, 12, 0, 0, DateTimeKind.Utc), saturday = friday.AddDays(1);
        // Without help the chance is .2. A clover lifts it to .3 on the same Friday, and the
        // Saturday sale to .35 without a clover.
        foreach (var (day, stone, chance) in ((DateTime, int, double)[])[(friday, -1, .2), (friday, Clover, .3), (saturday, -1, .35)])
        {
            var workshop = new Workshop(new(server.Options with { Now = day, Clock = null }, world, new Accounts(store)));
            var player = new Beginnings(world).Make(Beginnings.RichPlayer);
            player.Wallet.Coins = (long)price * times;
            // Rope and river suffice for exactly that many dishes, at one and six apiece. Both
            // dishes are set to 0, so that the counts at the end are those cooked here.
            foreach (var (item, count) in ((int, int)[])[(rope, times), (river, 6 * times), (Clover, times), (970008, 0), (970010, 0)])
                player.Things[item] = new Thing { Count = count };

            var great = 0;
            // Each request must name the coins that remain after it: 2500 * 9999 after the first
            // dish, 0 after the last.
            for (var i = 1; i <= times; i++)
                great += (int)workshop.Mix(Request(stone, (long)price * (times - i)), player)["mix_result"]!;

            // The root of times * chance is a little more than the standard deviation, so a fair
            // kettle practically never leaves this range. For .2 it is about 1776 to 2224 and for
            // .3 about 2726 to 3274, which keeps the two apart.
            Assert.InRange(great, times * chance - 5 * Math.Sqrt(times * chance), times * chance + 5 * Math.Sqrt(times * chance));
            // A clover is used up by every attempt, whether it succeeds greatly or not; where none
            // was put in, all of them are left.
            Assert.Equal((0, 0, 0, stone == Clover ? 0 : times),
                (player.Wallet.Coins, player.CountOf(rope), player.CountOf(river), player.CountOf(Clover)));
            // Every attempt gives one dish, either the plain or the great one, never both and
            // never nothing.
            Assert.Equal((times - great, great), (player.CountOf(970008), player.CountOf(970010)));
            Assert.Throws<Refused>(() => workshop.Mix(Request(rope, 0), player));
        }

        Request Request(int stone, long after) => new(PackedWorld.Protocol, "mixed", "", new JsonObject
        {
            ["need_gold"] = $"{price}", ["after_gold"] = $"{after}", ["recipe"] = $"{Beans}", ["comp_id"] = "970008", ["select_kouka"] = "0",
            ["comp_up_id"] = $"{stone}",
        }.ToJsonString());
    }

    /// <summary>The last minutes of a lucky Saturday, and of a dish's season.</summary>
    [Theory]
    [InlineData(7, 11)]
    [InlineData(6, 10)]
    public async Task Who_stands_in_the_kitchen_past_midnight_is_told_before_he_pays_for_what_was_yesterday(int month, int day)
    {
        const int rope = 1030002, river = 1000003;
        DateTime now = new(2026, month, day, 23, 50, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with
        {
            Clock = () => now,
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                [("sales", "*kind:int,percent:int,days:int\n5,1,64")]),
        });
        var client = await server.RichClient();
        await server.Arrange(client, player =>
        {
            player.Wallet.Coins = 2500;
            foreach (var (item, count) in ((int, int)[])[(Beans, 1), (rope, 1), (river, 6)])
                player.Things[item] = new Thing { Count = count };
        });
        await client.Ask("world_map");
        // From 23:50 to 00:10 the next day, while the client still goes by the map it was given
        // before midnight.
        now = now.AddMinutes(20);
        await Cook();
        Assert.Equal(NoSuchThing, client.Error);
        await client.Ask("world_map");
        // Asking for the map again is enough to be let in. There are coins and ingredients for one
        // dish only, so this success also shows that the refused attempt took nothing.
        Assert.Equal(0, (int)(await Cook())["after_gold"]!);

        Task<JsonObject> Cook() => client.Ask("mixed", new()
        {
            ["need_gold"] = "2500", ["after_gold"] = "0", ["mix_item_id"] = $"{rope},{river}", ["mix_item_num"] = "1,6",
            ["recipe"] = $"{Beans}", ["comp_id"] = "970008", ["select_kouka"] = "0", ["comp_up_id"] = "-1",
        });
    }

    [Theory]
    [InlineData(6, 10, Beans, 3)]
    [InlineData(6, 11, 0, 0)]
    [InlineData(7, 1, 1010002, 0)]    // marbles
    public async Task A_dish_in_season_leaves_half_of_its_ingredients_over(int month, int day, int dish, int left)
    {
        const int rope = 1030002, river = 1000003;
        await using var server = await TestServer.Start(options => options with { Now = new(2026, month, day, 12, 0, 0, DateTimeKind.Utc) });
        var client = await server.RichClient();
        await server.Arrange(client, player =>
        {
            player.Wallet.Coins = 2500;
            foreach (var (item, count) in ((int, int)[])[(Beans, 1), (rope, 1), (river, 6)])
                player.Things[item] = new Thing { Count = count };
        });
        Assert.Equal(dish, (int)(await client.Ask("world_map"))["dish"]!);
        // The request names no ingredients, so halving them is left to the server. In season three
        // of six rivers remain, but the single rope is used up, and the price stays at 2500. On a
        // day with no dish, or another one, all six go.
        await client.Ask("mixed", new()
        {
            ["need_gold"] = "2500", ["after_gold"] = "0", ["recipe"] = $"{Beans}", ["comp_id"] = "970008",
            ["select_kouka"] = "0", ["comp_up_id"] = "-1",
        });
        Assert.Equal(0, client.Error);
        await server.Arrange(client, player => Assert.Equal((left, 0), (player.CountOf(river), player.CountOf(rope))));
    }

    [Fact]
    public async Task Only_what_brings_luck_goes_into_the_kettle_for_luck()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        // The coins left over must be told correctly, or the request could be refused for its sum
        // instead of the weapon.
        var coins = (long)(await client.Ask("getstartgamedata"))["coin"]!;
        // A weapon's power would make every attempt a great success.
        await client.Ask("mixed", new()
        {
            ["need_gold"] = "1500", ["after_gold"] = $"{coins - 1500}", ["recipe"] = "1010004", ["comp_id"] = "2020002", ["select_kouka"] = "0",
            ["comp_up_id"] = "240001",
        });
        Assert.Equal(NoSuchThing, client.Error);
    }
}
