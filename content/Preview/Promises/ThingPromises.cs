using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Friends;
using Vantoria.Game.Ui;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Reads the words that players see about each thing, and plays whether they come true: at the lowest level and at the highest, in the real game on a
/// real server.
/// </summary>
internal static class ThingPromises
{
    const int Seed = 7, PartySize = 4, Goods = 1;

    /// <summary>Pieces of each ingredient, so that all recipes can be cooked again and again.</summary>
    const int Plenty = 9999;

    /// <summary>Members have their jobs as ids, and other things begin here. A party of taller selves would need their tools.</summary>
    const int FirstThing = 10_000, MostUsual = 499;

    /// <summary>The weapon's part of somebody's strength.</summary>
    const int WeaponText = 2110000;

    /// <summary>A weapon of the player without a leader skill.</summary>
    const int PlainWeapon = 20001;

    /// <summary>In the words of all party skills.</summary>
    const string PerHead = " for each";

    /// <summary>A dress, no goods, an accessory, and no pet.</summary>
    static readonly int[] plain = [980001, 0, 970001, 0];

    static readonly int[] dresses = Shelf(dress => dress.IsDress), accessories = Shelf(dress => !dress.IsDress && !dress.IsGoods);

    /// <summary>One bell only brings what the player has never had.</summary>
    static readonly int missing = Draws.All.Last(bell => bell.Type == QorSlotTypes.GoldSlot).Items[^1].Item;

