using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>The fighters of a battle and their equipment, from which all bonuses are computed as in the client.</summary>
internal sealed class Team
{
    const int MostCopies = Player.MostCopiesOfMember - 1;

    /// <summary>Skill level of the members that a stage lends.</summary>
    const int SkillOfLent = 5;

    readonly World world;

    /// <param name="own">The player as others see him.</param>
    public Team(World world, Player player, int stage, Profile own, Profile? helper)
    {
        this.world = world;
        Helper = helper;
        var lent = world["mst_fixed_deck_stage_datas"][stage];
        Own = own with { Party = [.. own.Party.Select((member, place) => lent.Int($"chara_{place + 1}_id") is > 0 and var given ? given : member)] };
        Fighters = [.. Own.Party.Where(job => job > 0).Select(job => Known(job, 0)), Known(own.Job, own.Weapon.Item)];
        if (helper != null)
            Fighters.Add(new(helper.Job, 0, helper.SkillLevel, helper.Weapon.Item));

        Fighter Known(int job, int weapon)
        {
            var thing = player.Things.GetValueOrDefault(job);
            return new(job, thing != null ? Math.Clamp(thing.Count - 1, 0, MostCopies) : lent.Exists ? 0 : 1,
                lent.Exists ? SkillOfLent : thing != null ? world.Levels[thing.Level].Int("npc_skilllv") : 1, weapon);
        }
    }

    /// <summary>The player's profile, with the members that the stage lends.</summary>
    public Profile Own { get; }

    public Profile? Helper { get; }

    public List<Fighter> Fighters { get; }

    public bool Has(Predicate<int> job) => Fighters.Exists(fighter => job(fighter.Job));

    /// <summary>
    /// By how much everything worn, and the pets, raise an effect. It has another number among the second ones, which stay with the helper's own
    /// battles.
    /// </summary>
    public int Effect(int main, int second)
    {
        var sum = OfClothes(Own.Dress) + OfStrongDress(Own.Dress) + OfClothes(Own.DressAccessory1) + OfAccessory(Own.Accessory) + OfPet(Own.Pet)
            + Second("mst_princess_datas", Own.Dress) + Second("mst_princess_datas", Own.DressAccessory1)
            + Second("mst_accessory_datas", Own.Accessory);
        if (Helper != null)
            sum += OfClothes(Helper.Dress) + OfStrongDress(Helper.Dress) + OfAccessory(Helper.Accessory) + OfPet(Helper.Pet);
        return sum;

        int OfClothes(Worn worn) => world["mst_princess_datas"][worn.Item].Int("pow_type") == main ? world.PowerOf(worn.Item, worn.Level) : 0;

        int OfStrongDress(Worn dress) => Main("mst_expower_itemdatas", dress, "pow2_type", "power2_lv");

        int OfAccessory(Worn accessory) => Main("mst_accessory_datas", accessory, "pow_type", "pow_param_lv");

        int OfPet(Worn pet) => world["mst_supporter_effect_datas"][pet.Item].Int("effect_type") == main
            ? world.PowerOf(pet.Item, world["supporter_data"][pet.Item * 100 + pet.Level].Int("skilllv")) : 0;

        int Main(string table, Worn worn, string type, string power) =>
            world[table][worn.Item] is var row && row.Int(type) == main ? row.Int($"{power}{worn.Level}") : 0;

        int Second(string table, Worn worn) => world[table][worn.Item] is var row && row.Int("sub_pow_type") == second ? row.Int("sub_pow_param") : 0;
    }
}

/// <summary>A member of a team.</summary>
/// <param name="Copies">Beyond the first; a helper has none.</param>
/// <param name="Weapon">Of the player himself and of his helper; members have 0.</param>
internal sealed record Fighter(int Job, int Copies, int SkillLevel, int Weapon)
{
    /// <summary>The job of the player or his helper, not a companion: only these have a weapon here.</summary>
    public bool IsTrade => Weapon > 0;
}
