using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Plans battles, verifies reports against the plan and gives the planned rewards.</summary>
internal sealed class Battles(Realm realm)
{
    const int NoHelper = 0;
    const int HelperOfTheStage = -1;

    /// <summary>Values of "member_limit" on stages that refuse evolved trades, and on those that only let in people of the isles.</summary>
    const int NobodyEvolved = 1, OnlyIsleFolk = 2;

    /// <summary>Red tickets for a second battle on the same day, where that doesn't cost coins.</summary>
    const int PriceOfSecond = 1;

    /// <summary>The setting with the white tickets of whoever has lent his companion. The map tells them with the number of such battles.</summary>
    const int ThanksForHelp = 800009002;

    readonly Achievements achievements = new(realm);
    readonly BattlePlans plans = new(realm);
    readonly CoinBonus coinBonus = new(realm.World);
    readonly ExperienceBonus experienceBonus = new(realm.World);
    readonly EventStages events = new(realm);
    readonly Frontier frontier = new(realm);
    readonly Giants giants = new(realm);
    readonly HuntersBoard hunts = new(realm);
    readonly Learning learning = new(realm);
    readonly People people = new(realm);
    readonly StageProgress progress = new(realm);
    readonly HashSet<int> renowned = [.. new Feats(realm.World).Renowned];

    World World => realm.World;

    public JsonObject Plan(Request request, Player player)
    {
        var (stage, rank, helper) = (request.Int("stage_id"), request.Int("stage_rank"), request.Int("friend_cd"));
        var kind = events.KindOf(stage);
        if (!World.Stages.Has(stage) || kind == BattleKind.MedalHouse || rank < 1 || !IsOpen(player, stage, rank)
            || World.Stages[stage].Int("need_npc_id") is not 0 and var member && player.CountOf(member) == 0)
            throw new Refused(Code.StageClosed);
        var isRecommended = helper == player.Day.RecommendedHelper && player.Day.RecommendedUses > 0;
        if (helper is not (NoHelper or HelperOfTheStage) && !isRecommended && !player.Helpers.Contains(helper))
            throw new Refused(Code.Friend);
        PayEntrance(request, player, stage, rank);

        // A battle that is still open will not be reported any more: the new one replaces it.
        player.Won = null;
        var friend = helper == HelperOfTheStage ? people.OfferedOn(stage, player.Level) : people.Find(helper);
        var party = new Team(World, player, stage, people.Of(player), friend);
        if (!Admits(stage, party))
            throw new Refused(Code.StageClosed);
        player.Battle = plans.Make(player, stage, rank, kind, party);
        player.Battle.Helper = helper;
        player.Battle.HelperJob = friend?.Job ?? 0;
        player.Battle.HeaviestBlow = new Reach(World, realm.Status).HeaviestBlow(player, party, stage);
        player.Battle.DreamGifts = DreamGifts.Plan(World, player.Deck.Dress, friend?.Dress.Item ?? 0);
        player.Battle.CoinBonus = coinBonus.Of(party, player.Battle.Waves[0].CoinPrice);
        player.Battle.ExperienceRates = experienceBonus.Of(player, kind, party);
        PayMaterials(player, player.Battle);
        events.Begin(player, stage);
        if (kind == BattleKind.Planet)
            frontier.Begin(player, player.Battle);
        if (isRecommended)
            player.Day.RecommendedUses--;
        return new() { ["battle_planning"] = plans.Record(request, player.Battle, player) };
    }

    void PayEntrance(Request request, Player player, int stage, int rank)
    {
        // The price may have changed since the player saw it.
        var discount = events.DiscountOf(stage);
        if (request.ScrambledInt("ratio_coin") != 100 || request.ScrambledInt("ratio_ent") != discount)
            throw new Refused(Code.BattleRatio);

        var price = Realm.Reduced(World.Stages[stage].Int($"need_coin_rank{rank}"), discount);
        if (events.IsSecond(player, stage))
            Bag.PayRed(player, PriceOfSecond);
        else if (player.Wallet.Coins < price)
            throw new Refused(Code.Coins);
        else
            player.Wallet.Coins -= price;
    }

    bool Admits(int stage, Team party) => World.Stages[stage].Int("member_limit") switch
    {
        NobodyEvolved => !party.Has(Kinds.IsEvolved),
        OnlyIsleFolk => !party.Has(job => !World.IsOfTheIsles(job)),
        _ => true,
    };

    public JsonObject Recover(Request request, Player player)
    {
        var battle = UnheardBattle(request, player) ?? WonBattle(request, player) ?? OpenBattle(request, player);
        var plan = plans.Record(request, battle, player);
        if (battle.Result != null)
            plan["won"] = 1;
        return new() { ["battle_recovery"] = plan };
    }

