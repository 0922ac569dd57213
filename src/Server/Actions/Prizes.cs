/*
 * Sells prizes from three shops: for medals, for points, and for items that planets yield. The
 * lists are built from the table rows that are on for the player's date, and a hash spares the
 * client a list it already has. A purchase goes through Chosen, which checks the request and adds
 * the pieces to this month's counts; then the price is taken and the prize given. The counts in
 * player.Month are read again by Left for the next list, so both sides must use the same prize id
 * as key.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Prizes for medals, points and the honey of the planets. Each player has a stock of his own every month.</summary>
internal sealed class Prizes(Realm realm)
{
    /// <summary>
    /// Values of the shop column in the prizes table. Both shops share that table and the
    /// PrizesTaken counts.
    /// </summary>
    const int Medals = 1, Points = 2;
    const int Unlimited = -1;

    /// <summary>Largest number that the client lets a player choose.</summary>
    const int MostAtOnce = 9999;

    /// <summary>Places on a shelf, as the game counts them.</summary>
    const int Shelf = 10_000;

    /// <summary>For which the game marks a prize after its beginning.</summary>
    const int NewDays = 7;

    /// <summary>Table of the prizes that planets give for their honey.</summary>
    const string ForHoneyOnly = "mst_frontier_item_unions";

    readonly Smith smith = new(realm);

    World World => realm.World;

    /// <summary>True when the prizes of this month are new.</summary>
    public static bool AreNew(World world, DateTime day) =>
        day.Day <= NewDays && world["prizes"].Rows.Any(row => row.Int("month") > 0 && row.IsOn(day));

    public JsonObject MedalPrizes(Request request, Player player)
    {
        var reply = List(request, player, Medals, "mc");
        reply["erc"] = MedalHouse.RateOfMedal;
        return reply;
    }

    public JsonObject PointPrizes(Request request, Player player) => List(request, player, Points, "pc");

    public JsonObject ForMedals(Request request, Player player)
    {
        var (prize, count, price) = Chosen(request, player, Medals);
        // The client sends the price and the balance it expects afterwards, and both must agree
        // with the server. For two prizes at 30 and a balance of 100, um must be 60 and am 40.
        if (request.Amount("um") != price || player.Wallet.Medals < price || request.Amount("am") != player.Wallet.Medals - price)
            throw new Refused(Code.MedalsWrong);
        player.Wallet.Medals -= price;
        var item = realm.Bag.Give(player, prize.Int("item_id"), count);
        return new()
        {
            ["item"] = item,
            ["hinf"] = smith.Hammers(player),
            ["cm"] = player.Wallet.Medals,
            ["erc"] = MedalHouse.RateOfMedal,
            ["gticket"] = player.Wallet.Gold,
        };
    }

    public JsonObject ForPoints(Request request, Player player)
    {
        var (prize, count, price) = Chosen(request, player, Points);
        if (request.Amount("up") != price || player.Wallet.Points < price || request.Amount("ap") != player.Wallet.Points - price)
            throw new Refused(Code.Coins);
        player.Wallet.Points -= price;
        // A prize may itself contain red tickets. The difference before and after giving is added
        // to Bought: 5 before and 8 after add 3.
        var red = player.Wallet.Red;
        var item = realm.Bag.Give(player, prize.Int("item_id"), count);
        player.Wallet.Bought += player.Wallet.Red - red;
        return new JsonObject { ["item"] = item, ["hinf"] = smith.Hammers(player), ["qz"] = player.Wallet.Points }.WithWallet(player);
    }

    public JsonObject HoneyPrizes(Request request, Player player)
    {
        return Hashed(request, "fpil", World[ForHoneyOnly].Rows.Where(row => row.IsOn(player.Date)).Select(row =>
        {
            // These rows have no shelf column, so it comes from the id: 20015 stands on shelf 2.
            var offer = Offer(row, row.Int("id"), row.Int("id") / Shelf, player.Date, player.Month.HoneyPrizesTaken);
            offer["pid"] = row.Int("planet_id");
            return offer;
        }));
    }

    public JsonObject ForHoney(Request request, Player player)
    {
        var (prize, count) = Chosen(request, player, World[ForHoneyOnly][request.Int("eid")], player.Month.HoneyPrizesTaken);
        // The price may consist of several items, each multiplied by the number of pieces. It is
        // taken before the prize is given.
        foreach (var (item, amount) in prize.Items("mid_{0}", "mnum_{0}"))
            realm.Bag.Take(player, item, amount * count);
        realm.Bag.Give(player, prize.Int("item_id"), count);
        // The prize comes first, then the items paid. Those without an entry in the player's
        // things are left out, as there is no record to show.
        var changed = prize.List("mid_{0}").Prepend(prize.Int("item_id")).Where(player.Things.ContainsKey);
        return new JsonObject { ["item"] = Records.Items(player, changed) }.WithWallet(player);
    }

    (Row Prize, int Count, long Price) Chosen(Request request, Player player, int shop)
    {
        var prize = World["prizes"][request.Int("eid")];
        // Keeps a prize of one shop from being bought with the currency of the other.
        if (prize.Int("shop") != shop)
            throw new Refused(Code.Items);
        var (_, count) = Chosen(request, player, prize, player.Month.PrizesTaken);
        // The cast comes before the multiplication, because a price of 1,000,000 for 9999 pieces
        // would overflow an int.
        return (prize, count, (long)prize.Int("price") * count);
    }

    /// <summary>Counts the chosen pieces against the stock of this month.</summary>
    (Row Prize, int Count) Chosen(Request request, Player player, Row prize, SortedDictionary<int, int> taken)
    {
        var (id, count) = (request.Int("eid"), request.Int("in"));
        // The item id must match the row, so a client with an outdated table cannot buy something
        // other than it shows. Left is negative for unlimited prizes, which skips the stock check;
        // with a stock of 5 and 3 taken, a request for 3 is refused.
        if (!prize.Exists || prize.Int("item_id") != request.Int("iid") || !prize.IsOn(player.Date)
            || count is < 1 or > MostAtOnce || Left(taken, prize, id) is >= 0 and var left && count > left)
            throw new Refused(Code.Items);
        taken[id] = taken.GetValueOrDefault(id) + count;
        return (prize, count);
    }

    JsonObject List(Request request, Player player, int shop, string priceMember)
    {
        return Hashed(request, "pil", World["prizes"].Rows.Where(row => row.Int("shop") == shop && row.IsOn(player.Date)).Select(row =>
        {
            var offer = Offer(row, row.Int("prize_id"), row.Int("shelf"), player.Date, player.Month.PrizesTaken);
            offer[priceMember] = row.Int("price");
            return offer;
        }));
    }

    static JsonObject Offer(Row row, int id, int shelf, DateTime day, SortedDictionary<int, int> taken)
    {
        // Going back by the day less one reaches the first of the month: the 17th goes back 16
        // days. Only rows with a month above 0 carry this period in the offer.
        var (month, isLimited) = (day.AddDays(1 - day.Day), row.Int("month") > 0);
        return new()
        {
            ["eid"] = id,
            ["iid"] = row.Int("item_id"),
            ["rn"] = Left(taken, row, id),
            ["st"] = isLimited ? Records.Digits(month) : "",
            ["et"] = isLimited ? Records.Digits(month.AddMonths(1)) : "",
            // Prizes with an end date come first.
            ["sort"] = shelf * Shelf + (isLimited ? 0 : id % Shelf),
        };
    }

    /// <summary>A list that the client holds already is left out.</summary>
    static JsonObject Hashed(Request request, string member, IEnumerable<JsonObject> rows)
    {
        // The rows are read twice, for the hash and for the reply, so they are built once. The
        // hash covers the pieces left, too, so buying a limited prize changes it.
        var list = rows.ToList();
        var hash = Hashes.Of(list.Select(row => row.ToJsonString()));
        var reply = new JsonObject { ["hash"] = hash };
        if (request.TextOr("hash", "") != hash)
            reply[member] = Records.List(list);
        return reply;
    }

    /// <summary>
    /// A stock of 0 or less in the table means no limit. Otherwise the result never falls below 0,
    /// which keeps it apart from Unlimited.
    /// </summary>
    static int Left(SortedDictionary<int, int> taken, Row prize, int id) =>
        prize.Int("stock") is > 0 and var stock ? Math.Max(stock - taken.GetValueOrDefault(id), 0) : Unlimited;
}
