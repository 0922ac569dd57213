/*
 * Sends random changes to decks, levels, weapons and skills to a real server and keeps the
 * expected state in fields of its own. In each round one of five methods makes a request, and
 * returns its end; through canBe the test knows whether it had to succeed. The methods change the
 * expected state on success alone. After each hundred changes the client's values are written down
 * first, then ReadServer loads the server's, and both have to match Expected as text.
 */
using Vantoria.Game.Screens.Equipment.Skill;

namespace Vantoria.Game.Tests.Net;

/// <summary>
/// Dresses, forms decks and trains at random through the game's own requests. A third of them is invalid, or gets lost on the way. The client, the
/// server and the test agree on the decks, the levels and the coins.
/// </summary>
public sealed class PartyLedgerTests : IDisposable
{
    /// <summary>
    /// Stranger is in none of the lists below; Dress uses it as a thing that has to be refused.
    /// </summary>
    const int Changes = 3000, Stranger = 123, Decks = 3, Coins = 50_000_000;

    /// <summary>
    /// The 0 among goods and pets stands for an empty place.
    /// </summary>
    static readonly int[] weapons = [10001, 20001, 240001], accessories = [970001, 970010], dresses = [980001, 980005, 980012],
        goods = [0, 2010001, 2020002, 2050002],
        pets = [0, 2500001, 2500010], members = [1, 2, 3, 4, 5, 6, 7, 8];

    readonly NetRun run = new() { World = FullWorld.Folder };
    /// <summary>
    /// Ten numbers a deck, in the order of Describe: four companions, weapon, accessory, dress, two
    /// goods and the pet. Deck reads the same places back.
    /// </summary>
    readonly int[][] decks = new int[Decks][];
    /// <summary>
    /// Sorted by member, so that their values come in the order of members, in which Books asks the
    /// client.
    /// </summary>
    readonly SortedDictionary<int, int> levels = [], skills = [], carried = [];
    RandState chance = new(23);
    long gold = Coins;

    public PartyLedgerTests()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        run.EnterRich();
        run.Stored("test-3", player =>
        {
            player.Wallet.Coins = Coins;
            player.SkillLevels.Clear();
            foreach (var member in members)
                player.Things[member].Level = 1;
        });
        run.Run.Make<QorPatchManager>();
        run.State.SetCharacterIDList();
        ReadServer();
        for (var i = 0; i < Decks; i++)
            decks[i] = Describe(run.User.GetDeckInfo(i));
        foreach (var member in members)
            (levels[member], skills[member], carried[member]) = (1, 1, 0);
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Decks_levels_and_coins_agree_whatever_is_changed_refused_and_lost()
    {
        for (var change = 1; change <= Changes; change++)
        {
            if (chance.Range(0, 6) == 0)
                run.Cut(arrives: chance.Range(0, 2) == 0);
            // Four in five requests are meant to be valid. The flag goes by ref because Train and
            // Learn may still find that a limit forbids the change.
            var canBe = chance.Range(0, 5) != 0;
            var end = chance.Range(0, 5) switch
            {
                0 => Dress(ref canBe),
                1 => Form(ref canBe),
                2 => Train(ref canBe),
                3 => Arm(ref canBe),
                _ => Learn(ref canBe),
            };
            Assert.Equal((change, canBe), (change, end == ErrorCode.s_OK));
            if (change % 100 != 0)
                continue;
            var client = Books();
            ReadServer();
            Assert.Equal((change, Expected()), (change, client));
            Assert.Equal((change, Expected()), (change, Books()));
        }
    }

    static int[] Describe(QorDeckInfo deck) =>
        [.. deck.NpcIDs, deck.WeaponID, deck.AccesID, deck.DressID, .. deck.PrincessAccesID, deck.SupporterID];

    static QorDeckInfo Deck(int number, int[] things) => new()
    {
        DeckID = number + 1, NpcIDs = things[..4], WeaponID = things[4], AccesID = things[5], DressID = things[6],
        PrincessAccesID = things[7..9], SupporterID = things[9],
    };

    int Pick(int[] from) => from[chance.Range(0, from.Length)];

    /// <summary>Sends only changes, as the dressing loft does.</summary>
    ErrorCode Dress(ref bool canBe)
    {
        var deck = chance.Range(0, Decks);
        run.State.SelectDeck = deck + 1;
        var things = (int[])decks[deck].Clone();
        (things[4], things[5], things[6]) = (Pick(weapons), Pick(accessories), Pick(dresses));
        (things[7], things[8], things[9]) = (Pick(goods), 0, Pick(pets));
        // Spoils one of the places 4 to 9, leaving the companions alone.
        if (!canBe)
            things[chance.Range(4, 10)] = Stranger;
        var end = run.Ask(told => run.Network.ChangeUserEquip(Sent(4), Sent(5), Sent(6), Sent(7), Sent(8), Sent(9), told));
        if (end != ErrorCode.s_OK)
            return end;
        decks[deck] = things;
        run.User.SetDeckInfo(Deck(deck, things), deck);
        return end;

        // An unchanged place is sent as -1, while 0 is a real change that empties it.
        int Sent(int place) => things[place] == decks[deck][place] ? -1 : things[place];
    }