    public JsonObject Result(Request request, Player player)
    {
        if (WonBattle(request, player) is { Result: { } told })
            return new() { ["battle_result"] = told.DeepClone().AsObject().WithWallet(player) };
        var battle = OpenBattle(request, player);
        var report = new BattleReport(request, player, battle, realm);
        player.Met.UnionWith(Renowned(battle.Waves));

        var coins = player.Wallet.Coins;
        player.Wallet.Coins += report.Coins;
        if (battle.Helper > 0)
            player.Wallet.White += player.IsFriend(battle.Helper) ? People.PointsOfFriend : People.PointsOfStranger;
        if (realm.Accounts.Find(battle.Helper) is { } helper)
        {
            helper.Player.Tally.Helps++;
            helper.Player.Wallet.White += World.Setting(ThanksForHelp);
        }
        // By the strength with which he has fought: this victory may make him stronger.
        var honey = battle.Type == BattleKind.Planet ? frontier.Earn(report, player) : [];
        var learned = learning.Learn(player, report.Drops, Math.Max(battle.Waves[0].Experience, 1), battle.ExperienceRates);
        foreach (var item in report.Found)
            realm.Bag.Give(player, item);

        var (changed, rewards, gifts) = progress.Book(report, player);
        giants.Strike(player, battle);
        Raids.Remember(player, battle);
        (player.Battle, player.Won) = (null, battle);
        player.Tally.Kicks += report.Kicks;
        player.Tally.Coins += player.Wallet.Coins - coins;
        player.Tally.GoldenBoxes += report.Drops.Count(drop => drop.Kind == BattlePlans.GoldenBox);
        var reached = achievements.Settle(player);

        learned["item"] = Records.Items(player, report.Found.Concat(honey).Concat(gifts).Where(player.Things.ContainsKey));
        var result = new JsonObject
        {
            ["chara_data"] = new JsonArray(learned),
            ["stage_data"] = Records.List(changed.Select(id => ChangedStage(id, player.Stages[id]))),
            ["ep"] = Records.List(player.Pool),
            ["ml"] = player.Wallet.Medals,
            ["zubo_total"] = player.Tally.Kicks,
            ["coin_total"] = player.Tally.Coins,
            ["goldbox_total"] = player.Tally.GoldenBoxes,
        }.WithWallet(player);
        AddNews(result, player, battle, rewards, gifts);
        events.TellBreak(result, player, battle.Stage);
        Achievements.Tell(result, player, reached);
        battle.Result = result.DeepClone().AsObject();
        return new() { ["battle_result"] = result };
    }

    /// <summary>Members that the client takes as something to tell the player: they stand in the reply only when there is news.</summary>
    void AddNews(JsonObject result, Player player, Battle battle, List<int> rewards, List<int> gifts)
    {
        if (battle.Stage - Beginnings.FirstStage is >= 0 and < Beginnings.GuidedStages and var guided)
        {
            player.Learn(Beginnings.FirstLesson + guided);
            result["tutorial_data"] = player.Tutorials;
        }
        if (rewards.Count > 0)
        {
            result["crl"] = Records.List(rewards);
            result["crl_item"] = Records.Items(player, gifts.Where(player.Things.ContainsKey));
        }
        if (battle.Paid.Count > 0)
            result["um_item"] = Records.Items(player, battle.Paid);
        // The game knows whether it has asked today: after many victories the map has no room for that.
        if (battle.Helper > 0 && !player.Friends.ContainsKey(battle.Helper) && !Friends.IsFull(player, realm.World))
            result["helper_stat"] = 1;
    }

    public JsonObject Abort(Request request, Player player)
    {
        var reply = new JsonObject();
        // Unknown tokens pass, so that a client can always get rid of a battle.
        if (player.Battle is { } battle && battle.Token == request.Int("token"))
        {
            List<Wave> seen = [.. battle.Waves.Take(request.IntOr("wave", 0) + 1)];
            BattleReport.TakeTickets(request, player, seen);
            player.LostTo.UnionWith(Renowned(seen));
            if (battle.Paid.Count > 0)
                reply["um_item"] = Records.Items(player, battle.Paid);
            // Otherwise a retry would be refused when the first request has used up the last help of the day.
            if (battle.Helper == player.Day.RecommendedHelper)
                player.Day.RecommendedUses = Math.Min(player.Day.RecommendedUses + 1, Days.UsesOfRecommended);
            if (hunts.Has(battle.Stage))
                hunts.Lose(request, battle.Stage, player.StageOf(battle.Stage));
            events.TellBreak(reply, player, battle.Stage);
            player.Battle = null;
        }
        reply["coin"] = player.Wallet.Coins;
        reply["cticket"] = player.Wallet.Continue;
        reply["charged_ticket"] = player.Wallet.Red;
        reply["nticket"] = player.Wallet.Navigation;
        return reply;
    }

    /// <summary>Those who stood there and whom a feat asks for.</summary>
    IEnumerable<int> Renowned(List<Wave> waves) => renowned.Intersect(waves.SelectMany(wave => wave.Foes).Select(foe => foe.Enemy));

    /// <summary>The battle whose reply was lost: the client repeats the request without a token.</summary>
    static Battle? UnheardBattle(Request request, Player player) =>
        request.Int("token") == 0 && player.Battle is { } battle
        && (battle.Stage, battle.Rank, battle.Helper) == (request.Int("stage_id"), request.Int("stage_rank"), request.Int("friend_cd")) ? battle
        : null;

    /// <summary>The battle whose win has counted, though the game never heard so: it is told again, and brings nothing more.</summary>
    static Battle? WonBattle(Request request, Player player) => player.Won is { } battle && battle.Token == request.Int("token") ? battle : null;

    static Battle OpenBattle(Request request, Player player) =>
        player.Battle is { } battle && battle.Token == request.Int("token") ? battle : throw new Refused(Code.BattleToken);

    JsonObject ChangedStage(int id, StageRecord stage)
    {
        var record = Records.Stage(id, stage, events.Has(id));
        record["ratio_ent"] = events.DiscountOf(id);
        return record;
    }

    bool IsOpen(Player player, int stage, int rank) =>
        events.Has(stage)
            ? (frontier.IsBonusStageOpen(player, stage) ?? events.IsRunning(player, stage))
                && rank <= (player.Stages.GetValueOrDefault(stage)?.OpenRank ?? 1)
            : player.Stages.TryGetValue(stage, out var record) && rank <= record.OpenRank;

    void PayMaterials(Player player, Battle battle)
    {
        foreach (var (item, count) in World["mst_stage_event_use_material"][battle.Stage].Items())
        {
            realm.Bag.Take(player, item, count);
            battle.Paid.Add(item);
        }
    }
}
