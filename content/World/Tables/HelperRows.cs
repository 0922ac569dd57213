/*
 * For each stage that offers a helper, links the stage to the helper's job and writes one row per
 * entry of levels, with equipment and strength to match. Strength is summed up from levelups and
 * itemdatas, so both tables must be filled before Write is called.
 */
namespace Vantoria.Content.World.Tables;

/// <summary>Helpers who are offered on a single stage: a row for each level of players.</summary>
internal static class HelperRows
{
    /// <summary>The last one is for all higher levels.</summary>
    static readonly int[] levels = [10, 20, 30, 40, 55, 75, 100];

    public static void Write(TableSet tables)
    {
        foreach (var stage in Stages.All.Where(stage => stage.Offers != null))
        {
            var source = $"Stages.cs, {stage.Name.En}";
            var helper = Units.Named(stage.Offers!);
            tables["stage_helpers"].Add(stage.Id, source)["job_id"] = helper.Job;
            foreach (var (i, level) in levels.Index())
                Write(helper, level, Math.Min(level / 20, 4), tables, tables["mst_helper_sp"].Add(helper.Job * 10 + i, source));
        }
    }

    /// <summary>
    /// The grade, from 0 to 4, picks the equipment and its level: level 10 gives 0, 55 gives 2, and
    /// 100 is held at 4.
    /// </summary>
    static void Write(UnitDef helper, int level, int grade, TableSet tables, Row row)
    {
        row["job_id"] = helper.Job;
        helper.Name.Fill(row, "name_");
        (row["level"], row["skill_level"]) = (level, 1 + grade);
        (row["weapon_id"], row["weapon_level"]) = (helper.PlayersWeaponId, grade);
        (row["acce_id"], row["acce_level"]) = (970001 + grade, grade);
        (row["princess_id"], row["princess_level"]) = (980001 + grade, grade);
        (row["chara_p_acc1"], row["chara_p_acc1_lv"]) = (2010001, grade);
        (row["chara_p_acc2"], row["chara_p_acc2_lv"]) = (2040001, grade);
        (row["chara_sup"], row["chara_sup_lv"]) = (2500001 + grade, 1 + level / 3);
        // Only the weapon counts towards atk and only the acce item towards hp; the other
        // equipment is not in these sums.
        row["atk"] = Learned("t_add_atk") + PowerOf(helper.PlayersWeaponId);
        row["hp"] = Learned("t_add_hp") + PowerOf(970001 + grade);

        // Adds up rows 0 to level - 1, so level 10 takes the ten rows 0 to 9.
        int Learned(string column) => Enumerable.Range(0, level).Sum(reached => tables["levelups"].Find(reached)![column].Int);

        int PowerOf(int item) => tables["itemdatas"].Find(item)!["power_lv" + grade].Int;
    }
}
