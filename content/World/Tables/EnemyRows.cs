namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of an enemy: its status at every stage rank, and its drops.</summary>
internal static class EnemyRows
{
    public const int Ranks = 15;

    /// <summary>Up to the last of them each rank is harder than the one before, also for a party of its level.</summary>
    const int OrdinaryRanks = 5;

    /// <summary>
    /// Beyond them parties have the finest things, and grow faster than their level tells: whoever came from rank to rank won there without a
    /// scratch.
    /// </summary>
    const int TechnicalRanks = 10;

    /// <summary>From one of these last ranks to the next, besides the level.</summary>
    const float PerUltimateRank = 1.03f;

    /// <summary>Of extra bosses, for every five ranks.</summary>
    const float MoreHealth = .4f, MoreAttack = .2f;

    public const int LevelsPerRank = 4;
    /// <summary>The window of a lost battle knows it, too.</summary>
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
        row["rare"] = (int)LabelOf(enemy.Kind);
        row["attribute_type"] = (int)enemy.Attribute;
        row["poison_resist"] = ResistanceAgainstPoison(enemy.Kind);
        row["stun_resist"] = (int)enemy.Kind;
        row["undead_flag"] = enemy.IsUndead;
        var (change, below, power) = SecondActs.Of(enemy);
        (row["change_type"], row["change_point"], row["change_value"]) = ((int)change, below, power);

        var (health, attack) = Balance.HardnessOf(enemy);
        for (var rank = 1; rank <= Ranks; rank++)
        {
            var rise = RiseOf(enemy, rank);
            row[$"lv_rank{rank}"] = LevelAt(enemy.Level1, rank);
            row[$"hp_rank{rank}"] = HealthOf(enemy, rank);
            row[$"atk_rank{rank}"] = Whole(enemy.Atk1 * rise * attack * DareOf(enemy, rank, MoreAttack) / GrowthOfSkill(enemy, rank));
            row[$"def_rank{rank}"] = DefenceOf(enemy, rank);
            for (var part = 1; part <= (enemy.Parts?.Length ?? 0); part++)
                row[$"parts_hp_0{part}_rank{rank}"] = Whole(enemy.Parts![part - 1] * rise * health);
        }
    }

    static QorBattleHpGUI.RareType LabelOf(FoeKind kind) => kind switch
    {
        FoeKind.Common => QorBattleHpGUI.RareType.None,
        FoeKind.LesserBoss => QorBattleHpGUI.RareType.ZakoBoss,
        FoeKind.Rare => QorBattleHpGUI.RareType.Rare,
        FoeKind.Guardian => QorBattleHpGUI.RareType.MVPBoss,
        FoeKind.ExtraBoss => QorBattleHpGUI.RareType.ExBoss,
        FoeKind.Chest => QorBattleHpGUI.RareType.TreasureBox,
        FoeKind.RaidBoss => QorBattleHpGUI.RareType.RaidBoss,
        _ => QorBattleHpGUI.RareType.Boss,
    };

    /// <summary>A column of poisonvalue.csv: the higher, the less a share of its hit points is taken.</summary>
    static int ResistanceAgainstPoison(FoeKind kind) => kind switch
    {
        FoeKind.Common or FoeKind.Rare => 1,
        FoeKind.LesserBoss => 2,
        FoeKind.Boss => 3,
        FoeKind.RareBoss => 4,
        FoeKind.Guardian => 5,
        FoeKind.ExtraBoss => 6,
        FoeKind.RaidBoss => 8,
        // Wood can't be poisoned.
        _ => 9,
    };

    /// <summary>
    /// Drops when it is hit and when it is defeated: their number, and the weights of nothing, of each kind of ball, of coins, and of golden boxes at
    /// the first rank.
    /// </summary>
    static (string When, int Count, int Empty, int Balls, int Coins, int Gold)[] DropsOf(EnemyDef enemy) => enemy.Kind switch
    {
        // All that they carry falls when they do: whoever lets them go has nothing. Each teaches as much as the common one in whose place it stands.
        FoeKind.Rare => [("", 0, 40, 12, 20, 0), ("_death", 6, 0, 3, 20, 6)],
        FoeKind.Chest => [("", 0, 40, 12, 20, 0), ("_death", 6, 0, 4, 30, 6)],
        FoeKind.LesserBoss => [("", 1, 40, 12, 20, 1), ("_death", 4, 0, 4, 20, 3)],
        FoeKind.Common => [("", enemy.KeepsAll ? 0 : 1, 40, 12, 20, 0), ("_death", enemy.KeepsAll ? 5 : 2, 25, 14, 20, 0)],
        _ => [("", 3, 40, 12, 20, 3), ("_death", 5, 0, 14, 20, 3)],
    };

    /// <summary>Things that it leaves when it is beaten.</summary>
    public static int LeftBy(EnemyDef enemy) => DropsOf(enemy)[^1].Count;

    static (int Wood, int Silver, int Gold) BoxesAt(int rank, int gold) => (8 + rank / 2, 2 + rank, gold + rank / 3);

    /// <summary>Balls of experience that it leaves on the whole.</summary>
    public static float BallsOf(EnemyDef enemy) => DropsOf(enemy).Sum(drop =>
    {
        var (wood, silver, gold) = BoxesAt(1, drop.Gold);
        return drop.Count * 3f * drop.Balls / (drop.Empty + 3 * drop.Balls + drop.Coins + wood + silver + gold);
    });

    static void WriteDrops(EnemyDef enemy, Row row)
    {
        foreach (var (death, count, empty, balls, coins, golden) in DropsOf(enemy))
        {
            row[death == "" ? "hp_drop_count" : "dead_drop_count"] = count;
            row["empty" + death] = empty;
            row["weapon_exp" + death] = balls;
            row["acce_exp" + death] = balls;
            row["hime_exp" + death] = balls;
            row["coin" + death] = coins;
            for (var rank = 1; rank <= Ranks; rank++)
            {
                var (wood, silver, gold) = BoxesAt(rank, golden);
                row[$"wood_box{death}_rank{rank}"] = wood;
                row[$"silver_box{death}_rank{rank}"] = silver;
                row[$"gold_box{death}_rank{rank}"] = gold;
                row[$"prob_total_val{death}_rank{rank}"] = empty + 3 * balls + coins + wood + silver + gold;
            }
        }
    }

    public static int HealthOf(EnemyDef enemy, int rank) => Whole(enemy.Hp1 * RiseOf(enemy, rank) * Balance.HardnessOf(enemy).Health * DareOf(enemy, rank, MoreHealth));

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
        return MathF.Pow(perRank, ordinary - 1) * LevelAt(level, rank) / LevelAt(level, ordinary)
            * MathF.Pow(PerUltimateRank, Math.Max(rank - TechnicalRanks, 0));
    }

    /// <summary>
    /// Whoever waits behind the last wave can be left alone. From rank 6 on they are made for those who find the ranks easy, which must not stop
    /// anybody else.
    /// </summary>
    static float DareOf(EnemyDef enemy, int rank, float perTier) =>
        enemy.Kind == FoeKind.ExtraBoss ? 1 + perTier * ((rank - 1) / OrdinaryRanks) : 1;

    static int LevelAt(int first, int rank) => first + LevelsPerRank * (rank - 1);

    static int Whole(float value) => (int)MathF.Round(value);
}
