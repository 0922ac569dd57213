namespace Vantoria.Content.Preview.Trials;

/// <summary>A wave in which somebody has just got ready, to be played step by step: who strikes whom, who lies where, who flies.</summary>
internal class Field : IDisposable
{
    /// <summary>Never dodged.</summary>
    public const int Sure = Chance.Sure;

    /// <summary>Seconds after which something that was to happen never will.</summary>
    const float Patience = 5;

    readonly BattleGround ground;

    /// <param name="party">Jobs; none for the usual ones.</param>
    /// <param name="foe">The id of an enemy that replaces all others.</param>
    public Field(string outFolder, int stage, int wave, int rank = 1, int[]? party = null, int foe = 0, int level = 0,
        bool hasHelper = true)
    {
        ground = new(outFolder, seed: 1);
        if (party is { Length: > 0 })
            BattleGround.SetParty(party);
        var test = Objects.First<QorBattleTest3>()!;
        // Those whom the stage is known for.
        (test.startWaveNo, test.onlyEnemyId, test.drawnShare) = (wave, foe, 0);
        Battle = ground.Begin(stage, level > 0 ? level : BattleGround.LevelFor(stage, rank), hasHelper, rank);
        for (var end = Time.Now + 60; Battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set; BlowPictures.StepUnseen())
        {
            if (Time.Now > end)
                throw new TimeoutException($"Stage {stage}, wave {wave}: nobody gets ready.");
        }
        // The others still walk to their places.
        Seconds(2);
    }

    public QorBattleManager Battle { get; }

    public T The<T>() where T : QorGimmickBattleController2 => Battle.gimmickUnits.OfType<T>().First(unit => unit.GetType() == typeof(T));

    /// <summary>A unit plays a skill of that name.</summary>
    public bool Plays(string skill) => Objects.All<QorSkill2>().Any(one => one.Name.StartsWith(skill, StringComparison.Ordinal));

    public void Seconds(float time)
    {
        for (var end = Time.Now + time; Time.Now < end;)
            BlowPictures.StepUnseen();
    }

    /// <param name="by">Null for the unit that is thrown now.</param>
    public void Strike(QorBattleController2 unit, int times = 1, float attack = 5000, QorBattleController2? by = null,
        AttributeType attribute = AttributeType.None, bool mayMiss = false, bool comesBack = false, QorCriticalData? critical = null)
    {
        for (var i = 0; i < times; i++)
            unit.AddDamage(new(by != null ? by : Battle.nowShotPlayer, attack, attribute, PartsType.Body, unit.Transform.Position, false, 1, critical,
                Sure, reflectDamage: false, useBlock: mayMiss, invalidReflect: !comesBack, AttackFeature.None, false, 0));
    }

    /// <summary>Shoots with a full pull.</summary>
    public void Shoot(float degrees)
    {
        var (up, forward) = MathF.SinCos(degrees * MathF.PI / 180);
        var thrown = Battle.nowShotPlayer!;
        (thrown.myRigidbody!.IsKinematic, thrown.shootVector) = (false, new Vector3(0, up, forward) * Battle.maxPullDistance);
        Battle.EnabledSearchGimmick = true;
        thrown.SetNowMode(CharaMode.Shot);
    }

    public void Until(Func<bool> reached)
    {
        if (!Comes(reached))
            throw new TimeoutException("It never happens.");
    }

    /// <returns>False when it does not happen in time.</returns>
    public bool Comes(Func<bool> reached)
    {
        for (var end = Time.Now + Patience; !reached(); BlowPictures.StepUnseen())
        {
            if (Time.Now > end)
                return false;
        }
        return true;
    }

    /// <summary>A unit that was thrown before, and lies there; without a place between the party and the Hush.</summary>
    public QorBattleController2 Land(Vector3? place = null)
    {
        var unit = Battle.playerUnits.First(unit => unit.nowMode == CharaMode.RouletteWait);
        unit.SetNowMode(CharaMode.Standby);
        unit.SetDisplay(true, true);
        unit.Transform.Position = (place ?? Battle.nowShotPlayer!.Transform.Position + new Vector3(0, 0, 2)) + new Vector3(0, 1.5f, 0);
        var body = unit.GetRigidbody()!;
        (body.IsKinematic, body.UseGravity) = (false, true);
        Seconds(1.5f);
        return unit;
    }

    /// <summary>For a unit that flies low from one place of the wave to another.</summary>
    public bool IsBlocked(float from, float to)
    {
        var middle = Battle.nowStageScr!.Transform.Position.Z;
        return PhysicsWorld.SphereCast(new(0, 1.2f, middle + from), 0.5f, Vector3.UnitZ, out _, to - from,
            Layers.Mask((int)Layer.Gimmick), TriggerHits.Ignore);
    }

    public void Dispose()
    {
        ground.Dispose();
        GC.SuppressFinalize(this);
    }
}
