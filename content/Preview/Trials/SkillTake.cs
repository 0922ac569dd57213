namespace Vantoria.Content.Preview.Trials;

/// <summary>One skill of a companion, played from one side of the foes as often as words about it need.</summary>
internal sealed class SkillTake(QorBattleManager battle, Rehearsal rehearsal, QorPlayerBattleController2 unit, bool isTap, bool isFromRight)
{
    /// <summary>Of a foe, in blows of the companion: shares of it are worth as much as blows, and no foe falls at one.</summary>
    const float Health = 25;

    /// <summary>Share of their hit points that the party has left, and the way from one friend to the next.</summary>
    const float Hurt = .5f, Gap = 1.4f;

    const int PartySize = 4;

    /// <summary>Order of foes who have no turn, and a turn in which all others have theirs.</summary>
    const int Never = 99, Later = 5;

    /// <summary>Hit points in those of a healthy companion, and seconds until a turn is given up, and after its end.</summary>
    const float Many = 50, Longest = 20, Rest = 1;

    /// <summary>Strength of foes, as a share of that.</summary>
    const float Felt = .5f;

    const float AtArmsLength = .8f;

    readonly Dictionary<int, Deed> plain = [];
    readonly Dictionary<QorPlayerBattleController2, SkillTake> turns = [];
    readonly HashSet<CharaMode> played = [];

    /// <summary>What those who have an effect notice of it: several words may speak of the same.</summary>
    public Dictionary<BuffType, (string Seen, bool IsNoticed)> Noticed { get; } = [];

    public QorPlayerBattleController2 Unit => unit;

    public bool IsTap => isTap;

    public bool IsFromRight => isFromRight;

    /// <summary>The same with the usual weapon.</summary>
    public SkillTake? Usual { get; init; }

    public List<QorBattleController2> Foes => battle.enemyUnits;

    /// <summary>Where the foes stand at first, in their order.</summary>
    public List<Vector3> Places => rehearsal.Places;

    public List<QorBattleController2> Friends => battle.playerUnits.FindAll(friend => friend != unit && friend.Object.Active);

    public override string ToString() => $"{(isTap ? "tap" : "turn")} from the {(isFromRight ? "right" : "left")}";

    /// <summary>Nothing special about anybody.</summary>
    /// <param name="round">Chance is the same in the same round.</param>
    public Deed Plain(int round = 1) => plain.TryGetValue(round, out var played) ? played : plain[round] = Play(new(), round);

    /// <summary>Several turns one after the other: what the first has left on anybody is still there in the last.</summary>
    public Deed[] Series(int turns, Setting setting, int round = 1) =>
        [.. Enumerable.Range(0, turns).Select(turn => Play(setting, round, isNext: turn > 0))];

    public Deed Play(Setting setting, int round = 1, bool isNext = false)
    {
        var friends = Arrange(setting, isNext);
        var health = Foes[0].hpMaxPower;
        rehearsal.WaitForCamera();
        Run.BattleData.GetWaveData(battle.nowWaveIndex)!.totalShotCount = setting.Throw;
        Seed(round);
        var (deed, lives) = (new Deed { Start = unit.Transform.Position.Y, Things = battle.itemUnits.Count }, Foes.ConvertAll(Conditions.LivesOf));
        battle.Tricks.HitsWeakSpots = false;
        rehearsal.Play(unit, isTap, isFromRight, () => Note(deed, friends, lives, health), setting.Distance);
        deed.IsAnyPlain = Foes.Exists(foe => foe.GetDefAttribute() == AttributeType.None);
        deed.Drawn = Foes.Zip(rehearsal.Places).Average(pair => pair.First.Transform.Position.Z - pair.Second.Z) * (isFromRight ? 1 : -1);
        return deed;
    }

    /// <summary>The next turn of one of the others.</summary>
    public SkillTake By(QorPlayerBattleController2 friend) =>
        turns.TryGetValue(friend, out var own) ? own : turns[friend] = new(battle, rehearsal, friend, false, isFromRight);

    /// <summary>Of one who strikes anybody at all.</summary>
    public SkillTake ByAnother()
    {
        var others = Friends.OfType<QorPlayerBattleController2>().Select(By).ToList();
        return others.Find(one => one.Plain().Sum > 0) ?? others[0];
    }

