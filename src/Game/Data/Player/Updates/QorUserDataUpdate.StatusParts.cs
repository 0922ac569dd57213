/*
 * Breaks down the attack and hit points of the player, a pet or a companion into named parts and
 * returns the totals beside them. The totals come from the regular status calculation or the pet
 * rules, while the parts are worked out separately, so a change to a formula there has to be
 * repeated here. PartsOfMember alone compares the two and lists what is left over as a part of its
 * own. Names are looked up by text id through Part and Counted.
 */
namespace Vantoria.Game.Data.Player.Updates;

/// <summary>One source of a member's attack and hit points.</summary>
internal readonly record struct StatusPart(string Name, int Atk, int Hp);

// Where attack and hit points come from, one reason after the other.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// These are ids for Tables.GetText. BaseText is also the start of a range: trade or job 3 is
    /// named by text 2100003.
    /// </summary>
    const int BaseText = 2100000, WeaponText = 2110000, AccessoriesText = 2110001, DressesText = 2110002,
        CopiesText = 2110003, MasteredText = 2110004,
        GoodsText = 2110005, PetText = 2110250, EvolvedPetsText = 2120000, RestText = 2095630;

    /// <summary>Lists the sources of the player's status in a deck.</summary>
    internal List<StatusPart> PartsOfPlayer(QorDeckInfo deck, out int atk, out int hp)
    {
        // A temporary record carries the deck's items, so calculating the totals leaves Character
        // unchanged.
        var info = new QorCharacterInfo
        {
            charaLevel = Character.charaLevel,
            weaponItemId = deck.WeaponID,
            acceItemId = deck.AccesID,
            supporterItemId = deck.SupporterID,
        };
        SetPlayerDeckCharacterStatus(info);
        (atk, hp) = (info.charaAtk, info.charaHp);
        var level = LevelStatus(Rules.CheckTransmigrationItem(deck.WeaponID) ? LevelSums.Transmigrated : 0, info.charaLevel);
        // One part covers both items, with the weapon as its attack and the accessory as its hit
        // points.
        List<StatusPart> parts = [Part(BaseText, level.Atk, level.Hp), Part(WeaponText, GetItemPower(deck.WeaponID), GetItemPower(deck.AccesID))];
        if (deck.SupporterID is > 0 and var pet)
            parts.Add(Part(PetText, PetGives(pet, true), PetGives(pet, false)));
        // Weapons of all trades first, then equipment that every trade can wear.
        var categories = GetAllMasterItemList().Keys;
        foreach (var trade in categories.Where(Rules.WeaponCategoryCheck))
            parts.Add(Part(BaseText + trade, MasterBonus(trade).Atk, 0));
        // Categories that are not in the master list get no part. Those that are stay in the list
        // even with a bonus of 0, unlike in PartsOfMember.
        if (categories.Contains((int)ItemCategory.ACCSE))
            parts.Add(Part(AccessoriesText, 0, MasterBonus((int)ItemCategory.ACCSE).Hp));
        foreach (var (category, text) in ((ItemCategory, int)[])[(ItemCategory.PRINCESS, DressesText), (ItemCategory.PRINCESS_ACCSE_HAND, GoodsText)])
            if (categories.Contains((int)category))
                parts.Add(Part(text, MasterBonus((int)category).Atk, MasterBonus((int)category).Hp));
        return parts;

        int PetGives(int id, bool isAtk) => Rules.GetSupporterPlusParam(id, GetItemLevel(id), isAtk, true);
    }

    /// <summary>Lists the parts of a pet's bonus on the player's status.</summary>
    internal List<StatusPart> PartsOfPet(int pet, out int atk, out int hp)
    {
        var level = GetItemLevel(pet);
        (atk, hp) = (Rules.GetSupporterPlusParam(pet, level, true, true), Rules.GetSupporterPlusParam(pet, level, false, true));
        // The number shown for an evolution rank is its key plus one, so key 0 reads as 1.
        return
        [
            Part(BaseText, Rules.GetSupporterLvParam(pet, level, true), Rules.GetSupporterLvParam(pet, level, false)),
            .. GetEvolutionSupporterBonusList().Select(rank => Counted(EvolvedPetsText, rank.Key + 1, rank.Value.Atk, rank.Value.Hp)),
        ];
    }

    /// <summary>Lists the parts of a companion's status, without those of 0.</summary>
    /// <param name="weapon">Weapon to calculate with; 0 for the present one.</param>
    internal List<StatusPart> PartsOfMember(int job, int level, int weapon, out int atk, out int hp)
    {
        var own = UsualWeapon(job, level);
        GetCharacterBaseStatus(job, level, out atk, out _, out hp, Rules.IsEvolvedJob(job));
        // Any weapon other than the usual one is taken at level 0 and as not mastered, so it
        // brings no mastery share.
        var carried = weapon == 0 || weapon == own.Id ? own : new(weapon, 0, false);
        // Evolution needs both a fitting weapon and a fitting job. The trade bonus is looked up
        // under the first job, and the evolved job's bonus is added only in that case.
        var (evolved, firstJob) = (Rules.CheckTransmigrationItem(carried.Id) && Rules.CheckTransJobCategory(job),
            Rules.ChangeTransJobIDtoNormalJobID(job));
        GetCharacterBaseStatus(job, level, out var baseAtk, out _, out var baseHp, true, evolved);

        var power = GetItemPower(carried.Id, carried.Level);
        // The mastery share is a fraction of the weapon's power: 101 at a rate of 0.1 gives
        // RoundUp(10.1).
        var mastered = carried.Mastered ? RoundUp(power * GetNpcMaxWeaponBonusRate(GetItemRank(carried.Id))) : 0;
        var (trade, evolvedTrade) = (TradeBonus(firstJob), evolved ? TradeBonus(job) : 0);
        var charms = MasterBonus((int)ItemCategory.ACCSE).Hp;
        var copies = DoubleUps(job, false);
        var rate = GetNpcDoubleUpBonusRate(copies);
        // Copies multiply the sum of the other parts and not just the base. At a rate of 0.1, a
        // base of 200, a weapon of 100 and a trade bonus of 50 give 35 attack.
        List<StatusPart> parts =
        [
            Counted(CopiesText, copies, RoundUp(rate * (baseAtk + power + trade + evolvedTrade + mastered)), RoundUp(rate * (baseHp + charms))),
            Part(BaseText, baseAtk, baseHp), Part(WeaponText, power, 0), Part(BaseText + firstJob, trade, 0), Part(BaseText + job, evolvedTrade, 0),
            Part(AccessoriesText, 0, charms), Part(MasteredText, mastered, 0),
        ];
        // Must follow all other parts, since it is the total minus their sum: 400 against 385
        // leaves 15.
        parts.Add(Part(RestText, atk - parts.Sum(part => part.Atk), hp - parts.Sum(part => part.Hp)));
        // A part goes only if neither value is above 0. A negative remainder is dropped as well,
        // and then the listed parts add up to more than the total.
        parts.RemoveAll(part => part.Atk <= 0 && part.Hp <= 0);
        return parts;
    }

    static StatusPart Part(int text, int atk, int hp) => new(Tables.GetText(text), atk, hp);

    static StatusPart Counted(int text, int count, int atk, int hp) => new(Tables.GetText(text).Replace("%d", count.ToString()), atk, hp);
}
