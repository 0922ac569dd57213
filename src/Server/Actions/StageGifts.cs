using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Actions;

/// <summary>Special bonuses of single stages: more coins or drops for some hours, and old boxes for certain parties.</summary>
internal sealed class StageGifts(Realm realm)
{
    /// <summary>Kinds of entries that a box asks for: a trade, or a member of the party. All others are things.</summary>
    static readonly string[] people = ["100", "106"];

    /// <summary>Condition type that requires all entries; for others one is enough.</summary>
    const int All = 1;

    const int RanksOfBand = 5, Bands = 3;

    World World => realm.World;

    /// <summary>How many times as much there is now. The game marks the stage by the same table and clock.</summary>
    public (int Coins, int Drops) Rush(int stage)
    {
        var row = World["mst_buff_time"][stage];
        int[] phases = [row.Int("buff_a_on"), row.Int("buff_a_off"), row.Int("buff_b_on"), row.Int("buff_b_off")];
        if (phases.Sum() is not (> 0 and var cycle))
            return (1, 1);
        var passed = (realm.Now - DateTime.UnixEpoch).TotalSeconds - row.Int("epoc_start_time");
        passed %= cycle;
        var end = 0;
        return Array.FindIndex(phases, phase => passed <= (end += phase)) switch
        {
            0 => (Math.Max(row.Int("buff_a_val"), 1), 1),
            2 => (1, 2),
            _ => (1, 1),
        };
    }

    /// <summary>Old boxes of the enemies in this battle.</summary>
    public List<OldBox> Boxes(Battle battle, Team party)
    {
        var boxes = new List<OldBox>();
        foreach (var row in World["mst_ancient_box_drops"].Rows)
        {
            var (enemy, band) = (row.Int("enemy_id"), row.Int("rank_category"));
            if (row.Int("stage_id") == battle.Stage && (band is < 0 or >= Bands || band == Math.Min((battle.Rank - 1) / RanksOfBand, Bands - 1))
                && IsContent(row, party)
                && !boxes.Exists(box => box.Enemy == enemy) && battle.Waves.Exists(wave => wave.Foes.Exists(foe => foe.Enemy == enemy))
                && realm.Dice.Next(100) < row.Int("drop_rate"))
            {
                boxes.Add(new(enemy, row.Int("drop_item_id")));
            }
        }
        return boxes;
    }

    bool IsContent(Row row, Team party)
    {
        var own = party.Own;
        int[] worn = [own.Weapon.Item, own.Accessory.Item, own.Dress.Item, own.DressAccessory1.Item, own.DressAccessory2.Item, own.Pet.Item,
            // A pet is still a snail when it lives in a castle.
            .. World["mst_supporter_evolution"].Rows.Where(way => way.Int("evol_id") == own.Pet.Item).Select(way => way.Int("s_id"))];
        string[] kinds = row.Text("check_type").Split(',');
        List<bool> wishes = kinds.Intersect(people).Any() ? [party.Has(job => Kinds.NormalJob(job) == row.Int("chara_job_id"))] : [];
        if (kinds.Except(people).Any())
            wishes.AddRange(row.Text("equip_item_id").Split(',').Select(item => int.TryParse(item, out var id) && worn.Contains(id)));
        return row.Int("check_method") == All ? wishes.TrueForAll(met => met) : wishes.Contains(true);
    }
}
