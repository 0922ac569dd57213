/*
 * Adds up both figures from rows of the world's tables. Each overload of Of starts from the sum
 * over the levels and adds the power of the equipment and the pet's share; only the one for a real
 * player also walks through all owned things for their bonuses. No result is kept, so a changed
 * deck or thing counts from the next call on.
 */
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>Attack and hit points, by the client's own formulas: screens show both figures side by side.</summary>
internal sealed class Status(World world)
{
    public (int Attack, int Hp) Of(Player player)
    {
        var deck = player.Deck;
        var (attack, hp) = OfLevel(player.Level, deck.Weapon);
        attack += PowerOf(deck.Weapon) + PetPart(deck.Pet, player.Things.TryGetValue(deck.Pet, out var pet) ? pet.Level : 0, "add_atk");
        // A pet in the deck that the player doesn't own counts at level 0, and so adds nothing.
        hp += PowerOf(deck.Accessory) + PetPart(deck.Pet, pet?.Level ?? 0, "add_hp");

        foreach (var (item, thing) in player.Things)
        {
            var category = world.CategoryOf(item);
            // An owned evolved pet counts by its own rank as soon as any pet is in the deck; it
            // needn't be that one.
            if (category == Kinds.EvolvedPet && deck.Pet != 0)
            {
                var bonus = world["mst_supporter_master_bonus"][26000 + world.RankOf(item)];
                attack += bonus.Int("atk_bonus");
                hp += bonus.Int("hp_bonus");
            }
            // Mastery counts like one more level: a mastered thing at level 3 brings its bonus
            // four times, an unmastered one at level 0 never.
            var times = thing.Level + (thing.Mastered ? 1 : 0);
            if (category == Kinds.Member || times == 0 || Kinds.IsPet(category))
                continue;
            var isWorn = Kinds.IsDress(category) || Kinds.IsPrincessAccessory(category);
            if (isWorn || world.IsWeapon(item))
                attack += times * Bonus(item, category, "atk_bonus");
            if (isWorn || category == Kinds.Accessory)
                hp += times * Bonus(item, category, "hp_bonus");
        }
        return (attack, hp);

        int PowerOf(int item) => item == 0 ? 0 : world.PowerOf(item, player.Things.TryGetValue(item, out var thing) ? thing.Level : 0);
    }

    /// <summary>Status of a made-up player, who owns only the worn equipment.</summary>
    public (int Attack, int Hp) Of(Row person)
    {
        var (attack, hp) = OfLevel(person.Int("level"), person.Int("weapon_id"));
        var (pet, petLevel) = (person.Int("chara_sup"), person.Int("chara_sup_lv"));
        return (attack + world.PowerOf(person.Int("weapon_id"), person.Int("weapon_level")) + PetPart(pet, petLevel, "add_atk"),
            hp + world.PowerOf(person.Int("acce_id"), person.Int("acce_level")) + PetPart(pet, petLevel, "add_hp"));
    }

    /// <summary>A pet's share.</summary>
    public (int Attack, int Hp) OfPet(int pet, int level) => (PetPart(pet, level, "add_atk"), PetPart(pet, level, "add_hp"));

    /// <summary>What levels alone bring.</summary>
    public int AttackAt(int level) => OfLevel(level, 0).Attack;

    public int JobOf(int weapon)
    {
        var category = world.CategoryOf(weapon);
        return Kinds.JobOfEvolvingWeapon(category) is > 0 and var evolved ? evolved : Math.Max(category, 1);
    }

    (int Attack, int Hp) OfLevel(int level, int weapon)
    {
        var (attackColumn, hpColumn) = Kinds.GrowsPlayer(world.CategoryOf(weapon)) ? ("t_add_atk", "t_add_hp") : ("add_atk_0", "add_hp_0");
        var (attack, hp) = (0, 0);
        // Rows start at 0: level 3 adds rows 0 to 2, and level 0 adds none.
        for (var row = 0; row < level; row++)
        {
            attack += world.Levels[row].Int(attackColumn);
            hp += world.Levels[row].Int(hpColumn);
        }
        return (attack, hp);
    }

    /// <summary>
    /// Each row holds what one level adds, under the pet's number times 100 plus the level: pet 12
    /// at level 3 sums rows 1201 to 1203. Level 101 would already read a row of pet 13.
    /// </summary>
    int PetPart(int pet, int level, string column) =>
        pet == 0 ? 0 : Enumerable.Range(1, level).Sum(reached => world["supporter_data"][pet * 100 + reached].Int(column));

    int Bonus(int item, int category, string column)
    {
        var bonuses = world["item_master_bonus"];
        if (category == Kinds.Dress && bonuses.Has(item) && bonuses[item] is var own && own.Int("type") == 0 && own.Int("rank") == 0)
            return own.Int(column);
        // The first match wins, so heroes and tales must stand before the arm for categories above
        // 199, which could take them. A category that reaches the last arm reads row 103 at rank
        // 3.
        var first = category switch
        {
            Kinds.Accessory => 200,
            _ when Kinds.IsDress(category) => 300,
            _ when Kinds.IsPrincessAccessory(category) => category * 100,
            _ when Kinds.IsHero(category) => 90000,
            _ when Kinds.IsTale(category) => 95000,
            > 199 => 60100,
            _ => 100,
        };
        return bonuses[first + world.RankOf(item)].Int(column);
    }
}
