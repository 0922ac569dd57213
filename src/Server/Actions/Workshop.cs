/*
 * Turns the player's things into something else: Sell trades them for coins or points, Mix cooks a
 * recipe, and EvolvePet changes a pet into its next form. Each compares what the client sent with
 * the tables and the player's records, takes what is used up, gives the result and replies with
 * the new counts. DishInSeason tells Mix when ingredients are halved, and GreatResults lists what
 * a lucky dish may become. The class keeps no state between requests; everything lasting is in the
 * player.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Sells things, makes new ones by recipe and evolves pets.</summary>
internal sealed class Workshop(Realm realm)
{
    public const int PointTradesOfMonth = 50;

    /// <summary>
    /// The season covers the days 1 to 10 of a month.
    /// </summary>
    const int SeasonDays = 10;

    const int ForCoins = 1, ForPoints = 2;
    /// <summary>
    /// Sent as "comp_up_id" when no lucky stone is added.
    /// </summary>
    const int NoStone = -1;
    /// <summary>
    /// Chances of a great result are counted in ten-thousandths, so 500 means five percent.
    /// </summary>
    const int Certain = 10_000;
    const int ResultsOfEffect = 3;

    /// <summary>Given for the first soup, as the kitchen has counted it: of each ingredient two, and of an unknown one another.</summary>
    const int CoinsForLesson = 100, PiecesForLesson = 2;

    readonly Party party = new(realm);

    World World => realm.World;

    public JsonObject Sell(Request request, Player player)
    {
        // The two lists belong together by position. Equal lengths matter because Zip silently
        // drops a surplus, and an item may appear only once.
        var (items, counts) = (request.Ints("sell_item_id"), request.Ints("sell_item_num"));
        if (items.Count == 0 || items.Count != counts.Count || items.Distinct().Count() != items.Count || !items.All(World.Items.Has)
            // Party members can't be sold.
            || items.Any(item => World.CategoryOf(item) is Kinds.Member or Kinds.PlanetSweets))
            throw new Refused(Code.Items);
        foreach (var (item, count) in items.Zip(counts))
            realm.Bag.Take(player, item, count);

        var wallet = player.Wallet;
        switch (request.Int("type"))
        {
            case ForCoins:
                // The cast comes before the multiplication: 50,000 pieces at 50,000 coins are more
                // than an int can hold.
                wallet.Coins += items.Zip(counts).Sum(sale => (long)World.Items[sale.First].Int("clearance") * sale.Second);
                break;
            case ForPoints:
                wallet.Points += items.Zip(counts).Sum(sale => (long)PointsFor(sale.First) * sale.Second);
                // Counts pieces, not requests: three of one item and two of another use five of
                // the month's trades. The test follows the addition, so exactly 50 are still
                // allowed.
                player.Month.PointTrades += counts.Sum();
                if (player.Month.PointTrades > PointTradesOfMonth)
                    throw new Refused(Code.Items);
                break;
            default:
                throw new Refused(Code.Items);
        }
        // The client reckons the sale itself, and both totals must match, also the one that this
        // sale didn't change.
        if (request.Amount("after_gold") != wallet.Coins || request.Amount("after_point") != wallet.Points)
            throw new Refused(Code.Coins);
        return new()
        {
            ["after_gold"] = wallet.Coins,
            ["after_point"] = wallet.Points,
            ["item_data"] = Records.List(items.Select(item => new JsonObject { ["item_id"] = item, ["item_num"] = player.CountOf(item) })),
            ["qzern"] = PointTradesOfMonth - player.Month.PointTrades,
        };
    }

    /// <summary>The recipe that leaves half of its ingredients over in the first days of this month; 0 for none.</summary>
    public static int DishInSeason(World world, DateTime day) =>
        day.Day > SeasonDays ? 0 : world["mst_item_unions"].Rows.FirstOrDefault(row => (row.Int("months") >> day.Month - 1 & 1) == 1).Int("union_id");

    public JsonObject Mix(Request request, Player player)
    {
        var recipe = request.Int("recipe");
        var union = World["mst_item_unions"][recipe];
        // Whoever cooks the first soup by himself, before the lesson, has not counted its gift.
        var isLesson = recipe == Kinds.FirstRecipe && !player.HasLearned(Beginnings.CookingLesson)
            && request.Amount("after_gold") == player.Wallet.Coins + CoinsForLesson - union.Int("need_coin");
        // The lesson is recognised by the client's sum: with 500 coins and a price of 30, it sends
        // 570 with the gift and 470 without. The gift must come before the checks below, because
        // the recipe, the coins and the ingredients may all stem from it.
        if (isLesson)
            GiveForLesson(player, recipe, union);
        // The recipe must be owned like a thing, and "comp_id" must name its ordinary result, even
        // if a great one comes out later.
        if (!union.Exists || player.CountOf(recipe) == 0 || request.Int("comp_id") != union.Int("rid"))
            throw new Refused(Code.Items);
        Bag.Pay(player, union.Int("need_coin"), request.Amount("need_gold"), request.Amount("after_gold"));
        // The recipe stays. The game learns here that it hangs in the kitchen when it came with the lesson.
        List<int> changed = isLesson ? [recipe] : [];
        // The months are bits, with January the lowest, so March is tested by the bit of value 4.
        // If only the day of the map puts this dish in season, the two dates disagree, and the
        // request is refused rather than charged in full.
        var isInSeason = recipe == DishInSeason(World, realm.LocalTime(player));
        if (!isInSeason && recipe == DishInSeason(World, realm.DayOfMap(player)))
            throw new Refused(Code.Items);
        foreach (var (item, count) in union.Items("mid_{0}", "mnum_{0}"))
        {
            // Half is rounded up, so three become two and a single piece is still used.
            realm.Bag.Take(player, item, isInSeason ? (count + 1) / 2 : count);
            changed.Add(item);
        }

        // The event is announced in thousandths.
        var chance = union.Int("odds")
            + (World.IsKitchenLucky || realm.Promised(Upgrade.GreatSuccess, player) > 0 ? union.Int("pro_up") * (Certain / 1000) : 0);
        // The stone's power adds to the chance in the same unit: odds of 500, a "pro_up" of 20 in
        // the event and a stone of 300 make 500 + 200 + 300 = 1,000, or ten percent.
        if (request.Int("comp_up_id") is var stone and not NoStone)
        {
            // Checked before the stone is taken, so that no other item can be used up as one.
            if (!World.IsLuckyStone(stone))
                throw new Refused(Code.Items);
            realm.Bag.Take(player, stone, 1);
            changed.Add(stone);
            chance += World.PowerOf(stone, 0);
        }
        var great = GreatResults(union, request.Int("select_kouka"), player);
        // A recipe without great results never rolls, which also keeps the choice below from
        // picking out of an empty list. A chance of 10,000 or more is certain, as the roll ends at
        // 9,999.
        var isGreat = great.Count > 0 && realm.Dice.Next(Certain) < chance;
        var made = isGreat ? great[realm.Dice.Next(great.Count)] : union.Int("rid");
        var record = realm.Bag.Give(player, made);
        // Once learned, the lesson isn't recognised again, so its gift comes only once.
        if (isLesson)
            player.Learn(Beginnings.CookingLesson);
        return new JsonObject
        {
            ["chara_info"] = Records.Character(player, realm.Status),
            ["tutorial_data"] = player.Tutorials,
            ["after_gold"] = player.Wallet.Coins,
            ["mix_result"] = isGreat ? 1 : 0,
            ["get_item"] = record,
            ["item_data"] = Records.Items(player, changed),
            ["cticket"] = player.Wallet.Continue,
            ["charged_ticket"] = player.Wallet.Red,
            ["friend_point"] = player.Wallet.White,
        };
    }

    public JsonObject EvolvePet(Request request, Player player)
    {
        var (before, after) = (request.Int("sid"), request.Int("asid"));
        // Looks for the pair, not just the old pet, so that a pet with several possible forms gets
        // the costs of the chosen one.
        var row = World["mst_supporter_evolution"].Rows.FirstOrDefault(row => row.Int("s_id") == before && row.Int("evol_id") == after);
        if (!row.Exists || player.CountOf(before) == 0
            || request.Int("umid") != row.Int("e_item_id") || request.Int("un") != row.Int("e_item_num"))
            throw new Refused(Code.Items);
        // A pet can only evolve at its highest level, and not during a search.
        if (player.Search?.Pet == before || player.Things[before].Level < World.HighestLevelOfPet(before))
            throw new Refused(Code.Items);
        Bag.Pay(player, row.Int("coin"), request.Amount("use_gold"), request.Amount("after_gold"));
        realm.Bag.Take(player, row.Int("e_item_id"), row.Int("e_item_num"));

        // Lowered on the record itself, which stays at zero: its level and gauge are still needed
        // below, and the reply tells of it.
        var old = player.Things[before];
        old.Count--;
        // Must precede the lookup of the new pet, which may have had no record until now.
        realm.Bag.Give(player, after);
        var evolved = player.Things[after];
        // The better progress wins: a pet of level 10 lifts a new form of level 4 to 10 with its
        // gauge, but one already at 12 keeps its own.
        if (old.Level > evolved.Level)
            (evolved.Level, evolved.Gauge) = (old.Level, old.Gauge);
        // Decks change only when the last copy is gone; otherwise the old pet can stay in them.
        if (old.Count == 0)
            foreach (var deck in player.Decks.Where(deck => deck.Pet == before))
                deck.Pet = after;
        // Comes after the exchange, so the client's formation is taken with the new pet already
        // owned.
        party.TakeDecks(player, request.Json("npc_formation"));
        return new()
        {
            ["bsid"] = Records.Item(player, before),
            ["asid"] = Records.Item(player, after),
            ["aumn"] = player.CountOf(row.Int("e_item_id")),
            ["chara_info"] = Records.Character(player, realm.Status),
            ["after_gold"] = player.Wallet.Coins,
            ["npc_formation"] = Records.Decks(player),
        };
    }

    void GiveForLesson(Player player, int recipe, Row union)
    {
        player.Wallet.Coins += CoinsForLesson;
        if (player.CountOf(recipe) == 0)
            realm.Bag.Give(player, recipe);
        // The amounts of the recipe are ignored: each ingredient comes twice, or three times if
        // the player has none of it yet.
        foreach (var (item, _) in union.Items("mid_{0}", "mnum_{0}"))
            realm.Bag.Give(player, item, player.CountOf(item) == 0 ? PiecesForLesson + 1 : PiecesForLesson);
    }

    /// <summary>In shells; what the table lacks is worth one.</summary>
    int PointsFor(int item) =>
        World["mst_item_qz_value_datas"].Rows.FirstOrDefault(row => row.Int("item_id") == item) is { Exists: true } row ? row.Int("qz_val") : 1;

    /// <summary>Three results for each effect that the player may choose; those not yet owned come first.</summary>
    static List<int> GreatResults(Row union, int effect, Player player)
    {
        // Effect 2 skips three results and takes the fourth to the sixth. Any number outside 1 to
        // 3, or an effect without results, falls back to the whole list.
        var all = union.List("rid2_{0}").ToList();
        var chosen = effect is >= 1 and <= 3 ? all.Skip((effect - 1) * ResultsOfEffect).Take(ResultsOfEffect).ToList() : all;
        if (chosen.Count == 0)
            chosen = all;
        // While something in the choice is missing, only that can be won; once all are owned, each
        // is possible again. The list is empty only if the recipe has no great results.
        var missing = chosen.Where(item => player.CountOf(item) == 0).ToList();
        return missing.Count > 0 ? missing : chosen;
    }
}
