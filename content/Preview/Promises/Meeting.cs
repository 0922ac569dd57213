using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>An enemy alone with the party, and a companion near it who strikes.</summary>
internal sealed class Meeting : IDisposable
{
    /// <summary>Nothing grows there that would meddle.</summary>
    const int Stage = 402;

    /// <summary>Of the companion from the enemy.</summary>
    const float Distance = 2.5f;

    /// <summary>Nobody has more lives.</summary>
    const int MostLives = 6;

    /// <param name="party">Names; none for the usual ones.</param>
    public Meeting(string outFolder, EnemyDef who, int rank = 1, params string[] party)
    {
        Field = new(outFolder, Stage, 1, rank, [.. party.Select(name => Units.Named(name).Job)], who.Id, hasHelper: false);
        Foe = (QorEnemyBattleController2)Field.Battle.enemyUnits[0]!;
        Companion = Field.Land(Foe.Transform.Position - new Vector3(0, 0, Distance));
        Field.Battle.isInBattleTime = true;
    }

    public Field Field { get; }

    public QorEnemyBattleController2 Foe { get; }

    public QorBattleController2 Companion { get; }

    public bool IsDown => Foe.Alive() == null || Foe.IsDead();

    /// <param name="share">Of the enemy's hit points that the blow is worth.</param>
    /// <param name="way">In which the companion strikes: some enemies mind whether it flies into them or uses a skill.</param>
    /// <returns>How much of that it took; where hits are counted, how many they were.</returns>
    public float Hit(float share, AttributeType attribute = AttributeType.None, CharaMode way = CharaMode.Standby, bool mayMiss = false,
        QorBattleController2? by = null, QorCriticalData? critical = null)
    {
        if (IsDown)
            return 1;
        if (by == null)
            by = Companion;
        by.Transform.Position = Foe.Transform.Position - new Vector3(0, 0, Distance);
        var (before, mode) = (Foe.hpPower, by.nowMode);
        var worth = MathF.Max(share * Foe.GetMaxHp(), 1);
        by.nowMode = way;
        Field.Strike(Foe, attack: Foe.GetDefPower() + worth, by: by, attribute: attribute, mayMiss: mayMiss, comesBack: true,
            critical: critical);
        by.nowMode = mode;
        return (before - Foe.hpPower) / worth;
    }

    /// <summary>Strikes as hard as nobody can, until it lies.</summary>
    /// <returns>How often that was needed.</returns>
    public int Falls()
    {
        var falls = 0;
        for (; falls < MostLives && !IsDown; falls++)
        {
            Hit(100);
            Field.Seconds(2.5f);
        }
        return falls;
    }

    /// <summary>Whether a blow costs the companion hit points, too.</summary>
    public bool IsAnswered()
    {
        Companion.SetNowMode(CharaMode.Standby);
        Companion.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        Companion.hpPower = Companion.GetMaxHp();
        Hit(.02f, way: CharaMode.SecondSkill);
        Field.Seconds(1.5f);
        return Companion.hpPower < Companion.GetMaxHp();
    }

    public void Act(int number)
    {
        Foe.SetNowMode(CharaMode.SecondSkill);
        Foe.GoNormalSkill(number, true);
        Field.Seconds(2.5f);
    }

    public void Dispose() => Field.Dispose();
}
