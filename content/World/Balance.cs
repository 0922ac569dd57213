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

    public static float KicksFor(EnemyDef enemy, int level) =>
        enemy.Hp1 / MathF.Max(AttackAt(level) - enemy.Def1, 1) / HitsPerKick;
}
