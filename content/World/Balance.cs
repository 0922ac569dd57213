namespace Vantoria.Content.World;

/// <summary>Numbers on which the balance of the world is based.</summary>
internal static class Balance
{
    /// <summary>Hits of one kick: those of the thrown unit and of the friends it touches on its way.</summary>
    public const float HitsPerKick = 6;

    /// <summary>Of the finest weapons: companions would need a level that nobody reaches for another star.</summary>
    public const int BestWeapon = 4;

    const int MostOfWeapon = 5;

    /// <summary>Attack of a unit whose owner keeps up: a weapon one star better and one level higher for every ten levels.</summary>
    public static float AttackAt(int level)
    {
        var attack = 0;
        for (var row = 0; row < level; row++)
            attack += Growth.Even.AttackAt(row);
        var (rank, grade) = (Math.Min(level / 10, BestWeapon), Math.Min(level / 10, MostOfWeapon));
        return attack + UnitRows.WeaponPower(rank) + grade * UnitRows.WeaponStep(rank);
    }

    /// <summary>That a player of this level needs for the next one.</summary>
    public static int ExperienceAt(int level) => 20 * level + 3 * level * level;

    /// <summary>Experience of a won battle at its own level: the first one gives a level for any random number, later ones a part of one.</summary>
    public static float LearnedAt(int level) => ExperienceAt(level) * (.3f + 2.7f / level);

    /// <summary>Of one coin in a battle. Some ten are taken in each, which pay for training four members now and then.</summary>
    public static int CoinAt(int level) => 12 + 4 * level + level * level / 8;

    /// <summary>By how many percent a battle teaches and pays more with each rank, which makes its enemies four levels older.</summary>
    public static int PercentPerRank(int level) => (int)(100 * (LearnedAt(level + EnemyRows.LevelsPerRank) / LearnedAt(level) - 1));

    /// <summary>For which a member rises from this level to the next.</summary>
    public static int TrainingAt(int level) => 20 + 8 * level + 3 * level * level / 2;

    /// <summary>
    /// Factors for an enemy's hit points and attack above its line: later enemies meet players with better items, skills and friends.
    /// </summary>
    public static (float Health, float Attack) HardnessOf(EnemyDef enemy)
    {
        var age = Math.Clamp((enemy.Level1 - 5) / 30f, 0, 1);
        // What grows by the root grows early: otherwise the second isle would be no danger.
        return (CountsHits(enemy) ? 1 : 1 + .24f * age + .26f * MathF.Sqrt(age), 1 + .44f * MathF.Sqrt(age));
    }

    /// <summary>Some enemies have few hit points, since each hit takes one.</summary>
    public static bool CountsHits(EnemyDef enemy) => enemy.Hp1 < 50;

    public static float KicksFor(EnemyDef enemy, int level) => enemy.MoreKicks + (CountsHits(enemy) ? enemy.Hp1 / HitsPerKick :
        enemy.Hp1 * HardnessOf(enemy).Health * enemy.HpTimes / MathF.Max(AttackAt(level) - enemy.Def1, 1) / HitsPerKick);
}
