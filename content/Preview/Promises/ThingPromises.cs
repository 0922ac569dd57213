using Vantoria.Content.Road;
using Vantoria.Content.World;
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

    /// <summary>Members have their jobs as ids, and other things begin here. The leaders' words mean no taller selves.</summary>
    const int FirstThing = 10_000, MostUsual = 499;

    /// <summary>A weapon of the player without a leader skill.</summary>
    const int PlainWeapon = 20001;

    /// <summary>A dress, no goods, an accessory, and no pet.</summary>
    static readonly int[] plain = [980001, 0, 970001, 0];

    /// <summary>One bell only brings what the player has never had.</summary>
    static readonly int missing = Draws.All.Last(bell => bell.Type == QorSlotTypes.GoldSlot).Items[^1].Item;

    /// <summary>Nothing is cheaper on a Monday.</summary>
    static readonly DateTime monday = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc);

    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        foreach (var isGrown in (bool[])[false, true])
        {
            using var game = new RoadGame(outFolder, Seed, isRich: true, monday, arrange: world => Arrange(world, isGrown));
            BeginInEnglish(game);
            var rooms = new RoomThings(game, thing => IsWanted([thing], names));
            foreach (var promise in Worn(game, names).Concat(Leaders(game, names)).Concat(rooms.Play()))
                yield return promise;
        }
    }

    /// <summary>The amounts are found in the words of that language.</summary>
    static void BeginInEnglish(RoadGame game)
    {
        var spoken = ScreenText.Language;
        ScreenText.Language = LanguageType.ENG;
        game.BeginRich();
        ScreenText.Language = spoken;
    }

    /// <summary>The player's jars are empty, and his neighbours come without clothes and pets.</summary>
    static void Arrange(string world, bool isGrown)
    {
        RoadGame.Change(Path.Combine(world, "accounts.csv"), account => account["pool"] = "0");
        RoadGame.Change(Path.Combine(world, "people.csv"), person => person["princess_id"] = person["acce_id"] = person["chara_sup"] = "0");
        RoadGame.Change(Path.Combine(world, "account_items.csv"), thing =>
        {
            var id = int.Parse(thing["item_id"]);
            if (Array.Find(Pets.All, pet => pet.Id == id) is { } pet)
                thing["item_level"] = $"{(isGrown ? pet.TopLevel : 1)}";
            else if (id >= FirstThing && !isGrown)
                thing["item_level"] = "0";
            // Something is left to gain.
            if (Units.FirstParty.Contains(id))
                thing["item_num"] = "3";
            if (Array.Exists(Items.All, item => item.Id == id && !item.IsWorn))
                thing["item_num"] = $"{Plenty}";
            else if (id == missing)
                thing["item_num"] = "0";
        });
    }

    /// <summary>A dress, goods, an accessory and a pet in each battle, so that some of their effects add up.</summary>
    static IEnumerable<Promise> Worn(RoadGame game, string[] names)
    {
        int[][] wardrobe =
        [
            Shelf(dress => dress.IsDress), Shelf(dress => dress.IsGoods), Shelf(dress => !dress.IsDress && !dress.IsGoods),
            [.. Pets.All.Select(pet => pet.Id)],
        ];
        var without = Fight(game, plain, PlainWeapon, Units.FirstParty);
        for (var i = 0; i < wardrobe.Max(shelf => shelf.Length); i++)
        {
            int[] tried = [.. wardrobe.Where(shelf => i < shelf.Length).Select(shelf => shelf[i])];
            if (!IsWanted(tried, names))
                continue;
            // What hangs on her second hook is told to be for show: if it did anything, nothing would add up.
            var more = wardrobe[Goods][(i + 1) % wardrobe[Goods].Length];
            var worn = Fight(game, [.. wardrobe.Select(shelf => shelf[i % shelf.Length])], PlainWeapon, Units.FirstParty, more: more);
            foreach (var promise in Compare(tried, worn, without))
                yield return promise;
        }

        static int[] Shelf(Predicate<DressDef> holds) => [.. Array.FindAll(Dresses.All, holds).Select(dress => dress.Id)];
    }

    /// <summary>Weapons that make their carrier a leader, each with the companions whom their words mean.</summary>
    static IEnumerable<Promise> Leaders(RoadGame game, string[] names)
    {
        foreach (var weapon in Units.All.Select(unit => unit.WeaponId).Distinct()
            .Where(weapon => ThingFacts.Leader(weapon) != "" && IsWanted([weapon], names)))
        {
            var words = Rules.GetLeaderSkillInfoText(weapon, 0);
            int[] meant = [.. Units.All.Where(unit => unit.Job <= MostUsual && (words.Contains(unit.Name.En, StringComparison.Ordinal)
                || words.Contains($" {unit.Attribute} ", StringComparison.OrdinalIgnoreCase))).Select(unit => unit.Job).Take(PartySize)];
            int[] party = [.. meant.Concat(Units.FirstParty.Except(meant)).Take(PartySize)];
            var without = Fight(game, plain, PlainWeapon, party);
            foreach (var promise in Compare([weapon], Fight(game, plain, weapon, party, meant.Length), without))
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

    /// <param name="meant">Number of companions whom the words of the weapon mean.</param>
    /// <param name="more">Second goods.</param>
    static (Outfit, DressedBattle) Fight(RoadGame game, int[] worn, int weapon, int[] party, int meant = PartySize, int more = 0)
    {
        var deck = User.GetDeckInfo(0);
        party.CopyTo(deck.NpcIDs, 0);
        deck.WeaponID = weapon;
        (deck.DressID, deck.PrincessAccesID[0], deck.PrincessAccesID[1], deck.AccesID, deck.SupporterID) =
            (worn[0], worn[Goods], more, worn[2], worn[3]);
        if (game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told)) is not ErrorCode.s_OK and var refused)
            throw new InvalidOperationException($"The outfit is refused: {refused}");
        game.Refresh();
        var outfit = new Outfit([.. worn, weapon], meant);
        return (outfit, DressedBattle.Play(game, outfit.HasMetAll));
    }
}
