using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

/// <summary>Each entry is what somebody would try who has changed his game. Nobody is richer by it than by playing.</summary>
public class CheatTests
{
    const int Soup = 1010007, Ship = 470, BonusStage = 201501, Planet = 201;

    static readonly World world = new(PackedWorld.Tables);

    /// <param name="Name">What is tried.</param>
    /// <param name="Most">What an honest player would have got.</param>
    sealed record Cheat(string Name, Func<Client, Task> Try, Action<Player>? Before = null, long Most = 0);

    static readonly Cheat[] cheats =
    [
        new("a bet that nobody pays", client => Win(client, Ship, change: (plan, report) =>
            (report["~tiara"], report["~t_bet"]) = ($"{plan["tiara_count"]!.AsArray().Sum(count => (int)count!)}", "100")), Knows(Ship), Most: 50_000),
        new("the first soup again", async client =>
        {
            for (var i = 0; i < 5; i++)
            {
                await client.Ask("save_user_tutorial", new() { ["tutorials"] = "0" });
                await client.Ask("mixed", new()
                {
                    ["need_gold"] = "100", ["after_gold"] = "1000", ["mix_item_id"] = "1000001,2550001", ["mix_item_num"] = "2,1", ["recipe"] = $"{Soup}",
                    ["comp_id"] = "970002", ["select_kouka"] = "0", ["comp_up_id"] = "-1",
                });
            }
        }, Most: 1000),
        new("the highest rank of a bonus stage at once", client => Win(client, BonusStage, rank: 15), HasBonusStage),
        new("a rank above all", client => Win(client, BonusStage, rank: 16), HasBonusStage),
        new("a bonus stage without end", async client =>
        {
            for (var i = 0; i < 10; i++)
                await Win(client, BonusStage);
        }, HasBonusStage, Most: 50_000),
        new("companions for coins", async client =>
        {
            foreach (var member in (int[])[5, 80, 292, 605])
                await client.Ask("hirenpc", new() { ["use_gold"] = "800", ["after_gold"] = "200", ["npc_id"] = $"{member}", ["ratio"] = "0" });
        }),
    ];

    [Fact]
    public async Task Nobody_gets_more_than_by_playing()
    {
        await using var server = await TestServer.Start();
        var clients = cheats.Select((_, i) => server.Client($"cheat{i}-1")).ToList();
        foreach (var client in clients)
            await client.Enter();
        var before = await Wealth((cheat, player) =>
        {
            player.Wallet.Coins = 1000;
            cheat.Before?.Invoke(player);
        });
        foreach (var (cheat, client) in cheats.Zip(clients))
        {
            await client.LogIn();
            await cheat.Try(client);
        }
        var after = await Wealth();
        List<string> richer = [.. cheats.Select((cheat, i) => (cheat.Name, cheat.Most, Gained: after[i] - before[i]))
            .Where(cheat => cheat.Gained > cheat.Most).Select(cheat => $"{cheat.Name}: {cheat.Gained}")];
        Assert.Empty(richer);

        async Task<List<long>> Wealth(Action<Cheat, Player>? arrange = null)
        {
            var worth = new List<long>();
            await server.Arrange(accounts =>
            {
                foreach (var (cheat, client) in cheats.Zip(clients))
                {
                    var player = accounts.Find(client.LogInId)!.Player;
                    arrange?.Invoke(cheat, player);
                    worth.Add(WorthOf(player));
                }
            });
            return worth;
        }
    }

    /// <summary>Roughly, in coins.</summary>
    static long WorthOf(Player player)
    {
        const int ticket = 1000, medal = 100, companion = 10_000;
        var wallet = player.Wallet;
        return wallet.Coins + wallet.Points * medal + wallet.Medals * medal + (wallet.Red + wallet.Gold + wallet.Continue + wallet.Navigation) * ticket
            + player.Things.Sum(thing => (long)thing.Value.Count * (world.CategoryOf(thing.Key) == Kinds.Member ? companion : Math.Max(world.Items[thing.Key].Int("clearance"), 1)));
    }

    static async Task Win(Client client, int stage, int rank = 1, Action<JsonNode, Dictionary<string, string>>? change = null)
    {
        var plan = await client.Ask("battleplanning", Reports.Entry(stage, rank));
        if (client.Error != 0)
            return;
        var report = Reports.Won(plan);
        change?.Invoke(plan["battle_planning"]!, report);
        await client.Ask("battleresult", report);
    }

    static Action<Player> Knows(int stage) => player => player.Stages[stage] = new() { OpenRank = 1 };

    static void HasBonusStage(Player player) => player.Planets[Planet] = new() { OpenUntil = DateTime.UtcNow.AddHours(1), Tries = 3 };
}