    /// <summary>The turn of all foes or of one, as the battle plays it.</summary>
    /// <returns>What each companion has lost by it.</returns>
    public Dictionary<QorBattleController2, float> FoesTurn(Setting setting, int round, int attack, QorBattleController2? only = null)
    {
        List<QorBattleController2> party = [unit, .. Arrange(setting)];
        foreach (var foe in Foes)
        {
            foe.SetNowMode(CharaMode.Standby);
            foe.SetNewAttribute(rehearsal.Sides[foe]);
            (foe.atkOrder, foe.battleTurn) = (only == null || only == foe ? 0 : Never, Later);
            // However strong the party is, it notices them.
            foe.atkPower = unit.GetMaxHp() * Felt;
            // The next one is chosen when its turn begins.
            foe.SetNormalSkillNowIndex(attack - 1);
        }
        // Nobody falls.
        party.ForEach(friend => friend.hpPower = friend.GetMaxHp() * Many);
        Seed(round);
        (var turn, battle.battleTurn) = (battle.battleTurn, Later);
        Until(battle.startEnemy2ndSkill());
        battle.battleTurn = turn;
        return party.ToDictionary(friend => friend, friend => friend.GetMaxHp() * Many - friend.hpPower);
    }

    /// <summary>What it does alone: in the turn in which companions act by themselves, when it is tapped, or when it meets a foe.</summary>
    public Deed Strikes(Setting setting, int round, CharaMode how)
    {
        // The first time it may wait for what it needs.
        if (played.Add(how))
            Strikes(setting, round, how);
        // What it has already would make the foes stronger, too.
        unit.ResetAllSkillBuff(true);
        var friends = Arrange(how == CharaMode.HitSkill ? setting with { Distance = AtArmsLength } : setting);
        friends.ForEach(friend => friend.atkOrder = Never);
        (battle.Field.Shooter, battle.shotCount) = (how == CharaMode.SecondSkill ? (QorPlayerBattleController2)friends[0] : unit, PartySize);
        (unit.atkOrder, unit.battleTurn) = (0, Later);
        // Only blows: how much a sting hurts is another question.
        Foes.ForEach(foe => foe.AddFeature(UnitFeature.InvalidBadStatus));
        Seed(round);
        var (deed, lives, health) = (new Deed(), Foes.ConvertAll(Conditions.LivesOf), Foes[0].hpMaxPower);
        Until(how == CharaMode.SecondSkill ? battle.startPlayer2ndSkill() : Thrown(how), () => Note(deed, friends, lives, health));
        rehearsal.EndRound(unit);
        Foes.ForEach(foe => foe.DeleteFeature(UnitFeature.InvalidBadStatus));
        return deed;
    }

    System.Collections.IEnumerator Thrown(CharaMode how)
    {
        unit.SetDir(new(0, 0, isFromRight ? -1 : 1));
        unit.SearchingTarget();
        unit.SetNowMode(CharaMode.Shot);
        unit.SetNowMode(how);
        if (how == CharaMode.TapSkill)
            unit.GoTapSkill();
        else
            unit.GoHitSkill();
        yield return null;
        while (unit.IsSkillInterval() || unit.IsTapSkillInterval())
            yield return null;
    }

    /// <returns>What somebody loses, or gains, while turns end in which nobody acts.</returns>
    public float LostByTurns(Setting setting, QorBattleController2 who, int turns)
    {
        Arrange(setting);
        var before = who.hpPower;
        for (var turn = 0; turn < turns; turn++)
        {
            Until(battle.startEndTurnBuffSkill(Foes.Contains(who) ? TurnEndBuffUnitType.Enemy : TurnEndBuffUnitType.Player));
            who.GroupTurnEndAllSkillBuff();
            who.DecrementAllSkillBuff();
        }
        return before - who.hpPower;
    }

    /// <param name="happens">What is done to people who stand as at the beginning of a turn.</param>
    public void Meanwhile(Setting setting, Action happens, float seconds = 0)
    {
        Arrange(setting);
        happens();
        for (var end = Time.Now + seconds; Time.Now < end;)
            BlowPictures.StepUnseen();
    }

