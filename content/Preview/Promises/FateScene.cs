using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Units;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Promises;

/// <summary>A companion with two friends beside some foes, in a battle that waits for the player: whatever happens to them is arranged.</summary>
internal sealed class FateScene : IDisposable
{
    /// <summary>The Hush there are three in a row; attributes count from this rank on.</summary>
    const int Stage = 307, Rank = 6;

    /// <summary>From the nearest foe, and from one friend to the next.</summary>
    const float Beside = 2.6f, Gap = 1.5f;

    /// <summary>Of foes, which no blow fells.</summary>
    public const float Health = 10_000_000;

    /// <summary>Of foes who get up again: whoever is felled at once only loses one.</summary>
    public const int Lives = 9;

    /// <summary>Seconds until everybody has turned round, until a skill has ended, and until one that hangs is given up.</summary>
    const float Turning = .2f, Usual = .9f, Longest = 14;

    static readonly string[] friends = ["Tam", "Pell", "Odo"];

    readonly string outFolder;
    UnitDef who;
    readonly EnemyDef? foe;

    BattleGround ground = null!;
    Vector3[] places = [];
    bool isUsed;

    /// <param name="gifts">Copies beside the first.</param>
    public FateScene(string outFolder, UnitDef who, int level, int gifts, bool isOwn, EnemyDef? foe)
    {
        (this.outFolder, this.who, this.foe) = (outFolder, who, foe);
        (Level, Gifts, IsOwn) = (level, gifts, isOwn);
        Begin();
    }

    public int Level { get; }

    public int Gifts { get; private set; }

    public bool IsOwn { get; }

    public QorBattleManager Battle { get; private set; } = null!;

    public QorPlayerBattleController2 Unit { get; private set; } = null!;

    public List<QorPlayerBattleController2> Friends { get; private set; } = [];

    public List<QorBattleController2> Foes => Battle.enemyUnits;

    /// <summary>The nearest.</summary>
    public QorBattleController2 Foe => IsFromRight ? Foes[^1] : Foes[0];

    public bool IsFromRight { get; private set; }

    public void Dispose() => ground.Dispose();

    public (string Seen, bool IsTrue) Play(Fate fate, bool isFromRight)
    {
        IsFromRight = isFromRight;
        if (isUsed && fate.TakesNewBattle || !Unit.IsRunning())
            BeginAnew();
        else
            Arrange();
        isUsed = true;
        return fate.Play(this);
    }

    /// <summary>For what happens once in a battle, and for those who turn into somebody else.</summary>
    public void BeginAnew()
    {
        ground.Dispose();
        Begin();
    }

    /// <param name="instead">Fights in place of the companion.</param>
    public void BeginAnew(int gifts, UnitDef? instead = null)
    {
        (Gifts, who) = (gifts, instead ?? who);
        BeginAnew();
    }

    /// <summary>The companion has turned into this one, who has her own weapon.</summary>
    public void TakeOver(UnitDef other)
    {
        Unit = Member(other);
        User.SetNPCWeaponInfo(other.Job, other.OwnWeaponId);
    }

    /// <summary>For foes with several lives.</summary>
    public bool HasFallen(QorBattleController2 foe) => !foe.IsRunning() || foe.GetReviveController()!.CurrentRevivalCount < Lives;

    void Begin()
    {
        ground = new(outFolder, Stage);
        UnitDef[] party = [who, .. friends.Where(name => name != who.Name.En).Take(2).Select(Units.Named)];
        BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
        var test = Objects.First<QorBattleTest3>()!;
        (test.npcPlus1, test.onlyEnemyId) = (Gifts, foe?.Id ?? 0);
        if (IsOwn)
            BattleGround.GiveOwnWeapons([who]);
        Battle = ground.Begin(Stage, Level, hasHelper: false, Rank);
        while (Battle.battleState != State.Battle || !Battle.Choice.IsOpen)
            BlowPictures.StepUnseen();
        Unit = Member(who);
        Friends = [.. party.Skip(1).Select(Member)];
        // The player waits for his shot, or the battle would be lost.
        foreach (var unit in Friends.Prepend(Unit))
        {
            unit.SetNowMode(CharaMode.Standby);
            unit.Object.Layer = (int)Layer.Player;
            unit.SetDisplay(true, true);
        }
        places = [.. Foes.Select(one => one.Transform.Position).OrderBy(place => place.Z)];
        Arrange();
    }

    public QorPlayerBattleController2 Member(UnitDef who) => (QorPlayerBattleController2)Battle.playerUnits.First(unit => unit.GetJob() == who.Job);

    /// <summary>Everybody is well, without effects, and in place.</summary>
    public void Arrange(float distance = Beside)
    {
        foreach (var (foe, place) in Foes.Zip(places))
        {
            foe.Transform.Position = place;
            foe.GetRigidbody()?.Stop();
            foe.ResetAllSkillBuff(true);
            (foe.rare, foe.defPower, foe.hpMaxPower, foe.hpPower) = (0, 0, Health, Health);
            foe.GetReviveController()?.CurrentRevivalCount = Lives;
        }
        var start = IsFromRight ? places.Max(place => place.Z) + distance : places.Min(place => place.Z) - distance;
        foreach (var (i, unit) in Friends.Prepend(Unit).Index())
        {
            if (!unit.IsRunning())
            {
                unit.Object.SetActive(true);
                unit.hpPower = unit.GetMaxHp();
            }
            unit.SetNowMode(CharaMode.Standby);
            unit.DecrementBuffWhenShot();
            unit.hpPower = unit.GetMaxHp();
            unit.GetRigidbody()?.Stop();
            unit.Transform.Position = unit.Transform.Position with { Y = 0, Z = start + i * (IsFromRight ? Gap : -Gap) };
        }
        Wait(Turning);
    }

