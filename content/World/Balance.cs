namespace Vantoria.Content.World;

/// <summary>What the figures of the world count on.</summary>
internal static class Balance
{
    /// <summary>Hits of one kick: those of the thrown unit and of the friends it touches on its way.</summary>
    const float HitsPerKick = 6;

    /// <summary>Attack of a unit whose owner keeps up: a weapon one star better and one level higher for every ten levels.</summary>
    public static float AttackAt(int level)
    {
        var attack = 0;
        for (var row = 0; row < level; row++)
            attack += Growth.Even.AttackAt(row);
        var grade = level / 10;
        return attack + UnitRows.WeaponPower(grade) + grade * UnitRows.WeaponStep(grade);
    }

    /// <summary>That a player of this level needs for the next one.</summary>
    public static int ExperienceAt(int level) => 20 * level + 3 * level * level;

    /// <summary>The level at which somebody comes to a stage who has won each one before it once.</summary>
    public static int LevelOnFirstWay(StageDef stage)
    {
        var (level, gauge) = (1, 0);
        foreach (var won in Stages.All.TakeWhile(one => one != stage))
        {
            gauge += StageRows.ExperienceOf(won);
            while (gauge >= ExperienceAt(level))
                gauge -= ExperienceAt(level++);
        }
        return level;
    }

    public static float KicksFor(EnemyDef enemy, int level) =>
        enemy.Hp1 * enemy.HpTimes / MathF.Max(AttackAt(level) - enemy.Def1, 1) / HitsPerKick;
}
