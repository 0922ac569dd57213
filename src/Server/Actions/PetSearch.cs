/*
 * Sends a pet away with a map and an optional aid, and later pays out what it found. Start checks
 * the request, takes the aid and stores a Search with its token and end time in player.Search.
 * Result either calls a running search off and restores what went along, or settles one whose time
 * is up. Both ways move the search to player.LastSearch, from which Info can still describe it
 * when no other is running.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>A pet that is sent away for a while with a map comes back with things.</summary>
internal sealed class PetSearch(Realm realm)
{
    const int NoSearch = -1;
    const int NoAid = -1;
    const int Collect = 1;

    /// <summary>Types of aids: a shorter search, or more finds.</summary>
    const int Shortens = 1, FindsMore = 2;

    /// <summary>
    /// Search length in minutes, indexed by the duration 1 to 3 like Finds: duration 2 lasts 180
    /// minutes and makes 4 picks. Start refuses 0, so the first entry only keeps the index aligned.
    /// </summary>
    static readonly int[] minutes = [0, 60, 180, 540];

    /// <summary>Things that a pet brings home, by the length of its search.</summary>
    internal static readonly int[] Finds = [0, 2, 4, 8];

    readonly Achievements achievements = new(realm);
    readonly BattlePlans plans = new(realm);

    World World => realm.World;

    public JsonObject Start(Request request, Player player)
    {
        var (pet, map, aid, duration) = (request.Int("sid"), request.Int("sl"), request.Int("ai"), request.Int("st"));
        // A player has one search at a time. The map only has to be owned and is not used up, so
        // calling a search off gives back no map.
        if (player.Search != null || duration is < 1 or > 3 || player.CountOf(pet) == 0 || !Kinds.IsPet(World.CategoryOf(pet))
            || player.CountOf(map) == 0 || World.CategoryOf(map) != Kinds.SearchMap)
            throw new Refused(Code.Items);
        if (aid != NoAid)
        {
            if (World.CategoryOf(aid) != Kinds.SearchAid)
                throw new Refused(Code.Items);
            realm.Bag.Take(player, aid, 1);
        }
        // The end is calculated before LetGo runs below, while the pet's level is read from the
        // player's things as they were.
        player.Search = new Search
        {
            Token = realm.NewToken(),
            Pet = pet,
            Map = map,
            Aid = aid,
            Duration = duration,
            End = realm.Now.AddMinutes(Shortened(minutes[duration], player.Things[pet].Level, pet, aid)),
        };
        // A pet that may not come back leaves the inventory now. The numbers of the decks it left
        // are kept, so that calling off can put it back.
        if (IsFree(pet))
            player.Search.Decks = LetGo(player, pet);
        return new() { ["set"] = End(player, player.Search), ["token"] = player.Search.Token };
    }

    public JsonObject Result(Request request, Player player)
    {
        if (player.Search is not { } search || search.Token != request.Int("token"))
            throw new Refused(Code.Items);
        var isOver = search.End <= realm.Now;
        // Any type but Collect asks to stop. A stop that arrives after the end falls through and
        // is paid out like a collected search, with result 1.
        if (request.Int("type") != Collect && !isOver)
        {
            (player.Search, player.LastSearch) = (null, search);
            // Nothing was found for it: what went along comes home, and so does a pet that would have left.
            List<int> back = [Math.Max(search.Aid, 0), IsFree(search.Pet) ? search.Pet : 0];
            foreach (var item in back.Where(item => item != 0))
                realm.Bag.Give(player, item);
            // Deck numbers start at 1, hence the subtraction. A deck that has been given another
            // pet in the meantime keeps it.
            foreach (var deck in search.Decks.Select(number => player.Decks[number - 1]).Where(deck => deck.Pet == 0))
                deck.Pet = search.Pet;
            var reply = Reply(player, 0, back, []);
            // Characters and decks are sent only when the start had emptied a deck, since
            // otherwise none has changed here.
            if (search.Decks.Count > 0)
                (reply["chara_info"], reply["npc_formation_arr"]) = (Records.Character(player, realm.Status), Records.Decks(player));
            return reply;
        }
        if (!isOver)
            throw new Refused(Code.BattleTime);

        (player.Search, player.LastSearch) = (null, search);
        player.Tally.Searches++;
        // ToList fixes the picks: they are given to the player and then listed in the reply, and a
        // lazy query would pick anew for each reading.
        var found = Enumerable.Range(0, Finds[search.Duration]).Select(_ => Find(search.Map)).ToList();
        var aid = World["mst_search_items"][search.Aid];
        var byAid = Enumerable.Range(0, aid.Int("type") == FindsMore ? aid.Int("val") : 0).Select(_ => Find(search.Map)).ToList();
        foreach (var item in found.Concat(byAid).Where(item => item != 0))
            realm.Bag.Give(player, item);
        var reached = achievements.Settle(player);
        // 1 tells a stop that came too late.
        var result = Reply(player, request.Int("type") == Collect ? 0 : 1, found, byAid);
        Achievements.Tell(result, player, reached);
        return result;
    }

    /// <summary>
    /// Without a running search the token is NoSearch, but the fields of the last one are still
    /// sent if there was one.
    /// </summary>
    public JsonObject Info(Request request, Player player)
    {
        var reply = new JsonObject { ["nst"] = Records.Digits(realm.LocalTime(player)), ["token"] = player.Search?.Token ?? NoSearch };
        if ((player.Search ?? player.LastSearch) is { } search)
        {
            reply["sid"] = search.Pet;
            reply["sl"] = search.Map;
            reply["ai"] = search.Aid;
            reply["st"] = search.Duration;
            reply["set"] = End(player, search);
        }
        return reply;
    }

    /// <summary>The screen shows this time before the start, so it is rounded as there.</summary>
    int Shortened(int planned, int level, int pet, int aid)
    {
        var speed = World["supporter_data"][pet * 100 + Math.Max(level, 1)].Int("speed");
        // Speed counts hundredths of a percent of the planned time. With 180 minutes planned,
        // speed 500 saves 5 percent, or 540 seconds, which makes 171 minutes; savings below one
        // minute are dropped.
        var saved = speed < 1 ? 0 : (int)MathF.Ceiling(speed / 100f * (60 * planned) / 100);
        var left = saved < 60 ? planned : planned - saved / 60;
        var help = World["mst_search_items"][aid];
        return help.Int("type") == Shortens ? Math.Max(left - help.Int("val") / 60, 0) : left;
    }

    /// <summary>True for pets that may not come back.</summary>
    bool IsFree(int pet) => World["supporter_data"][pet * 100 + 1].Int("disappear_flg") != 0;

    /// <summary>The last of its kind leaves the decks, too. Returns their numbers.</summary>
    static List<int> LetGo(Player player, int pet)
    {
        if (--player.Things[pet].Count > 0)
            return [];
        var left = player.Decks.Index().Where(deck => deck.Item.Pet == pet).ToList();
        left.ForEach(deck => deck.Item.Pet = 0);
        return [.. left.Select(deck => deck.Index + 1)];
    }

    /// <summary>
    /// The map's id is also the id of its drop group. A result of 0 means that nothing was found,
    /// and callers filter it out.
    /// </summary>
    int Find(int map) => plans.Pick(World["dropgroups"][map], "item_");

    JsonObject Reply(Player player, int result, List<int> found, List<int> byAid) => new()
    {
        ["result"] = result,
        ["ft"] = player.Wallet.White,
        ["ct"] = player.Wallet.Continue,
        ["charged_ticket"] = player.Wallet.Red,
        ["item"] = Records.List(found.Where(item => item != 0).Select(item => Records.Item(player, item))),
        ["elsi"] = Records.List(byAid.Where(item => item != 0).Select(item => Records.Item(player, item))),
    };

    static string End(Player player, Search search) => Records.Digits(search.End.AddSeconds(player.TimeZone));
}
