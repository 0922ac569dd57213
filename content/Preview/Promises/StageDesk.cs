using System.Text.Json;
using System.Text.Json.Nodes;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Server;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;
using Tables = Vantoria.Server.Tables.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// The server's own rules without its wire: a stage is planned a hundred times while a single battle would be loading. Whoever sets out owns all
/// there is.
/// </summary>
internal sealed class StageDesk : IDisposable
{
    const int Coins = 10_000_000, Tickets = 1000;

    /// <summary>Days through which an hour is sought at which a stage is open.</summary>
    const int LongestWait = 366;

    /// <summary>The earliest day on which anybody comes.</summary>
    public static readonly DateTime NewYear = new(2027, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vantoria-desk-");
    readonly Store store;
    readonly Realm realm;
    readonly ActionList actions;
    readonly EventStages events;
    readonly Days days;

    public StageDesk(string outFolder)
    {
        World = new(Path.Combine(outFolder, "world"));
        store = new(Path.Combine(folder.FullName, "players.db"));
        realm = new(new(Path.Combine(outFolder, "world"), "", store.File, Seed: 1, WaveSeconds: 0, Clock: () => Now), World, new(store));
        (actions, events, days) = (new(realm), new(realm), new(realm));
    }

    public Tables World { get; }

    public DateTime Now { get; set; } = NewYear;

    public Player Player { get; private set; } = new();

    /// <summary>Why the last request was refused.</summary>
    public Code? Refusal { get; private set; }

    public string TextOf(int id) => World.Text(id, (int)LanguageType.ENG).Replace("\n", " ");

    public string NameOf(int item) => TextOf(World.Items[item].Int("text"));

    /// <summary>The first rank and the highest. Ships, hunts and guardians have one.</summary>
    public IEnumerable<int> RanksOf(StageDef stage) => Array.Exists(Ships.All, ship => ship.Stage == stage)
        || Array.Exists(Hunts.All, hunt => hunt.Stage == stage) || Array.Exists(Planets.All, planet => planet.Guardian == stage)
        ? [1] : new SortedSet<int> { 1, World.HighestRank(stage.Id) };

    /// <summary>Tickets are counted apart from things.</summary>
    public int Owned(int item) => item switch
    {
        Items.RedTicket => Player.Wallet.Red,
        Items.WhiteTicket => Player.Wallet.White,
        Items.GoldTicket => Player.Wallet.Gold,
        Items.ContinueTicket => Player.Wallet.Continue,
        _ => Player.CountOf(item),
    };

    /// <summary>The plan of the battle that is open, as the server keeps it.</summary>
    public Battle Plan => Player.Battle!;

    /// <summary>Somebody new stands before the stage, has won all others, and it is open.</summary>
    public void Come(StageDef stage, int rank = 1)
    {
        Player = new Beginnings(World).Make(Beginnings.RichPlayer);
        (Player.Wallet.Coins, Player.Wallet.Red) = (Coins, Tickets);
        // Guests only come from their own bells.
        if (World.Stages[stage.Id].Int("need_npc_id") is > 0 and var guest)
            Player.Things.TryAdd(guest, new() { Count = 1 });
        if (World["mst_stage_event_use_material"].Has(stage.Id))
            foreach (var (item, _) in World["mst_stage_event_use_material"][stage.Id].Items())
                Player.Things[item] = new() { Count = Tickets };
        foreach (var other in Stages.Everywhere)
            Player.Stages[other.Id] = new() { Cleared = other != stage, OpenRank = other == stage ? rank : 1 };
        Now = NewYear;
        Prepare(stage.Id);
        for (var hour = 0; events.Has(stage.Id) && !IsOpen(stage); hour++)
        {
            if (hour > LongestWait * 24)
                throw new InvalidOperationException($"Stage {stage.Id} never opens.");
            Now = NewYear.AddHours(hour);
            Prepare(stage.Id);
        }
        days.Begin(Player);
        // Otherwise a battle would pay for what he has done before.
        Player.Achievements.UnionWith(World["mst_achievements"].Rows.Select(feat => feat.Int("id")));
    }

    public bool IsOpen(StageDef stage) => !events.Has(stage.Id) || events.IsRunning(Player, stage.Id);

    /// <summary>In the whole game: at the hour at which <see cref="Come"/> found it open, some weeks later, and paid for.</summary>
    public void Open(RoadGame game, StageDef stage, int weeks = 0)
    {
        Clock.Fix(Now.AddDays(7 * weeks));
        if (World["events"][stage.Id].Int("coin_price") is not (> 0 and var price))
            return;
        game.Refresh();
        game.Ask(told => QorNetWorkAPI.Instance.BuyCoinStage(stage.Id, price, User.Gold - price, told));
    }

    /// <summary>What a player does before: pays for an hour, and gathers honey.</summary>
    void Prepare(int stage)
    {
        if (events.Has(stage) && events.KindOf(stage) == BattleKind.CoinStage)
            Player.BoughtStages[stage] = new() { Until = Now.AddHours(1) };
        if (World.PlanetOf(stage).Int("bonus_stage_id") == stage)
            Player.Planets[stage / 1000] = new() { OpenUntil = Now.AddHours(1), Tries = 3 };
    }

    /// <returns>False when the server refuses it.</returns>
    public bool SetOut(StageDef stage, int rank = 1, int helper = 0) => Ask("battleplanning", new()
    {
        ["battle_type"] = "0", ["stage_id"] = $"{stage.Id}", ["stage_rank"] = $"{rank}", ["friend_cd"] = $"{helper}", ["weekday"] = "-1",
        ["~ratio_ent"] = $"{events.DiscountOf(stage.Id)}", ["~ratio_coin"] = "100",
    }) != null;

    /// <summary>On another day.</summary>
    public bool SetOutAnew(StageDef stage, int rank = 1)
    {
        Player.StageOf(stage.Id).PlayedDay = 0;
        return SetOut(stage, rank);
    }

    /// <summary>The player becomes somebody with little beside his weapon, who is as strong as that or a little stronger.</summary>
    public void Grow(int attack)
    {
        foreach (var thing in Player.Things.Values)
            (thing.Level, thing.Mastered) = (0, false);
        Take(Units.Of(1).WeaponId);
        Player.Deck.Pet = 0;
        for (Player.Level = 1; new Status(World).Of(Player).Attack < attack;)
            Player.Level++;
    }

    public void Take(int weapon)
    {
        Player.Things.TryAdd(weapon, new() { Count = 1 });
        Player.Deck.Weapon = weapon;
    }

    /// <summary>Comes back with all that was planned.</summary>
    /// <param name="more">Members of the report beside those that every battle has.</param>
    public JsonObject? Win(string missions = "1,1,1", int kicks = 3, Dictionary<string, string>? more = null)
    {
        Dictionary<string, string> report = new()
        {
            ["otr_token"] = $"{Plan.SecondToken}", ["token"] = $"{Plan.Token}", ["~total_damage"] = "5000",
            ["~small_coin"] = $"{Plan.Waves.Sum(wave => wave.Coins.Count(coin => coin == 1))}",
            ["~big_coin"] = $"{Plan.Waves.Sum(wave => wave.Coins.Count(coin => coin == 2))}",
            ["~tiara"] = $"{Plan.Waves.Sum(wave => wave.Tiaras)}", ["missions"] = Plan.Missions.All(mission => mission == 0) ? "0,0,0" : missions,
            ["~marks"] = "900,7", ["~zubo"] = $"{kicks}", ["~fkc"] = $"{kicks}", ["ex"] = Plan.HasExtra ? "1" : "0", ["clear_wave"] = $"{Plan.Waves.Count}",
            ["~con"] = "0", ["~t_con"] = "0", ["~useticket"] = "0", ["~t_bet"] = "0", ["~untn"] = "0",
            ["~gets"] = string.Join(',', Plan.Waves.SelectMany(wave => Enumerable.Range(0, BattlePlans.PutPoints)
                .Select(place => wave.Foes.Find(foe => foe.Place == place)?.Drops.Length ?? 0))),
            ["~abd"] = string.Join(',', Plan.OldBoxes.Select(box => $"{box.Enemy},{box.Item},1")),
        };
        foreach (var (member, value) in more ?? [])
            report[member] = value;
        return Ask("battleresult", report)?["battle_result"]?.AsObject();
    }

    /// <summary>Gives the battle up.</summary>
    public void Leave(Dictionary<string, string> more) => Ask("battle_abort", new(more)
    {
        ["token"] = $"{Plan.Token}", ["~con"] = "0", ["~t_con"] = "0", ["~useticket"] = "0", ["~t_bet"] = "0", ["~untn"] = "0",
    });

    /// <param name="members">Those that begin with "~" are scrambled on their way.</param>
    public JsonObject? Ask(string action, Dictionary<string, string> members)
    {
        const string key = "promises";
        var pad = World.Protocol.DELATE_MAX_LEN;
        Refusal = null;
        try
        {
            var json = JsonSerializer.Serialize(members.ToDictionary(member => member.Key.TrimStart('~'),
                member => member.Key[0] == '~' ? World.Protocol.Scramble(pad + member.Value + pad, key) : member.Value));
            days.Begin(Player);
            var reply = actions.InSession(action)(new(World.Protocol, action, key, json), Player);
            return Player.Debt is { } debt ? throw new Refused(debt) : reply;
        }
        catch (Refused refused)
        {
            Refusal = refused.Code;
            return null;
        }
    }

    public void Dispose()
    {
        store.Dispose();
        folder.Delete(true);
    }
}
