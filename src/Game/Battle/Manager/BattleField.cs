namespace Vantoria.Game.Battle.Manager;

/// <summary>The stage of a battle and all who are on it, by kind and in the order in which they came. Everybody may ask it; it asks nobody.</summary>
internal sealed class BattleField
{
    /// <summary>The stage as a whole. <see cref="Waves"/> leads through it; a preview may have none.</summary>
    public SceneObject? Scenery { get; private set; }

    /// <inheritdoc cref="Scenery"/>
    public QorWaveStage? Waves { get; set; }

    /// <summary>The part of the stage on which the current wave is.</summary>
    public QorStage2? Stage { get; set; }

    /// <summary>Parent of all units.</summary>
    public Transform? Node { get; set; }

    public QorPrincessBattleController2? Princess { get; set; }

    public List<QorBattleController2> Party { get; } = [];
    public List<QorBattleController2> Enemies { get; } = [];
    public List<QorBattleController2> Gimmicks { get; } = [];
    public List<QorBattleController2> Supporters { get; } = [];
    public List<QorBattleController2> Pets { get; } = [];

    /// <summary>Also those that have gone, until the wave ends.</summary>
    [field: Passing]
    public List<QorBattleController2> Summons { get; } = [];

    /// <summary>Also those that were taken, until the wave ends.</summary>
    [field: Passing]
    public List<QorBattleController2> Coins { get; } = [];

    /// <inheritdoc cref="Coins"/>
    [field: Passing]
    public List<QorBattleController2> Items { get; } = [];

    /// <summary>They rejoice with the party, and stay until the next wave or battle.</summary>
    public List<QorBattleController2> VictoryGuests { get; } = [];

    /// <summary>Chosen to be thrown in this turn; none while the player chooses.</summary>
    public QorPlayerBattleController2? Shooter { get; set; }

    /// <summary>The princess has called somebody who is thrown beside the party's own turn.</summary>
    public bool HasOrder => Princess.Alive() is { m_UsingPrincessOrder: not QorPrincessBattleController2.PrincessType.None };

    public bool AreEnemiesBeaten
    {
        get
        {
            foreach (var unit in Enemies)
            {
                if (unit.Alive()?.IsRunning() == true)
                    return false;
            }
            return true;
        }
    }

    public bool HasBoss => Enemies.Exists(static unit => unit.Alive() is QorEnemyBattleController2 { bossEnemy: true });

    public QorBattleController2? Hero => Party.Find(static unit => unit.Alive()?.Name is "player" or "playerT");

    public QorBattleController2? Helper => Party.Find(static unit => unit.Alive()?.Name is "friend" or "friendT");

    /// <summary>The first one with this job.</summary>
    public QorBattleController2? MemberOf(int job)
    {
        foreach (var unit in Party)
        {
            if (unit.Alive()?.charaJob == job)
                return unit;
        }
        return null;
    }

    /// <summary>A loop of its own: a closure would cost each hit some garbage.</summary>
    public bool IsLastEnemy(QorBattleController2 fallen)
    {
        foreach (var unit in Enemies)
        {
            if (unit != null && unit != fallen && !unit.IsDead())
                return false;
        }
        return true;
    }

    /// <summary>All that lies on it, whether it is a unit or not. A copy: whoever asks removes some of them.</summary>
    public List<SceneObject> Things()
    {
        List<SceneObject> all = [];
        if (Node.Alive() is not { } node)
            return all;
        foreach (var child in node)
            all.Add(child.Object);
        return all;
    }

    /// <summary>Tells a copy: whoever hears it may leave.</summary>
    public void TellParty(Action<QorPlayerBattleController2> tell)
    {
        foreach (var entry in Party.ToArray())
        {
            if (entry.Alive() is QorPlayerBattleController2 unit)
                tell(unit);
        }
    }

    /// <summary>Ends all scripted attacks: units land, time resumes and no further target is attacked.</summary>
    public void EndAttacks()
    {
        foreach (var units in (ReadOnlySpan<List<QorBattleController2>>)[Party, Enemies, Supporters, Summons, Pets, Gimmicks])
        {
            for (var i = units.Count - 1; i >= 0; i--)
                units[i].Alive()?.EndAttack();
        }
    }

    public void PutUp(SceneObject stage) => (Scenery, Waves, Stage) = (stage, stage.Get<QorWaveStage>(), stage.Get<QorStage2>());

    public void GoToWave(int wave)
    {
        if (Waves.Alive() is { } waves)
            Stage = waves.GetStageScr(wave);
    }

    public void Add(QorBattleController2 unit, UnitType kind)
    {
        if (kind == UnitType.Princess)
            Princess = unit as QorPrincessBattleController2;
        else
            ListOf(kind)?.Add(unit);
    }

    /// <summary>Something else flies on in the place of whoever was thrown. False when it was somebody else.</summary>
    public bool PassShot(QorPlayerBattleController2? from, QorPlayerBattleController2? to)
    {
        if (Shooter != from)
            return false;
        Shooter = to;
        return true;
    }

    /// <summary>The units of the next wave or try come. Those of this one are still there: whoever calls this sees to them.</summary>
    public void Forget()
    {
        Princess = null;
        Shooter = null;
        foreach (var units in (ReadOnlySpan<List<QorBattleController2>>)[Party, Enemies, Gimmicks, Coins, Items, Summons, Supporters, Pets])
            units.Clear();
    }

    public void TakeDown()
    {
        Forget();
        Objects.Destroy(Scenery);
        (Scenery, Waves, Stage) = (null, null, null);
    }

    List<QorBattleController2>? ListOf(UnitType kind) => kind switch
    {
        UnitType.Player => Party,
        UnitType.Enemy => Enemies,
        UnitType.Gimmick => Gimmicks,
        UnitType.Coin => Coins,
        UnitType.Item => Items,
        UnitType.Supporter => Supporters,
        UnitType.Summon => Summons,
        UnitType.VictoryGuest => VictoryGuests,
        UnitType.Pet => Pets,
        _ => null,
    };

    /// <summary>Whoever came to celebrate the victory over a wave.</summary>
    public void DismissGuests()
    {
        Destroy(VictoryGuests);
        VictoryGuests.Clear();
    }

    public static void Destroy(List<QorBattleController2> units)
    {
        foreach (var unit in units)
        {
            if (unit != null)
                Objects.Destroy(unit.Object);
        }
    }
}
