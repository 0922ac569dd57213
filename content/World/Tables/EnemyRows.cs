namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of an enemy: its status at every stage rank, and its drops.</summary>
internal static class EnemyRows
{
    public const int Ranks = 15;

    /// <summary>Up to the last of them each rank is harder than the one before, also for a party of its level.</summary>
    const int OrdinaryRanks = 5;

    public const int LevelsPerRank = 4;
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
        row["undead_flag"] = enemy.IsUndead;
        var (change, below, power) = SecondActs.Of(enemy);
        (row["change_type"], row["change_point"], row["change_value"]) = ((int)change, below, power);

        var (health, attack) = Balance.HardnessOf(enemy);
        for (var rank = 1; rank <= Ranks; rank++)
        {
            var rise = RiseOf(enemy, rank);
            row[$"lv_rank{rank}"] = LevelAt(enemy.Level1, rank);
            row[$"hp_rank{rank}"] = HealthOf(enemy, rank);
            row[$"atk_rank{rank}"] = Whole(enemy.Atk1 * rise * attack / GrowthOfSkill(enemy, rank));
            row[$"def_rank{rank}"] = DefenceOf(enemy, rank);
            for (var part = 1; part <= (enemy.Parts?.Length ?? 0); part++)
                row[$"parts_hp_0{part}_rank{rank}"] = Whole(enemy.Parts![part - 1] * rise * health);
        }
    }

    /// <summary>Drops when it is hit and when it is defeated: their number, and the weights of nothing, of each kind of ball, and of coins.</summary>
    static (string When, int Count, int Empty, int Balls, int Coins)[] DropsOf(EnemyDef enemy) =>
        [("", enemy.Boss ? 3 : enemy.KeepsAll ? 0 : 1, 40, 12, 20), ("_death", enemy.Boss || enemy.KeepsAll ? 5 : 2, enemy.Boss ? 0 : 25, 14, 20)];

    /// <summary>Things that it leaves when it is beaten.</summary>
    public static int LeftBy(EnemyDef enemy) => DropsOf(enemy)[^1].Count;

    static (int Wood, int Silver, int Gold) BoxesOf(EnemyDef enemy, int rank) => (8 + rank / 2, 2 + rank, (enemy.Boss ? 3 : 0) + rank / 3);

    /// <summary>Balls of experience that it leaves on the whole.</summary>
    public static float BallsOf(EnemyDef enemy)
    {
        var (wood, silver, gold) = BoxesOf(enemy, 1);
        return DropsOf(enemy).Sum(drop => drop.Count * 3f * drop.Balls / (drop.Empty + 3 * drop.Balls + drop.Coins + wood + silver + gold));
    }

    static void WriteDrops(EnemyDef enemy, Row row)
    {
        foreach (var (death, count, empty, balls, coins) in DropsOf(enemy))
        {
            row[death == "" ? "hp_drop_count" : "dead_drop_count"] = count;
            row["empty" + death] = empty;
            row["weapon_exp" + death] = balls;
            row["acce_exp" + death] = balls;
            row["hime_exp" + death] = balls;
            row["coin" + death] = coins;
            for (var rank = 1; rank <= Ranks; rank++)
            {
                var (wood, silver, gold) = BoxesOf(enemy, rank);
                row[$"wood_box{death}_rank{rank}"] = wood;
                row[$"silver_box{death}_rank{rank}"] = silver;
                row[$"gold_box{death}_rank{rank}"] = gold;
                row[$"prob_total_val{death}_rank{rank}"] = empty + 3 * balls + coins + wood + silver + gold;
            }
        }
    }

    public static int HealthOf(EnemyDef enemy, int rank) => Whole(enemy.Hp1 * RiseOf(enemy, rank) * Balance.HardnessOf(enemy).Health);

    /// <summary>It is taken off each hit whole, so it has to rise more slowly than attack or weak units could do nothing.</summary>
    public static int DefenceOf(EnemyDef enemy, int rank) => Whole(enemy.Def1 * MathF.Sqrt(RiseOf(enemy, rank)));

    /// <summary>What a better skill adds is taken off its attack: otherwise it would outgrow those beside it.</summary>
    static float GrowthOfSkill(EnemyDef enemy, int rank) =>
        1 + (enemy.SkillGrowth - 1) * (Math.Min(rank, UnitRows.SkillLevels) - 1) / (UnitRows.SkillLevels - 1);

    static float RiseOf(EnemyDef enemy, int rank) =>
        Balance.CountsHits(enemy) ? MathF.Pow(enemy.PerRank, rank - 1) : RiseAt(enemy.Level1, enemy.PerRank, rank);

    /// <summary>
    /// Later ranks add attributes, and nobody who fell comes back. Strength rises only with the level there, as that of a party does that keeps up:
    /// otherwise the level that the map names would soon be far too low.
    /// </summary>
    /// <param name="level">At the first rank.</param>
    public static float RiseAt(int level, float perRank, int rank)
    {
        var ordinary = Math.Min(rank, OrdinaryRanks);
        return MathF.Pow(perRank, ordinary - 1) * LevelAt(level, rank) / LevelAt(level, ordinary);
    }

    static int LevelAt(int first, int rank) => first + LevelsPerRank * (rank - 1);

    static int Whole(float value) => (int)MathF.Round(value);
}
