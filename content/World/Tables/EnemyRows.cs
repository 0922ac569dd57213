namespace Vantoria.Content.World.Tables;

/// <summary>What follows from an enemy's line: its status at every stage rank, and what it drops.</summary>
internal static class EnemyRows
{
    public const int Ranks = 15;
    public const int NameTexts = 1620000000;

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var enemy in Enemies.All.Concat(Allies.All))
        {
            var source = $"{(Enemies.All.Contains(enemy) ? "Enemies" : "Allies")}.cs, {enemy.Name.En}";
            texts.Add(NameTexts + enemy.Id, enemy.Name, source);
            WriteStatus(enemy, tables["enemys"].Add(enemy.Id, source));
            WriteDrops(enemy, tables["enemydrops"].Add(enemy.Id, source));
            if (enemy.HpTimes > 1)
                tables["longtype_hp_enemys"].Add(enemy.Id, source).Fill("hp_magnification_rank{0}", 1, Enumerable.Repeat(enemy.HpTimes, Ranks));
        }
    }

    static void WriteStatus(EnemyDef enemy, Row row)
    {
        row["enemy_name"] = enemy.Model;
        row["scale"] = enemy.Scale;
        row["reflect_rate"] = enemy.Boss ? 800 : 300;
        row["rare"] = enemy.Boss ? (int)QorBattleHpGUI.RareType.Boss : 0;
        row["attribute_type"] = (int)enemy.Attribute;
        row["poison_resist"] = enemy.Boss ? 3 : 1;
        row["stun_resist"] = enemy.Boss ? 3 : 0;

        for (var rank = 1; rank <= Ranks; rank++)
        {
            var rise = MathF.Pow(enemy.PerRank, rank - 1);
            row[$"lv_rank{rank}"] = enemy.Level1 + 4 * (rank - 1);
            row[$"hp_rank{rank}"] = Whole(enemy.Hp1 * rise);
            row[$"atk_rank{rank}"] = Whole(enemy.Atk1 * rise);
            // Defence is taken off each hit whole, so it has to rise more slowly than attack or weak units could do nothing.
            row[$"def_rank{rank}"] = Whole(enemy.Def1 * MathF.Sqrt(rise));
            for (var part = 1; part <= (enemy.Parts?.Length ?? 0); part++)
                row[$"parts_hp_0{part}_rank{rank}"] = Whole(enemy.Parts![part - 1] * rise);
        }
    }

    static void WriteDrops(EnemyDef enemy, Row row)
    {
        row["hp_drop_count"] = enemy.Boss ? 3 : 1;
        row["dead_drop_count"] = enemy.Boss ? 5 : 2;

        foreach (var (death, empty, balls, coins) in ((string, int, int, int)[])[("", 40, 12, 20), ("_death", enemy.Boss ? 0 : 25, 14, 20)])
        {
            row["empty" + death] = empty;
            row["weapon_exp" + death] = balls;
            row["acce_exp" + death] = balls;
            row["hime_exp" + death] = balls;
            row["coin" + death] = coins;
            for (var rank = 1; rank <= Ranks; rank++)
            {
                var (wood, silver, gold) = (8 + rank / 2, 2 + rank, (enemy.Boss ? 3 : 0) + rank / 3);
                row[$"wood_box{death}_rank{rank}"] = wood;
                row[$"silver_box{death}_rank{rank}"] = silver;
                row[$"gold_box{death}_rank{rank}"] = gold;
                row[$"prob_total_val{death}_rank{rank}"] = empty + 3 * balls + coins + wood + silver + gold;
            }
        }
    }

    static int Whole(float value) => (int)MathF.Round(value);
}