    /// <summary>Neighbouring seeds begin alike.</summary>
    static void Seed(int round) => Rand.Seed(round * 7919);

    void Until(System.Collections.IEnumerator steps, Action? eachFrame = null)
    {
        var turn = battle.StartRoutine(steps)!;
        // What was thrown last still flies.
        for (var (end, late) = (Time.Now + Rest, Time.Now + Longest); Time.Now < end; eachFrame?.Invoke())
        {
            BlowPictures.StepUnseen();
            if (!turn.Done && Time.Now < late)
                end = Time.Now + Rest;
        }
    }

    /// <returns>The friends who are there.</returns>
    List<QorBattleController2> Arrange(Setting setting, bool isNext = false)
    {
        // Some strike once in a wave, and step aside until the next.
        unit.Object.SetActive(true);
        unit.SetNowMode(CharaMode.Standby);
        if (!isNext)
            unit.NortifySetupNextWaveState();
        var friends = Friends;
        LineUp(friends);
        foreach (var (foe, place) in Foes.Zip(rehearsal.Places))
            PutBack(foe, place, unit.GetAtkPower() * Health * setting.Health, setting, isNext);
        setting.Foes?.Invoke(Foes);
        unit.GetGiantKillingSystem()?.CheckEnableWave(Foes);
        var start = isFromRight ? rehearsal.Places.Max(place => place.Z) + setting.Distance : rehearsal.Places.Min(place => place.Z) - setting.Distance;
        foreach (var (i, friend) in friends.Prepend(unit).Index())
        {
            friend.SetNowMode(CharaMode.Standby);
            if (!isNext)
                friend.ResetAllSkillBuff(true);
            friend.hpPower = friend.GetMaxHp() * Hurt;
            friend.Transform.Position = friend.Transform.Position with { Z = start + i * (isFromRight ? Gap : -Gap) };
            setting.Friend?.Invoke(friend);
        }
        return friends;
    }

    /// <summary>In later turns somebody else is being thrown, and friends have acted before.</summary>
    void LineUp(List<QorBattleController2> friends)
    {
        var thrown = isTap || friends.Count == 0 ? unit : (QorPlayerBattleController2)friends[^1];
        (unit.atkOrder, battle.Field.Shooter) = (PartySize, thrown);
        foreach (var (i, friend) in friends.Index())
            friend.atkOrder = i + 1;
        thrown.atkOrder = PartySize + 1;
    }

    static void PutBack(QorBattleController2 foe, Vector3 place, float health, Setting setting, bool isNext)
    {
        foe.Transform.Position = place;
        foe.GetRigidbody()?.Stop();
        foe.unitFeature = foe.unitFeature & ~Conditions.Features | UnitFeature.InvalidInstantDeath;
        if (!isNext)
            foe.ResetAllSkillBuff(true);
        foe.SetAttribute(AttributeType.None);
        foe.SetNewAttribute(0);
        Conditions.Live(foe, 0);
        (foe.rare, foe.defPower, foe.hpMaxPower, foe.hpPower) = (0, 0, health, health);
        // A weak spot that is used up never comes back.
        foreach (var part in (QorPartsStatusData2?[])[foe.partsStatus1, foe.partsStatus2, foe.partsStatus3])
            if (part is { hpMaxPower: > 0 })
                part.hpMaxPower = part.hpPower = health * 100;
        setting.Foe?.Invoke(foe);
    }

