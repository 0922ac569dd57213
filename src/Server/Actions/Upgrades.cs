/*
 * Handles three requests: Refine raises one pet or thing, Hammer takes several things straight to
 * the highest level, and Hammers only tells how many hammers are left. Each of the first two
 * checks the request against the player's own records and the tables, takes coins, materials or
 * pooled experience, changes the Thing records in place and builds the reply from them at the end.
 * PoolOf sorts things into four pools, and that index is shared by player.Pool, the client's list
 * "uep" and the sums of HammerPrice. A request that doesn't fit ends in a Refused exception.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Raises the levels of things and pets: with materials, with experience from the pool, or with a hammer.</summary>
internal sealed class Upgrades(Realm realm)
{
    /// <summary>
    /// Values of "at" in a request to Refine. Any other value is refused there.
    /// </summary>
    const int Pet = 0, Thing = 1, Pool = 2;

    /// <summary>
    /// Value of "uh" that asks for the gold hammer; every other value means an iron one.
    /// </summary>
    const int GoldHammer = 1;

    /// <summary>Materials of this category cost nothing, as do copies of the thing itself.</summary>
    const int FreeMaterial = 199;

    /// <summary>Stones of this category suit all things; those for one kind have this and the number of that kind.</summary>
    const int Stones = 100;

    /// <summary>Lowest rarity at which a hammer needs materials.</summary>
    const int RareForHammer = 3;

    /// <summary>Chance in percent that an upgrade of a pet counts double.</summary>
    const int PetGreatSuccess = 5;

    readonly Achievements achievements = new(realm);
    /// <summary>
    /// Holds no count of its own: the iron hammers used today stand in player.Day, so Lend and the
    /// later reply agree.
    /// </summary>
    readonly Smith smith = new(realm);

    World World => realm.World;

    /// <summary>
    /// Picks one way by "at"; each way does its own checks and throws before the reply is built.
    /// </summary>
    public JsonObject Refine(Request request, Player player)
    {
        // Both tests are needed, because a record can stay in player.Things with a count of zero,
        // as after a hammer is used up.
        var id = request.Int("refining_item_id");
        if (player.CountOf(id) == 0 || !player.Things.TryGetValue(id, out var thing))
            throw new Refused(Code.Items);
        var way = request.Int("at");
        // The client names a material once per piece, so [7, 7, 9] becomes two of 7 and one of 9.
        // The pool needs no materials, and its list stays empty.
        var materials = way == Pool ? [] : request.Ints("coist_item_id").CountBy(item => item).ToList();
        var isDouble = false;
        switch (way)
        {
            case Pet:
                isDouble = FeedPet(request, player, id, thing, materials);
                break;
            // The window about a thing names no materials, but numbers that nothing has.
            case Thing when materials.Count > 0 && materials.TrueForAll(material => !World.Items.Has(material.Key)):
                RaisePlainThing(request, player, id, thing);
                // These numbers are no items, so they must not reach Records.Items. With the list
                // empty, the reply tells of the raised thing itself instead.
                materials.Clear();
                break;
            case Thing:
                FeedThing(request, player, id, thing, materials);
                break;
            case Pool:
                TakeFromPool(request, player, id, thing);
                break;
            default:
                throw new Refused(Code.Items);
        }

        // Comes after the upgrade and before the reply, so that achievements see the new level and
        // the reply shows the player as he is after both.
        var reached = achievements.Settle(player);
        var reply = new JsonObject
        {
            ["chara_info"] = Records.Character(player, realm.Status),
            ["after_gold"] = player.Wallet.Coins,
            ["refining_item_level"] = thing.Level,
            ["refining_item_gage"] = thing.Gauge,
            ["refining_item_exp"] = thing.Experience,
            ["refining_item_master_flag"] = thing.Mastered ? 1 : 0,
            // Never empty: without it the client would apply the materials of an earlier reply again.
            ["item_data"] = Records.Items(player, materials.Count == 0 ? [id] : materials.Select(material => material.Key)),
            ["gsf"] = isDouble ? 1 : 0,
            ["ep"] = Records.List(player.Pool),
        };
        Achievements.Tell(reply, player, reached);
        return reply.WithWallet(player);
    }

    /// <summary>
    /// The order matters: HammerPrice reads the old levels and experience, which Master overwrites,
    /// so the price and the pool amounts are worked out before any thing is mastered.
    /// </summary>
    public JsonObject Hammer(Request request, Player player)
    {
        // Things must be named once, be owned and have a pool. The last is a precondition of
        // HammerPrice, which uses PoolOf as an index and would fail on -1.
        var ids = request.Ints("refining_item_id");
        if (ids.Count == 0 || ids.Distinct().Count() != ids.Count || ids.Any(id => player.CountOf(id) == 0 || PoolOf(id) < 0))
            throw new Refused(Code.Items);
        // The result has one dictionary per id in the same order, so Zip pairs each thing with its
        // own materials here and below.
        var materials = HammerMaterials(request, ids.Count);
        if (ids.Zip(materials).Any(thing => thing.Second.Keys.Any(material => !Suits(material, thing.First))))
            throw new Refused(Code.Items);
        // Marks the hammer as used, or refuses. Its limits count the things and the pieces of all
        // materials together, not the different kinds.
        smith.Lend(player, request.Int("uh") == GoldHammer, ids.Count, materials.Sum(used => used.Values.Sum()));

        // The discount is looked up once for the whole request. If the only materials are copies
        // or free ones, the sum is zero and "ratio" isn't read.
        var percentOff = PercentOff(request, player, ids.Zip(materials).Sum(thing => PaidPieces(thing.Second, thing.First)));
        var (price, fromPool) = HammerPrice(player, ids, materials, percentOff);
        Bag.Pay(player, price, request.Amount("use_gold"), request.Amount("after_gold"));
        foreach (var (item, count) in materials.SelectMany(used => used))
            realm.Bag.Take(player, item, count);
        // The client's four amounts must equal the computed ones exactly, and each pool must hold
        // its share. Without "uep" the client claims four zeros, which fits only when no thing
        // lacks experience.
        if (!TakenFromPools(request).SequenceEqual(fromPool) || fromPool.Where((used, i) => used > player.Pool[i]).Any())
            throw new Refused(Code.Items);

        for (var i = 0; i < fromPool.Length; i++)
            player.Pool[i] -= fromPool[i];
        // Teaches the sum of all four pools in one call, while TakeFromPool passes the amount of
        // its single pool.
        Experience.Teach(World, player, fromPool.Sum());
        foreach (var id in ids)
            Master(id, player.Things[id]);
        // The hammer itself is one of the player's things, too.
        return HammerReply(player, ids,
            materials.SelectMany(used => used.Keys).Append(Kinds.GoldHammer).Append(Kinds.IronHammer).Distinct().Where(player.Things.ContainsKey));
    }

    /// <summary>Price in coins up to the highest level, and the experience that each pool gives.</summary>
    (long Coins, int[] FromPool) HammerPrice(Player player, List<int> ids, List<Dictionary<int, int>> materials, int percentOff)
    {
        // Four places, one for each result of PoolOf except -1.
        var (price, fromPool) = (0L, new int[4]);
        foreach (var (id, used) in ids.Zip(materials))
        {
            // Things already at the highest level, or below the rarity for hammers, skip the gauge
            // test and may come without materials.
            var (thing, costs) = (player.Things[id], World["itemmasters"][id]);
            if (thing.Level < Experience.HighestLevel && World.RankOf(id) >= RareForHammer)
            {
                // Adds up the gauges of all levels still to climb. From level 2 with a highest
                // level of 5 these would be gage_lv2, gage_lv3 and gage_lv4; what is already in
                // the gauge counts towards them.
                var needed = Enumerable.Range(thing.Level, Experience.HighestLevel - thing.Level).Sum(level => costs.Int($"gage_lv{level}"));
                if (thing.Gauge + used.Sum(material => Points(material, id)) < needed)
                    throw new Refused(Code.Items);
            }
            // Each paid piece costs three times the reduced price of the last step, whatever level
            // the thing has now. The experience below includes the highest level itself, since
            // Master fills that too, and leaves out what the thing already has.
            price += 3 * Realm.Reduced(costs.Int($"price_lv{Experience.HighestLevel - 1}"), percentOff) * PaidPieces(used, id);
            fromPool[PoolOf(id)] += Enumerable.Range(thing.Level, Experience.HighestLevel - thing.Level + 1)
                .Sum(level => World.Items[id].Int($"expball_lv{level}")) - thing.Experience;
        }
        return (price, fromPool);
    }

    /// <summary>
    /// Sets the end state directly instead of raising level by level. The experience equals the
    /// last expball value, up to which HammerPrice has charged the pools.
    /// </summary>
    void Master(int id, Thing thing)
    {
        thing.Level = Experience.HighestLevel;
        thing.Experience = World.Items[id].Int($"expball_lv{Experience.HighestLevel}");
        thing.Mastered = true;
        thing.Gauge = 0;
    }

    /// <summary>
    /// Indexes player.Things by each id and material, so the caller must leave out those without a
    /// record.
    /// </summary>
    JsonObject HammerReply(Player player, List<int> ids, IEnumerable<int> materials)
    {
        var reached = achievements.Settle(player);
        var reply = new JsonObject
        {
            ["chara_info"] = Records.Character(player, realm.Status),
            ["after_gold"] = player.Wallet.Coins,
            ["refining_item"] = Records.List(ids.Select(id =>
            {
                // Overwrites or adds the count and experience as text, in digits that don't depend
                // on the server's culture.
                var record = Records.Item(player, id);
                record["item_num"] = player.CountOf(id).ToString(CultureInfo.InvariantCulture);
                record["item_exp"] = player.Things[id].Experience.ToString(CultureInfo.InvariantCulture);
                return record;
            })),
            ["item_data"] = string.Join(',', materials.Select(item =>
            {
                // Here the client gets one string instead of a list of records: id, level, count,
                // gauge, experience and mastered flag, such as [12,5,0,0,300,1].
                var thing = player.Things[item];
                return $"[{item},{thing.Level},{thing.Count},{thing.Gauge},{thing.Experience},{(thing.Mastered ? 1 : 0)}]";
            })),
            ["hinf"] = smith.Hammers(player),
            ["ep"] = Records.List(player.Pool),
        };
        Achievements.Tell(reply, player, reached);
        return reply.WithWallet(player);
    }

    public JsonObject Hammers(Request request, Player player) => new() { ["hinf"] = smith.Hammers(player) };

    /// <summary>Returns whether the food counted double.</summary>
    bool FeedPet(Request request, Player player, int id, Thing pet, List<KeyValuePair<int, int>> food)
    {
        // Only pet stones and other pets are food, and only a pet can eat.
        if (!Kinds.IsPet(World.CategoryOf(id)) || food.Any(item => !IsFood(World.CategoryOf(item.Key))))
            throw new Refused(Code.Items);
        // Rows are numbered by pet and level: pet 12 at level 7 has row 1207. The price per piece
        // comes from the level before feeding, and copies of the pet itself are free.
        var levels = World["supporter_data"];
        var price = Realm.Reduced(levels[id * 100 + pet.Level].Int("gold"),
            realm.PercentOff(Upgrade.Pet, player)) * food.Where(item => item.Key != id).Sum(item => item.Value);
        Pay(request, player, price, food);

        // Next(100) gives 0 to 99, so a limit of 5 hits five times in a hundred. A promised chance
        // replaces the usual one only where it is higher.
        var isDouble = realm.Dice.Next(100) < Math.Max(PetGreatSuccess, realm.Promised(Upgrade.PetGrowth, player));
        // The doubling covers the whole meal and comes on top of the one for copies in Points, so
        // a copy can count four times.
        pet.Gauge += food.Sum(item => Points(item, id)) * (isDouble ? 2 : 1);
        var highest = World.HighestLevelOfPet(id);
        // Unlike a thing, a pet can climb several levels at once: a gauge of 250 against needs of
        // 100 and 120 gives two levels and leaves 30. A level without a positive "exp" ends the
        // climb, which also keeps the loop finite.
        while (pet.Level < highest && levels[id * 100 + pet.Level].Int("exp") is > 0 and var needed && pet.Gauge >= needed)
        {
            pet.Gauge -= needed;
            pet.Level++;
        }
        return isDouble;

        static bool IsFood(int category) => category == Kinds.PetStone || Kinds.IsPet(category);
    }

    void FeedThing(Request request, Player player, int id, Thing thing, List<KeyValuePair<int, int>> materials)
    {
        // The thing must have mastered its present level before it can go on to the next.
        if (PoolOf(id) < 0 || !thing.Mastered || thing.Level >= Experience.HighestLevel || materials.Exists(material => !Suits(material.Key, id)))
            throw new Refused(Code.Items);
        var costs = World["itemmasters"][id];
        var pieces = PaidPieces(materials, id);
        // The price belongs to the present level and is paid per piece, without copies and free
        // materials.
        var unit = Realm.Reduced(costs.Int($"price_lv{thing.Level}"), PercentOff(request, player, pieces));
        Pay(request, player, unit * pieces, materials);

        thing.Gauge += materials.Sum(material => Points(material, id));
        // Must be read before RaiseLevel, after which the level names the next gauge. With 350 in
        // the gauge, 100 needed and 150 for the next level, 250 would remain, but the gauge is cut
        // to 149.
        var needed = costs.Int($"gage_lv{thing.Level}");
        // Too little for a level is no failure: the points stay in the gauge for later.
        if (thing.Gauge < needed)
            return;
        Experience.RaiseLevel(thing);
        // An upgrade raises an item by one level only: the remainder starts the next gauge, but can't fill it.
        thing.Gauge = thing.Level == Experience.HighestLevel ? 0 : Math.Min(thing.Gauge - needed, costs.Int($"gage_lv{thing.Level}") - 1);
    }

    /// <summary>Raises a mastered item of low rarity, which is free.</summary>
    void RaisePlainThing(Request request, Player player, int id, Thing thing)
    {
        // The rarity limit matters here, because this way takes neither coins nor materials.
        if (PoolOf(id) < 0 || !thing.Mastered || thing.Level >= Experience.HighestLevel || World.RankOf(id) >= RareForHammer)
            throw new Refused(Code.Items);
        // The price is zero, but the client's amounts still go through the same call as for a paid
        // upgrade.
        Bag.Pay(player, 0, request.Amount("use_gold"), request.Amount("after_gold"));
        Experience.RaiseLevel(thing);
        thing.Gauge = 0;
    }

    void TakeFromPool(Request request, Player player, int id, Thing thing)
    {
        // The tests run from left to right: a valid pool and the right length come before
        // indexing, and Experience.Give comes last because it works on the thing. It must accept
        // the whole amount, or the request is refused.
        var pool = PoolOf(id);
        var used = TakenFromPools(request);
        if (pool < 0 || used.Count != player.Pool.Length || used.Where((amount, i) => i != pool && amount != 0).Any()
            || used[pool] < 0 || used[pool] > player.Pool[pool]
            || Experience.Give(World, id, thing, used[pool]) != used[pool])
            throw new Refused(Code.Items);
        player.Pool[pool] -= used[pool];
        Experience.Teach(World, player, used[pool]);
    }

    /// <summary>
    /// The default has as many places as there are pools, so callers may compare and index it like
    /// a list that was sent.
    /// </summary>
    static List<int> TakenFromPools(Request request) => request.Has("uep") ? request.Ints("uep") : [0, 0, 0, 0];

    void Pay(Request request, Player player, long price, List<KeyValuePair<int, int>> materials)
    {
        // Stops a feeding without materials, which would otherwise go through at a price of zero.
        if (materials.Count == 0)
            throw new Refused(Code.Items);
        Bag.Pay(player, price, request.Amount("use_gold"), request.Amount("after_gold"));
        foreach (var (item, count) in materials)
            realm.Bag.Take(player, item, count);
    }

    // A copy of the thing itself counts double.
    int Points(KeyValuePair<int, int> material, int target) =>
        World.Items[material.Key].Int("refining_value") * material.Value * (material.Key == target ? 2 : 1);

    /// <summary>Things of the same kind, and stones for that kind or for all.</summary>
    bool Suits(int material, int thing)
    {
        // A stone suits by its category: 199 or 100 for everything, or 100 plus the kind, so a
        // stone of category 103 fits only things of kind 3. A material that is no stone must be of
        // the same kind as the thing.
        var (category, kind) = (KindOf(material), KindOf(thing));
        return World.IsUpgradeStone(material) ? category is Stones or FreeMaterial || category == Stones + kind : category == kind;

        // All dresses suit each other, as do all things that the bell-warden carries.
        int KindOf(int item) => World.CategoryOf(item) switch
        {
            var category when Kinds.IsDress(category) => Kinds.Dress,
            var category when Kinds.IsPrincessAccessory(category) => Kinds.PrincessAccessory,
            var category => category,
        };
    }

    /// <summary>Materials that cost coins.</summary>
    int PaidPieces(IEnumerable<KeyValuePair<int, int>> materials, int target) =>
        materials.Where(material => material.Key != target && World.CategoryOf(material.Key) != FreeMaterial).Sum(material => material.Value);

    /// <summary>An improvement for nothing has no price that could be outdated.</summary>
    int PercentOff(Request request, Player player, int paidPieces) =>
        paidPieces == 0 ? 0 : realm.PercentOff(Upgrade.Thing, player, request.ScrambledInt("ratio"));

    /// <summary>The pool that gives an item experience; -1 for items without experience.</summary>
    int PoolOf(int item) => World.CategoryOf(item) switch
    {
        Kinds.Accessory => 1,
        var category when Kinds.IsDress(category) => 2,
        var category when Kinds.IsPrincessAccessory(category) => 3,
        _ => World.IsWeapon(item) ? 0 : -1,
    };

    /// <summary>Parses the materials by the index of each item, from 1.</summary>
    static List<Dictionary<int, int>> HammerMaterials(Request request, int things)
    {
        // Each thing gets a dictionary even if nothing is named for it, so the result always pairs
        // with the ids.
        var lists = Enumerable.Range(0, things).Select(_ => new Dictionary<int, int>()).ToList();
        if (!request.Has("coist_item_id"))
            return lists;
        try
        {
            // Expects [{"1":[{"501":3}]},{"2":[{"502":1}]}]: three of 501 for the first thing and
            // one of 502 for the second. A place outside the list or a material named twice for
            // one thing throws an ArgumentException, which the catch turns into a refusal like a
            // wrong shape.
            foreach (var place in request.Json("coist_item_id").EnumerateArray().SelectMany(table => table.EnumerateObject()))
                foreach (var material in place.Value.EnumerateArray().SelectMany(table => table.EnumerateObject()))
                    lists[Number(place.Name) - 1].Add(Number(material.Name), material.Value.GetInt32());
        }
        catch (Exception fault) when (fault is InvalidOperationException or FormatException or ArgumentException or OverflowException)
        {
            throw new Refused(Code.Checksum);
        }
        // Zero and negative counts are refused here, since they would distort the sums of pieces
        // and points.
        return lists.SelectMany(list => list.Values).All(count => count > 0) ? lists : throw new Refused(Code.Items);

        // Accepts digits only: a sign or a space throws a FormatException.
        static int Number(string name) => int.Parse(name, NumberStyles.None, CultureInfo.InvariantCulture);
    }
}