    /// <summary>Sends all decks at once, as the bunk room does.</summary>
    ErrorCode Form(ref bool canBe)
    {
        var deck = chance.Range(0, Decks);
        var things = (int[])decks[deck].Clone();
        var first = chance.Range(0, members.Length);
        // Four neighbours in a ring, hence no one twice: starting at 6 gives 7, 8, 1 and 2.
        for (var i = 0; i < 4; i++)
            things[i] = members[(first + i) % members.Length];
        // The same companion in two places makes the deck invalid.
        if (!canBe)
            things[1] = things[0];
        run.State.SelectDeck = deck + 1;
        var sent = run.Rules.CreatePostFormString([.. decks.Select((old, i) => Deck(i, i == deck ? things : old))]);
        var end = run.Ask(told => run.Network.ChangeNPCFormation(sent, told));
        if (end == ErrorCode.s_OK)
            decks[deck] = things;
        return end;
    }

    ErrorCode Train(ref bool canBe)
    {
        var (member, gained) = (Pick(members), chance.Range(1, 4));
        // Adds the price of each level that is left behind: two levels from 4 cost the rows 4 and
        // 5.
        long price = Enumerable.Range(levels[member], gained).Sum(level => run.Tables.GetIntFromLabel("levelups", level, "npc_gold"));
        // One coin too few has to be refused. This is settled before the level limit below, so a
        // request beyond the limit names the right price and fails for its level alone.
        var paid = canBe ? price : price - 1;
        // No companion may be far above the player.
        canBe &= levels[member] + gained <= run.User.GetLevel() + 5;
        var end = run.Ask(told => run.Network.LevelUPNPC(paid, gold - paid, [member], [gained], [], [], 0, told));
        if (end == ErrorCode.s_OK)
            (levels[member], gold) = (levels[member] + gained, gold - price);
        return end;
    }

    /// <summary>A companion takes a weapon, which has to be one of his trade.</summary>
    ErrorCode Arm(ref bool canBe)
    {
        var member = Pick(members);
        var trade = run.Tables.GetIntFromLabel("mst_npc_equip_allow_item_categories", member, "item_category_id");
        // A weapon's number is its trade times 10000 plus 1, so trade 2 gives 20001. An invalid
        // request takes the first trade that isn't the companion's own.
        var weapon = (canBe ? trade : members.First(other => other != trade)) * 10_000 + 1;
        var end = run.Ask(told => run.Network.LevelUPNPC(0, gold, [], [], [member], [weapon], 0, told));
        if (end == ErrorCode.s_OK)
            carried[member] = weapon;
        return end;
    }

    ErrorCode Learn(ref bool canBe)
    {
        var job = Pick(members);
        var (level, price) = (skills[job], SkillTheatre.PriceOf(job, skills[job]));
        // Here the wrong price is one coin too many. At level 5 the price is right, but there is
        // nothing left to learn.
        var paid = canBe ? price : price + 1;
        canBe &= level < 5;
        var end = run.Ask(told => run.Network.LearnSkill(paid, gold - paid, job, level + 1, 0, told));
        if (end == ErrorCode.s_OK)
            (skills[job], gold) = (level + 1, gold - price);
        return end;
    }

    void ReadServer()
    {
        // The client's stock, decks and weapons are emptied first, so what Books reads afterwards
        // comes from the server's replies.
        run.User.InventoryInfoDict.Clear();
        run.User.CreateDeckInfo();
        run.User.CreateNPCWeaponInfo();
        Assert.Equal(ErrorCode.s_OK, run.Ask(run.Network.GetStartGameData));
        Assert.Equal(ErrorCode.s_OK, run.Ask(run.Network.GetUserDeck));
    }

    string Expected() => Tell(gold, decks, levels.Values, skills.Values, carried.Values);

    /// <summary>
    /// GetSkillLevel counts jobs from 0, while the test's jobs start at 1.
    /// </summary>
    string Books() => Tell(run.User.Gold, Enumerable.Range(0, Decks).Select(i => Describe(run.User.GetDeckInfo(i))),
        members.Select(member => run.User.GetItemLevel(member)), members.Select(job => run.User.GetSkillLevel(job - 1)),
        members.Select(member => run.User.GetNPCWeaponInfo(member)!.Weapon));

    static string Tell(long gold, IEnumerable<int[]> decks, IEnumerable<int> levels, IEnumerable<int> skills, IEnumerable<int> weapons) =>
        $"{gold} coins, levels {string.Join(' ', levels)}, skills {string.Join(' ', skills)}, weapons {string.Join(' ',
            weapons)}, decks {string.Join(" | ", decks.Select(deck => string.Join(' ', deck)))}";
}