    /// <summary>Nothing is cheaper on a Monday.</summary>
    static readonly DateTime monday = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc);

    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        foreach (var isGrown in (bool[])[false, true])
        {
            using var game = Begin(monday, isGrown);
            var rooms = new RoomThings(game, thing => IsWanted([thing], names));
            IEnumerable<Promise>[] places = [Worn(game, names), Leaders(game, names), Helpers(game, names), Carried(game, names), rooms.Play()];
            foreach (var promise in places.SelectMany(played => played))
                yield return promise;
        }
        foreach (var promise in names.Length == 0 ? DayPromises.Play(outFolder, day => Begin(day, isGrown: false)) : [])
            yield return promise;

        RoadGame Begin(DateTime day, bool isGrown)
        {
            var game = new RoadGame(outFolder, Seed, isRich: true, day, arrange: world => Arrange(world, isGrown));
            // The amounts are found in the words of that language.
            var spoken = ScreenText.Language;
            ScreenText.Language = LanguageType.ENG;
            game.BeginRich();
            ScreenText.Language = spoken;
            return game;
        }
    }

    /// <summary>The player's jars are empty, and every other neighbour comes without clothes and pet.</summary>
    static void Arrange(string world, bool isGrown)
    {
        RoadGame.Change(Path.Combine(world, "accounts.csv"), account => account["pool"] = "0");
        RoadGame.Change(Path.Combine(world, "people.csv"), person =>
        {
            var (place, isDressed) = (int.Parse(person["friend_cd"]) / 2, int.Parse(person["friend_cd"]) % 2 > 0);
            var pet = Pets.All[place % Pets.All.Length];
            (person["princess_id"], person["acce_id"], person["chara_sup"]) =
                isDressed ? ($"{Of(dresses, place)}", $"{Of(accessories, place)}", $"{pet.Id}") : ("0", "0", "0");
            person["princess_level"] = person["acce_level"] = isGrown ? "5" : "0";
            person["chara_sup_lv"] = isGrown ? $"{pet.TopLevel}" : "1";
        });
        RoadGame.Change(Path.Combine(world, "account_items.csv"), thing =>
        {
            var id = int.Parse(thing["item_id"]);
            if (Array.Find(Pets.All, pet => pet.Id == id) is { } pet)
                thing["item_level"] = $"{(isGrown ? pet.TopLevel : 1)}";
            else if (id >= FirstThing && !isGrown)
                thing["item_level"] = "0";
            // Something is left to gain.
            if (Units.FirstParty.Contains(id))
                (thing["item_num"], thing["item_level"]) = ("3", isGrown ? thing["item_level"] : "50");
            if (Array.Exists(Items.All, item => item.Id == id && !item.IsWorn))
                thing["item_num"] = $"{Plenty}";
            else if (id == missing)
                thing["item_num"] = "0";
        });
    }

    /// <summary>A dress, goods, an accessory and a pet in each battle, so that some of their effects add up.</summary>
    static IEnumerable<Promise> Worn(RoadGame game, string[] names)
    {
        int[][] wardrobe = [dresses, Shelf(dress => dress.IsGoods), accessories, [.. Pets.All.Select(pet => pet.Id)]];
        var without = Fight(game, plain, PlainWeapon, Units.FirstParty);
        for (var i = 0; i < wardrobe.Max(shelf => shelf.Length); i++)
        {
            int[] tried = [.. wardrobe.Where(shelf => i < shelf.Length).Select(shelf => shelf[i])];
            if (!IsWanted(tried, names))
                continue;
            // What hangs on her second hook is told to be for show: if it did anything, nothing would add up.
            var more = Of(wardrobe[Goods], i + 1);
            var worn = Fight(game, [.. wardrobe.Select(shelf => Of(shelf, i))], PlainWeapon, Units.FirstParty, more: more);
            // What is plain itself would be compared with itself.
            var bare = tried.Intersect(plain).Any() ? Fight(game, [dresses[1], 0, accessories[1], 0], PlainWeapon, Units.FirstParty) : without;
            foreach (var promise in Compare(tried, worn, bare))
                yield return promise;
        }
    }

    /// <summary>Weapons that companions carry in place of their first ones: in battle they are as strong as the training room says.</summary>
    static IEnumerable<Promise> Carried(RoadGame game, string[] names)
    {
        foreach (var weapon in Weapons.All.Where(weapon => IsWanted([weapon.Id], names)))
        {
            var (taken, who) = (User.GetJobFromWeaponID(weapon.Id), Rules.GetBaseJobID(User.GetJobFromWeaponID(weapon.Id)));
            var words = ThingFacts.Of(weapon.Id, User.GetItemInfo(weapon.Id)).First();
            var (seen, shown, ofWeapon) = Carry(who, weapon.Id, Rules.IsEvolvedJob(taken) ? taken : who);
            var (before, _, _) = Carry(who, 0, who);
            yield return Promise.Played($"{Tables.GetItemNameFromID(who)} with {weapon.Name.En}, level {User.GetItemLevel(weapon.Id)}", words,
                $"attack {before} > {seen}; the room shows {shown} with {ofWeapon} of the weapon",
                MathF.Round(seen) == shown && words.EndsWith($"+{ofWeapon}", StringComparison.Ordinal));
        }

        // Without a weapon he takes his first one again.
        (float Seen, int Shown, int OfWeapon) Carry(int who, int weapon, int asJob)
        {
            // A feat of the last battle may still be paid.
            game.Refresh();
            game.Ask(told => QorNetWorkAPI.Instance.LevelUPNPC(0, User.Gold, [], [], [who], [weapon], 0, told));
            game.Refresh();
            var parts = User.PartsOfMember(asJob, User.GetItemLevel(asJob), 0, out var attack, out _);
            var ofWeapon = parts.Find(part => part.Name == Tables.GetText(WeaponText)).Atk;
            var seen = Fight(game, plain, PlainWeapon, [asJob, .. Units.FirstParty.Where(other => other != who).Take(PartySize - 1)]).Item2;
            return (seen.Party[$"npc_{asJob}"].Attack, attack, ofWeapon);
        }
    }

    /// <summary>What a helper's card tells about his things is there for the party that he helps.</summary>
    static IEnumerable<Promise> Helpers(RoadGame game, string[] names)
    {
        game.Ask(RoadGame.Server.WorldMap);
        var without = Fight(game, plain, PlainWeapon, Units.FirstParty);
        foreach (var helper in Run.HelperList!.Tables().Where(helper => helper.Int("princess_id") > 0).ToArray())
        {
            var (dress, accessory, pet) = (helper.Int("princess_id"), helper.Int("acce_id"), helper.Int("chara_sup"));
            if (!IsWanted([dress, accessory, pet], names))
                continue;
            var level = helper.Int("princess_level");
            var worn = Fight(game, plain, PlainWeapon, Units.FirstParty, helper: helper.Int("friend_cd"), card:
            [
                (dress, QorFriendBase.Bonus("mst_princess_datas", dress, "param_text", "itemdatas", "power_lv" + level)),
                (dress, QorFriendBase.Bonus("mst_expower_itemdatas", dress, "param2_text", "mst_expower_itemdatas", "power2_lv" + level)),
                (accessory, QorFriendBase.Bonus("mst_accessory_datas", accessory, "param_text", "mst_accessory_datas", "pow_param_lv" + level)),
                (pet, QorFriendBase.PetSkillOf(pet, helper.Int("chara_sup_lv"))),
            ]);
            // A token like the helper's hangs on the player in both battles.
            foreach (var promise in Compare([dress, accessory, pet], worn, without).Where(promise => promise.Seen != Outfit.InBoth))
                yield return promise with { Who = $"A helper's {promise.Who}" };
        }
    }

    static int[] Shelf(Predicate<DressDef> holds) => [.. Array.FindAll(Dresses.All, holds).Select(dress => dress.Id)];

    static int Of(int[] shelf, int place) => shelf[place % shelf.Length];

    /// <summary>A weapon for each party skill, with the companions whom its words mean.</summary>
    static IEnumerable<Promise> Leaders(RoadGame game, string[] names)
    {
        foreach (var (weapon, _, _, _, crew) in PartySkills.All.DistinctBy(skill => skill.Name).Where(skill => IsWanted([skill.Item], names)
            && Rules.WeaponCategoryCheck(User.GetItemCategory(skill.Item))))
        {
            int[] meant = [.. Units.All.Where(unit => unit.Job <= MostUsual && unit.FormOf == null && crew.Has(unit)
                // What somebody does for the party by his presence alone would count as well.
                && Tables.GetDeckEffectData(0, unit.Job, "", false, false).Count == 0).Select(unit => unit.Job).Take(PartySize)];
            int[] party = [.. meant.Concat(Units.FirstParty.Except(meant)).Take(PartySize)];
            var without = Fight(game, plain, PlainWeapon, party);
            // Its own strength is compared elsewhere: in the trade of whoever has outgrown himself the player is stronger with any weapon.
            foreach (var promise in Compare([weapon], Fight(game, plain, weapon, party), without).Where(promise => promise.Words.Contains(PerHead)))
                yield return promise;
        }
    }

    static bool IsWanted(int[] things, string[] names) =>
        names.Length == 0 || Array.Exists(things, thing => names.Contains(Tables.GetItemNameFromID(thing)));

    static IEnumerable<Promise> Compare(int[] tried, (Outfit Outfit, DressedBattle Seen) worn, (Outfit Outfit, DressedBattle Seen) without)
    {
        foreach (var claim in worn.Outfit.Claims.Where(claim => tried.Contains(claim.Thing)))
        {
            var who = $"{Tables.GetItemNameFromID(claim.Thing)}, level {User.GetItemLevel(claim.Thing)}";
            if (!worn.Seen.IsWon)
            {
                yield return new(who, claim.Words, "the battle was lost", PromiseEnd.NotPlayed);
                continue;
            }
            var (told, isKept) = worn.Outfit.Check(claim, worn.Seen, without.Outfit, without.Seen);
            yield return Promise.Played(who, claim.Words, told, isKept);
        }
    }

    /// <param name="more">Second goods.</param>
    /// <param name="card">What the helper's card tells of each of his things.</param>
    static (Outfit, DressedBattle) Fight(RoadGame game, int[] worn, int weapon, int[] party, int more = 0,
        int helper = 0, params (int Thing, string Words)[] card)
    {
        var deck = User.GetDeckInfo(0);
        party.CopyTo(deck.NpcIDs, 0);
        deck.WeaponID = weapon;
        (deck.DressID, deck.PrincessAccesID[0], deck.PrincessAccesID[1], deck.AccesID, deck.SupporterID) =
            (worn[0], worn[Goods], more, worn[2], worn[3]);
        if (game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told)) is not ErrorCode.s_OK and var refused)
            throw new InvalidOperationException($"The outfit is refused: {refused}");
        game.Refresh();
        var outfit = new Outfit([.. worn, weapon], party, card);
        return (outfit, DressedBattle.Play(game, helper, outfit.HasMetAll));
    }
}