    /// <summary>What has happened since the last frame. Foes are whole again at once.</summary>
    void Note(Deed deed, List<QorBattleController2> friends, List<int> lives, float health)
    {
        var most = 0f;
        foreach (var (i, foe) in Foes.Index())
        {
            deed.LivesAtOnce = Math.Max(deed.LivesAtOnce, lives[i] - Conditions.LivesOf(foe));
            lives[i] = Conditions.LivesOf(foe);
            if (foe.hpPower < health)
            {
                deed.Taken[foe] = deed.Taken.GetValueOrDefault(foe) + health - foe.hpPower;
                most = MathF.Max(most, health - foe.hpPower);
            }
            foe.hpPower = health;
            Note(deed, deed.OnFoes, foe);
        }
        if (most > 0)
            deed.AddBlow(most);
        foreach (var friend in friends)
        {
            Note(deed, deed.OnFriends, friend);
            deed.Gains[friend] = MathF.Max(deed.Gains.GetValueOrDefault(friend), friend.hpPower / friend.GetMaxHp() - Hurt);
        }
        Note(deed, deed.OnSelf, unit);
        deed.Rise = MathF.Max(deed.Rise, unit.Transform.Position.Y - deed.Start);
        deed.IsAfloat |= unit.GetRigidbody() is { UseGravity: false };
        deed.HitsWeakSpot |= battle.Tricks.HitsWeakSpots;
        deed.Left = Math.Max(deed.Left, battle.itemUnits.Count - deed.Things);
        var own = unit.hpPower / unit.GetMaxHp() - Hurt;
        (deed.HealedItself, deed.HurtItself) = (MathF.Max(deed.HealedItself, own), MathF.Max(deed.HurtItself, -own));
        deed.IsSafe |= unit.IsMuteki();
    }

    static void Note(Deed deed, HashSet<BuffType> seen, QorBattleController2 who)
    {
        foreach (var effect in who.buffStatus)
        {
            seen.Add(effect.buffType);
            deed.Worn.TryAdd((who, effect.buffType), effect);
        }
    }
}

/// <summary>What the words speak of.</summary>
/// <param name="Foe">Makes each foe what the words speak of.</param>
/// <param name="Foes">The same where they are not all alike.</param>
/// <param name="Throw">Number of the throw in its wave.</param>
/// <param name="Health">Of the foes, in relation to the usual.</param>
internal sealed record Setting(Action<QorBattleController2>? Foe = null, Action<QorBattleController2>? Friend = null,
    Action<List<QorBattleController2>>? Foes = null, int Throw = 3, float Distance = Rehearsal.Distance, float Health = 1);

/// <summary>What a skill did to everybody.</summary>
internal sealed class Deed
{
    public Dictionary<QorBattleController2, float> Taken { get; } = [];

    public HashSet<BuffType> OnFoes { get; } = [];

    public HashSet<BuffType> OnFriends { get; } = [];

    public HashSet<BuffType> OnSelf { get; } = [];

    /// <summary>Effects on anybody, in the order in which they came.</summary>
    public OrderedDictionary<(QorBattleController2 Who, BuffType Kind), QorBuff2> Worn { get; } = [];

    public float Sum => Taken.Values.Sum();

    /// <summary>One after the other: when each began, and what a single foe lost by it.</summary>
    public List<(float Time, float Taken)> Blows { get; } = [];

    /// <summary>Whatever comes within a moment is the same blow, which reaches one foe after the other.</summary>
    public void AddBlow(float taken)
    {
        const float moment = .25f;
        if (Blows is [.., var last] && Time.Now < last.Time + moment)
            Blows[^1] = (last.Time, MathF.Max(last.Taken, taken));
        else
            Blows.Add((Time.Now, taken));
    }

    /// <summary>Seconds from the first of them to the last.</summary>
    public float Length => Blows is [var first, .., var last] ? last.Time - first.Time : 0;

    /// <summary>Height of the companion at first, and things that lay about.</summary>
    public float Start { get; init; }

    public int Things { get; init; }

    /// <summary>Metres by which it was above that.</summary>
    public float Rise { get; set; }

    /// <summary>It would not fall.</summary>
    public bool IsAfloat { get; set; }

    /// <summary>Things that lie there beside the earlier ones.</summary>
    public int Left { get; set; }

    public bool HitsWeakSpot { get; set; }

    /// <summary>A foe has no attribute in the end.</summary>
    public bool IsAnyPlain { get; set; }

    /// <summary>Metres by which the foes have come nearer.</summary>
    public float Drawn { get; set; }

    /// <summary>The most that each friend had got back, as a share of its hit points.</summary>
    public Dictionary<QorBattleController2, float> Gains { get; } = [];

    public float Healed => Gains.Values.DefaultIfEmpty().Max();

    public float HealedItself { get; set; }

    public float HurtItself { get; set; }

    /// <summary>The most that one foe lost by one blow.</summary>
    public int LivesAtOnce { get; set; }

    /// <summary>Nothing could harm it for a while.</summary>
    public bool IsSafe { get; set; }
}
