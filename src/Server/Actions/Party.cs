/*
 * Changes a player's decks, equipment, member weapons, levels, skills and copies as the client
 * asks. Numbers from the request are checked against the player's possessions and the realm's
 * tables, and what does not fit ends in a Refused with a code. ChangeEquipment and TakeDecks pass
 * equipment through Owned, which tells apart "keep", "take off" and a new item. RaiseMembers and
 * LearnSkill work out the price themselves and hand it to Bag.Pay along with the client's own
 * sums. Deck numbers count from 1, both in requests and in player.DeckInUse.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Decks, equipment, members and their skills.</summary>
internal sealed class Party(Realm realm)
{
    /// <summary>Red tickets for the next deck.</summary>
    public const int PriceOfDeck = 3;

    const int MostDecks = 10;
    /// <summary>
    /// Tells Owned to keep what the deck has. It has to differ from 0, which means an empty place.
    /// </summary>
    const int Unchanged = -1;
    const int HighestSkill = 5;

    /// <summary>Highest level of a member above the player's.</summary>
    const int LevelsAbovePlayer = 5;

    World World => realm.World;

    /// <summary>
    /// Weapon and dress turn a sent 0 into Unchanged, while accessories and pet can be taken off
    /// with 0. The deck also becomes the one in use, but only after all items have passed their
    /// checks.
    /// </summary>
    public JsonObject ChangeEquipment(Request request, Player player)
    {
        var deck = DeckOf(player, request.Int("deck_id"));
        deck.Weapon = Owned(player, NeverNone(request.Int("weapon_id")), deck.Weapon, World.IsWeapon);
        deck.Accessory = Owned(player, request.Int("weapon_accessories"), deck.Accessory, item => World.CategoryOf(item) == Kinds.Accessory);
        deck.Dress = Owned(player, NeverNone(request.Int("princess_avatar_id")), deck.Dress, item => Kinds.IsDress(World.CategoryOf(item)));
        // The old pair is needed while the new one is built, since either place may be sent as
        // Unchanged.
        var goods = deck.DressAccessories;
        deck.DressAccessories =
        [
            OwnedDressAccessory(player, request.Int("p_acc_1"), goods[0]), OwnedDressAccessory(player, request.Int("p_acc_2"), goods[1]),
        ];
        deck.Pet = Owned(player, request.Int("s_id"), deck.Pet, item => Kinds.IsPet(World.CategoryOf(item)));
        player.DeckInUse = request.Int("deck_id");
        return new() { ["chara_info"] = Records.Character(player, realm.Status) };
    }

    public JsonObject ChangeDecks(Request request, Player player)
    {
        // Called for its check alone: it throws if the player has no deck of that number, so
        // DeckInUse cannot point outside the list.
        DeckOf(player, request.Int("select_deck"));
        player.DeckInUse = request.Int("select_deck");
        TakeDecks(player, request.Json("npc_formation"));
        return new() { ["chara_info"] = Records.Character(player, realm.Status), ["npc_formation_arr"] = Records.Decks(player) };
    }

    public JsonObject Decks(Request request, Player player) => new()
    {
        ["select_deck"] = player.DeckInUse,
        ["deck_num"] = player.Decks.Count,
        ["npc_formation_arr"] = Records.Decks(player),
    };

    public JsonObject ChooseDeck(Request request, Player player)
    {
        DeckOf(player, request.Int("deck_id"));
        player.DeckInUse = request.Int("deck_id");
        return new() { ["chara_info"] = Records.Character(player, realm.Status) };
    }

    public JsonObject OpenDeck(Request request, Player player)
    {
        // The client must name the very next number and the price it expects. With three decks
        // only 4 is accepted, so the same request sent again after a success is refused instead of
        // paid twice.
        if (request.Int("did") != player.Decks.Count + 1 || player.Decks.Count >= MostDecks || request.Int("ntrde") != PriceOfDeck)
            throw new Refused(Code.DeckTickets);
        Bag.PayRed(player, PriceOfDeck, Code.DeckTickets);
        // The new deck starts as a copy of this one. Members and dress accessories are spread into
        // collections of their own, so that the two decks do not share them.
        var like = player.Deck;
        player.Decks.Add(new Deck
        {
            Members = [.. like.Members],
            Weapon = like.Weapon,
            Accessory = like.Accessory,
            Dress = like.Dress,
            DressAccessories = [.. like.DressAccessories],
            Pet = like.Pet,
        });
        return new() { ["charged_ticket"] = player.Wallet.Red, ["deck_num"] = player.Decks.Count };
    }

    /// <summary>Levels gained and weapons changed since the last report.</summary>
    public JsonObject RaiseMembers(Request request, Player player)
    {
        // Weapons first: a member who evolves by one may also be trained in the same request.
        var (armed, weapons) = Pairs(request, "weapon_npc_id", "weapon_item_id");
        foreach (var (member, weapon) in armed.Zip(weapons))
        {
            // Weapon 0 lays the weapon down and needs neither possession nor permission. Any other
            // must be owned and suit the member.
            if (!IsHired(player, member) || weapon != 0 && (player.CountOf(weapon) == 0 || !MayCarry(member, weapon)))
                throw new Refused(Code.WeaponNotAllowed);
            player.MemberWeapons[member] = weapon;
            // The weapon of an evolved job evolves its owner, who is then known by that job's id.
            var evolved = Kinds.JobOfEvolvingWeapon(World.CategoryOf(weapon));
            var hasGrown = evolved > 0 && World.Items.Has(evolved);
            // Given only if not yet owned, so taking the weapon up again brings no second copy.
            if (hasGrown && player.CountOf(evolved) == 0)
                realm.Bag.Give(player, evolved);
            var first = Kinds.NormalJob(member);
            // Goes through all decks and replaces whichever form of this job stands there: by the
            // evolved job if the weapon evolves it, otherwise by the normal one. Laying down an
            // evolving weapon therefore turns the member back in the decks.
            foreach (var deck in player.Decks)
                deck.Members = [.. deck.Members.Select(other => Kinds.NormalJob(other) == first ? hasGrown ? evolved : first : other)];
        }

        // The second list holds levels to gain, not levels to reach.
        var (members, gained) = Pairs(request, "npc_id", "npc_level");
        var percent = realm.PercentOff(Upgrade.Member, player, request.ScrambledInt("ratio"));
        var price = 0L;
        foreach (var (member, levels) in members.Zip(gained))
        {
            if (player.CountOf(member) == 0 || World.CategoryOf(member) != Kinds.Member || levels < 1)
                throw new Refused(Code.Items);
            var thing = player.Things[member];
            // With the player at level 20 the limit is 25: a member at 23 may gain 2 levels, but
            // not 3.
            if (thing.Level + levels > player.Level + LevelsAbovePlayer)
                throw new Refused(Code.LevelTooLow);
            // Each level is priced by the one it starts from, as Level++ yields the old value: two
            // levels from 7 cost the prices of 7 and 8 and end at 9. The reduction is applied to
            // each price, not to the sum.
            for (var i = 0; i < levels; i++)
                price += Realm.Reduced(PriceOfLevel(member, thing.Level++), percent);
        }
        Bag.Pay(player, price, request.Amount("use_gold"), request.Amount("after_gold"));
        // IsHired also accepts an evolved number when only the normal job is owned. Such a number
        // may have no entry in Things, so it is left out of the reply.
        return MembersReply(player, members.Concat(armed).Where(player.Things.ContainsKey));
    }

    public JsonObject LearnSkill(Request request, Player player)
    {
        var (job, level) = (request.Int("skill_id"), request.Int("after_level"));
        // A skill without an entry stands at level 1, and AddSkillLevels fills its gaps with the
        // same value.
        var now = player.SkillLevels.GetValueOrDefault(job, 1);
        var skills = World["skilldatas"];
        // The level must rise, and a row must exist for the present one. Rows are numbered by job
        // and starting level: job 12 at level 1 needs row 1201.
        if (level <= now || level > HighestSkill || !skills.Has(job * 100 + now))
            throw new Refused(Code.Items);
        var percent = realm.PercentOff(Upgrade.Skill, player, request.ScrambledInt("ratio"));
        // Several levels may be bought at once. From 2 to 4 the range yields 2 and 3, so job 12
        // pays for rows 1202 and 1203, each reduced by itself.
        var price = Enumerable.Range(now, level - now).Sum(from => Realm.Reduced(skills[job * 100 + from].Int("price"), percent));
        Bag.Pay(player, price, request.Amount("use_gold"), request.Amount("after_gold"));
        player.SkillLevels[job] = level;
        var reply = new JsonObject { ["after_gold"] = player.Wallet.Coins };
        AddSkillLevels(reply, player);
        return reply;
    }

    public JsonObject PlusOne(Request request, Player player)
    {
        var (box, member) = (request.Int("iid"), request.Int("cid"));
        var row = World["mst_plusone_datas"][box];
        // Copies beyond the first: three copies make plus 2, and a member who is not owned gives
        // -1, which is refused below.
        var plus = player.CountOf(member) - 1;
        var groups = Enumerable.Range(1, 10).Select(i => World["mst_plusone_group_datas"][row.Int($"group_{i:D2}")]);
        // The box must exist, cover the present plus within its limits and name the member in one
        // of its groups. As plus + 1 is the present number of copies, the last comparison leaves
        // room for one more.
        if (!row.Exists || plus < row.Int("plus_cap_min") || plus > row.Int("plus_cap_max") || plus < 0 || plus + 1 >= Player.MostCopiesOfMember
            || !groups.Any(group => Enumerable.Range(1, 20).Any(i => group.Int($"chara_{i:D2}") == member)))
            throw new Refused(Code.Items);
        realm.Bag.Take(player, box, 1);
        player.Things[member].Count++;
        return new() { ["ui"] = Records.Item(player, box), ["pc"] = Records.Item(player, member) };
    }

    /// <summary>Takes over the complete decks as the client has arranged them.</summary>
    public void TakeDecks(Player player, JsonElement formation)
    {
        // Decks that the array does not mention stay as they are, and an empty array changes
        // nothing.
        if (formation.ValueKind != JsonValueKind.Array)
            throw new Refused(Code.Checksum);
        foreach (var sent in formation.EnumerateArray())
        {
            var deck = DeckOf(player, Number(sent, "deck_id"));
            int[] members = [Number(sent, "npc_1"), Number(sent, "npc_2"), Number(sent, "npc_3"), Number(sent, "npc_4")];
            // All four places must be filled by different members, since MayStand refuses 0. This
            // has to run before deck.Members is replaced, because MayStand also looks at who
            // stands in the decks now.
            if (members.Distinct().Count() != members.Length || members.Any(member => !MayStand(player, member)))
                throw new Refused(Code.Items);
            deck.Members = members;
            deck.Weapon = Owned(player, NeverNone(Number(sent, "weapon")), deck.Weapon, World.IsWeapon);
            // The value to keep is 0 here, so Unchanged empties the place just as 0 does. The same
            // holds for the dress accessories and the pet below.
            deck.Accessory = Owned(player, Number(sent, "acces"), 0, item => World.CategoryOf(item) == Kinds.Accessory);
            deck.Dress = Owned(player, NeverNone(Number(sent, "dress")), deck.Dress, item => Kinds.IsDress(World.CategoryOf(item)));
            deck.DressAccessories =
                [OwnedDressAccessory(player, Number(sent, "chara_p_acc1")), OwnedDressAccessory(player, Number(sent, "chara_p_acc2"))];
            deck.Pet = Owned(player, Number(sent, "suppo"), 0, item => Kinds.IsPet(World.CategoryOf(item)));
        }

        // A missing field, a text, a fraction or a number too large for an int is refused rather
        // than read as 0, which would take equipment off.
        static int Number(JsonElement table, string name) =>
            table.ValueKind == JsonValueKind.Object && table.TryGetProperty(name, out var value)
            && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number)
                ? number
                : throw new Refused(Code.Checksum);
    }

    /// <summary>
    /// A member whose weapon was laid down stays in the list, with weapon 0.
    /// </summary>
    public static JsonArray MemberWeapons(Player player) =>
        Records.List(player.MemberWeapons.Select(pair => new JsonObject { ["npc_id"] = pair.Key, ["npc_weapon"] = pair.Value }));

    /// <summary>Four lists by families of jobs; a job's place is its number within the family.</summary>
    public static void AddSkillLevels(JsonObject reply, Player player)
    {
        // Each function returns a place in its own list, or -1 for a job of another family.
        // Ordinary jobs count from 1, so job 1 comes first.
        reply["skill_level"] = Levels(job => job <= 199 ? job - 1 : -1);
        // An evolved job takes the place of its normal job, so the same index in both lists
        // belongs to the same trade.
        reply["skill_levelt"] = Levels(job => job > 199 && !Kinds.IsHero(job) && !Kinds.IsTale(job) ? Kinds.NormalJob(job) - 1 : -1);
        reply["skill_levelh"] = Levels(job => Kinds.IsHero(job) ? job - 900 : -1);
        reply["skill_levelf"] = Levels(job => Kinds.IsTale(job) ? job - 950 : -1);

        JsonArray Levels(Func<int, int> placeOf)
        {
            var levels = new List<int>();
            foreach (var (job, level) in player.SkillLevels)
                if (placeOf(job) is >= 0 and var place)
                {
                    // Gaps get level 1, and a list ends at its highest job with an entry: if job 4
                    // at level 3 is the only one, the first list is 1, 1, 1, 3. Jobs may come in
                    // any order, because the list grows only when the place is still missing.
                    while (levels.Count <= place)
                        levels.Add(1);
                    levels[place] = level;
                }
            return Records.List(levels);
        }
    }

    static Deck DeckOf(Player player, int number) =>
        number >= 1 && number <= player.Decks.Count ? player.Decks[number - 1] : throw new Refused(Code.Items);

    /// <summary>
    /// Reads two lists that belong together by position. Unequal lengths are refused, as Zip would
    /// silently drop the surplus, and so are repeated keys, so that no number is handled twice in
    /// one list.
    /// </summary>
    static (List<int> Keys, List<int> Values) Pairs(Request request, string keys, string values)
    {
        var (left, right) = (request.Ints(keys), request.Ints(values));
        // A single 0 stands for an empty list.
        if (left is [0])
            return ([], []);
        return left.Count == right.Count && left.Distinct().Count() == left.Count ? (left, right) : throw new Refused(Code.Checksum);
    }

    /// <summary>Weapon and dress are changed, but never taken off.</summary>
    static int NeverNone(int item) => item == 0 ? Unchanged : item;

    /// <summary>
    /// The order of the tests matters: Unchanged returns the old item without looking at it again,
    /// 0 passes as an empty place, and only a real item must be owned and of the right kind.
    /// </summary>
    static int Owned(Player player, int item, int before, Func<int, bool> fits)
    {
        if (item == Unchanged)
            return before;
        return item == 0 || player.CountOf(item) > 0 && fits(item) ? item : throw new Refused(Code.Items);
    }

    int OwnedDressAccessory(Player player, int item, int before = 0) =>
        Owned(player, item, before, owned => Kinds.IsPrincessAccessory(World.CategoryOf(owned)));

    // An evolved job is owned by itself. Older records may have one in a deck without owning it: there it may stay.
    bool MayStand(Player player, int member) =>
        IsHired(player, member) && (player.CountOf(member) > 0 || player.Decks.Exists(deck => deck.Members.Contains(member)));

    // A member with the weapon of an evolved job goes by that job's number.
    bool IsHired(Player player, int member) =>
        member > 0 && World.CategoryOf(member) == Kinds.Member && (player.CountOf(member) > 0 || player.CountOf(Kinds.NormalJob(member)) > 0);

    /// <summary>
    /// A weapon listed by its own number passes at once. Otherwise it must be a weapon whose
    /// category is allowed or is the one that evolves this member. The caller deals with weapon 0
    /// beforehand.
    /// </summary>
    bool MayCarry(int member, int weapon)
    {
        var row = World["mst_npc_equip_allow_item_categories"][member];
        // Whole categories or single weapons.
        int[] allowed = [row.Int("item_category_id"), row.Int("item_category_id_2")];
        // The things of guests are no trade's weapons.
        return allowed.Contains(weapon) || World.IsWeapon(weapon)
            && World.CategoryOf(weapon) is var category && (category == Kinds.EvolvingWeapon(member) || allowed.Contains(category));
    }

    /// <summary>
    /// The price is in the row of the level being left, and evolved members have a column of their
    /// own.
    /// </summary>
    long PriceOfLevel(int member, int level) => World.Levels[level].Int(Kinds.IsEvolved(member) ? "t_npc_gold" : "npc_gold");

    static JsonObject MembersReply(Player player, IEnumerable<int> members) => new()
    {
        ["after_gold"] = player.Wallet.Coins,
        ["item_data"] = Records.Items(player, members),
        ["npc_data"] = MemberWeapons(player),
    };
}