    /// <summary>As foes do it: it can be dodged, returned and answered.</summary>
    /// <param name="share">Of all hit points.</param>
    /// <returns>The share that it has really cost.</returns>
    public static float Strike(QorBattleController2 struck, QorBattleController2 by, float share = .1f, BuffType kind = BuffType.None)
    {
        var before = struck.hpPower;
        struck.AddDamage(new(by, struck.GetMaxHp() * share + struck.GetDefPower(), AttributeType.None, PartsType.Body, struck.GetTargetPoint(), false, 1, null,
            Chance.Sure, false, true, false, AttackFeature.None, false, 0) { BuffMetaData = kind });
        return (before - struck.hpPower) / struck.GetMaxHp();
    }

    public void Tap(Action? eachFrame = null) => Play(CharaMode.TapSkill, () => Unit.GoTapSkill(), eachFrame);

    public void Turn(Action? eachFrame = null) => Play(CharaMode.SecondSkill, () => Unit.GoNormalSkill(), eachFrame);

    /// <summary>What foes lose by the companion itself when a friend's skill has ended.</summary>
    public float TakenAfterFriend()
    {
        Battle.Field.Shooter = Friends[0];
        Unit.NotifyTapSkillEnd(out var hasToSay);
        if (hasToSay)
            Until(Unit.ProcessAfterTapSKillEnd());
        return Foes.Sum(foe => Health - foe.hpPower);
    }

    /// <summary>It is thrown at the nearest foe and not tapped.</summary>
    public void Bump(Action? eachFrame = null)
    {
        Unit.shootVector = new(0, .12f, IsFromRight ? -1.6f : 1.6f);
        Unit.SetNowMode(CharaMode.Shot);
        UntilDone(eachFrame);
    }

    /// <summary>The blow of a bump, wherever it flies.</summary>
    public void Strikes(Action? eachFrame = null)
    {
        Unit.SetNowMode(CharaMode.HitSkill);
        Unit.GoHitSkill();
        UntilDone(eachFrame);
    }

    void Play(CharaMode mode, Action skill, Action? eachFrame)
    {
        Unit.SearchingTarget();
        if (mode == CharaMode.TapSkill)
            Unit.SetNowMode(CharaMode.Shot);
        Unit.SetNowMode(mode);
        skill();
        UntilDone(eachFrame);
    }

    /// <summary>Until its skill and whatever it has sent are at their end.</summary>
    public void UntilDone(Action? eachFrame = null)
    {
        for (var (end, late) = (Time.Now + Usual, Time.Now + Longest); Time.Now < end;)
        {
            BlowPictures.StepUnseen();
            eachFrame?.Invoke();
            if (Time.Now < late && (Unit.IsSkillInterval() || Unit.IsTapSkillInterval() || Unit.nowMode == CharaMode.Shot))
                end = MathF.Max(end, Time.Now + Usual);
        }
    }

    /// <summary>What all foes lose by a tap after the dial has stopped there.</summary>
    public float TakenBy(ShotRouletteResult result, Action? eachFrame = null, AttributeType against = AttributeType.None, int seed = 1)
    {
        if (!Unit.IsRunning())
            BeginAnew();
        Rand.Seed(seed);
        Arrange();
        Rehearsal.HideWeakSpots(Battle);
        Foes.ForEach(foe => foe.SetAttribute(against));
        Unit.NotifyShotRouletetResult(result);
        Tap(eachFrame);
        return Foes.Sum(foe => Health - foe.hpPower);
    }

    /// <returns>False when none begins.</returns>
    public bool NextWave()
    {
        var wave = Battle.nowWaveIndex;
        foreach (var foe in Foes.ToArray())
            foe.SetOutMode(false);
        for (var late = Time.Now + 60; Battle.nowWaveIndex == wave || Battle.battleState != State.Battle || !Battle.Choice.IsOpen;)
        {
            BlowPictures.StepUnseen();
            if (Time.Now > late)
                return false;
        }
        return true;
    }

    /// <summary>Whatever somebody has called or left on foes has its turn, too.</summary>
    public void EndTurn()
    {
        Until(Battle.startSummon2ndSkill([.. Battle.summonUnits.OfType<QorSummonBattleController2>()]));
        Until(Battle.startEndTurnBuffSkill(TurnEndBuffUnitType.Enemy));
        Until(Battle.TurnEnd.TellParty());
    }

    void Until(System.Collections.IEnumerator steps)
    {
        var end = Battle.StartRoutine(steps)!;
        for (var late = Time.Now + Longest; !end.Done && Time.Now < late;)
            BlowPictures.StepUnseen();
        Wait(Usual);
    }

    public static void Wait(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
            BlowPictures.StepUnseen();
    }
}
